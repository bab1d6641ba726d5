namespace Kelu.Game;

public enum eTOOL_SHADER_TYPE_DEF { eQZ_UNLIT_TEXTURE, eMOBILE_VERTEXLIT, MAX }

/// <summary>
/// Loads the common cooking props. As a component on a recolourable utensil, it recognises the utensil by its name
/// and gives it the colour that the player chose.
/// </summary>
public sealed partial class Tool_Common : Component
{
    const string NoTexture = "MAX";

    static readonly List<Texture> s_listTextureBuff = [];

    public eTOOL_CHG_COLOR_DEF s_eToolType = eTOOL_CHG_COLOR_DEF.MAX;

    /// <summary>The texture now on the painted parts, by which the next recolouring finds them.</summary>
    public string m_strTexName = NoTexture;

    public eTOOL_SHADER_TYPE_DEF s_eToolShader;
    public bool DEBUG_OUTLINE_OFF = true;

    /// <summary>Recolours the utensil on this very object with a position in its list of colours.</summary>
    public static void ChangeTexture(SceneObject obj, int idx)
    {
        if (obj.Get<Tool_Common>() is { } tool)
        {
            tool.Recolour(idx);
        }
        else
        {
            qzDebug.Warning("Tool_Common is nothing!!!");
        }
    }

    public static void ClearTextureBuffer() => s_listTextureBuff.Clear();

    protected override void OnCreated()
    {
        if (RecolourableTool.Named(Object.Name) is { } tool)
        {
            s_eToolType = tool.Kind;
            m_strTexName = tool.TextureName;
            Recolour(ToolColorTbl.GetTool_Col(s_eToolType));
        }
    }

    protected override void OnStarted()
    {
        var shader = ChooseShader();
        if (shader != null && s_eToolType != eTOOL_CHG_COLOR_DEF._OVEN)
        {
            qzModel_Material.SetShaderAuto(Object, shader, m_strTexName);
        }

        if (DEBUG_OUTLINE_OFF)
        {
            qzModel_Material.SetOutline_Active(Object, false);
        }
    }

    static Texture? LoadCached(string path)
    {
        var name = Path.GetFileName(path);
        var texture = s_listTextureBuff.Find(known => known.Name == name);
        if (texture == null && (texture = qzFileIO.Load<Texture>(path)) != null)
        {
            s_listTextureBuff.Add(texture);
        }

        return texture;
    }

    void Recolour(int idx)
    {
        if (s_eToolType == eTOOL_CHG_COLOR_DEF.MAX)
        {
            return;
        }

        var number = ToolColorTbl.GetColorNumberFromIndex(s_eToolType, idx);
        if (LoadCached(RecolourableTool.All[(int)s_eToolType].TexturePath(number)) is { } texture)
        {
            qzModel_Material.SetTextureAuto(Object, texture, m_strTexName);
            m_strTexName = texture.Name;
        }
    }

    Shader? ChooseShader()
    {
        switch (s_eToolShader)
        {
            case eTOOL_SHADER_TYPE_DEF.eQZ_UNLIT_TEXTURE:
                return qzShader.GetShader(0);
            case eTOOL_SHADER_TYPE_DEF.eMOBILE_VERTEXLIT:
                return qzShader.GetShader(7);
            default:
                qzDebug.Error($"not support :{s_eToolShader}");
                return null;
        }
    }
}
