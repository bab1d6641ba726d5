using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG045;

enum Tip { Fold, Toss, Mix, Done }

/// <summary>
/// Mixing by hand: each swipe up tosses what is in the bowl, and so many tosses make it one. Batter for macarons is folded bowl
/// by bowl, each in a colour of its own.
/// </summary>
sealed partial class MG045_BowlAeru : StepwiseGame<Tip>
{
    const float DIV_WAVE = 0.5f, PRE_HAND_MOVE_CNT = 30, PRE_WAIT_CNT = 60, END_WAIT_CNT = 60, WAVE_CNT = 10;

    static readonly Vector3 HAND_L_START_POS = new(10, 0, 20);

    /// <summary>By variant.</summary>
    public MG045_BowlAeru_Data[] p_FileData = [];

    /// <summary>What is swiped, and where the success mark shows.</summary>
    public SceneObject p_CommandObj = null!;

    /// <summary>Where the finished bowls gather.</summary>
    public FinishedRow Finished = null!;

    MG045_BowlAeru_Data s_GameData = null!;
    SceneObject s_BowlObj = null!, p_MaruData = null!, p_IngredMoveEffect = null!;
    SceneObject? _item;
    BowlFood _food = null!;
    Utensil _right = null!;
    Utensil? _left;
    MG_Line s_YajiData = null!;
    MG_Meter? s_MeterTask;
    task_ModelWarning s_WaveTask = null!;
    Routine? _intro;
    int s_ClearNum;
    bool _isMixed;

    /// <summary>The bowls that are done.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => s_GameData.CLEAR_MAX;

    /// <summary>The tosses of the present bowl.</summary>
    public int s_OneCommandNum { get; private set; }

    /// <summary>The share of all tosses that is done.</summary>
    public float Mixed => (s_ClearNum + (float)s_OneCommandNum / s_GameData.ONE_AERU_NUM) / s_GameData.CLEAR_MAX;

    public Tip Opening => s_GameData.Opening;

    public bool CanToss => Step != null;

    public Tip? Advice => _isMixed ? Tip.Done : CanToss || !_food.IsAtRest ? Opening : null;

    /// <summary>One hand holds the bowl then, instead of a second fork.</summary>
    bool CheckOneHandHold() => s_GameData.Bowls.Tool == Tools.Spatula;

    protected override void Load()
    {
        s_GameData = p_FileData[VariantUpTo(p_FileData.Length - 1)];
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        if (s_GameData.CLEAR_MAX > 1) MG_Count.Load(m_objMainParent2D);
        else s_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_IngredMoveEffect = MG_IngredMove.Load()!;
    }

    protected override void InitSet()
    {
        s_BowlObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(Object).At(0, 0, 0).AsMover();
        FillBowl();
        _right = Utensil.Build(Object, s_GameData.Bowls.Tool, isLeft: false);
        if (!CheckOneHandHold()) _left = Utensil.Build(Object, s_GameData.Bowls.Tool, isLeft: true);
        _item = PutOutItem(ItemName(Array.IndexOf(p_FileData, s_GameData)), s_BowlObj);
        if (s_GameData.CLEAR_MAX > 1) MG_Count.SetInit(s_GameData.CLEAR_MAX);
        else s_MeterTask!.SetMaxAndBlink(s_GameData.ONE_AERU_NUM);
    }

    protected override void StartSet() => TimeSystem.setLimit(s_GameData.p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        _intro ??= StartRoutine(CheckOneHandHold() ? HoldBowl() : TakeForks());
        return _intro.IsDone;
    }

    /// <summary>The last bowl stays where it is mixed.</summary>
    protected override SceneObject[] Pictured =>
        Done > 0 && !IsOver ? [Finished.Object] : [Finished.Object, s_BowlObj];

    protected override IEnumerator<Wait> Steps()
    {
        s_WaveTask = task_ModelWarning.Entry(s_BowlObj)!;
        s_WaveTask.Set_Frame(WAVE_CNT, 1);
        s_WaveTask.Set_SE(SE.SE_MAX);
        while (true)
        {
            for (s_OneCommandNum = 0; s_OneCommandNum < s_GameData.ONE_AERU_NUM; s_OneCommandNum++)
            {
                yield return AwaitSwipe();
                Toss();
                yield return Wait.Until(() => _food.IsAtRest);
                SoundManager.playSE(SE.SE_KATACHIWOTSUKURU);
            }

            _isMixed = true;
            // While the bowl rests, only what moves in it is drawn anew.
            s_BowlObj.Moving = false;
            if (s_GameData.CLEAR_MAX > 1) MG_Count.plusMgCnt();
            eff_PT_ox.EntryEff_Heart(p_MaruData, p_CommandObj);
            yield return FrameCounter.Frames(END_WAIT_CNT);
            s_ClearNum++;
            if (IsOver) break;

            _isMixed = false;
            yield return Wait.For(StartRoutine(ChangeBowl()));
            yield return Wait.For(StartRoutine(Pour()));
        }
    }

    Wait AwaitSwipe()
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(p_CommandObj, 90, StartJustTouchFlag: false);
        swipe.qzSetLineCommandYaji(s_YajiData);
        return Command(Opening, () =>
        {
            if (swipe.qzCheckLineCommand() != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND) return false;
            swipe.qzReleaseLineCommandTask();
            return true;
        });
    }

    void Toss()
    {
        s_BowlObj.Moving = true;
        _food.Toss((s_OneCommandNum + 1f) / s_GameData.ONE_AERU_NUM);
        _right.Toss();
        _left?.Toss();
        float angle = Chance.Range(0f, 360f);
        s_WaveTask.Set_MoveLen(DIV_WAVE * Maths.Cos(angle), 0, DIV_WAVE * Maths.Sin(angle));
        s_WaveTask.Set_Mode(eMODELWARNING_MODE.START);
        s_MeterTask?.Set(s_OneCommandNum + 1, 2);
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA);
    }
}
