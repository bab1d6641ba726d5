using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG664;

/// <summary>The suits on their discs, the buttons and what they stand on.</summary>
static class SuitArt
{
    public const float ButtonRadius = 66;

    const float MarkRadius = 52, Lip = 9;

    static readonly Color[] Paints = [Palette.Cherry, Palette.Rgb(0x3F8FF0), Palette.Rgb(0xFFA51F), Palette.Rgb(0x35B36A)];

    public static Sprite Mark(Suit suit) => Painter.Sprite("SuitMark", 130, 130, p =>
    {
        var paint = Paints[(int)suit];
        p.Sticker(Circle(MarkRadius - 5), new(paint.Lighter(0.2f), paint, paint.Darker(0.4f)), border: 5);
        Symbol(p, suit, size: 1);
    }, suit, pixelsPerUnit: 2.4f);

    public static Sprite Button(Suit suit, bool isPressed = false) => Painter.Sprite("SuitButton", 170, 170, p =>
    {
        var (paint, disc) = (Paints[(int)suit], Circle(ButtonRadius - 4));
        if (isPressed) paint = paint.Darker(0.12f);
        p.At(0, isPressed ? 4 - Lip : 4, () =>
        {
            p.Slab(disc, new SlabColors(paint.Lighter(0.28f), paint, paint.Darker(0.5f)), isPressed ? 2 : Lip);
            Symbol(p, suit, size: 1.28f);
        });
    }, (suit, isPressed));

    /// <summary>Around the mark that counts.</summary>
    public static Sprite Frame => Painter.Sprite("SuitFrame", 190, 190, p => p
        .Soft(Circle(80), Color.White.WithAlpha(0.7f), blur: 7)
        .Fill(Ring(78, 9), (Palette.Sunshine, Palette.Tangerine)));

    public static Sprite Board => Painter.Sprite("SuitBoard", 860, 150, p =>
    {
        var board = Pill(812, 104).At(0, -2);
        p.Slab(board, new SlabColors(Palette.Linen, Palette.Counter, Palette.Grain), lip: 7)
            .Sunk(board.Grown(-10), depth: 3, strength: 0.12f);
    });

    public static void Symbol(Painter p, Suit suit, float size)
    {
        var figure = Outline(suit).Scaled(size);
        p.Soft(figure.At(0, -3), Paints[(int)suit].Darker(0.7f).WithAlpha(0.5f), blur: 2.5f)
            .Fill(figure, (Color.White, Palette.Linen.Darker(0.06f)));
    }

    static Figure Outline(Suit suit) => suit switch
    {
        Suit.Heart => Heart(60).At(0, -2),
        Suit.Spade => Heart(54).Scaled(1, -1).At(0, 6) + Stalk,
        Suit.Diamond => Polygon((0, 31), (23, 0), (0, -31), (-23, 0)).Grown(3),
        _ => Circle(14).At(0, 14) + Circle(14).At(-15, -5) + Circle(14).At(15, -5) + Box(14, 14).At(0, 2) + Stalk,
    };

    static Figure Stalk => Curve("M-4 0 Q-3 -18 -12 -26 L12 -26 Q3 -18 4 0Z").Grown(1.5f);
}
