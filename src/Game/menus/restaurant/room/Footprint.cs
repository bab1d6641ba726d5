using static Kelu.Game.Menu_Restaurant_Parts;

namespace Kelu.Game;

/// <summary>Which cells of the room a piece takes.</summary>
static class Footprint
{
    /// <summary>In front of the door, and along the counter.</summary>
    public static readonly (int X, int Y)[] Fixed = [(0, 1), .. Enumerable.Range(0, 6).Select(static x => (x, 0))];

    /// <summary>Before it is turned, a piece reaches from its own cell along -x and +z.</summary>
    public static (int Width, int Depth) SizeOf(SceneObject part)
    {
        var size = part.Get<BoxCollider>()!.Size / GRID_SIZE;
        return ((int)MathF.Round(GRID_SIZE * size.X) / (int)GRID_SIZE + 1,
            (int)MathF.Round(GRID_SIZE * size.Z) / (int)GRID_SIZE + 1);
    }

    public static IEnumerable<(int X, int Y)> Of(ObjDat part) =>
        Of(part.Object, (part.bfDat.x, part.bfDat.y), part.bfDat.rot);

    public static IEnumerable<(int X, int Y)> Of(SceneObject part, (int X, int Y) cell, int rotation)
    {
        var (width, depth) = SizeOf(part);
        for (int i = 0; i < width * depth; i++)
        {
            var (x, y) = Turned(i / width, -(i % width), rotation);
            yield return (cell.X + x, cell.Y + y);
        }
    }

    /// <summary>The offset of a cell after so many quarter turns.</summary>
    public static (int X, int Y) Turned(int x, int y, int turns) =>
        (turns & 3) switch { 0 => (x, y), 1 => (-y, x), 2 => (-x, -y), _ => (y, -x) };
}
