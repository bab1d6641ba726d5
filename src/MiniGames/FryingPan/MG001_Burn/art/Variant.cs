using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG001;

/// <summary>What a recipe has fried.</summary>
/// <param name="Face">The upper half, from y = 0 upwards; the lower half is the same turned over.</param>
/// <param name="Seasoning">What lies on a face and keeps its colour in the pan.</param>
/// <param name="Flesh">Its colour when raw; null for red meat, which is modelled in white.</param>
sealed record Variant(Func<Shape> Face, Func<Shape> Seasoning, Color? Flesh = null, bool IsGlazed = false) : IShared
{
    const float Top = PattyArt.HalfHeight;

    public static readonly Variant[] All =
    [
        new(Hamburger, () => Flecks(0.46f, 13).Paint(OnionSkin).Add(Herbs(6))),
        new(SalmonSteak, () => Shape.Many(5, i => FatLine(1.75f * (i - 2))).Paint(Fat).Add(Herbs(8)), Salmon),
        new(BeefSteak, () => Flecks(0.3f, 22).Paint(MeatBurnt)),
        new(() => Dome(1.06f, 0.94f).Paint(Chicken), () => Herbs(10), Chicken, IsGlazed: true),
    ];

    static Shape Hamburger() => Dome(1.1f, 0.9f);

    static Shape SalmonSteak() =>
        Dome(1.14f, 0.82f).Deform(point => point with { Z = point.Z * (1 + 0.04f * point.X) }).Paint(Salmon);

    static Shape BeefSteak() =>
        Dome(1.12f, 0.98f).Deform(point => point with { Z = point.Z * (1 - 0.04f * point.X - 0.1f * MathF.Cos(0.7f * point.X)) });

    // The edge swells alike on both sides of the x axis, so that the two halves meet.
    static Shape Dome(float length, float width) =>
        Shape.Lathe(36, (5, 0), (5, 1.35f, 1.25f), (2.6f, Top, 1), (0, Top)).Deform(point =>
        {
            float angle = MathF.Atan2(point.Z, point.X);
            float swell = 1 + 0.022f * MathF.Cos(3 * angle) + 0.016f * MathF.Cos(7 * angle);
            return point * new Vector3(length * swell, 1, width * swell);
        });

    static Shape Herbs(int count) => Flecks(0.42f, count).Turn(0, 75, 0).Paint(Pea);

    static Shape Flecks(float size, int count) => Shape.Many(count, i =>
        Shape.Ball(0.6f * size, 0.16f, 0.4f * size, segments: 6).Turn(0, 67 * i, 0)
            .Move(Shape.Spread(i, count, 3.7f).WithY(Top - 0.03f)));

    static Shape FatLine(float x)
    {
        float reach = 3.1f - 0.08f * x * x + 0.1f * x;
        return Shape.Sweep(
            [new(x - 0.4f, Top - 0.16f, -reach), new(x + 0.4f, Top - 0.06f, 0), new(x - 0.4f, Top - 0.16f, reach)], 0.14f);
    }
}
