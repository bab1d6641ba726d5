using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG637;

/// <summary>The shop behind the counter: striped wallpaper, and shelves with tins and jars.</summary>
static class CakeShop
{
    static readonly Color Paper = Palette.Rgb(0xBFE8EA), Wood = Palette.Rgb(0xFFF1DE);

    public static Sprite Ground => FlatStage.Ground("CakeShop", p =>
    {
        p.Fill(p.Whole, (Palette.Rgb(0xA9DDE6), Paper));
        for (float x = -780; x <= 780; x += 60) p.Fill(Box(30, 900).At(x, 0), Color.White.WithAlpha(0.3f));
        foreach (int side in (int[])[-1, 1])
        {
            Shelf(p, 470 * side, 196, 330);
            Shelf(p, 470 * side, 112, 330);
        }
        Bunting(p);
    });

    static void Shelf(Painter p, float x, float y, float width) => p.At(x, y, () =>
    {
        for (int i = 0; i < 6; i++) Ware(p, i + (int)(x + y), (i - 2.5f) * width / 6.4f);
        var board = Box(width, 13, 5);
        p.Shadow(board, drop: 7, blur: 6, strength: 0.2f).Lip(board, Palette.Rgb(0xD9B9A0), 4).Fill(board, (Color.White, Wood));
    });

    /// <summary>A jar, a tin or a little bag, paler than what is sold.</summary>
    static void Ware(Painter p, int number, float x)
    {
        Color color = (Math.Abs(number) % 4) switch
        {
            0 => Palette.Rose, 1 => Palette.Sunshine, 2 => Palette.Lilac, _ => Palette.Mint,
        };
        color = color.Lighter(0.42f);
        switch (Math.Abs(number) % 3)
        {
            case 0: p.Clay(Box(34, 40, 9).At(x, 26), color).Clay(Pill(38, 10).At(x, 48), Wood); break;
            case 1: p.Clay(Pill(40, 28).At(x, 20), color).Clay(Circle(4).At(x, 36), Palette.Brass.Lighter(0.3f)); break;
            default: p.Clay(Box(30, 46, 7).At(x, 29), Wood).Fill(Heart(15).At(x, 28), color.Darker(0.1f)); break;
        }
    }

    static void Bunting(Painter p)
    {
        for (int i = -15; i <= 15; i++)
        {
            float hang = 14 * MathF.Cos(MathF.PI * i / 3);
            Color color = (Math.Abs(i) % 3) switch { 0 => Palette.Rose, 1 => Palette.Sunshine, _ => Color.White };
            p.Clay(Polygon((-18, 0), (18, 0), (0, -34)).Grown(2).At(52 * i, 314 + hang), color.Lighter(0.3f), shine: 0.3f);
        }
    }
}
