namespace Kelu.Game;

/// <summary>Stand-in for the seller's legal notice. Nothing offers it while it has no template.</summary>
public sealed class task_PopUp_Address : Component
{
    public static SceneObject? Template => null;

    public static task_PopUp_Address Entry(SceneObject objPrefab, SceneObject objOya) =>
        new SceneObject(nameof(task_PopUp_Address)).Add<task_PopUp_Address>();

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
