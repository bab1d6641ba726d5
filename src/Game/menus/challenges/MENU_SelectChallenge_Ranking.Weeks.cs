namespace Kelu.Game;

/// <summary>How the player did in last week's contest, and what that has earned.</summary>
/// <param name="Row">The contest's game, by its row of the challenge table.</param>
/// <param name="CountryRank">Below 1 if it isn't known.</param>
/// <param name="Coins">NONE on a device that didn't send the score.</param>
public sealed record LastWeekResult(
    int Row, int Rank, int CountryRank, int Score, CALLENGE_MEDAL_KIND Medal, eKELUCOIN Coins, PaidCoins Paid);

// The change from one week of the ranking to the next.
public static partial class MENU_SelectChallenge_Ranking
{
    /// <summary>
    /// Credits all that last week's result has earned and begins the new week, in one step, so that it counts exactly once
    /// wherever the game ends. What follows only shows it; the bonus card is owed until the player has chosen it.
    /// </summary>
    public static LastWeekResult SettleLastWeek(task_SelectChallenge_Server s_ServerTask)
    {
        int row = keluRankingServer.GetLastChallengeID(), rank = keluRankingServer.GetLastOrder();
        var medal = GetMedalKind_Ranking(rank);
        var coins = CheckCanGetCoin() ? GetCoinNum(rank) : eKELUCOIN.NONE;
        PaidCoins paid = default;
        if (coins != eKELUCOIN.NONE)
        {
            paid = task_DispCoin.Pay(coins, task_DispCoinTbl.GetCoin(coins));
            keluSaveData.SET_SAVE_CHALLENGE_BONUS_RANK(rank);
        }
        keluSaveData.PLS_SAVE_CHALLENGE_MEDAL_NUM(medal);
        SetRankingNo(row, rank);
        SetWeekChangeFunc(s_ServerTask);
        return new(row, rank, keluRankingServer.GetLastOrderLocale(), keluRankingServer.GetLastScore(), medal, coins, paid);
    }

    /// <summary>Begins the new week on this device, if one has come.</summary>
    public static void SetWeekChangeFunc(task_SelectChallenge_Server s_ServerTask)
    {
        if (!s_ServerTask.CheckRankingWeekChangeFunc()) return;
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_WEEK_NO(keluRankingServer.GetWeekNo());
        keluSaveData.SET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO(keluRankingServer.GetCurrentChallengeID());
        keluGameInfo.ClearChallengWeeklyScore();
        s_ServerTask.SetSendScore();

        // With this score goes the right to last week's coins.
        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE_WITH_SAVE(0);
        keluSaveData.memCardChkWrite();
    }

    /// <summary>Has the challenge screen open on the game of this week's contest.</summary>
    public static void SetChallengeSceneChange_InitOpenRankingMG()
    {
        _MenuSystem.SET_DEF_OPEN_CHALLENGE_SELECT_KIND(GetNowRankingKind());
        _MenuSystem.SET_CHALLENGE_INIT_MG_DISP(true);
        _MenuSystem.SET_MENU_PAGE_NO_EX(5, keluRankingServer.GetCurrentChallengeID());
    }
}
