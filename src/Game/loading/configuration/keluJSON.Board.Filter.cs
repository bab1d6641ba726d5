/*
 * Thins out the pages of the information board. The way in is setJsonInfo, which runs the steps
 * over one list, mostly through Remove, so later steps see only the pages that are left. Saved
 * counters, the saved version, the country and random draws decide. Some steps do more than judge:
 * they set a page's button type, note the sticker address or add save rules to the page.
 */
using Page = Kelu.Game.keluJSON.KELU_JSON_INFO_DATA_ONE;

namespace Kelu.Game;

// Which pages this run shows. A "setInfo" step that takes a page answers whether the page has to go.
public static partial class keluJSON
{
    static string SavedVersion => VersionOf(keluSaveData.getKeluSAVEdata());

    /// <summary>Removes the pages that must not be shown. The order of the steps fixes the order of their random draws.</summary>
    public static void setJsonInfo(KELU_JSON_DATA record)
    {
        var pages = record.m_clsInfoAll.m_list_InfoOne;
        Remove(pages, setInfo_NoCode);
        Remove(pages, setInfo_Skip);
        // Comes before the version, chance and country steps, so a sticker page that they remove
        // still gives its address.
        getInfo_DataFirst(record.m_clsInfoAll);
        Remove(pages, setInfo_Emergency);
        Remove(pages, setInfo_Version);
        Remove(pages, setInfo_DispOff);
        Remove(pages, setInfo_DispPer);
        pages.ForEach(setInfo_BtnSelect);
        Remove(pages, setInfo_InfoSaveCnt);
        Remove(pages, setInfo_SaveCntPer);
        Remove(pages, setInfo_Country);
        // Has to follow the chance steps: it keeps the first such page left, so a page that lost
        // its draw must be gone by then.
        setInfo_DelPer(pages);
        if (_MenuSystem.CHK_MM_JSON_LOAD_OVER()) Remove(pages, setInfo_DelOshirase);
    }

    /// <summary>
    /// Goes backwards so that a removal doesn't shift the pages still to be asked. Within a step,
    /// draws and added rules therefore come from the last page to the first.
    /// </summary>
    static void Remove(List<Page> pages, Func<Page, bool> hasToGo)
    {
        for (int i = pages.Count - 1; i >= 0; i--)
            if (hasToGo(pages[i])) pages.RemoveAt(i);
    }

    /// <summary>A page without a picture goes too: its empty name would end the requests for all later pictures.</summary>
    static bool setInfo_NoCode(Page page) => page.Mode == KELU_JSON_INFO_MODE.NONE || page[KELU_JSON_INFO_INDEX.TEX] == "";

    static bool setInfo_Skip(Page page) => page.ValuesOf(JSON_CODE.SKIP_1_25_0).Any();

    static void getInfo_DataFirst(KELU_JSON_INFO_DATA board)
    {
        if (board.m_list_InfoOne.FindLast(page => page[KELU_JSON_INFO_INDEX.TEX].Contains(s_strInfo_URL_Stickers))
            is { } stickers)
            board.m_strURL_Sticker = stickers[KELU_JSON_INFO_INDEX.PARA00];
    }

    static bool setInfo_Emergency(Page page) =>
        page.Mode == KELU_JSON_INFO_MODE.EMERGENCY && !ReachesSavedVersion(page[KELU_JSON_INFO_INDEX.PARA01]);

    static bool setInfo_Version(Page page) =>
        (page.ValuesOf(JSON_CODE.VERSION).FirstOrDefault() is { Length: > 0 } highest && !ReachesSavedVersion(highest))
        || page.ValuesOf(JSON_CODE.VERSION02).Any(FailsComparison);

    /// <summary>
    /// False when either version is empty. An emergency page then goes, and so does one with a
    /// VERSION limit, whereas an empty limit isn't tested at all.
    /// </summary>
    static bool ReachesSavedVersion(string version) =>
        version != "" && SavedVersion != "" && qzSystem.GetVersion_Int(version) >= qzSystem.GetVersion_Int(SavedVersion);

    static bool FailsComparison(string condition)
    {
        // The code is put back in front because the VERSION2_DEF positions count the words of the
        // whole field.
        string[] words = (TextOf(JSON_CODE.VERSION02) + condition).Split(' ');
        if (words.Length < (int)VERSION2_DEF.MAX)
        {
            qzDebug.Error($"keluJSON : the version condition \"{condition}\" is incomplete.");
            return false;
        }

        var comparison = qzMath.GetCompOperator_Enum(words[(int)VERSION2_DEF.OPERATOR]);
        // An operator that isn't known leaves the page in, as does an incomplete condition above.
        return comparison != qzMath.eCOMP_OPERATOR.NONE && !qzMath.Is_CompOperator(
            comparison, qzSystem.GetVersion_Int(SavedVersion), qzSystem.GetVersion_Int(words[(int)VERSION2_DEF.VERSION]));
    }

    /// <summary>
    /// Draws only if the page has a readable number. With 30, a draw of 12 keeps the page and one
    /// of 75 removes it.
    /// </summary>
    static bool setInfo_DispPer(Page page) =>
        page.ValuesOf(JSON_CODE.DISP_PER).Select(NumberIn).FirstOrDefault(number => number is not null) is { } percentage
        && percentage < qzRand.qzGetRand(100);

    static void setInfo_BtnSelect(Page page)
    {
        if (page.ValuesOf(JSON_CODE.BTN_SELECT).FirstOrDefault() is not { } rest) return;
        // Without the head the type is TYPE01; with the head but no readable number it is 0, which
        // then goes through the range test.
        var type =
            After(STR_BUTTON_TYPE_HEAD, rest) is { } number ? (BUTTON_TYPE_DEF)(NumberIn(number) ?? 0) : BUTTON_TYPE_DEF.TYPE01;
        bool known = type is >= 0 and < BUTTON_TYPE_DEF.MAX;
        if (!known) qzDebug.Warning($"keluJSON : there is no button type {type}.");
        page.m_eButtonType = known ? type : BUTTON_TYPE_DEF.TYPE01;
    }

    static bool setInfo_InfoSaveCnt(Page page)
    {
        if (page.ValuesOf(JSON_CODE.INFO_SAVE_CNT, " ").FirstOrDefault() is not { } rest) return false;
        int counter = Array.FindIndex(s_strInfoSaveCnt_Array, name => After(name, rest) is not null);
        // The pattern drops the one character between the counter's name and its digits. Without a
        // readable number the page stays and gets no rule.
        if (After(s_strInfoSaveCnt_Array[counter], rest) is not [_, .. var digits] || NumberIn(digits) is not { } maximum)
        {
            qzDebug.Warning($"keluJSON : the counter \"{rest}\" has no maximum.");
            return false;
        }

        page.m_clsJsonSaveData_List.Add(new(JSON_CODE.INFO_SAVE_CNT, counter, maximum));
        return keluSaveData.GET_SAVE_JSON_INFO_CNT(counter) >= maximum;
    }

    static bool setInfo_SaveCntPer(Page page) => page.m_list_Info.Exists(text =>
        IsWornOut(page, JSON_CODE.SAVE_PER_VIEW, text) || IsWornOut(page, JSON_CODE.SAVE_PER_TOUCH, text));

    /// <summary>Adds the rule of a field that starts with the code. A malformed rule takes its page with it.</summary>
    static bool IsWornOut(Page page, JSON_CODE code, string text)
    {
        if (After(TextOf(code), text) is not { } rest) return false;
        if (qzSystem.GetStringToIntlist(rest) is not { Count: >= (int)SAVE_PER_DEF.MAX } numbers) return true;

        var rule = new KELU_JSON_SAVE_DATA(
            code, numbers[(int)SAVE_PER_DEF.SAVE_ID], numbers[(int)SAVE_PER_DEF.CNT_MAX], numbers[(int)SAVE_PER_DEF.NEXT_PER]);
        if (rule.m_iIntoSaveNo is < 0 or >= keluSaveData.SAVE_JSON_CNTMAX) return true;

        page.m_clsJsonSaveData_List.Add(rule);
        // Below the maximum there is no draw. With a maximum of 5 and a chance of 20, counts 0 to
        // 4 keep the page, and from 5 on it needs a successful draw.
        return keluSaveData.GET_SAVE_JSON_INFO_CNT(rule.m_iIntoSaveNo) >= rule.m_iIntoSave_CntMax
            && !qzRand.IsGetRandPer(rule.m_iIntoSave_NextPer);
    }

    static bool setInfo_Country(Page page) =>
        page.ValuesOf(JSON_CODE.COUNTRY, " ").FirstOrDefault(value => value != m_strCountryAll) is { } country
        && country != qzLanguage.GetSysCountry_Name();

    /// <summary>Of the pages that show by chance, one a run is enough.</summary>
    static void setInfo_DelPer(List<Page> pages)
    {
        JSON_CODE[] byChance = [JSON_CODE.DISP_PER, JSON_CODE.SAVE_PER_TOUCH, JSON_CODE.SAVE_PER_VIEW];
        // FindAll answers a new list, so removing from pages doesn't disturb the loop.
        foreach (var page in pages.FindAll(page => byChance.Any(code => page.ValuesOf(code).Any())).Skip(1)) pages.Remove(page);
    }

    /// <summary>On a slow connection only the notice of an update is worth its picture.</summary>
    static bool setInfo_DelOshirase(Page page) => !page.m_list_Info.Exists(text => text.Contains(UpdatePicture));
}
