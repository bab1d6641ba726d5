using static Kelu.Game.keluSaveData;
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Tests;

/// <summary>Everything that a player can own or achieve without a server, and whether it is done.</summary>
static class Goals
{
    const int RestaurantLevels = 10;

    static readonly MG_RANK_DEF[] Difficulties = [MG_RANK_DEF.EASY, MG_RANK_DEF.NORMAL, MG_RANK_DEF.HARD];

    public static List<RECIPE_NO_DEF> Recipes { get; } = [.. Enum.GetValues<RECIPE_NO_DEF>().Distinct()
        .Where(static recipe => recipe != RECIPE_NO_DEF.NONE && GameSecret.Get_Secret(recipe) != null)];

    /// <summary>The furniture of the restaurant by the tabs of its board.</summary>
    public static IEnumerable<(int Tab, Menu_Restaurant_Parts._CATEGORY Category, int Design)> Furniture =>
        from tab in Enumerable.Range(0, Menu_Restaurant_Tbl.TAB_MAX)
        let row = Menu_Restaurant_Tbl.useTabPatNo[tab]
        from design in Enumerable.Range(0, Menu_Restaurant_Tbl.ITEM_BUY_TBL[row].Length)
        select (tab, (Menu_Restaurant_Parts._CATEGORY)(row + 1), design);

    public static List<(string Kind, string Name)> Missing =>
        [.. All.Where(static thing => !thing.IsOwned).Select(static thing => (thing.Kind, thing.Name))];

    static IEnumerable<(string Kind, string Name, bool IsOwned)> All =>
    [
        .. Recipes.Select(static it => ("recipe", NameOf(it), keluGameInfo.IsRecipeOpenCntlEx(it))),
        .. Difficulties.SelectMany(static level => Recipes.Select(it => ($"{level} dish", NameOf(it), IsPerfect(it, level)))),
        .. Recipes.Select(static it => ("trophy", NameOf(it), IS_SAVE_DOUJYOU_RECIPE_CLEAR(it))),
        .. keluChallenge_Tbl.Rows.Select(static row => ("record", keluChallenge_Tbl.GetMGName(row)!, HasRecord(row))),
        .. PuzzlePictures.Names.Select(static (name, picture) => ("puzzle", name, IsSolved(picture))),
        .. Enumerable.Range(0, (int)Menu_Fishing_Tbl.FISH_TYPE.MAX).Select(static it =>
            ("fish", $"{(Menu_Fishing_Tbl.FISH_TYPE)it}", IS_SAVE_FISHING_COLLECTION_OPEN(it))),
        .. Enumerable.Range(0, RestaurantLevels).Select(static it =>
            ("restaurant level", $"{it + 1}", GET_SAVE_RESTAURANT_LV() >= it)),
        .. Furniture.Select(static it =>
            ("furniture", $"{it.Category} {it.Design}", GET_SAVE_RESTAURANT_ITEM(it.Category, it.Design) > 0)),
        .. Colors,
    ];

    /// <summary>What can be worn or put up, and the stickers of the diary.</summary>
    static IEnumerable<(string, string, bool)> Colors =>
        from category in Enum.GetValues<SECRET_ITEM_CATEGORY>()
        where category is > NONE and < MAX
        from type in Enumerable.Range(0, GameSecret_Item.GetTypeMax(category))
        // Only a social network gives these ornaments, as the present for signing in.
        where (category, type) != (GameSecret_Item.SECRET_CATEGORY_FB_PRESENT, GameSecret_Item.SECRET_TYPE_FB_PRESENT)
        from color in Enumerable.Range(0, GameSecret_Item.GetItemMax(category, type))
        let isOwned = category <= SEAL
            ? GameSecret_Item.IsSecret(category, type, color)
            : GameSecret_Item.IsSecretBit(category, type, color)
        select ($"{category}", $"{type} in colour {color}", isOwned);

    public static string NameOf(RECIPE_NO_DEF recipe) => RecipeTbl.GetName((int)recipe)!;

    public static bool IsPerfect(RECIPE_NO_DEF recipe, MG_RANK_DEF level) => level == MG_RANK_DEF.EASY
        ? keluGameInfo.GetSave_RecipeResult(recipe) == 100
        : keluGameInfo.IsSave_DifficultyClear(level, recipe, RECIPE_NO_DEF.NONE);

    public static bool HasRecord(int row) => keluGameInfo.GetChallengScore(row) > 0;

    public static bool IsSolved(int picture) => GET_SAVE_EAWASE_COMPLETE(picture) == EAWASE_SAVE_ON;
}
