namespace Kelu.Game;

// What a new week brings: last week's result, this week's contest, and scores that count anew.
public sealed partial class task_SelectChallenge_Server
{
    /// <summary>The opening exchange is over, and the two decisions below are made.</summary>
    public bool s_StartFuncEndFlag;

    /// <summary>Last week's result is to be presented.</summary>
    public bool s_EventStartFlag;

    /// <summary>This week's contest is to be announced.</summary>
    public bool s_MGTargetStartFlag;

    /// <summary>Last week's result was fetched, or wasn't needed; and the former alone.</summary>
    bool s_LastWeekDataAccessFlag, s_LastWeekDataGetFlag;

    static bool IsFirstWeek => keluSaveData.GET_SAVE_CHALLENGE_RANKING_WEEK_NO() == 0;

    /// <summary>Whether the game house should be visited for last week's result; true once a week.</summary>
    public static bool IsResult_Next()
    {
        int contest = keluRankingServer.GetCurrentChallengeID();
        int played = keluSaveData.GET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO();
        bool isNext = !_MenuSystem.IS_TASK_RANKING_SERVER_RUN()
            && keluRankingServer.CheckRankingWeekChange()
            && contest != _MenuSystem.GET_POPUP_GO_GAMEPARK()
            && keluRankingServer.GetLastChallengeID() == played
            && keluGameInfo.GetChallengWeeklyScore(played) > 0;
        if (isNext) _MenuSystem.SET_POPUP_GO_GAMEPARK(contest);
        return isNext;
    }

    /// <summary>Whether the device is to begin the new week now.</summary>
    public bool CheckRankingWeekChangeFunc()
    {
        bool isNewToRanking = IsFirstWeek || keluSaveData.GET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO() < 0;
        return (isNewToRanking && keluRankingServer.CheckFirstRankingDataGet())
            || (s_LastWeekDataGetFlag && keluRankingServer.CheckRankingWeekChange());
    }

    /// <summary>Restores the weekly scores that have gone to the new week already, after it has cleared them all.</summary>
    public void SetSendScore()
    {
        int current = keluRankingServer.GetCurrentChallengeID();
        foreach (var (row, (contest, score)) in s_SendServerScoreList)
            if (contest == current) keluGameInfo.SetChallengWeeklyScore(row, score);
        s_SendServerScoreList.Clear();
    }

    Step Decide()
    {
        s_StartFuncEndFlag = true;
        s_EventStartFlag = IsResultDue();
        s_MGTargetStartFlag = IsContestToAnnounce();
        return Step.Idle;
    }

    bool IsResultDue() =>
        s_LastWeekDataGetFlag
        && !IsFirstWeek
        && keluRankingServer.CheckFirstRankingDataGet()
        && keluRankingServer.CheckRankingWeekChange()
        && keluRankingServer.GetLastOrder() > 0
        && keluRankingServer.GetLastChallengeMG() != GAME_NO_DEF.NONE;

    bool IsContestToAnnounce()
    {
        if (!s_LastWeekDataAccessFlag || !keluRankingServer.CheckFirstRankingDataGet()) return false;

        // A contest that this version doesn't have is announced where there is an update.
        bool isAnnounced = _MenuSystem.GET_CHALLENGE_RAMKING_MG_DISP_FLAG();
        if (keluRankingServer.GetCurrentChallengeMG() == GAME_NO_DEF.NONE)
            return !isAnnounced && !keluJSON.IsInfo_UpdateVersion();

        if (IsFirstWeek) return true;
        if (keluRankingServer.CheckRankingWeekChange()) return s_LastWeekDataGetFlag;
        return !isAnnounced && keluGameInfo.GetChallengWeeklyScore(keluRankingServer.GetCurrentChallengeID()) <= 0;
    }
}
