/*
 * Tests the arrows and hints that show the player what to do: where they point, how commands and
 * conditions change their state, and how they wait, blink, scale and carry icons. An arrow is
 * created from a pattern, laid out with Line3D or a pointing helper, and then steered through
 * Change or through conditions given to When and PaleWhen. Its state is held in pat, while mdl is
 * the object that is drawn; the two can disagree, so many tests check both. Directions are
 * compared on the screen, because that is where the player reads them.
 */
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.INST_CHANGE_TYP;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Tests;

public sealed class GuideArrowTests : TouchTest
{
    [Fact]
    public void EveryPatternShowsAtAReadableSizeAndMoves()
    {
        foreach (var pattern in GuideTemplates.Patterns)
        {
            var arrow = Arrow(pattern);
            arrow.Line3D(Vector3.Zero);
            arrow.UseFreePass();
            Hand.Wait(0.4f);
            var guide = arrow.mdl.Get<GuideRenderer>()!;
            // The size is the screen distance between two opposite corners of the bounds, so it
            // depends on the camera as well as on the pattern.
            float size = Vector2.Distance(
                Hand.PlaceOf(guide.Bounds.Min, arrow.mdl.Layer), Hand.PlaceOf(guide.Bounds.Max, arrow.mdl.Layer));
            Assert.True(arrow.mdl.ActiveInTree && Alpha(arrow) == 1 && size is > 100 and < 700 && guide.Progress > 0,
                $"{pattern}: {size}");
            // Takes the arrow away before the next pattern is shown.
            arrow.Release();
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(180)]
    [InlineData(270)]
    public void AnArrowLaidAlongASwipePointsItsWay(float direction)
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Ball(), direction, false);
        var arrow = Arrow(MG_LINE_PAT_YAJI_S);
        swipe.qzSetLineCommandYaji(arrow);
        // Direction is counted as for the swipe itself: 0 is along +x, and 90 is a quarter turn
        // from there.
        AssertNear(Vector2.UnitX.Rotated(direction), WayOnScreen(arrow), 0.02f);
    }

    [Theory]
    [InlineData(-60, 8, 0, -6)]
    [InlineData(-20, -8, 5, 0)]
    public void AnArrowPointsAtASecondModelFromAboveAndFromTheFront(float pitch, float x, float y, float z)
    {
        qzModel_Camera.SetCamera_Transform(View, Vector3.Zero, new(pitch, 0, 0), 100);
        SceneObject from = Ball(), to = Ball("Bowl", new(x, y, z));
        var arrow = Arrow(MG_LINE_PAT_YAJI_S);
        qzTouchCheck.SetCommandYaji_ModelRot(View, MG_LINE_PAT_YAJI_S, arrow, from, to, Vector3.Zero);
        AssertNear((Hand.PlaceOf(to) - Hand.PlaceOf(from)).Normalized, WayOnScreen(arrow), 0.1f);
    }

    [Theory]
    [InlineData(-30)]
    [InlineData(-65)]
    public void AnArrowThatIsLaidAcrossEndsWhereTheOtherPlaceIsSeen(float pitch)
    {
        qzModel_Camera.SetCamera_Transform(View, Vector3.Zero, new(pitch, 0, 0), 100);
        // The two places differ in height, so the end is compared as it is seen and not by its
        // world position.
        Vector3 from = new(-12, 0, 9), to = new(5, 2, -8);
        var arrow = Arrow(MG_LINE_PAT_DRAG);
        arrow.PointAcross(from, to);
        // 1 is the end of the path the stroke follows.
        var end = arrow.mdl.Get<StrokeGuide>()!.PlaceOnPath(1);
        AssertNear(Hand.PlaceOf(to, arrow.mdl.Layer), Hand.PlaceOf(end, arrow.mdl.Layer));
    }

    [Theory]
    [InlineData(eSYS_LAYER_DEF.eL_DEFALUT)]
    [InlineData(eSYS_LAYER_DEF.eL_2D_COM)]
    public void ATapHintFollowsAModelOnEitherLayer(eSYS_LAYER_DEF layer)
    {
        var ball = Ball();
        var hint = Arrow(MG_LINE_PAT_TOUCH, layer);
        hint.Line_MdlFollow(ball, MG_LINE_PAT_TOUCH);
        // The ball moves after the hint was attached, so a position taken once at the start would
        // fail.
        ball.Position = new(6, 2, 3);
        Hand.Frames(2);
        // The hint may lie on a 2D layer with its own coordinates; its layer is needed to find its
        // place on the screen.
        AssertNear(Hand.PlaceOf(ball), Hand.PlaceOf(hint.Object.Position, hint.Object.Layer));
    }

    [Fact]
    public void ADeclaredArrowShowsExactlyWhileItsConditionHolds()
    {
        bool isWanted = false, isTooSoon = true;
        // The conditions read local variables, so changing a variable is enough to steer the arrow
        // in later frames.
        var arrow = Arrow(MG_LINE_PAT_YAJI_S).When(() => isWanted).PaleWhen(() => isTooSoon);
        arrow.UseFreePass();
        arrow.Line3D(Vector3.Zero);
        // Line3D alone does not show the arrow while its condition is false.
        Assert.Equal((false, false), Look());

        isWanted = true;
        Assert.Equal((true, true), Look());
        isTooSoon = false;
        Assert.Equal((true, false), Look());

        isWanted = false;
        Look();
        // A command to appear does not overrule the condition.
        arrow.Change(INST_IN);
        Assert.Equal((false, false), Look());

        (bool IsShown, bool IsPale) Look()
        {
            // The conditions take effect as frames run, so a change must not be read at once.
            Hand.Frames(3);
            return (arrow.mdl.ActiveInTree, arrow.pat == INST_LINE_OUT_HALF);
        }
    }

    [Fact]
    public void AReminderGoesOnWaitingWhenThePlayerTakesHold()
    {
        bool isWanted = true, isHeld = false;
        var arrow = Arrow(MG_LINE_PAT_YAJI_S).When(() => isWanted, isReminder: true).PaleWhen(() => isHeld);
        arrow.UseFreePass();
        arrow.Line3D(Vector3.Zero);
        Hand.Frames(3);
        // Dropping the wish for a few frames and raising it again starts the reminder's wait
        // afresh.
        isWanted = false;
        Hand.Frames(3);
        isWanted = true;
        foreach (bool holds in new[] { false, true, false })
        {
            isHeld = holds;
            // Three times 0.6 is 1.8 seconds, just short of the two-second wait. A wait that began
            // again at each change of isHeld would not be over at 2.2 seconds, when the arrow is
            // expected.
            Hand.Wait(0.6f);
            Assert.False(arrow.mdl.ActiveInTree);
        }

        isHeld = true;
        Hand.Wait(0.4f);
        // The arrow appears while the player is holding, so it comes up pale at once.
        Assert.Equal((true, INST_LINE_OUT_HALF), (arrow.mdl.ActiveInTree, arrow.pat));
    }

    [Theory]
    [InlineData(INST_LINE_STAY, INST_IN_WAIT, INST_LINE_STAY, true)]
    [InlineData(INST_LINE_STAY, INST_OUT, INST_LINE_OUT, true)]
    [InlineData(INST_LINE_STAY, INST_OUT_IN_WAIT, INST_LINE_IN_WAIT, false)]
    [InlineData(INST_LINE_OUT, INST_IN_WAIT, INST_LINE_IN_WAIT, false)]
    [InlineData(INST_LINE_OUT_HALF, INST_IN_WAIT, INST_LINE_STAY, true)]
    [InlineData(INST_LINE_OUT_HALF, INST_STOP, INST_LINE_OUT_HALF, true)]
    [InlineData(INST_LINE_STOP, INST_IN, INST_LINE_IN, true)]
    [InlineData(INST_LINE_STOP, INST_OUT_IN_WAIT, INST_LINE_STOP, true)]
    [InlineData(INST_LINE_IN_WAIT, INST_OUT_HALF, INST_LINE_OUT, true)]
    [InlineData(INST_NODISP, INST_OUT_HALF, INST_NODISP, true)]
    [InlineData(INST_ANIM_STAY, INST_OUT, INST_ANIM_STAY, true)]
    public void CommandsLeadFromStateToState(
        INST_CHANGE_TYP state, INST_CHANGE_COMMAND command, INST_CHANGE_TYP next, bool stillShown)
    {
        var arrow = Shown(MG_LINE_PAT_YAJI_S);
        // Sets the state directly on an arrow already in view, so stillShown tells what the
        // command does to visibility and not what the state usually looks like.
        arrow.pat = state;
        arrow.Change(command);
        Assert.Equal((next, stillShown), (arrow.pat, arrow.mdl.Active));
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void AnArrowWaitsTwoSecondsOfRunningPlayAndThenBlinks(int rate)
    {
        // Two very different frame rates prove that the wait is measured in seconds and not in
        // frames.
        Hand.FramesPerSecond = rate;
        var arrow = Shown(MG_LINE_PAT_YAJI_S);
        arrow.Change(INST_OUT_IN_WAIT);
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.START);
        // Five seconds before play runs must not shorten the wait.
        Hand.Wait(5);
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.RUN);
        Hand.Wait(1.9f);
        Assert.False(arrow.bActive);
        Hand.WaitUntil(() => arrow.bActive, 0.2f);
        Hand.Wait(0.5f);
        // Half a second after it appears the arrow is at full strength; at about 0.97 seconds the
        // blink has reached its pale value.
        Assert.Equal(1, Alpha(arrow));
        Hand.Wait(0.47f);
        Assert.Equal(0.2f, Alpha(arrow));
    }

    [Fact]
    public void AnAnimatedArrowComesBackFromBeingPale()
    {
        var arrow = Shown(MG_LINE_PAT_ZIGZAG);
        arrow.Change(INST_OUT_HALF);
        Hand.Frames();
        Assert.Equal(0.2f, Alpha(arrow));
        arrow.Change(INST_IN);
        Hand.Frames();
        // Being pale has changed the material's alpha, and INST_IN must restore it for patterns
        // with their own animation too.
        Assert.Equal(1, Alpha(arrow));
    }

    [Theory]
    [InlineData(MG_LINE_PAT_TOUCH, 0.26f)]
    [InlineData(MG_LINE_PAT_CHARGE_00, 1)]
    public void AnAnimationCanBeHeldAtAnyMoment(MG_LINE_PAT_NO pattern, float moment)
    {
        var arrow = Arrow(pattern);
        arrow.AnimFrame(moment, stopF: true);
        // A running animation would have moved on during this second.
        Hand.Wait(1);
        Assert.Equal(moment, arrow.mdl.Get<GuideRenderer>()!.Progress, 0.001f);
    }

    [Fact]
    public void ADragPointShowsOnlyWhileAFingerIsOnItsWayToIt()
    {
        MG_Line from = Arrow(MG_LINE_PAT_DRAG), to = Arrow(MG_LINE_PAT_DRAG_POINT);
        MG_Line.DragPointLine_3D(from, to, new Vector3(10, 0, 0), Vector3.Zero);
        Hand.Press(At(100, 0));
        Assert.Equal((true, false), (from.bActive, to.bActive));
        // The target arrow starts hidden and needs this command before it can show.
        to.Change(INST_IN);
        Hand.Frames(2);
        Assert.True(to.bActive);
        Hand.Press(At(30, 0));
        Assert.False(to.bActive);
        Hand.Release();
        // Lifting the finger also leaves INST_OUT as the last command, so the target does not
        // return by itself.
        Assert.Equal(INST_OUT, to.getLineStatus());
    }

    [Fact]
    public void ScalingCountsFromTheDistanceToTheCamera()
    {
        var arrow = Shown(MG_LINE_PAT_YAJI_S);
        // The scale is already 2 before CellLineScale is called, and the 3 multiplies it to 6.
        Assert.Equal(2, arrow.Object.LocalScale.X, 0.001f);
        arrow.CellLineScale(3, 3, 3);
        arrow.reverseLine();
        arrow.reverseLine();
        // Two calls still give the mirrored size: reversing sets the sign and does not toggle it.
        Assert.Equal(-6, arrow.Object.LocalScale.X, 0.001f);
    }

    [Fact]
    public void NoIconIsLeftBehind()
    {
        var arrow = Shown(MG_LINE_PAT_YAJI_S);
        arrow.setIcon_3D(45, 35, 0, 0);
        var first = arrow.ico;
        // A second icon replaces the first, whose object must be destroyed and not merely
        // forgotten.
        arrow.setIcon_3D(45, 35, 0, 0);
        var second = arrow.ico!;
        Hand.Frames();
        Assert.True(first == null && second.Active);
        arrow.Object.Destroy();
        Hand.Frames(2);
        // The icon goes when its arrow is destroyed, which takes effect over the following frames.
        Assert.True(second == null);
    }

    [Fact]
    public void AMoverSlidesInPulsesAndSlidesOut()
    {
        var arrow = Shown(MG_LINE_PAT_SPEED);
        var mover = task_LineMove.Entry(arrow, eLINE_MOVE_TYPE.LEFT, eLINE_MOVE_MODE.AUTO);
        mover.Set_MoveIn();
        // The start position applies at once, before a frame has run.
        Assert.Equal(47.5f, arrow.Object.LocalPosition.X, 0.01f);
        Hand.Frames(28);
        Assert.Equal((Vector3.Zero, eLINE_MOVE_STATUS.NONE), (arrow.Object.LocalPosition, mover.Get_Status()));
        // The pulse is kept in a separate scale, so the arrow's own size is not overwritten.
        Assert.Equal(1.2f, arrow.m_vec3Sca_Plus.X, 0.01f);
        // In AUTO mode the mover slides out on its own; no further call is made.
        Hand.WaitUntil(mover.IsEnd, 2);
        Assert.InRange(arrow.Object.LocalPosition.X, 47, 50);
    }

    [Theory]
    [InlineData(MG_STATE_END_DEF.NONE, false)]
    [InlineData(MG_STATE_END_DEF.RETRY, true)]
    public void TheDojoShowsArrowsOnlyOnARetry(MG_STATE_END_DEF before, bool drawn)
    {
        // Mode and previous result have to be set before the arrow is created and shown.
        keluGameInfo.SET_MENU_MODE_SUB(MENU_MODE_SUB_DEF.DOUJYOU);
        keluGameInfo.SET_MG_END_STATE(before);
        var arrow = Shown(MG_LINE_PAT_YAJI_S);
        // The command reads INST_IN in both cases, so only the renderer tells whether the arrow is
        // drawn.
        Assert.Equal((INST_IN, drawn), (arrow.getLineStatus(), arrow.mdl.Get<Renderer>()!.IsRunning));
    }

    [Fact]
    public void AnUnusedPatternHasNoTemplate()
    {
        Assert.Null(MG_Line.Load(MG_LINE_PAT_NONE05));
        // The log must name the pattern, since the null alone would not tell which one was asked
        // for.
        AssertLogged("MG_LINE_PAT_NONE05");
    }

    /// <summary>
    /// Reads SharedMaterial, because Material would give the renderer a new copy just for looking.
    /// </summary>
    static float Alpha(MG_Line arrow) => arrow.mdl.Get<Renderer>()!.SharedMaterial.Color.A;

    static Vector2 WayOnScreen(MG_Line arrow) =>
        (Hand.PlaceOf(arrow.Object.Position + arrow.Object.Forward) - Hand.PlaceOf(arrow.Object.Position)).Normalized;

    MG_Line Shown(MG_LINE_PAT_NO pattern)
    {
        var arrow = Arrow(pattern);
        arrow.Line3D(Vector3.Zero);
        // Lets the arrow finish appearing, so that tests begin from a settled state.
        Hand.Wait(0.7f);
        return arrow;
    }
}
