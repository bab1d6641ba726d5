/*
 * Builds cartoon effects by adding and scaling the tones, noises, rings and scattered grains of
 * Synth. Nothing is played here: each method returns a SoundRecipe to its caller. Pitches given as
 * a row are a path the sound follows, and where the caller passes hz they are multiples of it, so
 * an effect keeps its shape when moved higher or lower.
 */
using static Kelu.Art.Synth;

namespace Kelu.Art;

/// <summary>The sounds of a cartoon: springs, puffs, slide whistles and glitter.</summary>
public static class ToonSounds
{
    /// <summary>A five-note scale, whose notes never clash with each other.</summary>
    static readonly double[] GlitterHz = [.. "c7 d7 e7 g7 a7 c8 d8 e8".Split(' ').Select(Notation.Hertz)];

    public static SoundRecipe Pop(double hz) => Tone(0.1, (hz, hz * 2.4, hz * 3)) + Noise(0.012, hz * 4) * 0.25;

    public static SoundRecipe Boing(double hz, double seconds = 0.45) =>
        Tone(seconds, PitchPath.Wobble((hz, hz * 1.6, hz * 1.75), 15, 0.14), Swell.Puffed, 0.45);

    public static SoundRecipe Whistle(double seconds, PitchPath pitch) =>
        Tone(seconds, pitch, Swell.Arched, 0.12) + Noise(seconds, pitch, Swell.Arched, 5) * 0.15;

    public static SoundRecipe Jump(double hz, double seconds = 0.25) => Tone(seconds, (hz, hz * 3), Swell.Puffed, 0.3);

    public static SoundRecipe Swish(double seconds, PitchPath pitch) =>
        Noise(seconds, pitch, Swell.Arched, 1.4).Level(Loudness.Soft);

    public static SoundRecipe Poof() =>
        Noise(0.35, (1300, 550, 350), Swell.Puffed) + Tone(0.14, (380, 170)) * 0.9;

    public static SoundRecipe Shiver(double seconds, double hz, double rate) =>
        Tone(seconds, PitchPath.Wobble(hz, rate, 0.16), Swell.Held, 0.45).Flutter(rate, 0.6).Level(Loudness.Soft);

    public static SoundRecipe Bonk(double hz) =>
        Tone(0.22, (hz * 1.3, hz, hz * 0.85), buzz: 0.35) + KitchenSounds.Wood(hz * 2) * 0.7;

    public static SoundRecipe Boom(double seconds) =>
        Noise(seconds, (700, 260, 160), sharpness: 0.5) + Tone(seconds / 2, (170, 70), buzz: 0.4) + Noise(0.08, 2200) * 0.6;

    /// <summary>
    /// The index is chance times eight, cut down to a whole number: 0.4 gives 3.2, so note 3, g7.
    /// Chance must stay below 1, or the index runs off the array. A note at the very end has 0.3 of
    /// the first one's loudness.
    /// </summary>
    public static SoundRecipe Sparkle(double seconds, double perSecond = 22) => Scatter(seconds, perSecond, (chance, along) =>
        Tone(0.3, GlitterHz[(int)(chance * GlitterHz.Length)]) * (1 - 0.7 * along));

    public static SoundRecipe Coins(double seconds, double perSecond) =>
        Scatter(seconds, perSecond, (chance, _) => Ring(0.16, 2900 + 1500 * chance, 0.5, 1, 1.52, 2.4));
}
