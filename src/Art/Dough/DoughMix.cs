namespace Kelu.Art;

/// <summary>What a dough is kneaded from. Places are given on the unit disc that <see cref="DoughBody"/> describes.</summary>
/// <param name="Raw">The main ingredient's colour.</param>
/// <param name="Done">The colour of everything kneaded together.</param>
public sealed record DoughMix(Color Raw, Color Done, DoughPatch[] Patches, DoughPieces[] Pieces) : IShared
{
    /// <summary>Smooth wheat dough, for games that go on with it.</summary>
    public static readonly DoughMix Wheat =
        new(Palette.Flour, Color.Lerp(Palette.Dough, Palette.Butter, 0.3f), [], []) { Surface = DoughSurfaces.Silky };

    /// <summary>The colour between all patches, by how far it is mixed.</summary>
    public Color ColorAt(float mixed, Color? patch = null) =>
        Color.Lerp(patch ?? Raw, Done, Maths.SmoothStep(0.2f, 1, mixed));

    /// <summary>A <see cref="Shade"/> for what isn't golden, such as rice.</summary>
    public static Color Plum => Color.Hex(0x9E6680);

    public bool IsMeat { get; init; }

    /// <summary>What its hollows, folds and foot are tinted with: pale dough would have no form without that.</summary>
    public Color Shade { get; init; } = Color.Hex(0xC8703C);

    /// <summary>Kneading makes it shine so much.</summary>
    public float Gloss { get; init; } = 0.32f;

    /// <summary>The grain at first, unless it is the usual one.</summary>
    public Texture? Surface { get; init; }
}

/// <summary>An ingredient that lies on the dough as a spot of colour, until it is drawn out into streaks.</summary>
public readonly record struct DoughPatch(Vector2 Place, float Radius, Color Color, bool IsPoured = false);

/// <summary>Pieces that begin as a heap and end up all over the dough.</summary>
/// <param name="SizeWhenDone">As a share of their first size; below 0 they are gone early.</param>
public sealed record DoughPieces(
    Shape Shape, int Count, Vector2 Place, float Radius, float SizeWhenDone = 0.62f, bool IsPoured = false) : IShared;
