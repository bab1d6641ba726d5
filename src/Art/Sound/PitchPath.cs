namespace Kelu.Art;

/// <summary>A pitch in hertz over the length of a sound: steady (440), gliding ((300, 900)) or bent ((300, 900, 500)).</summary>
public readonly record struct PitchPath(double From, double Middle, double To, double WobbleRate = 0, double WobbleDepth = 0)
{
    public static implicit operator PitchPath(double hz) => new(hz, hz, hz);

    public static implicit operator PitchPath((double From, double To) hz) => new(hz.From, Math.Sqrt(hz.From * hz.To), hz.To);

    public static implicit operator PitchPath((double From, double Middle, double To) hz) => new(hz.From, hz.Middle, hz.To);

    /// <summary>The path with a vibrato: <paramref name="rate"/> swings a second, each by that share of the pitch.</summary>
    public static PitchPath Wobble(PitchPath path, double rate, double depth) =>
        path with { WobbleRate = rate, WobbleDepth = depth };

    internal double At(double time, double seconds)
    {
        // The parabola through the three points.
        double u = time / seconds;
        double hz = From * (1 - u) * (1 - 2 * u) + Middle * 4 * u * (1 - u) + To * u * (2 * u - 1);
        return WobbleDepth == 0 ? hz : hz * (1 + WobbleDepth * Math.Sin(Math.Tau * WobbleRate * time));
    }
}
