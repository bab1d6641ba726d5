/*
 * Runs the stirring game as a chain of steps held in s_MoveFlag. Run looks at the current step
 * once per call and puts the next one in its place: containers are brought, swiped and poured one
 * after another, then the tool drops in and stirring begins. PreMainFunc drives the intro, Play
 * the rest, and each follows Run with Whirl. A bowl that flies off goes through the OUT steps and
 * NEXT_IN, and the new one is filled with what had been poured.
 */
using static Kelu.MiniGames.MG005.MG005_MOVE;

namespace Kelu.MiniGames.MG005;

enum Tip { Pour, Stir, Slow, Thrown }

/// <summary>The intro's steps, then those of stirring, then those of a bowl that has flown off.</summary>
enum MG005_MOVE
{
    /// <summary>
    /// The order matters: steps are compared with &lt; and &gt;, as in Advice and IsBusy, so a new
    /// step has to go into the right group.
    /// </summary>
    BASE_NAME_DISP, IN_INGRED_SET, IN_INGRED_IN_WAIT, IN_INGRED_IN_WAIT_COUNTDOWN, IN_INGRED_INPUT_WAIT, IN_INGRED_ANIM, ITEM_IN,
    COMMAND, END_WAIT, END,
    OUT_FUTTOBI_PRE_BICHA, OUT_FUTTOBI, OUT_MOVE_WAIT, OUT_MOVE, NEXT_IN,
}

/// <summary>
/// Stirring in a bowl: the player pours the ingredients in, then draws fifty strokes around the bowl. Each stroke speeds up the
/// contents, and whoever stirs them too fast loses the bowl, and all strokes so far.
/// </summary>
sealed partial class MG005_Roll : CookingGame
{
    public const int ROLL_PLAY_MAX = 50;

    const int p_TimeLimit = 10800, p_TimeLimitInIngred = 240;
    const float BASE_NAME_DISP_CNT = 60, START_MOVE_IN_CNT = 20, END_WAIT_CNT = 60;

    /// <summary>A stroke splashes this much above the bowl's foot.</summary>
    const float SplashHeight = 6;

    static readonly Vector3 IN_INGRED_POS = new(-8, 15, 2);

    public SceneObject p_Bowl = null!, p_Item = null!;

    /// <summary>What is seen of the tool, with the hand that holds it.</summary>
    public SceneObject HeldTool = null!;
    public SceneObject p_Part_Maru = null!, p_ShockEffect = null!, p_GushaData = null!;
    public MG_Meter p_MeterTask = null!;

    /// <summary>What the mixture is for, which stands where a thrown bowl lands.</summary>
    public SceneObject NextFood = null!;

    /// <summary>Of the circle in which stirring begins, in design units.</summary>
    public float p_TouchCheckR;

    MG005_MOVE s_MoveFlag;
    /// <summary>
    /// Shared by the timed steps, which never overlap. It has to be 0 when such a step begins.
    /// </summary>
    float s_Cnt;
    /// <summary>
    /// Both the index of the container in turn and the number of those already emptied.
    /// </summary>
    int s_InIngredNum;
    Camera p_Camera = null!;
    SceneObject s_SplashData = null!, s_BichaData = null!, s_BuruburuData = null!, s_YajiTask = null!, s_YajiTask_IN = null!;
    SceneObject?[] p_InIngredData = [];
    SceneObject? s_FileData_MenuObj, s_objTool_Bowl_MENU;
    BowlContents _contents = null!;
    qzTouchCheck_Line s_Command_Line = null!;

    public MG005_MOVE Step => s_MoveFlag;

    /// <summary>What is being poured from.</summary>
    public MG_InIngredAnim s_InIngredTask { get; private set; } = null!;

    public MG005_Roll_Ingred s_IngredTask { get; private set; } = null!;

    public Tip? Advice => s_MoveFlag switch
    {
        IN_INGRED_IN_WAIT_COUNTDOWN or IN_INGRED_INPUT_WAIT => Tip.Pour,
        COMMAND => MathF.Abs(s_IngredTask.GetSpd()) >= WAVE_START_SPD ? Tip.Slow : Tip.Stir,
        >= OUT_FUTTOBI_PRE_BICHA => Tip.Thrown,
        _ => null,
    };

    Mixture Mixture { get; } = Mixture.Of(keluGameInfo.MG_GET_GAMEPARANUM());

    static bool IsPlayUnderWay => _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE);

    bool IsSwiped => s_Command_Line.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND;

    public override int Done => s_CommandNum;

    protected override int Goal => ROLL_PLAY_MAX;

    /// <summary>
    /// True from the last stroke's END_WAIT on and for as long as a thrown bowl is being replaced,
    /// but false again at END.
    /// </summary>
    protected override bool IsBusy => s_MoveFlag > COMMAND && s_MoveFlag != END;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiTask = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_ROLL)!;
        s_YajiTask_IN = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S)!;
        s_SplashData = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._01_00)!;
        s_BichaData = MG_RecoveryWipe.Load(Mixture.Splat)!;
        s_BuruburuData = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_EF_BuruBuru)!;
        s_FileData_MenuObj = Menu_GameSelect_Item.LoadObjItem(ItemName(Mixture.Number));
        // One entry for each pour in the mixture's order, so that s_InIngredNum fits both arrays.
        p_InIngredData = Array.ConvertAll(Mixture.Pours, pour => MG_InIngredAnim.Load(pour.Container));
    }

    protected override void InitSet()
    {
        // Nothing has been poured yet, so this gives only what the mixture holds at first. The
        // tool is handed over here although it stays hidden until TakeTool.
        FillBowl();
        s_BowlBody = p_Bowl.Get<RigidBody>()!;
        s_BowlTask = p_Bowl.Add<MG005_Roll_Bowl>();
        s_objTool_Bowl_MENU = Menu_GameSelect_Item.EntryObjItem(ItemName(Mixture.Number), 1, s_FileData_MenuObj);
        Menu_GameSelect_Item.SetObjItem_Start(s_objTool_Bowl_MENU, 0, p_Bowl);
        Menu_GameSelect_Item.RunObjItem(s_objTool_Bowl_MENU, p_Bowl.LocalPosition);
        p_Item.Active = false;
    }

    protected override void StartSet()
    {
        // Each container adds 240 to the limit, so pouring does not eat up stirring time: with two
        // it is 10800 + 480 = 11280.
        TimeSystem.setLimit(p_TimeLimit + p_TimeLimitInIngred * Mixture.Pours.Length);
        p_MeterTask.m_Max = ROLL_PLAY_MAX;
        p_MeterTask.BlinkSet(ROLL_PLAY_MAX, true);
    }

    /// <summary>Play begins with the first container or, if there is nothing to pour, when the tool is in the bowl.</summary>
    protected override bool PreMainFunc()
    {
        // No step begins before the bowl has come to rest.
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        Run();
        Whirl();
        // At IN_INGRED_IN_WAIT_COUNTDOWN the container is in place, but Run asks for the swipe
        // only once play is under way.
        return s_MoveFlag is IN_INGRED_IN_WAIT_COUNTDOWN or COMMAND;
    }

    protected override void Play()
    {
        // Cleared before Run, so that a touch from the call before does not carry over.
        s_TouchFlag = false;
        Run();
        Whirl();
    }

    protected override SceneObject[] Pictured => [p_Bowl];

    protected override void EndWait()
    {
        s_TouchFlag = false;
        Whirl();
    }

    void Run()
    {
        // The result is stored after the called method returns, so a method here must return the
        // next step; setting s_MoveFlag itself would be overwritten. A step whose condition is not
        // met falls through to the last arm and stays. END and OUT_MOVE_WAIT have no arm, so Run
        // does not lead out of them.
        s_MoveFlag = s_MoveFlag switch
        {
            BASE_NAME_DISP => ShowFirstName(),
            IN_INGRED_SET => BringIngredient(),
            IN_INGRED_IN_WAIT when s_InIngredTask.IsEnd_MoveIn() => IN_INGRED_IN_WAIT_COUNTDOWN,
            IN_INGRED_IN_WAIT_COUNTDOWN when IsPlayUnderWay => AskToPour(),
            IN_INGRED_INPUT_WAIT when IsSwiped => BeginPour(),
            IN_INGRED_ANIM => FollowPour(),
            ITEM_IN when FrameCounter.Reaches(ref s_Cnt, START_MOVE_IN_CNT) => AskForStirring(),
            COMMAND => Stir(),
            END_WAIT when FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT) => END,
            OUT_FUTTOBI_PRE_BICHA => AwaitCrash(),
            OUT_FUTTOBI when s_BichaTask.CheckEnd() => ClearUp(),
            OUT_MOVE when s_IngredMove.Get_End() => BringNewBowl(),
            NEXT_IN when s_IngredMove.Get_End() && s_CameraTask.Get_End() => GoOn(),
            _ => s_MoveFlag,
        };
    }

    /// <summary>Fills the bowl with what has been poured so far, unstirred.</summary>
    void FillBowl()
    {
        _contents = BowlContents.Build(p_Bowl, Mixture, p_Item);
        // With s_InIngredNum at 2, pours 0 and 1 are put in at once, without their animation, so a
        // replaced bowl does not have to be poured again.
        for (int i = 0; i < s_InIngredNum; i++) _contents.Pour(i, atOnce: true);
        s_IngredTask = _contents.Turning.Add(new MG005_Roll_Ingred());
    }

    MG005_MOVE ShowFirstName()
    {
        // The counter is still 0 only in the first call, so the name is set once. Without pours
        // the tool comes straight away.
        if (s_Cnt == 0) MG_IngredName.SetIngredName_RecpeTbl();
        if (Mixture.Pours.Length == 0) return TakeTool();
        return FrameCounter.Reaches(ref s_Cnt, BASE_NAME_DISP_CNT) ? IN_INGRED_SET : BASE_NAME_DISP;
    }

    MG005_MOVE BringIngredient()
    {
        // s_InIngredNum is within the array here: ShowFirstName has ruled out an empty list, and
        // FollowPour comes back only while containers are left.
        s_InIngredTask = MG_InIngredAnim.Entry(p_InIngredData[s_InIngredNum], IN_INGRED_POS)!;
        s_InIngredTask.SetParent(Object);
        s_InIngredTask.Set_ParticleSortingLayer();
        // The container waits untipped until BeginPour starts it.
        s_InIngredTask.Set_AnimStart(false);
        s_InIngredTask.Object.Add(new SphereCollider { Center = new(0, 2, 0), Radius = 6.5f, IsTrigger = true });
        MG_IngredName.SetIngredName_RecpeTbl();
        return IN_INGRED_IN_WAIT;
    }

    MG005_MOVE AskToPour()
    {
        // IsSwiped reads this check, so it has to exist before IN_INGRED_INPUT_WAIT is entered.
        s_Command_Line = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, s_InIngredTask.Object, 180, false);
        s_Command_Line.qzSetLineCommandYaji_Object(s_InIngredTask.Object, s_YajiTask_IN);
        return IN_INGRED_INPUT_WAIT;
    }

    MG005_MOVE BeginPour()
    {
        s_InIngredTask.Set_AnimStart(true);
        s_Command_Line.qzReleaseLineCommandTask();
        return IN_INGRED_ANIM;
    }

    MG005_MOVE FollowPour()
    {
        // The contents rise as soon as something flows, not when the container is empty. The flag
        // lets each container count once, though this runs on until the animation ends.
        if (s_InIngredTask.Poured > 0 && !s_InIngredDispFlag)
        {
            s_InIngredDispFlag = true;
            _contents.Pour(s_InIngredNum);
        }

        if (!s_InIngredTask.IsEnd()) return IN_INGRED_ANIM;

        s_InIngredTask.Release();
        s_InIngredDispFlag = false;
        // Counted up before the comparison: of two containers, the first gives 1 < 2 and brings
        // the next, the second gives 2 < 2 and brings the tool.
        return ++s_InIngredNum < Mixture.Pours.Length ? IN_INGRED_SET : TakeTool();
    }

    MG005_MOVE TakeTool()
    {
        p_Item.Active = true;
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        // The name's display may have used the counter, and ITEM_IN measures its own 20 from 0.
        s_Cnt = 0;
        return ITEM_IN;
    }
}
