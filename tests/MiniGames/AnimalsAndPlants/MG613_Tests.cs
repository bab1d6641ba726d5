/*
 * Checks the cat-feeding game on two levels. The first three tests work on CatPatience and CatDeck
 * alone, without opening a scene, and pin down ratings, the mix of cats and the levels. The last
 * two play the real scene by dragging fish from the basket, or by wrongly tapping it.
 */
using Kelu.MiniGames.MG613;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.Tests;

/// <summary>What cats want, how long they wait for it, and what happens to fish that miss them.</summary>
public class MG613_Tests : MiniGameTest
{
    static MG613_FeedCat Game => (MG613_FeedCat)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// The cat waits 226.8 frames. 85 of them are about 37 % and still excellent, 112 are 49 % and
    /// great, 150 are 66 % and nice, and 170 are 75 % and earn no rating. The plain 1300 points are
    /// multiplied by about 1.5, 1.33, 1.17 and 1.
    /// </summary>
    [Theory]
    [InlineData(0, EXCELLENT, 1950), InlineData(85, EXCELLENT, 1950), InlineData(112, GREAT, 1729)]
    [InlineData(150, NICE, 1517), InlineData(170, NONE, 1300), InlineData(226, NONE, 1300)]
    public void TheSoonerACatIsFedTheBetter(float waited, GAME_HOUSE_GOOD_DISP_KIND rating, int points)
    {
        var patience = new CatPatience(Fish: 3, Level: 1);

        Assert.Equal(226.8f, patience.Frames, 0.01f);
        Assert.Equal((rating, points), (patience.Rate(waited), patience.Points(CatKind.Easy, rating)));
    }

    [Fact]
    public void ADeckHoldsItsShareOfBigEaters()
    {
        var deck = new CatDeck();
        // The first cat is fixed, an easy one with a single fish; the shares are counted only from
        // the next draw on.
        Assert.Equal((CatKind.Easy, 1), deck.Draw());
        deck.Serve();
        // Each ten draws in a row must hold eight easy cats and two normal ones, in whatever order
        // they come.
        for (int round = 0; round < 3; round++)
        {
            var cats = Enumerable.Range(0, 10).Select(_ => deck.Draw()).ToArray();
            Assert.Equal(8, cats.Count(static cat => cat.Kind == CatKind.Easy && cat.Fish is 1 or 2));
            Assert.Equal(2, cats.Count(static cat => cat.Kind == CatKind.Normal && cat.Fish is 3 or 4));
        }
    }

    [Fact]
    public void LevelsRiseWithEveryThirdCatAndFallWithEachThatLeavesHungry()
    {
        var deck = new CatDeck();
        for (int i = 0; i < 1 + 3 * 5; i++) deck.Serve();
        Assert.Equal((4, 58), (deck.Level, deck.Frames));
        // Five losses from level 4 end at 1 and not at -1, so the level has a floor.
        for (int i = 0; i < 5; i++) deck.Lose();
        Assert.Equal(1, deck.Level);
    }

    [Fact]
    public void TheFirstCatWaitsForAFishThatFallsAcrossItsMouth()
    {
        Launch.Open(MG613_Scene.Name);
        WaitForPlay();
        Hand.Wait(6);
        // Single both checks that just one cat is hungry and returns it.
        var cat = Assert.Single(Game.Hungry);
        // A fish 100 to the side of the mouth is missed and earns nothing, but the cat stays and
        // can still be fed.
        Drop(Hand.PlaceOf(cat.Mouth) + new Vector2(100, 0));
        Hand.WaitUntil(() => Caption.Said is Tip.Missed);
        Assert.Equal(0, keluGameInfo.GET_CHALLENGE_SCORE());

        Drop(Hand.PlaceOf(cat.Mouth));
        Hand.WaitUntil(() => keluGameInfo.GET_CHALLENGE_SCORE() > 0);
        Assert.Equal((1650, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        // Nobody feeds the next cat, so its leaving must take back the combo of 1 checked just
        // before.
        Hand.WaitUntil(() => Caption.Said is Tip.TooSlow);
        Assert.Equal(0, task_ChallengeCombo.GetNowCombo());
    }

    [Fact]
    public void WhoOnlyClicksTheBasketStillReadsThatOneMustDrag()
    {
        Launch.Open(MG613_Scene.Name);
        WaitForPlay();
        for (int i = 0; i < 3; i++)
        {
            Hand.Tap(Hand.PlaceOf(Game.Basket));
            Hand.Wait(1);
            // Checked after each tap: taps bring no caption, and the advice to drag must outlast
            // all three.
            Assert.Equal((null, Tip.Drag), (Caption.Said, Game.Advice));
        }
    }

    void Drop(Vector2 place) => Hand.Swipe(Hand.PlaceOf(Game.Basket), place);
}
