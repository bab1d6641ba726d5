using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG026;

/// <summary>What grows on a skin, painted in shades over its colour. A picture goes once around the food.</summary>
static class SkinPictures
{
    const int Width = 512, Height = 256, Margin = 24;

    /// <summary>A place in the pictures that is left white, for the inside of a peel.</summary>
    public static readonly Vector2 Plain = new(1 - Margin / 2f / Width, 0.5f);

    /// <summary>The short hairs of a kiwi.</summary>
    public static readonly Material Fuzz = Skin("Fuzz", 0.05f, p => Strew(p, 1500, (i, shade) =>
        p.Pen(Line(1, (0, 0), (4 * Shape.Jitter(i, 3), 9 + 4 * Shape.Jitter(i, 4))), shade, 1.5f)));

    /// <summary>A potato's freckles and eyes.</summary>
    public static readonly Material Eyes = Skin("Eyes", 0.15f, p =>
    {
        Strew(p, 420, (i, shade) => p.Fill(Oval(3 + 2 * Shape.Jitter(i, 3), 2.4f), shade));
        Strew(p, 22, (i, _) => p.Soft(Oval(26, 13), Shade(0.3f), blur: 3).Fill(Oval(13, 5).At(0, -1), Shade(0.85f))
            .Pen(Curve("M-12 -5 Q0 -13 12 -5"), Color.White.WithAlpha(0.6f), 2.5f));
    });

    /// <summary>The rings across a carrot.</summary>
    public static readonly Material Rings = Skin("Rings", 0.22f, p => Strew(p, 90, (i, _) =>
    {
        float half = 16 + 12 * Shape.Jitter(i, 3);
        p.Pen(Line(1, (-half, 0), (half, 0)), Shade(0.45f), 2.6f)
            .Pen(Line(1, (-half, -3), (half, -3)), Color.White.WithAlpha(0.3f), 2);
    }));

    /// <param name="angle">Around the food, in degrees; the first side is at 0.</param>
    /// <param name="down">The share of the way from the upper end to the lower.</param>
    public static Vector2 PlaceOf(float angle, float down) => new((45 - angle) / 360 * (1 - 1f * Margin / Width), 1 - down);

    static Color Shade(float strength) => Palette.Cocoa.Darker(0.6f).WithAlpha(strength);

    static Material Skin(string name, float gloss, Action<Painter> paint) => new(name)
    {
        Gloss = gloss,
        Texture = Painter.Texture($"Peel {name}", Width, Height, p =>
        {
            p.Fill(p.Whole, Color.White);
            p.Inside(Box(Width - Margin, Height).At(-Margin / 2f, 0), () => paint(p));
        }, pixelsPerUnit: 1, mipmaps: true),
    };

    /// <summary>Spreads marks evenly, and hands each a dark or a light shade.</summary>
    static void Strew(Painter p, int count, Action<int, Color> mark)
    {
        for (int i = 0; i < count; i++)
        {
            float x = (i * 0.618034f % 1 - 0.5f) * Width, y = ((i + 0.5f) / count - 0.5f) * Height + 6 * Shape.Jitter(i, 1);
            var shade = i % 3 == 0 ? Color.White.WithAlpha(0.5f) : Shade(0.3f + 0.15f * Shape.Jitter(i, 2));
            p.At(x, y, () => mark(i, shade));
        }
    }
}
