/*
 * Runs the frying game from loading to the moment the patty lies in the pan. Load picks the
 * variant and fetches its templates, InitSet makes the hidden patty and sends the item flying, and
 * StartSet reads the step table and builds meters and arrows. Each relies on fields filled by the
 * one before, so their order matters. PreMainFunc is asked repeatedly after that: it drops the
 * patty when the item has arrived, and returns true once the pan feels it. The variant decides the
 * picture, the sauce and whether oil and juice appear.
 */
using static Kelu.Game.eMETER_SUB_ICON;
using static Kelu.Game.MG_LINE_PAT_NO;
using Order = Kelu.Game._eMG_PROGRESS_ICON_ORDER_DEF;

namespace Kelu.MiniGames.MG001;

/// <summary>The items that step select may bring along.</summary>
enum _MG001_ITEMS_DEF { _INGRED, _TOOL, _MAX }

/// <summary>
/// Frying a hamburger steak: a row of short steps, each against a timer of its own, of which none may fail. This file sets
/// the stage and drops the patty into the pan.
/// </summary>
sealed partial class MG001_Main : MiniGame
{
    /// <summary>
    /// Fall must come first: a fresh m_iPreProc is zero, and the intro begins by waiting for the
    /// item.
    /// </summary>
    enum IntroStep { Fall, Land }

    public const string JuiceName = "MG001_Nikujiru_00";

    const string PanItemName = "MENU_GameSelect_Frypan00";
    const string SauceName = "ingred_in_26_00_Oyster";
    const float m_fProgressIconPosX = -310, m_fProgressIconPosY = 260;
    const float c_fNikujiruAppFrame = qzSysDef._FPS_UPDATE * 0.5f;
    const float c_fBohunScale = 2;
    /// <summary>
    /// Stretches each time in the step table: 4 becomes 5.
    /// </summary>
    const float TimeAllowance = 1.25f;
    const int c_iMax_MeterPress = 100, c_iMode_MeterPress = 2;
    const float c_fPosX_MeterPress = -280, c_fPosY_MeterPress = 0, c_fPosZ_MeterPress = 0, c_fScl_MeterPress = 2.5f;
    const SE c_seOchiru = SE.SE_KYOTSU_OTOSU_HANNYOU;

    /// <summary>
    /// StartSet gives this size to the speed checker, which the scene builds as a unit cube.
    /// </summary>
    static readonly Vector3 TOUCH_COLLIS_SIZE = new(34, 1, 40);
    static readonly Vector3 c_vec3BohunPosition = new(0, 0.5f, 0);
    static readonly Vector3 c_vec3Pos_IngredInit = new(0, 26.38266f, 0), c_vec3Pos_NikujiruInit = new(0, 0, -10);
    static readonly Vector3 c_vec3ItemPosition = new(74.04176f, 31, 0);
    static readonly Vector3 c_vec3ItemRotation = Vector3.Zero, c_vec3ItemScale = Vector3.One;
    /// <summary>
    /// One picture for each variant, by number. Load indexes it directly, so a further variant
    /// without an entry here would throw.
    /// </summary>
    static readonly eMETER_SUB_ICON[] PressPictures = [SUB_9, SUB_13, SUB_10, SUB_14];

    /// <summary>
    /// The scene fills the public fields in its object initializer, which is why they may start as
    /// null here.
    /// </summary>
    public SceneObject m_objPan = null!, m_objFryturn = null!, m_objOil = null!, m_objNikujiruLocator = null!;
    public SceneObject m_objTpChecker = null!, m_objSpdChecker = null!;

    public SceneObject m_resProgressIcon = null!, m_resPtGood = null!, m_resPtBohun = null!, m_resGusha = null!;
    public eff_PT_CircleKira m_cmpCircleKira = null!;
    public eff_PT_MGNormalSmoke m_cmpSmoke = null!;
    public eff_PT_LightEx m_cmpLightEx = null!;
    public MG_Meter m_cmpMeterShake = null!;
    public keluTimer m_cmpTimer = null!;

    /// <summary>Lands on the patty when it is served.</summary>
    public SceneObject Topping = null!;

    int m_iMgParameter;
    IntroStep m_iPreProc;
    /// <summary>
    /// Runs parallel to m_fTimeOrder: the same index gives a step's kind and its time. StartSet
    /// fills both from the same rows.
    /// </summary>
    Order[] m_eOrder = [];
    float[] m_fTimeOrder = [];
    Vector3 m_vec3DefCameraPosition, m_vec3DefCameraRotation;
    SceneObject m_resIngred = null!, m_resNikujiru = null!, m_resBicha = null!, m_resMeterPress = null!, m_resSubIcon = null!;
    /// <summary>
    /// The sauce template stays null except in variant _003.
    /// </summary>
    SceneObject? m_resInIngred, m_objItem;
    SceneObject?[] m_resItems = [];
    MG001_PanCollision m_cmpPanCollision = null!;
    MG_ProgressIcon m_cmpProgressIcon = null!;
    MG_Meter m_cmpMeterPress = null!;
    MG_Line m_cmpYaji_Press = null!;

    public MG001_Humburg m_cmpHumburg { get; private set; } = null!;

    protected override int GameStatusFlag => GAME_COMMON_TASK_TBL.F_GAME_STATUS_NO_TIMER;

    static SceneObject CameraObject => qzModel_CameraMain.Get_GameObj()!;

    static Camera MainCamera => qzModel_CameraMain.Get_clsCamera()!;

    /// <summary>
    /// Usable only after InitSet has made the patty.
    /// </summary>
    SceneObject m_objMeat => m_cmpHumburg.Object;

    tool_frypan_00_00 Pan => tool_frypan_00_00.GetComponentSub(m_objPan)!;

    /// <summary>Only the steak itself has juice, and the scene's own pool of oil.</summary>
    bool IsSteak => m_iMgParameter == (int)_MG001_PARA_DEF._000;

    /// <summary>
    /// Two digits, so variant 2 gives MG001_Ingred_02. The scene registers its templates under this
    /// name and Load asks for them by it, so both must go on using this method.
    /// </summary>
    public static string IngredName(int variant) => $"MG001_Ingred_{variant:00}";

    protected override void Load()
    {
        // Chosen first, since the names, the picture and the sauce below depend on it.
        m_iMgParameter = VariantUpTo((int)_MG001_PARA_DEF._003);
        m_resIngred = LoadTemplate(_Morvane_Folder.MG001_PROPS + IngredName(m_iMgParameter));
        m_resNikujiru = LoadTemplate(_Morvane_Folder.MG001_PROPS + JuiceName);
        // The order must follow _MG001_ITEMS_DEF, by which InitSet picks its entry.
        m_resItems = [Menu_GameSelect_Item.LoadObjItem(ItemName(m_iMgParameter)), Menu_GameSelect_Item.LoadObjItem(PanItemName)];
        m_resSubIcon = MG_Meter.loadSubIcon(PressPictures[m_iMgParameter]);
        m_resBicha = MG_RecoveryWipe.Load(BICHA_TYPE_.B17)!;
        if (m_iMgParameter == (int)_MG001_PARA_DEF._003) m_resInIngred = LoadTemplate(_Porlund_Folder.PUT_INGRED + SauceName);
        m_resMeterPress = MG_Meter.Load(eMeterNo.MG_Meter_10_07);
        MG001_Control.LoadSe();
        MG001_PanCollision.LoadSe();
    }

    protected override void InitSet()
    {
        keluKitchen.Get_SwitchComponent()!.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_MIN);
        // Waits unseen above the pan until DropPatty makes it active.
        var patty = m_resIngred.Copy(m_objMainParent).At(c_vec3Pos_IngredInit).Hidden();
        m_cmpHumburg = MG001_Humburg.GetComponentSub(patty)!;
        m_objItem = Menu_GameSelect_Item.EntryObjItem(ItemName(m_iMgParameter), 0, m_resItems[(int)_MG001_ITEMS_DEF._INGRED]);
        Menu_GameSelect_Item.RunObjItem(m_objItem, c_vec3ItemPosition, c_vec3ItemRotation, c_vec3ItemScale);
    }

    protected override void StartSet()
    {
        qzGesture.EntryGesture();
        m_objSpdChecker.Get<BoxCollider>()!.Size = TOUCH_COLLIS_SIZE;
        m_cmpSmoke.SetUseSingleSmoke(false);
        m_cmpSmoke.SetStart();
        m_cmpHumburg.SetObjMainParent(m_objMainParent);
        Pan.SetColliderActive(true);
        m_cmpPanCollision = MG001_PanCollision.GetComponentSub(m_objPan)!;
        MG001_tool_Fryturn.GetComponentSub(m_objFryturn)!.SetObjMainParent(m_objMainParent);

        var rig = qzModel_CameraMain.Get_GameObj_Parent()!;
        (m_vec3DefCameraPosition, m_vec3DefCameraRotation) = (rig.Position, rig.LocalAngles);

        var rows = MG001_ProgressTbl.s_clsMG001ProgressInfo[m_iMgParameter];
        m_eOrder = [.. rows.Select(row => row.m_eProcKind)];
        m_fTimeOrder = [.. rows.Select(row => row.m_fTime * TimeAllowance)];
        MakeWidgets();
        MakeArrows();
    }

    /// <summary>
    /// Two phases, one check a call; false keeps the intro going. The call that drops the patty
    /// returns at once, so landing is looked for in the next call at the earliest.
    /// </summary>
    protected override bool PreMainFunc()
    {
        if (m_iPreProc == IntroStep.Fall)
        {
            if (HasArrived(m_objItem)) DropPatty();
            return false;
        }
        // Any kind of hit counts as landed.
        if (m_cmpPanCollision.GetHit() == _eMG001_PAN_HIT_DEF._NONE) return false;

        LandPatty();
        return true;
    }

    protected override void JustStart() => SoundManager.playLoopSE(MG001_Control.c_seYakuLoop_Chu);

    static SceneObject LoadTemplate(string path) => qzFileIO.LoadObjectOne(new QZ_FILE_PARA(path))!;

    static void FadeIn(SceneObject model, eCELLFADE_TYPE kind) =>
        task_CellFade.EntryTask_Kill(model, kind, eCELLFADE_MODE.IN, c_fNikujiruAppFrame, useBase: true);

    void MakeWidgets()
    {
        var row = MG_ProgressIcon.Entry(m_resProgressIcon, m_eOrder, m_fProgressIconPosX, m_fProgressIconPosY);
        row!.SetParent(m_objMainParent2D);
        m_cmpProgressIcon = MG_ProgressIcon.GetComponentSub(row)!;
        m_cmpProgressIcon.KeepOnScreen();
        m_cmpMeterPress = MG_Meter.EntryScale(
            eSYS_LAYER_DEF.eL_2D_COM, m_resMeterPress, MG_METER_PAT_NO.MG_METER_PAT_3, c_iMax_MeterPress, c_iMode_MeterPress,
            c_fPosX_MeterPress, c_fPosY_MeterPress, c_fPosZ_MeterPress, MG_Meter.METER_FADE_DEF, c_fScl_MeterPress, blinkF: true);
        m_cmpMeterPress.setSubIcon(m_resSubIcon);
        m_cmpMeterPress.Object.SetParent(m_objMainParent2D);
        // A fade of 0 frames: the meter exists from now on, but doesn't show yet.
        m_cmpMeterPress.FadeOut(0);
    }

    /// <summary>
    /// Each arrow carries its own condition on Advice, so no step has to switch arrows on or off.
    /// Places are given from the game's root, and Place adds the root's position to them.
    /// </summary>
    void MakeArrows()
    {
        const float Up = 180;
        Place(
            Arrow(MG_LINE_PAT_SLIDE).When(
                () => Advice == Tip.Shake || (Advice == Tip.GoOn && !qzInput.IsTpDat()), isReminder: true),
            new(0, 4, 6));
        Place(Arrow(MG_LINE_PAT_YAJI_S).When(() => Advice == Tip.Tilt), new(0, 10, 12), Up);
        Place(Arrow(MG_LINE_PAT_SPEED).When(() => Advice == Tip.Flick), new(0, 10, 1));
        // Goes without Place: it starts at 0, 0 and is the one arrow kept in a field.
        m_cmpYaji_Press = Arrow(MG_LINE_PAT_PRESS).When(() => Advice == Tip.Press);
        m_cmpYaji_Press.Line(0, 0, MG_LINE_PAT_PRESS);

        static MG_Line Arrow(MG_LINE_PAT_NO pattern) => MG_Line.EntryWithObject(null, pattern);

        void Place(MG_Line arrow, Vector3 place, float turn = 0) =>
            arrow.Line360_3D(m_objMainParent.Position + place, arrow.pno, new(0, turn, 0));
    }

    /// <summary>
    /// Runs once, because setting Land at its end keeps PreMainFunc from calling it again. The
    /// steak gets the scene's oil, while the other variants use what the pan itself can show.
    /// </summary>
    void DropPatty()
    {
        m_objMeat.Active = true;
        SoundManager.playSE(c_seOchiru);
        if (IsSteak)
        {
            m_objOil.Active = true;
            FadeIn(m_objOil, eCELLFADE_TYPE.SCALE);
        }
        else
        {
            Pan.SetObjLinkedMakuActive(true);
            Pan.SetMakuDispAnim();
        }
        m_objFryturn.Active = true;
        MG_IngredMove.Entry(m_objFryturn, eINGRED_MOVE_MODE.IN)!.SetAutoKill();
        m_iPreProc = IntroStep.Land;
    }

    void LandPatty()
    {
        var puff = qzParticle.Entry(m_resPtBohun, Vector3.Zero, in_bAutoKill: true);
        // The parent comes first, so that the local position below counts from the game's root.
        puff.SetParent(m_objMainParent);
        puff.LocalPosition = c_vec3BohunPosition;
        qzParticle.SetEmitterScale(puff, c_fBohunScale);
        // The juice belongs to the steak, so the other variants are done here.
        if (!IsSteak) return;

        FadeIn(MG001_Nikujiru.Entry(m_resNikujiru, m_objNikujiruLocator, c_vec3Pos_NikujiruInit, m_objMeat).Object,
            eCELLFADE_TYPE.ALPHA);
    }
}
