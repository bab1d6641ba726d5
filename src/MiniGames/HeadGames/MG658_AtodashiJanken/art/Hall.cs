/*
 * Paints the scenery in two layers, so that the court can stand between them: Ground is the wall
 * with its windows and columns, and AddTable puts a table in front as an object of its own.
 * Everything is painted from back to front, and Window and Column draw around their own middle,
 * moved to x by the painter.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG658;

/// <summary>The hall of a toy palace: windows full of sky behind, and a table with a velvet cloth in front.</summary>
static class Hall
{
    /// <summary>
    /// Height of the table's upper edge. In the sprite that edge lies at 190 + 22 = 212, which is
    /// why AddTable takes 212 off; changing the slab means changing that number too.
    /// </summary>
    const float TableTop = 4;

    static readonly Color Wall = Palette.Rgb(0xF3E2F7), Pillar = Palette.Rgb(0xFFF6EC), Velvet = Palette.Rgb(0x8E6BC8);

    public static Sprite Ground => FlatStage.Ground("Hall", p =>
    {
        p.Fill(p.Whole, (Palette.Rgb(0xE3CDF0), Wall));
        // Stripes of 19 at a step of 38, so stripe and gap are equally wide.
        for (float x = -760; x <= 760; x += 38) p.Fill(Box(19, 900).At(x, 0), Color.White.WithAlpha(0.22f));
        foreach (float x in (float[])[-656, -322, 0, 322, 656]) Window(p, x);
        // About halfway between the windows: 162 lies between 0 and 322, 490 between 322 and 656.
        foreach (float x in (float[])[-490, -162, 162, 490]) Column(p, x);
    });

    /// <summary>In front of the court, so that it hides their feet.</summary>
    public static void AddTable(SceneObject parent)
    {
        var table = Ui.Group(parent, "Table", z: 303);
        Ui.Image(table, Painter.Sprite("Table", Backdrops.Width, 440, p =>
        {
            // Needed three times at the end, for shadow, fill and shine. It is painted after the
            // folds and scallops to cover their upper ends.
            var top = Box(1640, 44, 20).At(0, 190);
            p.Fill(Box(1640, 400).At(0, -20), (Velvet, Palette.Rgb(0x6F4FAE)));
            for (float x = -780; x <= 780; x += 130)
                p.Soft(Box(46, 360).At(x, -30), Palette.Rgb(0xB596EA).WithAlpha(0.35f), blur: 16)
                    .Soft(Box(26, 360).At(x + 62, -30), Palette.Shadow.WithAlpha(0.18f), blur: 14);
            // The scallops are 54 wide at a step of 52, so they overlap slightly and leave no gap.
            for (float x = -780; x <= 780; x += 52)
                p.Clay(Circle(27).At(x, 164), Palette.Rgb(0xA685DE), shine: 0.3f).Clay(Circle(5).At(x, 132), Palette.Brass);
            p.Shadow(top, drop: 8, blur: 8, strength: 0.3f).Fill(top, (Palette.Rgb(0xD9C2F6), Palette.Rgb(0xB797EA)))
                .Fill(Box(1640, 6, 3).At(0, 170), Palette.Brass).Shine(top, 0.6f);
        }, pixelsPerUnit: 1), y: TableTop - 212);
    }

    static void Window(Painter p, float x) => p.At(x, 60, () =>
    {
        // The corner radius is half the width, which makes the ends half circles.
        var arch = Box(190, 420, 95);
        p.Slab(arch.Grown(13), new SlabColors(Pillar, Palette.Rgb(0xF0DCC8), Palette.Rgb(0xD3B3C2)), lip: 5, shadow: false);
        // Clips the hills, which reach down to -310 while the window ends at -210.
        p.Inside(arch, () =>
        {
            p.Fill(arch, (Palette.Rgb(0x8FD3FF), Palette.Rgb(0xDDF4FF)));
            var cloud = Circle(26).At(-46, 40) + Circle(36).At(-10, 52) + Circle(24).At(26, 40) + Box(96, 26, 13).At(-10, 28);
            p.Fill(cloud, Color.White.WithAlpha(0.85f));
            p.Fill(Circle(90).At(-70, -190) + Circle(110).At(60, -200), (Palette.Rgb(0xB9E8A2), Palette.Meadow));
        });
        p.Sunk(arch, depth: 4, strength: 0.2f).Fill(Box(8, 420).At(0, 0) + Box(190, 8).At(0, 10), Pillar);
    });

    static void Column(Painter p, float x) => p.At(x, 0, () =>
    {
        p.Soft(Box(70, 900).At(6, 0), Palette.Shadow.WithAlpha(0.12f), blur: 10).Clay(Box(58, 900, 10), Pillar, shine: 0.2f);
        for (int groove = -1; groove <= 1; groove++)
            p.Fill(Pill(7, 560).At(15 * groove, -60), Palette.Rgb(0xE6CFD6).WithAlpha(0.7f));
        // Comes last, to cover the upper ends of the grooves at 220.
        p.Clay(Box(92, 26, 12).At(0, 244), Palette.Brass).Clay(Box(76, 16, 8).At(0, 222), Pillar);
    });
}
