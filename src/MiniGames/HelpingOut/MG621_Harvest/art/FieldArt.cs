/*
 * Paints the pictures of the harvest that lie flat: the ground, the plant below a strawberry and
 * the badge under the scissors. HarvestField lays two grounds side by side, Width apart, and moves
 * one behind the other as they scroll, so what crosses the left edge has to go on at the right
 * one. PaintGround lays paths first, then beds, meadow and verge over them. Small things get their
 * places from a number and a seed through Shape.Jitter.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG621;

/// <summary>Paints the strawberry field: five beds with straw between the leaves, and what lies around them.</summary>
static class FieldArt
{
    /// <summary>So many design units are one unit of the field.</summary>
    public const float Scale = 4.55f;

    /// <summary>After so many design units the ground repeats itself.</summary>
    public const float Width = 1520;

    public const int LeafKinds = 3;

    /// <summary>
    /// Beds lie 145.6 apart and are 106 high, which leaves a path of about 40 between two.
    /// FieldEdge is half a step beyond the middle of the outermost bed, 2.5 × 145.6 = 364, and
    /// meadow and verge are measured from it.
    /// </summary>
    const float Height = 1110, BedsApart = 32 * Scale, BedHeight = 106, FieldEdge = 2.5f * BedsApart;

    const int Straws = 52, Clods = 60;

    static readonly Outdoors Day = Outdoors.Day;

    // Calm and close to each other, so that what grows here now stands out.
    static readonly Color Soil = Palette.Rgb(0xC08A64), Path = Palette.Rgb(0xA5D87A), Straw = Palette.Rgb(0xEFCB92),
        Plants = Palette.Rgb(0x86C765), Fresh = Palette.Rgb(0x43A047), Withered = Palette.Rgb(0xA98746);

    /// <summary>A broad leaf with teeth, 74 long, and the veins on it.</summary>
    static readonly Figure Leaf = Polygon([.. Enumerable.Range(0, 72).Select(static i =>
    {
        // A tooth takes four points, so 72 points make 18 whole ones and the outline closes
        // without a jump. The stem end lies close to the origin (38 − 36 × 1.05 = 0.2), which lets
        // a leaf turn around the heart of its plant.
        float angle = 5 * i, tooth = 1 + (i % 4) switch { 0 => 0.05f, 1 => 0, 2 => -0.05f, _ => -0.02f };
        return (25 * tooth * Maths.Sin(angle) * (1 - 0.18f * Maths.Cos(angle + 180)), 38 - 36 * tooth * Maths.Cos(angle));
    })]);

    static readonly Figure Veins =
        Curve("M0 6 L0 66 M0 22 L17 36 M0 22 L-17 36 M0 36 L17 51 M0 36 L-17 51 M0 50 L10 62 M0 50 L-10 62");

    // A little wider, so that no gap shows between two.
    public static Sprite Ground => Painter.Sprite("Strawberry field", Width + 2, Height, PaintGround, pixelsPerUnit: 1);

    /// <summary>The plant that a strawberry grows on, with its shadow. Below a rotten one it has withered.</summary>
    public static Sprite Leaves(int look, bool areWithered) => Painter.Sprite("Strawberry leaves", 230, 190, p =>
    {
        var color = areWithered ? Withered : Fresh;
        p.Soft(Oval(180, 116).At(4, -16), Soil.Darker(0.65f).WithAlpha(0.5f), blur: 9);
        PaintRosette(p, 0, 2, 1.1f, 6, 17 * look, color.Darker(0.22f));
        PaintRosette(p, 0, 6, 0.88f, 5, 17 * look + 40, color);
        if (areWithered) return;
        PaintRosette(p, 0, 10, 0.58f, 5, 31 * look + 10, color.Lighter(0.2f));
        PaintBlossom(p, look == 1 ? 72 : -70, look == 2 ? -34 : 38, 1.5f);
        PaintBlossom(p, look == 0 ? 62 : -52, -48, 1.15f);
    }, (look, areWithered));

    public static Sprite Badge => Painter.Sprite("Scissors here", 230, 230, static p => p
        .Soft(Circle(102), Palette.Shadow.WithAlpha(0.2f), blur: 5)
        .Fill(Circle(100), Color.White).Fill(Circle(92), (Palette.Sky.Lighter(0.35f), Palette.Sky.Lighter(0.15f))));

    static void PaintGround(Painter p)
    {
        p.Fill(p.Whole, Path);
        // From the near bed to the far one: the clumps below a bed also reach over the next nearer
        // bed, which would cover them if it were painted later.
        for (int lane = -2; lane <= 2; lane++) PaintBed(p, lane * BedsApart, lane + 2);
        PaintMeadow(p);
        PaintVerge(p);
    }

    /// <summary>A mound of loose soil with straw on it, between rows of clover.</summary>
    static void PaintBed(Painter p, float y, int seed)
    {
        var bed = Mound(BedHeight, seed).At(0, y);
        p.Soft(bed.At(0, -10), Path.Darker(0.55f).WithAlpha(0.65f), blur: 6).Fill(bed.At(0, -7), Soil.Darker(0.32f))
            .Fill(bed, (Soil.Lighter(0.26f), Soil.Darker(0.06f)))
            .Soft(Mound(26, seed + 2).At(0, y + 24), Soil.Lighter(0.5f).WithAlpha(0.5f), blur: 9);
        for (int i = 0; i < Clods; i++)
        {
            var (place, size) = (Somewhere(i, seed + 40), 5 + 8 * Shape.Jitter(i, seed + 41));
            p.Fill(Oval(2 * size, 1.2f * size).At(place.X, y + place.Y - 2), Soil.Darker(0.28f).WithAlpha(0.6f))
                .Fill(Oval(1.9f * size, 1.1f * size).At(place.X, y + place.Y), Soil.Lighter(0.18f));
        }
        for (int i = 0; i < Straws; i++)
        {
            var place = Somewhere(i, seed);
            p.Pen(Line(1, (-15, 0), (15, 0)).Turned(70 * Shape.Jitter(i, seed + 5) - 35).At(place.X, y + place.Y),
                i % 2 == 0 ? Color.Lerp(Straw, Soil, 0.3f) : Straw, 3.4f);
        }
        const int Clumps = 26;
        for (int i = 0; i < Clumps; i++)
        {
            float x = Width * ((i + 0.3f + 0.4f * Shape.Jitter(i, seed + 20)) / Clumps - 0.5f);
            float side = -BedsApart / 2 + 14 * Shape.Jitter(i, seed + 30) - 5;
            // A clump may cross the edge, so it is tried one Width to either side as well. One at
            // x = −750 comes again at 770, which fills in at the right what the left edge cuts
            // off.
            for (int copy = -1; copy <= 1; copy++) PaintClump(p, x + copy * Width, y + side, i + seed);
        }
    }

    /// <summary>
    /// With Jitter from 0 to 1, x stays within ±740. Straws and clods aren't repeated across the
    /// edge as clumps are, so the 20 units left free there keep them whole.
    /// </summary>
    static Vector2 Somewhere(int number, int seed) =>
        new((Width - 40) * (Shape.Jitter(number, seed) - 0.5f), 84 * (Shape.Jitter(number, seed + 9) - 0.5f));

    /// <summary>A long strip whose wavy edges go on where the picture begins anew.</summary>
    static Figure Mound(float height, int seed)
    {
        const int Steps = 120;
        // A whole number of waves goes into the 120 steps, so steps 0 and 120 are equally high and
        // the edges meet. Two more steps on either side, about 25 units, push the blunt ends out
        // of the picture.
        float Wave(int step, int waves) => 4 * Maths.Sin(360f * waves * step / Steps + 70 * seed);
        return Polygon([
            .. Enumerable.Range(-2, Steps + 5)
            .Select(i => (Width * ((float)i / Steps - 0.5f), height / 2 + Wave(i, 9) + Wave(i, 14) / 2)),
            .. Enumerable.Range(-2, Steps + 5).Reverse()
                .Select(i => (Width * ((float)i / Steps - 0.5f), -height / 2 + Wave(i, 11) + Wave(i, 7) / 2)),
        ]);
    }

    static void PaintClump(Painter p, float x, float y, int look)
    {
        // Drops the copies that can't be seen. The largest clump, at size 0.52, has leaves of
        // about 40, so 60 is enough room.
        if (MathF.Abs(x) > Width / 2 + 60) return;
        float size = 0.36f + 0.16f * Shape.Jitter(look, 7);
        p.Soft(Oval(100 * size, 60 * size).At(x, y - 8), Path.Darker(0.5f).WithAlpha(0.4f), blur: 4);
        PaintRosette(p, x, y, size, 5, 25 * look, Color.Lerp(Plants, Fresh, 0.4f * Shape.Jitter(look, 8)));
        if (look % 2 == 0) PaintBlossom(p, x + 12, y + 5, 1);
    }

    static void PaintBlossom(Painter p, float x, float y, float size) => p.At(x, y, () =>
    {
        p.Soft(Circle(11).At(0, -3), Palette.Shadow.WithAlpha(0.3f), blur: 2);
        for (int petal = 0; petal < 5; petal++) p.Fill(Circle(5.4f).At(0, 6.4f).Turned(72 * petal), (Color.White, Palette.Linen));
        p.Fill(Circle(4.4f), (Palette.Sunshine, Palette.Tangerine));
    }, scale: size);

    /// <summary>Leaves all around, as seen from above and a little from the front.</summary>
    static void PaintRosette(Painter p, float x, float y, float size, int leaves, float turn, Color color)
    {
        // Those that point away lie below the others.
        foreach (float angle in Enumerable.Range(0, leaves).Select(i => (360f * i / leaves + turn) % 360)
            .OrderByDescending(Maths.Sin))
            PaintLeaf(p, x, y, size * (0.94f + 0.1f * Maths.Sin(3 * angle)), angle, color.Lighter(0.1f * (1 + Maths.Sin(angle))));
    }

    /// <summary>Folded along its middle.</summary>
    static void PaintLeaf(Painter p, float x, float y, float size, float turn, Color color) => p.At(x, y, () =>
    {
        // Leaf points up, which is 90 among the angles of PaintRosette, hence the turn less 90
        // below. The box covers x from −60 to 0 and so lightens just the left half, which makes
        // the fold.
        p.Soft(Leaf.At(0, -3), color.Darker(0.6f).WithAlpha(0.45f), blur: 4)
            .Fill(Leaf, (color.Lighter(0.16f), color.Darker(0.14f)))
            .Fill(Leaf & Box(60, 120).At(-30, 40), color.Lighter(0.3f).WithAlpha(0.45f))
            .Pen(Veins, color.Lighter(0.45f).WithAlpha(0.75f), 1.8f);
    }, turn - 90, size);

    /// <summary>Beyond the far bed.</summary>
    static void PaintMeadow(Painter p)
    {
        const int Trees = 12;
        p.Fill(Box(Width + 8, 300).At(0, FieldEdge + 150), (Day.Horizon, Path));
        for (int i = 0; i < Trees; i++)
        {
            // Each stands in the middle of one of 12 equal slots, so the spacing goes on across
            // the edge. So does the bush in every third slot, as 12 divides by 3. The height
            // varies by 0 to 11: for i = 2 it is 34 % 12 = 10.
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
            // 53 and 140 share no factor, so all 44 heights differ: 0, 53, 106, 19 and so on, from
            // 30 to 169 below FieldEdge.
            float x = Width * ((i + 0.5f) / 44 - 0.5f), y = -FieldEdge - 30 - i * 53 % 140;
            if (i % 3 == 0) Day.Flower(p, x, y, petals[i / 3 % 4]);
            else Day.Tuft(p, x, y);
        }
    }
}
