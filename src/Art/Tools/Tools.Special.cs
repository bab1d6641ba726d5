using static Kelu.Art.Palette;

namespace Kelu.Art;

// Tools for one kind of dish.
public static partial class Tools
{
    /// <summary>A charcoal grill, 34 × 18; the coals lie at y = 3 and the bars at y = 7.</summary>
    public static readonly Tool Grill = new("grill", Brick,
        () => Shape.Box(34, 7, 2).Move(0, 3.5f, 8).Add(Shape.Box(34, 7, 2).Move(0, 3.5f, -8))
            .Add(Shape.Box(2, 7, 18).Move(16, 3.5f, 0).AndMirrored()),
        () => Shape.Box(32, 3, 16).Move(0, 1.5f, 0).Paint(Iron)
            .Add(Shape.Many(2, i => Shape.Capsule(new(-17, 7, 8 * i - 4), new(17, 7, 8 * i - 4), 0.35f)).Paint(SteelShade)));

    /// <summary>A bamboo mat for rolling, 22 × 20 with its top at y = 0.8.</summary>
    public static readonly Tool RollingMat = new("rolling mat", PaleLeaf,
        () => Shape.Many(22, i => Shape.Capsule(new(-10.6f, 0.4f, 0.92f * i - 9.7f), new(10.6f, 0.4f, 0.92f * i - 9.7f), 0.42f)),
        () => Shape.Sweep([new(7, 0.42f, -10), new(7, 0.42f, 10)], _ => 0.5f, flatness: 1, steps: 40, segments: 4).AndMirrored()
            .Paint(Enamel));

    /// <summary>A little table for a tray or a tub, with its top at y = 0 and its feet so far below.</summary>
    public static SceneObject ServingTable(float height) => new SceneObject("Serving table").Showing(
        Meshes.Of(("serving table", height), static it => Shape.Box(25, 1.4f, 17, 0.5f).Move(0, -0.8f, 0).Paint(Wood)
            .Add(Shape.Box(2, it.height - 0.4f, 15, 0.4f).Move(9, -0.5f * it.height - 1, 0).AndMirrored().Paint(Grain))),
        Materials.Clay);

    /// <summary>Lies flat, 12 × 18, with its teeth at y = 2.</summary>
    public static readonly Tool Grater = new("grater", Mint,
        () => Shape.Extrude(Outline.Rectangle(12, 18, 2), 1.8f).Move(0, 0.9f, 0).Add(Shape.Torus(2, 0.7f).Move(0, 0.9f, 10.5f)),
        () => Shape.Extrude(Outline.Rectangle(9.5f, 14.5f, 1), 0.3f).Paint(Steel)
            .Add(Shape.Many(24, i => Shape.Ball(0.4f, 0.4f, 0.6f).Move(2.1f * (i % 4) - 3.15f, 0.1f, 2.2f * (i / 4) - 5.5f))
                .Paint(SteelShade))
            .Move(0, 1.8f, 0));

    /// <summary>Stands on its nozzle, which is the origin; the paint is what is inside.</summary>
    public static readonly Tool PipingBag = new("piping bag", Enamel,
        () => Shape.Lathe(48, (1, 1.8f), (4.6f, 10.5f, 2.6f), (0.7f, 13.4f, 0.4f), (2.5f, 16, 0.15f), (0, 14)).Deform(Gathered),
        () => Shape.Lathe((0, 0), (0.5f, 0), (1.2f, 2.2f), (0, 2.2f)).Paint(SteelShade)
            .Add(Shape.Torus(0.9f, 0.35f).Move(0, 13.4f, 0)
                .Add(Shape.Lathe(48, (2.1f, 16), (0, 14.3f)).Deform(Gathered)).Paint(Sky)));

    /// <summary>The disc of a cake turntable, its top at y = 3. It turns on a <see cref="Stand"/>.</summary>
    public static readonly Tool CakeDisc = new("cake disc", Sky,
        () => Shape.Lathe(48, (0, 1.7f), (13, 1.7f, 0.3f), (14, 2.3f, 0.4f), (13.7f, 3, 0.3f), (0, 3)),
        () => Shape.Lathe(12, (0.42f, 0), (0, 0.1f)).Paint(Enamel).Move(0, 3, 12.6f).Around(24)
            .Add(Shape.Lathe(48, (14.1f, 2.3f), (14.1f, 3, 0.2f), (13.4f, 3.04f)).Paint(Brass)));

    /// <summary>The foot of a cake turntable, 1.8 high and scalloped, which shows all around the disc.</summary>
    public static readonly Tool Stand = new("stand", Rose,
        () => Shape.Lathe(120, (0, 0), (15.1f, 0, 0.35f), (14.9f, 0.8f, 0.35f), (10, 1.1f, 0.6f), (8, 1.8f), (0, 1.8f))
            .Deform(point => point.WithY(0).Length() is var reach && reach > 13
                ? (point * (1 + 0.028f * MathF.Abs(Maths.Cos(10 * Maths.Atan2(point.Z, point.X))))).WithY(point.Y)
                : point));

    /// <summary>One arm of a pair of tongs; it hangs from its hinge at the origin.</summary>
    public static readonly Tool TongArm = new("tong arm", Coral,
        () => Shape.Ball(0.7f, 2.4f, 1.6f).Move(0.9f, -15, 0),
        () => Shape.Sweep([new(0, 0, 0), new(1.2f, -2, 0), new(1.6f, -9, 0), new(1.1f, -13, 0)], 0.5f).Paint(SteelShade));

    /// <summary>The folds of a piping bag above its tie.</summary>
    static Vector3 Gathered(Vector3 point)
    {
        float fold = Maths.SmoothStep(13.6f, 16, point.Y) * Maths.Cos(7 * Maths.Atan2(point.Z, point.X));
        return new(point.X * (1 + 0.16f * fold), point.Y + 0.4f * fold, point.Z * (1 + 0.16f * fold));
    }
}
