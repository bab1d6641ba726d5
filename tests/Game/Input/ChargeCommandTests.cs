/*
 * Plays the command in which the player charges by stroking back and forth, and checks the count
 * of strokes and the verdict drawn from it. Begin creates the task with two arrows and an effect,
 * and Pump moves the finger. The verdict can come while the task runs or, for too few strokes, on
 * its release.
 */
using static Kelu.Game.CHARGE_COMMAND_END_STATUS;

namespace Kelu.Tests;

public class ChargeCommandTests : TouchTest
{
    const int Target = 3, TooMany = 5;

    task_ChargeCommand command = null!;

    [Theory]
    [InlineData(Target - 1, 0, NG)]
    [InlineData(Target, 0, OK)]
    [InlineData(Target - 1, TooMany, NG)]
    [InlineData(Target, TooMany, OK)]
    [InlineData(TooMany - 1, TooMany, OK)]
    [InlineData(TooMany, TooMany, NG)]
    public void TheNumberOfStrokesDecides(int strokes, int overMax, CHARGE_COMMAND_END_STATUS expected)
    {
        Begin(overMax);
        Pump(strokes);
        Assert.Equal(strokes, command.GetCommandNum());
        Hand.Frames(62);
        // Below the target the matter stays open, since more strokes could follow; ReleaseTask
        // then turns it into NG.
        Assert.Equal(strokes < Target ? NONE : expected, command.GetEndStatus());
        command.ReleaseTask(true);
        Hand.Frames();
        Assert.Equal(expected, command.GetEndStatus());
        Hand.WaitUntil(() => command == null, seconds: 1);
    }

    [Fact]
    public void AStrokeCountsOnceAndARestingPlayerLosesTheCharge()
    {
        Begin(TooMany);
        Pump(1, lift: false);
        // Moving on in the same direction belongs to the stroke already counted.
        Hand.MoveTo(Place(200), 0.3f);
        Assert.Equal(1, command.GetCommandNum());
        Hand.Release();
        Pump(1);
        Assert.Equal(2, command.GetCommandNum());
        // The count survives 110 frames of rest and is lost by 130.
        Hand.Frames(110);
        Assert.Equal(2, command.GetCommandNum());
        Hand.Frames(20);
        Assert.Equal(0, command.GetCommandNum());
    }

    static Vector2 Place(float y) => At(0, y);

    void Begin(int overMax)
    {
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.RUN);
        var arrows = new[] { MG_LINE_PAT_NO.MG_LINE_PAT_CHARGE_00, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE_2 }
            .Select(pattern => MG_Line.EntryWithObject(null, MG_Line.Load(pattern), eSYS_LAYER_DEF.eL_DEFALUT)).ToArray();
        command = task_ChargeCommand.EntryTask(
            SceneCameras.Main, Owner, 90, Target, arrows[0], arrows[1], task_ChargeCommand.LoadCommandEffect(), overMax);
    }

    void Pump(int strokes, bool lift = true)
    {
        Hand.Press(Place(-20));
        for (int i = 0; i < strokes; i++)
        {
            Hand.MoveTo(Place(20), 0.1f);
            // The finger goes back only between strokes, so the last one ends at the far side
            // without an extra return.
            if (i < strokes - 1)
                Hand.MoveTo(Place(-20), 0.1f);
        }
        if (lift)
            Hand.Release();
        Hand.Frames();
    }
}
