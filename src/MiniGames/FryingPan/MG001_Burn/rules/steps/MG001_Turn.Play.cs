using Play = Kelu.MiniGames.MG001._MG001_TURN_PLAY_PROC_DEF;

namespace Kelu.MiniGames.MG001;

/// <summary>One try at the flip. "Return" is the pan's snap back, "wait" the patty's flight.</summary>
enum _MG001_TURN_PLAY_PROC_DEF { _TILT, _RETURN, _RET_WAIT, _WAIT, _END, _TIME_OVER, _MAX }

// Tilt, flick and flight.
sealed partial class MG001_Turn
{
    // Angles count from level; below 0 the handle is raised and the far rim dips.
    const float c_fPanRotateXLimit = 340 - 360, c_fPanRotateXLimit_InstLine = 348 - 360, c_fRot_InputSupport = 350 - 360;
    const float c_fPanRotLimit_Back = 15, c_fPanRotLimit_Front = 20, c_fTiltPow = 3;
    const float c_fMoveFrame = qzSysDef._FPS_FIXED * 0.2f, HelpedSnapShare = 0.3f, SnapStretch = 1.2f;
    const float c_fWaitFrame = qzSysDef._FPS_UPDATE * 0.1f, c_fTimer_AvoidStopMax = qzSysDef._FPS_UPDATE * 30;
    const float WindUpLossPerSecond = 6;

    /// <summary>Who drags up so far, in design units, means to toss, also if the pan is too slow to follow.</summary>
    const float WholeToss = 140;
    const float c_fHeightLimitMin = 20, CameraRise = 1.5f;
    const float c_fAngVelocity_HelpLimit = 0.1f;
    const SE c_sePanReturn = SE.SE_KYOTSU_TOBUOTO_HANYOU;

    static readonly Vector3 c_vec3AngVelocity_Help = Vector3.UnitX;

    Play m_eGameProc;
    eTPSPEED m_eTpSpeed;
    Toss _toss;

    /// <summary>The tilt that counts for the throw: that before the flick, whose own drag already levels the pan.</summary>
    float _windUp;

    /// <summary>Where the drag began; null without one.</summary>
    Vector3? m_vec3SavePosition;

    float m_fSettleCounter, m_fTimer_AvoidStop;

    public float Tilt { get; private set; }

    const float c_fPanRotSpdMax = 150;

    const float c_fInputRotateXLimit = 320;

    void RunFixedPlay()
    {
        m_eGameProc = m_eGameProc switch
        {
            Play._TILT => IsOnPan ? TiltPan() : LosePatty(),
            Play._RETURN => Snap(),
            Play._RET_WAIT when HasPanArrived() => Throw(),
            _ => m_eGameProc,
        };
        if (!IsOnPan) HelpSpin();
        m_bIsModeExClear |= m_bIsModeEx && m_cmpHumburg.IsCheckerUp() == (m_eClearHit == _eMG001_PAN_HIT_DEF._MEAT_BACK);
    }

    Play OpenInput()
    {
        m_cmpTimer.m_bTimerAnim = true;
        m_clsInputLine.qzCheckLineRestart();
        return Play._TILT;
    }

    // The timer stays put while the patty flies: a good landing counts even after the bell.
    void CloseInput()
    {
        m_cmpTimer.AnimationCancel();
        m_fSettleCounter = m_fTimer_AvoidStop = 0;
    }

    Play WatchForFlick()
    {
        if (Tilt >= 0)
        {
            m_clsInputLine.qzCheckLineRestart();
            return Play._TILT;
        }
        if (m_clsInputLine.qzCheckLineCommand() != SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_COMMAND) return Play._TILT;

        m_eTpSpeed = m_clsInputLine.GetCommandSpd();
        CloseInput();
        return Play._RETURN;
    }

    /// <summary>Until the pan follows, a drag begins at the finger's lowest place, so that one held up tilts it.</summary>
    void FollowDrag()
    {
        bool isOnChecker = qzCommon.chkTPcell(m_objSpdChecker);
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn) m_vec3SavePosition = null;
        else if (m_vec3SavePosition is { } start ? !IsTilting && touch.m_vec3Touch.Y < start.Y : isOnChecker)
            m_vec3SavePosition = touch.m_vec3Touch;
    }

    // The drag's length sets how fast the pan turns; it slows down towards its limits.
    Play TiltPan()
    {
        _windUp = MathF.Min(Tilt, _windUp + WindUpLossPerSecond * Time.FixedDelta);
        var touch = qzInput.GetTpDat();
        if (m_vec3SavePosition is not { } start || !touch.m_bTouchOn) return Play._TILT;

        float pulledDown = start.Y - touch.m_vec3Touch.Y;
        float rate = pulledDown >= 0
            ? pulledDown / c_fPanRotSpdMax * c_fPanRotLimit_Back
            : pulledDown / c_fInputRotateXLimit * c_fPanRotLimit_Front;
        if (pulledDown <= -WholeToss) _windUp = MathF.Min(_windUp, c_fPanRotateXLimit_InstLine);
        Tilt += (Math.Clamp(Tilt + rate, c_fPanRotateXLimit, c_fPanRotLimit_Back) - Tilt) * Time.FixedDelta * c_fTiltPow;
        m_objPan.Get<RigidBody>()!.MoveRotation(Rotations.Euler(Tilt, 0, 0));
        return Play._TILT;
    }

    Play LosePatty()
    {
        CloseInput();
        m_fSettleCounter = c_fWaitFrame;
        return Play._WAIT;
    }

    Play Snap()
    {
        float frames = c_fMoveFrame * SnapShare();
        _toss = Toss.Of(-_windUp, frames);
        _windUp = 0;
        m_cmpHumburg.HoldStill();
        LevelPan(frames * SnapStretch);
        SoundManager.playSE(c_sePanReturn);
        return Play._RET_WAIT;
    }

    // A pan that is tipped far enough makes up for a slow flick.
    float SnapShare() => m_eTpSpeed switch
    {
        eTPSPEED.MAX => 0.25f,
        eTPSPEED.FAST => 0.3f,
        _ when _windUp <= c_fRot_InputSupport => HelpedSnapShare,
        eTPSPEED.NORMAL => 0.4f,
        eTPSPEED.MIN => 0.7f,
        _ => 1,
    };

    Play Throw()
    {
        var middle = m_objMainParent.Position + c_vec3PanMovePosition - tool_frypan_00_00.BASE_POS;
        m_cmpHumburg.Flight.Begin(_toss, middle + Vector3.UnitY * PattyArt.RestHeight);
        return Play._WAIT;
    }

    Play WatchFlight()
    {
        float above = MathF.Max(m_cmpHumburg.Object.Position.Y - c_fHeightLimitMin, 0);
        var target = m_vec3DefCameraPosition + Vector3.UnitY * CameraRise * above;
        qzModel_Camera.SetCamera_Transform(m_cmpCamera, target, m_vec3DefCameraRotation, c_fMoveCameraDistance + above);

        m_fSettleCounter += qzSysDef.qzCOUNT_UP();
        if (m_bPause || m_fSettleCounter < c_fWaitFrame || m_cmpHumburg.Flight.IsUnderWay) return Play._WAIT;
        if (!IsOnPan) return FrameCounter.Reaches(ref m_fTimer_AvoidStop, c_fTimer_AvoidStopMax) ? Play._TIME_OVER : Play._WAIT;
        return m_cmpPanCollision.GetHit() == m_eClearHit || m_bIsModeExClear ? Play._END : OpenInput();
    }

    // Topples a patty that stands on its edge.
    void HelpSpin()
    {
        var body = m_cmpHumburg.Body;
        if (MathF.Abs(body.AngularVelocity.X) > c_fAngVelocity_HelpLimit) return;

        body.AngularVelocity = body.Object.Position.Z <= 0 ? c_vec3AngVelocity_Help : -c_vec3AngVelocity_Help;
    }
}
