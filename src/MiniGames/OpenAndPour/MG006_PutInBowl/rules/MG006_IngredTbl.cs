using static Kelu.Game.eTOOL_CHG_COLOR_ONE;
using static Kelu.Game.IN_INGRED_TYPE;
using static Kelu.Game.MG_INGRED_DISP_TBL_NO_;

namespace Kelu.MiniGames.MG006;

/// <summary>One ingredient that goes into the bowl.</summary>
/// <param name="m_strInFood">What it is poured from.</param>
/// <param name="m_iBowlColor">The colour of its small bowl, if it is in one.</param>
/// <param name="m_eIngredNameNo">Shown once it has gone in.</param>
sealed record MG006_MG_NAME(IN_INGRED_TYPE m_strInFood, eTOOL_CHG_COLOR_ONE m_iBowlColor, MG_INGRED_DISP_TBL_NO_ m_eIngredNameNo)
    : IShared;

/// <param name="Dish">What is in the large bowl.</param>
sealed record MG006_MG_DATA(float TimeLimit, Mixing Dish, params MG006_MG_NAME[] Ingredients) : IShared;

static class MG006_IngredTbl
{
    const eTOOL_CHG_COLOR_ONE Bottle = eTOOL_CHG_COLOR_ONE._MAX;

    /// <summary>By variant; null where there is none.</summary>
    static readonly MG006_MG_DATA?[] All =
    [
        new(2460, Mixing.Mince,
            new(ingred_in_00_00_FriedOnions, _BOWL_02_00_GREEN, _1),
            new(ingred_in_01_00_BreadCrumbs, _BOWL_02_00_BLUE, _4),
            new(ingred_tool_bin_003_Natsumegu, Bottle, _5),
            new(ingred_tool_bin_000_Sio, Bottle, _2),
            new(ingred_tool_bin_001_Kosho, Bottle, _3)),
        null,
        new(1800, Mixing.Chicken,
            new(ingred_in_27_01_Shouga, _BOWL_02_00_GREEN, _1),
            new(ingred_in_11_00_Shoyu, _BOWL_02_00_BLUE, _2),
            new(ingred_in_02_00_Water, _BOWL_02_00_PURPLE, _3),
            new(ingred_in_03_00_Dashi, _BOWL_02_00_ORANGE, _4)),
        new(1800, Mixing.Tuna,
            new(ingred_in_24_00_Lemon, _BOWL_02_00_GREEN, _1),
            new(ingred_in_11_00_Shoyu, _BOWL_02_00_BLUE, _2),
            new(ingred_in_30_00_Avocado, _BOWL_02_00_PURPLE, _NONE),
            new(ingred_in_31_00_Wasabi, _BOWL_02_00_ORANGE, _NONE)),
    ];

    public static MG006_MG_DATA Of(int variant)
    {
        if ((uint)variant < All.Length && All[variant] is { } data) return data;
        qzDebug.Warning($"para [ {variant}  ] is Invalid!!!");
        return All[0]!;
    }
}
