using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG015;

/// <summary>
/// Tearing leaves off a cabbage or lettuce, left and right in turn: a flick of the right speed takes one, a gentle one only makes
/// the head sway, and a hard one sends it tumbling. The grade is the share of the leaves.
/// </summary>
sealed class MG015_TakeLettuce : CookingGame
{
    const int MG_CLEAR_LIMIT = 720;

    /// <summary>By variant.</summary>
    public SceneObject[] m_resIngreds = [];

    /// <summary>Holds the leaves that have come off.</summary>
    public SceneObject Torn = null!;

    static readonly float EFF_C_KIRA_WAIT = qzSysDef.qzCHG_FPS(30);
    static readonly Vector3 MENU_POS_SET = new(0, 50, 0);

    SceneObject m_resFood = null!, OBJ_MANAITA = null!;
    eff_PT_AreaKira m_cmpLinkedAreaKira = null!;
    SceneObject? _foodItem;
    LeafEffects _effects = null!;
    float m_fCount;

    public scr015_Food m_scrFood { get; private set; } = null!;

    public Tip? Advice => IsOver ? null : m_scrFood.Mistake ?? Tip.Flick;

    public override int Done => m_scrFood.m_iLeavesNo;

    protected override int Goal => m_scrFood.OBJ_LEAVES.Length;

    protected override bool IsBusy => IsOver ? m_fCount < EFF_C_KIRA_WAIT : m_scrFood.IsReacting;

    protected override MINIGAMESCORE Grade => Grades.ByThirds(Done, Goal);

    protected override void Load()
    {
        m_resFood = m_resIngreds[VariantUpTo(m_resIngreds.Length - 1)];
        var light = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        _effects = new(
            eff_PT_Common.LoadCustomEffect(pPT_Gusha), effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._03_00),
            effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._03_01), eff_PT_Common.LoadCustomEffect(pPT_Shock_00),
            eff_PT_Common.LoadCustomEffect(pPT_EF_shock_07_01), light);
    }

    protected override void InitSet()
    {
        OBJ_MANAITA = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(Object).At(0, 0, 0);
        _foodItem = PutOutItem(ItemName(VariantUpTo(m_resIngreds.Length - 1)), Object.PointToWorld(MENU_POS_SET));
        PutOutItem(StepItems.Board, OBJ_MANAITA);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(MG_CLEAR_LIMIT);
        qzGesture.EntryGesture();
        m_scrFood = scr015_Food.Entry(Object, m_resFood)!;
        m_scrFood.Effects = _effects;
        m_cmpLinkedAreaKira =
            eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira), m_objMainParent2D, Vector3.Zero)!;
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_foodItem)) return false;
        return m_scrFood.DropIn();
    }

    protected override void JustStart() => m_scrFood.Set_Main();

    protected override void Play()
    {
        if (!IsOver) return;
        if (m_fCount == 0) m_cmpLinkedAreaKira.SetExecute();
        m_fCount += qzSysDef.qzCOUNT_UP();
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        m_scrFood.Set_End();
    }

    protected override SceneObject[] Pictured => [OBJ_MANAITA, m_scrFood.Object, Torn];
}

/// <summary>The templates of the marks and splashes that answer a flick.</summary>
sealed record LeafEffects(
    SceneObject? Crush, SceneObject? SplashRight, SceneObject? SplashLeft, SceneObject? Stars, SceneObject? Puff,
    eff_PT_LightEx Light);
