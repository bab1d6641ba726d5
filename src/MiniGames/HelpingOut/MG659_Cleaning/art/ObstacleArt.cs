/*
 * Builds the picture of a thing by its kind and sets a living face on it; each picture is painted
 * from back to front, so later shapes hide the ends of earlier ones.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG659;

/// <summary>What stands on the tables: a teapot, a piece of cake and a flower in its pot, each with a face.</summary>
static class ObstacleArt
{
    /// <summary>
    /// Tables draw a kind from 0 up to below this; a new one needs its own case in Picture, or it
    /// comes out as a flower.
    /// </summary>
    public const int Kinds = 3;

    public static LivingFace Build(SceneObject parent, int kind)
    {
        Ui.Image(parent, Picture(kind));
        // The blossom is painted round y = 24, the bodies of teapot and cake round y = -10.
        return LivingFace.Build(parent, 0, kind == 2 ? 24 : -10, 1.1f);
    }

    static Sprite Picture(int kind) => Painter.Sprite("TableThing", 170, 160, p =>
    {
        p.Soft(Oval(108, 26).At(4, -46), Palette.Shadow.WithAlpha(0.32f), blur: 5);
        switch (kind)
        {
            case 0: Teapot(p); break;
            case 1: Cake(p); break;
            default: Flower(p); break;
        }
    }, kind);

    static void Teapot(Painter p)
    {
        var china = Palette.Mint;
        p.Pen(Curve("M40 6 Q68 12 62 -12 Q58 -28 38 -28"), china.Darker(0.2f), 11)
            .Clay(Curve("M-36 -20 Q-56 -12 -60 20 L-70 28 L-52 32 Q-44 10 -28 4Z").Grown(2), china)
            .Clay(Oval(98, 80).At(0, -10), china).Clay(Oval(62, 18).At(0, 28), china.Lighter(0.35f))
            .Clay(Circle(8).At(0, 42), Palette.Cherry);
        p.Cheeks(27, -20);
    }

    static void Cake(Painter p)
    {
        p.Clay(Oval(124, 30).At(0, -42), Color.White).Clay(Box(88, 58, 9).At(0, -10), Palette.Dough)
            .Fill(Box(88, 10).At(0, -28), Palette.Rose).Clay(Box(94, 22, 10).At(0, 20), Color.White);
        // The remainder keeps the sign of x, so -34, -8 and 22 give -4, -8 and 4, and drips 20, 16
        // and 28 long.
        foreach (float x in (float[])[-34, -8, 22]) p.Clay(Pill(15, 24 + x % 3 * 4).At(x, 10), Color.White, shine: 0.3f);
        p.Clay(Drop(36).Turned(180).At(0, 44), Palette.Cherry).Clay(Oval(24, 9).At(0, 58), Palette.DarkLeaf.Lighter(0.15f));
    }

    static void Flower(Painter p) => p
        .Pen(Curve("M0 -20 L0 20"), Palette.DarkLeaf, 7)
        .At(0, 24, () => LivingFlower.Paint(p, 2), scale: 1.05f)
        .Clay(Polygon((-27, -18), (27, -18), (20, -48), (-20, -48)).Grown(4), Palette.Coral)
        .Clay(Pill(66, 15).At(0, -16), Palette.Coral.Lighter(0.15f));
}
