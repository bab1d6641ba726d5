using static Kelu.Art.Sculpt;

namespace Kelu.Art;

/// <summary>
/// The form of a head: a squarish ball that is wider below, with the things that follow its surface. A place on it is an angle
/// around and an angle down from the crown, in radians.
/// </summary>
sealed record Skull(Vector3 Radii, float Squareness, float Jaw)
{
    /// <summary>The side of the square around the head's centre that the face's picture covers.</summary>
    public const float FaceSide = 72;

    public static Skull Kelu { get; } = new(new(25, 21, 21.5f), 2.35f, 0.07f);

    public static Skull Brom { get; } = new(new(30, 23, 24), 2.6f, 0.1f);

    public static Vector2 FaceUv(Vector3 point) => new(0.5f - point.X / FaceSide, 0.5f + point.Y / FaceSide);

    /// <param name="size">1 is on the skin.</param>
    public Vector3 At(float around, float down, float size = 1)
    {
        var way = (Way(around) * MathF.Sin(down)).WithY(MathF.Cos(down));
        return way * Reach(way) * size;
    }

    /// <summary>The point of the face that is seen at a place from the front.</summary>
    public Vector3 Front(float x, float y)
    {
        var (inside, outside) = (0f, 2 * Radii.Z);
        for (int i = 0; i < 18; i++)
        {
            var point = new Vector3(x, y, (inside + outside) / 2);
            if (point.Length() < Reach(point.Normalized)) inside = point.Z;
            else outside = point.Z;
        }
        return new(x, y, inside);
    }

    public Shape Solid() => Round(36, 18, (around, v) => At(around, (1 - v) * MathF.PI));

    /// <summary>A sheet just above the skin, for the picture of an eye or a mouth.</summary>
    public Shape Patch(Vector2 centre, Vector2 size) => Shape.Surface(7, 7, (u, v) =>
    {
        var point = Front(centre.X - (u - 0.5f) * size.X, centre.Y + (v - 0.5f) * size.Y);
        return point + point.Normalized * 0.4f;
    });

    /// <summary>Hair or a cap: a larger copy of the head down to an edge, where it curls in to the skin.</summary>
    public Shape Shell(Func<float, float> edgeAt, float size, int segments = 28)
    {
        const int CurlRows = 3, DomeRows = 8;
        const float CurlWidth = 0.1f, Inside = 0.93f;
        return Round(segments, CurlRows + DomeRows, (around, v) =>
        {
            float row = v * (CurlRows + DomeRows);
            float shoulder = edgeAt(around) - CurlWidth;
            if (row >= CurlRows)
                return At(around, shoulder * MathF.Pow(MathF.Max(0, 1 - (row - CurlRows) / DomeRows), 0.85f), size);
            float curl = (1 - row / CurlRows) * 0.75f * MathF.PI;
            return At(around, shoulder + CurlWidth * MathF.Sin(curl), size - (size - Inside) * (1 - MathF.Cos(curl)) / 1.707f);
        });
    }

    /// <summary>A padded band around the head. Its thickness is a share of the head's size.</summary>
    public Shape Band(Func<float, float> downAt, float size, float thickness) => Ring(30, (around, section) =>
        At(around, downAt(around) - thickness * MathF.Sin(section), size + thickness * MathF.Cos(section)));

    float Reach(Vector3 way)
    {
        var share = Vector3.Abs(way / (Radii * new Vector3(1 - 1.2f * Jaw * way.Y, 1, 1 - 0.5f * Jaw * way.Y)));
        return MathF.Pow(MathF.Pow(share.X, Squareness) + MathF.Pow(share.Y, Squareness) + MathF.Pow(share.Z, Squareness),
            -1 / Squareness);
    }
}
