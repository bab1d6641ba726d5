/*
 * Drives simulated fingers and device tilts through Hand and compares what the game's input code
 * reports with what was done. The base constructor sets the game running and steps two frames, so
 * a test can press at once. A press or release has already reached the snapshot when the call
 * returns, and pressing again with a finger that is down moves it. GetTpDat gives the view meant
 * for the game, which pauses, the game's state and the pause button can hold back, while
 * GetTpDat_NotPauseCheck goes on following the finger. Points are either raw screen places or
 * offsets from the middle made by At.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Tests;

public sealed class TouchSnapshotTests : TouchTest
{
    [Fact]
    public void ATouchGoesThroughItsPhasesInAllThreeViews()
    {
        // The second press only moves the finger, so it is no longer "just" pressed and the
        // previous point stays readable. After the lift the ended state lasts one frame, but the
        // last point outlives it.
        Hand.Press(new(10, 20));
        Assert.True(qzInput.IsTpDatJust());
        Hand.Press(new(30, 40));
        Assert.Equal((TOUCH_STATE_DEF.MOVED, false), (qzInput.GetTpDat().m_eStatus, qzInput.IsTpDatJust()));
        Assert.Equal(new(10, 20), qzInput.GetTpDatBf().Point);
        Hand.Release();
        Assert.Equal((false, true, 0),
            (qzInput.IsTpDat(), qzInput.IsTpDatJust_Ended(), qzInput.GetTpDatState_TouchNo(TOUCH_STATE_DEF.ENDED)));
        Hand.Frames();
        Assert.False(qzInput.IsTpDat_Data(qzInput.GetTpDat()));
        Assert.Equal(new(30, 40), qzInput.GetTpDat().Point);
    }

    [Fact]
    public void TheSelectedFingerAloneCountsUntilTheFrameAfterItLifts()
    {
        // Each card is 100 wide, so finger 4 rests on the right one and finger 7 on the left.
        // While finger 7 is selected, the right card is not hit although finger 4 never leaves it.
        // That still holds in the frame of the lift, and a frame later finger 4 counts.
        SceneObject left = Card("Left", x: -200), right = Card("Right", x: 200);
        var camera = qzModel_Camera.GetCamera(eL_2D_COM);
        Hand.Press(At(200, 0), finger: 4);
        Hand.Press(At(-200, 0), finger: 7);
        Assert.True(qzCommon.chkTPcell_Camera(left, camera));
        Assert.Equal((7, 2), (qzInput.GetTpDat().m_iFingerId, qzInput.GetTpDatUse()));
        Assert.False(qzCommon.chkTPcell_Camera(right, camera));

        Hand.Release(finger: 7);
        Assert.False(qzCommon.chkTPcell_Camera(right, camera));
        Assert.True(qzCommon.chkTPcellJustEnded_Camera_Multi(left));
        Hand.Frames();
        Assert.True(qzCommon.chkTPcell_Camera(right, camera));
    }

    [Fact]
    public void AFingerThatLiftsRightAfterAnotherEndsAtItsOwnPlace()
    {
        // The second lift follows while the first may still be reported as ended, so the point
        // must be that of finger 2 and not (10, 10).
        Hand.Press(new(10, 10), finger: 1);
        Hand.Press(new(500, 500), finger: 2);
        Hand.Release(finger: 1);
        Hand.Release(finger: 2);
        Assert.Equal(new(500, 500), qzInput.GetTpDat().Point);
    }

    [Theory]
    [InlineData(MG_STATE_DEF.END, false)]
    [InlineData(MG_STATE_DEF.REPORT, true)]
    public void TheEndOfAGameClosesInput(MG_STATE_DEF state, bool open)
    {
        // The ball lies under the finger throughout, so the game's state alone decides whether it
        // is hit.
        var ball = Ball();
        Hand.Press(At(0, 0));
        keluGameInfo.SET_MG_STATE(state);
        Assert.Equal((open, open), (qzInput.IsTpDat(), qzCommon.chkTPcell(ball)));
        Assert.True(qzInput.GetTpDat_NotPauseCheck().m_bTouchOn);
    }

    [Fact]
    public void WhatIsHeldStaysHeldThroughAPause()
    {
        // During the pause the game's view stays at (10, 20) while the unfiltered one moves to
        // (300, 300). The first press afterwards is a move, since the finger never lifted.
        Hand.Press(new(10, 20));
        qzSystem.s_bStopGame = true;
        Hand.Press(new(300, 300));
        Assert.Equal((true, new Vector2(10, 20), false), (qzInput.IsTpDat(), qzInput.GetTpDat().Point, qzInput.IsTpDatJust()));
        Assert.Equal(new(300, 300), qzInput.GetTpDat_NotPauseCheck().Point);

        qzSystem.s_bStopGame = false;
        Hand.Press(new(30, 40));
        Assert.Equal((TOUCH_STATE_DEF.MOVED, new(30, 40)), (qzInput.GetTpDat().m_eStatus, qzInput.GetTpDat().Point));
    }

    /// <summary>The window lets go of the mouse when it loses the focus, and the game pauses in the frame after that.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AfterAPauseTheGameSeesTheTouchesAsTheyAre(bool byLosingTheFocus)
    {
        // Either way the game still sees a held touch during the pause. The tap at (300, 300) must
        // leave no trace: the first frame after the pause reports the lift at (10, 20), and only
        // the next press is new.
        Hand.Press(new(10, 20));
        if (byLosingTheFocus)
        {
            World.SetFocus(false);
            Hand.Release();
            Assert.True(qzInput.IsTpDat());
        }
        qzSystem.s_bStopGame = true;
        if (!byLosingTheFocus) Hand.Release();
        Hand.Tap(new Vector2(300, 300));
        Assert.True(qzInput.IsTpDat());

        qzSystem.s_bStopGame = false;
        Hand.Frames();
        Assert.Equal((false, true, new(10, 20)), (qzInput.IsTpDat(), qzInput.IsTpDatJust_Ended(), qzInput.GetTpDat().Point));
        Hand.Press(new(50, 60));
        Assert.Equal((true, false), (qzInput.IsTpDatJust(), qzInput.IsTpDatJust_Ended()));
    }

    [Fact]
    public void TheTimeIsUpOneFrameBeforeAHeldFingerCountsAsLifted()
    {
        // After EndClock the touch lasts one more frame. Then it is gone without a "just ended",
        // so a game that acts on a lift does not get one from the clock.
        Hand.Press(new(10, 20));
        MoveClock.EndClock();
        Hand.Frames();
        Assert.True(qzInput.IsTpDat());
        Hand.Frames();
        Assert.Equal((false, false, new(10, 20)), (qzInput.IsTpDat(), qzInput.IsTpDatJust_Ended(), qzInput.GetTpDat().Point));
    }

    /// <summary>Some games take a click anywhere for an answer.</summary>
    [Fact]
    public void WhatPressesThePauseButtonIsNotTheGames()
    {
        // The button needs the layer of the camera that computes its screen place, or the press
        // would miss it. A press that begins on it stays hidden from the game even when dragged to
        // the middle and lifted there; the next press counts again.
        var button = Ui.Group(null, "Pause", 300).Add(new FlatBoxCollider { Size = new(60, 60) }).Object;
        button.SetLayerOfTree((int)eL_2D_LAST);
        qzInput.SetPauseButton(button);
        var place = qzModel_Camera.GetCamera(eL_2D_LAST)!.WorldToScreen(button.Position).XY;
        Hand.Press(place);
        Assert.Equal((false, false), (qzInput.IsTpDatJust(), qzInput.IsTpDat()));
        Assert.True(qzInput.GetTpDat_NotPauseCheck().m_bTouchOn);
        Hand.Press(At(0, 0));
        Hand.Release();
        Assert.False(qzInput.IsTpDatJust_Ended());
        Hand.Press(At(0, 0));
        Assert.True(qzInput.IsTpDatJust());
    }

    [Fact]
    public void WhatIsHeldEarlyIsTakenHoldOfOnceAndAClickThatWasLiftedIsNot()
    {
        // Both balls lie at the same place. The tap is over before it is asked for, so it gives no
        // hold. A press one second old is no longer "just" but can still be taken, and once the
        // first ball has it, the second gets nothing.
        SceneObject ball = Ball(), under = Ball("Under");
        Hand.Tap(At(0, 0));
        Assert.False(qzCommon.chkTPcellHeld(ball));
        Hand.Press(At(0, 0));
        Hand.Wait(1);
        Assert.False(qzCommon.chkTPcellJust(ball));
        Assert.True(qzCommon.chkTPcellHeld(ball));
        Assert.False(qzCommon.chkTPcellHeld(under));
    }

    /// <summary>
    /// With asking on, a tap is swallowed if it follows a counted one quickly and nearby. Five
    /// quick taps give 3, as the first, third and fifth count. A distance of 60 or a pause of 0.3
    /// makes both of two taps count.
    /// </summary>
    [Theory]
    [InlineData(true, 2, 0.1f, 0, 1)]
    [InlineData(true, 2, 0.1f, 60, 2)]
    [InlineData(true, 2, 0.3f, 0, 2)]
    [InlineData(true, 5, 0.1f, 0, 3)]
    [InlineData(false, 2, 0.1f, 0, 2)]
    public void ADoubleClickIsOneClickForGamesThatAskForThat(bool asks, int taps, float pause, float apart, int clicks)
    {
        if (asks) qzInput.TakeDoubleClickForOne(Owner.Add<ClickPlace>());
        int count = 0;
        // A press is "just" for a single frame and a tap runs through several, so this hand looks
        // after every step instead of after the tap.
        var hand = new Hand((input, seconds) =>
        {
            World.Step(input, seconds);
            if (qzInput.IsTpDatJust()) count++;
        });
        for (int i = 0; i < taps; i++)
        {
            hand.Tap(At(i * apart, 0));
            hand.Wait(pause);
        }
        Assert.Equal(clicks, count);
    }

    /// <summary>The last game ended with a double-click, and the next one begins while the button is held.</summary>
    [Fact]
    public void ADoubleClickIsOverWhenAnotherGameBegins()
    {
        // The press comes before the new game asks for single clicks, and soon after two taps. It
        // must not be taken for the rest of the old double-click, which would hide a held button
        // from the new game.
        var game = Owner.Add<ClickPlace>();
        qzInput.TakeDoubleClickForOne(game);
        Hand.Tap(At(0, 0));
        Hand.Tap(At(0, 0));
        game.Remove();
        Hand.Frames(2);

        Hand.Press(At(0, 0));
        qzInput.TakeDoubleClickForOne(Owner.Add<ClickPlace>());
        Hand.Frames();

        Assert.True(qzInput.IsTpDat());
    }

    [Fact]
    public void AnObjectIsHitThroughItsChildrenAndThroughWhatIsInFront()
    {
        // Forward leads away from the camera, so the lid at the origin is in front, then near,
        // then far. Owner is hit through its child far, and the sorted check passes over the lid
        // because of its name.
        var far = Ball("Food", View.Object.Forward * 20);
        var near = Ball("Food", View.Object.Forward * 10);
        Ball("Lid");
        far.SetParent(Owner);
        Hand.Press(At(0, 0));
        Assert.True(qzCommon.chkTPcellJust(Owner));
        Assert.Same(near, qzCommon.chkTPcellJustSort("Food", View));

        // The far ball is added first, so the order of adding cannot explain the result. The hit
        // lies on the surface of near, 3 from its centre, which is the radius.
        var picker = task_ModelTpNearest.Entry(View, Owner);
        picker.AddObject(far);
        picker.AddObject(near);
        Hand.Frames();
        Assert.False(qzCommon.chkTPcellJust(Owner));
        Assert.Same(near, picker.GetTpObject());
        Assert.Equal(3, Vector3.Distance(near.Position, picker.GetHitPosition()), 0.05f);
    }

    [Fact]
    public void CountsLeaveOutByNameAndByDepth()
    {
        // All three cards lie under the middle. Leaving out "Button" leaves the popup, and the
        // limit of 15 leaves those at -5 and 10. A point 300 to the side is beyond their half
        // width of 50.
        Card("Popup", z: -5);
        Card("Button A", z: 10);
        Card("Button B", z: 20);
        Hand.Press(At(0, 0));
        Assert.Equal(3, qzCommon.chkTPCellCnt(eL_2D_COM));
        Assert.Equal(1, qzCommon.chkTPCellCnt(eL_2D_COM, "Button"));
        Assert.Equal(2, qzCommon.chkTPCellCnt_LimitZ(eL_2D_COM, 15));
        Assert.False(qzCommon.chkTP_NoColliderObj());
        Hand.Release();
        Hand.Press(At(300, 0));
        Assert.True(qzCommon.chkTP_NoColliderObj());
    }

    /// <summary>
    /// The circle has radius 60 and excludes its edge: 159 is 59 away and near, 160 is not. The
    /// second check gives 0 within 20 of the centre, 1 inside the window from 315 through 0 to 45,
    /// and -1 outside it.
    /// </summary>
    [Theory]
    [InlineData(159, 100, true, 1)]
    [InlineData(160, 100, false, 1)]
    [InlineData(160, 90, false, 1)]
    [InlineData(100, 170, false, -1)]
    [InlineData(110, 100, true, 0)]
    public void CirclesAndAngleWindows(float x, float y, bool near, int ring)
    {
        Hand.Press(new(x, y));
        Assert.Equal(
            (near, ring), (qzTouchCheck.qzCheckTpPoint(100, 100, 60), qzTouchCheck.qzCheckTpLine(100, 100, 20, 315, 45)));
    }

    /// <summary>
    /// Differences are taken around the circle: 20 and 350 are 30 apart, and -90 is 270, which is
    /// 90 from 180. Both just reach the margin and count.
    /// </summary>
    [Theory]
    [InlineData(355, 0, 30, true)]
    [InlineData(40, 0, 30, false)]
    [InlineData(-30, 0, 30, true)]
    [InlineData(20, 350, 30, true)]
    [InlineData(180, -90, 90, true)]
    public void AngleWindowsWrapAndIncludeTheirBounds(float angle, float wanted, float margin, bool inside) =>
        Assert.Equal(inside, qzTouchCheck.qzCheckAngle(angle, wanted, margin));

    [Fact]
    public void ASwingOfTheDeviceNeedsAWindUp()
    {
        // A tilt towards the positive side alone gives no command within a second. The tilt to -1
        // arms the check, and only then does the strong tilt of 12 complete the swing.
        var swing = qzInput_Swing.SetTask(ACC_SWING_TYPE.XM);
        Hand.Tilt(new(1, 0, 0));
        Assert.False(Hand.TryWaitUntil(swing.CheckCommand, seconds: 1));
        Hand.Tilt(new(-1, 0, 0));
        Hand.WaitUntil(() => swing.s_MoveFlag == ACC_SWING_MOVE_.COMMAND_START_CHECK);
        Hand.Tilt(new(12, 0, 0));
        Hand.WaitUntil(swing.CheckCommand, seconds: 0.1f);
        Assert.Equal(eTPSPEED.MAX, swing.GetCommandSpd());
    }
}
