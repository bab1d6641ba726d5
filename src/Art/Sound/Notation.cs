using System.Globalization;

namespace Kelu.Art;

/// <summary>One written note; <see cref="Start"/> and <see cref="Length"/> count steps.</summary>
public readonly record struct WrittenNote(string Name, double Start, double Length);

/// <summary>
/// Music as text, for jingles and tunes alike: "c5 e5 g5:2 . c5+e5:1.5". A note is one step long unless a length follows the
/// colon, a dot is a rest, a plus joins notes that sound together.
/// </summary>
public static class Notation
{
    const string Letters = "c d ef g a b";

    /// <summary>The notes of a line and its length in steps.</summary>
    public static (List<WrittenNote> Notes, double Length) Read(string line)
    {
        var notes = new List<WrittenNote>();
        double at = 0;
        foreach (string word in line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = word.Split(':');
            double length = parts.Length > 1 ? double.Parse(parts[1], CultureInfo.InvariantCulture) : 1;
            if (parts[0] != ".")
                notes.AddRange(parts[0].Split('+').Select(name => new WrittenNote(name, at, length)));

            at += length;
        }

        return (notes, at);
    }

    /// <summary>The piano key of a note such as "c4" (60), "f#5" or "bb3".</summary>
    public static int Key(string note) => 12 * (note[^1] - '0' + 1) + Semitone(note[..^1]);

    /// <summary>How far a note without an octave, such as "f#", lies above c.</summary>
    public static int Semitone(string note) => (Letters.IndexOf(char.ToLowerInvariant(note[0])), note[1..]) switch
    {
        (>= 0 and var natural, "") => natural,
        (>= 0 and var natural, "#") => natural + 1,
        (>= 0 and var natural, "b") => natural - 1,
        _ => throw new FormatException($"\"{note}\" is no note."),
    };

    public static double Hertz(string note) => 440 * Math.Pow(2, (Key(note) - 69) / 12.0);
}
