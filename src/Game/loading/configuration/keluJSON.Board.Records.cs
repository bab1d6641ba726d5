namespace Kelu.Game;

// A page of the information board is a list of texts: four with a fixed meaning, and any number that start with a code.
public static partial class keluJSON
{
    /// <summary>PARA00 is the page's link, PARA01 the last version that an emergency concerns.</summary>
    public enum KELU_JSON_INFO_INDEX { MODE, TEX, PARA00, PARA01 }

    public enum KELU_JSON_INFO_MODE { NONE, NOTOUCH, STORE, URL, EMERGENCY }

    public enum BUTTON_TYPE_DEF { NONE, TYPE01, TYPE02, TYPE03, MAX }

    public enum JSON_CODE
    {
        NONE, VERSION, VERSION02, DISP_PER, DISP_OFF, BTN_SELECT, LANGUAGE, COUNTRY, INFO_SAVE_CNT, SAVE_PER_VIEW, SAVE_PER_TOUCH,
        SKIP_1_25_0, END,
    }

    /// <summary>The named counters in the save; every other name stands for the last.</summary>
    public enum JSON_INFO_SAVE_CNT { NONE, PUZZLE, MAX }

    // The places of the blank-separated words of three codes.
    enum VERSION2_DEF { CODE, OPERATOR, VERSION, MAX }

    enum SAVE_PER_DEF { SAVE_ID, CNT_MAX, NEXT_PER, MAX }

    enum DATETIME_DEF { DATE, TIME, PER }

    const string m_strCountryAll = "ALL";
    const string STR_BUTTON_TYPE_HEAD = " TYPE_";
    const string s_strInfo_URL_Stickers = "Stickers_img";
    const string UpdatePicture = "Update_img";
    const string EndOfPage = "_END";

    static readonly string[] s_strInfoModeName = ["", "NOTOUCH", "STORE", "URL", "EMERGENCY"];

    /// <summary>By <see cref="JSON_CODE"/>. The trailing blanks belong to the codes.</summary>
    static readonly string[] s_strCODE_Array =
    [
        "", "#Ver", "#@Ver ", "#DISP_PER ", "#DISP_OFF ", "#BTN_SELECT", "#LANGUAGE", "#COUNTRY", "#INFO_SAVE_CNT",
        "#SAVE_PER_VIEW ", "#SAVE_PER_TOUCH ", "#SKIP_1_25_0", "",
    ];

    static readonly string[] s_strInfoSaveCnt_Array = ["NONE", "PUZZLE", ""];

    /// <summary>Placeholders for the device's country.</summary>
    static readonly string[] s_strCODE_URL_Array = ["QZ_Country"];

    /// <summary>The information board.</summary>
    public sealed class KELU_JSON_INFO_DATA
    {
        public readonly List<KELU_JSON_INFO_DATA_ONE> m_list_InfoOne = [];

        /// <summary>The loader's results for the pictures; null until they are asked for.</summary>
        public QZ_FILE_SERVER_DATA?[]? m_clsFileData_Array;

        public string m_strURL_Sticker = "";
    }

    /// <summary>One page of the board.</summary>
    public sealed class KELU_JSON_INFO_DATA_ONE
    {
        /// <summary>The fields, with language and country filled in.</summary>
        public readonly List<string> m_list_Info = [];

        /// <summary>The fields as the file has them.</summary>
        public readonly List<string> m_list_InfoBase = [];

        public readonly List<KELU_JSON_SAVE_DATA> m_clsJsonSaveData_List = [];
        public BUTTON_TYPE_DEF m_eButtonType;

        internal KELU_JSON_INFO_MODE Mode =>
            (KELU_JSON_INFO_MODE)Math.Max(0, Array.IndexOf(s_strInfoModeName, this[KELU_JSON_INFO_INDEX.MODE]));

        internal bool IsUpdateNotice =>
            Mode == KELU_JSON_INFO_MODE.STORE && this[KELU_JSON_INFO_INDEX.TEX].Contains(UpdatePicture);

        /// <summary>A field that the page lacks is empty.</summary>
        internal string this[KELU_JSON_INFO_INDEX index] => m_list_Info.ElementAtOrDefault((int)index) ?? "";

        /// <summary>What follows the code, and then <paramref name="keyword"/>, in each field that starts with them.</summary>
        internal IEnumerable<string> ValuesOf(JSON_CODE code, string keyword = "") =>
            m_list_Info.Select(text => After(TextOf(code) + keyword, text)).OfType<string>();

        internal KELU_JSON_SAVE_DATA? RuleOf(JSON_CODE code) => m_clsJsonSaveData_List.Find(rule => rule.m_eJsonCode == code);
    }

    /// <summary>
    /// Ties a page to a counter in the save. Once the counter has reached its maximum, the page shows only with that chance.
    /// </summary>
    public sealed record KELU_JSON_SAVE_DATA(
        JSON_CODE m_eJsonCode, int m_iIntoSaveNo, int m_iIntoSave_CntMax, int m_iIntoSave_NextPer = 0);

    static string TextOf(JSON_CODE code) => s_strCODE_Array[(int)code];

    /// <summary>The rest of a text that starts with the head; else null.</summary>
    static string? After(string head, string text) =>
        text.StartsWith(head, StringComparison.Ordinal) ? text[head.Length..] : null;

    static int? NumberIn(string? text) => int.TryParse(text, out int number) ? number : null;
}
