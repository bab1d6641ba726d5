using static Kelu.Game.qzTouchCheck;

namespace Kelu.Game;

// Directions are degrees; CheckDis is the distance to cover, and CheckWid the half-width of the band. Nothing reads
// StartJustTouchFlag: a finger that is already down starts a swipe too, unless qzSetLineCommandTouchOneRelease is called.
public abstract partial class SwipeRecogniser<TSelf>
{
    /// <summary>A swipe that starts around a point of the screen.</summary>
    public static TSelf qzSetCheckLineCommandTask(
        SceneObject in_AddCompObj, float x, float y, float r, bool StartJustTouchFlag) =>
        qzSetCheckLineCommandTask(in_AddCompObj, x, y, r, KELU_LINE_DIST, CHECK_LINE_COMMAND_WID_DEF, StartJustTouchFlag);

    public static TSelf qzSetCheckLineCommandTask(
        SceneObject in_AddCompObj, float x, float y, float r, float CheckDis, float CheckWid, bool StartJustTouchFlag) =>
        SetCommandTask_Com(in_AddCompObj, null, x, y, r, CheckDis, CheckWid, StartJustTouchFlag);

    /// <summary>A swipe that starts on a model.</summary>
    public static TSelf qzSetCheckLineCommandTask_Model(SceneObject in_TouchObj, float r, bool StartJustTouchFlag) =>
        qzSetCheckLineCommandTask_Model(in_TouchObj, in_TouchObj, r, StartJustTouchFlag);

    public static TSelf qzSetCheckLineCommandTask_Model(
        SceneObject in_TouchObj, float r, float CheckDis, float CheckWid, bool StartJustTouchFlag) =>
        qzSetCheckLineCommandTask_Model(in_TouchObj, in_TouchObj, r, CheckDis, CheckWid, StartJustTouchFlag);

    public static TSelf qzSetCheckLineCommandTask_Model(
        SceneObject in_AddCompObj, SceneObject in_TouchObj, float r, bool StartJustTouchFlag) =>
        qzSetCheckLineCommandTask_Model(
            in_AddCompObj, in_TouchObj, r, KELU_LINE_DIST, CHECK_LINE_COMMAND_WID_DEF, StartJustTouchFlag);

    public static TSelf qzSetCheckLineCommandTask_Model(
        SceneObject in_AddCompObj, SceneObject in_TouchObj, float r, float CheckDis, float CheckWid, bool StartJustTouchFlag) =>
        SetCommandTask_Com(in_AddCompObj, in_TouchObj, 0, 0, r, CheckDis, CheckWid, StartJustTouchFlag);

    /// <summary>A swipe that starts on a model and goes towards a second one.</summary>
    public static TSelf qzSetCheckLineCommandTask_ModelPosRot(
        SceneObject in_AddCompObj, SceneObject in_TouchObj, SceneObject in_AfterObj, bool StartJustTouchFlag) =>
        qzSetCheckLineCommandTask_ModelPosRot(
            in_AddCompObj, in_TouchObj, in_AfterObj, KELU_LINE_DIST, CHECK_LINE_COMMAND_WID_DEF, StartJustTouchFlag);

    public static TSelf qzSetCheckLineCommandTask_ModelPosRot(
        SceneObject in_AddCompObj, SceneObject in_TouchObj, SceneObject in_AfterObj, float CheckDis, float CheckWid,
        bool StartJustTouchFlag)
    {
        // The conversion ends on a mirrored plane; with the negated angle of the way back it gives the screen direction.
        Vector3 back = OnPlane(in_TouchObj) - OnPlane(in_AfterObj);
        float direction = -qzMath_Def.QZ_MATH_ATAN2_DEG(back.Y, back.X);
        TSelf task = SetCommandTask_Com(in_AddCompObj, in_TouchObj, 0, 0, direction, CheckDis, CheckWid, StartJustTouchFlag);
        task.s_pAfterModel = in_AfterObj;
        return task;

        static Vector3 OnPlane(SceneObject model) =>
            qzModel_Matrix.Get_ScreenTranse(SceneCameras.Main!, model.Position, qzModel_Matrix.Get_VectorBuff());
    }

    /// <summary>Links an arrow and lays it along the swipe.</summary>
    public void qzSetLineCommandYaji(MG_Line YajiTask) => qzSetLineCommandYaji(YajiTask.GetPatternNo(), YajiTask);

    public void qzSetLineCommandYaji(MG_LINE_PAT_NO YajiKindNo, MG_Line YajiTask)
    {
        // An unturned arrow points down the screen, and arrows turn clockwise.
        float turn = 3 * TouchGeometry.QuarterTurn + (TouchGeometry.FullTurn - s_r);
        s_YajiTask = YajiTask;
        if (s_pModel == null)
        {
            SetCommandYaji(s_pCamera, YajiKindNo, YajiTask, s_x, s_y, turn);
        }
        else if (s_pAfterModel != null)
        {
            SetCommandYaji_ModelRot(s_pCamera, YajiKindNo, YajiTask, s_pModel, s_pAfterModel, s_OffsetVec);
        }
        else
        {
            SetCommandYaji_Model(YajiKindNo, YajiTask, s_pModel, turn, s_OffsetVec);
        }

        YajiTask.EntryMultiNo(s_MultiNo);
    }

    /// <summary>Makes an arrow from a template and lays it along the swipe; it is released with the recogniser.</summary>
    public void qzSetLineCommandYaji_Object(SceneObject in_YajiPrefab) => qzSetLineCommandYaji_Object(Object, in_YajiPrefab);

    public void qzSetLineCommandYaji_Object(SceneObject? in_YajiParentObj, SceneObject in_YajiPrefab) =>
        qzSetLineCommandYaji(CreateArrow(in_YajiParentObj, in_YajiPrefab));

    static TSelf SetCommandTask_Com(
        SceneObject in_AddCompObj, SceneObject? in_TouchObj, float x, float y, float r, float CheckDis, float CheckWid,
        bool StartJustTouchFlag)
    {
        var task = in_AddCompObj.Add<TSelf>();
        task.s_pModel = in_TouchObj;
        task.s_pCamera = SceneCameras.Main;
        task.s_x = (int)x;
        task.s_y = (int)y;
        task.s_r = r;
        task.s_StartTouchWid = (int)CheckWid;
        task.s_CheckWid = (int)CheckWid;
        task.s_CheckDis = (int)CheckDis;
        task.s_Flag = StartJustTouchFlag ? Control.F_CHECK_LINE_TOUCH_JUST : 0;
        return task;
    }
}
