namespace Kelu.Game;

/// <summary>Stand-in for the coin counter: it shows and pays nothing.</summary>
public sealed class task_DispCoin : Component
{
    public static task_DispCoin SetInit_Auto(
        eKELUCOIN eCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, float fScale, eSYS_LAYER_DEF eLayer) =>
        new SceneObject("Coins", objOya).Add<task_DispCoin>();

    public bool CheckAnimEnd() => true;
}
