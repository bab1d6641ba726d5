namespace Kelu.Art;

/// <summary>
/// A stretch of a gauge, from a share of its width to the next zone. A <see cref="Slabs.Good"/> one carries a star.
/// </summary>
public readonly record struct GaugeZone(float From, SlabColors Colors);
