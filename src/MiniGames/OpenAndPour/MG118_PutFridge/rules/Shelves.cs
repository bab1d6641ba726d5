namespace Kelu.MiniGames.MG118;

/// <summary>The two shelves of the compartment in use, seen from the fridge. The greater x is on the player's left.</summary>
/// <param name="Offset">How much higher than in the fridge all happens in the freezer.</param>
sealed record Shelves(float Left, float Right, float Up, float Down, float Offset) : IShared
{
    /// <summary>Things may stand so far past the ends.</summary>
    public const float Overhang = 3;

    public float HeightOf(bool up) => up ? Up : Down;

    /// <summary>Whether a height is nearer to the upper shelf.</summary>
    public bool IsNearerToUpper(float y) => MathF.Abs(y - Up) < MathF.Abs(y - Down);

    /// <summary>Where in front of the shelves something of this half width can be carried.</summary>
    public Vector3 InFront(Vector3 place, float halfWidth, float lowering, float lowest, float highest) => new(
        Maths.Clamp(place.X, Right - Overhang + halfWidth, Left + Overhang - halfWidth),
        Math.Clamp(place.Y, lowest + Offset, highest + Offset) - lowering, place.Z);
}
