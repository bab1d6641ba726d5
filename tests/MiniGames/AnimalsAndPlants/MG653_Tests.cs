/*
 * Checks the flower beds in two ways: FlowerPlan's draws are compared with what their level asks
 * for, and in the running scene a crooked flower is planted before an upright one. Click waits for
 * a flower that stands as wanted.
 */
using Kelu.MiniGames.MG653;

namespace Kelu.Tests;

/// <summary>How flowers are turned, and what becomes of crooked ones.</summary>
public class MG653_Tests : MiniGameTest
{
    static MG653_PlantFlower Game => (MG653_PlantFlower)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EachBedHasAHoleForEachFlowerAndAsManyReversedOnesAsItsLevelWants()
    {
        // The draws take the levels in turn, so each is drawn many times over.
        for (int draw = 0; draw < 200; draw++)
        {
            var level = BedLevel.All[draw % BedLevel.All.Length];
            var plans = FlowerPlan.Draw(level);

            Assert.Equal(level.Flowers, plans.DistinctBy(plan => plan.Place.X).Count());
            Assert.Equal(level.Reversed, plans.Count(plan => plan.IsReversed));
            // Angles rise by 30 from flower to flower, and a reversed one is measured the other
            // way round. With a first angle of 30, the third flower has 90, or 270 if reversed.
            Assert.All(plans.Index(), plan => Assert.Equal(
                level.FirstAngle + 30 * plan.Index, plan.Item.IsReversed ? 360 - plan.Item.Angle : plan.Item.Angle));
        }
    }

    [Fact]
    public void ACrookedFlowerComesAgainAndIsWorthLess()
    {
        Launch.Open(MG653_Scene.Name);
        WaitForPlay();
        Click(isUpright: false);
        Hand.WaitUntil(() => Caption.Said is Tip.Crooked);
        // A crooked flower earns nothing, and the same bed has to be finished with an upright one.
        Assert.Equal(0, keluGameInfo.GET_CHALLENGE_SCORE());

        Click(isUpright: true);
        Hand.WaitUntil(() => keluGameInfo.GET_CHALLENGE_SCORE() > 0);
        // "Great" instead of "excellent", and twice the usual points for the last flower of its bed.
        Assert.Equal((int)(1400 * 2.333f), keluGameInfo.GET_CHALLENGE_SCORE());
        // New flowers must come after the finished bed, so the game goes on.
        Hand.WaitUntil(() => Game.Waiting.Any());
    }

    void Click(bool isUpright)
    {
        // The flowers turn, so the right moment has to be awaited; First would throw if none stood
        // as asked.
        Hand.WaitUntil(() => Game.Waiting.Any(flower => flower.IsUpright == isUpright));
        Hand.Tap(Hand.PlaceOf(Game.Waiting.First().Middle, Game.Object.Layer));
    }
}
