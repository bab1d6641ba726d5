namespace Kelu.MiniGames.MG014;

/// <summary>How a food lands on the board, and the turns that it makes between cuts, as Euler angles.</summary>
static class Posture
{
    /// <summary>What is left keeps its direction.</summary>
    public static Vector3 Stay => Vector3.Zero;

    /// <summary>The same for a food that was turned round to have its second end cut off.</summary>
    public static Vector3 StayTurned => new(0, 180, 0);

    public static Vector3 Across => new(0, 90, 0);

    /// <summary>Onto the face of the first cut.</summary>
    public static Vector3 StandUp => new(0, 180, 90);

    // For the half that stays after halving.
    public static Vector3 FaceDown => new(0, 0, 90);
    public static Vector3 FaceDownTurned => new(0, 90, 90);
    public static Vector3 FaceUp => new(0, 0, -90);
    public static Vector3 SkinUp => new(0, 0, 45);

    public static Carving Standing(Food food) => Carving.Of(food);

    /// <summary>Across the board, with the stalk on the player's right.</summary>
    public static Carving Lying(Food food) => Carving.Of(food).Turned(0, 0, 90);

    /// <summary>With the stalk away from the player.</summary>
    public static Carving Pointing(Food food) => Carving.Of(food).Turned(-90, 0, 0);

    public static Carving Slab(Food food) => Carving.Of(food, Foods.BaconSlab());
}
