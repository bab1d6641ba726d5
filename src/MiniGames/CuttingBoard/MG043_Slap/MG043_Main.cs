namespace Kelu.MiniGames.MG043;

enum Tip { Pound, Prick, FreshSpot, Beside, Bone }

enum eMG043_MG_NO { BEEF, PORK, CHICKEN, LAMB, MAX }

/// <summary>
/// Meat is made tender: each click pounds it, or pricks it with a fork. A fresh spot counts ten times as much as one that has
/// been hit already. The grade is how far a meter got.
/// </summary>
sealed class MG043_Main : CookingGame
{
    const int MG_CLEAR_LIMIT = 420, EFF_C_KIRA_MAX = 15;

    static readonly Vector2 EFF_C_KIRA_SIZE = new(320, 300);
    static readonly Vector3 ToolPlace = new(-12.9f, 1.7f, -3);
    static readonly float EFF_C_KIRA_FRAME = qzSysDef.qzCHG_FPS(15), EFF_C_KIRA_WAIT = qzSysDef.qzCHG_FPS(30);

    /// <summary>The meat of each variant.</summary>
    public SceneObject[] m_resIngred = [];

    SceneObject OBJ_MANAITA = null!, RES_EFF_C_KIRA = null!, _tray = null!;
    SceneObject? _item;

    /// <summary>Lies beside the meat until play begins.</summary>
    SceneObject _tool = null!;

    MG_Meter MG_METER = null!;
    eff_PT_LightEx m_cmpKira = null!;
    task_IngredIn? _drop;
    Routine? _finish;

    public MG043_Food m_scrFood { get; private set; } = null!;

    public override int Done => m_scrFood.m_iSlapNo;

    protected override int Goal => MG043_Food.SLAP_MAX;

    protected override bool IsBusy => _finish is null ? m_scrFood.IsDirection() : !_finish.IsDone;

    protected override SceneObject[] Pictured => [_tray, m_scrFood.OBJ_FOOD];

    public Tip? Advice => _finish != null ? null : m_scrFood.Mishap ?? Opening;

    public Tip Opening => m_scrFood.IsPricked ? Tip.Prick : Tip.Pound;

    protected override void Load()
    {
        RES_EFF_C_KIRA = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira)!;
        MG_METER = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        MG_METER.SetMaxAndBlink(MG043_Food.SLAP_MAX);
        m_cmpKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.ORANGE_00);
        m_cmpKira.BurstSize = 0.5f;
    }

    protected override void InitSet()
    {
        OBJ_MANAITA = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(Object).At(0, 0, 0);
        BoardSide.Dress(OBJ_MANAITA);
        _tray = MG043_Meat.Tray(Object).Hidden();
        OBJ_MANAITA.Add(new BoxCollider { Center = new(0, 0.5f, 0), Size = new(40, 1, 22), IsTrigger = true });
        _item = PutOutItem(StepItems.Board, OBJ_MANAITA);
        m_scrFood = MG043_Food.Entry(Object, m_resIngred[VariantUpTo(m_resIngred.Length - 1)]);
        m_scrFood.Set_Resources(MG_METER, OBJ_MANAITA, m_cmpKira);
        m_scrFood.Object.Active = false;
        _tool = m_scrFood.IsPricked
            ? Tools.Fork.Build(OBJ_MANAITA).At(ToolPlace - 2.4f * Vector3.UnitZ).Scaled(MG043_Meat.ForkSize)
            : Tools.Mallet.Build(OBJ_MANAITA).At(ToolPlace + Vector3.UnitY).Turned(0, 0, 90).Scaled(MG043_Meat.MalletSize);
    }

    protected override void StartSet() => TimeSystem.setLimit(MG_CLEAR_LIMIT);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        _drop ??= task_IngredIn.Entry(m_scrFood.Object);
        if (!_drop.isEnd()) return false;
        _drop.Release();
        return true;
    }

    protected override void JustStart()
    {
        m_scrFood.Set_Main();
        _tool.Active = false;
    }

    protected override void Play()
    {
        if (_finish != null) return;
        m_scrFood.TakeTap();
        if (Done >= Goal) _finish = StartRoutine(Celebrate());
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        m_scrFood.Set_End();
    }

    IEnumerator<Wait> Celebrate()
    {
        yield return Wait.Until(() => !m_scrFood.IsDirection());
        m_scrFood.Set_End();
        eff_PT_CircleKira.Entry(RES_EFF_C_KIRA, 0, 0, EFF_C_KIRA_SIZE.Y, EFF_C_KIRA_SIZE.X, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
        yield return Wait.Seconds(EFF_C_KIRA_WAIT / qzSysDef._FPS_UPDATE);
    }
}
