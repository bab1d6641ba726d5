using static Kelu.Art.Synth;

namespace Kelu.Art;

/// <summary>Liquids. The ear knows water by its bubbles, each of which rises in pitch while it dies away.</summary>
public static class WaterSounds
{
    public static SoundRecipe Bubble(double hz) => Tone(Math.Min(0.2, 55 / hz), (hz, hz * 1.7));

    public static SoundRecipe Bubbles(double seconds, double perSecond, double hz) =>
        Scatter(seconds, perSecond, (chance, _) => Bubble(hz * Math.Pow(3.2, chance - 0.5)));

    /// <summary>A pot on the stove, for a loop of that length. Heat runs from 0 to 1.</summary>
    public static SoundRecipe Boiling(double loopSeconds, double heat) =>
        Bubbles(loopSeconds, 14 + 75 * heat, 480 + 140 * heat)
        + Hiss(loopSeconds, 550) * (0.03 + 0.1 * heat)
        + Hiss(loopSeconds, 3000) * (0.008 + 0.025 * heat);

    /// <summary>A running stream, for a loop of that length.</summary>
    public static SoundRecipe Running(double loopSeconds, double hz) =>
        Bubbles(loopSeconds, 130, hz) + Hiss(loopSeconds, hz * 2.2) * 0.2;

    /// <summary>A vessel being filled: the pitch climbs with the level.</summary>
    public static SoundRecipe Pour(double seconds, double hz) =>
        (Scatter(seconds, 100, (chance, along) => Bubble(hz * Math.Pow(2.6, chance - 0.5) * (1 + 0.5 * along)))
            + Noise(seconds + 0.08, (hz * 1.4, hz * 2.4), Swell.Held) * 0.16).Level(Loudness.Soft);

    /// <summary>A bottle that gulps air while it pours.</summary>
    public static SoundRecipe Glugs(int count, double hz) =>
        SoundRecipe.Mix(Enumerable.Range(0, count).Select(i => Bubble(hz * (1 + 0.04 * i + 0.08 * (i % 2))).At(i * 0.125)));

    public static SoundRecipe Splash(double seconds, double hz) =>
        Noise(seconds, (hz * 3.5, hz * 1.4), Swell.Puffed, 0.7) * 0.6
        + Bubble(hz * 0.5)
        + Scatter(seconds, 55, (chance, along) => Bubble(hz * (0.7 + 1.6 * chance)) * (1 - along)) * 0.8;

    public static SoundRecipe Slosh(double seconds, double hz) =>
        (Noise(seconds, (hz, hz * 2, hz), Swell.Arched, 1.2) * 0.4 + Bubbles(seconds * 0.8, 45, hz) * 0.8).Level(Loudness.Soft);

    public static SoundRecipe Steam(double seconds, double hz) =>
        Noise(seconds, (hz, hz * 1.3, hz * 1.1), Swell.Puffed, 1.2).Level(Loudness.Soft);
}
