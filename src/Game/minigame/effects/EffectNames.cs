/*
 * Lets callers pick a shared effect by enum value instead of by path. For the particles, animated
 * sprites and custom effects, eff_PT_Common makes an array of the member names, indexes it by the
 * value and appends the name to a folder. A member's spelling is therefore its file name, and
 * renaming one changes what is loaded. The two small enums at the end build no path: they are
 * arguments of eff_PT_Common.Entry.
 */
namespace Kelu.Game;

/// <summary>The shared particle templates, each under its own name. "Sibuki" is a splash.</summary>
public enum eRES_EFF_PT
{
    PT_Explosion_00_00, PT_Fire_01_00, PT_Heart_00_00, PT_Light_00_00, PT_Light_00_01, PT_Light_01_00, PT_Light_01_10,
    PT_Light_02_00, PT_Light_04_00, PT_Light_05_00, PT_NG_01_00, PT_bubble_06_00, PT_bubble_com_00_00, PT_food_00_00,
    PT_food_01_00, PT_food_18_00, PT_food_20_01, PT_food_27_01, PT_food_37_00, PT_food_40_00, PT_food_41_00, PT_food_123_00,
    PT_powder_01_00, PT_powder_11_00, PT_powder_11_01, PT_powder_11_10, PT_powder_14_00, PT_powder_17_00, PT_powder_20_01,
    PT_powder_20_05, PT_powder_20_06, PT_powder_20_08, PT_powder_20_09, PT_powder_22_00, PT_powder_23_00, PT_powder_24_00,
    PT_powder_30_01, PT_powder_50_00, PT_ripple_00_00, PT_ripple_01_00, PT_shock_01_00, PT_sibuki_01_00, PT_sibuki_02_00,
    PT_sibuki_03_00, PT_sibuki_03_01, PT_sibuki_05_00, PT_sibuki_06_00, PT_sibuki_07_00, PT_sibuki_11_00, PT_sibuki_11_01,
    PT_sibuki_16_00, PT_sibuki_18_00, PT_sibuki_20_00, PT_sibuki_21_00, PT_sibuki_42_00, PT_sibuki_43_00, PT_sibuki_44_00,
    PT_smoke_02_00, PT_smoke_12_00, PT_smoke_13_00, PT_smoke_14_00, PT_smoke_16_00, PT_water_00_00, PT_ice_00_00, PT_ice_02_00,
    _MAX,
}

/// <summary>The shared animated sprites.</summary>
public enum eRES_EFF_EFS
{
    /// <summary>
    /// The lookup needs values that run from 0 without gaps, so members take no explicit numbers:
    /// EFS_cut_00_00 is 2, and _MAX is 13, the number of sprites before it.
    /// </summary>
    EFS_NG_00_00, EFS_OK_00_00, EFS_cut_00_00, EFS_foodChange_00, EFS_judge_00_00, EFS_judge_01_00, EFS_judge_02_00,
    EFS_move_00_00, EFS_recovery_00, EFS_shock_00_00, EFS_shock_01_00, EFS_touch_00_00, EFS_Bubble_00_00, _MAX,
}

/// <summary>The shared templates that carry an effect component of their own.</summary>
public enum eRES_EFF_CUSTOM_EFFECT
{
    pPT_CircleKira, pPT_EF_BuruBuru, pPT_EF_Cut_00, pPT_EF_Recovery, pPT_EF_hand_01_00, pPT_EF_shock_02_01, pPT_EF_shock_04_00,
    pPT_EF_shock_05, pPT_EF_shock_06, pPT_EF_shock_07_00, pPT_EF_shock_07_01, pPT_EF_touch_00, pPT_EF_wind_00_00,
    pPT_EF_wind_01_00, pPT_Gusha, pPT_LightEx, pPT_MGNormalSmoke, pPT_NG_SMOKE_00_00, pPT_OK_HEART_00_00, pPT_PT_AreaKira,
    pPT_Shock_00, pPT_Smoke_00, pPT_Smoke_00_Koge, pPT_bubble_06, pPT_foodChange_00, pPT_konro_00_00_02, pPT_powder_01_00,
    pPT_powder_17_Kosho, pPT_powder_17_Sio, pPT_powder_22_00, pPT_sibuki_01_00, pPT_sibuki_42_00_Boil_Water,
    pPT_sibuki_42_00_Red_Sauce, pPT_smoke_03_00, pPT_smoke_12_00, pPT_smoke_13_00, pPT_smoke_40_00, pPT_water_00_00_Boil_Water,
    pPT_water_00_00_Red_Sauce, pPT_water_05_00_Curry, _MAX,
}

/// <summary>
/// Compared with the m_eType of a template before it is spawned. _NONE is 0, so a label that
/// nothing has set counts as _NONE.
/// </summary>
public enum _eEFF_PT_COMMON_DEF { _NONE, _EXPLOSION_00_00, _POWDER_11_00, _POWDER_11_01, _MAX }

public enum _eEFF_PT_COMMON_PAT { _DEFAULT, _MAX }
