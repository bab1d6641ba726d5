/*
 * Checks the stages of stretching a pizza: stirring up a spin, letting go to toss it, and swiping
 * when it lands. Begin opens the game, and StirUntil circles in small steps until the advice asked
 * for appears. The tests then release, swipe or stir on and read Spread, Caption.Said and
 * Game.Advice. Stir keeps the finger's angle in _angle, which joins one arc to the next.
 */
using Kelu.MiniGames.MG146;

namespace Kelu.Tests;

public class MG146_Tests : MiniGameTest
{
    const float Radius = 110, SecondsATurn = 0.4f;

    /// <summary>
    /// Where the last arc ended, in degrees. Without it each arc would start at the same angle and
    /// the finger would jump.
    /// </summary>
    float _angle;

    static MG146_Main Game => (MG146_Main)_GameMainCommon.s_GameMainObj!;

    static float Spread => Game.m_cmpLinkedPizza.m_fSpreadPoint;

    [Fact]
    public void TurningToAndFroNeverPreparesAToss()
    {
        Begin();
        for (int i = 0; i < 24; i++) Stir(i % 2 == 0 ? 0.8f : -0.8f);

        // Words being said take precedence over the standing advice.
        Assert.Equal(nameof(Tip.SameWay), $"{Caption.Said ?? Game.Advice}");
    }

    [Fact]
    public void SingleCirclesAreSaidToBeTooSlow()
    {
        Begin();
        for (int i = 0; i < 12; i++)
        {
            Stir(1.25f);
            Hand.Release();
            Hand.Wait(1);
        }

        Assert.Equal(nameof(Tip.TooSlow), $"{Caption.Said ?? Game.Advice}");
    }

    [Fact]
    public void AnEarlyTossStretchesNothing()
    {
        Begin();
        StirUntil(Tip.Charge);
        float before = Spread;
        Hand.Release();
        Hand.WaitUntil(() => Caption.Said is Tip.TooSoon, 2);
        Hand.WaitUntil(() => Game.IsStirringAsked, 2);

        Assert.Equal(before, Spread);
    }

    [Theory, InlineData(true, nameof(Tip.Early)), InlineData(false, nameof(Tip.Late))]
    public void AMissedLandingSaysWhetherTheSwipeWasEarlyOrLate(bool swipesAloft, string reason)
    {
        Begin();
        StirUntil(Tip.LetGo);
        Hand.Release();
        Hand.WaitUntil(() => Game.IsAloft, 3);
        Hand.Wait(0.2f);
        // A swipe in the air is reported as early; with no swipe at all the landing passes and the
        // reason is lateness.
        if (swipesAloft) Hand.Swipe(Screen.Middle, Screen.Middle + new Vector2(0, 130), 0.12f);
        Hand.WaitUntil(() => Game.IsStirringAsked, 5);
        Stir(2);

        Assert.Equal(reason, $"{Caption.Said ?? Game.Advice}");
    }

    [Theory, InlineData(0, 110), InlineData(150, 0)]
    public void ASwipeFromAnywhereOnTheLandedDoughTossesItAgain(float aside, float above)
    {
        Begin();
        StirUntil(Tip.LetGo);
        Hand.Release();
        Hand.WaitUntil(() => Game.IsSwipeAsked, 5);
        float before = Spread;
        Hand.Wait(0.1f);
        // The swipes start 110 above the middle or 150 beside it, so the dough must accept them
        // away from its centre.
        var from = Screen.Middle + new Vector2(aside, above);
        Hand.Swipe(from, from + new Vector2(0, 130), 0.2f);
        Hand.WaitUntil(() => Game.IsAloft, 1);

        Assert.True(Spread > before);
    }

    [Fact]
    public void WhoRegainsALostSpinAtOnceSeesTheGaugeAgain()
    {
        Begin();
        // At 0.7 seconds a turn this is slower than the 0.4 of Stir, slow enough to lose the spin
        // on the way.
        Hand.Circle(Screen.Middle - new Vector2(0, 40), Radius, turns: 12, seconds: 12 * 0.7f);

        Assert.Equal((Tip.TooSlow, Tip.Charge), (Caption.Said, Game.Advice));
        // The game's own progress meter is left out, since it would satisfy the check without the
        // gauge.
        Assert.Contains(Scenes.FindAll<MG_Meter>(), meter => !meter.m_isMgMeter && meter.IsStat(MG_METER_STAT.EXECUTTING));
    }

    [Fact]
    public void TooMuchPowerSendsItThroughTheCeiling()
    {
        Begin();
        StirUntil(Tip.LetGo);
        // Stirring on after the advice to let go is what builds up too much power.
        StirUntil(Tip.Ceiling);
        Hand.Release();
        WaitForReport();

        Assert.Equal(MINIGAMESCORE.BAD_ZERO, keluGameInfo.GET_GAME_SCORE());
    }

    void Begin()
    {
        Launch.Open("MG146_StretchPizza");
        WaitForPlay();
        Hand.Frames(2);
    }

    void StirUntil(Tip tip)
    {
        // Quarter turns let the advice be checked every 0.1 seconds. After 80 of them, 20 turns,
        // the assertion fails.
        for (int i = 0; i < 80 && Game.Advice != tip; i++) Stir(-0.25f);
        Assert.Equal(tip, Game.Advice);
    }

    void Stir(float turns)
    {
        var middle = Screen.Middle - new Vector2(0, 40);
        // The sign of turns sets the direction, its size the duration, so the speed stays the
        // same.
        Hand.Circle(middle, Radius, turns, SecondsATurn * MathF.Abs(turns), _angle);
        _angle += 360 * turns;
    }
}
