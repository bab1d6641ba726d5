using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>
/// Paints the sky, the hills and the plants of a flat game in the open, all in one light. What is far away is as pale as the sky
/// above the horizon.
/// <code>Outdoors.Day.Sky(p).Hill(p, Figure.Oval(900, 300).At(0, -300), far: 0.4f); Outdoors.Day.Tree(p, 120, -80);</code>
/// </summary>
public sealed record Outdoors(Color Zenith, Color Horizon, Color Grass, Color Leaf, Color Needles, Color Bark)
{
    public static readonly Outdoors Day = new(
        Palette.Rgb(0x8ED6FF), Palette.Rgb(0xE9F7E2), Palette.Rgb(0x9BDC7C), Palette.Rgb(0x7CCB62), Palette.Rgb(0x4DB388),
        Palette.Rgb(0xB98465));

    public static readonly Outdoors Night = new(
        Palette.Rgb(0x2B2F86), Palette.Rgb(0x8E86E0), Palette.Rgb(0x3E8C90), Palette.Rgb(0x3A7F92), Palette.Rgb(0x2F6C86),
        Palette.Rgb(0x5F4F86));

    /// <summary>What the crowns of broad-leaved trees are made of.</summary>
    static readonly (float X, float Y, float Radius)[][] Crowns =
    [
        [(4, 82, 30), (-30, 88, 36), (33, 94, 33), (2, 122, 42)],
        [(0, 84, 34), (-11, 108, 31), (12, 118, 30), (0, 146, 27)],
        [(0, 84, 26), (-44, 86, 27), (45, 90, 26), (-20, 108, 33), (22, 112, 32)],
    ];

    /// <summary>Fills the whole sprite.</summary>
    public Outdoors Sky(Painter p)
    {
        p.Fill(p.Whole, (Zenith, Horizon));
        return this;
    }

    /// <summary>A fair-weather cloud, some 130 units wide.</summary>
    public Outdoors Cloud(Painter p, float x, float y, float size = 1)
    {
        var puffs = Circle(25).At(-36, 6) + Circle(36).At(0, 16) + Circle(23).At(38, 3) + Pill(128, 38).At(0, -5);
        p.At(x, y, () => p.Fill(puffs, (Color.White.WithAlpha(0.95f), Horizon.WithAlpha(0.75f))), scale: size);
        return this;
    }

    /// <param name="far">From 0, where the play takes place, to 1, the horizon.</param>
    public Outdoors Hill(Painter p, Figure hill, float far = 0)
    {
        var grass = Away(Grass, far);
        p.Fill(hill, (grass.Lighter(0.12f), grass.Darker(0.12f))).Shine(hill, 0.5f * (1 - far), inset: 4);
        return this;
    }

    /// <summary>A broad-leaved tree, some 170 units high at size 1. It stands on its place.</summary>
    /// <param name="kind">From 0 on: round, tall and wide ones take turns, leaning to one side and to the other.</param>
    public Outdoors Tree(Painter p, float x, float y, float size = 1, int kind = 0, float far = 0)
    {
        float lean = kind % 2 == 0 ? 1 : -1;
        var (bark, leaf) = (Away(Bark, far), Away(Color.Lerp(Leaf, Grass, kind % 3 * 0.28f), far));
        var (shade, light) = (leaf.Darker(0.45f).WithAlpha(0.45f), leaf.Lighter(0.5f).WithAlpha(0.6f));
        var trunk = Curve("M-13 0 Q-7 8 -7 30 L-6 78 L6 78 L7 30 Q7 8 14 0Z")
            + Line(6, (2, 44), (22, 66)) + Line(5, (-2, 54), (-20, 72));
        var puffs = Crowns[kind % Crowns.Length];
        var crown = puffs.Select(puff => Circle(puff.Radius).At(puff.X * lean, puff.Y))
            .Aggregate(static (all, puff) => all + puff);
        p.At(x, y, () =>
        {
            Footing(p, 52, far);
            p.Fill(trunk, (bark.Darker(0.25f), bark)).Clay(crown, leaf, shine: 0.5f * (1 - far));
            p.Inside(crown, () =>
            {
                foreach (var (px, py, radius) in puffs)
                    p.Soft(Arc(0.68f * radius, 200, 130, 5).At(px * lean, py - 3), shade, blur: 3)
                        .Soft(Oval(22, 12).Turned(25 * lean).At((px - 8) * lean, py + 0.45f * radius), light, blur: 4);
            });
        }, scale: size);
        return this;
    }

    /// <summary>A fir, 180 units high at size 1.</summary>
    public Outdoors Fir(Painter p, float x, float y, float size = 1, float far = 0)
    {
        var (bark, needles) = (Away(Bark, far), Away(Needles, far));
        p.At(x, y, () =>
        {
            Footing(p, 46, far);
            p.Fill(Box(14, 40, 4).At(0, 18), (bark.Darker(0.35f), bark));
            var skirt = Curve("M0 72 Q20 28 50 4 Q0 -14 -50 4 Q-20 28 0 72Z");
            foreach (var (height, width) in ((float, float)[])[(24, 1.04f), (66, 0.84f), (106, 0.6f)])
            {
                var branches = skirt.Scaled(width, 1).At(0, height).Grown(4);
                p.Soft(branches.At(0, -5), needles.Darker(0.6f).WithAlpha(0.4f), blur: 4)
                    .Clay(branches, needles, shine: 0.45f * (1 - far));
            }
        }, scale: size);
        return this;
    }

    /// <summary>A bush, some 110 units wide.</summary>
    public Outdoors Bush(Painter p, float x, float y, float size = 1, float far = 0)
    {
        var leaf = Away(Color.Lerp(Leaf, Needles, 0.4f), far);
        var bush = (Circle(26).At(-28, 16) + Circle(32).At(2, 26) + Circle(24).At(32, 14)) - Box(160, 40).At(0, -20);
        p.At(x, y, () =>
        {
            Footing(p, 104, far);
            p.Clay(bush.Grown(2), leaf, shine: 0.5f * (1 - far));
        }, scale: size);
        return this;
    }

    /// <summary>A few blades of grass.</summary>
    public Outdoors Tuft(Painter p, float x, float y, float size = 1)
    {
        p.At(x, y, () => p.Pen(
            Curve("M-9 -2 Q-8 8 -14 14 M0 -2 Q0 10 1 18 M9 -2 Q8 8 14 13"), Grass.Darker(0.42f), 4), scale: size);
        return this;
    }

    /// <summary>A flower as seen from the side, 34 units high.</summary>
    public Outdoors Flower(Painter p, float x, float y, Color petal, float size = 1)
    {
        p.At(x, y, () =>
        {
            p.Pen(Curve("M0 0 Q2 10 0 22 M0 6 Q8 8 10 14"), Grass.Darker(0.45f), 3);
            for (int leaf = 0; leaf < 5; leaf++) p.Clay(Oval(9, 11).At(0, 7).Turned(72 * leaf).At(0, 25), petal, shine: 0.3f);
            p.Clay(Circle(4.5f).At(0, 25), Palette.Sunshine);
        }, scale: size);
        return this;
    }

    /// <summary>A red toadstool, 60 units high.</summary>
    public Outdoors Toadstool(Painter p, float x, float y, float size = 1)
    {
        var (stalk, cap) = (Color.Lerp(Palette.Linen, Horizon, 0.2f), Color.Lerp(Palette.Cherry, Zenith, 0.12f));
        p.At(x, y, () =>
        {
            Footing(p, 44, far: 0);
            p.Clay(Box(20, 36, 9).At(0, 16), stalk).Clay((Oval(70, 58) & Box(90, 40).At(0, 20)).Grown(3).At(0, 28), cap)
                .Fill(Circle(6.5f).At(-15, 42) + Circle(5).At(9, 49) + Circle(5.5f).At(20, 37), stalk);
        }, scale: size);
        return this;
    }

    Color Away(Color color, float far) => Color.Lerp(color, Horizon, 0.75f * far);

    void Footing(Painter p, float width, float far) =>
        p.Soft(Oval(1.2f * width, 0.2f * width).At(4, -1), Grass.Darker(0.8f).WithAlpha(0.4f * (1 - far)), blur: 3);
}
