/*
 * Keeps, for the recipe list and the Kelu list, a visited bit, a date and the state of each movie.
 * The data comes from getKeluSAVEdata_Movie and not from Record. Movie states are packed several
 * to a byte: MovieStatesWith picks and checks the list, then TwoBits or WithTwoBits works on the
 * field. The dates and states treat any type other than RECIPE as the Kelu list.
 */
using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// The movie theater's two lists. They exist in the live copy only.
public static partial class keluSaveData
{
    static KELU_SAVE_MOVIE? Movies => getKeluSAVEdata_Movie();

    public static void setSaveMovieDefData()
    {
        if (!_MenuSystem.CHK_MM_MODE_MOVIE())
            return;
        Menu_MovieTheater_task_Recipe.setSavedata_Def();
        Menu_MovieTheater_task_Kelu.setSavedata_Def();
    }

    public static void setSaveMovieFullOpen()
    {
        if (!_MenuSystem.CHK_MM_MODE_MOVIE())
            return;
        Menu_MovieTheater_task_Recipe.setSavedata_FullOpen();
        Menu_MovieTheater_task_Kelu.setSavedata_FullOpen();
    }

    // Whether a list has been visited.
    public static void SET_SAVE_MOVIE_FST_OPEN(_TYPE typ) => Movies?.m_PopFlg |= (byte)(1 << (int)typ);
    public static void CLR_SAVE_MOVIE_FST_OPEN(_TYPE typ) => Movies?.m_PopFlg &= (byte)~(1 << (int)typ);
    /// <summary>
    /// The shift binds tighter than the &amp;, so this tests the list's own bit. Without movie data
    /// the comparison with null gives false.
    /// </summary>
    public static bool IS_SAVE_MOVIE_FST_OPEN(_TYPE typ) => (Movies?.m_PopFlg & 1 << (int)typ) > 0;

    public static void SET_SAVE_MOVIE_OPEN_DATE(_TYPE typ)
    {
        if (typ == _TYPE.RECIPE)
            Movies?.m_WatchDate_Recipe = ChgDateTime(Now);
        else
            Movies?.m_WatchDate_Kelu = ChgDateTime(Now);
    }

    public static DateTime GET_SAVE_MOVIE_OPEN_DATE(_TYPE typ) => ChgDateTime(WatchDate(typ));
    public static void CLEAR_SAVE_MOVIE_OPEN_DATE(_TYPE typ) => WatchDate(typ)?.Clear();

    public static void SET_SAVE_MOVIE_OPEN_FLG(_TYPE typ, int no, _FLG flg)
    {
        // The quotient picks the byte and the remainder the field in it: with four movies to a
        // byte, movie 6 is field 2 of byte 1.
        if (MovieStatesWith(typ, no) is { } states)
            states[no / ONE_NUM] = (byte)WithTwoBits(states[no / ONE_NUM], no % ONE_NUM, (int)flg);
    }

    /// <summary>
    /// A movie number that fails the checks also reads as NONE, after an error is logged.
    /// </summary>
    public static _FLG GET_SAVE_MOVIE_OPEN_FLG(_TYPE typ, int no) =>
        MovieStatesWith(typ, no) is { } states ? (_FLG)TwoBits(states[no / ONE_NUM], no % ONE_NUM) : _FLG.NONE;

    static DATETIME_DATA? WatchDate(_TYPE list) =>
        list == _TYPE.RECIPE ? Movies?.m_WatchDate_Recipe : Movies?.m_WatchDate_Kelu;

    /// <summary>
    /// The limit counts movies while the list counts bytes, so both are checked before a caller may
    /// index it.
    /// </summary>
    static List<byte>? MovieStatesWith(_TYPE list, int movie)
    {
        if (Movies is not { } movies)
            return null;
        var (states, limit) =
            list == _TYPE.RECIPE ? (movies.m_listOpen_Recipe, MOVIE_RECIE_MAX) : (movies.m_listOpen_Kelu, MOVIE_KELU_MAX);
        if (movie < 0 || movie >= limit)
            qzDebug.Error($"no over! [{movie}] / {limit}");
        else if (!states.HasIndex(movie / ONE_NUM))
            qzDebug.Error($"buffer over! [{movie / ONE_NUM}] / {states.Count}");
        else
            return states;
        return null;
    }

    // Movies, farm modes and fishing areas keep their states in fields of two bits, counted from the lowest.
    static int TwoBits(uint word, int field) => (int)(word >> field * ONE_BIT & ONE_FIL);

    /// <summary>
    /// Clears the field before writing, and masks the value so that it can't reach its neighbours.
    /// Writing 3 to field 1 of binary 11100100 gives 11101100.
    /// </summary>
    static uint WithTwoBits(uint word, int field, int value) =>
        word & ~((uint)ONE_FIL << field * ONE_BIT) | ((uint)value & ONE_FIL) << field * ONE_BIT;
}
