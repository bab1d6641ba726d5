using static Kelu.Game.RECIPE_RANK_DEF;

namespace Kelu.Game;

// The dishes that guests can order.
public static partial class Menu_Restaurant_Tbl
{
    const int ThirdsADish = keluSaveData.RESTAURANT_RECIPE_STOCK_DIV;

    static IEnumerable<RECIPE_NO_DEF> Recipes =>
        Enumerable.Range(1, keluSaveData.RECIPE_SECRETMAX - 1).Select(static number => (RECIPE_NO_DEF)number);

    /// <summary>Stocks a cooked recipe and tells how many dishes that made.</summary>
    public static int setStockRecipe(RECIPE_NO_DEF recipe, MG_RANK_DEF rank, RECIPE_RANK_DEF score) =>
        setStockRecipe(recipe, rank, score, bSkipSave: false);

    /// <param name="bSkipSave">Only tells what the recipe would add, in thirds of a dish.</param>
    public static int setStockRecipe(RECIPE_NO_DEF recipe, MG_RANK_DEF rank, RECIPE_RANK_DEF score, bool bSkipSave)
    {
        if (!_MenuSystem.CHK_MM_MODE_FOODON() || score == BAD) return 0;
        if (rank is < MG_RANK_DEF.EASY or > MG_RANK_DEF.HARD)
        {
            qzDebug.Error($"setStockRecipe : MG_RANK_DEF is {rank}");
            return 0;
        }
        if (score is not (PERFECT or GOOD or NORMAL))
        {
            qzDebug.Error($"setStockRecipe : RECIPE_RANK_DEF is {score}");
            return 0;
        }

        int thirds = ThirdsOf(rank, score);
        if (bSkipSave) return thirds;
        keluSaveData.ADD_SAVE_RESTAURANT_RECIPE_STOCK(recipe, (short)thirds, false);
        return thirds / ThirdsADish;
    }

    /// <summary>Stocks a recipe that was made of ingredient items, and tells how many thirds of a dish that made.</summary>
    public static int setStockRecipe(RECIPE_NO_DEF recipeNo)
    {
        if (!_MenuSystem.CHK_MM_MODE_FOODON()) return 0;
        keluSaveData.ADD_SAVE_RESTAURANT_RECIPE_STOCK(recipeNo, RECIPE_STOCK_EASY, false);
        return RECIPE_STOCK_EASY;
    }

    public static bool IsRecipeStock() =>
        _MenuSystem.CHK_MM_MODE_FOODON() && Recipes.Any(static recipe => StockOf(recipe) > 0);

    /// <summary>Whether there has never been any.</summary>
    public static bool IsRecipeStock_NotYet() =>
        _MenuSystem.CHK_MM_MODE_FOODON() && Recipes.All(static recipe => StockOf(recipe) < 0);

    /// <summary>Whether the player could make a dish that was stocked before, of ingredient items.</summary>
    public static bool IsRecipeStockCanMake() =>
        Recipes.Any(static recipe => StockOf(recipe) >= 0 && keluFoodon.IsHave_FoodonNo(recipe));

    static int StockOf(RECIPE_NO_DEF recipe) => keluSaveData.GET_SAVE_RESTAURANT_RECIPE_STOCK(recipe);

    static int ThirdsOf(MG_RANK_DEF rank, RECIPE_RANK_DEF score)
    {
        int thirds = 10 * (4 + (rank - MG_RANK_DEF.EASY) + (NORMAL - score));
        if (keluGameInfo.CHK_MENU_MODE_COMBI()) return thirds / 2;
        if (!keluGameInfo.CHK_MENU_MODE_FOODON()) return thirds;
        return rank == MG_RANK_DEF.EASY ? thirds / 2 : 0;
    }
}
