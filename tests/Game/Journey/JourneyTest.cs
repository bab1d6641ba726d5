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
}
