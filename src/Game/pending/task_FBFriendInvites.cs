namespace Kelu.Game;

/// <summary>Stand-in for the screen that invites friends. Nothing offers it while it has no template.</summary>
public sealed class task_FBFriendInvites : Component
{
    public static SceneObject? Template => null;

    public static task_FBFriendInvites EntryFBFriendInvites(SceneObject template, SceneObject objOya, Vector3 vec3Pos) =>
        new SceneObject(nameof(task_FBFriendInvites)).Add<task_FBFriendInvites>();

    public void SetPresentNewsDispOff() { }

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
