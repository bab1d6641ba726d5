/*
 * Drives the cooking as a chain of steps kept in m_iProc. InitSet puts out the pan, the egg in it,
 * the ingredient and the tool; PreMainFunc brings the bowl and holds play back until it has
 * arrived; JustStart asks for the first swipe. From then on Play looks at the current step, and
 * the method it picks returns the step to go on with. Advice, IsBusy and the automatic player read
 * the same step, so a new or moved step has to be considered there too.
 */
using static Kelu.MiniGames.MG230.MG230_Main.Proc;

namespace Kelu.MiniGames.MG230;

enum Tip { Pour, Stir, Nearly, Hurry, Fold, Push, Tap, Now, Missed, Burnt }

/// <summary>
/// An omelette: the player pours the egg, stirs until it sets, folds it, pushes it to the far side of the pan, and knocks on the
/// pan in time until it has rolled up. Whoever waits too long burns it.
/// </summary>
sealed partial class MG230_Main : CookingGame
{
    const int c_iClearMax = 3, c_fTimeLimit = 1560;
    const float SecondsToSetDown = 0.3f, FramesToPan = 3;
    /// <summary>
    /// Turns 0.2 seconds into a number of updates, the unit in which the hand's jump in BringEgg is
    /// timed.
    /// </summary>
    const float c_fFrm_HandInto = 0.2f * qzSysDef._FPS_UPDATE;
    const string m_strItemFileName_Tool = "MENU_GameSelect_Frypan00";
    const SE c_seYakuLoop = SE.SE_KYOTSU_YAKU_LOOP_JYAKU, c_seYakuOne = SE.SE_KYOTSU_YAKU_ONESHOT_KYOU;
    const SE c_sePan = SE.SE_KYOTSU_FRYING_PAN_KAESU;
    const float PanVolume = 2;

    static readonly Vector3 c_vec3IngredPosition = new(0, 0, -10), c_vec3PanPosition = new(0, 0, 10);
    static readonly Vector3 c_vec3InIngredPosition = new(70.04176f, 10.3f, 0);
    static readonly Vector3 c_vec3ItemPosition = new(74.04176f, 50, 0), c_vec3ToolPosition = new(74.04176f, 4.3f, 0);

    /// <summary>Where stirring begins, and the spatula.</summary>
    public SceneObject m_objLinked_TpRoll = null!, m_objLinked_RollTool = null!;
    public eff_PT_AreaKira m_cmpLinkedAreaKira = null!;
    public eff_PT_MGNormalSmoke m_cmpLinkedMGSmoke = null!;
    public SceneObject m_resPtLight = null!, m_resPtKoge = null!, m_resIngred = null!, m_resInIngred = null!;

    /// <summary>
    /// Index 0 holds the food and 1 the tool, the same numbers that InitSet passes to EntryObjItem.
    /// </summary>
    readonly SceneObject?[] m_resMgItem = new SceneObject?[2];
    Proc m_iProc;
    int m_iClearCnt;
    /// <summary>
    /// One counter for the timed steps, such as WaitStirInputEfEnd, WaitShiftBackEfEnd and
    /// CompDirection. They can share it because only one step is current at a time.
    /// </summary>
    float m_fCounter;
    Camera m_objCamera = null!;
    Menu_GameSelect_Item? m_cmpMenuItem;
    tool_frypan_00_00 m_cmpPan = null!;
    SceneObject m_resTimingTouch = null!, _swipeArrow = null!, _stirArrow = null!;
    SceneObject m_objHandHave = null!;
    task_ModelCircleJump m_cmpMove = null!;

    /// <summary>
    /// Names without a number go on from the one before, so WaitShiftBackEfEnd is 22 and seven more
    /// steps would fit before WaitTonTonInput at 30. PreEntryIngred has to stay 0, since m_iProc
    /// starts there without being set.
    /// </summary>
    public enum Proc
    {
        PreEntryIngred = 0, PreWaitIngredIn = 1,
        WaitInIngredInput = 10, WaitInIngredOut, WaitInIngred, WaitStirInput, WaitStirInputEfEnd, WaitRollHalfCameraMoveEnd,
        WaitRollHalfEnd, WaitFoldUpInput, WaitFoldUpWaitPan, WaitFoldUpEnd, WaitShiftBackInput, WaitShiftBackEnd,
        WaitShiftBackEfEnd,
        WaitTonTonInput = 30, WaitTonTonEnd, WaitTonTonTimingEnd,
        CompDirectionCameraMove = 50, CompDirection,
        ScorchDirection = 61,
        End = 99,
    }

    public Proc Step => m_iProc;

    public SceneObject m_objPan { get; private set; } = null!;

    public MG230_Ingred m_cmpIngred { get; private set; } = null!;

    /// <summary>The bowl of beaten egg.</summary>
    public MG_InIngredAnim m_cmpInIngred { get; private set; } = null!;

    public override int Done => m_iClearCnt;

    protected override int Goal => c_iClearMax;

    /// <summary>
    /// Not busy means that the player is being waited for, or that it is over. A new step that
    /// waits for input has to be added to this list.
    /// </summary>
    protected override bool IsBusy =>
        m_iProc is not (WaitInIngredInput or WaitStirInput or WaitFoldUpInput or WaitShiftBackInput or WaitTonTonInput
            or WaitTonTonTimingEnd or End);

    protected override bool IsOver => m_iProc == End;

    protected override MINIGAMESCORE Grade => Grades.ByThirds(Done, Goal);

    /// <summary>
    /// The order of the arms matters. While the ring isn't at its moment, the first knocking arm
    /// answers: Missed after a hasty knock, Tap before the first success, otherwise nothing. Only
    /// when IsWait is true does WaitTonTonInput get down to Now. In the same way, Hurry comes
    /// before the plain Stir, Fold and Push, which would otherwise hide it.
    /// </summary>
    public Tip? Advice => m_iProc switch
    {
        WaitInIngredInput => Tip.Pour,
        WaitInIngredOut or WaitInIngred => Tip.Stir,
        WaitTonTonInput or WaitTonTonTimingEnd when !m_cmpTimingTouch.IsWait() =>
            _wasHasty ? Tip.Missed : m_iTimingClearCnt == 0 ? Tip.Tap : null,
        WaitStirInput when ShouldHurry => Tip.Hurry,
        WaitFoldUpInput or WaitShiftBackInput when IsAboutToBurn => Tip.Hurry,
        WaitStirInput => m_cmpIngred.IsNearlySet ? Tip.Nearly : Tip.Stir,
        WaitFoldUpInput => Tip.Fold,
        WaitShiftBackInput => Tip.Push,
        WaitTonTonInput => Tip.Now,
        ScorchDirection => Tip.Burnt,
        _ => null,
    };

    protected override void Load()
    {
        m_objCamera = qzModel_CameraMain.Get_clsCamera()!;
        m_resMgItem[0] = Menu_GameSelect_Item.LoadObjItem(ItemName(0));
        m_resMgItem[1] = Menu_GameSelect_Item.LoadObjItem(m_strItemFileName_Tool);
        m_resTimingTouch = task_TimingTouch.Load()!;
        _swipeArrow = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S)!;
        _stirArrow = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_ROLL)!;
    }

    protected override void InitSet()
    {
        // The pan comes first, because the egg, the greasing and the tool's start below all need
        // it.
        m_objPan = Tool_Common.Load(eRES_TOOL_COMMON.tool_frypan_00_00)!.Copy(m_objMainParent).At(c_vec3PanPosition).AsMover();
        m_cmpPan = tool_frypan_00_00.GetComponentSub(m_objPan)!;
        m_cmpIngred = MG230_Ingred.Entry(m_resIngred, m_objPan, c_vec3IngredPosition);
        Grease(m_cmpPan.m_objLinkedMaku);

        var food = Menu_GameSelect_Item.EntryObjItem(ItemName(0), 0, m_resMgItem[0]);
        Menu_GameSelect_Item.RunObjItem(food, c_vec3ItemPosition);
        // Stays null if no food item was made; PreMainFunc then brings the egg without waiting for
        // it.
        m_cmpMenuItem = food?.Get<Menu_GameSelect_Item>();

        var tool = Menu_GameSelect_Item.EntryObjItem(m_strItemFileName_Tool, 1, m_resMgItem[1]);
        Menu_GameSelect_Item.SetObjItem_Start(tool, 0, m_objPan);
        Menu_GameSelect_Item.RunObjItem(tool, c_vec3ToolPosition);
    }

    protected override void StartSet()
    {
        m_cmpPan.SetobjLinkedColliderAroundActive(true);
        m_cmpPan.SetObjLinkedMakuActive(true);
        m_cmpPan.SetCmpLinkedMakuActive(true);
        // Without a switch component the flame is left as it is, and the sound and the time limit
        // are still set.
        var stove = keluKitchen.Get_SwitchComponent();
        stove?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_LOW);
        stove?.SetConroUseReverseFire(true);
        SoundManager.playLoopSE(c_seYakuLoop);
        TimeSystem.setLimit(c_fTimeLimit);
    }

    protected override bool PreMainFunc()
    {
        // Moves on by at most one step a call: first the food item has to finish, then the bowl
        // has to come in. The result is tested after the move, so play is released in the very
        // call in which the bowl arrives.
        m_iProc = m_iProc switch
        {
            PreEntryIngred when m_cmpMenuItem == null || m_cmpMenuItem.Is_End() => BringEgg(),
            PreWaitIngredIn when m_cmpInIngred.IsEnd_MoveIn() => WaitInIngredInput,
            _ => m_iProc,
        };
        return m_iProc == WaitInIngredInput;
    }

    protected override void JustStart()
    {
        AskForSwipe(m_cmpInIngred.Object, c_fRot_InIngredInput);
        // The line is used without a null check, so it has to exist once AskForSwipe has returned.
        m_cmpInput_Line!.AcceptStraight();
    }

    protected override void Play()
    {
        // An arm whose condition fails falls through to the last one, which keeps the step.
        // WaitStirInput and WaitTonTonInput have no condition: Stir and AwaitKnock run on each
        // call and decide for themselves whether to stay. Where both the egg and m_cmpMove are
        // asked, the slower of the two sets the pace, so that neither is cut off by the next step.
        m_iProc = m_iProc switch
        {
            WaitInIngredInput when IsSwiped() => Pour(),
            WaitInIngredOut when m_cmpInIngred.IsEnd_IntoIngred() => PutBowlAway(),
            WaitInIngred when m_cmpIngred.IsProcStir && m_cmpMove.IsEnd() => AskForStirring(),
            WaitStirInput => Stir(),
            WaitStirInputEfEnd when FrameCounter.Reaches(ref m_fCounter, c_fFrm_StirEfWait) => LookCloser(),
            WaitRollHalfCameraMoveEnd when HasCameraArrived() => LiftHalf(),
            WaitRollHalfEnd when m_cmpIngred.IsProcRollHalfEnd && m_cmpMove.IsEnd() => AskForFold(),
            WaitFoldUpInput when IsSwiped() => JerkPan(),
            WaitFoldUpWaitPan when m_cmpMove.IsEnd() => FoldOver(),
            WaitFoldUpEnd when m_cmpIngred.IsProcFoldUpEnd && m_cmpMove.IsEnd() => AskForPush(),
            WaitShiftBackInput when IsSwiped() => PushBack(),
            WaitShiftBackEnd when m_cmpIngred.IsProcShiftBackEnd && m_cmpMove.IsEnd() => TakeSpatulaAway(),
            WaitShiftBackEfEnd when FrameCounter.Reaches(ref m_fCounter, c_fFrm_ShiftBackEfWait) => BringRing(),
            WaitTonTonInput => AwaitKnock(),
            WaitTonTonEnd when m_bTweenEnd => GoOnAfterKnock(),
            WaitTonTonTimingEnd when m_cmpTimingTouch.IsEnd() => ShowRing(),
            CompDirectionCameraMove when HasCameraArrived() => Celebrate(),
            CompDirection when FrameCounter.Reaches(ref m_fCounter, c_fFrm_CompDirection) => End,
            ScorchDirection when FrameCounter.Reaches(ref m_fCounter, c_fFrm_ScorchDirection) => End,
            _ => m_iProc,
        };
        // Tests the step just chosen, so the egg already takes its size from the poured amount in
        // the call in which the swipe succeeds, and not one call later at full size.
        if (m_iProc is WaitInIngredOut or WaitInIngred) m_cmpIngred.Object.Scaled(m_cmpInIngred.Poured);
        ControlScorchCounter();
    }

    /// <summary>No hand is seen in the result that could hold anything up.</summary>
    protected override void ResultSet()
    {
        base.ResultSet();
        SendRingAway();
        m_cmpIngred.LetDown();
        // Place and tilt take the same 0.3 seconds, so the pan comes to rest level from wherever
        // the last step left it.
        Tween.MoveToLocal(m_objPan, c_vec3FoldUpPanPosition, SecondsToSetDown);
        Tween.TurnToLocal(m_objPan, Vector3.Zero, SecondsToSetDown);
    }

    protected override SceneObject[] Pictured => [m_objPan];

    /// <summary>Puts melted butter in the place of the pan's film of oil: so little that nobody takes it for egg.</summary>
    static void Grease(SceneObject film)
    {
        // Inactive objects are searched too, so the renderer is found even while the film is
        // switched off; StartSet is what switches it on.
        var pool = film.GetInTree<MeshRenderer>(includeInactive: true)!;
        (pool.Mesh, pool.SharedMaterial) = (Meshes.Of(() => MeltedButter.Pool(6)), MeltedButter.Look);
    }

    /// <summary>The bowl comes, and the player's hand takes the pan.</summary>
    Proc BringEgg()
    {
        m_cmpInIngred = MG_InIngredAnim.Entry(m_resInIngred, c_vec3InIngredPosition)!;
        m_cmpInIngred.FallFrames = FramesToPan;
        m_cmpInIngred.Set_AnimStart(false);
        m_cmpInIngred.Set_OutMove(false);
        // In the bowl's own space this reaches from -4 to 8 in height. As a trigger it can be hit
        // without pushing anything.
        m_cmpInIngred.Object.Add(new SphereCollider { Center = new(0, 2, 0), Radius = 6, IsTrigger = true });

        m_objHandHave = PlayerHand.Gripping(m_objPan.Children[0], Tools.Pan).Object;
        // Gripping has already put the hand where it belongs, so that place is noted before the
        // hand is moved away, and serves as the goal of its jump back.
        var grip = m_objHandHave.LocalPosition;
        m_objHandHave.LocalPosition += HandComesFrom;
        task_ModelCircleJump.Entry(m_objHandHave, grip, 0, c_fFrm_HandInto, in_bAutoRelease: true);
        return PreWaitIngredIn;
    }
}
