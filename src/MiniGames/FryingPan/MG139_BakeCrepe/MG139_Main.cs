using static Kelu.Game.eCIRCLE_JUMP_DIR;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG139.MG139_Main.Proc;

namespace Kelu.MiniGames.MG139;

enum Tip { Pour, Spread, OtherWay, Turn, Lift, Drop, Fold, Hurry, Burnt }

/// <summary>
/// Baking crêpes: the player swipes the batter over the pan, spreads it in circles, turns it and lifts it onto the dish, five
/// times.
/// A galette is made once: it gets a topping, and its edges are folded in. Whoever waits too long burns it and must start anew.
/// </summary>
sealed partial class MG139_Main : CookingGame
{
    public enum Proc
    {
        PreWaitMenuItem = 0, PreEntryIngred, Wait,
        WaitAppIngredSub = 10, WaitPourInput, WaitIngredSubMoveCenter, WaitPourEnd,
        WaitAppTonbo = 21,
        RollTonboWaitTouch = 30, RollTonboTouched, RollTonboWaitTouch_After, RollTonboTouched_After, WaitSpreadEndDirection = 35,
        WaitAppKnife = 40, WaitBakeFront, WaitInputTurnOver, WaitTurnOverDirection, WaitBakeBack,
        WaitInputRemoveIngred = 50, WaitRemoveIngredDirection,
        WaitSuccessDirection = 61,
        WaitCompDirection = 71,
        WaitScorchDirection = 81, WaitIngredEscape,
        WaitCameraReadyNext = 91,
        End = 99,
        MoveCameraFallIngredEx = 110, PreFallIngredEx, WaitFallIngredEx, AppInIngred, WaitInIngred, WaitBakeIngredEx,
        MoveWaitCollapse = 121, WaitInputCollapse, WaitCollapseDirection, WaitCollapseReturn,
    }

    public const int Galette = 1;

    const int c_iClearCntMax = 5, c_iClearCntMax01 = 3;
    const float c_fFrm_MoveDish = 0.5f * qzSysDef._FPS_UPDATE, c_fFrm_MoveCamera = 0.5f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_PtGood = 1 * qzSysDef._FPS_UPDATE, c_fFrm_CircleKira = 1.5f * qzSysDef._FPS_UPDATE;
    const float c_fWidth_CircleKira = 250, c_fHeight_CircleKira = 200, c_fAdjust_CircleKira = 25;
    const float c_fRot_InputLine = 180;
    const SE c_seYakuLoop_Chu = SE.SE_KYOTSU_YAKU_LOOP_CHU, c_seInput = SE.SE_1ST_FINGER_TEST;
    const SE c_seSubMove = SE.SE_MOYACHI_CHIGIRI_UGOKASU;

    static readonly int[] c_fTimeTbl = [3540, 1500];
    static readonly Vector3 c_vec3Pos_IngredInit = new(0, 2.85f, 0);
    static readonly Vector3 c_vec3Pos_IngredSubInit = new(-50, 7.1f, 0), c_vec3Pos_IngredSubMove = new(-10, 7.1f, 0);
    static readonly Vector3 c_vec3Pos_IngredSubMoveCenter = new(-5.1f, 7, 0);
    static readonly Vector3 c_vec3Pos_Batter = new(-27, 1.2f, 0);
    static readonly Vector3 c_vec3Pos_DishInit = new(-60, -4, 0), c_vec3Pos_DishMove = new(-47.5f, -4, 0);
    static readonly Vector3 c_vec3Pos_InstLineSlide = new(-7.5f, 7, 0), c_vec3Pos_InstLineTurn = new(-13, 5, 0);
    static readonly Vector3 c_vec3Pos_InstLineRoll = new(0, 3.5f, 0), c_vec3Rot_InstLineSlide = new(0, 90, 0);
    static readonly Vector3 c_vec3ItemPosition = new(0, 18, 0);

    public static readonly MOVE_CAMERA_PARA InitialView = new(148, new(74.04176f, 4.3f, -2.5f), new(288, 0, 0));

    /// <summary>What the spreader runs on, and where the swipes of the knife begin.</summary>
    public SceneObject m_objTpCollider = null!, m_objTpCollider_TurnOver = null!;

    public SceneObject m_resIngred = null!, m_resIngredSub = null!, m_resIngredEx = null!;
    public SceneObject m_resPtKira = null!, m_resPtGood = null!, m_resEfGusha = null!;
    public eff_PT_LightEx m_cmpPtLightEx = null!;
    public eff_PT_MGNormalSmoke m_cmpMGNormalSmoke = null!;

    int m_iMgParameter;
    Proc m_iProc;
    float m_fCounter;

    /// <summary>How much of the galette is done.</summary>
    int m_iClearCount;

    SceneObject? _foodItem;
    SceneObject _pan = null!, _dish = null!;

    /// <summary>Stands beside the pan in the picture of a result without a crêpe.</summary>
    SceneObject _batter = null!;

    task_KitchenSwitch? m_cmpLinkedConroSwitch;
    MG139_IngredSub m_cmpIngredSub = null!;
    task_ModelCircleJump? m_cmpMove, m_cmpMoveSub;
    qzMoveCamera? m_cmpMoveCamera;
    qzTouchCheck_Line? m_cmpInput;

    public Proc Step => m_iProc;

    public MG139_Ingred m_cmpIngred { get; private set; } = null!;

    public MG_Line m_cmpMGLine_Slide { get; private set; } = null!;

    public MG_Line m_cmpMGLine_SlideTurnOver { get; private set; } = null!;

    public MG_Line m_cmpMGLine_Roll { get; private set; } = null!;

    public Tip? Advice => m_iProc switch
    {
        WaitScorchDirection => Tip.Burnt,
        RollTonboWaitTouch or RollTonboTouched when _wayBack >= TurnedBack => Tip.OtherWay,
        // Whoever spreads it fast enough isn't told to hurry.
        >= RollTonboWaitTouch and <= RollTonboTouched_After when IsFastEnough => Tip.Spread,
        _ when IsBurnWatched && m_fScorchTimer >= Warning * c_fFrm_ScorchLimit => Tip.Hurry,
        WaitPourInput => Tip.Pour,
        // Who begins while the batter still runs goes on with the spreader.
        WaitPourEnd or (>= WaitAppTonbo and <= RollTonboTouched_After) => Tip.Spread,
        WaitInputTurnOver => Tip.Turn,
        WaitInputRemoveIngred => Tip.Lift,
        PreFallIngredEx => Tip.Drop,
        WaitInputCollapse => Tip.Fold,
        _ => null,
    };

    public override int Done => IsGalette ? m_iClearCount : MG_Count.getMgCntNow();

    protected override int Goal => IsGalette ? c_iClearCntMax01 : c_iClearCntMax;

    protected override bool IsBusy => m_iProc != End && !IsAwaitingPlayer;

    protected override bool IsOver => m_iProc == End;

    protected override MINIGAMESCORE Grade => IsGalette ? Grades.ByThirds(Done, Goal) : base.Grade;

    bool IsGalette => m_iMgParameter == Galette;

    bool IsAwaitingPlayer =>
        m_iProc is WaitPourInput or (>= RollTonboWaitTouch and <= RollTonboTouched_After)
            or WaitInputTurnOver or WaitInputRemoveIngred or PreFallIngredEx or WaitInputCollapse;

    protected override void Load()
    {
        m_iMgParameter = VariantUpTo(Galette);
        LoadTools();
        SoundManager.loadSE(c_seRolling);
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _pan = tool_crepepan_00.Entry(Prop(eRES_TOOL_COMMON.tool_crepepan_00), m_objMainParent, Vector3.Zero).Object;
        _pan.LocalScale = CrepeModel.PanScale;
        CrepeTools.Grease(_pan);
        _batter = m_resIngredSub.Copy(m_objMainParent).At(c_vec3Pos_Batter).Hidden();

        _foodItem = PutOutItem(ItemName(m_iMgParameter), c_vec3ItemPosition);
        PutOutItem("MENU_GameSelect_crepepan_00", _pan);
    }

    protected override void StartSet()
    {
        m_cmpLinkedConroSwitch = keluKitchen.Get_SwitchComponent();
        m_cmpMGLine_Slide = Arrow(
            MG_LINE_PAT_YAJI_S, c_vec3Pos_InstLineSlide, c_vec3Rot_InstLineSlide, () => m_iProc == WaitPourInput);
        m_cmpMGLine_SlideTurnOver = Arrow(
            MG_LINE_PAT_YAJI_S, c_vec3Pos_InstLineTurn, c_vec3Rot_InstLineSlide,
            () => m_iProc is WaitInputTurnOver or WaitInputRemoveIngred);
        m_cmpMGLine_Roll = Arrow(MG_LINE_PAT_SCREW, c_vec3Pos_InstLineRoll, Vector3.Zero,
            () => m_iProc is RollTonboWaitTouch or RollTonboWaitTouch_After, isReminder: true);
        if (IsGalette) MakeToppingArrows();
        else MG_Count.SetInit(c_iClearCntMax);
        TimeSystem.setLimit(c_fTimeTbl[m_iMgParameter]);
    }

    protected override bool PreMainFunc()
    {
        m_iProc = m_iProc switch
        {
            PreWaitMenuItem when Menu_GameSelect_Item.IsObjItem_End(_foodItem) => HeatPan(),
            PreEntryIngred when m_cmpIngredSub.IsAppEnd && HasMoved(ref m_cmpMove) => Proc.Wait,
            _ => m_iProc,
        };
        return m_iProc == Proc.Wait;
    }

    protected override void JustStart() => m_iProc = AskForPour();

    protected override void Play()
    {
        m_iProc = m_iProc switch
        {
            WaitAppIngredSub when m_cmpIngredSub.IsAppEnd => AskForPour(),
            WaitPourInput when IsSwiped() => BringBatter(),
            WaitIngredSubMoveCenter when m_cmpIngredSub.IsMoveCenterEnd => Pour(),
            WaitPourEnd when m_cmpIngred.IsProcSpreadEnd && m_cmpIngredSub.IsEnd => BringSpreader(),
            >= WaitAppTonbo and <= WaitSpreadEndDirection => FollowSpreading(),
            >= WaitAppKnife and <= WaitRemoveIngredDirection => FollowKnife(),
            WaitSuccessDirection when FrameCounter.Reaches(ref m_fCounter, c_fFrm_PtGood) => MakeRoom(),
            WaitCameraReadyNext when HasCameraArrived() => BringNext(),
            WaitCompDirection when FrameCounter.Reaches(ref m_fCounter, c_fFrm_CircleKira) => End,
            WaitScorchDirection or WaitIngredEscape => FollowBurning(),
            >= MoveCameraFallIngredEx => FollowTopping(),
            _ => m_iProc,
        };
        WatchScorch();
    }

    protected override SceneObject[] Pictured =>
        MG_Count.getMgCntNow() > 0 ? [_dish] : [_pan, m_iProc < WaitPourEnd ? _batter : m_cmpIngred.Object];

    static SceneObject Prop(eRES_TOOL_COMMON kind) => Tool_Common.Load(kind)!;

    /// <summary>A place out of sight, also in the widest window.</summary>
    static Vector3 Outside(Vector3 place) => place * new Vector3(1.5f, 1, 1.5f);

    static bool HasMoved(ref task_ModelCircleJump? move)
    {
        if (move == null) return true;
        if (!move.Finish()) return false;
        move = null;
        return true;
    }

    static task_ModelCircleJump Jump(Component what, Vector3 place, float height, float frames) =>
        task_ModelCircleJump.Entry(what.Object, place, height, frames, eCIRCLE_JUMP_DIR_U_Y, in_bAutoRelease: false);

    MG_Line Arrow(MG_LINE_PAT_NO pattern, Vector3 place, Vector3 angles, Func<bool> isWanted, bool isReminder = false)
    {
        var arrow = MG_Line.EntryWithObject(m_objMainParent, pattern).When(isWanted, isReminder);
        arrow.Line360_3D(m_objMainParent.Position + place, pattern, angles);
        return arrow;
    }

    void MoveCamera(MOVE_CAMERA_PARA view, float frames) =>
        m_cmpMoveCamera = qzMoveCamera.Entry(qzModel_CameraMain.Get_clsCamera(), view, frames);

    bool HasCameraArrived()
    {
        if (m_cmpMoveCamera == null) return true;
        if (!m_cmpMoveCamera.Finish()) return false;
        m_cmpMoveCamera = null;
        return true;
    }

    void AskForSwipe(SceneObject from, float direction, MG_Line arrow)
    {
        m_cmpInput = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, from, direction, false);
        m_cmpInput.qzPassLineCommandYaji(arrow);
    }

    bool IsSwiped()
    {
        var state = m_cmpInput!.qzCheckLineCommand();
        if (state == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_JUST_TOUCH) SoundManager.playSEone(c_seInput);
        if (state != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND) return false;

        ReleaseSwipe();
        return true;
    }

    void ReleaseSwipe()
    {
        m_cmpInput?.qzReleaseLineCommandTask();
        m_cmpInput = null;
    }

    Proc HeatPan()
    {
        m_cmpLinkedConroSwitch?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_MIDDLE);
        SoundManager.playLoopSE(c_seYakuLoop_Chu);
        if (!IsGalette)
        {
            _dish = Prop(eRES_TOOL_COMMON.tool_dish_01_02).Copy(m_objMainParent).At(Outside(c_vec3Pos_DishInit));
            _dish.LocalScale = CrepeModel.DishScale;
            m_cmpMove = Jump(_dish.Get<tool_dish_01_02>()!, c_vec3Pos_DishMove, 0, c_fFrm_MoveDish);
        }

        BringNext();
        return PreEntryIngred;
    }

    Proc BringNext()
    {
        m_cmpIngredSub = MG139_IngredSub.Entry(m_resIngredSub, m_objMainParent, Prop(eRES_TOOL_COMMON.tool_otama_00_00),
            Outside(c_vec3Pos_IngredSubInit), c_vec3Pos_IngredSubMove);
        m_cmpIngred = MG139_Ingred.Entry(m_resIngred, m_objMainParent, c_vec3Pos_IngredInit);
        return WaitAppIngredSub;
    }

    Proc AskForPour()
    {
        AskForSwipe(m_cmpIngredSub.Object, c_fRot_InputLine, m_cmpMGLine_Slide);
        return WaitPourInput;
    }

    Proc BringBatter()
    {
        m_cmpIngredSub.SetProcMoveCenter(c_vec3Pos_IngredSubMoveCenter);
        SoundManager.playSEone(c_seSubMove);
        return WaitIngredSubMoveCenter;
    }

    Proc Pour()
    {
        m_cmpIngred.SetProcSpreading();
        m_cmpIngredSub.SetProcPlayAnimation();
        m_cmpMGNormalSmoke.SetStart();
        return WaitPourEnd;
    }

    Proc Complete()
    {
        if (!IsGalette) MG_Count.plusMgCnt();
        var seen = qzModel_Matrix.Get_ScreenTranse(m_cmpIngred.Object);
        float height = IsGalette ? c_fWidth_CircleKira : c_fHeight_CircleKira;
        eff_PT_CircleKira.Entry(m_resPtKira, seen.X, seen.Y + c_fAdjust_CircleKira, height, c_fWidth_CircleKira);
        m_fCounter = 0;
        return WaitCompDirection;
    }
}
