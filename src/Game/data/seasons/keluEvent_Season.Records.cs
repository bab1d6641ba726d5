namespace Kelu.Game;

public static partial class keluEvent_Season
{
    /// <summary>Which seasons and game-park weeks are open or running. The menu system holds one for the whole run.</summary>
    public sealed class EVENT_INFO
    {
        public bool m_bOpen_Halloween;
        public bool m_bOpen_Christmas;
        public bool m_bOpen_NewYear;
        public bool m_bOpen_Valentine;
        public bool m_bOpen_Spring;
        public bool m_bOpen_MothersDay;
        public bool m_bOpen_FathersDay;
        public bool m_bOpen_SummerFestival;
        public eEVENT_SEASON_COUNT[] m_eEventSeasonCount_Array = new eEVENT_SEASON_COUNT[(int)EVENT_MODE_DEF.MAX];
        public bool m_bOpenNow_Halloween;
        public bool m_bOpenNow_Christmas;
        public bool m_bOpenNow_NewYear;
        public bool m_bOpenNow_Valentine;
        public bool m_bOpenNow_Spring;
        public bool m_bOpenNow_MothersDay;
        public bool m_bOpenNow_FathersDay;
        public bool m_bOpenNow_SummerFestival;
        public bool[] m_bOpen_GamePark_Array = new bool[(int)eEVENT_GAME_PARK.MAX];
        public eEVENT_GAME_PARK m_eOpenNow_GamePark;
    }

    /// <summary>A window of dates: the start belongs to it, the end does not.</summary>
    public sealed record EVENT_DATETIME_DATA(DateTime m_clsDateTime_Start = default, DateTime m_clsDateTime_End = default)
        : IShared
    {
        public bool Holds(DateTime date) => m_clsDateTime_Start <= date && date < m_clsDateTime_End;
    }

    /// <summary>A game-park week and the game that it offers.</summary>
    public sealed record EVENT_DATA_GAMEPARK(GAME_NO_DEF m_eGameNo = default, EVENT_DATETIME_DATA? m_clsDateTimeData = null)
        : IShared;

    /// <summary>The day from which a special movie can be watched.</summary>
    public sealed record EVENT_KELU_MOVIE_DATE(DateTime m_clsDateTime_Start = default) : IShared;
}
