/*
 * Checks what the calendar opens, announces and takes away: seasons, weekly games of the game
 * house, limited presents, wall designs and the T-shirt. SetEvent works these out at the start of
 * a run from the server's date and the save, so the tests imitate a new start through StartOn,
 * which restarts the game state but carries the save over. StartAndPutUpWall adds the title
 * screen's part for the wall. A missing date is a case of its own and opens the weekly games.
 */
using static Kelu.Game.keluEvent_Season;

namespace Kelu.Tests;

public class SeasonTests : NewPlayerTest
{
    const eKELU_SAVE_USE_ITEM_KITCHEN_DEF Wall = eKELU_SAVE_USE_ITEM_KITCHEN_DEF._WALL;

    /// <summary>
    /// Asks about the weeks 1 to 41 one by one against the state that the last SetEvent left, so it
    /// has to be read after StartOn or SetEvent.
    /// </summary>
    static IEnumerable<int> OpenWeeks =>
        Enumerable.Range(1, 41).Where(week => _MenuSystem.IS_EVENT_GAMEPARK((eEVENT_GAME_PARK)week));

    [Fact]
    public void EveryGameOfTheGameHouseHasAWeekToItself()
    {
        // The first and last rows are not weeks and are cut off, leaving 41 rows for the games
        // from _602 on.
        var weeks = keluEvent_SeasonTbl.GetGameParkTbl()[1..^1];
        Assert.Equal(Enumerable.Range((int)GAME_NO_DEF._602, 41), weeks.Select(week => (int)week.m_eGameNo).Order());

        var windows = weeks.Select(week => week.m_clsDateTimeData!).OrderBy(window => window.m_clsDateTime_Start).ToList();
        // The windows together last 288 whole days, one more than 41 full weeks.
        Assert.Equal((41 * 7) + 1, windows.Sum(window => (window.m_clsDateTime_End - window.m_clsDateTime_Start).Days));
        // Sorted by start, a window may end at the very moment the next begins but must not run
        // into it; otherwise two weeks would be running at once.
        Assert.All(windows.Zip(windows.Skip(1)), pair =>
            Assert.True(pair.First.m_clsDateTime_End <= pair.Second.m_clsDateTime_Start));
        Assert.Equal(GAME_NO_DEF._615, GetEvent_ParkTop());
    }

    /// <summary>
    /// Each digit is the highest count that holds for one season. Between 25 and 26 December the
    /// third goes from 2 to 3 as Christmas gives way to New Year. In 2026 no season runs although
    /// it is 24 December, so the dates belong to particular years and do not repeat.
    /// </summary>
    [Theory]
    [InlineData(null, EVENT_MODE_DEF.NONE, "11111111")]
    [InlineData("2017-09-01", EVENT_MODE_DEF.NONE, "22222222")]
    [InlineData("2017-12-25 23:59", EVENT_MODE_DEF._CHRISTMAS, "33222222")]
    [InlineData("2017-12-26", EVENT_MODE_DEF._NEWYEAR, "33322222")]
    [InlineData("2026-12-24", EVENT_MODE_DEF.NONE, "33332222")]
    public void TheDateDecidesTheSeasonAndTheCounts(string? date, EVENT_MODE_DEF running, string counts)
    {
        StartOn(date);
        Assert.Equal(running, _MenuSystem.GET_EVENT_SEASON_NOW());
        // The first and last members of the enum are no seasons and are skipped. Last throws if
        // not even one count holds.
        Assert.Equal(counts, string.Concat(Enum.GetValues<EVENT_MODE_DEF>()[1..^1].Select(season =>
            (int)Enum.GetValues<eEVENT_SEASON_COUNT>().Last(count => _MenuSystem.CHK_EVENT_SEASON_COUNT(season, count)))));
        Assert.Equal(date != null, IsBuyMG(keluChallenge_Tbl.SEASON_CHALLENGE_HALLOWEEN));
    }

    /// <summary>
    /// Without a date all 41 weeks are open and none is running. On 2017-12-08 a save whose weekly
    /// present was cleared has 39 weeks open and one running, while a save that keeps it has 31 and
    /// none.
    /// </summary>
    [Theory]
    [InlineData(null, false, 41, eEVENT_GAME_PARK.NONE)]
    [InlineData(null, true, 41, eEVENT_GAME_PARK.NONE)]
    [InlineData("2017-12-08", false, 39, eEVENT_GAME_PARK._00_PLANETARIUM)]
    [InlineData("2017-12-08", true, 31, eEVENT_GAME_PARK.NONE)]
    [InlineData("2018-02-16", true, 39, eEVENT_GAME_PARK._KOTORI_NO_OSEWA)]
    [InlineData("2018-03-08", true, 41, eEVENT_GAME_PARK.NONE)]
    public void EndedWeeksAreOpenForAllAndEarlyOnesForOldPlayers(
        string? date, bool weeklyPresents, int open, eEVENT_GAME_PARK running)
    {
        // Has to happen before StartOn, which picks up the save and carries it into the new run.
        if (!weeklyPresents)
            keluSaveData.CLR_SAVE_WEEKLY_PRESENT();
        StartOn(date);
        Assert.Equal((open, running), (OpenWeeks.Count(), _MenuSystem.GET_EVENT_GAMEPARK_NOW()));
    }

    [Fact]
    public void WithoutATimeServerANewPlayerCanBuyEveryGameOfTheGameHouse()
    {
        // Here no time server is set at all, unlike StartOn(null), where one is set but gives no
        // date.
        SetEvent();
        Assert.Equal((41, eEVENT_GAME_PARK.NONE), (OpenWeeks.Count(), _MenuSystem.GET_EVENT_GAMEPARK_NOW()));
        Assert.All(Enumerable.Range(0, 61), row => Assert.True(keluChallenge_Tbl.CheckCanBuy(row)));
    }

    [Fact]
    public void AWeekDoesNotRunForAPlayerWhoHasItsGame()
    {
        // An open challenge counts as owned even without a score. On this date the week would
        // otherwise be running, as the rows above show.
        keluGameInfo.SetChallengScore(GAME_NO_DEF._628, keluGameInfo.CHALLENGE_SCORE_OPEN);
        StartOn("2018-02-16");
        Assert.Equal(eEVENT_GAME_PARK.NONE, _MenuSystem.GET_EVENT_GAMEPARK_NOW());
    }

    /// <summary>
    /// Week 3 leaves the list between 2 and 9 February 2018 and the others move up in unchanged
    /// order. The remaining four have no end that 2026 would reach.
    /// </summary>
    [Theory]
    [InlineData("2018-02-02", new[] { 3, 17, 1, 2, 13 })]
    [InlineData("2018-02-09", new[] { 17, 1, 2, 13 })]
    [InlineData("2026-01-01", new[] { 17, 1, 2, 13 })]
    public void EndedPresentsMakeRoomInTheLimitedList(string date, int[] weeks)
    {
        StartOn(date);
        var games = LoadLimitedEventMGData().m_clsEvenMGDataOne_List;
        Assert.Equal(weeks, games.Select(game => (int)keluEvent_SeasonTbl.GetEventGamePark(game.m_eGameNo)));
    }

    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 2)]
    public void ThePlayersWallComesBackAfterTwoSeasonsInARow(bool redecorated, int wallAfterwards)
    {
        keluUseItem.SetKitchen_Col(Wall, 4);
        Assert.Equal(EVENT_MODE_DEF._CHRISTMAS, StartAndPutUpWall("2017-12-20"));
        // The season still lasts, but its wall was announced the day before and is not announced
        // again.
        Assert.Equal(EVENT_MODE_DEF.NONE, StartAndPutUpWall("2017-12-21"));
        if (redecorated)
        {
            keluUseItem.SetKitchen_Col(Wall, 2);
            // Marks the wall as the player's own choice, so that 2 replaces 4 as the one to bring
            // back.
            keluSaveData.CHG_SAVE_SEASON_BGNO();
        }

        // Without redecorating, the Christmas wall is still up at this point. It must not be
        // remembered as the player's wall, or it would return in January instead of 4.
        Assert.Equal(EVENT_MODE_DEF._NEWYEAR, StartAndPutUpWall("2018-01-01"));
        Assert.Equal(EVENT_MODE_DEF.NONE, StartAndPutUpWall("2018-01-20"));
        Assert.Equal(wallAfterwards, keluUseItem.GetKitchen_Col(Wall));
        // Once the wall is back, nothing is left to restore.
        Assert.False(keluSaveData.CHK_SAVE_SEASON_BGNO());
    }

    [Fact]
    public void TheTShirtIsGivenOnceOnTheSecondStart()
    {
        SetEvent();
        Assert.False(_MenuSystem.GET_T_SHIRT_GET_TIMING_FLAG());
        StartOn(null);
        Assert.True(_MenuSystem.GET_T_SHIRT_GET_TIMING_FLAG());
        StartOn(null);
        Assert.False(_MenuSystem.GET_T_SHIRT_GET_TIMING_FLAG());
    }

    /// <summary>Starts another run with the same save and a time server, which may not have answered.</summary>
    void StartOn(string? serverDate)
    {
        // The order matters: the save is taken before Restart resets the state and put back
        // afterwards, and the server and date must be in place before SetEvent reads them.
        var save = keluSaveData.getKeluSAVEdata();
        Restart();
        keluSaveData.setKeluSAVEdata(save);
        Servers.Current.Set("time", "http://localhost/");
        if (serverDate != null)
            _MenuSystem.SET_SERVER_DATETIME_ADJUST(DateTime.Parse(serverDate));
        SetEvent();
    }

    /// <summary>Does what the title screen does with an announced season, and tells which it was.</summary>
    EVENT_MODE_DEF StartAndPutUpWall(string serverDate)
    {
        StartOn(serverDate);
        // NONE means there is nothing to put up, and the wall is left as SetEvent made it.
        var announced = _MenuSystem.GET_GET_SEASONBG_NO();
        if (announced != EVENT_MODE_DEF.NONE)
            keluUseItem.SetKitchen_Col(Wall, GetEventToWallNo(announced));
        return announced;
    }
}
