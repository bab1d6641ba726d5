namespace Kelu.Game;

// Which games exist in this version, which the player has, and which may be offered.
public static partial class keluChallenge_Tbl
{
    public const bool KIND_SHOP_EXIST = true;

    public static IEnumerable<int> Rows => Enumerable.Range(0, GetTblMax());

    /// <summary>Whether this version lacks the game.</summary>
    public static bool IsChallengeNotOpen(int iTblNo) =>
        Array.Exists(g_ChallengeNotOpenTbl, row => row.m_iNotOpenTblNo == iTblNo);

    public static bool CheckMGOpenNowVer(int iTblNo) => IsRow(iTblNo) && !IsChallengeNotOpen(iTblNo);

    /// <summary>The same by place in the save's second score list.</summary>
    public static bool CheckMGOpenNowVer_Save02(int iSaveNo) => !IsChallengeNotOpen(iSaveNo + keluSaveData.CHALLENGE_SECRETMAX);
    public static bool CheckMGExist(int iTblNo) => CheckMGOpenNowVer(iTblNo) && KindExists(GetSelectKind(iTblNo));

    public static bool CheckMGOpen(GAME_NO_DEF eGameNo) => CheckMGOpen(GetTblNo(eGameNo));

    public static bool CheckMGOpen(int iTblNo) =>
        CheckMGExist(iTblNo) && (GetTblData(iTblNo).m_bDefOpen || GetHighScore(iTblNo) != keluGameInfo.CHALLENGE_SCORE_NONE);

    /// <summary>The game was obtained and is still unplayed.</summary>
    public static bool CheckNewDisp(int iTblNo) =>
        CheckMGExist(iTblNo) && !GetTblData(iTblNo).m_bDefOpen && GetHighScore(iTblNo) == keluGameInfo.CHALLENGE_SCORE_OPEN;

    public static void SetFullOpenData()
    {
        foreach (int row in Rows.Where(row => GetHighScore(row) == keluGameInfo.CHALLENGE_SCORE_NONE))
            keluGameInfo.SetChallengScore(row, keluGameInfo.CHALLENGE_SCORE_OPEN);
    }

    /// <summary>The first skill test that the player lacks, or -1.</summary>
    public static int GetMGOpenUdedameshi() =>
        Rows.FirstOrDefault(row => GetSelectKind(row) == CHALLENGE_SELECT_KIND.NORMAL && !CheckMGOpen(row), -1);

    public static bool CheckCanBuy(int iTblNo) =>
        CheckMGExist(iTblNo)
        && (CheckMGOpen(iTblNo)
            || (keluRankingServer.CheckFirstRankingDataGet() && keluRankingServer.GetCurrentChallengeID() == iTblNo)
            || GetSelectKind(iTblNo) == CHALLENGE_SELECT_KIND.NORMAL
            || _MenuSystem.IS_EVENT_GAMEPARK(WeekOf(iTblNo)));

    public static bool IsWeeklyPresent_BuyNow(int iTblNo) =>
        GetSelectKind(iTblNo) == CHALLENGE_SELECT_KIND.NORMAL || keluEvent_Season.IsWeeklyPresent_FirstDay(WeekOf(iTblNo));

    /// <summary>Whether a category has anything to show.</summary>
    public static bool CheckCanBuyOne(CHALLENGE_SELECT_KIND eKind)
    {
        var rows = Rows.Where(row => GetSelectKind(row) == eKind).ToList();
        bool isAlwaysOffered = !CheckSelectKind_GameHouse(eKind), weeklyPresents = keluSaveData.IS_SAVE_WEEKLY_PRESENT();
        return rows.Count == 0 || rows.Where(CheckMGExist)
            .Any(row => isAlwaysOffered || CheckCanBuy(row) || (weeklyPresents && IsWeeklyPresent_BuyNow(row)));
    }

    /// <summary>The week of the game park that brings the game, if any does.</summary>
    public static keluEvent_Season.eEVENT_GAME_PARK WeekOf(int row) => keluEvent_SeasonTbl.GetEventGamePark(GetEnumNo(row));

    /// <summary>Whether players of the weekly presents, who lack the game, have missed its week.</summary>
    public static bool IsPast(int iTblNo) =>
        keluSaveData.IS_SAVE_WEEKLY_PRESENT()
        && !CheckCanBuy(iTblNo)
        && WeekOf(iTblNo) is var week and not keluEvent_Season.eEVENT_GAME_PARK.NONE
        && !keluEvent_Season.IsWeeklyPresent_FirstDay(week);

    static bool KindExists(CHALLENGE_SELECT_KIND kind) => kind != CHALLENGE_SELECT_KIND.SHOP || KIND_SHOP_EXIST;
}
