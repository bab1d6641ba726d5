using static Kelu.Art.Palette;

namespace Kelu.Art;

// The deep fryer and its basket.
public static partial class Tools
{
    const float FryerRadius = 10.6f, FryerHeight = 15, BasketFloor = 9, BasketRim = 13.2f;

    /// <summary>A round pot for oil in a housing of 28 × 28, with its dial in front.</summary>
    public static readonly Tool Fryer = new("fryer", Sky.Lighter(0.3f),
        () => Shape.Lathe(56, (0, 0), (13.6f, 0, 1.6f), (14.3f, 12.6f, 1.8f), (12.6f, FryerHeight, 0.5f),
                (FryerRadius + 0.9f, FryerHeight, 0.3f), (FryerRadius + 0.6f, FryerHeight - 0.8f))
            .Deform(point => Vector3.Lerp(point, Shape.Squared(point), Maths.SmoothStep(11.5f, 13.6f, point.WithY(0).Length()))),
        () => Shape.Lathe(48, (FryerRadius + 0.9f, FryerHeight - 0.2f, 0, Steel), (FryerRadius + 0.5f, FryerHeight + 0.5f, 0.3f),
                (FryerRadius, FryerHeight + 0.4f, 0.3f), (FryerRadius - 0.1f, 10, 0, OilDepth),
                (FryerRadius - 0.2f, 1.6f, 1.5f), (0, 1.4f))
            .Add(FryerPanel()))
    { Hollow = new(1.4f, FryerRadius - 0.3f, FryerHeight, FryerRadius) };

    /// <summary>Stands in the fryer with its origin on the fryer's: its floor is at y = 9, its handle points to +z.</summary>
    public static readonly Tool FryBasket = new("fry basket", Color.White, () => Detail.Coarse(() => BasketWires(Steel)))
    { Handle = BasketHandle, Grip = new(0, 17.9f, 19.6f) };

    /// <summary>The same for boiling, with a coloured rim. Its floor is where <see cref="FryBasketFloor"/> says.</summary>
    public static readonly Tool BoilingBasket = new("boiling basket", Color.White,
        () => Detail.Coarse(() => BasketWires(KnifeGrip.Lighter(0.15f))))
    { Handle = BasketHandle, Grip = FryBasket.Grip };

    /// <summary>Deep oil is dark, so that pale food shows in it.</summary>
    static Color OilDepth => Oil.Darker(0.75f);

    /// <summary>Where food lies in the basket.</summary>
    public static Vector3 FryBasketFloor => new(0, BasketFloor + 0.3f, 0);

    static Shape FryerPanel() => Shape.Box(13, 6.2f, 0.8f, 0.39f).Paint(EggCream)
        .Add(Shape.Cylinder(2.3f, 1.5f, 0.4f, 24).Turn(90, 0, 0).Move(-2.6f, 0, 0).Paint(Enamel))
        .Add(Shape.Box(0.5f, 2, 0.5f, 0.2f).Turn(0, 0, -35).Move(-3.2f, 0.8f, 1.6f).Paint(Coral))
        .Add(Shape.Ball(0.9f, 0.9f, 0.5f).Move(3.6f, 1.4f, 0.3f).Paint(Leaf))
        .Add(Shape.Ball(0.9f, 0.9f, 0.5f).Move(3.6f, -1.4f, 0.3f).Paint(Sunshine))
        .Move(0, 9, 14.3f);

    static Shape BasketHandle() => Detail.Coarse(() => Shape.Many(2, i => Shape.Sweep(
            [new(3.4f * i - 1.7f, BasketRim, 9.1f), new(3 * i - 1.5f, 16.6f, 9.9f), new(0.8f * i - 0.4f, 17.6f, 16)], 0.38f))
        .Paint(Steel)).Add(Shape.Capsule(new(0, 17.6f, 15.6f), new(0, 18.2f, 24), 1, 1.15f).Paint(KnifeGrip));

    static Shape BasketWires(Color rim)
    {
        const int rods = 18, rings = 3;
        static float RadiusAt(float share) => float.Lerp(8.2f, 9.3f, share);
        static Shape Wire(Vector3 from, Vector3 to) => Shape.Capsule(from, to, 0.14f);

        var sides = Wire(new(RadiusAt(0), BasketFloor, 0), new(RadiusAt(1), BasketRim, 0)).Around(rods)
            .Add(Shape.Many(rings - 1, i => Ring(i, 0.14f)));
        var floor = Shape.Many(7, i =>
        {
            float x = 2.4f * (i - 3), z = MathF.Sqrt(RadiusAt(0) * RadiusAt(0) - x * x);
            var wire = Wire(new(x, BasketFloor, -z), new(x, BasketFloor, z));
            return wire.Copy().Turn(0, 90, 0).Add(wire);
        });
        return sides.Add(floor).Paint(Steel).Add(Ring(rings - 1, 0.42f).Paint(rim));

        static Shape Ring(int i, float girth) => Shape.Torus(RadiusAt(i / (rings - 1f)), girth, 40)
            .Move(0, float.Lerp(BasketFloor, BasketRim, i / (rings - 1f)), 0);
    }
}
