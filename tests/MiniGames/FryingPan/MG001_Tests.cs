using Kelu.MiniGames.MG001;

namespace Kelu.Tests;

/// <summary>The ways in which frying the steak goes wrong, and that the flip depends on the gesture alone.</summary>
public class MG001_Tests : MiniGameTest
{
    const int PressComesSecond = 0, FlipComesSecond = 1;

    static MG001_Main Game => (MG001_Main)_GameMainCommon.s_GameMainObj!;

    static Tip? Advice => Game.Step?.Advice;

    static Tip? Shown => Scenes.Find<Caption<Tip>>()!.Shown;

    static MG001_Humburg Patty => Game.m_cmpHumburg;

    static Vector2 Grip => new(568, 230);

    [Theory]
    [InlineData(5, 0.1f, false)]
    [InlineData(7, 0.2f, false)]
    [InlineData(8.5f, 0.03f, true)]
    [InlineData(14, 0.2f, true)]
    [InlineData(16, 0.1f, true)]
    [InlineData(19.8f, 0.1f, true)]
    [InlineData(19.8f, 0.02f, true)]
    public void TheFlickDecidesWhetherThePattyTurnsAndItLandsInTheMiddle(float tilt, float flickSeconds, bool turns)
    {
        ShakeUpToSecondStep(FlipComesSecond);
        Flip(tilt, flickSeconds);

        Assert.Equal(turns, !Patty.IsCheckerUp());
        Assert.InRange(Patty.Object.LocalPosition.WithY(0).Length(), 0, 0.5f);
        Hand.Wait(0.2f);
        Assert.Equal(turns ? null : Tip.Tilt, Advice);
    }

    [Fact]
    public void ThePanCanBeShakenSideways()
    {
        Launch.Open(MG001_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Advice == Tip.Shake);
        Hand.Trace(share => Grip + new Vector2(100 * Maths.PingPong(8 * share, 1), 0), 1.6f);
        Assert.Null(Advice);
    }

    [Fact]
    public void AQuickTossInOneGoTurnsIt()
    {
        ShakeUpToSecondStep(FlipComesSecond);
        Hand.Press(Grip);
        Hand.MoveTo(Grip + new Vector2(0, 200), 0.2f);
        Hand.MoveTo(Grip, 0.2f);
        Hand.Release();
        Hand.WaitUntil(() => Patty.Flight.IsUnderWay, seconds: 1);
        Hand.WaitUntil(() => !Patty.Flight.IsUnderWay);
        Assert.False(Patty.IsCheckerUp());
    }

    [Fact]
    public void WhoIsStillHoldingThePanUpAfterAWeakTossHasTiltedItAgain()
    {
        ShakeUpToSecondStep(FlipComesSecond);
        var up = Grip + new Vector2(0, 140);
        Hand.Press(Grip);
        Hand.MoveTo(up, 0.35f);
        Hand.MoveTo(Grip, 0.2f);
        Hand.WaitUntil(() => Patty.Flight.IsUnderWay, seconds: 1);
        Hand.MoveTo(up, 0.1f);
        Hand.WaitUntil(() => Advice == Tip.Tilt);
        Hand.WaitUntil(() => Advice == Tip.Flick, seconds: 2);
    }

    [Fact]
    public void WhoGoesOnShakingReadsAllTheTimeThatThePanIsToBeTilted()
    {
        ShakeUpToSecondStep(FlipComesSecond);
        Hand.Press(Grip);
        for (int way = 0; way < 20; way++)
        {
            Hand.MoveTo(Grip + new Vector2(0, way % 2 == 0 ? 60 : -60), 0.18f);
            Assert.Equal(Tip.Tilt, Shown);
        }
    }

    [Fact]
    public void WhoFlicksItRightIsNotToldToTiltIt()
    {
        ShakeUpToSecondStep(FlipComesSecond);
        Hand.Press(Grip);
        Hand.MoveTo(Grip + new Vector2(0, 180), 0.3f);
        Hand.WaitUntil(() => Shown == Tip.Flick);
        Hand.MoveTo(Grip, 0.1f);
        Hand.WaitUntil(() => Patty.Flight.IsUnderWay);
        Assert.NotEqual(Tip.Tilt, Shown);
    }

    [Theory]
    [InlineData(400)]
    [InlineData(-200)]
    public void AFastDragTiltsThePanAndKeepsThePattyInIt(float drag)
    {
        ShakeUpToSecondStep(FlipComesSecond);
        Hand.Press(Grip);
        Hand.Press(Grip + new Vector2(0, drag));
        Hand.Wait(3);

        Assert.Equal(drag > 0 ? 340 : 15, Game.m_objPan.Angles.X, tolerance: 0.5f);
        Assert.NotNull(Advice);
    }

    [Theory]
    [InlineData(1, null)]
    [InlineData(2, true)]
    [InlineData(3.4f, true)]
    [InlineData(4, false)]
    public void ThePressMustLastLongEnoughButNotTooLong(float seconds, bool? succeeds)
    {
        ShakeUpToSecondStep(PressComesSecond);
        var press = (MG001_Push)Game.Step!;
        Hand.Press(Hand.PlaceOf(Patty.Object.Position));
        Hand.Wait(seconds);
        Hand.Release();
        Hand.Wait(1.5f);

        Assert.Equal(succeeds, press.IsEnd() ? press.IsSuccess() : null);
        if (succeeds != false) return;

        WaitForReport();
        Assert.Equal(MINIGAMESCORE.BAD_ZERO, keluGameInfo.GET_GAME_SCORE());
    }

    [Fact]
    public void APauseDoesNotLetGoOfTheTurner()
    {
        ShakeUpToSecondStep(PressComesSecond);
        Hand.Press(Hand.PlaceOf(Patty.Object.Position));
        Hand.WaitUntil(() => Advice == Tip.LetGo);
        Hand.Strike(Key.Back);
        Hand.Wait(1);

        Assert.True(IsPaused);
        Assert.False(((MG001_Push)Game.Step!).IsSuccess());
    }

    [Fact]
    public void APattyLeftAloneBurns()
    {
        Launch.Open(MG001_Scene.Name);
        WaitForReport();

        Assert.Equal(MINIGAMESCORE.BAD_ZERO, keluGameInfo.GET_GAME_SCORE());
        Assert.Equal(MINIGAME_ENDCOND_DEF.KOGE, keluGameInfo.GET_MG_ENDCOND());
    }

    [Theory, Trait("Speed", "Slow")]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void NoFumblingShakesThePattyOutOfThePanOrThroughIt(int seed)
    {
        var random = new Random(seed);
        ShakeUpToSecondStep(FlipComesSecond);
        var turn = Game.Step;
        while (Game.Step == turn)
        {
            Hand.Press(Grip);
            Hand.MoveTo(Grip + new Vector2(0, random.Next(-220, 400)), 0.08f + 0.2f * random.NextSingle());
            Hand.Wait(random.NextSingle());
            Hand.Release();

            var inPan = Patty.Object.Position - Game.m_objPan.Position;
            Assert.False(Patty.IsOutRange());
            Assert.True((Game.m_objPan.Rotation.Inverted * inPan).Y > 1);
        }
    }

    void ShakeUpToSecondStep(int variant)
    {
        Launch.Open(MG001_Scene.Name, new() { Variant = variant });
        WaitForPlay();
        Hand.WaitUntil(() => Advice == Tip.Shake);
        Hand.Trace(share => Grip + new Vector2(0, 100 * Maths.PingPong(8 * share, 1)), 1.6f);
        Hand.Release();
        Hand.WaitUntil(() => Advice is Tip.Press or Tip.Tilt);
    }

    void Flip(float tilt, float flickSeconds)
    {
        var turn = (MG001_Turn)Game.Step!;
        Hand.Press(Grip);
        Hand.MoveTo(Grip + new Vector2(0, 70), 0.1f);
        Hand.WaitUntil(() => turn.Tilt <= -tilt);
        Hand.Release();
        Hand.Swipe(Grip + new Vector2(0, 170), Grip, flickSeconds);
        Hand.WaitUntil(() => Patty.Flight.IsUnderWay);
        Hand.WaitUntil(() => !Patty.Flight.IsUnderWay);
    }
}
