using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG184;

enum Tip { Wait, GoOn, Missed, Late, Done }

enum MG184_MOVE { COMMAND, MISS, END_WAIT, END }

/// <summary>
/// Sifting flour in rhythm: icons slide along a tap bar, and a click while one is at its target squeezes the sifter. A click at
/// the wrong time stops the bar for a while. This file sets the stage.
/// </summary>
sealed partial class MG184_shifter : CookingGame
{
    public const int CLEAR_MAX = 25;

    const float HAND_IN_CNT = 20, TAP_MOVE_FRM = 120, TAP_STOP_FRM = 30, TAP_1ST_FRM = 180, TAP_ENT_FRM = 30;
    const int TimeLimit = 1500, CHALLENGE_TIME = 3600;

    /// <summary>From the bar's target to its button, on the screen.</summary>
    const float ToButton = 110;

    static readonly Vector3 HAND_OUT_POS = new(-43, 13.4f, 0), HAND_START_POS = new(-11.6f, 13.4f, 0);
    static readonly Vector3 TAP_IN_POS = new(-650, 0, -1);

    /// <summary>What a wrong click shakes out of the sifter.</summary>
    public SceneObject FlourCloud = null!;

    SceneObject _powder = null!, _crushMark = null!, _sparkles = null!;
    SceneObject _bowl = null!, _hand = null!, _sifter = null!, _mesh = null!;
    PowderHeap _heap = null!, _unsifted = null!;
    FruitFace _face = null!;
    eff_PT_LightEx? SpreadTask;
    task_ModelCircleJump? s_JunpTask;
    MG_Meter? s_MeterTask;
    MG_Line s_YajiData = null!;
    SceneObject? _item;

    /// <summary>Null once it has closed.</summary>
    public MG_TapBar? s_TapBar { get; private set; }

    /// <summary>Above the sifter, and in a challenge below the count of the combo.</summary>
    static Vector3 TAP_POS => new(250, IsChallenge ? 150 : 174, 10);

    /// <summary>How much sooner all comes than at the easy difficulty.</summary>
    static float Haste => 1 - 0.5f * keluGameInfo.GET_MG_RANK() switch
    {
        MG_RANK_DEF.NORMAL => 0.25f,
        MG_RANK_DEF.HARD => 0.5f,
        _ => 0,
    };

    protected override void Load()
    {
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH)
            .When(() => s_MoveFlag == MG184_MOVE.COMMAND && Done == 0 && s_TapBar!.GetStat() == MG_TAPBAR_STAT.OK_NOW);
        s_YajiData.Line(-TAP_POS.X - ToButton, TAP_POS.Y);
        if (!IsChallenge) s_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        _powder = effPT_Powder_EX.Load(eEFF_POWDER_TYPE._01_00)!;
        _crushMark = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        _sparkles = eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira)!;
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _bowl = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(Object).At(0, 0, 0);
        _heap = PowderHeap.In(_bowl, Tools.Bowl, Sifter.Flour);
        _heap.Object.NeverShaded().WithoutShadow();

        _hand = Hand_Common.SetInit(
            Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_01)!, Hand_Common.LoadAnim(eKELU_HAND_ANIM_NO.hand_01_MG184), Object);
        _hand.At(HAND_OUT_POS);
        Sifter.TakeHandle(_hand);
        qzModelAnim_Mecanim.SetStop(_hand.Get<Animator>());
        _sifter = Tool_Common.Load(eRES_TOOL_COMMON.tool_shifter_00)!.Copy(_hand).At(0, 0, 0);
        _unsifted = _sifter.GetInTree<PowderHeap>()!;
        _face = _sifter.GetInTree<FruitFace>()!;
        _mesh = _sifter.Child("tool_konahurui_00/pos_EF_00")!;
        s_JunpTask = task_ModelCircleJump.Entry(_hand, HAND_START_POS, 0, HAND_IN_CNT);
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), _hand);

        s_MeterTask?.SetMaxAndBlink(CLEAR_MAX);
        if (!IsChallenge) return;
        SpreadTask = eff_PT_Common.LoadCustomEffect(pPT_LightEx)!.Copy(m_objMainParent2D).Get<eff_PT_LightEx>()!;
        SpreadTask.LoadLightType(EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override void StartSet() => TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item) || !s_JunpTask!.IsEnd()) return false;
        s_JunpTask.Release();
        MG_IngredName.SetIngredName_RecpeTbl();
        s_TapBar = MG_TapBar.LoadEntry(TAP_POS.X, TAP_POS.Y, TAP_POS.Z, set: 0);
        s_TapBar.EntryIcon(TAP_IN_POS, TAP_MOVE_FRM, TAP_1ST_FRM);
        return true;
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        s_TapBar?.SetEnd();
    }

    protected override SceneObject[] Pictured => _sifted > 0 ? [_bowl] : [_bowl, _sifter];
}
