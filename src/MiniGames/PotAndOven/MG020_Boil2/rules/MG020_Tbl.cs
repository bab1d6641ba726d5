using static Kelu.Game.IN_INGRED_TYPE;

namespace Kelu.MiniGames.MG020;

/// <summary>The dishes, by the number of their variant. Mitarashi is a sweet soy glaze.</summary>
enum _MG020_PARA_DEF { _RAMEN, _APPLE, _CHOCO, _LASAGNA, _ICE_CREAM, _CHERRY_PIE, _GANACHE, _MITARASI, _MAX }

/// <summary>What is poured into a dish, and when.</summary>
/// <param name="m_fTimeLimit">In frames.</param>
/// <param name="Ingredients">In the order in which they go in.</param>
sealed record Dish(int m_fTimeLimit, params IN_INGRED_TYPE[] Ingredients) : IShared
{
    /// <summary>So many of them go in before play.</summary>
    public int IntroPours { get; init; }

    /// <summary>The share of the progress at which each of the others becomes due.</summary>
    public float[] Timings { get; init; } = [];

    /// <summary>Ingredients that have another colour in it than elsewhere.</summary>
    public Dictionary<IN_INGRED_TYPE, (Color InBowl, eEFF_IN_INGRED_COLOR Stream)> Colors { get; init; } = [];

    /// <summary>It is melted in a bowl over a pot of water.</summary>
    public bool IsInBowl { get; init; }

    /// <summary>It ends with a finishing touch.</summary>
    public bool IsFinished { get; init; }
}

static class MG020_Tbl
{
    static readonly float[] FiveTimings = [0, 0.15f, 0.3f, 0.45f, 0.6f, 0.75f], ThreeTimings = [0.25f, 0.5f, 0.75f];

    /// <summary>In the order of <see cref="_MG020_PARA_DEF"/>.</summary>
    public static readonly Dish[] Dishes =
    [
        new(2880, ingred_in_11_00_Shoyu, ingred_in_29_00_Olive, ingred_in_03_00_Dashi, ingred_in_26_00_Oyster,
            ingred_tool_bin_000_Sio, ingred_tool_bin_001_Kosho) { IntroPours = 1, Timings = FiveTimings },
        new(2460, ingred_in_24_00_Lemon, ingred_in_04_00_Sugar, ingred_tool_bin_005_Shinamon)
            { Timings = ThreeTimings, IsFinished = true },
        new(1920) { IsInBowl = true, IsFinished = true },
        new(2880, ingred_tool_bin_03_tomato, ingred_in_12_00_Laurier, ingred_tool_bin_000_Sio, ingred_tool_bin_001_Kosho,
            ingred_in_84_00_Oregano, ingred_in_59_00_Konsome) { IntroPours = 1, Timings = FiveTimings },
        new(2460, ingred_in_07_00_Egg, ingred_in_04_00_Sugar, ingred_in_06_00_Milk, ingred_tool_bin_006_Vanilla)
            { IntroPours = 1, Timings = [0, .. ThreeTimings] },
        new(2460, ingred_in_04_00_Sugar, ingred_in_26_00_Oyster, ingred_in_24_00_Lemon)
        {
            Timings = ThreeTimings,
            Colors = new() { [ingred_in_26_00_Oyster] = (Palette.Cherry, eEFF_IN_INGRED_COLOR.WATER_RED) },   // cherry syrup
        },
        new(2100, ingred_in_06_00_Milk) { Timings = [0.25f], IsInBowl = true, IsFinished = true },
        new(2460, ingred_in_11_00_Shoyu, ingred_in_03_00_Dashi, ingred_in_04_00_Sugar, ingred_in_42_00_Katakuriko)
            { IntroPours = 4 },
    ];
}
