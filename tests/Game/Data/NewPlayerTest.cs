namespace Kelu.Tests;

/// <summary>The base of tests of the game's rules that need a new player's save but no scene.</summary>
public abstract class NewPlayerTest : SaveTest
{
    protected NewPlayerTest()
    {
        keluGameInfo.Init();
        StartSave();
    }

    /// <summary>Makes the save one from the days when only the base pack was open from the start.</summary>
    protected static void CloseAllButBasePack()
    {
        for (var recipe = RECIPE_NO_DEF._001; recipe < RECIPE_NO_DEF.MAX; recipe++)
        {
            if (!GameSecret.IsBaseRecipe(recipe))
                keluGameInfo.DelSave_RecipeOpen(recipe);
        }
    }

    protected static void StartRecipe(RECIPE_NO_DEF recipe, MENU_MODE_SUB_DEF way = MENU_MODE_SUB_DEF.RECIPE)
    {
        keluGameInfo.SET_MENU_MODE(MENU_MODE_DEF.RECIPE);
        keluGameInfo.SET_MENU_MODE_SUB(way);
        keluGameInfo.setGameInfo_Recipe(recipe);
    }

    /// <summary>Grades the steps from the first on: one digit for the stars of each.</summary>
    protected static void EarnStars(string stars)
    {
        foreach (var (step, digit) in stars.Index())
            keluGameInfo.SET_GAME_SCORE(step, (MINIGAMESCORE)('3' - digit));
    }
}
