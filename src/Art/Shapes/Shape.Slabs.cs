namespace Kelu.Art;

// Shapes with flat faces.
public sealed partial class Shape
{
    /// <summary>A rounded box around the origin. Without a radius it takes a third of the thinnest side, at most 1.</summary>
    public static Shape Box(float width, float height, float depth, float? radius = null)
    {
        var half = new Vector3(width, height, depth) / 2;
        var thinnest = MathF.Min(width, MathF.Min(height, depth));
        var rounding = MathF.Min(radius ?? MathF.Min(thinnest / 3, 1), thinnest / 2);
        var shape = new Shape();
        for (var axis = 0; axis < 3; axis++)
        {
            shape.AddBoxFace(half, rounding, axis, 1);
            shape.AddBoxFace(half, rounding, axis, -1);
        }

        return shape;
    }

    /// <summary>
    /// A slab around y = 0 whose outline is given as (x, z) corners. Its edge is bevelled by a third of the thickness
    /// unless told otherwise; a picture covers the outline's bounding rectangle.
    /// </summary>
    public static Shape Extrude(ReadOnlySpan<Corner> outline, float thickness, float? bevel = null)
    {
        var polygon = Outline.Round(outline, closed: true).ConvertAll(corner => corner.Place);
        if (Outline.Area(polygon) < 0)
        {
            polygon.Reverse();
        }

        var edge = MathF.Min(bevel ?? thickness / 3, thickness / 2);
        var steps = Detail.Fillet(edge);
        var shape = new Shape();
        for (var ring = 0; ring < 2 * (steps + 1); ring++)
        {
            var isUpper = ring > steps;
            var (sin, cos) = MathF.SinCos((isUpper ? ring - 1 : ring) * MathF.PI / (2 * steps));
            shape.AddRing(polygon, edge * (1 - sin), (thickness / 2 - edge) * (isUpper ? 1 : -1) - edge * cos);
        }

        var top = shape._vertices.Count - polygon.Count - 1;
        shape.Weave(polygon.Count + 1);
        foreach (var (a, b, c) in Outline.Fill(polygon))
        {
            shape.AddTriangle(a, b, c);
            shape.AddTriangle(top + a, top + c, top + b);
        }

        var (least, most) = (polygon.Aggregate(Vector2.Min), polygon.Aggregate(Vector2.Max));
        return shape.Map(point => (new Vector2(point.X, point.Z) - least) / (most - least));
    }

    /// <summary>An upright sheet around the origin that shows its picture the right way round to the 3D camera at +z.</summary>
    /// <param name="cells">Light is worked out from vertex to vertex, so a large lit sheet needs a cell every 20 units or
    /// so.</param>
    public static Shape Sheet(float width, float height, int cells = 1) =>
        Surface(cells, cells, (u, v) => new Vector3((0.5f - u) * width, (v - 0.5f) * height, 0))
            .Map(point => new Vector2(0.5f - point.X / width, 0.5f + point.Y / height));

    /// <summary>A sheet around the origin that lies on its back: a floor, a lawn, a cloth.</summary>
    /// <param name="cells">As for <see cref="Sheet"/>.</param>
    public static Shape Ground(float width, float depth, int cells = 1) => Sheet(width, depth, cells).Turn(-90, 0, 0);

    /// <summary>Any surface over u and v from 0 to 1. Seen from outside, u runs to the right and v upwards.</summary>
    public static Shape Surface(int columns, int rows, Func<float, float, Vector3> pointAt)
    {
        var shape = new Shape();
        for (var row = 0; row <= rows; row++)
        {
            for (var column = 0; column <= columns; column++)
            {
                var uv = new Vector2(column / (float)columns, row / (float)rows);
                shape.AddVertex(pointAt(uv.X, uv.Y), uv);
            }
        }

        return shape.Weave(columns + 1);
    }

    void AddBoxFace(Vector3 half, float radius, int axis, int side)
    {
        var (across, along) = side > 0 ? ((axis + 2) % 3, (axis + 1) % 3) : ((axis + 1) % 3, (axis + 2) % 3);
        var core = Vector3.Max(half - new Vector3(radius), Vector3.Zero);
        var columns = BoxStops(core[across], radius);
        var first = _vertices.Count;
        foreach (var row in BoxStops(core[along], radius))
        {
            foreach (var column in columns)
            {
                var point = new Vector3 { [axis] = side * half[axis], [across] = column, [along] = row };
                var inner = Vector3.Clamp(point, -core, core);
                var uv = new Vector2(column / half[across] + 1, row / half[along] + 1) / 2;
                AddVertex(inner + Vector3.Normalize(point - inner) * radius, uv);
            }
        }

        Weave(columns.Length, first);
    }

    /// <summary>Where a box face is divided: each face carries half of the rounding of its edges.</summary>
    static float[] BoxStops(float core, float radius)
    {
        var steps = Detail.Fillet(radius) >= 4 ? 2 : 1;
        var stops = Enumerable.Range(0, steps + 1).Select(i => core + radius * MathF.Tan(i * MathF.PI / (4 * steps))).ToList();
        return [.. stops.Select(stop => -stop).Reverse(), .. stops];
    }

    void AddRing(List<Vector2> polygon, float inset, float height)
    {
        for (var i = 0; i <= polygon.Count; i++)
        {
            var point = polygon[i % polygon.Count];
            var arriving = Vector2.Normalize(point - polygon[(i + polygon.Count - 1) % polygon.Count]);
            var leaving = Vector2.Normalize(polygon[(i + 1) % polygon.Count] - point);
            var way = Vector2.Normalize(arriving + leaving * 1.001f);
            AddVertex(new Vector3(point.X - way.Y * inset, height, point.Y + way.X * inset));
        }
    }
}
