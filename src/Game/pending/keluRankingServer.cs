namespace Kelu.Game;

/// <summary>
/// Stand-in for the client of the weekly ranking. It sends nothing, and answers that there is no ranking and no contest.
/// </summary>
public sealed class keluRankingServer : Component
{
    public static bool CheckFirstRankingDataGet() => false;

    public static bool CheckRankingResultKokuchiTiming() => false;
    public static int GetCurrentChallengeID() => -1;
    public static GAME_NO_DEF GetCurrentChallengeMG() => GAME_NO_DEF.NONE;
    public static int GetLastScore() => 0;
    public static void DelEntryData(int in_ChallengeTblNo) { }

    public sealed class RANKING_SERVER_MG_DATA;
}
