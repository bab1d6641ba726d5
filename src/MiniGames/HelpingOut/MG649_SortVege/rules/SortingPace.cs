namespace Kelu.MiniGames.MG649;

/// <summary>How many vegetables come, and how fast: more of them after each success, fewer after each mistake.</summary>
sealed class SortingPace
{
    const int LV_MAX = 4;
    const float MAGN_MIN = 1, MAGN_MAX = 1.5f;

    static readonly float[] MAKE_FRAME = [192, 159, 126, 96, 60];
    static readonly int[] STUFF_MAX_NUM = [2, 2, 2, 3, 3];

    public int Level { get; private set; }

    /// <summary>From one vegetable to the next.</summary>
    public float Frames => MAKE_FRAME[Level];

    /// <summary>So many may be on the belts.</summary>
    public int Most => STUFF_MAX_NUM[Level];

    /// <summary>That of belts and vegetables; 1 at the first level.</summary>
    public float Speed => MAGN_MIN + (MAGN_MAX - MAGN_MIN) / LV_MAX * Level;

    public void Rise() => Level = Math.Min(Level + 1, LV_MAX);

    public void Fall() => Level = Math.Max(Level - 1, 0);
}

/// <summary>Draws the numbers below a count, each of them once before any comes again.</summary>
sealed class EachInTurn(int count)
{
    readonly List<int> _left = [];

    public int Draw()
    {
        if (_left.Count == 0) _left.AddRange(Enumerable.Range(0, count));
        int number = _left[qzRand.qzGetRand(_left.Count)];
        _left.Remove(number);
        return number;
    }
}
