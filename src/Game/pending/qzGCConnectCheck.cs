namespace Kelu.Game;

/// <summary>Stand-in for the watcher of the connection to the game service.</summary>
public static class qzGCConnectCheck
{
    public static void Init(SceneObject objOya, SceneObject? template) { }
}
