namespace Kelu.Art;

/// <summary>What a <see cref="Rope"/> looks like when cut across.</summary>
public sealed record RopeLook(float Radius, Color Color) : IShared
{
    /// <summary>The height as a share of the width: 1 is a rope, 0.1 a strip of peel.</summary>
    public float Flatness { get; init; } = 1;

    /// <summary>How many ridges a star nozzle leaves; 0 for a plain one.</summary>
    public int Ridges { get; init; }

    /// <summary>Degrees by which the ridges turn in one unit of length.</summary>
    public float Twist { get; init; }

    /// <summary>The colour of the lower side, such as the flesh on a peel, if it is another.</summary>
    public Color? Under { get; init; }

    /// <summary>The width along the path, as a share of the radius.</summary>
    public Func<float, float>? Taper { get; init; }

    /// <summary>Over such a length it swells behind the nozzle, until its end is reached.</summary>
    public float Swelling { get; init; }

    internal float RadiusAt(float along) => Radius * (Taper?.Invoke(along) ?? 1);
}
