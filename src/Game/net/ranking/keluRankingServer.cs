using static Kelu.Game.MAINMENU_INFO;

namespace Kelu.Game;

/// <summary>
/// The game's side of the weekly ranking. A client runs one exchange with the server at a time and leaves what it learns in the
/// menu system, where the static questions of this class find it.
/// </summary>
public sealed partial class keluRankingServer : Component
{
    enum Step { Idle, AwaitReply, FadeOut, Fading }

    /// <summary>How many friends a ranking lists.</summary>
    const int FACEBOOK_RANKING_MAX = 4;

    /// <summary>The number under which the exchange about last week is noted.</summary>
    public const int LAST_MGID = -1;

    SceneObject? m_prefabLoading;
    task_Loading? m_compLoading;
    qzRankingServer_task? m_compQzRankingServer;
    SERVER_ENTRY_DATA? m_clsServerEntryData_Now;
    Action? _publish;
    TASK_KELU_RANKING_SERVER m_eTaskID;
    Step m_iProc;
    bool m_ErrFlag;

    /// <summary>
    /// A client for one exchange, which outlives the scene and then removes itself. Null while its slot has another one.
    /// </summary>
    public static keluRankingServer? SetInit_DontDestroy(TASK_KELU_RANKING_SERVER eTaskID)
    {
        if (IsProcEntry(eTaskID)) return null;
        var client = SetInit(_MainSystem.GetObj_MainSystem(), null);
        client.m_eTaskID = eTaskID;
        _MenuSystem.SET_TASK_RANKING_SERVER(eTaskID, client);
        return client;
    }

    /// <summary>A client for a screen, which releases it. With a template it shows a loading icon while it works.</summary>
    public static keluRankingServer SetInit(SceneObject? in_OyaObj, SceneObject? in_prefabLoading) =>
        new SceneObject(nameof(keluRankingServer), in_OyaObj).Add(new keluRankingServer { m_prefabLoading = in_prefabLoading });

    /// <summary>Whether the slot's exchange is still running.</summary>
    public static bool IsProcEntry(TASK_KELU_RANKING_SERVER eTaskID) => _MenuSystem.GET_TASK_RANKING_SERVER(eTaskID) != null;

    public bool CheckEnd() => m_iProc == Step.Idle;

    /// <summary>Whether the last exchange failed. One that was not allowed to begin has not.</summary>
    public bool CheckError() => m_ErrFlag;

    public void Release() => Object.Destroy();

    /// <summary>Sends the player's best of the week and of all time in one challenge.</summary>
    public void SetSendScore(int in_MGID)
    {
        keluGameInfo.Chk_BlackList($"{nameof(keluRankingServer)} : {nameof(SetSendScore)}()");
        if (!Begin(isPossible: in_MGID >= 0)) return;

        var entry = Note(new(TASK_KELU_RANKING_SERVER.SEND, in_MGID, Player, Best(in_MGID)));
        var result = new SERVER_DATA_SCORE();
        bool ranksFriendsNext = keluFacebook.GetListOfFriendsOnApp().Count > 0;
        m_compQzRankingServer = qzRankingServer_task.SendScore(
            Object, result, Player, in_MGID, entry.Best.Week, entry.Best.Total, ranksFriendsNext);
        _publish = () =>
        {
            if (Player.QzId == "")
            {
                keluSaveData.SET_SAVE_CHALLENGE_RANKING_DATA_ID(result.m_Id);
                _MenuSystem.SET_MM_SAVE_ON();
                entry.Player = Player;
            }

            Publish(result.m_Common);
            _MenuSystem.SET_RANKING_SERVER_MG_DATA(new(result.m_ParamQZ, RANKING_DATA_FB.None), in_MGID);
        };
    }

    public void SetDownLoadLastWeekRankingData()
    {
        if (!Begin(isPossible: CheckIDHave())) return;

        Note(new(TASK_KELU_RANKING_SERVER.LAST, LAST_MGID, Player, default));
        var result = new SERVER_DATA_LAST();
        m_compQzRankingServer = qzRankingServer_task.RequestLastRanking(Object, result, Player);
        _publish = () =>
        {
            Publish(result.m_Common);
            _MenuSystem.SET_RANKING_DATA_LAST(result.m_Last);
            keluGameInfo.Chk_BlackList_LastScore($"{nameof(keluRankingServer)} : {nameof(SetDownLoadLastWeekRankingData)}()");
        };
    }

    /// <summary>Fetches this week's ranking of one challenge, among all players and among friends.</summary>
    public void SetDownLoadFBRankingData(int in_RankingMGID)
    {
        if (!Begin(isPossible: CheckIDHave())) return;

        Note(new(TASK_KELU_RANKING_SERVER.RANKING, in_RankingMGID, Player, default));
        var result = new SERVER_DATA_RANKING();
        m_compQzRankingServer = qzRankingServer_task.RequestRanking(
            Object, result, Player, FACEBOOK_RANKING_MAX, in_RankingMGID, keluFacebook.GetListOfFriendsOnApp());
        _publish = () =>
        {
            Publish(result.m_Common);
            _MenuSystem.SET_RANKING_SERVER_MG_DATA(new(result.m_ParamQZ, result.m_ParamFB), in_RankingMGID);
        };
    }

    /// <summary>Takes the player's scores in one challenge back from the servers; those in the save stay.</summary>
    public void SetSendRankingDataClear(int in_RankingMGID)
    {
        if (!Begin(isPossible: CheckIDHave())) return;
        m_compQzRankingServer = qzRankingServer_task.SendScoreClear(Object, Player, in_RankingMGID);
    }

    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        Step.AwaitReply when m_compQzRankingServer!.GetServerResonse() is not QZ_SERVER_RESPONSE.NONE and var response =>
            TakeReply(response),
        Step.FadeOut => FadeOut(),
        Step.Fading when m_compLoading == null || m_compLoading.IsEnd() => End(),
        _ => m_iProc,
    };

    static void Publish(RANKING_DATA_COMMON common)
    {
        _MenuSystem.SET_RANKING_DATA_COMMON(common);
        _MenuSystem.SET_SERVER_DATETIME(qzRankingServer_task.GetServerTime(common.getServerTime()));
    }

    bool Begin(bool isPossible)
    {
        if (!CheckEnd())
        {
            qzDebug.Error("keluRankingServer : one exchange at a time.");
            return false;
        }

        isPossible &= !IsBarred;
        (m_ErrFlag, m_clsServerEntryData_Now, _publish) = (false, null, null);
        m_iProc = isPossible ? Step.AwaitReply : Step.FadeOut;
        if (isPossible && m_prefabLoading != null) m_compLoading = task_Loading.EntryLoading(m_prefabLoading, Object);
        return isPossible;
    }

    SERVER_ENTRY_DATA Note(SERVER_ENTRY_DATA entry)
    {
        s_entries.RemoveAll(old => old.Slot == entry.Slot && old.m_iMGTblNo == entry.m_iMGTblNo);
        s_entries.Add(entry);
        return m_clsServerEntryData_Now = entry;
    }

    Step TakeReply(QZ_SERVER_RESPONSE response)
    {
        m_ErrFlag = response != QZ_SERVER_RESPONSE.OK;
        m_clsServerEntryData_Now?.m_bSend_End = true;
        m_clsServerEntryData_Now?.m_bSend_Error = m_ErrFlag;
        if (!m_ErrFlag) _publish?.Invoke();
        m_compQzRankingServer!.Release();
        return Step.FadeOut;
    }

    Step FadeOut()
    {
        if (m_compLoading != null) m_compLoading.SetFadeOut();
        return Step.Fading;
    }

    Step End()
    {
        if (m_compLoading != null) m_compLoading.Release();
        if (m_eTaskID != TASK_KELU_RANKING_SERVER.NONE)
        {
            _MenuSystem.CLR_TASK_RANKING_SERVER(m_eTaskID);
            Release();
        }

        return Step.Idle;
    }
}
