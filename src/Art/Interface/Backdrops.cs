/*
 * Builds menu backdrop sprites by painting a pale vertical or patterned ground from one colour.
 * Both public methods go through Ground, which fills the whole area with two lighter tints of the
 * colour and then runs the painting callback on top. Paint picks the callback's work by pattern,
 * while Wallpaper scatters white silhouettes instead. Scatter and Stripes do the repeating, in
 * coordinates whose origin is the middle of the picture.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>The patterns of menu backdrops.</summary>
public enum BackdropPattern
{
    Dots,
    Stripes,
    Gingham,
    Tiles,
    Rays,
    Confetti,
}

/// <summary>Calm pastel grounds for menus, large enough for screens from 4:3 to 21:9.</summary>
public static class Backdrops
{
    public const float Width = 1560;
    public const float Height = 860;

    /// <summary>
    /// Layers add up: where two stripes of the gingham cross, white covers 1 - 0.7 * 0.7 = 0.51.
    /// </summary>
    static readonly Color Veil = Color.White.WithAlpha(0.3f);

    /// <summary>The ground is a pale form of <paramref name="color"/>, which may be any of the palette's paints.</summary>
    public static Sprite Of(BackdropPattern pattern, Color color) => Ground($"{pattern}", color, p => Paint(p, pattern, color));

    /// <summary>Wallpaper with the pale shapes of some pictures.</summary>
    public static Sprite Wallpaper(Color color, params string[] pictures) =>
        Ground(string.Join(' ', pictures), color, p => Scatter(p, 190,
            i => p.Picture(pictures[i % pictures.Length], 68, turn: i % 2 * 30 - 15, alpha: 0.34f, silhouette: Color.White)));

    static Sprite Ground(string name, Color color, Action<Painter> paint) =>
        Painter.Sprite($"Backdrop {name}", Width, Height,
            p => paint(p.Fill(p.Whole, (color.Lighter(0.62f), color.Lighter(0.36f)))), color, pixelsPerUnit: 1);

    static void Paint(Painter p, BackdropPattern pattern, Color color)
    {
        switch (pattern)
        {
            case BackdropPattern.Dots:
                Scatter(p, 96, _ => p.Fill(Circle(15), Veil));
                break;
            case BackdropPattern.Stripes:
                p.At(0, 0, () => Stripes(p, 104), turn: -30);
                break;
            case BackdropPattern.Gingham:
                Stripes(p, 104);
                p.At(0, 0, () => Stripes(p, 104), turn: 90);
                break;
            case BackdropPattern.Tiles:
                // Covers the ground's tints, so that the joint colour shows between the tiles.
                p.Fill(p.Whole, Palette.Joint);
                // Scatter at 132 sets columns 132 and rows 66 apart, which leaves joints of 6 and
                // 9.
                var tile = Box(126, 57, 14);
                Scatter(p, 132, _ =>
                    p.Lip(tile, color.Lighter(0.34f), 2).Fill(tile, (color.Lighter(0.68f), color.Lighter(0.54f))));
                break;
            case BackdropPattern.Rays:
                for (int degrees = 0; degrees < 360; degrees += 20)
                    p.Fill(Pie(Width, degrees - 5, 10), Veil);
                p.Soft(Circle(150), Color.White.WithAlpha(0.7f), blur: 90);
                break;
            case BackdropPattern.Confetti:
                Figure[] bits = [Star(22), Circle(8), Heart(36), Ring(13, 6), Star(15, points: 4, waist: 0.35f)];
                // The turn stays between -25 and 24 degrees: bit 1 gets 12, bit 2 gets -1.
                Scatter(p, 130, i => p.Fill(bits[i % bits.Length].Turned(i * 37 % 50 - 25), Color.White.WithAlpha(0.45f)));
                break;
        }
    }

    static void Stripes(Painter p, float step)
    {
        // Runs to twice the picture's width, so that the corners stay covered when the caller
        // turns the stripes.
        for (float x = -Width; x < Width; x += step)
            p.Fill(Box(step / 2, 2 * Width).At(x, 0), Veil);
    }

    // Rows half a step apart, every other one shifted by half a step.
    static void Scatter(Painter p, float step, Action<int> paint)
    {
        for (int row = 0; row * step / 2 < Height + step; row++)
        {
            // The index grows by 3 per row, so with five motifs row 1 starts at the fourth.
            for (int column = 0; column * step < Width + step; column++)
                p.At((column + row % 2 / 2f) * step - Width / 2, row * step / 2 - Height / 2, () => paint(column + 3 * row));
        }
    }
}
