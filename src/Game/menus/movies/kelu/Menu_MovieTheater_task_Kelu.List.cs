using static Kelu.Game.Board_Common;
using static Kelu.Game.keluEvent_Season;
using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;

namespace Kelu.Game;

/// <summary>
/// The theater of Kelu's own movies. Two are open from the start, a first viewing announces the next for tomorrow, and
/// the last five open on fixed dates. This file keeps their states and the movie that a visit is to show.
/// </summary>
public sealed partial class Menu_MovieTheater_task_Kelu : MovieScreen
{
    public const int MOVIE_NUM_LIM = keluSaveData.MOVIE_KELU_MAX;

    /// <summary>How many movies may wait for their opening at once.</summary>
    public const int COMING_NUM = 1;

    const int FirstSpecialMovie = keluSaveData.MOVIE_KELU_DEF_OPEN + keluSaveData.MOVIE_KELU_PLS_OPEN;

    // The normal and the special movie to show, each plus 1.
    static int s_OpenNo;
    static int s_OpenNoSp;

    /// <summary>What a visit does with the movie to show: open its pop-up, or only scroll to it.</summary>
    public enum OPEN_FLG { _NONE, _OPEN, _SCROLL }

    public static OPEN_FLG s_OpenFlg { get; private set; }

    /// <summary>The movie that the last first viewing announced.</summary>
    public int m_soonNo { get; private set; }

    static MovieStates Movies => new(_TYPE.KELU, MOVIE_NUM_LIM);

    static IEnumerable<int> DailyMovies =>
        Enumerable.Range(keluSaveData.MOVIE_KELU_DEF_OPEN, keluSaveData.MOVIE_KELU_PLS_OPEN);

    static IEnumerable<int> NewArrivals => Movies.In(_FLG.NEW, Movies.All.Skip(keluSaveData.MOVIE_KELU_DEF_OPEN));

    public static void setSavedata_Def() =>
        Movies.Reset(movie => movie < keluSaveData.MOVIE_KELU_DEF_OPEN ? _FLG.NEW : _FLG.NONE);

    public static void setSavedata_FullOpen() =>
        Movies.Reset(movie => movie < keluSaveData.MOVIE_KELU_DEF_OPEN ? Movies[movie] : _FLG.ON);

    public static bool isNotLookMovie() => !Movies.In(_FLG.ON, Movies.All).Any();
    public static bool isNewDisp() => NewArrivals.Any();
    public static bool isPlusOpen_Full() => DailyMovies.All(movie => Movies[movie] is _FLG.NEW or _FLG.ON);
    public static int checkComingSoonCount() => Movies.In(_FLG.SOON, DailyMovies).Count();

    /// <summary>Whether a movie may open now. A date without a waiting movie opens the next locked one at once.</summary>
    public static bool isNewOpen() => Movies.IsOpenDatePast || (Movies.HasOpenDate && checkComingSoonCount() == 0);

    /// <summary>Opens the waiting movie if its day has come, and holds it for the next visit.</summary>
    public static bool checkOpenComingSoon()
    {
        if (!isNewOpen())
            return false;

        var waiting = Movies.In(_FLG.SOON, DailyMovies).ToList();
        if (waiting.Count > 0 && getStaticOpenNo(false) < 0)
            setStaticOpenNo(waiting[0]);
        foreach (int movie in waiting.Concat(Movies.In(_FLG.NONE, DailyMovies).Take(COMING_NUM - waiting.Count)))
            Movies.Set(movie, _FLG.NEW);
        Movies.ClearOpenDate();
        return true;
    }

    /// <summary>Opens the special movies whose date has come and holds the last, or only tells whether there are any.</summary>
    public static bool checkOpenSpecialMovie(bool only_chk)
    {
        var now = qzSystem.GetDateTime_Now();
        var due = Movies.In(_FLG.NONE, Movies.All.Skip(FirstSpecialMovie))
            .Where(movie => keluEvent_SeasonTbl.GetKeluMovieTbl()[(int)SpecialOf(movie)].m_clsDateTime_Start <= now)
            .ToList();
        if (only_chk)
            return due.Count > 0;

        foreach (int movie in due)
        {
            Movies.Set(movie, _FLG.NEW);
            setStaticOpenNoSp(movie);
        }

        return due.Count > 0;
    }

    /// <summary>The board colour of a movie; -1 asks for the special movie being held.</summary>
    public static BOARD_COL_DEF getMovieSpEventColDef(int thmbno) => SpecialOf(thmbno == -1 ? getStaticOpenNoSp() : thmbno) switch
    {
        eEVENT_KELU_MOVIE._CHRISTMAS_01 or eEVENT_KELU_MOVIE._CHRISTMAS_02 => BOARD_COL_DEF.KOKUCHI_CHRISTMAS,
        eEVENT_KELU_MOVIE._NEWYEAR_01 or eEVENT_KELU_MOVIE._NEWYEAR_02 => BOARD_COL_DEF.KOKUCHI_NEWYEAR,
        eEVENT_KELU_MOVIE._VALENTINE => BOARD_COL_DEF.KOKUCHI_VALENTINE,
        _ => BOARD_COL_DEF.DEFAULT,
    };

    /// <summary>Has the next visit go to the movie being held, if there is one.</summary>
    public static void setNewDispPage(bool notOpen)
    {
        if (getStaticOpenNo(true) >= 0)
            s_OpenFlg = notOpen ? OPEN_FLG._SCROLL : OPEN_FLG._OPEN;
    }

    /// <summary>Holds a normal movie; -1 lets go of the special one too.</summary>
    public static void setStaticOpenNo(int no)
    {
        s_OpenNo = no + 1;
        if (no == -1)
            setStaticOpenNoSp(no);
    }

    public static void setStaticOpenNoSp(int no) => s_OpenNoSp = no + 1;
    public static int getStaticOpenNo(bool useSp) => useSp && getStaticOpenNoSp() >= 0 ? getStaticOpenNoSp() : s_OpenNo - 1;
    public static int getStaticOpenNoSp() => s_OpenNoSp - 1;

    /// <summary>After a first viewing: announces the next movie for tomorrow, unless one is waiting or none is left.</summary>
    public bool checkComingSoon()
    {
        if (checkComingSoonCount() >= COMING_NUM || Movies.Announce(DailyMovies) is not (var movie and >= 0))
            return false;

        m_soonNo = movie;
        return true;
    }

    /// <summary>For a plain visit: holds the first new normal movie and the last new special one, to scroll to.</summary>
    public void checkOpenNewArrival()
    {
        foreach (int movie in NewArrivals)
        {
            if (movie >= FirstSpecialMovie)
                setStaticOpenNoSp(movie);
            else if (s_OpenFlg == OPEN_FLG._NONE)
                setStaticOpenNo(movie);
            s_OpenFlg = OPEN_FLG._SCROLL;
        }
    }

    static eEVENT_KELU_MOVIE SpecialOf(int movie) =>
        eEVENT_KELU_MOVIE._CHRISTMAS_01 + (movie - FirstSpecialMovie);
}
