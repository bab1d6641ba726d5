namespace Kelu.MiniGames.MG049;

/// <summary>
/// The food: it falls into the pan, rolls once around when that is shaken, and flies up and back when it is tossed. The game
/// starts each move and asks when the food rests again.
/// </summary>
sealed class MG049_Ingred : Component
{
    public enum Proc { PreWait, PreFall, Wait, Roll, Jump }

    /// <summary>The look that stands for burnt.</summary>
    public const int Burnt = 3;

    const float c_fHeight_PreFall = 5, c_fFrm_PreFall = 0.5f * qzSysDef._FPS_UPDATE;
    const float m_fRollRadius = 1, c_fFrm_Roll = 0.5f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_Jump = 1.5f * qzSysDef._FPS_UPDATE, c_fJumpRadiusY = 30, c_fJumpRadiusZ = -5, JumpDrift = 3;
    const float c_fOchiruWait = 0.75f, FramesToRead = 15;
    const SE c_seYakuOneShot = SE.SE_KYOTSU_YAKU_ONESHOT_KYOU, c_seJump = SE.SE_EVENT_HSJ_JUMP;
    const SE c_seOchiru = SE.SE_KYOTSU_OTOSU_HANNYOU;

    static readonly Vector3 c_vec3PreArrivePosition = new(0, 0, -10);

    public PanFood Model = null!;

    Proc m_iProc;
    float m_fCounter;
    task_ModelCircleJump m_cmpMove = null!;
    SceneObject m_objParent = null!, m_objParentRoot = null!, m_resSmoke = null!;
    Vector3 m_vec3InitPosition, m_vec3InitRotation, m_vec3StartPosition, m_vec3StartRotation;

    public bool IsPreWait => m_iProc == Proc.PreWait;

    public bool IsWait => m_iProc == Proc.Wait;

    /// <summary>Who reads now what to do when it lands does so in time.</summary>
    public bool IsAboutToLand => m_iProc == Proc.Jump && m_fCounter >= c_fFrm_Jump - FramesToRead;

    public bool IsInIngred { get; private set; }

    public static MG049_Ingred Entry(SceneObject template, SceneObject pan, SceneObject root, Vector3 place, SceneObject smoke)
    {
        var food = template.Copy(pan).At(place).Get<MG049_Ingred>()!;
        (food.m_objParent, food.m_objParentRoot, food.m_resSmoke) = (pan, root, smoke);
        return food;
    }

    public void SetProcPreFall()
    {
        m_cmpMove = task_ModelCircleJump.Entry(Object, c_vec3PreArrivePosition, c_fHeight_PreFall, c_fFrm_PreFall,
            eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Z);
        Begin(Proc.PreFall);
    }

    public void SetProcRoll() => Begin(Proc.Roll);

    public void SetProcJump()
    {
        (m_vec3InitPosition, m_vec3InitRotation) = (Object.LocalPosition, Object.LocalAngles);
        Object.SetParent(m_objParentRoot);
        (m_vec3StartPosition, m_vec3StartRotation) = (Object.LocalPosition, Object.LocalAngles);
        SoundManager.playSEone(c_seJump);
        SoundManager.playSE(c_seOchiru, delay: c_fOchiruWait);
        Begin(Proc.Jump);
    }

    /// <param name="n">From 0, fresh, to 2, done; or <see cref="Burnt"/>.</param>
    public void SetColor(int n) => Model.Look = n;

    /// <summary>The first thing that is poured in changes the food for good.</summary>
    public void SetInIngred(int n)
    {
        IsInIngred = true;
        Model.Mix();
        SetColor(n);
    }

    protected override void OnUpdate()
    {
        if (m_iProc is Proc.PreWait or Proc.Wait) return;

        m_fCounter += qzSysDef.qzCOUNT_UP();
        if (m_iProc == Proc.PreFall) Fall();
        else if (m_iProc == Proc.Roll) FollowRoll(Math.Min(m_fCounter / c_fFrm_Roll, 1));
        else FollowJump(Math.Min(m_fCounter / c_fFrm_Jump, 1));
    }

    void Begin(Proc step) => (m_iProc, m_fCounter) = (step, 0);

    void Fall()
    {
        float share = Math.Min(m_fCounter / c_fFrm_PreFall, 1);
        Model.Loosen(0.5f + 0.5f * share);
        if (share < 1 || !m_cmpMove.IsEnd()) return;

        m_cmpMove.Release();
        Rest();
        Puff();
    }

    /// <summary>Once around a small loop.</summary>
    void FollowRoll(float share)
    {
        var (sin, cos) = (Maths.Sin(360 * share), Maths.Cos(360 * share));
        var loop = m_fRollRadius * Maths.Sin(180 * share) * new Vector3(cos, 0, -sin);
        Object.LocalPosition = (c_vec3PreArrivePosition + loop).WithY(Object.LocalPosition.Y);
        Model.Stir(share);
        if (share == 1) Rest();
    }

    void FollowJump(float share)
    {
        var start = m_vec3StartPosition;
        Object.LocalPosition = new(start.X, c_fJumpRadiusY * Maths.Sin(180 * share) + (1 - share) * start.Y,
            c_fJumpRadiusZ * Maths.Sin(360 * share) + JumpDrift * share + (1 - share) * start.Z);
        float angle = m_vec3StartRotation.X, upright = angle > 180 ? 360 : 0;
        Object.LocalAngles = m_vec3StartRotation with { X = float.Lerp(angle, upright, share) };
        Model.Loosen(share);
        if (share < 1) return;

        Object.SetParent(m_objParent);
        (Object.LocalPosition, Object.LocalAngles) = (m_vec3InitPosition, m_vec3InitRotation);
        Rest();
        Puff();
    }

    void Rest()
    {
        Model.Land();
        SoundManager.playSEone(c_seYakuOneShot);
        Begin(Proc.Wait);
    }

    void Puff() => effPT_Smoke_EX.Entry(m_resSmoke, Object, eEFF_SMOKE_TYPE._12_00, eEFF_SMOKE_APP_COLOR._DEF,
        eEFF_SMOKE_APP_PAT._AROUND_HUMBURG, Vector3.Zero);
}
