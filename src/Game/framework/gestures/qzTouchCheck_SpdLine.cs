namespace Kelu.Game;

/// <summary>The state of a flick, with the values of <see cref="LINE_MOVE_FLAG_"/>.</summary>
public enum SPD_LINE_MOVE_FLAG_
{
    SPD_LINE_MOVE_FLAG_NO_TOUCH,
    SPD_LINE_MOVE_FLAG_JUST_TOUCH,
    SPD_LINE_MOVE_FLAG_TOUCH_MOVE,
    SPD_LINE_MOVE_FLAG_JUST_RELEASE,
    SPD_LINE_MOVE_FLAG_COMMAND,
}

/// <summary>
/// Recognises a flick and rates its speed. The flick comes from the gesture detector, so the scene must have called
/// <see cref="qzGesture.EntryGesture"/>, and the game <see cref="SetStartSpdCheck"/>.
/// </summary>
public sealed class qzTouchCheck_SpdLine : SwipeRecogniser<qzTouchCheck_SpdLine>
{
    public const float GESTURE_SPD_LEN_AVOID = 666;
    public const float GESTURE_SPD_LEN_MIN = 1998;
    public const float GESTURE_SPD_LEN_NORMAL = 5328;
    public const float GESTURE_SPD_LEN_FAST = 8000;

    /// <summary>Whoever flicks a mouse so fast means to flick, and not to drag.</summary>
    const float BriskWithMouse = 800;

    /// <summary>The distance, in design units, after which what is pulled gives no further.</summary>
    const float FullPull = 120;

    /// <summary>The events subscribed to; null until speed rating is started.</summary>
    Gestures? gestures;

    Vector2 pulledFrom;

    /// <summary>Whoever presses it may wind up beside it. Whoever only passes it with the button down may mean another.</summary>
    bool cameDownHere;

    eTPSPEED s_CommandSpd;
    float s_CommandSpdLength;
    float s_CommandSpdAngle;
    bool s_CommandSwipeOnFlag;
    bool s_CommandSwipeEndFlag;
    bool s_CommandSwipeStartFlag;
    bool s_CommandSwipeTouchFlag;

    /// <summary>The last flick went another way.</summary>
    public bool WentAstray { get; private set; }

    public SPD_LINE_MOVE_FLAG_ s_MoveFlag => (SPD_LINE_MOVE_FLAG_)State;

    /// <summary>How far the finger has drawn what it holds the right way, from 0 to 1: so far it should be seen to give.</summary>
    public float Pull
    {
        get
        {
            if (State is not (LINE_MOVE_FLAG_.LINE_MOVE_FLAG_JUST_TOUCH or LINE_MOVE_FLAG_.LINE_MOVE_FLAG_TOUCH_MOVE)) return 0;
            if (!qzInput.IsTpDat()) return 0;
            var way = qzInput.GetTpDat().Point - pulledFrom;
            return Maths.Clamp01((way.X * Maths.Cos(s_r) + way.Y * Maths.Sin(s_r)) / FullPull);
        }
    }

    public static eTPSPEED_SIMPLE GetNowSpd_Simple(eTPSPEED NowSpd) => NowSpd.Simplified();

    public static eTPSPEED GetNowGestureSpd(float speed) =>
        TouchSpeeds.Rate(speed, GESTURE_SPD_LEN_AVOID, GESTURE_SPD_LEN_MIN, GESTURE_SPD_LEN_NORMAL, GESTURE_SPD_LEN_FAST);

    public void SetStartSpdCheck()
    {
        if (gestures != null)
        {
            return;
        }

        gestures = World.Current.Service<Gestures>();
        gestures.Swiped += OnSwipeCommandFunc;
        gestures.SwipeEnded += OnSwipeEndFunc;
        gestures.SwipeStarted += onSwipeStartFunc;
        gestures.TouchDown += onSwipeTouchONFunc;
        gestures.TouchUp += onSwipeTouchOFFFunc;
    }

    public SPD_LINE_MOVE_FLAG_ qzCheckLineCommand() => IsGameOver ? SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_NO_TOUCH : s_MoveFlag;

    public eTPSPEED GetCommandSpd() => IsRating() ? s_CommandSpd : eTPSPEED.NONE;

    /// <summary>The class for games that ask for a normal flick at least, which is quicker than most do with a mouse.</summary>
    public eTPSPEED GetCommandSpd_Mouse() =>
        GetCommandSpd() is var speed && speed == eTPSPEED.MIN && s_CommandSpdLength >= BriskWithMouse
        ? eTPSPEED.NORMAL : speed;

    public eTPSPEED_SIMPLE GetCommandSpd_Simple() => GetNowSpd_Simple(GetCommandSpd());

    /// <summary>The flick's speed, in units a second.</summary>
    public float GetCommandSpdLength() => IsRating() ? s_CommandSpdLength : 0;

    protected override void OnDestroyed()
    {
        if (gestures != null)
        {
            gestures.Swiped -= OnSwipeCommandFunc;
            gestures.SwipeEnded -= OnSwipeEndFunc;
            gestures.SwipeStarted -= onSwipeStartFunc;
            gestures.TouchDown -= onSwipeTouchONFunc;
            gestures.TouchUp -= onSwipeTouchOFFFunc;
        }
    }

    protected override void BeginSwipe(Vector2 place)
    {
        ForgetSpeed();
        ForgetEvents();
        pulledFrom = place;
        cameDownHere = qzInput.IsTpDatJust();
        s_CommandSwipeTouchFlag = true;
    }

    protected override void FollowSwipe(TPData touch)
    {
        if (!s_CommandSwipeOnFlag && !s_CommandSwipeEndFlag)
        {
            if (!s_CommandSwipeStartFlag && !s_CommandSwipeTouchFlag)
            {
                JustTouchReleaseFunc();
            }

            return;
        }

        bool accepted = s_CommandSwipeOnFlag && qzTouchCheck.qzCheckAngle(s_CommandSpdAngle, s_r, TouchGeometry.QuarterTurn);
        if (s_CommandSwipeOnFlag) WentAstray = !accepted;
        ForgetEvents();
        if (accepted)
        {
            eTPSPEED speed = GetNowGestureSpd(s_CommandSpdLength);
            s_CommandSpd = speed == eTPSPEED.NONE ? eTPSPEED.AVOID : speed;
            CompleteSwipe();
        }
        else if (!(cameDownHere && s_CommandSwipeTouchFlag) && !IsStartTouched())
        {
            JustTouchReleaseFunc();
        }
    }

    protected override void JustTouchReleaseFunc()
    {
        ForgetSpeed();
        base.JustTouchReleaseFunc();
    }

    bool IsRating()
    {
        if (gestures == null)
        {
            qzDebug.Warning("s_SpdCheckTask is NULL!!!");
        }

        return gestures != null;
    }

    void ForgetSpeed() => s_CommandSpdLength = 0;

    void ForgetEvents() => s_CommandSwipeOnFlag = s_CommandSwipeEndFlag = s_CommandSwipeStartFlag = false;

    void OnSwipeCommandFunc(Swipe swipe)
    {
        s_CommandSpdLength = swipe.Speed;
        s_CommandSpdAngle = swipe.Angle;
        s_CommandSwipeOnFlag = true;
    }

    void OnSwipeEndFunc() => s_CommandSwipeEndFlag = true;

    void onSwipeStartFunc() => s_CommandSwipeStartFlag = true;

    void onSwipeTouchONFunc() => s_CommandSwipeTouchFlag = true;

    void onSwipeTouchOFFFunc() => s_CommandSwipeTouchFlag = false;
}
