using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG123;

/// <summary>An éclair without its lid, along x, with two kinds of cream; and what comes onto that.</summary>
static class EclairParts
{
    const float Length = 2, Size = 2.1f, Depth = 3.2f, Cut = 1.5f;

    public static Shape Foot() => Bakery.Eclair(1).Deform(point => point.WithY(MathF.Min(point.Y, Cut))).Scale(Length, Size, Depth)
        .Add(Cream(Enamel, 2.1f)).Add(Cream(Butter.Lighter(0.2f), -2.1f));

    public static Shape Strawberry() => Berry().Scale(2.4f).Move(0, -2.6f, 0);

    static Shape Cream(Color color, float z) => Shape.Many(12, i =>
        Shape.Ball(1.6f, 1.2f, 2.2f, segments: 12).Paint(color).Move(1.9f * i - 10.4f, Size * Cut + 0.2f, z));
}
