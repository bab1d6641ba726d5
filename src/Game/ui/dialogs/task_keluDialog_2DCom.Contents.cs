namespace Kelu.Game;

public sealed partial class task_keluDialog_2DCom
{
    static readonly Vector3 VEC_POS_FRAME = Vector3.Zero;

    public SceneObject m_objFrame = null!;
    public Sprite m_spLetsGoIcon = null!;

    public readonly List<task_SpriteButton> m_compSpriteButton_List = [];
    public bool m_bSpriteButton_NotEnd;
    public bool m_bFrame;
    public bool m_bMakeLetsGoIcon;
    public Vector3 m_vec3Pos_LetsGo = new(120, -210, -8);
    public Vector3 m_vec3Sca_LetsGo = new(1.3f, 1.3f, 1);

    /// <summary>Ties an object to the board that stays where it is.</summary>
    public void SetIcon(SceneObject objIcon, bool bReleaseOn = false) =>
        m_clsSubObj_List.Add(new(objIcon, Vector3.Zero, Vector3.Zero, Vector3.One) { m_bNotSet = true,
            m_bReleaseOn = bReleaseOn });

    public List<SUB_OBJ> GetSubObj_List() => m_clsSubObj_List;

    public SUB_OBJ? GetSubObj_List(int iIndex)
    {
        var icon = m_clsSubObj_List.ElementAtOrDefault(iIndex);
        if (icon == null) qzDebug.Error("GetSubObj_List() データがありません。" + iIndex);
        return icon;
    }

    public void SetText(
        string? strMess, Vector3 vecPos, Vector3 vecRot, Vector3 vecSca, FONTTEXT_COLOR eFontCol, float fFontCol_Per,
        TextAnchor eTextAnchor) =>
        m_clsSubText_List.Add(new(strMess, vecPos, vecRot, vecSca, eFontCol, eTextAnchor) { m_bFontCol_Per = true,
            m_fFontCol_Per = fFontCol_Per });

    public List<SUB_TEXT> GetList_Text() => m_clsSubText_List;

    /// <summary>
    /// Takes over a button that the builder has placed under <see cref="GetMainObj"/>, and hides it until the board is built.
    /// </summary>
    public void SetSpriteButton(task_SpriteButton compSpriteButton)
    {
        compSpriteButton.Object.Active = false;
        m_compSpriteButton_List.Add(compSpriteButton);
    }

    /// <summary>Leaves it to the owner to poll the extra buttons.</summary>
    public void SetSpriteButton_NotEnd() => m_bSpriteButton_NotEnd = true;

    public List<task_SpriteButton> GetSpriteButton_List() => m_compSpriteButton_List;

    public int GetSpriteButton_TouchNo() => m_nButtonSelect;

    /// <summary>Adds the hand that points at the way on.</summary>
    public void SetLetsGoIcon(Vector3? vecPos = null) =>
        (m_bMakeLetsGoIcon, m_vec3Pos_LetsGo) = (true, vecPos ?? m_vec3Pos_LetsGo);

    public void SetFrameOn() => m_bFrame = true;

    // Just before the body, so that it never covers a button or a text on the board's edge.
    void BuildFrame()
    {
        if (!m_bFrame) return;
        var frame = m_objFrame.Copy(m_objMain);
        (frame.LocalPosition, frame.LocalScale) = (VEC_POS_FRAME + VEC_POS_RESTORE / 2, m_vec3Sca_Board);
    }

    void BuildContents()
    {
        if (m_bMakeLetsGoIcon) Placing.Sprite(m_spLetsGoIcon, m_objMain, m_vec3Pos_LetsGo, Vector3.Zero, m_vec3Sca_LetsGo);
        BuildIconsAndTexts(textsKeepRotation: true);
        foreach (var button in m_compSpriteButton_List) button.Object.Active = true;
    }

    void PollExtraButtons()
    {
        if (m_bSpriteButton_NotEnd || m_compSpriteButton_List.FindIndex(WasPressed) is not (>= 0 and var pressed)) return;
        m_nButtonSelect = pressed;
        Stop();
    }

    void ReleaseIcons()
    {
        foreach (var icon in m_clsSubObj_List.Where(icon => icon.m_bReleaseOn)) icon.m_obj.Destroy();
        m_clsSubObj_List.Clear();
    }
}
