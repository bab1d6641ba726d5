/*
 * Swirls cream by circling the finger around Game.Middle and checks how the serving grows, fails
 * and starts over. Tests wait for ROLL_COMMAND before they touch, since only then is the game
 * ready for a stroke. Negative turns go clockwise, the way that cream grows, and Game.Turned
 * counts the degrees made so far from the start at 45.
 */
using Kelu.MiniGames.MG297;
using static Kelu.MiniGames.MG297.MOVE_SOFTCREAM_;

namespace Kelu.Tests;

public class MG297_Tests : MiniGameTest
{
    static MG297_Softcream Game => (MG297_Softcream)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoRacesOrStopsBeginsAnotherServing(bool races)
    {
        Launch.Open(MG297_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.s_MoveFlag == ROLL_COMMAND);
        // Both go half a turn; the racing finger takes 0.07 for it and the other 0.5, then rests
        // until the game gives up on it.
        Hand.Circle(Hand.PlaceOf(Game.Middle), 120, -0.5f, races ? 0.07f : 0.5f, startAngle: 45);
        Hand.WaitUntil(() => Game.s_MoveFlag == (races ? ROLL_NG_FUTTOBI_ANIM : ROLL_NG_ANIM), 2.5f);
        Hand.Release();
        Hand.WaitUntil(() => Game.s_MoveFlag == ROLL_COMMAND, 8);

        Assert.Equal((0, 0), (Game.Done, Game.Turned));
    }

    [Fact]
    public void CreamGrowsOnlyFromWhereItEndsAndOnlyClockwise()
    {
        Launch.Open(MG297_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.s_MoveFlag == ROLL_COMMAND);
        // Starts opposite to the cream's end, so the right direction doesn't help; the next stroke
        // has the right place but the wrong direction.
        Stroke(startAngle: 225, turns: -0.1f);
        Stroke(startAngle: 45, turns: 0.25f);
        Assert.Equal((0, Tip.OtherWay), (Game.Turned, Game.Advice));

        Stroke(startAngle: 45, turns: -0.5f);
        Assert.InRange(Game.Turned, 170, 190);
        // The cream now ends near 45 - 180 = -135 degrees, so a stroke from 45 adds nothing.
        Stroke(startAngle: 45, turns: -0.1f);
        Assert.InRange(Game.Turned, 170, 190);
    }

    [Fact]
    public void WhoTakesHoldAgainIsNotTooSlowAtOnce()
    {
        Launch.Open(MG297_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.s_MoveFlag == ROLL_COMMAND);
        Stroke(startAngle: 45, turns: -0.5f);
        Hand.Wait(1);
        // Where the cream ends now: with 180 turned, at -135 degrees on the circle of 120.
        var end = Hand.PlaceOf(Game.Middle) + new Vector2(120, 0).Rotated(45 - Game.Turned);
        Hand.Press(end);
        Hand.Frames(3);
        Assert.Equal(Tip.Swirl, Game.Advice);

        Hand.Wait(0.8f);
        Assert.Equal(Tip.Hurry, Game.Advice);
    }

    [Fact]
    public void ABagThatIsLedTooFastFliesOnAsItWasLed() => Assert.True(Vector3.Dot(Fling(0.05f), Fling(0.45f)) < 0);

    /// <summary>Where the bag flies to when the finger begins to race after so many turns.</summary>
    Vector3 Fling(float turnsBefore)
    {
        Launch.Open(MG297_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.s_MoveFlag == ROLL_COMMAND);
        Hand.Circle(Hand.PlaceOf(Game.Middle), 120, -turnsBefore, turnsBefore, startAngle: 45);
        // Goes on where the first circle ended, for 0.45 turns at 45 - 162 = -117 degrees, so that
        // only the speed changes.
        Hand.Circle(Hand.PlaceOf(Game.Middle), 120, -0.5f, 0.07f, startAngle: 45 - 360 * turnsBefore);
        Hand.WaitUntil(() => Game.s_MoveFlag == ROLL_NG_FUTTOBI_ANIM, 0.2f);
        var bag = Game.Object.GetInTree<tool_sibori_04_00>()!.Object;
        var start = bag.Position;
        Hand.Release();
        Hand.Wait(0.3f);
        return bag.Position - start;
    }

    void Stroke(float startAngle, float turns)
    {
        Hand.Circle(Hand.PlaceOf(Game.Middle), 120, turns, 0.4f, startAngle);
        Hand.Release();
    }
}
