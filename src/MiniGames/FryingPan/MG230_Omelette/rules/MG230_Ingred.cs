using static Kelu.MiniGames.MG230.MG230_Ingred.Proc;

namespace Kelu.MiniGames.MG230;

/// <summary>
/// The omelette. The game starts each phase and asks when it is over; in between the egg spreads, sets, spins, folds and rolls by
/// itself.
/// </summary>
sealed partial class MG230_Ingred : Component
{
    const float c_fFrm_ModelSpread = 1 * qzSysDef._FPS_UPDATE, c_fFrm_ModelExchange = 0.5f * qzSysDef._FPS_UPDATE;
    const float c_fStirCountMax = 20, CurdsFrom = 0.1f, NearlyAll = 0.6f;
    const float c_fAddRotSpd = 0.5f, c_fAddTargetSpd = 0.5f, c_fDecTargetSpd = 0.01f, c_fMaxTargetSpd = 1;

    /// <summary>The pictures of the egg when it has a film, and when it is in curds and can be stirred.</summary>
    const float Film = 1, Curds = 2;

    public OmeletteModel Model = null!;
    public MG230_Ingred_Sub m_cmpIngredSub = null!;

    /// <summary>Squashed by each knock.</summary>
    public SceneObject m_objLinkedScaleNode = null!;

    Proc m_iProc;
    float m_fCounter, m_fRollCounter;
    float m_fRotSpd, m_fTargetSpd;
    bool m_bScorch;

    public enum Proc
    {
        WaitPour, Spread, Bake00, Bake01, Stir = 5, StirEnd, RollHalf, RollHalfEnd, FoldUp, FoldUpEnd, ShiftBack, ShiftBackEnd,
        WaitTonTon, PlayTonTon, End = 99,
    }

    public bool IsProcStir => m_iProc == Stir;

    public bool IsProcStirEnd => m_iProc == StirEnd;

    public bool IsNearlySet => m_fRollCounter >= NearlyAll * c_fStirCountMax;

    public bool IsProcRollHalfEnd => m_iProc == RollHalfEnd;

    public bool IsProcFoldUpEnd => m_iProc == FoldUpEnd;

    public bool IsProcShiftBackEnd => m_iProc == ShiftBackEnd;

    public bool IsProcWaitTonTon => m_iProc == WaitTonTon;

    public bool IsEnd => m_iProc == End;

    public static MG230_Ingred Entry(SceneObject res, SceneObject parent, Vector3 pos) =>
        res.Copy(parent).At(pos).Get<MG230_Ingred>()!;

    public void SetProcSpread() => m_iProc = Spread;

    /// <summary>A stroke of the spatula, clockwise if above 0. Both ways count.</summary>
    public void AddCount(float cnt)
    {
        m_fRollCounter += MathF.Abs(cnt);
        m_fTargetSpd = Math.Clamp(m_fTargetSpd + c_fAddTargetSpd * MathF.Sign(cnt), -c_fMaxTargetSpd, c_fMaxTargetSpd);
        m_cmpIngredSub.AddCount();
    }

    /// <summary>It burns. That changes only its looks.</summary>
    /// <param name="crust">1 for all black.</param>
    public void SetScorch(float crust)
    {
        if (m_bScorch) return;
        m_bScorch = true;
        Tween.Value(Object, 0, crust, 0.8f, Ease.Linear, share => Model.Burnt = share);
    }

    protected override void OnStarted()
    {
        Object.Scaled(0);
        m_cmpIngredSub.DisApp();
    }

    protected override void OnUpdate()
    {
        m_iProc = m_iProc switch
        {
            Spread when FrameCounter.Reaches(ref m_fCounter, c_fFrm_ModelSpread) => Bake00,
            Bake00 when HasSetTo(Film) => Bake01,
            Bake01 when HasSetTo(Curds) => Stir,
            Stir => FollowStirring(),
            RollHalf when HasFoldedTo(HalfFolded, c_fFrm_RollHalf) => RollHalfEnd,
            FoldUp when HasFoldedTo(1, c_fFrm_FoldUp) => CoverCurds(),
            ShiftBack when HasMovedBack() => ShiftBackEnd,
            PlayTonTon when HasSettled() => m_iTonTon < c_iTonTonMax ? WaitTonTon : End,
            _ => m_iProc,
        };
    }

    bool HasSetTo(float stage)
    {
        bool isOver = FrameCounter.Reaches(ref m_fCounter, c_fFrm_ModelExchange);
        Model.Stage = isOver ? stage : stage - 1 + m_fCounter / c_fFrm_ModelExchange;
        return isOver;
    }

    Proc FollowStirring()
    {
        float done = Math.Min(m_fRollCounter / c_fStirCountMax, 1);
        if (done >= CurdsFrom) m_cmpIngredSub.App(done);
        Model.Stage = float.Lerp(Curds, OmeletteModel.Set, done);
        if (done == 1) return StirEnd;

        float frames = qzSysDef.qzCOUNT_UP();
        m_fTargetSpd = Maths.MoveTowards(m_fTargetSpd, 0, c_fDecTargetSpd * frames);
        m_fRotSpd = Maths.MoveTowards(m_fRotSpd, m_fTargetSpd, c_fAddRotSpd * frames);
        Object.LocalAngles += new Vector3(0, m_fRotSpd * frames, 0);
        return Stir;
    }
}
