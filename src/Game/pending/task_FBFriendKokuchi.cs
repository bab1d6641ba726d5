namespace Kelu.Game;

/// <summary>Stand-in for the board that logs the player in to the social network. It ends at once, and nobody is logged in.</summary>
public sealed class task_FBFriendKokuchi : Component
{
    /// <summary>Null as long as there is no such network, and then nothing invites to it.</summary>
    public static SceneObject? Template => null;

    public static task_FBFriendKokuchi EntryFBFriendKokuchi(SceneObject? template, SceneObject? objOya, Vector3 vec3Pos) =>
        new SceneObject(nameof(task_FBFriendKokuchi), objOya).At(vec3Pos).Add<task_FBFriendKokuchi>();

    public void SetStart_PushLoginButton() { }

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
