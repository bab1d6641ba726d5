using static Kelu.Art.Synth;

namespace Kelu.Art;

/// <summary>A little percussion for jingles and suspense.</summary>
public static class DrumSounds
{
    public static SoundRecipe Drum(double hz) => Tone(0.28, (hz * 1.6, hz, hz * 0.9), buzz: 0.3) + Noise(0.03, 900) * 0.4;

    public static SoundRecipe Snare() => Noise(0.14, 3200, sharpness: 0.5) + Tone(0.08, (260, 190)) * 0.7;

    public static SoundRecipe Cymbal(double seconds) =>
        Noise(seconds, (7000, 5500), sharpness: 0.7)
        + Noise(seconds / 2, 3400, sharpness: 3) * 0.4
        + Ring(seconds, 3130, 0.8, 1, 1.34, 1.79, 2.23) * 0.1;

    /// <summary>Both hands in turn, 22 strokes a second.</summary>
    public static SoundRecipe Roll(double seconds) =>
        (Snare() + Snare().At(1 / 22.0) * 0.75).Times((int)Math.Round(seconds * 11), 1 / 11.0);

    /// <summary>One second of a clock with that many ticks and tocks.</summary>
    public static SoundRecipe Clock(int pairs, double hz) =>
        (KitchenSounds.Click(hz) + KitchenSounds.Click(hz * 0.75).At(0.5 / pairs) * 0.8).Times(pairs, 1.0 / pairs);
}
