using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;

namespace Kelu.Game;

/// <summary>
/// The theater of recipe movies, numbered category by category. Half of each category is open from the start, and a first
/// viewing announces one more for tomorrow. This file keeps their states and the movie that a visit is to show.
/// </summary>
public sealed partial class Menu_MovieTheater_task_Recipe : MovieScreen
{
    public const int CATE_NUM_MAX = 5;
    public const int THUMB_NUM_MAX = 6;

    // For each picture of each category, the slot (from 1) that shows it. States belong to slots, web pages to pictures.
    static readonly byte[] INDEX_TBL =
    [
        1, 5, 6, 2, 4, 3,
        1, 2, 3, 4, 5, 6,
        1, 2, 3, 4, 5, 6,
        1, 2, 3, 4, 5, 6,
        1, 6, 2, 3, 4, 5,
    ];

    // The movie to show, plus 1.
    static int s_OpenNo;

    /// <summary>The next visit selects the movie being held.</summary>
    public static bool s_OpenFlg { get; private set; }

    /// <summary>The category on show.</summary>
    public int Category { get; set; }

    static MovieStates Movies => new(_TYPE.RECIPE, keluSaveData.MOVIE_RECIE_MAX);
    static IEnumerable<int> NewArrivals => Movies.In(_FLG.NEW, Movies.All.Where(OpensLater));

    public static void setSavedata_Def() => Movies.Reset(movie => OpensLater(movie) ? _FLG.NONE : _FLG.NEW);
    public static void setSavedata_FullOpen() => Movies.Reset(_ => _FLG.ON);

    public static bool isNotLookMovie() => !Movies.In(_FLG.ON, Movies.All).Any();
    public static bool isNewDisp() => NewArrivals.Any();

    public static bool isCateNewDisp(int no, bool soon) =>
        MoviesOf(no).Where(OpensLater).Any(movie => Movies[movie] == _FLG.NEW || (soon && Movies[movie] == _FLG.SOON));

    /// <summary>How many movies of a category have been watched or, with <paramref name="all"/>, are open.</summary>
    public static int getCateExpNum(int no, bool all) =>
        MoviesOf(no).Count(movie => Movies[movie] == _FLG.ON || (all && Movies[movie] == _FLG.NEW));

    public static bool isNewOpen() => Movies.IsOpenDatePast;

    /// <summary>Opens the waiting movie if its day has come, and holds it for the next visit.</summary>
    public static bool checkOpenComingSoon()
    {
        if (!isNewOpen())
            return false;

        foreach (int movie in Movies.In(_FLG.SOON, Movies.All))
        {
            Movies.Set(movie, _FLG.NEW);
            setStaticOpenNo(movie);
        }

        Movies.ClearOpenDate();
        return true;
    }

    /// <summary>Has the next visit go to the movie being held, if there is one.</summary>
    public static void setNewDispPage() => s_OpenFlg |= getStaticOpenNo() >= 0;
    public static void setStaticOpenNo(int no) => s_OpenNo = no + 1;
    public static int getStaticOpenNo() => s_OpenNo - 1;

    /// <summary>The picture that a slot shows: within its category or, with <paramref name="total"/>, among all.</summary>
    public int getTblIndex(int cate, int no, bool total)
    {
        int first = cate * THUMB_NUM_MAX;
        int picture = Math.Max(INDEX_TBL.AsSpan(first, THUMB_NUM_MAX).IndexOf((byte)(no + 1)), 0);
        return total ? first + picture : picture;
    }

    /// <summary>
    /// After a first viewing: announces a movie for tomorrow, of this category if it can; -1 if it announces none.
    /// </summary>
    public int checkComingSoon() => Movies.HasOpenDate ? -1 : Movies.Announce(MoviesOf(Category).Concat(Movies.All));

    /// <summary>For a plain visit: holds the first new movie, to select it.</summary>
    public void checkOpenNewArrival()
    {
        if (!isNewDisp())
            return;

        setStaticOpenNo(NewArrivals.First());
        s_OpenFlg = true;
    }

    static IEnumerable<int> MoviesOf(int category) => Enumerable.Range(category * THUMB_NUM_MAX, THUMB_NUM_MAX);

    static bool OpensLater(int movie) => movie % THUMB_NUM_MAX >= keluSaveData.MOVIE_RECIE_DEF_OPEN;
}
