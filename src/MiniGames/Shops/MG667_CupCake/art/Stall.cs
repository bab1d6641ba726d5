/*
 * Paints the near side of the shop: the counter with its three shelves, a striped curtain and the
 * pin that marks a picked part. Build paints the counter into one sprite from back to front, shelf
 * by shelf, and hangs it under the given parent. Curtain returns a group without a parent, which
 * its caller has to place. The rows of cupcake parts are objects of their own, so the hollows
 * painted here must keep the same spacing as those.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG667;

/// <summary>The stall, seen from behind its counter: three shelves, and curtains behind which customers vanish.</summary>
static class Stall
{
    const float Top = 78, ShelfWidth = 872;

    static readonly Color Wood = Palette.Rgb(0x9CCBEA), Dip = Palette.Rgb(0x7FB4DC), Cloth = Palette.Rgb(0xF9A6B0);

    /// <summary>In front of the customers. The picture begins at its middle and goes outwards.</summary>
    public static readonly Vector3 CurtainPlace = new(428, 0, -14), CurtainMiddle = new(265, 0, 0),
        CurtainSize = new(530, 900, 0);

    /// <summary>A little flag on a cocktail stick; its place is on the part that it marks.</summary>
    public static Sprite Pin => Painter.Sprite("Pin", 120, 120, p => p.At(30, 26, () =>
    {
        p.Pen(Line(1, (0, -22), (0, 22)), Palette.Shadow.WithAlpha(0.25f), 7).Pen(Line(1, (0, -22), (0, 22)), Palette.Linen, 4);
        var flag = Polygon((2, 22), (30, 12), (2, 2)).Grown(2);
        p.Shadow(flag, drop: 2, blur: 2).Outline(flag, Color.White, 4).Clay(flag, Palette.Cherry);
    }, turn: -14));

    public static void Build(SceneObject parent) => Ui.Image(Ui.Group(parent, "Stall", z: 304), Painter.Sprite(
        "Stall", Backdrops.Width, Backdrops.Height, p =>
        {
            p.Fill(Box(Backdrops.Width, 420).At(0, Top - 210), (Palette.Rgb(0xC4E2F6), Palette.Rgb(0x8EBFE4)));
            // These are the middles of the three boards; each is 98 high, so they leave gaps of 12
            // and 15 between them.
            foreach (float y in (float[])[20, -90, -203]) Shelf(p, y);
            var edge = Box(Backdrops.Width, 18, 8).At(0, Top - 6);
            p.Shadow(edge, drop: 6, blur: 6, strength: 0.25f).Lip(edge, Palette.Rgb(0xB7CFE6), 5)
                .Fill(edge, (Color.White, Palette.Rgb(0xEAF4FF)));
        }, pixelsPerUnit: 1.5f));

    public static SceneObject Curtain()
    {
        var curtain = Ui.Group(null, "Curtain");
        Ui.Image(curtain, Painter.Sprite("Curtain", 530, 700, p =>
        {
            p.Fill(p.Whole, Palette.Rgb(0xFFF6F2));
            // Eight stripes from x = -235 to 255, each as wide as the gap after it, so that the
            // ground colour makes every second stripe.
            for (float x = -235; x < 265; x += 70)
                p.Fill(Box(35, 700).At(x, 0), Cloth).Soft(Box(12, 700).At(x + 17, 0), Palette.Shadow.WithAlpha(0.13f), blur: 7);
            p.Fill(Box(16, 700).At(-257, 0), Palette.Rgb(0xFFF2DC)).Fill(Box(4, 700).At(-248, 0), Palette.Shadow.WithAlpha(0.2f));
        }, pixelsPerUnit: 1), 265);
        return curtain;
    }

    static void Shelf(Painter p, float y)
    {
        var board = Box(ShelfWidth, 98, 22).At(0, y);
        p.Slab(board, new SlabColors(Wood.Lighter(0.3f), Wood, Palette.Rgb(0x6C9CC9)), lip: 7);
        // The hollows lie at -312, -156, 0, 156 and 312. Both their count and their step of 156
        // must match CupcakeOrders.Kinds and CAKE_WIDTH, or the parts won't lie in them.
        for (int i = -2; i <= 2; i++)
        {
            var dip = Box(136, 84, 34).At(156 * i, y);
            p.Fill(dip, Dip.WithAlpha(0.5f)).Sunk(dip, depth: 4, strength: 0.2f);
        }
    }
}
