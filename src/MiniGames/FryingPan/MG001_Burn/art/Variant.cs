using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG001;

/// <summary>What a recipe has fried.</summary>
/// <param name="Face">The upper half, from y = 0 upwards; the lower half is the same turned over.</param>
/// <param name="Seasoning">What lies on a face and keeps its colour in the pan.</param>
/// <param name="Flesh">Its colour when raw; null for red meat, which is modelled in white.</param>
sealed record Variant(Func<Shape> Face, Func<Shape> Seasoning, Color? Flesh = null) : IShared
{
    const float Top = PattyArt.HalfHeight;

    public static readonly Variant[] All =
    [
        new(Hamburger, () => Flecks(0.46f, 13).Paint(OnionSkin).Add(Herbs(6))),
        new(Foods.CodFace, () => Foods.CodLines().Add(Herbs(8)), Cod),
        new(BeefSteak, () => Flecks(0.3f, 22).Paint(MeatBurnt)),
        new(() => Foods.SteakFace(1.06f, 0.94f).Paint(Chicken), () => Herbs(10), Chicken),
    ];

    static Shape Hamburger() => Foods.SteakFace(1.1f, 0.9f);

    static Shape BeefSteak() => Foods.SteakFace(1.12f, 0.98f)
        .Deform(point => point with { Z = point.Z * (1 - 0.04f * point.X - 0.1f * MathF.Cos(0.7f * point.X)) });

    static Shape Herbs(int count) => Flecks(0.42f, count).Turn(0, 75, 0).Paint(Pea);

    static Shape Flecks(float size, int count) => Shape.Many(count, i =>
        Shape.Ball(0.6f * size, 0.16f, 0.4f * size, segments: 6).Turn(0, 67 * i, 0)
            .Move(Shape.Spread(i, count, 3.7f).WithY(Top - 0.03f)));
}
