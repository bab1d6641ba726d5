namespace Kelu.MiniGames.MG042;

enum Tip { Watch, Cut, Across, Short }

/// <summary>
/// Cutting the sinews of meat, so that it stays flat in the pan. A ghostly knife first shows the cut of each; then they are cut,
/// in any order. The grade is the number of pieces that get done, out of three.
/// </summary>
sealed class MG042_Main : CookingGame
{
    public const int MG_CLEAR_MAX = 3;

    const int MG_CLEAR_LIMIT = 1020, EFF_C_KIRA_MAX = 15;

    static readonly Vector2 EFF_C_KIRA_POS = new(0, 50), EFF_C_KIRA_SIZE = new(320, 150);
    static readonly float EFF_C_KIRA_FRAME = qzSysDef.qzCHG_FPS(15), EFF_C_KIRA_WAIT = qzSysDef.qzCHG_FPS(30);
    static readonly float START_WAIT_FRAME = qzSysDef.qzCHG_FPS(20);

    /// <summary>The meat of each variant.</summary>
    public SceneObject[] p_FileData = [];

    SceneObject m_resFood = null!, RES_EFF_C_KIRA = null!;
    SceneObject? m_resMoveEffect, _item;
    SceneObject _tray = null!;
    Routine? _intro;
    Routine _play = null!;

    public MG042_Food m_scrFood { get; private set; } = null!;

    public override int Done => MG_Count.getMgCntMaru();

    protected override int Goal => MG_CLEAR_MAX;

    protected override bool IsBusy => !m_scrFood.IsWaitingForCut && !_play.IsDone;

    protected override SceneObject[] Pictured => Done > 0 ? [_tray] : [_tray, m_scrFood.Object];

    public Tip? Advice =>
        m_scrFood.IsShowing ? Tip.Watch : m_scrFood.Mishap ?? (m_scrFood.IsWaitingForCut ? Tip.Cut : null);

    protected override void Load()
    {
        m_resFood = p_FileData[VariantUpTo(p_FileData.Length - 1)];
        m_resMoveEffect = MG_IngredMove.Load();
        RES_EFF_C_KIRA = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira)!;
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _item = PutOutItem(StepItems.Board, MG042_Meat.Board(Object));
        _tray = MG042_Meat.Tray(Object).Hidden();
        MG_Count.SetInit(MG_CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(MG_CLEAR_LIMIT);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        _intro ??= StartRoutine(DropIn());
        return _intro.IsDone;
    }

    protected override void JustStart() => _play = StartRoutine(CutAll());

    protected override void ResultSet()
    {
        base.ResultSet();
        m_scrFood.Stop();
    }

    static Wait Frames(float frames) => Wait.Seconds(frames / qzSysDef._FPS_UPDATE);

    IEnumerator<Wait> DropIn()
    {
        yield return Frames(START_WAIT_FRAME);
        m_scrFood = MG042_Food.Entry(Object, m_resFood);
        var drop = task_IngredIn.Entry(m_scrFood.Object);
        yield return Wait.Until(drop.isEnd);
        drop.Release();
    }

    IEnumerator<Wait> CutAll()
    {
        while (true)
        {
            yield return Wait.For(m_scrFood.StartRoutine(m_scrFood.Play()));
            eff_PT_CircleKira.Entry(RES_EFF_C_KIRA, EFF_C_KIRA_POS.X, EFF_C_KIRA_POS.Y, EFF_C_KIRA_SIZE.Y, EFF_C_KIRA_SIZE.X,
                EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX)!.SetDispFace();
            MG_Count.plusMgCnt();
            yield return Frames(EFF_C_KIRA_WAIT);
            if (WasThatTheLast)
            {
                // It stays in sight, and a twin waits on the hidden tray.
                MG042_Meat.Serve(m_scrFood.Object.Copy(Object), _tray, Done - 1);
                yield break;
            }

            yield return Wait.For(StartRoutine(Move(eINGRED_MOVE_MODE.OUT)));
            MG042_Meat.Serve(m_scrFood.Object, _tray, Done - 1);
            m_scrFood = MG042_Food.Entry(Object, m_resFood);
            yield return Wait.For(StartRoutine(Move(eINGRED_MOVE_MODE.IN)));
        }
    }

    IEnumerator<Wait> Move(eINGRED_MOVE_MODE way)
    {
        var move = MG_IngredMove.Entry(m_scrFood.Object, way, m_resMoveEffect)!;
        yield return Wait.Until(move.Get_End);
        move.Release();
    }
}
