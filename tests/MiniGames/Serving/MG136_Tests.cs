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
            Dip(1);
            scoops++;
        }

        Assert.Equal(asked, scoops);

        for (int plate = 0; plate < 3; plate++)
        {
            int expected = Game.Done + (Game.Asked == MG136_Serve.SERVE_KIND_NUM ? 1 : 0);
            Dip(MG136_Serve.SERVE_KIND_NUM);
            Assert.Equal(expected, Game.Done);
        }
    }

    void Dip(int units)
    {
        var place = MG136_Serve.OtamaPlace;
        Hand.Swipe(Hand.PlaceOf(place), Hand.PlaceOf(place.WithY(MG136_Serve.DepthFor(units))), 0.4f);
        Hand.Frames(2);
        Hand.WaitUntil(() => Game.CanScoop);
    }
}
