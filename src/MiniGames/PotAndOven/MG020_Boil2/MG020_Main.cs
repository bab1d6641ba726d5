/*
 * Sets up a round of keeping the heat, around the pot that MG020_Scene builds. Load chooses the
 * dish and has to come first, because Dish, which StartSet reads, depends on that choice. InitSet
 * places the utensil and hands the dish's item and the vessel over for display; StartSet makes the
 * arrows, smoke, meters and flame and sets the time limit. ResultSet notes a burnt dish before the
 * common ending. The heat, m_fParameterKoge, steers both the stirring arrow and the heat meter.
 */
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG020._MG020_PARA_DEF;

namespace Kelu.MiniGames.MG020;

/// <summary>
/// Keeping a pot at the right heat. The flame changes by itself, and stirring cools; while the heat is in the good zone, the dish
/// gets on. Now and then an ingredient has to be poured in. This file sets the stage.
/// </summary>
sealed partial class MG020_Main : CookingGame
{
    public const int c_fParameterClearMax = 1800;

    /// <summary>
    /// The heat meter has a maximum of 100, to which the zone shares below apply: 0.35 + 0.3 gives
    /// a zone from 35 to 65, and the inner one runs from 40 to 60.
    /// </summary>
    const int c_fParameterKogeMax = 100, HeatMode = 2, ProgressMode = 0;
    const float c_fScl_MeterKoge = 0.5f, HereSize = 0.9f;
    const float c_fInitPosXToolRollTbl = -60;

    // Zones of the heat meter, in shares of it.
    const float SafeFrom = 0.35f, SafeWidth = 0.3f, MoreSafeFrom = 0.4f, MoreSafeWidth = 0.2f;

    static readonly Vector3 c_vec3Pos_MeterKoge = new(0, 240, 0), c_vec3Pos_MGNormalSmoke = new(0, 7, -6);
    static readonly Vector3 c_vec3Pos_YajiInIngred = new(-4.5f, 14, 0), c_vec3Rot_YajiInIngred = new(45, 90, 90);
    static readonly Vector3 ItemPlace = new(74.04176f, 60, 0), ToolPlace = new(74.04176f, 4.3f, 0);

    /// <summary>The pot, and the utensil's working end.</summary>
    public SceneObject m_objPot = null!, m_objTool = null!;

    /// <summary>The area in which a stirring stroke begins; the utensil's circle lies in its plane.</summary>
    public SceneObject m_objLinkedTpCollider = null!;

    public MG020_Ingred m_cmpIngred = null!;
    public MG_Meter m_cmpMeterClear = null!;
    public SceneObject m_resPtGood = null!;

    /// <summary>The radius of the utensil's circle.</summary>
    public float Radius;

    _MG020_PARA_DEF m_iMgParameter;
    SceneObject[] m_resInIngreds = [];
    SceneObject? m_objItem;
    MG_Meter m_cmpMeterKoge = null!;
    MG_Line m_cmpYajiRoll = null!, m_cmpYajiInIngred = null!;
    eff_PT_MGNormalSmoke m_cmpSmoke = null!;
    eff_PT_AreaKira m_cmpAreaKira = null!;
    FirePower _fire = null!;

    /// <summary>
    /// Looked up anew each time; before Load it would give the first dish, as the field starts at
    /// 0.
    /// </summary>
    Dish Dish => MG020_Tbl.Dishes[(int)m_iMgParameter];

    string ToolItem => Dish.IsInBowl ? "MENU_GameSelect_nabe04" : "MENU_GameSelect_nabe00";

    /// <summary>The dish that is being cooked.</summary>
    public static _MG020_PARA_DEF ChosenDish() => (_MG020_PARA_DEF)VariantUpTo((int)_MAX - 1);

    protected override void Load()
    {
        // MG020_Scene asks ChosenDish as well, to build the pot, so both calls have to give the
        // same dish.
        m_iMgParameter = ChosenDish();
        m_resInIngreds = Array.ConvertAll(Dish.Ingredients, static kind => MG_InIngredAnim.Load(kind)!);
    }

    protected override void InitSet()
    {
        keluKitchen.Get_SwitchComponent()!.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_NONE);
        m_objTool.LocalPosition = new(c_fInitPosXToolRollTbl, ToolHeight, 0);

        m_objItem = PutOutItem(ItemName((int)m_iMgParameter), ItemPlace);

        // The 2 matches the two objects set below, the pot at 0 and the utensil at 1; both are set
        // before RunObjItem.
        var vessel = Menu_GameSelect_Item.EntryObjItem(ToolItem, 2, Menu_GameSelect_Item.LoadObjItem(ToolItem));
        Menu_GameSelect_Item.SetObjItem_Start(vessel, 0, m_objPot);
        Menu_GameSelect_Item.SetObjItem_Start(vessel, 1, m_objTool);
        Menu_GameSelect_Item.RunObjItem(vessel, ToolPlace);
    }

    protected override void StartSet()
    {
        // Three things have to hold at once for this arrow: play is running, the heat has reached
        // MiddleHeat, and no finger is down. It lies one unit above the touch area.
        m_cmpYajiRoll = Arrow(MG_LINE_PAT_ROLL, m_objLinkedTpCollider.Position + Vector3.UnitY, Vector3.Zero)
            .When(() => m_iProc == Proc.Playing && m_fParameterKoge >= MiddleHeat && !qzInput.GetTpDat().m_bTouchOn);
        // Who stirs more slowly doesn't cool the dish enough.
        m_cmpYajiRoll.Haste = 2;
        m_cmpYajiInIngred = Arrow(MG_LINE_PAT_YAJI_S, m_objMainParent.Position + c_vec3Pos_YajiInIngred, c_vec3Rot_YajiInIngred);
        m_cmpSmoke = eff_PT_MGNormalSmoke.Entry(
            eff_PT_MGNormalSmoke.Load()!, m_objMainParent, c_vec3Pos_MGNormalSmoke, _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00);
        m_cmpSmoke.SetUseSingleSmoke(false);
        m_cmpAreaKira = eff_PT_AreaKira.Entry(
            eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_PT_AreaKira), m_objMainParent2D, Vector3.Zero)!;
        MakeMeters();
        _fire = new();
        TimeSystem.setLimit(Dish.m_fTimeLimit);
    }

    protected override void ResultSet()
    {
        // Set before base.ResultSet(), so that the cause is in place by the time that runs.
        if (m_bScorch) keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        base.ResultSet();
    }

    protected override SceneObject[] Pictured => [m_objPot];

    MG_Line Arrow(MG_LINE_PAT_NO pattern, Vector3 place, Vector3 angles)
    {
        var arrow = MG_Line.EntryWithObject(Object, pattern);
        arrow.Line360_3D(place, pattern, angles);
        arrow.Change(INST_CHANGE_COMMAND.INST_OUT);
        return arrow;
    }

    /// <summary>
    /// The clear meter comes ready from the scene and only gets its maximum; the heat meter is
    /// built here.
    /// </summary>
    void MakeMeters()
    {
        m_cmpMeterClear.SetMaxAndBlink(c_fParameterClearMax);
        var (x, y, z) = (c_vec3Pos_MeterKoge.X, c_vec3Pos_MeterKoge.Y, c_vec3Pos_MeterKoge.Z);
        m_cmpMeterKoge = MG_Meter.EntryScale(
            eSYS_LAYER_DEF.eL_2D_COM, MG_Meter.Load(eMeterNo.MG_Meter_22_00), MG_METER_PAT_NO.MG_METER_PAT_9,
            c_fParameterKogeMax, HeatMode, x, y, z, MG_Meter.METER_FADE_DEF, c_fScl_MeterKoge, blinkF: true);
        m_cmpMeterKoge.Object.SetParent(m_objMainParent2D);
        m_cmpMeterKoge.SetMaxAndBlink(c_fParameterKogeMax);
        m_cmpMeterKoge.SetYellow(SafeFrom, SafeWidth);
        m_cmpMeterKoge.SetBlue(MoreSafeFrom, MoreSafeWidth);
        m_cmpMeterKoge.UseMeterIcon();
        // The cast drops the fraction, so a heat of 54.7 counts as 54. The mode is the one the
        // meter was made with.
        m_cmpMeterKoge.SetTarget((int)m_fParameterKoge, HeatMode);
        // Fades out over a time of 0, so the meter starts hidden.
        m_cmpMeterKoge.FadeOut(0);
    }
}
