namespace Kelu.Art;

/// <summary>What a figure is filled with: one colour, or a pair that runs from its top to its bottom.</summary>
public readonly record struct Ink(Color Top, Color Bottom)
{
    public static implicit operator Ink(Color color) => new(color, color);

    public static implicit operator Ink((Color Top, Color Bottom) pair) => new(pair.Top, pair.Bottom);
}
