/*
 * Runs one round of deep-frying, with s_MoveFlag as its state. Load and InitSet fetch the effects
 * and build fryer, basket and oil; PreMainFunc then brings the basket in and drops the food, and
 * JustStart opens the first swipe. From there MainFunc calls RunStep, which goes through lowering,
 * frying, lifting and a short wait, and back to lowering while the food is raw. These phases share
 * the counter s_Cnt, so whoever starts one must leave it at 0. ResultSet grades from s_IngredState
 * and s_MoveFlag together.
 */
using static Kelu.Game._ePPT_SMOKE_00_STRENGTH_DEF;
using static Kelu.Game._ePPT_SMOKE_00_TYPE_DEF;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG311.DOG_INGRED_STATE;
using static Kelu.MiniGames.MG311.MOVE_CORN_DOG;

namespace Kelu.MiniGames.MG311;

enum Tip { Lower, Wait, Lift, TooSoon, Burnt }

/// <summary>
/// PRE_TOOL_IN has to stay first: nothing assigns it, and a new game starts in it only because it
/// is the default value.
/// </summary>
enum MOVE_CORN_DOG
{
    PRE_TOOL_IN, PRE_INGRED_IN, IN_COMMAND, CORN_DOG_IN_ANIM, CORN_DOG_STOP_COMMAND, END_CORN_DOG_OUT_ANIM, END_WAIT,
}

/// <summary>How done the food is. It only gets more so.</summary>
enum DOG_INGRED_STATE { PRE_BURN, OK, GOOD, KOGE }

/// <summary>
/// Deep-frying: lower the basket into the oil, and lift it while the gauge is in its best zone. What comes up raw goes down
/// again, and what stays in too long burns.
/// </summary>
sealed partial class MG311_CornDog : MiniGame
{
    /// <summary>
    /// The gauge runs to 720. Food is raw below 300, OK from 300 and GOOD from 480. The best zone
    /// drawn on the gauge ends at 480 + 120 = 600, but the food still counts as GOOD until it burns
    /// at 630.
    /// </summary>
    public const int METER_ALL_CNT = 720, METER_YELLOW_START_CNT = 300, METER_CLEAR_START_CNT = 480;
    public const int METER_CLEAR_DIV_CNT = 120, METER_CLEAR_AFTER_DIV_CNT = 30;

    const int p_TimeLimit = 10800;
    const float INGRED_START_IN_ANIM_CNT = 60, P_Y_FALL_START = 50, P_Y_TOOL_SET = 10, P_Y_SUIMEN_SMOKE = 6, P_Y_SUIMEN = 12;
    const string FryerItem = "MENU_GameSelect_dogfryer_01_02";

    /// <summary>By variant, the food.</summary>
    public SceneObject[] p_FileData = [];
    public SceneObject p_StartPos = null!;

    /// <summary>Marks the height of the oil.</summary>
    public SceneObject p_SuimenPosObj = null!;

    SceneObject p_FryerBaseObj = null!, p_FryerKagoObj = null!, p_IngredSetObj = null!, p_CommandPosObj = null!;
    SceneObject p_KogeSmokeData = null!, p_Part_Maru = null!, p_KiraParticle = null!, p_GushaData = null!, _bubbles = null!;
    SceneObject? s_objTool_Bowl_MENU;
    eff_PT_Smoke_00 s_SmokeTask = null!;
    MG_Line s_YajiData = null!;
    Liquid _oil = null!;
    MG311_CornDog_Ingred s_IngredModel = null!;
    task_ToolIn? s_ToolInTask;
    float s_Cnt;
    int s_ObjNo;

    public MOVE_CORN_DOG s_MoveFlag { get; private set; }

    /// <summary>
    /// Starts as PRE_BURN by default. Fry and Burn raise it, and nothing lowers it, so a second dip
    /// goes on from the state the first one reached.
    /// </summary>
    public DOG_INGRED_STATE s_IngredState { get; private set; }

    /// <summary>What a swipe moves.</summary>
    public Vector3 BasketPlace => p_CommandPosObj.Position;

    /// <summary>
    /// Null while the basket sinks, before the first swipe is open, and after food that is OK or
    /// GOOD has been lifted.
    /// </summary>
    public Tip? Advice => (s_MoveFlag, s_IngredState) switch
    {
        (IN_COMMAND, _) => Tip.Lower,
        (CORN_DOG_STOP_COMMAND, _) => IsAboutToBeGolden ? Tip.Lift : Tip.Wait,
        (END_CORN_DOG_OUT_ANIM or END_WAIT, PRE_BURN) => Tip.TooSoon,
        (END_CORN_DOG_OUT_ANIM or END_WAIT, KOGE) => Tip.Burnt,
        _ => null,
    };

    protected override void Load()
    {
        // Picks both the menu item and the food template, so it has to be a valid index of
        // p_FileData.
        s_ObjNo = VariantUpTo(p_FileData.Length - 1);
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        _bubbles = effPT_Bubble_EX.Load(eEFF_BUBBLE_TYPE._COM_00_00)!;
        p_KogeSmokeData = eff_PT_Common.LoadCustomEffect(pPT_Smoke_00_Koge)!;
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        SoundManager.loadSE(SE.SE_AGERU_LOOP_AGERU, SE.SE_AGERU_LOOP_ABURA);
    }

    protected override void InitSet()
    {
        p_FryerBaseObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_dogfryer_01_02)!.Copy(Object);
        p_FryerBaseObj.Add(new RoomWith());
        _oil = p_FryerBaseObj.GetInTree<Liquid>()!;
        // Hidden until PopBasketIn hands it to the entrance task.
        p_FryerKagoObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_dogfryer_01_01)!.Copy(Object).AsMover().Hidden();
        MoveBasket(P_Y_TOOL_SET);
        var basket = p_FryerKagoObj.Get<tool_dogfryer_01_01>()!;
        (p_IngredSetObj, p_CommandPosObj) = (basket.GetFoodPosObj(), basket.GetCommandPosObj());

        // The smoke starts out fixed over the oil. Surface hangs it on the food at the first lift.
        var smoke = eff_PT_Common.LoadCustomEffect(pPT_Smoke_00)!.Copy(p_SuimenPosObj).At(0, P_Y_SUIMEN_SMOKE, 0);
        s_SmokeTask = eff_PT_Smoke_00.GetComponentSub(smoke)!;

        s_objTool_Bowl_MENU = PutOutItem(ItemName(s_ObjNo), p_StartPos);
        PutOutItem(FryerItem, p_FryerBaseObj);
    }

    protected override void StartSet()
    {
        ShowSmoke(white: 0, black: 0, _NONE);
        SoundManager.playLoopSE(SE.SE_AGERU_LOOP_ABURA);
        TimeSystem.setLimit(p_TimeLimit);
    }

    /// <summary>The basket pops up over the fryer, and the food drops into it.</summary>
    protected override bool PreMainFunc()
    {
        // Returns true once the food lies in the basket. Before that come three waits: for the
        // menu item to arrive, for the basket's entrance to end, and for the food to fall.
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;

        if (s_MoveFlag == PRE_TOOL_IN)
        {
            // The first pass starts the entrance, later ones wait for it. DropFood changes
            // s_MoveFlag, so this branch is not entered again.
            if (s_ToolInTask == null) PopBasketIn();
            else if (s_ToolInTask.isEnd()) DropFood();
            return false;
        }

        bool isIn = FrameCounter.Reaches(ref s_Cnt, INGRED_START_IN_ANIM_CNT);
        // Falls at an even speed: from 50 at the start to 25 after 30 frames. The last frame sets
        // exactly 0, whatever the counter has overshot.
        s_IngredModel.Object.At(0, isIn ? 0 : P_Y_FALL_START * (1 - s_Cnt / INGRED_START_IN_ANIM_CNT), 0);
        if (isIn)
        {
            s_IngredModel.Land();
            qzModelUtil.SetColliderAll(p_FryerKagoObj, eColliderType.BOX, false);
            SoundManager.playSE(SE.SE_CHIGIRU_CHIGIRERU);
        }
        return isIn;
    }

    protected override void JustStart()
    {
        // The swipe check must exist before the arrow, because ShowArrow passes the arrow on to
        // s_CommandTask.
        AwaitSwipe(IN_COMMAND_ANGLE);
        ShowArrow(Vector3.Zero, new(90, 360, 0));
        s_MoveFlag = IN_COMMAND;
    }

    protected override void MainFunc()
    {
        RunStep();
        // Time may run out only while the player can swipe. During the movements and the wait it
        // is held back, so a lift that has begun still comes to its end.
        HoldTimeUp(s_MoveFlag is not (IN_COMMAND or CORN_DOG_STOP_COMMAND));
        if (IsTimeUp) _GameMainCommon.GameEndInit();
    }

    protected override void ResultSet()
    {
        // Runs after a finished lift as well as after time-up. Food still in the oil at time-up is
        // graded by the state it has reached, so OK gives NORMAL without a lift.
        if (s_IngredState == KOGE) keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        // IN_COMMAND is set only in JustStart, so raw food in that state was never lowered and
        // gets BAD_ZERO, as burnt food does. Raw food that has been in the oil gets BAD.
        _GameMainCommon.GameResult(s_IngredState switch
        {
            GOOD => MINIGAMESCORE.GOOD,
            OK => MINIGAMESCORE.NORMAL,
            PRE_BURN when s_MoveFlag != IN_COMMAND => MINIGAMESCORE.BAD,
            _ => MINIGAMESCORE.BAD_ZERO,
        });
    }

    protected override SceneObject[] Pictured => [p_FryerKagoObj];

    void PopBasketIn()
    {
        effPT_Bubble_EX.Entry(_bubbles, p_FryerBaseObj, eEFF_BUBBLE_TYPE._COM_00_00, eEFF_BUBBLE_COLOR.DEF,
            eEFF_BUBBLE_MOVE_PAT.HIROGARU, new(0, P_Y_SUIMEN, 0), false);
        s_ToolInTask = task_ToolIn.Entry(p_FryerKagoObj);
    }

    void DropFood()
    {
        s_ToolInTask!.Release();
        // Placed under the basket's food position, so its local height is measured from there and
        // it moves with the basket from now on.
        s_IngredModel = p_FileData[s_ObjNo].Copy(p_IngredSetObj).At(0, P_Y_FALL_START, 0).Get<MG311_CornDog_Ingred>()!;
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        s_MoveFlag = PRE_INGRED_IN;
    }

    /// <summary>
    /// Without a strength only the amounts of white and black change, and the strength set last
    /// stays. Lift relies on this to keep golden food smoking at _MIDDLE.
    /// </summary>
    void ShowSmoke(float white, float black, _ePPT_SMOKE_00_STRENGTH_DEF? strength = null)
    {
        if (strength is { } value)
        {
            s_SmokeTask.SetStrength(_ePPT_SMOKE_00_TYPE_WHITE, value);
            s_SmokeTask.SetStrength(_ePPT_SMOKE_00_TYPE_BLACK, value);
        }
        s_SmokeTask.SetParticlePower(_ePPT_SMOKE_00_TYPE_WHITE, white);
        s_SmokeTask.SetParticlePower(_ePPT_SMOKE_00_TYPE_BLACK, black);
    }
}
