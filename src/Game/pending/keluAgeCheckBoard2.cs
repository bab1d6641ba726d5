namespace Kelu.Game;

/// <summary>
/// Stand-in for the board that asks the player's age. It has no template, so nothing offers it and the age stays unknown.
/// </summary>
public sealed class keluAgeCheckBoard2 : Component
{
    public static SceneObject? Template => null;

    public static keluAgeCheckBoard2 Entry(SceneObject template, Vector3 vec3Pos, int iAge) =>
        new SceneObject(nameof(keluAgeCheckBoard2)).Add<keluAgeCheckBoard2>();

    public void SetBlackBoard(SceneObject template) { }

    public bool IsProcEnd() => true;

    public void Release() => Object.Destroy();
}
