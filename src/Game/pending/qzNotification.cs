namespace Kelu.Game;

/// <summary>Stand-in for push notifications.</summary>
public static class qzNotification
{
    public static void Init(SceneObject objOya) { }
}
