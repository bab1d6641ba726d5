using static Kelu.Game.eCIRCLE_JUMP_DIR;
using static Kelu.MiniGames.MG230.MG230_Main.Proc;

namespace Kelu.MiniGames.MG230;

// Folding the omelette, and pushing it to the far side.
sealed partial class MG230_Main
{
    const float c_fFrm_StirEfWait = 1 * qzSysDef._FPS_UPDATE, c_fFrm_ShiftBackEfWait = 1 * qzSysDef._FPS_UPDATE;
    const float c_fFrm_RollHalfPanMove = 0.4f * qzSysDef._FPS_UPDATE, c_fFrm_PreFoldUpPanMove = 0.2f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_FoldUpPanMove = 0.4f * qzSysDef._FPS_UPDATE, c_fFrm_ShiftBackPanMove = 0.4f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_ShiftBackRollToolOut = 0.4f * qzSysDef._FPS_UPDATE, SpatulaLeavesUpwards = 50;
    const float c_fFrm_CameraFoldUp = 0.5f * qzSysDef._FPS_UPDATE;
    const float c_fRot_FoldUpInput = 270, c_fRot_ShiftBack = 90, HopOverFlames = 5;

    /// <summary>Who traces an arrow a little short has still swiped.</summary>
    const float ArrowStretch = 1.25f;

    const SE c_seSet = SE.SE_PIZZA_KIJI_NOBASU_MAWASU, c_seFoldUp = SE.SE_KYOTSU_UCHIWA_AOGU;

    static readonly MOVE_CAMERA_PARA FoldingView = new(100, new(74.04176f, 4.3f, -4), new(315, 0, 0));
    static readonly Vector3 c_vec3RollHalfPanPosition = new(0, 7.5f, 13), c_vec3RollHalfPanRotation = new(-20, 0, 0);
    static readonly Vector3 c_vec3PreFoldUpPanPosition = new(0, 2, 0);
    static readonly Vector3 c_vec3FoldUpPanPosition = new(0, 0, 10), c_vec3FoldUpPanRotation = new(360, 0, 0);
    static readonly Vector3 c_vec3ShiftBackPanPosition = new(0, 7.5f, 13), c_vec3ShiftBackPanRotation = new(-20, 0, 0);

    qzMoveCamera m_cmpMoveCamera = null!;

    void MoveCamera(MOVE_CAMERA_PARA view, float frames) => m_cmpMoveCamera = qzMoveCamera.Entry(m_objCamera, view, frames)!;

    bool HasCameraArrived() => m_cmpMoveCamera.Finish();

    void MovePan(Vector3 place, float frames, Vector3? angles = null, float hop = 0)
    {
        m_cmpMove = task_ModelCircleJump.Entry(
            m_objPan, place, hop, frames, eCIRCLE_JUMP_DIR_U_Y, in_bAutoRelease: false, in_bCheckKinematic: true);
        if (angles is { } turn) m_cmpMove.SetRotate(turn);
    }

    Proc LookCloser()
    {
        MoveCamera(FoldingView, c_fFrm_CameraFoldUp);
        return WaitRollHalfCameraMoveEnd;
    }

    Proc LiftHalf()
    {
        m_cmpIngred.SetProcRollHalf(m_objLinked_RollTool);
        SoundManager.playSE(c_seSet);
        MovePan(c_vec3RollHalfPanPosition, c_fFrm_RollHalfPanMove, c_vec3RollHalfPanRotation);
        return WaitRollHalfEnd;
    }

    Proc AskForFold()
    {
        m_cmpMove.Release();
        AskForSwipe(m_cmpIngred.Model.FoldPoint, c_fRot_FoldUpInput, ArrowStretch);
        return WaitFoldUpInput;
    }

    Proc JerkPan()
    {
        ResetScorchCounter();
        MovePan(c_vec3PreFoldUpPanPosition, c_fFrm_PreFoldUpPanMove);
        SoundManager.playSE(c_sePan, PanVolume);
        return WaitFoldUpWaitPan;
    }

    Proc FoldOver()
    {
        m_cmpMove.Release();
        m_cmpIngred.SetProcFoldUp();
        MovePan(c_vec3FoldUpPanPosition, c_fFrm_FoldUpPanMove, c_vec3FoldUpPanRotation, HopOverFlames);
        SoundManager.playSE(c_seFoldUp);
        return WaitFoldUpEnd;
    }

    Proc AskForPush()
    {
        m_cmpMove.Release();
        AskForSwipe(m_cmpIngred.Object, c_fRot_ShiftBack, ArrowStretch);
        return WaitShiftBackInput;
    }

    Proc PushBack()
    {
        m_cmpIngred.SetProcShiftBack();
        ResetScorchCounter();
        MovePan(c_vec3ShiftBackPanPosition, c_fFrm_ShiftBackPanMove, c_vec3ShiftBackPanRotation);
        SoundManager.playSE(c_seSet);
        SoundManager.playSE(c_sePan, PanVolume);
        return WaitShiftBackEnd;
    }

    Proc TakeSpatulaAway()
    {
        m_cmpMove.Release();
        Praise();
        var away = m_objLinked_RollTool.LocalPosition + new Vector3(0, SpatulaLeavesUpwards, 0);
        task_ModelCircleJump.Entry(m_objLinked_RollTool, away, 0, c_fFrm_ShiftBackRollToolOut, in_bAutoRelease: true);
        return WaitShiftBackEfEnd;
    }
}
