using static Kelu.Game._EFF_CONRO_POW_DEF;
using static Kelu.MiniGames.MG003._MG003_SAUTE_PROC_DEF;

namespace Kelu.MiniGames.MG003;

/// <summary>The steps of the game. The one that would bring in a guide before the count-down is passed over.</summary>
enum _MG003_SAUTE_PROC_DEF
{
    _MG003_SAUTE_PROC_PRE_WAIT, _MG003_SAUTE_PROC_PRE_APP_INST, _MG003_SAUTE_PROC_PRE_INST_WAIT, _MG003_SAUTE_PROC_WAIT,
    _MG003_SAUTE_PROC_PLAY, _MG003_SAUTE_PROC_END_WAIT, _MG003_SAUTE_PROC_END, _MG003_SAUTE_PROC_MAX,
}

/// <summary>
/// Stir-frying: tap each ingredient into the pan when its turn comes, keep all of them moving with the chopsticks, and press
/// the end switch while all are done. Time alone cooks; stirring only keeps the food from scorching.
/// </summary>
sealed partial class MG003_Saute_Main : MiniGame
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

    readonly SceneObject?[] m_resMgItem = new SceneObject?[(int)_MG003_ITEMS_DEF._MAX];
    int m_iMgParameter;
    _MG003_SAUTE_PROC_DEF m_eProc;
    float m_fWaitCounter;
    SceneObject m_resUseTool = null!, m_DekitayoData = null!, m_objPan = null!, m_objOil = null!;
    task_KitchenSwitch? m_cmpConroSwitch;

    public Slot[] Slots { get; private set; } = [];

    public bool IsCooking => m_eProc == _MG003_SAUTE_PROC_PLAY;

    public bool IsStoveLit => m_cmpConroSwitch?.GetNowPower() > _EFF_CONRO_POW_NONE;

    Dish Dish => t_SauteInfoTbl[m_iMgParameter];

    string m_strItemFileName_Ingred => ItemName(m_iMgParameter);

    string m_strItemFileName_Tool => Dish.IsInPot ? "MENU_GameSelect_nabe00" : "MENU_GameSelect_Frypan00";

    protected override void Load()
    {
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

    protected override bool PreMainFunc()
    {
        m_eProc = m_eProc == _MG003_SAUTE_PROC_PRE_WAIT ? ProcPreWait() : _MG003_SAUTE_PROC_WAIT;
        return m_eProc == _MG003_SAUTE_PROC_WAIT;
    }

    protected override void JustStart()
    {
        CreateIconColumn();
        m_DekitayoTask = task_DekitayoIconAnim.SetInit(m_DekitayoData, m_objMainParent2D, x: 0, y: 100, z: 0);
    }

    protected override void MainFunc()
    {
        if (m_eProc == _MG003_SAUTE_PROC_END) _GameMainCommon.GameEndInit();

        m_eProc = m_eProc switch
        {
            _MG003_SAUTE_PROC_WAIT => _MG003_SAUTE_PROC_PLAY,
            _MG003_SAUTE_PROC_PLAY => ProcPlay(),
            _MG003_SAUTE_PROC_END_WAIT => ProcEndWait(),
            _ => m_eProc,
        };
    }

    protected override void ResultSet()
    {
        if (m_bSmokeChanged) keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        _GameMainCommon.GameResult(m_bSmokeChanged ? MINIGAMESCORE.BAD_ZERO : Grade());
    }

    protected override SceneObject[] Pictured => [m_objPan, .. Slots.Select(static it => it.m_objIngred?.Object).OfType<SceneObject>()];

    static void CallMakuStart(object? film) =>
        ((SceneObject)film!).GetInTree<tool_frypan_00_00_maku_00>(includeInactive: true)?.Enabled = true;

    /// <summary>Waits until the vessel has taken over from its item, then oils and heats it.</summary>
    _MG003_SAUTE_PROC_DEF ProcPreWait()
    {
        if (!m_objPan.ActiveInTree) return _MG003_SAUTE_PROC_PRE_WAIT;

        m_objOil = Dish.IsInPot ? PreparePot() : PreparePan();
        m_objOil.Active = true;
        task_CellFade.EntryTask_Kill(m_objOil, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, c_fOilAppFrame, useBase: true);
        task_Func.Entry_Frame(Object, c_fOilAppFrame, CallMakuStart, m_objOil);
        m_cmpConroSwitch?.SetNowPowerDirect(_EFF_CONRO_POW_MIDDLE);
        CreateEndSwitch();
        return _MG003_SAUTE_PROC_PRE_INST_WAIT;
    }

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

    _MG003_SAUTE_PROC_DEF ProcEndWait() =>
        FrameCounter.Reaches(ref m_fWaitCounter, c_fEndWaitFrame) ? _MG003_SAUTE_PROC_END : _MG003_SAUTE_PROC_END_WAIT;

    MINIGAMESCORE Grade()
    {
        if (Slots is [var only]) return only.m_objIngred == null ? MINIGAMESCORE.BAD_ZERO : only.m_objIngred.GradeAlone();

        int done = CountDone();
        if (done == Slots.Length) return MINIGAMESCORE.GOOD;
        if (done >= 2 * Slots.Length / 3) return MINIGAMESCORE.NORMAL;
        return done > 0 ? MINIGAMESCORE.BAD : MINIGAMESCORE.BAD_ZERO;
    }
}
