using static Kelu.MiniGames.MG113._MG113_PARA_DEF;

namespace Kelu.MiniGames.MG113;

/// <summary>
/// Boiling at the right heat, which wanders up and down. The player turns the flame, and the pot follows slowly: below the right
/// heat nothing cooks, and far above it the pot boils over. This file sets the stage.
/// </summary>
sealed partial class MG113_Main : CookingGame
{
    public const int c_fTimeLimit = 1740;
    public const float c_fNumOk = 3000;

    const float c_fScl_MeterKoge = 0.5f, HereSize = 0.9f;
    const float c_fPosX_IngredName = 0, c_fPosY_IngredName = -135;
    const int Jump = 0;

    static readonly Vector3 c_vec3Pos_MeterKoge = new(0, 233, 0), c_vec3Pos_MGNormalSmoke = new(0, 7, -6);
    static readonly Vector3 c_vec3ItemPosition = new(74.04176f, 50, -10);

    /// <summary>The pot, and the lid of one that has a lid.</summary>
    public SceneObject m_objNabe = null!;
    public SceneObject? m_objNabeFuta;

    public MG113_Ingred m_cmpIngred = null!;
    public MG_Meter m_cmpLinkedMeterClear = null!;
    public SceneObject m_resKitchenSwitch = null!;

    _MG113_PARA_DEF m_iMgParameter;
    SceneObject? m_cmpMenuItem;
    MG_Meter m_cmpLinkedMeterTemperature = null!;
    eff_PT_MGNormalSmoke m_cmpLinkedMGSmoke = null!;
    eff_PT_AreaKira m_cmpLinkedAreaKira = null!;

    /// <summary>The buttons on the screen; those of the stove only follow them.</summary>
    public task_KitchenSwitch m_cmpKitchenSwitch2D { get; private set; } = null!;

    static task_KitchenSwitch m_cmpLinkedConroSwitch => keluKitchen.Get_SwitchComponent()!;

    static Camera MainCamera => qzModel_CameraMain.Get_clsCamera()!;

    /// <summary>What is being cooked.</summary>
    public static _MG113_PARA_DEF ChosenDish() => (_MG113_PARA_DEF)VariantUpTo((int)_MAX - 1);

    protected override void Load()
    {
        m_iMgParameter = ChosenDish();
        MG_Meter.loadKokoIcon();
        SoundManager.loadSE(Loops);
    }

    protected override void InitSet()
    {
        m_cmpLinkedConroSwitch.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_NONE);
        string food = ItemName((int)m_iMgParameter);
        if (m_iMgParameter is _PAELLA or _ROAST)
        {
            m_cmpMenuItem = PutOutItem(food, m_objNabe);
            return;
        }

        m_cmpMenuItem = PutOutItem(food, c_vec3ItemPosition);
        PutOutItem("MENU_GameSelect_nabe00", m_objNabe);
    }

    protected override void StartSet()
    {
        m_cmpLinkedMGSmoke = eff_PT_MGNormalSmoke.Entry(
            eff_PT_MGNormalSmoke.Load()!, m_objMainParent, c_vec3Pos_MGNormalSmoke, _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00)!;
        m_cmpLinkedMGSmoke.SetUseSingleSmoke(false);
        m_cmpLinkedAreaKira = eff_PT_AreaKira.Entry(
            eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_PT_AreaKira), m_objMainParent2D, Vector3.Zero)!;
        m_cmpKitchenSwitch2D = task_KitchenSwitch.Entry_2D(m_resKitchenSwitch, m_objMainParent2D);
        MakeMeters();
        TimeSystem.setLimit(c_fTimeLimit);
    }

    protected override void ResultSet()
    {
        if (m_bFailure) keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        base.ResultSet();
    }

    protected override SceneObject[] Pictured => [m_objNabe];

    void MakeMeters()
    {
        m_cmpLinkedMeterClear.SetMaxAndBlink((int)c_fNumOk);
        var (x, y, z) = (c_vec3Pos_MeterKoge.X, c_vec3Pos_MeterKoge.Y, c_vec3Pos_MeterKoge.Z);
        m_cmpLinkedMeterTemperature = MG_Meter.EntryScale(
            eSYS_LAYER_DEF.eL_2D_COM, MG_Meter.Load(eMeterNo.MG_Meter_22_00), MG_METER_PAT_NO.MG_METER_PAT_9,
            (int)Heat.c_fHeatMax, Jump, x, y, z, MG_Meter.METER_FADE_DEF, c_fScl_MeterKoge, blinkF: true);
        m_cmpLinkedMeterTemperature.Object.SetParent(m_objMainParent2D);
        m_cmpLinkedMeterTemperature.UseMeterIcon();
        m_cmpLinkedMeterTemperature.m_Disp = false;
        m_cmpLinkedMeterTemperature.SetMaxAndBlink((int)Heat.c_fHeatMax);
        m_cmpLinkedMeterTemperature.FadeOut(0);
        ShowMeters();
    }
}
