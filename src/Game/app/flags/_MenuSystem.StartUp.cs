/*
 * Keeps requests and findings from the start of a run on the shared Info, where one part of the
 * game raises them and another reads and clears them. Most members store or return one field and
 * start no work themselves: a save request, for instance, stays up until its CLR method is called.
 * The exceptions own something. GET_MM_UPDATE_GIFT creates the gift on first use, and the CLR
 * methods for the JSON loader, the loading task and the save server end the object they hold
 * before they forget it.
 */
namespace Kelu.Game;

// Save requests, what the start of the run found, and the objects that live across scene changes.
public static partial class _MenuSystem
{
    /// <summary>
    /// This request, the one for achievements and the one for the leaderboard are separate flags,
    /// so clearing one leaves the others pending.
    /// </summary>
    public static void SET_MM_SAVE_ON() => Info.m_bSaveOn = true;
    public static void CLR_MM_SAVE_ON() => Info.m_bSaveOn = false;
    public static bool CHK_MM_SAVE_ON() => Info.m_bSaveOn;

    public static void SET_MM_SAVE_JISSEKI_ON() => Info.m_bSaveOn_Jisseki = true;
    public static void CLR_MM_SAVE_JISSEKI_ON() => Info.m_bSaveOn_Jisseki = false;
    public static bool CHK_MM_SAVE_JISSEKI_ON() => Info.m_bSaveOn_Jisseki;

    public static void SET_MM_SEND_LEADERBOARD_ON() => Info.m_bSendOn_LeaderBoard = true;
    public static void CLR_MM_SEND_LEADERBOARD_ON() => Info.m_bSendOn_LeaderBoard = false;
    public static bool CHK_MM_SEND_LEADERBOARD_ON() => Info.m_bSendOn_LeaderBoard;

    /// <summary>
    /// This flag also steers IS_MM_UPDATEUSER. With the version-up flag raised, that method gives
    /// false while the player counts as new and turns true as soon as CLR_MM_NEWUSER runs, so the
    /// moment of clearing matters.
    /// </summary>
    public static void SET_MM_NEWUSER() => Info.m_bNewUser = true;
    public static void CLR_MM_NEWUSER() => Info.m_bNewUser = false;
    public static bool CHK_MM_NEWUSER() => Info.m_bNewUser;

    public static void SET_VERSION_UP_FIRST_PLAY() => Info.m_bVersionUpFirstPlay = true;
    public static bool CHK_VERSION_UP_FIRST_PLAY() => Info.m_bVersionUpFirstPlay;

    /// <summary>Whether a returning player is on the first run after an update.</summary>
    public static bool IS_MM_UPDATEUSER() => CHK_VERSION_UP_FIRST_PLAY() && !CHK_MM_NEWUSER();

    /// <summary>The thanks for an update. They are the player's from the first call of a run on.</summary>
    public static UpdateGift GET_MM_UPDATE_GIFT() => Info.m_clsUpdateGift ??= UpdateGift.Give();

    public static void SET_MM_PRE_UPDATE_VERSION(string in_m_strPreVersion) => Info.m_strPreVersion = in_m_strPreVersion;
    public static string GET_MM_PRE_UPDATE_VERSION() => Info.m_strPreVersion;

    public static void SET_MM_FIRSTEVENT() => Info.m_bFirstEvent = true;
    public static void CLR_MM_FIRSTEVENT() => Info.m_bFirstEvent = false;
    public static bool GET_MM_FIRSTEVENT() => Info.m_bFirstEvent;

    public static void SET_MM_FIRSTAGE() => Info.m_bFirstAge = true;
    public static void CLR_MM_FIRSTAGE() => Info.m_bFirstAge = false;
    public static bool CHK_MM_FIRSTAGE() => Info.m_bFirstAge;

    /// <summary>
    /// Flag and recipe change together, here and in CLR_MM_LOGINSTAMP, so a cleared stamp leaves no
    /// old recipe behind. Despite its prefix, m_bLoginStamp_Recipe holds a recipe number, not a
    /// truth value. Passing NONE still raises the flag; use CHK_MM_LOGINSTAMP to ask whether there
    /// is a stamp.
    /// </summary>
    public static void SET_MM_LOGINSTAMP(RECIPE_NO_DEF eRecipeNo) =>
        (Info.m_bLoginStamp, Info.m_bLoginStamp_Recipe) = (true, eRecipeNo);
    public static void CLR_MM_LOGINSTAMP() => (Info.m_bLoginStamp, Info.m_bLoginStamp_Recipe) = (false, RECIPE_NO_DEF.NONE);
    public static bool CHK_MM_LOGINSTAMP() => Info.m_bLoginStamp;
    public static RECIPE_NO_DEF GET_MM_LOGINSTAMP_RECIPE() => Info.m_bLoginStamp_Recipe;

    /// <summary>
    /// Independent of the stamp above: CLR_MM_LOGINSTAMP lowers neither this flag nor the one for
    /// the first stamp.
    /// </summary>
    public static void SET_MM_LOGINSTAMP_ON() => Info.m_bLoginStampOn = true;
    public static void CLR_MM_LOGINSTAMP_ON() => Info.m_bLoginStampOn = false;
    public static bool CHK_MM_LOGINSTAMP_ON() => Info.m_bLoginStampOn;

    public static void SET_MM_LOGINSTAMP_FIRST() => Info.m_bLoginStampFirst = true;
    public static bool CHK_MM_LOGINSTAMP_FIRST() => Info.m_bLoginStampFirst;

    public static void SET_MM_VERSION_JSON(int iVersion_JSON) => Info.m_iVersion_JSON = iVersion_JSON;
    public static int GET_MM_VERSION_JSON() => Info.m_iVersion_JSON;

    public static void SET_MM_INFO_JSON(keluJSON.KELU_JSON_INFO_DATA? clsInfoAll) => Info.m_clsInfoAll = clsInfoAll;
    public static keluJSON.KELU_JSON_INFO_DATA? GET_MM_INFO_JSON() => Info.m_clsInfoAll;

    public static void SET_JSON_STOREURL_JX10(string? strStoreURL_JX10) => Info.m_strStoreURL_JX10 = strStoreURL_JX10;
    public static string? GET_JSON_STOREURL_JX10() => Info.m_strStoreURL_JX10;

    public static void SET_MM_JSON_LOAD_OVER() => Info.m_bJsonLoadOver = true;
    public static bool CHK_MM_JSON_LOAD_OVER() => Info.m_bJsonLoadOver;

    public static void SET_MM_GAI_SEND_ON() => Info.m_bGAI_SEND_ON = true;
    public static bool CHK_MM_GAI_SEND_ON() => Info.m_bGAI_SEND_ON;
    public static void SET_MM_GAI_SEND_OFF() => Info.m_bGAI_SEND_ON = false;

    /// <summary>
    /// Stores the reference and does nothing to a loader held before. Call CLR_MM_LOADJSON first
    /// when the earlier one has to be released.
    /// </summary>
    public static void SET_MM_LOADJSON(task_LoadJSON? compLoadJSON) => Info.m_compLoadJSON_DontDestroy = compLoadJSON;
    public static task_LoadJSON? GET_MM_LOADJSON() => Info.m_compLoadJSON_DontDestroy;

    public static void CLR_MM_LOADJSON()
    {
        // A second call finds null and does nothing, so clearing twice does no harm.
        if (Info.m_compLoadJSON_DontDestroy != null)
            Info.m_compLoadJSON_DontDestroy.Release();
        Info.m_compLoadJSON_DontDestroy = null;
    }

    public static void SET_MM_LOADING_DONTDESTROY(task_Loading? compLoading) => Info.m_compLoading_DontDestroy = compLoading;
    public static task_Loading? GET_MM_LOADING_DONTDESTROY() => Info.m_compLoading_DontDestroy;

    /// <summary>
    /// Releases the task before dropping the reference, since afterwards nothing here could reach
    /// it. With no task held it changes nothing.
    /// </summary>
    public static void CLR_MM_LOADING_DONTDESTROY()
    {
        if (Info.m_compLoading_DontDestroy != null)
            Info.m_compLoading_DontDestroy.Release(true);
        Info.m_compLoading_DontDestroy = null;
    }

    /// <summary>Keeps the save server's task until it reports its end.</summary>
    public static void SET_MM_SAVESAERVER(keluSaveServer compSaveServer)
    {
        // The task is stored before its callback is registered. Should the end be reported at
        // once, CLR_MM_SAVESAERVER already finds the task; in the other order the finished task
        // would be stored after the clearing and stay.
        Info.m_compSaveServer = compSaveServer;
        compSaveServer.SetCB_ProcEnd(funcCBProcEnd_SaveServer);
    }

    public static keluSaveServer? GET_MM_SAVESAERVER() => Info.m_compSaveServer;

    /// <summary>
    /// Destroys the whole scene object that carries the task, along with anything else attached to
    /// it, and not just the component.
    /// </summary>
    public static void CLR_MM_SAVESAERVER()
    {
        if (Info.m_compSaveServer != null)
            Info.m_compSaveServer.Object.Destroy();
        Info.m_compSaveServer = null;
    }

    /// <summary>
    /// The argument is ignored and the held task is cleared, which relies on one save server task
    /// being in use at a time.
    /// </summary>
    public static void funcCBProcEnd_SaveServer(keluSaveServer compSaveServer) => CLR_MM_SAVESAERVER();
}
