/*
 * Checks the rating of germs by kind, time and size, and the spray bottle in the running game. The
 * rating test calls Rate on the kinds directly. The other two hold a press to spray and let go to
 * rest the bottle, reading its state from Game.Spray and the germs from Game.Germs.
 */
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;
using Kelu.MiniGames.MG660;

namespace Kelu.Tests;

/// <summary>What germs are worth, and what the spray bottle can do.</summary>
public class MG660_Tests : MiniGameTest
{
    static MG660_Virus Game => (MG660_Virus)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void TheLastOneLeftOfALargeGermIsRatedForAllOfThem()
    {
        Assert.Equal((EXCELLENT, 1300), GermKind.Orange.Rate(frames: 89, size: 1));
        Assert.Equal((NONE, 1000), GermKind.Orange.Rate(frames: 150, size: 1));
        // For a small germ of size 3 the step from EXCELLENT to GREAT lies between 323 and 325
        // frames.
        Assert.Equal((EXCELLENT, 1560), GermKind.Small.Rate(frames: 323, size: 3));
        Assert.Equal((GREAT, 1440), GermKind.Small.Rate(frames: 325, size: 3));
        Assert.Equal((NONE, 1000), GermKind.Large.Rate(frames: 1, size: 3));
    }

    [Fact]
    public void AnEmptyBottleNeedsARest()
    {
        Launch.Open(MG660_Scene.Name);
        WaitForPlay();
        Hand.Press(Screen.Area.At(new(0.1f, 0.9f)));
        Hand.Wait(3);
        Assert.True(Game.Spray.Smoke != null && !Game.Spray.IsEmpty);
        Hand.Wait(3);
        Assert.Equal((Tip.Empty, null), (Game.Advice, Game.Spray.Smoke));

        Hand.Release();
        Hand.Wait(1.1f);
        Assert.Equal(0, Game.Spray.RodRatio);
    }

    [Fact]
    public void GermsThatAreLeftAloneGrowTogether()
    {
        Launch.Open(MG660_Scene.Name);
        WaitForPlay();
        Hand.Press(Screen.Middle);
        // All is also true for an empty list, so the loop goes on while no germ is there.
        while (Game.Germs.All(germ => germ.Kind == GermKind.Orange))
        {
            if (Game.Germs.FirstOrDefault() is { } germ) Hand.MoveTo(Hand.PlaceOf(germ.Object), 0.1f);
            else Hand.Frames(1);
            // Once the rod has gone 0.6 of its way, a second without pressing lets the bottle
            // recover before spraying goes on.
            if (Game.Spray.RodRatio < 0.6f) continue;
            Hand.Release();
            Hand.Wait(1);
            Hand.Press(Screen.Middle);
        }
        Hand.Release();
        Hand.WaitUntil(() => Game.Germs.Any(germ => germ.Kind == GermKind.Middle));
    }
}
