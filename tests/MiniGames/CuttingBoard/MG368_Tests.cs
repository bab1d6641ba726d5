/*
 * Saws the pumpkin of MG368 open and then scoops it out, checking that the knife follows only the
 * up and down way on the screen and that the scoops don't depend on the frame rate.
 */
using Kelu.MiniGames.MG368;

namespace Kelu.Tests;

public class MG368_Tests : MiniGameTest
{
    static MG368_PanHozi Game => (MG368_PanHozi)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void OnlyTheWayToAndFroSaws()
    {
        Launch.Open(MG368_Scene.Name);
        WaitForPlay();
        float start = Game.Knife.LocalPosition.X;
        var grip = Hand.PlaceOf(Game.Knife);
        Hand.Press(grip);
        Hand.MoveTo(grip - new Vector2(300, 0), 0.3f);
        Assert.Equal(start, Game.Knife.LocalPosition.X, tolerance: 0.01f);
        Assert.Equal(Tip.Across, Game.Advice);

        // Still 300 to the left, so only the 60 units downwards are new, and they alone move the
        // knife.
        Hand.MoveTo(grip - new Vector2(300, 60), 0.2f);
        Assert.True(Game.Knife.LocalPosition.X > start + 0.1f);
        Assert.Equal(Tip.Saw, Game.Advice);
    }

    /// <summary>The machine's speed must not matter.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(120)]
    public void RubbingIsWorthTheSameAtAnyFrameRate(int framesPerSecond)
    {
        Launch.Open(MG368_Scene.Name);
        Assert.InRange(ScoopsAfterASecond(framesPerSecond), 5, 10);
    }

    int ScoopsAfterASecond(int framesPerSecond)
    {
        WaitForPlay();
        Hand.FramesPerSecond = framesPerSecond;
        var knife = Hand.PlaceOf(Game.Knife);
        Hand.Press(knife);
        // Each trace is one full wave that ends where it began, so the next one joins on without a
        // jump. The state is checked only between traces.
        while (Game.s_MoveFlag == MG368_MOVE.OPEN_CUT_COMMAND)
            Hand.Trace(share => knife + new Vector2(0, 75 * Maths.Sin(360 * share)), 0.4f);
        Hand.Release();
        Hand.WaitUntil(() => Game.s_MoveFlag == MG368_MOVE.HOZI_COMMAND);
        var opening = Hand.PlaceOf(Game.Food.PointToWorld(new(0, PumpkinShape.LidHeight, 0)));
        Hand.Press(opening);
        // Three full waves in one second, 120 units to either side. They must earn 5 to 10 scoops
        // at 30 frames a second as well as at 120.
        Hand.Trace(share => opening + new Vector2(120 * Maths.Sin(3 * 360 * share), 0), 1);
        return Game.Done;
    }
}
