namespace Kelu.Game;

/// <summary>Stand-in for the news of friends' rentals. There is none, so nobody has to wait for it.</summary>
public static class task_FBFriendRentalInfo
{
    public static void Init(SceneObject objOya) { }

    public static void Entry() { }

    public static bool IsLoadEnd() => true;
}
