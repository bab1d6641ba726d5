namespace Kelu.MiniGames.MG653;

/// <summary>How hard the flower beds of a level are.</summary>
/// <param name="FirstAngle">How far the least crooked flower leans at first; each further one leans 30 degrees more.</param>
/// <param name="Reversed">So many flowers lean to the other side, and turn the other way.</param>
/// <param name="StepFrames">Between two steps of 15 degrees.</param>
/// <param name="GapFrames">From the appearance of one flower to that of the next.</param>
/// <param name="FallFrames">How long a flower takes to sink to the ground by itself.</param>
/// <param name="SwingLimit">Once it has been upright it swings this far to both sides.</param>
sealed record BedLevel(
    int Flowers, int FirstAngle, int Reversed, float StepFrames, float GapFrames, float FallFrames, int SwingLimit)
{
    public static readonly BedLevel[] All =
    [
        new(1, 30, 0, 45, 75, 780, 45),
        new(3, 45, 0, 30, 60, 660, 60),
        new(3, 45, 1, 15, 45, 600, 60),
        new(5, 60, 0, 15, 45, 540, 90),
        new(5, 60, 2, 10, 30, 480, 90),
    ];
}
