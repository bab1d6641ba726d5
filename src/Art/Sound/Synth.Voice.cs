namespace Kelu.Art;

public static partial class Synth
{
    static readonly Vector3 FormantWeights = new(1, 0.9f, 0.45f);
    static readonly Vector3 FormantWidths = new(130, 170, 240);

    /// <summary>
    /// A throat: a buzz through a mouth that glides over <paramref name="vowels"/> (a, e, i, o, u; m for closed lips).
    /// A higher <paramref name="smallness"/> gives a smaller creature, a higher <paramref name="breath"/> a hoarser one.
    /// </summary>
    public static SoundRecipe Voice(
        double seconds, PitchPath pitch, string vowels, double smallness = 1.15, double breath = 0.05) =>
        new(seconds, (samples, random) =>
        {
            Span<BandFilter> formants = stackalloc BandFilter[3];
            double phase = 0;
            for (int i = 0; i < samples.Length; i++)
            {
                if (i % TuningInterval == 0)
                    ShapeMouth(formants, MouthAt(vowels, (float)i / samples.Length) * (float)smallness);

                double hz = pitch.At(i / Rate, seconds);
                phase += Math.Tau * hz / Rate;
                double air = Buzz(phase, hz, 0.85) + (random.NextDouble() * 2 - 1) * breath;

                // A little of the bare tone keeps a high voice round, whose overtones may all miss the formants.
                double voiced = 0.12 * Math.Sin(phase);
                for (int n = 0; n < formants.Length; n++)
                    voiced += formants[n].Pass(air) * FormantWeights[n];

                samples[i] = (float)voiced;
            }

            Normalise(samples);
            Swell.Held.Apply(samples);
        });

    static void ShapeMouth(Span<BandFilter> formants, Vector3 hz)
    {
        for (int n = 0; n < formants.Length; n++)
            formants[n].Tune(hz[n], hz[n] / FormantWidths[n]);
    }

    static Vector3 MouthAt(string vowels, float along)
    {
        float place = along * (vowels.Length - 1);
        int index = (int)place;
        float between = place - index;
        char next = vowels[Math.Min(index + 1, vowels.Length - 1)];
        return Vector3.Lerp(Formants(vowels[index]), Formants(next), between * between * (3 - 2 * between));
    }

    static Vector3 Formants(char vowel) => vowel switch
    {
        'a' => new(850, 1400, 2800),
        'e' => new(500, 2100, 2900),
        'i' => new(320, 2600, 3300),
        'o' => new(520, 950, 2700),
        'u' => new(350, 800, 2600),
        'm' => new(250, 1100, 2300),
        _ => throw new ArgumentException($"'{vowel}' is no shape of the mouth."),
    };
}
