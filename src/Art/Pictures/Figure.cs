using SkiaSharp;

namespace Kelu.Art;

/// <summary>
/// A flat shape for the <see cref="Painter"/>, in design units around its own centre, y up. Figures never change: place them
/// with <see cref="At"/>, join them with +, cut with - and overlap with &amp;.
/// </summary>
public sealed class Figure
{
    Figure(SKPath path) => Path = path;

    public SKPath Path { get; }

    public float Top => Path.TightBounds.Bottom;

    public float Bottom => Path.TightBounds.Top;

    public static Figure Circle(float radius) => Oval(2 * radius, 2 * radius);

    public static Figure Oval(float width, float height) => Build(path => path.AddOval(Around(width, height)));

    public static Figure Box(float width, float height, float corner = 0) =>
        Build(path => path.AddRoundRect(new SKRoundRect(Around(width, height), Math.Min(corner, Math.Min(width, height) / 2))));

    public static Figure Pill(float width, float height) => Box(width, height, float.MaxValue);

    public static Figure Ring(float radius, float thickness) => Circle(radius) - Circle(radius - thickness);

    /// <summary>A closed shape; <see cref="Grown"/> rounds its corners.</summary>
    public static Figure Polygon(params (float X, float Y)[] corners) => Through(corners, closed: true);

    /// <summary>A line of straight pieces with round ends.</summary>
    public static Figure Line(float thickness, params (float X, float Y)[] points) =>
        Through(points, closed: false).Stroked(thickness);

    /// <summary>A part of a circle with round ends. Degrees count from +x, against the clock.</summary>
    public static Figure Arc(float radius, float from, float sweep, float thickness) =>
        Build(path => path.AddArc(Around(2 * radius, 2 * radius), from, sweep)).Stroked(thickness);

    /// <summary>A slice of a disc. Degrees count from +x, against the clock.</summary>
    public static Figure Pie(float radius, float from, float sweep) => Math.Abs(sweep) >= 360 ? Circle(radius) : Build(path =>
    {
        path.MoveTo(0, 0);
        path.ArcTo(Around(2 * radius, 2 * radius), from, sweep, forceMoveTo: false);
        path.Close();
    });

    /// <summary>
    /// A plump star. Many points with a high <paramref name="waist"/> make a seal, four with a low one a sparkle.
    /// </summary>
    public static Figure Star(float radius, int points = 5, float waist = 0.5f)
    {
        float rounding = radius * MathF.Min(0.16f, 0.4f * waist);
        var corners = new (float, float)[2 * points];
        for (int i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points);
            float reach = (radius - rounding) * (i % 2 == 0 ? 1 : waist);
            corners[i] = (reach * sin, reach * cos);
        }
        return Polygon(corners).Grown(rounding);
    }

    public static Figure Heart(float width) =>
        Curve("M0 -38 C-16 -27 -45 -8 -45 15 C-45 42 -10 47 0 21 C10 47 45 42 45 15 C45 -8 16 -27 0 -38Z").Grown(5)
            .Scaled(width / 100);

    public static Figure Drop(float height) =>
        Curve("M0 46 C10 28 30 6 30 -16 A30 30 0 0 0 -30 -16 C-30 6 -10 28 0 46Z").Grown(4).Scaled(height / 100);

    /// <summary>Any shape, as SVG path data but with y up.</summary>
    public static Figure Curve(string pathData) =>
        new(SKPath.ParseSvgPathData(pathData) ?? throw new ArgumentException($"Not a path: {pathData}"));

    public static Figure operator +(Figure a, Figure b) => a.Combined(b, SKPathOp.Union);

    public static Figure operator -(Figure a, Figure b) => a.Combined(b, SKPathOp.Difference);

    public static Figure operator &(Figure a, Figure b) => a.Combined(b, SKPathOp.Intersect);

    public Figure At(float x, float y) => Transformed(SKMatrix.CreateTranslation(x, y));

    /// <summary>Turned about the origin, against the clock.</summary>
    public Figure Turned(float degrees) => Transformed(SKMatrix.CreateRotationDegrees(degrees));

    public Figure Scaled(float factor) => Scaled(factor, factor);

    public Figure Scaled(float x, float y) => Transformed(SKMatrix.CreateScale(x, y));

    /// <summary>Larger on all sides, with rounded corners; a negative distance makes it smaller.</summary>
    public Figure Grown(float distance) => distance switch
    {
        > 0 => this + Stroked(2 * distance),
        < 0 => this - Stroked(-2 * distance),
        _ => this,
    };

    /// <summary>The band that a round pen leaves along this figure's edge.</summary>
    public Figure Stroked(float thickness)
    {
        const float Precision = 4;
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = thickness,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        return new Figure(pen.GetFillPath(Path, Precision) ?? Path);
    }

    /// <summary>So many places along its edges, evenly apart.</summary>
    public Vector2[] Trace(int count)
    {
        float length = 0;
        using (var edges = new SKPathMeasure(Path))
            do length += edges.Length;
            while (edges.NextContour());

        var places = new Vector2[count];
        using var edge = new SKPathMeasure(Path);
        float passed = 0;
        for (int i = 0; i < count; i++)
        {
            float along = i * length / count;
            while (along - passed > edge.Length)
            {
                passed += edge.Length;
                if (!edge.NextContour()) break;
            }
            var place = edge.GetPosition(along - passed);
            places[i] = new(place.X, place.Y);
        }
        return places;
    }

    static SKRect Around(float width, float height) => new(-width / 2, -height / 2, width / 2, height / 2);

    static Figure Through((float X, float Y)[] points, bool closed) =>
        Build(path => path.AddPoly(Array.ConvertAll(points, point => new SKPoint(point.X, point.Y)), closed));

    static Figure Build(Action<SKPathBuilder> add)
    {
        using var builder = new SKPathBuilder();
        add(builder);
        return new Figure(builder.Detach());
    }

    Figure Combined(Figure other, SKPathOp operation) => new(Path.Op(other.Path, operation) ?? Path);

    Figure Transformed(SKMatrix matrix)
    {
        var moved = new SKPath(Path);
        moved.Transform(matrix);
        return new Figure(moved);
    }
}
