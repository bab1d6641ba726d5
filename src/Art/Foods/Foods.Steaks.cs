namespace Kelu.Art;

// What is fried on one face and then on the other: each face is an upper half above y = 0, and turned over it is the lower one.
public static partial class Foods
{
    public const float SteakHalfHeight = 1.55f;

    static readonly Color FishSkin = Color.Hex(0xA3B6D4);

    /// <summary>About 10 across. Its edge swells alike on both sides of the x axis, so that the two halves meet.</summary>
    public static Shape SteakFace(float length, float width) =>
        Shape.Lathe(36, (5, 0), (5, 1.35f, 1.25f), (2.6f, SteakHalfHeight, 1), (0, SteakHalfHeight)).Deform(point =>
        {
            float angle = MathF.Atan2(point.Z, point.X);
            float swell = 1 + 0.022f * MathF.Cos(3 * angle) + 0.016f * MathF.Cos(7 * angle);
            return point * new Vector3(length * swell, 1, width * swell);
        });

    /// <summary>
    /// Broad and cut straight at one end, like the fillet of which it is a piece. Its silver skin shows at the edge: without it
    /// the fish had the colour of the hands.
    /// </summary>
    public static Shape CodFace() => SteakFace(1.05f, 0.78f).Deform(point =>
    {
        float corner = 1 + 0.16f * MathF.Pow(Maths.Sin(2 * Maths.Atan2(point.Z, point.X)), 2);
        return point * new Vector3(corner, 1, corner * (1 - 0.05f * point.X));
    }).Paint(point => Color.Lerp(FishSkin, Palette.Cod, Maths.SmoothStep(0.7f, 1.3f, point.Y)));

    /// <summary>The pale lines across a <see cref="CodFace"/>.</summary>
    public static Shape CodLines() => Shape.Many(5, i => FatLine(1.75f * (i - 2))).Paint(Palette.Enamel);

    static Shape FatLine(float x)
    {
        float reach = 3.3f - 0.05f * x * x - 0.16f * x;
        return Shape.Sweep([new(x - 0.4f, SteakHalfHeight - 0.16f, -reach), new(x + 0.4f, SteakHalfHeight - 0.06f, 0),
            new(x - 0.4f, SteakHalfHeight - 0.16f, reach)], 0.14f);
    }
}
