/*
 * Builds the scenery of the cats' game: a painted backdrop, a lawn, a picket fence and ten
 * flowers, hung under one object that Build returns. The backdrop shows the picture that PaintView
 * draws into a texture, while the other shapes carry their own colours and share one clay
 * material. The scene raises the game's middle by Height, but heights here count from the ground.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG613;

/// <summary>
/// A garden with a fence, seen from the lawn. The ground lies at y = 0, where shadows fall.
/// </summary>
static class BackYard
{
    /// <summary>The game reckons from a middle that is so high above the lawn.</summary>
    public const float Height = 38.4f;

    const float FenceWidth = 228, PicketsApart = 6.3f, FenceHeight = 18.9f, FenceZ = 2.6f, BackdropZ = -60;
    const float BackdropWidth = 290, BackdropHeight = 130;

    static readonly Color Fence = Palette.Rgb(0xFFF4E0), Lawn = Palette.Rgb(0xA9E08A), Roof = Palette.Rgb(0xF5A594);

    /// <summary>
    /// Texture and sheet share their proportions, 1450 / 290 = 650 / 130 = 5 pixels a unit; change
    /// one alone and the picture is stretched.
    /// </summary>
    static readonly Material View = new("Back yard")
    {
        Texture = Painter.Texture("Back yard", 1450, 650, PaintView, mipmaps: true), Glow = 1,
    };

    public static SceneObject Build(SceneObject parent)
    {
        var yard = parent.AddChild("Back yard");
        yard.Part("View", View, static () => Shape.Sheet(BackdropWidth, BackdropHeight)).At(0, 42, BackdropZ).WithoutShadow();
        yard.Part("Lawn", Materials.Clay, static () => Shape.Ground(290, 200, 8).Paint(Lawn)).At(0, 0, 70).WithoutShadow();
        yard.Part("Fence", Materials.Clay, Pickets).At(0, 0, FenceZ);
        yard.Part("Flowers", Materials.Clay, Flowers).WithoutShadow();
        return yard;
    }

    static Shape Pickets()
    {
        // 228 / 6.3 gives 36, and | 1 makes it odd: 37 pickets, from -18 to 18 around a middle
        // one. The outermost centres lie at 113.4, just inside the rails' ends at 114.
        int count = (int)(FenceWidth / PicketsApart) | 1;
        return Detail.Coarse(() => Shape.Many(count, i => Picket().Move(PicketsApart * (i - count / 2), 0, 0)))
            .Paint(static point => Color.Lerp(Fence.Darker(0.14f), Fence, point.Y / 12))
            .Add(Shape.Many(2, static i => Shape.Box(FenceWidth, 2.2f, 1, 0.4f).Move(0, 5 + 8.5f * i, -1.2f))
                .Paint(Fence.Darker(0.1f)));

        // The round head's radius of 2.7 is half the picket's width, and its centre at 16.2 puts
        // the top at 18.9, the FenceHeight.
        static Shape Picket() => Shape.Box(5.4f, FenceHeight - 2.7f, 1.5f, 0.6f).Move(0, FenceHeight / 2 - 1.3f, 0)
            .Add(Shape.Cylinder(2.7f, 1.5f, 0.5f).Move(0, -0.75f, 0).Turn(90, 0, 0).Move(0, FenceHeight - 2.7f, 0));
    }

    /// <summary>In the near corners, where nothing else stands.</summary>
    static Shape Flowers() => Detail.Coarse(static () => Shape.Many(10, static i =>
    {
        float x = (i % 2 == 0 ? 1 : -1) * (34 + 7.5f * (i / 2) + 3 * Shape.Jitter(i, 1)), z = 14 + 24 * Shape.Jitter(i, 2);
        float height = 3.4f + 2 * Shape.Jitter(i, 3);
        // Even flowers stand at positive x and odd ones at negative, so with four colours one side
        // gets coral and lilac, the other sunshine and rose.
        Color[] petals = [Palette.Coral, Palette.Sunshine, Palette.Lilac, Palette.Rose];
        // Each flower is built around its stem's foot and moved to x and z last. Petals go
        // outwards first, then turn in steps of 72 degrees to close the ring.
        return Shape.Capsule(Vector3.Zero, new(0, height, 0), 0.28f).Paint(Palette.Leaf)
            .Add(Shape.Ball(1.5f, 0.4f, 0.7f).Turn(0, 0, 28).Move(1.3f, 1, 0).AndMirrored().Paint(Palette.Leaf))
            .Add(Shape.Many(5, static petal => Shape.Ball(0.85f, 1.15f, 0.4f).Move(0, 1.35f, 0).Turn(0, 0, 72 * petal))
                .Paint(petals[i % petals.Length]).Move(0, height + 0.6f, 0))
            .Add(Shape.Ball(0.85f, 0.85f, 0.6f).Move(0, height + 0.6f, 0.3f).Paint(Palette.Enamel)).Move(x, 0, z);
    }));

    static void PaintView(Painter p)
    {
        var day = Outdoors.Day;
        day.Sky(p).Cloud(p, -330, 118, 0.9f).Cloud(p, 118, 92, 0.62f).Cloud(p, 395, 128, 0.8f)
            .Hill(p, Oval(900, 360).At(-330, -180), far: 0.62f).Hill(p, Oval(1100, 340).At(330, -190), far: 0.5f)
            .Tree(p, -500, -60, 1.15f, 0, far: 0.3f).Fir(p, -395, -50, 0.9f, far: 0.42f).Tree(p, 205, -40, 0.8f, 2, far: 0.42f)
            .Tree(p, 500, -65, 1.2f, 1, far: 0.3f).Fir(p, 390, -45, 0.85f, far: 0.42f).Bush(p, -70, -52, 0.8f, far: 0.42f);
        // Later strokes cover earlier ones, so the nearest hill has to follow the house.
        p.At(-165, -12, () => PaintHouse(p));
        day.Hill(p, Oval(1700, 300).At(0, -210), far: 0.25f);
    }

    /// <summary>Where the cats live.</summary>
    static void PaintHouse(Painter p)
    {
        // The chimney comes first so that the roof covers its foot.
        p.Clay(Box(20, 34, 4).At(30, 66), Roof.Darker(0.1f))
            .Clay(Box(104, 76, 6), Palette.Rgb(0xFFF0DA))
            .Clay(Polygon((-68, 30), (0, 84), (68, 30)).Grown(5), Roof)
            .Fill(Box(22, 40, 8).At(-24, -18), Palette.Rgb(0xB9A0D8))
            .Fill(Box(28, 26, 6).At(22, -4), Palette.Enamel).Fill(Box(21, 19, 4).At(22, -4), Palette.Rgb(0xA9DCF2))
            .Fill(Circle(9).At(0, 48), Palette.Enamel).Fill(Circle(6).At(0, 48), Palette.Rgb(0xA9DCF2));
    }
}
