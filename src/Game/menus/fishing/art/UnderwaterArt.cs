using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The four worlds below the surface. The middle is free for the target; weeds sway at the sides.</summary>
static class UnderwaterArt
{
    const float Width = Backdrops.Width, Height = 760, Floor = -238;

    const string Slopes = "M-800 -400 L-800 -60 C-700 10 -640 -30 -560 30 C-480 60 -440 -60 -360 -110 C-240 -170 240 -170 340 "
        + "-120 C420 -80 440 40 520 20 C620 10 700 -40 800 20 L800 -400Z";

    /// <summary>The piles of the breakwater, and a stone arch.</summary>
    const string PilesAndArch = "M-800 -400 L-800 400 L-560 400 L-556 -120 L-500 -130 L-500 400 L-440 400 L-436 -150 C-300 "
        + "-190 180 -190 250 -150 C280 20 330 120 430 130 C560 130 600 30 640 -20 C700 -60 760 -30 800 0 L800 -400Z M330 -150 "
        + "L520 -150 C520 -40 500 44 430 44 C370 40 330 -40 330 -150Z";

    /// <summary>The steep banks of a river, with roots.</summary>
    const string Banks = "M-800 -400 L-800 400 L-600 400 C-520 330 -560 240 -490 190 C-540 120 -430 60 -450 -20 C-400 -60 -380 "
        + "-130 -300 -160 C-160 -200 160 -200 300 -160 C390 -130 380 -40 440 -10 C420 80 520 130 490 210 C560 260 530 340 610 "
        + "400 L800 400 L800 -400Z";

    /// <summary>A ship that sank long ago, with its masts.</summary>
    const string Wreck = "M-800 -400 L-800 -120 C-700 -90 -640 -140 -560 -130 L-600 -20 L-540 10 L-520 250 L-500 252 L-506 60 "
        + "L-440 90 L-436 64 L-508 30 L-500 20 L-400 52 L-390 190 L-374 190 L-382 60 L-300 86 L-250 60 C-270 -20 -240 -110 "
        + "-200 -150 C-60 -190 240 -190 360 -150 C460 -100 560 -120 620 -60 C700 -20 740 -60 800 -40 L800 -400Z";

    static readonly World[] Worlds =
    [
        new(Rgb(0xA9F0D2), Rgb(0x2E9C94), Rgb(0x1E6F74), Rgb(0xE3D7A0), [Leaf, DarkLeaf, Pea], Rgb(0xC9B99A), Slopes),
        new(Rgb(0x9BE8FF), Rgb(0x2E9BE0), Rgb(0x2266B8), Rgb(0xFFE7B8), [Pea, Mint, DarkLeaf], Coral, PilesAndArch),
        new(Rgb(0xB6F2E6), Rgb(0x37A9B4), Rgb(0x23728C), Rgb(0xE0CDBB), [DarkLeaf, Leaf, Rgb(0xE0A94A)], Rgb(0xB9A8B8), Banks),
        new(Rgb(0xFFB9B0), Rgb(0x6A62C8), Rgb(0x35378C), Rgb(0xD9B8C8), [Lilac, Rose, Mint], Rose, Wreck),
    ];

    public static void Build(SceneObject view, int water)
    {
        var world = Worlds[water];
        Ui.Image(view, Painter.Sprite("Underwater", Width, Height, p => Paint(p, world), water, pixelsPerUnit: 1),
            name: "Ground");
        Ui.Image(view, Thing("weed", 150, 230, SeaFloor.Weed, world.Weeds[0]), -480, Floor + 84, name: "Weed0");
        Ui.Image(view, Thing("weed", 120, 170, SeaFloor.Weed, world.Weeds[1]), -385, Floor + 50, name: "Weed1");
        Ui.Image(view, Thing("weed", 130, 200, SeaFloor.Weed, world.Weeds[2]), 300, Floor + 66, name: "Weed2");
        Ui.Image(view, Thing("weed", 150, 240, SeaFloor.Weed, world.Weeds[1]), 500, Floor + 88, name: "Weed3");
        AddTreasures(view, water, world.Accent);
        for (int i = 0; i < 7; i++) Ui.Image(view, Bubble, -430 + 143 * i, -330,
            name: $"Bubble{i}").Object.Scaled(0.5f + 0.16f * (i * 3 % 5));
        view.Animate(Living());
    }

    static void AddTreasures(SceneObject view, int water, Color accent)
    {
        switch (water)
        {
            case 0:
                Ui.Image(view, Thing("stone", 150, 80, Stone, accent), -290, Floor - 20);
                Ui.Image(view, Thing("stone", 110, 60, Stone, accent.Lighter(0.2f)), 410, Floor - 34);
                break;
            case 1:
                Ui.Image(view, Thing("coral", 130, 130, SeaFloor.Coral, accent), -285, Floor + 26);
                Ui.Image(view, Thing("coral", 110, 110, SeaFloor.Coral, Lilac), 405, Floor + 8);
                Ui.Image(view, Thing("starfish", 66, 66, SeaFloor.Starfish, Tangerine), -410, Floor - 62);
                break;
            case 2:
                Ui.Image(view, Thing("stone", 170, 90, Stone, accent), -300, Floor - 14);
                Ui.Image(view, Thing("stone", 120, 70, Stone, accent.Lighter(0.2f)), -210, Floor - 44);
                Ui.Image(view, Thing("stone", 130, 74, Stone, accent.Darker(0.1f)), 412, Floor - 26);
                break;
            default:
                Ui.Image(view, Photos.Of("chest", 140, 120, static place => place.Part("Chest", Materials.Clay, SeaFloor.Chest),
                    pitch: 16), 408, Floor + 4, turn: -7);
                Ui.Image(view, Thing("coral", 130, 130, SeaFloor.Coral, accent), -290, Floor + 22);
                break;
        }
    }

    static Shape Stone(Color color) => Scenery.Rock(6, color, 4).Add(Scenery.Rock(3.4f, color, 1).Move(6.4f, -1.4f, 2));

    static Sprite Thing(string name, float width, float height, Func<Color, Shape> model, Color color) =>
        Photos.Of(name, width, height, place => place.Part("Thing", Materials.Clay, Meshes.Of(color, model)), color, pitch: 6);

    static Sprite Bubble => Painter.Sprite("DeepBubble", 44, 44, static p => p
        .Fill(Figure.Circle(17), Color.White.WithAlpha(0.22f)).Outline(Figure.Circle(17), Color.White.WithAlpha(0.75f), 2.4f)
        .Fill(Figure.Oval(9, 6).Turned(35).At(-6, 8), Color.White.WithAlpha(0.9f)));

    static AnimationController Living()
    {
        var clip = Clip.Loop("Living", 6);
        for (int i = 0; i < 4; i++) clip.TurnZ($"Weed{i}", 0, (1.5f, i % 2 == 0 ? 5 : -5), (3, 0), (4.5f, i % 2 == 0 ? -5 : 5),
            0);
        for (int i = 0; i < 7; i++)
        {
            float rise = 0.7f * i;
            clip.MoveY($"Bubble{i}", 0, (rise + 0.01f, 0), (Math.Min(rise + 4.2f, 5.99f), 700, Ease.InSine), (5.995f, 0), 0);
        }
        return new AnimationController(clip);
    }

    static void Paint(Painter p, World world)
    {
        p.Fill(p.Whole, (world.Light, world.Deep));
        p.Soft(Figure.Oval(900, 260).At(0, Height / 2), Color.White.WithAlpha(0.5f), blur: 60);
        for (int i = 0; i < 6; i++)
        {
            float x = -470 + 185 * i;
            p.Soft(Figure.Polygon((x - 26, 400), (x + 34, 400), (x + 150 - 20 * i, -260), (x - 10 - 30 * i, -260)),
                Color.White.WithAlpha(0.1f), blur: 14);
        }
        // What stands in the distance, and the ground with its ripples.
        p.Fill(Figure.Curve(world.Distance), (Color.Lerp(world.Deep, world.Light, 0.28f), world.Floor));
        p.Fill(Figure.Curve("M-800 -400 L-800 -160 C-660 -110 -560 -190 -420 -196 C-260 -206 -120 -232 60 -222 C240 -212 380 "
            + "-186 520 -190 C640 -194 720 -150 800 -170 L800 -400Z"),
            (world.Sand, Color.Lerp(world.Sand, world.Floor, 0.35f)));
        for (int i = 0; i < 16; i++)
            p.Fill(Figure.Arc(46, 205, 130, 4).Scaled(1, 0.2f).At(-740 + 97 * i, -262 - 26 * (i % 3)),
                Color.Lerp(world.Sand, world.Floor, 0.22f));
    }

    sealed record World(Color Light, Color Deep, Color Floor, Color Sand, Color[] Weeds, Color Accent, string Distance);
}
