using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG612;

/// <summary>
/// A tank in a sunny room, seen through its front: gravel, weeds, a toy castle, and somebody who looks in from behind. The gravel
/// lies around y = 8, where the foot of the picture is at 0.
/// </summary>
static class Tank
{
    /// <summary>The middle of the picture.</summary>
    public const float MiddleHeight = 27;

    /// <summary>From a camera this far away, and of this size, the tank's columns lie over the icons.</summary>
    public const float CameraDistance = 204.4f, Size = 0.25f;

    const float BackdropZ = -60, WaterZ = -28, BackdropWidth = 172, BackdropHeight = 76, ColumnsApart = 44 * Size;

    static readonly Color Deep = Rgb(0x1F86BE), Light = Rgb(0x9FE9F2), Sand = Rgb(0xFFDDA8);

    static readonly Material Room = new("Behind the tank")
    {
        Texture = Painter.Texture("Behind the tank", 1720, 760, PaintRoom, mipmaps: true), Glow = 1,
    };

    /// <summary>Makes all behind it bluer than the fish.</summary>
    static readonly Material Water = new("Water") { Glow = 1, Blended = true, Color = Rgb(0x7ED9EE).WithAlpha(0.17f) };

    /// <summary>Answers the weeds, which can sway.</summary>
    public static SceneObject[] Build(SceneObject parent)
    {
        var tank = parent.AddChild("Aquarium");
        tank.Part("Room", Room, static () => Shape.Sheet(BackdropWidth, BackdropHeight)).At(0, MiddleHeight, BackdropZ)
            .WithoutShadow();
        tank.Part("Water", Water, static () => Shape.Sheet(BackdropWidth, BackdropHeight)).At(0, MiddleHeight, WaterZ)
            .WithoutShadow();
        tank.Part("Gravel", Materials.Clay, Gravel).WithoutShadow();
        float side = MiniGameStage.RoomAtSides;
        float left = float.Lerp(27.5f, 41, side), right = -float.Lerp(30, 40, side);
        tank.Part("Castle", Materials.Clay, SeaFloor.Castle).At(left, 7, -11).Turned(0, -14, 0).Scaled(0.95f).WithoutShadow();
        tank.Part("Rocks", Materials.Clay, Rocks).WithoutShadow();
        tank.Part("Reef", Materials.Clay, Reef).At(0, 7.5f, -17).WithoutShadow();
        tank.Part("Starfish", Materials.Clay, static () => SeaFloor.Starfish(Coral)).At(right + 6, 5.6f, -2).Turned(-24, 0, 12)
            .Scaled(0.62f).WithoutShadow();
        return
        [
            Weed(left - 8.5f, 1.15f, Leaf), Weed(left + 8, 0.9f, Mint), Weed(right - 5, 1.1f, Mint), Weed(right + 11, 0.7f, Leaf),
        ];

        SceneObject Weed(float x, float size, Color color) =>
            tank.Part("Weed", Materials.Clay, Meshes.Of(color, SeaFloor.Weed)).At(x, 6, -14).Scaled(size).WithoutShadow();
    }

    /// <summary>A bank that rises towards the back, with pebbles on it.</summary>
    static Shape Gravel() => Shape.Surface(44, 6, static (u, v) => OnGravel(73 - 146 * u, 36 - 58 * v))
        .Paint(static point => Color.Lerp(Sand, Sand.Darker(0.1f), Maths.SmoothStep(9, 2, point.Y)))
        .Add(Detail.Coarse(static () => Shape.Many(110, static i =>
        {
            var place = OnGravel(112 * (Shape.Jitter(i, 1) - 0.5f), 22 - 38 * Shape.Jitter(i, 2));
            float size = 0.7f + 0.8f * Shape.Jitter(i, 3);
            Color[] colors = [Rose, Sky.Lighter(0.15f), Enamel, Sunshine.Lighter(0.1f), Lilac];
            return Shape.Ball(1.3f * size, 0.8f * size, size, segments: 10).Move(place).Paint(colors[i % colors.Length]);
        })));

    /// <summary>Corals, round stones and a chest between the castle and whoever looks in.</summary>
    static Shape Reef() => Detail.Coarse(static () => SeaFloor.Chest().Turn(0, 16, 0).Scale(0.8f).Move(0.5f, 3.2f, 0)
        .Add(SeaFloor.Coral(Rgb(0xFF7FA0)).Scale(0.95f).Move(14, 2.6f, -3))
        .Add(SeaFloor.Coral(Rgb(0xB48AF0)).Scale(0.8f).Move(-13, 2.6f, -2))
        .Add(SeaFloor.Coral(Tangerine).Scale(0.6f).Move(-20, 2.4f, 3))
        .Add(Shape.Ball(4.6f, 3.4f, 3).Paint(Rgb(0x8FA6CF)).Move(8.4f, 4, -1))
        .Add(Shape.Ball(3, 2.2f, 2.4f).Paint(Rgb(0xA9BBDD)).Move(-7.6f, 4, 1)));

    /// <summary>Beyond the sides of 16:9, where fish come from and leave.</summary>
    static Shape Rocks() => Detail.Coarse(static () => Shape.Many(14, static i =>
    {
        float size = 0.85f + 0.4f * Shape.Jitter(i, 1), x = 58 + 5 * Shape.Jitter(i, 3);
        return Shape.Ball(11 * size, 8 * size, 5).Wobble(0.09f, i).Turn(0, 0, 50 * Shape.Jitter(i, 4) - 25)
            .Move(i % 2 == 0 ? x : -x, 7 + 8 * (i / 2), 8)
            .Paint(Color.Lerp(Rgb(0x8FA6CF), Rgb(0xA9BBDD), Shape.Jitter(i, 2)));
    }));

    static Vector3 OnGravel(float x, float z) =>
        new(x, 7.4f - 0.3f * z + 0.7f * MathF.Sin(0.21f * x) + 0.4f * MathF.Sin(0.47f * x + 1), z);

    /// <summary>Blue, as everything behind water is, with a ray of light down each column in which biscuits sink.</summary>
    static void PaintRoom(Painter p)
    {
        const float ToPixels = 1720 / BackdropWidth, Shrinks = (CameraDistance - BackdropZ) / CameraDistance;
        p.Fill(p.Whole, (Light, Deep));
        PaintWindow(p, -430, 90);
        PaintShelf(p);
        for (int i = -2; i <= 2; i++)
        {
            float x = ColumnsApart * Shrinks * ToPixels * i;
            p.Soft(Polygon((x - 26, 400), (x + 26, 400), (x + 44, -340), (x - 44, -340)), Color.White.WithAlpha(0.26f), blur: 9);
        }
    }

    static void PaintWindow(Painter p, float x, float y)
    {
        var frame = Color.Lerp(Enamel, Light, 0.4f);
        p.Fill(Box(250, 300, 22).At(x, y), frame).Fill(Box(222, 272, 12).At(x, y), (Rgb(0xA5DCF8), Rgb(0xE9F9D8)))
            .Fill(Oval(150, 60).At(x - 30, y - 100) - Box(600, 200).At(x, y - 236), Rgb(0x8FD58C))
            .Fill(Box(12, 272).At(x, y), frame).Fill(Box(222, 12).At(x, y + 10), frame);
    }

    /// <summary>Beside whoever looks in.</summary>
    static void PaintShelf(Painter p)
    {
        p.Fill(Box(230, 16, 6).At(96, 96), Color.Lerp(Wood, Deep, 0.25f));
        Color[] books = [Coral, Sunshine, Lilac, Mint, Rose];
        for (int i = 0; i < books.Length; i++)
        {
            float height = 92 + 9 * (i * 5 % 4);
            p.Fill(Box(25, height, 5).At(26 + 30 * i, 105 + height / 2), Color.Lerp(books[i], Deep, 0.22f));
        }
    }
}
