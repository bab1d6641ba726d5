namespace Kelu.MiniGames.MG662;

enum MACAROON_TYPE { RED, PURPLE, BROWN, WHITE, GREEN, MAX }

/// <summary>What the cells of a lane hold.</summary>
enum MACAROON_MODE { TOP, JAM, BOTTOM }

/// <summary>The colours of a lane's cells, which run around without end.</summary>
sealed class MacaronRing
{
    public const int Cells = 11, Columns = 5;

    readonly MACAROON_TYPE[] m_eMacaroonType = new MACAROON_TYPE[Cells];

    /// <param name="first">What the first customer wants. The fillings show it one column too far to the left.</param>
    public MacaronRing(MACAROON_MODE mode, MACAROON_TYPE first)
    {
        for (int cell = 0; cell < Cells; cell++) m_eMacaroonType[cell] = (MACAROON_TYPE)(cell / 2 % (int)MACAROON_TYPE.MAX);
        qzRand.Shaffle(m_eMacaroonType);
        int middle = Cells / 2;
        Bring(mode == MACAROON_MODE.JAM ? middle - 1 : middle, color => color == first);
        if (mode == MACAROON_MODE.JAM && m_eMacaroonType[middle] == first) Bring(middle, color => color != first);
    }

    /// <summary>The cell before the middle column.</summary>
    public int Middle { get; set; } = Cells / 2;

    public MACAROON_TYPE this[int cell] => m_eMacaroonType[cell];

    /// <summary>The cell before a customer.</summary>
    public int CellAt(int column) => (column + Middle - Columns / 2 + 2 * Cells) % Cells;

    public MACAROON_TYPE ColorAt(int column) => m_eMacaroonType[CellAt(column)];

    /// <summary>The shortest way that brings a colour to a column, in cells to the right.</summary>
    public int WayFor(int column, MACAROON_TYPE color)
    {
        int way = 0;
        while (ColorAt(column - way) != color) way = way > 0 ? -way : 1 - way;
        return way;
    }

    /// <summary>Fills a cell with another colour, one of the rarest; but one that has run out comes back first.</summary>
    public MACAROON_TYPE Refill(int cell)
    {
        var taken = m_eMacaroonType[cell];
        var counts = new int[(int)MACAROON_TYPE.MAX];
        foreach (var color in m_eMacaroonType) counts[(int)color]++;
        counts[(int)taken]--;
        int gone = Array.IndexOf(counts, 0);
        if (gone >= 0) return m_eMacaroonType[cell] = (MACAROON_TYPE)gone;

        var others = Enumerable.Range(0, counts.Length).Where(color => color != (int)taken).ToList();
        int fewest = others.Min(color => counts[color]);
        others.RemoveAll(color => counts[color] > fewest);
        return m_eMacaroonType[cell] = (MACAROON_TYPE)others[qzRand.qzGetRand(others.Count)];
    }

    void Bring(int cell, Predicate<MACAROON_TYPE> wanted)
    {
        int from = Array.FindIndex(m_eMacaroonType, wanted);
        (m_eMacaroonType[cell], m_eMacaroonType[from]) = (m_eMacaroonType[from], m_eMacaroonType[cell]);
    }
}
