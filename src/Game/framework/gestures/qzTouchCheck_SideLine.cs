using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.SIDE_LINE_MOVE_FLAG_;
using static Kelu.Game.TouchGeometry;

namespace Kelu.Game;

/// <summary>The state of a sawing stroke, with the names and values of <see cref="LINE_MOVE_FLAG_"/>.</summary>
public enum SIDE_LINE_MOVE_FLAG_
{
    LINE_MOVE_FLAG_NO_TOUCH,
    LINE_MOVE_FLAG_JUST_TOUCH,
    LINE_MOVE_FLAG_TOUCH_MOVE,
    LINE_MOVE_FLAG_JUST_RELEASE,
    LINE_MOVE_FLAG_COMMAND,
}

/// <summary>Recognises one stroke through a point, either way along a line: the finger must reach both sides of it.</summary>
public sealed class qzTouchCheck_SideLine : GuidedRecogniser
{
    /// <summary>How long a part of the line must be to count.</summary>
    const float ShortestPart = 60;

    public int s_x;
    public int s_y;

    /// <summary>The direction of the line, in degrees. It points into side A.</summary>
    public float s_r;

    /// <summary>The half-width of the band.</summary>
    public int s_CheckWid;

    /// <summary>The radius of the circle that belongs to neither side.</summary>
    public int s_CheckDis;

    public SIDE_LINE_MOVE_FLAG_ s_MoveFlag;

    /// <summary>
    /// A stroke along a part of the line counts, too, as soon as it ends: not everybody cuts through its middle.
    /// </summary>
    public bool CountsParts;

    Side firstSide;
    Vector2 strokeStart;
    Vector2 strokeEnd;
    bool stopped;
    bool waitsForLift;

    enum Side
    {
        None,
        A,
        B,
    }

    public static qzTouchCheck_SideLine qzSetCheckSideLineCommandTask(
        SceneObject in_gobjGameObj, float x, float y, float r, bool StartJustTouchFlag) =>
        qzSetCheckSideLineCommandTask(
            in_gobjGameObj, x, y, r, qzTouchCheck.KELU_LINE_DIST / 4, qzTouchCheck.CHECK_LINE_COMMAND_WID_DEF,
            StartJustTouchFlag);

    /// <summary>A finger that is already down starts a stroke too, whatever <paramref name="StartJustTouchFlag"/> says.</summary>
    public static qzTouchCheck_SideLine qzSetCheckSideLineCommandTask(
        SceneObject in_gobjGameObj, float x, float y, float r, float CheckDis, float CheckWid, bool StartJustTouchFlag)
    {
        var task = in_gobjGameObj.Add<qzTouchCheck_SideLine>();
        task.s_x = (int)x;
        task.s_y = (int)y;
        task.s_r = r;
        task.s_CheckDis = (int)CheckDis;
        task.s_CheckWid = (int)CheckWid;
        return task;
    }

    public SIDE_LINE_MOVE_FLAG_ qzCheckSideLineCommand() => IsGameOver ? LINE_MOVE_FLAG_NO_TOUCH : s_MoveFlag;

    /// <summary>1 when the finished stroke began on side A, 0 when on side B; -1 while there is none.</summary>
    public int qzCheckSideLineCommandAngle() => s_MoveFlag != LINE_MOVE_FLAG_COMMAND ? -1 : firstSide == Side.A ? 1 : 0;

    public void qzCheckSideLineCommandTaskFirst() => OnUpdate();

    public void qzSetSideLineCommandTouchOneRelease() => waitsForLift = true;

    public void qzCheckSideLineStop() => StartOver(stop: true, INST_OUT);

    public void qzCheckSideLineRestart() => StartOver(stop: false, INST_IN_WAIT);

    public void qzPassSideLineCommandYaji(MG_Line YajiTask) => qzPassLineCommandYaji(YajiTask);

    public void qzSetSideLineCommandYaji(MG_LINE_PAT_NO YajiKindNo, MG_Line YajiTask)
    {
        s_YajiTask = YajiTask;
        qzTouchCheck.SetCommandYaji(SceneCameras.Main, YajiKindNo, YajiTask, s_x, s_y, QuarterTurn + (FullTurn - s_r));
    }

    public void qzReleaseSideLineCommandTask() => ReleaseWithArrow();

    protected override void Step()
    {
        if (s_MoveFlag == LINE_MOVE_FLAG_COMMAND || stopped)
        {
            return;
        }

        TPData touch = qzInput.GetTpDat();
        if (IsGameOver)
        {
            s_MoveFlag = LINE_MOVE_FLAG_NO_TOUCH;
        }
        else if (waitsForLift)
        {
            waitsForLift = touch.m_bTouchOn;
        }
        else if (IsInBand())
        {
            // The band test may just have selected another finger than the first.
            FollowStroke(qzInput.GetTpDat().Point);
        }
        else
        {
            LoseStroke();
        }
    }

    void StartOver(bool stop, INST_CHANGE_COMMAND command)
    {
        s_MoveFlag = LINE_MOVE_FLAG_NO_TOUCH;
        stopped = stop;
        waitsForLift = false;
        firstSide = Side.None;
        Guide(command);
    }

    bool IsInBand() =>
        qzTouchCheck.qzCheckTouchAngle(s_x, s_y, s_r, s_CheckWid)
        || qzTouchCheck.qzCheckTouchAngle(s_x, s_y, qzMath.qzMath_RoundDeg(s_r + HalfTurn), s_CheckWid);

    void FollowStroke(Vector2 point)
    {
        bool begins = s_MoveFlag is LINE_MOVE_FLAG_NO_TOUCH or LINE_MOVE_FLAG_JUST_RELEASE;
        s_MoveFlag = begins ? LINE_MOVE_FLAG_JUST_TOUCH : LINE_MOVE_FLAG_TOUCH_MOVE;
        strokeEnd = point;
        if (begins)
        {
            strokeStart = point;
            GripSound.Play();
        }

        if (qzTouchCheck.qzCheckTpPoint(s_x, s_y, s_CheckDis))
        {
            if (firstSide != Side.None)
            {
                Guide(INST_OUT_HALF);
            }

            return;
        }

        Side side = SideOf(point - new Vector2(s_x, s_y));
        if (firstSide == Side.None)
        {
            firstSide = side;
        }
        else if (side != Side.None && side != firstSide)
        {
            s_MoveFlag = LINE_MOVE_FLAG_COMMAND;
            Guide(INST_OUT);
        }
    }

    Side SideOf(Vector2 offset)
    {
        float angle = AngleOf(Whole(offset));
        bool beside = qzTouchCheck.qzCheckAngle(angle, s_r + QuarterTurn, QuarterTurn / 2)
            || qzTouchCheck.qzCheckAngle(angle, s_r - QuarterTurn, QuarterTurn / 2);
        return beside ? Side.None : qzTouchCheck.qzCheckAngle(angle, s_r, QuarterTurn) ? Side.A : Side.B;
    }

    void LoseStroke()
    {
        firstSide = Side.None;
        if (s_MoveFlag is LINE_MOVE_FLAG_NO_TOUCH or LINE_MOVE_FLAG_JUST_RELEASE)
        {
            s_MoveFlag = LINE_MOVE_FLAG_NO_TOUCH;
        }
        else if (CountsParts && IsPart())
        {
            s_MoveFlag = LINE_MOVE_FLAG_COMMAND;
            Guide(INST_OUT);
        }
        else
        {
            s_MoveFlag = LINE_MOVE_FLAG_JUST_RELEASE;
            Guide(INST_IN_WAIT);
        }
    }

    bool IsPart() =>
        MathF.Abs(Vector2.Dot(strokeEnd - strokeStart, Direction(s_r))) >= ShortestPart;
}
