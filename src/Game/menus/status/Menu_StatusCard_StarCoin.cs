namespace Kelu.Game;

/// <summary>A star on the status card, perhaps with the coins that it earns written on it.</summary>
public sealed class Menu_StatusCard_StarCoin : Component
{
    /// <summary>L is a large star and S a small one.</summary>
    public enum MODE { L_PUT, S_PUT, L_ENT, S_ENT, MAX }

    public SceneObject m_objMain = null!;
    public qzFontText m_txtNum = null!;

    public static Menu_StatusCard_StarCoin Entry(SceneObject template, SceneObject objOya, Vector3 vec3Pos, MODE eMode, int iNum)
    {
        var star = template.Copy(objOya).Get<Menu_StatusCard_StarCoin>()!;
        star.Object.SetLayerOfTree(objOya.Layer);
        star.Object.LocalPosition = vec3Pos.WithZ(-1);
        star.m_txtNum.SetText(iNum != 0 ? $"{iNum}" : "");
        if (eMode == MODE.S_PUT) star.m_objMain.LocalScale = new(0.5f, 0.5f, 1);
        return star;
    }

    public void Release() => Object.Destroy();
}
