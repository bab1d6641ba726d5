namespace Kelu.Art;

// Tubes along curves.
public sealed partial class Shape
{
    /// <summary>A straight rod with round ends.</summary>
    public static Shape Capsule(Vector3 from, Vector3 to, float radius, float? endRadius = null) =>
        Sweep([from, to], along => float.Lerp(radius, endRadius ?? radius, along), steps: 1);

    public static Shape Sweep(IReadOnlyList<Vector3> points, float radius) => Sweep(points, _ => radius);

    /// <summary>
    /// A tube with round ends along a smooth curve through the points. Its radius is asked for from 0 at the start to 1
    /// at the end; a flatness below 1 presses it flat from above.
    /// </summary>
    public static Shape Sweep(
        IReadOnlyList<Vector3> points, Func<float, float> radiusAt, float flatness = 1, int steps = 0, int segments = 0)
    {
        steps = steps > 0 ? steps : Detail.Span * (points.Count - 1);
        var rings = SweepRings(points, radiusAt, steps).ToList();
        segments = segments > 0 ? segments : Detail.Around(rings.Max(ring => ring.Radius));
        var side = Vector3.Cross(MathF.Abs(rings[0].Way.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, rings[0].Way);
        var shape = new Shape();
        foreach (var (centre, way, radius, along) in rings)
        {
            // Carrying the side over from ring to ring keeps the tube from twisting.
            side = Vector3.Normalize(side - way * Vector3.Dot(side, way));
            var up = Vector3.Cross(side, way) * flatness;
            for (var i = 0; i <= segments; i++)
            {
                var (sin, cos) = MathF.SinCos(i % segments * MathF.Tau / segments);
                shape.AddVertex(centre + (side * cos + up * sin) * radius, new Vector2(i / (float)segments, along));
            }
        }

        return shape.Weave(segments + 1);
    }

    /// <summary>The point of a smooth curve through all the points, from 0 at the first to 1 at the last.</summary>
    public static Vector3 CurveAt(IReadOnlyList<Vector3> points, float along)
    {
        var place = Maths.Clamp01(along) * (points.Count - 1);
        var span = Math.Min((int)place, points.Count - 2);
        var t = place - span;
        Vector3 At(int offset) => points[Math.Clamp(span + offset, 0, points.Count - 1)];
        var (a, b, c, d) = (At(-1), At(0), At(1), At(2));
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }

    static IEnumerable<Ring> SweepRings(IReadOnlyList<Vector3> points, Func<float, float> radiusAt, int steps)
    {
        Ring At(float along) => new(
            CurveAt(points, along),
            Vector3.Normalize(CurveAt(points, along + 0.01f) - CurveAt(points, along - 0.01f)),
            radiusAt(along),
            along);

        static IEnumerable<Ring> Cap(Ring end, int direction) => Enumerable.Range(0, Detail.Cap(end.Radius))
            .Select(i => MathF.SinCos(i * MathF.PI / (2 * Detail.Cap(end.Radius))))
            .Select(angle => end with
            {
                Centre = end.Centre + end.Way * (direction * end.Radius * angle.Cos),
                Radius = end.Radius * angle.Sin,
            });

        var body = Enumerable.Range(0, steps + 1).Select(i => At(i / (float)steps));
        return [.. Cap(At(0), -1), .. body, .. Cap(At(1), 1).Reverse()];
    }

    readonly record struct Ring(Vector3 Centre, Vector3 Way, float Radius, float Along);
}
