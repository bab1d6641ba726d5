namespace Kelu.Game;

/// <summary>Stand-in for the board that asks the player's age. Nothing offers it while it has no template.</summary>
public sealed class keluAgeCheckBoard2 : Component
{
    public static SceneObject? Template => null;

    public static keluAgeCheckBoard2 Entry(SceneObject template, Vector3 vec3Pos, int iAge) =>
        new SceneObject(nameof(keluAgeCheckBoard2)).Add<keluAgeCheckBoard2>();

    public void SetBlackBoard(SceneObject template) { }

    public bool IsProcEnd() => true;

    public void Release() => Object.Destroy();
}
