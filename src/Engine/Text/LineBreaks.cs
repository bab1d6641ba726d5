namespace Kelu.Engine;

/// <summary>Breaks a paragraph at spaces and between Chinese and Japanese characters. Thai breaks only at its spaces.</summary>
internal static class LineBreaks
{
    const int MostEvenedLines = 4;
    const string NeverFirst = "、。，．！？：；）」』】》〉ー～…・ぁぃぅぇぉっゃゅょァィゥェォッャュョ!?:;";
    const string NeverLast = "（「『【《〈";

    public static IEnumerable<string> Wrap(string paragraph, float width, Func<string, float> widthOf)
    {
        while (widthOf(paragraph) > width && LastBreakWithin(paragraph, width, widthOf) is > 0 and var at)
        {
            yield return paragraph[..at].TrimEnd(' ');
            paragraph = paragraph[at..];
        }
        yield return paragraph;
    }

    /// <summary>
    /// As many lines as <see cref="Wrap"/> makes, but of similar lengths, so that no word is left alone at the end.
    /// </summary>
    public static IEnumerable<string> WrapEvenly(string paragraph, float width, Func<string, float> widthOf)
    {
        int count = Wrap(paragraph, width, widthOf).Count();
        for (float cut = width / 4; count is > 1 and <= MostEvenedLines && cut > width / 40; cut /= 2)
        {
            if (Wrap(paragraph, width - cut, widthOf).Count() == count)
                width -= cut;
        }
        return Wrap(paragraph, width, widthOf);
    }

    // The first break counts even where it is too late: a word longer than the line gets a line of its own.
    static int LastBreakWithin(string text, float width, Func<string, float> widthOf)
    {
        int last = 0;
        for (int at = 1; at < text.Length; at++)
        {
            if (!CanBreakBetween(text[at - 1], text[at]))
                continue;
            if (last > 0 && widthOf(text[..at].TrimEnd(' ')) > width)
                break;
            last = at;
        }
        return last;
    }

    static bool CanBreakBetween(char before, char after) =>
        after != ' ' && !NeverFirst.Contains(after) && !NeverLast.Contains(before)
        && (before == ' ' || IsWrittenWithoutSpaces(before) && IsWrittenWithoutSpaces(after));

    static bool IsWrittenWithoutSpaces(char character) =>
        character is >= '\u3000' and <= '\u9FFF' or >= '\uFF01' and <= '\uFF60';
}
