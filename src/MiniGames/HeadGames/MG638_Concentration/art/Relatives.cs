/*
 * Paints the portraits by which the cards are told apart. Portrait picks one by its kind, and each
 * is built up from back to front: the wall, then ears and shoulders, then the head over them, and
 * at last what sits on it. Wall, Ear, Shoulders and Head are shared and put the head at the same
 * place, so the numbers of glasses, bows and caps depend on theirs. Nothing is trimmed here;
 * CardArt.Front cuts the picture to the photo.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG638;

/// <summary>The rabbit family. Ears, clothes and background tell them apart, not only colours.</summary>
static class Relatives
{
    public static void Portrait(Painter p, MG638_CARD_KIND kind)
    {
        // A kind without a case of its own gets the boy, so a new kind needs a case here, or two
        // kinds look alike.
        switch (kind)
        {
            case MG638_CARD_KIND.MOM: Mother(p); break;
            case MG638_CARD_KIND.DAD: Father(p); break;
            case MG638_CARD_KIND.GIRL: Girl(p); break;
            default: Boy(p); break;
        }
    }

    /// <summary>Slender ears with a flower, and pearls.</summary>
    static void Mother(Painter p)
    {
        var fur = Palette.Rgb(0xFFF1E6);
        Wall(p, Palette.Rgb(0xC7A8F0));
        // Two rows of four: i % 4 gives x -48, -16, 16 and 48, with the first four hearts at y 58
        // and the others at 14.
        for (int i = 0; i < 8; i++) p.Fill(Heart(15).At(-48 + 32 * (i % 4), i < 4 ? 58 : 14), Color.White.WithAlpha(0.3f));
        Ear(p, fur, -15, 7);
        Ear(p, fur, 15, -7);
        Shoulders(p, Palette.Cherry);
        Head(p, fur, Mood.Happy);
        foreach (int side in (int[])[-1, 1])
            p.Pen(Curve("M15 2 L20 6 M16 -1 L22 1").Scaled(side, 1).At(0, -8), Palette.Text, 2);
        // The square of i bends the string: the middle pearl hangs at y -51, the outer ones at
        // -42.9.
        for (int i = -3; i <= 3; i++) p.Clay(Circle(4.6f).At(8.6f * i, -51 + 0.9f * i * i), Color.White, shine: 0.2f);
        // The order counts: a petal is moved out from the origin, turned around it in steps of 72
        // degrees, and only then carried to the flower's place.
        for (int petal = 0; petal < 5; petal++) p.Clay(Circle(7).At(0, 8.5f).Turned(72 * petal).At(25, 22), Palette.Tangerine);
        p.Clay(Circle(5.5f).At(25, 22), Palette.Sunshine);
    }

    /// <summary>Broad ears, glasses, a moustache and a bow tie.</summary>
    static void Father(Painter p)
    {
        var fur = Palette.Rgb(0xC98F66);
        Wall(p, Palette.Rgb(0x9FE0BE));
        for (int i = -3; i <= 3; i++) p.Fill(Box(9, 160).At(20 * i, 0), Color.White.WithAlpha(0.28f));
        Ear(p, fur, -25, 24, width: 1.25f);
        Ear(p, fur, 25, -24, width: 1.25f);
        Shoulders(p, Palette.KnifeGrip);
        p.Fill(Polygon((-17, -40), (17, -40), (0, -80)), Color.White);
        Head(p, fur, Mood.Happy);
        foreach (int side in (int[])[-1, 1])
        {
            // Each lens has its inner edge 2 from the middle, so the bridge painted after the loop
            // only spans -2 to 2.
            p.Fill(Circle(12.5f).At(14.5f * side, -7), Color.White.WithAlpha(0.35f))
                .Pen(Circle(12.5f).At(14.5f * side, -7), Palette.Text, 3.2f);
            p.Clay(Curve("M0 0 Q14 8 30 -4 Q22 -13 0 -8 Z").Scaled(side, 1).At(0, -19), Palette.Rgb(0x7A4A38), shine: 0.3f);
            p.Clay(Polygon((0, 0), (17, 9), (17, -9)).Grown(3).Scaled(side, 1).At(0, -52), Palette.Cherry);
        }
        p.Pen(Line(1, (-2, -6), (2, -6)), Palette.Text, 3.2f).Clay(Circle(5).At(0, -52), Palette.Cherry.Darker(0.15f));
    }

    /// <summary>Hanging ears, and a great bow on top.</summary>
    static void Girl(Painter p)
    {
        var fur = Palette.Rgb(0xFFCFC0);
        Wall(p, Palette.Rgb(0xFFDC6E));
        // Only every other step of 30 degrees is painted, which gives six beams with gaps as wide
        // as themselves.
        for (int ray = 0; ray < 12; ray += 2)
            p.Fill(Pie(120, 30 * ray, 30).At(0, -10), Color.White.WithAlpha(0.32f));
        Shoulders(p, Palette.Sky);
        // These ears hang, so they don't use Ear, which places them upright. They follow the
        // shoulders to fall over the dress, and the head then covers their inner edges.
        foreach (int side in (int[])[-1, 1])
        {
            p.Clay(Oval(25, 74).Turned(13 * side).At(42 * side, -20), fur)
                .Fill(Oval(11, 48).Turned(13 * side).At(43 * side, -24), Palette.Rose);
        }
        Head(p, fur, Mood.Laughing);
        foreach (int side in (int[])[-1, 1])
            p.Clay(Polygon((0, 0), (34, 17), (38, -15)).Grown(5).Scaled(side, 1).At(0, 34), Palette.Cherry)
                .Fill(Circle(4).At(26 * side, 35), Color.White.WithAlpha(0.8f));
        p.Clay(Circle(9).At(0, 34), Palette.Cherry.Darker(0.12f));
    }

    /// <summary>One ear up, one bent, and a cap.</summary>
    static void Boy(Painter p)
    {
        var fur = Palette.Rgb(0xF2B27C);
        Wall(p, Palette.Rgb(0x8CCBF5));
        // The circles of a cloud are joined by + into one figure, so the half clear white isn't
        // doubled where they overlap.
        foreach (var (x, y, size) in ((float, float, float)[])[(-36, 52, 1), (40, 22, 0.8f), (-46, 4, 0.6f)])
            p.At(x, y, () => p.Fill(Circle(10) + Circle(8).At(12, -2) + Circle(8).At(-12, -2), Color.White.WithAlpha(0.55f)),
                scale: size);
        Ear(p, fur, -22, 16);
        // The bent ear is made of two ovals, a steep one as its stem and a tip turned by 62
        // degrees over it.
        p.Clay(Oval(23, 44).Turned(-12).At(24, 38), fur).Clay(Oval(22, 46).Turned(62).At(42, 46), fur)
            .Fill(Oval(9, 28).Turned(62).At(43, 45), Palette.Rose);
        Shoulders(p, Palette.DarkLeaf);
        for (int stripe = 0; stripe < 2; stripe++) p.Fill(Box(120, 6).At(0, -60 - 13 * stripe), Color.White.WithAlpha(0.85f));
        Head(p, fur, Mood.Cheeky);
        foreach (var (x, y) in ((float, float)[])[(-27, -18), (-32, -23), (27, -18), (32, -23)])
            p.Fill(Circle(1.7f).At(x, y), fur.Darker(0.55f));
        // The box begins at y 13 and so keeps just the upper half of the oval, whose centre is at
        // 14. The peak lies along that cut.
        var cap = Oval(74, 56).At(0, 14) & Box(90, 40).At(0, 33);
        p.Clay(cap.Grown(2), Palette.KnifeGrip).Clay(Pill(50, 11).Turned(-6).At(-30, 13), Palette.KnifeGrip.Darker(0.12f))
            .Fill(Star(9).At(6, 28), Palette.Sunshine);
    }

    static void Wall(Painter p, Color color) => p.Fill(p.Whole, (color.Lighter(0.3f), color.Darker(0.04f)));

    /// <summary>
    /// The ear turns around its root at (x, 12). Upright it reaches y 79, past the photo's edge at
    /// 69, and its lower end is hidden once the head is painted. The factor width leaves the height
    /// as it is.
    /// </summary>
    static void Ear(Painter p, Color fur, float x, float turn, float width = 1) => p.At(x, 12, () => p
        .Clay(Oval(23 * width, 74).At(0, 30), fur).Fill(Oval(10 * width, 50).At(0, 30), Palette.Rose.Lighter(0.1f)), turn);

    /// <summary>
    /// The centre at -76 is below the photo's edge at -69, so only the top of the oval is seen.
    /// </summary>
    static void Shoulders(Painter p, Color cloth) => p.Clay(Oval(96, 70).At(0, -76), cloth);

    static void Head(Painter p, Color fur, Mood mood)
    {
        // The chin's shadow falls on the clothes, so Shoulders has to come before Head.
        p.Soft(Oval(70, 20).At(0, -46), Palette.Shadow.WithAlpha(0.3f), blur: 4);
        p.Clay(Oval(80, 64).At(0, -13), fur).Soft(Oval(44, 24).At(0, -26), Color.White.WithAlpha(0.6f), blur: 4);
        p.Face(mood, 0, -9, size: 1.15f).Clay(Oval(8, 6).At(0, -15), Palette.Cherry.Lighter(0.2f), shine: 0.3f);
    }
}
