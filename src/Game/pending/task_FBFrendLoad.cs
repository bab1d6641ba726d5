namespace Kelu.Game;

/// <summary>Stand-in for fetching the friends who play too. It ends at once, and there are none.</summary>
public sealed class task_FBFrendLoad : Component
{
    public static task_FBFrendLoad SetInit(SceneObject? prefabLoading, SceneObject objOya, Vector3 vec3Pos) =>
        objOya.AddChild(nameof(task_FBFrendLoad), vec3Pos).Add<task_FBFrendLoad>();

    public bool CheckEnd() => true;

    public void Release() => Object.Destroy();
}
