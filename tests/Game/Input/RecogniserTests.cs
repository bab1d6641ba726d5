using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.Tests;

public sealed class RecogniserTests : TouchTest
{
    [Fact]
    public void ASwipeSteersItsArrowAndReportsEachStateOnce()
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Ball(), 0, false);
        swipe.qzSetLineCommandYaji_Object(MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S)!);
        var arrow = swipe.GetYajiTask()!;
        Hand.Frames(2);
        Hand.Press(At(0, 0));
        Assert.Equal((LINE_MOVE_FLAG_JUST_TOUCH, INST_CHANGE_TYP.INST_LINE_OUT_HALF), (swipe.qzCheckLineCommand(), arrow.pat));
        Hand.Press(At(40, 0));
        Assert.Equal((LINE_MOVE_FLAG_TOUCH_MOVE, 0.25f), (swipe.qzCheckLineCommand(), swipe.qzGetLineCommandMoveRatio()));
        Hand.Release();
        Assert.Equal((LINE_MOVE_FLAG_JUST_RELEASE, INST_CHANGE_TYP.INST_LINE_STAY), (swipe.qzCheckLineCommand(), arrow.pat));

        Hand.Swipe(At(0, 0), At(100, 0));
        Assert.Equal((LINE_MOVE_FLAG_COMMAND, false), (swipe.qzCheckLineCommand(), arrow.bActive));
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.END);
        Assert.Equal(LINE_MOVE_FLAG_NO_TOUCH, swipe.qzCheckLineCommand());
        swipe.qzReleaseLineCommandTask();
        Hand.Frames();
        Assert.True(arrow == null);
    }

    [Fact]
    public void WhoHoldsOnWithoutMakingTheGestureSeesTheArrowAgain()
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Ball(), 0, false);
        swipe.qzSetLineCommandYaji_Object(MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S)!);
        Hand.Frames(2);
        Hand.Press(At(0, 0));
        Hand.MoveTo(At(0, 30), 1);
        Assert.Equal(INST_CHANGE_TYP.INST_LINE_OUT_HALF, swipe.GetYajiTask()!.pat);
        Hand.MoveTo(At(0, 0), 1.2f);
        Assert.Equal(INST_CHANGE_TYP.INST_LINE_STAY, swipe.GetYajiTask()!.pat);
    }

    [Theory]
    [InlineData(0, 80, 0)]
    [InlineData(90, 0, 80)]
    [InlineData(180, -80, 0)]
    [InlineData(270, 0, -80)]
    public void ASwipeThatEndsExactlyOnItsGoalCounts(float direction, float x, float y)
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Ball(), direction, false);
        Hand.Swipe(At(0, 0), At(x, y));
        Assert.Equal(LINE_MOVE_FLAG_COMMAND, swipe.qzCheckLineCommand());
    }

    [Theory]
    [InlineData(-100, -100, true)]
    [InlineData(0, -150, true)]
    [InlineData(20, -150, true)]
    [InlineData(-150, 0, true)]
    [InlineData(150, -100, false)]
    [InlineData(-100, 150, false)]
    public void ASlantingSwipeMayGoStraight(float x, float y, bool counts)
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Ball(), 225, false);
        swipe.AcceptStraight();
        Hand.Swipe(At(0, 0), At(x, y));
        Assert.Equal(counts, swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_COMMAND);
    }

    [Fact]
    public void ASwipeTowardsASecondModelGoesWhereThePlayerSeesIt()
    {
        SceneObject from = Ball(), to = Ball("Bowl", new(8, 0, -6));
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_ModelPosRot(Owner, from, to, false);
        Hand.Swipe(Hand.PlaceOf(from), Hand.PlaceOf(to));
        Assert.Equal(LINE_MOVE_FLAG_COMMAND, swipe.qzCheckLineCommand());
    }

    [Fact]
    public void AStoppedSwipeAndOneThatWaitsForALiftIgnoreTheFinger()
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Ball(), 0, false);
        swipe.qzCheckLineStop();
        Hand.Press(At(0, 0));
        Assert.Equal(LINE_MOVE_FLAG_NO_TOUCH, swipe.qzCheckLineCommand());
        swipe.qzCheckLineRestart();
        swipe.qzSetLineCommandTouchOneRelease();
        Hand.Swipe(At(0, 0), At(150, 0));
        Assert.Equal(LINE_MOVE_FLAG_NO_TOUCH, swipe.qzCheckLineCommand());
        Hand.Swipe(At(0, 0), At(150, 0));
        Assert.Equal(LINE_MOVE_FLAG_COMMAND, swipe.qzCheckLineCommand());
    }

    [Theory]
    [InlineData("lifting between", true, 0.25f, 3)]
    [InlineData("up and down without lifting", false, 0.2f, 3)]
    [InlineData("only once, and far", true, 0, 1)]
    public void BriskSwipesCountWhileTheGameShowsTheLastOne(string hand, bool lifts, float secondsBack, int counted)
    {
        const float SecondsToShow = 0.35f;
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Ball(), 270, false);
        int count = 0;
        float showsUntil = 0;
        var fingers = new Hand((input, seconds) =>
        {
            World.Step(input, seconds);
            if (Time.Now < showsUntil || swipe.qzCheckLineCommand() != LINE_MOVE_FLAG_COMMAND) return;
            swipe.ListenOn();
            count++;
            showsUntil = Time.Now + SecondsToShow;
        });

        for (int i = 0; i < (secondsBack > 0 ? 3 : 1); i++)
        {
            fingers.Press(At(0, 60));
            fingers.MoveTo(At(0, -190), 0.2f);
            if (lifts) fingers.Release();
            if (lifts) fingers.Wait(secondsBack);
            else fingers.MoveTo(At(0, 60), secondsBack);
        }

        fingers.Wait(1);
        Assert.True(counted == count, $"{hand}: {count}");
    }

    [Fact]
    public void WhoSawsAboutTheMiddleBeginsEachSwipeWhereTheFingerTurns()
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Ball(), 270, false);
        Hand.Press(At(0, 0));
        Hand.MoveTo(At(0, 45), 0.15f);
        Assert.Equal(LINE_MOVE_FLAG_TOUCH_MOVE, swipe.qzCheckLineCommand());
        Hand.MoveTo(At(0, -45), 0.2f);
        Assert.Equal(LINE_MOVE_FLAG_COMMAND, swipe.qzCheckLineCommand());
    }

    [Theory]
    [InlineData(100, true, true)]
    [InlineData(100, false, false)]
    [InlineData(30, true, false)]
    public void ACutAlongAPartOfItsLineCountsWhenItEnds(float length, bool countsParts, bool counts)
    {
        var place = At(0, 0);
        var cut = qzTouchCheck_SideLine.qzSetCheckSideLineCommandTask(Owner, place.X, place.Y, 90, false);
        cut.CountsParts = countsParts;
        Hand.Press(At(0, -150));
        Hand.MoveTo(At(0, length - 150), 0.2f);
        Assert.NotEqual(SIDE_LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND, cut.qzCheckSideLineCommand());
        Hand.Release();
        Hand.Frames(2);
        Assert.Equal(counts, cut.qzCheckSideLineCommand() == SIDE_LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND);
    }

    [Fact]
    public void AFlickCountsAfterAWindUpAndWithoutLifting()
    {
        qzGesture.EntryGesture();
        var flick = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(Ball(), 90, false);
        flick.SetStartSpdCheck();
        Hand.Press(At(0, 0));
        Hand.MoveTo(At(120, -90), 0.3f);
        Hand.Wait(0.2f);
        Hand.MoveTo(At(120, 250), 0.1f);
        Hand.Wait(0.2f);
        Assert.Equal((SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_COMMAND, eTPSPEED.NORMAL),
            (flick.qzCheckLineCommand(), flick.GetCommandSpd()));
    }

    [Fact]
    public void AFlickIsAsFastAsItsQuickestStretch()
    {
        qzGesture.EntryGesture();
        var flick = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(Ball(), 0, false);
        flick.SetStartSpdCheck();
        Hand.Press(At(0, 0));
        Hand.MoveTo(At(60, 0), 0.1f);
        Hand.MoveTo(At(300, 0), 0.1f);
        Hand.MoveTo(At(360, 0), 0.1f);
        Hand.Release();
        Assert.Equal((SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_COMMAND, eTPSPEED.NORMAL),
            (flick.qzCheckLineCommand(), flick.GetCommandSpd()));
    }

    [Fact]
    public void ATapIsNoFlick()
    {
        qzGesture.EntryGesture();
        var flick = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(Ball(), 90, false);
        flick.SetStartSpdCheck();
        Hand.Swipe(At(0, 0), At(0, 20), 0.05f);
        Hand.Frames(2);
        Assert.Equal(SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_NO_TOUCH, flick.qzCheckLineCommand());
    }

    [Fact]
    public void DragsAreReportedOnlyWhileTheirDetectorIsOn()
    {
        int moves = 0;
        World.Service<Gestures>().Dragged += _ => moves++;
        qzGesture.EntryGesture();
        Hand.Swipe(At(0, 0), At(100, 0));
        qzGesture.SetDragDetector(true);
        Hand.Swipe(At(0, 0), At(5, 0));
        Assert.Equal(0, moves);
        Hand.Swipe(At(0, 0), At(100, 0));
        Assert.True(moves > 0);
    }

    [Fact]
    public void ALockedStirCountsOneSenseAndCanKeepItsTurnAcrossStrokes()
    {
        var stir = qzTouchCheck_Roll.SetTask_Model(Owner, Ball(), false);
        stir.qzSetRollCommands_LockAngle(ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_L);
        stir.qzSetRollCommandRecordFlag(true);
        Hand.Circle(At(0, 0), 60, turns: 0.25f, seconds: 0.3f, startAngle: -45);
        Assert.False(stir.TurnsWrongWay);
        Hand.Circle(At(0, 0), 60, turns: -0.25f, seconds: 0.3f, startAngle: 45);
        Assert.True(stir.TurnsWrongWay);
        Hand.Release();
        Hand.Circle(At(0, 0), 60, turns: 0.25f, seconds: 0.3f);
        Assert.False(stir.TurnsWrongWay);
        Assert.Equal(180, stir.GetCommandAllRot(), 4f);
        Hand.Press(At(1, 1));
        Assert.Equal(ROLL_MOVE_FLAG_.ROLL_MOVE_FLAG_JUST_RELEASE, stir.qz_CheckRollCommandStatus());

        Hand.Release();
        Hand.Press(At(80, 0));
        Hand.Trace(share =>
        {
            Assert.False(stir.TurnsWrongWay);
            return At(50, 0) + new Vector2(30, 0).Rotated(720 * share);
        }, 1);
    }

    [Theory, InlineData(false, 1.2f, false), InlineData(true, 1.2f, true), InlineData(true, 0.8f, false)]
    public void ACircleBesideTheCentreCountsOnRequestWhenItIsWhole(bool isRequested, float turns, bool counts)
    {
        var stir = qzTouchCheck_Roll.SetTask(Owner, At(0, 0).X, At(0, 0).Y, 250, false);
        stir.CountsBesideCentre = isRequested;
        stir.SetOneCommandStopFlag(true);

        Hand.Circle(At(120, 0), 50, turns, seconds: 1);

        Assert.Equal(counts, stir.qz_CheckRollCommand(ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_L));
    }

    [Fact]
    public void AStirThatStopsAtItsCommandCanBeRestarted()
    {
        var stir = qzTouchCheck_Roll.SetTask_Model(Owner, Ball(), 100, 90, 30, false, false);
        stir.SetOneCommandStopFlag(true);
        Hand.Press(At(60, 0));
        Assert.False(stir.qz_CheckRollCommandTouch());
        Hand.Circle(At(0, 0), 60, turns: -1, seconds: 1, startAngle: 90);
        Hand.Release();
        Assert.True(stir.qz_CheckRollCommand(ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_R));
        stir.qzRestartRollCommandTask();
        Hand.Frames();
        Assert.False(stir.qz_CheckRollCommand());
    }

    [Fact]
    public void ADragGoesOnBetweenTwoReportsOfTheMouseButNotAtRest()
    {
        Hand.FramesPerSecond = 144;
        var drag = qzTouchCheck_Direction.Entry(Ball(), View, 60, 120)!;
        Hand.Frames();
        for (int y = 0; y <= 200; y += 10)
        {
            Hand.Press(At(0, y));
            Hand.Frames();
        }
        Assert.True(drag.IsInput());
        Hand.Wait(0.05f);
        Assert.False(drag.IsInput());
    }

    [Theory]
    [InlineData(250, qzTouchCheck_SwipeRot.RESULT.NONE)]
    [InlineData(290, qzTouchCheck_SwipeRot.RESULT.MOVE)]
    [InlineData(-290, qzTouchCheck_SwipeRot.RESULT.MOVE)]
    public void ASwipeTurnsAboutTheTopOfTheScreen(float x, qzTouchCheck_SwipeRot.RESULT result)
    {
        Owner.Position = new(70, 0, 0);
        var turn = qzTouchCheck_SwipeRot.Entry(Owner);
        Hand.Frames(3);
        Hand.Swipe(At(0, 0), At(x, 0));
        Assert.Equal(result, turn.GetResult());
    }

    [Fact]
    public void ADraggedModelFollowsTheFingerWithinItsBox()
    {
        var ball = Ball();
        var drag = task_ModelTouch.Entry(Owner, ball, View.Object);
        drag.Start_Touch();
        Hand.Swipe(At(0, 0), At(100, 50));
        AssertNear(At(100, 50), Hand.PlaceOf(ball));
        drag.SetTouchLimit(true, -5, -99, -99, 5, 99, 99);
        Hand.Frames();
        Hand.Swipe(At(100, 50), At(400, 0));
        Assert.Equal(-5, ball.Position.X);
    }

    [Fact]
    public void OneFingerPansAndTwoMoveTheCameraBackWithoutAJump()
    {
        var eye = new SceneObject("Eye").Add<Camera>();
        Owner.Add(new camera_Scroll { SCROLL_CAMERA = [eye], SCROLL_PLANE = eSCROLL_PLANE.XY });
        Hand.Trace(t => At(0, 320 * t), 0.2f);
        Hand.Trace(t => At(100 + 300 * t, 320), 0.2f, finger: 1);
        var place = eye.Object.Position;
        Assert.True(place is { Y: -2.5f, Z: < -1 }, $"{place}");
        Hand.Release(finger: 0);
        Hand.Frames(3);
        Assert.Equal(place, eye.Object.Position);
    }
}
