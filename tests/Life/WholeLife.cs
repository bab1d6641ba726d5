using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

/// <summary>
/// One new player's whole life, by touches alone and with a perfect hand. Each day is at least one run of the program, and the
/// life ends when all that can be had without a server is owned. <c>benchmarks/life</c> starts it.
/// </summary>
public sealed partial class WholeLife : JourneyTest
{
    const int FramesPerSecond = 30, MostDays = 150;

    /// <summary>The purse holds 999 coins, so whoever has this many goes shopping.</summary>
    const int Wealth = 600;

    /// <summary>The save of each morning is kept here, so that a life can go on from any of them.</summary>
    static readonly string? s_mornings = Environment.GetEnvironmentVariable("KELU_MORNINGS");

    /// <summary>What was done today, by kinds.</summary>
    readonly OrderedDictionary<string, List<string>> _diary = [];

    RecipePlayer _player = null!;
    Random _dice = null!;
    int _day = int.Parse(Environment.GetEnvironmentVariable("KELU_DAY") ?? "1");

    static int Coins => GET_SAVE_PLAY_KELUCOIN();

    string Today => string.Join(". ", _diary.Select(static page => $"{page.Key} {Counted(page.Value)}"));

    [Fact(Explicit = true)]
    public void EverythingCanBeReached()
    {
        if (_day > 1) File.Copy(SaveOfMorning()!, Path.Combine(TemporaryFolder, PreferencesFile.Name));
        try
        {
            for (bool isOver = false; !isOver && _day <= MostDays; _day++)
            {
                WakeUp();
                LiveADay();
                isOver = Goals.Missing.Count == 0;
                GoToBed();
            }
        }
        catch (Exception)
        {
            Console.WriteLine($"Day {_day} ends in {Scenes.Current}, which offers {HandOnButtons.Offers}. {Today}.");
            throw;
        }
        foreach (var kind in Goals.Missing.GroupBy(static thing => thing.Kind))
            Console.WriteLine($"Never reached, {kind.Key}: {string.Join(", ", kind.Select(static thing => thing.Name))}.");
        Assert.Empty(Goals.Missing);
        Console.WriteLine("Everything is reached.");
    }

    string? SaveOfMorning() => s_mornings is null ? null : Path.Combine(s_mornings, $"{_day}.dat");

    /// <summary>Somebody who plays at any hour but night.</summary>
    void WakeUp()
    {
        string save = Path.Combine(TemporaryFolder, PreferencesFile.Name);
        if (SaveOfMorning() is { } copy && File.Exists(save)) File.Copy(save, copy, overwrite: true);
        _dice = new(_day);
        StartTheProgram(new WorldSettings().StartDate.AddDays(_day).AddHours(_dice.Next(-5, 4)));
    }

    void LiveADay()
    {
        AnswerRequests();
        CookWhatIsNew();
        if (_day % 3 == 0) TakeABreak();
        SpendCoins();
        Action[] outings = [ServeGuests, PlayGames, GoFishing, ChoosePresents, SolvePuzzles];
        outings[_day % outings.Length]();
        VisitTheDojo();
        CookBetter();
        SpendCoins();
        if (_diary.Count == 0) GoFishing();
    }

    void GoToBed()
    {
        CloseTheWindow();
        Console.WriteLine($"Day {_day}, {Coins} coins: {Today}.");
        _diary.Clear();
        AssertNoComplaint();
    }

    /// <summary>Closes the window in the middle of a dish, and comes back an hour later.</summary>
    void TakeABreak()
    {
        _player.OpenCard(OwnRecipes[_dice.Next(OwnRecipes.Count)]);
        _player.LeaveTheBookBy("Make");
        _player.PlayTheNextStep(stars: 3);
        CloseTheWindow();
        var before = Belongings.Now;
        StartTheProgram(Calendar.Moment.AddHours(1));
        Assert.Empty(Belongings.Now.LostSince(before));
        Assert.True(Coins >= before.Coins, $"{before.Coins} coins became {Coins} over a restart.");
    }

    void StartTheProgram(DateTimeOffset time)
    {
        Restart(settings => settings with { StartDate = time, Seed = _day });
        _player = Boot(FramesPerSecond);
        Hand.FramesPerSecond = FramesPerSecond;
        _player.GoToTheBook();
    }

    void CloseTheWindow()
    {
        Application.Quit();
        Hand.Frames(2);
    }

    static string Counted(List<string> things) => string.Join(", ", things.CountBy(static it => it)
        .Select(static it => it.Value > 1 ? $"{it.Value} × {it.Key}" : it.Key));

    void Note(string did, string what)
    {
        _diary.TryAdd(did, []);
        _diary[did].Add(what);
    }

    /// <summary>Presses buttons one after another, and answers the boards that come before them.</summary>
    void Press(params string[] buttons)
    {
        foreach (string button in buttons)
        {
            Hand.PassBoards(() => HandOnButtons.IsOffered(button));
            Hand.TapWhenOffered(button);
        }
    }

    void GoFromTheTopMenu(params string[] way)
    {
        _player.GoToTheBook();
        _player.LeaveTheBookBy("Back");
        Press(way);
    }
}
