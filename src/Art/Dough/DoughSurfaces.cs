/*
 * Paints the pictures that give dough its grain. Flecked strews short translucent arcs over white,
 * and their count, length, width and colour tell coarse mince from fine crumbs, while Silky stays
 * plain white.
 */
using SkiaSharp;

namespace Kelu.Art;

/// <summary>The grain of dough before and after kneading: nearly white pictures, which the dough's own colours tint.</summary>
public static class DoughSurfaces
{
    public const string RoughName = "dough_rough";

    const int Side = 384;

    public static readonly Texture Mince =
        Flecked(RoughName, count: 700, length: 13, width: 4.5f, Palette.MeatRaw.WithAlpha(0.2f));
    public static readonly Texture Crumbly = Flecked(RoughName, count: 600, length: 3, width: 4, Palette.Grain.WithAlpha(0.13f));
    public static readonly Texture KneadedMince =
        Flecked("dough_kneaded", 300, length: 8, width: 5, Palette.MeatRaw.WithAlpha(0.13f));
    public static readonly Texture Silky = Texture.Plain("dough_silky", 4, 4, Color.White);

    static Texture Flecked(string name, int count, float length, float width, Color color) => new(name, Side, Side, canvas =>
    {
        canvas.Clear(SKColors.White);
        using var brush = new SKPaint
        {
            ColorF = new(color.R, color.G, color.B, color.A),
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
        };
        // Each arc is a stroke of its own, so flecks grow stronger where they cross: two of alpha
        // 0.2 cover 0.36 together.
        for (int i = 0; i < count; i++)
        {
            var curl = SKRect.Create(Side * Shape.Jitter(i, 1), Side * Shape.Jitter(i, 2), length, length);
            // At length 13 the open arc is about 15 pixels long. At length 3 and width 4 the
            // stroke is wider than its circle, which leaves little more than a dot.
            canvas.DrawArc(curl, 360 * Shape.Jitter(i, 3), 130, useCenter: false, brush);
        }
    }) { Mipmaps = true };
}
