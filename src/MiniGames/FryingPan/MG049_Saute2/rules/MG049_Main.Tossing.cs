using static Kelu.MiniGames.MG049.MG049_Main.Proc;

namespace Kelu.MiniGames.MG049;

// A series of tosses: each flick must come soon after the food has landed.
sealed partial class MG049_Main
{
    const int c_iAddSauteCount_Jump = 10;
    const float c_fFrm_ModeChange = 1 * qzSysDef._FPS_UPDATE, c_fFrm_ModeChangeReturn = 0.2f * qzSysDef._FPS_UPDATE;
    const float c_fJumpInputLimitFirst = 2 * qzSysDef._FPS_UPDATE, c_fJumpInputLimit = 0.4f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_JumpCallBack = 0.6f * qzSysDef._FPS_UPDATE, PraiseFrames = 0.5f * qzSysDef._FPS_UPDATE;
    const float c_fRot_InputLine = 90;
    const float c_fTimingPitch = 2;
    const SE c_seTiming = SE.KELU4_MGCOM_TOBU;

    /// <summary>Tosses in this series, and how many were followed by another in time.</summary>
    int m_iJumpCount, m_iContinousJumpCount;

    float m_fJumpInputLimitCounter;

    /// <summary>A flick waits for the last shake to end.</summary>
    bool _isFlicked;

    /// <summary>The food comes down from a toss, and is to be tossed again.</summary>
    bool _isLanding;

    Vector3 m_vec3TempPosition;
    qzMoveCamera m_cmpMoveCamera = null!;
    task_PanShake_Strong m_cmpShakeStrong = null!;

    static Camera MainCamera => qzModel_CameraMain.Get_clsCamera()!;

    void MoveCamera(MOVE_CAMERA_PARA view, float frames) => m_cmpMoveCamera = qzMoveCamera.Entry(MainCamera, view, frames)!;

    bool HasCameraArrived() => m_cmpMoveCamera.Finish();

    Proc AwaitFirstFlick()
    {
        m_iJumpCount = 0;
        return OpenFlickWindow();
    }

    Proc OpenFlickWindow()
    {
        ListenForFlick();
        m_cmpLinkedYajiTmg00.AnimFrame(0, stopF: false);
        SoundManager.playSE(c_seTiming, pitch: c_fTimingPitch);
        m_fJumpInputLimitCounter = 0;
        return Jump_WaitInput;
    }

    void ListenForFlick() => m_cmpInput_Line ??=
        qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, m_objTool, c_fRot_InputLine, true);

    Proc AwaitFlick()
    {
        _isFlicked |= IsSwiped();
        if (_isFlicked) return HasWeakShakeEnded() ? Toss() : Jump_WaitInput;

        float limit = m_iContinousJumpCount == 0 ? c_fJumpInputLimitFirst : c_fJumpInputLimit;
        if (!FrameCounter.Reaches(ref m_fJumpInputLimitCounter, limit)) return Jump_WaitInput;

        MoveCamera(_dish.NormalView, c_fFrm_ModeChangeReturn);
        ReleaseSwipe();
        Caption.Say(Tip.Missed);
        return Jump_Failure;
    }

    Proc Toss()
    {
        _isFlicked = _isLanding = false;
        ReleaseSwipe();
        m_iSauteCount += c_iAddSauteCount_Jump;
        m_vec3TempPosition = m_cmpIngred.Object.Position;
        m_cmpShakeStrong = task_PanShake_Strong.Entry(Object, m_objTool);
        task_Func.Entry_Frame(Object, c_fFrm_JumpCallBack, _ => m_cmpIngred.SetProcJump(), null);
        m_cmpLinkedYajiTmg01.AnimFrame(0, stopF: false);
        task_Func.Entry_Frame(Object, PraiseFrames, _ => m_cmpLinkedYajiTmg01.Change(INST_CHANGE_COMMAND.INST_OUT), null);
        if (m_iJumpCount++ > 0) Praise();
        return Jump_Success;
    }

    void Praise() => eff_PT_ox.SpreadHearts(m_resEffestGood, m_cmpIngred.Object);

    Proc FollowToss()
    {
        FollowFood();
        _isLanding |= m_cmpIngred.IsAboutToLand;
        if (_isLanding && m_iSauteCount < c_iSauteMax) ListenForFlick();
        if (!m_cmpIngred.IsWait) return Jump_Success;

        if (m_cmpShakeStrong.IsRetEnd()) m_cmpShakeStrong.SetProcCatch();
        if (!m_cmpShakeStrong.IsEnd()) return Jump_Success;

        m_cmpShakeStrong.Release();
        if (m_iSauteCount >= c_iSauteMax) return Finish();

        m_fNoInputTime = 0;
        m_iContinousJumpCount++;
        return OpenFlickWindow();
    }

    /// <summary>The camera rises with the food, and looks down on it.</summary>
    void FollowFood()
    {
        const float TurnAtTop = -50, ApproachAtTop = 2, Top = 30;
        var way = m_cmpIngred.Object.Position - m_vec3TempPosition;
        var view = _dish.JumpView;
        qzModel_Camera.SetCamera_Transform(MainCamera, view.m_Vec3Pos + way + new Vector3(0, 0, ApproachAtTop * way.Y / Top),
            view.m_Vec3Rot + new Vector3(TurnAtTop * way.Y / Top, 0, 0), view.m_fDistance);
    }

    Proc ShakeAgain()
    {
        m_iContinousCount = m_iContinousJumpCount = 0;
        return Normal_Wait;
    }
}
