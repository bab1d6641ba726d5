using MeltySynth;

namespace Kelu.Music;

/// <summary>
/// Plays a tune as a seamless loop. Each track is recorded alone and brought to its level by measuring,
/// because the instruments of a SoundFont differ widely in loudness.
/// </summary>
sealed class Band(SoundFont soundFont)
{
    public const int Rate = SoundSamples.UsualRate;

    /// <summary>
    /// The level of the whole in decibels below full scale: under the effects, which have to be heard through it.
    /// </summary>
    const double MusicLevel = -26;

    const int RingOutFrames = 4 * Rate;
    const int DrumChannel = 9;
    const int ProgramChange = 0xC0;
    const int Controller = 0xB0;
    const int PanController = 10;
    const int ReverbController = 91;
    const int Reverb = 45;

    /// <summary>The share of its written length for which a note is held.</summary>
    const double Legato = 0.9;

    /// <summary>Left and right side by side.</summary>
    public short[] Play(Tune tune)
    {
        var mix = new float[2 * (int)(tune.Seconds * Rate)];
        foreach (var track in tune.Tracks.Values)
        {
            float[] take = Record(tune, track, mix.Length / 2 + RingOutFrames);
            float gain = GainTo(track.Level, take);

            // What rings on past the end sounds into the beginning.
            for (int i = 0; i < take.Length; i++) mix[i % mix.Length] += take[i] * gain;
        }

        float master = GainTo(MusicLevel, mix);
        return Array.ConvertAll(mix, sample => (short)(Leveller.Bend(sample * master) * short.MaxValue));
    }

    float[] Record(Tune tune, Track track, int frames)
    {
        int channel = track.IsDrums ? DrumChannel : 0;
        var synthesizer = new Synthesizer(soundFont, Rate);
        synthesizer.ProcessMidiMessage(channel, ProgramChange, track.Program, 0);
        synthesizer.ProcessMidiMessage(channel, Controller, PanController, 64 + track.Pan * 63 / 100);
        synthesizer.ProcessMidiMessage(channel, Controller, ReverbController, Reverb);

        var take = new float[2 * frames];
        int done = 0;
        foreach (var (frame, key, velocity) in Perform(tune, track).OrderBy(touch => touch.Frame))
        {
            synthesizer.RenderInterleaved(take.AsSpan((2 * done)..(2 * frame)));
            done = frame;
            if (velocity > 0) synthesizer.NoteOn(channel, key, velocity);
            else synthesizer.NoteOff(channel, key);
        }

        synthesizer.RenderInterleaved(take.AsSpan(2 * done));
        return take;
    }

    /// <summary>
    /// Keys going down and up as a person would play them: stronger on the beat, and never twice quite the same.
    /// </summary>
    static IEnumerable<(int Frame, int Key, int Velocity)> Perform(Tune tune, Track track)
    {
        const double latestSeconds = 0.008;
        var random = new Random(track.Program);
        foreach (var note in track.Notes)
        {
            int accent = note.Start % tune.EighthsInBar == 0 ? 92 : note.Start % 2 == 0 ? 86 : 78;
            double start = tune.SecondsAt(note.Start);
            double end = double.Lerp(start, tune.SecondsAt(note.Start + note.Length), Legato);
            yield return ((int)((start + random.NextDouble() * latestSeconds) * Rate), note.Key, accent + random.Next(-5, 6));
            yield return ((int)(end * Rate), note.Key, 0);
        }
    }

    /// <summary>
    /// Measures in pieces of 0.4 seconds and skips the quiet ones, so that a track that often rests is not made louder.
    /// </summary>
    static float GainTo(double decibels, float[] stereo)
    {
        double[] powers = [.. stereo.Chunk(2 * Rate * 4 / 10).Select(piece => piece.Average(sample => (double)sample * sample))];
        double threshold = powers.Max() / 30;
        return (float)(Math.Pow(10, decibels / 20) / Math.Sqrt(powers.Where(power => power > threshold).Average()));
    }
}
