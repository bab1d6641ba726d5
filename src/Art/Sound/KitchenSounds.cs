using static Kelu.Art.Synth;

namespace Kelu.Art;

/// <summary>Things in a kitchen being knocked, cut, rubbed and squashed. A higher pitch is a smaller or harder thing.</summary>
public static class KitchenSounds
{
    public static SoundRecipe Click(double hz) => Ring(0.035, hz, 0.5, 1, 1.6) + Noise(0.008, hz * 1.5) * 0.5;

    public static SoundRecipe Wood(double hz) => Ring(0.1, hz, 0.5, 1, 2.3, 3.9) + Noise(0.018, hz * 3) * 0.6;

    public static SoundRecipe Thud(double hz) => Tone(0.16, (hz * 1.7, hz, hz * 0.8), buzz: 0.25) + Noise(0.06, hz * 3) * 0.6;

    public static SoundRecipe Metal(double hz, double seconds = 0.4) =>
        Ring(seconds, hz, 0.7, 1, 1.59, 2.14, 2.92, 4.15, 5.43) + Noise(0.015, 3500) * 0.7;

    public static SoundRecipe China(double hz) => Ring(0.28, hz, 0.5, 1, 2.32, 3.1) + Noise(0.008, 4500) * 0.5;

    /// <summary>Small dry cracks: shell, crust, grains.</summary>
    public static SoundRecipe Crackle(double seconds, double perSecond, double hz) =>
        Scatter(seconds, perSecond, (chance, _) => Noise(0.004 + 0.008 * chance, hz * (1.6 - chance), sharpness: 2));

    /// <summary>A blade through food and onto the board. <paramref name="crunch"/> is the time that the food resists.</summary>
    public static SoundRecipe Chop(double crunch, double hz, double boardHz) =>
        Noise(crunch + 0.03, (hz * 1.3, hz * 0.6), Swell.Puffed) * 0.45 + Crackle(crunch, 300, hz) * 0.8
        + (Wood(boardHz) + Thud(boardHz / 2) * 0.5).At(crunch);

    /// <summary>One stroke over something rough, which has so many bumps a second.</summary>
    public static SoundRecipe Scrape(double seconds, PitchPath pitch, double bumps) =>
        Noise(seconds, pitch, Swell.Arched, 1.3).Flutter(bumps).Level(Loudness.Soft);

    public static SoundRecipe Rip(double seconds, double hz) =>
        Noise(seconds, (hz * 0.6, hz * 1.4), Swell.Rising, 1.2).Flutter(70) * 0.5 + Crackle(seconds, 170, hz);

    public static SoundRecipe Snip(double hz) =>
        Noise(0.08, (hz, hz * 1.8), Swell.Rising, 3) * 0.5 + (Click(hz) + Metal(hz * 0.8, 0.09) * 0.4).At(0.075);

    /// <summary>Something soft and wet being pressed.</summary>
    public static SoundRecipe Squish(double seconds, double hz) =>
        Noise(seconds, (hz * 0.7, hz * 1.4, hz * 0.6), Swell.Arched, 2.5).Flutter(31, 0.5) * 0.6
        + WaterSounds.Bubbles(seconds * 0.8, 45, hz * 1.2) * 0.5
        + Crackle(seconds, 60, hz * 3) * 0.25;

    public static SoundRecipe Splat(double hz) =>
        Noise(0.2, (hz * 3, hz, hz * 0.7), sharpness: 1.2) + Thud(hz / 3) * 0.7 + Squish(0.18, hz).At(0.03) * 0.6;

    public static SoundRecipe Slap(double hz) => Noise(0.06, hz * 6) * 0.8 + Thud(hz);

    /// <summary>Flour, sugar or salt trickling.</summary>
    public static SoundRecipe Powder(double seconds, double hz) =>
        (Noise(seconds, (hz, hz * 0.75), Swell.Arched) * 0.5 + Crackle(seconds * 0.9, 160, hz) * 0.3).Level(Loudness.Soft);

    public static SoundRecipe Shake(double hz) => Noise(0.09, hz, Swell.Puffed, 1.2) * 0.6 + Crackle(0.07, 280, hz) * 0.6;

    public static SoundRecipe Creak(double seconds, PitchPath pitch) => Tone(seconds, pitch, Swell.Arched, 0.7).Flutter(42, 0.9);

    /// <summary>A motor that fills a loop; pitch and wobble must both fit into it a whole number of times.</summary>
    public static SoundRecipe Motor(double loopSeconds, double hz, double wobbles) =>
        Tone(loopSeconds, PitchPath.Wobble(hz, wobbles, 0.015), Swell.Endless, 0.8)
        + Tone(loopSeconds, PitchPath.Wobble(hz * 7, wobbles, 0.015), Swell.Endless) * 0.12;

    /// <summary>
    /// Fat in a pan, for a loop of that length: a hiss with crackles and now and then a spit. Heat runs from 0 to 1.
    /// </summary>
    public static SoundRecipe Frying(double loopSeconds, double heat) =>
        Hiss(loopSeconds, 5200) * (0.06 + 0.1 * heat)
        + Hiss(loopSeconds, 2000) * (0.02 + 0.06 * heat)
        + Crackle(loopSeconds, 60 + 190 * heat, 4200) * 0.7
        + Crackle(loopSeconds, 4 + 12 * heat, 2300) * 0.9;

    /// <summary>Food meeting a hot pan.</summary>
    public static SoundRecipe Sizzle(double seconds, double hz) =>
        Noise(seconds, (hz * 0.8, hz * 1.2), Swell.Puffed, 0.6) * 0.6
        + Scatter(seconds * 0.9, 170, (chance, along) => Noise(0.008, hz * (0.5 + chance), sharpness: 2) * (1 - along));
}
