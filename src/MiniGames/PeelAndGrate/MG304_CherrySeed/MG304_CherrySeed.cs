using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG304;

enum Tip { Press, Early, Missed }

/// <summary>
/// Stoning cherries: a hand tosses them, one at a time, into a pitter that is to be pressed while a cherry lies in it. Pressed
/// too early, it knocks the cherry back. This half sets the game up; the other plays it.
/// </summary>
sealed partial class MG304_CherrySeed : CookingGame
{
    /// <summary>So many are to be stoned.</summary>
    public const int CHERRY_SEED_TAKE_PLAY_MAX = 20;

    /// <summary>Where the cherries fly off, and where the middle of one is that lies in the pitter.</summary>
    public const float P_X_CHERRY_SEED_TAKE_INGRED = 8, P_Y_CHERRY_SEED_TAKE_INGRED = 12;
    public const float P_X_CHERRY_SEED_TAKE_ITEM = -5, P_Y_CHERRY_SEED_TAKE_ITEM = 15;

    const int p_TimeLimit = 2600, CHALLENGE_TIME = 3600;
    const float CHALLENGE_PLUS_EX_TIME = 30;

    static readonly Vector3 HandPlace = new(P_X_CHERRY_SEED_TAKE_INGRED + 2.25f, P_Y_CHERRY_SEED_TAKE_INGRED - 1, -2);

    /// <summary>By height.</summary>
    public static readonly CHERRY_SEED_TAKE_TBL[] CherrySeedTakeDataTbl =
        [new(25.5f, 120, 3), new(22.5f, 95, 2), new(20.5f, 75, 1)];

    public SceneObject p_IngredData = null!, p_SeedData = null!;

    /// <summary>The basket that the cherries come from.</summary>
    public SceneObject Supply = null!;

    /// <summary>The stoned ones.</summary>
    public Gathering Bowl = null!;

    SceneObject _hand = null!, _pitter = null!;
    SceneObject? p_AreaKiraData, _item;
    tool_tanenuki_00 s_ToolTask = null!;
    eff_PT_LightEx? s_EffectTask;
    MG_Line s_YajiData = null!;
    [NullIfNeverSet] MG_IngredMove? s_HandMove, s_ItemMove;
    int s_ChallengePlusTime;

    protected override void Load()
    {
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH)
            .When(() => s_ClearCnt == 0).PaleWhen(() => Coming?.IsInPitter != true);
        p_AreaKiraData = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_PT_AreaKira);
        MG304_CherrySeed_Ingred.LoadSe();
        SoundManager.loadSE(TossSound, PressSound);
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _item = PutOutItem(ItemName(0), Object.Position);
        MG_Count.SetInit(CHERRY_SEED_TAKE_PLAY_MAX);
    }

    protected override void StartSet()
    {
        _hand = Hand_Common.SetInit(Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_02)!,
            Hand_Common.LoadAnim(eKELU_HAND_ANIM_NO.hand_02_MG304), Object).At(HandPlace).Hidden();
        _pitter = Tool_Common.Load(eRES_TOOL_COMMON.tool_tanenuki_00)!.Copy(Object)
            .At(P_X_CHERRY_SEED_TAKE_ITEM, P_Y_CHERRY_SEED_TAKE_ITEM, 0).Hidden();
        s_ToolTask = _pitter.Get<tool_tanenuki_00>()!;
        TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : p_TimeLimit);

        var (high, mid, low) = (CherrySeedTakeDataTbl[0], CherrySeedTakeDataTbl[1], CherrySeedTakeDataTbl[2]);
        s_ChallengePlusTime = (int)(CHALLENGE_PLUS_EX_TIME + (1 - TimeRatioDrop)
            * (low.MoveCnt * LowsInARound + mid.MoveCnt * MidsInARound + high.MoveCnt) / (LowsInARound + MidsInARound + 1));
    }

    /// <summary>The hand comes in with the first cherry, and the pitter from the other side.</summary>
    protected override bool PreMainFunc()
    {
        if (s_HandMove is null)
        {
            if (!HasArrived(_item)) return false;

            _hand.Active = _pitter.Active = true;
            Launch(isFirst: true);
            s_IngredTask[0].Object.SetParent(_hand, keepWorldPose: true);
            s_HandMove = MG_IngredMove.Entry(_hand, eINGRED_MOVE_MODE.IN, null, -MG_IngredMove.MOVE_WIDTH, in_fHeight: 0)!;
            s_ItemMove = MG_IngredMove.Entry(_pitter, eINGRED_MOVE_MODE.IN)!;
        }

        if (!s_HandMove.Get_End() || !s_ItemMove!.Get_End()) return false;

        s_HandMove.Release();
        s_ItemMove.Release();
        s_IngredTask[0].Object.SetParent(Object, keepWorldPose: true);
        return true;
    }

    protected override void JustStart()
    {
        s_ToolTask.SetTouchCheck(true);
        s_YajiData.Line_MdlPosOfs(s_ToolTask.GetYajiObj(), YAJI_OFS, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        if (IsChallenge) s_EffectTask = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override SceneObject[] Pictured => [Done > 0 ? Bowl.Object : Supply];
}
