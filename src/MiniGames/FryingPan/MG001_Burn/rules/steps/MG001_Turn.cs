using static Kelu.MiniGames.MG001._eMG001_PAN_HIT_DEF;
using static Kelu.MiniGames.MG001._MG001_TURN_PROC_DEF;
using Play = Kelu.MiniGames.MG001._MG001_TURN_PLAY_PROC_DEF;

namespace Kelu.MiniGames.MG001;

enum _MG001_TURN_PROC_DEF { _CAMERA_MOVE_INIT, _CAMERA_MOVE, _APP_METER, _PLAY, _SUCCESS, _END, _TIME_OVER, _MAX }

/// <summary>
/// Flipping the patty: a drag upwards tips the lifted pan, and a flick downwards snaps it level, which throws the patty.
/// It must come down on its other face.
/// </summary>
sealed partial class MG001_Turn : MG001_Step
{
    const float c_fMoveCameraDistance = 150;
    const float c_fPanMoveFrame = qzSysDef._FPS_FIXED * 0.5f, LevellingFrames = 60;
    const float c_fChkRotate = 270;

    static readonly Vector3 c_vec3PanMovePosition = new(0, 6, 10);

    _MG001_TURN_PROC_DEF m_eProc;
    MG001_Humburg m_cmpHumburg = null!;
    MG001_PanCollision m_cmpPanCollision = null!;
    SceneObject m_objPan = null!, m_objMainParent = null!, m_objSpdChecker = null!;
    qzTouchCheck_SpdLine m_clsInputLine = null!;
    task_ModelCircleJump? m_clsMove;

    /// <summary>The face that fries at first, and the one that must land.</summary>
    _eMG001_PAN_HIT_DEF m_eStartHit, m_eClearHit;

    /// <summary>With the extra rule it is enough that the patty has been the right way up at some moment.</summary>
    bool m_bIsModeEx, m_bIsModeExClear;

    bool m_bPause;

    /// <summary>It goes on while the patty only hops, as it does again and again if somebody just shakes the pan.</summary>
    public override Tip? Advice =>
        m_eProc != _PLAY || m_eGameProc == Play._RETURN || (!IsTilting && _toss.HalfTurns > 0) ? null
        : IsTilting && Tilt <= c_fPanRotateXLimit_InstLine ? Tip.Flick
        : Tip.Tilt;

    /// <summary>The pan follows the finger.</summary>
    bool IsTilting => m_eProc == _PLAY && m_eGameProc == Play._TILT;

    bool IsOnPan => m_cmpPanCollision.GetHit() != _NONE;

    public void Initialize(
        SceneObject in_objMeat, SceneObject in_objPan, SceneObject in_objCamera, SceneObject in_resPtGood, float in_fTime,
        bool isModeEx)
    {
        Initialize(in_objCamera, in_resPtGood, in_fTime);
        m_cmpHumburg = MG001_Humburg.GetComponentSub(in_objMeat)!;
        m_cmpPanCollision = MG001_PanCollision.GetComponentSub(in_objPan)!;
        (m_objPan, m_bIsModeEx) = (in_objPan, isModeEx);
    }

    public void SetObjMainParent(SceneObject parent) => m_objMainParent = parent;

    public void SetObjSpdChecker(SceneObject checker) => m_objSpdChecker = checker;

    /// <summary>A paused flip takes no more touches, and can no longer be won.</summary>
    public void SetPause(bool pause) => m_bPause = pause;

    public override bool IsEnd() => m_eProc == _END;

    public override bool IsTimeOver() => m_eProc == _TIME_OVER;

    public override void Release()
    {
        base.Release();
        if (m_clsInputLine != null) m_clsInputLine.qzReleaseLineCommandTask();
    }

    protected override void OnUpdate()
    {
        FollowDrag();
        m_eProc = m_eProc switch
        {
            _CAMERA_MOVE_INIT when IsOnPan => LiftPan(),
            _CAMERA_MOVE when HasCameraArrived() && HasPanArrived() => ShowTimer(),
            _APP_METER when m_cmpTimer.fadeEndCheck() => Begin(),
            _PLAY => RunPlay(),
            _SUCCESS when IsPraiseOver() && HasPanArrived() => _END,
            _ => m_eProc,
        };
    }

    protected override void OnFixedStep()
    {
        if (m_eProc < _PLAY) m_cmpHumburg.HoldStill();
        else if (m_eProc == _PLAY && !m_bPause) RunFixedPlay();
    }

    _MG001_TURN_PROC_DEF LiftPan()
    {
        m_eStartHit = m_cmpPanCollision.GetHit();
        m_eClearHit = m_eStartHit == _MEAT_BACK ? _MEAT_SURFACE : _MEAT_BACK;
        m_cmpHumburg.AddBurnLv(in_bIsUp: m_eStartHit == _MEAT_SURFACE);
        m_cmpHumburg.UseShakeCollider(false);
        MoveCamera(c_fMoveCameraDistance, m_vec3DefCameraPosition);
        MovePan(c_fPanMoveFrame);
        return _CAMERA_MOVE;
    }

    _MG001_TURN_PROC_DEF ShowTimer()
    {
        StartTimer();
        return _APP_METER;
    }

    _MG001_TURN_PROC_DEF Begin()
    {
        m_clsInputLine = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(m_objSpdChecker, c_fChkRotate, false);
        m_clsInputLine.SetStartSpdCheck();
        m_eGameProc = OpenInput();
        return _PLAY;
    }

    _MG001_TURN_PROC_DEF RunPlay()
    {
        m_eGameProc = m_eGameProc switch
        {
            Play._TILT when !m_bPause => m_cmpTimer.endCheck() ? Play._TIME_OVER : WatchForFlick(),
            Play._WAIT => WatchFlight(),
            _ => m_eGameProc,
        };
        if (m_eGameProc != Play._END) return m_eGameProc == Play._TIME_OVER ? _TIME_OVER : _PLAY;

        Praise();
        LevelPan(LevellingFrames);
        return _SUCCESS;
    }

    task_ModelCircleJump MovePan(float frames)
    {
        // The move back from the step before may still be running.
        m_objPan.Get<task_ModelCircleJump>()?.Release();
        m_clsMove = task_ModelCircleJump.Entry(m_objPan, m_objMainParent, c_vec3PanMovePosition, 0, frames, Upwards, false);
        return m_clsMove;
    }

    void LevelPan(float frames)
    {
        MovePan(frames).SetRotateLoop(Vector3.UnitX * Tilt, Vector3.Zero);
        Tilt = 0;
    }

    bool HasPanArrived()
    {
        if (m_clsMove == null) return true;
        if (!m_clsMove.Finish()) return false;
        m_clsMove = null;
        return true;
    }
}
