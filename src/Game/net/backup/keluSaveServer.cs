namespace Kelu.Game;

/// <summary>
/// Runs one job with the servers, which its owner polls: fetching the time, or keeping the save in step with its backup.
/// Only a save that belongs to a social user has a backup; for any other such a job ends at once.
/// </summary>
public sealed partial class keluSaveServer : Component
{
    enum Step
    {
        Created = 0,
        Finish = 10,
        Ended = 11,
        Send = 20,
        WaitForMerge = 21,
        Sent = 29,
        Download = 30,
        WaitForDownload = 31,
        WriteCopies = 35,
        Repair = 37,
        Downloaded = 39,
        Login = 40,
        AskTime = 50,
        WaitForTime = 51,
        Fail = 80,
        Failed = 81,
    }

    public const string TemplatePath = _Fenk_Folder.COMMON + "Prefab_SaveServer";

    readonly SERVER_DATA_TIME m_clsServerData_Time = new();
    readonly List<string> m_listRecord = [];
    QZ_FILE_SERVER_DATA?[] m_clsFileData_Array = [];
    qzRankingServer_task m_compRankingServer = null!;
    Action<keluSaveServer>? m_funcCB_ProcEnd;
    Step m_iProc;
    int m_iSendSaveDataCnt;
    bool m_bSendAndDownload;
    bool m_bDownloadOn;

    /// <summary>The user whom the save is to belong to after this job; null for the one it has.</summary>
    string? m_strFBUserID_Login;

    /// <summary>The main record as it was when its changes were sent.</summary>
    string m_strData_Main = "";

    static string User => keluSaveData.GET_SAVE_FB_USERID() ?? "";

    /// <summary>Whether the save is being handed from one user to another.</summary>
    bool ChangesUser => m_strFBUserID_Login != null && m_strFBUserID_Login != User;

    public static keluSaveServer Entry(SceneObject? parent) => Place(ServicesContent.Build<keluSaveServer>(), parent);

    public static keluSaveServer Entry(SceneObject template, SceneObject? parent) => Place(template.Copy(), parent);

    /// <summary>A driver that outlives the scene; the menu system releases it when its job ends.</summary>
    public static keluSaveServer Entry_DontDestroy(SceneObject template)
    {
        var driver = Entry(template, _MainSystem.GetObj_MainSystem());
        _MenuSystem.SET_MM_SAVESAERVER(driver);
        return driver;
    }

    public void SetCB_ProcEnd(Action<keluSaveServer>? callback) => m_funcCB_ProcEnd = callback;

    public void Run_SendData() => m_iProc = Step.Send;

    public void Run_SendAndDownload() => (m_iProc, m_bSendAndDownload) = (Step.Send, true);

    public void Run_Download() => m_iProc = Step.Download;

    /// <summary>
    /// After a social log-in: sends the save to its owner's backup, and fetches that of the user who has logged in.
    /// </summary>
    public void Run_Login()
    {
        if (qzFBManager.GetUserID() is { Length: > 0 } user) (m_strFBUserID_Login, m_iProc) = (user, Step.Login);
        else qzDebug.Warning("keluSaveServer エラー\nFBUserIDが空です。");
    }

    public void Run_Download_DateTime() => m_iProc = Step.AskTime;

    /// <summary>Every job comes to its end, a failed one too.</summary>
    public bool IsRunEnd() => m_iProc == Step.Ended;

    /// <summary>True for one frame only.</summary>
    public bool IsError() => m_iProc == Step.Failed;

    /// <summary>Whether a backup has been written into the save.</summary>
    public bool IsDownloadOn() => m_bDownloadOn;

    /// <summary>How many changes the last job sent.</summary>
    public int GetSendDataCnt() => m_iSendSaveDataCnt;

    /// <summary>Gives the job up; its request goes with the object.</summary>
    public void Cancel() => Release();

    public void Release() => Object.Destroy();

    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        Step.Created or Step.Downloaded or Step.Failed => Step.Finish,
        Step.Finish => Finish(),
        Step.Login => TakeOwnership(),
        Step.Send => Send_SaveData() > 0 ? Step.WaitForMerge : Step.Sent,
        Step.WaitForMerge when !qzServerBackup.IsRun(m_clsFileData_Array) => ConfirmMerge(),
        Step.Sent => m_bSendAndDownload || m_strFBUserID_Login != null ? Step.Download : Step.Finish,
        Step.Download => DownLoad_SaveData() ? Step.WaitForDownload : Step.Downloaded,
        Step.WaitForDownload when !qzServerBackup.IsRun(m_clsFileData_Array) => Rec_SaveData(),
        Step.WriteCopies => WriteCopies(),
        Step.Repair => Repair(),
        Step.AskTime => AskTime(),
        Step.WaitForTime when m_compRankingServer.GetServerResonse() != QZ_SERVER_RESPONSE.NONE => PublishTime(),
        Step.Fail => Step.Failed,
        _ => m_iProc,
    };

    static keluSaveServer Place(SceneObject holder, SceneObject? parent)
    {
        _MenuSystem.GET_MM_SAVESAERVER()?.Cancel();
        if (parent != null) holder.SetParent(parent);
        return holder.At(Vector3.Zero).GetInTree<keluSaveServer>()!;
    }

    Step Finish()
    {
        m_funcCB_ProcEnd?.Invoke(this);
        m_bSendAndDownload = false;
        m_strFBUserID_Login = null;
        return Step.Ended;
    }

    Step AskTime()
    {
        m_compRankingServer = qzRankingServer_task.RequestTime(Object, m_clsServerData_Time);
        return Step.WaitForTime;
    }

    Step PublishTime()
    {
        if (m_compRankingServer.GetServerResonse() != QZ_SERVER_RESPONSE.OK) return Step.Finish;

        var reply = m_clsServerData_Time.m_Common;
        _MenuSystem.SET_RANKING_DATA_COMMON(reply);
        _MenuSystem.SET_SERVER_DATETIME(qzRankingServer_task.GetServerTime(reply.getServerTime()));
        _MenuSystem.SET_SERVER_DATETIME_ADJUST(
            qzRankingServer_task.GetServerTime_AdjustNow(reply.getServerTime(), reply.getTimeOfServerGet()));
        return Step.Finish;
    }
}
