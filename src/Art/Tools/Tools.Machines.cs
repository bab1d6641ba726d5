using static Kelu.Art.Palette;

namespace Kelu.Art;

// Machines that are worked by a crank.
public static partial class Tools
{
    const float MincerAxis = 18.2f;

    /// <summary>Without its crank. The hopper opens at y = 28.5, and the mince comes out towards +x.</summary>
    public static readonly Tool Mincer = new("mincer", Coral,
        () => Shape.Lathe((0, 0), (6.6f, 0, 0.5f), (6.4f, 2, 0.9f), (2.3f, 3.6f, 2.5f), (2.2f, 11, 2), (3.6f, 15)).Move(-1, 0, 0)
            .Add(Shape.Lathe((0, -7.5f), (4.7f, -7.5f, 3.5f), (4.7f, 3, 3), (3.7f, 8.4f), (0, 8.4f))
                .Turn(0, 0, -90).Move(0, MincerAxis, 0)),
        () => Shape.Lathe((2.9f, 21, 0, Steel), (3, 23.8f, 1.5f), (7.2f, 27.9f, 0.4f), (6.6f, 28.6f, 0.4f),
                (2.3f, 24.4f, 1.5f, SteelShade), (0, 23.6f))
            .Add(Shape.Torus(6.9f, 0.5f).Paint(Brass).Move(0, 28.3f, 0))
            .Add(Shape.Torus(2.5f, 0.55f).Paint(Enamel).Move(-1, 5.6f, 0))
            .Add(MincerPlate().Turn(0, 0, -90).Move(7.6f, MincerAxis, 0))
            .Add(Shape.Cylinder(2.7f, 2.2f, 0.6f).Paint(Enamel).Turn(90, 0, 0).Move(0, MincerAxis, 3.6f)));

    /// <summary>Turns about x at its origin and stands out towards −x; its knob hangs at <see cref="CrankKnob"/>.</summary>
    public static readonly Tool Crank = new("crank", Cherry,
        () => Shape.Lathe((0.9f, 0), (2.1f, 2.4f, 1.4f), (1.8f, 4.4f, 1.4f), (0, 4.5f)).Turn(0, 0, 90).Move(-1, -7, 0),
        () => Shape.Extrude([(-1.7f, 1.7f, 1.6f), (-1.7f, -1.7f, 1.6f), (8.3f, -1.1f, 1), (8.3f, 1.1f, 1)], 1.1f)
            .Turn(0, 0, -90).Move(-0.8f, 0, 0).Paint(Steel)
            .Add(Shape.Ball(0.9f).Paint(Brass).Move(-1.3f, 0, 0)));

    /// <summary>A penguin that holds its head over a dish at the origin. The ice lies on the head, at y = 20.6.</summary>
    public static readonly Tool IceShaver = new("ice shaver", Color.Lerp(KnifeGrip, Sky, 0.3f),
        () => Shape.Ball(8.2f, 5, 7.4f, squareness: 2.7f, segments: 48).Move(0, 15.8f, -0.5f)
            .Add(Shape.Ball(8.4f, 8.6f, 2.6f, squareness: 3.2f).Move(0, 7.9f, -8))
            .Add(Shape.Ball(1.1f, 4.4f, 2.4f).Turn(-25, 0, 18).Move(8.6f, 8.6f, -5.2f).AndMirrored()),
        () => Shape.Ball(3.3f, 3.1f, 2.2f, segments: 32).Move(2.5f, 15.5f, 5.4f).AndMirrored().Paint(Enamel)
            .Add(Shape.Ball(1.7f, 0.85f, 1.7f).Paint(Tangerine).Move(0, 14.3f, 7.3f))
            .Add(Shape.Ball(0.95f, 0.6f, 0.4f).Turn(0, 25, 0).Paint(Rose).Move(4.5f, 14.2f, 6.85f).AndMirrored())
            .Add(Shape.Ball(2, 1, 4.6f).Turn(0, 14, 0).Paint(Tangerine).Move(7, 0.8f, -3).AndMirrored())
            .Add(Shape.Cylinder(3, 1.4f, 0.4f).Paint(Steel).Move(0, 10.2f, 0))
            .Add(Shape.Cylinder(5.9f, 1.6f, 0.5f).Paint(Enamel).Move(0, 19.4f, 0))
            .Add(Shape.Cylinder(2.3f, 2.6f, 0.6f).Paint(Brass).Turn(0, 0, 90).Move(-6.6f, 13.6f, -1.3f)));

    /// <summary>A woolly hat with its hinge at the origin, reaching towards +z.</summary>
    public static readonly Tool IceShaverLid = new("ice shaver lid", Cherry,
        () => Shape.Lathe((0, 0), (5.5f, 0), (4.6f, 2.2f, 2.2f), (0, 2.4f)).Move(0, 0, 5.5f),
        () => Shape.Torus(5.4f, 0.65f).Add(Shape.Ball(1.15f).Move(0, 2.9f, 0)).Paint(Enamel).Move(0, 0.2f, 5.5f));

    public static Vector3 MincerHub => new(0, MincerAxis, 5.6f);

    /// <summary>The middle of the plate with the holes.</summary>
    public static Vector3 MincerOutlet => new(10, MincerAxis, 0);

    public static Vector3 IceShaverHub => new(-9, 13.6f, -1.3f);

    public static Vector3 CrankKnob => new(-4, -7, 0);

    static Shape MincerPlate() => Shape.Cylinder(4.3f, 2.4f, 0.6f).Paint(Steel)
        .Add(Shape.Capsule(new(4.2f, 0.7f, 0), new(4.2f, 1.7f, 0), 0.6f).Paint(SteelShade).Around(10))
        .Add(Shape.Many(12, i => Shape.Cylinder(0.45f, 2.46f, 0, 6).Move(Shape.Spread(i, 12, 3.1f))).Paint(Iron));
}
