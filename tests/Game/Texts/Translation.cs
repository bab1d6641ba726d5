using System.Text.RegularExpressions;

namespace Kelu.Tests;

/// <summary>The texts of one language beside the English ones that they translate.</summary>
/// <param name="Suffix">That of the language's folder and files, such as "_de"; "_jpk" is Japanese with kanji.</param>
sealed record Translation(string Suffix)
{
    public const string English = "_us", Kanji = "_jpk";

    /// <summary>The tables, and the pages that come with the game.</summary>
    public static readonly string[] Lists =
    [
        qzTextManager.keluTextTable, qzTextManager.RecipeName, qzTextManager.KeluMessage, qzTextManager.SnsMessage,
        qzTextManager.FarmFishingName,
    ];

    public static readonly string[] KeyedTables = [qzTextManager.MgName, qzTextManager.IngredName];

    public static readonly string[] Pages = ["manual", "policy", "riyou"];

    static readonly string s_folder = Path.Combine(AssetFiles.Folder, "Languages");

    public static IEnumerable<string> AllSuffixes => qzLanguage.m_strLangName_Array.Where(suffix => suffix != "").Append(Kanji);

    public bool Exists => Directory.Exists(Path.Combine(s_folder, Suffix));

    public LANGUAGE_CODE Code =>
        Suffix == Kanji ? LANGUAGE_CODE.JAPANESE : (LANGUAGE_CODE)Array.IndexOf(qzLanguage.m_strLangName_Array, Suffix);

    /// <summary>
    /// The texts of a table by their identifiers ("12 BNS_HAYAI") or keys; of a page by the numbers of their lines.
    /// </summary>
    public Dictionary<string, string>? Read(string table)
    {
        string file = FileOf(table);
        if (!File.Exists(file)) return null;
        string contents = File.ReadAllText(file);
        if (Pages.Contains(table))
            return TextFile.ReadList(contents).Index().ToDictionary(line => $"line {line.Index + 1}", line => line.Item);

        var texts = new Dictionary<string, string>();
        if (KeyedTables.Contains(table))
        {
            foreach (var (key, text) in TextFile.ReadKeyed(contents)) texts.TryAdd(key, text);
        }
        else
        {
            string[] pieces = Regex.Split(contents, @"^// (\d+ \w+)[^\r\n]*$", RegexOptions.Multiline);
            foreach (string[] entry in pieces[1..].Chunk(2))
                texts.TryAdd(entry[0], TextFile.ReadList(entry[1]).FirstOrDefault(""));
        }
        return texts;
    }

    /// <summary>What follows the first line of a table that begins so.</summary>
    public string Note(string table, string beginning) =>
        File.ReadLines(FileOf(table)).FirstOrDefault(line => line.StartsWith(beginning, StringComparison.Ordinal))?
            [beginning.Length..] ?? "";

    string FileOf(string table) => Path.Combine(s_folder, Suffix, $"{table}{Suffix}.txt");
}
