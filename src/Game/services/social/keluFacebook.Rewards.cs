namespace Kelu.Game;

// Invitations and what they earn.
public static partial class keluFacebook
{
    /// <summary>Given once for opening the game through an invitation.</summary>
    public const int FB_INVITE_COIN = 100;

    static bool HasUser => !string.IsNullOrEmpty(keluSaveData.GET_SAVE_FB_USERID());

    static string InviteTitle => keluTextTable.Get(eKELU_TEXT.FB_INVITE_FRIENDS) ?? "";

    static string InviteMessage => keluTextTable.Get(eKELU_TEXT.INTRO_KELU_03) ?? "";

    public static bool FB_RequestAppToFriends()
    {
        int left = qzFBManager.InvitedTokenMax - GetFriendInvitedNum();
        if (left < 0) qzDebug.Warning("keluFacebook : no more friends can be invited.");
        else qzFBManager.RequestAppToFriends(left, InviteTitle, InviteMessage);
        return left >= 0;
    }

    public static void FB_RequestAppToFriendsByID(IReadOnlyList<string>? listFriend) =>
        qzFBManager.RequestAppToFriendsByID(InviteTitle, InviteMessage, listFriend);

    public static bool IsEnableAppInvite() => qzFBManager.IsEnableAppInvite();

    public static void AppInvite() => qzFBManager.AppInvite();

    public static qzFBManager.eFB_APP_INVITE_STAT GetAppInviteState() => qzFBManager.GetAppInviteState();

    public static bool IsFriendInvited() => GetFriendInvitedNum() > 0;

    public static int GetFriendInvitedNum() => keluSaveData.GET_SAVE_FB_INVITE_FREIND()?.Count ?? 0;

    public static bool FBInvite_IsInvited() => qzFBManager.IsInvited();

    public static RECIPE_NO_DEF FBInvite_GetSchemeRecipe() => (RECIPE_NO_DEF)qzFBManager.GetSchemeRecipe();

    public static int FBInvite_GetSchemeCoin() =>
        FBInvite_IsInvited() && !keluSaveData.IS_SAVE_FB_INVITE_PRESENT() ? FB_INVITE_COIN : 0;

    /// <summary>Whether an invited friend could still earn the player a recipe.</summary>
    public static bool IsFBFriendInAppWait() =>
        HasUser && IsFriendInvited() && !GameSecret.Is_PackOpen(GameSecret.PACK_FBPACK_SECRET);

    /// <summary>Whether a recipe is due: there is one for each invited friend who has installed the game.</summary>
    public static bool IsFBFriendInApp() =>
        FB_GetFriendData().Count > 0 && IsFBFriendInAppWait() && GameSecret.Get_FB_RecipeTblNo_Open() < FB_GetFriendData().Count;

    /// <summary>Whether the present for logging in is still worth announcing.</summary>
    public static bool IsKokuchiStatus_FBLogin() =>
        qzFB.HasNetwork && !task_FB_PresentFunc.CheckHavePresent() && !HasUser;

    /// <summary>The mini-game that logging in would give.</summary>
    public static GAME_NO_DEF GetFBLogin_GetMGNo() => Enumerable.Range(0, keluChallenge_Tbl.GetTblMax())
        .Where(row => keluEvent_Season.IsBuyMG(keluChallenge_Tbl.GetTblData(row)))
        .Select(keluChallenge_Tbl.GetEnumNo)
        .FirstOrDefault();
}
