/*
 * Records which seasonal events and game-park weeks are open and which are running, in one object
 * held at Info.m_clsEventSeasonInfo. A season has two independent flags, open and running, and
 * raising one leaves the other as it was. SET_EVENT_SEASON and SET_EVENT_SEASON_NOW lead from an
 * enum value to the matching setter, and GET_EVENT_SEASON_NOW leads from the running flags back to
 * an enum value. The season setters only raise flags; CLR_EVENT_SEASON drops them together, so it
 * has to come before a new set is recorded, not after. The season background and the T-shirt flag
 * lie directly on Info and outlast that clearing.
 */
using static Kelu.Game.keluEvent_Season;

namespace Kelu.Game;

// The seasons and game-park weeks that the start of the run found open, and those running now.
public static partial class _MenuSystem
{
    /// <summary>
    /// Looked up again on each use, because CLR_EVENT_SEASON puts a new object in its place. A
    /// reference kept across that call would still show the old flags.
    /// </summary>
    static EVENT_INFO Events => Info.m_clsEventSeasonInfo;

    public static void SET_EVENT_SEASON_HALLOWEEN() => Events.m_bOpen_Halloween = true;
    public static bool CHK_EVENT_SEASON_HALLOWEEN() => Events.m_bOpen_Halloween;
    public static void SET_EVENT_SEASON_HALLOWEEN_NOW() => Events.m_bOpenNow_Halloween = true;
    public static bool CHK_EVENT_SEASON_HALLOWEEN_NOW() => Events.m_bOpenNow_Halloween;

    public static void SET_EVENT_SEASON_CHRISTMAS() => Events.m_bOpen_Christmas = true;
    public static bool CHK_EVENT_SEASON_CHRISTMAS() => Events.m_bOpen_Christmas;
    public static void SET_EVENT_SEASON_CHRISTMAS_NOW() => Events.m_bOpenNow_Christmas = true;
    public static bool CHK_EVENT_SEASON_CHRISTMAS_NOW() => Events.m_bOpenNow_Christmas;

    public static void SET_EVENT_SEASON_NEWYEAR() => Events.m_bOpen_NewYear = true;
    public static bool CHK_EVENT_SEASON_NEWYEAR() => Events.m_bOpen_NewYear;
    public static void SET_EVENT_SEASON_NEWYEAR_NOW() => Events.m_bOpenNow_NewYear = true;
    public static bool CHK_EVENT_SEASON_NEWYEAR_NOW() => Events.m_bOpenNow_NewYear;

    public static void SET_EVENT_SEASON_VALENTINE() => Events.m_bOpen_Valentine = true;
    public static bool CHK_EVENT_SEASON_VALENTINE() => Events.m_bOpen_Valentine;
    public static void SET_EVENT_SEASON_VALENTINE_NOW() => Events.m_bOpenNow_Valentine = true;
    public static bool CHK_EVENT_SEASON_VALENTINE_NOW() => Events.m_bOpenNow_Valentine;

    public static void SET_EVENT_SEASON_SPRING() => Events.m_bOpen_Spring = true;
    public static bool CHK_EVENT_SEASON_SPRING() => Events.m_bOpen_Spring;
    public static void SET_EVENT_SEASON_SPRING_NOW() => Events.m_bOpenNow_Spring = true;
    public static bool CHK_EVENT_SEASON_SPRING_NOW() => Events.m_bOpenNow_Spring;

    public static void SET_EVENT_SEASON_MOTHERS_DAY() => Events.m_bOpen_MothersDay = true;
    public static bool CHK_EVENT_SEASON_MOTHERS_DAY() => Events.m_bOpen_MothersDay;
    public static void SET_EVENT_SEASON_MOTHERS_DAY_NOW() => Events.m_bOpenNow_MothersDay = true;
    public static bool CHK_EVENT_SEASON_MOTHERS_DAY_NOW() => Events.m_bOpenNow_MothersDay;

    public static void SET_EVENT_SEASON_FATHERS_DAY() => Events.m_bOpen_FathersDay = true;
    public static bool CHK_EVENT_SEASON_FATHERS_DAY() => Events.m_bOpen_FathersDay;
    public static void SET_EVENT_SEASON_FATHERS_DAY_NOW() => Events.m_bOpenNow_FathersDay = true;
    public static bool CHK_EVENT_SEASON_FATHERS_DAY_NOW() => Events.m_bOpenNow_FathersDay;

    public static void SET_EVENT_SEASON_SUMMER_FESTIVAL() => Events.m_bOpen_SummerFestival = true;
    public static bool CHK_EVENT_SEASON_SUMMER_FESTIVAL() => Events.m_bOpen_SummerFestival;
    public static void SET_EVENT_SEASON_SUMMER_FESTIVAL_NOW() => Events.m_bOpenNow_SummerFestival = true;
    public static bool CHK_EVENT_SEASON_SUMMER_FESTIVAL_NOW() => Events.m_bOpenNow_SummerFestival;

    /// <summary>
    /// Marks a season as open and leaves its running flag alone. NONE, or another value without a
    /// case, logs an error and changes no flag. A new season needs a case here and in
    /// SET_EVENT_SEASON_NOW, an arm in GET_EVENT_SEASON_NOW and a term in CHK_EVENT_SEASON.
    /// </summary>
    public static void SET_EVENT_SEASON(EVENT_MODE_DEF eEventMode)
    {
        switch (eEventMode)
        {
            case EVENT_MODE_DEF._HALLOWEEN: SET_EVENT_SEASON_HALLOWEEN(); break;
            case EVENT_MODE_DEF._CHRISTMAS: SET_EVENT_SEASON_CHRISTMAS(); break;
            case EVENT_MODE_DEF._NEWYEAR: SET_EVENT_SEASON_NEWYEAR(); break;
            case EVENT_MODE_DEF._VALENTINE: SET_EVENT_SEASON_VALENTINE(); break;
            case EVENT_MODE_DEF._SPRING: SET_EVENT_SEASON_SPRING(); break;
            case EVENT_MODE_DEF._MOTHERS_DAY: SET_EVENT_SEASON_MOTHERS_DAY(); break;
            case EVENT_MODE_DEF._FATHERS_DAY: SET_EVENT_SEASON_FATHERS_DAY(); break;
            case EVENT_MODE_DEF._SUMMER_FESTIVAL: SET_EVENT_SEASON_SUMMER_FESTIVAL(); break;
            default: qzDebug.Error($"_MenuSystem SET_EVENT_SEASON() 未サポート値です。{eEventMode}"); break;
        }
    }

    /// <summary>
    /// Raises one running flag without lowering that of another season. After calls for two seasons
    /// both flags are up, and GET_EVENT_SEASON_NOW chooses between them by its own order, not by
    /// the order of the calls.
    /// </summary>
    public static void SET_EVENT_SEASON_NOW(EVENT_MODE_DEF eEventMode)
    {
        switch (eEventMode)
        {
            case EVENT_MODE_DEF._HALLOWEEN: SET_EVENT_SEASON_HALLOWEEN_NOW(); break;
            case EVENT_MODE_DEF._CHRISTMAS: SET_EVENT_SEASON_CHRISTMAS_NOW(); break;
            case EVENT_MODE_DEF._NEWYEAR: SET_EVENT_SEASON_NEWYEAR_NOW(); break;
            case EVENT_MODE_DEF._VALENTINE: SET_EVENT_SEASON_VALENTINE_NOW(); break;
            case EVENT_MODE_DEF._SPRING: SET_EVENT_SEASON_SPRING_NOW(); break;
            case EVENT_MODE_DEF._MOTHERS_DAY: SET_EVENT_SEASON_MOTHERS_DAY_NOW(); break;
            case EVENT_MODE_DEF._FATHERS_DAY: SET_EVENT_SEASON_FATHERS_DAY_NOW(); break;
            case EVENT_MODE_DEF._SUMMER_FESTIVAL: SET_EVENT_SEASON_SUMMER_FESTIVAL_NOW(); break;
            default: qzDebug.Error($"_MenuSystem SET_EVENT_SEASON_NOW() 未サポート値です。{eEventMode}"); break;
        }
    }

    /// <summary>
    /// The arms are tried from top to bottom and the first raised flag wins. With both Christmas
    /// and New Year running, the Halloween arm fails, the Christmas arm matches and the result is
    /// _CHRISTMAS. The order of the arms is therefore a ranking, and moving one changes the answer
    /// when seasons overlap.
    /// </summary>
    public static EVENT_MODE_DEF GET_EVENT_SEASON_NOW() => Events switch
    {
        { m_bOpenNow_Halloween: true } => EVENT_MODE_DEF._HALLOWEEN,
        { m_bOpenNow_Christmas: true } => EVENT_MODE_DEF._CHRISTMAS,
        { m_bOpenNow_NewYear: true } => EVENT_MODE_DEF._NEWYEAR,
        { m_bOpenNow_Valentine: true } => EVENT_MODE_DEF._VALENTINE,
        { m_bOpenNow_Spring: true } => EVENT_MODE_DEF._SPRING,
        { m_bOpenNow_MothersDay: true } => EVENT_MODE_DEF._MOTHERS_DAY,
        { m_bOpenNow_FathersDay: true } => EVENT_MODE_DEF._FATHERS_DAY,
        { m_bOpenNow_SummerFestival: true } => EVENT_MODE_DEF._SUMMER_FESTIVAL,
        _ => EVENT_MODE_DEF.NONE,
    };

    /// <summary>
    /// Looks at the open flags alone. A season marked only through SET_EVENT_SEASON_NOW gives false
    /// here, though IS_EVENT_SEASON_NOW gives true.
    /// </summary>
    public static bool CHK_EVENT_SEASON() =>
        CHK_EVENT_SEASON_HALLOWEEN() || CHK_EVENT_SEASON_CHRISTMAS() || CHK_EVENT_SEASON_NEWYEAR()
        || CHK_EVENT_SEASON_VALENTINE() || CHK_EVENT_SEASON_SPRING() || CHK_EVENT_SEASON_MOTHERS_DAY()
        || CHK_EVENT_SEASON_FATHERS_DAY() || CHK_EVENT_SEASON_SUMMER_FESTIVAL();

    public static bool IS_EVENT_SEASON_NOW() => GET_EVENT_SEASON_NOW() != EVENT_MODE_DEF.NONE;
    /// <summary>
    /// A new object drops the open and running flags, the season counts and the game-park state in
    /// one step.
    /// </summary>
    public static void CLR_EVENT_SEASON() => Info.m_clsEventSeasonInfo = new();

    /// <summary>
    /// The number of the enum value is the place in the array. A second call for the same season
    /// replaces its count and does not add to it.
    /// </summary>
    public static void SET_EVENT_SEASON_COUNT(EVENT_MODE_DEF in_ModeDef, eEVENT_SEASON_COUNT in_Count) =>
        Write(Events.m_eEventSeasonCount_Array, (int)in_ModeDef, in_Count);

    public static eEVENT_SEASON_COUNT GET_EVENT_SEASON_COUNT(EVENT_MODE_DEF eEventMode) =>
        Read(Events.m_eEventSeasonCount_Array, (int)eEventMode);

    /// <summary>
    /// The range check comes first, so MAX or anything beyond it gives false without the array
    /// being read, while NONE passes on to the read. The count is compared by the order of its
    /// enum: a stored value above in_Count also counts as reached.
    /// </summary>
    public static bool CHK_EVENT_SEASON_COUNT(EVENT_MODE_DEF in_ModeDef, eEVENT_SEASON_COUNT in_Count) =>
        in_ModeDef is >= EVENT_MODE_DEF.NONE and < EVENT_MODE_DEF.MAX && GET_EVENT_SEASON_COUNT(in_ModeDef) >= in_Count;

    /// <summary>
    /// Several parks can be open at once, one array entry for each, whereas SET_EVENT_GAMEPARK_NOW
    /// keeps a single running park and the last call wins. Neither setter touches what the other
    /// stores.
    /// </summary>
    public static void SET_EVENT_GAMEPARK(eEVENT_GAME_PARK eGamePark) =>
        Write(Events.m_bOpen_GamePark_Array, (int)eGamePark, true);
    public static bool IS_EVENT_GAMEPARK(eEVENT_GAME_PARK eGamePark) => Read(Events.m_bOpen_GamePark_Array, (int)eGamePark);
    public static void SET_EVENT_GAMEPARK_NOW(eEVENT_GAME_PARK eGamePark) => Events.m_eOpenNow_GamePark = eGamePark;
    public static eEVENT_GAME_PARK GET_EVENT_GAMEPARK_NOW() => Events.m_eOpenNow_GamePark;

    /// <summary>The game that this week's game park gives away; none when the player has it already.</summary>
    public static GAME_NO_DEF GET_EVENT_MG()
    {
        // Without a running park the table is not asked at all.
        if (GET_EVENT_GAMEPARK_NOW() == eEVENT_GAME_PARK.NONE)
            return GAME_NO_DEF.NONE;
        var game = keluEvent_SeasonTbl.GetGameParkToMGNo(GET_EVENT_GAMEPARK_NOW());
        // NONE also stands for a game that is open already, so a caller cannot tell from the
        // result whether no park is running or its game has been won before.
        return keluChallenge_Tbl.CheckMGOpen(game) ? GAME_NO_DEF.NONE : game;
    }

    /// <summary>
    /// True while Halloween is running and its challenge still has no score. The first recorded
    /// score ends it, even if the season goes on. It reads the Halloween flag itself, so the
    /// ranking in GET_EVENT_SEASON_NOW has no say here.
    /// </summary>
    public static bool CHK_GET_HALLOWEEN_MG() =>
        CHK_EVENT_SEASON_HALLOWEEN_NOW()
        && keluGameInfo.GetChallengScore(keluChallenge_Tbl.SEASON_CHALLENGE_HALLOWEEN) == keluGameInfo.CHALLENGE_SCORE_NONE;

    /// <summary>
    /// Number and switch are stored together, so a caller has to pass both even to change one.
    /// GET_GET_SEASONBG_NO returns the number even when the background is off; ask
    /// GET_GET_SEASONBG_ON as well.
    /// </summary>
    public static void SET_GET_SEASONBG_NO(EVENT_MODE_DEF eSeasonBGNo, bool bSeasonBG_ON) =>
        (Info.m_eSeasonBGNo, Info.m_bSeasonBG_ON) = (eSeasonBGNo, bSeasonBG_ON);

    public static EVENT_MODE_DEF GET_GET_SEASONBG_NO() => Info.m_eSeasonBGNo;
    public static bool GET_GET_SEASONBG_ON() => Info.m_bSeasonBG_ON;

    public static void SET_T_SHIRT_GET_TIMING_FLAG(bool in_Flag) => Info.m_bGetT_shirt = in_Flag;
    public static bool GET_T_SHIRT_GET_TIMING_FLAG() => Info.m_bGetT_shirt;
}
