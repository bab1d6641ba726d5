namespace Kelu.Tests;

/// <summary>
/// The base of tests with a ranking server and a new player's save. The server's clock goes with the game's: its week ends in
/// three days. <see cref="Contest"/> is held, and the one before it was in row 2.
/// </summary>
public abstract class RankingTest : ServerTest
{
    protected const int Contest = 3;
    protected const int ServerTime = 1800000000;

    protected const string Week = """ "time": 1800000000, "next": 1800259200, "current": 3, "last": 2 """;
    protected const string Standing =
        """ "country": 5, "total": { "rank": 70, "score": 900 }, "weekly": { "rank": 12, "score": 250 } """;
    protected const string FriendRanks = $$""" "friends": { "total": {{Friends}}, "weekly": {{Friends}} } """;

    const string Friends =
        """{ "rank": 2, "score": 900, "list": [ { "id": "bob", "score": 950 }, { "id": "cat", "score": 1 } ] }""";

    protected RankingTest() => StartSave();

    protected static void StartSave()
    {
        keluSaveData.InitKeluSAVEdata();
        keluSaveData.firstCardLoad();
        _MenuSystem.InitFlagSlots();
    }

    protected void Serve(string file, string members) => Server.Serve("jx00/ranking_118/" + file, $"{{ {members} }}");

    protected static void SetBest(int row, int week, int total)
    {
        keluGameInfo.SetChallengWeeklyScore(row, week);
        keluGameInfo.SetChallengScore(row, total);
    }

    /// <summary>Makes the week's contests known, as at the start of the game.</summary>
    protected static void Learn(int current, int last, int hoursLeft = 72)
    {
        var common = new RANKING_DATA_COMMON();
        common.SetData(ServerTime, ServerTime + hoursLeft * 3600L, current, last);
        _MenuSystem.SET_RANKING_DATA_COMMON(common);
    }
}
