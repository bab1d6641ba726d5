/*
 * Paints the backdrop from back to front: sky, stars, two distant hills with firs, a nearer hill,
 * and then the village. Later shapes cover earlier ones, so the order of the calls makes the
 * depth, and the values for far fall along the way from 0.72 to 0.1. House, Church and Fir draw
 * around a point of their own, which Painter.At moves into place and scales.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG623;

/// <summary>The sky and the village below it, in which the church clock shows midnight.</summary>
static class NewYearNight
{
    const float Foot = -205;

    static readonly Outdoors Light = Outdoors.Night with
    {
        Zenith = Palette.Rgb(0x191C5C), Horizon = Palette.Rgb(0x5C56B6), Grass = Palette.Rgb(0xC5CCF8),
        Needles = Palette.Rgb(0x3D6E96),
    };

    public static Sprite Ground => FlatStage.Ground("NewYearNight", static p =>
    {
        Light.Sky(p);
        // Multiples of two fractions, cut to what follows the point, scatter the stars without
        // chance, so the picture comes out the same each time. Star 1 gets y = 330 - 430 * 0.57,
        // about 85; none lies below -100.
        for (int i = 0; i < 130; i++)
        {
            float x = (i * 0.7548777f % 1 - 0.5f) * Backdrops.Width, y = 330 - 430 * (i * 0.5698403f % 1);
            if (i % 9 == 0) p.Fill(Star(6, points: 4, waist: 0.3f).At(x, y), Palette.Rgb(0xE4E2FF));
            else p.Fill(Circle(0.9f + 0.3f * (i % 3)).At(x, y), Color.White.WithAlpha(0.35f + 0.15f * (i % 4)));
        }
        Light.Hill(p, Oval(1000, 260).At(-480, -230), far: 0.72f).Hill(p, Oval(1100, 280).At(430, -240), far: 0.64f);
        foreach (var (x, y, size) in ((float, float, float)[])
            [(-700, -130, 0.5f), (-640, -124, 0.42f), (-300, -120, 0.36f), (-250, -126, 0.42f),
            (300, -112, 0.36f), (620, -122, 0.5f)])
            Fir(p, x, y, size, far: 0.5f);
        Light.Hill(p, Oval(1900, 300).At(0, -320), far: 0.35f);
        Village(p);
    });

    static void Village(Painter p)
    {
        (float X, float Size, uint Wall)[] houses =
        [
            (-560, 0.95f, 0x8C6FB8), (-395, 0.8f, 0xA56C92), (-190, 0.72f, 0x6F78BE), (-70, 0.8f, 0x94689C),
            (85, 0.74f, 0x7A6CB4), (330, 0.82f, 0x9C6A94), (500, 0.95f, 0x7072BC), (690, 0.9f, 0x95689E),
        ];
        // Painted first, so that houses and firs cover it where they overlap.
        Church(p, 208, Foot + 16);
        // Larger houses stand a little higher: size 0.95 is at Foot + 8, size 0.72 at nearly Foot
        // - 5.
        foreach (var (x, size, wall) in houses) House(p, x, Foot + 14 * (size - 0.7f) * 4 - 6, size, Palette.Rgb(wall));
        foreach (var (x, size) in ((float, float)[])
            [(-480, 0.55f), (-300, 0.62f), (-10, 0.46f), (150, 0.5f), (270, 0.48f), (410, 0.62f), (590, 0.6f)])
            Fir(p, x, Foot - 4, size, far: 0.1f);
    }

    static void House(Painter p, float x, float y, float size, Color wall) => p.At(x, y, () =>
    {
        // The chimney comes before the roof, which hides its lower end.
        p.Clay(Box(15, 36).At(26, 88), wall.Darker(0.3f), shine: 0.2f).Fill(Pill(20, 9).At(26, 107), Palette.Rgb(0xE6E9FF))
            .Clay(Box(98, 62, 4).At(0, 28), wall, shine: 0.2f);
        var roof = Polygon((-56, 54), (56, 54), (30, 98), (-30, 98)).Grown(5);
        // The same outline, 5 lower and in a dark tone, shows as an edge under the snow.
        p.Fill(roof.At(0, -5), wall.Darker(0.6f)).Fill(roof, (Palette.Rgb(0xF1F3FF), Palette.Rgb(0xB3B9EE)));
        Window(p, -24, 32);
        Window(p, 24, 32);
        p.Clay(Box(17, 32, 5).At(0, 14), wall.Darker(0.5f), shine: 0.2f);
    }, scale: size);

    static void Church(Painter p, float x, float y) => p.At(x, y, () =>
    {
        var wall = Palette.Rgb(0x8478C4);
        p.Clay(Box(62, 150, 4).At(0, 70), wall, shine: 0.2f);
        var spire = Polygon((-36, 146), (36, 146), (0, 214)).Grown(4);
        p.Fill(spire.At(0, -5), wall.Darker(0.6f)).Fill(spire, (Palette.Rgb(0xF1F3FF), Palette.Rgb(0xB3B9EE)));
        p.Fill(Star(11).At(0, 224), Palette.Sunshine);
        // Both hands start at the middle of the dial, 112 up, and point upwards: the long thin one
        // by 17, the short thick one by 11.
        p.Soft(Circle(30).At(0, 112), Palette.Rgb(0xFFD98C).WithAlpha(0.5f), blur: 8).Fill(Circle(23).At(0, 112), Palette.Enamel)
            .Outline(Circle(23).At(0, 112), Palette.Rgb(0xFFC24F), 4)
            .Pen(Line(1, (0, 112), (0, 129)), Palette.Text, 3).Pen(Line(1, (0, 112), (0.5f, 123)), Palette.Text, 4.5f);
        Window(p, 0, 56);
    }, scale: 0.92f);

    static void Window(Painter p, float x, float y)
    {
        var window = Box(19, 22, 4).At(x, y);
        p.Soft(window.Grown(5), Palette.Rgb(0xFFC46B).WithAlpha(0.55f), blur: 6)
            .Fill(window, (Palette.Rgb(0xFFF0B0), Palette.Rgb(0xFFC35A)))
            .Fill(Box(2, 22).At(x, y) + Box(19, 2).At(x, y), Palette.Rgb(0xB26C5C));
    }

    /// <summary>With snow on its branches.</summary>
    static void Fir(Painter p, float x, float y, float size, float far)
    {
        Light.Fir(p, x, y, size, far);
        var snow = Curve("M0 74 Q16 40 34 22 Q20 30 13 24 Q4 34 -5 25 Q-16 32 -34 22 Q-16 40 0 74Z");
        p.At(x, y, () =>
        {
            // Three layers of one shape, narrower towards the top. The snow gets fainter with
            // distance: at far 0.5 its alpha is 0.725, at 0.1 it is 0.945.
            foreach (var (height, width) in ((float, float)[])[(24, 1.04f), (66, 0.84f), (106, 0.6f)])
                p.Fill(snow.Scaled(width, 1).At(0, height), Palette.Rgb(0xE9ECFF).WithAlpha(1 - 0.55f * far));
        }, scale: size);
    }
}
