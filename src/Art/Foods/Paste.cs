namespace Kelu.Art;

/// <summary>What can be spread on food.</summary>
/// <param name="Smear">Its colour where there is only a little of it.</param>
public sealed record Paste(Color Color, Color Smear) : IShared
{
    public Material Material { get; init; } = Materials.Wet;

    public float Thickness { get; init; } = 0.7f;

    /// <summary>
    /// Where there is none, its surface lies so deep in the food. On another paste its bits need more to be hidden.
    /// </summary>
    public float Depth { get; init; } = 0.3f;

    /// <summary>The ridges that a tool leaves.</summary>
    public float Ridges { get; init; } = 0.2f;

    /// <summary>How much of its ridges the last of it takes away, from 0 to 1.</summary>
    public float Smoothness { get; init; }

    /// <summary>What the furrows between the ridges are tinted with.</summary>
    public Color Furrow { get; init; } = Color.White;

    /// <summary>How many bits, such as grains of rice, it is full of.</summary>
    public int Bits { get; init; }

    public Color BitColor { get; init; }

    public Vector3 BitSize { get; init; } = new(0.5f, 0.28f, 0.28f);
}

/// <summary>Where paste is spread: all around the origin, as far as its outline is at each angle in degrees.</summary>
public sealed record PasteGround(Func<float, float> ReachAt) : IShared
{
    float Hole { get; init; }

    /// <summary>Above 0 for a wall, which begins at y = 0.</summary>
    float Height { get; init; }

    /// <summary>Whether its inner end is an edge too.</summary>
    public bool HasTwoEdges => Hole > 0 || Height > 0;

    public static PasteGround Round(float radius, float hole = 0) => new(_ => radius) { Hole = hole };

    public static PasteGround Rectangle(float width, float depth) => new(angle =>
        MathF.Min(Reach(width, Maths.Cos(angle)), Reach(depth, Maths.Sin(angle))));

    /// <summary>The side of something round.</summary>
    public static PasteGround Side(float radius, float height) => new(_ => radius) { Height = height };

    /// <param name="along">From 0 in the middle to 1 at the outline, or down a wall.</param>
    public Vector3 PlaceAt(float along, float angle) => Height > 0
        ? (Way(angle) * ReachAt(angle)).WithY(Height * (1 - along))
        : Way(angle) * float.Lerp(Hole, ReachAt(angle) * (1 - Ragged(angle)), along);

    /// <summary>The way in which paste gets thicker.</summary>
    public Vector3 OutwardAt(float angle) => Height > 0 ? Way(angle) : Vector3.UnitY;

    /// <summary>The ridges that a tool leaves, from −1 to 1: a whirl, or bands around a wall.</summary>
    public float RidgeAt(float along, float angle)
    {
        if (Height > 0) return MathF.Sin(2.1f * Height * along + 0.7f * Maths.Sin(2 * angle));
        float reach = PlaceAt(along, angle).Length();
        return MathF.Min(reach / 2, 1) * MathF.Sin(2.1f * reach + float.DegreesToRadians(3 * angle));
    }

    static Vector3 Way(float angle) => new(Maths.Cos(angle), 0, Maths.Sin(angle));

    static float Reach(float length, float share) => length / 2 / MathF.Max(MathF.Abs(share), 0.001f);

    static float Ragged(float angle) => 0.025f + 0.015f * Maths.Sin(5 * angle) + 0.01f * Maths.Sin(9 * angle + 40);
}
