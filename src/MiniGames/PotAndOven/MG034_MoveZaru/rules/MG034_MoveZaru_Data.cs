namespace Kelu.MiniGames.MG034;

/// <summary>What is drained in a variant.</summary>
/// <param name="p_FallModelData">One piece, as it flies.</param>
/// <param name="Layer">By number, a fifth of the pile in the colander.</param>
/// <param name="p_SoundTypeNo">0 for what lands softly, 1 for what slaps.</param>
sealed record MG034_MoveZaru_Data(Func<int, Shape> p_FallModelData, Func<int, Shape> Layer, int p_SoundTypeNo = 1) : IShared
{
    public const int p_TimeLimit = 1260, p_MaxIngredNum = 18, p_VeryGoodNum = 14;
    public const float p_UseWaterRatio = 3, p_MaxWaterRatio = 0.7f;
}
