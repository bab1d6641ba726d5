using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

// Pizzas, and what lies on them.
public static partial class Preparations
{
    /// <summary>A pizza of 9.6 in radius with its sauce and cheese, ready for toppings at y = 1.2.</summary>
    public static Shape PizzaBase(float done = 1) => PizzaRim(done)
        .Add(Disc(Tomato, 8.4f, 0.9f)).Add(Pool(Butter, 6.6f).Move(0, 0.72f, 0))
        .Add(Shape.Many(3, i => Bit(Butter.Darker(0.1f).Lighter(0.25f * i), 0.85f, 0.15f, 0.2f).Strewn(40, 7.5f, 0.14f, i))
            .Move(0, 1.05f, 0));

    /// <summary>Raw, with room for the sauce at y = 0.6.</summary>
    public static Shape PizzaDough() => PizzaRim(0).Add(Disc(Color.Lerp(Flour, Dough, 0.55f), 8.4f, 0.6f));

    /// <summary>A slice with its flecks of fat.</summary>
    public static Shape Salami() => Disc(Cherry.Darker(0.2f), 1.35f, 0.3f)
        .Add(Shape.Ball(0.2f, 0.04f, 0.2f, segments: 6).Paint(Fat).Strewn(6, 1).Move(0, 0.29f, 0));

    /// <summary>Of a red onion.</summary>
    public static Shape OnionRing() => Shape.Torus(1.1f, 0.24f).Paint(Color.Lerp(Aubergine, Cherry, 0.4f))
        .Add(Shape.Torus(0.92f, 0.22f).Paint(OnionFlesh)).Move(0, 0.22f, 0);

    public static Shape Mozzarella() => Blob(Cream, 1.15f, 0.45f, 1.05f, 2.5f).Wobble(0.06f)
        .Paint(point => Color.Lerp(Cream.Darker(0.2f), Cream, Maths.SmoothStep(1.2f, 0.75f, point.WithY(0).Length())))
        .Add(Bit(Pea, 0.42f, 0.08f, 0.24f).Turn(0, 30, 0).Move(0.1f, 0.88f, 0));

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

    /// <summary>Puffed up more in some places than in others.</summary>
    static Shape PizzaRim(float done) => Shape.Torus(8.6f, 1).Move(0, 0.9f, 0).Deform(point =>
        {
            float angle = MathF.Atan2(point.Z, point.X);
            float puff = 1 + 0.14f * MathF.Sin(5 * angle) + 0.1f * MathF.Sin(8 * angle + 1);
            return new(point.X * (1 + 0.012f * MathF.Sin(3 * angle)), point.Y * puff,
                point.Z * (1 + 0.012f * MathF.Sin(3 * angle)));
        })
        .Baked(Color.Lerp(Dough.Darker(0.08f), Dough, done), Color.Lerp(Color.Lerp(Dough, Butter, 0.3f), Golden, done), 1.6f);
}
