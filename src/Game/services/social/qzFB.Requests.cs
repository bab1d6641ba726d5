namespace Kelu.Game;

// Invitations, gifts, scores and shared links.
public sealed partial class qzFB
{
    /// <summary>Invites through the network's own list of friends; a limit of -1 is none.</summary>
    public static void RequestAppToFriends(int max, string title, string msg) => SetBusy();

    public static void RequestAppToFriendsByID(string title, string msg, IReadOnlyList<string>? lst)
    {
        if (!StartRequestTo(lst)) return;
        Instance.invitedToken.Clear();
        Instance.invitedToken.AddRange(lst!);
    }

    public static List<string> GetLastAppRequestFriends() => Instance.friendIdsInvited;

    public static string? GetLastAppRequestID() => Instance.AppRequest_id;

    public static void GetAppRequest(string id) => SetBusy();

    public static void GetAppRequestFriends(IReadOnlyList<string> ids) => SetBusy();

    public static void Gift(string str, int max, string title, string msg, string objectID) => SetBusy();

    public static void Request(string str, int max, string title, string msg, string objectID) => SetBusy();

    public static void GiftByID(string str, string title, string msg, IReadOnlyList<string>? lst, string objectID) =>
        StartRequestTo(lst);

    public static void RequestByID(string str, string title, string msg, IReadOnlyList<string>? lst, string objectID) =>
        StartRequestTo(lst);

    /// <summary>Answers a friend's request; nobody waits for it.</summary>
    public static void Response(string str, string title, string msg, string? toFriend, string objectID) { }

    public static void GetRequests() => SetBusy();

    public static void DeleteRequest(string delID) { }

    public static void RequestScores() => SetBusy();

    public static void SendScore(int score) => SetBusy();

    /// <exception cref="UriFormatException">An address is given and is not absolute.</exception>
    public static void ShareLink(string strContentURL, string strContentTitle, string strContentDescription, string strPhotoURL)
    {
        Instance.m_eFBShareLink_Stat = qzFBManager.eFB_SHARE_LINK_STAT.NONE;
        foreach (string address in (string[])[strContentURL, strPhotoURL])
        {
            if (address != "" && !Uri.TryCreate(address, UriKind.Absolute, out _))
                throw new UriFormatException($"{address} can't be shared: it is no absolute address.");
        }
    }

    public static qzFBManager.eFB_SHARE_LINK_STAT GetShareLinkState() => Instance.m_eFBShareLink_Stat;

    public static void InviteFriends()
    {
        SetBusy(false);
        Instance.m_eFBAppInvite_Stat = qzFBManager.eFB_APP_INVITE_STAT.SUCCESS;
    }

    public static qzFBManager.eFB_APP_INVITE_STAT GetAppInviteState() => Instance.m_eFBAppInvite_Stat;

    static bool StartRequestTo(IReadOnlyList<string>? friends)
    {
        bool starts = qzSnsIF.isNetOn() && friends is { Count: > 0 };
        SetBusy(starts);
        if (!starts) qzFBManager.SetFbError();
        return starts;
    }
}
