using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG665;

/// <summary>What moves in the night sky besides the constellations, and the hill below it.</summary>
static class NightSky
{
    /// <summary>Of the small stars. The constellations and the hill are nearer.</summary>
    public const float Depth = 306;

    public static readonly TextStyle NameStyle = new(40, Color.White) { Outline = new(Palette.Rgb(0x3A2C9A), 0.2f) };

    const float HillDepth = 300, HillHeight = 330;
    const int SmallStars = 260;

    static readonly Color Coral = Palette.Rgb(0xFF8A76), Ivory = Palette.Rgb(0xFFF1DC), Gold = Palette.Rgb(0xFFC552);
    static readonly Color Wood = Palette.Rgb(0xC9976B);

    public static Sprite Ground => FlatStage.Ground("NightSky", p =>
    {
        Outdoors.Night.Sky(p);
        for (int i = 0; i < 9; i++)
            p.Soft(Oval(420, 120).Turned(28).At(-640 + 160 * i, -250 + 82 * i), Palette.Rgb(0xB7A6FF).WithAlpha(0.13f), blur: 40);
    });

    /// <summary>A press on a constellation lights it up.</summary>
    public static Sprite Halo => Painter.Sprite("StarHalo", 210, 210, p =>
        p.Soft(Circle(84), Color.White.WithAlpha(0.16f), blur: 6).Soft(Ring(86, 4), Color.White.WithAlpha(0.55f), blur: 1.5f));

    /// <summary>Small stars, as far as the sky can turn.</summary>
    public static SceneObject BuildDome(SceneObject parent)
    {
        const float Spread = 62;
        var dome = Ui.Group(parent, "BGStar", 0, -460, Depth);
        for (int i = 0; i < SmallStars; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float distance = Spread * MathF.Sqrt(i + 0.5f);
            Ui.Image(dome, SmallStar(i * 7 % 5), distance * sin, distance * cos);
        }
        return dome;
    }

    public static SceneObject BuildHill(SceneObject parent)
    {
        var hill = Ui.Group(parent, "Hill", z: HillDepth);
        Ui.Image(hill, Painter.Sprite("NightHill", Backdrops.Width, HillHeight, Hill, pixelsPerUnit: 1), y: HillHeight / 2 - 340);
        Ui.Image(hill, Telescope, -135, -205);
        return hill;
    }

    /// <summary>A shooting star, which its flight stretches to a streak.</summary>
    public static SceneObject Meteor()
    {
        var meteor = Ui.Group(null, "Meteor");
        Ui.Image(Ui.Group(meteor, "ster_00"), Painter.Sprite("Meteor", 14, 14, p => p.Soft(Circle(4), Color.White, blur: 1.5f)),
            name: "tex_BG_night_02_04");
        return meteor;
    }

    public static void Icon(Painter p)
    {
        var (disc, fish) = (Circle(40), StarPicture.All[6]);
        p.Slab(disc.Grown(3), new SlabColors(Color.White, Palette.Rgb(0xD9D2FA), Palette.Rgb(0x8E7FD0)), lip: 5)
            .Inside(disc, () => Outdoors.Night.Sky(p))
            .Fill(Star(5, points: 4, waist: 0.3f).At(-14, 27) + Circle(1.8f).At(12, 30), Color.White)
            .At(1, 0, () =>
            {
                fish.PaintThing(p);
                foreach (var (x, y) in fish.Stars) p.Fill(Star(15, waist: 0.55f).At(x, y), Palette.Rgb(0xFFF3B8));
            }, turn: 18, scale: 0.45f);
    }

    static Sprite SmallStar(int kind) => Painter.Sprite("SmallStar", 18, 18, p =>
    {
        float size = 1.4f + 0.45f * kind;
        p.Soft(Circle(1.5f * size), Color.White.WithAlpha(0.3f), blur: 2);
        if (kind == 4) p.Fill(Star(7.5f, points: 4, waist: 0.3f), Palette.Rgb(0xE8E4FF));
        else p.Fill(Circle(0.6f * size), Color.White.WithAlpha(0.6f + 0.1f * kind));
    }, kind);

    /// <summary>It looks up to the left, with its eyepiece at the fox's nose.</summary>
    static Sprite Telescope => Painter.Sprite("Telescope", 190, 190, p =>
    {
        foreach (float x in (float[])[-32, 6, 36]) p.Clay(Line(8, (0, -8), (x, -74)), Wood, shine: 0.2f);
        p.At(0, 0, () => p
            .Clay(Box(18, 20, 5).At(-58, 0), Gold).Clay(Box(52, 27, 6).At(-28, 0), Ivory).Clay(Box(70, 38, 9).At(26, 0), Coral)
            .Clay(Box(13, 48, 6).At(64, 0), Gold), turn: 140);
        p.Clay(Circle(10), Gold);
    }, pixelsPerUnit: 3);

    static void Hill(Painter p)
    {
        var night = Outdoors.Night;
        night.Hill(p, Oval(1000, 330).At(-560, -140), far: 0.55f).Hill(p, Oval(1000, 330).At(600, -150), far: 0.5f);
        foreach (var (x, y, size, far) in ((float, float, float, float)[])
            [(-720, 0, 0.9f, 0.45f), (-640, -6, 1.15f, 0.4f), (-545, 16, 0.6f, 0.5f), (-480, 20, 0.45f, 0.5f),
            (520, 10, 0.5f, 0.5f), (590, 0, 0.9f, 0.4f), (690, -8, 1.2f, 0.35f)])
            night.Fir(p, x, y, size, far);
        night.Hill(p, Oval(1900, 420).At(0, -250));
        p.Soft(Oval(520, 90).At(-40, -92), Palette.Rgb(0xFFD58A).WithAlpha(0.3f), blur: 26);
        for (int i = 0; i < 44; i++)
        {
            float x = -700 + 33 * i, y = -60 - i * 41 % 78 - x * x / 9000;
            if (i % 3 == 0) night.Flower(p, x, y, i % 2 == 0 ? Palette.Lilac : Palette.Rgb(0xDDE7FF), 0.6f);
            else night.Tuft(p, x, y, 0.9f);
        }
        night.Bush(p, -440, -78, 0.8f).Bush(p, 420, -76, 0.9f).Toadstool(p, 350, -96, 0.6f).Toadstool(p, 376, -102, 0.42f);
        Lantern(p, -206, -104);
    }

    static void Lantern(Painter p, float x, float y) => p.At(x, y, () =>
    {
        p.Soft(Circle(56).At(0, 24), Palette.Rgb(0xFFD98C).WithAlpha(0.5f), blur: 20)
            .Pen(Arc(15, 0, 180, 1).At(0, 42), Coral.Darker(0.4f), 3.5f)
            .Fill(Box(30, 38, 10).At(0, 22), (Palette.Rgb(0xFFF6CE), Palette.Rgb(0xFFC85E)))
            .Fill(Drop(20).At(0, 18), Palette.Rgb(0xFF9A4A))
            .Clay(Box(38, 10, 5).At(0, 2), Coral).Clay(Box(34, 9, 4).At(0, 42), Coral);
    });
}
