namespace Kelu.Game;

/// <summary>Stand-in for the social network, at which nobody is logged in.</summary>
public static class keluFacebook
{
    public static bool IsFBFriendInAppWait() => false;

    public static void SetInitToFriendListOnApp() { }

    public static RECIPE_NO_DEF FBInvite_GetSchemeRecipe() => RECIPE_NO_DEF.NONE;

    public static int FBInvite_GetSchemeCoin() => 0;

    public static bool IsKokuchiStatus_FBLogin() => false;

    public static bool IsFBFriendInApp() => false;
}
