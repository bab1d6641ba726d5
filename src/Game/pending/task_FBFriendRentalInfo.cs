namespace Kelu.Game;

/// <summary>Stand-in for the news of friends' rentals.</summary>
public sealed class task_FBFriendRentalInfo : Component
{
    public static void Init(SceneObject objOya) { }

    public static task_FBFriendRentalInfo? Entry() => null;

    public bool IsLoadEnd() => true;
}
