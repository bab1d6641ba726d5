/*
 * Holds the data behind each bite: one table of kinds with their weights, and one of what bites in
 * each water at each casting distance. getFishDataByFishing picks the list for water and distance,
 * adds up its percentages until the sum exceeds the roll, and uses the kind it finds as a row
 * number in the table of kinds. At the lake, cast near, a roll of 47 passes 25 and 45 and stops at
 * 70, which is TAI_YELLOWGREEN. Each list adds up to 100, and a change to one share needs a
 * matching change in another, or the first kind takes the rolls left over.
 */
using static Kelu.Game.eKELU_TEXT_HARVEST;
using static Kelu.Game.Menu_Fishing_Tbl.FISH_CATEGORY;
using static Kelu.Game.Menu_Fishing_Tbl.FISH_SIZE;
using static Kelu.Game.Menu_Fishing_Tbl.FISH_TYPE;
using Fish = Kelu.Game.eKELU_TEXT_HARVEST;

namespace Kelu.Game;

// What can be caught, and where.
public static partial class Menu_Fishing_Tbl
{
    /// <summary>
    /// Rows stand in the order of FISH_TYPE, because getFishData uses the type's number as the
    /// index; a row out of place would give a kind another's weights and text. The order of the
    /// NORMAL rows also decides which of today's weights a catch counts towards. The two numbers
    /// bound the weight, and the player's level moves a window of 30 percent between them:
    /// BURI_BLUE is drawn between 960 and 1104 at level 0, and between 1296 and 1440 from level 8.
    /// Names found in both enums carry a prefix, since the static usings would make them ambiguous.
    /// </summary>
    static readonly FishData[] _FISH_DATA_TBL =
    [
        new(NORMAL, BURI_BLUE, FISH_BLUE, 960, 1440, L),
        new(NORMAL, BURI_PURPLE, FISH_PURPLE, 480, 720, M),
        new(NORMAL, BURI_BLACK, FISH_BLACK, 240, 360, S),
        new(NORMAL, BURI_YELLOW, FISH_YELLOW, 80, 120, S),
        new(NORMAL, BURI_BROWN, FISH_BROWN, 16, 24, SS),
        new(NORMAL, TAI_RED, FISH_RED, 1200, 1800, L),
        new(NORMAL, TAI_NAVY, FISH_NABY, 680, 1020, M),
        new(NORMAL, TAI_PINK, FISH_PINK, 288, 432, S),
        new(NORMAL, TAI_LIGHTBLUE, FISH_SKYBLUE, 96, 144, S),
        new(NORMAL, TAI_YELLOWGREEN, FISH_GREEN, 24, 36, SS),
        new(RARE, FISH_TYPE.MANBOU, Fish.MANBOU, 8000, 12000, LL),
        new(RARE, FISH_TYPE.MAGURO, Fish.MAGURO, 4800, 7200, LL),
        new(RARE, FISH_TYPE.KAJIKI, Fish.KAJIKI, 3200, 4800, LL),
        new(RARE, FISH_TYPE.SYATIHOKO, Fish.SYATIHOKO, 6400, 9600, LL),
        new(RARE, FISH_TYPE.TAKO, Fish.TAKO, 800, 1200, L),
        new(RARE, SHIRAKANSU, SIRAKANSU, 4000, 6000, LL),
        new(RARE, OMAR_EBI, LOBSTER, 400, 600, M),
        new(RARE, FISH_TYPE.TAIYAKI, Fish.TAIYAKI, 16, 24, SS),
        new(RARE, FISH_TYPE.AROWANA, Fish.AROWANA, 800, 1200, L),
        new(RARE, KING_SAMON, KING_SALMON, 1200, 1800, L),
        new(RARE, FISH_TYPE.DORADO, Fish.DORADO, 1600, 2400, L),
        new(RARE, FISH_TYPE.KOINOBORI, Fish.KOINOBORI, 400, 600, M),
        new(RARE, NISHIKIGOI, KISHIKIGOI, 400, 600, M),
        new(RARE, BLACKBUS, BLASKBUS, 400, 600, M),
        new(RARE, FISH_TYPE.NAMAZU, Fish.NAMAZU, 1600, 2400, L),
        new(RARE, FISH_TYPE.KAPPA, Fish.KAPPA, 3200, 4800, LL),
        new(DUST, FISH_TYPE.NAGAGUTU, Fish.NAGAGUTU, 0, 0, GOMI),
        new(DUST, FISH_TYPE.AKIKAN, Fish.AKIKAN, 0, 0, GOMI),
    ];

    // Chum leaves out the first half of a list, so the order matters.
    static readonly SpotFishData[] _SPOT_FISH_DATA_TBL =
    [
        new(
            [new(BURI_BROWN, 25), new(BURI_YELLOW, 20), new(TAI_YELLOWGREEN, 25), new(TAI_LIGHTBLUE, 20), new(BLACKBUS, 5),
                new(FISH_TYPE.NAGAGUTU, 5)],
            [new(BURI_YELLOW, 25), new(BURI_BLACK, 20), new(TAI_LIGHTBLUE, 25), new(TAI_PINK, 20), new(NISHIKIGOI, 5),
                new(FISH_TYPE.AKIKAN, 5)],
            [new(BURI_BLACK, 25), new(BURI_PURPLE, 20), new(TAI_PINK, 25), new(TAI_NAVY, 20), new(FISH_TYPE.NAMAZU, 5),
                new(FISH_TYPE.KOINOBORI, 5)]),
        new(
            [new(BURI_BROWN, 15), new(BURI_YELLOW, 20), new(BURI_BLACK, 10), new(TAI_YELLOWGREEN, 15), new(TAI_LIGHTBLUE, 20),
                new(TAI_PINK, 10), new(FISH_TYPE.TAKO, 5), new(FISH_TYPE.NAGAGUTU, 5)],
            [new(BURI_YELLOW, 15), new(BURI_BLACK, 20), new(BURI_PURPLE, 10), new(TAI_LIGHTBLUE, 15), new(TAI_PINK, 20),
                new(TAI_NAVY, 10), new(OMAR_EBI, 5), new(FISH_TYPE.AKIKAN, 5)],
            [new(BURI_BLACK, 15), new(BURI_PURPLE, 20), new(BURI_BLUE, 10), new(TAI_PINK, 15), new(TAI_NAVY, 20),
                new(TAI_RED, 10), new(SHIRAKANSU, 5), new(FISH_TYPE.TAIYAKI, 5)]),
        new(
            [new(BURI_BROWN, 10), new(BURI_YELLOW, 15), new(BURI_BLACK, 20), new(TAI_YELLOWGREEN, 10), new(TAI_LIGHTBLUE, 15),
                new(TAI_PINK, 20), new(FISH_TYPE.AROWANA, 5), new(FISH_TYPE.NAGAGUTU, 5)],
            [new(BURI_YELLOW, 10), new(BURI_BLACK, 15), new(BURI_PURPLE, 20), new(TAI_LIGHTBLUE, 10), new(TAI_PINK, 15),
                new(TAI_NAVY, 20), new(KING_SAMON, 5), new(FISH_TYPE.AKIKAN, 5)],
            [new(BURI_BLACK, 10), new(BURI_PURPLE, 15), new(BURI_BLUE, 20), new(TAI_PINK, 10), new(TAI_NAVY, 15),
                new(TAI_RED, 20), new(FISH_TYPE.DORADO, 5), new(FISH_TYPE.KAPPA, 5)]),
        new(
            [new(BURI_YELLOW, 20), new(BURI_BLACK, 25), new(TAI_LIGHTBLUE, 20), new(TAI_PINK, 25), new(FISH_TYPE.MAGURO, 5),
                new(FISH_TYPE.NAGAGUTU, 5)],
            [new(BURI_BLACK, 20), new(BURI_PURPLE, 25), new(TAI_PINK, 20), new(TAI_NAVY, 25), new(FISH_TYPE.KAJIKI, 5),
                new(FISH_TYPE.AKIKAN, 5)],
            [new(BURI_PURPLE, 20), new(BURI_BLUE, 25), new(TAI_NAVY, 20), new(TAI_RED, 25), new(FISH_TYPE.MANBOU, 5),
                new(FISH_TYPE.SYATIHOKO, 5)]),
    ];
}
