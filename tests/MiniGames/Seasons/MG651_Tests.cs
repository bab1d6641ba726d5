/*
 * Tests the egg hunt in two ways. The first test draws thousands of rows straight from
 * HidingPlaces and checks limits and shares, as single rows are random. The second plays the
 * scene: FindEggs taps whatever egg Next picks, and a press on an empty spot is the miss.
 */
using Kelu.MiniGames.MG651;

namespace Kelu.Tests;

/// <summary>Where eggs are hidden on the hill, and what finding and missing them does.</summary>
public class MG651_Tests : MiniGameTest
{
    static MG651_EggHunt Game => (MG651_EggHunt)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EggsLieBehindPlantsButNotAlwaysInOneLane()
    {
        var hiding = new HidingPlaces();
        int? plantBefore = null, lane = null;
        int without = 0, same = 0, behind = 0, afterPlant = 0;
        for (int i = 0; i < 3000; i++)
        {
            var (egg, plant) = hiding.NextRow();
            without = egg == null ? without + 1 : 0;
            Assert.InRange(without, 0, 3);
            if (egg != null)
            {
                Assert.NotEqual(egg, plant);
                // Counts eggs in succession in one lane, passing over rows without an egg: lanes
                // 1, 1, 2 give 1, 2, 1.
                same = egg == lane ? same + 1 : 1;
                Assert.InRange(same, 1, 2);
                lane = egg;
                // Compares with the plant of the row before, so plantBefore may be renewed only
                // after this.
                if (plantBefore != null) (afterPlant, behind) = (afterPlant + 1, behind + (egg == plantBefore ? 1 : 0));
            }
            plantBefore = plant;
        }
        Assert.InRange((float)behind / afterPlant, 0.8f, 1);
    }

    [Fact]
    public void AMissEndsTheComboAndTheEighteenthEggBringsOneGoldenOne()
    {
        Launch.Open(MG651_Scene.Name);
        WaitForPlay();
        FindEggs(1);
        Assert.Equal(900, keluGameInfo.GET_CHALLENGE_SCORE());
        Hand.Press(new(300, 60));
        Hand.Wait(0.5f);
        Hand.Release();
        Assert.Equal((0, Tip.NothingThere), (task_ChallengeCombo.GetNowCombo(), Caption.Said));

        // With the one before the miss these make 17, so the next egg is the eighteenth.
        FindEggs(16);
        Assert.DoesNotContain(Game.Eggs, static egg => egg.GetEggColor == MG651_EGG_TYPE.GOLD);
        FindEggs(1);
        Hand.WaitUntil(static () => Game.Eggs.Any(static egg => egg.GetEggColor == MG651_EGG_TYPE.GOLD));
        // Leaves time for a second golden egg to show up, if one were to come.
        Hand.Wait(0.7f);
        Assert.Single(Game.Eggs, static egg => egg.GetEggColor == MG651_EGG_TYPE.GOLD);
    }

    void FindEggs(int count)
    {
        for (int i = 0; i < count; i++)
        {
            Hand.WaitUntil(static () => Next() != null);
            Hand.Tap(Hand.PlaceOf(Next()!.Middle));
            Hand.Frames(2);
        }
    }

    /// <summary>
    /// Gives the untouched egg with the greatest Z above 20, or null while there is none, which
    /// FindEggs waits out.
    /// </summary>
    static Egg? Next() => Game.Eggs.Where(static egg => !egg.m_bIsTouch && egg.Middle.Z > 20).MaxBy(static egg => egg.Middle.Z);
}
