using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG001;

/// <summary>What a recipe has fried.</summary>
/// <param name="Face">The upper half, from y = 0 to <see cref="PattyArt.HalfHeight"/>; the lower half is the same turned over.</param>
/// <param name="Flesh">Its colour when raw; null for red meat, which is modelled in white.</param>
sealed record Variant(Func<Shape> Face, Color? Flesh = null, bool IsGlazed = false) : IShared
{
    public static readonly Variant[] All =
    [
        new(Hamburger),
        new(SalmonSteak, Salmon),
        new(BeefSteak),
        new(ChickenPatty, Chicken, IsGlazed: true),
    ];

    static Shape Hamburger() => Dome(1.1f, 0.9f).Add(Flecks(Shape.Box(0.62f, 0.3f, 0.45f), 16).Paint(Color.White));

    static Shape SalmonSteak() => Dome(1.14f, 0.82f).Deform(point => point with { Z = point.Z * (1 + 0.04f * point.X) }).Paint(Salmon)
        .Add(Shape.Many(5, i => FatLine(1.75f * (i - 2))).Paint(Fat));

    static Shape BeefSteak() => Dome(1.12f, 0.9f)
        .Add(Flecks(Shape.Ball(0.2f), 20).Paint(Iron))
        .Deform(point => point with { Z = point.Z * (1 - 0.05f * point.X - 0.1f * MathF.Cos(0.7f * point.X)) });

    static Shape ChickenPatty() => Dome(1.06f, 0.94f).Paint(Chicken).Add(Flecks(Shape.Box(0.6f, 0.3f, 0.4f), 9).Paint(PaleLeaf));

    // The edge swells alike on both sides of the x axis, so that the two halves meet.
    static Shape Dome(float length, float width) =>
        Shape.Lathe(36, (5, 0), (5, 1.1f, 1.05f), (2.6f, PattyArt.HalfHeight, 1), (0, PattyArt.HalfHeight)).Deform(point =>
        {
            float angle = MathF.Atan2(point.Z, point.X);
            float swell = 1 + 0.022f * MathF.Cos(3 * angle) + 0.016f * MathF.Cos(7 * angle);
            return point * new Vector3(length * swell, 1, width * swell);
        });

    static Shape Flecks(Shape fleck, int count) => Shape.Many(count, i =>
        fleck.Copy().Turn(0, 67 * i, 0).Move(Shape.Spread(i, count, 3.9f).WithY(PattyArt.HalfHeight - 0.12f)));

    static Shape FatLine(float x)
    {
        float reach = 3.1f - 0.08f * x * x + 0.1f * x;
        const float Y = PattyArt.HalfHeight - 0.06f;
        return Shape.Sweep([new(x - 0.4f, Y - 0.1f, -reach), new(x + 0.4f, Y, 0), new(x - 0.4f, Y - 0.1f, reach)], 0.14f);
    }
}
