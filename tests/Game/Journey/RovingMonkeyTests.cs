/*
 * Sends a monkey through the listed screens in shuffled order and checks after each act that the
 * player has lost nothing. Visit starts from the book, notes the belongings in _had, attaches
 * services, enters the screen and lets the monkey act, while LookForLosses compares every new
 * state with the last. A visit may end in CloseAndStartAgain, which saves, restarts and compares
 * once more. The seed's _dice drives the test and its monkeys, and _acts supplies the story told
 * on failure.
 */
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

/// <summary>
/// A monkey visits every screen in turn, with little or much in its pockets and with or without services. The window closes in
/// the middle of whatever it does.
/// </summary>
[Trait("Speed", "Slow")]
public class RovingMonkeyTests : JourneyTest
{
    /// <summary>
    /// An address on the own machine where no server is expected, so the backup screen has to cope
    /// with a transfer that gets no answer.
    /// </summary>
    const string NobodyThere = "http://localhost:9/";

    const int MostActs = 120, ActsToTell = 14, PriceOfAPlay = 1, PriceOfAFilm = 10;

    static readonly MENUCHOICE_MODE[] Screens =
    [
        TITLE, TITLE_CANVAS, MAIN, MN_COMBI, OPTION, MANUAL, PPOLICY, RIYOU, SELECT_LANGUAGE, JISSEKI, CHALLENGE,
        TOOL_COLOR_CHANGE, GET_PRESENT, DIARY, PICS_PUZZLE, ITEM_STORE, GAME_HOUSE, RESTAURANT, HAPPY_FARM, AREA_FISHING,
        FISHING_GAME, RENTAL, BACKUP, MOVIE_THEATER, MOVIE_ZORVELLI,
    ];

    /// <summary>
    /// Kept as delegates, so a service is attached when it is drawn and not when the table is
    /// built.
    /// </summary>
    static readonly Action[] Services =
    [
        static () => SampleFriends.Attach(),
        static () =>
        {
            SampleAdverts.Attach();
            PublisherPlatform.Current = new SamplePublisher();
        },
        static () => SampleRecorder.Attach(),
    ];

    /// <summary>What the start itself changes. Among other things it gives everybody a T-shirt.</summary>
    static readonly string[] SetAtTheStart = ["m_eLanguage", "m_uiEvent_KeluIshou_OpneColorCnt", "m_clsDateTimeAll_AplStartUp"];

    readonly List<string> _acts = [];
    Random _dice = null!;
    RecipePlayer _cook = null!;
    Belongings _had = null!;

    public static TheoryData<int> Seeds => [.. Monkey.Seeds(usual: [2, 3])];

    string Story => $"The last acts:\n{string.Join('\n', _acts.TakeLast(ActsToTell))}";

    [Theory, MemberData(nameof(Seeds))]
    public void NothingIsLostAndThereIsAlwaysAWayBack(int seed)
    {
        _dice = new(seed);
        Restart(settings => settings with { Seed = seed });
        _cook = Boot();
        _cook.GoToTheBook();
        // The usual seeds 2 and 3 give a player with much cooked and one with everything.
        // Remainder 0 leaves a new player's pockets as they are, and 1 empties the purse.
        FillPockets(seed % 4);
        // Shuffle works in place, so a copy keeps the shared table in its order for the next seed.
        var screens = Screens.ToArray();
        _dice.Shuffle(screens);
        try
        {
            foreach (var screen in screens) Visit(screen);
            _cook.GoToTheBook();
        }
        catch (TimeoutException stuck)
        {
            Assert.Fail($"{stuck.Message} On offer: {HandOnButtons.Offers}. {Story}");
        }
    }

    /// <summary>As a new player has them, or one with nothing left, or with much cooked and saved, or with everything.</summary>
    static void FillPockets(int how)
    {
        if (how == 1) keluSaveData.CLR_SAVE_PLAY_KELUCOIN();
        if (how == 2)
        {
            Master(OpenRecipes());
            keluSaveData.SET_SAVE_PLAY_KELUCOIN(700);
        }
        if (how == 3) keluGameInfo.setKeluDEBUGData(DEBUG_SAVE_MODE.FULLOPEN, bScore_Full: true);
    }

    void Visit(MENUCHOICE_MODE screen)
    {
        _cook.GoToTheBook();
        // Taken before the services are attached and the screen is entered, so a loss caused by
        // either is noticed too.
        _had = Belongings.Now;
        AttachServices(screen);
        if (screen != MN_COMBI) _MenuSystem.SetMenuChoiceMode(MN_COMBI, screen);
        var monkey = new Monkey(_dice, framesPerSecond: 60);
        for (int left = _dice.Next(MostActs); left > 0 && !World.QuitRequested; left--)
        {
            // Noted before the act, because an act may change the scene and the price allowed
            // depends on where it was done.
            string scene = Scenes.Current;
            _acts.Add($"{scene}: {monkey.Act()}");
            LookForLosses(scene);
        }
        // After a quit the restart is needed for the next visit to have a running game. Otherwise
        // it happens one time in three.
        if (World.QuitRequested || _dice.Next(3) == 0) CloseAndStartAgain();
    }

    /// <summary>What the screen needs, and perhaps another.</summary>
    void AttachServices(MENUCHOICE_MODE screen)
    {
        if (_dice.Next(3) == 0) Services[_dice.Next(Services.Length)]();
        if (screen == RENTAL)
        {
            SampleFriends.AttachLoggedIn();
            SwapGallery.Configure(FB_RENTAL_LIMIT_MODE.ALL);
        }
        if (screen is MOVIE_THEATER or MOVIE_ZORVELLI) SampleFilms.Attach();
        if (screen == BACKUP) Servers.Current.Set("transfer", NobodyThere);
    }

    void LookForLosses(string scene)
    {
        var has = Belongings.Now;
        Assert.True(has.Coins >= 0 && has.Coins <= keluSaveData.GET_COIN_MAX(), $"There are {has.Coins} coins. {Story}");
        var lost = has.LostSince(_had).ToList();
        Assert.True(lost.Count == 0, $"{string.Join('\n', lost)}\n{Story}");
        // From a fortune of 700, an act in the film theatre may leave 690 and one on the challenge
        // screen 699. Anywhere else 699 fails.
        int allowance = scene == MENU_SelectChallenge.SceneName ? PriceOfAPlay
            : scene == _MenuSystem.SceneOf(MOVIE_THEATER) ? PriceOfAFilm : 0;
        Assert.True(has.Fortune >= _had.Fortune - allowance, $"{_had.Fortune} coins' worth became {has.Fortune}. {Story}");
        // The new state becomes the measure, so what was gained is guarded from now on and the
        // allowance holds for a single act.
        _had = has;
    }

    /// <summary>As when the window is closed. What was there at that moment is there again.</summary>
    void CloseAndStartAgain()
    {
        _acts.Add($"{Scenes.Current}: the window closes");
        keluSaveData.WriteAtTheEnd();
        // Read after the writing, since writing at the end can itself change the save, as when it
        // pays back a trial that has not begun.
        var had = Belongings.Now;
        var date = Calendar.Moment;
        // The date stays the same, so a new day cannot add changes of its own to the comparison.
        // Boot follows after that comparison.
        Restart(settings => settings with { StartDate = date });
        Launch.StartServices();
        var changes = Belongings.Now.ChangedSince(had).Where(change => !Array.Exists(SetAtTheStart, change.Contains)).ToList();
        Assert.True(changes.Count == 0, $"{string.Join('\n', changes)}\n{Story}");
        _cook = Boot();
    }
}
