/*
 * Builds the ice cream stall from separate parts, so that the ice cream can move while the stall,
 * awning and goods stay still. The heights in Build rest the goods on the counter and the cone on
 * the awning; a change to either shape needs new ones. The act is a clip under the name that
 * Attractions shares, beside the resting clip.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The shops: a stall with an awning and, on its roof, an ice cream that nobody could finish.</summary>
static class IceCreamStall
{
    public static void Build(SceneObject place)
    {
        place = place.AddChild("Shop").Scaled(0.94f);
        place.Part("Stall", Materials.Clay, Stall);
        place.Part("Awning", Attractions.Striped(Lilac), Awning).At(0, 11.4f, 0);
        place.Part("Goods", Materials.Enamel, Goods).At(0, 5.6f, 3.6f);
        // At z = -1.5 the awning is about 13.3 high, and the cone's tip reaches down to about
        // 12.2, so it stays sunk in the roof while it sways.
        place.Part("Ice", Materials.Enamel, static () => Detail.Coarse(Ice).Scale(0.7f)).At(0, 13.2f, -1.5f);
        // The act starts and ends upright at normal size, so it joins the resting pose without a
        // jump.
        place.Animate(Attractions.Rest, Clip.Once(Attractions.Act, 3.6f).TurnZ("Ice", 0, (0.9f, 5), (1.8f, 0), (2.7f, -5), 0)
            .Squash("Ice", 1, (0.9f, 1.03f), (1.8f, 0.98f), (2.7f, 1.03f), 1));
    }

    /// <summary>
    /// The posts end at 11.6 plus their radius of 0.5, which just meets the underside of the awning
    /// at z = 3.6.
    /// </summary>
    static Shape Stall() => Shape.Box(18, 5, 8.5f, 0.5f).Paint(Rose).Move(0, 2.5f, 0)
        .Add(Shape.Many(5, static i => Shape.Box(1.6f, 3.7f, 0.6f, 0.25f).Paint(Enamel).Move(3.5f * (i - 2), 2.4f, 4.2f)))
        .Add(Shape.Box(19.6f, 0.9f, 10.4f, 0.35f).Paint(Trim).Move(0, 5.3f, 0.3f))
        .Add(Shape.Capsule(new(8.7f, 5, 3.6f), new(8.7f, 11.6f, 3.6f), 0.5f).Paint(Enamel).AndMirrored())
        .Add(Shape.Box(18, 7, 0.8f, 0.3f).Paint(Lilac.Lighter(0.45f)).Move(0, 8.6f, -3.8f));

    /// <summary>
    /// The sheets are the roof, the scalloped front edge and the two sides. The front has 8
    /// scallops over 32 columns, 4 for each; with only 8 columns every sample would hit a zero of
    /// the sine and the edge would be straight. The mapping also runs from 0 to 8 across the width,
    /// so each scallop spans one repeat of the stripes. The second side runs through v backwards,
    /// so that it faces the opposite way.
    /// </summary>
    static Shape Awning() => Shape.Join(
            Shape.Surface(32, 6, static (u, v) => new(11 * (1 - 2 * u), 2.6f * MathF.Sin(1.5f * v) - 0.4f, 6.9f - 11.4f * v)),
            Shape.Surface(32, 3, static (u, v) =>
                new(11 * (1 - 2 * u), -0.4f - (1 - v) * (1.6f + 0.5f * MathF.Abs(MathF.Sin(8 * MathF.PI * u))), 6.9f)),
            Shape.Surface(1, 6, static (u, v) => new(-11, (2.6f * MathF.Sin(1.5f * v)) * u - 0.6f, 6.9f - 11.4f * v)),
            Shape.Surface(1, 6, static (u, v) => new(11, (2.6f * MathF.Sin(1.5f * (1 - v))) * u - 0.6f, 6.9f - 11.4f * (1 - v))))
        .Map(static point => new(8 * (0.5f - point.X / 22), 0));

    /// <summary>
    /// The sprinkles are turned about the origin and only then lifted to 10.1, the middle of the
    /// upper scoop, so they follow its surface. Both tilt and colour come from i % 3, which gives
    /// three rings at 8, 30 and 52 degrees, each in one colour.
    /// </summary>
    static Shape Ice() => Shape.Lathe((0, -1.4f, 0, Wafer), (0.7f, -1, 0.2f), (3.2f, 5.2f, 0.3f), (0, 5.2f))
        .Add(Detail.Coarse(static () => Shape.Many(9, static i => Shape.Ball(1, 0.8f, 1).Move(0, 5.3f, 2.9f).Turn(0, 40 * i, 0)))
            .Add(Shape.Ball(3.7f, 3.1f, 3.7f).Move(0, 6.8f, 0)).Paint(Rose))
        .Add(Shape.Ball(2.9f, 2.6f, 2.9f).Paint(Enamel).Move(0, 10.1f, 0))
        .Add(Shape.Ball(1.15f).Paint(Cherry).Move(0, 13.1f, 0.3f))
        .Add(Shape.Many(10, static i => Detail.Coarse(static () => Shape.Capsule(new(-0.5f, 0, 0), new(0.5f, 0, 0), 0.22f))
            .Turn(0, 0, 50 * i).Paint(i % 3 == 0 ? Sky : i % 3 == 1 ? Sunshine : Mint)
            .Move(0, 0, 2.75f).Turn(-8 - 22 * (i % 3), 0, 0).Turn(0, 41 * i, 0).Move(0, 10.1f, 0)));

    /// <summary>A hamburger, a juice and a cupcake.</summary>
    static Shape Goods() => Shape.Join(
        Detail.Coarse(static () => Shape.Lathe((0, 0, 0, Wafer), (1.8f, 0, 0.3f), (1.8f, 0.7f, 0.3f), (0, 0.7f))
            .Add(Shape.Cylinder(1.95f, 0.5f).Paint(Leaf).Move(0, 0.7f, 0))
                .Add(Shape.Cylinder(1.8f, 0.6f).Paint(MeatDone).Move(0, 1.1f, 0))
            .Add(Shape.Ball(1.85f, 1.3f, 1.85f).Paint(Grain).Move(0, 1.8f, 0))).Move(5.5f, 0, 0),
        Detail.Coarse(static () => Shape.Lathe((0, 0), (1, 0, 0.2f), (1.35f, 2.8f, 0.2f), (0, 2.8f)).Paint(Tangerine)
            .Add(Shape.Capsule(new(0, 2, 0), new(-0.7f, 4.2f, 0), 0.22f).Paint(Coral))),
        Detail.Coarse(static () => Shape.Lathe((0, 0), (1.1f, 0, 0.2f), (1.6f, 1.6f, 0.2f), (0, 1.6f)).Paint(Sky)
            .Add(Shape.Ball(1.7f, 1.2f, 1.7f).Paint(Butter).Move(0, 2, 0)).Add(Shape.Ball(0.5f).Paint(Cherry).Move(0, 3.3f, 0)))
                .Move(-5.5f, 0, 0));
}
