using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG621;

/// <summary>Paints the strawberry field: five beds with straw between the leaves, and what lies around them.</summary>
static class FieldArt
{
    /// <summary>So many design units are one unit of the field.</summary>
    public const float Scale = 4.55f;

    /// <summary>After so many design units the ground repeats itself.</summary>
    public const float Width = 1456;

    const float Height = 1110, BedsApart = 32 * Scale, BedHeight = 106, FieldEdge = 2.5f * BedsApart;

    const int Straws = 44;

    static readonly Outdoors Day = Outdoors.Day;

    // Calm and close to each other, so that what grows here now stands out.
    static readonly Color Soil = Palette.Rgb(0xB98260), Path = Palette.Rgb(0xB4DD8E), Straw = Palette.Rgb(0xF2D0A0),
        Plants = Palette.Rgb(0x9CD07C), Fresh = Palette.Rgb(0x4FAA4A), Withered = Palette.Rgb(0xA98746);

    // A little wider, so that no gap shows between two.
    public static Sprite Ground => Painter.Sprite("Strawberry field", Width + 2, Height, PaintGround, pixelsPerUnit: 1);

    public const int LeafKinds = 3;

    /// <summary>What a strawberry grows on, with its shadow. Below a rotten one they have withered.</summary>
    public static Sprite Leaves(int look, bool areWithered) => Painter.Sprite("Strawberry leaves", 150, 130, p =>
    {
        p.Soft(Oval(96, 56).At(4, -16), Soil.Darker(0.6f).WithAlpha(0.4f), blur: 7);
        for (int i = 0; i < 3; i++) PaintLeaf(p, 0, 14, 1, 120 * i + 90 + 14 * (look - 1), areWithered ? Withered : Fresh);
    }, (look, areWithered));

    public static Sprite Badge => Painter.Sprite("Scissors here", 230, 230, static p => p
        .Soft(Circle(102), Palette.Shadow.WithAlpha(0.2f), blur: 5)
        .Fill(Circle(100), Color.White).Fill(Circle(92), (Palette.Sky.Lighter(0.35f), Palette.Sky.Lighter(0.15f))));

    static void PaintGround(Painter p)
    {
        p.Fill(p.Whole, Path);
        for (int lane = -2; lane <= 2; lane++) PaintBed(p, lane * BedsApart, lane + 2);
        PaintMeadow(p);
        PaintVerge(p);
    }

    static void PaintBed(Painter p, float y, int seed)
    {
        var bed = Box(Width + 8, BedHeight).At(0, y);
        p.Soft(bed.At(0, -9), Path.Darker(0.45f).WithAlpha(0.6f), blur: 5).Fill(bed.At(0, -5), Color.Lerp(Soil, Straw, 0.4f))
            .Fill(bed, (Straw.Lighter(0.2f), Straw));
        for (int i = 0; i < Straws; i++)
        {
            float x = Width * (Shape.Jitter(i, seed) - 0.5f), height = 90 * (Shape.Jitter(i, seed + 9) - 0.5f);
            p.Pen(Line(1, (-13, 0), (13, 0)).Turned(50 * Shape.Jitter(i, seed + 5) - 25).At(x, y + height),
                i % 2 == 0 ? Straw.Darker(0.07f) : Straw.Lighter(0.45f), 3);
        }
        const int Clumps = 12;
        for (int i = 0; i < Clumps; i++)
        {
            float x = Width * ((i + 0.3f + 0.4f * Shape.Jitter(i, seed + 20)) / Clumps - 0.5f);
            float side = (i % 2 == 0 ? 52 : -52) + 8 * Shape.Jitter(i, seed + 30) - 4;
            for (int copy = -1; copy <= 1; copy++) PaintClump(p, x + copy * Width, y + side, i + seed);
        }
    }

    static void PaintClump(Painter p, float x, float y, int look)
    {
        if (MathF.Abs(x) > Width / 2 + 60) return;
        float size = 0.42f + 0.16f * Shape.Jitter(look, 7);
        for (int i = 0; i < 3; i++) PaintLeaf(p, x, y, size, 120 * i + 90 + 25 * look, Plants);
        if (look % 3 != 0) return;
        p.At(x + 13, y + 4, () =>
        {
            for (int petal = 0; petal < 5; petal++) p.Fill(Circle(5).At(0, 6).Turned(72 * petal), Color.White);
            p.Fill(Circle(4), Palette.Sunshine);
        });
    }

    /// <summary>One of the three parts of a strawberry's leaf.</summary>
    static void PaintLeaf(Painter p, float x, float y, float size, float turn, Color color) => p.At(x, y, () =>
    {
        var leaf = Curve("M0 0 Q16 4 22 22 Q24 40 12 50 L6 47 L0 54 L-6 47 L-12 50 Q-24 40 -22 22 Q-16 4 0 0Z").Grown(2);
        p.Clay(leaf, color, shine: 0.35f).Pen(Line(1, (0, 6), (0, 44)), color.Darker(0.25f), 2.5f)
            .Pen(Curve("M-12 27 L0 16 L12 27 M-10 39 L0 29 L10 39"), color.Darker(0.2f), 1.8f);
    }, turn - 90, size);

    /// <summary>Beyond the far bed.</summary>
    static void PaintMeadow(Painter p)
    {
        const int Trees = 12;
        p.Fill(Box(Width + 8, 300).At(0, FieldEdge + 150), (Day.Horizon, Path));
        for (int i = 0; i < Trees; i++)
        {
            float x = Width * ((i + 0.5f) / Trees - 0.5f), y = FieldEdge + 58 + i * 17 % 12;
            if (i % 3 == 1) Day.Bush(p, x, y, 0.9f, far: 0.15f);
            else Day.Tree(p, x, y, 0.62f, i, far: 0.15f);
        }
        for (float x = -Width / 2 + 28; x < Width / 2; x += 56)
            p.Clay(Polygon((-12, -26), (-12, 20), (0, 31), (12, 20), (12, -26)).Grown(2).At(x, FieldEdge + 38), Palette.Linen,
                shine: 0.3f);
    }

    /// <summary>Before the near bed.</summary>
    static void PaintVerge(Painter p)
    {
        Color[] petals = [Color.White, Palette.Rose, Palette.Sunshine, Palette.Lilac.Lighter(0.2f)];
        for (int i = 0; i < 44; i++)
        {
            float x = Width * ((i + 0.5f) / 44 - 0.5f), y = -FieldEdge - 30 - i * 53 % 140;
            if (i % 3 == 0) Day.Flower(p, x, y, petals[i / 3 % 4]);
            else Day.Tuft(p, x, y);
        }
    }
}
