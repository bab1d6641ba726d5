using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG651;

/// <summary>Painted eggs. Their patterns tell them apart as well as their colours do.</summary>
static class EggArt
{
    const float Width = 256, Height = 128;

    static readonly Material[] Paints =
    [
        Painted("Red egg", Palette.Rgb(0xF4506A), Zigzag), Painted("Blue egg", Palette.Rgb(0x4C9BF0), Dots),
        Painted("Green egg", Palette.Rgb(0x2FB98A), Stripes), Painted("Golden egg", Palette.Rgb(0xFFC52E), Stars),
    ];

    /// <summary>It lies on y = 0 and is about 2 units high.</summary>
    public static Mesh Shell => Meshes.Of(Model);

    public static Material MaterialOf(MG651_EGG_TYPE color) => Paints[(int)color];

    /// <summary>For the game's icon.</summary>
    public static void Picture(SceneObject parent)
    {
        new WovenBasket { Radius = 7, Height = 5, Rim = Palette.Rose }.Build(parent);
        foreach (var (color, x, y, z) in ((MG651_EGG_TYPE, float, float, float)[])
            [(MG651_EGG_TYPE.BLUE, 3.3f, 3, 1.6f), (MG651_EGG_TYPE.RED, -3.3f, 3, 1.6f), (MG651_EGG_TYPE.GOLD, 0, 5, -1)])
            parent.Part("Egg", MaterialOf(color), Shell).Scaled(3.2f).At(x, y, z).Turned(0, 0, -5 * x);
    }

    static Shape Model() => Shape.Surface(20, 10, static (u, v) =>
    {
        float latitude = 180 * v - 90, radius = 1.06f * Maths.Cos(latitude) * (1 - 0.13f * Maths.Sin(latitude));
        return new(radius * Maths.Sin(360 * u), 1.04f + 1.2f * Maths.Sin(latitude), -radius * Maths.Cos(360 * u));
    });

    static Material Painted(string name, Color color, Action<Painter, Color> pattern) => new(name)
    {
        Gloss = 0.4f,
        Texture = Painter.Texture(name, Width, Height, p =>
        {
            p.Fill(p.Whole, color);
            pattern(p, color.Lighter(0.78f));
        }, mipmaps: true),
    };

    static void Zigzag(Painter p, Color light)
    {
        (float, float)[] points = [.. Enumerable.Range(-9, 19).Select(static i => (16f * i, i % 2 == 0 ? 9f : -9f))];
        p.Pen(Line(1, points), light, 10).Pen(Line(1, points).At(0, 32), light, 6).Pen(Line(1, points).At(0, -32), light, 6);
    }

    static void Dots(Painter p, Color light)
    {
        for (int i = 0; i < 24; i++) p.Fill(Circle(8.5f).At(32 * (i % 8) - 112 + i / 8 % 2 * 16, 28 * (i / 8) - 28), light);
    }

    static void Stripes(Painter p, Color light)
    {
        foreach (int y in (int[])[-34, 0, 34]) p.Fill(Box(Width + 8, y == 0 ? 20 : 9).At(0, y), light);
    }

    static void Stars(Painter p, Color light)
    {
        for (int i = 0; i < 5; i++) p.Fill(Star(18).At(51.2f * i - 102.4f, 0), light);
    }
}
