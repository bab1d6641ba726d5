namespace Kelu.MiniGames.MG638;

/// <summary>The family on the pictures.</summary>
enum MG638_CARD_KIND { MOM, DAD, GIRL, BOY, MAX }

/// <param name="Width">Columns of cards.</param>
/// <param name="First">The place of the first card.</param>
/// <param name="Apart">How far the next column and the next row are.</param>
/// <param name="Scattered">So many pairs lie anywhere, the others side by side.</param>
readonly record struct CardLevel(
    int Width, int Height, float Size, Vector2 First, Vector2 Apart, (int Least, int Most) Scattered)
{
    public static readonly CardLevel[] All =
    [
        new(2, 2, 1.4f, new(-110, 95), new(205, 245), (0, 0)), new(3, 2, 1.4f, new(-190, 90), new(190, 245), (1, 3)),
        new(4, 2, 1.2f, new(-250, 80), new(165, 225), (2, 4)), new(5, 2, 1, new(-260, 85), new(130, 185), (3, 5)),
    ];

    public int Cells => Width * Height;

    public int Pairs => Cells / 2;

    public Vector3 PlaceOf(int cell) =>
        new(First.X + Apart.X * (cell % Width), First.Y - Apart.Y * (cell / Width), 0);

    /// <summary>The cells above, below, to the left and to the right.</summary>
    public IEnumerable<int> NeighboursOf(int cell)
    {
        if (cell >= Width) yield return cell - Width;
        if (cell + Width < Cells) yield return cell + Width;
        if (cell % Width > 0) yield return cell - 1;
        if (cell % Width < Width - 1) yield return cell + 1;
    }
}

/// <summary>Draws whom the player is to find. Nobody is asked for again before the others have been.</summary>
sealed class CardRequests
{
    const int Kinds = (int)MG638_CARD_KIND.MAX;

    readonly List<MG638_CARD_KIND> _open = [];
    MG638_CARD_KIND m_eQuestKindLast = MG638_CARD_KIND.MAX;

    public void Reset()
    {
        _open.Clear();
        for (var kind = MG638_CARD_KIND.MOM; kind < MG638_CARD_KIND.MAX; kind++) _open.Add(kind);
    }

    public MG638_CARD_KIND[] Draw(int pairs)
    {
        var kinds = new MG638_CARD_KIND[pairs];
        for (int i = 0; i < pairs; i++) kinds[i] = DrawNext();
        return kinds;
    }

    MG638_CARD_KIND DrawNext()
    {
        bool isNewRound = _open.Count == 0;
        if (isNewRound) Reset();
        int last = isNewRound ? _open.IndexOf(m_eQuestKindLast) : -1;
        int drawn = qzRand.qzGetRand(last < 0 ? _open.Count : Kinds - 1);
        if (last >= 0 && drawn >= last) drawn++;
        m_eQuestKindLast = _open[drawn];
        _open.RemoveAt(drawn);
        return m_eQuestKindLast;
    }
}

/// <summary>Lays the pairs out.</summary>
static class CardDeal
{
    /// <returns>What is on the card of each cell, row by row.</returns>
    public static MG638_CARD_KIND[] Lay(CardLevel level, MG638_CARD_KIND[] pairs)
    {
        var cells = new MG638_CARD_KIND[level.Cells];
        Array.Fill(cells, MG638_CARD_KIND.MAX);
        int scattered = (int)qzRand.qzGetRandF(level.Scattered.Least, level.Scattered.Most);
        for (int i = 0; i < pairs.Length; i++)
        {
            bool isTogether = i < pairs.Length - scattered;
            int first = isTogether ? Any(Free().Where(cell => FreeBeside(cell).Any())) : Any(Free());
            cells[first] = pairs[i];
            cells[isTogether ? Any(FreeBeside(first)) : Any(Free())] = pairs[i];
        }
        return cells;

        IEnumerable<int> Free() => Enumerable.Range(0, cells.Length).Where(IsFree);

        IEnumerable<int> FreeBeside(int cell) => level.NeighboursOf(cell).Where(IsFree);

        bool IsFree(int cell) => cells[cell] == MG638_CARD_KIND.MAX;
    }

    static int Any(IEnumerable<int> cells) => cells.ToArray() is var list ? list[qzRand.qzGetRand(list.Length)] : 0;
}
