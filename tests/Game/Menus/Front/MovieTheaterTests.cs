/*
 * Visits two film menus and checks what a film does to the purse and to the list of films. Enter
 * restarts on disk, fills the purse, attaches sample films with the reports they are to give, and
 * opens a theater. A test then presses a picture, answers the questions and calls
 * WaitForTheWayOut, which clears the screen until Return is offered. Coins and the letters from
 * States are compared last, in some tests again after a new Boot, to see what was really saved.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;

namespace Kelu.Tests;

/// <summary>Visits to the two theaters, with sample films in place of the outside pages.</summary>
public sealed class MovieTheaterTests : FrontMenuTest
{
    const string Cinema = Menu_MovieTheater.SceneName, RecipeTheater = Menu_ZorvelliMovie.SceneName;
    const int Purse = 25;

    public static TheoryData<int> Seeds => [.. Monkey.Seeds(usual: [1, 2])];

    /// <summary>
    /// The purse holds 25 and a new film costs 10, so 15 means paid. The price, the W of the first
    /// film and the S of the third all hang on MOVIE_PLAY, while the advert is offered only if
    /// MOVIE_FINISH is reported as well.
    /// </summary>
    [Theory]
    [InlineData("MOVIE_CONNECT MOVIE_READY MOVIE_PLAY MOVIE_FINISH", 15, "WNS-", true)]
    [InlineData("MOVIE_CONNECT MOVIE_READY MOVIE_PLAY", 15, "WNS-", false)]
    [InlineData("MOVIE_CONNECT MOVIE_READY", Purse, "NN--", false)]
    [InlineData("", Purse, "NN--", false)]
    public void AFilmIsPaidForOnceItHasPlayedAndAnnouncesTheNext(string reports, int coins, string films, bool isAdvertOffered)
    {
        Enter(Cinema, reports);
        Press("thmb0");
        Press("OK");
        // This tap follows at once on the first. The price must still be taken a single time, or 5
        // coins would be left instead of 15.
        Hand.Tap("OK");
        Hand.WaitUntil(() => IsOffered("Button_Close"), 20);
        Hand.Wait(3);
        Press("Button_Close");
        WaitForTheWayOut();
        Assert.Equal((coins, films, isAdvertOffered), (GET_SAVE_PLAY_KELUCOIN(), States(_TYPE.KELU), IsOffered("Advert")));

        Press("Return");
        WaitFor("Menu_TopMenu2");
        // After a restart the values come from the save, so this checks that the outcome was
        // written and not just shown.
        Boot();
        Assert.Equal((coins, films), (GET_SAVE_PLAY_KELUCOIN(), States(_TYPE.KELU)));
    }

    [Fact]
    public void ThePurseShowsAtEveryVisit()
    {
        Enter(Cinema, "");
        for (int visit = 0; visit < 2; visit++)
        {
            Hand.WaitUntil(static () => Scenes.Find<task_HaveCoinBoard>() != null, 10);
            Launch.Open(Cinema);
        }
    }

    [Fact]
    public void WhoeverLeavesBeforeTheFilmBeginsKeepsTheCoins()
    {
        Enter(Cinema, "");
        Press("thmb0");
        Press("OK");
        // The price leaves the purse before the film begins: 25 - 10 = 15. Even a save written at
        // this moment must give back 25 at the next start.
        Hand.WaitUntil(static () => GET_SAVE_PLAY_KELUCOIN() == Purse - 10);
        memCardChkWrite();
        Boot();
        Assert.Equal(Purse, GET_SAVE_PLAY_KELUCOIN());
    }

    [Fact]
    public void WithoutANetworkTheCoinsAreGivenBack()
    {
        StartWith(Purse);
        Launch.Open(Cinema);
        Press("thmb1");
        Press("OK");
        // No sample films are attached here, so the visit ends in a dialog. The price is still out
        // while it shows and comes back once OK is pressed.
        Hand.WaitUntil(static () => Scenes.Find<task_keluDialog_2DCom>() != null, 20);
        Assert.Equal(Purse - 10, GET_SAVE_PLAY_KELUCOIN());
        Press("OK");
        WaitForTheWayOut();
        Assert.Equal((Purse, "NN--"), (GET_SAVE_PLAY_KELUCOIN(), States(_TYPE.KELU)));
    }

    [Fact]
    public void WhoeverLacksCoinsForANewFilmEarnsThemByAnAdvert()
    {
        // Nine coins are one short of the price. The advert pays 10, which makes 19, and it isn't
        // offered a second time.
        Enter(Cinema, "", purse: 9);
        Press("thmb0");
        Press("OK");
        Press("Advert");
        Press("Watch");
        WaitForTheWayOut();
        Assert.Equal(19, GET_SAVE_PLAY_KELUCOIN());
        Assert.False(IsOffered("Advert"));
    }

    [Fact]
    public void NewFilmsAreOfferedInTheOlderMenuAndAskedAboutAtOnce()
    {
        StartWith(Purse);
        SampleFilms.Attach();
        // This call comes before the clock moves on a day, and together they make the third film
        // new: NN-- becomes NNN-.
        new Menu_MovieTheater_task_Kelu().checkComingSoon();
        Clock = Clock.AddDays(1);
        Launch.Open("Menu_TopMenu");
        Press("Button_Close");
        // After it come the films of the seasons, whose board is the first to lead on.
        Press("WatchKelu");
        WaitFor(Cinema);
        // The question comes up without a picture being pressed, and the way out is closed until
        // it is answered.
        Hand.WaitUntil(() => IsOffered("NG"));
        Hand.Wait(1);
        Assert.False(IsOffered("Return"));
        Press("NG");
        WaitForTheWayOut();
        Assert.Equal((Purse, "NNN-"), (GET_SAVE_PLAY_KELUCOIN(), States(_TYPE.KELU)));
    }

    [Fact]
    public void WhatLiesBeyondTheEdgeOfTheScreenCannotBeTouched()
    {
        StartWith(Purse);
        Menu_MovieTheater_task_Kelu.setSavedata_FullOpen();
        Launch.Open(Cinema);
        WaitForTheWayOut();
        // The point belongs to the layer of the menu but lies past the edge of the screen. Return
        // is still offered afterwards, so the tap opened no question.
        Hand.Tap(Hand.PlaceOf(new(-184, -290, 0), Ui.Layer));
        Hand.Wait(1);
        Assert.True(IsOffered("Return"));

        // Turning the wheel brings the fifth picture within reach, and now a press on it does lead
        // to the question.
        Hand.TurnWheel(-5);
        Hand.Wait(1);
        Press("thmb4");
        Hand.WaitUntil(() => IsOffered("NG"));
    }

    [Fact]
    public void ARecipeFilmIsSelectedFirstAndThePageFollowsItsPicture()
    {
        var films = Enter(RecipeTheater, "MOVIE_PLAY MOVIE_FINISH");
        Press("thmb2");
        Hand.Wait(1);
        Press("thmb1");
        Hand.Wait(1);
        // The first press on a picture only selects it, and so does a press on another one. A page
        // is opened by the second press on the selected picture.
        Assert.Null(films.Address);
        Press("thmb1");
        Press("Button_Close");
        WaitForTheWayOut();
        // The page goes by the film's own number and not by its place: the picture at index 1
        // opens number 4, and the W stands at index 1 of the states.
        Assert.Contains("&MNO=4&", films.Address);
        Assert.Equal((Purse, "NWNS"), (GET_SAVE_PLAY_KELUCOIN(), States(_TYPE.RECIPE)));

        Press("cate3");
        Press("thmb0");
        Hand.Wait(1);
        // The first Back stays in the theater and makes Return available again; the second one
        // leaves for the top menu.
        Hand.Strike(Key.Back);
        Hand.Wait(2);
        Assert.True(IsOffered("Return"));
        Hand.Strike(Key.Back);
        WaitFor("Menu_TopMenu2");
    }

    [Theory]
    [InlineData("OK", "http://localhost/partner")]
    [InlineData("NG", null)]
    public void ThePartnersPagesOpenOnlyAfterAQuestion(string answer, string? page)
    {
        string? opened = null;
        // The browser is replaced by a recorder, so null at the end means that no page was opened.
        Restart(settings => settings with { Browser = address => opened = $"{address}" });
        StartWith(Purse);
        Servers.Current.Set("links", "http://localhost/");
        _MenuSystem.SET_MM_AGE(30);
        // The icon is switched on in a copy of the text in memory, which is handed over before the
        // theater opens.
        string file = AssetFiles.ReadText("jx00/keluVersion.json")!.Replace("""Icon": ["OFF"]""", """Icon": ["ON"]""");
        var version = new keluJSON.KELU_JSON_DATA();
        version.m_clsFileDataJSON_Array[0] = new() { m_clsJSONObject = JsonTree.Parse(file) };
        keluJSON.SetJSON_Version(version);
        Launch.Open(RecipeTheater);
        Press("zorvelli");
        Press(answer);
        WaitForTheWayOut();
        Assert.Equal(page, opened);
    }

    [Theory, MemberData(nameof(Seeds)), Trait("Speed", "Slow")]
    public void AMonkeyAmongFilmsFindsBack(int seed)
    {
        var monkey = new Monkey(new(seed), framesPerSecond: 30);
        var cook = new RecipePlayer(static (input, seconds) => World.Current.Step(input, seconds));
        foreach (string theater in (string[])[Cinema, RecipeTheater])
        {
            Enter(theater, "MOVIE_CONNECT MOVIE_PLAY MOVIE_FINISH");
            for (int act = 0; act < 200 && !World.QuitRequested; act++) monkey.Act();
            // A monkey may quit the game, and then there is no menu left to find back from.
            if (World.QuitRequested) return;
            cook.GoToTheBook();
        }
    }

    static void StartWith(int coins)
    {
        Launch.StartServices();
        // The services have to be started first, as the purse belongs to the save they work with.
        SET_SAVE_PLAY_KELUCOIN(coins);
    }

    /// <summary>One letter for each of the first films: locked, soon, new or watched.</summary>
    static string States(_TYPE list) =>
        string.Concat(Enumerable.Range(0, 4).Select(movie => "-SNW"[(int)GET_SAVE_MOVIE_OPEN_FLG(list, movie)]));

    SampleFilms Enter(string theater, string reports, int purse = Purse)
    {
        RestartOnDisk();
        StartWith(purse);
        var films = SampleFilms.Attach();
        // Removing empty entries turns an empty string into no reports at all, instead of one
        // report without a name.
        films.Reports = reports.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        SampleAdverts.Attach();
        Hand.Frames(4);
        Launch.Open(theater);
        return films;
    }

    /// <summary>Whatever is presented meanwhile is tapped away.</summary>
    void WaitForTheWayOut()
    {
        // Each round waits up to a second for Return before it taps near the left edge. The range
        // check below ends the test when more than 30 taps haven't helped.
        for (int tries = 0; !Hand.TryWaitUntil(static () => IsOffered("Return"), 1); tries++)
        {
            Assert.InRange(tries, 0, 30);
            Hand.Tap(new Vector2(8, 300));
        }
    }
}
