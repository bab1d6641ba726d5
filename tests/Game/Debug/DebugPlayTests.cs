/*
 * Starts a mini-game from a menu row or a viewer tile, checks the play mode it received, plays it
 * through and waits for the scene it should lead back to. Play does the middle part for both tests
 * and expects a mini-game to be the current scene when it is called. Open prepares the services
 * and the page before the menu scene loads.
 */
namespace Kelu.Tests;

/// <summary>Whole plays from the debug menu and its viewers, back to where they began.</summary>
[Trait("Speed", "Slow")]
public class DebugPlayTests : GameTest
{
    const string Menu = "keluDBMenu";

    [Theory]
    [InlineData(19, 1, 0, MENU_MODE_DEF.DEBUG, Menu)]
    [InlineData(17, 3, 1, MENU_MODE_DEF.CHALLENGE, "Menu_SelectChallenge")]
    [InlineData(19, 1, 2, MENU_MODE_DEF.RECIPE, "Menu_RecipeResult")]
    public void AGameIsPlayedInTheChosenModeAndLeadsBack(int page, int row, int modeChanges, MENU_MODE_DEF mode, string end)
    {
        Open(page);
        // Each tap moves the mode one step: none leaves DEBUG, one gives CHALLENGE, two give
        // RECIPE.
        for (int i = 0; i < modeChanges; i++)
        {
            Hand.Tap("PlayMode");
            Hand.Wait(0.5f);
        }
        Hand.Tap($"Buttons/{row}");
        Hand.WaitUntil(() => Launch.IsMiniGame(Scenes.Current));
        Assert.Equal(mode, keluGameInfo.GET_MENU_MODE());
        Play();
        Hand.WaitUntil(() => Scenes.Current == end);
        Hand.Wait(2);
        // Seeing the tapped row again shows that the menu came back on the same page, not merely
        // that its scene loaded.
        if (end == Menu) Assert.True(Hand.CanSee(Scenes.Find($"Buttons/{row}")));
    }

    [Theory]
    [InlineData("keluDB_MG_Viewer", MENU_MODE_DEF.DEBUG_MG)]
    [InlineData("keluDB_RecipesViewer", MENU_MODE_DEF.DEBUG_R)]
    public void AViewersGameComesBackToIt(string viewer, MENU_MODE_DEF mode)
    {
        Launch.Open(viewer);
        Hand.Wait(1);
        Hand.Tap("Next");
        Hand.Wait(1);
        Hand.Tap("Tile_1");
        Hand.WaitUntil(() => Launch.IsMiniGame(Scenes.Current));
        Assert.Equal(mode, keluGameInfo.GET_MENU_MODE());
        Play();
        Hand.WaitUntil(() => Scenes.Current == viewer);
        Hand.Wait(2);
        // A second start from the same tile shows that the viewer still responds after the return.
        Hand.Tap("Tile_1");
        Hand.WaitUntil(() => Launch.IsMiniGame(Scenes.Current));
    }

    void Play()
    {
        // The name is kept because Scenes.Current changes as soon as the game ends, and the wait
        // below compares against it.
        string game = Scenes.Current;
        GameContent.PlayerOf(game)!.PlayThrough(3, World.Step);
        Hand.WaitUntil(() => Scenes.Current != game);
        Hand.TapUntil("Next", () => Scenes.Current != "MG_MiniGameResult");
    }

    void Open(int page)
    {
        Launch.StartServices();
        qzAchieveIF.Init(_MainSystem.GetObj_MainSystem());
        _MenuSystem.SET_MENU_DEBUG_NO((short)page);
        Launch.Open(Menu);
        Hand.Wait(0.5f);
    }
}
