/*
 * Alternates random play with purposeful cooking for twelve turns of one game. Each turn lets a
 * monkey romp, then usually sends the cook to the book, checks that no mode is left over and cooks
 * for a while, and sometimes restarts the program. The test and its monkeys draw from the same
 * _dice, so a seed fixes the choices of both. A TimeoutException means that the cook found no way
 * on, and the test then fails with the last entries of _acts.
 */
namespace Kelu.Tests;

/// <summary>
/// A cook and a monkey take turns, and now and then the program is started anew. Nothing is logged, and the cook always finds
/// a way on.
/// </summary>
[Trait("Speed", "Slow")]
public class MonkeyTests : JourneyTest
{
    const int Turns = 12, MostActsOfATurn = 120, MostSecondsOfCooking = 120, ActsToTell = 10;

    /// <summary>
    /// Chosen by the remainder of the seed: seed 3 plays at 60 frames per second, 4 at 30 and 5 at
    /// 20.
    /// </summary>
    static readonly int[] FrameRates = [60, 30, 20];

    readonly List<string> _acts = [];
    Random _dice = null!;
    int _rate;

    public static TheoryData<int> Seeds => [.. Monkey.Seeds(usual: [1, 2, 3, 4])];

    [Theory, MemberData(nameof(Seeds))]
    public void ThereIsAlwaysAWayOn(int seed)
    {
        (_dice, _rate) = (new(seed), FrameRates[seed % FrameRates.Length]);
        // Boot carries the current date on, so the start date drawn here, up to a year later,
        // still holds after it.
        Restart(settings => settings with { Seed = seed, StartDate = settings.StartDate.AddDays(365 * _dice.NextDouble()) });
        var cook = Boot(_rate);
        // Odd seeds begin as a new player. Seed 2 gets coins and perfect dishes for about three in
        // four open recipes, and seed 4 also has its default packs locked, before the open recipes
        // are listed.
        if (seed % 2 == 0)
        {
            cook.GoToTheBook();
            if (seed % 4 == 0) LockTheDefaultPacks();
            keluSaveData.SET_SAVE_PLAY_KELUCOIN(_dice.Next(1000));
            Master(OpenRecipes().Where(_ => !OneIn(4)));
            cook.LeaveTheBookBy("Back");
        }

        try
        {
            for (int turn = 0; turn < Turns; turn++) TakeTurns(cook);
        }
        catch (TimeoutException stuck)
        {
            string offered = string.Join(", ", RecipePlayer.OfferedButtons.Select(button => button.Object.Name));
            Assert.Fail($"{stuck.Message} On offer: {offered}. The last acts:\n{string.Join('\n', _acts.TakeLast(ActsToTell))}");
        }
    }

    bool OneIn(int times) => _dice.Next(times) == 0;

    void TakeTurns(RecipePlayer cook)
    {
        Romp();
        if (!World.QuitRequested && !OneIn(6))
        {
            cook.GoToTheBook();
            AssertNothingIsLeftOver();
            CookForAWhile();
        }
        // After a quit the restart is a must, otherwise it comes one time in four. The date mostly
        // moves 0 to 3 days, but one time in eight by -30 to 199, so it can also go back.
        if (World.QuitRequested || OneIn(4)) Boot(_rate, daysLater: OneIn(8) ? _dice.Next(-30, 200) : _dice.Next(4));
    }

    static void AssertNothingIsLeftOver()
    {
        Assert.Equal(1, Time.Scale);
        Assert.False(keluGameInfo.CHK_MG_RANK_VERYEASY());
        Assert.False(keluControl.Get_compKeluControl()!.IsMode_Doujyou());
        Assert.Distinct(Scenes.Roots.Where(root => root.KeptAcrossScenes).Select(root => root.Name));
    }

    void Romp()
    {
        var monkey = new Monkey(_dice, _rate);
        for (int left = _dice.Next(MostActsOfATurn); left > 0 && !World.QuitRequested; left--)
            _acts.Add($"{Scenes.Current}: {monkey.Act()}");
        Hand.Wait(1);
    }

    /// <summary>Stops at any moment, or shortly after the dish is served, where chance alone would seldom stop.</summary>
    void CookForAWhile()
    {
        var recipes = OpenRecipes();
        string? lastScene = OneIn(2) ? Menu_RecipeResult.SceneName : null;
        // At 60 frames per second this is at most 119 seconds or 7140 frames, or 14 seconds or 840
        // frames when the count waits for the result screen.
        int framesLeft = _rate * _dice.Next(lastScene == null ? MostSecondsOfCooking : MostSecondsOfCooking / 8);
        var cook = new RecipePlayer((input, seconds) =>
        {
            if (Scenes.Current == lastScene) lastScene = null;
            // Throwing out of the frame callback ends Cook at any point within it. While lastScene
            // is set, the count stands still.
            if (lastScene == null && --framesLeft < 0) throw new OperationCanceledException();
            RunFrame(input, seconds);
        }, _rate);

        try
        {
            var recipe = OneIn(4) ? Steak : recipes[_dice.Next(recipes.Count)];
            bool visitsTheDojo = BookPieces.HasMedal(recipe) && OneIn(4);
            cook.Cook(recipe, stars: OneIn(3) ? 1 : 3, action: visitsTheDojo ? "Dojo" : "Make");
        }
        catch (OperationCanceledException)
        {
            _acts.Add($"{Scenes.Current}: the cook stops");
        }
    }
}
