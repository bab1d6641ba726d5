/*
 * Models basil, mint, parsley and rosemary as sprigs, cut shreds and potted bushes. Basil and mint
 * are built from Leaf, parsley from Frill, and rosemary from needles along a sweep. The bushes
 * hand such a leaf to Bush, which spreads it around a middle, and Potted joins one bush, Pot and a
 * face in a single mesh. Bush relies on its leaves reaching from the origin towards +z, since it
 * turns them outwards from there.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>Herbs with leaves that can be told apart. Sprigs lie on y = 0, with their stalk towards −z.</summary>
public static class KitchenHerbs
{
    public static readonly Color BasilGreen = Color.Hex(0x4CC23F), MintGreen = Color.Hex(0x45C47C);
    public static readonly Color ParsleyGreen = Color.Hex(0x9BDB3A);
    /// <summary>
    /// Palette.Mint needs its prefix, because the method Mint of this class hides the palette's
    /// colour.
    /// </summary>
    public static readonly Color RosemaryGreen = Color.Lerp(DarkLeaf, Palette.Mint, 0.25f).Darker(0.2f);

    /// <summary>Large, smooth leaves that arch like spoons.</summary>
    public static Shape Basil() => Stalk(3.4f).Add(Leaf(BasilGreen, 3.9f, 1.55f, arch: 0.9f).Turn(8, 0, 0).Move(0, 0.7f, 0.4f))
        .Add(Leaf(BasilGreen.Lighter(0.12f), 3.3f, 1.35f, arch: 0.9f).Turn(-4, 62, 0).Move(0.2f, 0.55f, -0.2f))
        .Add(Leaf(BasilGreen.Darker(0.12f), 3.3f, 1.35f, arch: 0.9f).Turn(-4, -62, 0).Move(-0.2f, 0.5f, -0.4f))
        .Add(Leaf(BasilGreen.Lighter(0.3f), 1.7f, 0.75f, arch: 0.6f).Turn(-25, 20, 0).Move(0, 1.2f, 0.2f));

    /// <summary>Crinkled leaves with teeth, in pairs.</summary>
    public static Shape Mint() => Stalk(5).Add(Shape.Many(5, i =>
        Leaf(MintGreen.Lighter(0.2f * (i % 2)), 3.3f - 0.3f * (i / 2), 1.25f - 0.1f * (i / 2), arch: 0.5f, teeth: 7)
            .Turn(-14, i == 4 ? 0 : i % 2 == 0 ? 62 : -62, 0).Move(0, 0.5f + 0.14f * i, 1.5f * (i / 2) - 1.5f)));

    /// <summary>Five frilly heads on one stalk.</summary>
    public static Shape Parsley() => Stalk(4.6f).Add(Shape.Many(5, i => Frill(i).Scale(0.74f)
        .Turn(-16, 52 * (i - 2), 0).Move(0.35f * (i - 2), 0.5f + 0.25f * (i % 2), 0.9f - 0.5f * Math.Abs(i - 2))));

    /// <summary>A twig with needles on both sides, 7 long.</summary>
    public static Shape Rosemary() => Shape
        .Sweep([new(0, 0.3f, 3.4f), new(0.2f, 0.4f, 0), new(0, 0.3f, -3.2f)], 0.16f).Paint(Cocoa)
        .Add(Shape.Many(24, i => Shape.Ball(0.19f, 0.16f, 0.9f, segments: 6).Move(0, 0, -0.8f)
            .Turn(-14 * Shape.Jitter(i, 2), (i % 2 == 0 ? 48 : -48) + 14 * Shape.Jitter(i, 1), 0)
            .Move(0.1f, 0.4f, 2.8f - 0.26f * i).Paint(RosemaryGreen.Lighter(0.3f * Shape.Jitter(i)))));

    /// <summary>A cut leaf, folded along its middle, with few triangles.</summary>
    public static Shape Shred(Color color, float length, float width)
    {
        var shred = Shape.Surface(2, 1, (u, v) =>
            {
                // With two columns u is exactly 0, 0.5 or 1, so the comparison holds. For a width
                // of 1 the half widths are 0.42, 1.15 and 0.72, a broad middle between unequal
                // ends.
                float reach = width * (u == 0.5f ? 1.15f : 0.42f + 0.3f * u);
                // Length is half of the shred's, as x runs from +length to -length. The ends rise
                // by 0.3 of the width, which makes the fold.
                return new((1 - 2 * u) * length, 0.3f * width * MathF.Abs(1 - 2 * u), (2 * v - 1) * reach);
            })
            .PaintAcross(at => at.X == 0.5f ? color : color.Lighter(0.22f));
        return shred.Add(shred.Copy().InsideOut());
    }

    /// <summary>A pot 7 high, or 11 with its herbs, whose face looks towards +z.</summary>
    public static SceneObject Potted(SceneObject parent, Func<Shape> bush, Color pot, Mood mood = Mood.Happy) => parent
        .Part("Herb pot", Materials.Vegetable, Meshes.Of((bush, pot, mood), static key => Pot(key.pot)
            .Add(FruitFace.ToShape(key.mood).Scale(1.05f).Turn(-7, 0, 0).Move(0, 2.9f, 3.15f))
            .Add(key.bush().Move(0, 6.7f, 0))));

    /// <summary>What grows in a pot.</summary>
    public static Shape BasilBush() => Detail.Coarse(() => Bush(24, i =>
        Leaf(BasilGreen.Lighter(0.3f * Shape.Jitter(i)).Darker(0.2f * Shape.Jitter(i, 1)), 3.3f, 1.4f, arch: 0.9f)));

    /// <summary>
    /// Five teeth instead of the sprig's seven give each leaf 10 rows instead of 14, which counts
    /// with thirty leaves.
    /// </summary>
    public static Shape MintBush() => Detail.Coarse(() => Bush(30, i =>
        Leaf(MintGreen.Lighter(0.35f * Shape.Jitter(i)).Darker(0.2f * Shape.Jitter(i, 1)), 2.9f, 1, arch: 0.5f, teeth: 5)));

    /// <summary>
    /// Frill already lies 1.2 to 1.7 out along z, so Bush can turn it outwards like a leaf.
    /// </summary>
    public static Shape ParsleyBush() => Detail.Coarse(() => Bush(24, i => Frill(i).Scale(0.85f)));

    /// <summary>A leaf along z from the origin, arched across, with a pale rib. It can be seen from both sides.</summary>
    /// <param name="width">Half of it.</param>
    public static Shape Leaf(Color color, float length, float width, float arch = 0.6f, int teeth = 0)
    {
        // Even, so that a column falls on u = 0.5, where the pale rib runs.
        const int Columns = 6;
        // A tooth takes two rows, one wide and one narrow.
        int rows = teeth > 0 ? 2 * teeth : 7;
        var leaf = Shape.Surface(Columns, rows, (u, v) =>
        {
            // Rounding gets the whole row number back from v, so that the tests for even rows
            // don't fail on a fraction.
            float side = 1 - 2 * u, row = MathF.Round(v * rows);
            // Widest at v = 0.38, nearer the foot than the tip. At v = 1 the sine can fall just
            // below 0, and its fractional power would be NaN without the Max.
            float reach = width * MathF.Pow(MathF.Max(MathF.Sin(MathF.PI * MathF.Pow(v, 0.72f)), 0), 0.8f);
            if (teeth > 0) reach *= row % 2 == 0 ? 1.08f : 0.88f;
            // Alternate rows go up and down for the crinkles, but the rib and both rims stay
            // smooth.
            float veins = MathF.Abs(side) is > 0.1f and < 0.9f ? 0.07f * (row % 2 == 0 ? 1 : -1) : 0;
            return new(reach * side, veins + arch * (0.34f * MathF.Sin(MathF.PI * v) - 0.42f * side * side * reach / width)
                - 0.16f * arch * v * v * length / 3, length * v);
        }).PaintAcross(at => MathF.Abs(at.X - 0.5f) < 0.05f ? color.Lighter(0.5f)
            : Color.Lerp(color, color.Darker(0.25f), MathF.Abs(2 * at.X - 1)));
        // The copy is taken before anything is added, so it holds one side only and becomes the
        // other.
        return leaf.Add(leaf.Copy().InsideOut());
    }

    /// <summary>Three lobes with teeth, curled like a frill, and over them smaller ones.</summary>
    static Shape Frill(int seed) => Shape.Many(2, i =>
    {
        var leaf = Shape.Lathe(18, (0, 0.34f), (0.55f, 0.2f), (1, 0))
            .Deform(point =>
            {
                float angle = MathF.Atan2(point.Z, point.X);
                // The first cosine gives three lobes and the second nine teeth, three to a lobe.
                // The reach goes from 1.4 at angle 0 down to 0.46 at 60 degrees, between two
                // lobes.
                float lobes = 0.62f + 0.62f * MathF.Abs(MathF.Cos(1.5f * angle)) + 0.16f * MathF.Cos(9 * angle);
                float edge = new Vector2(point.X, point.Z).Length();
                // The ripple grows with the distance from the middle, which stays in place; i
                // shifts it, so that the two layers don't curl alike.
                return new(point.X * lobes, point.Y + 0.2f * edge * MathF.Sin(5 * angle + i), point.Z * lobes);
            })
            .Paint(point => Color.Lerp(ParsleyGreen.Darker(0.5f), ParsleyGreen.Lighter(0.3f * Shape.Jitter(i, seed)),
                0.3f + 0.75f * point.WithY(0).Length()));
        return leaf.Add(leaf.Copy().InsideOut()).Scale(1.75f - 0.35f * i, 1.5f, 1.75f - 0.35f * i)
            .Turn(20 * Shape.Jitter(i, seed + 2) - 10, 47 * i + 90, 20 * Shape.Jitter(i, seed + 3) - 10)
            .Move(0.7f * (i % 2) - 0.3f, 0.45f * i, 1.7f - 0.5f * i);
    });

    /// <summary>
    /// Its far end lies on the ground, as the spine is there as high as the stalk is thick, 0.2. It
    /// also runs on under the leaves by a quarter of the length.
    /// </summary>
    static Shape Stalk(float length) => Shape.Sweep(
            [new(0.2f, 0.2f, -length), new(0, 0.35f, -length / 3), new(0, 0.45f, length / 4)], _ => 0.2f, steps: 4, segments: 5)
        .Paint(PaleLeaf.Darker(0.1f));

    /// <summary>Leaves that spring from the middle to all sides.</summary>
    static Shape Bush(int count, Func<int, Shape> leaf) => Shape.Many(count, i =>
    {
        float share = (i + 0.5f) / count;
        // Steps of 137.5 degrees, the golden angle, keep leaves from lining up. Of 24, the first
        // is pitched by -56 degrees and starts 3 high near the middle; the last is pitched by 12
        // and starts 0.1 high and 1.7 out.
        return leaf(i).Turn(14 - 72 * (1 - share), 137.5f * i, 0)
            .Move(new Vector3(Maths.Sin(137.5f * i), 0, Maths.Cos(137.5f * i)) * (0.2f + 1.5f * share)
                + new Vector3(0, 3 * (1 - share * share), 0));
    });

    /// <summary>
    /// Potted depends on these measures: its face sits at z = 3.15 and height 2.9, where the wall's
    /// radius is about 2.9, and its bush starts above the filling, which ends at 5.9.
    /// </summary>
    static Shape Pot(Color color) => Shape.Lathe(
        28, (0, 0, 0, color), (2.6f, 0, 0.3f), (3.1f, 4.6f), (3.7f, 4.7f, 0.3f, color.Lighter(0.15f)), (3.8f, 6.4f, 0.4f),
        (3.1f, 6.4f, 0.2f), (2.9f, 5.7f, 0, Cocoa.Darker(0.3f)), (0, 5.9f));
}
