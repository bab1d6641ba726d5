/*
 * Turns the text of a tune into tracks of notes with absolute times, and converts those times to
 * seconds. Read carries out the lines one after another, so a phrase or track has to be defined
 * above the play line that uses it. Each play line appends a section: its chords are placed first,
 * then the bars of each part are turned into keys that fit them. Notes stay in eighths until
 * SecondsAt is asked, so the last tempo and swing read apply to the whole tune.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Kelu.Music;

/// <summary>A note of a track, in eighths from the start of the tune.</summary>
readonly record struct Note(int Key, double Start, double Length);

/// <summary>
/// One player. The level is in decibels against the others; chords are played around the key <paramref name="Centre"/>.
/// </summary>
sealed record Track(int Program, bool IsDrums, double Level, int Pan, int Centre)
{
    public List<Note> Notes { get; } = [];
}

/// <summary>A tune, read from the text that docs/sound-and-loading.md describes.</summary>
sealed class Tune
{
    static readonly Dictionary<string, int> Drums = new()
    {
        ["kick"] = 36, ["rim"] = 37, ["snare"] = 38, ["clap"] = 39, ["hat"] = 42, ["pedal"] = 44, ["ride"] = 51, ["tamb"] = 54,
        ["conga"] = 63, ["tumba"] = 64, ["tick"] = 76, ["tock"] = 77, ["triangle"] = 81, ["shake"] = 82,
    };

    /// <summary>
    /// Bars by phrase name, kept as raw text: only their use in a play line decides whether they
    /// are read as chords or as notes.
    /// </summary>
    readonly Dictionary<string, string[]> _phrases = [];
    double _tempo = 120;
    double _swing;
    /// <summary>
    /// The end of the sections so far, in eighths, and so the start of the next one.
    /// </summary>
    double _length;

    public Dictionary<string, Track> Tracks { get; } = [];

    public int EighthsInBar { get; private set; } = 8;

    public double Seconds => SecondsAt(_length);

    public static Tune Read(string text)
    {
        var tune = new Tune();
        // A line that begins with a space continues the one before, so an indented line below a
        // comment belongs to that comment.
        string joined = Regex.Replace(text, @"\r?\n +", " ");
        foreach (string line in joined.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            if (!line.StartsWith('#')) tune.Follow(Words(line));
        return tune;
    }

    /// <summary>Swing lengthens the first eighth of each beat at the cost of the second.</summary>
    public double SecondsAt(double eighth) => (eighth + _swing * (1 - Math.Abs(eighth % 2 - 1))) * 30 / _tempo;

    static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    void Follow(string[] words)
    {
        switch (words)
        {
            case ["tempo", var beats]: _tempo = Number(beats); break;
            case ["bar", var eighths]: EighthsInBar = (int)Number(eighths); break;
            case ["swing", var share]: _swing = Number(share); break;
            case ["track" or "drums", var name, var program, var level, var pan, .. var centre]:
                int key = Notation.Key(centre.FirstOrDefault("c4"));
                Tracks.Add(name, new((int)Number(program), words[0] == "drums", Number(level), (int)Number(pan), key));
                break;
            case [var name, "=", .. var bars]: _phrases.Add(name, string.Join(' ', bars).Split('|')); break;
            case ["play", var chords, .. var parts]: AddSection(_phrases[chords], parts); break;
            default: throw new FormatException($"Not understood: {string.Join(' ', words)}");
        }
    }

    void AddSection(string[] bars, string[] parts)
    {
        // Chords share their bar evenly: two in a bar of 8 begin at 0 and 4. An empty bar adds
        // none, so the chord before it sounds on.
        List<Chord> chords = [.. bars.SelectMany((bar, index) => Words(bar).Select((name, place) =>
            Chord.Read(name, _length + (index + (double)place / Words(bar).Length) * EighthsInBar)))];

        foreach (string part in parts)
        {
            var match = Regex.Match(part, @"^(\w+)=(\w+)([+-]\d+)?$");
            if (!match.Success) throw new FormatException($"Not understood: {part}");
            string[] phrase = _phrases[match.Groups[2].Value];
            int shift = match.Groups[3].Success ? (int)Number(match.Groups[3].Value) : 0;
            // A phrase shorter than the chords starts over: two bars under four are played twice.
            for (int bar = 0; bar < bars.Length; bar++)
                AddBar(Tracks[match.Groups[1].Value], phrase[bar % phrase.Length], _length + bar * EighthsInBar, chords, shift);
        }

        // Moved on only after the last part, since all parts of a section start together.
        _length += bars.Length * EighthsInBar;
    }

    void AddBar(Track track, string bar, double start, List<Chord> chords, int shift)
    {
        var (notes, length) = Notation.Read(bar);
        if (length != EighthsInBar) throw new FormatException($"This bar has {length} eighths: {bar}");
        foreach (var note in notes)
        {
            double at = start + note.Start;
            int[] keys = track.IsDrums ? [Drums[note.Name]] : KeysOf(note.Name, at, chords, track.Centre);
            track.Notes.AddRange(keys.Select(key => new Note(key + shift, at, note.Length)));
        }
    }

    static int[] KeysOf(string name, double at, List<Chord> chords, int centre)
    {
        // Relies on the chords being in order of start. A section whose first bar has no chord
        // gives -1 here, and the lookup throws.
        int index = chords.FindLastIndex(chord => chord.Start <= at);
        var chord = chords[index];
        int[] voiced = chord.Voiced(centre);
        // Digits count the voices from the lowest and go on an octave higher: with three voices,
        // "4" is the first one plus 12. "N" leads into the next chord from a semitone below its
        // root, or takes the fifth when the section has no further chord.
        return name switch
        {
            "C" => voiced,
            [>= '1' and <= '9' and var digit] when digit - '1' is var voice =>
                [voiced[voice % voiced.Length] + voice / voiced.Length * 12],

            // A bass greets every new chord with its root, whatever its pattern says.
            "R" => [chord.Tone(0, centre)],
            "T" or "F" or "N" when chord.Start == at => [chord.Tone(0, centre)],
            "T" => [chord.Tone(1, centre)],
            "F" => [chord.Tone(2, centre)],
            "N" => [index + 1 < chords.Count ? chords[index + 1].Tone(0, centre) - 1 : chord.Tone(2, centre)],
            _ => [Notation.Key(name)],
        };
    }
}
