using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The shapes of a room of so many cells, whose corner is at the origin. Floor and walls take a picture.</summary>
static class RoomShapes
{
    public const float WallHeight = 27, DoorHeight = 19;

    /// <summary>How many cells a picture of a floor or a wall spans.</summary>
    public const int CellsAPicture = 2;

    /// <summary>The cell of the left wall that is open for the door.</summary>
    public const int DoorCell = 1;

    const float Cell = Menu_Restaurant_Parts.GRID_SIZE, Half = Cell / 2, Thickness = 2.4f;

    public static readonly Material GridMaterial = new("Grid") { Glow = 1, Blended = true };

    public static Shape Floor(int x, int y) => Shape.Ground(y * Cell, x * Cell, Math.Max(x, y) / 2)
        .Move(y * Half - Half, 0, x * Half - Half)
        .Map(static point => new Vector2(point.X + Half, point.Z + Half) / (CellsAPicture * Cell));

    /// <summary>Runs along +x.</summary>
    /// <param name="door">The cell that is open for the door.</param>
    public static Shape Wall(int cells, int door = -1) => Shape.Many(cells, cell =>
    {
        float bottom = cell == door ? DoorHeight : 0;
        return Shape.Sheet(Cell, WallHeight - bottom).Move(cell * Cell, (WallHeight + bottom) / 2, -Half);
    }).Map(static point => new((point.X + Half) / (CellsAPicture * Cell), point.Y / WallHeight));

    /// <summary>What frames floor and walls: the pillar in the corner, the ends, the tops and the step in front.</summary>
    public static Shape Trim(int x, int y)
    {
        float left = y * Cell - Half, right = x * Cell - Half;
        return Shape.Box(left + Half, 2, Thickness + 0.8f, 0.8f)
            .Move(left / 2 - Half / 2, WallHeight + 0.6f, -Half - Thickness / 2)
            .Add(Shape.Box(Thickness + 0.8f, 2, right + Half, 0.8f)
                .Move(-Half - Thickness / 2, WallHeight + 0.6f, right / 2 - Half / 2))
            .Add(Post(-Half - Thickness / 2, -Half - Thickness / 2)).Add(Post(left + 0.8f, -Half - Thickness / 2))
            .Add(Post(-Half - Thickness / 2, right + 0.8f)).Paint(Trim0)
            .Add(Shape.Box(2.4f, 3, right + Half + 2.4f, 0.8f).Move(left + 0.8f, -1.46f, right / 2 - Half / 2 + 1.2f)
                .Add(Shape.Box(left + Half, 3, 2.4f, 0.8f).Move(left / 2 - Half / 2, -1.46f, right + 0.8f)).Paint(Wood))
            .Add(Backs(left, right).Paint(Cupboard));
    }

    /// <summary>A frame around each cell.</summary>
    public static Shape Grid(int x, int y) => Shape.Many(x * y, i => Frame().Move(i / x * Cell, 0, i % x * Cell)).Paint(Enamel);

    static Color Trim0 => Palette.Trim;

    static Shape Post(float x, float z) =>
        Shape.Box(Thickness + 1.4f, WallHeight + 3, Thickness + 1.4f, 0.9f).Move(x, (WallHeight + 3) / 2, z);

    /// <summary>The outer sides of the walls.</summary>
    static Shape Backs(float left, float right)
    {
        const float Near = DoorCell * Cell - Half, Far = Near + Cell;
        return Back(-Half, Near, 0).Add(Back(Near, Far, DoorHeight)).Add(Back(Far, left, 0))
            .Add(Shape.Box(1, WallHeight, right + Half, 0.2f).Move(-Half - Thickness, WallHeight / 2, right / 2 - Half / 2));

        static Shape Back(float from, float to, float bottom) => Shape.Box(to - from, WallHeight - bottom, 1, 0.2f)
            .Move((from + to) / 2, (WallHeight + bottom) / 2, -Half - Thickness);
    }

    static Shape Frame()
    {
        const float Width = 0.5f;
        return Shape.Many(4, side => Shape.Ground(Cell, Width).Move(0, 0, Half - Width / 2).Turn(0, 90 * side, 0));
    }
}
