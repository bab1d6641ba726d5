/*
 * Paints the still background for the stage in one sprite, from back to front: wall, windows,
 * beams, and last the mats with their seams. MG626_Scene hands it to FlatStage.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG626;

/// <summary>A tea house with paper windows, straw mats, and a cherry tree outside.</summary>
static class TeaHouse
{
    /// <summary>Where the mats begin.</summary>
    public const float Floor = -140;

    static readonly Color Wall = Palette.Rgb(0xDDEBC8), Beam = Palette.Rgb(0xC08A6A), Mat = Palette.Rgb(0xD9E2A0);

    static readonly (float X, float Y)[] Blossoms =
        [(62, 132), (24, 108), (44, 12), (10, 22), (-72, 122), (-46, 104), (-20, 52), (70, 96), (-96, -40)];

    public static Sprite Ground => FlatStage.Ground("TeaHouse", p =>
    {
        p.Fill(p.Whole, (Wall.Lighter(0.35f), Wall));
        // The inner windows, with their frames, begin 373 from the middle, which leaves the wall
        // free for the great scroll.
        foreach (int side in (int[])[-1, 1])
        {
            Window(p, 480 * side);
            Window(p, 700 * side);
        }
        p.Clay(Box(1600, 26, 4).At(0, 268), Beam, shine: 0.3f).Clay(Box(1600, 18, 4).At(0, Floor + 6), Beam, shine: 0.3f);
        // The upper edge is at -143, just where the lower beam ends, so no wall shows between
        // them.
        p.Fill(Box(1600, 700).At(0, Floor - 353), (Mat.Lighter(0.25f), Mat.Darker(0.04f)));
        for (float y = Floor - 12; y > -440; y -= 9) p.Fill(Box(1600, 1.6f).At(0, y), Palette.Rgb(0xB9C77C).WithAlpha(0.45f));
        // The seams spread towards the viewer: 330 becomes 198 at the wall and 379.5 at the front,
        // and the width grows from 14 to 22.
        foreach (float x in (float[])[-620, -330, 0, 330, 620])
            p.Fill(Polygon((0.6f * x - 7, Floor - 4), (0.6f * x + 7, Floor - 4), (1.15f * x + 11, -440), (1.15f * x - 11, -440)),
                Palette.Rgb(0x5F9C83));
    });

    /// <summary>
    /// All inside is counted from the window's middle, the blossoms too.
    /// </summary>
    static void Window(Painter p, float x) => p.At(x, 70, () =>
    {
        var frame = Box(196, 370, 6);
        p.Clay(frame.Grown(9), Beam, shine: 0.3f).Fill(frame, (Palette.Rgb(0xFFFDF4), Palette.Rgb(0xFFF3DA)));
        p.Inside(frame, () =>
        {
            // The tree's shadow on the paper.
            var branch = Curve("M-110 -60 Q-50 -20 -20 50 Q0 100 60 130 M-40 10 Q0 20 40 10 M-10 70 Q-40 110 -70 120");
            p.Soft(branch.Stroked(9), Palette.Rgb(0xE7B8C0).WithAlpha(0.7f), blur: 4);
            foreach (var (fx, fy) in Blossoms)
                p.Soft(Star(19, points: 5, waist: 0.66f).At(fx, fy), Palette.Rgb(0xFFB9CC).WithAlpha(0.85f), blur: 3);
        });
        // Painted over the shadow. Steps of 49 cut the width of 196 into four, and those of 62 the
        // height into about six.
        for (int bar = -1; bar <= 1; bar++) p.Fill(Box(6, 370).At(49 * bar, 0), Beam.Lighter(0.15f));
        for (int bar = -2; bar <= 2; bar++) p.Fill(Box(196, 6).At(0, 62 * bar), Beam.Lighter(0.15f));
    });
}
