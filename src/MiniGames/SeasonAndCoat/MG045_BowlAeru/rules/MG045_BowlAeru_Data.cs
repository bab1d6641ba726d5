namespace Kelu.MiniGames.MG045;

/// <summary>What a variant mixes, and for how long.</summary>
/// <param name="CLEAR_MAX">How many bowls.</param>
/// <param name="ONE_AERU_NUM">How many tosses each of them takes.</param>
sealed record MG045_BowlAeru_Data(int p_TimeLimit, int CLEAR_MAX, int ONE_AERU_NUM, Mixture Bowls) : IShared
{
    public Tip Opening { get; init; }
}
