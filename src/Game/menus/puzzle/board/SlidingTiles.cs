namespace Kelu.Game;

/// <summary>
/// The order of the tiles of a square picture, of which the last is left out. Tiles and their places are counted from the top
/// left, row by row.
/// </summary>
public sealed class SlidingTiles(int side)
{
    const int Moves = 100;

    /// <summary>The places beside the gap, as steps in columns and rows.</summary>
    static readonly (int Columns, int Rows)[] Ways = [(0, -1), (-1, 0), (0, 1), (1, 0)];

    readonly int[] _tileAt = [.. Enumerable.Range(0, side * side)];

    public int Count => _tileAt.Length;

    /// <summary>The tile that is left out, and so stands for the gap.</summary>
    public int Gap => Count - 1;

    public bool IsSolved => _tileAt.Index().All(static place => place.Index == place.Item);

    public int PlaceOf(int tile) => Array.IndexOf(_tileAt, tile);

    /// <summary>The tile above (0), left of (1), below (2) or right of the gap (3); −1 beyond the edge.</summary>
    public int Beside(int way)
    {
        int gap = PlaceOf(Gap);
        int column = gap % side + Ways[way].Columns, row = gap / side + Ways[way].Rows;
        return column < 0 || column >= side || row < 0 || row >= side ? -1 : _tileAt[row * side + column];
    }

    /// <summary>On which side of the gap a tile lies; −1 if it isn't beside it.</summary>
    public int SideOf(int tile) => Enumerable.Range(0, Ways.Length).FirstOrDefault(way => Beside(way) == tile, -1);

    /// <summary>Lets a tile and the gap change places.</summary>
    public void Slide(int tile)
    {
        int from = PlaceOf(tile), gap = PlaceOf(Gap);
        (_tileAt[from], _tileAt[gap]) = (Gap, tile);
    }

    /// <summary>Slides tiles at random, so that the picture can always be put together again.</summary>
    public void Shuffle()
    {
        do
        {
            for (int move = 0; move < Moves; move++)
            {
                int way = qzRand.qzGetRand(Ways.Length);
                while (Beside(way) < 0) way = (way + 1) % Ways.Length;
                Slide(Beside(way));
            }
        }
        while (IsSolved);
    }
}
