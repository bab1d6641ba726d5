namespace Kelu.Tests;

// Texts shrink to fit their boxes. This finds those that get too small to be read, or much smaller than they were designed.
public partial class TranslationTests
{
    /// <summary>The smallest letters that are read with ease, on a screen that is 640 units high.</summary>
    const float ReadingSize = 14;

    /// <summary>How far a text may shrink below the size that it was designed for.</summary>
    const float SmallestShare = 0.65f;

    static readonly Lazy<List<TextPlace>> s_places = new(TextPlace.ReadAll);

    static IEnumerable<string> Measure(Translation language)
    {
        string tag = TagOf(language);
        foreach (string table in (string[])[.. Translation.Lists, .. Translation.KeyedTables])
        {
            var originals = s_english.Read(table)!;
            foreach (var (entry, text) in language.Read(table) ?? [])
            {
                if (!originals.TryGetValue(entry, out string? original)) continue;
                string name = $"{table} {entry.Split(' ')[^1]}";
                var places = s_places.Value.FindAll(place => place.Entries.Contains(name));
                foreach (string wording in text.Split('|'))
                {
                    var (fault, share) = places.Count > 0 ? WorstOf(places, wording, tag) : Beside(original, wording, tag);
                    if (share >= 1) continue;
                    yield return $"{table}{language.Suffix}.txt, {entry}: about {Math.Ceiling(wording.Length * (1 - share))} of "
                        + $"{wording.Length} letters too long {fault} ({Shown(wording)})";
                }
            }
        }
    }

    /// <summary>The place that a text fits worst, and which share of its letters fits there.</summary>
    static (string Fault, float Share) WorstOf(List<TextPlace> places, string text, string tag) => places
        .Select(place =>
        {
            float shown = place.ShownSize(text, tag), usual = place.Block.Size * place.Scale;
            float share = shown / MathF.Min(usual, MathF.Max(ReadingSize, SmallestShare * usual));
            // Where lines break, letters that shrink gain room in both directions.
            return (Fault: $"for {place.Path}", Share: place.Block.Wraps ? share * share : share);
        })
        .MinBy(found => found.Share);

    /// <summary>Where no test shows a text, it may be somewhat longer than the English one.</summary>
    static (string Fault, float Share) Beside(string original, string text, string tag)
    {
        const float Longer = 1.7f, AnyWay = 100;
        return ("beside the English text", (Longer * WidthOf(original, "en") + AnyWay) / WidthOf(text, tag));

        static float WidthOf(string words, string language) =>
            new TextLayout(new(words, FontTextTemplates.UsualSize) { Language = language }).Size.X;
    }
}
