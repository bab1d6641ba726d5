using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG123;

/// <summary>An éclair without its lid, along x, with a line of cream and one of custard; and what comes onto that.</summary>
static class EclairParts
{
    const float Length = 2, Size = 2.1f, Depth = 3.2f, Surface = Size * Bakery.EclairCut + 0.2f;

    public static Shape Foot() => Bakery.EclairFoot().Scale(Length, Size, Depth)
        .Add(Line(Enamel, steps: 40, segments: 24).Deform(Ridged).Move(0, Surface, 2.1f))
        .Add(Line(Custard, steps: 8, segments: 14).Move(0, Surface, -2.1f));

    public static Shape Strawberry() => Detail.Enlarged(2.4f, Berry).Move(0, -2.6f, 0);

    static Shape Line(Color color, int steps, int segments) => Shape
        .Sweep([new(-10.4f, 0, 0), new(10.4f, 0, 0)], static _ => 2.1f, flatness: 0.8f, steps, segments).Paint(color);

    /// <summary>As a star nozzle leaves it that is turned.</summary>
    static Vector3 Ridged(Vector3 point)
    {
        float ridge = 1 + 0.14f * MathF.Cos(6 * MathF.Atan2(point.Y, point.Z) + 2.2f * point.X);
        return new(point.X, ridge * point.Y, ridge * point.Z);
    }
}
