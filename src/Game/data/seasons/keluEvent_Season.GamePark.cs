namespace Kelu.Game;

// The game-park weeks, each of which offers one game of the game house.
public static partial class keluEvent_Season
{
    /// <summary>Players from before the weekly present have the weeks below this one whatever the date.</summary>
    public const eEVENT_GAME_PARK MAX_SEASON_OPEN_DEF = eEVENT_GAME_PARK._01_DOG_WALK;

    const eEVENT_GAME_PARK FirstWeek = eEVENT_GAME_PARK.NONE + 1;
    const int LimitedGamesShown = 4;

    static readonly DateTime WeeklyPresentFirstDay = new(2018, 2, 1);
    static readonly DateTime s_clsDateTime_WeeklyPresent_LastDay = new(2018, 2, 1);
    static readonly DateTime ShopSearchEnd = new(2020, 1, 1);

    public static bool IsWeeklyPresent_FirstDay(eEVENT_GAME_PARK eGamePark) => StartOf(eGamePark) >= WeeklyPresentFirstDay;

    public static bool IsWeeklyPresent_LastDay(eEVENT_GAME_PARK eGamePark) =>
        StartOf(eGamePark) < s_clsDateTime_WeeklyPresent_LastDay;

    public static bool IsWeeklyPresent_Day(eEVENT_GAME_PARK eGamePark) =>
        IsWeeklyPresent_FirstDay(eGamePark) && StartOf(eGamePark) <= getDateTime();

    public static bool IsBuyMG(GAME_NO_DEF eGameNo) =>
        keluChallenge_Tbl.GetTblNo(eGameNo) is var row and >= 0 && IsBuyMG(keluChallenge_Tbl.GetTblData(row));

    /// <summary>Whether a challenge game can still be acquired.</summary>
    public static bool IsBuyMG(CHALLENGE_MG_DATA clsChallengeMGData)
    {
        var (game, kind, season) = (clsChallengeMGData.m_eGameNo, clsChallengeMGData.m_bKind, clsChallengeMGData.m_eEventMode);
        if (clsChallengeMGData.m_bDefOpen || keluGameInfo.GetChallengScore(game) > keluGameInfo.CHALLENGE_SCORE_NONE)
            return false;
        if (keluChallenge_Tbl.CheckSelectKind_GameHouse(kind))
            return _MenuSystem.IS_EVENT_GAMEPARK(keluEvent_SeasonTbl.GetEventGamePark(game));
        if (kind == CHALLENGE_SELECT_KIND.SEASON)
            return season != EVENT_MODE_DEF.NONE && _MenuSystem.CHK_EVENT_SEASON_COUNT(season, eEVENT_SEASON_COUNT._002);
        if (kind == CHALLENGE_SELECT_KIND.NORMAL)
            return true;

        qzDebug.Error($"keluEvent_Season: no rule for buying a game of the kind {kind}");
        return false;
    }

    /// <summary>The weekly presents in date order; ended ones make room while there are more than the maximum.</summary>
    public static EVENT_MG_DATA LoadLimitedEventMGData(int iDataMax = LimitedGamesShown)
    {
        var data = new EVENT_MG_DATA();
        if (getDateTime() is not { } now)
            return data;

        foreach (var (game, (start, end)) in WeeksByDate())
        {
            if (start >= s_clsDateTime_WeeklyPresent_LastDay)
                data.AddData(game, keluFunc_Menu.ReadKelu_MGIcon(game), start, end, end <= now);
        }

        var games = data.m_clsEvenMGDataOne_List;
        games.RemoveRange(0, games.Take(games.Count - iDataMax).Count(game => game.m_bOverDay));
        return data;
    }

    public static bool IsLimitedEventMGData(EVENT_MG_DATA? clsEventMGData) => clsEventMGData?.m_clsEvenMGDataOne_List.Count > 0;

    /// <summary>The shop game whose week comes first.</summary>
    public static GAME_NO_DEF GetEvent_ParkTop() => WeeksByDate()
        .Where(week => week.Window.m_clsDateTime_Start < ShopSearchEnd)
        .Select(week => week.Game)
        .FirstOrDefault(game => keluChallenge_Tbl.GetSelectKind(game) == CHALLENGE_SELECT_KIND.SHOP);

    static IEnumerable<(GAME_NO_DEF Game, EVENT_DATETIME_DATA Window)> WeeksByDate() =>
        from week in keluEvent_SeasonTbl.GetGameParkTbl()
        let window = week.m_clsDateTimeData
        where window != null
        orderby window.m_clsDateTime_Start
        select (week.m_eGameNo, window);

    static EVENT_DATETIME_DATA? WindowOf(eEVENT_GAME_PARK week) =>
        keluEvent_SeasonTbl.GetGameParkTbl(week)?.m_clsDateTimeData;

    static DateTime? StartOf(eEVENT_GAME_PARK week) => WindowOf(week)?.m_clsDateTime_Start;

    static void initGamePark()
    {
        // Without a time server no week would ever come, and the games of the game house could never be had.
        bool hasNoCalendar = qzServerPath_Def.SERVER_TOP_TIME == "";
        for (var week = FirstWeek; week < eEVENT_GAME_PARK.MAX; week++)
        {
            bool open = keluSaveData.IS_SAVE_WEEKLY_PRESENT()
                ? IsWeeklyPresent_FirstDay(week) && IsWeeklyPresent_LastDay(week)
                : week < MAX_SEASON_OPEN_DEF;
            if (open || hasNoCalendar)
                _MenuSystem.SET_EVENT_GAMEPARK(week);
        }
    }

    static void openGamePark(eEVENT_GAME_PARK week)
    {
        // Nobody could ever come by the game of a week that is over.
        if (WindowOf(week)?.m_clsDateTime_End <= (getDateTime() ?? qzSystem.GetDateTime_Now()))
            _MenuSystem.SET_EVENT_GAMEPARK(week);

        if (keluSaveData.IS_SAVE_WEEKLY_PRESENT() && !IsWeeklyPresent_FirstDay(week))
            return;
        if (getDateTime() is not { } now || WindowOf(week) is not { } window || now < window.m_clsDateTime_Start)
            return;

        _MenuSystem.SET_EVENT_GAMEPARK(week);
        if (window.Holds(now)
            && _MenuSystem.GET_EVENT_GAMEPARK_NOW() == eEVENT_GAME_PARK.NONE
            && keluGameInfo.GetChallengScore(keluEvent_SeasonTbl.GetGameParkToMGNo(week)) == keluGameInfo.CHALLENGE_SCORE_NONE)
            _MenuSystem.SET_EVENT_GAMEPARK_NOW(week);
    }

    /// <summary>The games on offer for a limited time.</summary>
    public sealed class EVENT_MG_DATA
    {
        public List<EVENT_MG_DATA_ONE> m_clsEvenMGDataOne_List = [];

        public void AddData(
            GAME_NO_DEF eGameNo, Sprite? spriteMGIcon, DateTime clsDateTime_Start, DateTime clsDateTime_End, bool bOverDay) =>
            m_clsEvenMGDataOne_List.Add(new(eGameNo, spriteMGIcon, clsDateTime_Start, clsDateTime_End, bOverDay));
    }

    /// <summary>One such game with its icon and its week, which may be over.</summary>
    public sealed record EVENT_MG_DATA_ONE(
        GAME_NO_DEF m_eGameNo = default,
        Sprite? m_spriteMGIcon = null,
        DateTime m_clsDateTime_Start = default,
        DateTime m_clsDateTime_End = default,
        bool m_bOverDay = false) : IShared;
}
