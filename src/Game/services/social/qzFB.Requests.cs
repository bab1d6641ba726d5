/*
 * Sends letters to friends (invitations, gifts, pleas for packs), reads the requests and scores
 * that come back, and opens the network's pages for sharing and inviting. Letters go through Send,
 * which records the delivery and reports failure by the error flag of qzFBManager. Sharing and
 * inviting instead keep a state of their own that the game polls. Incoming requests are turned
 * into qzFBRequest by Receive and stored in qzFBManager, whose static members are used here
 * without its name.
 */
using static Kelu.Game.qzFBManager;

namespace Kelu.Game;

// Invitations, gifts, scores and shared links.
public sealed partial class qzFB
{
    const string OnlyNewPlayers = "app_non_users";

    /// <summary>
    /// friendIdsInvited holds the receivers of the last letter delivered, gifts included, until
    /// GetAppRequestFriends replaces them. invitedToken holds the friends named in the last
    /// invitation by id, whether or not it was delivered.
    /// </summary>
    public readonly List<string> friendIdsInvited = [], invitedToken = [];
    /// <summary>
    /// Changes with a delivered letter only; after a failed one it still names the one before.
    /// </summary>
    public string? AppRequest_id;

    /// <summary>The last letter has not gone out because the player didn't want it to.</summary>
    public bool m_bLetterCancelled;

    /// <summary>
    /// Both states are NONE from the call until the page has ended, then SUCCESS, CANCEL or ERROR.
    /// </summary>
    public eFB_SHARE_LINK_STAT m_eFBShareLink_Stat;
    public eFB_APP_INVITE_STAT m_eFBAppInvite_Stat;

    /// <summary>Invites through the network's own list of friends; a limit of -1 is none.</summary>
    public static void RequestAppToFriends(int max, string title, string msg) =>
        Send(new(title, msg) { Most = max, Filter = OnlyNewPlayers }, SaveRequestedFriends);

    public static void RequestAppToFriendsByID(string title, string msg, IReadOnlyList<string>? lst)
    {
        // Checked before invitedToken is touched, so a refused call leaves the former names; it
        // also ensures that lst is not null below.
        if (!CanReach(lst)) return;
        Instance.invitedToken.Clear();
        Instance.invitedToken.AddRange(lst!);
        // SaveRequestedFriends runs after delivery and reads friendIdsInvited, so the save notes
        // those the letter reached, not those it was meant for.
        Send(new(title, msg) { To = lst }, SaveRequestedFriends);
    }

    /// <summary>Whom the last letter has reached.</summary>
    public static List<string> GetLastAppRequestFriends() => Instance.friendIdsInvited;

    public static string? GetLastAppRequestID() => Instance.AppRequest_id;

    public static void GetAppRequest(string id) => Read(Uri.EscapeDataString(id), Receive);

    /// <summary>Asks which of these friends there are.</summary>
    public static void GetAppRequestFriends(IReadOnlyList<string> ids) => Read(PathOfFriends(ids), reply =>
    {
        Instance.friendIdsInvited.Clear();
        // Keeps the order of ids and drops those the reply has no entry for.
        Instance.friendIdsInvited.AddRange(ids.Where(id => reply[id] is not null));
    });

    /// <summary>
    /// Names no receivers, just their greatest number. With no delivered action, the invitations
    /// noted in the save stay untouched.
    /// </summary>
    public static void Gift(string str, int max, string title, string msg, string objectID) =>
        Send(new(title, msg) { Data = str, Most = max, ObjectId = objectID });

    /// <summary>
    /// A plea travels like a gift; the receiver tells them apart by the data string that the caller
    /// has put in.
    /// </summary>
    public static void Request(string str, int max, string title, string msg, string objectID) =>
        Gift(str, max, title, msg, objectID);

    public static void GiftByID(string str, string title, string msg, IReadOnlyList<string>? lst, string objectID)
    {
        if (CanReach(lst)) Send(new(title, msg) { Data = str, To = lst, ObjectId = objectID });
    }

    public static void RequestByID(string str, string title, string msg, IReadOnlyList<string>? lst, string objectID) =>
        GiftByID(str, title, msg, lst, objectID);

    /// <summary>Answers a friend's request; nobody waits for it.</summary>
    public static void Response(string str, string title, string msg, string? toFriend, string objectID)
    {
        // Gives up silently: being offline or having no receiver raises no error flag, as this
        // answer is not something the game waits for.
        if (!qzSnsIF.isNetOn() || string.IsNullOrEmpty(toFriend)) return;
        // Each value is escaped because the fields travel in the address: a message "a&b" becomes
        // "message=a%26b" and can't start a new field.
        string fields = string.Join('&', new[] { ("message", msg), ("data", str), ("access_token", AppAccessToken() ?? "") }
            .Select(field => $"{field.Item1}={Uri.EscapeDataString(field.Item2)}"));
        SocialNetwork.Current?.Post($"{Uri.EscapeDataString(toFriend)}/apprequests?{fields}", new(), static _ => { });
    }

    /// <summary>Fetches what friends have asked. The network tells it again until <see cref="DeleteRequest"/>.</summary>
    public static void GetRequests() => Read("me/apprequests", static reply =>
    {
        // The test runs for each request just before it is added, so an id that appears twice
        // within one reply is also stored once.
        foreach (var request in ItemsOf(reply))
            if (!GetRequestLists().Exists(known => known.m_RequestId == request["id"]!.Text)) Receive(request);
    });

    /// <summary>
    /// Bypasses Ask: there is no busy state, and a failure is not reported.
    /// </summary>
    public static void DeleteRequest(string delID) => SocialNetwork.Current?.Delete(Uri.EscapeDataString(delID));

    /// <summary>
    /// Rows without a user id are skipped, and a missing name becomes empty. Scores are clamped
    /// before the cast so that it can't overflow: -5 becomes 0, and 3000000000 becomes 2147483647.
    /// Without a reply SetScores isn't called.
    /// </summary>
    public static void RequestScores() => Read("app/scores", static reply => SetScores(
        from row in reply["data"]?.Items ?? []
        where row["user"]?["id"]?.Text is { Length: > 0 }
        select new qzFBScore(
            row["user"]!["id"]!.Text, row["user"]!["name"]?.Text ?? "",
            (int)Math.Clamp(row["score"]?.Whole ?? 0, 0, int.MaxValue))));

    /// <summary>
    /// False is the default of bool, so having no network or no answer in time ends like a refusal,
    /// with the error flag.
    /// </summary>
    public static void SendScore(int score) => Ask<bool>(
        (network, done) => network.Post("me/scores", new WebForm().Add("score", $"{score}"), done),
        static isSent =>
        {
            if (!isSent) SetFbError();
        });

    /// <exception cref="UriFormatException">An address is given and is not absolute.</exception>
    public static void ShareLink(string strContentURL, string strContentTitle, string strContentDescription, string strPhotoURL)
    {
        // Reset first, so that the result of an earlier sharing is not taken for this one, even if
        // an address is refused below.
        Instance.m_eFBShareLink_Stat = eFB_SHARE_LINK_STAT.NONE;
        // Both addresses are checked before the network's page opens. An empty one is allowed and
        // means that it is not given.
        foreach (string address in (string[])[strContentURL, strPhotoURL])
        {
            if (address != "" && !Uri.TryCreate(address, UriKind.Absolute, out _))
                throw new UriFormatException($"{address} can't be shared: it is no absolute address.");
        }

        // The player may take up to 300 seconds, and the back key counts as cancelling. The
        // question doesn't make the game busy, so the caller has to watch GetShareLinkState.
        Ask<SocialEnd>(
            (network, done) => network.Share(strContentURL, strContentTitle, strContentDescription, strPhotoURL, done),
            static end => Instance.m_eFBShareLink_Stat = end switch
            {
                SocialEnd.Done => eFB_SHARE_LINK_STAT.SUCCESS,
                SocialEnd.Cancelled => eFB_SHARE_LINK_STAT.CANCEL,
                _ => eFB_SHARE_LINK_STAT.ERROR,
            },
            SecondsForPlayer,
            keepsBusy: false,
            static () => SocialEnd.Cancelled);
    }

    public static eFB_SHARE_LINK_STAT GetShareLinkState() => Instance.m_eFBShareLink_Stat;

    public static void InviteFriends()
    {
        // Cleared before asking, for NONE is how a poller sees that this invitation has not ended
        // yet.
        Instance.m_eFBAppInvite_Stat = eFB_APP_INVITE_STAT.NONE;
        Ask<SocialEnd>(
            static (network, done) => network.Invite(done),
            static end => Instance.m_eFBAppInvite_Stat = end switch
            {
                SocialEnd.Done => eFB_APP_INVITE_STAT.SUCCESS,
                SocialEnd.Cancelled => eFB_APP_INVITE_STAT.CANCEL,
                _ => eFB_APP_INVITE_STAT.ERROR,
            },
            SecondsForPlayer,
            keepsBusy: false,
            static () => SocialEnd.Cancelled);
    }

    public static eFB_APP_INVITE_STAT GetAppInviteState() => Instance.m_eFBAppInvite_Stat;

    /// <summary>
    /// A missing id or sender becomes an empty string, while missing data stays null for
    /// qzFBRequest to deal with.
    /// </summary>
    static void Receive(JsonTree request) => AddRequestLists(new(
        request["id"]?.Text ?? "", request["data"]?.Text, request["from"]?["id"]?.Text ?? "",
        request["from"]?["name"]?.Text ?? ""));

    /// <summary>
    /// False for null as well as for an empty list, which lets callers use the list as not null
    /// afterwards. Raising the error flag here tells a polling game that nothing will be sent.
    /// </summary>
    static bool CanReach(IReadOnlyList<string>? friends)
    {
        bool canReach = qzSnsIF.isNetOn() && friends is { Count: > 0 };
        if (!canReach) SetFbError();
        return canReach;
    }

    /// <summary>
    /// Joins the network's two results into one pair, because Ask passes on a single answer. The
    /// back key supplies Cancelled without a delivery.
    /// </summary>
    static void Send(SocialLetter letter, Action? delivered = null) => Ask<(SocialEnd End, SocialDelivery? Delivery)>(
        (network, done) => network.Send(letter, (end, delivery) => done((end, delivery))),
        answer =>
        {
            // Set on every answer, so a later letter clears it. Cancelling raises the error flag
            // too, and this is what tells it from a real failure.
            Instance.m_bLetterCancelled = answer.End == SocialEnd.Cancelled;
            // Done alone is not enough: without a delivery there is no id and no receiver to
            // record, so it counts as failed.
            if (answer is not (SocialEnd.Done, { } delivery))
            {
                SetFbError();
                return;
            }

            Instance.AppRequest_id = delivery.Id;
            Instance.friendIdsInvited.Clear();
            Instance.friendIdsInvited.AddRange(delivery.To);
            // Has to come last, since the action reads the receivers stored just above.
            delivered?.Invoke();
        },
        SecondsForPlayer,
        cancelled: static () => (SocialEnd.Cancelled, null));
}
