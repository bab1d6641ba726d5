namespace Kelu.MiniGames.MG646;

/// <summary>How boxes of a level are cut.</summary>
/// <param name="Cells">The most cells of a piece.</param>
/// <param name="BoxesNeeded">So many more good boxes than bad ones lead on.</param>
/// <param name="SlowFrames">What packing may take beyond the excellent time before it counts as a failure.</param>
sealed record PackingLevel(int Pieces, int Cells, int BoxesNeeded, float SlowFrames)
{
    /// <summary>The most columns and rows of a piece.</summary>
    public const int PARTS_X = 3, PARTS_Y = 3;

    public static readonly PackingLevel[] All =
        [new(1, 6, 1, 450), new(2, 6, 1, 270), new(3, 4, 1, 240), new(4, 4, 2, 240), new(5, 4, 2, 240), new(6, 4, 2, 180)];
}

/// <summary>Which level comes next.</summary>
sealed class PackingCourse
{
    int m_nClearNum;

    public int Number { get; private set; }

    public PackingLevel Level => PackingLevel.All[Number];

    public void Finish(bool isGood)
    {
        m_nClearNum += isGood ? 1 : -1;
        int needed = Level.BoxesNeeded;
        if (m_nClearNum >= needed)
        {
            m_nClearNum -= needed;
            Number = Math.Min(Number + 1, PackingLevel.All.Length - 1);
        }
        else if (m_nClearNum < 0)
        {
            m_nClearNum = Number == 0 ? 0 : m_nClearNum + needed;
            Number = Math.Max(Number - 1, 0);
        }
    }
}
