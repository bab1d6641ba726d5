/*
 * Builds the fixed pieces of the room out of clay shapes. Each public property wraps one or more
 * of the private shape builders in a template, and reading it again makes a new template. Frame
 * and Leaf share Wall and RoomShapes.DoorHeight, which keeps the door fitting its frame. The
 * garden is placed by index: trees, stones and flowers work out their positions from their number.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>What the room always has: its door, Kelu's counter, and the garden around it.</summary>
static class RoomPieces
{
    /// <summary>
    /// The z of the wall's plane: the back edge of a cell that is 10 wide and centred on 0.
    /// </summary>
    const float Wall = -5;

    public static SceneObject Entrance => SceneObject.Template(() =>
    {
        var root = new SceneObject("Entrance");
        root.Part("Frame", Materials.Clay, Frame);
        // The step's top ends at -0.02, just below the height of 0 on which the door posts stand.
        root.Part("Doorstep", Materials.Clay, () => Shape.Box(10, 2, 6, 0.4f).Paint(Wood).Move(0, -1.02f, -7.8f)).WithoutShadow();
        // The inner panel is 0.1 thicker than the mat around the same centre, so it stands out by
        // 0.05 and is not buried.
        root.Part("Mat", Materials.Clay, () => Shape.Box(7.6f, 0.5f, 5, 0.25f).Paint(Coral)
            .Add(Shape.Box(6.2f, 0.6f, 3.6f, 0.2f).Paint(Trim)).Move(0, 0.2f, -1.2f)).WithoutShadow();
        return root;
    });

    /// <summary>Shut while the restaurant is closed.</summary>
    public static SceneObject Door => SceneObject.Template(() => new SceneObject("Door")
        .Showing(Meshes.Of(Leaf), Materials.Clay));

    public static SceneObject Counter => SceneObject.Template(() => new SceneObject("Counter")
        .Showing(Meshes.Of(Desk), Materials.Clay));

    /// <summary>A cell's mark under a piece that is being moved.</summary>
    public static SceneObject Mark => SceneObject.Template(() =>
    {
        var root = new SceneObject("Mark");
        root.Part("Panel", Translucent, () => Shape.Box(9.4f, 0.3f, 9.4f, 0.15f)).WithoutShadow();
        return root;
    });

    public static SceneObject Surroundings => SceneObject.Template(() =>
    {
        var root = new SceneObject("Surroundings");
        root.Part("Lawn", Materials.Clay, Lawn).WithoutShadow();
        root.Part("Garden", Materials.Clay, Garden).WithoutShadow();
        return root;
    });

    /// <summary>
    /// Made once and shared by all marks, so a change to it shows on each of them. The panel has no
    /// paint of its own.
    /// </summary>
    static Material Translucent { get; } = new("Mark") { Blended = true, Glow = 1, Color = Mint.WithAlpha(0.75f) };

    /// <summary>
    /// One post is built at x 5 and mirrored to -5. Coral is painted before the balls are added, so
    /// they keep their own colours.
    /// </summary>
    static Shape Frame() => Shape.Box(1.6f, RoomShapes.DoorHeight + 1, 3.6f, 0.6f)
        .Move(5, (RoomShapes.DoorHeight + 1) / 2, Wall - 1)
        .AndMirrored().Add(Shape.Box(12.6f, 2, 4, 0.8f).Move(0, RoomShapes.DoorHeight + 0.6f, Wall - 1)).Paint(Coral)
        .Add(Shape.Many(5, i => Shape.Ball(1.5f, 2, 1.6f).Paint(i % 2 == 0 ? Enamel : Coral)
            .Move(2.4f * (i - 2), RoomShapes.DoorHeight + 3.2f, Wall + 0.4f)));

    /// <summary>
    /// The leaf is 8.6 wide and the posts leave 8.4 between them, so its edges disappear into them
    /// by 0.1 on each side. Its height leaves 0.2 free above and below.
    /// </summary>
    static Shape Leaf() => Shape.Box(8.6f, RoomShapes.DoorHeight - 0.4f, 1, 0.4f).Paint(Cupboard)
        .Add(Shape.Box(6, 6.4f, 1.4f, 0.3f).Paint(Daylight).Move(0, 4, 0))
        .Add(Shape.Box(6, 6, 1.3f, 0.3f).Paint(Cupboard.Darker(0.14f)).Move(0, -4.6f, 0))
        .Add(Shape.Ball(0.8f).Paint(Brass).Move(-3.2f, -0.4f, 0.9f)).Move(0, RoomShapes.DoorHeight / 2, Wall - 0.6f);

    /// <summary>Stands around Kelu, open towards the corner.</summary>
    static Shape Desk()
    {
        var front = Shape.Box(2.4f, 5.6f, 9.4f, 0.7f).Move(4.6f, 2.8f, 0.4f)
            .Add(Shape.Box(10.6f, 5.6f, 2.4f, 0.7f).Move(0.4f, 2.8f, 4.8f));
        // The top is 1 wider than the bars beneath, which gives an overhang of 0.5, and sinks 0.05
        // into them so that no gap shows.
        var top = Shape.Box(3.4f, 0.9f, 10.6f, 0.4f).Move(4.6f, 6, 0.6f)
            .Add(Shape.Box(11.4f, 0.9f, 3.4f, 0.4f).Move(0.4f, 6, 4.9f));
        return front.Paint(Cupboard).Add(top.Paint(Wood))
            .Add(Shape.Ball(1.1f, 0.9f, 1.1f).Paint(Brass).Move(4.7f, 6.5f, -2.4f))
            .Add(Shape.Ball(0.3f).Paint(Cherry).Move(4.7f, 7.5f, -2.4f));
    }

    static Shape Lawn() => Shape.Lathe(48, [.. Enumerable.Range(0, 9).Select(static i => new Corner(480 - 60 * i, -2.7f))])
        .Paint(static point => Rgb(0xAEE3A0).Lighter(0.14f + 0.1f * MathF.Sin(point.X / 23) * MathF.Cos(point.Z / 31)));

    /// <summary>Trees and bushes behind the walls, a path to the door, and flowers all around.</summary>
    static Shape Garden() => Detail.Coarse(() => Shape.Many(34, Tree).Add(Shape.Many(12, SteppingStone))
        .Add(Shape.Many(60, Flower)))
        .Move(0, -2.6f, 0);

    /// <summary>On both sides alternately, farther away the later.</summary>
    static Shape Tree(int i)
    {
        // Two trees share each value of i / 2, one for each side. Without jitter, tree 4 has along
        // 11 * 2 - 24 = -2 and behind -22 - 9 * 2 = -40.
        float along = 11 * (i / 2) - 24 + 6 * Shape.Jitter(i, 1), behind = -22 - 9 * (i / 2 % 3) - 5 * Shape.Jitter(i, 2);
        // On the side of the stepping stones, trees near the path's x of about 10 stand farther
        // back; tree 4 moves from -40 to -70.
        if (i % 2 == 0 && along is > -8 and < 28) behind -= 30;
        Color color = (i % 5) switch { 0 => Rgb(0xFFC2D4), 1 or 3 => Rgb(0x8FD58C), _ => Rgb(0x74C69A) };
        // An index with i % 4 == 3 is odd, so pines stand on the second side only.
        var tree = i % 4 == 3 ? Scenery.Pine(Rgb(0x6FBF9A), i) : Scenery.Tree(color, i);
        return tree.Scale(1.1f + 0.4f * Shape.Jitter(i, 3))
            .Move(i % 2 == 0 ? new Vector3(along, 0, behind) : new Vector3(behind, 0, along));
    }

    static Shape SteppingStone(int i) => Shape.Ball(4.2f, 0.5f, 3.2f, squareness: 2.6f).Turn(0, 40 * i, 0).Paint(Trim)
        .Move(10 + 3 * MathF.Sin(i), 0, -12 - 8 * i);

    static Shape Flower(int i)
    {
        // The flowers form a ring around (30, 30) that begins 92 away. Maths.Cos takes degrees
        // here, while MathF.Sin above takes radians.
        float angle = 360 * Shape.Jitter(i, 4), distance = 92 + 120 * Shape.Jitter(i, 5);
        var place = new Vector3(30 + distance * Maths.Cos(angle), 0, 30 + distance * Maths.Sin(angle));
        Color color = (i % 3) switch { 0 => Enamel, 1 => Butter, _ => Rose.Lighter(0.2f) };
        return Shape.Ball(0.9f, 0.5f, 0.9f).Move(1, 0.6f, 0).Around(5).Paint(color)
            .Add(Shape.Ball(0.7f).Paint(Sunshine).Move(0, 0.8f, 0)).Move(place);
    }
}
