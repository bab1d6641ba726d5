namespace Kelu.Engine;

/// <summary>
/// Emits, moves and shows particles. This file holds the settings; those of a particle's start only reach the ones born
/// later. Sizes and speeds are in units of the world: the object's scale stretches the shape alone, unless
/// <see cref="ScalesWithObject"/>.
/// </summary>
public sealed partial class ParticleEmitter : QuadRenderer
{
    /// <summary>Whether it plays by itself each time that it begins to run.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>The seconds of one round of emitting.</summary>
    public float Duration { get; set => field = Math.Max(value, 0.01f); } = 1;

    public bool Loops { get; set; } = true;

    public float Delay { get; set; }

    /// <summary>Whether a loop starts as if it had been running for a while.</summary>
    public bool Prewarmed { get; set; }

    /// <summary>Whether it runs in real time, also while the game is paused.</summary>
    public bool Unscaled { get; set; }

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; }

    public Burst[] Bursts { get; set; } = [];

    /// <summary>No more are born while so many live.</summary>
    public int MaxParticles { get; set; } = 200;

    public EmitterShape Shape { get; set; } = EmitterShape.Cone(25);

    /// <summary>Where the shape points, in the object's own space.</summary>
    public Vector3 Direction { get; set; } = Vector3.UnitY;

    public ParticleSpace Space { get; set; }

    public bool ScalesWithObject { get; set; }

    public Varied Lifetime { get; set; } = 1;

    public Varied Speed { get; set; } = 5;

    /// <summary>The width of a particle; its height follows the sprite.</summary>
    public Varied Size { get; set; } = 1;

    /// <summary>In degrees, clockwise.</summary>
    public Varied Rotation { get; set; }

    /// <summary>Degrees a second.</summary>
    public Varied Spin { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>If there are any, each particle takes one of these, times <see cref="Color"/>.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>In multiples of <see cref="Physics.DefaultGravity"/>; below 0 they rise.</summary>
    public float Gravity { get; set; }

    /// <summary>How quickly they slow down: with 1, to about a third in a second.</summary>
    public float Drag { get; set; }

    /// <summary>How far they drift from side to side, like steam or falling leaves.</summary>
    public float Sway { get; set; }

    /// <summary>A factor from birth (0) to death (1), such as <c>[0, (0.2f, 1), 0]</c>.</summary>
    public Curve<float>? SizeOverLife { get; set; }

    public Curve<float>? AlphaOverLife { get; set; }

    public Curve<Color>? ColorOverLife { get; set; }

    /// <summary>Each particle shows one of these. Without any, it shows the material's texture.</summary>
    public Sprite[] Sprites { get; set; } = [];

    /// <summary>Whether each particle goes through all <see cref="Sprites"/> in its life instead.</summary>
    public bool FlipsThroughSprites { get; set; }

    public ParticleFacing Facing { get; set; }

    /// <summary>
    /// For <see cref="ParticleFacing.Flight"/>: a particle is longer by the way that it flies in so many seconds.
    /// </summary>
    public float Streak { get; set; }
}
