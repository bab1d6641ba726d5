/*
 * Runs the pressing step: a touch on the patty sends the turner onto it, and holding builds up
 * power that drives the turner's pose, the meter and the patty's squash. Letting go at full power
 * succeeds. Holding on leads to _PUSH_OVER, where the patty wobbles and bursts at double power
 * unless it is released. Success and a burst both finish in _END, so IsSuccess must be asked to
 * tell them apart; running out of time ends in _TIME_OVER. The meter, timer, arrow and light must
 * be handed over before the step starts.
 */
using static Kelu.MiniGames.MG001._MG001_PUSH_PROC_DEF;

namespace Kelu.MiniGames.MG001;

enum _MG001_PUSH_PROC_DEF
{
    _CAMERA_MOVE_INIT, _CAMERA_MOVE, _APP_METER, _PLAY, _PUSH_OVER, _SUCCESS, _FAILURE, _TIME_OVER, _END, _MAX,
}

/// <summary>Pressing with the turner: hold until the power is full, then let go. Held for too long, the patty bursts.</summary>
sealed class MG001_Push : MG001_Step
{
    /// <summary>
    /// The meter shows percent of the bursting power: 1000 / 100 makes 10 power a percent, so full
    /// power, 500, stands at 50.
    /// </summary>
    const float c_fMaxPower = 500, BurstPower = 2 * c_fMaxPower, PowerPerPercent = BurstPower / 100;
    /// <summary>
    /// Full power takes 1.5 seconds of holding, and draining it 0.2, as long as qzCOUNT_UP gives 1
    /// for an update at the nominal rate.
    /// </summary>
    const float c_fAddPower = c_fMaxPower / (qzSysDef._FPS_UPDATE * 1.5f);
    const float c_fDecPower = c_fMaxPower / (qzSysDef._FPS_UPDATE * 0.2f);
    const float c_fOverCntMax = qzSysDef._FPS_UPDATE * 0.5f;
    const float c_fBuruBuruTime = qzSysDef._FPS_FIXED * 0.1f, c_fBuruBuruRot = 20;
    const float c_fCameraDistance = 85, LookAbovePatty = 2;
    const float c_fPosYajiAdjust = 100;
    const float FullSquash = 0.1f;
    const SE c_seKaesu = SE.SE_KYOTSU_FRYING_PAN_KAESU;

    static readonly Vector3 c_vec3Ofs_LightEx = new(0, 100, 0);

    _MG001_PUSH_PROC_DEF m_eProc;
    MG001_Humburg m_cmpHumburg = null!;
    MG001_tool_Fryturn m_cmpFryTurn = null!;
    MG_Meter m_cmpMeter = null!;
    MG_Line m_cmpYaji_Press = null!;
    eff_PT_LightEx m_cmpLightEx = null!;
    /// <summary>
    /// Ranges from 0 to 500 in _PLAY and on to 1000 in _PUSH_OVER.
    /// </summary>
    float m_bPower;

    /// <summary>The frames for which full power has been held, and the phase of the wobble ("buru-buru") that follows.</summary>
    float m_fOverCount, m_fOverCounter;

    /// <summary>
    /// The first is set once full power is reached and stays set; the second is set only by letting
    /// go in time.
    /// </summary>
    bool m_bPreSuccess, m_bSuccess;

    public override Tip? Advice => m_eProc is not (_PLAY or _PUSH_OVER) ? null : m_bPreSuccess ? Tip.LetGo : Tip.Press;

    SceneObject m_objMeat => m_cmpHumburg.Object;

    bool m_bPushed => qzCommon.chkTPcell(m_objMeat);

    public void Initialize(
        SceneObject in_objMeat, SceneObject in_objCamera, SceneObject in_objFryturn, SceneObject in_resPtGood, float in_fTime)
    {
        Initialize(in_objCamera, in_resPtGood, in_fTime);
        m_cmpHumburg = MG001_Humburg.GetComponentSub(in_objMeat)!;
        m_cmpFryTurn = MG001_tool_Fryturn.GetComponentSub(in_objFryturn)!;
    }

    public void InitMeter(MG_Meter in_cmpMeter, keluTimer in_cmpTimer) => (m_cmpMeter, m_cmpTimer) = (in_cmpMeter, in_cmpTimer);

    public void InitYaji(MG_Line in_cmpYaji_Press) => m_cmpYaji_Press = in_cmpYaji_Press;

    public void InitLightEx(eff_PT_LightEx lightEx) => m_cmpLightEx = lightEx;

    public override bool IsEnd() => m_eProc == _END;

    public override bool IsTimeOver() => m_eProc == _TIME_OVER;

    public bool IsSuccess() => m_bSuccess;

    public override void Release()
    {
        m_cmpMeter.FadeOut(FadeFrames);
        base.Release();
    }

    /// <summary>
    /// The turner needs the patty before Press can send it off, since its hop is aimed at the
    /// patty's position.
    /// </summary>
    protected override void OnStarted()
    {
        m_cmpFryTurn.SetIngred(m_objMeat);
        m_cmpHumburg.UseShakeCollider(true);
    }

    /// <summary>
    /// The timer's arm stands before those of _PLAY and _PUSH_OVER, so a release in the frame in
    /// which time runs out no longer succeeds.
    /// </summary>
    protected override void OnUpdate() => m_eProc = m_eProc switch
    {
        _CAMERA_MOVE_INIT => CloseIn(),
        _CAMERA_MOVE when HasCameraArrived() => ShowMeters(),
        _APP_METER when m_cmpMeter.FadeEndCheck() && m_cmpTimer.fadeEndCheck() => _PLAY,
        _PLAY or _PUSH_OVER when m_cmpTimer.endCheck() => _TIME_OVER,
        _PLAY => Press(m_bPushed),
        _PUSH_OVER => m_bPushed ? Overdo() : Succeed(),
        _SUCCESS => SpringBack(),
        _FAILURE when m_cmpHumburg.IsBombEnd() => _END,
        _ => m_eProc,
    };

    protected override void OnFixedStep()
    {
        // One full swing of 20 degrees to either side for each c_fBuruBuruTime of the counter. It
        // turns a rigid body, hence the fixed step.
        if (m_eProc == _PUSH_OVER) TurnPatty(c_fBuruBuruRot * Maths.Sin(360 * m_fOverCounter / c_fBuruBuruTime));
    }

    _MG001_PUSH_PROC_DEF CloseIn()
    {
        // After a flip the pan is still on its way down, so aim at where the patty will lie.
        float height = m_objMeat.Parent!.Position.Y + PattyArt.RestHeight + LookAbovePatty;
        MoveCamera(c_fCameraDistance, m_objMeat.Position.WithY(height));
        return _CAMERA_MOVE;
    }

    _MG001_PUSH_PROC_DEF ShowMeters()
    {
        m_cmpMeter.FadeIn(FadeFrames);
        ShowPower();
        m_cmpMeter.BlinkSet((int)(c_fMaxPower / PowerPerPercent), true);
        var seen = qzModel_Matrix.Get_ScreenTranse(Object);
        m_cmpYaji_Press.Move(seen.X, seen.Y + c_fPosYajiAdjust);
        StartTimer();
        return _APP_METER;
    }

    _MG001_PUSH_PROC_DEF Press(bool isPushed)
    {
        // The first touch only sends the turner off. Power doesn't change until it has landed,
        // even if the finger stays down.
        if (isPushed && m_cmpFryTurn.IsWait()) m_cmpFryTurn.SetMove();
        if (!m_cmpFryTurn.IsPush()) return _PLAY;

        if (isPushed) Lean();
        else Ease();
        m_cmpFryTurn.SetPoint(m_bPower);
        ShowPower();
        Squash();
        if (m_bPower < c_fMaxPower) return _PLAY;

        // Tested before the flag is set, so the light appears only once.
        if (!m_bPreSuccess) m_cmpLightEx.EntryPTLightEx(m_cmpYaji_Press.Object, c_vec3Ofs_LightEx);
        m_bPreSuccess = true;
        // Ease leaves full power alone, so a release is still seen at 500 here and succeeds. With
        // the finger down, half a second of full power leads to _PUSH_OVER.
        if (!isPushed) return Succeed();
        return FrameCounter.Reaches(ref m_fOverCount, c_fOverCntMax) ? _PUSH_OVER : _PLAY;
    }

    void Lean()
    {
        // Sounds only when pressing starts from nothing, not when it resumes before the power has
        // drained.
        if (m_bPower <= 0) SoundManager.playSEone(MG001_PanCollision.c_seYakuOneShot);
        if (!m_bPreSuccess) m_cmpYaji_Press.AnimFrame_Pat_Press();
        m_bPower = MathF.Min(m_bPower + c_fAddPower * qzSysDef.qzCOUNT_UP(), c_fMaxPower);
    }

    void Ease()
    {
        if (!m_bPreSuccess) m_cmpYaji_Press.AnimFrame_Pat_Press_OFF();
        // Without this test, full power would drain in the frame of the release, and Press would
        // not see it as a success.
        if (m_bPower < c_fMaxPower) Drain();
    }

    _MG001_PUSH_PROC_DEF Overdo()
    {
        m_bPower = MathF.Min(m_bPower + c_fAddPower * qzSysDef.qzCOUNT_UP(), BurstPower);
        ShowPower();
        m_fOverCounter += qzSysDef.qzCOUNT_UP();
        // The counter passes its limit once per swing, and the remainder carries over into the
        // next, so the sound keeps time with the wobble.
        if (m_fOverCounter >= c_fBuruBuruTime) SoundManager.playSEone(c_seKaesu);
        m_fOverCounter %= c_fBuruBuruTime;
        if (m_bPower < BurstPower) return _PUSH_OVER;

        m_cmpFryTurn.SetReturn();
        m_cmpTimer.stop();
        m_cmpHumburg.SetBomb();
        return _FAILURE;
    }

    _MG001_PUSH_PROC_DEF Succeed()
    {
        // m_eProc still holds the old state here, as it is assigned only after this method
        // returns. The wobble may have stopped at any angle, so the patty is set straight.
        if (m_eProc == _PUSH_OVER) TurnPatty(0);
        m_cmpFryTurn.SetReturn();
        Praise();
        m_bSuccess = true;
        return _SUCCESS;
    }

    /// <summary>
    /// Lets the power run out while the hearts show, and waits for the turner to be back as well,
    /// so the step doesn't end in the middle of its hop.
    /// </summary>
    _MG001_PUSH_PROC_DEF SpringBack()
    {
        Drain();
        Squash();
        return IsPraiseOver() && m_cmpFryTurn.IsWait() ? _END : _SUCCESS;
    }

    void Drain() => m_bPower = MathF.Max(m_bPower - c_fDecPower * qzSysDef.qzCOUNT_UP(), 0);

    void ShowPower() => m_cmpMeter.Set((int)(m_bPower / PowerPerPercent), 0);

    void Squash()
    {
        // Capped at full power, so the overrun squashes no further. At 250 the patty is 1.05 wide
        // and 0.95 high.
        float squash = MathF.Min(m_bPower / c_fMaxPower, 1) * FullSquash;
        m_objMeat.LocalScale = new(1 + squash, 1 - squash, 1 + squash);
    }

    void TurnPatty(float degrees) => m_cmpHumburg.Body.MoveRotation(Rotations.Euler(m_objMeat.Angles.WithY(degrees)));
}
