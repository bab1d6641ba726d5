/*
 * Paints the scoop, its shadow, the bowl and the number balloon, handing each to Painter.Sprite as
 * a name, a size and a paint callback. PaintFrame and PaintSheet hold the shared shapes. Frame and
 * Sheet use one each, which lets the player tint them differently and swap only the paper for
 * TornSheet, while Tipped puts both into one picture.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG655;

/// <summary>The paper scoop, whose frame is in the middle of each picture, and the bowl for the catch.</summary>
static class ScoopArt
{
    /// <summary>
    /// The player's F_RAD_POI is a separate constant with the same 95, so changing one alone makes
    /// the picture and that radius disagree.
    /// </summary>
    public const float Radius = 95;

    const float FrameWidth = 13;

    static readonly Color Plastic = Palette.Rgb(0xFF6F91), Paper = Palette.Rgb(0xFFFDF6);

    static readonly SlabColors China = new(Color.White, Palette.Rgb(0xEAF4FF), Palette.Rgb(0x9DB9E0));

    public static Sprite Frame => Painter.Sprite("ScoopFrame", 220, 390, p => PaintFrame(p));

    public static Sprite Sheet => Painter.Sprite("ScoopPaper", 210, 210, p => PaintSheet(p));

    public static Sprite TornSheet => Painter.Sprite("TornPaper", 210, 260, p =>
    {
        var hole = Curve("M-58 30 L-38 24 L-30 46 L-8 34 L8 54 L22 32 L50 38 L46 10 L62 -6 L40 -18 L44 -44 L16 -38 L2 -60 "
            + "L-14 -36 L-42 -46 L-40 -16 L-62 -6Z");
        // The hole is cut out of the disc, not painted over it, so what lies behind the paper
        // shows through.
        p.Fill(Circle(Radius - 4) - hole, Paper.WithAlpha(0.85f)).Pen(hole, Color.White, 3);
        foreach (var (x, turn) in ((float, float)[])[(-26, 12), (8, -8), (34, 16)])
            p.At(x, -40, () => p.Clay(Polygon((-11, 4), (11, 4), (4, -44), (-3, -30)), Paper, shine: 0), turn);
    });

    /// <summary>Tipped to the left, seen from the edge.</summary>
    public static Sprite Tipped => Painter.Sprite("TippedScoop", 300, 330, p => p.At(0, 0, () =>
    {
        // Scaling comes first so that paper and frame narrow alike: the radius of 95 becomes about
        // 59 across.
        p.Canvas.Scale(0.62f, 1);
        PaintSheet(p);
        PaintFrame(p);
    }, turn: 18));

    public static Sprite Shadow => Painter.Sprite("ScoopShadow", 230, 230, p =>
        p.Soft(Ring(Radius + 4, FrameWidth + 8), Palette.Rgb(0x1F5FA8).WithAlpha(0.3f), blur: 5)
            .Soft(Circle(Radius - 10), Palette.Rgb(0x1F5FA8).WithAlpha(0.12f), blur: 5), pixelsPerUnit: 1);

    public static Sprite Bowl => Painter.Sprite("Bowl", 250, 250, p =>
    {
        p.Slab(Circle(104), China, lip: 8);
        // Each arc is moved out to 93 and then turned about the bowl's middle; 12 steps of 30
        // degrees close the circle. Another count needs another angle.
        for (int i = 0; i < 12; i++) p.Fill(Arc(9, 0, 180, 5).At(0, 93).Turned(30 * i), Palette.Rgb(0x4A8FE8));
        p.Fill(Circle(84), (Palette.Rgb(0x9BE4F7), Palette.Rgb(0xC9F4FC))).Sunk(Circle(84), depth: 5, strength: 0.3f)
            .Soft(Arc(66, 110, 60, 8), Color.White.WithAlpha(0.8f), blur: 2);
    });

    public static Sprite Balloon => Painter.Sprite("CatchBalloon", 100, 100, p =>
        p.Sticker(Circle(32) + Polygon((-10, -26), (10, -26), (0, -42)).Grown(1), Slabs.Over));

    public static void PaintFrame(Painter p)
    {
        // The handle's middle is at y = -133 and its hole at -169, which is why Frame is 390 high:
        // 195 below the ring's middle.
        var handle = Box(19, 92, 9).At(0, -Radius - 38);
        p.Clay(handle, Plastic).Fill(Circle(3.5f).At(0, -Radius - 74), Plastic.Darker(0.35f));
        p.Clay(Ring(Radius + FrameWidth / 2, FrameWidth), Plastic);
        p.Soft(Arc(Radius, 105, 50, 4), Color.White.WithAlpha(0.75f), blur: 1);
    }

    public static void PaintSheet(Painter p)
    {
        p.Fill(Circle(Radius - 4), Paper.WithAlpha(0.78f));
        foreach (var (x, y, turn) in ((float, float, float)[])[(-30, 34, 30), (24, 8, 100), (-12, -38, 60), (46, -34, 10)])
            p.Pen(Curve("M-14 0 Q0 5 14 0").Turned(turn).At(x, y), Palette.Rgb(0xE3E9F2), 2.5f);
    }
}
