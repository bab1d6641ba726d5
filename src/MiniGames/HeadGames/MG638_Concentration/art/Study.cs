using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG638;

/// <summary>The mole's study: a wall of cork above a long shelf.</summary>
static class Study
{
    /// <summary>Where things stand.</summary>
    public const float Shelf = -262;

    static readonly Color Cork = Palette.Rgb(0xF2D3A8), Wood = Palette.Rgb(0xC98A62);

    public static Sprite Ground => FlatStage.Ground("Study", p =>
    {
        p.Fill(p.Whole, (Cork.Lighter(0.35f), Cork));
        for (int i = 0; i < 900; i++)
        {
            var (x, y) = Spot(i);
            var speck = (i % 3) switch { 0 => Palette.Rgb(0xD9AE7C), 1 => Palette.Rgb(0xFFF0D6), _ => Palette.Rgb(0xE6BE8E) };
            p.Fill(Oval(5 + i % 4 * 3, 3 + i % 3 * 2).Turned(40 * i % 180).At(x, y), speck.WithAlpha(0.55f));
        }
        p.Soft(Circle(420).At(-60, 300), Color.White.WithAlpha(0.28f), blur: 120);
        Bunting(p);
        p.Fill(Box(1600, 20).At(0, Shelf + 2), Palette.Shadow.WithAlpha(0.12f));
        var plank = Box(1600, 260, 6).At(0, Shelf - 132);
        p.Fill(plank, (Wood.Lighter(0.3f), Wood)).Fill(Box(1600, 7).At(0, Shelf - 4), Wood.Lighter(0.55f));
        for (int i = 0; i < 12; i++)
            p.Pen(Curve("M-60 0 Q-20 5 20 0 Q50 -4 80 1").At(-620 + 113 * i, Shelf - 22 - i % 3 * 15), Wood.Darker(0.14f), 2.5f);
        Books(p, -540);
        Jar(p, -446);
    });

    /// <summary>Little flags on a string along the top.</summary>
    static void Bunting(Painter p)
    {
        Color[] cloths = [Palette.Rose, Palette.Sunshine, Palette.Mint, Palette.Sky, Palette.Lilac];
        for (int i = -13; i <= 13; i++)
        {
            float x = 56 * i, y = 296 + 14 * MathF.Cos(x * MathF.PI / 280);
            var flag = Polygon((-17, 0), (17, 0), (0, -31)).Grown(2).At(x, y);
            p.Shadow(flag, drop: 4, blur: 3, strength: 0.2f).Fill(flag, cloths[(i + 15) % cloths.Length].Lighter(0.3f));
        }
    }

    static void Books(Painter p, float x)
    {
        (float Width, float Height, Color Color, float Turn)[] books =
        [
            (22, 92, Palette.Cherry.Lighter(0.2f), 0), (28, 78, Palette.Mint, 0), (20, 98, Palette.Lilac, 0),
            (24, 84, Palette.Sky, -9),
        ];
        foreach (var (width, height, color, turn) in books)
        {
            p.At(x + width / 2, Shelf, () =>
            {
                var book = Box(width, height, 4).At(0, height / 2);
                p.Soft(book.At(5, 0), Palette.Shadow.WithAlpha(0.2f), blur: 4).Clay(book, color, shine: 0.3f)
                    .Fill(Box(width, 5).At(0, height - 16) + Box(width, 5).At(0, 16), Color.White.WithAlpha(0.6f));
            }, turn);
            x += width + (turn == 0 ? 2 : 10);
        }
    }

    static void Jar(Painter p, float x) => p.At(x, Shelf, () =>
    {
        foreach (var (turn, color) in ((float, Color)[])[(-16, Palette.Coral), (2, Palette.Sunshine), (18, Palette.Sky)])
            p.At(0, 30, () => p.Clay(Box(8, 62, 2).At(0, 32), color)
                .Clay(Polygon((-4, 63), (4, 63), (0, 74)).Grown(1), Palette.Dough), turn);
        p.Soft(Oval(62, 12).At(4, 0), Palette.Shadow.WithAlpha(0.3f), blur: 4).Clay(Box(50, 54, 10).At(0, 27), Palette.Enamel)
            .Fill(Box(50, 9).At(0, 26), Palette.Mint);
    });

    static (float X, float Y) Spot(int i) => (
        ((i + 1) * 0.7548777f % 1 - 0.5f) * Backdrops.Width, ((i + 1) * 0.5698403f % 1 - 0.5f) * Backdrops.Height);
}
