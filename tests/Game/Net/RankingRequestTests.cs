/*
 * Checks single ranking requests without the client that normally starts them: the form body
 * posted, the result filled from the reply, and the response code. A test registers a reply, hands
 * a request the object to fill, and waits in End until the response is no longer NONE; the result
 * is read only after that. The silent server is the exception, since there the request has to end
 * by itself. The last test needs no server and checks how a moment is turned into a week number.
 */
namespace Kelu.Tests;

public sealed class RankingRequestTests : RankingTest
{
    static readonly RankingPlayer Ann = new("42", "ann");

    [Fact]
    public void AScoreIsPostedAndItsRankComesBack()
    {
        qzLanguageBinding.SetCurrentCountry("jp");
        Serve("score.php", $"""{Week}, {Standing}, "id": "43" """);
        var result = new SERVER_DATA_SCORE();
        // The player without ids leaves qzID and fbID out, so the body begins at locale. The last
        // argument, true, appears in it as skip=1.
        Assert.Equal(QZ_SERVER_RESPONSE.OK, End(qzRankingServer_task.SendScore(null, result, new("", ""), 3, 250, 900, true)));

        Assert.Equal("locale=JP&scoreId=3&wscore=250&hscore=900&skip=1&version=1.32.1", Assert.Single(Server.Requests).Body);
        // The order is total rank 70, weekly rank 12, country 5, total score 900, weekly score
        // 250.
        Assert.Equal(new(70, 12, 5, 900, 250), result.m_ParamQZ);
        Assert.Equal(("43", 3, 2), (result.m_Id, result.m_Common.getCurrentChallengeID(), result.m_Common.getLastChallengeID()));
    }

    [Fact]
    public void ARankingListsTheFriends()
    {
        Serve("ranking.php", $"{Week}, {Standing}, {FriendRanks}");
        var result = new SERVER_DATA_RANKING();
        Assert.Equal(QZ_SERVER_RESPONSE.OK, End(qzRankingServer_task.RequestRanking(null, result, Ann, 4, 3, ["bob", "cat"])));

        // The body is unescaped first, so that the brackets of friends[] can be compared as plain
        // text.
        string body = Uri.UnescapeDataString(Assert.Single(Server.Requests).Body);
        Assert.Contains("qzID=42&fbID=ann&", body);
        Assert.Contains("limit=4&no=3&friends[]=bob&friends[]=cat&", body);
        Assert.Equal([new("bob", 950), new("cat", 1)], result.m_ParamFB.m_FBWeekly);
        Assert.Equal((2, 900), (result.m_ParamFB.m_OrderTotalFB, result.m_ParamFB.m_ScoreTotalFB));
    }

    /// <summary>
    /// After the good row come a rank given as text, a score beyond the int limit of 2147483647,
    /// and a reply that lacks country and score.
    /// </summary>
    [Theory]
    [InlineData(""" "rank": 12, "country": 5, "score": 250 """, true)]
    [InlineData(""" "rank": "12", "country": 5, "score": 250 """, false)]
    [InlineData(""" "rank": 12, "country": 5, "score": 99999999999 """, false)]
    [InlineData(""" "rank": 12 """, false)]
    public void ASenselessReplyLeavesTheRecordAlone(string members, bool makesSense)
    {
        Serve("last.php", $"{Week}, {members}");
        var result = new SERVER_DATA_LAST();
        var response = End(qzRankingServer_task.RequestLastRanking(null, result, Ann));

        Assert.Equal(makesSense ? QZ_SERVER_RESPONSE.OK : QZ_SERVER_RESPONSE.NG, response);
        Assert.Equal(makesSense ? new(12, 5, 250) : new(), result.m_Last);
        // One bad member discards the whole reply: the last contest stays -1 although the week's
        // members were well formed.
        Assert.Equal(makesSense ? 2 : -1, result.m_Common.getLastChallengeID());
    }

    [Fact]
    public void ASilentServerIsGivenUp()
    {
        // No answer ever comes, so the response can become NG only when the request gives up,
        // which must happen within the 40 seconds allowed.
        Server.Stall("jx00/ranking_118/score.php");
        var request = qzRankingServer_task.SendScore(null, new(), Ann, 3, 250, 900, false);
        Hand.WaitUntil(() => request.GetServerResonse() == QZ_SERVER_RESPONSE.NG, seconds: 40);
    }

    /// <summary>
    /// A reply counts as success only in its exact spelling: one space after the colon makes the
    /// third row fail. Row 16 needs both servers to agree, while for row 20 the backup's answer has
    /// no effect on the response.
    /// </summary>
    [Theory]
    [InlineData(16, """{"res":"ok"}""", """{"res":"ok"}""", true)]
    [InlineData(16, """{"res":"ok"}""", """{"res":"ng"}""", false)]
    [InlineData(16, """{"res": "ok"}""", """{"res":"ok"}""", false)]
    [InlineData(20, """{"res":"ok"}""", "there is no backup of this score", true)]
    public void AClearMustSucceedInTheRankingAndInTheBackup(int row, string ranking, string backup, bool succeeds)
    {
        Server.Serve("jx00/ranking/clearScore.php", ranking);
        Server.Serve("FB/clearScore.php", backup);
        var response = End(qzRankingServer_task.SendScoreClear(null, Ann, row));

        Assert.Equal(succeeds ? QZ_SERVER_RESPONSE.OK : QZ_SERVER_RESPONSE.NG, response);
        var bodies = Server.Requests.Select(request => request.Body).ToList();
        Assert.Contains($"qzID=42&fbID=ann&scoreId={row}", bodies);
        // The backup knows row 16 under a name and numbers of its own, so its body differs from
        // the one posted to the ranking.
        if (row == 16) Assert.Contains("fbID=ann&name=m_iChaScore02&scoreId=0&score=2", bodies);
    }

    /// <summary>
    /// Both dates are Mondays, and the times are UTC. One second before eight on the 11th still
    /// belongs to week 0; eight o'clock itself begins week 1.
    /// </summary>
    [Theory]
    [InlineData("2016-01-04T08:00:00Z", 0)]
    [InlineData("2016-01-11T07:59:59Z", 0)]
    [InlineData("2016-01-11T08:00:00Z", 1)]
    public void TheWeekChangesOnMondayAtEight(string moment, int week)
    {
        long seconds = DateTimeOffset.Parse(moment).ToUnixTimeSeconds();
        Assert.Equal(week, qzRankingServer_task.GetWeekNo(seconds, Calendar.Now));
        // Moving the second argument back by seven days raises the number by one, so weeks are
        // counted from that date.
        Assert.Equal(week + 1, qzRankingServer_task.GetWeekNo(seconds, Calendar.Now.AddDays(-7)));
    }

    /// <summary>
    /// Steps the server until the request has an answer, good or bad. NONE means that it is still
    /// under way.
    /// </summary>
    static QZ_SERVER_RESPONSE End(ServerRequest request)
    {
        LoopbackServer.StepUntil(() => request.GetServerResonse() != QZ_SERVER_RESPONSE.NONE);
        return request.GetServerResonse();
    }
}
