/*
 * Checks where the menu leads after a step of a recipe, and what is saved on the way. EndStep sets
 * up the state that a finished mini-game leaves behind: mode, recipe, step, grade and the player's
 * answer. The tests then call recipeProcCntl and read the next menu, the step number, the score,
 * the dojo progress and the coins. All of this is shared static state, so EndStep has to come
 * first.
 */
using static Kelu.Game.keluGameInfo;
using static Kelu.Game.MENUCHOICE_MODE;
using static Kelu.Game.MG_STATE_END_DEF;

namespace Kelu.Tests;

/// <summary>Where the player goes after a mini-game of the first recipe.</summary>
public class RecipeFlowTests : GameTest
{
    const RECIPE_NO_DEF Recipe = RECIPE_NO_DEF._001;
    const int LastStep = 5;

    /// <summary>
    /// Without an answer the step number goes up by one, from 5 to 6 after the last step, and a
    /// retry keeps it at 5. A retry in RECIPE mode goes straight to the game, but in PRACTICE to
    /// the selection.
    /// </summary>
    [Theory]
    [InlineData(MENU_MODE_SUB_DEF.RECIPE, 0, MG_STATE_END_DEF.NONE, MGSELECT, 1, false)]
    [InlineData(MENU_MODE_SUB_DEF.RECIPE, LastStep, MG_STATE_END_DEF.NONE, RESULT, LastStep + 1, true)]
    [InlineData(MENU_MODE_SUB_DEF.RECIPE, LastStep, RETRY, GO_GAME, LastStep, false)]
    [InlineData(MENU_MODE_SUB_DEF.PRACTICE, LastStep, RETRY, MGSELECT, LastStep, false)]
    [InlineData(MENU_MODE_SUB_DEF.DOUJYOU, LastStep, MG_STATE_END_DEF.NONE, RESULT, LastStep + 1, false)]
    public void TheWayOnDependsOnModeStepAndAnswer(
        MENU_MODE_SUB_DEF mode, int step, MG_STATE_END_DEF answer, MENUCHOICE_MODE next, int nextStep, bool closesCurtain)
    {
        EndStep(mode, step, answer);
        // Read before the call, because the saved score has to change when a recipe reaches its
        // result and stay the same in the other cases.
        int scoreBefore = getRecipeScore_Save(Recipe);
        Assert.Equal(closesCurtain, keluRecipeCntl.IsGameEnd());

        keluRecipeCntl.recipeProcCntl();

        Assert.Equal((next, nextStep), (_MenuSystem.GET_MENU_CHOICE_MODE(), GET_MGCURNO()));
        Assert.Equal(next == RESULT && mode == MENU_MODE_SUB_DEF.RECIPE, getRecipeScore_Save(Recipe) != scoreBefore);
        Assert.Equal(mode == MENU_MODE_SUB_DEF.DOUJYOU, keluSaveData.IS_SAVE_DOUJYOU_RECIPE_CLEAR(Recipe));
    }

    /// <summary>
    /// Leaving after step 2 saves 3 when the grade was GOOD, as that step then counts as passed,
    /// and 2 when it was NORMAL.
    /// </summary>
    [Theory]
    [InlineData(MINIGAMESCORE.GOOD, 3)]
    [InlineData(MINIGAMESCORE.NORMAL, 2)]
    public void LeavingTheDojoKeepsTheStepsThatWerePassed(MINIGAMESCORE grade, int progress)
    {
        EndStep(MENU_MODE_SUB_DEF.DOUJYOU, 2, RETURN, grade);

        keluRecipeCntl.recipeProcCntl();

        Assert.Equal(
            (MN_COMBI, progress), (_MenuSystem.GET_MENU_CHOICE_MODE(), keluSaveData.GET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(Recipe)));
    }

    [Fact]
    public void ADojoGameThatFailsToLoadIsNotCountedAsPassed()
    {
        EndStep(MENU_MODE_SUB_DEF.DOUJYOU, 2, MG_STATE_END_DEF.NONE);

        // The first call moves on from step 2 and asks for the next game to be loaded; the second
        // reports that this failed. Progress must stay at 3, which covers step 2 but not the game
        // that never started.
        keluRecipeCntl.recipeProcCntl(out bool loads, bDoujyouLoadError: false);
        Assert.True(loads);
        Assert.False(_MenuSystem.IS_MENU_SELECT_FLG());
        keluRecipeCntl.recipeProcCntl(out _, bDoujyouLoadError: true);

        Assert.Equal(3, keluSaveData.GET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(Recipe));
    }

    [Fact]
    public void ADishIsPaidOnceAndInTheMomentInWhichItIsCounted()
    {
        EndStep(MENU_MODE_SUB_DEF.RECIPE, LastStep, MG_STATE_END_DEF.NONE);
        _MenuSystem.SET_MM_RESTAURANT_RESULT_FIRSTSKIP();
        int before = keluSaveData.GET_SAVE_PLAY_KELUCOIN();

        keluRecipeCntl.recipeProcCntl();
        // The coins must already have risen when the call returns. They are compared again once
        // the result screen is idle, so a second payment during its display would be noticed.
        int paid = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        Assert.True(paid > before);

        Hand.WaitUntil(() => Scenes.Find<Menu_RecipeResult>() is { IsIdle: true }, seconds: 90);
        Assert.Equal(paid, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
    }

    /// <summary>
    /// The services are started before any state is set. The grade is GOOD unless a test asks for
    /// another.
    /// </summary>
    static void EndStep(MENU_MODE_SUB_DEF mode, int step, MG_STATE_END_DEF answer, MINIGAMESCORE grade = MINIGAMESCORE.GOOD)
    {
        Launch.StartServices();
        SET_MENU_MODE(MENU_MODE_DEF.RECIPE);
        SET_MENU_MODE_SUB(mode);
        setGameInfo_Recipe(Recipe);
        CLR_OTAMESHI_RECIPE();
        SET_MGCURNO(step);
        setGameScore(grade);
        SET_MG_END_STATE(answer);
    }
}
