namespace Kelu.Game;

/// <summary>
/// Stands in front of <see cref="qzFB"/> and keeps what outlasts a request: whether it failed, the friends and their scores.
/// Starting a request forgets the failure of the last one.
/// </summary>
public static partial class qzFBManager
{
    public enum eFB_SHARE_LINK_STAT { NONE, SUCCESS, ERROR, CANCEL, MAX }

    public enum eFB_APP_INVITE_STAT { NONE, SUCCESS, ERROR, CANCEL, MAX }

    /// <summary>How many of the friends who can be invited come at once.</summary>
    public const int numInvitableFriendGetLimit = 25;

    const string JA_KANSAI = "ja_KN", JA_JP = "ja_JP", ES_LA = "es_LA", ES_US = "es_US";

    /// <summary>The invited friends who have installed the game.</summary>
    static readonly List<qzFriendData> m_FriendData = [];

    static readonly List<qzFriendData> m_AppFriendData = [];
    static List<qzFBScore> m_Scores = [];
    static bool m_FbError, m_LoginCancel, m_bInitToFriendListOnApp;
    static string? m_strAccessToken;

    public static void Init()
    {
        m_FbError = m_LoginCancel = false;
        if (keluSaveData.GET_SAVE_FB_LOGIN_EXPRESS()) qzFB.Init();
    }

    /// <summary>The first call of a run connects before.</summary>
    public static void Login()
    {
        m_FbError = m_LoginCancel = false;
        if (isInit()) qzFB.Login();
        else qzFB.Init();
    }

    public static void Logout()
    {
        keluSaveData.SET_SAVE_FB_LOGIN_EXPRESS(false);
        qzFB.Logout();
    }

    public static bool isLogin() => qzFB.isLogin();
    public static bool isInit() => qzFB.isInit();
    public static string? GetUserID() => qzFB.GetUserID();
    public static bool IsFbProcessRun() => qzFB.IsFbProcessRun();

    public static bool IsFbError() => m_FbError;
    public static void SetFbError() => m_FbError = true;
    public static void ClrFbError() => m_FbError = false;

    public static bool isLoginCancel() => m_LoginCancel;
    public static void SetLoginCancel() => m_LoginCancel = true;
    public static void ClrLoginCancel() => m_LoginCancel = false;

    public static string? AppAccessToken() => m_strAccessToken;
    public static void SetAppAccessToken(string? token) => m_strAccessToken = token;

    public static void GetFriendList() => Start(qzFB.GetFriendList);
    public static void GetFriendListNext() => qzFB.GetFriendListNext();
    public static void GetFriendListPrevious() => qzFB.GetFriendListPrevious();
    public static bool IsFbFriendListProcessRun() => qzFB.IsFbFriendListProcessRun();
    public static int GetFriendListCount() => qzFB.GetFriendListCount();
    public static bool HaveNextPage() => qzFB.HaveNextPage();
    public static bool HavePreviousPage() => qzFB.HavePreviousPage();
    public static List<string> GetListOfFriends() => qzFB.GetListOfFriends();
    public static List<qzFriendData> GetInvitableFriend() => qzFB.GetInvitableFriend();

    public static void GetFriendListOnApp() => Start(qzFB.GetFriendListOnApp);
    public static void GetFriendsOnApp() => Start(qzFB.GetFriendsOnApp);
    public static bool IsAppFriendListProcessRun() => qzFB.IsAppFriendListProcessRun();
    public static List<string> GetListOfFriendsOnApp() => qzFB.GetListOfFriendsOnApp();
    public static List<qzFriendData> GetFriendData() => m_FriendData;
    public static List<qzFriendData> GetAppFriendData() => m_AppFriendData;

    /// <summary>Of the friends who play, and of the player.</summary>
    public static void GetFriendsNameAndImage(List<qzFriendData> friendList) =>
        qzFB.GetFriendsNameAndImage([.. GetListOfFriendsOnApp(), GetUserID()], friendList);

    public static void GetFriendsNameAndImageForRequests(List<qzFriendData> friendList) =>
        qzFB.GetFriendsNameAndImage(GetListOfFriendsOnApp(), friendList);

    /// <summary>Wishes for the friends who play to be fetched as soon as the connection stands.</summary>
    public static void SetInitToFriendListOnApp() => m_bInitToFriendListOnApp = true;

    /// <summary>Tells the wish once.</summary>
    public static bool GetInitToFriendListOnApp()
    {
        bool wished = m_bInitToFriendListOnApp;
        m_bInitToFriendListOnApp = false;
        return wished;
    }

    public static void RequestScores() => Start(qzFB.RequestScores);
    public static List<qzFBScore> GetScores() => m_Scores;
    public static void SetScores(IEnumerable<qzFBScore> lst) => m_Scores = [.. lst];

    public static void SendScore(int score)
    {
        ClrFbError();
        if (score > 0) qzFB.SendScore(score);
    }

    public static void ShareLink(string address, string title, string description, string photo) =>
        qzFB.ShareLink(address, title, description, photo);

    public static eFB_SHARE_LINK_STAT GetShareLinkState() => qzFB.GetShareLinkState();

    /// <summary>Takes the player's country from the network's locale, two of which name no country.</summary>
    public static void SetUserLocale(string? locale)
    {
        if (string.IsNullOrEmpty(locale)) return;
        string known = locale switch { JA_KANSAI => JA_JP, ES_LA => ES_US, _ => locale };
        qzLanguageBinding.SetCurrentCountry(known.Split('_') is [_, var country] ? country : known);
    }

    static void Start(Action request)
    {
        ClrFbError();
        request();
    }
}
