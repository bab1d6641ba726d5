namespace Kelu.Engine;

/// <summary>How letters are painted. Vary one with <c>with</c>; edges and shadow grow with the size.</summary>
/// <param name="Size">The height of an em in the object's units.</param>
public sealed record TextStyle(float Size, Color Fill) : IShared
{
    /// <summary>Where set, the fill of each line runs from <see cref="Fill"/> down to this colour.</summary>
    public Color? FillFoot { get; init; }

    public TextEdge Outline { get; init; }

    /// <summary>A second, wider outline behind the first that sits a little lower, like the lip of a slab.</summary>
    public TextEdge Rim { get; init; }

    /// <summary>The colour of a soft shadow; clear for none.</summary>
    public Color Shadow { get; init; }
}

/// <summary>An edge around letters, <paramref name="Width"/> em wide.</summary>
public readonly record struct TextEdge(Color Color, float Width);
