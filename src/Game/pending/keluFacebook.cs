namespace Kelu.Game;

/// <summary>Stand-in for the social network, at which nobody is logged in.</summary>
public static class keluFacebook
{
    public static bool IsFBFriendInAppWait() => false;

    public static void SetInitToFriendListOnApp() { }
}
