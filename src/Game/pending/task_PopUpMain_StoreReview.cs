namespace Kelu.Game;

/// <summary>Stand-in for the request to review the game in its store. It has no template, so nothing asks.</summary>
public sealed class task_PopUpMain_StoreReview : Component
{
    public static SceneObject? Template => null;

    public static task_PopUpMain_StoreReview Entry(SceneObject template, SceneObject objOya, Vector3 vec3Pos) =>
        new SceneObject(nameof(task_PopUpMain_StoreReview)).Add<task_PopUpMain_StoreReview>();

    public bool isEnd() => true;

    public void Release() => Object.Destroy();
}
