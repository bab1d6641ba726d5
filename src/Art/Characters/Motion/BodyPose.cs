namespace Kelu.Art;

/// <summary>
/// An arm in degrees, the same numbers for either side. From hanging down it is rolled about itself, raised sideways and swung
/// forwards; then the elbow bends and the hand turns.
/// </summary>
/// <param name="Stretch">The arms are too short to reach past the head, so they grow like rubber.</param>
public readonly record struct ArmPose(float Raise, float Swing, float Roll, float Elbow, float Stretch, Vector3 Hand,
    Fingers Fingers)
{
    /// <summary>So far towards another pose. Only for poses that lie close together.</summary>
    public ArmPose Towards(in ArmPose other, float share) => new(
        float.Lerp(Raise, other.Raise, share), float.Lerp(Swing, other.Swing, share), float.Lerp(Roll, other.Roll, share),
        float.Lerp(Elbow, other.Elbow, share), float.Lerp(Stretch, other.Stretch, share), Vector3.Lerp(Hand, other.Hand, share),
        Fingers);

    public ArmPose Raised(float degrees) => this with { Raise = Raise + degrees };
}

/// <summary>
/// A whole body at one moment. For spine and neck, +x nods, +y turns to the character's left and +z leans to its right.
/// </summary>
public readonly record struct BodyPose(Vector3 Spine, Vector3 Neck, ArmPose Right, ArmPose Left)
{
    /// <summary>Moves the whole body: up for a jump, sideways for a shiver.</summary>
    public Vector3 Shift { get; init; }

    /// <summary>A factor of the height; the width makes up for it.</summary>
    public float Height { get; init; } = 1;

    public float LegSpread { get; init; }

    /// <summary>The left leg forwards and the right one back.</summary>
    public float Stride { get; init; }

    /// <summary>How far the hat's tip hangs over.</summary>
    public float Droop { get; init; }
}

/// <summary>Something that a body does: its pose for every second since the start, also after its nominal end.</summary>
public sealed record Act(float Seconds, Func<float, BodyPose> PoseAt) : IShared
{
    public bool Loops { get; init; }

    /// <summary>How long the way from the pose before takes.</summary>
    public float ChangeSeconds { get; init; } = 0.5f;

    /// <summary>How much the body gathers itself and bounces on that way.</summary>
    public float Verve { get; init; } = 1;

    public bool Breathes { get; init; } = true;

    /// <summary>A clip for the animator that sits beside a <see cref="Puppet"/>.</summary>
    public Clip ToClip(string name) =>
        (Loops ? Clip.Loop(name, Seconds) : Clip.Once(name, Seconds)).Set("", Puppet.Playing, this);
}
