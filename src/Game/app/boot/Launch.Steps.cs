/*
 * Sets up the game state for step select and for the result when Launch.Prepare opens one of them
 * directly. Both go through PrepareRecipe, except that the result of a challenge gets its state
 * from PrepareChallenge.
 */
namespace Kelu.Game;

// Opening the two screens between the games of a recipe directly.
public static partial class Launch
{
    static void PrepareStepSelect(PlayChoice choice)
    {
        PrepareRecipe(choice);
        _MenuSystem.SET_MENU_MODE_CALLME(choice.Step == 0 ? MENUCHOICE_MODE.MN_COMBI : MENUCHOICE_MODE.MGRESULT);
    }

    static void PrepareResult(PlayChoice choice)
    {
        if (choice.Mode == PlayMode.Challenge) PrepareChallenge(BorrowedChallenge);
        else PrepareRecipe(choice);
        keluGameInfo.SET_GAME_SCORE(MINIGAMESCORE.BAD_ZERO - choice.Stars);
        if (choice.Mode == PlayMode.Dojo) _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
    }

    static void PrepareRecipe(PlayChoice choice)
    {
        // Recipe 7 is looked up as _007. The check comes before any state is written, and steps
        // count from 0, so a recipe of three games takes 0 to 2.
        if (!Enum.TryParse($"_{choice.Recipe ?? 1:000}", out RECIPE_NO_DEF recipe)
            || choice.Step >= keluRecipeTbl.Get_GameMax(recipe))
            throw new FormatException($"There is no recipe {choice.Recipe ?? 1} with a step {choice.Step}.");

        keluGameInfo.SET_MG_RANK(choice.Difficulty);
        _MenuSystem.GetComp_Curtain()?.SetModeDoujouFlag(choice.Mode == PlayMode.Dojo);
        EnterStep(recipe, choice.Step, choice.Mode);
    }
}
