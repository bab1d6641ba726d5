using SkiaSharp;

namespace Kelu.Engine;

/// <summary>A text shaped, broken into lines and fitted to its box: ready to be measured or drawn.</summary>
public sealed class TextLayout
{
    /// <summary>The distance between lines at a spacing of 1, in em.</summary>
    public const float LineHeight = 1.35f;

    const float ClosestLines = 1.05f;
    const float ClosestStackedLines = 1.35f;
    const float ClosestThaiLines = 1.5f;
    const float Baseline = 0.865f * FontFace.Em;
    const float CapitalHeight = 0.72f * FontFace.Em;
    const float RimDrop = 0.04f * FontFace.Em;
    const float ShadowDrop = 0.09f * FontFace.Em;
    const float ShadowBlur = 0.07f * FontFace.Em;
    const float ShrinkStep = 0.95f;
    const float SmallestWrappedShare = 0.3f;

    readonly TextBlock block;
    readonly float lineStep;
    readonly ShapedLine[] lines;
    readonly Vector2 extent;

    // From the size at which lines are shaped to the object's units.
    readonly float scale;

    public TextLayout(TextBlock block)
    {
        this.block = block;
        // These scripts stack marks above and below their letters, Thai up to two of them.
        float closest = block.Language switch
        {
            "th" => ClosestThaiLines,
            "hi" or "vi" or "ar" or "fa" => ClosestStackedLines,
            _ => ClosestLines,
        };
        lineStep = MathF.Max(LineHeight * block.LineSpacing, closest) * FontFace.Em;
        scale = block.Size / FontFace.Em;
        lines = BreakLines(ref scale);
        extent = new Vector2(lines.Max(line => line.Width), HeightOf(lines.Length));
        scale *= block.ShrinkFor(Size);
    }

    /// <summary>Width and height by pen and baselines, not by ink, so that a changing text does not jitter.</summary>
    public Vector2 Size => extent * scale;

    /// <summary>The size of an em after shrinking.</summary>
    public float FittedSize => scale * FontFace.Em;

    /// <summary>The box of all that <see cref="Draw"/> paints, in its coordinates; empty for blank text.</summary>
    public SKRect InkBounds(TextStyle style)
    {
        var ink = SKRect.Empty;
        for (int i = 0; i < lines.Length; i++)
        {
            var box = lines[i].Ink;
            if (box.IsEmpty)
                continue;
            box.Offset(OriginOf(i));
            ink = ink.IsEmpty ? box : SKRect.Union(ink, box);
        }
        if (ink.IsEmpty)
            return ink;
        bool shadowed = style.Shadow.A > 0;
        float margin = WidestEdge(style) + (shadowed ? 2.5f * ShadowBlur : 0);
        ink.Inflate(margin, margin);
        ink.Bottom += shadowed ? ShadowDrop : RimDrop;
        return SKMatrix.CreateScale(scale, scale).MapRect(ink);
    }

    /// <summary>Paints the text with its upper left corner at the origin of a canvas whose y runs down.</summary>
    public void Draw(SKCanvas canvas, TextStyle style, TextLayers layers = TextLayers.All)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        if (layers.HasFlag(TextLayers.Rim))
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShadowBlur);
            paint.MaskFilter = blur;
            DrawLines(canvas, paint, style.Shadow, WidestEdge(style), ShadowDrop);
            paint.MaskFilter = null;
            DrawLines(canvas, paint, style.Rim.Color, style.Rim.Width * FontFace.Em, RimDrop);
        }
        if (layers.HasFlag(TextLayers.Outline))
            DrawLines(canvas, paint, style.Outline.Color, style.Outline.Width * FontFace.Em);
        if (layers.HasFlag(TextLayers.Fill))
        {
            using var gradient = style.FillFoot is { } foot ? Gradient(style.Fill, foot) : null;
            paint.Shader = gradient;
            DrawLines(canvas, paint, style.Fill);
        }
    }

    static float WidestEdge(TextStyle style) => MathF.Max(style.Outline.Width, style.Rim.Width) * FontFace.Em;

    static SKShader Gradient(Color top, Color foot) => SKShader.CreateLinearGradient(
        new SKPoint(0, -CapitalHeight), SKPoint.Empty, [top.ToSkia(), foot.ToSkia()], SKShaderTileMode.Clamp);

    void DrawLines(SKCanvas canvas, SKPaint paint, Color color, float growth = 0, float drop = 0)
    {
        if (color.A <= 0)
            return;
        paint.Color = color.ToSkia();
        for (int i = 0; i < lines.Length; i++)
        {
            var origin = OriginOf(i);
            canvas.Save();
            canvas.Scale(scale);
            canvas.Translate(origin.X, origin.Y + drop);
            lines[i].Draw(canvas, paint, growth);
            canvas.Restore();
        }
    }

    SKPoint OriginOf(int line) =>
        new((extent.X - lines[line].Width) * (int)block.Alignment / 2, Baseline + line * lineStep);

    float HeightOf(int lineCount) => FontFace.Em + (lineCount - 1) * lineStep;

    /// <summary>Breaks at line feeds and, when wrapping, at the largest size whose lines fit the box.</summary>
    ShapedLine[] BreakLines(ref float fitted)
    {
        bool rightToLeft = block.ReadsFromRight;
        var shaped = new Dictionary<string, ShapedLine>();
        ShapedLine Shape(string line) =>
            shaped.TryGetValue(line, out var known) ? known : shaped[line] = new ShapedLine(line, block.Language, rightToLeft);
        float WidthOf(string line) => Shape(line).Width;

        string[] paragraphs = block.Text.Replace('\t', ' ').ReplaceLineEndings("\n").Split('\n');
        if (!block.Wraps || block.Box.X <= 0 || fitted <= 0)
            return Array.ConvertAll(paragraphs, Shape);

        for (float smallest = fitted * SmallestWrappedShare; ; fitted *= ShrinkStep)
        {
            float width = block.Box.X / fitted;
            int count = paragraphs.Sum(paragraph => LineBreaks.Wrap(paragraph, width, WidthOf).Count());
            if (block.Box.Y <= 0 || HeightOf(count) * fitted <= block.Box.Y || fitted < smallest)
                return [.. paragraphs.SelectMany(paragraph => LineBreaks.WrapEvenly(paragraph, width, WidthOf)).Select(Shape)];
        }
    }
}

/// <summary>The coats of paint of a text, from the back.</summary>
[Flags]
public enum TextLayers
{
    Rim = 1,
    Outline = 2,
    Fill = 4,
    All = Rim | Outline | Fill,
}
