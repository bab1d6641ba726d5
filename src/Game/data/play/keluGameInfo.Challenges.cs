namespace Kelu.Game;

// Challenge scores. Of each pair of accessors one takes a game, the other its row in the challenge table.
public static partial class keluGameInfo
{
    public static int GET_CHALLENGE_SCORE() => s_strGameInfo.m_MG_Challenge;
    public static void SET_CHALLENGE_SCORE(int iScore) => s_strGameInfo.m_MG_Challenge = Math.Min(iScore, CHALLENGE_SCORE_MAX);

    public static void SET_CHALLENGE_HIGH_SCORE_ON() => s_strGameInfo.m_bChallengeHighScore_ON = true;
    public static void CLR_CHALLENGE_HIGH_SCORE_ON() => s_strGameInfo.m_bChallengeHighScore_ON = false;
    public static bool GET_CHALLENGE_HIGH_SCORE_ON() => s_strGameInfo.m_bChallengeHighScore_ON;

    public static void SET_CHALLENGE_WEEKLY_HIGH_SCORE_ON() => s_strGameInfo.m_bChallengeWeeklyHighScore_ON = true;
    public static void CLR_CHALLENGE_WEEKLY_HIGH_SCORE_ON() => s_strGameInfo.m_bChallengeWeeklyHighScore_ON = false;
    public static bool GET_CHALLENGE_WEEKLY_HIGH_SCORE_ON() => s_strGameInfo.m_bChallengeWeeklyHighScore_ON;

    public static int getChallengTblIdx(GAME_NO_DEF eGameNo)
    {
        int row = keluChallenge_Tbl.GetTblNo(eGameNo);
        if (row < 0)
            qzDebug.Warning($"おかしなMG番号です。{eGameNo}");
        return row;
    }

    /// <summary>The saved record of a row; the save keeps the rows in two lists, one after the other.</summary>
    public static qzSaveData.CHALLENGE_SECRET_TBL? GetChallengSaveData(int iIndex) =>
        iIndex < keluSaveData.CHALLENGE_SECRETMAX
            ? FirstListRow(iIndex)
            : SecondListRow(iIndex - keluSaveData.CHALLENGE_SECRETMAX);

    public static int GetChallengSaveMax() =>
        (Save?.m_strChallengeSecret?.Count ?? 0) + (Save?.m_strChallengeSecret02?.Count ?? 0);

    public static int GetChallengScore(GAME_NO_DEF eGameNo) => GetChallengScore(getChallengTblIdx(eGameNo));
    public static int GetChallengScore(int iIndex) => GetChallengSaveData(iIndex)?.m_iScore ?? 0;
    public static void SetChallengScore(GAME_NO_DEF eGameNo, int iScore) => SetChallengScore(getChallengTblIdx(eGameNo), iScore);
    public static void SetChallengScore(int iIndex, int iScore) => GetChallengSaveData(iIndex)?.m_iScore = iScore;

    /// <summary>Only a ranking server begins a new week. Until it has, the week's scores are those of all time.</summary>
    public static bool HasChallengeWeeks => keluSaveData.GET_SAVE_CHALLENGE_RANKING_WEEK_NO() != 0;

    public static int GetChallengWeeklyScore(GAME_NO_DEF eGameNo) => GetChallengWeeklyScore(getChallengTblIdx(eGameNo));
    public static int GetChallengWeeklyScore(int iIndex) => GetChallengSaveData(iIndex)?.m_iWeeklyScore ?? 0;
    public static void SetChallengWeeklyScore(int iIndex, int iScore) => GetChallengSaveData(iIndex)?.m_iWeeklyScore = iScore;

    public static void SetChallengWeeklyScore(GAME_NO_DEF eGameNo, int iScore) =>
        SetChallengWeeklyScore(getChallengTblIdx(eGameNo), iScore);

    public static int GetChallengMaxRankNo(GAME_NO_DEF eGameNo) => GetChallengMaxRankNo(getChallengTblIdx(eGameNo));
    public static int GetChallengMaxRankNo(int iIndex) => GetChallengSaveData(iIndex)?.m_iMaxRankNo ?? 0;
    public static void SetChallengMaxRankNo(int iIndex, int iRankNo) => GetChallengSaveData(iIndex)?.m_iMaxRankNo = iRankNo;

    public static void SetChallengMaxRankNo(GAME_NO_DEF eGameNo, int iRankNo) =>
        SetChallengMaxRankNo(getChallengTblIdx(eGameNo), iRankNo);

    // By place in one of the two lists, as the backup server names them.
    public static int GetChallengScore_Direct(int iIndex) => FirstListRow(iIndex)?.m_iScore ?? 0;
    public static void SetChallengScore_Direct(int iIndex, int iScore) => FirstListRow(iIndex)?.m_iScore = iScore;
    public static int GetChallengScore02_Direct(int iIndex) => SecondListRow(iIndex)?.m_iScore ?? 0;
    public static void SetChallengScore02_Direct(int iIndex, int iScore) => SecondListRow(iIndex)?.m_iScore = iScore;

    /// <summary>Begins a new ranking week.</summary>
    public static void ClearChallengWeeklyScore()
    {
        for (int row = 0; row < keluChallenge_Tbl.GetTblMax(); row++)
            SetChallengWeeklyScore(row, 0);
    }

    /// <summary>Marks the save if it holds a score that no play can reach.</summary>
    public static void Chk_BlackList(string strFuncName)
    {
        if (MENU_SelectChallenge_Ranking.CheckHave_BlackListScore())
            MarkAsInvalid($"keluGameInfo : Chk_BlackList() チャレンジスコアー：不正データです。\n{strFuncName}");
    }

    /// <summary>Marks the save if last week's ranking score is one that no play can reach.</summary>
    public static void Chk_BlackList_LastScore(string strFuncName)
    {
        if (MENU_SelectChallenge_Ranking.CheckBlackListScore(keluRankingServer.GetLastScore()))
            MarkAsInvalid($"keluGameInfo : Chk_BlackList_LastScore() 先週スコア：不正データです。\n{strFuncName}");
    }

    static void MarkAsInvalid(string warning)
    {
        if (keluSaveData.IS_SAVE_BLACKLIST_FLG())
            return;

        keluSaveData.SET_SAVE_BLACKLIST_FLG();
        qzDebug.Warning(warning);
    }

    static qzSaveData.CHALLENGE_SECRET_TBL? FirstListRow(int index) =>
        Save?.m_strChallengeSecret?.ElementAtOrDefault(index);

    static qzSaveData.CHALLENGE_SECRET_TBL? SecondListRow(int index) =>
        Save?.m_strChallengeSecret02?.ElementAtOrDefault(index);

    static void GradeChallenge()
    {
        int row = keluChallenge_Tbl.GetTblNo(MG_GET_GAMENUM());
        if (row < 0)
            return;

        // Saved bests below 0 mean "not obtained" and "never played", so a play that ends in debt counts as 0.
        int points = Math.Max(GET_CHALLENGE_SCORE(), 0);
        int best = GetChallengScore(row);
        bool newBest = points > best;
        s_strGameInfo.IsFirstChallengeScore = best <= 0;
        bool newWeeklyBest = points > GetChallengWeeklyScore(row);
        if (keluChallenge_Tbl.GetSelectKind(row) == CHALLENGE_SELECT_KIND.NORMAL) _MenuSystem.SET_UDEDAMESHI_UNCOUNTED();
        SET_GAME_SCORE((newBest && points > 0) || newWeeklyBest ? MINIGAMESCORE.GOOD : MINIGAMESCORE.BAD);

        if (newBest)
        {
            _MenuSystem.SET_CHALLENGE_HIGH_SCORE();
            SET_CHALLENGE_HIGH_SCORE_ON();
            SetChallengScore(row, points);
        }

        if (newWeeklyBest)
        {
            SetChallengWeeklyScore(row, points);
            keluSaveData.SET_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(row);
            SET_CHALLENGE_WEEKLY_HIGH_SCORE_ON();
        }
    }
}
