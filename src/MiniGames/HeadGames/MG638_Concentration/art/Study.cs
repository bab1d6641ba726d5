/*
 * Paints the background of the game as one picture, which MG638_Scene hands to its stage. Ground
 * sets the order, in which later things cover earlier ones: wallpaper, window, keepsakes and
 * flags, then the shelf, the pinboard, the books and the jar. Other classes rely on the places
 * given here: AlbumKeeper stands its figures on Shelf, and the game lays its cards out over Board.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG638;

/// <summary>The mole's study: a large pinboard for the photographs on a papered wall, above a long shelf.</summary>
static class Study
{
    /// <summary>Where things stand.</summary>
    public const float Shelf = -262;

    static readonly Color Cork = Palette.Rgb(0xEBC08A), Wood = Palette.Rgb(0xB9764F), Paper = Palette.Rgb(0xF2A99B);

    /// <summary>Wide enough for any number of cards.</summary>
    static readonly Figure Board = Box(688, 520, 18).At(98, -32);

    public static Sprite Ground => FlatStage.Ground("Study", p =>
    {
        Wallpaper(p);
        Window(p, -516, 40);
        // The small shelf in it is 122 wide and so starts at x 445, just clear of the pinboard,
        // which ends at 442.
        p.At(506, 70, () => Keepsakes(p));
        Bunting(p);
        p.Fill(Box(1600, 20).At(0, Shelf + 2), Palette.Shadow.WithAlpha(0.12f));
        // Half its height is 130, so its top lies at Shelf - 2, right under the feet of what
        // stands there.
        var plank = Box(1600, 260, 6).At(0, Shelf - 132);
        p.Fill(plank, (Wood.Lighter(0.22f), Wood)).Fill(Box(1600, 7).At(0, Shelf - 4), Wood.Lighter(0.55f));
        // The grain lies 22, 37 and 52 below Shelf in turn, as i % 3 is multiplied by 15 before it
        // is taken off.
        for (int i = 0; i < 12; i++)
            p.Pen(Curve("M-60 0 Q-20 5 20 0 Q50 -4 80 1").At(-620 + 113 * i, Shelf - 22 - i % 3 * 15), Wood.Darker(0.14f), 2.5f);
        // The board reaches down to y -292, which is 30 below Shelf, so it has to be painted after
        // the plank.
        Pinboard(p);
        Books(p, -540);
        // The jar covers x -471 to -421 and so stands before the last book, which is why it
        // follows the books.
        Jar(p, -446);
    });

    /// <summary>Little flags on a string along the top.</summary>
    static void Bunting(Painter p)
    {
        Color[] cloths = [Palette.Rose, Palette.Sunshine, Palette.Mint, Palette.Sky, Palette.Lilac];
        for (int i = -13; i <= 13; i++)
        {
            // One wave is 560 units long, or ten flags: y is 310 at x 0 and falls to 282 at x -280
            // and 280.
            float x = 56 * i, y = 296 + 14 * MathF.Cos(x * MathF.PI / 280);
            var flag = Polygon((-17, 0), (17, 0), (0, -31)).Grown(2).At(x, y);
            // Adding 15 keeps the index from going negative, as i starts at -13. Being a multiple
            // of the five colours, it doesn't shift their order.
            p.Shadow(flag, drop: 4, blur: 3, strength: 0.2f).Fill(flag, cloths[(i + 15) % cloths.Length].Lighter(0.12f));
        }
    }

    /// <summary>Stripes with little carrots between them.</summary>
    static void Wallpaper(Painter p)
    {
        const float Stripe = 42, CarrotsApart = 74;
        p.Fill(p.Whole, (Paper.Lighter(0.28f), Paper));
        // A stripe and the gap beside it take 84 units together, and x is the middle of the
        // stripe.
        for (int column = 0; column <= Backdrops.Width / (2 * Stripe); column++)
        {
            float x = 2 * Stripe * column - Backdrops.Width / 2;
            p.Fill(Box(Stripe, Backdrops.Height + 4).At(x, 0), Color.White.WithAlpha(0.22f));
            // x + Stripe is the middle of the gap. column % 2 / 2f is 0 or 0.5, so the carrots of
            // odd columns sit 37 higher than their neighbours.
            for (int row = -4; row <= 5; row++)
                p.At(x + Stripe, CarrotsApart * (row + column % 2 / 2f), () => p
                    .Fill(Curve("M-7 8 Q0 13 7 8 Q5 -9 0 -19 Q-5 -9 -7 8 Z"), Palette.Tangerine.Lighter(0.15f).WithAlpha(0.6f))
                    .Pen(Curve("M0 10 L-6 20 M0 10 L0 22 M0 10 L6 20"), Palette.DarkLeaf.WithAlpha(0.45f), 3.4f), turn: 16);
        }
    }

    /// <summary>Cork in a frame of wood.</summary>
    static void Pinboard(Painter p)
    {
        // Leaves 18 units of the wooden frame around the cork.
        var cork = Board.Grown(-18);
        p.Shadow(Board, drop: 12, blur: 12, strength: 0.45f).Lip(Board, Wood.Darker(0.3f), 7).Clay(Board, Wood, shine: 0.5f)
            .Fill(cork, (Cork.Lighter(0.12f), Cork.Darker(0.06f))).Inside(cork, () =>
            {
                // Spot scatters the specks over the whole backdrop and not just over the cork;
                // Inside cuts away those that fall beside it.
                for (int i = 0; i < 1100; i++)
                {
                    var (x, y) = Spot(i);
                    var speck = (i % 3) switch { 0 => Cork.Darker(0.24f), 1 => Cork.Lighter(0.5f), _ => Cork.Darker(0.12f) };
                    // Widths run through 5, 8, 11 and 14, heights through 3, 5 and 7, and the
                    // angles repeat after nine specks. The different cycles keep a pattern from
                    // showing soon.
                    p.Fill(Oval(5 + i % 4 * 3, 3 + i % 3 * 2).Turned(40 * i % 180).At(x, y), speck.WithAlpha(0.55f));
                }
            }).Sunk(cork, depth: 6, strength: 0.4f);
    }

    /// <summary>It looks out on the hill that the family lives on.</summary>
    static void Window(Painter p, float x, float y) => p.At(x, y, () =>
    {
        var frame = Box(150, 236, 20);
        var pane = frame.Grown(-13);
        p.Shadow(frame, drop: 8, blur: 8, strength: 0.35f).Clay(frame, Palette.Linen).Inside(pane, () =>
        {
            Outdoors.Day.Sky(p);
            p.Fill(Circle(19).At(-26, 64), (Palette.Sunshine.Lighter(0.4f), Palette.Sunshine));
            Outdoors.Day.Hill(p, Oval(260, 150).At(30, -110), far: 0.2f).Tree(p, 26, -48, 0.85f);
        }).Sunk(pane, depth: 4, strength: 0.3f).Fill(Box(7, 210) + Box(124, 7).At(0, 12), Palette.Linen);
        // The curve has its broad side on the right, and -side turns that side inwards. At the top
        // each curtain reaches from 20 to 90 off the middle, just as far as the rod, which is
        // painted afterwards over the upper edge.
        foreach (int side in (int[])[-1, 1])
            p.Clay(Curve("M0 0 L48 0 Q42 -70 6 -128 L-12 -240 L-22 -240 L-22 0 Z").Scaled(-side, 1).At(68 * side, 124),
                Palette.Mint.Darker(0.05f), shine: 0.3f);
        p.Clay(Pill(180, 12).At(0, 126), Wood).Clay(Box(176, 16, 6).At(0, -122), Palette.Linen);
    });

    /// <summary>A cuckoo clock, and a shelf with a plant and a cup.</summary>
    static void Keepsakes(Painter p)
    {
        var house = Polygon((-36, -34), (-36, 22), (0, 56), (36, 22), (36, -34)).Grown(3).At(0, 86);
        // The chains begin behind the house, which is painted over their upper ends. They differ
        // in length, so one weight hangs 14 lower.
        p.Shadow(house, drop: 7, blur: 6, strength: 0.35f).Pen(Line(1, (-12, 50), (-12, 8)), Palette.Brass, 2.5f)
            .Pen(Line(1, (12, 50), (12, 22)), Palette.Brass, 2.5f).Clay(Oval(11, 18).At(-12, 2), Palette.Brass)
            .Clay(Oval(11, 18).At(12, 16), Palette.Brass).Clay(house, Wood.Lighter(0.15f))
            .Pen(Line(1, (-48, 102), (0, 148), (48, 102)), Palette.Cherry, 12).Fill(Circle(25).At(0, 78), Palette.Linen)
            .Pen(Line(1, (0, 94), (0, 78), (11, 72)), Palette.Text, 4).Clay(Heart(16).At(0, 118), Palette.Rose);
        var shelf = Box(122, 13, 5).At(0, -112);
        p.Shadow(shelf, drop: 8, blur: 6, strength: 0.35f);
        // The leaves turn around their common foot at (-22, -66). The short outer ones come first
        // and the tall middle one last, and the pot then covers the foot.
        foreach (var (turn, height) in ((float, float)[])[(-58, 44), (58, 44), (-32, 58), (32, 58), (0, 66)])
            p.At(-22, -66, () => p.Clay(Oval(20, height).At(0, height / 2), Palette.Leaf, shine: 0.4f), turn);
        p.Clay(Polygon((-22, 20), (22, 20), (15, -16), (-15, -16)).Grown(3).At(-22, -87), Palette.Coral)
            .Pen(Circle(10).At(46, -90), Palette.Sky, 5).Clay(Box(34, 34, 8).At(28, -89), Palette.Sky)
            .Fill(Heart(13).At(28, -89), Color.White).Clay(shelf, Wood);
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
            // A book is turned around the middle of its lower edge, so a leaning one keeps its
            // foot on the shelf.
            p.At(x + width / 2, Shelf, () =>
            {
                var book = Box(width, height, 4).At(0, height / 2);
                p.Soft(book.At(5, 0), Palette.Shadow.WithAlpha(0.2f), blur: 4).Clay(book, color, shine: 0.3f)
                    .Fill(Box(width, 5).At(0, height - 16) + Box(width, 5).At(0, 16), Color.White.WithAlpha(0.6f));
            }, turn);
            // x is the left edge of the next book: from -540 it goes to -516, -486 and -464. A
            // leaning book leaves a gap of 10 instead of 2.
            x += width + (turn == 0 ? 2 : 10);
        }
    }

    static void Jar(Painter p, float x) => p.At(x, Shelf, () =>
    {
        // The pencils turn around a point 30 above the shelf, within the jar. The jar is 54 high
        // and painted after them, so it hides their lower ends.
        foreach (var (turn, color) in ((float, Color)[])[(-16, Palette.Coral), (2, Palette.Sunshine), (18, Palette.Sky)])
            p.At(0, 30, () => p.Clay(Box(8, 62, 2).At(0, 32), color)
                .Clay(Polygon((-4, 63), (4, 63), (0, 74)).Grown(1), Palette.Dough), turn);
        p.Soft(Oval(62, 12).At(4, 0), Palette.Shadow.WithAlpha(0.3f), blur: 4).Clay(Box(50, 54, 10).At(0, 27), Palette.Enamel)
            .Fill(Box(50, 9).At(0, 26), Palette.Mint);
    });

    /// <summary>
    /// The part after the decimal point, less a half, is the share of the backdrop's size, from
    /// -0.5 to below 0.5. For i = 0 that is 0.255 of the width to the right of the middle. No
    /// chance is involved, so the same i always gives the same spot.
    /// </summary>
    static (float X, float Y) Spot(int i) => (
        ((i + 1) * 0.7548777f % 1 - 0.5f) * Backdrops.Width, ((i + 1) * 0.5698403f % 1 - 0.5f) * Backdrops.Height);
}
