using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG328;

enum Tip { Pull, Tear, Careful, Torn }

/// <summary>
/// Pulling pieces off a rice cake: rub up and down until one is large enough, and swipe to tear it off. Who pulls too often
/// spoils it. This file sets the stage.
/// </summary>
sealed partial class MG328_MochiTearing : CookingGame
{
    public const int CLEAR_MAX = 5;

    const float INGRED_IN_CNT = 30, BOFUN_ANIM_CNT = 0.1f, HAND_IN_CNT = 20;

    /// <summary>How far above the board the rice cake begins to fall, and the time limit in frames.</summary>
    const int P_Y_BASE_START = 40, p_TimeLimit = 2700;

    static readonly Vector3 BOFUN_MAX_SCALE = new(1.2f), BOFUN_MIN_SCALE = new(0.9f);
    static readonly Vector3 HAND_START_POS = new(30, 3, 4), HAND_POS = new(5.7f, 1.2f, 0);

    public SceneObject p_BaseIngredData = null!, p_IngredData = null!, p_NGIngredData = null!;

    /// <summary>A touch pulls while it is on this; the arrow lies in its middle.</summary>
    public SceneObject p_CommandPosData = null!;

    /// <summary>The pieces on the tray, which appear one after another.</summary>
    public SceneObject[] Served = [];

    /// <summary>It looks on.</summary>
    public LivingModel Rabbit = null!;

    SceneObject s_GushaData = null!, s_MaruData = null!, s_IngredMoveEffect = null!, s_ShockEffect = null!;
    SceneObject s_Block = null!;
    SceneObject? s_objTool_Bowl_MENU;
    PullingHand s_HandR = null!;
    MG_Line s_YajiData = null!, s_LineYajiData = null!;
    MG_Guide s_Guide = null!;
    Animator s_SizeAnimator = null!;
    Routine? _intro, _play;
    int s_ClearNum;

    /// <summary>Good pieces so far.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => !_isAwaitingPull && _play?.IsDone != true;

    protected override void Load()
    {
        VariantUpTo(0);
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE)
            .When(() => _isAwaitingPull && s_CommandCnt < OK_COMMAND_NUM && !s_CommandFlag, isReminder: true);
        s_LineYajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        s_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        s_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        s_ShockEffect = eff_PT_Common.LoadCustomEffect(pPT_EF_shock_04_00)!;
        s_IngredMoveEffect = MG_IngredMove.Load()!;
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        s_Block = p_BaseIngredData.Copy(Object).At(0, P_Y_BASE_START, 0);
        s_HandR = PullingHand.Build(Object, HAND_START_POS);
        s_objTool_Bowl_MENU = PutOutItem(ItemName(0), s_Block);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        _intro ??= StartRoutine(Arrive());
        return _intro.IsDone;
    }

    protected override void JustStart()
    {
        var guide = MG_Guide.Load(eKELU_GUIDE_FILE_NO.Guide_22_00)!;
        s_Guide = MG_Guide.Entry(guide, eKELU_GUIDE_FILE_NO.Guide_22_00, Object, Vector3.Zero, Vector3.One);
        s_SizeAnimator = s_Guide.Object.GetInTree<Animator>()!;
        qzModelAnim_Mecanim.SetStop(s_SizeAnimator);
        s_YajiData.Line360_MdlPos_3D(p_CommandPosData, MG_LINE_PAT_SLIDE, Vector3.Zero);
        _play = StartRoutine(TearAll());
    }

    protected override SceneObject[] Pictured => [s_ClearNum > 0 ? Served[0].Parent! : s_Block];

    protected override bool EndsAside => true;

    /// <summary>The rice cake falls onto the board, and the hand reaches for it.</summary>
    IEnumerator<Wait> Arrive()
    {
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        Tween.MoveToLocal(s_Block, Vector3.Zero, INGRED_IN_CNT / qzSysDef._FPS_UPDATE);
        yield return FrameCounter.MoreThan(INGRED_IN_CNT);
        task_Bofun.Entry_Relative(s_Block, s_Block, BOFUN_MAX_SCALE, BOFUN_MIN_SCALE, BOFUN_ANIM_CNT, SE.SE_NONE, 0, true);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        Tween.MoveToLocal(s_HandR.Object, HAND_POS, HAND_IN_CNT / qzSysDef._FPS_UPDATE);
        yield return FrameCounter.MoreThan(HAND_IN_CNT);
    }
}
