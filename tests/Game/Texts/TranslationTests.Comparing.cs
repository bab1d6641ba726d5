/*
 * Compares the texts of one language with the English ones and yields a sentence for each fault,
 * made for the person who corrects the file. Compare goes through the lists, keyed tables and
 * pages: it checks that the file exists, then that its entries are the same and in the same order,
 * and then each text that both have. FaultsOf judges a single pair of texts with the help of the
 * small methods and patterns below it. The sentences are produced lazily, while the caller
 * enumerates them.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Kelu.Tests;

// Compares the texts of a language with the English ones.
public partial class TranslationTests
{
    /// <summary>
    /// Begins the comment in which a file names its texts that are rightly the same as in English, parted by "|".
    /// </summary>
    const string AsInEnglish = "// As in English:";

    /// <summary>Names that no language translates.</summary>
    static readonly HashSet<string> s_names = ["Kelu", "Brom", "OK", "ID", "Facebook", "Zorvelli"];

    /// <summary>The words for a finger on a screen, where the English speaks of the mouse.</summary>
    static readonly Dictionary<string, string> s_fingerWords = new()
    {
        ["_jp"] = "タップ|タッチ|たっぷ|たっち",
        ["_jpk"] = "タップ|タッチ",
        ["_fr"] = "tapote|touche l|touchez",
        ["_de"] = @"\b(an)?tipp|berühr",
        ["_it"] = @"\btocca",
        ["_sp"] = @"\btoca\b|\btoque\b",
        ["_mx"] = @"\btoca\b|\btoque\b",
        ["_pt"] = @"\btoca\b|\btoque\b",
        ["_br"] = @"\btoca\b|\btoque\b",
        ["_kr"] = "탭|터치",
        ["_ck"] = "轻触|轻点|触摸|点触",
        ["_cn"] = "輕觸|輕點|觸摸|點觸",
        ["_ar"] = "المس|اضغط بإصبع",
        ["_cs"] = "klepn|ťukn|dotkn",
        ["_nl"] = @"\btik\b|\braak\b",
        ["_tl"] = @"\bi-?tap\b",
        ["_hi"] = "टैप|छुएं|छूएँ",
        ["_id"] = @"\bketuk|\bsentuh",
        ["_ms"] = @"\bketik\b|\bsentuh",
        ["_fa"] = "لمس",
        ["_pl"] = "stukn|dotkn",
        ["_ru"] = "коснись|тапн",
        ["_th"] = "แตะ",
        ["_tr"] = "dokun",
        ["_vi"] = @"\bchạm\b",
    };

    /// <summary>A letter that shows which font writes the language; the others can do with Latin letters alone.</summary>
    static readonly Dictionary<string, int> s_typicalLetters = new()
    {
        ["ja"] = 'あ', ["ko"] = '가', ["zh-Hans"] = '的', ["zh-Hant"] = '的', ["ar"] = 'ب', ["fa"] = 'ب', ["hi"] = 'क', ["th"] = 'ก',
        ["vi"] = 'ạ',
    };

    /// <summary>
    /// Entries are matched by identifier or key, not by position. A text under a misspelt name is
    /// therefore reported twice: once as missing, and once as not in the English file.
    /// </summary>
    static IEnumerable<string> Compare(Translation language)
    {
        string tag = TagOf(language);
        foreach (string table in (string[])[.. Translation.Lists, .. Translation.KeyedTables, .. Translation.Pages])
        {
            string file = $"{table}{language.Suffix}.txt";
            // Read gives null when there is no file. One sentence then stands for the whole table,
            // instead of one for each entry.
            if (language.Read(table) is not { } texts)
            {
                yield return $"{file} is missing.";
                continue;
            }

            var originals = s_english.Read(table)!;
            foreach (string entry in originals.Keys.Except(texts.Keys))
                yield return $"{file}, {entry}: is missing. English: {Shown(originals[entry])}";
            foreach (string entry in texts.Keys.Except(originals.Keys))
                yield return $"{file}, {entry}: is not in the English file. Remove it, or correct its name.";
            // Both sides are cut down to the entries that they share, so a missing or surplus one
            // does not also count as a wrong order: a, b, c against a, c, x compares a, c with a,
            // c. This relies on the dictionaries yielding their entries in the order in which they
            // were added.
            if (!originals.Keys.Where(texts.ContainsKey).SequenceEqual(texts.Keys.Where(originals.ContainsKey)))
                yield return $"{file}: the entries stand in another order than in English.";

            // Without such a comment the note is empty and the array holds one empty string, which
            // excuses nothing.
            string[] asInEnglish = language.Note(table, AsInEnglish).Split('|', StringSplitOptions.TrimEntries);
            foreach (var (entry, original) in originals)
            {
                if (!texts.TryGetValue(entry, out string? text)) continue;
                // The excuse is compared in the form that Shown gives, the same that the message
                // prints, so it can be copied from there.
                if (text == original && IsEnglish(text) && !asInEnglish.Contains(Shown(text)))
                    yield return $"{file}, {entry}: is still English ({Shown(text)}). "
                        + $"If that is right, add it at the top to \"{AsInEnglish} … | …\"";
                foreach (string fault in FaultsOf(text, original, language.Suffix, tag))
                    yield return $"{file}, {entry}: {fault} ({Shown(text)})";
            }
        }
    }

    static IEnumerable<string> FaultsOf(string text, string original, string suffix, string tag)
    {
        // "-" marks an entry that is never shown, so the other rules do not apply to it.
        if (original == "-")
        {
            if (text != "-") yield return "is never shown: keep the \"-\"";
            yield break;
        }
        if (string.IsNullOrWhiteSpace(text)) yield return "is empty";
        // Placeholders sorts what it finds, so a translation may reorder "{0} of {1}" to "{1}:
        // {0}", but may not drop or double one.
        if (!Placeholders(text).SequenceEqual(Placeholders(original)))
            yield return $"needs the placeholders of the English text: {Shown(original)}";
        if (text.EndsWith('\n') != original.EndsWith('\n') || text.StartsWith('\n') != original.StartsWith('\n'))
            yield return "begins and ends with a line break exactly where the English text does";
        if (text != text.Trim(' ') && original == original.Trim(' ')) yield return "has a space at its beginning or end";
        // The part before the first ", " names a picture and has to stay letter for letter.
        if (original.StartsWith('#') && text.Split(", ")[0] != original.Split(", ")[0])
            yield return $"begins with \"{original.Split(", ")[0]}, \", the name of a picture";
        if (original.StartsWith("- ") != text.StartsWith("- "))
            yield return "is a point (\"- \") exactly where the English text is one";
        if (FingerWordIn(text, original, suffix) is { } word)
            yield return $"speaks of a finger (\"{word}\"), but the game is played with a mouse";
        if (UnpartedThai().IsMatch(text))
            yield return "has no marks between its words: run tools/check-texts th, and commit what it changes";
        // Runes keep characters beyond the 16-bit range whole, where single chars would split them
        // into halves that no font can show.
        string lacking = string.Concat(text.EnumerateRunes().Distinct().Where(letter => !IsInFont(letter, tag)));
        if (lacking != "") yield return $"has characters that the language's font lacks: {lacking}";
    }

    /// <summary>
    /// A text counts as English only if it has a word of two or more letters that is not in
    /// s_names, so "OK" or "{0}" may stay the same.
    /// </summary>
    static bool IsEnglish(string text) => Words().Matches(text).Any(word => !s_names.Contains(word.Value));

    static IEnumerable<string> Placeholders(string text) => Placeholder().Matches(text).Select(found => found.Value).Order();

    /// <summary>
    /// Gives the finger word as it stands in the text, or null. It looks only where the English
    /// names a gesture of the mouse and none of a finger, so an original such as "Click or tap"
    /// allows both. A suffix without an entry in s_fingerWords is not checked.
    /// </summary>
    static string? FingerWordIn(string text, string original, string suffix) =>
        GestureOfMouse().IsMatch(original) && !GestureOfFinger().IsMatch(original)
        && s_fingerWords.TryGetValue(suffix, out string? words)
        && Regex.Match(text, words, RegexOptions.IgnoreCase) is { Success: true } found ? found.Value : null;

    /// <summary>Whether a character has a picture, and a letter one in the same font as the language's other letters.</summary>
    static bool IsInFont(Rune character, string tag)
    {
        if (!Fonts.CanShow(character.ToString())) return false;
        // Digits, signs and ASCII letters may come from any font. Other letters must come from the
        // font that also writes the language's typical letter, or é where none is listed, or else
        // one word would mix two fonts.
        if (character.IsAscii || !Rune.IsLetter(character)) return true;
        return Fonts.For(character, tag, null) == Fonts.For(new(s_typicalLetters.GetValueOrDefault(tag, 'é')), tag, null);
    }

    [GeneratedRegex(@"\{[^}]*\}")]
    private static partial Regex Placeholder();

    /// <summary>
    /// Counts an unbroken run of 25 or more characters from the Thai block; any other character
    /// between them, such as a mark or a space, ends the run.
    /// </summary>
    [GeneratedRegex(@"[\u0E00-\u0E7F]{25,}")]
    private static partial Regex UnpartedThai();

    [GeneratedRegex(@"\p{L}{2,}")]
    private static partial Regex Words();

    /// <summary>
    /// Only the beginning of a word is fixed, so "clicking" and "dragged" match as well.
    /// </summary>
    [GeneratedRegex(@"\b(click|drag|hold|swipe|mouse)", RegexOptions.IgnoreCase)]
    private static partial Regex GestureOfMouse();

    [GeneratedRegex(@"\b(tap|touch|finger)", RegexOptions.IgnoreCase)]
    private static partial Regex GestureOfFinger();
}
