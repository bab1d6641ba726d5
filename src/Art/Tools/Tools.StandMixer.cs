using static Kelu.Art.Palette;

namespace Kelu.Art;

// A mixer that stands over a bowl, which has its place at the origin; the foot is 3 high, below it.
public static partial class Tools
{
    public static readonly Tool StandMixer = new("stand mixer", Coral,
        () => Shape.Extrude(MixerFoot(12.4f, 16.2f), 3, 1.3f).Move(0, -1.5f, 1)
            .Add(Shape.Box(9, 21, 5.6f, 2.6f).Move(0, 8.5f, -13.6f)),
        () => Shape.Extrude(MixerFoot(13.2f, 17), 1, 0.4f).Move(0, -2.5f, 1).Paint(Enamel)
            .Add(Shape.Lathe(48, (7.6f, 0), (7.3f, 0.35f, 0.3f), (6, 0.35f, 0.2f), (5.8f, 0.1f)).Paint(SteelShade))
            .Add(Shape.Box(19, 3, 6, 1.5f).Turn(30, 0, 0).Move(0, -0.84f, 15.75f).Paint(Enamel))
            .Add(Shape.Ball(0.75f, 0.12f, 0.5f).Move(3.1f, 0.02f, 10.9f).AndMirrored().Paint(Rose))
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

    /// <summary>For dough, in the whisk's place.</summary>
    public static Shape MixerHook() => Shape.Capsule(new(0, 0, 0), new(0, -3, 0), 0.6f)
        .Add(Shape.Sweep([new(0, -2.4f, 0), new(1.6f, -4.4f, 0.4f), new(2.2f, -6.8f, -0.6f), new(0.6f, -9, -1.4f),
            new(-1.6f, -9.4f, -0.2f), new(-2.4f, -8, 1)], along => 0.62f - 0.2f * along, steps: 26)).Paint(Steel);

    /// <summary>For batter that becomes dough: a flat frame with bars.</summary>
    public static Shape MixerPaddle() => Shape.Capsule(new(0, 0, 0), new(0, -10.2f, 0), 0.5f)
        .Add(Shape.Sweep([new(0, -3, 0), new(3, -4, 0), new(3.7f, -6.6f, 0), new(2.6f, -9.4f, 0), new(0, -10.8f, 0)], 0.45f)
            .Add(Shape.Capsule(new(0, -7.6f, 0), new(3.4f, -5.6f, 0), 0.36f)).AndMirrored()).Paint(Steel);

    public static Vector3 MixerHinge => new(0, 18.4f, -12.6f);

    /// <summary>In front of the bowl, for the face that looks up at the player.</summary>
    public static Vector3 MixerFace => new(0, 0.75f, 10.1f);

    public static Vector3 MixerPanel => new(0, 0.5f, 16.5f);

    public static Vector3 MixerBeater => new(0, -3.4f, -12.6f);

    /// <summary>An oval that is nearly a rectangle.</summary>
    static Corner[] MixerFoot(float x, float z)
    {
        const float Squareness = 3.4f;
        return Outline.Polar(72, angle => MathF.Pow(
            MathF.Pow(MathF.Abs(MathF.Cos(angle)) / x, Squareness) + MathF.Pow(MathF.Abs(MathF.Sin(angle)) / z, Squareness),
            -1 / Squareness));
    }
}
