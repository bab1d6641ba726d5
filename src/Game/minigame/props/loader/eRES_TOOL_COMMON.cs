/*
 * Numbers the props from 0 in the order in which they are written, since no member is given a
 * value of its own. A name inserted, removed or moved shifts each number behind it, and sums made
 * with these kinds then land on other props. The digits in a name don't count towards its number,
 * so adding to a kind steps through the list as it stands and not through the suffixes.
 */
namespace Kelu.Game;

/// <summary>
/// The common cooking props, named like their templates. Games compute kinds from these numbers, so the order is fixed.
/// (bin: bottle; hotyo: knife; kata: mould; kusi: skewer; manaita: board; nabe: pot; otama: ladle; reizou: fridge.)
/// </summary>
public enum eRES_TOOL_COMMON
{
    tool_Cfrypan_00, tool_CheeseBoard_00, tool_Meet_Chopper, tool_PaellaNabe_00_00, tool_TaginNabe_00_00, tool_TaginNabe_00_01,
    /// <summary>
    /// tool_bin_000 is 10, so tool_bin_000 + 3 gives tool_bin_003. The even run ends there: + 4
    /// gives tool_bin_005 and + 5 gives tool_bin_01a.
    /// </summary>
    tool_bat_00, tool_bat_04, tool_bat_06, tool_bat_06_01, tool_bin_000, tool_bin_001, tool_bin_002, tool_bin_003, tool_bin_005,
    tool_bin_01a, tool_bin_03, tool_bin_07a, tool_bin_08a, tool_bin_100, tool_bin_101, tool_bin_102, tool_bin_103, tool_bin_104,
    tool_bin_105, tool_blender_00, tool_bowl, tool_bowl_00a, tool_bowl_02_00, tool_bowl_03, tool_bowl_10, tool_chakoshi_00,
    tool_cloth_00_00, tool_cloth_01, tool_cloth_03, tool_cornet_holder_00, tool_cornet_type_00, tool_crepepan_00,
    tool_dai_00_00, tool_dish_01_02, tool_dish_03, tool_dish_19_00, tool_dish_25_00, tool_dish_27_00, tool_dish_35_00,
    /// <summary>
    /// tool_fork_01 + 1 is tool_frypan_00_00, because tool_fork_02 stands much further down.
    /// </summary>
    tool_dogfryer_01_01, tool_dogfryer_01_02, tool_fork_00, tool_fork_01, tool_frypan_00_00, tool_frypan_00_01, tool_fryturn_00,
    tool_grill_00, tool_grill_01, tool_hakari_00, tool_hake_00a, tool_hake_02a, tool_hamdai_00, tool_hamknife_00,
    tool_handmixer_00, tool_hera_00, tool_hoippa_00, tool_hotyo_00, tool_hotyo_01, tool_hotyo_03, tool_hotyo_10,
    tool_hukuro_00_00, tool_hune_00, tool_hurui_01, tool_k_hera_01, tool_kama_00, tool_kankiri_00, tool_kata_20, tool_kata_21,
    tool_kata_22, tool_konatsugi_00, tool_kusi_00, tool_kusi_02, tool_kusi_03, tool_manaita_00, tool_mixer_00, tool_mixer_01,
    tool_mixer_futa_00, tool_mixer_futa_01, tool_mushiki_10, tool_mushiki_Futa_10, tool_nabe_00_00, tool_nabe_02, tool_nabe_03,
    tool_nabe_04, tool_nabe_suimen_00a, tool_nabe_suimen_00a_01, tool_nabe_suimen_02a, tool_nabe_suimen_03a_02, tool_nobasu_00,
    tool_oroshi_00, tool_oroshi_01, tool_oroshigane_00, tool_oroshigane_01, tool_otama_00_00, tool_otama_00_02,
    tool_otama_00_03, tool_oven_00, tool_oven_10, tool_p_cutter_00_00, tool_paddle_00, tool_pastaM_00, tool_peeler_00,
    tool_pick_00, tool_pizza_01, tool_pizza_02, tool_pknife_00, tool_pknife_02, tool_pudding_type_00_00,
    /// <summary>
    /// tool_reizou_10 + n gives tool_reizou_1n for n from 0 to 6, but tool_reizou_00 + 1 is already
    /// tool_reizou_10.
    /// </summary>
    tool_pudding_type_00_01, tool_reizou_00, tool_reizou_10, tool_reizou_11, tool_reizou_12, tool_reizou_13, tool_reizou_14,
    tool_reizou_15, tool_reizou_16, tool_saibasi_00, tool_scissors_00, tool_sibori_00, tool_sibori_04_00, tool_sibori_08,
    tool_sibori_14, tool_source_bottle_00, tool_source_bottle_01, tool_spoon_00, tool_spoon_03, tool_sumi_00_00, tool_table_08,
    tool_takoyaki_00, tool_tataki_00, tool_tonbo_00, tool_toothpick_00, tool_tubo_00, tool_uchiwa_00, tool_wagiri_00,
    /// <summary>
    /// From tool_wagon_10 on, the names no longer follow the alphabet even roughly. Sorting them in
    /// would renumber the props above and below.
    /// </summary>
    tool_yukiri_00a, tool_zaru_00, tool_zaru_02, tool_wagon_10, tool_tanenuki_00, tool_fork_02, tool_hotyo_04, tool_kata_02,
    tool_mushiki_00, tool_mushiki_Futa_00, tool_makisu_00, tool_tarai_00, tool_syamoji_00, tool_usu_00, tool_kine_00,
    tool_kata_12, tool_kata_23, tool_shifter_00, tool_dutch_oven_00, tool_dutch_oven_00_futa, tool_Mezzaluna_00_00,
    tool_spoon_01, tool_kata_24, tool_kata_04_00, tool_kata_04, tool_wine_01_00, tool_hotyo_11, tool_ice_00, tool_wine_00_03,
    tool_wine_20_00, tool_wine_10_00, tool_Wopener_01_00, tool_Wopener_01_01, tool_2D_tong_00, tool_kakigooriki, tool_syrup_00,
    tool_syrup_03, tool_syrup_05, tool_dish_06, tool_icepick_00, tool_manaita_05, tool_basket_01, tool_2D_stick_00,
    tool_kago_00, tool_hukuro_01_00, tool_wine_00_04, tool_wine_20_01, tool_pipe, tool_2D_kago_01, tool_disher_00,
    tool_icecase_00, tool_dish_26_00, tool_2D_door_00_00, tool_2D_tray_00_00, tool_bat_11_00, tool_bat_11_10, tool_bat_11_11,
    /// <summary>
    /// _MAX is no prop but equals their number, as counting starts at 0. A new prop put right
    /// before it leaves the other props' numbers alone and raises only _MAX.
    /// </summary>
    tool_bat_11_12, tool_bat_11_13, tool_kago_01, tool_cloche_00_00, tool_cloche_00_01, tool_2D_spray_00_00, tool_kata_25, _MAX,
}
