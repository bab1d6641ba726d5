/*
 * Checks how movies are announced and opened as Clock moves on. Both lists work in two steps:
 * checkComingSoon announces a movie, and checkOpenComingSoon opens it once the next day has come.
 * Progress is kept in the save and in static members of the movie classes, so the calls within a
 * test build on each other and their order matters.
 */
using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;
using KeluMovies = Kelu.Game.Menu_MovieTheater_task_Kelu;
using RecipeMovies = Kelu.Game.Menu_MovieTheater_task_Recipe;

namespace Kelu.Tests;

public class MovieListTests : NewPlayerTest
{
    /// <summary>
    /// An hour before midnight, so that one more hour already brings the next day.
    /// </summary>
    public MovieListTests() => Clock = new(2018, 1, 2, 23, 0, 0);

    [Fact]
    public void AViewingAnnouncesOneOfKelusMoviesForTheNextDay()
    {
        var theater = new KeluMovies();
        Assert.True(theater.checkComingSoon());
        // All three must be false: nothing further is announced, nothing opens before midnight and
        // nothing counts as new.
        Assert.False(theater.checkComingSoon() || KeluMovies.checkOpenComingSoon() || KeluMovies.isNewDisp());
        // The first two movies are new from the start, the third is announced and the fourth still
        // locked. After midnight the third turns to N, and its index 2 is the one remembered.
        Assert.Equal("NNS-", States(_TYPE.KELU, 4));

        Clock = Clock.AddHours(1);
        Assert.True(KeluMovies.checkOpenComingSoon());
        Assert.False(KeluMovies.checkOpenComingSoon());
        Assert.Equal(("NNN-", 2, true), (States(_TYPE.KELU, 4), KeluMovies.getStaticOpenNo(true), KeluMovies.isNewDisp()));
    }

    [Fact]
    public void SpecialMoviesOpenByDateAndTheLastIsShownFirst()
    {
        // With only_chk the due movies are reported but not opened, so the next call still finds
        // them and the one after it finds none.
        Assert.True(KeluMovies.checkOpenSpecialMovie(only_chk: true));
        Assert.True(KeluMovies.checkOpenSpecialMovie(only_chk: false));
        Assert.False(KeluMovies.checkOpenSpecialMovie(only_chk: false));
        // Of movies 18 to 23, those at 19, 20 and 21 are open.
        Assert.EndsWith("-NNN--", States(_TYPE.KELU, 24));
        Assert.Equal(Board_Common.BOARD_COL_DEF.KOKUCHI_NEWYEAR, KeluMovies.getMovieSpEventColDef(-1));

        KeluMovies.setStaticOpenNo(-1);
        // The remembered number was reset to -1, so the 21 must come from this call, which picks
        // the last of the three and asks for scrolling to it.
        new KeluMovies().checkOpenNewArrival();
        Assert.Equal((21, KeluMovies.OPEN_FLG._SCROLL), (KeluMovies.getStaticOpenNo(true), KeluMovies.s_OpenFlg));
    }

    [Fact]
    public void RecipeMoviesOpenOneADayBeginningWithTheCategoryOnShow()
    {
        var theater = new RecipeMovies { Category = 2 };
        List<int> opened = [];
        while (theater.checkComingSoon() >= 0)
        {
            // A second announcement on the same day is refused with -1, the same sign that ends
            // the loop when no movie is left.
            Assert.Equal(-1, theater.checkComingSoon());
            Clock = Clock.AddDays(1);
            Assert.True(RecipeMovies.checkOpenComingSoon());
            opened.Add(RecipeMovies.getStaticOpenNo());
        }

        // A category holds six movies, the last three of which open day by day. Category 2 starts
        // at 12 and so gives 15 to 17; the other categories follow from 0 upwards.
        Assert.Equal([15, 16, 17, 3, 4, 5, 9, 10, 11, 21, 22, 23, 27, 28, 29], opened);
        // Slots are not in table order: category 4 covers 24 to 29, but 25 comes last.
        Assert.Equal([24, 26, 27, 28, 29, 25], Enumerable.Range(0, 6).Select(slot => theater.getTblIndex(4, slot, total: true)));
    }

    [Fact]
    public void AClockThatWasAheadKeepsNoMovieBack()
    {
        // Both announcements are made three years ahead. Once the clock is back they lie in the
        // future, and the movies must open all the same.
        Clock = Clock.AddYears(3);
        Assert.True(new KeluMovies().checkComingSoon());
        Assert.True(new RecipeMovies().checkComingSoon() >= 0);
        Clock = Clock.AddYears(-3);
        Assert.True(KeluMovies.checkOpenComingSoon());
        Assert.True(RecipeMovies.checkOpenComingSoon());
    }

    /// <summary>One letter a movie: locked, soon, new or watched.</summary>
    static string States(_TYPE list, int count) =>
        string.Concat(Enumerable.Range(0, count).Select(movie => "-SNW"[(int)keluSaveData.GET_SAVE_MOVIE_OPEN_FLG(list, movie)]));
}
