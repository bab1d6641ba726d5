using static Kelu.Game.STORE_TBL_ENUM;

namespace Kelu.Game;

/// <summary>Pictures the store's goods, shelves and categories.</summary>
static class StorePictures
{
    public const float Size = 104;

    /// <summary>The width of a picture on a tab, with the room for its shadow.</summary>
    public const float TabSize = 62;

    const float CategorySize = 66;

    static readonly string[] Categories = ["t_shirt", "circus_tent"];

    public static Sprite Of(ITEM_STORE_ONE_KIND_TBL row, int color = 0, float size = Size) => row.CategoryNoTblNo switch
    {
        CHALLENGE when keluChallenge_Tbl.GetTblData(row.SubTypeNo) is var game =>
            keluFunc_Menu.ReadKelu_MGIcon(game.m_eGameNo, game.m_sGameParaNo)!,
        EAWASE => PuzzlePictures.Of(row.SubTypeNo),
        _ => WearablePictures.Of(MENU_ItemStore_OneKindData.GetCategoryNo(row), row.SubTypeNo, color, size),
    };

    /// <summary>A shelf is known by one of its goods.</summary>
    public static Sprite Tab(int category, int kind) => (category, kind) switch
    {
        (1, 7) => Pictures.Shadowed("puzzle_piece", TabSize),
        _ => Of(MENU_ItemStore_OneKindData.GetStoreKindTblData(category, kind, 2), size: TabSize / 1.25f),
    };

    public static Sprite Category(int category, float size = CategorySize) => Pictures.Shadowed(Categories[category], size);
}
