namespace Kelu.Engine;

/// <summary>
/// Breaks a paragraph at spaces and hyphens, at zero-width spaces, which part the words of Thai, and between Chinese and
/// Japanese characters.
/// </summary>
internal static class LineBreaks
{
    const int MostEvenedLines = 4;
    const char WordBorder = '\u200B';
    const char FirstOtherScript = '\u0530'; // behind Latin, Greek and Cyrillic letters
    const string NeverFirst = "、。，．！？：；）」』】》〉ー～…・ぁぃぅぇぉっゃゅょァィゥェォッャュョ!?:;–—\u3099\u309A";
    const string NeverLast = "（「『【《〈";
    const string EndsPhrase = " \u3000、。，！？：；…\u200B";

    public static IEnumerable<string> Wrap(
        string paragraph, float width, Func<string, float> widthOf, bool betweenPhrases = false)
    {
        betweenPhrases |= HasSpacesBetweenPhrases(paragraph);
        while (widthOf(paragraph) > width && LastBreakWithin(paragraph, width, widthOf, betweenPhrases) is > 0 and var at)
        {
            yield return Trimmed(paragraph[..at]);
            paragraph = paragraph[at..];
        }
        yield return paragraph;
    }

    /// <summary>
    /// As many lines as <see cref="Wrap"/> makes, but of similar lengths, so that no word is left alone at the end. Where
    /// phrases are written without spaces, the lines end with whole phrases if that takes no more of them.
    /// </summary>
    public static IEnumerable<string> WrapEvenly(string paragraph, float width, Func<string, float> widthOf)
    {
        int count = Wrap(paragraph, width, widthOf).Count();
        if (count == 1) return [paragraph];
        var phrases = Wrap(paragraph, width, widthOf, betweenPhrases: true).ToList();
        bool betweenPhrases = phrases.Count == count && phrases.TrueForAll(line => widthOf(line) <= width);
        float evened = width;
        for (float cut = width / 4; count <= MostEvenedLines && cut > evened / 40; cut /= 2)
        {
            var narrower = Wrap(paragraph, evened - cut, widthOf, betweenPhrases).ToList();
            if (narrower.Count == count && (!betweenPhrases || narrower.TrueForAll(line => widthOf(line) <= evened)))
                evened -= cut;
        }
        string[] lines = [.. Wrap(paragraph, evened, widthOf, betweenPhrases)];
        MoveLoneLetters(lines, width, widthOf);
        return lines;
    }

    /// <summary>
    /// Words of one letter belong to the next one: Polish, Czech and Russian leave none at the end of a line if there is room.
    /// </summary>
    static void MoveLoneLetters(string[] lines, float width, Func<string, float> widthOf)
    {
        for (int i = lines.Length - 2; i >= 0; i--)
        {
            while (lines[i] is [_, .., ' ', < FirstOtherScript and var letter] && char.IsLetter(letter)
                && $"{letter} {lines[i + 1]}" is var next && widthOf(next) <= width)
            {
                lines[i] = Trimmed(lines[i][..^1]);
                lines[i + 1] = next;
            }
        }
    }

    // The first break counts even where it is too late: a word longer than the line gets a line of its own.
    static int LastBreakWithin(string text, float width, Func<string, float> widthOf, bool betweenPhrases)
    {
        int last = 0;
        for (int at = 1; at < text.Length; at++)
        {
            if (!CanBreakBetween(text[at - 1], text[at]) || (betweenPhrases && !EndsPhrase.Contains(text[at - 1])))
                continue;
            if (last > 0 && widthOf(Trimmed(text[..at])) > width)
                break;
            last = at;
        }
        return last;
    }

    /// <summary>
    /// Japanese for children has no kanji to tell the words apart: spaces do, and a line that ends elsewhere is hard to read.
    /// </summary>
    static bool HasSpacesBetweenPhrases(string text)
    {
        for (int at = text.IndexOf(' '); at > 0 && at < text.Length - 1; at = text.IndexOf(' ', at + 1))
        {
            if (IsKana(text[at - 1]) && IsWrittenWithoutSpaces(text[at + 1])) return true;
        }
        return false;
    }

    static string Trimmed(string line) => line.TrimEnd(' ', '\u3000', WordBorder);

    static bool CanBreakBetween(char before, char after) =>
        after is not (' ' or '\u3000' or WordBorder) && !NeverFirst.Contains(after) && !NeverLast.Contains(before)
        && (before is ' ' or WordBorder || before == '-' && char.IsLetter(after)
            || IsWrittenWithoutSpaces(before) && IsWrittenWithoutSpaces(after));

    static bool IsKana(char character) => character is >= '\u3040' and <= '\u30FF';

    static bool IsWrittenWithoutSpaces(char character) =>
        character is >= '\u3000' and <= '\u9FFF' or >= '\uFF01' and <= '\uFF60';
}
