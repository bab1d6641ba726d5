namespace Kelu.Art;

/// <summary>How much of an arm is covered.</summary>
public enum Sleeves { Short, Long, Wide }

/// <summary>
/// The form of one of Kelu's bodies; all have the same joints. Its colours are those of an <see cref="Outfit"/>.
/// </summary>
/// <param name="Hem">The height of the dress's lower edge; the waist is at 9, the floor at −17.</param>
/// <param name="Flare">The radius at the hem.</param>
public sealed record Cut(float Hem = -7, float Flare = 15.6f, Sleeves Sleeves = Sleeves.Short) : IShared
{
    public static Cut Apron { get; } = new() { HasApron = true, HasPocket = true, Belt = 1.3f, HasBow = true };

    public bool HasApron { get; init; }

    public bool HasPocket { get; init; }

    /// <summary>Half the belt's height; 0 for none.</summary>
    public float Belt { get; init; }

    /// <summary>A bow at the back.</summary>
    public bool HasBow { get; init; }

    /// <summary>The number of folds around the skirt.</summary>
    public int Pleats { get; init; }

    /// <summary>Whether the legs are in trousers.</summary>
    public bool HasTrousers { get; init; }
}
