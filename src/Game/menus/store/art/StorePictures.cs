/*
 * Turns catalogue rows into sprites and colours. Of picks the source by the row's category, and
 * Tab sends one sample row of a shelf through it at a smaller size, except for the puzzle shelf.
 */
using static Kelu.Game.STORE_TBL_ENUM;

namespace Kelu.Game;

/// <summary>Pictures the store's goods, shelves and categories.</summary>
static class StorePictures
{
    public const float Size = 92;

    const float TabSize = 50, CategorySize = 70;

    /// <summary>
    /// Indexed by category, so it needs one name for each entry of TOP_TAB_NUM_TBL.
    /// </summary>
    static readonly string[] Categories = ["t_shirt", "circus_tent"];

    /// <summary>
    /// The var pattern matches whatever the table returns, so it only names the row for the arm's
    /// result. Challenges use neither color nor size, and puzzle pictures no color.
    /// </summary>
    public static Sprite Of(ITEM_STORE_ONE_KIND_TBL row, int color = 0, float size = Size) => row.CategoryNoTblNo switch
    {
        CHALLENGE when keluChallenge_Tbl.GetTblData(row.SubTypeNo) is var game =>
            keluFunc_Menu.ReadKelu_MGIcon(game.m_eGameNo, game.m_sGameParaNo)!,
        EAWASE => PuzzlePictures.Framed(row.SubTypeNo, size),
        _ => WearablePictures.Of(MENU_ItemStore_OneKindData.GetCategoryNo(row), row.SubTypeNo, color, size),
    };

    /// <summary>The hair's for a hat, which comes with a hairdo.</summary>
    public static Color ColorOf(ITEM_STORE_ONE_KIND_TBL row, int color) => row.CategoryNoTblNo == KELUISHOU_ACCEHEAD
        ? Wardrobe.HairColors[color]
        : Wardrobe.DyeOf(MENU_ItemStore_OneKindData.GetCategoryNo(row), row.SubTypeNo, color);

    /// <summary>A shelf is known by one of its goods.</summary>
    public static Sprite Tab(int category, int kind) => (category, kind) switch
    {
        (1, 7) => Pictures.Shadowed("puzzle_piece", TabSize),
        _ => Of(MENU_ItemStore_OneKindData.GetStoreKindTblData(category, kind, category == 0 ? 1 : 2), size: TabSize),
    };

    public static Sprite Category(int category) => Pictures.Shadowed(Categories[category], CategorySize);
}
