namespace Kelu.Game;

/// <summary>Stand-in for the board on which a pack is lent to friends, or asked for. It ends at once.</summary>
public sealed partial class task_FBFriendRental : Component
{
    public static SceneObject? Template => null;

    public static task_FBFriendRental EntryFBFriendRental(
        SceneObject? template, SceneObject objOya, Vector3 vec3Pos, SceneObject prefabLoading,
        GameSecret.ePack_ItemIdx ePackNo) =>
        new SceneObject(nameof(task_FBFriendRental), objOya).At(vec3Pos).Add<task_FBFriendRental>();

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
