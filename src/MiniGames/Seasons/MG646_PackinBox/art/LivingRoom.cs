using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG646;

/// <summary>The table at which Dad's present is packed, in front of a wall that is decorated for him.</summary>
static class LivingRoom
{
    const float Edge = 204, EdgeHeight = 60;

    static readonly Color Wall = Palette.Rgb(0xCBEBD9), Stripe = Palette.Rgb(0xDDF4E4), Table = Palette.Rgb(0xFBE3BE);

    public static Sprite Ground => FlatStage.Ground("LivingRoom", p =>
    {
        p.Fill(p.Whole, Wall);
        for (int i = -14; i <= 14; i++) p.Fill(Box(28, 140).At(56 * i, 260), Stripe);
        p.Pen(Curve("M-800 322 Q-640 286 -480 322 Q-320 286 -160 322 Q0 286 160 322 Q320 286 480 322 Q640 286 800 322"),
            Palette.Linen, 3);
        for (int i = -12; i <= 12; i++)
        {
            float x = 64 * i + 32, sag = 18 * Maths.Sin(180 * Maths.Repeat(x + 160, 320) / 320);
            p.At(x, 300 - sag, () => PieceArt.Mark(p, 0, PieceArt.ColorOf((i + 12) % 4).Lighter(0.15f)), scale: 0.62f);
        }
        p.Fill(Box(1600, 700).At(0, Edge - 350), Table);
        for (int i = 1; i < 7; i++) p.Fill(Box(1600, 3).At(0, Edge - 84 * i), Palette.Rgb(0xF5D9AE));
        Spool(p, -492, 96);
        Wrap(p, -492, -92);
        Cup(p, 492, 92);
        Letter(p, 492, -96);
        foreach (int side in (int[])[-1, 1])
        {
            var mat = Box(168, 446, 30).At(325 * side, -94);
            p.Fill(mat, Palette.Rgb(0xFFF4DC)).Outline(mat.Grown(-9), Palette.Rgb(0xF3CF9B), 3);
        }
    });

    /// <summary>The back of the table, which hides what is below it of those who sit there.</summary>
    public static Sprite TableEdge => Painter.Sprite("TableEdge", Backdrops.Width, EdgeHeight, p =>
        p.Fill(p.Whole, Table).Fill(Box(1600, 7).At(0, EdgeHeight / 2 - 3), Color.White.WithAlpha(0.75f))
            .Fill(Box(1600, 3).At(0, EdgeHeight / 2 - 8), Palette.Rgb(0xF3CF9B)), pixelsPerUnit: 1);

    public static float TableEdgeHeight => Edge - EdgeHeight / 2;

    static void Spool(Painter p, float x, float y) => p.At(x, y, () =>
    {
        var ribbon = Palette.Rgb(0xFFC85A);
        p.Pen(Curve("M20 -26 Q60 -50 34 -74 Q10 -92 -10 -72"), ribbon.Darker(0.08f), 10).Shadow(Circle(42), drop: 6, blur: 5)
            .Clay(Circle(42), ribbon).Outline(Circle(31), ribbon.Darker(0.15f), 2.5f).Clay(Circle(19), Palette.Linen)
            .Fill(Circle(8), Palette.Rgb(0xD9B48C));
    });

    /// <summary>A roll of paper for presents.</summary>
    static void Wrap(Painter p, float x, float y) => p.At(x, y, () =>
    {
        var roll = Pill(40, 150);
        p.Shadow(roll, drop: 6, blur: 5).Clay(roll, Palette.Rgb(0x7CC8F2));
        p.Inside(roll, () =>
        {
            for (int i = 0; i < 9; i++) p.Fill(Circle(5).At(i % 2 == 0 ? -9 : 9, 17 * i - 68), Color.White.WithAlpha(0.85f));
        });
    }, turn: 14);

    static void Cup(Painter p, float x, float y) => p.At(x, y, () =>
        p.Slab(Circle(46), Slabs.Cream, lip: 4).Pen(Circle(11).At(40, 16), Palette.Coral, 8).Clay(Circle(32), Palette.Coral)
            .Fill(Circle(25), Palette.Rgb(0x8C5A42)).Fill(Heart(22), Palette.Rgb(0xF3D7B4)));

    static void Letter(Painter p, float x, float y) => p.At(x, y, () =>
    {
        var card = Box(92, 112, 8);
        p.Shadow(card, drop: 6, blur: 5).Fill(card, Color.White).Outline(card.Grown(-8), Palette.Rgb(0xBFE5CF), 3);
        p.At(0, 16, () => PieceArt.Mark(p, 1, Palette.Rgb(0xA9705A)));
        p.At(0, -20, () => PieceArt.Mark(p, 3, PieceArt.ColorOf(3)), scale: 0.6f);
    }, turn: -9);
}
