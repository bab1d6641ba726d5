using static Kelu.Game.TouchGeometry;

namespace Kelu.Game;

// A finger that is already down starts a stroke too, whatever FirstJustTouchCheck says.
public sealed partial class qzTouchCheck_Roll
{
    const float AnyStartAngle = -1;
    const float StartWindow = 30;
    const float WholeModel = -1;

    /// <summary>Stirring around a point of the screen.</summary>
    public static qzTouchCheck_Roll SetTask(
        SceneObject in_AddGameObj, float x, float y, float CheckR, bool FirstJustTouchCheck) =>
        SetTask(in_AddGameObj, x, y, CheckR, AnyStartAngle, StartWindow, FirstJustTouchCheck, false);

    public static qzTouchCheck_Roll SetTask(
        SceneObject in_AddGameObj, float x, float y, float CheckR, float CheckStartAngle, float CheckStartAngleDiv,
        bool FirstJustTouchCheck, bool TouchAfterLengthCheck) =>
        SetTask_Base(
            in_AddGameObj, null, x, y, CheckR, CheckStartAngle, CheckStartAngleDiv, FirstJustTouchCheck, TouchAfterLengthCheck);

    /// <summary>Stirring around the place where a model stands now, starting on the model.</summary>
    public static qzTouchCheck_Roll SetTask_Model(SceneObject in_AddGameObj, SceneObject in_TouchObj, bool FirstJustTouchCheck) =>
        SetTask_Model(in_AddGameObj, in_TouchObj, WholeModel, FirstJustTouchCheck);

    public static qzTouchCheck_Roll SetTask_Model(
        SceneObject in_AddGameObj, SceneObject in_TouchObj, float CheckR, bool FirstJustTouchCheck) =>
        SetTask_Model(in_AddGameObj, in_TouchObj, CheckR, AnyStartAngle, StartWindow, FirstJustTouchCheck, false);

    public static qzTouchCheck_Roll SetTask_Model(
        SceneObject in_AddGameObj, SceneObject in_TouchObj, float CheckR, float CheckStartAngle, float CheckStartAngleDiv,
        bool FirstJustTouchCheck, bool TouchAfterLengthCheck) =>
        SetTask_Base(
            in_AddGameObj, in_TouchObj, 0, 0, CheckR, CheckStartAngle, CheckStartAngleDiv, FirstJustTouchCheck,
            TouchAfterLengthCheck);

    public static qzTouchCheck_Roll SetTask_Base(
        SceneObject in_AddGameObj, SceneObject? in_TouchObj, float x, float y, float CheckR, float CheckStartAngle,
        float CheckStartAngleDiv, bool FirstJustTouchCheck, bool TouchAfterLengthCheck)
    {
        Vector3 centre = in_TouchObj == null ? new Vector3(x, y, 0) : qzModel_Matrix.Get_ScreenTranse(in_TouchObj, true);
        var task = in_AddGameObj.Add<qzTouchCheck_Roll>();
        task.s_pCamera = SceneCameras.Main;
        task.s_TouchObj = in_TouchObj;
        task.s_CenterX = centre.X;
        task.s_CenterY = centre.Y;
        task.s_CheckR = (int)CheckR;
        task.s_CheckStartAngle = CheckStartAngle;
        task.s_CheckStartAngleDiv = CheckStartAngleDiv;
        task.s_TouchAfterLengthCheck = TouchAfterLengthCheck;
        return task;
    }

    public void qzSetRollCheckStartAngle(float CheckStartAngle) => s_CheckStartAngle = CheckStartAngle;

    public void qzSetRollCheckMoveAngle(float in_CheckMoveAngle) => s_CheckMoveAngle = Math.Min(in_CheckMoveAngle, FullTurn - 1);

    /// <summary>Keeps the turn from one stroke to the next.</summary>
    public void qzSetRollCommandRecordFlag(bool Records_Flag) =>
        s_Flag = Records_Flag ? s_Flag | Control.F_CHECK_COMMAND_RECORD : s_Flag & ~Control.F_CHECK_COMMAND_RECORD;

    public void qzSetRollCommands_LockAngle(ROLL_CHECK_MUKI_ Angle) => s_LockAngle = Angle;

    /// <summary>Ends a stroke that leaves the area in which it began.</summary>
    public void SetTouchAfterLengthCheckFlag(bool TouchAfterLengthCheck) => s_TouchAfterLengthCheck = TouchAfterLengthCheck;

    /// <summary>Stays in COMMAND until a restart.</summary>
    public void SetOneCommandStopFlag(bool in_OneCommandStopFlag) => s_OneCommandStopFlag = in_OneCommandStopFlag;

    /// <summary>Leaves the arrow shown at a command.</summary>
    public void SetYajiAutoOutStopFlag(bool in_YajiAutoOutStopFlag) => s_YajiAutoOutStopFlag = in_YajiAutoOutStopFlag;

    public void qzStopRollCommandTask() => s_Flag |= Control.F_CHECK_ROLL_STOP;

    public void qzRestartRollCommandTask() => s_Flag &= Control.F_CHECK_COMMAND_RECORD;

    public void qzReleaseRollCommandTask() => ReleaseWithArrow();

    /// <summary>Links an arrow, places it at the centre and shows it.</summary>
    public void qzSetRollCommandYaji(MG_Line YajiTask) => qzSetRollCommandYaji(YajiTask.GetPatternNo(), YajiTask);

    public void qzSetRollCommandYaji(MG_LINE_PAT_NO YajiKindNo, MG_Line YajiTask)
    {
        qzTouchCheck.SetCommandYaji(s_pCamera, YajiKindNo, YajiTask, s_CenterX, s_CenterY, 0);
        YajiTask.EntryMultiNo(s_MultiNo);
        qzPassLineCommandYaji(YajiTask);
    }

    public void qzSetRollCommandYaji_Object(SceneObject in_YajiPrefab) => qzSetRollCommandYaji_Object(Object, in_YajiPrefab);

    public void qzSetRollCommandYaji_Object(SceneObject? in_YajiParentObj, SceneObject in_YajiPrefab) =>
        qzSetRollCommandYaji(CreateArrow(in_YajiParentObj, in_YajiPrefab));

    public ROLL_MOVE_FLAG_ qz_CheckRollCommandStatus() => s_MoveFlag;

    public bool qz_CheckRollCommand(ROLL_CHECK_MUKI_ CheckMuki = ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_STOP) =>
        s_MoveFlag == ROLL_MOVE_FLAG_.ROLL_MOVE_FLAG_COMMAND
        && (CheckMuki == ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_STOP || CheckMuki == s_Muki);

    public bool qz_CheckRollCommandTouch() => Has(Control.F_ROLL_CHECK_TOUCH);

    public bool qz_CheckRollCommandStart() => Has(Control.F_CHECK_ROLL_MOVE_START);

    public ROLL_CHECK_MUKI_ qz_CheckRollAngle() => s_Muki;

    public float GetCommandAllRot() => s_CommandAllRot;

    /// <summary>An angle for a picture: type 0 follows the turn since the last command, type 1 the finger.</summary>
    public float qzGetRollCommandPicAngle(int AngleType) => PictureAngle(AngleType, s_PreTouchPoint);

    public float qzGetRollCommandPicAngle_LengthCheck(int AngleType) => PictureAngle(AngleType, s_LastInLengthPoint);

    /// <summary>Has no effect; the centre is in <see cref="s_CenterX"/> and <see cref="s_CenterY"/>.</summary>
    public void qzGetRollCommandTaskCenter(float ret_x, float ret_y)
    {
    }

    float PictureAngle(int type, Vector3 finger) => type switch
    {
        0 => FullTurn - qzMath.qzMath_RoundDeg(s_CommandAllRot),
        1 => AngleOf(finger.XY - Centre),
        _ => 0,
    };
}
