/*
 * Finds the next recipe that a quest, an invitation or a restaurant level can give, and opens it
 * through keluGameInfo. The getters only name the recipe and answer NONE when nothing is left; the
 * matching setters ignore NONE, so such an answer can be passed on without a check. Quests pick
 * from the player's recipe list, the other two from fixed tables in which the first closed recipe
 * is next.
 */
using static Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

// The recipes that quests find, and those that invitations (FB) and restaurant levels give.
public static partial class GameSecret
{
    // Both in the order of giving.
    public static readonly IReadOnlyList<RECIPE_NO_DEF> FB_RECIPE_TBL = [_063, _078, _079, _080];
    public static readonly IReadOnlyList<RECIPE_NO_DEF> RECIPE_RESTAURANT_TBL = [_083, _084];

    /// <summary>The first hidden recipe of the recipe list that is open but not found yet.</summary>
    public static RECIPE_NO_DEF Get_Quest_RecipeOpen()
    {
        for (int place = 1; place <= (int)MAX; place++)
        {
            var recipe = (RECIPE_NO_DEF)keluGameInfo.searchRecipeOpenFlgNo(place);
            // The first NONE ends the search, so recipes behind an empty place are not looked at.
            // Whether a hidden recipe is found is told by IsRecipeOpenCntlEx, not by
            // IsRecipeOpenCntl.
            if (recipe == NONE || (Is_HakkennRecipe(recipe) && !keluGameInfo.IsRecipeOpenCntlEx(recipe)))
                return recipe;
        }

        return NONE;
    }

    public static void Set_Quest_RecipeOpen(RECIPE_NO_DEF eRecipeNo)
    {
        if (eRecipeNo == NONE)
            return;

        if (keluGameInfo.IsRecipeOpenCntlEx(eRecipeNo))
            qzDebug.Warning($"もうクエストレシピゲット済み！{eRecipeNo}");
        else
            keluGameInfo.recipeOpenCntl_Quest(eRecipeNo);
    }

    /// <summary>The hidden recipes found so far.</summary>
    public static int Get_QuestOpneMax() =>
        getSecretTbl().Count(row => row.m_bHakken && keluGameInfo.IsRecipeOpenCntlEx(row.m_eRecipeNo));

    public static int Get_FB_RecipeMax() => FB_RECIPE_TBL.Count;
    public static bool Is_FB_Recipe(RECIPE_NO_DEF eRecipeNo) => FB_RECIPE_TBL.Contains(eRecipeNo);
    public static RECIPE_NO_DEF Get_FB_RecipeNo_Tbl(int in_TblNo) => FB_RECIPE_TBL.ElementAtOrDefault(in_TblNo);
    public static int Get_FB_RecipeTblNo_Open() => FirstClosed(FB_RECIPE_TBL);
    public static RECIPE_NO_DEF Get_FB_RecipeOpen() => Get_FB_RecipeNo_Tbl(Get_FB_RecipeTblNo_Open());
    public static void Set_FB_RecipeOpen(RECIPE_NO_DEF eRecipeNo) => Give(eRecipeNo, "もうFBレシピゲット済み！");

    public static bool Is_Restaurant(RECIPE_NO_DEF eRecipeNo) => RECIPE_RESTAURANT_TBL.Contains(eRecipeNo);
    public static RECIPE_NO_DEF Get_Restaurant_RecipeOpen() => Get_CheckRestaurant_RecipeOpen(FirstClosed(RECIPE_RESTAURANT_TBL));
    public static void Set_Restaurant_RecipeOpen(RECIPE_NO_DEF eRecipeNo) => Give(eRecipeNo, "もうRestaurantレシピゲット済み！");

    /// <summary>The recipe of a restaurant reward step, unless the player has it.</summary>
    public static RECIPE_NO_DEF Get_CheckRestaurant_RecipeOpen(int step)
    {
        var recipe = RECIPE_RESTAURANT_TBL.ElementAtOrDefault(step);
        return keluGameInfo.IsRecipeOpenCntl(recipe) ? NONE : recipe;
    }

    /// <summary>
    /// Counts the open recipes at the head of the table: with _063 and _078 open it gives 2, so
    /// _079 is next. With only _078 open it gives 0, as TakeWhile stops at the closed _063. When
    /// all are open it gives -1, which ElementAtOrDefault turns into NONE.
    /// </summary>
    static int FirstClosed(IReadOnlyList<RECIPE_NO_DEF> recipes)
    {
        int open = recipes.TakeWhile(keluGameInfo.IsRecipeOpenCntl).Count();
        return open < recipes.Count ? open : -1;
    }

    static void Give(RECIPE_NO_DEF recipe, string warningIfOwned)
    {
        if (recipe != NONE && !keluGameInfo.recipeOpenCntl(recipe))
            qzDebug.Warning($"{warningIfOwned}{recipe}");
    }
}
