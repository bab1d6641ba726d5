using static Kelu.MiniGames.MG118.eMG118_TOOLS_DEF;

namespace Kelu.MiniGames.MG118;

/// <summary>The groceries; a "tap" is a food container, with its lid's colour.</summary>
enum eMG118_TOOLS_DEF { _00_MILK, _01_TOMATO, _02_BIN, _03_CAN, _04_TAP_ORANGE, _05_TAP_BLUE, _06_JUICE, _MAX }

/// <summary>Where a grocery stands at first.</summary>
/// <param name="x">The way from the left end of the shelf.</param>
/// <param name="up">On the upper shelf.</param>
sealed record InitPositionInfo(eMG118_TOOLS_DEF e, float x, bool up) : IShared;

/// <summary>How the shelves are filled at first.</summary>
static class MG118_Tbl
{
    public static readonly InitPositionInfo[][] InitPositionInfoTbls =
    [
        [Up(_00_MILK, 0), Up(_02_BIN, 10), Up(_04_TAP_ORANGE, 32.5f),
            Low(_06_JUICE, 5), Low(_03_CAN, 15), Low(_06_JUICE, 25), Low(_01_TOMATO, 37.5f)],
        [Up(_03_CAN, 7.5f), Up(_02_BIN, 27.5f), Up(_02_BIN, 37.5f),
            Low(_04_TAP_ORANGE, 15), Low(_01_TOMATO, 30), Low(_00_MILK, 37.5f)],
        [Up(_03_CAN, 10), Up(_05_TAP_BLUE, 30),
            Low(_01_TOMATO, 7.5f), Low(_02_BIN, 20), Low(_00_MILK, 27.5f), Low(_00_MILK, 32.5f), Low(_06_JUICE, 40)],
        [Up(_01_TOMATO, 5), Up(_00_MILK, 12.5f), Up(_05_TAP_BLUE, 27.5f),
            Low(_06_JUICE, 7.5f), Low(_02_BIN, 20), Low(_03_CAN, 35)],
        [Up(_06_JUICE, 2.5f), Up(_04_TAP_ORANGE, 17.5f), Up(_02_BIN, 35),
            Low(_01_TOMATO, 10), Low(_03_CAN, 20), Low(_01_TOMATO, 32.5f)],
        [Up(_02_BIN, 7.5f), Up(_02_BIN, 22.5f), Up(_01_TOMATO, 35),
            Low(_06_JUICE, 2.5f), Low(_06_JUICE, 10), Low(_03_CAN, 20), Low(_00_MILK, 27.5f), Low(_00_MILK, 37.5f)],
    ];

    /// <summary>The freezer's.</summary>
    public static readonly InitPositionInfo[][] InitPositionInfoTblsEx =
    [
        [Up(_04_TAP_ORANGE, 17.5f), Low(_05_TAP_BLUE, 12.5f), Low(_04_TAP_ORANGE, 32.5f)],
        [Low(_04_TAP_ORANGE, 17.5f), Up(_05_TAP_BLUE, 12.5f), Up(_05_TAP_BLUE, 32.5f)],
    ];

    static InitPositionInfo Up(eMG118_TOOLS_DEF kind, float x) => new(kind, x, up: true);

    static InitPositionInfo Low(eMG118_TOOLS_DEF kind, float x) => new(kind, x, up: false);
}
