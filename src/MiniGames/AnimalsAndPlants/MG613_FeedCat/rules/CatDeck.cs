namespace Kelu.MiniGames.MG613;

/// <summary>How much a cat eats: one or two fish, three or four, or five to seven.</summary>
enum CatKind { Easy, Normal, Hard }

/// <summary>
/// Draws the cats, so that each level has its share of big eaters. Cats that were fed raise the level, and one that leaves hungry
/// lowers it.
/// </summary>
sealed class CatDeck
{
    const int LEVEL_MAX = 5, TO_NEXT_LEVEL = 3;
    const float NEED_WAIT_MAKE_FRAME = 90, MAKE_FRAME_SPEEDUP = 8;

    /// <summary>So many cats of each kind are in a level's deck.</summary>
    static readonly int[][] Decks = [[10, 0, 0], [8, 2, 0], [6, 4, 0], [5, 4, 1], [5, 3, 2]];

    static readonly (int From, int Below)[] Wishes = [(1, 3), (3, 5), (5, 8)];

    readonly int[] _drawn = new int[3];

    /// <summary>The very first cat that is fed raises the level at once.</summary>
    int m_nClearCnt = TO_NEXT_LEVEL;

    public int Level { get; private set; }

    /// <summary>From one cat to the next.</summary>
    public float Frames => NEED_WAIT_MAKE_FRAME - MAKE_FRAME_SPEEDUP * Level;

    public (CatKind Kind, int Fish) Draw()
    {
        if (Level == 0) return (CatKind.Easy, 1);
        var deck = Decks[Level];
        int kind;
        do kind = MGMaker.GetRand(deck.Length);
        while (_drawn[kind] >= deck[kind]);
        _drawn[kind]++;
        if (!deck.Where((size, i) => _drawn[i] < size).Any()) Array.Clear(_drawn);
        return ((CatKind)kind, MGMaker.GetRand(Wishes[kind].Below, Wishes[kind].From));
    }

    /// <summary>A cat has had its fill.</summary>
    public void Serve()
    {
        if (++m_nClearCnt < TO_NEXT_LEVEL) return;
        m_nClearCnt = 0;
        Level = Math.Min(Level + 1, LEVEL_MAX - 1);
        Array.Clear(_drawn);
    }

    /// <summary>A cat has left hungry.</summary>
    public void Lose() => Level = Math.Max(Level - 1, 1);
}
