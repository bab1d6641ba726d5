namespace Kelu.Art;

/// <summary>How loud a finished sound is: the level of its loudest twentieth of a second, in decibels below full scale.</summary>
public enum Loudness
{
    /// <summary>The clock, which ticks through every game.</summary>
    Hushed = -34,

    /// <summary>What runs all the time without being the point, such as a low flame.</summary>
    Faint = -29,

    /// <summary>Loops that lie under the action.</summary>
    Quiet = -25,

    /// <summary>What is heard many times a minute: touches, swishes, rubbing.</summary>
    Soft = -21,

    Normal = -18,

    /// <summary>Voices, fanfares and crashes.</summary>
    Loud = -16,
}

/// <summary>Brings every sound to its loudness, so that recipes only need to balance their own layers.</summary>
internal static class Mastering
{
    const int Window = SoundRecipe.Rate / 20;

    /// <summary>Rumble below this is heard by nobody and only takes headroom.</summary>
    const double RumbleHz = 40;

    /// <summary>Small loudspeakers drop what lies below this, so it counts less towards the level.</summary>
    const double SpeakerHz = 200;

    /// <summary>
    /// The ear is keener on what lies above this, so that a hiss at the same level would be louder than a thud.
    /// </summary>
    const double BrightHz = 1500;
    const float DullShare = 0.8f, BrightShare = 0.5f;

    /// <summary>A short click would need more gain than this to reach its level, and would distort.</summary>
    const float HighestPeak = 0.9f;

    public static SoundSamples Finish(float[] samples, Loudness loudness, bool loop)
    {
        float[] clean = HighPass(samples, RumbleHz, loop);
        double wanted = Math.Pow(10, (int)loudness / 20.0);
        double gain = Math.Min(wanted / LoudestLevel(AsHeard(clean, loop)), HighestPeak / clean.Max(MathF.Abs));
        return new SoundSamples(Array.ConvertAll(clean, sample => (short)(sample * gain * short.MaxValue)));
    }

    static float[] AsHeard(float[] samples, bool loop) => [.. HighPass(samples, SpeakerHz, loop)
        .Zip(HighPass(samples, BrightHz, loop), static (all, bright) => DullShare * all + BrightShare * bright)];

    static float[] HighPass(float[] samples, double hz, bool loop)
    {
        var passed = new float[samples.Length];
        double share = 1 - Math.Exp(-Math.Tau * hz / SoundRecipe.Rate);
        double low = 0;

        // A loop goes round twice, so that the filter enters it in the state in which it leaves it.
        for (int round = loop ? 2 : 1; round > 0; round--)
        {
            for (int i = 0; i < samples.Length; i++)
            {
                low += (samples[i] - low) * share;
                passed[i] = (float)(samples[i] - low);
            }
        }

        return passed;
    }

    static double LoudestLevel(float[] samples)
    {
        double sum = 0;
        double loudest = double.Epsilon;
        for (int i = 0; i < samples.Length; i++)
        {
            sum += samples[i] * samples[i];
            if (i >= Window)
                sum -= samples[i - Window] * samples[i - Window];

            loudest = Math.Max(loudest, sum);
        }

        return Math.Sqrt(loudest / Window);
    }
}
