/*
 * Turns a flat list of texts into board pages: SplitIntoPages cuts it at the end marks, and
 * NewPage keeps the raw fields beside a filled copy. setJSON_Info appends its pages, while
 * setJSON_InfoAdd inserts at page numbers that count the pages already present, so the order of
 * these calls decides the result. SetInfoLanguge later refills the current board from the raw
 * fields.
 */
namespace Kelu.Game;

// From the file's lists of texts to the pages of the information board.
public static partial class keluJSON
{
    public static KELU_JSON_STATE setJSON_Info(KELU_JSON_DATA record, string key)
    {
        if (!key.Contains("Info_") || Member(record, key) is not { } texts) return KELU_JSON_STATE.ERROR;
        record.m_clsInfoAll.m_list_InfoOne.AddRange(SplitIntoPages(texts).Select(NewPage));
        return KELU_JSON_STATE.SUCCESS;
    }

    /// <summary>
    /// Inserts pages whose mode is followed by their page number, as in "STORE2". A number past the end appends.
    /// </summary>
    public static KELU_JSON_STATE setJSON_InfoAdd(KELU_JSON_DATA record, string key)
    {
        if (!record.Root.HasMembers) qzDebug.Warning(NoData);
        if (record.Root[key] is not { } texts) return KELU_JSON_STATE.ERROR;

        var pages = record.m_clsInfoAll.m_list_InfoOne;
        foreach (var fields in SplitIntoPages(texts))
        {
            // An unusable head ends the reading, but pages inserted before it stay and the answer
            // is still SUCCESS.
            if (SplitHead(fields[0]) is not var (mode, number)) break;
            fields[0] = mode;
            // With three pages, "STORE2" goes to index 1, ahead of the former second page, and
            // "STORE9" is cut to index 3.
            pages.Insert(Math.Min(number - 1, pages.Count), NewPage(fields));
        }

        return KELU_JSON_STATE.SUCCESS;
    }

    /// <summary>Fills the current display language into the board's pages anew.</summary>
    public static void SetInfoLanguge()
    {
        foreach (var page in Board?.m_list_InfoOne ?? [])
        {
            page.m_list_Info.Clear();
            page.m_list_Info.AddRange(page.m_list_InfoBase.Select(WithLanguage));
        }
    }

    static (string Mode, int Number)? SplitHead(string head)
    {
        // The empty first name is skipped because every text starts with it.
        if (s_strInfoModeName.Skip(1).FirstOrDefault(name => After(name, head) is not null) is not { } mode)
        {
            qzDebug.Warning("keluJSON : setJSON_InfoAdd() 未対応文字列です。");
            return null;
        }

        int number = NumberIn(After(mode, head)) ?? 0;
        if (number >= 1) return (mode, number);
        qzDebug.Warning($"keluJSON : setJSON_InfoAdd() ページ番号がおかしいです。{number}");
        return null;
    }

    /// <summary>
    /// The first empty text ends the list. "STORE", "a", "_END", "URL", "_END" gives two pages; the
    /// empty third is dropped, so callers can rely on fields[0].
    /// </summary>
    static List<List<string>> SplitIntoPages(JsonTree texts)
    {
        List<List<string>> pages = [[]];
        foreach (string text in texts.Items.Select(item => item.Text).TakeWhile(text => text != ""))
        {
            if (text == EndOfPage) pages.Add([]);
            else pages[^1].Add(text);
        }

        return pages.FindAll(fields => fields.Count > 0);
    }

    static KELU_JSON_INFO_DATA_ONE NewPage(List<string> fields)
    {
        var page = new KELU_JSON_INFO_DATA_ONE();
        page.m_list_InfoBase.AddRange(fields);
        page.m_list_Info.AddRange(fields.Select(WithLanguage).Select(WithCountry));
        return page;
    }

    /// <summary>
    /// Only the first '*' gives way to the language name; a text without one is returned unchanged.
    /// </summary>
    static string WithLanguage(string text) =>
        text.Split('*') is [var before, var after, ..] ? before + qzLanguage.GetSysLanguage_FileName() + after : text;

    static string WithCountry(string text)
    {
        string country = qzLanguage.GetSysCountry_Name() is { Length: > 0 } code ? code.ToLowerInvariant() : "us";
        return s_strCODE_URL_Array.Aggregate(text, (filled, placeholder) => filled.Replace(placeholder, country));
    }
}
