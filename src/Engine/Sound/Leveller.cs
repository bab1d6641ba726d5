namespace Kelu.Engine;

/// <summary>
/// The last stage of a mix. While much plays at once it turns the whole down, smoothly, so that a crowd is fuller but hardly
/// louder than a few; a peak that still sticks out is bent softly instead of clipping.
/// </summary>
public sealed class Leveller
{
    /// <summary>Up to this level, as a root mean square, nothing is changed.</summary>
    const float Free = 0.125f;

    /// <summary>Of the decibels above it this share is left.</summary>
    const float Share = 0.4f;

    /// <summary>How fast the measured level follows the sound.</summary>
    const float RiseSeconds = 0.01f, FallSeconds = 0.4f;

    /// <summary>Samples above this are bent.</summary>
    const float Knee = 0.8f;

    float _power;

    public void Apply(Span<float> stereo)
    {
        for (int i = 0; i < stereo.Length; i += 2)
        {
            float power = MathF.Min((stereo[i] * stereo[i] + stereo[i + 1] * stereo[i + 1]) / 2, 1);
            float seconds = power > _power ? RiseSeconds : FallSeconds;
            _power += (power - _power) / (seconds * Mixer.Rate);
            float excess = _power / (Free * Free);
            float gain = excess <= 1 ? 1 : MathF.Pow(excess, (Share - 1) / 2);
            stereo[i] = Bend(stereo[i] * gain);
            stereo[i + 1] = Bend(stereo[i + 1] * gain);
        }
    }

    /// <summary>Leaves a quiet sample as it is and bends a loud one so that it stays within -1 and 1.</summary>
    public static float Bend(float sample)
    {
        const float headroom = 1 - Knee;
        float excess = MathF.Abs(sample) - Knee;
        return excess <= 0 ? sample : MathF.CopySign(Knee + headroom * MathF.Tanh(excess / headroom), sample);
    }
}
