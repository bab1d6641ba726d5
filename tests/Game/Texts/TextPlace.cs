using System.Globalization;

namespace Kelu.Tests;

/// <summary>A place for texts on some screen, and the entries of the tables that stand there, as "table entry".</summary>
/// <param name="Scale">From the text's own units to a screen that is 640 units high.</param>
sealed record TextPlace(TextBlock Block, float Scale, string Path, HashSet<string> Entries)
{
    /// <summary>All places that tools/find-text-places has found.</summary>
    public static List<TextPlace> ReadAll()
    {
        using var stream = typeof(TextPlace).Assembly.GetManifestResourceStream("places.txt")!;
        var places = new List<TextPlace>();
        foreach (string line in new StreamReader(stream).ReadToEnd().Split('\n'))
        {
            string[] words = line.Trim().Split(' ');
            if (line.StartsWith("  "))
                places[^1].Entries.UnionWith(words[1..].Select(entry => $"{words[0]} {entry}"));
            else if (line != "" && !line.StartsWith("//"))
                places.Add(Place(words));
        }
        return places;
    }

    /// <summary>The height of the letters in which a text would stand here, on a screen that is 640 units high.</summary>
    public float ShownSize(string text, string language) =>
        Scale * new TextLayout(Block with { Text = text, Language = language }).FittedSize;

    static TextPlace Place(string[] words)
    {
        float Number(int word) => float.Parse(words[word], CultureInfo.InvariantCulture);
        var block = new TextBlock("", Number(0))
        {
            Box = new(Number(1), Number(2)),
            Wraps = words[3] == "wraps",
            LineSpacing = Number(4),
        };
        return new(block, Number(5), string.Join(' ', words[6..]), []);
    }
}
