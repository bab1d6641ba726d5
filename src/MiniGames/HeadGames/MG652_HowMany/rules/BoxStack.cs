/*
 * Draws a random stack for a level and answers where its boxes are. Draw is the only way to make
 * one: it places the upper boxes with their supports first, then fills up the lower layer. After
 * that nothing changes, so Count and Footprint stay valid for the whole question.
 */
namespace Kelu.MiniGames.MG652;

/// <summary>Where the boxes of a question stand. Each box of the upper layer stands on one of the lower.</summary>
sealed class BoxStack
{
    public const int Layers = 2;

    readonly bool[,,] m_bBoxArray;

    BoxStack(int side) => m_bBoxArray = new bool[side, Layers, side];

    public int Side => m_bBoxArray.GetLength(0);

    public int Count { get; private set; }

    public bool this[int x, int layer, int z] => m_bBoxArray[x, layer, z];

    public static BoxStack Draw(BoxLevel level)
    {
        var stack = new BoxStack(level.Side);
        int upper = qzRand.qzGetRand(level.Upper.Min, level.Upper.Max + 1);
        // Each upper box needs one below, so the lower layer has at least as many: with Bottom (2,
        // 4) and upper = 3, bottom is 3 or 4.
        int least = Math.Max(level.Bottom.Min, upper);
        int bottom = qzRand.qzGetRand(least, Math.Max(level.Bottom.Max, least) + 1);
        for (int i = 0; i < upper; i++)
        {
            var (x, z) = stack.DrawFree(layer: 1);
            stack.Put(x, 1, z);
            stack.Put(x, 0, z);
        }
        // The supports already count towards the lower layer, so only the rest is drawn.
        for (int i = upper; i < bottom; i++)
        {
            var (x, z) = stack.DrawFree(layer: 0);
            stack.Put(x, 0, z);
        }
        return stack;
    }

    /// <summary>The smallest rectangle that holds all boxes, with both of its ends.</summary>
    public ((int X, int Z) From, (int X, int Z) To) Footprint()
    {
        // Starts inside out, so that the first box sets both corners. The lower layer is enough,
        // as upper boxes add no new cells.
        var (from, to) = ((X: Side - 1, Z: Side - 1), (X: 0, Z: 0));
        foreach (var (x, z) in Cells(layer: 0, taken: true))
        {
            from = (Math.Min(from.X, x), Math.Min(from.Z, z));
            to = (Math.Max(to.X, x), Math.Max(to.Z, z));
        }
        return (from, to);
    }

    /// <summary>
    /// Expects a free cell; a taken one would be counted twice.
    /// </summary>
    void Put(int x, int layer, int z)
    {
        m_bBoxArray[x, layer, z] = true;
        Count++;
    }

    (int X, int Z) DrawFree(int layer)
    {
        // A level must not ask for more boxes than Side * Side, or no cell would be left to pick.
        var free = Cells(layer, taken: false).ToArray();
        return free[qzRand.qzGetRand(free.Length)];
    }

    IEnumerable<(int X, int Z)> Cells(int layer, bool taken) =>
        from x in Enumerable.Range(0, Side)
        from z in Enumerable.Range(0, Side)
        where m_bBoxArray[x, layer, z] == taken
        select (x, z);
}
