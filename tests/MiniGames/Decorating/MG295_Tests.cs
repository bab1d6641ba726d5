/*
 * Plays one cake game through the simulated hand and checks when the knife spreads cream and which
 * tip is given. A test opens the scene, waits for play, then presses at Game.PlaceToHold for the
 * cake or swipes at Game.PlaceToSpin for its table, and reads the outcome from Game.Done and
 * Game.Advice. Cream needs a table that turns and a finger that has come down on the cake, so the
 * order of spin, press and release matters.
 */
using Kelu.MiniGames.MG295;

namespace Kelu.Tests;

public class MG295_Tests : MiniGameTest
{
    static MG295_Main Game => (MG295_Main)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void ACakeThatIsPushedTooOftenTakesOffAndComesBack()
    {
        Launch.Open(MG295_Scene.Name);
        WaitForPlay();
        // Stops at the first splat. If twelve spins bring none, the assert below fails.
        for (int i = 0; i < 12 && Game.Advice != Tip.Splat; i++) Spin();

        Assert.Equal(Tip.Splat, Game.Advice);
        Hand.WaitUntil(() => Game.IsWaitingForTouch, seconds: 12);
    }

    [Fact]
    public void ACakeThatStandsStillTakesNoCreamAndASpinGivesEachPartOneLayer()
    {
        Launch.Open(MG295_Scene.Name);
        WaitForPlay();
        Hand.Press(Hand.PlaceOf(Game.PlaceToHold));
        Hand.Wait(0.5f);
        Assert.Equal((0, Tip.Stopped), (Game.Done, Caption.Said));
        Hand.Release();

        // Who slowly drags the cake instead of its plate isn't told to let go.
        var cake = Hand.PlaceOf(Game.PlaceToHold);
        Hand.Press(cake);
        Hand.MoveTo(cake + new Vector2(100, 0), 2);
        Assert.Equal(Tip.Spin, Game.Advice);
        Hand.Release();

        Spin();
        Spin();
        Hand.Wait(0.8f);
        Hand.Press(Hand.PlaceOf(Game.PlaceToHold));
        Hand.Wait(5);
        Assert.InRange(Game.Done, 12, MG295_Main.c_iIngredMax);
        Assert.Null(Caption.Said);
    }

    [Fact]
    public void AFingerThatSpinsTheTableSpreadsNothingUntilItIsLifted()
    {
        Launch.Open(MG295_Scene.Name);
        WaitForPlay();
        Spin();
        var cake = Hand.PlaceOf(Game.PlaceToHold);
        Hand.Press(Hand.PlaceOf(Game.PlaceToSpin) - new Vector2(100, 0));
        Hand.MoveTo(cake, 0.2f);
        Hand.Wait(1);
        Assert.Equal((0, Tip.LetGo), (Game.Done, Game.Advice));

        Hand.Release();
        // The same place now works, because this press began on the cake and not on the table.
        Hand.Press(cake);
        Hand.Wait(0.5f);
        Assert.NotEqual(0, Game.Done);

        // Nor does a finger that held the knife to the cake spin the table.
        Hand.Wait(5);
        Hand.MoveTo(Hand.PlaceOf(Game.PlaceToSpin), 0.2f);
        Hand.Wait(1.2f);
        Assert.Equal(Tip.LetGo, Game.Advice);
    }

    void Spin()
    {
        var place = Hand.PlaceOf(Game.PlaceToSpin);
        // A short swipe, 100 to the right in 0.1, gives the push.
        Hand.Swipe(place, place + new Vector2(100, 0), 0.1f);
        Hand.Wait(0.2f);
    }
}
