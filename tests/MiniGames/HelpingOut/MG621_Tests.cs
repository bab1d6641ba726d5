/*
 * Covers the strawberry field in two ways: row drawing, cut ratings and pace are called directly,
 * while the scissors and the bee are tried in a launched scene. In the scene tests the hand
 * presses on the scissors and then follows a moving target, whose place is looked up again for
 * each move. Whether the hand is released while the scissors fly is what sets the two bee tests
 * apart.
 */
using Kelu.MiniGames.MG621;
using Rating = Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.Tests;

/// <summary>What grows on the strawberry field, what a cut is worth, and what a bee does to the scissors.</summary>
public class MG621_Tests : MiniGameTest
{
    static MG621_Harvest Game => (MG621_Harvest)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void TenRowsBringTheirMixAndBadOnesChangeLanes()
    {
        // One object serves all 30 rounds, so the lanes in bad also cover the seams between one
        // ten and the next.
        var rows = new HarvestRows();
        List<int> bad = [];
        for (int round = 0; round < 30; round++)
        {
            var ten = Enumerable.Range(0, 10).Select(_ => rows.Draw()).ToArray();
            Assert.Equal(4, ten.Count(static row => row.Kind == MG621_CROPS_TYPE.NORMAL));
            Assert.Equal(2, ten.Count(static row => row.Kind == MG621_CROPS_TYPE.EXCELLENT));
            Assert.DoesNotContain(ten, static row => row.GoodLane == row.BadLane);
            bad.AddRange(ten.Select(static row => row.BadLane));
        }
        // After a step to a neighbouring lane, the next step must be wider than one: 0, 1, 1 and
        // 0, 1, 2 fail, 0, 1, 3 passes. It starts at 2 because each check needs two lanes before
        // it.
        for (int i = 2; i < bad.Count; i++)
            Assert.False(Math.Abs(bad[i - 1] - bad[i - 2]) == 1 && Math.Abs(bad[i] - bad[i - 1]) <= 1);
    }

    /// <summary>
    /// A reach of exactly 25 is still GREAT; only more than that is EXCELLENT.
    /// </summary>
    [Theory]
    [InlineData(25.1f, Rating.EXCELLENT, 1750), InlineData(25, Rating.GREAT, 1500)]
    [InlineData(0, Rating.NICE, 1250), InlineData(-25, Rating.NONE, 750)]
    public void AnEarlyCutIsWorthMore(float reach, Rating rating, int points) =>
        Assert.Equal((rating, points), CutRating.Of(MG621_CROPS_TYPE.GOOD, reach));

    [Fact]
    public void HarvestingSpeedsTheFieldUpToALimit()
    {
        // A setback at the very start must not make the field slower than its starting pace.
        var pace = default(HarvestPace).After(-1);
        Assert.Equal((0.5f, 80f, 480f), (pace.ScrollSpeed, pace.RowFrames, pace.BeeFrames));
        for (int i = 0; i < 60; i++) pace = pace.After(1);
        // Speed doubles while the frames halve, so a row still comes every 40 units of scrolling:
        // 0.5 * 80 at first, 1 * 40 at the limit. Rounding absorbs float error.
        Assert.Equal((1f, 40f, 240f), (pace.ScrollSpeed, MathF.Round(pace.RowFrames), MathF.Round(pace.BeeFrames)));
    }

    /// <summary>By either handle, and at the patch's upper and lower edge.</summary>
    [Theory, InlineData(-23, 13), InlineData(-23, -13), InlineData(-9, 20), InlineData(-9, -20)]
    public void TheScissorsAreTakenAnywhereOnTheirPatch(float ahead, float aside)
    {
        Launch.Open(MG621_Scene.Name);
        WaitForPlay();
        // The offset is in the scissors' own space, so PointToWorld must bring it to where they
        // lie now.
        Hand.Press(Hand.PlaceOf(Game.Scissors.Object.PointToWorld(new(ahead, aside, 0))));
        Assert.True(Game.Scissors.IsHeld);
    }

    [Fact]
    public void ABeeKnocksTheScissorsAwayForAWhile()
    {
        Launch.Open(MG621_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.Bee != null);
        Assert.Equal(Tip.BeeComes, Game.Advice);
        // Takes the scissors first, then carries them after the bee until it knocks them away.
        Hand.Press(Hand.PlaceOf(Game.Scissors.Middle));
        while (!Game.Scissors.IsFlying) Hand.MoveTo(Hand.PlaceOf(Game.Bee!.Object), 0.05f);
        Assert.False(Game.Scissors.IsHeld);
        Hand.Release();

        Hand.WaitUntil(() => !Game.Scissors.IsFlying);
        Hand.Frames(2);
        Hand.Press(Hand.PlaceOf(Game.Scissors.Middle));
        // They can be held as soon as they are back, but cut only after a further pause, which
        // must be over within 1.2 seconds.
        Assert.Equal((true, false), (Game.Scissors.IsHeld, Game.Scissors.CanCut));
        Hand.Wait(1.2f);
        Assert.True(Game.Scissors.CanCut);
    }

    [Fact]
    public void WhoHoldsOnHasTheScissorsAgainWhenTheyAreBack()
    {
        Launch.Open(MG621_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.Bee != null);
        Hand.Press(Hand.PlaceOf(Game.Scissors.Middle));
        while (!Game.Scissors.IsFlying) Hand.MoveTo(Hand.PlaceOf(Game.Bee!.Object), 0.05f);

        // The hand was not released, so the scissors must be held again without a new press.
        Hand.WaitUntil(() => !Game.Scissors.IsFlying);
        Hand.Frames(2);
        Assert.Equal((true, false), (Game.Scissors.IsHeld, Game.Scissors.CanCut));
    }

    [Fact]
    public void RipeOnesThatGetAwayDontHideWhyPointsWereLost()
    {
        Launch.Open(MG621_Scene.Name);
        WaitForPlay();
        Hand.Press(Hand.PlaceOf(Game.Scissors.Middle));
        // Waits until a ripe one has got away, so that the later caption has to replace this one.
        Hand.WaitUntil(() => Caption.Said is Tip.Missed);
        // Follows the bad crop with the greatest X, chosen anew for each move because crops scroll
        // on and leave. At least one bad crop must be there each time.
        while (Caption.Said is not Tip.Rotten)
            Hand.MoveTo(Hand.PlaceOf(Game.Crops.Where(static crop => !crop.IsGood).MinBy(static crop => -crop.Place.X)!.Object),
                0.1f);
        // Looks at every single frame, as a caption that changed only briefly would otherwise go
        // unseen.
        for (int i = 0; i < 90; i++)
        {
            Hand.Frames(1);
            Assert.Equal(Tip.Rotten, Caption.Said);
        }
    }
}
