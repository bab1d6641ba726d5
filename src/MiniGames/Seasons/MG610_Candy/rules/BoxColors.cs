namespace Kelu.MiniGames.MG610;

/// <summary>The colours of a box, and of the flowers that come for it.</summary>
sealed class BoxColors
{
    public const int TopLevel = 6;

    const int FewestColors = 2, MostInBox = 5;

    /// <summary>Which of a box's colours each of its pots has: for boxes of two, three, four and five colours.</summary>
    static readonly int[][] Patterns =
        [[0, 0, 1, 0, 0, 1, 1], [0, 0, 0, 1, 2, 2, 1], [0, 1, 1, 2, 3, 2, 3], [0, 1, 2, 3, 4, 3, 4]];

    readonly MG610_COLOR[] m_eColorArray = [.. Enumerable.Range(0, (int)MG610_COLOR.MAX).Select(static i => (MG610_COLOR)i)];
    readonly int m_iUsePutColorNum;

    /// <param name="level">From 0 to <see cref="TopLevel"/>: the higher, the more colours.</param>
    public BoxColors(int level)
    {
        int used = FewestColors + level;
        for (int i = 0; i < used; i++)
        {
            int other = qzRand.qzGetRand(used);
            (m_eColorArray[i], m_eColorArray[other]) = (m_eColorArray[other], m_eColorArray[i]);
        }
        m_iUsePutColorNum = Math.Min(used, MostInBox);
        Pots = Array.ConvertAll(Patterns[m_iUsePutColorNum - FewestColors], i => m_eColorArray[i]);
    }

    public MG610_COLOR[] Pots { get; }

    /// <param name="withOther">Also one colour that the box doesn't have.</param>
    public MG610_COLOR DrawFlower(bool withOther) => m_eColorArray[qzRand.qzGetRand(m_iUsePutColorNum + (withOther ? 1 : 0))];
}
