namespace Kelu.Art;

/// <summary>The sources from which all sounds are layered. At a gain of 1 they are about equally strong.</summary>
public static partial class Synth
{
    const double Rate = SoundRecipe.Rate;
    const int Overtones = 12;
    const double HighestOvertoneHz = 9000;

    /// <summary>Filters are tuned anew after this many samples.</summary>
    const int TuningInterval = 16;

    /// <summary>A tone. <paramref name="buzz"/> adds overtones: 0 is a pure whistle, 0.5 a horn, 0.8 a buzzer.</summary>
    public static SoundRecipe Tone(double seconds, PitchPath pitch, Swell swell = Swell.Struck, double buzz = 0) =>
        new(seconds, (samples, _) =>
        {
            double phase = 0;
            for (int i = 0; i < samples.Length; i++)
            {
                double hz = pitch.At(i / Rate, seconds);
                samples[i] = (float)(buzz == 0 ? Math.Sin(phase) : Buzz(phase, hz, buzz));
                phase += Math.Tau * hz / Rate;
            }

            swell.Apply(samples);
        });

    /// <summary>Noise around a pitch: a wide hiss at a sharpness of 0.5, almost a whistle at 8.</summary>
    public static SoundRecipe Noise(double seconds, PitchPath pitch, Swell swell = Swell.Struck, double sharpness = 0.8) =>
        new(seconds, (samples, random) =>
        {
            // One filter alone lets through too much hiss.
            BandFilter first = default;
            BandFilter second = default;
            for (int i = 0; i < samples.Length; i++)
            {
                if (i % TuningInterval == 0)
                {
                    double hz = pitch.At(i / Rate, seconds);
                    first.Tune(hz, sharpness);
                    second.Tune(hz, sharpness);
                }

                samples[i] = (float)second.Pass(first.Pass(random.NextDouble() * 2 - 1));
            }

            Normalise(samples);
            swell.Apply(samples);
        });

    /// <summary>Noise that fills a loop of that length without a seam.</summary>
    public static SoundRecipe Hiss(double loopSeconds, double hz, double sharpness = 0.6) =>
        Noise(loopSeconds + SwellCurves.OverlapSeconds, hz, Swell.Overlapped, sharpness);

    /// <summary>
    /// A struck body: the partials, as multiples of the pitch, are each weaker and shorter than the one before.
    /// </summary>
    public static SoundRecipe Ring(double seconds, double hz, double brightness, params double[] partials) =>
        SoundRecipe.Mix(partials
            .Where(partial => hz * partial < Rate / 3)
            .Select((partial, i) => Tone(seconds / (1 + 0.7 * i), hz * partial) * Math.Pow(brightness, i)));

    /// <summary>
    /// Small events at uneven times, about <paramref name="perSecond"/> of them, most of them weak. Each is made from a chance
    /// between 0 and 1 and from how far along it is, also between 0 and 1.
    /// </summary>
    public static SoundRecipe Scatter(double seconds, double perSecond, Func<double, double, SoundRecipe> make)
    {
        int count = Math.Max(2, (int)(seconds * perSecond));
        var random = new Random(count * 7919 + (int)perSecond);
        return SoundRecipe.Mix(Enumerable.Range(0, count).Select(i =>
        {
            double along = i == 0 ? 0 : (i + random.NextDouble() * 2 - 1) / count;
            double gain = 0.15 + 0.85 * Math.Pow(random.NextDouble(), 2);
            return make(random.NextDouble(), along).At(along * seconds) * gain;
        }));
    }

    static double Buzz(double phase, double hz, double buzz)
    {
        // Each overtone's sine follows from the two before it.
        double twiceCosine = 2 * Math.Cos(phase);
        double before = 0;
        double sine = Math.Sin(phase);
        double sum = 0;
        double weight = Math.Sqrt(1 - buzz * buzz);
        for (int n = 1; n <= Overtones && (n == 1 || n * hz < HighestOvertoneHz); n++, weight *= buzz)
        {
            sum += sine * weight;
            (before, sine) = (sine, twiceCosine * sine - before);
        }

        return sum;
    }

    static void Normalise(Span<float> samples)
    {
        const double level = 0.6;
        double power = double.Epsilon;
        foreach (float sample in samples)
            power += sample * sample;

        float gain = (float)(level / Math.Sqrt(power / samples.Length));
        foreach (ref float sample in samples)
            sample *= gain;
    }
}
