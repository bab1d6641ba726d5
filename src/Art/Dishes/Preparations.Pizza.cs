/*
 * Builds a pizza in its stages, and separate toppings to lay on it. PizzaBase and PizzaDough share
 * PizzaRim, so a change to the rim shows in both. The value done runs from 0, raw, to 1, baked: it
 * browns the rim, widens the pool of melted cheese from 0.3 of its size to all of it, and flattens
 * the slices. Toppings are modelled around the origin near y = 0, and the caller lifts them into
 * place.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

// Pizzas, and what lies on them.
public static partial class Preparations
{
    /// <summary>
    /// Both the number of slices made and the total given to Spread, which must agree for the
    /// slices to fill the round.
    /// </summary>
    const int CheeseSlices = 21;

    /// <summary>A pizza of 9.6 in radius with its sauce and cheese, ready for toppings at y = 1.2.</summary>
    public static Shape PizzaBase(float done = 1) => PizzaRim(done)
        .Add(Disc(Tomato, 8.4f, 0.9f))
        .Add(Pool(Butter, 6.6f).Scale(0.3f + 0.7f * done, 1, 0.3f + 0.7f * done).Move(0, 0.42f + 0.3f * done, 0))
        .Add(Shape.Many(CheeseSlices, i => CheeseSlice().Scale(1, 0.45f - 0.25f * done, 1)
            .Turn(7 * Shape.Jitter(i) - 3.5f, 77 * i, 7 * Shape.Jitter(i, 1) - 3.5f)
            .Move(Shape.Spread(i, CheeseSlices, 6.7f).WithY(1.02f + 0.022f * (i % 6)))));

    /// <summary>With holes, 3.7 × 2.9.</summary>
    public static Shape CheeseSlice() => Shape.Extrude(Outline.Rectangle(3.7f, 2.9f, 0.3f), 0.24f, 0).Paint(Yolk.Lighter(0.25f))
        .Add(Shape.Extrude(Outline.Rectangle(3.3f, 2.5f, 0.2f), 0.1f, 0).Paint(Sunshine.Lighter(0.25f)).Move(0, 0.2f, 0))
        .Add(Shape.Cylinder(0.42f, 0.06f, 0, 8).Paint(Yolk.Lighter(0.2f)).Move(0.8f, 0.27f, 0.5f))
        .Add(Shape.Cylinder(0.28f, 0.06f, 0, 8).Paint(Yolk.Lighter(0.2f)).Move(-0.9f, 0.27f, -0.5f));

    /// <summary>Raw, with room for the sauce at y = 0.6.</summary>
    public static Shape PizzaDough() => PizzaRim(0).Add(Disc(Color.Lerp(Flour, Dough, 0.55f), 8.4f, 0.6f));

    /// <summary>A slice with its darker skin and flecks of fat.</summary>
    public static Shape Salami() => Shape.Lathe(24, (0, 0, 0, Cherry.Darker(0.42f)), (1.35f, 0, 0.1f), (1.35f, 0.3f, 0.12f),
            (1.2f, 0.3f, 0, Cherry.Darker(0.12f)), (0, 0.3f))
        .Add(Shape.Many(9, i => Shape.Lathe(10, (1, 0), (0, 0.05f))
            .Scale(0.13f + 0.13f * Shape.Jitter(i), 1, 0.12f + 0.08f * Shape.Jitter(i, 1))
            .Move(Shape.Spread(i, 9, 1.05f).WithY(0.3f))).Paint(Fat));

    /// <summary>Of a red onion.</summary>
    public static Shape OnionRing() => Shape.Torus(1.1f, 0.24f).Paint(Color.Lerp(Aubergine, Cherry, 0.4f))
        .Add(Shape.Torus(0.92f, 0.22f).Paint(OnionFlesh)).Move(0, 0.22f, 0);

    /// <summary>
    /// The cream is shaded by distance from the upright axis, from darker at 1.2 to plain at 0.75.
    /// The leaf is added after that paint and so keeps its own green.
    /// </summary>
    public static Shape Mozzarella() => Blob(Cream, 1.15f, 0.45f, 1.05f, 2.5f).Wobble(0.06f)
        .Paint(point => Color.Lerp(Cream.Darker(0.2f), Cream, Maths.SmoothStep(1.2f, 0.75f, point.WithY(0).Length())))
        .Add(Blob(DarkLeaf.Lighter(0.12f), 0.62f, 0.1f, 0.36f).Turn(0, 30, 0).Move(0.1f, 0.78f, 0));

    /// <summary>
    /// Flattening makes the tube 0.42 × 0.9 = 0.378 thick from its middle, so the lift of 0.38
    /// rests it on y = 0.
    /// </summary>
    public static Shape SquidRing() => Shape.Torus(1, 0.42f).Scale(1, 0.9f, 1).Paint(Cream.Darker(0.05f)).Move(0, 0.38f, 0);

    /// <summary>A nut or a dried fruit for a chocolate, about 1.5 wide.</summary>
    public static Shape DriedTopping(int kind) => kind switch
    {
        0 => Blob(Grain, 0.6f, 0.45f, 1),
        1 => Blob(Cocoa.Lighter(0.25f), 0.7f, 0.5f, 0.7f),
        2 => Blob(Cherry, 0.6f, 0.4f, 0.6f),
        3 => Blob(Tangerine, 0.5f, 0.4f, 0.8f),
        4 => Blob(Pea, 0.4f, 0.4f, 0.75f).Add(Blob(Aubergine, 0.25f, 0.2f, 0.5f).Move(0.25f, 0.4f, 0)),
        5 => Blob(Aubergine.Darker(0.2f), 0.55f, 0.4f, 0.75f).Craggy(0.1f),
        6 => Layers(Outline.Star(5, 0.95f, 0.6f, 0.2f), (Sunshine, 0.45f)),
        _ => Blob(Butter, 0.9f, 0.35f, 0.45f).Add(Blob(Butter.Darker(0.15f), 0.45f, 0.35f, 0.75f)),
    };

    /// <summary>Puffed up more in some places than in others, with a few bubbles.</summary>
    static Shape PizzaRim(float done) => Shape.Torus(8.6f, 1).Move(0, 0.9f, 0)
        .Add(Shape.Many(11, static i => Shape.Ball(0.85f + 0.5f * Shape.Jitter(i, 4), 0.55f, 0.7f, segments: 14)
            .Move(0, 1.45f, 8.45f + 0.5f * Shape.Jitter(i, 5)).Turn(0, 32.7f * i + 14 * Shape.Jitter(i, 6), 0)))
        .Deform(point =>
        {
            // Atan2 jumps from π to −π on the far side of the x axis; the waves below use whole
            // multiples of the angle, so the rim shows no step there.
            float angle = MathF.Atan2(point.Z, point.X);
            // Stays between 0.76 and 1.24. It multiplies the height, so the foot hardly moves
            // while the top swells; Baked then colours up to 1.9, the ring's top before puffing
            // (0.9 + 1).
            float puff = 1 + 0.14f * MathF.Sin(5 * angle) + 0.1f * MathF.Sin(8 * angle + 1);
            // X and z share one factor, so points shift only towards or away from the middle, by
            // at most 1.2 %.
            return new(point.X * (1 + 0.012f * MathF.Sin(3 * angle)), point.Y * puff,
                point.Z * (1 + 0.012f * MathF.Sin(3 * angle)));
        })
        .Baked(Color.Lerp(Color.Lerp(Dough, Golden, 0.35f), Dough, done),
            Color.Lerp(Color.Lerp(Dough, Butter, 0.3f).Lighter(0.25f), Golden, done), 1.9f);
}
