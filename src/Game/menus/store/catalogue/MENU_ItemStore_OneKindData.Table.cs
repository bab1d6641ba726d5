/*
 * Holds the catalogue's fixed data: one flat array of kinds, and small builders that expand short
 * lists of prices and groups into rows. The other half of the class finds a kind by adding up the
 * sizes of the categories before it, so the array and TOP_TAB_NUM_TBL must change together.
 */
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.STORE_TBL_ENUM;

namespace Kelu.Game;

// The goods by their kinds, in the order of the shelves: six of things to wear, then eight of games and pictures.
public static partial class MENU_ItemStore_OneKindData
{
    const int ColorPrice = 50, GamePrice = 200;

    /// <summary>The group of what is always on sale.</summary>
    const int Always = -99;

    /// <summary>How many kinds each category has.</summary>
    static readonly int[] TOP_TAB_NUM_TBL = [6, 8];

    /// <summary>
    /// The order is the address: category 1, kind 7 is entry 6 + 7 = 13, the puzzle pictures. A
    /// kind added to the first six without raising the 6 would shift the second category.
    /// </summary>
    static readonly ITEM_STORE_KIND_TBL[] s_ItemStoreKindTbl =
    [
        new(IST_TITLE_00, InColors(KELUISHOU_ACCEHEAD, 0, (100, 2), (100, 3), (150, 4), (150, 2), (600, 3)), [0, 0], 1),
        new(IST_TITLE_01, InColors(KELU_ACCE_KAMIKAZARI, 1, (50, 4), (120, 2), (80, 3), (400, 3), (50, 2), (100, 4)),
            [0, 1, 2], 1),
        new(IST_TITLE_02, InColors(KELUISHOU_02, 0, (100, 3), (150, 4), (600, 2), (150, 4), (150, 3), (100, 2)), [0, 2, 2]),
        new(IST_TITLE_03, Goods(KELU_ACCE_EARRING, 1, (50, 2), (80, 3), (100, 4), (120, 2), (300, 3)), [0, 3, 0]),
        new(IST_TITLE_04, Goods(KELU_ACCE_NECK, 1, (120, 3), (50, 2), (100, 4), (80, 4), (300, 2)), [0, 3, 1]),
        new(IST_TITLE_05, Goods(KELU_ACCE_RING, 1, (100, 4), (120, 3), (80, 2), (50, 3), (300, 4)), [0, 3, 2]),
        new(GPA_UDEDAMESI, SkillTests(3, 2, 3, 4, 4, 2, 3, 3, 4, 2)),
        new(GPA_UDEDAMESI, SkillTests(12, 3, 4, 2, 2, 3, 4, 3, 4)),
        new(GPA_FESTIVAL, Games(20, 24, 25, 29, 37, 41, 45, 48)),
        new(GPA_TITLE, Games(21, 22, 23, 27, 26, 28, 30, 31, 32, 38, 39, 40)),
        new(GPA_TITLE, Games(42, 43, 44, 46, 47, 50, 52, 49, 51, 56, 54, 53)),
        new(GPA_TITLE, Games(57, 58, 59)),
        new(GPA_OMISE, Games(35, 36, 33, 34, 55, 60)),
        new(COIN_PUZZLE_TTL, Goods(EAWASE, 1, (100, 2), (100, 3), (100, 4), (100, 2), (100, 3))),
    ];

    /// <summary>
    /// Types count up from firstType in list order: the earrings start at 1, so (80, 3) is type 2.
    /// Inserting an entry renumbers those after it.
    /// </summary>
    static ITEM_STORE_ONE_KIND_TBL[] Goods(STORE_TBL_ENUM kind, int firstType, params (int Price, int Group)[] goods) =>
        [.. goods.Select((one, index) => new ITEM_STORE_ONE_KIND_TBL(kind, firstType + index, one.Price, 0, one.Group))];

    /// <summary>
    /// Price stays in BuyCoinNum; a ColorCoinNum above 0 is what makes CheckColorExist true.
    /// </summary>
    static ITEM_STORE_ONE_KIND_TBL[] InColors(STORE_TBL_ENUM kind, int firstType, params (int Price, int Group)[] goods) =>
        [.. Goods(kind, firstType, goods).Select(static one => one with { ColorCoinNum = ColorPrice })];

    /// <summary>
    /// Rows are consecutive: nine groups from row 3 fill 3 to 11, so the next shelf starts at 12.
    /// </summary>
    static ITEM_STORE_ONE_KIND_TBL[] SkillTests(int firstRow, params int[] groups) =>
        Goods(CHALLENGE, firstRow, [.. groups.Select(static group => (100, group))]);

    /// <summary>
    /// Rows are listed one by one here, since they have gaps and their order is that of the shelf.
    /// </summary>
    static ITEM_STORE_ONE_KIND_TBL[] Games(params int[] rows) =>
        [.. rows.Select(static row => new ITEM_STORE_ONE_KIND_TBL(CHALLENGE, row, GamePrice, 0, Always))];
}
