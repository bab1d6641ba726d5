namespace Kelu.Art;

/// <summary>What can be spread on food.</summary>
/// <param name="Smear">Its colour where there is only a little of it.</param>
public sealed record Paste(Color Color, Color Smear) : IShared
{
    public Material Material { get; init; } = Materials.Wet;

    public float Thickness { get; init; } = 0.7f;

    /// <summary>The ridges that a tool leaves.</summary>
    public float Ridges { get; init; } = 0.2f;

    /// <summary>How many bits, such as grains of rice, it is full of.</summary>
    public int Bits { get; init; }

    public Color BitColor { get; init; }

    public Vector3 BitSize { get; init; } = new(0.5f, 0.28f, 0.28f);
}

/// <summary>Where paste is spread: all around the origin, as far as its outline is at each angle in degrees.</summary>
public sealed record PasteGround(Func<float, float> ReachAt) : IShared
{
    public float Hole { get; init; }

    public static PasteGround Round(float radius, float hole = 0) => new(_ => radius) { Hole = hole };

    public static PasteGround Rectangle(float width, float depth) => new(angle =>
        MathF.Min(Reach(width, Maths.Cos(angle)), Reach(depth, Maths.Sin(angle))));

    static float Reach(float length, float share) => length / 2 / MathF.Max(MathF.Abs(share), 0.001f);
}
