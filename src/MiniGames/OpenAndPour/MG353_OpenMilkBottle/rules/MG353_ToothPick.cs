namespace Kelu.MiniGames.MG353;

/// <summary>The toothpick: it stabs the cap, waits to be flicked, and then tips over or only trembles.</summary>
sealed class MG353_ToothPick : Component
{
    const float c_fHeight_GoStab = 0, c_fFrm_GoStab = 12;

    /// <summary>The way of the flick, in degrees: down to the right.</summary>
    const float c_fRot_Input = -45;

    const float c_fHeight_Rolling = 0, c_fFrm_Rolling = 6, c_fFrm_RollingFast = 3;
    const float c_fRot_Shake = 20, c_fFrm_Shake = 120, c_fNum_Shake = 10;
    const float c_fDiv_BuruBuru = 100, c_fAngle_BuruBuru = -45;
    const SE c_seSasaru = SE.SE_TOKOROTEN_LEVER_OSU, c_seBuruBuru = SE.SE_CHANTOKIROU_FAIL;

    static readonly Vector3 c_vec3Pos_GoStab = Vector3.Zero;
    static readonly Vector3 c_vec3Pos_Rolling = new(0, 1, 0), c_vec3Rot_Rolling = new(0, 0, 135);
    static readonly Vector3 c_vec3Pos_Shock = new(0, 0.1f, 0), c_vec3Scl_Shock = new(0.05f), c_vec3Rot_Shock = new(80, 180, 180);
    static readonly Vector3 c_vec3Scl_BuruBuru = new(1.5f), c_vec3Adjust_BuruBuru = new(50, 50, 0);

    SceneObject? m_resEfShock02, m_resEfBuruBuru, m_objParent2D;
    Step m_iProc;
    Vector3 m_vec3Rotate;
    task_ModelCircleJump? m_cmpMove;
    qzTouchCheck_SpdLine? m_cmpInput;
    MG_Line? m_cmpMGLine;
    eTPSPEED_SIMPLE m_eResult;
    float m_fCounter;

    enum Step { GoStab = 0, Stabed = 1, WaitInput = 10, InputEnd = 11, Rolling = 20, Shake = 30, ShakeEnd = 31, End = 99 }

    public bool IsWaitingForInput => m_iProc == Step.WaitInput;

    /// <summary>The last flick went another way.</summary>
    public bool WentAstray => m_cmpInput!.WentAstray;

    public static MG353_ToothPick Entry(SceneObject res, SceneObject parent, Vector3 pos, Vector3 rot)
    {
        var pick = res.Copy(parent).At(pos).Get<MG353_ToothPick>()!;
        pick.Object.LocalAngles = pick.m_vec3Rotate = rot;
        return pick;
    }

    public void Initialize(
        SceneObject resTool, MG_Line line, SceneObject resEfShock, SceneObject resEfBuruBuru, SceneObject parent2D)
    {
        resTool.Copy(Object).At(Vector3.Zero).Turned(0, 0, 0);
        (m_cmpMGLine, m_resEfShock02, m_resEfBuruBuru, m_objParent2D) = (line, resEfShock, resEfBuruBuru, parent2D);
    }

    public bool IsStabed() => m_iProc == Step.Stabed;

    public bool IsInputEnd() => m_iProc == Step.InputEnd;

    public bool IsShakeEnd() => m_iProc == Step.ShakeEnd;

    public bool IsEnd() => m_iProc == Step.End;

    public eTPSPEED_SIMPLE GetSpeedResult() => m_eResult;

    public void SetProcWaitInput()
    {
        m_cmpInput = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(Object, Object, c_fRot_Input, false);
        m_cmpInput.SetStartSpdCheck();
        m_cmpInput.qzPassLineCommandYaji(m_cmpMGLine);
        m_eResult = eTPSPEED_SIMPLE.NONE;
        Object.LocalAngles = m_vec3Rotate;
        m_cmpInput.qzCheckLineCommandTaskFirst();
        m_iProc = Step.WaitInput;
    }

    public void SetProcRolling(bool isFast)
    {
        float frames = isFast ? c_fFrm_RollingFast : c_fFrm_Rolling;
        m_cmpMove = task_ModelCircleJump.Entry(Object, c_vec3Pos_Rolling, c_fHeight_Rolling, frames);
        m_cmpMove!.SetRotate(c_vec3Rot_Rolling);
        m_iProc = Step.Rolling;
    }

    public void SetProcShake()
    {
        ShowTrembling();
        m_fCounter = 0;
        m_iProc = Step.Shake;
    }

    public void Release() => Object.Destroy();

    protected override void OnStarted() => m_cmpMove =
        task_ModelCircleJump.Entry(Object, c_vec3Pos_GoStab, c_fHeight_GoStab, c_fFrm_GoStab);

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.GoStab when m_cmpMove!.IsEnd(): Stab(); break;
            case Step.WaitInput: TakeFlick(); break;
            case Step.Rolling when m_cmpMove!.IsEnd():
                EndMove(Step.End);
                Object.Active = false;
                break;
            case Step.Shake: Tremble(); break;
        }
    }

    void EndMove(Step next)
    {
        m_cmpMove!.Release();
        m_iProc = next;
    }

    void Stab()
    {
        EndMove(Step.Stabed);
        var burst = eff_EF_Shock_02.SetInit(m_resEfShock02, Object, c_vec3Pos_Shock, c_vec3Scl_Shock)!.Object;
        qzModelUtil.SetLayer(burst, 0);
        burst.LocalAngles = c_vec3Rot_Shock;
        SoundManager.playSE(c_seSasaru);
    }

    void TakeFlick()
    {
        if (m_cmpInput!.qzCheckLineCommand() != SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_COMMAND) return;

        m_eResult = m_cmpInput.GetCommandSpd_Simple();
        m_cmpInput.qzReleaseLineCommandTask();
        m_iProc = Step.InputEnd;
    }

    void ShowTrembling()
    {
        var place = qzModel_Matrix.Get_ScreenTranse(Object) + c_vec3Adjust_BuruBuru;
        eff_EF_BuruBuru.SetTask(m_objParent2D, m_resEfBuruBuru, place, c_fDiv_BuruBuru, c_fAngle_BuruBuru)!
            .SetScale(c_vec3Scl_BuruBuru);
        SoundManager.playSE(c_seBuruBuru);
    }

    void Tremble()
    {
        bool isFirstHalf = m_fCounter < c_fFrm_Shake / 2;
        m_fCounter += qzSysDef.qzCOUNT_UP();
        if (isFirstHalf && m_fCounter >= c_fFrm_Shake / 2) ShowTrembling();
        float share = m_fCounter / c_fFrm_Shake;
        bool isOver = share >= 1;
        float swing = isOver ? 0 : c_fRot_Shake * Maths.Sin(360 * c_fNum_Shake * share);
        Object.LocalAngles = m_vec3Rotate + new Vector3(0, 0, swing);
        if (isOver) m_iProc = Step.ShakeEnd;
    }
}
