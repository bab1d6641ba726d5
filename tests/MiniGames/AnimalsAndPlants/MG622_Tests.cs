/*
 * Checks how a click on the hand is judged by the banana's height, which is positive above the
 * hand and negative below it. The first three tests ask Grab directly for rating, points and
 * misses; the last two play the scene, where ClickAt times the click by the falling banana.
 */
using Kelu.MiniGames.MG622;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.Tests;

/// <summary>What a click is worth, by how near the banana is to the hand.</summary>
public class MG622_Tests : MiniGameTest
{
    static MG622_Banana Game => (MG622_Banana)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// An unrated catch earns 2777 points, and the ratings raise that by about 10, 20 and 30 %.
    /// Heights of 1.2 and -1.5 are still catches, just without a rating.
    /// </summary>
    [Theory]
    [InlineData(0, EXCELLENT, 3610), InlineData(-0.375f, EXCELLENT, 3610), InlineData(0.5f, GREAT, 3332)]
    [InlineData(-1, NICE, 3054), InlineData(1.2f, NONE, 2777), InlineData(-1.5f, NONE, 2777)]
    public void TheNearerTheBananaTheBetterTheCatch(float height, GAME_HOUSE_GOOD_DISP_KIND rating, int points)
    {
        var grab = new Grab(height);
        Assert.Equal((true, null, rating, points), (grab.Counts, grab.Miss, grab.Rating, grab.Points));
    }

    /// <summary>
    /// At 2 above or below, the click counts and loses the banana. At 5.1 above or 8.1 below, it is
    /// a miss that doesn't count.
    /// </summary>
    [Theory]
    [InlineData(5.1f, false, Miss.TooEarly), InlineData(2, true, Miss.TooEarly)]
    [InlineData(-2, true, Miss.TooLate), InlineData(-8.1f, false, Miss.TooLate)]
    public void OtherClicksLoseTheBananaUnlessItIsOutOfReach(float height, bool counts, object miss)
    {
        var grab = new Grab(height);
        Assert.Equal((counts, (Miss)miss), (grab.Counts, grab.Miss));
    }

    [Fact]
    public void AClickMayComeAMomentLateButNoSooner()
    {
        // One unit of lateness is forgiven: -0.9 is excellent here, though -1 without it is only
        // nice. The lower limit moves from about -1.5 to about -2.5, while 1.6 above is still too
        // early.
        Assert.Equal(EXCELLENT, new Grab(-0.9f, Late: 1).Rating);
        Assert.Null(new Grab(-2.4f, Late: 1).Miss);
        Assert.Equal(Miss.TooLate, new Grab(-2.6f, Late: 1).Miss);
        Assert.Equal(Miss.TooEarly, new Grab(1.6f, Late: 1).Miss);
    }

    [Fact]
    public void AClickWhileTheHandOpensAgainHoldsNothingUp()
    {
        Launch.Open(MG622_Scene.Name);
        WaitForPlay();
        // From 5.4 the banana is out of reach, so the click doesn't count and the advice stays as
        // it was.
        ClickAt(5.4f);
        Assert.Equal(Tip.ClickTheHand, Game.Advice);
        Hand.Frames(11);
        ClickAt(5);
        Assert.Equal(Tip.TooEarly, Caption.Said);

        // A height above 5 means that the next banana has come, so the click below can't hit the
        // old one.
        Hand.WaitUntil(() => Game.Height > 5);
        ClickAt(0.2f);
        Hand.WaitUntil(() => keluGameInfo.GET_CHALLENGE_SCORE() > 0);
        Assert.Equal(3610, keluGameInfo.GET_CHALLENGE_SCORE());
    }

    [Fact]
    public void WhoClicksLongBeforeTheBananaIsThereIsToldToWait()
    {
        Launch.Open(MG622_Scene.Name);
        WaitForPlay();
        ClickAt(15);
        // The height is null while there is no banana, so this waits until the current one is
        // gone.
        Hand.WaitUntil(() => Game.Height == null);
        Hand.Frames(2);
        Assert.Equal(Tip.TooEarly, Caption.Said);

        // Both waits are needed: the first sees the next banana come, the second sees it go
        // without a click. With only the second, the test would go on at once.
        Hand.WaitUntil(() => Game.Height != null);
        Hand.WaitUntil(() => Game.Height == null);
        Hand.Frames(2);
        Assert.Equal((null, Tip.ClickTheHand), (Caption.Said, Game.Advice));
    }

    /// <summary>Clicks the hand as soon as the banana is no higher above it.</summary>
    void ClickAt(float height)
    {
        // Comparing with null gives false, so without a banana this waits for the next. One that
        // is already lower is clicked at once.
        Hand.WaitUntil(() => Game.Height <= height);
        Hand.Tap(Hand.PlaceOf(Game.Hand.Position));
    }
}
