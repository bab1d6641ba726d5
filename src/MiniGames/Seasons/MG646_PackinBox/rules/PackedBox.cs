namespace Kelu.MiniGames.MG646;

/// <summary>What fills the cells of the box: each thing belongs in one row, in any column.</summary>
sealed class PackedBox
{
    public const int Columns = 4, Rows = 4;

    const int Empty = -1;

    /// <summary>The row in which the thing in a cell belongs.</summary>
    readonly int[,] m_nQuest = new int[Columns, Rows];

    /// <summary>All is in its place but for the pieces.</summary>
    public PackedBox(IEnumerable<BoxPiece> pieces)
    {
        foreach (var (x, y) in Cells) m_nQuest[x, y] = y;
        foreach (var piece in pieces) Take(piece, piece.X, piece.Y);
    }

    public static IEnumerable<(int X, int Y)> Cells =>
        from y in Enumerable.Range(0, Rows) from x in Enumerable.Range(0, Columns) select (x, y);

    public bool IsSolved => Cells.All(cell => m_nQuest[cell.X, cell.Y] == cell.Y);

    public bool IsEmpty(int x, int y) => m_nQuest[x, y] == Empty;

    /// <summary>Whether there is room for the piece if its corner lies there.</summary>
    public bool Fits(BoxPiece piece, int x, int y) =>
        x >= 0 && y >= 0 && x + piece.Width <= Columns && y + piece.Height <= Rows
        && piece.Cells.All(cell => IsEmpty(x + cell.X, y + cell.Y));

    /// <summary>Whether there is still room for the piece in its own rows.</summary>
    public bool HasRoomFor(BoxPiece piece) => Enumerable.Range(0, Columns).Any(x => Fits(piece, x, piece.Y));

    public void Put(BoxPiece piece, int x, int y)
    {
        foreach (var cell in piece.Cells) m_nQuest[x + cell.X, y + cell.Y] = piece.Y + cell.Y;
    }

    public void Take(BoxPiece piece, int x, int y)
    {
        foreach (var cell in piece.Cells) m_nQuest[x + cell.X, y + cell.Y] = Empty;
    }
}
