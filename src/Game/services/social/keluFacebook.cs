/*
 * Hands the menus' wishes to qzFBManager, whose shown calls lead on to qzFB, where the network is
 * asked. The calls that ask something return before the answer is there, so a menu asks first,
 * then polls the matching state (IsFbProcessRun, FB_IsFriendListEnd, GetShareLinkState) and reads
 * the list or record afterwards. State of its own is just the login wish; logins, lists and
 * requests live further down. What it adds is the choice of texts and dialogs, the check for a
 * share link, and the search for the player's own record.
 */
using ePack_ItemIdx = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

/// <summary>The one way from menus to the social network, with the rules for what friends earn the player.</summary>
public static partial class keluFacebook
{
    /// <summary>
    /// Holds the wish, not the result: a login that fails or is cancelled leaves it true, and
    /// FB_Logout sets it back.
    /// </summary>
    static bool m_bFB_LoginFlg;

    public static void FB_Login()
    {
        // Set before the manager is asked, so that the wish is already on record if an answer
        // comes at once.
        m_bFB_LoginFlg = true;
        qzFBManager.Login();
    }

    public static void FB_Logout()
    {
        m_bFB_LoginFlg = false;
        qzFBManager.Logout();
    }

    /// <summary>Whether the player has asked to log in; <see cref="FB_IsLogin"/> tells whether that worked.</summary>
    public static bool FB_GetLoginFlg() => m_bFB_LoginFlg;

    public static bool FB_IsLogin() => qzFBManager.isLogin();
    public static bool FB_IsError() => qzFBManager.IsFbError();
    public static bool FB_IsLoginCancel() => qzFBManager.isLoginCancel();
    public static bool FB_IsLetterCancelled() => qzFB.Instance.m_bLetterCancelled;
    public static bool FB_IsFbProcessRun() => qzFBManager.IsFbProcessRun();

    /// <summary>
    /// Picks the label by the action offered: true gives the text for logging in, false the one for
    /// logging out. A text missing from the table becomes an empty string, so callers never get
    /// null.
    /// </summary>
    public static string FB_GetText_Login(bool bLogin) =>
        keluTextTable.Get(bLogin ? eKELU_TEXT.SNS_FBLOGIN : eKELU_TEXT.FB_LOGOUT) ?? "";

    /// <summary>Tells the player how logging in or out has ended, and waits until that has been read.</summary>
    public static IEnumerator<Wait> ShowOutcome(SceneObject parent, bool isLoggedIn, bool isError)
    {
        // As an iterator this runs nothing until it is first advanced, so the dialog appears on
        // the first step, not when ShowOutcome is called. The error and login flags keep the
        // values passed in the call.
        var dialog = EntryDialog(task_keluDialog.Template, parent, Vector3.Zero, isLoggedIn, isError);
        yield return Wait.Until(dialog.IsEnd);
        yield return dialog.Dismiss();
    }

    /// <summary>
    /// Builds the dialog for one of three outcomes, puts it on the screen and leaves the waiting to
    /// the caller.
    /// </summary>
    static task_keluDialog EntryDialog(
        SceneObject template, SceneObject? parent, Vector3 position, bool bLoginOn, bool bError)
    {
        // The error is tested first and wins: with bError true the message is FB_CONNECT_ERROR
        // whatever bLoginOn says. Otherwise true gives FB_LOGIN_OK and false FB_LOGOUT_OK.
        var message = bError ? eKELU_TEXT.FB_CONNECT_ERROR : bLoginOn ? eKELU_TEXT.FB_LOGIN_OK : eKELU_TEXT.FB_LOGOUT_OK;
        var dialog = task_keluDialog.EntryDialog(template, parent, position, "Facebook", keluTextTable.Get(message));
        dialog.SetIn();
        dialog.SetButton_Ok(SysText.Get(eKELU_SYS_TEXT.GC_NOT_LOGIN_BTN));
        if (bError) dialog.SetColor(Board_Common.BOARD_COL_DEF.ERROR);
        return dialog;
    }

    public static void FB_GetFriendList_Invite() => qzFBManager.GetFriendList();
    /// <summary>
    /// Moving to the next or previous page replaces the friends read so far instead of adding to
    /// them, and does nothing when there is no such page.
    /// </summary>
    public static void FB_GetFriendListNext_Invite() => qzFBManager.GetFriendListNext();
    public static void FB_GetFriendListPrevious_Invite() => qzFBManager.GetFriendListPrevious();
    public static List<qzFriendData> FB_GetInvitableFriend() => qzFBManager.GetInvitableFriend();
    public static bool FB_IsHaveNextPage() => qzFBManager.HaveNextPage();
    public static bool FB_IsHavePreviousPage() => qzFBManager.HavePreviousPage();
    public static int FB_GetFriendListCount() => qzFBManager.GetFriendListCount();
    /// <summary>
    /// Tells that no list is being read, not that one has arrived: it is also true before the first
    /// request.
    /// </summary>
    public static bool FB_IsFriendListEnd() => !qzFBManager.IsFbFriendListProcessRun();

    public static void FB_GetFriendListOnApp() => qzFBManager.GetFriendListOnApp();
    public static void FB_GetFriendOnApp() => qzFBManager.GetFriendsOnApp();
    public static void SetInitToFriendListOnApp() => qzFBManager.SetInitToFriendListOnApp();
    public static bool IsAppFriendListProcessRun() => qzFBManager.IsAppFriendListProcessRun();
    public static List<string> GetListOfFriendsOnApp() => qzFBManager.GetListOfFriendsOnApp();
    public static List<qzFriendData> FB_GetFriendData() => qzFBManager.GetFriendData();

    public static void GetFriendsNameAndImage(List<qzFriendData> in_friendList) =>
        qzFBManager.GetFriendsNameAndImage(in_friendList);

    public static void GetFriendsNameAndImageForRequests(List<qzFriendData> in_friendList) =>
        qzFBManager.GetFriendsNameAndImageForRequests(in_friendList);

    /// <summary>
    /// Looks up the player by the id in the save, so it finds nothing until a record with that id
    /// has been read; expect null.
    /// </summary>
    public static qzFriendData? FB_GetMyData() => Mine(FB_GetFriendData(), friend => friend.m_Id);

    public static void FB_RequestScores() => qzFBManager.RequestScores();
    public static List<qzFBScore> FB_GetFriendScoreList() => qzFBManager.GetScores();
    public static qzFBScore? FB_GetMyScoreData() => Mine(FB_GetFriendScoreList(), score => score.m_Id);

    /// <summary>False when the game has no page to link to.</summary>
    public static bool FB_ShareLink(string strContentTitle, string strContentDescription, string strPhotoURL)
    {
        // Without a link nothing is asked. A true result means just that the wish was passed on;
        // how the sharing ended is read from GetShareLinkState.
        string link = keluJSON.GetFBShareLink_Store();
        if (link == "") qzDebug.Warning("keluFacebook : there is no link to share.");
        else qzFBManager.ShareLink(link, strContentTitle, strContentDescription, strPhotoURL);
        return link != "";
    }

    public static qzFBManager.eFB_SHARE_LINK_STAT GetShareLinkState() => qzFBManager.GetShareLinkState();

    /// <summary>
    /// The friends are checked in qzFB, not here: a null or empty list sends nothing and raises the
    /// error flag.
    /// </summary>
    public static void GiftPackByID(
        ePack_ItemIdx ePackNo, string strTitle, string strMsg, IReadOnlyList<string>? strFriendList) =>
        qzFBManager.GiftPackByID(ePackNo, strTitle, strMsg, strFriendList);

    public static void RequestPackByID(
        ePack_ItemIdx ePackNo, string strTitle, string strMsg, IReadOnlyList<string>? strFriendList) =>
        qzFBManager.RequestPackByID(ePackNo, strTitle, strMsg, strFriendList);

    public static void SendPlayByID(string strTitle, string strMsg, IReadOnlyList<string>? strFriendList) =>
        qzFBManager.SendPlayByID(strTitle, strMsg, strFriendList);

    public static void Load_GetRequests() => qzFBManager.GetRequests();
    public static List<qzFBRequest> GetRequestLists() => qzFBManager.GetRequestLists();
    /// <summary>
    /// Clears all requests despite the singular name, and also has each one deleted on the network,
    /// so call it after they have been handled.
    /// </summary>
    public static void ClrRequestList() => qzFBManager.ClrRequestLists();

    /// <summary>
    /// Shared by the friend and score lookups, which differ in the record type and in where the id
    /// sits. The first match counts.
    /// </summary>
    static T? Mine<T>(List<T> records, Func<T, string?> idOf) where T : class
    {
        // The class constraint on T matters here: Find answers null for no match, which the
        // warning and the callers rely on.
        var mine = records.Find(record => idOf(record) == keluSaveData.GET_SAVE_FB_USERID());
        if (mine is null) qzDebug.Warning($"keluFacebook : the player has no {typeof(T).Name}.");
        return mine;
    }
}
