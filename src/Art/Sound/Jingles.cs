using static Kelu.Art.Synth;

namespace Kelu.Art;

/// <summary>Instruments for short melodies. Each plays a line of <see cref="Notation"/> at so many seconds a step.</summary>
public static class Jingles
{
    public static SoundRecipe Marimba(string line, double step = 0.08) =>
        Play(line, step, (hz, seconds) => Ring(Math.Max(0.28, seconds), hz, 0.25, 1, 4) + Noise(0.012, 1600) * 0.15);

    /// <param name="speed">The pitch at which the clip is played: there it is in tune.</param>
    public static SoundRecipe Bells(string line, double step = 0.08, double speed = 1) =>
        Play(line, step, (hz, seconds) => Ring(0.55 + seconds, hz / speed, 0.28, 1, 2, 3.01, 5.4));

    public static SoundRecipe Plucks(string line, double step = 0.1) =>
        Play(line, step, (hz, seconds) => Tone(0.25 + seconds, hz, buzz: 0.3) + Tone(0.12, hz, buzz: 0.7) * 0.6);

    public static SoundRecipe Flute(string line, double step = 0.11) => Play(line, step, (hz, seconds) =>
        Tone(seconds + 0.03, PitchPath.Wobble(hz, 5.5, 0.006), Swell.Held, 0.15) + Noise(0.06, hz * 2, Swell.Puffed, 3) * 0.12);

    /// <summary>Two horns a hair apart, brighter where the note begins.</summary>
    public static SoundRecipe Horns(string line, double step = 0.11) => Play(line, step, (hz, seconds) =>
        Tone(seconds, PitchPath.Wobble(hz, 5.5, 0.005), Swell.Held, 0.55) * 0.6
        + Tone(seconds, hz * 1.003, Swell.Puffed, 0.7) * 0.4);

    public static SoundRecipe Beeps(string line, double step = 0.07) =>
        Play(line, step, (hz, seconds) => Tone(seconds, hz, Swell.Held, 0.25));

    /// <summary>Horns over their chords, with bells on top and a cymbal where the last note falls.</summary>
    public static SoundRecipe Fanfare(string melody, string chords, double step = 0.11)
    {
        double last = Notation.Read(melody).Notes[^1].Start * step;
        var crown = DrumSounds.Cymbal(1) * 0.18 + ToonSounds.Sparkle(0.6) * 0.25;
        return (Horns(melody, step) + Bells(melody, step) * 0.45 + Horns(chords, step) * 0.33 + crown.At(last))
            .Level(Loudness.Loud);
    }

    /// <summary>Marimba and bells over plucked chords.</summary>
    public static SoundRecipe Cheer(string melody, string chords, double step = 0.1) =>
        Marimba(melody, step) + Bells(melody, step) * 0.5 + Plucks(chords, step) * 0.35;

    /// <summary>A flute over plucked chords, for a kind word after a mishap.</summary>
    public static SoundRecipe Comfort(string melody, string chords, double step = 0.16) =>
        Flute(melody, step) + Plucks(chords, step) * 0.4;

    static SoundRecipe Play(string line, double step, Func<double, double, SoundRecipe> sound) =>
        SoundRecipe.Mix(Notation.Read(line).Notes
            .Select(note => sound(Notation.Hertz(note.Name), note.Length * step).At(note.Start * step)));
}
