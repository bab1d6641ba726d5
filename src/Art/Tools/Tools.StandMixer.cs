using static Kelu.Art.Palette;

namespace Kelu.Art;

// A mixer that stands over a bowl, which has its place at the origin; the foot is 3 high, below it.
public static partial class Tools
{
    public static readonly Tool StandMixer = new("stand mixer", Coral,
        () => Shape.Box(25, 3, 30, 1.4f).Move(0, -1.5f, 0.5f)
            .Add(Shape.Box(9, 21, 6.5f, 2.8f).Move(0, 8.5f, -13))
            .Add(Shape.Box(25, 3.6f, 6, 1.5f).Turn(30, 0, 0).Move(0, -1.1f, 14.4f)),
        () => Shape.Torus(5.8f, 0.35f).Scale(1, 0.5f, 1).Paint(Enamel)
            .Add(Shape.Cylinder(3.1f, 10, 0.8f).Turn(0, 0, 90).Move(5, 18.4f, -12.6f).Paint(SteelShade)));

    /// <summary>Its hinge is at the origin, and it reaches to −z; the beater hangs at <see cref="MixerBeater"/>.</summary>
    public static readonly Tool MixerHead = new("mixer head", Coral,
        () => Shape.Ball(5.1f, 4.4f, 11.5f, squareness: 2.6f, segments: 40).Move(0, 2.4f, -8.4f),
        () => Shape.Torus(4.95f, 0.4f).Scale(1.03f, 0.88f, 1).Turn(90, 0, 0).Move(0, 2.4f, -13).Paint(Enamel)
            .Add(Shape.Cylinder(2.7f, 1.8f, 0.5f).Move(0, -3.2f, -12.6f).Paint(Steel))
            .Add(Shape.Ball(1.6f, 1.6f, 0.6f).Move(0, 2.6f, -19.8f).Paint(Sunshine)));

    /// <summary>Hangs from the origin and turns about y.</summary>
    public static Shape MixerWhisk() => Detail.Coarse(() => Shape.Capsule(new(0, 0, 0), new(0, -3.4f, 0), 0.6f).Paint(SteelShade)
        .Add(Shape.Sweep([new(0.4f, -2.6f, 0), new(3.2f, -6.5f, 0), new(2.3f, -10, 0), new(0, -11.2f, 0), new(-2.3f, -10, 0),
            new(-3.2f, -6.5f, 0), new(-0.4f, -2.6f, 0)], 0.26f).Around(3).Paint(Steel)));

    public static Vector3 MixerHinge => new(0, 18.4f, -12.6f);

    public static Vector3 MixerBeater => new(0, -3.4f, -12.6f);
}
