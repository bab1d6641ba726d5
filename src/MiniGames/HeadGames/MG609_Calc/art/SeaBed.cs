using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG609;

/// <summary>A lagoon: sunlight from above, corals, and white sand. Bubbles rise at the sides.</summary>
static class SeaBed
{
    const float Horizon = -96;

    static readonly Color Shallow = Palette.Rgb(0xC9F7EE), Deep = Palette.Rgb(0x63CBD6), Sand = Palette.Rgb(0xFFEBC4);

    public static Sprite Ground => FlatStage.Ground("SeaBed", p =>
    {
        p.Fill(p.Whole, (Shallow, Deep));
        for (int i = -4; i <= 4; i++)
            p.Soft(Polygon((150 * i - 20, 420), (150 * i + 34, 420), (250 * i + 90, -160), (250 * i - 60, -160)),
                (Color.White.WithAlpha(0.3f), Color.White.WithAlpha(0)), blur: 12);
        foreach (var (x, width, height) in ((float, float, float)[])
            [(-620, 380, 300), (-330, 300, 170), (300, 360, 200), (640, 400, 330)])
            p.Soft(Oval(width, 2 * height).At(x, Horizon - 20), Palette.Rgb(0x4DB4C8).WithAlpha(0.45f), blur: 7);
        Beach(p);
        foreach (int side in (int[])[-1, 1])
        {
            Weed(p, 392 * side, -120, 0.8f, Palette.Mint.Darker(0.1f));
            Weed(p, 548 * side, -100, 1.25f, Palette.DarkLeaf.Lighter(0.1f));
            Weed(p, 600 * side, -140, 0.9f, Palette.Leaf);
        }
        Coral(p, -530, -170, 1, Palette.Rose);
        Coral(p, 524, -150, 1.1f, Palette.Coral.Lighter(0.15f));
        Coral(p, 404, -86, 0.55f, Palette.Lilac);
        Coral(p, -398, -84, 0.5f, Palette.Tangerine.Lighter(0.15f));
    });

    public static void AddBubbles(SceneObject parent)
    {
        var bubbles = Ui.Group(parent, "Bubbles", z: 320);
        for (int i = 0; i < 8; i++)
        {
            float x = (i % 2 == 0 ? -1 : 1) * (350 + 53 * (i * 0.618f % 1) * (1 + 2.4f * MiniGameStage.RoomAtSides));
            float size = 0.4f + 0.6f * (i * 0.382f % 1), seconds = 5 + 4 * (i * 0.755f % 1);
            var way = Ui.Group(bubbles, "Way", x);
            way.LocalScale = new(size, size, 1);
            Ui.Image(way, Bubble, name: "Bubble");
            way.Animate(Clip.Loop("Rise", seconds).MoveY("Bubble", -420 / size, 420 / size).MoveX("Bubble", 0, 14, 0, -14, 0));
        }
    }

    static Sprite Bubble => Painter.Sprite("Bubble", 60, 60, p => p
        .Fill(Circle(24), (Color.White.WithAlpha(0.42f), Color.White.WithAlpha(0.12f)))
        .Pen(Circle(24), Color.White.WithAlpha(0.8f), 2.5f)
        .Soft(Oval(13, 8).Turned(38).At(-9, 11), Color.White, blur: 1.2f));

    static void Beach(Painter p)
    {
        var dunes = Box(1700, 420).At(0, Horizon - 226) + Oval(700, 90).At(-430, Horizon - 20)
            + Oval(820, 76).At(380, Horizon - 20);
        p.Soft(dunes.At(0, 8), Palette.Rgb(0x3FA5B8).WithAlpha(0.35f), blur: 8).Fill(dunes, (Sand, Palette.Rgb(0xF8D6A4)));
        for (int i = 0; i < 40; i++)
        {
            float x = ((i * 0.7548777f % 1) - 0.5f) * 1500, y = Horizon - 30 - 240 * (i * 0.5698403f % 1);
            if (i % 5 == 0) Scallop(p, x, y, 0.5f + i % 3 * 0.15f);
            else p.Pen(Curve("M-26 0 Q-13 7 0 0 Q13 -7 26 0").At(x, y), Palette.Rgb(0xE8BE86).WithAlpha(0.55f), 3.5f);
        }
    }

    static void Scallop(Painter p, float x, float y, float size) => p.At(x, y, () =>
    {
        p.Soft(Oval(56, 16).At(3, -20), Palette.Rgb(0xB98652).WithAlpha(0.5f), blur: 4);
        p.Clay(Pie(40, 25, 130).At(0, -20).Grown(4), Palette.Rose.Lighter(0.25f));
        for (int ray = -2; ray <= 2; ray++) p.Pen(Line(1, (0, 8), (0, 34)).Turned(24 * ray).At(0, -22), Palette.Rose, 2.4f);
    }, scale: size, turn: x % 30);

    static void Weed(Painter p, float x, float y, float size, Color color) => p.At(x, y, () =>
    {
        foreach (var (foot, turn, height) in ((float, float, float)[])[(-18, 9, 0.8f), (20, -10, 0.7f), (0, 0, 1)])
        {
            var blade = Curve("M-9 0 C-34 50 22 84 -6 136 C-16 160 0 186 6 200 C20 170 22 156 16 136 C40 80 -12 50 11 0 Z");
            p.Clay(blade.Scaled(1, height).Turned(turn).At(foot, 0), color, shine: 0.3f);
        }
    }, scale: size);

    static void Coral(Painter p, float x, float y, float size, Color color) => p.At(x, y, () =>
    {
        p.Soft(Oval(120, 24).At(4, -4), Palette.Rgb(0xB98652).WithAlpha(0.5f), blur: 6);
        var branches = Curve("M0 0 L0 92 M0 30 Q-36 40 -40 84 M0 44 Q34 50 38 100 M-34 54 Q-58 58 -60 78 M30 64 Q54 60 60 84");
        p.Pen(branches, color.Darker(0.25f), 23).Pen(branches.At(-1, 2), color, 18)
            .Pen(branches.At(-4, 5), color.Lighter(0.35f), 5);
    }, scale: size);
}
