using static Kelu.MiniGames.MG171.MG171_Ingred.Proc;

namespace Kelu.MiniGames.MG171;

/// <summary>
/// A portion of noodles in its strainer: it boils, is lifted and shaken dry, and is flicked into the bowl. Shaken too wildly it
/// flies out. This file moves it, and the other judges the shaking.
/// </summary>
sealed partial class MG171_Ingred : Component
{
    internal enum Proc
    {
        MoveInto, Into, MoveToScoopUp, ScoopUp, Swing_WaitTouch, Swing_Touched, Swing_SuccessEfWait, Swing_Success, Swing_Failure,
        MoveToThrow, WaitThrow, Throw, ThrowDirection, ThrowDirectionEnd, Escape, Failure, FailureEfWait, FailureEfEnd,
        FailureEscape, FailureEscapeEnd, End,
    }

    const float c_fFrm_Into = 12, c_fFrm_Move = 30, c_fRot_InputThrow = 180, c_fFrm_ThrowDirection = 30;
    const float c_fFrm_ThrowAnimEndCall = 19.02f, c_fFrm_FailAnimWait = 60, c_fFrm_EfSuccessWait = 60;
    const float c_fHeight_Throw = 20, c_fHeight_Escape = 10, NoodleArc = 9;
    const SE c_seScoopUp = SE.SE_KYOTSU_BOUL_MAZERU, c_seSwingMiss = SE.SE_CHANTOKIROU_FAIL;
    const SE c_seSwingAway = SE.SE_KYOTSU_OTOSU_HANNYOU, c_seIntoNabe = SE.SE_KYOTSU_NABE_SHOKUZAI_IRERU;
    const SE c_seThrow = SE.SE_MOYACHI_CHIGIRI_UGOKASU;

    static readonly Vector3 c_vec3Pos_ScoopUp = new(10, 50, 0), c_vec3Rot_ScoopUp = new(0, -28, 26);
    /// <summary>It comes nearer to the player to be shaken.</summary>
    static readonly Vector3 NearSize = new(1.5f);

    /// <summary>Where the strainer's foot is.</summary>
    static readonly Vector3 Hanging = new(0, -5, 0);

    static readonly Vector3 c_vec3Pos_Throw = new(-94, 11, 0), InTheBowl = new(-74.04176f, 4, 0);
    static readonly Vector3 c_vec3Pos_FailIngred = new(0, 50, 0);

    /// <summary>To the player's right, where the arm comes from.</summary>
    static readonly Vector3 c_vec3Pos_Escape = new(-160, 16, 20);

    static readonly Vector3 c_vec3Pos_FailEscape = new(-110, 50, 0);

    public MG_Line m_cmpMGLine_Swing = null!, m_cmpMGLine_Into = null!;

    /// <summary>The plane in which the strainer is shaken.</summary>
    public SceneObject m_objTpCollider = null!;

    SceneObject m_resPtShibuki00 = null!, m_resPtShibuki01 = null!, m_resPtShibuki07 = null!;
    SceneObject m_resEffectGusha = null!, m_resEfGood = null!, m_objIngred = null!;
    tool_yukiri_00a m_cmpTool = null!;
    ParticleEmitter _drips = null!;
    task_ModelCircleJump? m_cmpMove;
    qzTouchCheck_Line? m_cmpInput;
    float m_fCounter;

    public Proc m_iProc { get; private set; }

    public bool IsThrowInput => m_cmpInput?.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND;

    /// <summary>The middle of the portion.</summary>
    public Vector3 Middle => m_cmpTool.Object.PointToWorld(new(0, 6, 0));

    public static MG171_Ingred Entry(SceneObject parent, SceneObject ingred, SceneObject tool, Vector3 pos, Vector3 into)
    {
        var portion = new SceneObject(nameof(MG171_Ingred), parent) { LocalPosition = pos }.AsMover().Add<MG171_Ingred>();
        portion.m_cmpTool = tool_yukiri_00a.Entry(tool, portion.Object, Hanging);
        portion.m_cmpTool.SetColliderActive(true);
        portion.m_objIngred = ingred.Copy(portion.m_cmpTool.m_objLocator);
        portion.Go(MoveInto, into, c_fFrm_Into);
        return portion;
    }

    public void SetProcMoveToScoopUp()
    {
        Go(MoveToScoopUp, c_vec3Pos_ScoopUp, turn: c_vec3Rot_ScoopUp, size: NearSize);
        SoundManager.playSEone(c_seScoopUp);
        Splash(m_resPtShibuki01, eEFF_SIBUKI_TYPE._11_01);
        _drips.Rate = Dripping;
    }

    public void SetProcSwing()
    {
        m_cmpMGLine_Swing.Line360_MdlFollowOfs_3D(
            Object, SwingLinePlace, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE, SwingLineAngles);
        m_iProc = Swing_WaitTouch;
    }

    public void SetProcMoveToThrow() =>
        Go(MoveToThrow, c_vec3Pos_Throw, height: c_fHeight_Throw, turn: new(0, 360, 0), size: Vector3.One);

    public void SetProcThrow()
    {
        m_cmpInput = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, m_cmpTool.Object, c_fRot_InputThrow, false);
        m_cmpInput.qzPassLineCommandYaji(m_cmpMGLine_Into);
        m_iProc = Throw;
    }

    public void SetProcThrowDirection()
    {
        m_cmpInput!.qzReleaseLineCommandTask();
        m_cmpInput = null;
        m_cmpTool.m_cmpLinkedAnimator.Speed = 1;
        m_objIngred.SetParent(Object.Parent, keepWorldPose: true);
        task_ModelCircleJump.Entry(m_objIngred, InTheBowl, NoodleArc, c_fFrm_ThrowAnimEndCall);
        task_Func.Entry_Frame(Object, c_fFrm_ThrowAnimEndCall, _ => m_objIngred.Destroy(), null);
        SoundManager.playSE(c_seThrow);
        Begin(ThrowDirection);
    }

    public void SetProcEscape() => Go(Escape, c_vec3Pos_Escape, height: c_fHeight_Escape);

    public void SetProcFailure()
    {
        var flight = task_ModelCircleJump.Entry(m_objIngred, c_vec3Pos_FailIngred, 0, c_fFrm_Move);
        flight.SetRotate(new(0, 0, 400));
        SoundManager.playSEone(c_seSwingAway);
        SoundManager.playSE(c_seSwingMiss, delay: 0.5f);
        Begin(Failure);
    }

    public void SetProcFailureEscape() => Go(FailureEscape, c_vec3Pos_FailEscape, height: c_fHeight_Escape);

    protected override void OnCreated()
    {
        m_resPtShibuki00 = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._11_00)!;
        m_resPtShibuki01 = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._11_01)!;
        m_resPtShibuki07 = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._07_00)!;
        m_resEffectGusha = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_Gusha)!;
        m_resEfGood = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00)!;
        _drips = new()
        {
            Sprites = [ParticleSprites.Droplet], Color = Palette.Water, Rate = 0, MaxParticles = 40,
            Shape = EmitterShape.Cone(0, 5), Direction = -Vector3.UnitY, Lifetime = 0.8f, Speed = 1,
            Size = (1, 1.7f), Gravity = 7, Facing = ParticleFacing.Flight,
        };
        Object.AddChild("Drips").Add(_drips);
    }

    protected override void OnUpdate()
    {
        if (m_iProc is Swing_WaitTouch) AwaitTouch();
        else if (m_iProc is Swing_Touched) Shake(qzSysDef.qzCOUNT_UP());

        if (m_cmpMove != null && m_cmpMove.IsEnd()) Arrive();

        if (m_iProc == Swing_SuccessEfWait) Await(c_fFrm_EfSuccessWait, Swing_Success);
        else if (m_iProc == ThrowDirection) Await(c_fFrm_ThrowDirection, ThrowDirectionEnd);
        else if (m_iProc == Failure && Await(c_fFrm_FailAnimWait, FailureEfWait)) Crush();
        else if (m_iProc == FailureEfWait) Await(2 * eff_Gusha.EFF_FRAME_DEF, FailureEfEnd);
    }

    void Arrive()
    {
        m_cmpMove!.Release();
        m_cmpMove = null;
        if (m_iProc == MoveInto)
        {
            SoundManager.playSEone(c_seIntoNabe);
            Splash(m_resPtShibuki07, eEFF_SIBUKI_TYPE._07_00, eEFF_SIBUKI_MOVE_PAT.SPREAD_BIG);
        }

        m_iProc = m_iProc switch
        {
            MoveInto => Into,
            MoveToScoopUp => ScoopUp,
            MoveToThrow => WaitThrow,
            Escape => End,
            FailureEscape => FailureEscapeEnd,
            var step => step,
        };
    }

    void Crush() => eff_Gusha.Entry(
        m_resEffectGusha, qzModel_Matrix.Get_ScreenTranse(Object).WithZ(defineApl.Z_EFF), in_eDirect: eEF_GUSHA_DIRECT.UL);

    void Begin(Proc step) => (m_iProc, m_fCounter) = (step, 0);

    bool Await(float frames, Proc next)
    {
        if (!FrameCounter.Reaches(ref m_fCounter, frames)) return false;
        Begin(next);
        return true;
    }

    void Splash(SceneObject template, eEFF_SIBUKI_TYPE type, eEFF_SIBUKI_MOVE_PAT pattern = eEFF_SIBUKI_MOVE_PAT.DEF) =>
        effPT_Sibuki_EX.Entry(template, m_objIngred, type, eEFF_SIBUKI_COLOR.BOIL_WATER, pattern, Vector3.Zero, true);

    void Go(Proc step, Vector3 place, float frames = c_fFrm_Move, float height = 0, Vector3? turn = null, Vector3? size = null)
    {
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, height, frames);
        if (turn is { } angles) m_cmpMove.SetRotate(angles);
        if (size is { } factors) m_cmpMove.SetScale(factors);
        m_iProc = step;
    }
}
