using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG657;

/// <summary>Chocolate coins in coloured foil, and their dish.</summary>
static class CoinArt
{
    public const string Resting = "Rest", Pressed = "Press", Jolted = "Jolt";
    public const float ReleaseSeconds = 0.1f;

    const float Radius = 56, Room = 150;

    /// <summary>So far below the middle everything lies, to keep clear of the combo.</summary>
    const float Low = -15;

    /// <summary>Large coins need this sharpness.</summary>
    const float PixelsPerUnit = 3;

    const string Looks = "Looks";

    static readonly Color Chocolate = Palette.Rgb(0x9A5A3C);

    /// <summary>Pressed coins shrink, but not the area that feels the touch.</summary>
    static readonly AnimationController Moves = new AnimationController(
        Clip.Once(Resting, 0.1f),
        Clip.Once(Pressed, 0.05f).Scale(Looks, 1, 0.88f),
        Clip.Once(Jolted, 0.36f).Squash(Looks, 1.1f, 0.9f, 1.06f, 1)).Then(Jolted, Resting);

    /// <summary>Few coins use the first of them. The very first two must keep clear of the count-down.</summary>
    public static Vector3[] Places =>
    [
        Place(-312, -7), Place(312, -7), Place(0, 140), Place(0, -154), Place(-104, -7), Place(104, -7),
        Place(206, 140), Place(-206, -154), Place(206, -154), Place(-206, 130),
    ];

    public static SceneObject Dish() => Ui.Image(null, Painter.Sprite("Dish", 880, 570, p =>
    {
        var plate = Box(836, 510, 236).At(0, Low);
        p.Slab(plate, new SlabColors(Palette.Enamel, Palette.Rgb(0xFFEFD9), Palette.Rgb(0xD9B08C)), lip: 9)
            .Outline(plate.Grown(-15), Palette.Rgb(0x7CCBE8), 7).Outline(plate.Grown(-26), Palette.Rgb(0xBFE7F2), 3)
            .Sunk(plate.Grown(-46), depth: 5, strength: 0.16f);
    }, pixelsPerUnit: 1.5f)).Object;

    public static SceneObject Coin()
    {
        var coin = Ui.Group(null, "Coin");
        var looks = Ui.Group(coin, Looks);
        Ui.Image(looks, Painted("Foil", Foil), name: CoinTemplates.Face);
        Ui.Image(looks, Painted("Relief", Relief), name: CoinTemplates.Relief);
        Ui.Image(looks, Painted("Glint", Glint));
        coin.Animate(Moves);
        return coin;
    }

    /// <summary>Pale, so that it draws no eye from the numbers that are left.</summary>
    public static SceneObject EatenCoin() => Ui.Image(null, Painted("EatenCoin", p =>
    {
        var paper = Star(50, points: 15, waist: 0.9f);
        p.Shadow(paper, drop: 2, blur: 2.5f, strength: 0.2f).Fill(paper, (Palette.Rgb(0xFBF4FA), Palette.Rgb(0xE6DAEA)));
        for (int i = 0; i < 15; i++) p.Pen(Line(1, (0, 30), (0, 43)).Turned(24 * i), Palette.Rgb(0xCBB9D2), 1.8f);
        p.Fill(Circle(29), (Palette.Rgb(0xE0D2E6), Palette.Rgb(0xF6EEF6)));
        foreach (var (x, y) in ((float, float)[])[(9, 7), (18, -4), (-3, 17), (-13, -6), (2, -15)])
            p.Clay(Circle(2.8f).At(x, y), Chocolate);
    })).Object;

    /// <summary>Three coins that stand for the game.</summary>
    public static void Icon(Painter p)
    {
        Numbered("3", Slabs.Low, 23, 20, 0.42f);
        Numbered("2", Slabs.Good, -22, 15, 0.45f);
        Numbered("1", Slabs.Over, 3, -20, 0.5f);

        void Numbered(string number, SlabColors colors, float x, float y, float size) => p.At(x, y, () =>
        {
            p.Slab(Seal, colors, lip: 7).Outline(Circle(44), colors.Lip.WithAlpha(0.5f), 3);
            Glint(p);
            p.Text(number, TextStyles.On(colors with { Bottom = colors.Lip }, 68));
        }, scale: size);
    }

    /// <summary>A plain round edge, since a wavy one makes a bottle cap.</summary>
    static Figure Seal => Circle(Radius);

    static Vector3 Place(float x, float y) => new(x, y + Low, -1);

    static Sprite Painted(string name, Action<Painter> paint) =>
        Painter.Sprite(name, Room, Room, paint, pixelsPerUnit: PixelsPerUnit);

    /// <summary>White: each coin has its own tint.</summary>
    static void Foil(Painter p) => p
        .Slab(Seal, new SlabColors(Color.White, Palette.Rgb(0xF0E8F2), Palette.Rgb(0xB9A3C0)), lip: 6)
        .Fill(Circle(44), (Palette.Rgb(0xE6DCEA), Color.White)).Sunk(Circle(44), depth: 2.4f, strength: 0.2f);

    /// <summary>What is stamped into the foil: pearls around the edge, and four cheeses.</summary>
    static void Relief(Painter p)
    {
        var (shade, light) = (Palette.Shadow.WithAlpha(0.2f), Color.White.WithAlpha(0.3f));
        for (int i = 0; i < 36; i++)
        {
            var pearl = Circle(1.8f).At(0, 50).Turned(10 * i);
            p.Fill(pearl.At(0, -1), shade).Fill(pearl, light);
        }
        var cheese = Pie(17, 62, 56).Grown(1.5f) - Circle(2.6f).At(-2.5f, 11) - Circle(1.9f).At(3.5f, 13.5f);
        for (int i = 0; i < 4; i++)
        {
            var stamped = cheese.At(0, 21).Turned(90 * i);
            p.Fill(stamped.At(0, -1.3f), light).Fill(stamped, shade);
        }
    }

    static void Glint(Painter p) => p
        .Soft(Arc(49, 100, 62, 5), Color.White.WithAlpha(0.85f), blur: 1.2f).Soft(Circle(3).At(-45, 12), Color.White, blur: 0.8f)
        .Soft(Arc(36, 100, 44, 6), Color.White.WithAlpha(0.4f), blur: 1.6f);
}
