namespace Kelu.Game;

// Opening the recipe result or a tasting directly, as if the player had just cooked the last step.
public static partial class Launch
{
    /// <summary>Every step has earned the stars of the choice. A variant is the number of a recipe to combine with.</summary>
    static void PrepareDish(PlayChoice choice, MENUCHOICE_MODE caller)
    {
        var recipe = Chg_RecipeNo.GetRecipeEnumNo(choice.Recipe ?? 1);
        keluGameInfo.SET_MG_RANK(choice.Difficulty);
        keluGameInfo.SET_MENU_MODE(MENU_MODE_DEF.RECIPE);
        keluGameInfo.SET_MENU_MODE_SUB(choice.Mode == PlayMode.Dojo ? MENU_MODE_SUB_DEF.DOUJYOU : MENU_MODE_SUB_DEF.RECIPE);
        if (choice.Variant is { } side) Combine(recipe, Chg_RecipeNo.GetRecipeEnumNo(side));
        else keluGameInfo.setGameInfo_Recipe(recipe);
        int steps = keluGameInfo.GetRecipeMGCnt(keluGameInfo.MG_GET_RECIPENO());
        for (int step = 0; step < steps; step++)
            keluGameInfo.SET_GAME_SCORE(
                step, MINIGAMESCORE.BAD_ZERO - Math.Clamp(choice.Stars, 0, keluGameInfo.MGRESULT_STAR_MAX));
        if (choice.Mode != PlayMode.Dojo) keluGameInfo.setRecipeResult(keluGameInfo.getRecipeScore());
        _MenuSystem.SET_MENU_MODE_CALLME(caller);
    }

    /// <summary>The diary gets its dish from the book; opened from elsewhere, it loads it itself.</summary>
    static void Combine(RECIPE_NO_DEF main, RECIPE_NO_DEF side)
    {
        Menu_Combi.MakeRecipeKoutei(main, side, bHakken: false, RECIPE_NO_DEF.NONE);
        keluGameInfo.SET_MENU_MODE_SUB(MENU_MODE_SUB_DEF.COMBI);
        keluGameInfo.setGameInfo_Recipe(RECIPE_NO_DEF.COMBI);
        keluGameInfo.MG_SET_RECIPENO_MAIN(main);
        keluGameInfo.MG_SET_RECIPENO_SUB(side);
    }
}
