using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG646;

/// <summary>The box, whose rows show what belongs there, and the ribbon for a full one.</summary>
static class BoxArt
{
    const float Size = 432;

    static readonly SlabColors Card = new(Palette.Rgb(0xFFF7E6), Palette.Rgb(0xFFE6C0), Palette.Rgb(0xC98A5A));

    static readonly Color Cocoa = Palette.Rgb(0x9A6049);

    static readonly SlabColors Silk = new(Palette.Rgb(0xFFE27A), Palette.Rgb(0xFFB93C), Palette.Rgb(0xD98A2E));

    public static Sprite Tray => Painter.Sprite("GiftTray", 480, 480, p =>
    {
        var inside = Box(410, 410, 18);
        p.Slab(Box(Size, Size, 26), Card, lip: 12).Fill(inside, Cocoa).Sunk(inside, depth: 7, strength: 0.4f);
        foreach (var (x, y) in PackedBox.Cells)
        {
            var (place, color) = (GiftBox.PlaceOf(x, y), PieceArt.ColorOf(y));
            var cell = Box(92, 92, 22).At(place.X, place.Y);
            p.Fill(cell, (Cocoa.Darker(0.7f), Cocoa.Darker(0.35f))).Sunk(cell, depth: 7, strength: 0.4f)
                .Outline(cell.Grown(-1), Cocoa.Lighter(0.18f), 2);
            p.At(place.X, place.Y, () => PieceArt.Mark(p, y, color.WithAlpha(0.85f)), scale: 1.1f);
        }
    }, pixelsPerUnit: 1.5f);

    public static Sprite Ribbon => Painter.Sprite("GiftRibbon", 480, 500, p =>
    {
        var bands = Box(46, Size + 4) + Box(Size + 4, 46);
        p.Shadow(bands, drop: 5, blur: 5).Fill(bands, Silk.Face);
        foreach (float at in (float[])[-15, 15])
            p.Fill(Box(5, Size + 4).At(at, 0) + Box(Size + 4, 5).At(0, at), Color.White.WithAlpha(0.45f));
        foreach (int side in (int[])[-1, 1])
        {
            var loop = Curve("M0 0 Q26 58 84 50 Q112 40 96 10 Q84 -22 0 0Z").Scaled(side, 1).Grown(3);
            var end = Polygon((4, -4), (30, -4), (82, -70), (52, -66), (44, -88)).Scaled(side, 1).Grown(2);
            p.Slab(end, Silk, lip: 4).Slab(loop, Silk, lip: 5).Sunk(Oval(44, 22).Turned(24 * side).At(58 * side, 24), depth: 4);
        }
        p.Slab(Box(44, 38, 14), Silk, lip: 5);
    }, pixelsPerUnit: 1.5f);

    public static SlabColors Greeting => Slabs.Good;

    public static void PaintIcon(Painter p)
    {
        p.Slab(Box(78, 78, 14), Card, lip: 4).Fill(Box(68, 68, 9), Cocoa);
        for (int i = 0; i < 4; i++)
        {
            var (x, y) = (i % 2 == 0 ? -16.5f : 16.5f, i < 2 ? 16.5f : -16.5f);
            var color = PieceArt.ColorOf(i);
            p.Clay(Box(30, 30, 8).At(x, y), color).At(x, y, () => PieceArt.Mark(p, i, color.Darker(0.62f)), scale: 0.42f);
        }
    }
}
