using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.Game.TouchGeometry;

namespace Kelu.Game;

/// <summary>Recognises a straight swipe: from the start area, inside a band, until the finger has covered a distance.</summary>
public sealed class qzTouchCheck_Line : SwipeRecogniser<qzTouchCheck_Line>
{
    /// <summary>Where the swipe is measured from.</summary>
    public float s_LineCenterX;

    public float s_LineCenterY;

    /// <summary>Where the finger was last seen during the swipe.</summary>
    public float s_PreTouchX;

    public float s_PreTouchY;

    /// <summary>The swipe is measured along the finger's own way, not from the fixed start point.</summary>
    bool startsAtTouch = true;

    /// <summary>The finger's squared distance from the origin in the step before.</summary>
    float s_PrePoint;

    public LINE_MOVE_FLAG_ s_MoveFlag => State;

    Vector2 Origin
    {
        get => new(s_LineCenterX, s_LineCenterY);
        set => (s_LineCenterX, s_LineCenterY) = (value.X, value.Y);
    }

    Vector2 LastSeen
    {
        get => new(s_PreTouchX, s_PreTouchY);
        set => (s_PreTouchX, s_PreTouchY) = (value.X, value.Y);
    }

    public LINE_MOVE_FLAG_ qzCheckLineCommand() => IsGameOver ? LINE_MOVE_FLAG_NO_TOUCH : State;

    public override void qzSetCheckLineCommandStartTouchWid(int StartTouchWid)
    {
        base.qzSetCheckLineCommandStartTouchWid(StartTouchWid);
        startsAtTouch = StartTouchWid > 0;
    }

    /// <summary>The arrow command that fits the present state.</summary>
    public INST_CHANGE_COMMAND GetNowYajiCommand() => State switch
    {
        LINE_MOVE_FLAG_JUST_TOUCH or LINE_MOVE_FLAG_TOUCH_MOVE => INST_CHANGE_COMMAND.INST_OUT_HALF,
        LINE_MOVE_FLAG_JUST_RELEASE => INST_CHANGE_COMMAND.INST_IN_WAIT,
        LINE_MOVE_FLAG_COMMAND => INST_CHANGE_COMMAND.INST_OUT,
        _ => INST_CHANGE_COMMAND.INST_IN,
    };

    /// <summary>The progress from 0 to 1. It is a ratio of squared distances: half the way gives a quarter.</summary>
    public float qzGetLineCommandMoveRatio()
    {
        if (State is not (LINE_MOVE_FLAG_JUST_TOUCH or LINE_MOVE_FLAG_TOUCH_MOVE))
        {
            return State == LINE_MOVE_FLAG_COMMAND ? 1 : 0;
        }

        Vector2 covered = Whole(LastSeen - Origin);
        return IsForward(covered) ? Math.Min(covered.LengthSquared() / Math.Max(s_CheckDis * s_CheckDis, 1), 1) : 0;
    }

    protected override void BeginSwipe(Vector2 place)
    {
        if (!startsAtTouch)
        {
            Origin = new(s_x, s_y);
            s_CheckDis = Math.Max(s_CheckDis, s_CheckWid + 1);
        }
        else
        {
            Origin = Whole(place);
        }

        Remember(place);
    }

    protected override void FollowSwipe(TPData touch)
    {
        if (!touch.m_bTouchOn)
        {
            JustTouchReleaseFunc();
            return;
        }

        if (startsAtTouch) BeginWhereItTurns(touch.Point);
        bool inBand = qzTouchCheck.qzCheckTouchAngle(s_LineCenterX, s_LineCenterY, s_r, s_CheckWid);
        if (inBand ? HasPassedGoal(touch.Point) : CrossedGoalOnTheWayOut(touch.Point))
        {
            CompleteSwipe();
        }
        else if (!inBand)
        {
            JustTouchReleaseFunc();
        }

        Remember(touch.Point);
    }

    void Remember(Vector2 point)
    {
        LastSeen = point;
        s_PrePoint = Whole(point - Origin).LengthSquared();
    }

    /// <summary>Who first goes back, to wind up or from the last stroke, is measured from where the finger turns.</summary>
    void BeginWhereItTurns(Vector2 point)
    {
        Vector2 forward = Direction(s_r);
        Origin += Math.Min(Vector2.Dot(point - Origin, forward), 0) * forward;
    }

    bool IsForward(Vector2 way) => way == Vector2.Zero || qzTouchCheck.qzCheckAngle(AngleOf(way), s_r, QuarterTurn);

    bool HasPassedGoal(Vector2 point)
    {
        Vector2 goal = Whole(Direction(s_r) * s_CheckDis);
        float reach = Whole(point - Origin).LengthSquared();
        return reach >= goal.LengthSquared() && reach > s_PrePoint && IsForward(Whole(point - Origin - goal));
    }

    /// <summary>
    /// A quick finger can pass the goal and leave the band between two frames. It counts if the straight way to its new
    /// place crossed the goal inside the band, as a higher frame rate would have shown.
    /// </summary>
    bool CrossedGoalOnTheWayOut(Vector2 point)
    {
        Vector2 forward = Direction(s_r);
        float before = Vector2.Dot(LastSeen - Origin, forward);
        float after = Vector2.Dot(point - Origin, forward);
        if (before >= s_CheckDis || after < s_CheckDis)
        {
            return false;
        }

        Vector2 crossing = Vector2.Lerp(LastSeen, point, (s_CheckDis - before) / (after - before));
        return Vector2.Distance(crossing, Origin + forward * s_CheckDis) <= s_CheckWid;
    }
}
