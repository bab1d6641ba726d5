/*
 * Models the foods as functions of progress, so that Ball can make a mesh for each stage. In an
 * entry of All, the first function takes a share from 0 to 1, in steps of 0.2, and the second the
 * number of portions already taken, from 0 to CLEAR_MAX. The index in All is the variant, and an
 * entry with a Topping sends the game through its extra dish steps.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG048;

/// <summary>The food of each variant, from what is kneaded before to what is cooked next.</summary>
static class Balls
{
    static readonly Color BeanPaste = Color.Hex(0x6E2F3C);
    static readonly Color Rice = Color.Lerp(Palette.Flour, Cream, 0.6f);

    public static readonly Ball[] All =
    [
        new(2.3f, Materials.Mottled(MeatRawSpots, 0.3f, frequency: 0.2f, gloss: 0.3f), Mince, MinceLeft),
        new(2.3f, Materials.Clay, Wrapper, WrappersLeft)
            { Topping = () => Beans(1.9f, 1.1f, 1.5f).Move(0, 1.3f, 0) },
        new(2.2f, Materials.Clay, RiceDough, RiceDoughLeft),
    ];

    /// <summary>Ragged at first, with strands that stick out.</summary>
    static Shape Mince(float done)
    {
        // The lump evens out to a ball of 2.3, which must match the Radius given in All, as the
        // plate sets its height by that. Strands thin out from 16 to 11 at a share of 0.2, and are
        // gone by 0.8, where the count would otherwise turn negative.
        var radii = Vector3.Lerp(new(3, 1.9f, 2.6f), new(2.3f), done);
        return Shape.Ball(radii.X, radii.Y, radii.Z, 2, 32)
            .Add(Foods.MinceStrand().Scale(0.8f - 0.4f * done).OverBall((int)(16 * Math.Max(0, 1 - 1.3f * done)), radii))
            .Paint(Preparations.MincedMeat)
            .Add(Preparations.Speck(Butter).OverBall(14, radii))
            .Add(Preparations.Speck(DarkLeaf).Scale(0.7f).OverBall(9, radii).Turn(0, 100, 0))
            .Wobble(0.12f * (1 - done) + 0.01f, (int)(5 * done));
    }

    static Shape MinceLeft(int taken)
    {
        var radii = new Vector3(6.5f, 4.4f - 0.5f * taken, 6.5f);
        return Preparations.SeasonedMince(radii, specks: 48).Wobble(0.04f, 3 + taken).Move(0, 2.6f, 0);
    }

    /// <summary>A round of dough that closes over what lies on it.</summary>
    static Shape Wrapper(float done)
    {
        // Stage 0 is a flat round without beans, because the topping still lies on it as an object
        // of its own.
        if (done == 0) return Shape.Cylinder(3.5f, 0.8f, 0.39f, 44).Wobble(0.03f, 5).Paint(Rice).Move(0, -0.3f, 0);

        // Its rim rises around the beans, and then closes over them; the crease at the top is rolled out last.
        float crease = 1 - done, open = done < 0.3f ? 1.9f : 0;
        var skin = Shape.Ball(2.5f - 0.2f * done, 2.1f + 0.2f * done, 2.5f - 0.2f * done, 2, 36).Deform(point =>
        {
            float angle = Maths.Atan2(point.Z, point.X), top = Maths.SmoothStep(0.6f, 2.2f, point.Y);
            // While open, the upper points within 1.9 of the axis are pressed down to 0.8, a
            // hollow for the beans added below. Once open is 0, no length is less and nothing is
            // flattened.
            if (point.Y > 0 && point.WithY(0).Length() < open) return point.WithY(0.8f);
            // Seven folds and a raised peak, confined to the upper part by top and shrinking with
            // crease, so that the finished ball is smooth.
            return point * (1 + 0.16f * crease * top * Maths.Sin(7 * angle)) + 0.5f * crease * top * Vector3.UnitY;
        }).Paint(Rice).Wobble(0.05f * crease, 2);
        return open > 0 ? skin.Add(Beans(1.6f, 0.8f, 1.6f).Move(0, 1.1f, 0)) : skin;
    }

    /// <summary>A spoonful of sweet bean paste, in which one still sees the beans.</summary>
    static Shape Beans(float width, float height, float depth) => Shape.Ball(width, height, depth).Paint(BeanPaste)
        .Add(Shape.Ball(0.5f, 0.3f, 0.34f, segments: 12).Paint(Color.Hex(0x9A4A50)).OverBall(26, new(width, height, depth)));

    /// <summary>
    /// Each round's place and tint depend on its index alone, so the rest of the stack keeps still
    /// when the top one goes. After the fifth portion none is left.
    /// </summary>
    static Shape WrappersLeft(int taken) => Shape.Many(MG048_MakeBall.CLEAR_MAX - taken, i =>
        Shape.Cylinder(3.3f, 0.8f, 0.39f, 36).Wobble(0.03f, i).Paint(Rice.Darker(0.03f * i)).Turn(7 * Maths.Sin(150 * i), 0, 6)
            .Move(0.5f * Maths.Sin(144 * i), 1 + 0.75f * i, 0.5f * Maths.Cos(144 * i)));

    static Shape RiceDough(float done)
    {
        var radii = Vector3.Lerp(new(2.9f, 1.9f, 2.4f), new(2.2f), done);
        return Shape.Ball(radii.X, radii.Y, radii.Z, 2, 32).Paint(Rice)
            .Deform(point => point * (1 + 0.05f * (1 - done) * Maths.Sin(150 * point.X) * Maths.Cos(120 * point.Z + 40)))
            .Wobble(0.13f * (1 - done) + 0.01f, (int)(5 * done));
    }

    /// <summary>
    /// Each portion lowers the mound by 0.5, from 4.4 to 1.9 after five, and shifts the ripples so
    /// that the surface looks freshly disturbed.
    /// </summary>
    static Shape RiceDoughLeft(int taken) => Shape.Ball(6.4f, 4.4f - 0.5f * taken, 6.4f, 2.2f, 40)
        .Deform(point => point + 0.3f * Maths.Sin(62 * point.X + 40 * taken) * Maths.Cos(70 * point.Z) * Vector3.UnitY)
        .Paint(point => Rice.Darker(0.05f * MathF.Pow(point.WithY(0).Length() / 4, 2))).Move(0, 2.6f, 0);
}
