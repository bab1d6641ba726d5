using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

/// <summary>
/// Whether the top menu is to tell of something. Each notice is given once in a run, and only with some chance. To ask is to have
/// it given: a notice that is due counts as given from then on.
/// </summary>
static class TopMenuNotices
{
    /// <summary>Whoever has logged in to the social network can earn recipes by inviting friends.</summary>
    public static bool IsFriendsDue(int percentage)
    {
        bool isDue = qzFB.HasNetwork && !GET_MM_FBFRIEND_KOKUCHIONE() && !keluFacebook.IsKokuchiStatus_FBLogin()
            && GameSecret.Get_FB_RecipeOpen() != RECIPE_NO_DEF.NONE
            && keluFacebook.GetFriendInvitedNum() < GameSecret.Get_FB_RecipeMax() && qzRand.IsGetRandPer(percentage);
        if (isDue) SET_MM_FBFRIEND_KOKUCHIONE();
        return isDue;
    }

    public static bool IsTrialDue(int percentage)
    {
        bool isDue = CHK_MM_MODE_OTAMESHI() && !GET_MM_OTAMESHI_KOKUCHIONE() && !keluGameInfo.IsROtameshi_ClearOne()
            && !GameSecret.Is_PackOpen_Def() && qzRand.IsGetRandPer(percentage);
        if (isDue) SET_MM_OTAMESHI_KOKUCHIONE();
        return isDue;
    }

    public static bool IsPresentDue(int percentage)
    {
        bool isDue = !GET_MM_PRESENT_KOKUCHIONE() && !GameSecret.Is_PackOpen_DefOne() && qzRand.IsGetRandPer(percentage);
        if (isDue) SET_MM_PRESENT_KOKUCHIONE();
        return isDue;
    }
}
