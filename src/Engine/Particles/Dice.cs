namespace Kelu.Engine;

/// <summary>An emitter's own random numbers, so that decoration never changes the luck of the game.</summary>
internal struct Dice(ulong seed)
{
    ulong _state = seed;

    /// <summary>From 0 up to, not including, 1.</summary>
    public float Next()
    {
        _state = _state * 6364136223846793005 + 1442695040888963407;
        return ((_state ^ _state >> 29) * 0xBF58476D1CE4E5B9 >> 40) / (float)(1 << 24);
    }
}
