namespace Kelu.Art;

/// <summary>How the volume of a layer runs over its length.</summary>
public enum Swell
{
    /// <summary>There at once, dying away: knocks, bells.</summary>
    Struck,

    /// <summary>Comes in softly, dying away: puffs, splashes.</summary>
    Puffed,

    /// <summary>Rises and falls evenly: swishes.</summary>
    Arched,

    /// <summary>Grows until it breaks off: tearing, winding up.</summary>
    Rising,

    /// <summary>Keeps its level between a soft start and a soft end.</summary>
    Held,

    /// <summary>No start and no end, for a tone that fills a loop with a whole number of waves.</summary>
    Endless,

    /// <summary>Ends that add up to a steady level where they overlap in a loop.</summary>
    Overlapped,
}

internal static class SwellCurves
{
    public const double OverlapSeconds = 0.2;

    public static void Apply(this Swell swell, Span<float> samples)
    {
        double seconds = (double)samples.Length / SoundRecipe.Rate;
        for (int i = 0; i < samples.Length; i++)
            samples[i] *= (float)swell.At((double)i / SoundRecipe.Rate, seconds);
    }

    static double At(this Swell swell, double time, double seconds)
    {
        double u = time / seconds;
        double left = seconds - time;
        return swell switch
        {
            Swell.Struck => Ramp(time, 0.0006) * Math.Exp(-5 * u) * (1 - u * u),
            Swell.Puffed => Ramp(time, Math.Min(0.02, seconds / 5)) * Math.Exp(-3 * u) * (1 - u * u),
            Swell.Arched => Math.Pow(Math.Sin(Math.PI * u), 1.5),
            Swell.Rising => Ramp(time, 0.005) * (0.25 + 0.75 * u) * Ramp(left, 0.015),
            Swell.Held => Ramp(time, Math.Min(0.018, seconds / 5)) * Ramp(left, Math.Min(0.12, seconds / 3)),
            Swell.Overlapped => Math.Sqrt(Ramp(time, OverlapSeconds) * Ramp(left, OverlapSeconds)),
            _ => 1,
        };
    }

    static double Ramp(double time, double seconds) => Math.Min(1, time / seconds);
}
