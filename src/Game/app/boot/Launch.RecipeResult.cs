namespace Kelu.Game;

// Opening the recipe result directly, as if the player had just cooked the last step.
public static partial class Launch
{
    /// <summary>Every step has earned the stars of the choice.</summary>
    static void PrepareRecipeResult(PlayChoice choice)
    {
        var recipe = Chg_RecipeNo.GetRecipeEnumNo(choice.Recipe ?? 1);
        keluGameInfo.SET_MG_RANK(choice.Difficulty);
        keluGameInfo.SET_MENU_MODE(MENU_MODE_DEF.RECIPE);
        keluGameInfo.SET_MENU_MODE_SUB(choice.Mode == PlayMode.Dojo ? MENU_MODE_SUB_DEF.DOUJYOU : MENU_MODE_SUB_DEF.RECIPE);
        keluGameInfo.setGameInfo_Recipe(recipe);
        int steps = keluGameInfo.GetRecipeMGCnt(recipe);
        for (int step = 0; step < steps; step++)
            keluGameInfo.SET_GAME_SCORE(step, MINIGAMESCORE.BAD_ZERO - Math.Clamp(choice.Stars, 0, keluGameInfo.MGRESULT_STAR_MAX));
        if (choice.Mode != PlayMode.Dojo) keluGameInfo.setRecipeResult(keluGameInfo.getRecipeScore());
        _MenuSystem.SET_MENU_MODE_CALLME(MENUCHOICE_MODE.MGRESULT);
    }
}
