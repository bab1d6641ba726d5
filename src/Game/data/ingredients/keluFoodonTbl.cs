/*
 * Holds the price list of the recipes in ingredient items, one row for each recipe that has a
 * price. keluFoodon.GetFoodonTbl searches the rows for a recipe number; keluFoodon then counts the
 * kinds in the row to see whether the stocks cover it, and takes one item from stock for each
 * entry when it is paid for. The list is built once and only read here. The static using lets the
 * rows name the kinds without their enum.
 */
using static Kelu.Game.keluFoodon.eFOODON_TYPE;

namespace Kelu.Game;

/// <summary>The three ingredient items that each recipe costs, in the order in which their icons are shown.</summary>
public static class keluFoodonTbl
{
    /// <summary>
    /// Rows are found by their recipe number, not by their place: numbers such as _016 and _017 are
    /// left out, so _018 stands at index 16. The first match wins, so a second row for the same
    /// recipe would never be used. A recipe without a row counts as not affordable and logs an
    /// error. Repeats matter: _003 needs one YASAI and two EGG in stock, and paying takes one YASAI
    /// and then one EGG twice. The order within a row does not change the cost.
    /// </summary>
    static readonly List<FOODON_RECIPE_TBL> s_clsFoodnRecipeTbl_List =
    [
        new(),
        new(RECIPE_NO_DEF._001, [NIKU, YASAI, EGG]),
        new(RECIPE_NO_DEF._002, [KONA, YASAI, MILK]),
        new(RECIPE_NO_DEF._003, [YASAI, EGG, EGG]),
        new(RECIPE_NO_DEF._004, [NIKU, YASAI, YASAI]),
        new(RECIPE_NO_DEF._005, [KONA, NIKU, YASAI]),
        new(RECIPE_NO_DEF._006, [KONA, KONA, NIKU]),
        new(RECIPE_NO_DEF._007, [YASAI, SATOU, MILK]),
        new(RECIPE_NO_DEF._008, [KAJITU, KONA, EGG]),
        new(RECIPE_NO_DEF._009, [KONA, SATOU, MILK]),
        new(RECIPE_NO_DEF._010, [KONA, KONA, EGG]),
        new(RECIPE_NO_DEF._011, [KOKUMOTU, KOKUMOTU, SATOU]),
        new(RECIPE_NO_DEF._012, [KAJITU, KONA, SATOU]),
        new(RECIPE_NO_DEF._013, [KONA, EGG, MILK]),
        new(RECIPE_NO_DEF._014, [GYOKAI, GYOKAI, MILK]),
        new(RECIPE_NO_DEF._015, [KOKUMOTU, NIKU, YASAI]),
        new(RECIPE_NO_DEF._018, [NIKU, NIKU, YASAI]),
        new(RECIPE_NO_DEF._019, [KONA, EGG, MILK]),
        new(RECIPE_NO_DEF._020, [SATOU, MILK, MILK]),
        new(RECIPE_NO_DEF._022, [KOKUMOTU, NIKU, NIKU]),
        new(RECIPE_NO_DEF._023, [NIKU, YASAI, YASAI]),
        new(RECIPE_NO_DEF._024, [KOKUMOTU, KONA, SATOU]),
        new(RECIPE_NO_DEF._025, [KONA, GYOKAI, EGG]),
        new(RECIPE_NO_DEF._026, [YASAI, YASAI, GYOKAI]),
        new(RECIPE_NO_DEF._030, [KAJITU, KAJITU, KAJITU]),
        new(RECIPE_NO_DEF._031, [MEN, EGG, MILK]),
        new(RECIPE_NO_DEF._033, [KONA, GYOKAI, MILK]),
        new(RECIPE_NO_DEF._034, [NIKU, NIKU, MEN]),
        new(RECIPE_NO_DEF._035, [KOKUMOTU, NIKU, EGG]),
        new(RECIPE_NO_DEF._036, [KONA, NIKU, EGG]),
        new(RECIPE_NO_DEF._037, [KOKUMOTU, GYOKAI, GYOKAI]),
        new(RECIPE_NO_DEF._038, [KONA, KONA, NIKU]),
        new(RECIPE_NO_DEF._040, [KONA, SATOU, EGG]),
        new(RECIPE_NO_DEF._042, [KAJITU, KONA, MILK]),
        new(RECIPE_NO_DEF._043, [KOKUMOTU, YASAI, GYOKAI]),
        new(RECIPE_NO_DEF._045, [KONA, EGG, MILK]),
        new(RECIPE_NO_DEF._046, [KONA, YASAI, YASAI]),
        new(RECIPE_NO_DEF._049, [KONA, YASAI, EGG]),
        new(RECIPE_NO_DEF._050, [KONA, YASAI, EGG]),
        new(RECIPE_NO_DEF._051, [KONA, KONA, MEN]),
        new(RECIPE_NO_DEF._052, [YASAI, YASAI, YASAI]),
        new(RECIPE_NO_DEF._053, [KOKUMOTU, KOKUMOTU, KOKUMOTU]),
        new(RECIPE_NO_DEF._055, [SATOU, EGG, MILK]),
        new(RECIPE_NO_DEF._056, [NIKU, NIKU, NIKU]),
        new(RECIPE_NO_DEF._057, [KONA, YASAI, YASAI]),
        new(RECIPE_NO_DEF._058, [KONA, NIKU, NIKU]),
        new(RECIPE_NO_DEF._059, [NIKU, MEN, EGG]),
        new(RECIPE_NO_DEF._061, [KAJITU, KAJITU, KONA]),
        new(RECIPE_NO_DEF._062, [YASAI, YASAI, EGG]),
        new(RECIPE_NO_DEF._063, [YASAI, GYOKAI, GYOKAI]),
        new(RECIPE_NO_DEF._064, [KONA, EGG, MILK]),
        new(RECIPE_NO_DEF._065, [YASAI, YASAI, MILK]),
        new(RECIPE_NO_DEF._066, [KOKUMOTU, KOKUMOTU, YASAI]),
        new(RECIPE_NO_DEF._067, [KOKUMOTU, GYOKAI, GYOKAI]),
        new(RECIPE_NO_DEF._068, [KONA, SATOU, SATOU]),
        new(RECIPE_NO_DEF._069, [SATOU, SATOU, MILK]),
        new(RECIPE_NO_DEF._070, [EGG, EGG, EGG]),
        new(RECIPE_NO_DEF._071, [KONA, NIKU, NIKU]),
        new(RECIPE_NO_DEF._072, [SATOU, EGG, MILK]),
        new(RECIPE_NO_DEF._073, [KOKUMOTU, NIKU, EGG]),
        new(RECIPE_NO_DEF._074, [KONA, NIKU, NIKU]),
        new(RECIPE_NO_DEF._075, [NIKU, YASAI, EGG]),
        new(RECIPE_NO_DEF._076, [KAJITU, KAJITU, SATOU]),
        new(RECIPE_NO_DEF._077, [KAJITU, MEN, YASAI]),
        new(RECIPE_NO_DEF._078, [MEN, GYOKAI, GYOKAI]),
        new(RECIPE_NO_DEF._079, [NIKU, NIKU, YASAI]),
        new(RECIPE_NO_DEF._080, [KOKUMOTU, GYOKAI, GYOKAI]),
        new(RECIPE_NO_DEF._081, [KONA, MEN, GYOKAI]),
        new(RECIPE_NO_DEF._082, [KONA, KONA, SATOU]),
        new(RECIPE_NO_DEF._083, [KOKUMOTU, YASAI, GYOKAI]),
        new(RECIPE_NO_DEF._084, [NIKU, YASAI, YASAI]),
        new(RECIPE_NO_DEF._085, [MILK, MILK, SATOU]),
        new(RECIPE_NO_DEF._086, [EGG, MILK, SATOU]),
        new(),
    ];

    /// <summary>
    /// Hands out the list itself, not a copy, blank first and last rows included, so a caller that
    /// walks it must expect rows with the recipe NONE and no items.
    /// </summary>
    public static IReadOnlyList<FOODON_RECIPE_TBL> GetTbl_List() => s_clsFoodnRecipeTbl_List;

    /// <summary>A recipe and its items; a kind that stands twice costs two.</summary>
    public sealed record FOODON_RECIPE_TBL(RECIPE_NO_DEF m_eRecipeNo, IReadOnlyList<keluFoodon.eFOODON_TYPE> m_eFoodonNo_list)
        : IShared
    {
        /// <summary>
        /// Makes the blank row. Its item list is empty rather than null, so code that counts or
        /// walks the items needs no special case: a lookup of NONE finds the first blank row, whose
        /// cost of nothing is covered by any stock.
        /// </summary>
        public FOODON_RECIPE_TBL()
            : this(RECIPE_NO_DEF.NONE, [])
        {
        }
    }
}
