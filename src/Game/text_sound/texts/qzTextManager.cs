/*
 * Loads the texts of the display language from files and answers look-ups by place in a list or by
 * key in a dictionary. Initialize fills the static tables one after another through makeTable and
 * makeHashTable; both get the language's own file and the English one from Read and let TextFile
 * split them. The getters then go through Line or Entry, which log a warning and return null for
 * an unknown place or key, while FindTextMgName stays silent. Until Initialize has run, the tables
 * are null and look-ups give null without a warning, except GetTextMgName(string).
 */
using System.Runtime.CompilerServices;

namespace Kelu.Game;

/// <summary>
/// Holds the seven text tables of the display language. What a language lacks is read in English, and the log says so.
/// </summary>
public static class qzTextManager
{
    /// <summary>
    /// These constants are file names as well: PathIn builds each path from one of them and the
    /// language's suffix, so a changed value needs renamed files.
    /// </summary>
    public const string keluTextTable = "keluTextTable";
    public const string MgName = "MgName";
    public const string IngredName = "IngredName";
    public const string RecipeName = "RecipeName";
    public const string KeluMessage = "KeluMessage";
    public const string SnsMessage = "Sys";
    public const string FarmFishingName = "FarmFishingName";
    /// <summary>
    /// Counts only at the very start of a line. With a space before it the line is kept as a text,
    /// which in a list table shifts all that follow.
    /// </summary>
    public const string m_Comment = "//";

    public static readonly string m_Folder = _Qv_Folder.TEXT;

    static List<string>? m_TextTable;
    static Dictionary<string, string>? m_TextTableMgName;
    static Dictionary<string, string>? m_TextTableIngredName;
    static List<string>? m_TextTableRecipeName;
    static List<string>? m_TextTableKeluMessage;
    static List<string>? m_TextTableSnsMessage;
    static List<string>? m_TextTableHarvest;

    /// <summary>Loads the tables of the current display language, whatever <paramref name="lang"/> says.</summary>
    public static bool Initialize(LANGUAGE_CODE lang)
    {
        // Fresh tables keep a second call from appending to the first one's texts. The load below
        // stops at the first failure, so if RecipeName can't be read, that table and the three
        // after it stay empty, and look-ups in them warn instead of finding null tables.
        m_TextTable = [];
        m_TextTableMgName = [];
        m_TextTableIngredName = [];
        m_TextTableRecipeName = [];
        m_TextTableKeluMessage = [];
        m_TextTableSnsMessage = [];
        m_TextTableHarvest = [];

        // A missing file ends the load; the game goes on with the tables it has.
        _ = makeTable(keluTextTable, m_TextTable)
            && makeHashTable(MgName, m_TextTableMgName)
            && makeHashTable(IngredName, m_TextTableIngredName)
            && makeTable(RecipeName, m_TextTableRecipeName)
            && makeTable(KeluMessage, m_TextTableKeluMessage)
            && makeTable(SnsMessage, m_TextTableSnsMessage)
            && makeTable(FarmFishingName, m_TextTableHarvest);
        return true;
    }

    public static string? GetText(int idx) => Line(m_TextTable, idx);

    public static string? GetTextRecipeName(int idx) => Line(m_TextTableRecipeName, idx);

    public static string? GetTextKeluMessage(int idx) => Line(m_TextTableKeluMessage, idx);

    public static string? GetTextSysMessage(int idx) => Line(m_TextTableSnsMessage, idx);

    public static string? GetTestHarvest(int idx) => Line(m_TextTableHarvest, idx);

    /// <summary>The name of variant <paramref name="ino"/> of a mini-game, else that of its variant 0.</summary>
    public static string? GetTextMgName(int gameTrueNo, int ino) =>
        FindTextMgName(gameTrueNo, ino) ?? Entry(m_TextTableMgName, MgKey(gameTrueNo, 0));

    /// <summary>Null if the variant has no name of its own.</summary>
    public static string? FindTextMgName(int gameTrueNo, int variant) =>
        m_TextTableMgName?.GetValueOrDefault(MgKey(gameTrueNo, variant));

    /// <summary>
    /// Unlike GetTextMgName, doesn't fall back to variant 0, though its warning carries that
    /// method's name.
    /// </summary>
    public static string? GetTextMgNameTest(int gameTrueNo, int ino) =>
        Entry(m_TextTableMgName, MgKey(gameTrueNo, ino), nameof(GetTextMgName));

    /// <summary>
    /// Before the load the key itself comes back, so callers get something to show; afterwards an
    /// unknown key gives null.
    /// </summary>
    public static string? GetTextMgName(string key) => m_TextTableMgName == null ? key : Entry(m_TextTableMgName, key);

    public static string? GetTextIngredName(int idx) => Entry(m_TextTableIngredName, idx.ToString());

    /// <summary>
    /// Game 12 and variant 3 give "_12_3". The words that games share stand under game 0 with a
    /// word for the variant, such as "_0_Combo".
    /// </summary>
    static string MgKey(int game, int variant) => $"_{game}_{variant}";

    /// <summary>
    /// The compiler fills in asker with the calling getter's name, so the warning tells which table
    /// was asked.
    /// </summary>
    static string? Line(List<string>? table, int index, [CallerMemberName] string asker = "")
    {
        if (table == null)
            return null;
        if (index >= 0 && index < table.Count)
            return table[index];
        qzDebug.Warning($"{asker}( {index} ) out of range");
        return null;
    }

    static string? Entry(Dictionary<string, string>? table, string key, [CallerMemberName] string asker = "")
    {
        if (table == null)
            return null;
        if (!table.TryGetValue(key, out string? text))
            qzDebug.Warning($"{asker}( {key} ) not Registerd Text");
        return text;
    }

    static string getLangName() => qzLanguage.GetSysLanguage_FileName_Text();

    /// <summary>
    /// Expects an empty table, since its count is compared with the English one. False only if
    /// neither file could be read.
    /// </summary>
    static bool makeTable(string name, List<string> table)
    {
        if (Read(name) is not var (own, english))
            return false;
        table.AddRange(TextFile.ReadList(own));
        if (english == null)
            return true;

        // The texts are found by their places, so one line too few or too many shifts all that follow.
        var original = TextFile.ReadList(english).ToList();
        // With 25 texts against 26 in English nothing tells which one is missing, so the whole
        // table is replaced rather than filled up.
        if (table.Count == original.Count)
            return true;
        Log.Warning(
            $"{PathIn(getLangName(), name)} has {table.Count} texts instead of {original.Count}, so it is read in English.");
        table.Clear();
        table.AddRange(original);
        return true;
    }

    static bool makeHashTable(string name, Dictionary<string, string> table)
    {
        if (Read(name) is not var (own, english))
            return false;
        foreach (var (key, text) in TextFile.ReadKeyed(own))
        {
            if (!table.TryAdd(key, text))
                qzDebug.Warning($"{name}: the key {key} stands twice; the first text is used.");
        }
        if (english == null)
            return true;

        // Count runs through the whole English file, and its TryAdd does the filling: it adds only
        // absent keys and so counts just those. A key with an empty text in the language's own
        // file is present and stays empty.
        int lacking = TextFile.ReadKeyed(english).Count(entry => table.TryAdd(entry.Key, entry.Text));
        if (lacking > 0)
            Log.Info($"{PathIn(getLangName(), name)} lacks {lacking} texts, which are read in English.");
        return true;
    }

    /// <summary>A table, and the English one to compare it with unless it is that itself.</summary>
    static (string Own, string? English)? Read(string name)
    {
        string path = PathIn(getLangName(), name);
        string englishPath = PathIn(qzLanguage.GetSysLanguage_FileName(LANGUAGE_CODE.ENGLISH), name);
        // English is loaded even when the own file exists, because the callers check against it.
        // It is null if the display language is English or the English file can't be read; then
        // the own texts go unchecked.
        string? own = qzFileIO.Load<string>(path), english = path == englishPath ? null : qzFileIO.Load<string>(englishPath);
        if (own != null)
            return (own, english);
        if (english == null)
        {
            qzDebug.Warning(path + " file not found.");
            return null;
        }
        Log.Info($"{path} is missing, so it is read in English.");
        // English now stands in as the own text, so there is nothing left to compare it with.
        return (english, null);
    }

    static string PathIn(string suffix, string name) => $"{m_Folder}{suffix}/{name}{suffix}";
}
