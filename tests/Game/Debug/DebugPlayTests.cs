namespace Kelu.Tests;

/// <summary>Whole plays from the debug menu and its viewers, back to where they began.</summary>
[Trait("Speed", "Slow")]
public class DebugPlayTests : GameTest
{
    const string Menu = "keluDBMenu";

    [Theory]
    [InlineData(PlayMode.Recipe, Menu, MENU_MODE_DEF.DEBUG)]
    [InlineData(PlayMode.Challenge, "Menu_SelectChallenge", MENU_MODE_DEF.CHALLENGE)]
    [InlineData(PlayMode.Dojo, "Menu_RecipeResult", MENU_MODE_DEF.RECIPE)]
    public void AGameIsPlayedInTheChosenModeAndLeadsBack(PlayMode mode, string end, MENU_MODE_DEF expected)
    {
        const int Page = 19, Row = 1;
        Open(Page);
        for (int i = 0; i < Array.IndexOf([PlayMode.Recipe, PlayMode.Challenge, PlayMode.Dojo], mode); i++)
        {
            Hand.Tap("PlayMode");
            Hand.Wait(0.5f);
        }
        Hand.Tap($"Buttons/{Row}");
        Hand.WaitUntil(() => Scenes.Current == "MG001_Burn");
        Assert.Equal(expected, keluGameInfo.GET_MENU_MODE());
        Play();
        Hand.WaitUntil(() => Scenes.Current == end);
        Hand.Wait(2);
        if (mode == PlayMode.Recipe) Assert.True(Hand.CanSee(Scenes.Find($"Buttons/{Row}")));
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
        Hand.Tap("Tile_1");
        Hand.WaitUntil(() => Launch.IsMiniGame(Scenes.Current));
    }

    void Play()
    {
        string game = Scenes.Current;
        GameContent.PlayerOf(game)!.PlayThrough(3, World.Step);
        Hand.WaitUntil(() => Scenes.Current != game);
        Hand.TapUntil("Next", () => Scenes.Current != "MG_MiniGameResult");
    }

    void Open(int page)
    {
        Launch.StartServices();
        _MenuSystem.SET_MENU_DEBUG_NO((short)page);
        Launch.Open(Menu);
        Hand.Wait(0.5f);
    }
}
