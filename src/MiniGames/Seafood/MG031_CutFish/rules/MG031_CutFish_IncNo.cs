namespace Kelu.MiniGames.MG031;

/// <summary>What a variant cuts.</summary>
/// <param name="p_oIngred">Has the slices as children, named by <see cref="PieceName"/>.</param>
/// <param name="p_nPieceNum">How many there are.</param>
sealed record MG031_CutFish_IncNo(SceneObject p_oIngred, int p_nPieceNum, string p_strIngredName) : IShared
{
    /// <param name="number">In the order of cutting, from 0.</param>
    public static string PieceName(string ingredient, int number) => $"{ingredient}_{number:00}";
}
