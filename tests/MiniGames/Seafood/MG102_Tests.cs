using Kelu.MiniGames.MG102;

namespace Kelu.Tests;

public class MG102_Tests : MiniGameTest
{
    static MG102_IngredSub Area => ((MG102_Main)_GameMainCommon.s_GameMainObj!).m_cmpIngred.Areas[0];

    [Fact]
    public void OnlyRubbingTakesScalesOff()
    {
        Launch.Open("MG102_TakeScales");
        WaitForPlay();
        Hand.Frames(2);
        var place = Hand.PlaceOf(Area.Object.PointToWorld(Area.Object.Get<BoxCollider>()!.Center));

        Hand.Press(place);
        Hand.Wait(1);
        Assert.Equal(0, Area.m_iTakeLevel);

        // One drag gives a stroke for each piece of its way.
        Hand.Trace(share => place + new Vector2(0, 130 * share), 0.5f);
        Hand.Release();
        Assert.Equal(2, Area.m_iTakeLevel);
    }
}
