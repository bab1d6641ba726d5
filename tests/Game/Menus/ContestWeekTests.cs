/*
 * Follows the weekly contest through the real menus against a local server, from a sent score to
 * result, bonus card and announcement. Start comes first and loads the save data; Learn or
 * TakePart then sets the state of the week, the server gets its reply, and VisitHouse runs the
 * exchange. Notices are tapped away until the house can be used. What was paid is kept in the save
 * data, so a second Start within a test shows whether anything is lost or paid twice.
 */
using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

/// <summary>
/// A week of the contest passes: what the game house then shows and pays, whatever the server or the player does.
/// </summary>
[Trait("Speed", "Slow")]
public sealed class ContestWeekTests : RankingTest
{
    const int RankingCoins = 600;
    /// <summary>
    /// Only the inside of a JSON object; the tests append rank, country and score to it.
    /// </summary>
    const string NextWeek = """ "time": 1800604800, "next": 1800864000, "current": 4, "last": 3 """;

    /// <summary>
    /// The coins behind the chosen card are not fixed, so the tests take the 600 for the rank off
    /// the purse and look for the rest here: 633 coins leave 33.
    /// </summary>
    static readonly int[] BonusCoins = [0, 11, 33, 55, 111];

    static int Coins => GET_SAVE_PLAY_KELUCOIN();

    static int Medals => GET_SAVE_CHALLENGE_MEDAL_NUM(CALLENGE_MEDAL_KIND._01);

    /// <summary>
    /// The house counts as open once its "Return" button can be tapped, which notices in front of
    /// it prevent.
    /// </summary>
    static bool IsHouseOpen => HandOnButtons.IsOffered("Return");

    [Fact]
    public void AScoreIsSentRankedAndRewardedAWeekLater()
    {
        Start();
        Learn(current: Contest, last: 2);
        VisitHouse();
        PassNotices();

        SetBest(Contest, 250, 900);
        SET_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(Contest);
        Serve("score.php", $"""{Week}, {Standing}, "id": "43" """);
        Launch.Open(MENU_SelectChallenge.SceneName);
        Hand.TapWhenOffered($"Game{Contest}");
        LoopbackServer.StepUntil(() => keluRankingServer.GetOrderWeeklyQZ(Contest) > 0);
        Hand.Wait(1);
        Assert.Equal("12", Scenes.Find("WorldRank")!.GetAllInTree<qzFontText>().Last().GetText());

        // The week moves on: the contest that was running becomes the last one, so the next visit
        // fetches its result.
        Learn(current: 4, last: Contest);
        Serve("last.php", $"""{NextWeek}, "rank": 7, "country": 1, "score": 250""");
        VisitHouse();
        Hand.TapWhenOffered("OK");
        ChooseCard();
        PassNotices();
        Assert.Contains(Coins - RankingCoins, BonusCoins);
        Assert.Equal((1, 7), (Medals, keluGameInfo.GetChallengMaxRankNo(Contest)));
        // The reward clears the score of the week, here 250, but leaves the player's best of 900.
        Assert.Equal((0, 900), (keluGameInfo.GetChallengWeeklyScore(Contest), keluGameInfo.GetChallengScore(Contest)));
    }

    /// <summary>The window closes during the result, the cards, or what follows; or the program is killed there.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(0, true)]
    [InlineData(1, true)]
    [InlineData(2, true)]
    public void ResultAndBonusArePaidOnceWhereverTheGameEnds(int answers, bool isKilled)
    {
        Start();
        TakePart();
        Serve("last.php", $"""{NextWeek}, "rank": 7, "country": 1, "score": 250""");
        VisitHouse();
        // The number of answers tells how far the player gets before the end: 0 leaves the result
        // on show, 1 confirms it, 2 also takes a card.
        if (answers > 0) Hand.TapWhenOffered("OK");
        if (answers > 1) ChooseCard();
        int coins = Coins;
        // A killed program gets no closing write, so whatever was paid must already be on disk.
        if (!isKilled) WriteAtTheEnd();

        Start();
        // The medal is there even when the result was never confirmed, as it is booked when the
        // result arrives and not at the tap.
        Assert.Equal((coins, 1), (Coins, Medals));
        VisitHouse();
        // The cards come back only if none was taken before the end; a bonus already chosen must
        // not be dealt again.
        if (answers < 2) ChooseCard();
        PassNotices();
        Assert.Contains(Coins - RankingCoins, BonusCoins);

        coins = Coins;
        // With result and bonus settled, the same server reply must pay nothing more.
        VisitHouse();
        PassNotices();
        Assert.Equal((coins, 1), (Coins, Medals));
    }

    [Theory]
    [InlineData("Contest", MENUCHOICE_MODE.CHALLENGE)]
    [InlineData("Store", MENUCHOICE_MODE.ITEM_STORE)]
    public void TheAnnouncementLeadsToTheWeeksGameOrToTheStore(string button, MENUCHOICE_MODE destination)
    {
        Start();
        // The announcement does not have to come at the first visit, so the house is visited until
        // it shows. After 31 visits without it the range check fails instead of looping on.
        for (int visit = 0; Scenes.Find<task_PopUp_ChallengeTarget>() == null; visit++)
        {
            Assert.InRange(visit, 0, 30);
            Learn(current: Contest, last: 2);
            VisitHouse();
        }
        Hand.TapWhenOffered(button);
        Hand.WaitUntil(() => Scenes.Current == _MenuSystem.SceneOf(destination));
        // The contest button must lead on to the display of the game itself, not just to the list.
        if (destination == MENUCHOICE_MODE.CHALLENGE) Hand.WaitUntil(static () => Scenes.Find<task_ChallengeMGDisp>() != null);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("<html>")]
    [InlineData("""{ "time": 1800604800, "next": 1800864000, "current": 4, "last": 3, "rank": "first" }""")]
    [InlineData("""{ "time": 1000000000, "next": 1800864000, "current": 4, "last": 3, "rank": 7, "country": 1, "score": 250 }""")]
    [InlineData("""{ "time": 1800604800, "next": 1800864000, "current": 4, "last": 3, "rank": -1, "country": -1, "score": 0 }""")]
    public void AServerThatFailsHoldsNobodyUpAndCostsNothing(string? reply)
    {
        Start();
        TakePart();
        // A purse of 5 would show a loss as well as a wrong payment.
        SET_SAVE_PLAY_KELUCOIN(5);
        // No reply stands for a server that accepts the request and stays silent. The others
        // answer with something that is not JSON, a rank of the wrong type, a time far off, or no
        // rank at all.
        if (reply is null) Server.Stall("jx00/ranking_118/last.php");
        else Server.Serve("jx00/ranking_118/last.php", reply);
        Launch.Open(MENU_GameHouse.SceneName);
        Hand.WaitUntil(static () => IsHouseOpen, seconds: 5);
        // Waited for only when a reply was served, since a stalled exchange has no answer to wait
        // for.
        if (reply != null) LoopbackServer.StepUntil(qzFileIO_Server.IsFileIOServer_End);
        Hand.Wait(1);
        PassNotices();
        Assert.Equal((5, 900), (Coins, keluGameInfo.GetChallengScore(Contest)));
        Hand.TapWhenOffered("SkillTests");
        Hand.WaitUntil(static () => Scenes.Current == MENU_SelectChallenge.SceneName);
    }

    /// <summary>
    /// Rank 100 is the last with the better deal: 101 keeps the 111, but gets 11 in place of 55 and
    /// 33. Four of the eight cards are blank in both.
    /// </summary>
    [Theory]
    [InlineData(100, new[] { 111, 55, 33, 11, 0, 0, 0, 0 })]
    [InlineData(101, new[] { 111, 11, 11, 11, 0, 0, 0, 0 })]
    public void BetterRanksAreDealtBetterCards(int rank, int[] coins) =>
        Assert.Equal(coins, BonusDeal.Of(rank).Select(static bonus =>
            task_DispCoinTbl.GetCoin(task_PopUp_ChallengeBonus.GetCoinEnum(bonus))));

    /// <summary>Starts the program with what it has on disk, and nothing to explain to the player.</summary>
    void Start()
    {
        // The folder stays the same within a test, so a later Start carries on from what the
        // earlier one saved.
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Launch.StartServices();
        Connect();
        SET_SAVE_CHALLENGE_FIRST_EXP_FLAG_ON();
        foreach (int invitation in (int[])[0, 1]) SET_SAVE_UDEDAMESHI_REBORN_OPEN(invitation);
        SET_SAVE_UDEDAMESHI_REBORN_EXP(1);
    }

    /// <summary>The player has sent a score to the contest, which has ended since.</summary>
    static void TakePart()
    {
        // Starts from an empty purse, so that the coins counted later are exactly result and
        // bonus.
        SET_SAVE_PLAY_KELUCOIN(0);
        SET_SAVE_CHALLENGE_RANKING_DATA_ID("43");
        SET_SAVE_CHALLENGE_RANKING_WEEK_NO(580);
        SET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO(Contest);
        SetBest(Contest, 250, 900);
        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE(250);
    }

    /// <summary>Opens the game house and lives through its exchange with the server.</summary>
    void VisitHouse()
    {
        Launch.Open(MENU_GameHouse.SceneName);
        // Gives the exchange a few frames to begin before its end is waited for.
        Hand.Frames(5);
        LoopbackServer.StepUntil(qzFileIO_Server.IsFileIOServer_End);
        Hand.Wait(2);
    }

    void ChooseCard()
    {
        Hand.WaitUntil(static () => Scenes.Find("Card3") != null);
        Hand.TapWhenOffered("Card3");
        // The stored rank must be cleared as soon as a card is taken, or the next start would deal
        // the cards again.
        Assert.Equal(0, GET_SAVE_CHALLENGE_BONUS_RANK());
    }

    /// <summary>Taps beside everything until the house is open.</summary>
    void PassNotices()
    {
        // Up to 40 tries of a second each; the check after the loop turns a house that stays shut
        // into a failure, not an endless wait.
        for (int tries = 0; tries < 40 && !Hand.TryWaitUntil(static () => IsHouseOpen, 1); tries++) Hand.Tap(new Vector2(8, 8));
        Assert.True(IsHouseOpen);
    }
}
