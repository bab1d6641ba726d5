/*
 * Prepares a round for the current variant, as mincer or ice machine, in three stages that build
 * on each other. Load fetches data, models, menu items and effects; InitSet copies the models into
 * the scene, finds the crank and starts the menu items; StartSet sets the clock and the meter and
 * lets the bowl jump in. Turning and recovery rely on the fields filled here. Release frees the
 * files of the menu items.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG121;

// Loading and laying out. The fields for chopper and bowl hold the ice machine and its dish, too.
sealed partial class MG121_Hikiniku
{
    public static readonly MOVE_CAMERA_PARA CAMERA_DATA_DEF = new(150, new(-6, 17, 0), new(342, 0, 0));

    const float FRAME_BOWL_END = 20;
    const int BowlItem = 0, MachineItem = 1;

    static readonly MOVE_CAMERA_PARA CAMERA_DATA_ICE_FIRST = new(150, new(0, 15, -36), new(340, 0, 0));
    static readonly MOVE_CAMERA_PARA CAMERA_DATA_ICE = new(122, new(-6, 15, 0), new(350, 320, 0));
    static readonly Vector3 MENU_SEITEM_MEET_CHOPPER_POS = new(-10, 0, 0), MENU_SEITEM_KAKIGORI_POS = Vector3.Zero;
    static readonly Vector3 MENU_SEITEM_BOWL_POS = new(-10, 38, 0), MENU_SEITEM_DISH_POS = new(-10, 50, 0);
    static readonly Vector3 MENU_SEITEM_BOWL_POS_START = new(80, 0, 0), MENU_SEITEM_DISH_POS_START = new(80, 0, 0);
    static readonly Vector3 VEC3_POS_BOWL_END = new(6, 0, 0), VEC3_POS_DISH_END = Vector3.Zero;

    public SceneObject m_objHandle = null!, m_objHandle_Center = null!;

    /// <summary>The spare crank, which flies off in place of the real one.</summary>
    public SceneObject m_objTool_MeetChopper_Recovery = null!;

    readonly SceneObject?[] m_objFileData_ObjItem_Array = new SceneObject?[2];
    string m_strMENUGameSelect_MeetChopper = "", m_strMENUGameSelect_Bowl = "";
    SceneObject m_prefab_ToolMeetChopper = null!, m_prefab_ToolBowl = null!;
    SceneObject m_objTool_MeetChopper = null!, m_objTool_Bowl = null!, m_objTool_HandleTop = null!;
    SceneObject? m_prefabMG_Line_Circle, m_prefab_EffExc, m_objEffGusha_Prefab, m_objEffHeart_Prefab;
    /// <summary>
    /// Loaded for the ice machine only and null otherwise; for meat, Sparkle returns before it gets
    /// to them.
    /// </summary>
    SceneObject? m_oCutIcePT, m_oIceCirclePT;
    /// <summary>
    /// Stays null for the mincer, so a call on it needs a check of IsIce first.
    /// </summary>
    tool_kakigori m_IceTool = null!;
    MG_Line m_compMG_Line_Circle = null!;
    MG_Meter m_objMGMeter = null!;
    eff_PT_LightEx m_compEffLightEx = null!, m_compEffLightEx_Spread = null!;
    task_ModelWarning m_compModelWarning = null!;

    protected override void Load()
    {
        m_camera_3D = qzModel_CameraMain.Get_clsCamera();
        // Comes before the variant is read, because a number beyond the table is set back to 0 in
        // there. With two variants, number 2 becomes 0, and m_iIncNo then picks the food that fits
        // the data.
        _data = MG121_HikinikuTbl.GetMiniGameData();
        m_iIncNo = keluGameInfo.MG_GET_GAMEPARANUM();
        m_compFood = m_objMGPrefab_Array[m_iIncNo].Get<MGMulti_121_Hikiniku_Food>()!;
        // The enum starts with NONE, so the machines count from 1: mince gives 0 and the name
        // MENU_GameSelect_121_00, ice gives 1 and MENU_GameSelect_121_01.
        int mode = _data.m_eGameMode - eGAME_MODE_121_DEF.HIKINIKU;
        m_strMENUGameSelect_Bowl = $"MENU_GameSelect_121_{mode:00}";
        m_strMENUGameSelect_MeetChopper = IsIce ? "MENU_GameSelect_kakigoori_00" : $"MENU_GameSelect_MeetChopper{mode:00}";
        m_objFileData_ObjItem_Array[BowlItem] = Menu_GameSelect_Item.LoadObjItem(m_strMENUGameSelect_Bowl);
        m_objFileData_ObjItem_Array[MachineItem] = Menu_GameSelect_Item.LoadObjItem(m_strMENUGameSelect_MeetChopper);
        m_prefab_ToolMeetChopper = Tool_Common.Load(IsIce ? tool_kakigooriki : eRES_TOOL_COMMON.tool_Meet_Chopper)!;
        m_prefab_ToolBowl = Tool_Common.Load(IsIce ? tool_dish_06 : eRES_TOOL_COMMON.tool_bowl)!;
        m_prefabMG_Line_Circle = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_ROLL);
        m_objMGMeter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        LoadEffects();
    }

    void LoadEffects()
    {
        m_prefab_EffExc = eff_PT_Common.LoadCustomEffect(pPT_EF_Recovery);
        m_objEffGusha_Prefab = eff_PT_Common.LoadCustomEffect(pPT_Gusha);
        m_objEffHeart_Prefab = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00);
        m_compEffLightEx = eff_PT_LightEx.Build(Object, EFF_PT_LIGHT_EX.COLORFUL_00);
        m_compEffLightEx_Spread = eff_PT_LightEx.Build(Object, EFF_PT_LIGHT_EX.SPREAD_00);
        if (!IsIce) return;
        m_oCutIcePT = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_powder_23_00);
        m_oIceCirclePT = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_ice_02_00);
    }

    protected override void InitSet()
    {
        var root = m_objMainParent;
        m_objTool_MeetChopper =
            m_prefab_ToolMeetChopper.Copy(root).At(IsIce ? MENU_SEITEM_KAKIGORI_POS : MENU_SEITEM_MEET_CHOPPER_POS);
        m_objTool_Bowl =
            m_prefab_ToolBowl.Copy(root).At(IsIce ? MENU_SEITEM_DISH_POS_START : MENU_SEITEM_BOWL_POS_START).Hidden();
        m_objHandle = MachinePart(IsIce ? "tool_kakigoori_01" : "tool_Meet_Chopper_01");
        m_objHandle_Center = MachinePart("locator_HandleCenter");
        m_compMG_Line_Circle = MG_Line.EntryWithObject(Object, m_prefabMG_Line_Circle, eSYS_LAYER_DEF.eL_DEFALUT);
        HandOverItems();
        if (!IsIce) return;

        m_IceTool = tool_kakigori.GetSource(m_objTool_MeetChopper)!;
        qzModel_CameraMain.Set_MoveCameraInfo_MG(CAMERA_DATA_ICE_FIRST);
    }

    void HandOverItems()
    {
        var machine =
            Menu_GameSelect_Item.EntryObjItem(m_strMENUGameSelect_MeetChopper, 1, m_objFileData_ObjItem_Array[MachineItem]);
        Menu_GameSelect_Item.SetObjItem_Start(machine, 0, m_objTool_MeetChopper);
        Menu_GameSelect_Item.RunObjItem(machine, m_objTool_MeetChopper.Position);

        // The bowl's item runs to a place of its own, while the bowl itself waits hidden at x = 80
        // until StartSet.
        var bowl = Menu_GameSelect_Item.EntryObjItem(m_strMENUGameSelect_Bowl, 0, m_objFileData_ObjItem_Array[BowlItem]);
        Menu_GameSelect_Item.RunObjItem(bowl, IsIce ? MENU_SEITEM_DISH_POS : MENU_SEITEM_BOWL_POS);
    }

    protected override void StartSet()
    {
        // Mince needs 286 commands of 0.35 to fill up. At 30 frames for eight of them, which still
        // counts as too fast, that makes about 1073 of the 1320 frames.
        TimeSystem.setLimit(_data.m_sTime);
        // The meter is fed the fill in percent, so the maximum in the table has to agree with
        // FOOD_MAX_PER, or the meter would be full too early or too late.
        m_objMGMeter.SetMaxAndBlink(_data.m_sNorma);
        m_compModelWarning = task_ModelWarning.Entry(m_objTool_MeetChopper);
        m_objTool_MeetChopper_Recovery = MachinePart(IsIce ? "tool_kakigoori_01_Recovery" : "tool_Meet_Chopper_01_Recorvey");
        m_objTool_HandleTop = MachinePart("locator_HandleTop");
        m_objTool_Bowl.Active = true;
        task_ModelCircleJump.Entry(m_objTool_Bowl, IsIce ? VEC3_POS_DISH_END : VEC3_POS_BOWL_END, 0, FRAME_BOWL_END);
    }

    protected override void Release() => qzFileIO.ReleaseObject(m_objFileData_ObjItem_Array);

    /// <summary>
    /// The names have to match the model letter by letter: a null is let through here and would
    /// show up only where the part is used.
    /// </summary>
    SceneObject MachinePart(string name) => m_objTool_MeetChopper.Descendant(name)!;
}
