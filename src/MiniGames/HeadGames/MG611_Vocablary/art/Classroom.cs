/*
 * Paints the backdrop of the lesson from back to front: wall, framed blackboard with chalk
 * drawings, then the desk with its grain, three crayons and an eraser. What comes later covers
 * what came before, so the order of the calls matters. The height of the desk's edge is shared
 * with Pupils, which stands its figures there.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG611;

/// <summary>A classroom: a blackboard full of chalk drawings, and the desk in front of it.</summary>
static class Classroom
{
    /// <summary>The far edge of the desk.</summary>
    public const float Desk = 38;

    static readonly Color Wall = Palette.Rgb(0xFFE3B8), Slate = Palette.Rgb(0x74BFA4), Wood = Palette.Rgb(0xF3B98C);

    public static Sprite Ground => FlatStage.Ground("Classroom", p =>
    {
        p.Fill(p.Whole, (Wall.Lighter(0.3f), Wall));
        var board = Box(1010, 420, 10).At(0, 170);
        // The frame is the board grown by 14, of which the slate then leaves only the rim. Inside
        // keeps the chalk on the slate.
        p.Shadow(board.Grown(14), drop: 8, blur: 10, strength: 0.25f).Clay(board.Grown(14), Wood.Darker(0.12f), shine: 0.3f)
            .Fill(board, (Slate.Lighter(0.1f), Slate.Darker(0.08f))).Inside(board, () => Chalk(p));
        p.Sunk(board, depth: 5, strength: 0.2f);
        // Half of the 600 lies below the centre and half above, so the upper edge comes out at
        // Desk. It hides the lowest part of the board, which reaches down to -40.
        var desk = Box(1600, 600, 4).At(0, Desk - 300);
        p.Soft(desk.At(0, 10), Palette.Shadow.WithAlpha(0.25f), blur: 9).Fill(desk, (Wood.Lighter(0.35f), Wood))
            .Fill(Box(1600, 8).At(0, Desk - 4), Wood.Lighter(0.6f));
        // The remainders scatter the grain in the same way each time: stroke 7 gets 1477 % 1420 =
        // 57 and 329 % 330 = 329, thus x -643 and y -321.
        for (int i = 0; i < 26; i++)
            p.Pen(Curve("M-90 0 Q-30 7 30 0 Q70 -5 120 2").At(-700 + 211 * i % 1420, Desk - 30 - 47 * i % 330),
                Wood.Darker(0.1f), 2.5f);
        Crayon(p, -492, -206, 24, Palette.Coral);
        Crayon(p, -470, -232, -12, Palette.Sky);
        Crayon(p, 486, -216, 62, Palette.Mint);
        Eraser(p, 500, -120);
    });

    static void Chalk(Painter p)
    {
        var white = Color.White.WithAlpha(0.55f);
        foreach (var (x, y, size) in ((float, float, float)[])[(-400, 250, 150), (380, 262, 130), (20, 60, 190)])
            p.Soft(Oval(2 * size, size).At(x, y), Color.White.WithAlpha(0.1f), blur: 26);
        // The curve runs left from its anchor, so -190 and 350 give mirrored waves, from -350 to
        // -190 and from 190 to 350.
        foreach (int side in (int[])[-1, 1])
            p.Pen(Curve("M-160 0 Q-140 16 -120 0 Q-100 -16 -80 0 Q-60 16 -40 0 Q-20 -16 0 0")
                .At(side < 0 ? -190 : 350, 184), white, 3.5f);
        p.Pen(Curve("M-30 0 Q-14 -16 6 0 Q-14 16 -30 0 M6 0 L18 -10 L18 10 Z").At(-300, 222), white, 4);
    }

    static void Crayon(Painter p, float x, float y, float turn, Color color) => p.At(x, y, () =>
    {
        var crayon = Box(74, 17, 4) + Polygon((37, 6), (37, -6), (52, 0)).Grown(2);
        p.Shadow(crayon, drop: 4, blur: 4).Clay(crayon, color).Fill(Box(34, 17).At(-6, 0), Color.White.WithAlpha(0.6f));
    }, turn);

    static void Eraser(Painter p, float x, float y) => p.At(x, y, () =>
    {
        var eraser = Box(76, 34, 8);
        p.Shadow(eraser, drop: 5, blur: 5).Lip(eraser, Palette.Rgb(0xD9D0DE), 8).Clay(eraser, Palette.Lilac);
    }, turn: -14);
}
