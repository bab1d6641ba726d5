namespace Kelu.Art;

/// <summary>
/// A stretch of a gauge, from a share of its width to the next zone. A <see cref="Slabs.Good"/> one carries a star.
/// </summary>
public readonly record struct GaugeZone(float From, SlabColors Colors)
{
    /// <summary>Low, fair, good, fair and over, by where each of the last four begins.</summary>
    public static GaugeZone[] Verdicts(float fair = 0.34f, float good = 0.56f, float fairAgain = 0.74f, float over = 0.86f) =>
        [new(0, Slabs.Low), new(fair, Slabs.Fair), new(good, Slabs.Good), new(fairAgain, Slabs.Fair), new(over, Slabs.Over)];
}
