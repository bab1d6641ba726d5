using Step = Kelu.MiniGames.MG139.MG139_Ingred.Proc;

namespace Kelu.MiniGames.MG139;

/// <summary>The crêpe. The game starts each thing that happens to it, and asks when that is over.</summary>
sealed class MG139_Ingred : Component
{
    public enum Proc
    {
        PreSpread, Spreading, SpreadEnd, RollSpread = 10, BakeFront = 20, BakeFrontEnd, Turning = 30, TurnEnd, BakeBack = 40,
        BakeBackEnd, Bringing = 50, Collapse = 61, CollapseEnd, Scorch = 90, End = 99,
    }

    const float c_fFrm_Spreading = 0.5f * qzSysDef._FPS_UPDATE, GrowsTo = 0.9f;
    const float c_fFrm_BakeFront = 0.6f * qzSysDef._FPS_UPDATE, c_fFrm_BakeBack = 0.6f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_Turning = 1.3f * qzSysDef._FPS_UPDATE, c_fFrm_Bringing = 1.3f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_Collapse = 0.5f * qzSysDef._FPS_UPDATE;

    public CrepeModel Model = null!;

    Step m_iProc;
    float m_fCounter;
    int _edge;

    public bool IsProcSpreadEnd => m_iProc == Step.SpreadEnd;

    public bool IsProcBakeFrontEnd => m_iProc == Step.BakeFrontEnd;

    public bool IsProcBakeBackEnd => m_iProc == Step.BakeBackEnd;

    public bool IsProcCollapseEnd => m_iProc == Step.CollapseEnd;

    public static MG139_Ingred Entry(SceneObject res, SceneObject parent, Vector3 place) =>
        res.Copy(parent).At(place).Scaled(0).Get<MG139_Ingred>()!;

    public void Release() => Object.Destroy();

    public void SetProcSpreading() => Begin(Step.Spreading);

    /// <param name="direction">Where the spreader begins, in degrees about y.</param>
    public void SetProcRollSpread(float direction)
    {
        Object.Scaled(1);
        Model.SpreadFrom = direction;
        Begin(Step.RollSpread);
    }

    /// <param name="level">How far the spreader has turned, in degrees.</param>
    public void SetSpreadLevel(float level) => Model.Spread = level / MG139_Main.c_fRollMax;

    public void SetProcBakeFront()
    {
        Model.Bake(isFront: true);
        Begin(Step.BakeFront);
    }

    public void SetProcTurning() => Begin(Step.Turning);

    public void SetProcBakeBack()
    {
        Model.Bake(isFront: false);
        Begin(Step.BakeBack);
    }

    public void SetProcBringing() => Begin(Step.Bringing);

    /// <param name="edge">Right, left, far or near, as the player sees them.</param>
    public void SetProcCollapse(int edge)
    {
        _edge = edge;
        Begin(Step.Collapse);
    }

    public void SetProcScorch()
    {
        Model.Burn();
        Begin(Step.Scorch);
    }

    protected override void OnUpdate()
    {
        m_iProc = m_iProc switch
        {
            Step.Spreading => Pass(c_fFrm_Spreading, share => Object.Scaled(GrowsTo * share)) ? Step.SpreadEnd : m_iProc,
            Step.BakeFront when FrameCounter.Reaches(ref m_fCounter, c_fFrm_BakeFront) => Step.BakeFrontEnd,
            Step.Turning => Pass(c_fFrm_Turning, Model.Flip) ? Step.TurnEnd : m_iProc,
            Step.BakeBack when FrameCounter.Reaches(ref m_fCounter, c_fFrm_BakeBack) => Step.BakeBackEnd,
            Step.Bringing => Pass(c_fFrm_Bringing, Model.FlipAside) ? Step.End : m_iProc,
            Step.Collapse => Pass(c_fFrm_Collapse, share => Model.Fold(_edge, share)) ? Step.CollapseEnd : m_iProc,
            _ => m_iProc,
        };
    }

    void Begin(Step step) => (m_iProc, m_fCounter) = (step, 0);

    /// <summary>Shows how much of a move has passed, and answers whether all has.</summary>
    bool Pass(float frames, Action<float> show)
    {
        m_fCounter += qzSysDef.qzCOUNT_UP();
        show(Math.Min(m_fCounter / frames, 1));
        return m_fCounter >= frames;
    }
}
