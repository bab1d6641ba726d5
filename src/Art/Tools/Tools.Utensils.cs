using static Kelu.Art.Palette;

namespace Kelu.Art;

// What a hand holds. The working end is at the origin and the handle points at the player (+z).
public static partial class Tools
{
    /// <summary>Upright, ready to cut: the edge runs along z at y = −3, from the tip at z = −8 to the heel at z = 6.</summary>
    public static readonly Tool Knife = KnifeOf("knife", KnifeGrip,
        [(6, -3, 0.3f), (-5.5f, -3, 6), (-8.6f, 0.2f, 0.3f), (-4, 1.2f, 4), (6, 1.2f, 0.3f)]);

    public static readonly Tool Cleaver = KnifeOf("cleaver", Cocoa,
        [(6, -3, 0.4f), (-6.5f, -3, 0.9f), (-6.5f, 2.6f, 0.9f), (6, 2.2f, 0.4f)]);

    /// <summary>Long and straight, so that its edge comes down all at once.</summary>
    public static readonly Tool StripKnife = KnifeOf("strip knife", KnifeGrip,
        [(6, -3, 0.3f), (-10.4f, -3, 0.6f), (-10.4f, 0.2f, 1.6f), (-7, 1.2f, 2), (6, 1.2f, 0.3f)]);

    public static readonly Tool ParingKnife = KnifeOf("paring knife", Coral,
        [(6, -1.2f, 0.3f), (-1, -1.2f, 4), (-3.6f, 0.9f, 0.2f), (6, 1, 0.3f)]);

    /// <summary>Long and narrow, for slices as thin as paper.</summary>
    public static readonly Tool HamKnife = KnifeOf("ham knife", Cocoa,
        [(6, -0.9f, 0.3f), (-10.4f, -0.9f, 1.2f), (-11.6f, 0.8f, 0.6f), (6, 0.8f, 0.3f)]);

    /// <summary>As long as a big fish is wide.</summary>
    public static readonly Tool FishKnife = KnifeOf("fish knife", KnifeGrip,
        [(6, -3, 0.3f), (-9, -3, 5), (-12.4f, -0.5f, 0.3f), (-7, 0.5f, 5), (6, 0.5f, 0.3f)]);

    public static readonly Tool Turner = Utensil("turner", Sunshine, 3.2f, () =>
        Shape.Extrude([(-3.4f, -3.6f, 0.8f), (3.4f, -3.6f, 0.8f), (2.8f, 3, 1.6f), (-2.8f, 3, 1.6f)], 0.36f).Paint(Steel)
            .Add(Shape.Many(3, i => Shape.Extrude(Outline.Rectangle(0.6f, 3.8f, 0.3f), 0.42f, 0.05f)
                .Move(1.5f * (i - 1), 0, -0.4f)).Paint(Lilac)));

    public static readonly Tool Spatula = Utensil("spatula", KnifeGrip, 0.6f, () =>
        Shape.Extrude([(-2.3f, -3.6f, 1.8f), (2.3f, -3.6f, 0.5f), (2, 3, 1), (-2, 3, 1)], 0.7f).Paint(Rose));

    public static readonly Tool Ladle = Utensil("ladle", KnifeGrip, 6, () =>
        Shape.Lathe((0, -2.4f, 0, Steel), (3, -2.3f, 2.4f), (3.3f, 0.3f, 0.15f), (2.95f, 0.3f, 0.15f), (2.7f, -2, 2.2f),
            (0, -2.1f)));

    public static readonly Tool Spoon = Utensil("spoon", Sky, 1.4f, () =>
        Shape.Lathe((0, -0.7f, 0, Steel), (1.6f, -0.6f, 1.2f), (2.1f, 0.2f, 0.1f), (1.85f, 0.25f, 0.1f), (1.4f, -0.4f, 1.1f),
            (0, -0.45f))
            .Scale(1, 1, 1.45f));

    public const float BetweenTines = 1.2f;

    /// <summary>The middle one of the fork's three tips.</summary>
    public static readonly Vector3 ForkTips = new(0, 0.2f, -2.6f);

    public static readonly Tool Fork = Utensil("fork", Mint, 1.4f, () => Shape.Box(3.1f, 0.5f, 1.8f).Move(0, 0, 2.2f)
        .Add(Shape.Many(3, i => Shape.Capsule(new(0, 0, 1.6f), ForkTips, 0.34f, 0.2f).Move(BetweenTines * (i - 1), 0, 0)))
        .Paint(Steel));

    public static readonly Tool Whisk = Utensil("whisk", KnifeGrip, 0, () => Shape.Sweep(
            [new(0.3f, 5, 0), new(2.3f, -1, 0), new(1.7f, -3.6f, 0), new(0, -4.3f, 0), new(-1.7f, -3.6f, 0), new(-2.3f, -1, 0),
                new(-0.3f, 5, 0)],
            0.15f)
        .Around(3).Turn(90, 0, 0).Paint(SteelShade));

    public static readonly Tool Brush = Utensil("brush", KnifeGrip, 0, () => Shape.Box(3.6f, 1.2f, 1.8f).Paint(SteelShade)
        .Move(0, 0, 2.4f)
        .Add(Shape.Many(5, i => Shape.Capsule(new(0.62f * (i - 2), 0, 1.6f), new(0.8f * (i - 2), 0, -1.8f), 0.48f))
            .Paint(Flour)));

    public static readonly Tool Peeler = Utensil("peeler", KnifeGrip, 0, () =>
        Shape.Sweep([new(0, 0, 3.4f), new(2.2f, 0, 2.2f), new(2.6f, 0, -0.2f)], 0.42f).AndMirrored().Paint(SteelShade)
            .Add(Shape.Box(5, 0.3f, 1).Paint(Steel)));

    /// <summary>Takes the scales off a fish with its rows of teeth.</summary>
    public static readonly Tool FishScaler = Utensil("fish scaler", Mint, 1.6f, () => Shape
        .Box(4.4f, 0.9f, 5.4f, 0.4f).Paint(Steel)
        .Add(Shape.Many(4, i => Shape.Box(3.6f, 0.5f, 0.5f, 0.15f).Move(0, 0.55f, 1.15f * (i - 1.5f))).Paint(Lilac))
        .Add(Shape.Many(12, i => Shape.Ball(0.36f, 0.45f, 0.36f, segments: 8)
            .Move(1.3f * (i % 3 - 1), -0.5f, 1.25f * (i / 3 - 1.5f))).Paint(SteelShade)).Move(0, 0.6f, 0));

    public static readonly Tool Mallet = Utensil("mallet", KnifeGrip, 0, () => Shape.Box(4.4f, 6, 4.4f).Paint(Steel)
        .Add(Shape.Many(9, i => Shape.Ball(0.5f).Move(1.2f * (i % 3 - 1), -3, 1.2f * (i / 3 - 1))).Paint(SteelShade)));

    /// <summary>Its plate presses at y = 0, and two rods bend towards the handle.</summary>
    public static readonly Tool Masher = new("masher", KnifeGrip,
        () => Shape.Capsule(new(0, 5.6f, 8), new(0, 7, 15), 0.85f, 1.1f),
        () => Shape.Cylinder(3, 0.6f, 0.25f).Paint(Steel)
            .Add(Shape.Many(13, i => Shape.Cylinder(0.36f, 0.1f, 0.04f, 10).Move(Shape.Spread(i, 13, 2.7f).WithY(0.56f))
                .Paint(Burner)))
            .Add(Shape.Sweep([new(2.5f, 0.4f, 0), new(2.5f, 3, 0.9f), new(0.7f, 5, 4.4f), new(0.3f, 5.6f, 8.4f)], 0.34f)
                .AndMirrored().Paint(SteelShade)))
    { Grip = new(0, 6.4f, 11.8f) };

    public static readonly Tool Strainer = Utensil("strainer", Lilac, 0.5f, () =>
        Shape.Lathe((0, -2.2f, 0, SteelShade), (2.8f, -2, 2.4f), (3.2f, 0), (3.1f, 0), (2.7f, -1.9f, 2.3f), (0, -2.1f))
            .Add(Shape.Torus(3.2f, 0.3f).Paint(Steel)));

    /// <summary>The tips meet at the origin; the sticks rise towards the player's right hand.</summary>
    public static readonly Tool Chopsticks = new("chopsticks", Coral,
        () => Shape.Capsule(new(0.62f, 0, 13), new(0.8f, 0, 20), 0.42f, 0.48f).AndMirrored().Turn(-26, -45, 0),
        () => Shape.Capsule(new(0.3f, 0, 0), new(0.62f, 0, 13), 0.2f, 0.38f).AndMirrored().Paint(Wood).Turn(-26, -45, 0));

    public static readonly Tool Skewer = new("skewer", Bamboo, () => Shape.Capsule(new(0, 0, 0), new(0, 0, 18), 0.12f, 0.3f))
    { Grip = new(0, 0, 15) };

    /// <summary>Lies along x and rolls about the origin.</summary>
    public static readonly Tool RollingPin = new("rolling pin", Coral,
        () => Shape.Capsule(new(10.4f, 0, 0), new(14.5f, 0, 0), 0.75f, 1.05f).AndMirrored(),
        () => Shape.Cylinder(2.2f, 20, 0.7f).Move(0, -10, 0).Turn(0, 0, 90).Paint(Wood));

    static Tool KnifeOf(string name, Color paint, Corner[] blade) => new(name, paint,
        () => Upright(Shape.Extrude([(5.6f, -0.9f, 0.4f), (9, -0.7f, 2), (12.6f, -1.3f, 0.9f), (13.4f, 1.2f, 1),
            (5.6f, 1.4f, 0.4f)], 1.5f, 0.6f)),
        () => Upright(Shape.Extrude(blade, 0.42f, 0.16f))
            .Deform(point => point with { X = point.X * Math.Clamp(0.45f + (point.Y - blade[0].Y) * 0.3f, 0.45f, 1) })
            .Paint(point => point.Y < blade[0].Y + 0.8f ? Steel : SteelShade)
            .Add(Shape.Many(2, i => Shape.Ball(0.85f, 0.3f, 0.3f).Move(0, 0.3f, 7.5f + 3.6f * i)).Paint(Brass)))
    { Grip = new(0, 0.2f, 11) };

    /// <summary>Stands an outline drawn as (z, y) on its edge.</summary>
    static Shape Upright(Shape slab) => slab.Deform(point => new Vector3(point.Y, point.Z, point.X));

    /// <summary>A head on a steel neck that rises by <paramref name="rise"/> to a painted handle.</summary>
    static Tool Utensil(string name, Color paint, float rise, Func<Shape> head) => new(name, paint,
        () => Shape.Capsule(new(0, rise, 8.5f), new(0, rise * 1.3f, 15.5f), 0.75f, 1),
        () => head().Add(Shape.Sweep([new(0, 0.1f, 3), new(0, rise * 0.65f, 5.2f), new(0, rise, 8.5f)], 0.38f).Paint(SteelShade)))
    { Grip = new(0, rise * 1.17f, 12.5f) };
}
