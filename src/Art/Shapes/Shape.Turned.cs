namespace Kelu.Art;

// Shapes turned about the y axis.
public sealed partial class Shape
{
    const float CutBevel = 0.07f;

    /// <summary>
    /// Turns a profile of (radius, height) corners about the y axis. Walk it with the material on your left: from the
    /// middle of the underside outwards, up the outside, and back to the axis.
    /// </summary>
    public static Shape Lathe(params ReadOnlySpan<Corner> profile) => Lathe(0, profile);

    /// <summary>The same with a given number of segments around; 0 chooses by size.</summary>
    public static Shape Lathe(int segments, params ReadOnlySpan<Corner> profile)
    {
        var points = Outline.Round(profile, closed: false);
        segments = segments > 0 ? segments : Detail.Around(points.Max(point => point.X));
        var shape = new Shape();
        for (var row = 0; row < points.Count; row++)
        {
            var (radius, height, _, color) = points[row];
            for (var i = 0; i <= segments; i++)
            {
                var (sin, cos) = MathF.SinCos(i % segments * MathF.Tau / segments);
                var uv = new Vector2(i / (float)segments, row / (points.Count - 1f));
                shape.AddVertex(new Vector3(radius * cos, height, radius * sin), uv, color);
            }
        }

        return shape.Weave(segments + 1);
    }

    public static Shape Ball(float radius) => Ball(radius, radius, radius);

    /// <summary>A ball with three radii. A squareness above 2 fills it out towards a box: 2.5 a cheek, 4 a cushion.</summary>
    public static Shape Ball(float x, float y, float z, float squareness = 2, int segments = 0)
    {
        segments = segments > 0 ? segments : Detail.Around(MathF.Max(x, MathF.Max(y, z)));
        var rows = Math.Max(segments / 2, 3);
        var profile = new Corner[rows + 1];
        for (var i = 0; i <= rows; i++)
        {
            profile[i] = (i % rows == 0 ? 0 : MathF.Sin(i * MathF.PI / rows), -MathF.Cos(i * MathF.PI / rows));
        }

        float Power(float value) => MathF.Pow(MathF.Abs(value), squareness);
        return Lathe(segments, profile)
            .Deform(way => way * new Vector3(x, y, z) / MathF.Pow(Power(way.X) + Power(way.Y) + Power(way.Z), 1 / squareness));
    }

    /// <summary>A cylinder with rounded rims that stands on y = 0.</summary>
    public static Shape Cylinder(float radius, float height, float fillet = 0.15f, int segments = 0) =>
        Lathe(segments, (0, 0), (radius, 0, fillet), (radius, height, fillet), (0, height));

    /// <summary>A ring that lies flat around the origin.</summary>
    public static Shape Torus(float radius, float thickness, int segments = 0)
    {
        var section = Outline.Polar(Detail.Around(thickness), _ => thickness);
        return Lathe(segments, [.. section.Append(section[0]).Select(point => point with { X = point.X + radius })]);
    }

    /// <summary>
    /// The piece of a turned food between two heights. Wherever the food still has a radius at an end, the piece is
    /// closed by a cut face painted in rings, each a share of the radius and the colour there, from the middle outwards.
    /// </summary>
    public static Shape CutPiece(
        Func<float, float> radiusAt, float from, float to, Color skin, IReadOnlyList<(float Share, Color Color)> face,
        int rows = 8, int segments = 0)
    {
        var bevel = MathF.Min(CutBevel, (to - from) / 4);
        IEnumerable<Corner> Face(float height) => radiusAt(height) <= bevel
            ? [new Corner(0, height, 0, skin)]
            : face.Prepend((Share: 0f, face[0].Color))
                .Select(ring => new Corner((radiusAt(height) - bevel) * ring.Share, height, 0, ring.Color));

        // Rows crowd towards the ends, where a food curves most.
        var side = Enumerable.Range(0, rows + 1)
            .Select(row => float.Lerp(from + bevel, to - bevel, (1 - MathF.Cos(row * MathF.PI / rows)) / 2))
            .Select(height => new Corner(radiusAt(height), height, 0, skin));
        return Lathe(segments, [.. Face(from), .. side, .. Face(to).Reverse()]);
    }
}
