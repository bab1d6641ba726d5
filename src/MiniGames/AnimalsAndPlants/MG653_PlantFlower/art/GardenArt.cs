using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG653;

/// <summary>Paints the garden.</summary>
static class GardenArt
{
    public const float PanelWidth = 1536, PanelHeight = -110, BedHeight = -280, HoleDepth = 30;

    /// <summary>As two go by from bed to bed, an odd number shows them all.</summary>
    public const int Panels = 3;

    const float BedWidth = 780, PanelTall = 430;

    static readonly Outdoors Day = Outdoors.Day with { Horizon = Palette.Rgb(0xFFF6DC), Grass = Palette.Rgb(0xA9E08C) };
    static readonly Color Soil = Palette.Rgb(0xA87050), Wood = Palette.Rgb(0xF0BE8C);

    public static Sprite Sky => FlatStage.Ground("GardenSky", p => Day.Sky(p));

    public static Sprite Cloud => Painter.Sprite("GardenCloud", 150, 90, p => Day.Cloud(p, 0, -6));

    /// <summary>Landscapes that continue one another.</summary>
    public static Sprite Panel(int kind) => Painter.Sprite("GardenPanel", PanelWidth, PanelTall, p =>
    {
        Day.Hill(p, Wave(70, 34, 1), far: 0.7f).Hill(p, Wave(30, 26, 2), far: 0.45f);
        for (int i = 0; i < 13; i++)
        {
            float x = -680 + 113 * i, y = 26 - i * 31 % 24;
            if ((i + kind) % 3 == 0) Day.Fir(p, x, y, 0.62f, far: 0.45f);
            else Day.Tree(p, x, y, 0.66f, i + kind, far: 0.4f);
        }
        if (kind == 0) Greenhouse(p, -330, -40);
        else if (kind == 1) Shed(p, 230, -40);
        else Windmill(p, -210, -40);
        Day.Hill(p, Wave(-40, 8, 2));
        for (float x = -PanelWidth / 2 + 32; x < PanelWidth / 2; x += 64) Picket(p, x);
        Color[] petals = [Color.White, Palette.Rose, Palette.Sunshine, Palette.Lilac.Lighter(0.2f)];
        for (int i = 0; i < 36; i++)
        {
            float x = -735 + 42 * i, y = -92 - i * 37 % 70;
            if ((i + kind) % 3 == 0) Day.Flower(p, x, y, petals[i % 4], 0.9f);
            else Day.Tuft(p, x, y);
        }
    }, kind, pixelsPerUnit: 1);

    /// <summary>The earth, which flowers are dropped into.</summary>
    public static Sprite BedBack => Painter.Sprite("FlowerBedBack", BedWidth + 40, 110, p =>
    {
        var frame = Box(BedWidth, 66, 20).At(0, 12);
        p.Shadow(frame, drop: 4, blur: 8, strength: 0.3f).Clay(frame, Wood.Darker(0.12f))
            .Fill(Box(BedWidth - 26, 48, 14).At(0, 10), (Soil.Lighter(0.1f), Soil));
        for (int i = 0; i < 40; i++)
        {
            var crumb = Circle(3 + i % 3).At(-360 + 18.5f * i, 26 - i * 17 % 22);
            p.Fill(crumb, i % 2 == 0 ? Soil.Darker(0.2f) : Soil.Lighter(0.22f));
        }
    });

    /// <summary>The planks before the earth hide the roots.</summary>
    public static Sprite BedFront => Painter.Sprite("FlowerBedFront", BedWidth + 40, 110, p =>
    {
        var planks = Box(BedWidth + 8, 46, 12).At(0, -18);
        p.Clay(planks, Wood);
        p.Inside(planks, () =>
        {
            p.Pen(Line(1, (-400, -17), (400, -17)), Wood.Darker(0.4f).WithAlpha(0.6f), 2.5f);
            for (int i = 0; i < 9; i++)
            {
                var grain = Curve("M-30 0 Q0 4 34 -1").At(-340 + 87 * i, i % 2 == 0 ? -7 : -29);
                p.Pen(grain, Wood.Darker(0.3f).WithAlpha(0.5f), 2);
            }
        });
        foreach (int side in (int[])[-1, 1]) p.Clay(Box(28, 62, 9).At(side * (BedWidth / 2 - 4), -12), Wood.Darker(0.1f));
    });

    public static Sprite Hole => Painter.Sprite("FlowerHole", 100, 70, p =>
    {
        var hole = Oval(70, 26).At(0, 16);
        p.Clay(hole.Grown(5), Soil.Lighter(0.18f), shine: 0.3f).Fill(hole, (Soil.Darker(0.75f), Soil.Darker(0.5f)));
    });

    public static Sprite Hat => Painter.Sprite("StrawHat", 130, 70, p =>
    {
        var straw = Palette.Rgb(0xFFD980);
        p.Clay(Oval(108, 26).At(0, -14), straw).Clay(Curve("M-33 -12 Q-30 22 0 23 Q30 22 33 -12Z").Grown(2), straw)
            .Clay(Curve("M-34 -12 Q0 -21 34 -12 L33 -3 Q0 -12 -33 -3Z"), Palette.Coral, shine: 0.3f);
    });

    /// <summary>Ground whose both ends have the same height.</summary>
    static Figure Wave(float height, float swing, int waves)
    {
        const int Steps = 48;
        var line = Enumerable.Range(0, Steps + 1).Select(i =>
            ((i - Steps / 2) * (PanelWidth + 4) / Steps, height + swing * Maths.Sin(360f * waves * i / Steps)));
        return Polygon([.. line, (PanelWidth, -PanelTall), (-PanelWidth, -PanelTall)]);
    }

    static void Picket(Painter p, float x)
    {
        var board = Polygon((-13, -40), (-13, 22), (0, 34), (13, 22), (13, -40)).Grown(2);
        p.Fill(Box(66, 9).At(x, 8) + Box(66, 9).At(x, -20), Palette.Rgb(0xE9DCD2));
        p.At(x, -42, () => p
            .Soft(Oval(40, 8).At(3, -41), Day.Grass.Darker(0.7f).WithAlpha(0.4f), blur: 3)
            .Clay(board, Palette.Linen, shine: 0.4f));
    }

    static void Greenhouse(Painter p, float x, float y) => p.At(x, y, () =>
    {
        var glass = Polygon((-120, 0), (-120, 84), (0, 142), (120, 84), (120, 0)).Grown(3);
        p.Clay(glass, Palette.Rgb(0xC9EEF2)).Outline(glass, Palette.Linen, 7);
        for (int i = -1; i <= 1; i++) p.Pen(Line(1, (60 * i, 0), (60 * i, i == 0 ? 140 : 112)), Palette.Linen, 5);
        p.Pen(Line(1, (-120, 84), (120, 84)), Palette.Linen, 5);
    });

    static void Windmill(Painter p, float x, float y) => p.At(x, y, () =>
    {
        p.Clay(Polygon((-44, 0), (-28, 130), (28, 130), (44, 0)).Grown(4), Palette.Rgb(0xFFE3C8))
            .Clay(Box(30, 44, 12).At(0, 20), Palette.Rgb(0x7CC7C0))
            .Clay(Polygon((-40, 128), (0, 166), (40, 128)).Grown(5), Palette.Rgb(0x9C8CE0));
        for (int i = 0; i < 4; i++)
            p.At(0, 130, () => p
                .Clay(Box(22, 74, 5).At(6, 52), Palette.Linen)
                .Fill(Box(5, 90).At(0, 45), Palette.Rgb(0xC99A78)), turn: 90 * i + 24);
        p.Clay(Circle(9).At(0, 130), Palette.Tangerine);
    });

    static void Shed(Painter p, float x, float y) => p.At(x, y, () =>
    {
        p.Clay(Box(170, 100, 6).At(0, 48), Palette.Rgb(0xF7C9A8)).Clay(Box(46, 76, 8).At(-28, 38), Palette.Rgb(0x7CC7C0))
            .Clay(Box(44, 40, 6).At(42, 56), Palette.Rgb(0xD8F2F7))
            .Clay(Polygon((-106, 92), (0, 152), (106, 92)).Grown(5), Palette.Rgb(0xF08A7C));
    });
}
