using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG646;

/// <summary>Four kinds of sweets for Dad, one for each row of the box: with a tie, a moustache, glasses or a heart.</summary>
static class PieceArt
{
    static readonly Color[] Colors =
        [Palette.Rgb(0x5BB4F5), Palette.Rgb(0xFFC23E), Palette.Rgb(0x5CCB8C), Palette.Rgb(0xF4607A)];

    public static Sprite Thing(int row) => Painter.Sprite("Sweet", 100, 100, p =>
    {
        var (body, top, color) = (Box(88, 86, 26).At(0, 2), Box(68, 62, 20).At(0, 7), Colors[row]);
        p.Lip(body, color.Darker(0.6f), 7).Clay(body, color).Soft(top, color.Lighter(0.3f), blur: 3);
        // Large enough to be told apart while the piece waits beside the box.
        p.At(0, 3.5f, () => Mark(p, row, Color.White.WithAlpha(0.5f)), scale: 1.25f);
        p.At(0, 6, () => Mark(p, row, color.Darker(0.95f)), scale: 1.25f);
    }, row);

    /// <summary>Holds a piece together.</summary>
    public static Sprite Card => Painter.Sprite("SweetCard", 106, 106, p => p.Fill(Box(104, 104, 20), Color.White));

    public static Sprite Shadow => Painter.Sprite("SweetShadow", 140, 140, p =>
        p.Soft(Box(104, 104, 20).At(3, -12), Palette.Shadow.WithAlpha(0.3f), blur: 6), pixelsPerUnit: 1);

    public static Color ColorOf(int row) => Colors[row];

    public static void Mark(Painter p, int row, Color color)
    {
        switch (row)
        {
            case 0:
                p.Fill(Polygon((-9, 24), (9, 24), (6, 11), (-6, 11)).Grown(2)
                    + Polygon((-6, 6), (6, 6), (13, -16), (0, -27), (-13, -16)).Grown(2), color);
                break;
            case 1:
                p.Fill(Curve("M0 7 Q-9 14 -17 6 Q-24 -1 -30 4 Q-27 -14 -13 -11 Q-4 -9 0 -2 Q4 -9 13 -11 Q27 -14 30 4 Q24 -1 17 6 "
                    + "Q9 14 0 7Z").Grown(1), color);
                break;
            case 2:
                p.Pen(Circle(11).At(-15, 0) + Circle(11).At(15, 0), color, 5)
                    .Pen(Curve("M-5 3 Q0 7 5 3 M-26 3 L-30 8 M26 3 L30 8"), color, 4.5f);
                break;
            default: p.Fill(Heart(44), color); break;
        }
    }
}
