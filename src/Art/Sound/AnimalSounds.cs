/*
 * Layers voices, tones and noise into recipes that stay mere descriptions until rendered.
 */
using static Kelu.Art.Synth;

namespace Kelu.Art;

/// <summary>Calls of animals, and a mouth at the table.</summary>
public static class AnimalSounds
{
    public static SoundRecipe Meow() => Voice(0.65, PitchPath.Wobble((560, 830, 520), 7, 0.01), "mieaaou", 1.35);

    public static SoundRecipe Bark() => Voice(0.15, (330, 520, 270), "uaau", 0.95, 0.9) + Noise(0.1, 900, Swell.Puffed) * 0.35;

    /// <summary>
    /// The pair starts at 0 and 0.11 s and ends at 0.18, leaving 0.06 s of silence before the
    /// trill.
    /// </summary>
    public static SoundRecipe Chirps() =>
        Tone(0.07, (2600, 4000, 3100), Swell.Arched).Times(2, 0.11)
        + Tone(0.2, PitchPath.Wobble((3700, 2900), 32, 0.09), Swell.Arched).At(0.24);

    /// <summary>A bee that flies past.</summary>
    public static SoundRecipe Bee() =>
        Tone(1.1, PitchPath.Wobble((215, 255, 205), 6, 0.035), Swell.Arched, 0.85).Flutter(27, 0.25).Level(Loudness.Soft);

    /// <summary>
    /// 0.07 s at 260 a second makes 18 cracks, over before the voice closes on m.
    /// </summary>
    public static SoundRecipe Munch() => KitchenSounds.Crackle(0.07, 260, 2000) * 0.6 + Voice(0.12, (300, 230), "aom") * 0.6;
}
