using static Kelu.Art.Palette;

namespace Kelu.Art;

// Machines that can be opened or held. Their doors are apart, each with its hinge at its origin.
public static partial class Tools
{
    /// <summary>
    /// 58 wide, 127 high and 41 deep, open at z = 18: a fridge below and a freezer, 62.5 higher, that is just as large.
    /// </summary>
    public static readonly Tool FridgeCabinet = new("fridge cabinet", Sky.Lighter(0.25f),
        () => Shape.Box(4, 127, 40, 1.8f).Move(27.5f, 63.5f, -2).AndMirrored()
            .Add(Shape.Many(3, i => Shape.Box(56, 4, 40, 1.6f).Move(0, 2 + 61.5f * i, -2)))
            .Add(Shape.Box(56, 125, 2, 0.5f).Move(0, 63.5f, -21)),
        () => Shape.Box(51.4f, 57.6f, 0.6f, 0.1f).Move(0, 32.7f, -19.6f)
            .Add(Shape.Box(51.4f, 57.6f, 0.6f, 0.1f).Move(0, 94.3f, -19.6f))
            .Paint(point => Color.Lerp(Glass, Enamel, Maths.Clamp01(point.Y % 61.5f / 60)))
            .Add(Shape.Many(2, i => Shape.Box(51.4f, 1.2f, 2, 0.5f).Move(0, 32.8f + 62.5f * i, 15)).Paint(Enamel))
            .Add(Shape.Many(2, i => Shape.Ball(5, 1, 3).Move(0, 59.4f + 62.5f * i, 8)).Paint(Butter.Lighter(0.5f))));

    /// <summary>One of its two doors, closed; it opens about y.</summary>
    public static readonly Tool FridgeDoor = new("fridge door", Sky.Lighter(0.25f),
        () => Shape.Box(58, 61.6f, 4.6f, 2.2f).Move(29, 30.8f, 2.6f),
        () => Shape.Box(50, 53, 1, 0.4f).Move(29, 30.2f, 0.1f).Paint(Enamel)
            .Add(Shape.Sweep([new(0, -7, 0), new(0, -5.4f, 2.8f), new(0, 5.4f, 2.8f), new(0, 7, 0)], 1.2f).Move(51, 31, 4.8f)
                .Paint(Enamel)));

    /// <summary>Below the cabinet, 23 high.</summary>
    public static readonly Tool FridgeDrawer = new("fridge drawer", Sky.Lighter(0.25f),
        () => Shape.Box(58, 22.8f, 40, 1.8f).Move(0, 11.4f, -2).Add(Shape.Box(56, 19, 4.6f, 2).Move(0, 12, 20)),
        () => Shape.Sweep([new(-8, 0, 0), new(-6.4f, 0, 2.8f), new(6.4f, 0, 2.8f), new(8, 0, 0)], 1.2f)
            .Move(0, 16, 22).Paint(Enamel));

    public static Shape FridgeShelf() => Shape.Box(51.4f, 0.8f, 32, 0.2f);

    /// <summary>44 wide, 28 high and 32 deep, open at z = 14; the shelf in it is at y = 4.6.</summary>
    public static readonly Tool OvenCabinet = new("oven cabinet", Coral,
        () => Shape.Box(3.6f, 28, 30, 1.5f).Move(20.2f, 14, -1).AndMirrored()
            .Add(Shape.Box(42, 3, 30, 1.3f).Move(0, 1.5f, -1)).Add(Shape.Box(42, 7, 30, 1.6f).Move(0, 24.5f, -1))
            .Add(Shape.Box(42, 26, 2, 0.6f).Move(0, 14, -15)),
        () => Shape.Box(37.2f, 18, 0.6f, 0.1f).Move(0, 12, -13.6f).Paint(Burner)
            .Add(Shape.Box(37.2f, 0.4f, 27, 0.1f).Move(0, 3.1f, 0).Paint(Iron))
            .Add(Detail.Coarse(() =>
                Shape.Many(9, i => Shape.Capsule(new(4 * i - 16, 4.2f, -12.5f), new(4 * i - 16, 4.2f, 12.5f), 0.3f)))
                .Paint(SteelShade)));

    /// <summary>Closed; it opens downwards, about x.</summary>
    public static readonly Tool OvenDoor = new("oven door", Coral,
        () => Shape.Box(43, 4, 2.4f, 1.1f).Move(0, 2, 1.2f).Add(Shape.Box(43, 2.6f, 2.4f, 1.1f).Move(0, 17.5f, 1.2f))
            .Add(Shape.Box(5.4f, 17, 2.4f, 1.1f).Move(18.8f, 9.4f, 1.2f).AndMirrored())
            .Add(Shape.Capsule(new(12, 17.8f, 2), new(12, 17.8f, 4), 0.7f).AndMirrored()),
        () => Shape.Capsule(new(-13, 17.8f, 4.2f), new(13, 17.8f, 4.2f), 0.9f).Paint(Enamel));

    public static Shape OvenWindow() => Shape.Box(33, 13.2f, 0.7f, 0.2f).Move(0, 10.1f, 1.2f);

    /// <summary>The back and the floor of the cavity and the rods under its roof, to be tinted by the heat.</summary>
    public static Shape OvenHeater() => Shape.Box(37, 17.6f, 0.4f, 0.1f).Move(0, 12, -13.1f)
        .Add(Shape.Box(37, 0.3f, 26.6f, 0.1f).Move(0, 3.4f, 0))
        .Add(Detail.Coarse(() => Shape.Many(6, i => Shape.Capsule(new(6 * i - 15, 20, -11), new(6 * i - 15, 20, 5), 0.6f))))
        .Paint(point => Color.White.Darker(0.25f * MathF.Abs(point.X) / 18));

    /// <summary>A knob on a plate, facing +z, with a pointer upwards.</summary>
    public static Shape Dial(Color color) => Shape.Cylinder(2, 1.4f, 0.5f).Turn(90, 0, 0).Paint(Enamel)
        .Add(Shape.Capsule(new(0, 0.3f, 1.5f), new(0, 1.3f, 1.5f), 0.28f).Paint(color));

    /// <summary>Beats at the origin, with its grip towards −x; the buttons go on at <see cref="HandMixerButtons"/>.</summary>
    public static readonly Tool HandMixer = new("hand mixer", Sunshine,
        () => Shape.Ball(8.6f, 3.8f, 3.9f, squareness: 2.7f).Move(-4, 11.4f, 0)
            .Add(Shape.Sweep([new(1.6f, 13.6f, 0), new(-1, 18, 0), new(-7, 18.4f, 0), new(-11.6f, 16.4f, 0),
                new(-11.4f, 12.4f, 0)], 1.35f)),
        () => Shape.Cylinder(1.1f, 1.4f, 0.3f).Move(0, 7, 1.7f).Add(Shape.Cylinder(1.1f, 1.4f, 0.3f).Move(0, 7, -1.7f))
            .Paint(SteelShade)
            .Add(Shape.Torus(3.75f, 0.3f).Turn(0, 0, 90).Move(-8.4f, 11.4f, 0).Paint(Enamel)));

    public static Vector3 HandMixerButtons => new(2.6f, 14.2f, 0);

    /// <summary>Hangs from the origin and turns about y.</summary>
    public static Shape Beater() => Detail.Coarse(() => Shape.Capsule(new(0, 0.5f, 0), new(0, -3.6f, 0), 0.35f).Paint(SteelShade)
        .Add(Shape.Sweep([new(0.2f, -3, 0), new(1.5f, -5, 0), new(1.4f, -7.6f, 0), new(0, -8.6f, 0), new(-1.4f, -7.6f, 0),
            new(-1.5f, -5, 0), new(-0.2f, -3, 0)], 0.2f).Around(2).Paint(Steel)));

    /// <summary>Its sheet comes out at (−14, 0.9, 0), towards −x.</summary>
    public static readonly Tool PastaMachine = new("pasta machine", Cherry,
        () => Shape.Box(3, 17, 20, 1.4f).Move(0, 8.5f, 0).Scale(4.6f, 1, 0.17f).Move(0, 0, 11).Add(
            Shape.Box(3, 17, 20, 1.4f).Move(0, 8.5f, 0).Scale(4.6f, 1, 0.17f).Move(0, 0, -11)),
        () => Shape.Box(17, 2.2f, 20, 0.9f).Move(1, 1.1f, 0).Paint(SteelShade)
            .Add(Shape.Cylinder(2.3f, 20, 0.4f).Move(0, -10, 0).Turn(90, 0, 0).Move(-2.4f, 11, 0)
                .Add(Shape.Cylinder(2.3f, 20, 0.4f).Move(0, -10, 0).Turn(90, 0, 0).Move(2.5f, 11, 0)).Paint(Steel))
            .Add(Shape.Extrude([(-15.5f, -8.6f, 1), (-1, -8.6f, 1), (-1, 8.6f, 1), (-15.5f, 8.6f, 1)], 0.7f).Turn(0, 0, 24)
                .Move(0, 6.6f, 0).Paint(Steel))
            .Add(Shape.Extrude([(0, -8.8f, 1), (9, -8.8f, 1), (9, 8.8f, 1), (0, 8.8f, 1)], 0.8f).Turn(0, 0, 48)
                .Move(3.2f, 13.4f, 0).Paint(Steel))
            .Add(Shape.Sweep([new(2.5f, 11, 12.5f), new(2.5f, 11, 15), new(6.4f, 6.4f, 16)], 0.75f).Paint(SteelShade))
            .Add(Shape.Capsule(new(6.4f, 6.4f, 16), new(6.4f, 6.4f, 20), 1.2f, 1.4f).Paint(Wood)));
}
