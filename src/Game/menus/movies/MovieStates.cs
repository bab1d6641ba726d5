using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;

namespace Kelu.Game;

/// <summary>The saved states of one theater's movies, and the day on which one of them began to wait for its opening.</summary>
internal readonly struct MovieStates(_TYPE type, int count)
{
    public IEnumerable<int> All => Enumerable.Range(0, count);

    public bool HasOpenDate => !qzSystem.IsDateTimeInit(keluSaveData.GET_SAVE_MOVIE_OPEN_DATE(type));

    /// <summary>A movie was announced on an earlier day.</summary>
    public bool IsOpenDatePast =>
        HasOpenDate && qzSystem.DistanceTo(keluSaveData.GET_SAVE_MOVIE_OPEN_DATE(type)) >= TimeSpan.FromDays(1);

    public _FLG this[int movie] => keluSaveData.GET_SAVE_MOVIE_OPEN_FLG(type, movie);

    public void Set(int movie, _FLG state) => keluSaveData.SET_SAVE_MOVIE_OPEN_FLG(type, movie, state);

    /// <summary>Those of the movies that are in a state.</summary>
    public IEnumerable<int> In(_FLG state, IEnumerable<int> movies)
    {
        var list = this;
        return movies.Where(movie => list[movie] == state);
    }

    /// <summary>Gives every movie a state, with none waiting.</summary>
    public void Reset(Func<int, _FLG> stateOf)
    {
        foreach (int movie in All)
            Set(movie, stateOf(movie));
        ClearOpenDate();
    }

    /// <summary>Lets the first locked one of the movies wait for tomorrow; -1 if none is locked.</summary>
    public int Announce(IEnumerable<int> movies)
    {
        int movie = In(_FLG.NONE, movies).FirstOrDefault(-1);
        if (movie < 0)
            return movie;

        Set(movie, _FLG.SOON);
        if (!HasOpenDate)
            keluSaveData.SET_SAVE_MOVIE_OPEN_DATE(type);
        return movie;
    }

    public void ClearOpenDate() => keluSaveData.CLEAR_SAVE_MOVIE_OPEN_DATE(type);
}
