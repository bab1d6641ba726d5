using Kelu.MiniGames.MG108;

namespace Kelu.Tests;

public class MG108_Tests : MiniGameTest
{
    static MG108_Surikomu Game => (MG108_Surikomu)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void RubbingIsWorthAsMuchAtAnyFrameRate(int framesPerSecond)
    {
        Launch.Open(MG108_Scene.Name);
        WaitForPlay();
        Hand.FramesPerSecond = framesPerSecond;
        Rub(1);
        Assert.Equal(0, Game.fGauge);

        Hand.Swipe(Hand.PlaceOf(Game.Bowl), Hand.PlaceOf(Game.Bowl) - new Vector2(100, 100));
        Hand.WaitUntil(() => Game.CanRub);
        Rub(2);
        Assert.InRange(Game.fGauge, 21, 25);
    }

    /// <summary>Faster than what counts.</summary>
    void Rub(float seconds)
    {
        var meat = Hand.PlaceOf(Game.Leg);
        Hand.Trace(share => meat + new Vector2(200 * Maths.PingPong(5 * seconds * share, 1) - 100, 0), seconds);
        Hand.Release();
    }
}
