/*
 * Numbers the ingredients, tools and puddles from 0 in the order of declaration, not by the digits
 * in their names: ingred_in_20_01_Curry has the value 12. An entry put in the middle shifts all
 * values after it, so a new one belongs just before MAX, which is thereby the count of the
 * entries, 58.
 */
namespace Kelu.Game;

/// <summary>What can be poured in, by the name of its template. Those with "after" are the puddles left behind.</summary>
public enum IN_INGRED_TYPE
{
    ingred_in_00_00_FriedOnions, ingred_in_01_00_BreadCrumbs, ingred_in_02_00_Water, ingred_in_03_00_Dashi,
    ingred_in_04_00_Sugar, ingred_in_06_00_Milk, ingred_in_07_00_Egg, ingred_in_119_00_Carbonara, ingred_in_11_00_Shoyu,
    /// <summary>
    /// MG_InIngredAnim looks for the Curry name, and for the Oregano one below, as plain text in
    /// the object's name; a renaming must be made there too.
    /// </summary>
    ingred_in_121_00_Ketchup, ingred_in_12_00_Laurier, ingred_in_14_00_Asari, ingred_in_20_01_Curry, ingred_in_24_00_Lemon,
    ingred_in_26_00_Oyster, ingred_in_27_01_Shouga, ingred_in_29_00_Olive, ingred_in_42_00_Katakuriko, ingred_in_46_00_Cornmeal,
    ingred_in_48_00_BeniShouga, ingred_in_58_00_Buiyon, ingred_in_59_00_Konsome, ingred_in_67_00_Hakurikiko,
    ingred_in_74_00_CutVege, ingred_in_75_00_Basil, ingred_in_79_00_Cheese, ingred_in_84_00_Oregano, ingred_in_95_00_MeltButter,
    ingred_in_96_00_Melenge, ingred_in_98_00_Cocoa, ingred_in_after_00_00_00, ingred_in_after_01_00_00,
    ingred_in_after_119_00_00, ingred_in_after_27_01_01, ingred_in_after_42_00_00, ingred_in_after_75_00_00,
    ingred_tool_bin_000_Sio, ingred_tool_bin_001_Kosho, ingred_tool_bin_002_KuroKosho, ingred_tool_bin_003_Natsumegu,
    ingred_tool_bin_005_Shinamon, ingred_tool_bin_006_Vanilla, ingred_tool_bin_03_tomato, ingred_tool_bin_07,
    /// <summary>
    /// Further puddles follow from here on, so the "after" entries are not one unbroken range.
    /// </summary>
    ingred_tool_wine_00_00, ingred_tool_wine_00_02, ingred_in_30_00_Avocado, ingred_in_31_00_Wasabi, ingred_in_after_11_00_02,
    ingred_in_after_30_00_00, ingred_in_after_31_00_00, ingred_in_122_00_Pickles, ingred_tool_wine_01_00,
    ingred_in_after_25_00_00, ingred_in_17_00_FryVege, ingred_in_08_00_Ikasumi, ingred_tool_wine_00_04, ingred_in_125_00_Ingen,
    MAX,
}
