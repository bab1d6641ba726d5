/*
 * Paints one landscape twice, by day for the upper half of the page and at night for the lower.
 * Paint makes the same strokes both times, and the Outdoors passed to it does the drawing, so the
 * two can be compared piece by piece.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>Shows what grows in the open air of flat games, by day and at night, near and far.</summary>
sealed class OutdoorsGallery : IContent
{
    const float Width = 1136, Height = 320;

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Outdoors", () =>
    {
        var page = GalleryPage.Flat("");
        Ui.Image(page, Painter.Sprite("Day", Width, Height, p => Paint(p, Outdoors.Day)), y: Height / 2);
        Ui.Image(page, Painter.Sprite("Night", Width, Height, p => Paint(p, Outdoors.Night)), y: -Height / 2);
    });

    static void Paint(Painter p, Outdoors light)
    {
        // The order makes the depth: sky, far hill and far trees come first, and what is painted
        // later covers them.
        light.Sky(p).Cloud(p, -470, 110).Cloud(p, 40, 120, 0.6f).Hill(p, Oval(1400, 300).At(-300, -130), far: 0.6f);
        for (int i = 0; i < 6; i++)
            light.Tree(p, -520 + 130 * i, -20, 0.5f, i, far: 0.5f).Fir(p, -455 + 130 * i, -20, 0.5f, far: 0.6f);
        light.Hill(p, Oval(2400, 500).At(0, -320));
        for (int kind = 0; kind < 4; kind++) light.Tree(p, -500 + 130 * kind, -100, 0.9f, kind);
        light.Fir(p, 30, -100, 0.9f).Bush(p, 150, -104).Toadstool(p, 250, -106).Toadstool(p, 290, -110, 0.6f);
        foreach (var (i, petal) in ((Color[])[Color.White, Palette.Rose, Palette.Sunshine, Palette.Lilac]).Index())
            light.Flower(p, 340 + 34 * i, -112, petal);
        // The term i * 7 % 11 scatters the tufts without chance: the first three rise by 0, 7 and
        // 3.
        for (int i = 0; i < 20; i++) light.Tuft(p, -540 + 57 * i, -140 + i * 7 % 11);
    }
}
