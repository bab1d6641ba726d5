namespace Kelu.Tests;

/// <summary>Puts a small puzzle together by dragging its tiles.</summary>
static class PuzzleHand
{
    const int Side = 3, Gap = Side * Side - 1;

    /// <summary>The number of the tile at each place; the last stands for the gap.</summary>
    public static int[] Order()
    {
        var order = new int[Side * Side];
        foreach (var tile in Tiles())
        {
            var place = tile.Object.LocalPosition * (Side / PuzzlePictures.Side);
            order[(int)MathF.Round(place.X) + Side * (Side - 1 - (int)MathF.Round(place.Y))] = NumberOf(tile);
        }
        return order;
    }

    public static void Solve(Hand hand)
    {
        foreach (int tile in WayToSolve(Order())) Drag(hand, tile);
    }

    /// <summary>Takes a tile beside the gap, drags it there or a share of the way, and rests before it lets go.</summary>
    public static void Drag(Hand hand, int tile, float seconds = 0.15f, float share = 1, float rest = 0)
    {
        var (from, to) = (PlaceOf(tile), PlaceOf(Gap));
        hand.Press(from);
        hand.MoveTo(Vector2.Lerp(from, to, share), seconds);
        hand.Wait(rest);
        hand.Release();
        hand.Wait(0.15f);
        Assert.Equal(to, PlaceOf(tile));
    }

    /// <summary>The tiles to slide, on one of the shortest ways.</summary>
    public static List<int> WayToSolve(int[] order)
    {
        static string Key(int[] order) => string.Concat(order);
        var ways = new Dictionary<string, (int[] Before, int Tile)> { [Key(order)] = ([], -1) };
        var next = new Queue<int[]>([order]);
        string solved = Key([.. Enumerable.Range(0, Side * Side)]);
        while (!ways.ContainsKey(solved))
        {
            var current = next.Dequeue();
            int gap = Array.IndexOf(current, Gap);
            for (int place = 0; place < current.Length; place++)
            {
                if (Math.Abs(place % Side - gap % Side) + Math.Abs(place / Side - gap / Side) != 1) continue;
                var moved = current.ToArray();
                (moved[gap], moved[place]) = (moved[place], Gap);
                if (ways.TryAdd(Key(moved), (current, current[place]))) next.Enqueue(moved);
            }
        }
        var tiles = new List<int>();
        for (var step = ways[solved]; step.Tile >= 0; step = ways[Key(step.Before)]) tiles.Insert(0, step.Tile);
        return tiles;
    }

    static List<PuzzleTile> Tiles() => Scenes.FindAll<PuzzleTile>();

    static int NumberOf(PuzzleTile tile) => int.Parse(tile.Object.Name["Part_".Length..]) - 1;

    static Vector2 PlaceOf(int number) =>
        Hand.PlaceOf(Tiles().Find(tile => NumberOf(tile) == number)!.Object.Position, (int)eSYS_LAYER_DEF.eL_2D_COM);
}
