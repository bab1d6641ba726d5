namespace Kelu.MiniGames.MG659;

/// <summary>How tables of a level come along.</summary>
/// <param name="Speed">In units a frame.</param>
/// <param name="Turn">In degrees a frame.</param>
/// <param name="ExcellentFrames">So long may cleaning take at least.</param>
sealed record CleaningLevel(
    float Speed, int Spots, int FewestObstacles, int MostObstacles, float Turn, float ExcellentFrames)
{
    public static readonly CleaningLevel[] All =
    [
        new(2, 1, 0, 0, 0, 180),
        new(2.5f, 1, 1, 1, 0, 170),
        new(2.75f, 2, 1, 1, 0.25f, 170),
        new(3, 2, 1, 2, 0.5f, 190),
        new(3.25f, 3, 1, 2, 0.375f, 200),
    ];
}
