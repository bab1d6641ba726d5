using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// A piece of food for hot oil, around its origin: a coat that <see cref="Cooking"/> turns from pale to golden, and what keeps
/// its colours.
/// </summary>
/// <param name="Coat">Modelled in white.</param>
public sealed record Fritter(string Name, Func<Shape> Coat, Func<Shape>? Bare = null) : IShared
{
    public static readonly Fritter Chicken = new("Chicken",
        () => Shape.Ball(2.4f, 1.9f, 2.1f, squareness: 2.5f, segments: 22).Wobble(0.1f)
            .Paint(point => Color.Lerp(Color.White, Marinade, Patches(point))).Craggy());

    public static readonly Fritter SesameBall = new("Sesame ball", () => Shape.Ball(2.2f), () => SesameSeeds());

    /// <summary>In breadcrumbs, 8 long and flat.</summary>
    public static readonly Fritter Cutlet = new("Cutlet", () => Shape.Ball(4.1f, 0.78f, 2.7f, squareness: 2.7f, segments: 26)
        .Deform(point => point with { Z = point.Z * (1 - 0.085f * point.X) + 0.03f * point.X * point.X }).Craggy(0.13f));

    // In batter, along x, with something of the food to see.
    public static readonly Fritter Shrimp = new("Shrimp",
        () => Shape.Sweep([new(-4, 0, 0), new(0, 0, 0.3f), new(4, 0, 0)], along => 0.8f + 0.55f * along, 1, 20, 10).Craggy(),
        () => Preparations.ShrimpTail().Turn(0, 90, 0).Move(-4.4f, 0.2f, 0));

    public static readonly Fritter Mushroom = new("Mushroom",
        () => Shape.Ball(2.4f, 0.9f, 2.4f, segments: 18).Craggy(0.2f).Move(0, -0.2f, 0),
        () => Shape.Lathe(18, (0, 0), (1.9f, 0.2f, 0.6f), (1.5f, 1.2f, 0.9f), (0, 1.45f)).Paint(Cocoa.Darker(0.1f))
            .Add(Shape.Many(3, i => Shape.Capsule(new(-0.9f, 0, 0), new(0.9f, 0, 0), 0.17f).Scale(1, 0.5f, 1).Turn(0, 60 * i, 0))
                .Paint(Cream).Move(0, 1.42f, 0)));

    public static readonly Fritter Aubergine = new("Aubergine",
        () => Shape.Ball(2.7f, 0.8f, 1.9f, squareness: 2.4f, segments: 18).Craggy().Move(0, -0.2f, 0.4f),
        () => Shape.Many(3, i => Shape.Ball(0.75f, 0.75f, 2.1f, squareness: 2.6f, segments: 10)
            .Paint(point => Color.Lerp(Flour, Palette.Aubergine, Maths.SmoothStep(-0.1f, -0.5f, point.Z)))
            .Move(0, 0, -0.9f).Turn(0, 26 * (i - 1), 0).Move(1.1f * (1 - i), 0.35f, 0.2f)));

    public static readonly Fritter SweetPotato = new("Sweet potato",
        () => Shape.Ball(2.6f, 0.75f, 2.6f, squareness: 2.6f, segments: 18).Craggy(0.2f).Move(0, -0.3f, 0),
        () => Shape.Lathe(20, (0, 0), (2.1f, 0, 0.2f, Cherry.Darker(0.45f)), (2.1f, 0.85f, 0.25f), (1.75f, 0.87f, 0, Yolk),
            (0, 0.9f, 0, Sunshine)));

    public static IReadOnlyList<Fritter> All { get; } = [Chicken, SesameBall, Cutlet, Shrimp, Mushroom, Aubergine, SweetPotato];

    /// <summary>Of chicken, where the flour is thin.</summary>
    static Color Marinade => Color.Hex(0xF0A183);

    static readonly Color[] Sesame = [Cream, Color.Hex(0xE3B36A), Cocoa.Darker(0.45f)];

    static readonly Material Crumbs = Materials.Mottled(Crust, 0.45f, 0.4f);

    /// <summary>A model with its <see cref="Cooking"/> somewhere inside.</summary>
    public SceneObject Build(SceneObject? parent, float doneness = Cooking.Raw)
    {
        var model = new SceneObject(Name, parent);
        var bare = Bare == null ? null : model.Part("Bare", Materials.Vegetable, Bare);
        Cooking.InOil(model, model.Part("Coat", Crumbs, Coat), bare, doneness);
        return model;
    }

    static float Patches(Vector3 point) =>
        Maths.SmoothStep(-0.2f, 0.7f, Maths.Sin(95 * point.X + 40) * Maths.Sin(80 * point.Z) + 0.5f * Maths.Sin(110 * point.Y));

    /// <summary>White, golden and black sesame all over a <see cref="SesameBall"/>, or one of several handfuls of it.</summary>
    public static Shape SesameSeeds(int count = 60, int handful = 0, int handfuls = 1) => Shape.Many(count, i =>
    {
        if (i / 3 % handfuls != handful) return new();

        const float radius = 2.2f;
        float fromTheTop = Maths.RadiansToDegrees * MathF.Acos(1 - 2 * (i + 0.5f) / count);
        return Bit(Sesame[i % 3], 0.24f, 0.08f, 0.13f).At(0, 0, radius, 50 * i).Turn(fromTheTop, 137.5f * i, 0);
    });
}
