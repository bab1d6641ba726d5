/*
 * Answers the screens' questions about the current board, loads its pictures and counts how often
 * its pages are used. Queries look a page up by its zero-based place and fall back to a neutral
 * value when the board or page is missing. LoadInfo stores a result array on the board, whose
 * places match the page list; the state queries, EntryInfoBoard's callers and the analytics report
 * depend on that match. The counting methods find a page's rule and pass it to the save through
 * Count.
 */
namespace Kelu.Game;

// The information board as the screens see it, once start-up has handed it to the menu system.
public static partial class keluJSON
{
    const float PictureTimeOut = 10;

    /// <summary>The classes of loading time that analytics tell apart, in seconds.</summary>
    static readonly int[] LoadTimeBounds = [1, 3, 10, 20, 30];

    /// <summary>
    /// Fetched from the menu system on each use, so no query here holds on to an old board; null is
    /// an expected answer.
    /// </summary>
    static KELU_JSON_INFO_DATA? Board => _MenuSystem.GET_MM_INFO_JSON();

    public static KELU_JSON_INFO_DATA? GetInfoAll(KELU_JSON_DATA? record) => record?.m_clsInfoAll;

    public static KELU_JSON_INFO_DATA_ONE? GetInfo_PageData(int page) => PageOf(Board, page);

    public static int GetInfo_PageMax() => GetInfo_PageMax(Board);

    public static int GetInfo_PageMax(KELU_JSON_INFO_DATA? board) => board?.m_list_InfoOne.Count ?? 0;

    public static KELU_JSON_INFO_MODE GetInfo_Mode(int page) => GetInfo_PageData(page)?.Mode ?? KELU_JSON_INFO_MODE.NONE;

    public static string GetInfo_Texture(int page) => GetInfo_Texture(Board, page);

    /// <summary>
    /// Takes the board as an argument, so a board that is not the menu system's can be asked too.
    /// </summary>
    public static string GetInfo_Texture(KELU_JSON_INFO_DATA? board, int page) =>
        PageOf(board, page)?[KELU_JSON_INFO_INDEX.TEX] ?? "";

    public static string GetInfo_StoreUrl(int page) => GetInfo_StoreUrl(Board, page);

    public static string GetInfo_StoreUrl(KELU_JSON_INFO_DATA? board, int page) =>
        PageOf(board, page)?[KELU_JSON_INFO_INDEX.PARA00] ?? "";

    public static string GetInfo_Url(int page) => GetInfo_StoreUrl(page);

    public static BUTTON_TYPE_DEF GetInfo_BtnSelect(int page) => GetInfo_PageData(page)?.m_eButtonType ?? BUTTON_TYPE_DEF.NONE;

    /// <summary>
    /// Only an emergency page lacks the button; a missing page has mode NONE and therefore gets
    /// one.
    /// </summary>
    public static bool IsInfo_CloseButton(int page) => GetInfo_Mode(page) != KELU_JSON_INFO_MODE.EMERGENCY;

    /// <summary>Despite its name: false when the page announces an update.</summary>
    public static bool IsInfo_UpdateVersion(int page) => GetInfo_PageData(page)?.IsUpdateNotice != true;

    /// <summary>Despite its name: false when any page announces an update.</summary>
    public static bool IsInfo_UpdateVersion() => Board?.m_list_InfoOne.Exists(page => page.IsUpdateNotice) != true;

    public static string GetInfo_StickerURL() => Board?.m_strURL_Sticker ?? "";

    /// <summary>Copies a template and puts the page's picture on it.</summary>
    public static SceneObject EntryInfoBoard(SceneObject template, QZ_FILE_SERVER_DATA?[] results, int page)
    {
        var copy = template.Copy();
        // Without a picture at this place, because it failed, is not loaded or lies outside the
        // array, the copy keeps the template's look.
        if (results.ElementAtOrDefault(page)?.m_texData is not { } picture) return copy;

        var renderer = copy.GetInTree<Renderer>();
        // The new sprite takes over the old one's size, so the picture fills the template's area
        // whatever its own dimensions; its own size serves only when there was no sprite.
        if (renderer is SpriteRenderer sprite) sprite.Sprite = new(picture.Name, picture, sprite.Sprite?.Size ?? picture.Size);
        else renderer?.Material.Texture = picture;
        return copy;
    }

    /// <summary>Counts towards the end of a page that has a named counter; false when it has none.</summary>
    public static bool AddInfo_SaveData(int page, int add = 1) =>
        GetInfo_PageData(page)?.RuleOf(JSON_CODE.INFO_SAVE_CNT) is { m_iIntoSaveNo: > 0, m_iIntoSave_CntMax: > 0 } rule
            && Count(rule, add);

    /// <summary>
    /// Unset (-1) means no page or no named counter. AddInfo_SaveDataMax may pass that on as the
    /// amount, but AddInfo_SaveData refuses the same page before it reaches the save.
    /// </summary>
    public static int GetInfo_SaveDataMax(JSON_CODE code, int page) =>
        GetInfo_PageData(page)?.RuleOf(JSON_CODE.INFO_SAVE_CNT) is { m_iIntoSaveNo: > 0 } rule ? rule.m_iIntoSave_CntMax : Unset;

    /// <summary>Retires a page that has a named counter for good.</summary>
    public static bool AddInfo_SaveDataMax(int page) =>
        AddInfo_SaveData(page, GetInfo_SaveDataMax(JSON_CODE.INFO_SAVE_CNT, page));

    public static bool AddInfo_SaveData_View(int page) => Count(GetInfo_PageData(page)?.RuleOf(JSON_CODE.SAVE_PER_VIEW), 1);

    public static bool AddInfo_SaveData_Touch(int page) => Count(GetInfo_PageData(page)?.RuleOf(JSON_CODE.SAVE_PER_TOUCH), 1);

    /// <summary>Starts fetching the pages' pictures; false when there are no pages.</summary>
    public static bool LoadInfo()
    {
        if (Board is not { m_list_InfoOne: { Count: > 0 } pages } board) return false;
        // One request per page in page order, then an empty one as end marker: three pages make
        // four requests and four result places. Changing the page list afterwards would break the
        // match between page and picture.
        QZ_FILE_SERVER_PARA[] requests =
            [.. pages.Select(page => new QZ_FILE_SERVER_PARA(page[KELU_JSON_INFO_INDEX.TEX], QZ_FILEIO_SERVER_TYPE.TEXTURE)),
                new()];
        board.m_clsFileData_Array = new QZ_FILE_SERVER_DATA?[requests.Length];
        qzFileIO_Server.LoadServer_TimeOut(requests, board.m_clsFileData_Array, _MainSystem.GetObj_MainSystem(), PictureTimeOut);
        return true;
    }

    /// <summary>
    /// True from the moment LoadInfo sets the array, and still true once loading has ended;
    /// IsLoad_InfoStat tells the two apart.
    /// </summary>
    public static bool IsLoadInfo_Start() => GetLoad_InfoData() is not null;

    public static QZ_FILEIO_SERVER_STATE IsLoad_InfoStat() =>
        GetInfo_PageMax() == 0 ? QZ_FILEIO_SERVER_STATE.ERROR : qzFileIO_Server.IsFileIOServer_End(GetLoad_InfoData());

    public static QZ_FILE_SERVER_DATA?[]? GetLoad_InfoData() => Board?.m_clsFileData_Array;

    /// <summary>
    /// A time-out outranks an error, and both outrank the time. The bounds must stay ascending
    /// because the first one above the time wins: 0.5 gives "01", exactly 3 gives "10", and 30 or
    /// more gives "30OVER".
    /// </summary>
    public static string GetLoadTime_String(float seconds, bool error, bool timeOut) =>
        timeOut ? "TIMEOUT"
        : error ? "ERROR"
        : LoadTimeBounds.Where(bound => seconds < bound).Select(bound => $"{bound:00}").FirstOrDefault("30OVER");

    /// <summary>Tells analytics how the pictures loaded: the first failure, or else the longest time.</summary>
    public static void SetGAI_Load_InfoStat()
    {
        if (GetInfo_PageMax() == 0) return;
        if (IsLoad_InfoStat() == QZ_FILEIO_SERVER_STATE.LOAD)
        {
            qzDebug.Warning("keluJSON SetGAI_Load_InfoStat() 読み込みが完了していません。");
            return;
        }

        var results = GetLoad_InfoData() ?? [];
        // Only the first failure in page order sets the label, so a later time-out behind a plain
        // error is reported as "ERROR".
        var failed = Array.Find(results, result => result?.m_eLoadState == QZ_FILEIO_SERVER_STATE.ERROR);
        // Places without a result are ignored by Max; if none has one, the time is 0.
        float longest = results.Max(result => result?.m_fLoadTime) ?? 0;
        string label = GetLoadTime_String(longest, failed is not null, failed is { m_bTimeOut: true });
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_TIMEJIMG, KELU_GAI_ACTION.eACTION_COMPLETE, label);
    }

    static KELU_JSON_INFO_DATA_ONE? PageOf(KELU_JSON_INFO_DATA? board, int page) =>
        board?.m_list_InfoOne.ElementAtOrDefault(page);

    /// <summary>
    /// True means that the page has such a rule; it does not tell whether the counter changed. The
    /// rule's maximum goes along with the amount on each call.
    /// </summary>
    static bool Count(KELU_JSON_SAVE_DATA? rule, int add)
    {
        if (rule is null) return false;
        keluSaveData.ADD_SAVE_JSON_INFO_CNT(rule.m_iIntoSaveNo, add, rule.m_iIntoSave_CntMax);
        return true;
    }
}
