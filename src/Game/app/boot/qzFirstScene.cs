/*
 * Works through the start as a state machine: OnUpdate runs the method of the current step, and
 * what it returns is the step for the next frame. With a network the path leads over the loading
 * board, version JSON, store file, backup and donation to Finish; without one Begin jumps straight
 * there. Finish opens the title, or fades the board and opens the transfer scene. The first
 * requests are static because _MainSystem starts them without an instance of this component.
 */
namespace Kelu.Game;

/// <summary>
/// Runs once at the start: waits for the version JSON, synchronises the save data, opens the seasons and goes on to the title.
/// Without a network it skips all that needs one.
/// </summary>
public sealed partial class qzFirstScene : Component
{
    enum Step
    {
        Begin = 0,
        ShowLoading = 1,
        WaitForVersion = 10,
        WaitForStore = 20,
        StartBackup = 30,
        WaitForBackup = 31,
        Donate = 40,
        Announce = 95,
        Finish = 99,
        /// <summary>
        /// An end state, like GoneToTransfer: OnUpdate has no arm for it, so nothing runs twice
        /// while the next scene loads.
        /// </summary>
        GoneToTitle = 100,
        FadeLoading = 110,
        WaitForFade = 111,
        GoneToTransfer = 119,
    }

    /// <summary>
    /// Counted in updates: OnStarted divides it by the update rate, so 60 a second would make it 2
    /// seconds.
    /// </summary>
    const float FirstEventDelay = 120;

    static keluSaveServer? m_compSaveServer_Time;
    static keluJSON.KELU_JSON_DATA? m_clsJsonData;

    public SceneObject? m_prefabLoading;
    public SceneObject? m_prefabSaveServer;

    Step m_iProc;
    task_Loading? m_compLoading;
    keluSaveServer? m_compSaveServer;
    /// <summary>
    /// Read once at creation and used to choose the path; Donate asks for the network afresh.
    /// </summary>
    bool m_bIsNet;
    keluJSON.KELU_JSON_DATA? _storeFile;

    /// <summary>
    /// Starts the requests for the server's time and the version JSON, so that they run while the save is read.
    /// </summary>
    public static void LoadFirst()
    {
        // Offline both fields stay null, which HasTakenVersion and ReleaseLoadFirst accept.
        if (!qzSnsIF.isNetOn()) return;
        m_compSaveServer_Time = keluSaveServer.Entry(null);
        m_compSaveServer_Time.Run_Download_DateTime();
        m_clsJsonData = keluJSON.LoadJSON_Version();
    }

    public static void ReleaseLoadFirst()
    {
        if (m_compSaveServer_Time != null) m_compSaveServer_Time.Release();
        m_compSaveServer_Time = null;
        m_clsJsonData = null;
    }

    /// <summary>The last step of the boot, whatever scene comes next.</summary>
    internal static void FinishStartUp()
    {
        // Launch.StartServices calls this too, without going through the steps of this component,
        // so work that both ways of starting need belongs here.
        keluEvent_Season.SetEvent();
        _MainSystem.LoadApplication_Last();
        ReleaseLoadFirst();
    }

    protected override void OnCreated()
    {
        m_bIsNet = qzSnsIF.isNetOn();
        SDKManager.TJCustomEvent("app_loading_show");
    }

    protected override void OnStarted()
    {
        qzModel_Camera.Set_BackgroundColor_First();
        After(FirstEventDelay / qzSysDef._FPS_UPDATE, callback_FirstGAI);
    }

    /// <summary>
    /// A waiting step whose condition is not yet met falls to the last arm, which keeps the step
    /// and so asks again in the next frame.
    /// </summary>
    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        Step.Begin => Begin(),
        Step.ShowLoading when m_compLoading!.IsEnd() => Step.WaitForVersion,
        Step.WaitForVersion when HasTakenVersion() => StartStore(),
        Step.WaitForStore when keluJSON.IsLoadEnd(_storeFile) != QZ_FILEIO_SERVER_STATE.LOAD => Step.StartBackup,
        Step.StartBackup => StartBackup(),
        Step.WaitForBackup when m_compSaveServer!.IsRunEnd() => EndBackup(),
        Step.Donate => Donate(),
        Step.Announce => Announce(),
        Step.Finish => Finish(),
        Step.FadeLoading => FadeLoading(),
        Step.WaitForFade when m_compLoading == null || m_compLoading.IsEnd() => GoToTransfer(),
        _ => m_iProc,
    };

    Step Begin()
    {
        if (!m_bIsNet) return Step.Finish;
        m_compLoading = task_Loading.EntryLoading_DontDestroy(m_prefabLoading);
        return Step.ShowLoading;
    }

    Step StartStore()
    {
        // The store file is requested only after a version JSON that was applied in time and does
        // not tell to skip it. Otherwise _storeFile stays null and the backup starts at once.
        if (!m_bRead_JsonVersion || keluJSON.IsSkipJson_Store() || _MenuSystem.CHK_MM_JSON_LOAD_OVER()) return Step.StartBackup;
        _storeFile = keluJSON.LoadJSON();
        return Step.WaitForStore;
    }

    Step StartBackup()
    {
        m_compSaveServer = keluSaveServer.Entry(m_prefabSaveServer!, Object);
        m_compSaveServer.Run_SendAndDownload();
        return Step.WaitForBackup;
    }

    Step EndBackup()
    {
        // A player whose data came back from the server is not new.
        if (m_compSaveServer!.IsDownloadOn()) _MenuSystem.CLR_MM_FIRSTEVENT();
        m_compSaveServer.Release();
        return Step.Donate;
    }

    static Step Donate()
    {
        if (!qzSnsIF.isNetOn()) return Step.Announce;
        keluSaveServer_Donation.Entry_Send(true);
        keluSaveData.memCardChkWrite();
        return Step.Announce;
    }

    Step Announce()
    {
        if (keluJSON.IsLoadEnd(_storeFile) == QZ_FILEIO_SERVER_STATE.SUCCESS) keluJSON.SetJSON_Store(_storeFile);
        // Has to follow EndBackup, which may clear the first-event flag: SetFirstGAI reads that
        // flag, and a player whose data was restored is to be logged as a returning one.
        setPara_Last();
        _MenuSystem.SET_MM_APL_START_KOUKOKU();
        return Step.Finish;
    }

    // The loading board stays up: the title takes it over.
    static Step Finish()
    {
        FinishStartUp();
        // Both are needed: a save marked for the transfer goes to the title all the same when
        // there is no server for it.
        if (keluSaveData.IS_SAVE_DATA_HIKITGI_UPLOAD_INFO() && task_DataTakeOver.HasServer) return Step.FadeLoading;
        qzSceneManager.LoadScene(_MenuSystem.SceneOf(MENUCHOICE_MODE.TITLE));
        return Step.GoneToTitle;
    }

    Step FadeLoading()
    {
        // After an offline start there is no board, so nothing fades and WaitForFade passes in the
        // next frame.
        m_compLoading?.SetFadeOut();
        return Step.WaitForFade;
    }

    static Step GoToTransfer()
    {
        _MenuSystem.CLR_MM_LOADING_DONTDESTROY();
        qzSceneManager.LoadScene(_MenuSystem.SceneOf(MENUCHOICE_MODE.BACKUP));
        return Step.GoneToTransfer;
    }
}
