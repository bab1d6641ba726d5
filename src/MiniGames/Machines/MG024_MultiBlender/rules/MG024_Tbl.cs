using static Kelu.Game.BICHA_TYPE_;
using static Kelu.Game.IN_INGRED_TYPE;

namespace Kelu.MiniGames.MG024;

/// <summary>What is poured in one variant, and what comes of it.</summary>
/// <param name="Pours">For each pour its place among the ingredients that are put in.</param>
/// <param name="Colors">The look of the batter before the first pour, and after each.</param>
/// <param name="Time">In frames.</param>
sealed record MG024_Tbl(
    int Variant, IN_INGRED_TYPE[] PutIn, int[] Pours, int[] Colors, BICHA_TYPE_[] Splashes, int[] SplashOfPour, int Time)
    : IShared
{
    public static readonly MG024_Tbl[] All =
    [
        new(0, [ingred_in_67_00_Hakurikiko, ingred_in_06_00_Milk, ingred_in_04_00_Sugar, ingred_in_95_00_MeltButter,
            ingred_in_96_00_Melenge], [0, 1, 2, 0, 3, 4], [1, 2, 3, 3, 3, 3, 4], [B01, B02], [0, 1, 1, 1, 1, 1], 2580),
        new(1, [ingred_in_02_00_Water], [0, 0, 0, 0, 0], [0, 1, 1, 1, 1, 2], [B06, B24], [0, 1, 1, 1, 1], 2160),
        new(2, [ingred_in_04_00_Sugar], [0, 0, 0, 0, 0], [1, 1, 1, 1, 1, 2], [B24], [0, 0, 0, 0, 0], 2160),
        new(3, [ingred_in_95_00_MeltButter, ingred_in_04_00_Sugar, ingred_in_06_00_Milk], [0, 1, 2, 2, 2], [1, 1, 2, 3, 4, 5],
            [B02], [0, 0, 0, 0, 0], 2220),
        new(4, [ingred_in_04_00_Sugar, ingred_in_06_00_Milk, ingred_in_67_00_Hakurikiko, ingred_in_95_00_MeltButter],
            [0, 1, 2, 3], [1, 1, 2, 3, 4], [B01, B02], [0, 0, 1, 1], 1860),
        new(5, [ingred_in_67_00_Hakurikiko, ingred_in_48_00_BeniShouga, ingred_in_03_00_Dashi], [0, 0, 1, 2, 2],
            [1, 2, 2, 3, 3, 4], [B01, B02, B00], [0, 1, 1, 2, 2], 2280),
        new(6, [ingred_in_06_00_Milk, ingred_in_46_00_Cornmeal, ingred_in_67_00_Hakurikiko], [0, 0, 1, 1, 2], [1, 2, 2, 3, 3, 4],
            [B01, B02], [0, 1, 1, 1, 1], 2220),
        new(7, [ingred_in_04_00_Sugar, ingred_in_67_00_Hakurikiko, ingred_in_95_00_MeltButter, ingred_in_27_01_Shouga],
            [0, 1, 2, 3], [1, 1, 2, 3, 4], [B01, B02], [0, 0, 1, 1], 1920),
        new(8, [ingred_in_04_00_Sugar, ingred_in_07_00_Egg, ingred_in_67_00_Hakurikiko, ingred_in_98_00_Cocoa],
            [0, 1, 2, 3], [1, 2, 3, 4, 5], [B10, B02], [0, 1, 1, 1], 1920),
        new(9, [ingred_in_04_00_Sugar, ingred_in_06_00_Milk, ingred_tool_bin_006_Vanilla, ingred_in_03_00_Dashi],
            [0, 1, 2, 3], [1, 1, 2, 3, 4], [B01, B02], [0, 0, 1, 1], 1920) { Bowl = eRES_TOOL_COMMON.tool_bowl_10 },
    ];

    public eRES_TOOL_COMMON Bowl { get; init; } = eRES_TOOL_COMMON.tool_bowl;
}
