/*
 * Plays step select, the strip of icons from which a recipe's mini-games are started. The tests
 * tap an icon or a button and follow where it leads: into a game, back to the book or on to the
 * finished dish. They also check what is carried into a game and cleared afterwards, since
 * kitchen, board and places are static state that outlives the scene. The last two cover loading
 * the games with a failing server and with none.
 */
namespace Kelu.Tests;

public class StepSelectTests : BetweenGamesTest
{
    [Fact, Trait("Speed", "Slow")]
    public void ARecipeIsCookedStepByStep()
    {
        Launch.Open(StepSelect);

        for (int step = 0; step < 6; step++)
        {
            TapStep(step);
            // The checks mark the steps already cooked: none at step 0, five at step 5.
            Assert.Equal(step, CountShown("Check"));
            WaitForPlay();
            // The MG_Soon scene is tapped until it stops running; every other game is played for
            // three stars, which is what makes the score of 100 at the end.
            if (Scenes.Current == MG_Soon.SceneName) Hand.TapUntil("backhand_index_pointing_up", () => State != MG_STATE_DEF.RUN);
            else Play(Scenes.Current, stars: 3);
            Press("Next");
        }

        WaitForChoice(MENUCHOICE_MODE.RESULT);
        Assert.Equal(100, keluGameInfo.getRecipeScore());
    }

    [Fact]
    public void TheKitchenAndTheBoardGoAlongIntoTheGameAndKeluStaysOut()
    {
        Launch.Open(StepSelect);
        TapStep(0);
        // Both are taken before the game starts, so that the kitchen can be compared as the same
        // object and not merely a new one like it.
        var (kitchen, board) = (keluKitchen.Get_GameObj(), Menu_GameSelect.GetList_Entry(StepItems.Board)!);
        Assert.True(Hand.CanSee(board));

        WaitForPlay();

        Assert.Same(kitchen, keluKitchen.Get_GameObj());
        // The board may be gone or only hidden; either will do.
        Assert.False(board == null || board.Children[0].Active);
        Assert.False(keluControl.Get_KeluControl()!.Active);
    }

    [Fact]
    public void OnlyTheCurrentStepIsPointedAtAndCanBeStarted()
    {
        Launch.Open(StepSelect, new() { Step = 2 });

        // One later and one earlier step are tapped, and after a second neither may have changed
        // the step or the menu's choice.
        TapStep(4);
        TapStep(1);
        Hand.Wait(1);
        Assert.Equal((2, MENUCHOICE_MODE.MGSELECT), (Step, _MenuSystem.GET_MENU_CHOICE_MODE()));
        Assert.Equal(Scenes.Find("MGIconOya2")!.Children[0].Position.X, Scenes.Find("Pointer")!.Position.X, 1);

        TapStep(2);
        WaitForPlay();
    }

    [Fact]
    public void InPracticeAnyStepCanBeStartedAndABoardThatItDoesNotNeedIsPutAway()
    {
        Launch.Open(StepSelect, new() { Mode = PlayMode.Practice });

        TapStep(5);
        WaitForPlay();

        Assert.Equal(5, Step);
        Assert.False(IsBoardShown());

        // The kitchen is cleared when a game is left in the middle.
        PressOnPauseBoard("Pause");
        PressOnPauseBoard("Exit");
        Hand.WaitUntil(() => Scenes.Current == StepSelect);
        // Waits instead of checking at once, as the board may come back only after the scene has.
        Hand.WaitUntil(IsBoardShown);

        // A board that is not in the list counts as not shown, just like one whose first child is
        // inactive.
        static bool IsBoardShown() => Menu_GameSelect.GetList_Entry(StepItems.Board)?.Children[0].Active == true;
    }

    /// <summary>
    /// Three saved steps continue at index 3, the fourth step; Restart begins at 0 in spite of
    /// them. With nothing saved, Continue starts no game.
    /// </summary>
    [Theory]
    [InlineData("Continue", 3, 3)]
    [InlineData("Restart", 3, 0)]
    [InlineData("Continue", 0, null)]
    public void TheDojoBeginsWhereItsButtonsSay(string button, int saved, int? begins)
    {
        Launch.Open(StepSelect, new() { Mode = PlayMode.Dojo });
        keluSaveData.SET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(Steak, saved);

        Press(button);

        // Null stands for no game running within 15 seconds, so the step is read only when one has
        // begun.
        Assert.Equal(begins, Hand.TryWaitUntil(() => State == MG_STATE_DEF.RUN, 15) ? Step : null);
    }

    [Fact]
    public void BackLeadsToTheBookAndClearsTheKitchen()
    {
        Launch.Open(StepSelect);

        Press("Back");
        WaitForChoice(MENUCHOICE_MODE.MN_COMBI);

        // Leaving has to clear the static lists too, or the next visit would find the old board
        // and an occupied place.
        Assert.Null(Menu_GameSelect.GetList_Entry(StepItems.Board));
        Assert.False(Menu_GameSelect_Locator.IsLocator_Use(RECIPE_LC_MG_DEF.TOOL_LC00));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoTurnsBackAfterACookedStepIsAskedFirst(bool stops)
    {
        Launch.Open(StepSelect, new() { Step = 2 });

        Press("Back");
        // The first refusal only shows that the question can be declined and is asked again; the
        // second answer is the one under test.
        Hand.TapWhenOffered("NG");
        Press("Back");
        Hand.TapWhenOffered(stops ? "OK" : "NG");

        if (stops)
        {
            WaitForChoice(MENUCHOICE_MODE.MN_COMBI);
            return;
        }
        // The question has to be gone before the icon is tapped, and Back offered again is the
        // sign of that.
        Hand.WaitUntil(() => HandOnButtons.IsOffered("Back"));
        TapStep(2);
        WaitForPlay();
        Assert.Equal(2, Step);
    }

    [Fact]
    public void AGameThatCannotBeFetchedIsReportedAndLeadsBackToTheBook()
    {
        // Nothing is served on it, so it can be reached but has no game to give.
        using var server = new LoopbackServer();
        // A program that ships without the mini-games has to ask the server for them.
        Restart(settings => settings with { Catalogue = Catalogue.Of(typeof(keluKitchen).Assembly, typeof(Foods).Assembly) });
        Launch.Open(StepSelect, new() { Mode = PlayMode.Practice, Recipe = 2 });
        Servers.Current.Set(Servers.All, server.Root);

        // Picks the first step whose level comes as an asset bundle. The recipe must have one:
        // otherwise the index is -1, for which there is no icon.
        TapStep(Array.FindIndex(keluRecipeTbl.GetRecipeTbl(RECIPE_NO_DEF._002)!,
            step => qzFileIO_ServerTbl.Is_UseAssetBundle(keluGameFunc.GetGameFuncTbl(step.m_eGameNo)?.m_strGameLevel ?? "")));
        Hand.WaitUntil(() => Scenes.Find<task_ServerError>() != null, 120);
        Hand.Tap("Answer0");

        WaitForChoice(MENUCHOICE_MODE.MN_COMBI);
    }

    [Fact]
    public void WithoutAServerEveryRecipeIsReadyToCook()
    {
        Launch.StartServices();
        // Empty rows of the table are dropped by OfType, as their recipe number is null.
        foreach (var recipe in keluRecipeTbl.GetRecipeInfoTbl().Select(row => row?.m_eRecipeNo).OfType<RECIPE_NO_DEF>())
        {
            if (recipe is RECIPE_NO_DEF.NONE or RECIPE_NO_DEF.COMBI) continue;

            // LoadGameSelect takes no recipe, so the current one has to be set before it.
            keluGameInfo.setGameInfo_Recipe(recipe);
            Menu_GameSelect.LoadGameSelect();
            // Only SUCCESS ends the wait; a recipe whose load ends in an error fails the test by
            // running out of time.
            Hand.WaitUntil(() => Menu_GameSelect.IsLoadGameSelect_End() == QZ_FILEIO_SERVER_STATE.SUCCESS);
        }
    }
}
