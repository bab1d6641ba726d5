/*
 * Drives a round of stir-frying from loading to grading. Load picks the dish and fills Slots from
 * its rows, InitSet sets out the vessel with the menu items for food and tool, and PreMainFunc
 * holds the round back until the vessel is active, then adds the oil and lights the stove.
 * JustStart brings in the icons and raises IsCooking, which the captions wait for. Done is counted
 * afresh from Slots on each read, and Grade rests on that count and the smoke flag.
 */
using static Kelu.Game._EFF_CONRO_POW_DEF;

namespace Kelu.MiniGames.MG003;

/// <summary>
/// Stir-frying: tap each ingredient into the pan when its turn comes, keep all of them moving with the chopsticks, and press
/// the end switch while all are done. Time alone cooks; stirring only keeps the food from scorching.
/// </summary>
sealed partial class MG003_Saute_Main : CookingGame
{
    const float c_fEndWaitFrame = 3 * qzSysDef._FPS_UPDATE;
    const float c_fOilAppFrame = 0.5f * qzSysDef._FPS_UPDATE;
    const SE m_seYakuLoop = SE.SE_KYOTSU_YAKU_LOOP_CHU, m_seYakuInto = SE.SE_KYOTSU_YAKU_ONESHOT_KYOU;

    static readonly Vector3 c_vec3InitToolPosition_Pan = new(0, 0, 10), c_vec3InitToolPosition_nabe = Vector3.Zero;
    static readonly Vector3 c_vec3ItemPosition = new(74.04176f, 50, 0), c_vec3ToolPosition = new(74.04176f, 4.3f, 0);

    public SceneObject m_resIngredMain = null!, m_resIcon = null!, m_resIconEnd = null!, m_resPtEffectOK = null!;
    public Sprite[] m_resIconObjSprite = [];
    public MG003_Saute_Saibashi m_cmpLinkedSaibashi = null!;
    public eff_PT_MGNormalSmoke m_cmpPtSmoke = null!;
    public MG_Meter[] m_cmpLinkedMeters = [];

    /// <summary>Holds the column of icons.</summary>
    public SceneObject m_objAnchor = null!;

    /// <summary>What lines the pot.</summary>
    public SceneObject? m_objCoating;

    /// <summary>
    /// Indexed by _MG003_ITEMS_DEF. Load fills the entries for food and tool, and InitSet reads
    /// them, so Load has to run first.
    /// </summary>
    readonly SceneObject?[] m_resMgItem = new SceneObject?[(int)_MG003_ITEMS_DEF._MAX];
    int m_iMgParameter;
    SceneObject m_resUseTool = null!, m_DekitayoData = null!, m_objPan = null!, m_objOil = null!;
    task_KitchenSwitch? m_cmpConroSwitch;
    bool _isOver;

    public Slot[] Slots { get; private set; } = [];

    public bool IsCooking { get; private set; }

    /// <summary>
    /// Without a kitchen switch the comparison with null gives false, so the stove counts as unlit.
    /// </summary>
    public bool IsStoveLit => m_cmpConroSwitch?.GetNowPower() > _EFF_CONRO_POW_NONE;

    /// <summary>How many ingredients are done, and not burnt.</summary>
    public override int Done
    {
        get
        {
            int done = 0;
            foreach (var slot in Slots)
            {
                // A slot whose m_objIngred is still null fails the pattern and is not counted.
                if (slot.m_objIngred is { IsDone: true }) done++;
            }

            return done;
        }
    }

    protected override int Goal => Slots.Length;

    protected override bool IsBusy => m_bSmokeChanged && !_isOver;

    protected override bool IsOver => _isOver;

    /// <summary>
    /// The arms are tried in order, so changed smoke outweighs any number of done ingredients, and
    /// a lone ingredient is graded by its own GradeAlone. Otherwise NORMAL needs two thirds of the
    /// goal, rounded down by integer division: 1 of 2 (4 / 3), 2 of 3 (6 / 3) or 2 of 4 (8 / 3).
    /// </summary>
    protected override MINIGAMESCORE Grade => this switch
    {
        { m_bSmokeChanged: true } => MINIGAMESCORE.BAD_ZERO,
        { Slots: [var only] } => only.m_objIngred?.GradeAlone() ?? MINIGAMESCORE.BAD_ZERO,
        _ when Done == Goal => MINIGAMESCORE.GOOD,
        _ when Done >= 2 * Goal / 3 => MINIGAMESCORE.NORMAL,
        _ => Done > 0 ? MINIGAMESCORE.BAD : MINIGAMESCORE.BAD_ZERO,
    };

    Dish Dish => t_SauteInfoTbl[m_iMgParameter];

    string m_strItemFileName_Ingred => ItemName(m_iMgParameter);

    string m_strItemFileName_Tool => Dish.IsInPot ? "MENU_GameSelect_nabe00" : "MENU_GameSelect_Frypan00";

    protected override void Load()
    {
        // Comes first, because Dish and both item names are looked up through it. MG003_Scene
        // creates the meters from its own call of ChosenVariant, so both calls must give the same
        // dish.
        m_iMgParameter = ChosenVariant();
        Slots = [.. Dish.Rows.Select(row => new Slot(row, qzFileIO.LoadObjectOne(GetUseIngredResourcePath(row.m_eKind))!))];
        m_resUseTool = qzFileIO.LoadObjectOne(GetUseToolResourcePath(Dish))!;
        m_resMgItem[(int)_MG003_ITEMS_DEF._INGRED] = Menu_GameSelect_Item.LoadObjItem(m_strItemFileName_Ingred);
        m_resMgItem[(int)_MG003_ITEMS_DEF._TOOL] = Menu_GameSelect_Item.LoadObjItem(m_strItemFileName_Tool);
        LoadContainers();
        SoundManager.loadSE(m_seYakuInto, MG003_Saute_Ingred.StirSound);
        m_DekitayoData = task_DekitayoIconAnim.Load();
        m_resMGLine_Hand = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    protected override void InitSet()
    {
        m_cmpConroSwitch = keluKitchen.Get_SwitchComponent();
        m_cmpConroSwitch?.SetNowPowerDirect(_EFF_CONRO_POW_NONE);
        m_objPan = m_resUseTool.Copy(m_objMainParent).At(Dish.IsInPot ? c_vec3InitToolPosition_nabe : c_vec3InitToolPosition_Pan);
        // Hung on the vessel so that it moves and appears with it; only a pot has a coating, and
        // for a pan this does nothing.
        m_objCoating?.SetParent(m_objPan);

        var food = Menu_GameSelect_Item.EntryObjItem(m_strItemFileName_Ingred, 0, m_resMgItem[(int)_MG003_ITEMS_DEF._INGRED]);
        Menu_GameSelect_Item.RunObjItem(food, c_vec3ItemPosition);

        var tool = Menu_GameSelect_Item.EntryObjItem(m_strItemFileName_Tool, 1, m_resMgItem[(int)_MG003_ITEMS_DEF._TOOL]);
        Menu_GameSelect_Item.SetObjItem_Start(tool, 0, m_objPan);
        Menu_GameSelect_Item.RunObjItem(tool, c_vec3ToolPosition);
    }

    protected override void StartSet()
    {
        CreateGuides();
        SoundManager.playLoopSE(m_seYakuLoop);
        TimeSystem.setLimit(t_fMgTimeLimit);
    }

    /// <summary>Waits until the vessel has taken over from its item, then oils and heats it.</summary>
    protected override bool PreMainFunc()
    {
        // InitSet hands the vessel to the tool's menu item, so it may not be showing yet; false
        // leaves all the steps below for a later call.
        if (!m_objPan.ActiveInTree) return false;

        m_objOil = Dish.IsInPot ? PreparePot() : PreparePan();
        m_objOil.Active = true;
        task_CellFade.EntryTask_Kill(m_objOil, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, c_fOilAppFrame, useBase: true);
        // Uses the same delay as the fade above, so that the film's own component starts only when
        // the film has had time to grow.
        task_Func.Entry_Frame(Object, c_fOilAppFrame, CallMakuStart, m_objOil);
        m_cmpConroSwitch?.SetNowPowerDirect(_EFF_CONRO_POW_MIDDLE);
        CreateEndSwitch();
        return true;
    }

    protected override void JustStart()
    {
        CreateIconColumn();
        m_DekitayoTask = task_DekitayoIconAnim.SetInit(m_DekitayoData, m_objMainParent2D, x: 0, y: 100, z: 0);
        IsCooking = true;
    }

    /// <summary>
    /// Slots still without an ingredient give null, which OfType drops, leaving the vessel and the
    /// food that exists.
    /// </summary>
    protected override SceneObject[] Pictured =>
        [m_objPan, .. Slots.Select(static it => it.m_objIngred?.Object).OfType<SceneObject>()];

    /// <summary>
    /// The film arrives as a plain object and must be a SceneObject. The search includes inactive
    /// objects, and a film without the component is left as it is.
    /// </summary>
    static void CallMakuStart(object? film) =>
        ((SceneObject)film!).GetInTree<tool_frypan_00_00_maku_00>(includeInactive: true)?.Enabled = true;

    SceneObject PreparePan()
    {
        var pan = tool_frypan_00_00.GetComponentSub(m_objPan)!;
        pan.SetColliderActive(true);
        return pan.m_objLinkedMaku;
    }

    SceneObject PreparePot()
    {
        var pot = tool_nabe_00_00.GetComponentSub(m_objPan)!;
        pot.SetLinkedWallCollidersActive(true);
        return pot.m_objLinkedMaku;
    }
}
