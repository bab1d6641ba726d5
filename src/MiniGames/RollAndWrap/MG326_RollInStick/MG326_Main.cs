using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG326;

enum Tip { Wind, Slipping, Fallen, Late, Ready }

/// <summary>
/// Winding ropes of dough around moulds that hang on a stand: each stroke to the left turns the mould a little further. Dough
/// that is left alone slips off. The grade is how many horns are wound in time.
/// </summary>
sealed class MG326_Main : StepwiseGame<Tip>
{
    public const int c_iClearCntMax = 3;

    /// <summary>Of the dough's object over the stand.</summary>
    public const float DoughHeight = 2;

    const int c_fTimeLimit = 1800, c_fRot_Input = 180;
    const float c_fHeight_CircleKira = 250, c_fWidth_CircleKira = 150, c_fFrm_CircleKira = 90;

    static readonly Vector3 c_vec3Pos_RollTool = default, c_vec3Pos_Ingred = new(0, DoughHeight, 0);
    static readonly Vector3 c_vec3Pos_InstLine = new(0, 12, 0), c_vec3Rot_InstLine = new(0, 90, 90);
    static readonly Vector3 c_vec3ItemPosition = new(0, 50, 0);

    /// <summary>Templates: the dough, and the stand from which the mould hangs.</summary>
    public SceneObject m_resIngred = null!, m_resRollTool = null!;

    /// <summary>The ropes that wait at the stand's right, and the horns at its left.</summary>
    public SceneObject[] Waiting = [], Wound = [];

    SceneObject m_resTool = null!, m_resCircleKira = null!, m_resEfGusha = null!;
    SceneObject? m_resIngredMove, _item;
    static readonly Vector3 OnHorn = new(0, 190, 0);

    MG_Line m_cmpMGLine = null!, _tap = null!;
    qzTouchCheck_Line m_cmpInput = null!;
    bool _hasFallen;
    int m_iClearCount;

    /// <summary>Who did something in time, but not the right thing, has to read again what that is.</summary>
    bool _hasTried;

    /// <summary>Horns wound.</summary>
    public override int Done => m_iClearCount;

    protected override int Goal => c_iClearCntMax;

    public MG326_RollTool? m_cmpRollTool { get; private set; }

    public MG326_Ingred m_cmpIngred { get; private set; } = null!;

    public Tip? Advice =>
        _hasFallen ? m_cmpIngred.HasBegun ? Tip.Fallen : _hasTried ? Tip.Wind : Tip.Late
        : Step is null ? null
        : m_cmpIngred.IsEnd() ? Tip.Ready
        : m_cmpIngred is { IsSlipping: true, HasBegun: true } ? Tip.Slipping : Tip.Wind;

    protected override void Load()
    {
        VariantUpTo(0);
        m_resTool = Tool_Common.Load(eRES_TOOL_COMMON.tool_cornet_type_00)!;
        m_resCircleKira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        m_resEfGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        m_resIngredMove = MG_IngredMove.Load();
        m_cmpMGLine = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S)
            .When(() => Step != null && !m_cmpIngred.IsEnd());
        _tap = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH)
            .When(() => Step != null && m_cmpIngred.IsEnd());
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _item = PutOutItem(ItemName(0), Object.PointToWorld(c_vec3ItemPosition));
        MG_Count.SetInit(c_iClearCntMax);
    }

    protected override void StartSet()
    {
        m_cmpMGLine.Line360_3D(
            Object.PointToWorld(c_vec3Pos_InstLine), MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, c_vec3Rot_InstLine);
        TimeSystem.setLimit(c_fTimeLimit);
    }

    /// <summary>The first stand hops in.</summary>
    protected override bool PreMainFunc()
    {
        if (m_cmpRollTool == null && Menu_GameSelect_Item.IsObjItem_End(_item)) MakeIngred();
        return m_cmpRollTool != null && m_cmpRollTool.IsEndApp();
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        m_cmpIngred.SetNoInput();
    }

    protected override SceneObject[] Pictured => [m_iClearCount > 0 ? Wound[0].Parent! : m_cmpRollTool!.Object];

    protected override bool EndsAside => true;

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            m_cmpRollTool!.SetProcWait();
            SetInput();
            yield return Command(Tip.Wind, ProcInput);

            m_cmpInput.qzReleaseLineCommandTask();
            bool isWound = m_cmpIngred.IsEnd();
            yield return Wait.For(StartRoutine(isWound ? Praise() : Drop()));
            if (isWound) PutOnTray();
            m_cmpRollTool.SetProcWaitEscape(isWound);
            yield return Wait.Until(m_cmpRollTool.IsEnd);
            m_cmpRollTool.Release();
            if (m_iClearCount == c_iClearCntMax) yield break;

            _hasFallen = _hasTried = false;
            MakeIngred();
            yield return Wait.Until(m_cmpRollTool.IsEndApp);
        }
    }

    IEnumerator<Wait> Praise()
    {
        eff_PT_CircleKira.Entry(m_resCircleKira, 0, 0, c_fHeight_CircleKira, c_fWidth_CircleKira)!.SetDispFace();
        MG_Count.plusMgCnt();
        m_iClearCount++;
        yield return FrameCounter.Frames(c_fFrm_CircleKira);
    }

    /// <summary>The horn hops off the stand with its mould.</summary>
    void PutOnTray()
    {
        var stand = m_cmpRollTool!.Object;
        Gathering.Hop(Wound[m_iClearCount - 1], WindingRope.PlaceOn(stand));
        stand.Descendant(HornMould.Cone)!.Active = m_cmpIngred.Object.Active = false;
    }

    IEnumerator<Wait> Drop()
    {
        _hasFallen = true;
        m_cmpIngred.SetProcPreFall();
        yield return Wait.Until(m_cmpIngred.IsEnd);
    }

    /// <summary>Brings a fresh mould with its dough.</summary>
    void MakeIngred()
    {
        m_cmpRollTool = MG326_RollTool.Entry(m_resRollTool, m_objMainParent, m_resTool, c_vec3Pos_RollTool);
        m_cmpRollTool.Initialize(m_resIngredMove);
        m_cmpIngred = MG326_Ingred.Entry(m_resIngred, m_cmpRollTool.Object, c_vec3Pos_Ingred);
        m_cmpIngred.Initialize(m_resEfGusha);
        foreach (var (i, rope) in Waiting.Index()) rope.Active = m_iClearCount + i + 1 < c_iClearCntMax;
    }

    void SetInput()
    {
        m_cmpInput = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(
            Object, m_cmpRollTool!.Object, c_fRot_Input, StartJustTouchFlag: false);
        m_cmpInput.qzPassLineCommandYaji(m_cmpMGLine);
        _tap.Line_MdlFollowOfs(m_cmpRollTool.Object, OnHorn, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_cmpIngred.StartNoInputCounting();
    }

    /// <summary>Counts strokes, until the dough is wound up or slips off.</summary>
    bool ProcInput()
    {
        if (m_cmpIngred.IsNoInput()) return true;
        if (!qzInput.GetTpDat().m_bTouchOn) return false;

        _hasTried = true;
        if (m_cmpInput.qzCheckLineCommand() == LINE_MOVE_FLAG_COMMAND)
        {
            m_cmpRollTool!.AddRollCount();
            m_cmpIngred.AddRollCount();
            m_cmpInput.qzCheckLineRestart();
        }

        return m_cmpIngred.IsEnd();
    }
}
