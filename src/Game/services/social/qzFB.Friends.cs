/*
 * Reads two lists from the network, friends to invite and friends who already play, and looks up
 * names and pictures by id. Each list is read page by page: a page's callback stores its friends
 * and then asks for the next link, until there is none or the page limit is reached. Questions go
 * through Ask, so the lists fill after the calls have returned, and the process flags tell when a
 * list is finished. Links from the network are cut down to paths by PathOf before they are asked
 * again.
 */
namespace Kelu.Game;

// The lists of friends: those who can be invited, and those who play too.
public sealed partial class qzFB
{
    /// <summary>The list goes on loading in the background up to here; the rest is asked for page by page.</summary>
    const int MostPages = 20;

    /// <summary>
    /// Longer id lists are split: 120 ids become three questions of 50, 50 and 20.
    /// </summary>
    const int MostNamesAtOnce = 50;

    /// <summary>
    /// Each flag spans all pages of its list, longer than the busy state of a single question.
    /// Logout lowers both itself, because the callbacks that would do so are dropped with their
    /// questions.
    /// </summary>
    public bool m_bFbFriendListProcess, m_bAppFriendListProcess;
    public int m_iFbFriendListCount;

    /// <summary>The friends who can be invited, as far as they have been read.</summary>
    public readonly List<qzFriendData> m_FriendData = [];

    /// <summary>
    /// friendIds and m_FriendData are cleared and filled together, so the same index means the same
    /// friend. friendIdsOnApp belongs to the other list.
    /// </summary>
    public readonly List<string> friendIds = [], friendIdsOnApp = [];
    /// <summary>
    /// Full links as the network sent them, not paths; null means there is no such page.
    /// </summary>
    public string? previousPage, nextPage;

    /// <summary>Counts the lists, so that the pages of an old one are not added to a new one.</summary>
    int _list;

    public static bool IsFbFriendListProcessRun() => Instance.m_bFbFriendListProcess;

    public static bool IsAppFriendListProcessRun() => Instance.m_bAppFriendListProcess;

    public static int GetFriendListCount() => Instance.m_iFbFriendListCount;

    public static List<string> GetListOfFriends() => Instance.friendIds;

    public static List<qzFriendData> GetInvitableFriend() => Instance.m_FriendData;

    public static List<string> GetListOfFriendsOnApp() => Instance.friendIdsOnApp;

    /// <summary>The game is busy until the first page is there; the list itself goes on.</summary>
    public static void GetFriendList()
    {
        var wrapper = Instance;
        wrapper.m_iFbFriendListCount = 0;
        wrapper.m_bFbFriendListProcess = true;
        // Forgotten at once, so that no page of the former list is offered while the new one
        // loads.
        wrapper.previousPage = wrapper.nextPage = null;
        wrapper.StartPage($"me/invitable_friends?limit={qzFBManager.numInvitableFriendGetLimit}", MostPages);
    }

    public static void GetFriendListNext()
    {
        // A limit of one page makes this a single step: what follows is kept in nextPage instead
        // of being loaded. Without a usable link nothing is asked and the present list stays.
        if (PathOf(Instance.nextPage) is { } path) Instance.StartPage(path, 1);
    }

    public static void GetFriendListPrevious()
    {
        if (PathOf(Instance.previousPage) is { } path) Instance.StartPage(path, 1);
    }

    public static bool HaveNextPage() => Instance.nextPage != null;

    public static bool HavePreviousPage() => Instance.previousPage != null;

    /// <summary>Asks for the friends who play too, unless they are on their way already.</summary>
    public static void GetFriendListOnApp()
    {
        // A second start would empty the list while the first is filling it, and both would then
        // add the same friends.
        if (Instance.m_bAppFriendListProcess) return;
        Instance.m_bAppFriendListProcess = true;
        Instance.friendIdsOnApp.Clear();
        ReadFriendsOnApp("me/friends", MostPages);
    }

    public static void GetFriendsOnApp() => GetFriendListOnApp();

    public static void GetFriendsNameAndImage(IEnumerable<string?> ids, List<qzFriendData> outList) =>
        GetFriendsImage(ids, outList);

    /// <summary>
    /// Adds to outList when the answers come, so the list is still unchanged on return unless an
    /// answer is immediate; the caller has to keep it.
    /// </summary>
    public static void GetFriendsImage(IEnumerable<string?> ids, List<qzFriendData> outList)
    {
        // Nulls, empty ids and repeats are dropped first: "7", null, "", "7", "9" asks for 7 and 9
        // in one question.
        foreach (string[] some in ids.OfType<string>().Where(id => id != "").Distinct().Chunk(MostNamesAtOnce))
        {
            Read(PathOfFriends(some), reply =>
            {
                // Ids the reply doesn't hold are passed over, and a friend already in outList
                // keeps the old entry, so asking twice adds nobody twice.
                foreach (string id in some.Where(id => reply[id] is not null && !outList.Exists(friend => friend.m_Id == id)))
                    outList.Add(FriendIn(reply[id]!, id));
            });
        }
    }

    public static string GetPictureURL(string facebookID, int? width = null, int? height = null, string? type = null)
    {
        static string Field(string name, object? value) => value is null ? "" : $"&{name}={value}";
        // The bare g after the question mark lets each optional field begin with "&". Id 42 with
        // width 64 gives "/42/picture?g&width=64&redirect=false".
        return $"/{facebookID}/picture?g{Field("width", width)}{Field("height", height)}{Field("type", type)}&redirect=false";
    }

    void StartPage(string path, int pages)
    {
        friendIds.Clear();
        m_FriendData.Clear();
        // The raised number goes along with the pages, and makes answers still on their way to an
        // older list fail the test in ReadFriends.
        ReadFriends(path, pages, ++_list, isFirst: true);
    }

    void ReadFriends(string path, int pages, int list, bool isFirst) => Ask<JsonTree>(
        (network, done) => network.Read(path, done),
        page =>
        {
            // Must come before anything is stored: a late page of a replaced list would otherwise
            // mix its friends in or lower the flag too early.
            if (list != _list) return;
            // Just a missing first page is an error. If a later one is missing, the list ends
            // there with the friends already read, since a null page has no items and no links.
            if (page is null && isFirst) qzFBManager.SetFbError();
            foreach (var friend in ItemsOf(page).Select(item => FriendIn(item, item["id"]!.Text)))
            {
                friendIds.Add(friend.m_Id!);
                m_FriendData.Add(friend);
                m_iFbFriendListCount++;
            }

            // Taken from the first page alone, because the previous links of later pages lead back
            // into this same list.
            if (isFirst) previousPage = LinkIn(page, "previous");
            string? next = LinkIn(page, "next");
            // Starting from 20, the first page is followed by at most 19 more; the twentieth
            // arrives with pages at 1, and its next link is kept for GetFriendListNext.
            if (next != null && pages > 1)
            {
                ReadFriends(PathOf(next)!, pages - 1, list, isFirst: false);
                return;
            }

            nextPage = next;
            m_bFbFriendListProcess = false;
        },
        keepsBusy: isFirst);

    static void ReadFriendsOnApp(string path, int pages) => Ask<JsonTree>(
        (network, done) => network.Read(path, done),
        page =>
        {
            // Here a failure on any page counts as an error, unlike in ReadFriends.
            if (page is null) qzFBManager.SetFbError();
            Instance.friendIdsOnApp.AddRange(ItemsOf(page).Select(item => item["id"]!.Text));
            if (PathOf(LinkIn(page, "next")) is { } next && pages > 1)
            {
                ReadFriendsOnApp(next, pages - 1);
                return;
            }

            Instance.m_bAppFriendListProcess = false;
            // Compares the players with the invited friends in the save. After a failed page this
            // is left out, though the ids read before it stay in the list.
            if (page is not null) qzFBManager.SaveRequestAndInstallFriends();
        });

    /// <summary>
    /// The ids are escaped one by one, so the commas between them stay separators: "12" and "a/b"
    /// give "?ids=12,a%2Fb&amp;fields=name,picture".
    /// </summary>
    static string PathOfFriends(IEnumerable<string> ids) =>
        $"?ids={string.Join(',', ids.Select(Uri.EscapeDataString))}&fields=name,picture";

    /// <summary>What a list holds; whatever has no id is nothing.</summary>
    static IEnumerable<JsonTree> ItemsOf(JsonTree? page) =>
        (page?["data"]?.Items ?? []).Where(item => item["id"]?.Text is { Length: > 0 });

    static qzFriendData FriendIn(JsonTree item, string id) =>
        new(id, item["name"]?.Text, item["picture"]?["data"]?["url"]?.Text);

    /// <summary>A link that leads elsewhere than to the network is none.</summary>
    static string? LinkIn(JsonTree? page, string name) =>
        page?["paging"]?[name]?.Text is { } link && PathOf(link) is not null ? link : null;

    /// <summary>
    /// Strips the network's root and leading slashes: the root followed by "/me/friends" becomes
    /// "me/friends". A null link, a foreign one or no network gives null.
    /// </summary>
    static string? PathOf(string? link) =>
        SocialNetwork.Current is { Root: var root } && link?.StartsWith(root, StringComparison.Ordinal) == true
            ? link[root.Length..].TrimStart('/')
            : null;

    /// <summary>
    /// Calls take with a reply that is never null; without one it raises the error flag instead, so
    /// what the caller holds stays as it was.
    /// </summary>
    static void Read(string path, Action<JsonTree> take) => Ask<JsonTree>(
        (network, done) => network.Read(path, done),
        reply =>
        {
            if (reply is null) qzFBManager.SetFbError();
            else take(reply);
        });
}
