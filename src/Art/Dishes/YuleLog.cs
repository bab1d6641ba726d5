using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.Art;

/// <summary>What makes a tree trunk of a rolled cake.</summary>
public static class YuleLog
{
    /// <summary>Of bark.</summary>
    public static readonly Color Ridge = Color.Lerp(Chocolate, Crust, 0.12f), Furrow = Chocolate.Darker(0.42f);

    /// <summary>How far apart the furrows are, in degrees around the log.</summary>
    const float FurrowAngle = 11.5f;

    /// <summary>1 on the ridges of bark, 0 in its furrows, which wind along the log.</summary>
    /// <param name="along">Measured by the log's radius.</param>
    /// <param name="angle">In degrees around it.</param>
    public static float RidgeAt(float along, float angle)
    {
        float line = angle / FurrowAngle
            + 0.34f * MathF.Sin(2 * along + 0.03f * angle) + 0.14f * MathF.Sin(6 * along + 0.11f * angle);
        return MathF.Sqrt(MathF.Abs(Maths.Sin(180 * line)));
    }

    /// <summary>Around a log along x, whose middle is the origin.</summary>
    public static Shape Bark(float radius, float length) => Shape.Surface(26, 110, (u, v) =>
        {
            float along = length * (0.5f - u), angle = 180 - 360 * v, depth = 0.1f * (1 - RidgeAt(along / radius, angle));
            return new(along, radius * (1 - depth) * Maths.Cos(angle), radius * (1 - depth) * Maths.Sin(angle));
        })
        .Paint(point => Color.Lerp(Furrow, Ridge, 1 - 10 * (1 - point.WithX(0).Length() / radius)));

    /// <summary>The chocolate cream that a cut shows, 5 wide, around the y axis.</summary>
    public static Shape CutSwirl() => Shape.Sweep(
        [.. Enumerable.Range(1, 16).Select(i => new Vector3(MathF.Cos(0.9f * i), 0, MathF.Sin(0.9f * i)) * 0.15f * i)], 0.26f)
        .Paint(Chocolate);

    /// <summary>What is left of a branch, to be put on the log.</summary>
    public static Shape Stump() => Shape.Cylinder(1.6f, 2.6f, 0.2f, 32).Deform(point => Fluted(point, 9)).Paint(Chocolate)
        .Add(Disc(Dough, 1.35f, 2.7f)).Add(CutSwirl().Scale(0.46f, 0.7f, 0.46f).Move(0, 2.7f, 0));

    public static Shape Holly() => Blob(DarkLeaf, 0.8f, 0.18f, 1.6f).Ring(3, 1.3f, 0.2f)
        .Add(Shape.Ball(0.55f, 0.5f, 0.55f, segments: 12).Paint(Cherry).Ring(3, 0.5f, 0.7f));

    /// <summary>Of meringue.</summary>
    public static Shape Mushroom() => Disc(Cream, 0.7f, 1.5f).Add(Blob(EggCream.Darker(0.08f), 1.6f, 0.9f, 1.6f)
        .Deform(point => point.WithY(MathF.Max(point.Y, 0.6f))).Move(0, 0.7f, 0));

    /// <summary>Sifted over a log along z, whose middle is the origin.</summary>
    public static Shape Sugar(int flakes, float radius, float length, float flake = 1) => Shape.Many(flakes, i =>
    {
        float angle = 55 * (2 * Shape.Jitter(i, 3) - 1), size = flake * (0.14f + 0.14f * Shape.Jitter(i, 7));
        return Bit(Color.White, size, 0.08f, size).Move(0, radius, length * (Shape.Jitter(i) - 0.5f)).Turn(0, 0, angle);
    });
}
