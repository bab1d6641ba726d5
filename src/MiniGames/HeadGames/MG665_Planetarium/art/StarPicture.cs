using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG665;

/// <summary>What a constellation shows: stars, the lines between them, and the thing that people see in them.</summary>
/// <param name="Name">Its name's key in the text table.</param>
/// <param name="Hue">Of its lines and its heart.</param>
/// <param name="Shape">The thing itself, within 80 units around the middle.</param>
/// <param name="Stars">The first one is its heart.</param>
/// <param name="Lines">From star to star.</param>
sealed partial record StarPicture(string Name, Color Hue, Figure Shape, (float X, float Y)[] Stars, int[][] Lines) : IShared
{
    const float Room = 190;

    /// <summary>Lines and thing are shown in different sizes.</summary>
    const float PixelsPerUnit = 2.5f;

    /// <summary>The constellations in the order of their colours, around the colour wheel.</summary>
    public static readonly StarPicture[] All =
    [
        new("Crab", Glowing(255, 0, 0), CrabShape,
            [(0, 2), (-36, -10), (-22, -44), (22, -44), (36, -10), (-66, 22), (-40, 56), (66, 22), (40, 56)],
            [[0, 1, 2, 3, 4, 0], [1, 5, 6], [4, 7, 8]]),
        new("Carrot", Glowing(255, 128, 0), CarrotShape,
            [(-54, -58), (0, 36), (36, 2), (24, 74), (56, 54), (74, 22)], [[0, 1, 2, 0], [1, 3], [1, 4, 2], [2, 5]]),
        new("Croissant", Glowing(150, 150, 0), CroissantShape,
            [(-54, 0), (-28, 50), (28, 70), (2, 26), (-8, -4), (8, -34), (36, -66), (-24, -52)], [[0, 1, 2, 3, 4, 5, 6, 7, 0]]),
        new("Apple", Glowing(90, 180, 0), AppleShape,
            [(0, 28), (-40, 40), (-60, 2), (-30, -56), (30, -56), (60, 2), (40, 40), (12, 74)],
            [[0, 1, 2, 3, 4, 5, 6, 0, 7]]),
        new("Teapot", Glowing(0, 150, 0), TeapotShape,
            [(2, 48), (-34, 14), (-32, -42), (36, -42), (38, 14), (-74, 20), (72, -14)],
            [[0, 1, 2, 3, 4, 0], [1, 5, 2], [4, 6, 3], [1, 4]]),
        new("Fork", Glowing(0, 135, 90), ForkShape,
            [(0, -74), (0, -6), (-30, 18), (-30, 66), (0, 66), (30, 66), (30, 18)], [[0, 1, 2, 3], [1, 4], [1, 6, 5]]),
        new("Fish", Glowing(0, 255, 255), FishShape,
            [(-38, 8), (-70, -4), (-14, 36), (34, 0), (-14, -36), (70, 34), (70, -34)], [[1, 2, 3, 4, 1], [3, 5, 6, 3]]),
        new("Ladle", Glowing(0, 100, 210), LadleShape,
            [(22, -10), (70, -8), (62, -46), (32, -48), (-6, 16), (-38, 32), (-72, 56)], [[0, 1, 2, 3, 0, 4, 5, 6]]),
        new("IceCream", Glowing(0, 0, 255), IceCreamShape,
            [(0, -76), (-25, -14), (25, -14), (-44, 22), (0, 72), (44, 22)], [[0, 1, 2, 0], [1, 3, 4, 5, 2]]),
        new("Mushroom", Glowing(100, 0, 200), MushroomShape,
            [(0, 60), (-46, 42), (-70, 0), (-18, -4), (-24, -60), (24, -60), (18, -4), (70, 0), (46, 42)],
            [[0, 1, 2, 3, 4, 5, 6, 7, 8, 0], [3, 6]]),
        new("Candy", Glowing(255, 0, 255), CandyShape,
            [(0, 34), (-32, 0), (0, -34), (32, 0), (-72, 28), (-72, -28), (72, 28), (72, -28)],
            [[0, 1, 2, 3, 0], [1, 4, 5, 1], [3, 6, 7, 3]]),
        new("Cherries", Glowing(255, 0, 128), CherriesShape,
            [(14, 72), (-32, -2), (-58, -44), (-14, -48), (40, -12), (18, -56), (64, -54), (56, 58)],
            [[1, 2, 3, 1, 0, 4, 5, 6, 4], [0, 7]]),
    ];

    /// <summary>The whole picture, with stars, lines and colours.</summary>
    public StarSprites Build(SceneObject parent)
    {
        var thing = Ui.Image(parent, Thing).Object;
        var lines = Ui.Image(parent, PlainLines).Object;
        var stars = Array.ConvertAll(Stars, place => Ui.Image(parent, StarSprite(place == Stars[0]), place.X, place.Y));
        return new(thing, lines, Ui.Image(parent, Heart, Stars[0].X, Stars[0].Y).Object, stars);
    }

    Sprite PlainLines => Paint("StarLines", p => PaintLines(p, Color.White.WithAlpha(0.75f), 2.6f));

    Sprite Thing => Paint("StarThing", PaintThing);

    Sprite Heart => Painter.Sprite("StarHeart", 64, 64, p => p
        .Soft(Circle(15), Hue.WithAlpha(0.8f), blur: 6).Fill(Star(17, waist: 0.55f), Hue.Lighter(0.2f))
        .Fill(Star(9, waist: 0.55f), Color.White.WithAlpha(0.85f)), Name, PixelsPerUnit);

    static Sprite StarSprite(bool isLarge) => Painter.Sprite("Star", 40, 40, p => p.At(0, 0, () => p
        .Soft(Circle(9), Palette.Rgb(0xFFE9A8).WithAlpha(0.55f), blur: 4).Fill(Star(11, waist: 0.55f), Palette.Rgb(0xFFF8D8)),
        scale: isLarge ? 1 : 0.72f), isLarge, PixelsPerUnit);

    Sprite Paint(string name, Action<Painter> paint) => Painter.Sprite(name, Room, Room, paint, Name, PixelsPerUnit);

    /// <summary>What the stars show, with the lines in its colour.</summary>
    public void PaintThing(Painter p)
    {
        p.Soft(Shape.Stroked(7), Hue.WithAlpha(0.35f), blur: 5)
            .Fill(Shape, (Hue.WithAlpha(0.95f), Hue.Darker(0.22f).WithAlpha(0.82f)))
            .Pen(Shape, Hue.Lighter(0.35f).WithAlpha(0.9f), 2.4f);
        PaintLines(p, Color.White.WithAlpha(0.5f), 3.5f);
    }

    void PaintLines(Painter p, Color color, float thickness)
    {
        foreach (int[] line in Lines)
            for (int i = 1; i < line.Length; i++) p.Pen(Line(1, Stars[line[i - 1]], Stars[line[i]]), color, thickness);
    }

    /// <summary>The hue at full strength, and the paler the darker it is, to shine at night.</summary>
    static Color Glowing(int red, int green, int blue)
    {
        float brightest = Math.Max(red, Math.Max(green, blue));
        var hue = new Color(red / brightest, green / brightest, blue / brightest);
        return Color.Lerp(hue, Color.White, 0.5f - 0.35f * (0.3f * hue.R + 0.59f * hue.G + 0.11f * hue.B));
    }
}

/// <summary>A constellation's sprites.</summary>
/// <param name="Thing">What it shows, with the lines in their colour.</param>
/// <param name="Heart">Its first star, in its colour.</param>
sealed record StarSprites(SceneObject Thing, SceneObject Lines, SceneObject Heart, SpriteRenderer[] Stars);
