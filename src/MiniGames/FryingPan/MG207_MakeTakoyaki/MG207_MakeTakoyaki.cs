using static Kelu.Game._EFF_MG_NORMAL_SMOKE_MODE;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG207;

enum Tip { Turn, Hurry, TooEarly, FellApart, TooWide, Burnt }

/// <summary>
/// Turning octopus balls (takoyaki): one after another of nine is done and puffs up, and a stroke across it and back turns it
/// over. Whoever strokes too early twice tears it, and whoever waits too long burns it.
/// </summary>
sealed class MG207_MakeTakoyaki : CookingGame
{
    public const int CLEAR_MAX = 9;

    const float INIT_ANIM_CNT = 180, END_WAIT_CNT = 60;
    const SE Sizzling = SE.SE_KYOTSU_YAKU_LOOP_JYAKU;

    /// <summary>At the back of the plate, where the cloud veils no ball.</summary>
    static readonly Vector3 SmokePlace = new(0, 4, -12);

    public SceneObject p_IngredData = null!;
    public int p_TimeLimit = 10800;

    /// <summary>The one ball that the finger is on.</summary>
    public MG207_MakeTakoyaki_Ingred? Touched;

    int s_ClearNum;
    float s_Cnt;
    Routine? _finale;
    SceneObject? _item;
    SceneObject p_PlateObj = null!;
    SceneObject p_MaruData = null!, p_BatsuData = null!, p_BackSmokeData = null!, p_AreaKiraData = null!;

    /// <summary>In the order in which they are done.</summary>
    public MG207_MakeTakoyaki_Ingred[] s_IngredTask { get; private set; } = [];

    /// <summary>How many balls the player has turned.</summary>
    public override int Done => s_ClearNum;

    /// <summary>For a while, arrows show what is to be done to each ball once its time has come.</summary>
    public bool IsIntroducing => s_Cnt > 0;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => !IsOver;

    protected override bool IsOver => _finale?.IsDone == true;

    public Tip? Advice =>
        !IsAnyLeft ? null
        : Caption.Said is not Tip.TooWide && Array.Exists(s_IngredTask, static ball => ball.IsAboutToBurn) ? Tip.Hurry
        : Tip.Turn;

    bool IsAnyLeft => Array.Exists(s_IngredTask, static ball => ball.IsLeft);

    protected override int GameStatusFlag => GAME_COMMON_TASK_TBL.F_GAME_STATUS_NO_TIMER;

    protected override void Load()
    {
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_BatsuData = eff_PT_Common.LoadCustomEffect(pPT_NG_SMOKE_00_00)!;
        p_BackSmokeData = eff_PT_Common.LoadCustomEffect(pPT_MGNormalSmoke)!;
        p_AreaKiraData = eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira)!;
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        p_PlateObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_takoyaki_00)!.Copy(Object).At(0, 0, 0);
        SetIngred();
        eff_PT_MGNormalSmoke.Entry(p_BackSmokeData, p_PlateObj, SmokePlace, _TOOL_NABE_00_00).SetAppImmediately();
        _item = PutOutItem(ItemName(VariantUpTo(0)), p_PlateObj);
        MG_Count.SetInit(CLEAR_MAX);
        SoundManager.playLoopSE(Sizzling);
    }

    protected override void StartSet() => TimeSystem.setLimit(p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (s_IngredTask[0].Arrow == null) Array.ForEach(s_IngredTask, static ball => ball.SetYaji());
        return FrameCounter.Reaches(ref s_Cnt, INIT_ANIM_CNT);
    }

    protected override void Play()
    {
        foreach (var ball in s_IngredTask) Judge(ball);
        if (Array.TrueForAll(s_IngredTask, static ball => ball.CheckEnd())) _finale ??= StartRoutine(Celebrate());
    }

    IEnumerator<Wait> Celebrate()
    {
        yield return FrameCounter.Frames(END_WAIT_CNT);
        if (Done < Goal) yield break;
        eff_PT_AreaKira.SetExecute(p_AreaKiraData.Copy(m_objMainParent2D));
        yield return FrameCounter.Frames(END_WAIT_CNT);
    }

    protected override SceneObject[] Pictured => [p_PlateObj];

    /// <summary>Gives the balls random hollows.</summary>
    void SetIngred()
    {
        List<int> hollows = [.. Enumerable.Range(0, CLEAR_MAX)];
        s_IngredTask = new MG207_MakeTakoyaki_Ingred[CLEAR_MAX];
        for (int rank = 0; rank < CLEAR_MAX; rank++)
        {
            int drawn = Chance.Range(0, hollows.Count);
            var hollow = p_PlateObj.Child($"{eRES_TOOL_COMMON.tool_takoyaki_00}/pos_food_{hollows[drawn]:00}")!;
            hollows.RemoveAt(drawn);
            s_IngredTask[rank] = MG207_MakeTakoyaki_Ingred.SetInit(p_IngredData, hollow, rank, p_BackSmokeData, this);
        }
    }

    void Judge(MG207_MakeTakoyaki_Ingred ball)
    {
        if (ball.CheckCommandOK())
        {
            ball.SetCommandOKFunc();
            s_ClearNum++;
            After(BallLook.SecondsInTheAir, () => eff_PT_ox.EntryEff_Heart(p_MaruData, ball.Object));
            MG_Count.plusMgCnt();
        }
        else if (ball.CheckCommandNG())
        {
            ball.SetCommandNGFunc();
            eff_PT_ox.EntryEff_Heart(p_BatsuData, ball.Object);
            MG_Count.missMgCnt();
        }

        // "Burnt!" goes on about the next one.
        if (ball.TakeMistake() is { } mistake && (mistake != Tip.Burnt || IsAnyLeft)) Caption.Say(mistake);
    }
}
