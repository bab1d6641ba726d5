using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>What the room always has: its door, Kelu's counter, and the garden around it.</summary>
static class RoomPieces
{
    const float Wall = -5;

    public static SceneObject Entrance => SceneObject.Template(() =>
    {
        var root = new SceneObject("Entrance");
        root.Part("Frame", Materials.Clay, Frame);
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

    static Material Translucent { get; } = new("Mark") { Blended = true, Glow = 1, Color = Mint.WithAlpha(0.75f) };

    static Shape Frame() => Shape.Box(1.6f, RoomShapes.DoorHeight + 1, 3.6f, 0.6f)
        .Move(5, (RoomShapes.DoorHeight + 1) / 2, Wall - 1)
        .AndMirrored().Add(Shape.Box(12.6f, 2, 4, 0.8f).Move(0, RoomShapes.DoorHeight + 0.6f, Wall - 1)).Paint(Coral)
        .Add(Shape.Many(5, i => Shape.Ball(1.5f, 2, 1.6f).Paint(i % 2 == 0 ? Enamel : Coral)
            .Move(2.4f * (i - 2), RoomShapes.DoorHeight + 3.2f, Wall + 0.4f)));

    static Shape Leaf() => Shape.Box(8.6f, RoomShapes.DoorHeight - 0.4f, 1, 0.4f).Paint(Cupboard)
        .Add(Shape.Box(6, 6.4f, 1.4f, 0.3f).Paint(Daylight).Move(0, 4, 0))
        .Add(Shape.Box(6, 6, 1.3f, 0.3f).Paint(Cupboard.Darker(0.14f)).Move(0, -4.6f, 0))
        .Add(Shape.Ball(0.8f).Paint(Brass).Move(-3.2f, -0.4f, 0.9f)).Move(0, RoomShapes.DoorHeight / 2, Wall - 0.6f);

    /// <summary>Stands around Kelu, open towards the corner.</summary>
    static Shape Desk()
    {
        var front = Shape.Box(2.4f, 5.6f, 9.4f, 0.7f).Move(4.6f, 2.8f, 0.4f)
            .Add(Shape.Box(10.6f, 5.6f, 2.4f, 0.7f).Move(0.4f, 2.8f, 4.8f));
        var top = Shape.Box(3.4f, 0.9f, 10.6f, 0.4f).Move(4.6f, 6, 0.6f)
            .Add(Shape.Box(11.4f, 0.9f, 3.4f, 0.4f).Move(0.4f, 6, 4.9f));
        return front.Paint(Cupboard).Add(top.Paint(Wood))
            .Add(Shape.Ball(1.1f, 0.9f, 1.1f).Paint(Brass).Move(4.7f, 6.5f, -2.4f))
            .Add(Shape.Ball(0.3f).Paint(Cherry).Move(4.7f, 7.5f, -2.4f));
    }

    static Shape Lawn() => Shape.Lathe(48, [.. Enumerable.Range(0, 8).Select(static i => new Corner(400 - 400 * i / 7f, -2.6f))])
        .Paint(static point => Meadow.Lighter(0.18f + 0.1f * MathF.Sin(point.X / 23) * MathF.Cos(point.Z / 31)));

    /// <summary>Bushes and trees behind the walls, and a path to the door.</summary>
    static Shape Garden()
    {
        var path = Shape.Many(9, i => Shape.Ball(4.6f, 0.7f, 3.6f, squareness: 2.6f).Turn(0, 30 * i, 0)
            .Move(10 + 4 * MathF.Sin(i), -2.3f, -13 - 8 * i)).Paint(Trim);
        var bushes = Shape.Many(26, i =>
        {
            bool isLeft = i % 2 == 0;
            float along = 9 * (i / 2) - 8, size = 6 + 3 * Shape.Jitter(i, 1);
            if (isLeft && along is > -4 and < 22) along += 28;
            var place = isLeft ? new Vector3(along + 14, 0, -17 - 5 * Shape.Jitter(i, 2))
                : new Vector3(-17 - 5 * Shape.Jitter(i, 2), 0, along);
            return Bush(size, i).Move(place);
        });
        return path.Add(bushes);
    }

    static Shape Bush(float size, int seed) => Detail.Coarse(() => Shape.Ball(size, 0.9f * size, size)
            .Add(Shape.Ball(0.7f * size).Move(0.7f * size, 0.5f * size, 0))
            .Add(Shape.Ball(0.6f * size).Move(-0.7f * size, 0.3f * size, 0.2f * size)))
        .Paint(seed % 3 == 0 ? PaleLeaf.Darker(0.12f) : seed % 3 == 1 ? Rgb(0x8FD08A) : Rgb(0x79C48F));
}
