namespace Kelu.Game;

/// <summary>Stand-in for the coin counter: it shows and pays nothing.</summary>
public sealed class task_DispCoin : Component
{
    public static task_DispCoin SetInit_Auto(
        eKELUCOIN eCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, float fScale, eSYS_LAYER_DEF eLayer) =>
        new SceneObject("Coins", objOya).Add<task_DispCoin>();

    public bool CheckAnimEnd() => true;

    public const FONTTEXT_COLOR DISP_COIN_MINUS_FONT_COLOR = FONTTEXT_COLOR.RED_WHITE;

    public float s_BaseScale;

    public static SceneObject Template => null!;

    public static task_DispCoin SetInit(eKELUCOIN eCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos) => new SceneObject("Coins", objOya).Add<task_DispCoin>();

    public void SetInAnim(bool bSe = true) { }

    public static task_DispCoin SetInitDirect(
        int iCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer, bool bScaleWithParent) =>
        new SceneObject("Coins", objOya).Add<task_DispCoin>();

    public void SetZeroDisp() { }

    public void SetChangeAnim() { }

    public void SetOutAnim() { }

    public void Release() => Object.Destroy();
}
