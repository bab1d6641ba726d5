using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

/// <summary>
/// One new player's whole life, by touches alone and with a perfect hand: a run of the program for each day, until all that can
/// be had without a server is owned. <c>benchmarks/life</c> starts it and prints its diary.
/// </summary>
public sealed partial class WholeLife : JourneyTest
{
    const int FramesPerSecond = 30, NewDishesADay = 3, MostDays = 90;

    readonly Random _dice = new(1);
    readonly List<string> _today = [];

    RecipePlayer _player = null!;
    int _day;

    static int Coins => GET_SAVE_PLAY_KELUCOIN();

    [Fact(Explicit = true)]
    public void EverythingCanBeReached()
    {
        for (_day = 1; _day <= MostDays; _day++)
        {
            WakeUp();
            LiveADay();
            GoToBed();
        }
    }

    void WakeUp()
    {
        _player = Boot(FramesPerSecond, daysLater: _day == 1 ? 0 : 1);
        Hand.FramesPerSecond = FramesPerSecond;
        var recipes = OwnRecipes();
        _player.GoToTheBook();
        Note(OwnRecipes().Except(recipes), "given");
    }

    void LiveADay()
    {
        AnswerRequests();
        foreach (var recipe in OwnRecipes().Where(static recipe => !BookPieces.HasMedal(recipe)).Take(NewDishesADay).ToList())
            Cook(recipe);
    }

    /// <summary>Closes the window.</summary>
    void GoToBed()
    {
        Console.WriteLine($"Day {_day}, {Calendar.Now:d MMM}: {Coins} coins. {string.Join(". ", _today)}");
        _today.Clear();
        Application.Quit();
        Hand.Frames(2);
    }

    void Note(string what) => _today.Add(what);

    void Note(IEnumerable<RECIPE_NO_DEF> recipes, string how)
    {
        if (recipes.ToList() is [_, ..] some) Note($"{string.Join(", ", some.Select(NameOf))} {how}");
    }

    static string NameOf(RECIPE_NO_DEF recipe) => RecipeTbl.GetName((int)recipe) ?? $"{recipe}";

    static List<RECIPE_NO_DEF> OwnRecipes() =>
        [.. Enum.GetValues<RECIPE_NO_DEF>().Distinct().Where(static recipe => GameSecret.Get_Secret(recipe) is { m_eRecipeNo: > 0 }
            && keluGameInfo.IsRecipeOpenCntlEx(recipe))];

    void Cook(RECIPE_NO_DEF recipe)
    {
        bool isFirst = !BookPieces.HasMedal(recipe);
        _player.Cook(recipe, stars: 3);
        Assert.True(BookPieces.HasMedal(recipe), $"{NameOf(recipe)} was cooked and earned nothing.");
        if (isFirst) Note($"{NameOf(recipe)} cooked");
    }
}
