using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.ROLL_CHECK_MUKI_;
using static Kelu.Game.ROLL_MOVE_FLAG_;
using static Kelu.Game.TouchGeometry;

namespace Kelu.Game;

/// <summary>The state of a stirring stroke. COMMAND lasts one step each time the set angle has been turned.</summary>
public enum ROLL_MOVE_FLAG_
{
    ROLL_MOVE_FLAG_NO_TOUCH,
    ROLL_MOVE_FLAG_JUST_TOUCH,
    ROLL_MOVE_FLAG_TOUCH_MOVE,
    ROLL_MOVE_FLAG_JUST_RELEASE,
    ROLL_MOVE_FLAG_COMMAND,
}

/// <summary>The sense ("muki") of turning on the screen: R is clockwise, L counter-clockwise.</summary>
public enum ROLL_CHECK_MUKI_
{
    ROLL_CHECK_MUKI_STOP,
    ROLL_CHECK_MUKI_R,
    ROLL_CHECK_MUKI_L,
}

/// <summary>Recognises stirring: adds up the finger's turn around a centre and gives a command at each set angle.</summary>
public sealed partial class qzTouchCheck_Roll : GuidedRecogniser
{
    const float ClearlyTurned = 45;

    /// <summary>The radius of the dead zone around the centre, where a direction means nothing.</summary>
    public float CENTER_NOT_TOUCH_LEN = 4;

    public Camera? s_pCamera;
    [NullIfNeverSet] public SceneObject? s_TouchObj;
    public float s_CenterX;
    public float s_CenterY;

    /// <summary>The radius of the area; below 1, the model itself is the area.</summary>
    public int s_CheckR;

    public ROLL_MOVE_FLAG_ s_MoveFlag;
    public ROLL_CHECK_MUKI_ s_Muki;

    /// <summary>The only sense of turning that counts; STOP lets both count.</summary>
    public ROLL_CHECK_MUKI_ s_LockAngle;

    public float s_CheckMoveAngle = 3 * QuarterTurn;

    /// <summary>The turn since the last command, counter-clockwise positive.</summary>
    public float s_CommandAllRot;

    /// <summary>The direction from the centre in which a stroke must start; negative for any.</summary>
    public float s_CheckStartAngle;

    public float s_CheckStartAngleDiv;

    /// <summary>The direction of the last touch that tried to start a stroke.</summary>
    public float s_TouchAngle;

    public float s_TouchX;
    public float s_TouchY;
    public float s_PreR;
    public Vector3 s_PreTouchPoint;
    public Vector3 s_LastInLengthPoint;

    /// <summary>A command leaves the arrow shown.</summary>
    public bool s_YajiAutoOutStopFlag;

    Control s_Flag;
    float wrongTurned;
    bool s_TouchAfterLengthCheck;
    bool s_OneCommandStopFlag;
    bool isFresh;

    [Flags]
    enum Control
    {
        F_ROLL_CHECK_TOUCH = 1,
        F_CHECK_ROLL_COMMAND = 4,
        F_CHECK_ROLL_MOVE_START = 8,
        F_CHECK_ROLL_STOP = 64,
        F_CHECK_ROLL_ONE_COMMAND_END = 128,
        F_CHECK_COMMAND_RECORD = 0x8000,
    }

    /// <summary>The finger turns steadily, but not in the sense that counts.</summary>
    public bool TurnsWrongWay => wrongTurned > ClearlyTurned;

    /// <summary>The finger has just been lifted in the middle of a turn for which it was put down.</summary>
    public bool IsBrokenOff => s_MoveFlag == ROLL_MOVE_FLAG_JUST_RELEASE && !qzInput.IsTpDat()
        && isFresh && Math.Abs(s_CommandAllRot) > ClearlyTurned;

    Vector2 Centre => new(s_CenterX, s_CenterY);

    bool ModelIsArea => s_TouchObj is not null && s_CheckR < 1;

    /// <summary>Whether the touch lies in the ring between the dead zone and the radius.</summary>
    public static bool CheckStartTouch(TPData tpd, float CenterX, float CenterY, float CheckR, float CenterNotTouchLen)
    {
        float squared = Whole(tpd.Point - new Vector2(CenterX, CenterY)).LengthSquared();
        return tpd.m_bTouchOn && squared >= CenterNotTouchLen * CenterNotTouchLen && squared <= CheckR * CheckR;
    }

    protected override void Step()
    {
        TPData touch = qzInput.GetTpDat();
        (s_TouchX, s_TouchY) = (touch.Point.X, touch.Point.Y);
        if (IsGameOver)
        {
            s_MoveFlag = ROLL_MOVE_FLAG_NO_TOUCH;
            return;
        }

        if (Has(Control.F_CHECK_ROLL_STOP) || (s_OneCommandStopFlag && Has(Control.F_CHECK_ROLL_COMMAND)))
        {
            return;
        }

        s_Flag &= ~Control.F_CHECK_ROLL_COMMAND;
        if (Has(Control.F_ROLL_CHECK_TOUCH) || TryStart())
        {
            FollowStroke(qzInput.GetTpDat());
        }
    }

    bool Has(Control flag) => (s_Flag & flag) != 0;

    bool TryStart()
    {
        s_MoveFlag = ROLL_MOVE_FLAG_NO_TOUCH;
        s_Flag &= ~Control.F_CHECK_ROLL_MOVE_START;

        TPData touch = ModelIsArea
            ? qzInput.GetTouchFinger_First(s_TouchObj, s_pCamera, false)
            : qzInput.GetTouchFinger_Roll_First((int)s_CenterX, (int)s_CenterY, s_CheckR, CENTER_NOT_TOUCH_LEN, false);
        if (!qzInput.IsTpDat_Data(touch))
        {
            s_PreR = 0;
            return false;
        }

        s_TouchAngle = AngleOf(Whole(touch.Point - Centre));
        if (s_CheckStartAngle >= 0 && !qzTouchCheck.qzCheckAngle(s_TouchAngle, s_CheckStartAngle, s_CheckStartAngleDiv))
        {
            s_LastInLengthPoint = new Vector3(s_TouchX, s_TouchY, 0);
            return false;
        }

        s_PreR = s_TouchAngle;
        s_PreTouchPoint = new Vector3(touch.Point, 0);
        BeginCourse(touch.Point);
        s_CommandAllRot = Has(Control.F_CHECK_COMMAND_RECORD) ? s_CommandAllRot : 0;
        s_Flag |= Control.F_ROLL_CHECK_TOUCH;
        Guide(INST_OUT_HALF);
        GripSound.Play();
        qzInput.SetTouchSelect(touch);
        isFresh = qzInput.IsTpDatJust();
        return true;
    }

    void FollowStroke(TPData touch)
    {
        s_Flag |= Control.F_CHECK_ROLL_MOVE_START;
        Vector2 arm = Whole(touch.Point - Centre);
        if (!touch.m_bTouchOn || arm.LengthSquared() < CENTER_NOT_TOUCH_LEN * CENTER_NOT_TOUCH_LEN || HasLeftArea(arm))
        {
            JustTouchReleaseFunc();
            return;
        }

        s_MoveFlag = s_MoveFlag == ROLL_MOVE_FLAG_NO_TOUCH ? ROLL_MOVE_FLAG_JUST_TOUCH : ROLL_MOVE_FLAG_TOUCH_MOVE;
        var point = new Vector3(touch.Point, 0);
        float angle = AngleOf(arm);
        s_Muki = SenseOfTurn(point);
        float turned = Maths.DeltaAngle(s_PreR, angle);
        bool counts = s_LockAngle == ROLL_CHECK_MUKI_STOP || s_LockAngle == s_Muki;
        if (counts)
        {
            s_CommandAllRot += turned;
        }

        wrongTurned = Math.Clamp(wrongTurned + Math.Abs(turned) * (counts ? -1 : 1), 0, 2 * ClearlyTurned);

        s_PreR = angle;
        s_PreTouchPoint = s_LastInLengthPoint = point;
        bool hasCircled = HasCircledBeside(touch.Point);
        if (CourseSense == s_LockAngle)
        {
            // Seen from the centre, half of a circle beside it goes the wrong way.
            wrongTurned = 0;
        }

        if (hasCircled || Math.Abs(s_CommandAllRot) >= s_CheckMoveAngle)
        {
            CompleteTurn();
        }
    }

    bool HasLeftArea(Vector2 arm) =>
        s_TouchAfterLengthCheck
        && (ModelIsArea
            ? !qzCommon.chkTPcell_Camera_Multi(s_TouchObj, s_pCamera, s_MultiNo)
            : arm.LengthSquared() > s_CheckR * s_CheckR);

    ROLL_CHECK_MUKI_ SenseOfTurn(Vector3 point) =>
        qzMath.qzMath_IsRotateVec(new Vector3(Centre, 0), s_PreTouchPoint, point, eMATH_PLANE_DEF.eMATH_PLANE_XY) switch
        {
            eMATH_VEC_DEF.eMATH_VEC_PLUS => ROLL_CHECK_MUKI_R,
            eMATH_VEC_DEF.eMATH_VEC_MINUS => ROLL_CHECK_MUKI_L,
            _ => ROLL_CHECK_MUKI_STOP,
        };

    void CompleteTurn()
    {
        s_MoveFlag = ROLL_MOVE_FLAG_COMMAND;
        s_Flag |= Control.F_CHECK_ROLL_COMMAND;
        (s_CommandAllRot, courseTurned) = (0, 0);
        StayPale();
        if (!s_YajiAutoOutStopFlag && !Has(Control.F_CHECK_ROLL_ONE_COMMAND_END))
        {
            s_Flag |= Control.F_CHECK_ROLL_ONE_COMMAND_END;
            Guide(INST_OUT);
        }
    }

    void JustTouchReleaseFunc()
    {
        s_PreR = 0;
        s_Muki = ROLL_CHECK_MUKI_STOP;
        if (s_MoveFlag != ROLL_MOVE_FLAG_NO_TOUCH)
        {
            s_MoveFlag = ROLL_MOVE_FLAG_JUST_RELEASE;
        }

        s_Flag &= ~(Control.F_ROLL_CHECK_TOUCH | Control.F_CHECK_ROLL_ONE_COMMAND_END);
        Guide(INST_IN_WAIT);
    }
}
