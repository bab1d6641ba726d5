/*
 * Holds the fixed tables from which GameSecret tells which pack a recipe belongs to. GameSecret
 * builds its lookups by recipe and by pack from s_clsGameSecret_Array once, and the rows there are
 * sorted by recipe number. Within a pack the entries run from 1 without a gap; Set_RecipeOpen adds
 * them to the count so far, so with a count of 4, pack _001 gives _002 number 5 and _055 number
 * 11. The list places run from 1 to 72, each used once. In packs _000 to _005 the last entry is
 * the hidden one, which Get_SecretTblMax_Def subtracts.
 */
namespace Kelu.Game;

/// <summary>A recipe's place in its pack and in the recipe list (both from 1). Hakken marks a pack's hidden recipe.</summary>
public sealed record GAME_SECRET_TBL(
    RECIPE_NO_DEF m_eRecipeNo = default,
    GAME_SECRET_PACK m_ePackNo = default,
    short m_sEntryNo = 0,
    bool m_bHakken = false,
    int m_iReciepIndex = 0) : IShared;

/// <summary>How many log-in bonus recipes an open pack makes earnable.</summary>
public sealed record GAME_SECRET_LOGINBONUS_TBL(GAME_SECRET_PACK m_ePackNo = default, short m_sEntryNo = 0) : IShared;

/// <summary>The pack beside which the recipe book lists a log-in bonus recipe.</summary>
public sealed record GAME_SECRET_LOGINBONUS_MENU_TBL(RECIPE_NO_DEF m_eRecipeNo = default, GAME_SECRET_PACK m_ePackNo = default)
    : IShared;

/// <summary>
/// Which recipes each pack holds. Every table begins and ends with an empty row, which a search for NONE finds.
/// </summary>
public static class GameSecret_PackTbl
{
    // Recipe, pack, entry, hidden, place in the recipe list.
    public static readonly GAME_SECRET_TBL[] s_clsGameSecret_Array =
    [
        new(),
        new(RECIPE_NO_DEF._001, GAME_SECRET_PACK._000, 1, false, 1),
        new(RECIPE_NO_DEF._002, GAME_SECRET_PACK._001, 1, false, 7),
        new(RECIPE_NO_DEF._003, GAME_SECRET_PACK._000, 2, false, 2),
        new(RECIPE_NO_DEF._004, GAME_SECRET_PACK._003, 1, false, 23),
        new(RECIPE_NO_DEF._005, GAME_SECRET_PACK._003, 5, false, 27),
        new(RECIPE_NO_DEF._006, GAME_SECRET_PACK._004, 2, false, 32),
        new(RECIPE_NO_DEF._007, GAME_SECRET_PACK._003, 4, false, 26),
        new(RECIPE_NO_DEF._008, GAME_SECRET_PACK._000, 3, false, 3),
        new(RECIPE_NO_DEF._009, GAME_SECRET_PACK._002, 1, false, 15),
        new(RECIPE_NO_DEF._010, GAME_SECRET_PACK._005, 2, false, 40),
        new(RECIPE_NO_DEF._011, GAME_SECRET_PACK._999, 1, false, 5),
        new(RECIPE_NO_DEF._012, GAME_SECRET_PACK._002, 3, false, 17),
        new(RECIPE_NO_DEF._013, GAME_SECRET_PACK._001, 2, false, 8),
        new(RECIPE_NO_DEF._014, GAME_SECRET_PACK._999, 2, false, 6),
        new(RECIPE_NO_DEF._015, GAME_SECRET_PACK._005, 6, false, 44),
        new(RECIPE_NO_DEF._018, GAME_SECRET_PACK._004, 6, false, 36),
        new(RECIPE_NO_DEF._019, GAME_SECRET_PACK._002, 5, false, 19),
        new(RECIPE_NO_DEF._020, GAME_SECRET_PACK._999, 3, false, 14),
        new(RECIPE_NO_DEF._022, GAME_SECRET_PACK._002, 7, true, 21),
        new(RECIPE_NO_DEF._023, GAME_SECRET_PACK._002, 6, false, 20),
        new(RECIPE_NO_DEF._024, GAME_SECRET_PACK._001, 4, false, 10),
        new(RECIPE_NO_DEF._025, GAME_SECRET_PACK._002, 4, false, 18),
        new(RECIPE_NO_DEF._026, GAME_SECRET_PACK._003, 6, false, 28),
        new(RECIPE_NO_DEF._030, GAME_SECRET_PACK._003, 2, false, 24),
        new(RECIPE_NO_DEF._031, GAME_SECRET_PACK._002, 2, false, 16),
        new(RECIPE_NO_DEF._033, GAME_SECRET_PACK._001, 6, false, 12),
        new(RECIPE_NO_DEF._034, GAME_SECRET_PACK._005, 7, true, 45),
        new(RECIPE_NO_DEF._035, GAME_SECRET_PACK._005, 5, false, 43),
        new(RECIPE_NO_DEF._036, GAME_SECRET_PACK._001, 3, false, 9),
        new(RECIPE_NO_DEF._037, GAME_SECRET_PACK._001, 5, false, 11),
        new(RECIPE_NO_DEF._038, GAME_SECRET_PACK._004, 5, false, 35),
        new(RECIPE_NO_DEF._040, GAME_SECRET_PACK._004, 3, false, 33),
        new(RECIPE_NO_DEF._042, GAME_SECRET_PACK._004, 1, false, 31),
        new(RECIPE_NO_DEF._043, GAME_SECRET_PACK._004, 4, false, 34),
        new(RECIPE_NO_DEF._045, GAME_SECRET_PACK._005, 4, false, 42),
        new(RECIPE_NO_DEF._046, GAME_SECRET_PACK._005, 3, false, 41),
        new(RECIPE_NO_DEF._049, GAME_SECRET_PACK._999, 5, false, 30),
        new(RECIPE_NO_DEF._050, GAME_SECRET_PACK._003, 3, false, 25),
        new(RECIPE_NO_DEF._051, GAME_SECRET_PACK._999, 7, false, 46),
        new(RECIPE_NO_DEF._052, GAME_SECRET_PACK._000, 4, true, 4),
        new(RECIPE_NO_DEF._053, GAME_SECRET_PACK._999, 6, false, 38),
        new(RECIPE_NO_DEF._055, GAME_SECRET_PACK._001, 7, true, 13),
        new(RECIPE_NO_DEF._056, GAME_SECRET_PACK._999, 4, false, 22),
        new(RECIPE_NO_DEF._057, GAME_SECRET_PACK._003, 7, true, 29),
        new(RECIPE_NO_DEF._058, GAME_SECRET_PACK._004, 7, true, 37),
        new(RECIPE_NO_DEF._059, GAME_SECRET_PACK._005, 1, false, 39),
        new(RECIPE_NO_DEF._061, GAME_SECRET_PACK._006, 1, false, 48),
        new(RECIPE_NO_DEF._062, GAME_SECRET_PACK._006, 2, false, 49),
        new(RECIPE_NO_DEF._063, GAME_SECRET_PACK._998, 1, false, 47),
        new(RECIPE_NO_DEF._064, GAME_SECRET_PACK._007, 1, false, 50),
        new(RECIPE_NO_DEF._065, GAME_SECRET_PACK._007, 2, false, 51),
        new(RECIPE_NO_DEF._066, GAME_SECRET_PACK._008, 1, false, 52),
        new(RECIPE_NO_DEF._067, GAME_SECRET_PACK._008, 2, false, 53),
        new(RECIPE_NO_DEF._068, GAME_SECRET_PACK._009, 1, false, 54),
        new(RECIPE_NO_DEF._069, GAME_SECRET_PACK._009, 2, false, 55),
        new(RECIPE_NO_DEF._070, GAME_SECRET_PACK._011, 1, false, 56),
        new(RECIPE_NO_DEF._071, GAME_SECRET_PACK._011, 2, false, 57),
        new(RECIPE_NO_DEF._072, GAME_SECRET_PACK._012, 1, false, 58),
        new(RECIPE_NO_DEF._073, GAME_SECRET_PACK._012, 2, false, 59),
        new(RECIPE_NO_DEF._074, GAME_SECRET_PACK._013, 1, false, 60),
        new(RECIPE_NO_DEF._075, GAME_SECRET_PACK._013, 2, false, 61),
        new(RECIPE_NO_DEF._076, GAME_SECRET_PACK._014, 1, false, 62),
        new(RECIPE_NO_DEF._077, GAME_SECRET_PACK._014, 2, false, 63),
        new(RECIPE_NO_DEF._078, GAME_SECRET_PACK._998, 2, false, 64),
        new(RECIPE_NO_DEF._079, GAME_SECRET_PACK._998, 3, false, 65),
        new(RECIPE_NO_DEF._080, GAME_SECRET_PACK._998, 4, false, 66),
        new(RECIPE_NO_DEF._081, GAME_SECRET_PACK._017, 1, false, 67),
        new(RECIPE_NO_DEF._082, GAME_SECRET_PACK._017, 2, false, 68),
        new(RECIPE_NO_DEF._083, GAME_SECRET_PACK._997, 1, false, 69),
        new(RECIPE_NO_DEF._084, GAME_SECRET_PACK._997, 2, false, 70),
        new(RECIPE_NO_DEF._085, GAME_SECRET_PACK._019, 1, false, 71),
        new(RECIPE_NO_DEF._086, GAME_SECRET_PACK._019, 2, false, 72),
        new(),
    ];

    /// <summary>
    /// The counts add up to 7, the number of recipes in pack _999, which holds the same recipes as
    /// the menu table below. Each count also equals the number of menu rows for its pack: two for
    /// _000 (_011 and _014) and one for each of _001 to _005. Packs _000 and _001 together thus
    /// stand for 2 + 1 = 3 recipes, which are entries 1 to 3 of _999: _011, _014 and _020. A recipe
    /// added to _999 needs a higher count here and a menu row, or the three tables disagree.
    /// </summary>
    public static readonly GAME_SECRET_LOGINBONUS_TBL[] s_clsGameSecret_LoginBonus_Array =
    [
        new(),
        new(GAME_SECRET_PACK._000, 2),
        new(GAME_SECRET_PACK._001, 1),
        new(GAME_SECRET_PACK._002, 1),
        new(GAME_SECRET_PACK._003, 1),
        new(GAME_SECRET_PACK._004, 1),
        new(GAME_SECRET_PACK._005, 1),
        new(),
    ];

    /// <summary>
    /// The pack named here is the neighbour in the book, not the owner: in s_clsGameSecret_Array
    /// all seven recipes belong to _999. Their places in the recipe list agree with this table,
    /// since they come straight after the neighbour's own recipes. Recipe _020 stands beside _001
    /// and has place 14, next to the hidden _055 at 13; _011 and _014 have places 5 and 6, after
    /// _052 at 4. The rows follow the recipe number, not the entry in _999, where _056 is entry 4
    /// and _049 entry 5. A new neighbour therefore calls for a new place too.
    /// </summary>
    public static readonly GAME_SECRET_LOGINBONUS_MENU_TBL[] s_clsGameSecret_LoginBonusMenu_Array =
    [
        new(),
        new(RECIPE_NO_DEF._011, GAME_SECRET_PACK._000),
        new(RECIPE_NO_DEF._014, GAME_SECRET_PACK._000),
        new(RECIPE_NO_DEF._020, GAME_SECRET_PACK._001),
        new(RECIPE_NO_DEF._049, GAME_SECRET_PACK._003),
        new(RECIPE_NO_DEF._051, GAME_SECRET_PACK._005),
        new(RECIPE_NO_DEF._053, GAME_SECRET_PACK._004),
        new(RECIPE_NO_DEF._056, GAME_SECRET_PACK._002),
        new(),
    ];
}
