/*
 * Paints the still background of the station from back to front: sky, sun, clouds, far hills,
 * houses, near hill and flowers. The order matters, as each layer covers what was painted before
 * it. Cloud and House draw around their own origin, and Ground sets them down with the places and
 * sizes from the two tables.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG662;

/// <summary>Spring hills behind the platform, with some houses in the morning sun.</summary>
static class Hills
{
    static readonly Color Plaster = Palette.Rgb(0xFFF3E2), Roof = Palette.Rgb(0xF3A48C), Pane = Palette.Rgb(0xBFE0EE);

    static readonly (float X, float Y, float Size)[] Clouds =
        [(-420, 262, 1), (-60, 232, 0.8f), (338, 214, 0.8f), (640, 286, 0.9f), (-680, 220, 0.8f)];

    static readonly (float X, float Y, float Size)[] Houses =
        [(-560, 178, 0.9f), (-500, 188, 0.7f), (560, 166, 0.8f), (620, 160, 1), (-190, 150, 0.6f), (150, 150, 0.7f)];

    public static Sprite Ground => FlatStage.Ground("Hills", p =>
    {
        p.Fill(p.Whole, (Palette.Rgb(0xFFD9A8), Palette.Rgb(0xFFF4D6)));
        p.Soft(Circle(70).At(250, 250), Palette.Rgb(0xFFF6C9), blur: 14);
        foreach (var (x, y, size) in Clouds) p.At(x, y, () => Cloud(p), scale: size);
        p.Fill(Oval(820, 260).At(-420, 70), (Palette.Rgb(0xD9EDA0), Palette.Rgb(0xB7DE8C)))
            .Fill(Oval(900, 230).At(380, 64), (Palette.Rgb(0xCFE894), Palette.Rgb(0xACD884)));
        foreach (var (x, y, size) in Houses) p.At(x, y, () => House(p), scale: size);
        p.Fill(Oval(1900, 150).At(0, 52), (Palette.Rgb(0xC2E58E), Palette.Rgb(0x9FD27C)));
        // The sine takes radians, so steps of 4 scatter the flowers instead of forming a smooth
        // wave: i = 0, 1 and 2 give heights of 96, about 89 and about 105.
        for (int i = -20; i <= 20; i++)
            p.Fill(Circle(5).At(41 * i, 96 + 9 * MathF.Sin(4 * i)), i % 2 == 0 ? Color.White : Palette.Rose.Lighter(0.3f));
    });

    /// <summary>
    /// The puffs are joined into one shape first; filled singly, the see-through white would grow
    /// denser where they overlap.
    /// </summary>
    static void Cloud(Painter p) => p.Fill(
        Circle(24) + Circle(30).At(30, 8) + Circle(20).At(58, -2) + Box(70, 22, 11).At(28, -13), Color.White.WithAlpha(0.8f));

    static void House(Painter p) => p.Fill(Box(46, 40, 4), Plaster)
        .Fill(Polygon((-28, 0), (28, 0), (0, 28)).Grown(3).At(0, 20), Roof)
        .Fill(Box(11, 15, 4).At(-9, 2) + Box(11, 15, 4).At(10, 2), Pane);
}
