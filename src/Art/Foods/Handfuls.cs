/*
 * Pairs ingredients with a count, the looks they pass through and the functions that model their
 * pieces. Handful.Build takes those functions in turn, so their order and repetition set the mix.
 * Nothing is modelled while the fields are set; the functions are only stored. The private methods
 * each make one piece flat around the origin, mostly painted in its own coordinates before it is
 * turned, moved or bent. Chunk, Round, Dice and the like take sizes or colours and serve several
 * ingredients.
 */
using static Kelu.Art.Palette;
using static Kelu.Art.Browning;

namespace Kelu.Art;

/// <summary>
/// Ingredients cut up for the pan or the pot. A pan holds up to 80 pieces, so each has few triangles.
/// </summary>
public static class Handfuls
{
    public static readonly Handful Onion = new(40, Golden, () => OnionBit(OnionRing), () => OnionBit(PaleLeaf), OnionMince);
    public static readonly Handful OnionStrips = new(
        14, Golden, () => Crescent(OnionFlesh, OnionRing), () => Crescent(OnionFlesh, PaleLeaf));
    public static readonly Handful Potato = new(9, Seared, () => Chunk(PotatoFlesh, Butter));
    public static readonly Handful PotatoSticks = new(16, Seared, () => Bar(4.8f, 0.85f, 0.85f).Paint(PotatoFlesh));
    /// <summary>
    /// Palette.Carrot in full, as plain Carrot is this handful; Palette.Chicken further down is
    /// written so for the same reason.
    /// </summary>
    public static readonly Handful Carrot = new(
        9, Seared, () => Chunk(Palette.Carrot, CarrotCore).Scale(0.9f), () => Round(1.4f, Palette.Carrot, CarrotCore));
    public static readonly Handful DicedCarrot = new(
        18, Seared, () => Dice(1.3f, Palette.Carrot), () => Dice(1.2f, Palette.Carrot.Lighter(0.15f)));
    public static readonly Handful Pepper = new(12, Seared, () => Crescent(Pea, Leaf));
    public static readonly Handful Garlic = new(12, Golden, GarlicSlice);
    public static readonly Handful MixedVegetables = new(
        42, Seared, () => Dice(1.5f, Palette.Carrot), () => OnionBit(OnionRing),
        () => Dice(1.4f, Color.Lerp(Leaf, PaleLeaf, 0.3f)));
    public static readonly Handful Nuts = new(36, Seared, Almond, Walnut, Hazelnut, Cashew);
    public static readonly Handful Bacon = new(13, Seared, () => Streaky(3.2f, 1.7f, MeatRaw));
    public static readonly Handful PorkBelly = new(
        9, Seared, () => Streaky(4.6f, 2.3f, Color.Lerp(MeatRaw, MeatRawSpots, 0.6f)));
    public static readonly Handful Sausage = new(
        10, Seared, () => Round(1.2f, MeatRaw.Darker(0.25f), Palette.Chicken).Scale(1.3f, 1, 1));
    public static readonly Handful Meatballs = new(
        9, Meat, () => Shape.Ball(1.85f).Wobble(0.04f), () => Shape.Ball(1.8f).Wobble(0.05f, seed: 3));
    public static readonly Handful LittleMince = new(20, Meat, () => Crumble(1), () => Crumble(2));
    public static readonly Handful Mince = new(38, Meat, () => Crumble(1), () => Crumble(2), () => Crumble(3));
    /// <summary>
    /// Has a single look, as Browned is painted in cooked colours already. Two of three functions
    /// are mince, so 32 pieces make 21 of mince and 11 of onion.
    /// </summary>
    public static readonly Handful MinceWithOnion = new(
        32, [Materials.Wet], () => Browned(1), () => OnionBit(OnionRing).Scale(0.75f), () => Browned(2));
    /// <summary>
    /// Mince takes every other place: 17 of 34 pieces, between 6 of carrot, 6 of onion and 5 of
    /// green.
    /// </summary>
    public static readonly Handful MinceWithVegetables = new(
        34, [Materials.Wet], () => Browned(1), () => Dice(1.5f, Palette.Carrot), () => Browned(2), () => OnionBit(OnionRing),
        () => Browned(3), () => Dice(1.4f, Color.Lerp(Leaf, PaleLeaf, 0.3f)));
    public static readonly Handful Beef = new(18, Meat, () => Crumble(3), () => Crumble(4));
    /// <summary>
    /// Painted white, which leaves the colour to the looks in Poultry.
    /// </summary>
    public static readonly Handful Chicken = new(
        10, Poultry, () => Chunk(Color.White, Color.White).Scale(1.2f, 0.9f, 1));
    public static readonly Handful Squid = new(9, Seared, SquidRing);
    public static readonly Handful Shrimps = new(6, Blushing, Shrimp);
    public static readonly Handful SmallShrimps = new(10, Blushing, () => Shrimp().Scale(0.85f));
    public static readonly Handful Clams = new(10, Shell, () => Clam(Mushroom), () => Clam(Burner.Lighter(0.25f)));
    public static readonly Handful BayLeaves = new(4, [Materials.Vegetable], BayLeaf);

    /// <summary>
    /// The rounding grows with the height only up to 1.2, where it is 0.36; a Dice of size 1.5 just
    /// reaches that.
    /// </summary>
    static Shape Bar(float length, float height, float width) =>
        Detail.Coarse(() => Shape.Box(length, height, width, 0.3f * Math.Min(height, 1.2f)));

    static Shape Dice(float size, Color color) => Bar(size, 0.8f * size, size).Paint(color);

    /// <summary>A curved bit out of two layers, with a line between them.</summary>
    static Shape OnionBit(Color line) => Shape.Many(2, layer =>
            Shape.Ball(1.15f - 0.25f * layer, 0.34f, 0.36f, squareness: 4, segments: 8)
                .Paint(point => Color.Lerp(OnionFlesh, line, point.Z > 0.25f ? 1 : 0)).Move(0, 0, 0.42f - 0.62f * layer))
        .Deform(point => point with { Z = point.Z - 0.3f * point.X * point.X }).Scale(1.2f);

    static Shape OnionMince() => Shape.Many(3, i => Shape.Ball(0.5f, 0.3f, 0.4f, squareness: 6, segments: 6).Paint(OnionFlesh)
        .Turn(0, 70 * i, 0).Move(Shape.Spread(i, 3, 0.95f)));

    /// <summary>
    /// Thickest in the middle, 0.58 against 0.26 at the tips. The border between the colours is a
    /// parabola that bends as the sweep does, so the edge colour stays on the hollow side from tip
    /// to tip.
    /// </summary>
    static Shape Crescent(Color flesh, Color edge) =>
        Shape.Sweep([new(-2, 0, -0.6f), new(-0.8f, 0, 0.35f), new(0.8f, 0, 0.35f), new(2, 0, -0.6f)],
                along => 0.26f + 0.32f * MathF.Sin(along * MathF.PI), flatness: 0.75f, steps: 6, segments: 6)
            .Paint(point => point.Z < 0.1f - 0.22f * point.X * point.X ? edge : flesh);

    /// <summary>
    /// Only the end towards +x shows the cut colour, from x = 0.9 on. That end is also the broader
    /// one: 1.28 times the width at x = 1.4, against 0.72 at the other end.
    /// </summary>
    static Shape Chunk(Color outside, Color cut) => Shape.Ball(1.4f, 1, 1.2f, squareness: 4.5f, segments: 10)
        .Paint(point => Color.Lerp(outside, cut, Maths.SmoothStep(0.9f, 1.4f, point.X)))
        .Deform(point => point with { Z = point.Z * (1 + 0.2f * point.X) }).Wobble(0.05f);

    /// <summary>
    /// The outline runs from the axis along the lower face, around the rim and back to the axis, so
    /// the slice is closed. For a radius of 1.4, the core's colour is set out to 0.77 and the
    /// skin's from 1.23.
    /// </summary>
    static Shape Round(float radius, Color skin, Color core) => Shape.Lathe(
        12, (0, -0.35f, 0, core), (0.55f * radius, -0.35f), (0.88f * radius, -0.35f, 0, skin), (radius, 0),
        (0.88f * radius, 0.35f), (0.55f * radius, 0.35f, 0, core), (0, 0.35f));

    /// <summary>
    /// Broad at -x, 1.35 times the width, and narrow at +x, 0.65 times.
    /// </summary>
    static Shape Drop(float length, float height, float width) => Shape.Ball(length, height, width, 2.4f, segments: 10)
        .Deform(point => point with { Z = point.Z * (1 - 0.35f * point.X / length) });

    static Shape GarlicSlice() =>
        Drop(1.15f, 0.26f, 0.8f).Paint(point => Color.Lerp(PaleLeaf, EggCream, Maths.Clamp01(point.WithY(0).Length() / 0.5f)));

    static Shape Almond() => Drop(1.45f, 0.52f, 0.88f).Paint(Mushroom);

    static Shape Cashew() => Shape.Sweep(
        [new(-0.9f, 0, -0.45f), new(-0.4f, 0, 0.3f), new(0.4f, 0, 0.3f), new(0.9f, 0, -0.45f)],
        along => float.Lerp(0.52f, 0.36f, along), steps: 6, segments: 7).Paint(Flour);

    static Shape Hazelnut() =>
        Shape.Ball(0.92f, 0.85f, 0.85f, segments: 10).Paint(point => point.X > 0.45f ? Flour : MeatDone.Lighter(0.2f));

    /// <summary>
    /// The row of three lobes is turned sideways first, so that the mirrored half comes to lie
    /// beside it and not on top of it.
    /// </summary>
    static Shape Walnut() => Shape.Many(3, i => Shape.Ball(0.48f, 0.42f, i == 1 ? 0.62f : 0.5f, segments: 6)
        .Paint(i == 1 ? Wafer : Grain).Move(0.65f * (i - 1), 0, 0.42f)).Turn(0, 90, 0).AndMirrored();

    /// <summary>A rippled strip of lean and fat.</summary>
    static Shape Streaky(float length, float width, Color lean)
    {
        Vector3[] ripple =
            [new(-length / 2, 0.1f, 0), new(-length / 6, -0.1f, 0.12f), new(length / 6, 0.1f, -0.12f), new(length / 2, -0.1f, 0)];
        // Lean and fat alternate around the middle, at 0.115 and 0.345 of the width to either
        // side. The strips lie 0.23 of the width apart, less than their two girths together, so no
        // gap opens between them.
        return Shape.Many(4, i => Shape.Sweep(ripple, _ => width * (i % 2 == 0 ? 0.2f : 0.15f), 0.7f, steps: 4, segments: 4)
            .Paint(i % 2 == 0 ? lean : Fat).Move(0, 0, width * 0.23f * (i - 1.5f)));
    }

    /// <summary>
    /// The seed varies how the lumps are turned and how high they lie; heights use seed + 9 so that
    /// they don't follow the turns.
    /// </summary>
    static Shape Crumble(int seed) => Shape.Many(4, i => Shape.Ball(0.62f, 0.5f, 0.52f, segments: 6)
        .Turn(0, 360 * Shape.Jitter(i, seed), 0)
        .Move(Shape.Spread(i, 4, 0.75f).WithY(0.4f * Shape.Jitter(i, seed + 9) - 0.2f))).Scale(1.2f);

    static Shape Browned(int seed) => Crumble(seed).Paint(point => point.X + point.Z > 0 ? MeatDone : MeatHalf);

    /// <summary>
    /// The outline ends at the corner where it began and never touches the axis, which leaves a
    /// closed ring with a hole of radius 0.88. The scale makes it slightly oval.
    /// </summary>
    static Shape SquidRing() => Shape.Lathe(
        12, (1, -0.4f, 0, Enamel), (1.4f, -0.4f), (1.6f, 0, 0, Rose.Lighter(0.3f)), (1.4f, 0.4f, 0, Enamel), (1, 0.4f),
        (0.88f, 0), (1, -0.4f)).Scale(1.12f, 1, 0.92f);

    static Shape Shrimp()
    {
        const int Joints = 7;
        // An arc of 240 degrees on a circle of radius 1.45: halfway along, it is at 120 degrees,
        // about (-0.73, 0, 1.26).
        static Vector3 Curl(float along) => 1.45f * new Vector3(Maths.Cos(240 * along), 0, Maths.Sin(240 * along));

        var body = Shape.Many(Joints, i =>
        {
            // Dividing by Joints - 1 puts the first joint at 0 and the last at exactly 1, where
            // the tail is fixed. Joints are about 1 apart and 1.5 long, so they overlap.
            float along = i / (Joints - 1f), girth = float.Lerp(0.95f, 0.48f, along);
            // Painted before turning, so the band of Fat sits at the same end of each joint. The
            // turn keeps a joint's z pointing along the curl.
            return Shape.Ball(girth, 0.8f * girth, 0.75f, segments: 8).Paint(point => point.Z > 0.3f ? Fat : Salmon)
                .Turn(0, -240 * along, 0).Move(Curl(along));
        });
        var fins = Shape.Ball(0.32f, 0.16f, 0.75f, segments: 6).Paint(Tomato).Move(0, 0, 0.8f).Turn(0, 22, 0).AndMirrored();
        // The same turn and place as the last joint, so the fins carry on where the body ends.
        return body.Add(fins.Turn(0, -240, 0).Move(Curl(1)));
    }

    /// <summary>Ribs fan out from the hinge, and bands run across them.</summary>
    static Shape Clam(Color band)
    {
        // Also the centre of the bands, which are circles by distance from here, about 0.97 apart.
        var hinge = new Vector3(0, 0, -1.3f);
        // Bands are painted before the deforming and so spread with the shell, which gets broader
        // and flatter away from the hinge. The deforming leaves z alone, so the knob added
        // afterwards still meets the shell.
        return Shape.Ball(1.55f, 0.65f, 1.3f, segments: 16)
            .Paint(point => Color.Lerp(Flour, band, 0.6f + 0.5f * MathF.Sin(6.5f * Vector3.Distance(point, hinge))))
            .Deform(point => point * new Vector3(1 + 0.26f * point.Z, 1 - 0.25f * point.Z, 1))
            .Add(Shape.Ball(0.6f, 0.3f, 0.3f, segments: 6).Paint(band).Move(hinge));
    }

    /// <summary>
    /// The midrib is a strip 0.18 wide along x. Bending lifts the tips by 0.24 and leaves the
    /// middle where it is.
    /// </summary>
    static Shape BayLeaf() => Shape.Ball(2, 0.16f, 0.85f, segments: 14).Paint(point =>
            MathF.Abs(point.Z) < 0.09f ? PaleLeaf : DarkLeaf.Lighter(0.15f))
        .Deform(point => point + Vector3.UnitY * 0.06f * point.X * point.X);
}
