/*
 * Prepares flat corner lists for the solids that Shape builds. Lathe rounds an open profile before
 * turning it; Extrude rounds a closed outline, reverses it if its signed area is negative, and
 * only then has it filled with triangles. That order matters, because ear clipping accepts a
 * corner as an ear only where the outline turns counter-clockwise. No state is kept between calls.
 */
namespace Kelu.Art;

/// <summary>Flat geometry behind the shapes: rounding corners and filling polygons.</summary>
public static class Outline
{
    /// <summary>A rectangle around the origin with rounded corners.</summary>
    public static Corner[] Rectangle(float width, float height, float fillet)
    {
        var (x, y) = (width / 2, height / 2);
        return [(-x, -y, fillet), (x, -y, fillet), (x, y, fillet), (-x, y, fillet)];
    }

    /// <summary>A closed curve around the origin, given by its radius at each angle in radians.</summary>
    public static Corner[] Polar(int points, Func<float, float> radiusAt)
    {
        var corners = new Corner[points];
        for (var i = 0; i < points; i++)
        {
            var angle = i * MathF.Tau / points;
            corners[i] = (radiusAt(angle) * MathF.Cos(angle), radiusAt(angle) * MathF.Sin(angle));
        }

        return corners;
    }

    /// <summary>
    /// The cosine is taken at multiples of π, so it alternates between 1 and −1, and tips with
    /// notches. Swapping X and Y puts the first tip on +y but also makes the order clockwise, which
    /// Extrude reverses.
    /// </summary>
    public static Corner[] Star(int points, float outer, float inner, float fillet) =>
    [
        .. Polar(points * 2, angle => MathF.Cos(angle * points) > 0 ? outer : inner)
            .Select(corner => new Corner(corner.Y, corner.X, fillet)),
    ];

    /// <summary>Replaces each corner that has a fillet by an arc, and gives every point its colour.</summary>
    public static List<Corner> Round(ReadOnlySpan<Corner> corners, bool closed)
    {
        var points = new List<Corner>();
        var color = Color.White;
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = corners[i];
            var colorBefore = color;
            // A corner without a colour takes the last one given, or white before any.
            color = corner.Color ?? color;
            // The ends of an open line have only one neighbour to bend towards, so their fillet is
            // ignored.
            if (corner.Fillet <= 0 || (!closed && (i == 0 || i == corners.Length - 1)))
            {
                points.Add(corner with { Color = color });
                continue;
            }

            var before = corners[(i + corners.Length - 1) % corners.Length].Place;
            AddArc(points, before, corner with { Color = color }, corners[(i + 1) % corners.Length].Place, colorBefore);
        }

        return points;
    }

    /// <summary>
    /// Positive when counter-clockwise: (0,0), (1,0), (1,1), (0,1) gives 1, the reverse order −1.
    /// </summary>
    internal static float Area(List<Vector2> polygon) =>
        polygon.Select((point, i) => Cross(Vector2.Zero, point, polygon[(i + 1) % polygon.Count])).Sum() / 2;

    /// <summary>Cuts a counter-clockwise polygon into triangles by clipping one ear after another.</summary>
    internal static IEnumerable<(int A, int B, int C)> Fill(List<Vector2> polygon)
    {
        // Indices of the corners not yet clipped; n corners yield n − 2 triangles. Enumeration is
        // lazy, so the polygon must not change meanwhile.
        var left = Enumerable.Range(0, polygon.Count).ToList();
        (int A, int B, int C) At(int i) => (left[(i + left.Count - 1) % left.Count], left[i], left[(i + 1) % left.Count]);
        while (left.Count >= 3)
        {
            // Where only points in a line are left there is no ear, and any of them may go.
            var ear = Enumerable.Range(0, left.Count).FirstOrDefault(i => IsEar(polygon, left, At(i)));
            yield return At(ear);
            left.RemoveAt(ear);
        }
    }

    static void AddArc(List<Corner> points, Vector2 before, Corner corner, Vector2 after, Color colorBefore)
    {
        var (back, ahead) = (before - corner.Place, after - corner.Place);
        var angle = MathF.Acos(Math.Clamp(Vector2.Dot(Vector2.Normalize(back), Vector2.Normalize(ahead)), -1, 1));
        // At a right angle the reach equals the fillet. The cap of 0.49 keeps arcs at both ends of
        // a side from meeting: a side of 10 gives each at most 4.9.
        var reach = MathF.Min(corner.Fillet / MathF.Tan(angle / 2), 0.49f * MathF.Min(back.Length(), ahead.Length()));
        var start = corner.Place + Vector2.Normalize(back) * reach;
        var end = corner.Place + Vector2.Normalize(ahead) * reach;
        var steps = Detail.Fillet(corner.Fillet);
        for (var step = 0; step <= steps; step++)
        {
            var t = step / (float)steps;
            // A quadratic Bézier curve with the corner as its control point, so it leaves and
            // joins the sides along their direction.
            var point = Vector2.Lerp(Vector2.Lerp(start, corner.Place, t), Vector2.Lerp(corner.Place, end, t), t);
            points.Add(new Corner(point.X, point.Y, 0, t < 0.5f ? colorBefore : corner.Color));
        }
    }

    static bool IsEar(List<Vector2> polygon, List<int> left, (int A, int B, int C) ear)
    {
        var (a, b, c) = (polygon[ear.A], polygon[ear.B], polygon[ear.C]);
        bool Holds(Vector2 point) => Cross(a, b, point) >= 0 && Cross(b, c, point) >= 0 && Cross(c, a, point) >= 0;
        // The corner must be convex, and a remaining point even on the triangle's edge rules it
        // out.
        return Cross(a, b, c) > 1e-9f && !left.Any(i => i != ear.A && i != ear.B && i != ear.C && Holds(polygon[i]));
    }

    static float Cross(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
