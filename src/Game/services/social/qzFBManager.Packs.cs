/*
 * Builds the letters by which friends lend and ask for packs, answers those that came in, and
 * holds the list of incoming requests. Outgoing calls choose a data word and an object id, then
 * pass through Start to qzFB, which talks to the network. qzFB in turn stores what it receives by
 * AddRequestLists. The words and PackData come from qzFBRequest by the static using.
 */
using static Kelu.Game.qzFBRequest;
using ePack_ItemIdx = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

// Lending packs of recipes, asking for them, and the requests that have come in.
public static partial class qzFBManager
{
    // What a request is about, as the network has to know it. The game is registered with none.
    const string SEND_OBJECT = "0000000000000001", REQU_OBJECT = "0000000000000002";
    const string RESP_OBJECT = "0000000000000003", PLAY_OBJECT = "0000000000000004";

    /// <summary>
    /// Shared with qzFB, which searches it by id to avoid storing a known request again.
    /// </summary>
    static readonly List<qzFBRequest> m_lstRequests = [];

    public static void GiftPack(ePack_ItemIdx pack, int max, string title, string msg) =>
        Start(() => qzFB.Gift(PackData(Send, pack), max, title, msg, SEND_OBJECT));

    public static void GiftPackByID(ePack_ItemIdx pack, string title, string msg, IReadOnlyList<string>? lst) =>
        Start(() => qzFB.GiftByID(PackData(Send, pack), title, msg, lst, SEND_OBJECT));

    /// <summary>
    /// Carries the bare word, as no pack belongs to it.
    /// </summary>
    public static void SendPlayByID(string title, string msg, IReadOnlyList<string>? lst) =>
        Start(() => qzFB.GiftByID(SendPlay, title, msg, lst, PLAY_OBJECT));

    public static void RequestPack(ePack_ItemIdx pack, int max, string title, string msg) =>
        Start(() => qzFB.Request(PackData(Request, pack), max, title, msg, REQU_OBJECT));

    /// <summary>
    /// Differs from GiftPackByID in the word and object id alone; a null or empty list is refused
    /// in qzFB.
    /// </summary>
    public static void RequestPackByID(ePack_ItemIdx pack, string title, string msg, IReadOnlyList<string>? lst) =>
        Start(() => qzFB.RequestByID(PackData(Request, pack), title, msg, lst, REQU_OBJECT));

    public static void GiftPackResponse(qzFBRequest req, string title, string msg)
    {
        // Each answer fits one kind of request; for another kind nothing is sent and nothing
        // reported.
        if (req.m_eKind == eFB_REQUEST_KIND.PACK_SEND) Answer(req, SendResponse, title, msg);
    }

    public static void RequestPackResponse(qzFBRequest req, string title, string msg)
    {
        if (req.m_eKind == eFB_REQUEST_KIND.PACK_REQUEST) Answer(req, RequestResponse, title, msg);
    }

    public static void InviteResponse(qzFBRequest req, string title, string msg)
    {
        // Sends the player's own id instead of a pack: user 42 answers with the word, a colon and
        // 42. The word needs its class name here because this method has the same name.
        if (req.m_eKind == eFB_REQUEST_KIND.INVITE)
            qzFB.Response($"{qzFBRequest.InviteResponse}:{GetUserID()}", title, msg, req.m_FromId, RESP_OBJECT);
    }

    public static void GetRequests() => Start(qzFB.GetRequests);

    /// <summary>
    /// Adds without looking for duplicates; GetRequests in qzFB does that beforehand.
    /// </summary>
    public static void AddRequestLists(qzFBRequest req) => m_lstRequests.Add(req);

    /// <summary>
    /// Hands out the list itself, not a copy, so callers see later additions and removals.
    /// </summary>
    public static List<qzFBRequest> GetRequestLists() => m_lstRequests;

    public static void ClrRequestList(string requestID)
    {
        // Removes the first match here and leaves the network's copy alone, so a later GetRequests
        // can bring it back. An unknown id changes nothing.
        if (m_lstRequests.Find(request => request.m_RequestId == requestID) is { } first) m_lstRequests.Remove(first);
    }

    /// <summary>All of them have been dealt with, and need not come again.</summary>
    public static void ClrRequestLists()
    {
        // Runs before the list is emptied, because the ids to delete are read from it.
        foreach (var request in m_lstRequests) qzFB.DeleteRequest(request.m_RequestId!);
        m_lstRequests.Clear();
    }

    /// <summary>
    /// Returns the pack number of the request to its sender, so that the other side knows which
    /// pack is meant.
    /// </summary>
    static void Answer(qzFBRequest req, string word, string title, string msg) =>
        Start(() => qzFB.Response(PackData(word, req.m_ePackNo), title, msg, req.m_FromId, RESP_OBJECT));
}
