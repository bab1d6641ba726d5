using static Kelu.Engine.BidiClass;

namespace Kelu.Engine;

/// <summary>
/// Orders a line that mixes directions: the Unicode bidirectional algorithm (annex 9, whose rule numbers the comments give)
/// without explicit embeddings and isolates.
/// </summary>
internal sealed class Bidi
{
    const string OpeningBrackets = "([{（「『【《〈";
    const string ClosingBrackets = ")]}）」』】》〉";

    readonly BidiClass[] classes;
    readonly BidiClass direction;

    Bidi(string line, bool rightToLeft)
    {
        classes =
            [.. line.EnumerateRunes().SelectMany(rune => Enumerable.Repeat(BidiClasses.Of(rune), rune.Utf16SequenceLength))];
        direction = rightToLeft ? Right : Left;
    }

    /// <summary>Whether the first letter of a text is written from right to left.</summary>
    public static bool IsRightToLeft(string text) =>
        text.EnumerateRunes().Select(BidiClasses.Of).FirstOrDefault(IsLetter, Left) != Left;

    /// <summary>Whether any letter of a text is written from right to left.</summary>
    public static bool HasRightToLeft(string text) =>
        text.EnumerateRunes().Select(BidiClasses.Of).Any(kind => IsLetter(kind) && kind != Left);

    /// <summary>The level of each UTF-16 unit of a line; odd levels run from right to left.</summary>
    public static int[] Levels(string line, bool rightToLeft)
    {
        var bidi = new Bidi(line, rightToLeft);
        bidi.ResolveArabic();
        bidi.ResolveNumbers();
        bidi.ResolveBrackets(line);
        bidi.ResolveNeutrals();
        return Array.ConvertAll(bidi.classes, kind => kind == Right ? 1 : kind == Left && !rightToLeft ? 0 : 2);
    }

    /// <summary>Puts the runs of a line into the order in which they are drawn, from the left (L2).</summary>
    public static void Reorder<T>(List<T> runs, Func<T, int> levelOf)
    {
        for (int level = 2; level >= 1; level--)
        {
            foreach (var (start, end) in Stretches(runs.Count, i => levelOf(runs[i]) >= level))
                runs.Reverse(start, end - start);
        }
    }

    static bool IsLetter(BidiClass kind) => kind is Left or Right or ArabicLetter;

    static BidiClass DirectionOf(BidiClass kind) => kind is Number or ArabicNumber ? Right : kind;

    static IEnumerable<(int Start, int End)> Stretches(int count, Func<int, bool> belongs)
    {
        for (int end = 0; end < count; end++)
        {
            int start = end;
            while (end < count && belongs(end))
                end++;
            if (end > start)
                yield return (start, end);
        }
    }

    BidiClass At(int index) => index >= 0 && index < classes.Length ? classes[index] : direction;

    // W1 to W3
    void ResolveArabic()
    {
        for (int i = 0; i < classes.Length; i++)
        {
            if (classes[i] == Mark)
                classes[i] = At(i - 1);
        }
        ReplaceNumbersAfter(ArabicLetter, ArabicNumber);
        classes.AsSpan().Replace(ArabicLetter, Right);
    }

    // W4 to W7
    void ResolveNumbers()
    {
        for (int i = 1; i < classes.Length - 1; i++)
        {
            bool joins = (classes[i - 1], classes[i]) is (Number, Sign or Separator) or (ArabicNumber, Separator);
            if (joins && classes[i - 1] == classes[i + 1])
                classes[i] = classes[i - 1];
        }
        foreach (var (start, end) in Stretches(classes.Length, i => classes[i] == Unit))
        {
            if (At(start - 1) == Number || At(end) == Number)
                Array.Fill(classes, Number, start, end - start);
        }
        ReplaceNumbersAfter(Left, Left);
    }

    void ReplaceNumbersAfter(BidiClass letter, BidiClass replacement)
    {
        var lastLetter = direction;
        for (int i = 0; i < classes.Length; i++)
        {
            if (IsLetter(classes[i]))
                lastLetter = classes[i];
            else if (classes[i] == Number && lastLetter == letter)
                classes[i] = replacement;
        }
    }

    // N0
    void ResolveBrackets(string line)
    {
        foreach (var (open, close) in BracketPairs(line).Order())
        {
            var inside = DirectionsBetween(open, close).ToList();
            if (inside.Count > 0)
                classes[open] = classes[close] =
                    inside.Contains(direction) ? direction : DirectionsBetween(-1, open).LastOrDefault(direction);
        }
    }

    IEnumerable<BidiClass> DirectionsBetween(int after, int before) =>
        classes[(after + 1)..before].Select(DirectionOf).Where(IsLetter);

    static IEnumerable<(int Open, int Close)> BracketPairs(string line)
    {
        var open = new List<int>();
        for (int i = 0; i < line.Length; i++)
        {
            if (OpeningBrackets.Contains(line[i]))
                open.Add(i);
            int kind = ClosingBrackets.IndexOf(line[i]);
            int match = kind < 0 ? -1 : open.FindLastIndex(at => line[at] == OpeningBrackets[kind]);
            if (match < 0)
                continue;
            yield return (open[match], i);
            open.RemoveRange(match, open.Count - match);
        }
    }

    // N1 and N2
    void ResolveNeutrals()
    {
        foreach (var (start, end) in Stretches(classes.Length, i => !IsLetter(DirectionOf(classes[i]))))
        {
            var before = DirectionOf(At(start - 1));
            Array.Fill(classes, before == DirectionOf(At(end)) ? before : direction, start, end - start);
        }
    }
}
