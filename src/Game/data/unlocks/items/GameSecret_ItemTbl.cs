/*
 * Lists the item types with their numbers of colours, one row per type, for GameSecret_Item to
 * search and count. The array is built once, from runs of rows that Types makes for a category and
 * a range of type numbers. Lookups stop at the first row that fits and the number of types is the
 * number of rows, so a pair of category and type may stand here only once.
 */
using static Kelu.Game.GameSecret_Item;
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

/// <summary>How many colours one type of item has.</summary>
public sealed record GAME_SECRET_ITEM_TBL(SECRET_ITEM_CATEGORY m_eItemCategory = NONE, int m_iItemType = 0, int m_iGetMax = 0)
    : IShared;

/// <summary>Every type of item with its number of colours, between two empty rows.</summary>
public static class GameSecret_ItemTbl
{
    /// <summary>
    /// An accessory category takes two runs, because its type 0, the empty slot, has a colour limit
    /// of its own. KELU_ACCE_KAMIKAZARI gets row 0 and rows 1 to 7, so 8 types.
    /// </summary>
    public static readonly GAME_SECRET_ITEM_TBL[] s_clsGameScretItem_Array =
    [
        new(),
        .. Types(TOOL, 0, 5, SECRTE_COLOR_MAX_TOOL_QUEST),
        .. Types(TOOL_KEY, 0, 5, SECRTE_COLOR_MAX_TOOL_KEY),
        .. Types(KITCHEN, 0, 2, SECRTE_COLOR_MAX_KITCHEN),
        .. Types(KELUISHOU_HEAD, 0, 2, SECRTE_COLOR_MAX_KELUISHOU_HEAD),
        .. Types(KELUISHOU_BODY, 0, 2, SECRTE_COLOR_MAX_KELUISHOU_BODY),
        .. Types(KELUISHOU_HAIR, 0, 0, SECRTE_COLOR_MAX_KELUISHOU_HAIR),
        .. Types(TABLET, 0, 0, SECRTE_COLOR_MAX_TABLET),
        .. Types(SEAL, 0, 9, SECRTE_COLOR_MAX_SEAL),
        .. Types(EVENT_SEASON_KELUISHOU, 0, 0, SECRTE_COLOR_MAX_EVENT_SEASON_KELUISHOU),
        .. Types(EVENT_SEASON_KITCHEN, 0, 2, SECRTE_COLOR_MAX_EVENT_SEASON_KITCHEN),
        .. Types(EVENT_SEASON_TABLET, 0, 0, SECRTE_COLOR_MAX_EVENT_SEASON_TABLET),
        .. Types(EVENT_SEASON_SEAL, 0, 0, SECRTE_COLOR_MAX_EVENT_SEASON_SEAL),
        .. Types(KELUISHOU_02, 0, 5, SECRTE_COLOR_MAX_KELUISHOU_02),
        .. Types(KELUISHOU_ACCEHEAD, 0, 4, SECRTE_COLOR_MAX_KELUISHOU_HAIR),
        .. Types(KELU_ACCE_EARRING, 0, 0, SECRTE_COLOR_MAX_ACCE_NONE),
        .. Types(KELU_ACCE_EARRING, 1, 5, SECRTE_COLOR_MAX_ACCE_EARRING),
        .. Types(KELU_ACCE_NECK, 0, 0, SECRTE_COLOR_MAX_ACCE_NONE),
        .. Types(KELU_ACCE_NECK, 1, 5, SECRTE_COLOR_MAX_ACCE_NECK),
        .. Types(KELU_ACCE_RING, 0, 0, SECRTE_COLOR_MAX_ACCE_NONE),
        .. Types(KELU_ACCE_RING, 1, 5, SECRTE_COLOR_MAX_ACCE_RING),
        .. Types(KELU_ACCE_KAMIKAZARI, 0, 0, SECRTE_COLOR_MAX_ACCE_NONE),
        .. Types(KELU_ACCE_KAMIKAZARI, 1, 7, SECRTE_COLOR_MAX_ACCE_KAMIKAZARI),
        new(),
    ];

    /// <summary>
    /// Both ends are included, hence the + 1: 0 to 9 for SEAL makes 10 rows, and 0 to 0 makes one.
    /// </summary>
    static IEnumerable<GAME_SECRET_ITEM_TBL> Types(SECRET_ITEM_CATEGORY category, int first, int last, int colours) =>
        Enumerable.Range(first, last - first + 1).Select(type => new GAME_SECRET_ITEM_TBL(category, type, colours));
}
