namespace Kelu.Game;

/// <summary>
/// The boundary to the social network: it keeps what is under way and what has arrived. No network is attached, so nobody is
/// ever logged in and no request ends. Whoever waits for the busy flags must give up by itself.
/// </summary>
public sealed partial class qzFB : Component
{
    static qzFB? instance;

    public bool m_bFbProcess, m_bFbFriendListProcess, m_bAppFriendListProcess;
    public bool m_sbIsInit, m_bWaitInit;
    public int m_iFbFriendListCount;

    /// <summary>The current page of friends who can be invited.</summary>
    public readonly List<qzFriendData> m_FriendData = [];

    public readonly List<string> friendIds = [], friendIdsOnApp = [], friendIdsInvited = [], invitedToken = [];
    public string? previousPage, nextPage, UserID, AppRequest_id;
    public qzFBManager.eFB_SHARE_LINK_STAT m_eFBShareLink_Stat;
    public qzFBManager.eFB_APP_INVITE_STAT m_eFBAppInvite_Stat;

    /// <summary>Whether a social network is attached at all; what only it could give is free without one.</summary>
    public static bool HasNetwork => false;

    /// <summary>Made on first use, and kept for the run.</summary>
    public static qzFB Instance => instance ??= new SceneObject(nameof(qzFB)) { KeptAcrossScenes = true }.Add<qzFB>();

    public static void Init()
    {
        if (isInit()) return;
        Instance.m_sbIsInit = true;
        SetBusy();
    }

    public static void InitOnly() => Init();

    public static bool isInit() => Instance.m_sbIsInit;

    public static bool isLogin() => false;

    public static void Login() { }

    public static void OnLoggedIn() => SetBusy(false);

    public static void Logout() => SetBusy(false);

    public static string? GetUserID() => Instance.UserID;

    public static bool IsFbProcessRun() => Instance.m_bFbProcess;

    /// <summary>Takes the address by which the game was opened.</summary>
    public static void OnUrlRecived(string? url) => qzFBManager.SetAppScheme(url);

    public static bool IsFbFriendListProcessRun() => Instance.m_bFbFriendListProcess;

    public static bool IsAppFriendListProcessRun() => Instance.m_bAppFriendListProcess;

    public static int GetFriendListCount() => Instance.m_iFbFriendListCount;

    public static void GetFriendList()
    {
        StartPage();
        Instance.m_iFbFriendListCount = 0;
        Instance.m_bFbFriendListProcess = true;
    }

    public static void GetFriendListNext()
    {
        if (HaveNextPage()) StartPage();
    }

    public static void GetFriendListPrevious()
    {
        if (HavePreviousPage()) StartPage();
    }

    public static bool HaveNextPage() => Instance.nextPage != null;

    public static bool HavePreviousPage() => Instance.previousPage != null;

    public static List<string> GetListOfFriends() => Instance.friendIds;

    public static List<qzFriendData> GetInvitableFriend() => Instance.m_FriendData;

    /// <summary>Asks for the friends who play too.</summary>
    public static void GetFriendListOnApp()
    {
        SetBusy();
        Instance.m_bAppFriendListProcess = true;
        Instance.friendIdsOnApp.Clear();
    }

    public static void GetFriendsOnApp() => GetFriendListOnApp();

    public static List<string> GetListOfFriendsOnApp() => Instance.friendIdsOnApp;

    public static void GetFriendsNameAndImage(IEnumerable<string?> ids, List<qzFriendData> outList)
    {
        SetBusy();
        GetFriendsImage(ids, outList);
    }

    public static void GetFriendsImage(IEnumerable<string?> ids, List<qzFriendData> outList)
    {
        if (ids.All(string.IsNullOrEmpty)) SetBusy(false);
    }

    public static string GetPictureURL(string facebookID, int? width = null, int? height = null, string? type = null)
    {
        static string Field(string name, object? value) => value is null ? "" : $"&{name}={value}";
        return $"/{facebookID}/picture?g{Field("width", width)}{Field("height", height)}{Field("type", type)}&redirect=false";
    }

    protected override void OnUpdate() => m_bWaitInit = false;

    static void SetBusy(bool busy = true) => Instance.m_bFbProcess = busy;

    static void StartPage()
    {
        SetBusy();
        Instance.friendIds.Clear();
        Instance.m_FriendData.Clear();
    }
}
