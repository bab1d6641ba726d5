using SkiaSharp;

namespace Kelu.Art;

/// <summary>
/// Paints a sprite in the game's look: design units, the origin in the middle, y up. Leave some 20 units free around
/// whatever has a shadow.
/// <code>Painter.Sprite("badge", 120, 120, p => p.Slab(Figure.Circle(40), Palette.Mint).Picture("carrot", 56))</code>
/// </summary>
public sealed partial class Painter
{
    const float ShineWidth = 3;

    Painter(SKCanvas canvas, float width, float height)
    {
        Canvas = canvas;
        Width = width;
        Height = height;
    }

    /// <summary>For what the painter cannot do itself; it has the painter's coordinates.</summary>
    public SKCanvas Canvas { get; }

    public float Width { get; }

    public float Height { get; }

    /// <summary>The whole sprite as a figure.</summary>
    public Figure Whole => Figure.Box(Width + 2, Height + 2);

    public Painter Fill(Figure figure, Ink ink) => Soft(figure, ink, blur: 0);

    /// <summary>Fills with a blurred edge: glows, cheeks, steam.</summary>
    public Painter Soft(Figure figure, Ink ink, float blur)
    {
        using var shader = ink.Top == ink.Bottom ? null : SKShader.CreateLinearGradient(
            new SKPoint(0, figure.Top), new SKPoint(0, figure.Bottom), [ink.Top.ToSkia(), ink.Bottom.ToSkia()],
            SKShaderTileMode.Clamp);
        using var mask = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        using var paint = new SKPaint { IsAntialias = true, Shader = shader, MaskFilter = mask };
        paint.Color = shader == null ? ink.Top.ToSkia() : SKColors.White;
        Canvas.DrawPath(figure.Path, paint);
        return this;
    }

    /// <summary>Draws a line along the figure's edge, half of it outside.</summary>
    public Painter Outline(Figure figure, Ink ink, float thickness) => Fill(figure.Stroked(thickness), ink);

    /// <summary>Follows the figure's edge with a round pen; exact also for figures of a few units that are shown large.</summary>
    public Painter Pen(Figure figure, Color color, float thickness)
    {
        using var pen = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = thickness, Color = color.ToSkia() };
        (pen.StrokeCap, pen.StrokeJoin) = (SKStrokeCap.Round, SKStrokeJoin.Round);
        Canvas.DrawPath(figure.Path, pen);
        return this;
    }

    public Painter Shadow(Figure figure, float drop = 7, float blur = 6, float strength = 0.3f) =>
        Soft(figure.At(0, -drop), Palette.Shadow.WithAlpha(strength), blur);

    /// <summary>The soft line of light inside the upper edge, fading out towards the middle.</summary>
    public Painter Shine(Figure figure, float strength = 0.7f, float inset = 4)
    {
        var light = Color.White.WithAlpha(strength);
        var upperPart = Figure.Box(4 * Width, figure.Top - figure.Bottom).At(0, figure.Top - 0.1f * (figure.Top - figure.Bottom));
        var line = figure.Grown(-inset).Stroked(Math.Min(ShineWidth, inset)) & upperPart;
        return Soft(line, (light, light.WithAlpha(0)), blur: inset / 3);
    }

    /// <summary>Shade inside the upper edge, which makes the figure look sunk.</summary>
    public Painter Sunk(Figure figure, float depth = 3, float strength = 0.28f) =>
        Inside(figure, () =>
            Soft(figure.Grown(3 * depth) - figure.At(0, -depth), Palette.Shadow.WithAlpha(strength), depth * 0.8f));

    /// <summary>A plump piece of shiny clay, as figures are made of.</summary>
    public Painter Clay(Figure figure, Color color, float shine = 0.6f) =>
        Fill(figure, (color.Lighter(0.2f), color.Darker(0.2f))).Shine(figure, shine, inset: 3.5f);

    /// <summary>A piece of clay: shadow, lip, face and shine.</summary>
    public Painter Slab(Figure figure, SlabColors colors, float lip = 6, bool shadow = true)
    {
        if (shadow)
            Shadow(figure, drop: 1.7f * lip, blur: lip * 0.85f);
        return Lip(figure, colors.Lip, lip).Fill(figure, colors.Face).Shine(figure, inset: Math.Clamp(lip, 2, 4));
    }

    /// <summary>The side of a slab, seen below its face.</summary>
    public Painter Lip(Figure figure, Color color, float depth)
    {
        for (float drop = depth; drop > 0; drop -= 2)
            Fill(figure.At(0, -drop), color);
        return this;
    }

    /// <summary>A figure with a white border and a shadow, which stands out on any ground.</summary>
    public Painter Sticker(Figure figure, SlabColors colors, float border = 4)
    {
        var edge = figure.Grown(border);
        return Shadow(edge, border + 1, border * 0.7f).Lip(edge, colors.Lip, border * 0.7f).Fill(edge, Color.White)
            .Fill(figure, colors.Face).Shine(figure, 0.55f, inset: 3);
    }

    /// <summary>Whatever <paramref name="paint"/> draws gets a white border and a shadow, like a sticker.</summary>
    public Painter CutOut(Action paint, float border = 4)
    {
        // A blur whose faint rim is made solid swells any shape evenly, with round corners.
        using var swollen = SKImageFilter.CreateBlur(border * 0.6f, border * 0.6f);
        using var whitened = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 24, -1.2f]);
        using var rim = SKImageFilter.CreateColorFilter(whitened, swollen);
        using var bordered = SKImageFilter.CreateMerge(rim, null);
        using var shadowed = SKImageFilter.CreateDropShadow(0, -0.8f * border, 0.6f * border, 0.6f * border,
            Palette.Shadow.WithAlpha(0.4f).ToSkia(), bordered);
        return Layer(paint, new SKPaint { ImageFilter = shadowed });
    }

    /// <summary>Of whatever <paramref name="paint"/> draws, only the shape, in one colour.</summary>
    public Painter Silhouette(Action paint, Color color)
    {
        using var flat = SKColorFilter.CreateBlendMode(color.ToSkia(), SKBlendMode.SrcIn);
        return Layer(paint, new SKPaint { ColorFilter = flat });
    }

    /// <summary>Takes away what was painted where <paramref name="paint"/> draws.</summary>
    public Painter Without(Action paint) => Layer(paint, new SKPaint { BlendMode = SKBlendMode.DstOut });

    /// <summary>Whatever <paramref name="paint"/> draws shows only inside the figure.</summary>
    public Painter Inside(Figure figure, Action paint)
    {
        Canvas.Save();
        Canvas.ClipPath(figure.Path, antialias: true);
        paint();
        Canvas.Restore();
        return this;
    }

    /// <summary>Whatever <paramref name="paint"/> draws is scaled, turned against the clock and moved.</summary>
    public Painter At(float x, float y, Action paint, float turn = 0, float scale = 1)
    {
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.RotateDegrees(turn);
        Canvas.Scale(scale);
        paint();
        Canvas.Restore();
        return this;
    }

    /// <summary>Draws a picture of the set. With <paramref name="silhouette"/>, only its shape in that colour.</summary>
    public Painter Picture(
        string name, float size, float x = 0, float y = 0, float turn = 0, float alpha = 1, bool shadow = false,
        Color? silhouette = null)
    {
        using var flat = silhouette is { } color ? SKColorFilter.CreateBlendMode(color.ToSkia(), SKBlendMode.SrcIn) : null;
        var shade = Palette.Shadow.WithAlpha(0.35f).ToSkia();
        using var dropShadow = shadow ? SKImageFilter.CreateDropShadow(0, size / 20, size / 28, size / 28, shade) : null;
        using var paint =
            new SKPaint { Color = Color.White.WithAlpha(alpha).ToSkia(), ColorFilter = flat, ImageFilter = dropShadow };
        return Upright(x, y, turn, () => Pictures.Draw(Canvas, name, SKRect.Create(-size / 2, -size / 2, size, size), paint));
    }

    /// <summary>Fills the whole sprite with an image.</summary>
    public Painter Image(SKImage image) => Upright(0, 0, 0, () =>
        Canvas.DrawImage(image, SKRect.Create(-Width / 2, -Height / 2, Width, Height),
            new SKSamplingOptions(SKFilterMode.Linear)));

    /// <summary>
    /// Paints centred letters into the sprite. What is translated belongs in a <see cref="TextRenderer"/> instead, or where it
    /// is a part of the picture, in <see cref="PaintedWords"/>.
    /// </summary>
    public Painter Text(string text, TextStyle style, float x = 0, float y = 0, float turn = 0, float maxWidth = 0) =>
        Text(new TextBlock(text, style.Size) { Box = new Vector2(maxWidth, 0) }, style, x, y, turn);

    /// <summary>With a greatest height, the words break into lines before they shrink.</summary>
    public Painter Text(
        PaintedWords words, TextStyle style, float maxWidth, float maxHeight = 0, float x = 0, float y = 0, float turn = 0) =>
        Text(new TextBlock(words.Text, style.Size)
        {
            Language = words.Language, Box = new Vector2(maxWidth, maxHeight), Wraps = maxHeight > 0,
        }, style, x, y, turn);

    Painter Text(in TextBlock block, TextStyle style, float x, float y, float turn)
    {
        var layout = new TextLayout(block);
        return Upright(x, y, turn, () =>
        {
            Canvas.Translate(-layout.Size.X / 2, -layout.Size.Y / 2);
            layout.Draw(Canvas, style);
        });
    }

    Painter Layer(Action paint, SKPaint mix)
    {
        using (mix) Canvas.SaveLayer(mix);
        paint();
        Canvas.Restore();
        return this;
    }

    // Pictures and letters are made for a canvas whose y runs down.
    Painter Upright(float x, float y, float turn, Action paint) => At(x, y, () =>
    {
        Canvas.Scale(1, -1);
        paint();
    }, turn);
}
