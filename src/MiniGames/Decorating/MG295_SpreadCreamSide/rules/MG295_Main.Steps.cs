namespace Kelu.MiniGames.MG295;

// Spinning, spreading, and what happens to a cake that spins too fast.
sealed partial class MG295_Main
{
    enum Step
    {
        Wait, WaitRollInput, CompDirectionWaitCameraMove, CompDirection, MissDirectionWaitJump, MissDirectionWaitBicha, End,
    }

    const float c_fAddRollSpeed = 2, c_fRollDecrease_Push = 0.0187f;
    const float c_fMissLimitter = 0.9f, c_fArriveLimitter = 0.75f, EnoughSpeed = 0.75f, FadingSpeed = 0.6f, SpentSpeed = 0.25f;
    const int c_iMissCntMax = 4;
    const float c_fLen_Shake = 0.4f, c_fFrm_Shake = 6, c_fFrm_EfBuru = 60, c_fWidth_EfBuru = 380;
    const float c_fHeight_MissBase = 15, c_fFrm_MissBase = 60, c_fFrm_FadeBase = 6, c_fNum_FadeBaseIn = 1.2f;
    const float c_fFrm_CameraComp = 30, c_fFrm_KiraComp = 90;
    const SE c_seSpread = SE.SE_WD1_MG088_BALLOON_BOYON, c_seRoll = SE.SE_PIZZA_KIJI_NOBASU_MAWASU;
    const SE c_seFry = SE.SE_WD1_MG088_BALLOON_TOBU, c_seWarning = SE.SE_WD1_MG536_BURUBURU;
    const SE c_seArrive = SE.SE_WD1_KYOTSU_BOFUN, c_seTouchNG = SE.KELU4_MGCOM_FUKU, c_seTouchOK = SE.SE_1ST_FINGER_TEST;

    /// <summary>Who has moved the finger so far on the cake by then, in design units, wants to spin it.</summary>
    const float DragLength = 30, SecondsToDrag = 0.3f;

    static readonly Vector3 c_vec3BasePosition = new(0, 3, 0);
    static readonly Vector3 c_vec3EfBuruPosition = new(0, 30, 0), c_vec3EfBuruScale = new(2, 3, 1);
    static readonly Vector3 c_vec3EfMovePosition = new(0, 8.5f, 15), c_vec3EfMoveScale = new(2, 4, 2);
    static readonly Vector3 c_vec3Pos_InstRoll = new(0, 3.3f, 12.5f), c_vec3Rot_InstRoll = new(0, 180, 0);
    static readonly Vector3 c_vec3Scl_InstRoll = new(1.5f, 1, 1), c_vec3Pos_InstTouch = new(3, 7.4f, 10);
    static readonly MOVE_CAMERA_PARA CameraComp = new(95, new(0, 5, -1), new(310, 0, 0));

    Step m_iProc;
    float m_fCounter, m_fShakeCounter, m_fEfBuruCounter;

    /// <summary>When a press began that has spread nothing yet.</summary>
    float? _idleSince;

    bool m_bFirstTouch, m_bFirstSe;
    readonly HeldOn _heldOn = new();

    /// <summary>
    /// The knife brakes the table: it is to be held to one that will go round nearly once, and until hardly anything passes it.
    /// </summary>
    bool _isFast;

    int m_iOverCount;
    Vector3 m_vec3SaveTp;
    task_TouchShakeLoop? m_cmpInput;
    task_ModelCircleJump? m_cmpMove;
    qzMoveCamera? m_cmpMoveCamera;
    MG_RecoveryWipe? m_cmpBicha;

    public Tip? Advice => m_iProc switch
    {
        _ when _heldOn.IsInVain(m_iProc == Step.Wait && m_iOverCount <= 1 && IsFingerSpent) => Tip.LetGo,
        Step.Wait or Step.WaitRollInput => m_iOverCount > 1 ? Tip.TooFast
            : _isFast ? Tip.Hold
            : Tip.Spin,
        Step.MissDirectionWaitJump or Step.MissDirectionWaitBicha => Tip.Splat,
        _ => null,
    };

    /// <summary>The table's speed, as a share of its highest.</summary>
    public float SpeedShare => MathF.Abs(m_cmpRoll.GetRollSpeed()) / task_ModelRolling.c_fRollSpdMaxDefault;

    public bool IsWaitingForTouch => m_iProc == Step.Wait;

    /// <summary>Where to hold the knife, in the world.</summary>
    public Vector3 PlaceToHold => m_objMainParent.Position + c_vec3Pos_InstTouch;

    public Vector3 PlaceToSpin => m_objMainParent.Position + c_vec3Pos_InstRoll;

    /// <summary>
    /// A finger that pushed the table neither pushes it again nor spreads anything until it is lifted. One that went on from the
    /// cake to the plate doesn't push that, either.
    /// </summary>
    bool IsFingerSpent => !m_bFirstTouch || (!m_cmpRoll.IsRoll() && !IsOnCake(qzInput.GetTpDat().Point));

    bool IsOnCake(Vector2 place) => m_cmpModelNearest.GetTpObject(place.X, place.Y, 0) != null;

    Step RunStep()
    {
        qzDebug_Font.Entry($"{m_iProc}   too fast: {m_iOverCount}");
        switch (m_iProc)
        {
            case Step.Wait:
                m_iProc = PressedPart() is { } part ? Spread(part) : AwaitSpin();
                if (m_iProc == Step.Wait) WatchOverCntAndSpeed();
                return m_iProc;
            case Step.WaitRollInput:
                m_iProc = TakeSpin();
                if (m_iProc is Step.Wait or Step.WaitRollInput) WatchOverCntAndSpeed();
                return m_iProc;
            case Step.CompDirectionWaitCameraMove when m_cmpMoveCamera?.Get_End() != false:
                m_cmpMoveCamera?.Release();
                m_cmpLinkedAreaKira.SetExecute();
                return Step.CompDirection;
            case Step.CompDirection when FrameCounter.Reaches(ref m_fCounter, c_fFrm_KiraComp):
                return Step.End;
            case Step.MissDirectionWaitJump when m_cmpMove!.IsEnd(): return Splat();
            case Step.MissDirectionWaitBicha when m_cmpBicha!.CheckEnd(): return Recover();
            default: return m_iProc;
        }
    }

    /// <summary>What passes the place at which the press began.</summary>
    MG295_Ingred? PressedPart()
    {
        if (m_bFirstTouch)
        {
            m_bFirstTouch = qzInput.GetTpDat().m_bTouchOn;
            return m_bFirstTouch ? PartOf(m_cmpModelNearest.GetTpObject(m_vec3SaveTp.X, m_vec3SaveTp.Y, 0)) : null;
        }

        // A finger that spins the table spreads nothing until it is lifted.
        if (qzInput.IsTouchSelect() || m_cmpModelNearest.GetTpObject() is not { } found) return null;
        (m_bFirstTouch, m_bFirstSe, m_vec3SaveTp, _idleSince) = (true, false, qzInput.GetTpDat().m_vec3Touch, Time.Now);
        return PartOf(found);
    }

    static MG295_Ingred? PartOf(SceneObject? found) => found?.Get<MG295_Ingred>();

    Step Spread(MG295_Ingred part)
    {
        if (!m_cmpRoll.IsRoll())
        {
            if (!m_bFirstSe) SoundManager.playSE(c_seTouchNG);
            m_bFirstSe = true;
            // It is the plate that must be dragged, and the advice goes on saying so.
            bool isDragged = Vector2.Distance(qzInput.GetTpDat().Point, m_vec3SaveTp.XY) > DragLength;
            if (!isDragged && Time.Now > _idleSince + SecondsToDrag) Caption.Say(Tip.Stopped);
            m_cmpLinkedPaintTool.SetAppPaintTool(false);
            return m_iProc;
        }

        var hit = m_cmpModelNearest.GetHitPosition() - m_objMainParent.Position;
        if (hit.Z <= 0) return m_iProc;

        if (!m_bFirstSe) SoundManager.playSE(c_seTouchOK);
        m_bFirstSe = true;
        if (part.AddPaintLevel()) SoundManager.playSEoneShot(c_seSpread);
        _idleSince = null;
        m_cmpRoll.SetRollDecrease(c_fRollDecrease_Push);
        m_cmpLinkedPaintTool.SetAppPaintTool(true);
        m_cmpLinkedPaintTool.SetRotate(Maths.Atan2(-hit.Z, hit.X));
        CalmDown();
        return Array.TrueForAll(m_cmpIngreds, it => it.IsPaintMax) ? Complete() : m_iProc;
    }

    Step AwaitSpin()
    {
        m_cmpRoll.SetRollDecrease(task_ModelRolling.c_fRollDecreaseDefault);
        m_cmpLinkedPaintTool.SetAppPaintTool(false);
        if (!qzCommon.chkTPcellJust(m_objLinkedTpCollider)) return m_iProc;

        foreach (var part in m_cmpIngreds) part.m_bPainted = false;
        m_cmpInput = task_TouchShakeLoop.EntryTask(m_objLinkedTpCollider, SceneCameras.Main, eTOUCH_SHAKE_LOOP_MODE.LR)!;
        m_cmpInput.SetTask_AutoReset(true);
        return Step.WaitRollInput;
    }

    Step TakeSpin()
    {
        if (!m_cmpInput!.IsTask_InputOn()) return qzInput.IsTpDat() ? m_iProc : EndSpin();

        bool isToTheRight = m_cmpInput.GetTask_Vec() == eTOUCH_SHAKE_LOOP_VEC.UP;
        m_cmpRoll.AddSpeed(isToTheRight ? -c_fAddRollSpeed : c_fAddRollSpeed);
        // Against its turn, the next push would stop the cake.
        m_cmpLinkedMGLine_Roll.reverseLine(m_cmpRoll.GetTargetSpeed() < 0);
        Caption.ReportSuccess();
        if (SpeedShare >= c_fMissLimitter)
        {
            if (m_iOverCount == 0) ShowSpeed(isToTheRight);
            m_iOverCount++;
            m_fEfBuruCounter = c_fFrm_EfBuru;
        }

        EndSpin();
        if (m_iOverCount >= c_iMissCntMax) return TakeOff();
        SoundManager.playSE(c_seRoll);
        return Step.Wait;
    }

    Step EndSpin()
    {
        m_cmpInput!.ReleaseTask();
        m_cmpInput = null;
        return Step.Wait;
    }

    void ShowSpeed(bool isToTheRight)
    {
        var lines = eff_EF_Move.SetInit(m_resEfMove)!;
        lines.SetParent(m_objMainParent, keepWorldPose: false);
        lines.At(c_vec3EfMovePosition).Turned(0, 0, isToTheRight ? 180 : 0).LocalScale = c_vec3EfMoveScale;
    }

    /// <summary>A cake that is about to take off trembles.</summary>
    void WatchOverCntAndSpeed()
    {
        if (SpeedShare < c_fArriveLimitter) CalmDown();
        if (m_iOverCount <= c_iMissCntMax / 2) return;

        float frames = qzSysDef.qzCOUNT_UP();
        m_fShakeCounter = (m_fShakeCounter + frames) % c_fFrm_Shake;
        m_objIngredBase.Position = m_objIngredBase.Parent!.Position + c_vec3BasePosition
            + Vector3.UnitX * c_fLen_Shake * Maths.Sin(360 * m_fShakeCounter / c_fFrm_Shake);
        if ((m_fEfBuruCounter += frames) < c_fFrm_EfBuru) return;
        m_fEfBuruCounter = 0;
        eff_EF_BuruBuru.SetTask(m_objMainParent2D, m_resEfBuru, c_vec3EfBuruPosition, c_fWidth_EfBuru, 0)!
            .SetScale(c_vec3EfBuruScale);
        SoundManager.playSE(c_seWarning);
    }

    void CalmDown()
    {
        m_objIngredBase.LocalPosition = c_vec3BasePosition;
        (m_iOverCount, m_fShakeCounter) = (0, 0);
    }

    Step TakeOff()
    {
        m_objIngredBase.LocalPosition = c_vec3BasePosition;
        m_cmpRoll.SetRollDecrease(0);
        m_cmpMove = task_ModelCircleJump.Entry(m_objIngredBase, c_vec3BasePosition, c_fHeight_MissBase, c_fFrm_MissBase);
        m_cmpMoveCamera = qzMoveCamera.Entry_Follow(SceneCameras.Main, m_objIngredBase);
        SoundManager.playSE(c_seFry);
        return Step.MissDirectionWaitJump;
    }

    Step Splat()
    {
        m_cmpMove!.Release();
        m_cmpMoveCamera?.Release();
        m_cmpBicha = MG_RecoveryWipe.SetTask(SceneCameras.Main, null, m_resBicha);
        m_cmpBicha.SetGushaEffectData(m_resEfGusha);
        task_CellFade.EntryTask_Kill(m_objIngredBase, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, c_fFrm_FadeBase, 1,
            c_fNum_FadeBaseIn, 1);
        SoundManager.playSE(c_seArrive);
        return Step.MissDirectionWaitBicha;
    }

    Step Recover()
    {
        m_cmpBicha!.Release();
        m_cmpRoll.SetRollDecrease(task_ModelRolling.c_fRollDecreaseDefault);
        CalmDown();
        return Step.Wait;
    }

    Step Complete()
    {
        m_cmpLinkedPaintTool.SetAppPaintTool(false);
        m_cmpMoveCamera = qzMoveCamera.Entry(SceneCameras.Main, CameraComp, c_fFrm_CameraComp);
        return Step.CompDirectionWaitCameraMove;
    }
}
