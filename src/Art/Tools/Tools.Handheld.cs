using static Kelu.Art.Palette;

namespace Kelu.Art;

public static partial class Tools
{
    /// <summary>One half of a pair of scissors, which turns about its origin: the blade to −z, the ring to +z and −x.</summary>
    public static readonly Tool ScissorHalf = new("scissor half", Coral,
        () => Shape.Torus(2.5f, 0.85f).Scale(1, 1, 1.2f).Move(-3, 0, 9.6f)
            .Add(Shape.Sweep([new(-0.2f, 0, 1.6f), new(-0.7f, 0, 4), new(-1.6f, 0, 6.6f)], _ => 1.05f, flatness: 0.8f)),
        () => Shape.Extrude([(-0.35f, -12.4f, 0.3f), (1.5f, -7, 5), (1.7f, 2.6f, 0.8f), (-0.9f, 2.6f, 0.8f), (-0.5f, -1, 1)],
            0.6f, 0.2f)
            .Paint(point => point.X < -0.1f ? Steel : SteelShade.Lighter(0.25f)));

    /// <summary>Long, thin and blunt, for spreading cream.</summary>
    public static readonly Tool PaletteKnife = new("palette knife", Lilac,
        () => Shape.Capsule(new(0, 1.3f, 8), new(0, 1.5f, 15), 0.85f, 1.1f),
        () => Shape.Extrude([(-1.7f, -8.5f, 1.7f), (1.7f, -8.5f, 1.7f), (1.5f, 4.6f, 1), (-1.5f, 4.6f, 1)], 0.34f, 0.14f)
            .Paint(Steel)
            .Add(Shape.Sweep([new(0, 0.1f, 3.6f), new(0, 0.5f, 5.4f), new(0, 1.3f, 8)], 0.5f).Paint(SteelShade)))
    { Grip = new(0, 1.4f, 11.6f) };

    /// <summary>For stirring in a pot. Its neck is slim and its grip blue, because the liquid hides the blade.</summary>
    public static readonly Tool WoodenSpatula = new("wooden spatula", KnifeGrip,
        () => Shape.Capsule(new(0, 2.9f, 8.4f), new(0, 3.9f, 14.6f), 0.85f, 1.05f),
        () => Shape.Extrude([(-2.4f, -3.8f, 1.9f), (2.4f, -3.8f, 0.8f), (1.5f, 3.6f, 1.5f), (-1.5f, 3.6f, 1.5f)], 0.9f, 0.4f)
            .Add(Shape.Sweep([new(0, 0, 2), new(0, 0.9f, 4.4f), new(0, 2.9f, 8.4f)], 0.5f)).Paint(Wood))
    { Grip = new(0, 4.4f, 12.5f) };

    /// <summary>Its mouth, at y = 17, is open; a collar of foil is left below it.</summary>
    public static readonly Tool WineBottle = new("wine bottle", DarkLeaf,
        () => Shape.Lathe(28, (0, 0.3f), (2.7f, 0, 0.6f), (2.8f, 9.6f, 2), (1, 12.4f, 1), (0.95f, 16), (1.22f, 16.1f, 0.15f),
            (1.22f, 17, 0.25f), (0.75f, 17, 0.12f), (0.75f, 14.5f), (0, 14.5f)),
        () => Shape.Lathe(18, (2.7f, 2.4f, 0, EggCream), (2.86f, 2.5f), (2.86f, 7.4f), (2.7f, 7.5f))
            .Add(Shape.Lathe(28, (0.95f, 13, 0, KnifeGrip), (1.1f, 13, 0.1f), (1.1f, 15.1f, 0.05f), (0.95f, 15.1f)))
            .Add(Shape.Ball(0.55f).Paint(Aubergine).Heap(5, 0.9f, 1.4f).Scale(1, 1, 0.35f).Move(0, 4.4f, 2.9f)));

    /// <summary>
    /// The frame and the knob of a glass lid for the <see cref="Pan"/>, as high above the pan's floor as its rim.
    /// </summary>
    public static readonly Tool PanLid = new("pan lid", Palette.Pan,
        () => Shape.Lathe((0.8f, 6.4f), (1.7f, 6.5f, 0.2f), (1.6f, 7, 0.3f), (1, 7.4f, 0.4f), (2.1f, 8.3f, 0.7f),
            (1.6f, 9.3f, 0.7f), (0, 9.4f)),
        () => Shape.Torus(10.3f, 0.5f).Scale(1, 0.9f, 1).Move(0, 2.7f, 0).Paint(Steel)
            .Add(Shape.Sweep([new(9.1f, 4.5f, 0), new(8.6f, 4.5f, 3.1f), new(7, 4.5f, 5.8f), new(5.2f, 4.5f, 7.5f)],
                along => 0.16f * MathF.Sin(MathF.PI * along) + 0.03f).Paint(Enamel))
            .Add(Shape.Cylinder(2.5f, 0.5f, 0.2f).Move(0, 6.25f, 0).Paint(Steel)));

    /// <summary>What is of glass in the <see cref="PanLid"/>.</summary>
    public static Shape PanLidGlass() => Shape.Lathe((10.2f, 2.8f), (8.8f, 5, 3), (4, 6.4f, 4), (0, 6.6f));

    /// <summary>The bed of a slicer that cuts food lying along x into rings; the food lies at y = 3.4.</summary>
    public static readonly Tool RingSlicer = new("ring slicer", Sky,
        () => Shape.Box(22, 4.4f, 17, 1.8f).Move(0, 2.2f, 0)
            .Add(Shape.Capsule(new(-8, 5, -8), new(8, 5, -8), 1.3f)),
        () => Shape.Many(8, i => Shape.Box(1.5f, 1.6f, 13, 0.5f).Move(2.4f * i - 8.4f, 3.9f, 0.6f)).Paint(Enamel));

    /// <summary>Its frame, with the hinge at the origin; it lies flat towards +z.</summary>
    public static readonly Tool RingSlicerLid = new("ring slicer lid", Coral,
        () => Shape.Box(2.2f, 2, 16, 0.9f).Move(9.9f, 0.8f, 8).AndMirrored()
            .Add(Shape.Box(22, 2, 2.4f, 0.9f).Move(0, 0.8f, 15.2f))
            .Add(Shape.Box(7, 1.8f, 4.4f, 0.8f).Move(0, 0.9f, 18)),
        () => Detail.Coarse(() =>
            Shape.Many(7, i => Shape.Capsule(new(2.4f * i - 7.2f, 0.5f, 1), new(2.4f * i - 7.2f, 0.5f, 15), 0.2f)))
            .Paint(Steel));
}
