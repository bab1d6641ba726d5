namespace Kelu.Tests;

/// <summary>The base of tests that play the whole program by touch, over several runs and days.</summary>
public abstract class JourneyTest : GameTest
{
    protected const RECIPE_NO_DEF Steak = RECIPE_NO_DEF._001;

    /// <summary>Starts the program anew on the same data folder.</summary>
    protected RecipePlayer Boot(int framesPerSecond = 60, int daysLater = 0)
    {
        var date = Calendar.Moment.AddDays(daysLater);
        Restart(settings => settings with { DataFolder = TemporaryFolder, StartDate = date });
        Launch.Open();
        return new(RunFrame, framesPerSecond);
    }

    protected void RunFrame(FrameInput input, float seconds) => World.Step(input, seconds);

    /// <summary>Gives the player a perfect dish on the easy level without the work.</summary>
    protected static void Master(params IEnumerable<RECIPE_NO_DEF> recipes)
    {
        foreach (var recipe in recipes) keluGameInfo.SetSave_RecipeResult(recipe, 100);
        _MenuSystem.SET_MM_SAVE_ON();
        keluSaveData.memCardChkWrite();
    }

    /// <summary>Only recipes of these packs are offered for coins or ingredients. A restart opens them again.</summary>
    protected static void LockTheDefaultPacks()
    {
        foreach (var recipe in OpenRecipes().Where(recipe => GameSecret.IsPackDefault(GameSecret.Get_Secret(recipe)!.m_ePackNo)))
            keluGameInfo.DelSave_RecipeOpen(recipe);
    }

    protected static List<RECIPE_NO_DEF> OpenRecipes() =>
    [
        .. Enum.GetValues<RECIPE_NO_DEF>().Distinct()
            .Where(recipe => GameSecret.Get_Secret(recipe) is { m_bHakken: false } && keluGameInfo.IsRecipeOpenCntl(recipe)),
    ];

    /// <summary>The rows of a category's games, in the order in which they are offered.</summary>
    protected static List<int> GamesOf(CHALLENGE_SELECT_KIND kind) => [.. keluChallenge_Tbl.Rows
        .Where(row => keluChallenge_Tbl.GetSelectKind(row) == kind && keluChallenge_Tbl.CheckMGExist(row))];

    /// <summary>Goes to an attraction of the game house, past what is explained on the way.</summary>
    protected void EnterAttraction(string attraction, string scene = MENU_SelectChallenge.SceneName, string game = "Game0")
    {
        Hand.TapUntil("Button_Close", () => HandOnButtons.IsOffered(attraction), seconds: 60);
        Hand.TapUntil(attraction, () => Scenes.Current == scene, seconds: 10);
        Hand.PassBoards(() => HandOnButtons.IsOffered(game));
    }

    /// <summary>Plays to the end of the time and goes on until the panel is back.</summary>
    protected int PlayForPoints(string scene)
    {
        Hand.WaitUntil(() => Scenes.Current == scene);
        GameContent.PlayerOf(scene)!.PlayThrough(stars: 3, RunFrame, Hand.FramesPerSecond);
        int points = keluGameInfo.GET_CHALLENGE_SCORE();
        Assert.True(points > 0);
        Hand.TapUntil("Next", () => Scenes.Current == MENU_SelectChallenge.SceneName, seconds: 60);
        Hand.PassBoards(static () => Scenes.Find<task_ChallengeMGDisp>() != null);
        Hand.Wait(1);
        return points;
    }
}
