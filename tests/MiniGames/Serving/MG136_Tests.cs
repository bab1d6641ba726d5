/*
 * Serves curry by dipping the ladle with a simulated hand. Dip does a whole scoop of a given size
 * and returns when the next is possible; the tests then compare the number of plates done.
 */
using Kelu.MiniGames.MG136;

namespace Kelu.Tests;

/// <summary>How much curry a plate takes.</summary>
public class MG136_Tests : MiniGameTest
{
    static MG136_Serve Game => (MG136_Serve)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void APlateTakesAnyNumberOfScoopsButNoMoreThanItAskedFor()
    {
        Launch.Open("MG136_Serve");
        WaitForPlay();
        int asked = Game.Asked, scoops = 0;
        while (Game.Done == 0)
        {
            // Scoops of one unit add up on the plate, so it takes as many as it asked for.
            Dip(1);
            scoops++;
        }

        Assert.Equal(asked, scoops);

        for (int plate = 0; plate < 3; plate++)
        {
            // A full scoop finishes just a plate that asked for the full amount. On others it is
            // too much, and Done stays as it was.
            int expected = Game.Done + (Game.Asked == MG136_Serve.SERVE_KIND_NUM ? 1 : 0);
            Dip(MG136_Serve.SERVE_KIND_NUM);
            Assert.Equal(expected, Game.Done);
        }
    }

    [Fact]
    public void TheArrowStaysTrueWhenTheLadleWasLetGoAboveTheCurry()
    {
        Launch.Open("MG136_Serve");
        WaitForPlay();
        var place = MG136_Serve.OtamaPlace;
        // Lets go too high to scoop, before the arrows are followed.
        Hand.Swipe(Hand.PlaceOf(place), Hand.PlaceOf(place - 3 * Vector3.UnitY), 0.4f);

        for (int served = 1; served <= 3; served++)
        {
            MG_Line? arrow = null;
            Hand.WaitUntil(() => (arrow = Scenes.FindAll<MG_Line>().Find(static line => line.bActive)) != null);
            var stroke = arrow!.mdl.Get<StrokeGuide>()!;
            Hand.Swipe(Hand.PlaceOf(stroke.PlaceOnPath(0)), Hand.PlaceOf(stroke.PlaceOnPath(1)), 0.4f);
            Hand.Frames(2);
            Hand.WaitUntil(() => Game.CanScoop);
            Assert.Equal(served, Game.Done);
        }
    }

    void Dip(int units)
    {
        var place = MG136_Serve.OtamaPlace;
        Hand.Swipe(Hand.PlaceOf(place), Hand.PlaceOf(place.WithY(MG136_Serve.DepthFor(units))), 0.4f);
        // Gives the game time to react, or CanScoop might still be true from before.
        Hand.Frames(2);
        Hand.WaitUntil(() => Game.CanScoop);
    }
}
