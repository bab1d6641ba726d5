namespace Kelu.MiniGames.MG646;

/// <summary>Cells of a box that hang together.</summary>
/// <param name="Cells">From the upper left corner of all; the rows count from the top.</param>
/// <param name="X">The column of that corner in the box that it was cut from.</param>
/// <param name="Y">Its row.</param>
sealed record BoxPiece(IReadOnlyList<(int X, int Y)> Cells, int X, int Y)
{
    public int Width => 1 + Cells.Max(static cell => cell.X);

    public int Height => 1 + Cells.Max(static cell => cell.Y);
}

/// <summary>Cuts pieces out of a full box, which can therefore always be filled again. They grow cell by cell.</summary>
sealed class BoxCutter(PackingLevel level)
{
    readonly List<(int X, int Y)> _free =
        [.. from y in Enumerable.Range(0, PackedBox.Rows) from x in Enumerable.Range(0, PackedBox.Columns) select (x, y)];

    /// <summary>One piece fewer than the level asks for, where the others have left no cell.</summary>
    public List<BoxPiece> Cut()
    {
        var pieces = new List<BoxPiece>();
        while (pieces.Count < level.Pieces && _free.Count > 0) pieces.Add(Grow(SizeOfNext(level.Pieces - pieces.Count)));
        return pieces;
    }

    static T Draw<T>(List<T> choices) => choices[qzRand.qzGetRand(choices.Count)];

    /// <summary>Leaves something for the pieces that are still to come.</summary>
    int SizeOfNext(int missing)
    {
        if (_free.Count > level.Cells || missing == 1) return level.Cells;
        int share = _free.Count / missing;
        return (share + 1) % missing == 0 ? share : share + 1;
    }

    BoxPiece Grow(int size)
    {
        var cells = new List<(int X, int Y)>();
        Take(Draw(_free));
        while (cells.Count < size)
        {
            var growing = cells.FindAll(cell => WaysFrom(cell).Count > 0);
            if (growing.Count == 0) break;
            Take(Draw(WaysFrom(Draw(growing))));
        }
        var (left, top) = (cells.Min(static cell => cell.X), cells.Min(static cell => cell.Y));
        return new(cells.ConvertAll(cell => (cell.X - left, cell.Y - top)), left, top);

        void Take((int, int) cell)
        {
            _free.Remove(cell);
            cells.Add(cell);
        }

        List<(int X, int Y)> WaysFrom((int X, int Y) cell) => _free.FindAll(next =>
            Math.Abs(next.X - cell.X) + Math.Abs(next.Y - cell.Y) == 1
            && Extent(cells.ConvertAll(static own => own.X), next.X) <= PackingLevel.PARTS_X
            && Extent(cells.ConvertAll(static own => own.Y), next.Y) <= PackingLevel.PARTS_Y);

        static int Extent(List<int> own, int next) => 1 + Math.Max(own.Max(), next) - Math.Min(own.Min(), next);
    }
}
