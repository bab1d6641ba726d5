/*
 * Checks the flags, dates and counters that the menus share through static methods of _MenuSystem,
 * some of them together with keluSaveData. A test sets a value, moves Clock where time matters,
 * and reads the result back through another method. Because this state is static, a test first
 * brings about what it relies on, with StartSave or InitFlagSlots where needed.
 */
using static Kelu.Game._MenuSystem;

namespace Kelu.Tests;

public sealed class MenuFlagTests : SaveTest
{
    [Fact]
    public void TheServersClockRunsOnWithTheDevices()
    {
        Assert.Equal(default, GET_SERVER_DATETIME());
        SET_SERVER_DATETIME(new(2024, 1, 1, 12, 0, 0));
        // Ninety seconds more than the largest date would overflow, so this one has to stay as it
        // is.
        SET_SERVER_DATETIME_ADJUST(DateTime.MaxValue);

        Clock = Clock.AddSeconds(90);

        Assert.Equal(
            (new DateTime(2024, 1, 1, 12, 1, 30), DateTime.MaxValue),
            (GET_SERVER_DATETIME(), GET_SERVER_DATETIME_ADJUST()));
    }

    /// <summary>
    /// 3725 seconds are 1 hour, 2 minutes and 5 seconds. The countdown still runs at exactly zero
    /// and ends a second later; a negative length never starts. A huge one is shown as the longest
    /// time that fits the clock.
    /// </summary>
    [Theory]
    [InlineData(3725, 0, true, "01:02:05")]
    [InlineData(100, 100, true, "00:00:00")]
    [InlineData(100, 101, false, "00:00:00")]
    [InlineData(-1, 0, false, "00:00:00")]
    [InlineData(long.MaxValue, 0, true, "23:59:59")]
    public void TheRentalCountdownSurvivesAnyNumber(long seconds, int later, bool runs, string shown)
    {
        SET_RECIPE_RENTAL24_DATETIME_NEXT(seconds);
        Clock = Clock.AddSeconds(later);

        Assert.Equal(runs, IS_RECIPE_RENTAL24_CHECK_BUTTON_NO_ACCESS());
        Assert.EndsWith($"  {shown}", GET_RECIPE_RENTAL24_DATETIME_NEXT_STRING());
    }

    [Fact]
    public void ARentalCheckIsDueAfterTheIntervalOrWhenNothingIsLeftToWaitFor()
    {
        Assert.True(IS_RECIPE_RENTAL24_CHECK_DATETIME());
        SET_SERVER_DATETIME(new(2024, 1, 1, 10, 0, 0, 700));
        SET_RECIPE_RENTAL24_CHECK_DATETIME();
        // The interval is one hour, and the 700 milliseconds are dropped.
        Assert.Equal(new(2024, 1, 1, 11, 0, 0), GET_RECIPE_RENTAL24_CHECK_DATETIME_NEXT());
        // The hour has not passed, but with no stock there is nothing to wait for.
        Assert.True(IS_RECIPE_RENTAL24_CHECK_DATETIME());

        // Summing these two stocks in an int would overflow to a negative number, which must not
        // pass for empty.
        SET_RECIPE_RENTAL24_STOCK(new RENTAL_RECIPE_DATA { m_iStocks = { [0] = int.MaxValue, [29] = 1 } });
        Assert.False(IS_RECIPE_RENTAL24_CHECK_DATETIME());
        Clock = Clock.AddHours(1);
        Assert.True(IS_RECIPE_RENTAL24_CHECK_DATETIME());
    }

    [Fact]
    public void TrialAndRestaurantMarksNeedTheirModes()
    {
        SET_MM_START_OTAMESHI();
        SET_MM_RESTAURANT_GETRECIPE((RECIPE_NO_DEF)1, RECIPE_NO_DEF.NONE, 3, 0);
        ADD_MM_RESTAURANT_TOAST_OPEN_CNT();
        Assert.False(CHK_MM_RESTAURANT_TOAST_FIRST_CNT());

        StartSave();

        Assert.False(CHK_MM_START_OTAMESHI() || GET_MM_RESTAURANT_GETRECIPE(out _, out _, out _, out _));
        // The toast is due on occasions 0, 2, 4 and 6, while the counter of shared links stops at
        // 5.
        for (int occasion = 0; occasion < 7; occasion++)
        {
            Assert.Equal(occasion % 2 == 0, CHK_MM_RESTAURANT_TOAST_OPEN_CNT());
            Assert.Equal(Math.Min(occasion, 5), GET_MM_FBSHARELINK_CNT());
            ADD_MM_RESTAURANT_TOAST_OPEN_CNT();
            ADD_MM_FBSHARELINK_CNT();
        }
    }

    /// <summary>
    /// The limit lies between 12 and 13, and skipping adverts makes even a 12-year-old not count as
    /// a child.
    /// </summary>
    [Theory]
    [InlineData(12, false, true)]
    [InlineData(13, false, false)]
    [InlineData(12, true, false)]
    public void AgeMattersOnlyWhileAdvertsAreShown(int age, bool advertsSkipped, bool child)
    {
        SET_MM_MODE_AGE();
        SET_MM_AGE(age);
        if (advertsSkipped) SET_MM_ADSKIP_OTAMESHI_JSON();
        Assert.Equal(child, IS_CHIILD_AGE_GOOGLE());
    }

    [Fact]
    public void TheEarliestRunningSeasonWins()
    {
        // Going from the last season down to the first, each new one starts before those already
        // set and must take over at once.
        for (var season = keluEvent_Season.EVENT_MODE_DEF.MAX - 1; season > 0; season--)
        {
            SET_EVENT_SEASON_NOW(season);
            Assert.Equal(season, GET_EVENT_SEASON_NOW());
        }

        Assert.False(CHK_EVENT_SEASON() || CHK_EVENT_SEASON_COUNT(keluEvent_Season.EVENT_MODE_DEF.MAX, 0));
        CLR_EVENT_SEASON();
        Assert.False(IS_EVENT_SEASON_NOW());
    }

    [Fact]
    public void ADestroyedRankingTaskCountsAsEnded()
    {
        InitFlagSlots();
        var task = new SceneObject("Ranking").Add<keluRankingServer>();
        SET_TASK_RANKING_SERVER(MAINMENU_INFO.TASK_KELU_RANKING_SERVER.LAST, task);
        Assert.True(IS_TASK_RANKING_SERVER_RUN());

        // The slot still refers to the task, so the check must notice that its object is
        // destroyed.
        task.Object.DestroyAtOnce();

        Assert.False(IS_TASK_RANKING_SERVER_RUN());
    }

    [Fact]
    public void AtMostOneUnseenListOfMoviesIsAdvertised()
    {
        StartSave();
        Assert.Equal(["-1 -1 -1"], Draws());

        keluSaveData.SET_TOPMENU_BUTTON_BIT(keluSaveData.TUTORIAL_SAVE_INDEX.RECIPEMOVIE);
        keluSaveData.SET_TOPMENU_BUTTON_BIT(keluSaveData.TUTORIAL_SAVE_INDEX.KELUMOVIE);
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(9);
        // A -1 means that a list is not advertised. The middle one is offered with 9 coins, the
        // last needs 10, and no draw holds both.
        Assert.Equal(["-1 -1 -1", "-1 0 -1"], Draws());

        keluSaveData.SET_SAVE_PLAY_KELUCOIN(10);
        Assert.Equal(["-1 -1 -1", "-1 -1 0", "-1 0 -1"], Draws());

        // The draw is random, so 200 are made and their distinct results compared; missing one is
        // very unlikely. Ordinal order keeps the hyphens from being sorted by culture.
        static string[] Draws() => [.. Enumerable.Range(0, 200).Select(_ => Draw()).Distinct().Order(StringComparer.Ordinal)];

        static string Draw()
        {
            SET_MM_MODE_MOVIE_POPUPINFO();
            return string.Join(' ', GET_MM_MODE_MOVIE_POPUPINFO());
        }
    }
}
