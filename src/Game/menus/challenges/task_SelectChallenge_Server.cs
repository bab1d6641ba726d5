using static Kelu.Game.MAINMENU_INFO;

namespace Kelu.Game;

/// <summary>
/// Talks to the ranking server while a screen of the challenges is open. First it fetches last week's result if there may be
/// one; then, for each game that the player opens, it sends the waiting score and fetches the ranking.
/// </summary>
public sealed partial class task_SelectChallenge_Server : Component
{
    enum Step { Begin, AwaitFriends, AwaitLastWeek, HideIcon, Idle, AwaitScore }

    /// <summary>How long a screen waits for last week's result. One that arrives later is presented at the next visit.</summary>
    static readonly float FRAME_LAST_WEEK = qzSysDef.qzCHG_FPS60(600);

    /// <summary>
    /// The weekly scores that were sent in this run, by row of the challenge table, with the contest that was on. The screen that
    /// begins a new week isn't the one that sends scores.
    /// </summary>
    static readonly Dictionary<int, (int Contest, int Score)> s_SendServerScoreList = [];

    /// <summary>The rows whose scores were sent from this screen.</summary>
    readonly HashSet<int> _sentFromHere = [];

    /// <summary>The rows whose rankings are on their way.</summary>
    readonly List<int> s_DownLoadMGList = [];

    SceneObject? s_prefabLoading;
    task_Loading? s_LoadingTask;
    task_FBFrendLoad s_LoadTask = null!;
    Step s_MoveFlag;
    float s_Cnt;
    int m_iSelectChallengeTblNo;

    static bool HasFriends => keluFacebook.GetListOfFriendsOnApp().Count > 0;

    static bool MayUseServer =>
        qzSnsIF.isNetOn()
        && !keluSaveData.IS_SAVE_BLACKLIST_FLG()
        && !MENU_SelectChallenge_Ranking.CheckUseRealServer_PreDebugAdd();

    /// <summary>Whether the contest that the player last took part in may be over.</summary>
    static bool MayHaveResult =>
        keluSaveData.GET_SAVE_CHALLENGE_RANKING_WEEK_NO() != 0 && keluRankingServer.CheckRankingWeekChangePossibility();

    public static task_SelectChallenge_Server SetInit(SceneObject in_OyaObj, SceneObject? in_prefabLoading)
    {
        MENU_SelectChallenge_Ranking.SetRankingFBChangeFunc();
        return in_OyaObj.Add(new task_SelectChallenge_Server { s_prefabLoading = in_prefabLoading });
    }

    /// <summary>Gives the icon that shows while last week's result is fetched.</summary>
    public void SetLoadingData(SceneObject? in_prefabLoading)
    {
        s_prefabLoading = in_prefabLoading;
        if (s_MoveFlag == Step.AwaitLastWeek) ShowIcon();
    }

    public bool CheckServerNowAccess() => s_MoveFlag != Step.Idle || s_DownLoadMGList.Count > 0;

    /// <summary>The player opens a game. While this is false the request can't be taken yet, and is to be repeated.</summary>
    public bool SetServerFunc_ChallengeMGSelect(int in_TblNo)
    {
        MENU_SelectChallenge_Ranking.SetRankingFBChangeFunc();
        if (in_TblNo < 0 || !qzSnsIF.isNetOn()) return true;
        if (!s_StartFuncEndFlag) return false;

        bool hasScore = keluGameInfo.GetChallengScore(in_TblNo) > 0 || keluGameInfo.GetChallengWeeklyScore(in_TblNo) > 0;
        if (!hasScore && !HasFriends) return true;

        m_iSelectChallengeTblNo = in_TblNo;
        if (s_MoveFlag == Step.Idle) s_MoveFlag = SendScore();
        return true;
    }

    protected override void OnUpdate()
    {
        if (s_DownLoadMGList.Count > 0) s_DownLoadMGList.RemoveAll(TakeRanking);
        s_MoveFlag = s_MoveFlag switch
        {
            Step.Begin => Begin(),
            Step.AwaitFriends when s_LoadTask.CheckEnd() => AskForLastWeek(),
            Step.AwaitLastWeek when !keluRankingServer.IsProcEntry(TASK_KELU_RANKING_SERVER.LAST)
                || FrameCounter.Reaches(ref s_Cnt, FRAME_LAST_WEEK) => TakeLastWeek(),
            Step.HideIcon when s_LoadingTask!.IsEnd() => RemoveIcon(),
            Step.AwaitScore when !keluRankingServer.IsProcEntry(TASK_KELU_RANKING_SERVER.SEND) => TakeScores(),
            _ => s_MoveFlag,
        };
    }

    static bool IsWaiting(int row) => keluSaveData.CHK_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(row);

    Step Begin()
    {
        if (!MayUseServer) return Decide();
        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE_SAVEDATA();
        s_LoadTask = task_FBFrendLoad.SetInit(null, Object, Vector3.Zero);
        return Step.AwaitFriends;
    }

    Step AskForLastWeek()
    {
        s_LoadTask.Release();
        MENU_SelectChallenge_Ranking.SetNGIDFunc();
        if (keluRankingServer.CheckFirstRankingDataGet() && !MayHaveResult)
        {
            s_LastWeekDataAccessFlag = true;
            return Decide();
        }

        // Only the game house presents the result.
        if (_MenuSystem.GET_MENU_CHOICE_MODE() != MENUCHOICE_MODE.GAME_HOUSE || _MenuSystem.IS_TASK_RANKING_SERVER_RUN())
            return Decide();

        keluRankingServer.SetInit_DontDestroy(TASK_KELU_RANKING_SERVER.LAST)!.SetDownLoadLastWeekRankingData();
        ShowIcon();
        return Step.AwaitLastWeek;
    }

    Step TakeLastWeek()
    {
        var entry = keluRankingServer.GetEntryData(TASK_KELU_RANKING_SERVER.LAST, keluRankingServer.LAST_MGID);
        if (keluRankingServer.CheckIDHave() && entry is { m_bSend_End: true, m_bSend_Error: false })
        {
            s_LastWeekDataAccessFlag = s_LastWeekDataGetFlag = true;
            NoteUser();
        }

        if (s_LoadingTask == null) return Decide();
        s_LoadingTask.SetFadeOut();
        return Step.HideIcon;
    }

    void ShowIcon()
    {
        if (s_prefabLoading != null && s_LoadingTask == null) s_LoadingTask = task_Loading.EntryLoading(s_prefabLoading, Object);
    }

    Step RemoveIcon()
    {
        s_LoadingTask!.Release();
        return Decide();
    }

    /// <summary>A score that another screen was sending is waited for, whichever game it belongs to.</summary>
    Step SendScore()
    {
        int row = m_iSelectChallengeTblNo;
        if (!_MenuSystem.IS_TASK_RANKING_SERVER_RUN() && IsWaiting(row) && !keluRankingServer.IsScoreSent(row))
            keluRankingServer.SetInit_DontDestroy(TASK_KELU_RANKING_SERVER.SEND)!.SetSendScore(row);
        return Step.AwaitScore;
    }

    /// <summary>A score that has changed since it was sent, or that didn't arrive, goes on waiting.</summary>
    Step TakeScores()
    {
        foreach (int row in keluChallenge_Tbl.Rows.Where(row => IsWaiting(row) && keluRankingServer.IsScoreSent(row)))
        {
            s_SendServerScoreList[row] = (keluRankingServer.GetCurrentChallengeID(), keluChallenge_Tbl.GetWeeklyHighScore(row));
            _sentFromHere.Add(row);
            keluSaveData.CLR_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(row);
            TakeServersScores(row);
            if (HasFriends) _MenuSystem.CLR_RANKING_SERVER_MG_DATA_ONE(row);
        }

        FetchRanking(m_iSelectChallengeTblNo);
        return Step.Idle;
    }

    void FetchRanking(int row)
    {
        if (_MenuSystem.CHK_RANKING_SERVER_MG_DATA_EXIST(row)) return;
        if (keluRankingServer.SetInit_DontDestroy(TASK_KELU_RANKING_SERVER.RANKING) is not { } client) return;
        client.SetDownLoadFBRankingData(row);
        s_DownLoadMGList.Add(row);
    }

    /// <summary>True when the download has ended, or was never allowed to begin.</summary>
    bool TakeRanking(int row)
    {
        var entry = keluRankingServer.GetEntryData(TASK_KELU_RANKING_SERVER.RANKING, row);
        if (entry is { m_bSend_End: true, m_bSend_Error: false }) TakeServersScores(row);
        return entry is not { m_bSend_End: false };
    }
}
