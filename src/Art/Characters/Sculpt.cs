namespace Kelu.Art;

/// <summary>
/// The shapes that characters are made of. A character's unit is some five pixels, so they are far coarser than the kitchen's.
/// A character looks along +z; angles around it are in radians, 0 in front and rising towards its left, which is −x.
/// </summary>
static class Sculpt
{
    /// <summary>The level direction at an angle around the character.</summary>
    public static Vector3 Way(float around) => new(-MathF.Sin(around), 0, MathF.Cos(around));

    /// <summary>A closed surface by angle around and share upwards. Its seam is at the back.</summary>
    public static Shape Round(int segments, int rows, Func<float, float, Vector3> pointAt) =>
        Shape.Surface(segments, rows, (u, v) => pointAt((u % 1 - 0.5f) * MathF.Tau, v));

    /// <summary>
    /// A ring whose section is given by angle around and angle in the section: 0 outside, a quarter turn on top.
    /// </summary>
    public static Shape Ring(int segments, Func<float, float, Vector3> pointAt) =>
        Round(segments, 8, (around, v) => pointAt(around, (v % 1 - 0.5f) * MathF.Tau));

    /// <summary>A level ring that dips in front.</summary>
    public static Shape Ring(float width, float depth, float thickness, float dip = 0, int segments = 18) =>
        Ring(segments, (around, section) =>
        {
            float swell = thickness * MathF.Cos(section);
            return (Way(around) * new Vector3(width + swell, 0, depth + swell))
                .WithY(thickness * MathF.Sin(section) - dip * MathF.Cos(around));
        });

    public static Shape Ball(float radius) => Ball(radius, radius, radius);

    public static Shape Ball(float x, float y, float z, float squareness = 2) =>
        Shape.Ball(x, y, z, squareness, Segments(MathF.Max(x, MathF.Max(y, z))));

    /// <summary>A tapered rod with round ends that hangs down from the origin.</summary>
    public static Shape Cone(float radius, float endRadius, float length) => Shape.Sweep(
        [Vector3.Zero, new(0, -length, 0)], along => float.Lerp(radius, endRadius, along), steps: 1, segments: Segments(radius));

    /// <summary>A tube along a curve, both given from 0 to 1.</summary>
    public static Shape Tube(Func<float, Vector3> curve, Func<float, float> radiusAt, int steps = 8, int segments = 10) =>
        Shape.Sweep([.. Enumerable.Range(0, steps + 1).Select(i => curve(i / (float)steps))], radiusAt, 1, steps, segments);

    /// <summary>A plump heart that faces +z.</summary>
    public static Shape Heart(float radius) => Shape.Ball(1, 1, 1, segments: radius > 7 ? 28 : 12).Turn(90, 0, 0)
        .Deform(point => radius * new Vector3(point.X, 0.8f * point.Y + 0.62f * MathF.Abs(point.X) - 0.15f, 0.5f * point.Z));

    /// <summary>A smooth curve through (place, value) points.</summary>
    public static float Spline(ReadOnlySpan<(float Place, float Value)> points, float place)
    {
        place = Math.Clamp(place, points[0].Place, points[^1].Place);
        int span = 0;
        while (place > points[span + 1].Place) span++;
        var (from, to) = (points[span], points[span + 1]);
        float width = to.Place - from.Place;
        float t = (place - from.Place) / width;
        float bend = (1 - t) * Slope(points, span) - t * Slope(points, span + 1);
        return float.Lerp(from.Value, to.Value, t * t * (3 - 2 * t)) + width * t * (1 - t) * bend;
    }

    static float Slope(ReadOnlySpan<(float Place, float Value)> points, int index)
    {
        var (before, after) = (points[Math.Max(index - 1, 0)], points[Math.Min(index + 1, points.Length - 1)]);
        return (after.Value - before.Value) / (after.Place - before.Place);
    }

    static int Segments(float radius) => Math.Clamp(2 * (int)MathF.Round(2.8f * MathF.Sqrt(radius)), 6, 24);
}
