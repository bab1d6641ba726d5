namespace Kelu.Game;

// Inviting friends, and being invited by a link.
public static partial class qzFBManager
{
    public const int InvitedTokenMax = 10;
    public const int InvitedAndInstallMax = 4;

    const string SCHEME_NAME = "dravenhulst:";

    static bool m_bInvited;

    static List<string> Invited => keluSaveData.GET_SAVE_FB_INVITE_FREIND() ?? [];

    public static void RequestAppToFriends(int max, string title, string msg) =>
        Start(() => qzFB.RequestAppToFriends(max, title, msg));

    public static void RequestAppToFriendsByID(string title, string msg, IReadOnlyList<string>? lst) =>
        Start(() => qzFB.RequestAppToFriendsByID(title, msg, lst));

    public static List<string> GetLastAppRequestFriends() => qzFB.GetLastAppRequestFriends();

    public static string? GetLastAppRequestID() => qzFB.GetLastAppRequestID();

    public static bool IsEnableAppInvite() => qzFB.HasNetwork;

    public static void AppInvite() => qzFB.InviteFriends();

    public static eFB_APP_INVITE_STAT GetAppInviteState() => qzFB.GetAppInviteState();

    /// <summary>Notes in the save whom the last invitation has reached.</summary>
    public static void SaveRequestedFriends()
    {
        foreach (string id in GetLastAppRequestFriends()) AddOnce(Invited, id, InvitedTokenMax);
    }

    /// <summary>Notes in the save which of the invited friends now play, and asks for their names and pictures.</summary>
    public static void SaveRequestAndInstallFriends()
    {
        var installed = Installed();
        foreach (string id in GetListOfFriendsOnApp().Where(Invited.Contains)) AddOnce(installed, id, InvitedAndInstallMax);
        m_FriendData.Clear();
        qzFB.GetFriendsImage(installed, m_FriendData);
    }

    public static void SaveRequestAndInstallFriends(string? fid)
    {
        if (AddOnce(Installed(), fid ?? "", InvitedAndInstallMax)) keluSaveData.memCardChkWrite();
    }

    /// <summary>Looks whether the address that opened the game is an invitation.</summary>
    public static void SetAppScheme(string? url)
    {
        if (url?.Contains(SCHEME_NAME, StringComparison.Ordinal) != true) return;
        m_bInvited = true;
        SaveRequestAndInstallFriends(GetUserID());
    }

    public static bool IsInvited() => m_bInvited;

    public static uint GetSchemeCoins() => m_bInvited ? keluFacebook.FB_INVITE_COIN : 0u;

    /// <summary>No invitation carries a recipe.</summary>
    public static uint GetSchemeRecipe() => 0;

    /// <summary>A list that begins with an empty id was begun while nobody was logged in, and is begun anew.</summary>
    static List<string> Installed()
    {
        var ids = keluSaveData.getKeluSAVEdata()?.m_strFacebook.m_strInviteAndInstallFriendsID_Array ?? [];
        if (ids is [null or "", ..]) ids.Clear();
        return ids;
    }

    static bool AddOnce(List<string> ids, string id, int most)
    {
        if (ids.Count >= most || ids.Contains(id)) return false;
        ids.Add(id);
        return true;
    }
}
