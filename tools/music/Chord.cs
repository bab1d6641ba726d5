namespace Kelu.Music;

/// <summary>A chord such as "F#m7", from the step at which it begins.</summary>
sealed record Chord(double Start, int Root, int[] Intervals)
{
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["dim"] = [0, 3, 6, 9],
    };

    public static Chord Read(string name, double start)
    {
        int rootLength = name is [_, '#' or 'b', ..] ? 2 : 1;
        return new(start, Notation.Semitone(name[..rootLength]), Kinds[name[rootLength..]]);
    }

    /// <summary>The root (0), third (1) or fifth (2), in the octave around a key.</summary>
    public int Tone(int index, int around) => Near(Root + Intervals[index], around);

    /// <summary>
    /// The chord packed into the octave around a key, so that little moves from one to the next.
    /// A major seventh leaves its root to the bass: side by side the two would rub.
    /// </summary>
    public int[] Voiced(int around) =>
        [.. Intervals.Skip(Intervals[^1] == 11 ? 1 : 0).Select(interval => Near(Root + interval, around)).Order()];

    static int Near(int semitone, int around)
    {
        int lowest = around - 6;
        return lowest + ((semitone - lowest) % 12 + 12) % 12;
    }
}
