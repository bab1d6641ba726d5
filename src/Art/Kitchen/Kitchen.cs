using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// The kitchen: one long room along x with its wall at the back. From the player's left to right it holds the rice
/// hearth, the stove, the work table at the origin, the sink and the fridge with the oven on top. Counter tops are y = 0.
/// </summary>
public sealed partial class Kitchen
{
    public const float WallZ = -26;
    public const float CounterFrontZ = 30;
    public const float CounterWidth = 76;
    public const float FloorY = -78;
    public const float CeilingY = 150;

    const float LeftEndWidth = 56;
    const float LeftWallX = 250;
    const float RightWallX = -185;
    const float MiddleX = (LeftWallX + RightWallX) / 2;
    const float RoomDepth = 360;
    const float WallTile = 6.5f;
    const float FloorTile = 22;

    /// <param name="counterPicture">Made by <see cref="CounterPicture"/>.</param>
    /// <param name="wallPicture">Made by <see cref="WallPicture"/>; it also covers the floor.</param>
    public Kitchen(Texture? counterPicture = null, Texture? wallPicture = null)
    {
        var counter = Materials.Clay.Pictured(counterPicture ?? CounterPicture("Counter", Cupboard));
        var tiles = wallPicture ?? WallPicture("Wall", TileBottom);

        Root = new SceneObject("Kitchen");
        Furniture = Root.AddChild("Furniture");
        TableCounter = AddCounter("Table", 0, counter, Meshes.Of(() => CounterShape(hasSink: false)));
        StoveCounter = AddCounter("Stove", CounterWidth, counter, Meshes.Of(() => CounterShape(hasSink: false)));
        // Beyond the stove, so that no camera over it sees the counter end.
        AddCounter("Left end", 1.5f * CounterWidth + LeftEndWidth / 2, counter, Meshes.Of(() => CounterShape(hasSink: false)))
            .Scaled(LeftEndWidth / CounterWidth, 1, 1);
        SinkCounter = AddCounter("Sink", -CounterWidth, counter, Meshes.Of(() => CounterShape(hasSink: true)));
        Furniture.Part("Wall cupboards", counter, Background(WallCupboards));

        Walls = Root.AddChild("Walls");
        var wall = Materials.Glow.Pictured(tiles);
        BackWall = Walls.Part("Back", wall, () => Wall(LeftWallX - RightWallX, isBack: true)).At(MiddleX, 0, WallZ);
        LeftWall = Walls.Part("Left", wall, () => Wall(RoomDepth)).At(LeftWallX, 0, WallZ + RoomDepth / 2).Turned(0, -90, 0);
        RightWall = Walls.Part("Right", wall, () => Wall(RoomDepth)).At(RightWallX, 0, WallZ + RoomDepth / 2).Turned(0, 90, 0);
        Floor = Root.Part("Floor", wall, () => Level(FloorY, -90).Paint(Hob.Lighter(0.5f)));
        Ceiling = Root.Part("Ceiling", Materials.Glow, () => Level(CeilingY, 90).Paint(Trim));
        Decorate(Root.AddChild("Decoration"));
        Root.WithoutShadow();
        Furnish();
    }

    public static Vector3 StovePlace => new(74.04176f, 0, 0);

    public static Vector3 SinkPlace => new(-78.105f, 0, 0);

    public static Vector3 FridgePlace => new(-150, FloorY, 0);

    public static Vector3 OvenPlace => new(-140, 17, 0);

    public static Vector3 RicePotPlace => new(205, -70, 40);

    public SceneObject Root { get; }

    /// <summary>The counters with all that stands on them, and the children "fridge", "oven" and "rice pot".</summary>
    public SceneObject Furniture { get; }

    public SceneObject TableCounter { get; }

    public SceneObject StoveCounter { get; }

    public SceneObject SinkCounter { get; }

    public SceneObject Walls { get; }

    public SceneObject BackWall { get; }

    public SceneObject LeftWall { get; }

    public SceneObject RightWall { get; }

    public SceneObject Floor { get; }

    /// <summary>Seen from below only, so it never hides the room from a camera high up.</summary>
    public SceneObject Ceiling { get; }

    public static Texture WallPicture(string name, Color tiles) => Patterns.Picture(Patterns.Tile, name, tiles);

    public static Texture CounterPicture(string name, Color cupboards) => Patterns.Picture(TopAndCupboard, name, cupboards);

    /// <summary>Tiles that darken softly towards the counter's back edge.</summary>
    static Shape Wall(float width, bool isBack = false)
    {
        float[] heights = [FloorY, -4, 0, 3, 9, CeilingY];
        Color ShadeAt(Vector3 point) => (point.Y, isBack && IsBehindCounters(MiddleX + point.X)) switch
        {
            (0, true) => Color.Hex(0xDCD0E8),
            (3, true) => Color.Hex(0xF1EAF4),
            _ => Color.White,
        };

        static bool IsBehindCounters(float x) => x > -1.5f * CounterWidth && x < 1.5f * CounterWidth + LeftEndWidth;

        return Shape.Surface(24, heights.Length - 1, (u, v) => new((0.5f - u) * width, heights[(int)MathF.Round(v * 5)], 0))
            .Paint(ShadeAt)
            .Map(point => new Vector2(-point.X, point.Y - 1.6f) / WallTile);
    }

    static Shape Level(float height, float pitch) => Shape.Sheet(LeftWallX - RightWallX, RoomDepth).Turn(pitch, 0, 0)
        .Move(MiddleX, height, WallZ + RoomDepth / 2)
        .Map(point => new Vector2(-point.X, -point.Z) / FloorTile);
}
