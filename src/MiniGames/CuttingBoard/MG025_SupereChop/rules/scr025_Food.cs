namespace Kelu.MiniGames.MG025;

/// <summary>What is minced: its ingredients drop in one by one and become a heap, which each chop makes finer.</summary>
public sealed class scr025_Food : Component
{
    const SE SE_FRY = SE.SE_KYOTSU_TOBUOTO_HANYOU, SE_PUT = SE.SE_WD1_KYOTSU_BOFUN;
    const SE SE_CUT = SE.SE_TAP_GIRI_KATAIMONO, SE_END = SE.SE_BUNNKATSU_GIRI_KATAIMONO;

    static readonly float FIRST_IN_WAIT_CNT = qzSysDef.qzCHG_FPS60(30);
    static readonly float CHOP_FRAME = qzSysDef.qzCHG_FPS(3), EFF_FADE_FRAME = qzSysDef.qzCHG_FPS(5);
    static readonly Vector3 CHOP_EFF_SCALE = new(1.05f, 0.9f, 1.05f), EFF_FOOD_OFS = new(0, 2, 0);

    /// <summary>The heap, whose first animation shows one stage a second.</summary>
    public SceneObject RES_MODEL = null!;
    public string[] ANIM_NAME = [];

    /// <summary>The ingredients that drop in before the heap is there.</summary>
    public SceneObject[] RES_PIECE = [];

    /// <summary>The number of the last stage.</summary>
    public float ANIM_FRAME_MAX;

    /// <summary>The chops that it takes.</summary>
    public int CHOP_MAX;

    public eRES_EFF_PT ChipsKind;
    public Color32 ChipsColor;

    SceneObject RES_EFF_FOOD = null!, RES_EFF_SMOKE = null!, m_objModel = null!;
    SceneObject[] m_objPiece = [];
    Animator m_comAnim = null!;
    MG_IngredMove? m_scrIngredMove;
    task_ModelScaleEffect? m_scrScaleEffect;
    Step m_iProc;
    float m_fCount, m_fAnimTime;
    int m_iPieceNo;

    enum Step { Idle = 0, Flying = 22, Landing = 24, Pause = 25 }

    /// <summary>The chops so far.</summary>
    public int m_iChopNo { get; private set; }

    public static scr025_Food? Entry(SceneObject parent, SceneObject? template) =>
        Given.Template(template) ? template.Copy(parent).GetInTree<scr025_Food>() : null;

    public static void LoadSound() => SoundManager.loadSE(SE_FRY, SE_PUT, SE_CUT, SE_END);

    public void Set_Start()
    {
        m_objPiece = [.. RES_PIECE.Select(piece => piece.Copy(Object.Parent).Hidden())];
        if (m_objPiece.Length == 0) ShowHeap();
        Throw();
    }

    public bool IsEnd() => m_iProc == Step.Idle;

    /// <summary>Answers the share that is done.</summary>
    public float Set_Chop()
    {
        float share = ++m_iChopNo / (float)CHOP_MAX;
        if (m_fAnimTime + 1 <= ANIM_FRAME_MAX * share)
        {
            LeaveFadingCopy();
            m_fAnimTime++;
        }

        qzModelAnim_Mecanim.ChangeAnim_Second(m_comAnim, 0, 0, m_fAnimTime);
        qzModelAnim_Mecanim.SetStop(m_comAnim);
        task_ModelScaleEffect.Entry(Object, CHOP_FRAME, CHOP_EFF_SCALE);
        var chips = qzParticle.Entry(RES_EFF_FOOD, m_objModel.Position + EFF_FOOD_OFS, in_bAutoKill: true);
        qzParticle.ChangeColor(chips, ChipsColor);
        SoundManager.playSE(share < 1 ? SE_CUT : SE_END);
        return share;
    }

    protected override void OnCreated()
    {
        RES_EFF_FOOD = eff_PT_Common.LoadParticle(ChipsKind)!;
        RES_EFF_SMOKE = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_smoke_12_00)!;
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Flying when m_scrIngredMove!.Get_End():
                m_scrIngredMove.Release();
                Land();
                break;
            case Step.Landing when m_scrScaleEffect!.Get_End():
                m_scrScaleEffect.Release();
                m_iProc = Step.Pause;
                break;
            case Step.Pause when m_objPiece.Length == 0:
                m_iProc = Step.Idle;
                break;
            case Step.Pause when FrameCounter.Reaches(ref m_fCount, FIRST_IN_WAIT_CNT):
                if (++m_iPieceNo < m_objPiece.Length) Throw();
                else Merge();
                break;
        }
    }

    SceneObject Thrown() => m_objPiece.Length == 0 ? Object : m_objPiece[m_iPieceNo];

    void Throw()
    {
        var thrown = Thrown();
        thrown.Active = true;
        m_scrIngredMove = MG_IngredMove.Entry(thrown, eINGRED_MOVE_MODE.IN_Z);
        SoundManager.playSE(SE_FRY);
        MG_IngredName.SetIngredName_RecpeTbl();
        m_iProc = Step.Flying;
    }

    void Land()
    {
        m_scrScaleEffect = task_ModelScaleEffect.Entry(Thrown(), in_AutoRelease: false);
        qzParticle.Entry(RES_EFF_SMOKE, Thrown().Position, in_bAutoKill: true);
        SoundManager.playSE(SE_PUT);
        m_iProc = Step.Landing;
    }

    /// <summary>The heap takes the place of the ingredients.</summary>
    void Merge()
    {
        ShowHeap();
        foreach (var piece in m_objPiece) piece.Destroy();
        m_iProc = Step.Idle;
    }

    void ShowHeap()
    {
        m_objModel = RES_MODEL.Copy(Object);
        m_comAnim = Object.GetInTree<Animator>()!;
        qzModelAnim_Mecanim.SetTime(m_comAnim, qzModelAnim_Mecanim.GetStateHashID(m_comAnim, 0, ANIM_NAME[0]), 0, 0, 0);
        qzModelAnim_Mecanim.SetStop(m_comAnim);
    }

    /// <summary>The old stage dissolves over the new one.</summary>
    void LeaveFadingCopy()
    {
        var old = m_objModel.Copy(Object.Parent);
        (old.Position, old.LocalScale) = (m_objModel.Position, 1.01f * Vector3.One);
        old.GetInTree<Animator>()!.Remove();
        qzModel_Material.SetShaderAuto_Alpha(old, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        task_CellFade.EntryTask_Kill(old, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, EFF_FADE_FRAME, 0, killObject: true);
    }
}
