using static Kelu.Game.MENU_SelectLanguage.LANGUAGE_CODE;
using Code = Kelu.Game.MENU_SelectLanguage.LANGUAGE_CODE;

namespace Kelu.Game;

/// <summary>A language as its own readers know it: its name, and its word for OK ("kettei").</summary>
public sealed record SELECT_LANG_FONT_DATA(Code LangCode, string Font_LangName, string Font_Kettei = "OK") : IShared;

/// <summary>The languages in the order in which they are listed.</summary>
public static class MENU_SelectLanguage_Tbl
{
    static readonly SELECT_LANG_FONT_DATA[] LANGUAGE_DISP_FONT_TBL =
    [
        new(JAPANESE, "にほんご", "けってい"), new(JAPANESE_KANJI, "日本語", "決定"), new(ENGLISH, "English"),
        new(FRENCH, "Français"), new(GERMAN, "Deutsch"), new(ITALIAN, "Italiano"), new(SPANISH, "Español", "Vale"),
        new(MEXICANOS, "Español (Mexico)\u3000", "Vale"), new(PORTUGUESE, "Português"), new(BRASIL, "Português (Brazil)"),
        new(KOREAN, "한국어", "결정"), new(SIMP_CHINESE, "簡体中文", "決定"), new(TRAD_CHINESE, "繁体中文", "決定"),
        new(ARABIC, "Arabic", "موافقة"), new(CZECH, "Czech"), new(DUTCH, "Dutch"), new(FILIPINO, "Filipino"),
        new(HINDI, "Hindi", "ठीक है"), new(INDONESIAN, "Indonesian"), new(MALAY, "Malay"), new(PERSIAN, "Persian", "تأیید"),
        new(POLISH, "Polish"), new(RUSSIAN, "Russian"), new(THAI, "Thai", "ตกลง"), new(TURKISH, "Turkish", "Tamam"),
        new(VIETNAMESE, "Vietnamese"),
    ];

    public static int GetLangTblMax() => LANGUAGE_DISP_FONT_TBL.Length;

    public static Code GetLangCode(int row) => LANGUAGE_DISP_FONT_TBL[row].LangCode;

    public static int GetLangTblNo(Code code) => Array.FindIndex(LANGUAGE_DISP_FONT_TBL, row => row.LangCode == code);

    public static string GetLangName(Code code) =>
        LANGUAGE_DISP_FONT_TBL.ElementAtOrDefault(GetLangTblNo(code))?.Font_LangName ?? "";

    public static string GetLangKettei(Code code) =>
        LANGUAGE_DISP_FONT_TBL.ElementAtOrDefault(GetLangTblNo(code))?.Font_Kettei ?? "";
}
