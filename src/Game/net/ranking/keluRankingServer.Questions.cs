namespace Kelu.Game;

// What is known about the ranking. Before the first reply there is no contest, no rank and no score.
public sealed partial class keluRankingServer
{
    /// <summary>A save that could not have been played, or was used with a test server, stays out of the ranking.</summary>
    static bool IsBarred =>
        keluSaveData.IS_SAVE_BLACKLIST_FLG() || MENU_SelectChallenge_Ranking.CheckUseRealServer_PreDebugAdd();

    static RANKING_DATA_COMMON Common => _MenuSystem.GET_RANKING_DATA_COMMON();

    static RANKING_DATA_LAST Last => _MenuSystem.GET_RANKING_DATA_LAST();

    static DateTime WeekChange => qzRankingServer_task.GetWeekNoChangeTime(Common.getServerNextTime());

    static DateTime ServerNow =>
        qzRankingServer_task.GetServerTime_UtcNow(Common.getServerTime(), Common.getTimeOfServerGet());

    static bool IsWeekOver => !CheckFirstRankingDataGet() || ServerNow >= WeekChange;

    /// <summary>Whether the server has told of its contests, and the player may take part.</summary>
    public static bool CheckFirstRankingDataGet() => !IsBarred && Common.getLastChallengeID() >= 0;

    /// <summary>This week's contest by its row of the challenge table; past its end without one.</summary>
    public static int GetCurrentChallengeID() => RowOrEnd(Common.getCurrentChallengeID());

    /// <inheritdoc cref="GetCurrentChallengeID"/>
    public static int GetLastChallengeID() => RowOrEnd(Common.getLastChallengeID());

    public static GAME_NO_DEF GetCurrentChallengeMG() => keluChallenge_Tbl.GetEnumNo(GetCurrentChallengeID());

    public static GAME_NO_DEF GetLastChallengeMG() => keluChallenge_Tbl.GetEnumNo(GetLastChallengeID());

    public static bool CheckRankingExist() =>
        CheckFirstRankingDataGet() && keluChallenge_Tbl.CheckMGExist(GetCurrentChallengeID());

    public static int GetLastOrder() => Last.m_LastOrder;
    public static int GetLastOrderLocale() => Last.m_LastOrderLocale;
    public static int GetLastScore() => Last.m_LastScore;

    public static int GetOrderWeeklyQZ(int row) => Ranking(row)?.Standing.m_OrderWeeklyQZ ?? 0;
    public static int GetOrderLocale(int row) => Ranking(row)?.Standing.m_OrderLocale ?? 0;
    public static int GetScoreTotalQZ(int row) => Ranking(row)?.Standing.m_ScoreTotalQZ ?? 0;
    public static int GetScoreWeeklyQZ(int row) => Ranking(row)?.Standing.m_ScoreWeeklyQZ ?? 0;
    public static int GetOrderWeeklyFB(int row) => Ranking(row)?.Friends.m_OrderWeeklyFB ?? 0;
    public static IReadOnlyList<qzFBRanking>? GetFBFrendRankingWeekly(int row) => Ranking(row)?.Friends.m_FBWeekly;

    public static int GetWeekNo() => qzRankingServer_task.GetWeekNo(Common.getServerTime(), Common.getTimeOfServerGet());

    /// <summary>Whether the contest is another than the one that the player last took part in.</summary>
    public static bool CheckRankingWeekChange() =>
        GetCurrentChallengeID() != keluSaveData.GET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO();

    /// <summary>Also true while the server has not told, or the week that it told of is over.</summary>
    public static bool CheckRankingWeekChangePossibility() => CheckRankingWeekChange() || IsWeekOver;

    /// <summary>Whether a server could know the player.</summary>
    public static bool CheckIDHave() => Player is not { QzId: "", FbId: "" };

    /// <summary>Whether a score is waiting to be sent.</summary>
    public static bool CheckSendMgTblFlagON() =>
        Enumerable.Range(0, keluChallenge_Tbl.GetTblMax()).Any(keluSaveData.CHK_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG);

    /// <summary>Whether to announce that the result of a contest awaits the player.</summary>
    public static bool CheckRankingResultKokuchiTiming()
    {
        int played = keluSaveData.GET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO();
        return CheckIDHave()
            && CheckFirstRankingDataGet()
            && keluSaveData.GET_SAVE_CHALLENGE_RANKING_WEEK_NO() != 0
            && CheckRankingWeekChangePossibility()
            && GetLastChallengeID() == played
            && keluGameInfo.GetChallengWeeklyScore(played) > 0;
    }

    /// <summary>The time left of this week's contest or, on request, of the one that the player last took part in.</summary>
    public static string GetWeekNoChangeTime_DivString(bool in_UseSaveWeekNo)
    {
        bool isOver = IsWeekOver || (in_UseSaveWeekNo && CheckRankingWeekChange());
        var left = isOver ? TimeSpan.Zero : WeekChange - ServerNow;
        return $"{keluTextTable.Get(eKELU_TEXT.TIME_AFTER)}\n{keluMgNameText.Counted("Day", left.Days)}\n{left:hh\\:mm\\:ss}";
    }

    static int RowOrEnd(int row) => keluChallenge_Tbl.CheckMGOpenNowVer(row) ? row : keluChallenge_Tbl.GetTblMax();

    static RANKING_SERVER_MG_DATA? Ranking(int row) => _MenuSystem.GET_RANKING_SERVER_MG_DATA(row);

    /// <summary>A challenge's ranking as last received.</summary>
    public sealed record RANKING_SERVER_MG_DATA(RANKING_DATA_QZ Standing, RANKING_DATA_FB Friends) : IShared;
}
