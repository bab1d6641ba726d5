using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.ROLL_CHECK_MUKI_;
using static Kelu.MiniGames.MG012.eSET_ANIM_012;

namespace Kelu.MiniGames.MG012;

// The recogniser and the arrow ("yaji") of the gesture that is asked for.
sealed partial class MG012_Knead
{
    const float YAJI_SIZE = 1.5f, HalfArrow = 4.4f;
    const float CircleRadius = 250, CircleDegrees = 270, AnyStartAngle = -1;

    MG_Line m_scrMGLine = null!, m_scrMGLineAnim = null!, m_scrMGRoll = null!;
    task_LineMove? m_scrLineMove;
    qzTouchCheck_Line? m_scrTouchLine;
    qzTouchCheck_Roll? m_scrTouchRoll;

    public eSET_ANIM_012 m_eInput { get; private set; }

    /// <summary>Any swipe, or the circle if it will fill the meter.</summary>
    void Init_Input() => m_eInput = m_iMeterCount + METER_SPD >= METER_MAX ? ROLL_R : LEFT + qzRand.qzGetRand(UP - NONE);

    task_LineMove Set_InputCommand()
    {
        var arrow = m_eInput.IsCircle ? SetUpCircle() : SetUpSwipe();
        m_scrLineMove = task_LineMove.Entry(arrow, m_eInput.ArrowMove, eLINE_MOVE_MODE.NORMAL);
        m_scrLineMove.Set_MoveIn();
        arrow.Change(_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK) ? INST_OUT : INST_IN);
        if (m_eInput.IsCircle) arrow.reverseLine(m_eInput == ROLL_L);
        return m_scrLineMove;
    }

    MG_Line SetUpSwipe()
    {
        LayArrowsAcrossDough();
        m_scrTouchLine = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, LOCATER_LINE, m_eInput.Direction, true);
        m_scrTouchLine.qzSetLineCommandTouchOneRelease();
        m_scrTouchLine.qzSetLineCommandTask_Camera(MAIN_CAMERA);
        m_scrTouchLine.qzSetLineCommandYaji(m_scrMGLine);
        m_scrTouchLine.qzCheckLineStop();
        m_scrMGLine.CellLineScale_Per(YAJI_SIZE, YAJI_SIZE, YAJI_SIZE);
        return m_scrMGLine;
    }

    MG_Line SetUpCircle()
    {
        var centre = MAIN_CAMERA!.WorldToScreen(LOCATER_LINE.Position);
        m_scrTouchRoll = qzTouchCheck_Roll.SetTask(
            Object, centre.X, centre.Y, CircleRadius, AnyStartAngle, qzSysDef.QZ_ROT_ONE, true, false);
        m_scrTouchRoll.qzSetRollCheckMoveAngle(CircleDegrees);
        m_scrTouchRoll.qzSetRollCommands_LockAngle(m_eInput == ROLL_L ? ROLL_CHECK_MUKI_L : ROLL_CHECK_MUKI_R);
        m_scrTouchRoll.qzSetRollCommandYaji(m_scrMGRoll);
        m_scrTouchRoll.qzStopRollCommandTask();
        return m_scrMGRoll;
    }

    KneadStep SetCommandStart()
    {
        _hasTouched = false;
        m_scrTouchLine?.qzCheckLineRestart();
        m_scrTouchRoll?.qzRestartRollCommandTask();
        return KneadStep.Await;
    }

    bool Get_Input() => m_eInput switch
    {
        ROLL_L or ROLL_R => m_scrTouchRoll!.qz_CheckRollCommand(),
        _ => m_scrTouchLine!.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND,
    };

    void Set_InputOut()
    {
        m_scrTouchLine?.qzReleaseLineCommandTask();
        m_scrTouchRoll?.qzReleaseRollCommandTask();
        (m_scrTouchLine, m_scrTouchRoll) = (null, null);
        ReleaseArrowMove();
    }

    void Set_InputNext()
    {
        m_scrMGLine.Change(INST_OUT);
        m_scrMGRoll.Change(INST_OUT);
    }

    /// <summary>A pale arrow slips away in the direction that comes next.</summary>
    void HintAtNextSwipe()
    {
        LayArrowsAcrossDough();
        m_scrMGLineAnim.Line360_3D(
            LOCATER_LINE.Position.WithZ(Object.Position.Z), MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S,
            new(0, 270 - m_eInput.Direction, 0), eMATH_PLANE_DEF.eMATH_PLANE_XZ);
        m_scrMGLineAnim.Change(INST_OUT_HALF);
        m_scrLineMove = task_LineMove.Entry(m_scrMGLineAnim, m_eInput.ArrowMove, eLINE_MOVE_MODE.NORMAL);
        m_scrLineMove.Set_MoveOut();
    }

    /// <summary>An arrow begins at its holder, which therefore stands half an arrow before the middle.</summary>
    void LayArrowsAcrossDough()
    {
        var back = new Vector2(HalfArrow, 0).Rotated(m_eInput.Direction);
        m_objLine.Position = LOCATER_LINE.Position + new Vector3(back.X, 0, back.Y);
    }

    void ReleaseArrowMove()
    {
        m_scrLineMove?.Release();
        m_scrLineMove = null;
    }
}
