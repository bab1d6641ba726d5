namespace Kelu.Engine;

/// <summary>One living particle, in its emitter's <see cref="ParticleSpace"/>.</summary>
public struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;
    public Color Color;
    public float Age;
    public float Lifetime;
    public float Size;
    public float Rotation;
    public float Spin;

    /// <summary>From 0 to 1: picks its sprite and the phase of its sway.</summary>
    public float Whim;
}

/// <summary>So many particles at once, so many seconds into each round of an emitter.</summary>
public readonly record struct Burst(int Count, float Time = 0);

/// <summary>Whether living particles go along with their emitter or stay behind in the world.</summary>
public enum ParticleSpace { Local, World }

/// <summary>How a particle's picture is held.</summary>
public enum ParticleFacing
{
    Camera,

    /// <summary>Lying level, like a ripple.</summary>
    Level,

    /// <summary>Facing the camera with its top pointing the way it flies, like a drop or a spark.</summary>
    Flight,
}
