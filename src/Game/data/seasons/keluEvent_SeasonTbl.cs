/*
 * Answers when a season, game-park week or special movie runs, from three arrays built once when
 * the class is first used. At start-up keluEvent_Season fetches a season's window with
 * GetSeasonTbl, counts event years from its start and tests the server date with Holds. A week
 * looked up by its number goes through getGameParkTbl_Common, which turns an out-of-range number
 * into null, while GetEventGamePark searches the other way, from game to week. A row's position is
 * its only key, so a table and its enumeration must gain, lose or reorder entries together.
 */
using static Kelu.Game.keluEvent_Season;

namespace Kelu.Game;

/// <summary>
/// The fixed calendar of seasons, game-park weeks and special movies. Each table is indexed by its enumeration.
/// </summary>
public static class keluEvent_SeasonTbl
{
    /// <summary>
    /// The end is the first day after the season: Halloween runs through 31 October, and 26
    /// December belongs to New Year alone. The windows do not overlap. The start also fixes the
    /// season count, by the 1 Octobers from 2015 up to it: _HALLOWEEN gives 2015, 2016 and 2017, so
    /// _003, while _SPRING gives two, so _002. A start on or after 1 October 2018 would count four,
    /// which is MAX, and fall back to _001 once begun. The empty first and last rows stand for NONE
    /// and MAX and hold no date.
    /// </summary>
    static readonly EVENT_DATETIME_DATA[] m_clsDateTime_Event_Array =
    [
        new(),
        new(new(2017, 10, 6), new(2017, 11, 1)), // _HALLOWEEN
        new(new(2017, 12, 1), new(2017, 12, 26)), // _CHRISTMAS
        new(new(2017, 12, 26), new(2018, 1, 8)), // _NEWYEAR
        new(new(2018, 2, 1), new(2018, 2, 15)), // _VALENTINE
        new(new(2017, 3, 30), new(2017, 4, 17)), // _SPRING
        new(new(2017, 4, 21), new(2017, 5, 15)), // _MOTHERS_DAY
        new(new(2017, 6, 1), new(2017, 6, 19)), // _FATHERS_DAY
        new(new(2017, 7, 10), new(2017, 8, 7)), // _SUMMER_FESTIVAL
        new(),
    ];

    /// <summary>
    /// Rows follow the enumeration, not the calendar, so a new week goes where its member stands,
    /// whatever its date. The windows do not overlap, but they leave gaps: 1 November 2017 lies
    /// between _OKASHI_WO_MAMOROU and _02_PAN_CAKE and belongs to no week. The rows for NONE and
    /// MAX have a null window, which a caller must check before using the dates.
    /// </summary>
    static readonly EVENT_DATA_GAMEPARK[] s_clsDateTimeGameParak_Array =
    [
        new(),
        Week(GAME_NO_DEF._628, new(2018, 2, 15), new(2018, 2, 22)), // _KOTORI_NO_OSEWA
        Week(GAME_NO_DEF._635, new(2018, 2, 22), new(2018, 3, 1)), // _ORANGE_CATCH
        Week(GAME_NO_DEF._609, new(2018, 2, 1), new(2018, 2, 8)), // _KEISAN_SHIYO
        Week(GAME_NO_DEF._621, new(2017, 1, 12), new(2017, 1, 19)), // _ICHIGO_NO_SHUUKAKU
        Week(GAME_NO_DEF._611, new(2017, 1, 19), new(2017, 1, 26)), // _TANGO_WO_TUKURO
        Week(GAME_NO_DEF._613, new(2017, 1, 26), new(2017, 2, 2)), // _NEKO_NO_ESAYARI
        Week(GAME_NO_DEF._612, new(2017, 2, 23), new(2017, 3, 2)), // _OSAKANA_NO_OSEWA
        Week(GAME_NO_DEF._624, new(2017, 3, 9), new(2017, 3, 16)), // _PINEAPPLE_BATAKE
        Week(GAME_NO_DEF._616, new(2017, 3, 23), new(2017, 3, 30)), // _OTURI_WO_WATASOU
        Week(GAME_NO_DEF._615, new(2017, 3, 30), new(2017, 4, 6)), // _ICECREAM_SHOP
        Week(GAME_NO_DEF._651, new(2017, 4, 6), new(2017, 4, 13)), // _EGG_HUNT
        Week(GAME_NO_DEF._637, new(2017, 4, 13), new(2017, 4, 20)), // _CAKE_SHOP
        Week(GAME_NO_DEF._602, new(2018, 3, 1), new(2018, 3, 8)), // _HAMBURGER_SHOP
        Week(GAME_NO_DEF._614, new(2017, 10, 24), new(2017, 11, 1)), // _OKASHI_WO_MAMOROU
        Week(GAME_NO_DEF._631, new(2017, 12, 14), new(2017, 12, 21)), // _PRESENT_WO_TUMEYOU
        Week(GAME_NO_DEF._623, new(2017, 12, 28), new(2018, 1, 4)), // _HANABI_WO_AGEYOU
        Week(GAME_NO_DEF._636, new(2018, 2, 8), new(2018, 2, 15)), // _PRESENT_WO_WATASOU
        Week(GAME_NO_DEF._622, new(2017, 4, 27), new(2017, 5, 4)), // _H1_BANANA
        Week(GAME_NO_DEF._610, new(2017, 5, 4), new(2017, 5, 11)), // _EVENT__MOTHERS
        Week(GAME_NO_DEF._626, new(2017, 5, 11), new(2017, 5, 18)), // _H0_KANJI
        Week(GAME_NO_DEF._649, new(2017, 5, 18), new(2017, 5, 25)), // _H2_SHIWAKE
        Week(GAME_NO_DEF._638, new(2017, 6, 1), new(2017, 6, 8)), // _H0_SINKEI_SUIJAKU
        Week(GAME_NO_DEF._646, new(2017, 6, 8), new(2017, 6, 15)), // _EVENT__FATHERS
        Week(GAME_NO_DEF._640, new(2017, 6, 15), new(2017, 6, 22)), // _H0_BALANCE
        Week(GAME_NO_DEF._652, new(2017, 6, 22), new(2017, 6, 29)), // _H0_HOW_MANY
        Week(GAME_NO_DEF._653, new(2017, 6, 29), new(2017, 7, 6)), // _H1_OHANA
        Week(GAME_NO_DEF._654, new(2017, 7, 6), new(2017, 7, 13)), // _H2_RECYCLE
        Week(GAME_NO_DEF._655, new(2017, 7, 13), new(2017, 7, 20)), // _EVENT__SUMMER
        Week(GAME_NO_DEF._606, new(2017, 7, 20), new(2017, 7, 27)), // _JUICE_SHOP
        Week(GAME_NO_DEF._657, new(2017, 8, 31), new(2017, 9, 7)), // _00_SMALL_NUM
        Week(GAME_NO_DEF._659, new(2017, 9, 7), new(2017, 9, 14)), // _02_TABLE_CLEAN
        Week(GAME_NO_DEF._656, new(2017, 9, 14), new(2017, 9, 21)), // _01_RISU
        Week(GAME_NO_DEF._658, new(2017, 9, 21), new(2017, 9, 28)), // _00_JANKEN
        Week(GAME_NO_DEF._663, new(2017, 11, 2), new(2017, 11, 9)), // _02_PAN_CAKE
        Week(GAME_NO_DEF._661, new(2017, 11, 9), new(2017, 11, 16)), // _00_CLOCK
        Week(GAME_NO_DEF._660, new(2017, 11, 16), new(2017, 11, 23)), // _01_VIRUS
        Week(GAME_NO_DEF._662, new(2017, 11, 23), new(2017, 11, 30)), // _MACAROON_SHOP
        Week(GAME_NO_DEF._664, new(2017, 11, 30), new(2017, 12, 7)), // _01_DOG_WALK
        Week(GAME_NO_DEF._665, new(2017, 12, 7), new(2017, 12, 14)), // _00_PLANETARIUM
        Week(GAME_NO_DEF._666, new(2018, 1, 11), new(2018, 1, 18)), // _02_MAKECAR
        Week(GAME_NO_DEF._667, new(2018, 1, 18), new(2018, 1, 25)), // _CUPCAKE_SHOP
        new(),
    ];

    /// <summary>
    /// A movie has a start but no end, so its date alone never closes it again. Unlike the other
    /// two tables this one has no row for MAX, and indexing it with MAX would throw.
    /// </summary>
    public static readonly EVENT_KELU_MOVIE_DATE[] s_clsDateTimeKeluMovie_Array =
    [
        new(),
        new(new DateTime(2017, 12, 1)), // _CHRISTMAS_01
        new(new DateTime(2017, 12, 24)), // _CHRISTMAS_02
        new(new DateTime(2018, 1, 1)), // _NEWYEAR_01
        new(new DateTime(2018, 1, 3)), // _NEWYEAR_02
        new(new DateTime(2018, 2, 1)), // _VALENTINE
    ];

    /// <summary>
    /// Hands out the array itself, not a copy, as the other two whole-table getters do; replacing a
    /// row through it would change the calendar for the rest of the run.
    /// </summary>
    public static EVENT_DATETIME_DATA[] GetSeasonTbl() => m_clsDateTime_Event_Array;

    /// <summary>
    /// Null means a number outside the table, and nothing is logged. NONE and MAX are inside it and
    /// give an empty window, so a non-null result does not prove a real season.
    /// </summary>
    public static EVENT_DATETIME_DATA? GetSeasonTbl(EVENT_MODE_DEF eEventMode) =>
        m_clsDateTime_Event_Array.ElementAtOrDefault((int)eEventMode);

    public static EVENT_DATA_GAMEPARK[] GetGameParkTbl() => s_clsDateTimeGameParak_Array;

    public static EVENT_DATA_GAMEPARK? GetGameParkTbl(eEVENT_GAME_PARK eGamePark) => getGameParkTbl_Common(eGamePark, false);

    /// <summary>
    /// With bSkipLog a caller can probe a number that may not exist without leaving an error in the
    /// log; the result is the same either way.
    /// </summary>
    public static EVENT_DATA_GAMEPARK? getGameParkTbl_Common(eEVENT_GAME_PARK eGamePark, bool bSkipLog)
    {
        var week = s_clsDateTimeGameParak_Array.ElementAtOrDefault((int)eGamePark);
        // Only a number below NONE or above MAX gets here, since those two have rows of their own.
        if (week == null && !bSkipLog)
            qzDebug.Error($"keluEvent_SeasonTbl: no game-park week {eGamePark}");
        return week;
    }

    /// <summary>
    /// An out-of-range week logs an error and gives GAME_NO_DEF.NONE; the rows for NONE and MAX
    /// give the default value of GAME_NO_DEF.
    /// </summary>
    public static GAME_NO_DEF GetGameParkToMGNo(eEVENT_GAME_PARK eGamePark) =>
        GetGameParkTbl(eGamePark)?.m_eGameNo ?? GAME_NO_DEF.NONE;

    /// <summary>The week that offers a game, or NONE.</summary>
    public static eEVENT_GAME_PARK GetEventGamePark(GAME_NO_DEF in_GameNo)
    {
        // The index of the matching row is cast straight to the week: _602 is found at 13, which
        // is _HAMBURGER_SHOP. No game has two weeks here; if one did, the earlier row would win,
        // not the earlier date.
        for (int week = 0; week < s_clsDateTimeGameParak_Array.Length; week++)
        {
            // The default game number already matches the row at 0, so it comes back as NONE and
            // never as MAX, whose row holds the same number.
            if (s_clsDateTimeGameParak_Array[week].m_eGameNo == in_GameNo)
                return (eEVENT_GAME_PARK)week;
        }

        return eEVENT_GAME_PARK.NONE;
    }

    public static EVENT_KELU_MOVIE_DATE[] GetKeluMovieTbl() => s_clsDateTimeKeluMovie_Array;

    /// <summary>
    /// Keeps a table line to a game, a first day and the day after the last.
    /// </summary>
    static EVENT_DATA_GAMEPARK Week(GAME_NO_DEF game, DateTime start, DateTime end) => new(game, new(start, end));
}
