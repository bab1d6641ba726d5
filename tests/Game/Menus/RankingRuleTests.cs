/*
 * Tests the rules around the weekly ranking without a visit to the server: what a rank earns, who
 * may collect it, and which stored data outlives a barred id, a change of user or a change of
 * server. The values that a server would have supplied are written straight into _MenuSystem and
 * keluSaveData, or through Learn. The rule under test is then called directly.
 */
using static Kelu.Game.MENU_SelectChallenge_Ranking;

namespace Kelu.Tests;

public sealed class RankingRuleTests : RankingTest
{
    /// <summary>
    /// The cases sit on the edges of the bands: 1, then 2 to 9, then 10 to 99. Medals stop at rank
    /// 100 but coins go on, 100 there and 20 at rank 1000. Rank 0 earns nothing.
    /// </summary>
    [Theory]
    [InlineData(0, CALLENGE_MEDAL_KIND.NONE, 0)]
    [InlineData(1, CALLENGE_MEDAL_KIND._00, 999)]
    [InlineData(2, CALLENGE_MEDAL_KIND._01, 600)]
    [InlineData(9, CALLENGE_MEDAL_KIND._01, 600)]
    [InlineData(10, CALLENGE_MEDAL_KIND._02, 300)]
    [InlineData(99, CALLENGE_MEDAL_KIND._02, 300)]
    [InlineData(100, CALLENGE_MEDAL_KIND.NONE, 100)]
    [InlineData(1000, CALLENGE_MEDAL_KIND.NONE, 20)]
    public void ARankEarnsAMedalAndCoins(int rank, CALLENGE_MEDAL_KIND medal, int coins)
    {
        Assert.Equal(medal, GetMedalKind_Ranking(rank));
        // GetCoinNum gives a key into the coin table, not the amount itself.
        Assert.Equal(coins, task_DispCoinTbl.GetCoin(GetCoinNum(rank)));
    }

    /// <summary>
    /// The score sent from here must equal the one on the server, so 250 against 251 isn't paid.
    /// Two zeros are equal too, but nothing was sent, so they don't count.
    /// </summary>
    [Theory]
    [InlineData(250, 250, true)]
    [InlineData(250, 251, false)]
    [InlineData(0, 0, false)]
    public void OnlyTheDeviceThatSentTheScoreIsPaid(int sent, int onServer, bool isPaid)
    {
        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE(sent, in_NotSave: true);
        _MenuSystem.SET_RANKING_DATA_LAST(new(1, 1, onServer));
        Assert.Equal(isPaid, CheckCanGetCoin());
    }

    [Fact]
    public void TheBestRankStays()
    {
        // A lower rank is better: 5 survives the later 7 and gives way to 2. The lazy Select runs
        // in array order, so each step sees what the step before it stored.
        Assert.Equal([5, 5, 2], new[] { 5, 7, 2 }.Select(rank =>
        {
            SetRankingNo(Contest, rank);
            return keluGameInfo.GetChallengMaxRankNo(Contest);
        }));
    }

    [Theory]
    [InlineData("0000000000000328", true)]
    [InlineData("0000000000000001", true)]
    [InlineData("0000000000000002", false)]
    public void ABarredIdIsGivenUp(string id, bool isBarred)
    {
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_DATA_ID(id);
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_WEEK_NO(5);
        // The weekly score is 0 and the best is 900, which makes this the only contest with
        // anything to send again.
        SetBest(Contest, 0, 900);
        SetNGIDFunc();

        // A barred id is emptied together with its week, and the contest's score is marked for
        // sending and for a reset. Any other id leaves all of this untouched.
        Assert.Equal(isBarred ? ("", 0) : (id, 5), (
            keluSaveData.GET_SAVE_CHALLENGE_RANKING_DATA_ID(), keluSaveData.GET_SAVE_CHALLENGE_RANKING_WEEK_NO()));
        Assert.Equal(isBarred, keluRankingServer.CheckSendMgTblFlagON());
        Assert.Equal(
            isBarred ? [Contest] : [],
            Enumerable.Range(0, keluChallenge_Tbl.GetTblMax()).Where(keluSaveData.GET_SAVE_CHALLENGE_RESET_FLAG));
    }

    /// <summary>
    /// The rankings are dropped only when a known user gives way to a different one; an empty
    /// former id keeps them.
    /// </summary>
    [Theory]
    [InlineData("ann", "bob", false)]
    [InlineData("ann", "ann", true)]
    [InlineData("", "bob", true)]
    public void AnotherUserFetchesTheRankingsAnew(string before, string now, bool areKept)
    {
        _MenuSystem.SET_RANKING_SERVER_MG_DATA(new(new(), RANKING_DATA_FB.None), Contest);
        _MenuSystem.SET_LAST_RANKING_SERVER_FBID(before);
        keluSaveData.SET_SAVE_FB_USERID(now);
        SetRankingFBChangeFunc();
        Assert.Equal(areKept, _MenuSystem.CHK_RANKING_SERVER_MG_DATA_EXIST(Contest));
    }

    /// <summary>
    /// The item belongs to contest 5 and costs 100. It falls to 30 while that contest runs, and to
    /// 50 while contest 4 of the same category does.
    /// </summary>
    [Theory]
    [InlineData(5, 30)]
    [InlineData(4, 50)]
    [InlineData(99, 100)]
    public void TheStoreReducesTheContestAndItsCategory(int contest, int price)
    {
        Learn(current: contest, last: 2);
        Assert.Equal(price, MENU_ItemStore.GetPrice(new(STORE_TBL_ENUM.CHALLENGE, 5, 100, 0, 0)));
    }

    [Fact]
    public void ASaveFromATestServerStaysOutOfTheRanking()
    {
        Assert.Equal(CHALLENGE_SELECT_KIND.NORMAL, GetNowRankingKind());
        Learn(current: 50, last: 2);
        Assert.Equal(CHALLENGE_SELECT_KIND.GAME_HOUSE_00, GetNowRankingKind());

        _MenuSystem.SET_CHALLENGE_RAMKING_DEBUG_SERVER_ADD();
        Assert.Equal(CHALLENGE_SELECT_KIND.NORMAL, GetNowRankingKind());
        // Pointing the game at another ranking server brings the ranking back, although the mark
        // of the test server was set before.
        Servers.Current.Set("live-ranking", "https://example.org/");
        Assert.Equal(CHALLENGE_SELECT_KIND.GAME_HOUSE_00, GetNowRankingKind());
    }
}
