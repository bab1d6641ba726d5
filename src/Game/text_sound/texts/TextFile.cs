namespace Kelu.Game;

/// <summary>The grammar of the language files: one text a line; blank lines and comments are skipped.</summary>
internal static class TextFile
{
    public static IEnumerable<string> ReadList(string contents) => TextLines(contents).Select(line => Unescape(line.Text));

    /// <summary>Reads lines of the form "key,text".</summary>
    public static IEnumerable<(string Key, string Text)> ReadKeyed(string contents)
    {
        foreach (var (number, line) in TextLines(contents))
        {
            if (line.Split(',', 2) is [var key, var text] && !string.IsNullOrWhiteSpace(key))
                yield return (key.Trim(), Unescape(text));
            else
                qzDebug.Warning($"Line: {number} is iregal.");
        }
    }

    static IEnumerable<(int Number, string Text)> TextLines(string contents) => contents
        .Split(["\r\n", "\r", "\n"], StringSplitOptions.None)
        .Index()
        .Where(line =>
            !string.IsNullOrWhiteSpace(line.Item) && !line.Item.StartsWith(qzTextManager.m_Comment, StringComparison.Ordinal));

    static string Unescape(string text) => text.Replace("\\n", "\n");
}
