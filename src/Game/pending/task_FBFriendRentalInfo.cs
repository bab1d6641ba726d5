namespace Kelu.Game;

/// <summary>Stand-in for the news of friends' rentals.</summary>
public static class task_FBFriendRentalInfo
{
    public static void Init(SceneObject objOya) { }

    public static void Entry() { }

    public static bool IsLoadEnd() => true;
}
