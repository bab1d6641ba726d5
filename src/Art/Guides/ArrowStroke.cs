using SkiaSharp;

namespace Kelu.Art;

/// <summary>Where an arrow has heads. One with a single head fades out towards its tail.</summary>
public enum ArrowHeads { One, Both, None }

/// <summary>
/// An arrow along a path, running from yellow to coral inside a white border. It has no lip and no light from above,
/// because it is shown turned in every direction.
/// </summary>
public sealed record ArrowStroke(GuidePath Path, ArrowHeads Heads = ArrowHeads.One, float Width = 24)
{
    const int Pieces = 96;
    const float Border = 5;
    const float Edge = 1.5f;
    const float ShadowBlur = 5;
    const float HeadRounding = 4;

    /// <summary>The top colour goes to the tail, the bottom one to the head, and the lip round the border.</summary>
    public SlabColors Colors { get; init; } = Slabs.Primary with { Top = Slabs.Fair.Top };

    /// <summary>The share of the path over which a single-headed arrow fades in.</summary>
    public float Fade { get; init; } = 0.4f;

    /// <summary>The number of dashes; 0 for a solid line.</summary>
    public int Dashes { get; init; }

    /// <summary>The least and the greatest corner of the box that holds the arrow with its shadow.</summary>
    public (Vector2 Min, Vector2 Max) Box
    {
        get
        {
            var points = Points(0, 1).Select(point => new Vector2(point.X, point.Y)).ToList();
            var margin = new Vector2(Margin);
            return (points.Aggregate(Vector2.Min) - margin, points.Aggregate(Vector2.Max) + margin);
        }
    }

    /// <summary>How far the head reaches beyond the path, with its shadow, if the arrow runs straight down; else 0.</summary>
    public float HeadAtFoot =>
        Heads == ArrowHeads.One && Path(0).X == Path(1).X && Path(0.5f) == (Path(0) + Path(1)) / 2 ? Margin : 0;

    float HeadLength => Width * 1.55f;

    float Margin => HeadLength + HeadRounding + Border + 3 * ShadowBlur;

    public void Paint(Painter painter)
    {
        painter.Canvas.SaveLayer();
        var outline = Shape(Border + Edge);
        painter.Soft(outline, Palette.Shadow.WithAlpha(0.4f), ShadowBlur)
            .Fill(outline, Colors.Lip)
            .Fill(Shape(Border), Color.White)
            .Inside(Shape(0), () => PaintColors(painter));
        if (Heads == ArrowHeads.One && Fade > 0) FadeTail(painter.Canvas);
        painter.Canvas.Restore();
    }

    Figure Shape(float growth)
    {
        var shape = Dashes == 0
            ? Figure.Line(Width + 2 * growth, Points(0, 1))
            : Enumerable.Range(0, Dashes).Select(dash => Dash(dash, growth)).Aggregate((a, b) => a + b);
        if (Heads != ArrowHeads.None) shape += Head(1, growth);
        if (Heads == ArrowHeads.Both) shape += Head(0, growth);
        return shape;
    }

    Figure Dash(int index, float growth)
    {
        const float Filled = 0.32f;
        float period = 1 / (Dashes - 1 + Filled);
        return Figure.Line(Width + 2 * growth, Points(index * period, (index + Filled) * period));
    }

    Figure Head(float end, float growth)
    {
        var place = Path(end);
        var ahead = place - Path(Maths.MoveTowards(end, 0.5f, 0.01f));
        float wing = Width * 1.2f;
        return Figure.Polygon((-HeadRounding, wing), (HeadLength - HeadRounding, 0), (-HeadRounding, -wing))
            .Grown(HeadRounding + growth).Turned(Maths.Atan2(ahead.Y, ahead.X)).At(place.X, place.Y);
    }

    /// <summary>The colour follows the path, also round bends, and a streak of light runs along its middle.</summary>
    void PaintColors(Painter painter)
    {
        painter.Fill(painter.Whole.Scaled(3), Colors.Bottom);
        for (int piece = 0; piece <= Pieces; piece++)
        {
            float share = (float)piece / Pieces;
            float warmth = Heads == ArrowHeads.One ? share : Math.Abs(2 * share - 1);
            var place = Path(share);
            painter.Fill(Figure.Circle(Width * 0.7f).At(place.X, place.Y), Color.Lerp(Colors.Top, Colors.Bottom, warmth * 1.1f));
        }
        painter.Soft(Figure.Line(Width * 0.22f, Points(0.03f, 0.97f)), Color.White.WithAlpha(0.3f), Width * 0.1f);
    }

    void FadeTail(SKCanvas canvas)
    {
        Vector2 from = Path(0), to = Path(Fade);
        SKColor[] eraser = [SKColors.White.WithAlpha(215), SKColors.White.WithAlpha(0)];
        using var shader = SKShader.CreateLinearGradient(new(from.X, from.Y), new(to.X, to.Y), eraser, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader, BlendMode = SKBlendMode.DstOut };
        canvas.DrawPath(Figure.Line(Width + 2 * (Border + Edge + 2 * ShadowBlur), Points(0, Fade)).Path, paint);
    }

    (float X, float Y)[] Points(float from, float to) =>
    [
        .. Enumerable.Range(0, Pieces + 1).Select(piece => Path(Maths.Lerp(from, to, (float)piece / Pieces)))
            .Select(p => (p.X, p.Y)),
    ];
}
