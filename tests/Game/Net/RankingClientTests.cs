/*
 * Plays the ranking client against a local server and checks what the game knows afterwards:
 * ranks, scores, the contests of this week and the last, and whether a result is due. The exchange
 * tests register replies with Serve, start a client through Exchange, which steps the server until
 * the slot is free again, and only then read the static getters. The tests of the week's end and
 * of the announcement fill the same static state directly, through Learn and the save setters.
 * That state outlives a test object, so the base constructor begins each test with a new save.
 */
using static Kelu.Game.keluRankingServer;
using static Kelu.Game.MAINMENU_INFO;

namespace Kelu.Tests;

public sealed class RankingClientTests : RankingTest
{
    [Fact]
    public void TheFirstScoreBringsAnIdAndARank()
    {
        // The weekly best comes before the total here, and the body below carries them as
        // wscore=250 and hscore=900.
        SetBest(Contest, 250, 900);
        Serve("score.php", $"""{Week}, {Standing}, "id": "43" """);
        Exchange(TASK_KELU_RANKING_SERVER.SEND, client =>
        {
            client.SetSendScore(Contest);
            // This start comes while the first is under way. It is logged instead of posted, so
            // Assert.Single below finds one request.
            client.SetSendScore(Contest);
        });
        AssertLogged("one exchange at a time");

        Assert.Contains("scoreId=3&wscore=250&hscore=900&version", Assert.Single(Server.Requests).Body);
        Assert.Equal("43", keluSaveData.GET_SAVE_CHALLENGE_RANKING_DATA_ID());
        // Picks 12 from the weekly rank, 5 from the country, 900 from the total and 250 from the
        // weekly score; the total rank of 70 is not among them.
        Assert.Equal((12, 5, 900, 250), (
            GetOrderWeeklyQZ(Contest), GetOrderLocale(Contest), GetScoreTotalQZ(Contest), GetScoreWeeklyQZ(Contest)));
        Assert.Equal((GAME_NO_DEF._010, GAME_NO_DEF._341), (GetCurrentChallengeMG(), GetLastChallengeMG()));
        Assert.True(_MenuSystem.IS_SET_SERVER_DATETIME());

        // Being sent belongs to the score and not just to the contest: a weekly best of 251 after
        // 250 makes it unsent again.
        Assert.True(IsScoreSent(Contest));
        SetBest(Contest, 251, 900);
        Assert.False(IsScoreSent(Contest));
    }

    [Fact]
    public void AFailedScoreIsNotSent()
    {
        SetBest(Contest, 250, 900);
        // This reply has the week's members but neither ranks nor an id, which is enough to make
        // the exchange fail.
        Serve("score.php", Week);
        Exchange(TASK_KELU_RANKING_SERVER.SEND, client => client.SetSendScore(Contest));

        Assert.False(IsScoreSent(Contest));
        // The entry can still be read after the slot has come free, and it carries the error.
        Assert.True(GetEntryData(TASK_KELU_RANKING_SERVER.SEND, Contest)!.m_bSend_Error);
        // Nothing of the incomplete reply is kept: no ranking data, no id and no ranks for the
        // contest.
        Assert.False(CheckFirstRankingDataGet() || CheckIDHave() || _MenuSystem.CHK_RANKING_SERVER_MG_DATA_EXIST(Contest));
    }

    [Fact]
    public void RankingsAreFetchedForAKnownPlayer()
    {
        Serve("ranking.php", $"{Week}, {Standing}, {FriendRanks}");
        Serve("last.php", $"""{Week}, "rank": 7, "country": 1, "score": 10000000""");
        // A new player has no ranking id yet. The client then ends without posting, and must still
        // free its slot, because Exchange waits for that.
        Exchange(TASK_KELU_RANKING_SERVER.RANKING, client => client.SetDownLoadFBRankingData(Contest));
        Assert.Empty(Server.Requests);

        keluSaveData.SET_SAVE_CHALLENGE_RANKING_DATA_ID("43");
        Exchange(TASK_KELU_RANKING_SERVER.RANKING, client => client.SetDownLoadFBRankingData(Contest));
        Assert.Equal((12, 2), (GetOrderWeeklyQZ(Contest), GetOrderWeeklyFB(Contest)));
        Assert.Equal([new("bob", 950), new("cat", 1)], GetFBFrendRankingWeekly(Contest)!);

        // No play reaches last week's score, so the player is out from here on.
        Exchange(TASK_KELU_RANKING_SERVER.LAST, client => client.SetDownLoadLastWeekRankingData());
        Assert.Equal((7, 1, 10000000), (GetLastOrder(), GetLastOrderLocale(), GetLastScore()));
        AssertLogged("Chk_BlackList_LastScore");
        Assert.False(CheckFirstRankingDataGet());
        Exchange(TASK_KELU_RANKING_SERVER.SEND, client => client.SetSendScore(Contest));
        // The two requests are the ranking and last week's result; the score started after the
        // exclusion adds no third one.
        Assert.Equal(2, Server.Requests.Count);
    }

    [Theory]
    [InlineData("""{"res":"ok"}""", false)]
    [InlineData("no", true)]
    public void AScreenClearsAScoreUnderALoadingIcon(string reply, bool fails)
    {
        Server.Serve("jx00/ranking/clearScore.php", reply);
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_DATA_ID("43");
        var client = SetInit(null, task_Loading.Template);
        client.SetSendRankingDataClear(Contest);
        // The icon has to be there as soon as the clearing starts, before the server is stepped.
        Assert.NotNull(Scenes.Find<task_Loading>());
        // The server is stepped until its work is done; the client then needs frames to notice the
        // end, so a second wait follows.
        LoopbackServer.StepUntil(qzFileIO_Server.IsFileIOServer_End);
        Hand.WaitUntil(client.CheckEnd);

        Assert.Equal(fails, client.CheckError());
        Hand.Frames(2);
        Assert.Null(Scenes.Find<task_Loading>());
    }

    [Fact]
    public void WithoutAServerThereIsNoContest()
    {
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.ENGLISH);
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.ENGLISH);
        qzTextManager.Initialize(LANGUAGE_CODE.ENGLISH);
        // With no contest known, the ids equal the size of the table, one past its last row, so
        // they must be checked before they are used as rows.
        int none = keluChallenge_Tbl.GetTblMax();
        Assert.Equal((none, none), (GetCurrentChallengeID(), GetLastChallengeID()));
        Assert.Equal((GAME_NO_DEF.NONE, -1, 0), (GetCurrentChallengeMG(), GetLastOrder(), GetLastScore()));
        Assert.Equal((0, 0, null), (GetOrderWeeklyQZ(Contest), GetOrderWeeklyFB(Contest), GetFBFrendRankingWeekly(Contest)));
        Assert.True(CheckRankingWeekChangePossibility());
        Assert.False(CheckRankingExist() || CheckRankingResultKokuchiTiming());
        Assert.EndsWith("\n0 days\n00:00:00", GetWeekNoChangeTime_DivString(false));
    }

    [Fact]
    public void TheWeekRunsOutWhileThePlayerPlays()
    {
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.ENGLISH);
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.ENGLISH);
        qzTextManager.Initialize(LANGUAGE_CODE.ENGLISH);
        // 49 hours are 2 days and 1 hour, which gives the "2 days" and "01:00:00" expected below.
        Learn(current: Contest, last: 2, hoursLeft: 49);
        keluSaveData.SET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO(Contest);
        Assert.False(CheckRankingWeekChangePossibility());
        Assert.EndsWith("\n2 days\n01:00:00", GetWeekNoChangeTime_DivString(true));

        // With true the countdown depends on the saved contest: row 2 is saved while row 3 is
        // held, so it shows zero. With false it shows the week's time regardless.
        keluSaveData.SET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO(2);
        Assert.EndsWith("\n0 days\n00:00:00", GetWeekNoChangeTime_DivString(true));
        Assert.EndsWith("\n2 days\n01:00:00", GetWeekNoChangeTime_DivString(false));

        // With no hours left the week ends at the server's present time, so a change is possible
        // even though the saved contest is the current one.
        Learn(current: Contest, last: 2, hoursLeft: 0);
        keluSaveData.SET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO(Contest);
        Assert.True(CheckRankingWeekChangePossibility());
    }

    /// <summary>
    /// The first row meets every condition. Each other row spoils one: no id, week number 0, a
    /// contest other than last week's row 2, or a score of 0.
    /// </summary>
    [Theory]
    [InlineData("43", 5, 2, 100, true)]
    [InlineData("", 5, 2, 100, false)]
    [InlineData("43", 0, 2, 100, false)]
    [InlineData("43", 5, 1, 100, false)]
    [InlineData("43", 5, 2, 0, false)]
    public void AResultIsAnnouncedToWhoeverTookPart(string id, int week, int played, int score, bool isDue)
    {
        Learn(current: Contest, last: 2);
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_DATA_ID(id);
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_WEEK_NO(week);
        keluSaveData.SET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO(played);
        keluGameInfo.SetChallengWeeklyScore(played, score);
        Assert.Equal(isDue, CheckRankingResultKokuchiTiming());
    }

    /// <summary>
    /// Takes the slot, runs the given start and steps the server until the slot has no entry left.
    /// The second SetInit_DontDestroy shows that a slot already taken yields null, so callers must
    /// check for it.
    /// </summary>
    static void Exchange(TASK_KELU_RANKING_SERVER slot, Action<keluRankingServer> start)
    {
        var client = SetInit_DontDestroy(slot)!;
        Assert.Null(SetInit_DontDestroy(slot));
        start(client);
        LoopbackServer.StepUntil(() => !IsProcEntry(slot));
    }
}
