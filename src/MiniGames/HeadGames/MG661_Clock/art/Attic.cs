/*
 * Paints the room behind the game and places the nightstand in it. Ground layers wall, wallpaper
 * print, window and roof in that order, so each covers what it overlaps. The nightstand is an
 * image of its own, so that the sleepers fit between the two.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG661;

/// <summary>An attic bedroom with a round window, through which the sun rises behind the clock.</summary>
static class Attic
{
    const float TableTop = -160, WindowRadius = 236;

    static readonly Color Frame = Palette.Rgb(0xFFF6EA), Wood = Palette.Rgb(0xF2C08C);

    public static Sprite Ground => FlatStage.Ground("Attic", p =>
    {
        p.Fill(p.Whole, (Palette.Rgb(0x9FB0EE), Palette.Rgb(0xD5D6FA)));
        for (int i = 0; i < 120; i++) Print(p, i);
        Window(p);
        foreach (int side in (int[])[-1, 1]) Roof(p, side);
    });

    /// <summary>In front of the sleepers, whose feet it hides.</summary>
    public static void AddNightstand(SceneObject parent)
    {
        var stand = Ui.Group(parent, "Nightstand", z: 303);
        Ui.Image(stand, Painter.Sprite("Nightstand", Backdrops.Width, 320, p =>
        {
            // Its upper edge lies at 134 + 20 = 154 in the image, which is therefore placed 154
            // below TableTop: the edge ends up exactly at -160.
            var top = Box(1640, 40, 16).At(0, 134);
            p.Fill(Box(1640, 300).At(0, -20), (Palette.Rgb(0xFFF3E2), Palette.Rgb(0xF3DCC8)));
            foreach (int drawer in (int[])[-2, -1, 0, 1, 2])
            {
                var front = Box(244, 116, 22).At(256 * drawer, 48);
                p.Fill(front, Palette.Rgb(0xF9E6D2)).Sunk(front, depth: 3, strength: 0.12f);
            }
            p.Shadow(top, drop: 7, blur: 7, strength: 0.3f).Lip(top, Wood.Darker(0.3f), 8)
                .Fill(top, (Wood.Lighter(0.35f), Wood)).Shine(top, 0.7f);
        }, pixelsPerUnit: 1), y: TableTop - 154);
    }

    static void Print(Painter p, int i)
    {
        // The 120 prints make 8 rows of 15, and each odd row is shifted by half a step. Print 16
        // is in row 1, column 1: x = -6 * 108 + 54 = -594, y = -2.5 * 104 = -260.
        float x = (i % 15 - 7) * 108 + i / 15 % 2 * 54, y = (i / 15 - 3.5f) * 104;
        // As a row has an odd number of prints, stars and moons alternate between rows too.
        if (i % 2 == 0) p.Fill(Star(11, waist: 0.55f).Turned(17 * i).At(x, y), Color.White.WithAlpha(0.32f));
        else p.Fill((Circle(11) - Circle(10).At(6, 3)).At(x, y), Color.White.WithAlpha(0.28f));
    }

    static void Window(Painter p) => p.At(0, 14, () =>
    {
        var pane = Circle(WindowRadius);
        p.Slab(pane.Grown(20), new SlabColors(Frame, Palette.Rgb(0xF2DFCF), Palette.Rgb(0xC9AFC4)), lip: 7);
        p.Inside(pane, () =>
        {
            p.Fill(pane, (Palette.Rgb(0x9AD8FF), Palette.Rgb(0xFFF0C4)));
            for (int ray = 0; ray < 16; ray++) p.Fill(Pie(420, 22.5f * ray, 11).At(0, -20), Color.White.WithAlpha(0.2f));
            foreach (var (x, y, size) in ((float, float, float)[])[(-212, 44, 0.7f), (160, 60, 0.8f), (90, 178, 0.6f)])
                p.At(x, y, () => p.Fill(Circle(24) + Circle(30).At(30, 8) + Circle(20).At(58, -2) + Box(70, 22, 11).At(28, -13),
                    Color.White.WithAlpha(0.85f)), scale: size);
            p.Fill(Circle(170).At(-150, -240), (Palette.Rgb(0xC3EBA4), Palette.Meadow))
                .Fill(Circle(190).At(150, -268), (Palette.Rgb(0xB2E39A), Palette.Meadow));
        });
        p.Sunk(pane, depth: 5, strength: 0.2f);
    });

    /// <summary>The slope of the roof, with its boards and the beam that carries them.</summary>
    static void Roof(Painter p, int side)
    {
        // Edge and boards both fall at 45 degrees: board 1 runs from (286, 440) to (800, -74), 514
        // across and 514 down. A side of -1 mirrors it all.
        p.Inside(Polygon((230 * side, 440), (790 * side, 440), (790 * side, -120)), () =>
        {
            p.Fill(p.Whole, (Palette.Rgb(0xE9C3A6), Palette.Rgb(0xF6D9BE)));
            for (int board = 1; board < 9; board++)
                p.Pen(Line(1, ((230 + 56 * board) * side, 440), (800 * side, -130 + 56 * board)), Palette.Rgb(0xD9AC90), 3);
        });
        // Centred on the middle of the sloping edge, (230 + 790) / 2 = 510 and (440 - 120) / 2 =
        // 160, to cover the seam.
        var beam = Box(860, 26, 8).Turned(-45 * side).At(510 * side, 160);
        p.Shadow(beam, drop: 7, blur: 7, strength: 0.2f).Clay(beam, Wood, shine: 0.4f);
    }
}
