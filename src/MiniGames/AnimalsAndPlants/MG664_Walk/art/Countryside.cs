using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG664;

/// <summary>Two stretches of country and the way through it. Each joins the next, and the ground itself.</summary>
static class Countryside
{
    public const float Width = 1500, LandHeight = 70, GroundHeight = -190;

    const float Foot = -118;

    static readonly Color Path = Palette.Rgb(0xF7DDAE), Roof = Palette.Rgb(0xF0604F), Straw = Palette.Rgb(0xF7C04A);

    static Outdoors Light => Outdoors.Day with { Horizon = Palette.Rgb(0xC9F0D8) };

    public static Sprite Farms => Painter.Sprite("Farms", Width, 300, p =>
    {
        Hills(p);
        Light.Tree(p, -690, Foot + 20, 0.9f, 2).Tree(p, -560, Foot + 10, 0.75f, 1);
        Barn(p, -380, Foot + 26);
        Haystack(p, -210, Foot + 14, 1);
        Haystack(p, -130, Foot + 6, 0.75f);
        for (int i = 0; i < 4; i++) Light.Tree(p, 10 + 105 * i, Foot + 16 - 6 * (i % 2), 0.7f, 0);
        Fence(p, 470, 740);
        Sunflowers(p, 480, 740);
    }, pixelsPerUnit: 1.25f);

    public static Sprite Village => Painter.Sprite("Village", Width, 300, p =>
    {
        Hills(p);
        Mill(p, -560, Foot + 40);
        Light.Bush(p, -440, Foot + 16, 0.8f);
        House(p, -300, Foot + 18, Palette.Linen, Roof);
        Light.Fir(p, -190, Foot + 20, 0.7f);
        House(p, -70, Foot + 14, Palette.Rgb(0xFFE3A8), Palette.Rgb(0x5C8FE0));
        Light.Tree(p, 70, Foot + 14, 0.85f, 1);
        House(p, 230, Foot + 20, Palette.Rgb(0xFFD0C6), Palette.Rgb(0x9A6BD0));
        Light.Bush(p, 340, Foot + 12, 0.9f);
        Fence(p, 400, 620);
        Light.Fir(p, 640, Foot + 18, 0.85f).Fir(p, 715, Foot + 12, 0.65f);
    }, pixelsPerUnit: 1.25f);

    public static Sprite Ground => Painter.Sprite("Ground", Width, 300, p =>
    {
        const float Top = 146;
        var grass = Box(Width + 4, 296).At(0, -2);
        p.Fill(grass, (Palette.Rgb(0xA6E272), Palette.Rgb(0x86D066)));
        for (int i = 0; i < 50; i++) p.Fill(Oval(40, 18).At(-735 + 30 * i, Top), Palette.Rgb(0xA6E272));
        var path = Box(Width + 4, 44).At(0, 96);
        p.Soft(path.At(0, -4), Palette.Rgb(0x6FB458).WithAlpha(0.8f), blur: 3).Fill(path, (Path.Lighter(0.25f), Path));
        for (int i = 0; i < 30; i++)
            p.Fill(Oval(10 + i % 3 * 5, 5).At(-730 + 50 * i, 82 + i * 7 % 27), Path.Darker(0.16f));
        for (int i = 0; i < 34; i++)
        {
            float x = -736 + 44 * i;
            if (i % 3 == 0) Outdoors.Day.Flower(p, x, 126, i % 2 == 0 ? Color.White : Palette.Rose, 0.6f);
            else Outdoors.Day.Tuft(p, x, 124, 0.8f);
            Outdoors.Day.Tuft(p, x + 17, 40 - i * 61 % 170, 1.1f);
            if (i % 4 == 1) Outdoors.Day.Flower(p, x, 30 - i * 37 % 150, i % 8 == 1 ? Palette.Sunshine : Palette.Lilac, 1.1f);
        }
    }, pixelsPerUnit: 1.25f);

    /// <summary>Paler towards the horizon, whatever the hour.</summary>
    public static Sprite Glow => Painter.Sprite("Glow", 1560, 300, p =>
        p.Fill(p.Whole, (Color.White.WithAlpha(0), Color.White.WithAlpha(0.85f))), pixelsPerUnit: 0.5f);

    public static Sprite Stars => Painter.Sprite("Stars", Backdrops.Width, 260, p =>
    {
        for (int i = 0; i < 70; i++)
        {
            var star = Star(i % 5 == 0 ? 7 : 3.5f, points: 4, waist: 0.35f);
            float x = (i * 0.7548777f % 1 - 0.5f) * 1540, y = (i * 0.5698403f % 1 - 0.5f) * 240;
            p.Fill(star.At(x, y), Palette.Custard.Lighter(0.5f));
        }
        p.Soft(Circle(40).At(-370, -30), Palette.Custard.WithAlpha(0.4f), blur: 12)
            .Fill(Circle(30).At(-370, -30) - Circle(26).At(-356, -20), Palette.Custard.Lighter(0.4f));
    }, pixelsPerUnit: 1);

    public static SceneObject Cloud() => Ui.Image(null, Painter.Sprite("WalkCloud", 140, 90, p =>
        p.At(0, -8, () => p.Fill(Circle(25).At(-36, 6) + Circle(36).At(0, 16) + Circle(23).At(38, 3) + Pill(128, 38).At(0, -5),
            Color.White)))).Object;

    static void Hills(Painter p)
    {
        p.Fill(Ridge(38, 26, 1, 14, 40), (Palette.Rgb(0x9FDFA6), Palette.Rgb(0x8AD08C)));
        p.Fill(Ridge(-12, 18, 2, 10, 200), (Palette.Rgb(0x8CD672), Palette.Rgb(0x74C25C)));
        p.Fill(Ridge(-70, 12, 1, 8, 300), (Palette.Rgb(0x9BE07A), Palette.Rgb(0x86D066)));
    }

    /// <summary>It ends at the height at which it begins.</summary>
    static Figure Ridge(float height, float wave, int waves, float ripple, float shift)
    {
        var points = new List<(float, float)> { (Width / 2 + 2, -160), (-Width / 2 - 2, -160) };
        for (float x = -Width / 2 - 2; x <= Width / 2 + 2; x += 4)
        {
            float turn = 360 * x / Width;
            points.Add((x, height + wave * Maths.Sin(waves * turn + shift) + ripple * Maths.Sin(3 * turn + 2 * shift)));
        }
        return Polygon([.. points]);
    }

    static void House(Painter p, float x, float y, Color wall, Color roof) => p.At(x, y, () =>
    {
        p.Clay(Box(14, 34).At(26, 84), wall.Darker(0.3f)).Clay(Box(96, 58, 4).At(0, 28), wall, shine: 0.3f)
            .Clay(Polygon((-54, 54), (54, 54), (30, 96), (-30, 96)).Grown(4), roof)
            .Clay((Box(20, 34) + Circle(10).At(0, 17)).At(-22, 16), roof.Darker(0.2f), shine: 0.3f);
        var windows = Box(17, 19, 4).At(10, 32) + Box(17, 19, 4).At(34, 32);
        p.Fill(windows, Palette.Custard).Outline(windows, Color.White, 3);
    });

    static void Barn(Painter p, float x, float y) => p.At(x, y, () =>
    {
        var wall = Polygon((-62, 0), (62, 0), (62, 62), (34, 98), (-34, 98), (-62, 62)).Grown(2);
        p.Clay(wall, Roof).Outline(wall, Palette.Linen, 5).Clay(Box(44, 46, 3).At(0, 22), Palette.Linen, shine: 0.2f)
            .Pen(Line(1, (-20, 2), (20, 42)) + Line(1, (20, 2), (-20, 42)), Roof, 4).Fill(Circle(10).At(0, 74), Palette.Linen);
    });

    static void Mill(Painter p, float x, float y) => p.At(x, y, () =>
    {
        p.Clay(Polygon((-34, 0), (34, 0), (22, 92), (-22, 92)).Grown(3), Palette.Linen).Clay(Pie(27, 0, 180).At(0, 94), Roof)
            .Clay((Box(18, 28) + Circle(9).At(0, 14)).At(0, 14), Palette.Cocoa, shine: 0.2f);
        for (int i = 0; i < 4; i++)
            p.At(0, 92, () => p.Fill(Box(18, 54, 3).At(6, 38), Palette.Sunshine)
                .Pen(Line(1, (0, 0), (0, 66)), Palette.Cocoa, 4), turn: 20 + 90 * i);
        p.Clay(Circle(6).At(0, 92), Palette.Cocoa);
    });

    static void Haystack(Painter p, float x, float y, float size) => p.At(x, y, () =>
        p.Clay((Oval(96, 104) & Box(110, 80).At(0, 40)).Grown(2), Straw)
            .Pen(Curve("M-30 8 Q-22 30 -10 44 M0 6 L0 40 M30 8 Q24 30 12 46"), Straw.Darker(0.25f), 3), scale: size);

    static void Fence(Painter p, float from, float to)
    {
        var rail = Box(to - from, 6).At((from + to) / 2, Foot);
        p.Fill(rail.At(0, 12) + rail.At(0, 26), Palette.Linen);
        for (float x = from + 8; x < to; x += 26) p.Clay(Box(10, 40, 4).At(x, Foot + 18), Palette.Linen, shine: 0.2f);
    }

    static void Sunflowers(Painter p, float from, float to)
    {
        for (float x = from; x < to; x += 38)
            p.At(x, Foot + 60 + x % 3 * 4, () => p.Pen(Line(1, (0, 0), (0, -42)), Palette.DarkLeaf, 5)
                .Clay(Star(20, 10, 0.7f), Palette.Sunshine).Fill(Circle(8), Palette.Cocoa));
    }
}
