/*
 * Follows the ranking through visits to the challenge screen and the game house against a local
 * server with scripted replies. Play stores a score and marks it for sending, Visit opens a screen
 * and completes its opening exchange, and Select then sends or fetches for one contest. The send
 * mark in the save is what joins these steps: it must go only when the server has taken the newest
 * score. The tests also cover the turn of the week, silent or broken servers, and play without a
 * network.
 */
namespace Kelu.Tests;

public sealed class RankingVisitTests : RankingTest
{
    /// <summary>
    /// A fragment without braces, so that a reply can be put together from it and further fields.
    /// Its two times lie 259200 seconds apart, which is three days.
    /// </summary>
    const string NextWeek = """ "time": 1800604800, "next": 1800864000, "current": 4, "last": 3 """;

    [Fact]
    public void AWeekOfTheRankingPassesFromTheFirstScoreToTheReward()
    {
        Learn(current: Contest, last: 2);
        var house = Visit(MENUCHOICE_MODE.GAME_HOUSE);
        // The contest is new, but there is no finished week to settle yet.
        Assert.Equal((false, true), (house.s_EventStartFlag, house.s_MGTargetStartFlag));
        MENU_SelectChallenge_Ranking.SetWeekChangeFunc(house);
        // Once the week has been taken over, the same visit must report no further change.
        Assert.False(house.CheckRankingWeekChangeFunc());

        Play(Contest, 250);
        Serve("score.php", $"""{Week}, {Standing}, "id": "43" """);
        Select(Visit(MENUCHOICE_MODE.CHALLENGE), Contest);
        // The reply carried an id and a standing, so the score no longer waits to be sent.
        Assert.False(keluRankingServer.CheckSendMgTblFlagON());
        Assert.Equal(12, keluRankingServer.GetOrderWeeklyQZ(Contest));
        Assert.False(task_SelectChallenge_Server.IsResult_Next());

        Learn(current: 4, last: Contest);
        var select = Visit(MENUCHOICE_MODE.CHALLENGE);
        Assert.False(select.s_EventStartFlag);
        // The result is offered once: the first call uses it up and the second finds nothing.
        Assert.Equal([true, false], new[] { 1, 2 }.Select(_ => task_SelectChallenge_Server.IsResult_Next()));

        Serve("last.php", $"""{NextWeek}, "rank": 7, "country": 1, "score": 250""");
        house = Visit(MENUCHOICE_MODE.GAME_HOUSE, task_Loading.Template);
        Assert.Equal((true, true), (house.s_EventStartFlag, house.s_MGTargetStartFlag));
        Assert.Null(Scenes.Find<task_Loading>());
        // The score in this reply, 250, equals the one sent earlier, which is the condition for
        // being paid.
        Assert.True(MENU_SelectChallenge_Ranking.CheckCanGetCoin());

        MENU_SelectChallenge_Ranking.SetWeekChangeFunc(house);
        // Settling the week clears the weekly score and keeps the best one.
        Assert.Equal((0, 250), (keluGameInfo.GetChallengWeeklyScore(Contest), keluGameInfo.GetChallengScore(Contest)));
        Assert.False(MENU_SelectChallenge_Ranking.CheckCanGetCoin() || keluRankingServer.CheckRankingWeekChange());
    }

    [Fact]
    public void AScoreThatReachedTheNewWeekFirstIsKeptWhenTheGameHouseBeginsIt()
    {
        const int NewContest = 4;
        Learn(current: Contest, last: 2);
        MENU_SelectChallenge_Ranking.SetWeekChangeFunc(Visit(MENUCHOICE_MODE.GAME_HOUSE));
        Play(Contest, 250);
        Serve("score.php", $"""{Week}, {Standing}, "id": "43" """);
        Select(Visit(MENUCHOICE_MODE.CHALLENGE), Contest);

        // This reply already tells of the next week, so the save learns of it from the challenge
        // screen before the game house has settled the old one.
        Serve("score.php", $"""{NextWeek}, {Standing}, "id": "43" """);
        Play(NewContest, 120);
        Select(Visit(MENUCHOICE_MODE.CHALLENGE), NewContest);
        Serve("last.php", $"""{NextWeek}, "rank": 7, "country": 1, "score": 250""");
        MENU_SelectChallenge_Ranking.SetWeekChangeFunc(Visit(MENUCHOICE_MODE.GAME_HOUSE));

        // Settling must clear only the contest that ended; the 120 belongs to the new week
        // already.
        Assert.Equal((0, 120), (keluGameInfo.GetChallengWeeklyScore(Contest), keluGameInfo.GetChallengWeeklyScore(NewContest)));
    }

    [Fact]
    public void ASlowServerHoldsNoScreenUp()
    {
        Server.Stall("jx00/ranking_118/last.php");
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_DATA_ID("43");
        _MenuSystem.SET_MENU_CHOICE_MODE(MENUCHOICE_MODE.GAME_HOUSE);
        // Visit isn't used here because it waits for the exchange to finish, and this server never
        // answers.
        var house = task_SelectChallenge_Server.SetInit(new("Screen"), task_Loading.Template);
        Hand.WaitUntil(() => house.s_StartFuncEndFlag, seconds: 12);
        Assert.False(house.s_EventStartFlag || house.CheckRankingWeekChangeFunc());
    }

    /// <summary>
    /// Three ways to fail: a reply that isn't JSON, one whose next time is 0, and no reply.
    /// </summary>
    [Theory]
    [InlineData("<html>")]
    [InlineData("""{ "time": 1800000000, "next": 0, "current": 3, "last": 2, "id": "43" }""")]
    [InlineData(null)]
    public void AScoreThatDoesNotArriveGoesOnWaiting(string? reply)
    {
        if (reply is null) Server.Stall("jx00/ranking_118/score.php");
        else Server.Serve("jx00/ranking_118/score.php", reply);
        Play(Contest, 250);
        var visit = Visit(MENUCHOICE_MODE.CHALLENGE);
        Assert.True(visit.SetServerFunc_ChallengeMGSelect(Contest));
        // With a stalled server only the game's own timeout ends the access, so time is played
        // through, up to 40 seconds.
        if (reply is null) Hand.WaitUntil(() => !visit.CheckServerNowAccess(), seconds: 40);
        else LoopbackServer.StepUntil(() => !visit.CheckServerNowAccess());

        // The mark stays and both scores are untouched, so a later visit can send them.
        Assert.True(keluSaveData.CHK_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(Contest));
        Assert.Equal((250, 250), (keluGameInfo.GetChallengWeeklyScore(Contest), keluGameInfo.GetChallengScore(Contest)));
    }

    [Fact]
    public void ABetterScoreDuringTheSendingGoesOnWaiting()
    {
        using var next = new SemaphoreSlim(0);
        // The reply is let out piece by piece as the semaphore allows, which holds the sending
        // open while the better score is made.
        Server.Trickle("jx00/ranking_118/score.php", $$"""{ {{Week}}, {{Standing}}, "id": "43" }""", next);
        Play(Contest, 250);
        var visit = Visit(MENUCHOICE_MODE.CHALLENGE);
        visit.SetServerFunc_ChallengeMGSelect(Contest);
        // The request with 250 has to be on its way before 260 is stored, otherwise 260 itself
        // would be sent.
        LoopbackServer.StepUntil(() => Server.Requests.Count == 1);
        Play(Contest, 260);
        next.Release(1000);
        LoopbackServer.StepUntil(() => !visit.CheckServerNowAccess());
        // The server confirmed 250 only, so the success must not remove the mark that now stands
        // for 260.
        Assert.True(keluSaveData.CHK_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(Contest));

        Serve("score.php", $"""{Week}, {Standing.Replace("250", "260")}, "id": "43" """);
        Select(visit, Contest);
        Assert.False(keluSaveData.CHK_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(Contest));
        Assert.Contains("wscore=260", Server.Requests.Last().Body);
    }

    /// <summary>
    /// With a user, 900 from the server replaces 800; without one the saved score stays. A saved
    /// 950 beats 900 and is marked for sending. The last server score, ten million, isn't taken
    /// over, and the player isn't blacklisted for it.
    /// </summary>
    [Theory]
    [InlineData("ann", 800, 900, 900, false)]
    [InlineData("", 800, 900, 800, false)]
    [InlineData("ann", 950, 900, 950, true)]
    [InlineData("ann", 800, 10000000, 800, false)]
    public void TheBetterOfTwoScoresWins(string user, int saved, int onServer, int kept, bool isToBeSent)
    {
        string standing = Standing.Replace("900", $"{onServer}");
        Serve("ranking.php", $"{Week}, {standing}, {FriendRanks}");
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_DATA_ID("43");
        keluSaveData.SET_SAVE_FB_USERID(user);
        SetBest(Contest, 250, saved);
        Select(Visit(MENUCHOICE_MODE.CHALLENGE), Contest);

        Assert.Equal(kept, keluGameInfo.GetChallengScore(Contest));
        Assert.Equal(isToBeSent, keluSaveData.CHK_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(Contest));
        Assert.False(keluSaveData.IS_SAVE_BLACKLIST_FLG());
    }

    [Fact]
    public void OfflineNothingIsWaitedFor()
    {
        Restart();
        StartSave();
        var visit = task_SelectChallenge_Server.SetInit(new("Screen"), task_Loading.Template);
        Hand.Frames(1);
        Play(Contest, 250);
        // The selection is accepted although no access starts, so the screen goes on after a
        // single frame.
        Assert.True(visit.s_StartFuncEndFlag && visit.SetServerFunc_ChallengeMGSelect(Contest));
        Assert.False(visit.s_EventStartFlag || visit.s_MGTargetStartFlag || visit.CheckServerNowAccess());
    }

    static void Play(int row, int score)
    {
        // The score becomes both the weekly and the best one, then is marked as not yet sent.
        SetBest(row, score, score);
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(row);
    }

    /// <summary>Opens a screen and lives through its opening exchange.</summary>
    task_SelectChallenge_Server Visit(MENUCHOICE_MODE screen, SceneObject? loading = null)
    {
        _MenuSystem.SET_MENU_CHOICE_MODE(screen);
        var visit = task_SelectChallenge_Server.SetInit(new("Screen"), loading);
        // A selection is refused while the opening exchange still runs.
        Assert.False(visit.SetServerFunc_ChallengeMGSelect(Contest));
        Hand.Frames(2);
        // The exchange must end first; only then can the screen's start flag be waited for.
        LoopbackServer.StepUntil(qzFileIO_Server.IsFileIOServer_End);
        Hand.WaitUntil(() => visit.s_StartFuncEndFlag);
        return visit;
    }

    static void Select(task_SelectChallenge_Server visit, int row)
    {
        Assert.True(visit.SetServerFunc_ChallengeMGSelect(row));
        LoopbackServer.StepUntil(() => !visit.CheckServerNowAccess());
    }
}
