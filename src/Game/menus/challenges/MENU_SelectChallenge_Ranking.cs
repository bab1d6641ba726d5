using static Kelu.Game.CALLENGE_MEDAL_KIND;
using static Kelu.Game.eKELUCOIN;

namespace Kelu.Game;

/// <summary>The rules of the weekly ranking: what a rank earns, and who may take part.</summary>
public static partial class MENU_SelectChallenge_Ranking
{
    // Ids that no player may keep: whoever has one gets another.
    const string NG_CRID = "0000000000000328", NG_CRID_02 = "0000000000000001";

    static readonly RANKING_STATUS[] g_MedalStatusTbl =
    [
        new(_00, 1, COIN_CHALLENGE_01),
        new(_01, 9, COIN_CHALLENGE_02),
        new(_02, 99, COIN_CHALLENGE_03),
        new(CALLENGE_MEDAL_KIND.NONE, 999, COIN_CHALLENGE_04),
        new(CALLENGE_MEDAL_KIND.NONE, int.MaxValue, COIN_CHALLENGE_05),
    ];

    public static CALLENGE_MEDAL_KIND GetMedalKind_Ranking(int in_RankNo) =>
        BandOf(in_RankNo)?.eMedal ?? CALLENGE_MEDAL_KIND.NONE;

    public static eKELUCOIN GetCoinNum(int in_RankNo) => BandOf(in_RankNo)?.eCoin ?? eKELUCOIN.NONE;

    /// <summary>Only the device that sent last week's score is paid for it.</summary>
    public static bool CheckCanGetCoin() =>
        _MenuSystem.GET_LAST_SEND_CHALLENGE_RANKING_SCORE() is > 0 and var sent && sent == keluRankingServer.GetLastScore();

    /// <summary>Keeps the rank if it is the best so far.</summary>
    public static void SetRankingNo(int in_ChallengeTblNo, int in_RankingNo)
    {
        int best = keluGameInfo.GetChallengMaxRankNo(in_ChallengeTblNo);
        if (best == 0 || in_RankingNo < best) keluGameInfo.SetChallengMaxRankNo(in_ChallengeTblNo, in_RankingNo);
    }

    /// <summary>The category of this week's contest.</summary>
    public static CHALLENGE_SELECT_KIND GetNowRankingKind() => keluRankingServer.CheckRankingExist()
        ? keluChallenge_Tbl.GetSelectKind(keluRankingServer.GetCurrentChallengeID())
        : CHALLENGE_SELECT_KIND.NORMAL;

    /// <summary>Makes a player with a barred id new to the ranking, and offers to reset each game that they scored in.</summary>
    public static void SetNGIDFunc()
    {
        string id = keluSaveData.GET_SAVE_CHALLENGE_RANKING_DATA_ID();
        if (id is not (NG_CRID or NG_CRID_02)) return;

        keluSaveData.SET_SAVE_CHALLENGE_RANKING_DATA_ID("");
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(0);
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_WEEK_NO(0);
        for (int row = 0; row < keluChallenge_Tbl.GetTblMax(); row++)
        {
            if (keluGameInfo.GetChallengScore(row) > 0 || keluGameInfo.GetChallengWeeklyScore(row) > 0)
                keluSaveData.SET_SAVE_CHALLENGE_RESET_FLAG(row, true);
        }

        if (id == NG_CRID_02)
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CHALLENGE, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_DOING);
    }

    /// <summary>Drops the rankings that were fetched for another user of the social network.</summary>
    public static void SetRankingFBChangeFunc()
    {
        string before = _MenuSystem.GET_LAST_RANKING_SERVER_FBID();
        string now = keluSaveData.GET_SAVE_FB_USERID() ?? "";
        if (before != "" && now != "" && before != now) _MenuSystem.CLR_RANKING_SERVER_MG_DATA();
    }

    /// <summary>Whether a save that has been used with a test server is now facing the players' one.</summary>
    public static bool CheckUseRealServer_PreDebugAdd() =>
        _MenuSystem.GET_CHALLENGE_RAMKING_DEBUG_SERVER_ADD() && qzServerPath_Def.CheckRankingServerUseReal();

    static RANKING_STATUS? BandOf(int rank) =>
        rank < 1 ? null : Array.Find(g_MedalStatusTbl, band => rank <= band.GetMaxRank);

    /// <summary>The reward for the ranks after those of the band before it.</summary>
    sealed record RANKING_STATUS(CALLENGE_MEDAL_KIND eMedal, int GetMaxRank, eKELUCOIN eCoin) : IShared;
}
