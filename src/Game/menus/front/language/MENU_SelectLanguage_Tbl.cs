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
        new(MEXICANOS, "Español (México)"), new(PORTUGUESE, "Português"), new(BRASIL, "Português (Brasil)"),
        new(KOREAN, "한국어", "확인"), new(SIMP_CHINESE, "简体中文", "确定"), new(TRAD_CHINESE, "繁體中文", "確定"),
        new(ARABIC, "العربية", "حسنًا"), new(CZECH, "Čeština"), new(DUTCH, "Nederlands"), new(FILIPINO, "Filipino"),
        new(HINDI, "हिन्दी", "ठीक है"), new(INDONESIAN, "Bahasa Indonesia"), new(MALAY, "Bahasa Melayu"),
        new(PERSIAN, "فارسی", "تأیید"), new(POLISH, "Polski"), new(RUSSIAN, "Русский"), new(THAI, "ไทย", "ตกลง"),
        new(TURKISH, "Türkçe", "Tamam"), new(VIETNAMESE, "Tiếng Việt"),
    ];

    public static int GetLangTblMax() => LANGUAGE_DISP_FONT_TBL.Length;

    public static Code GetLangCode(int row) => LANGUAGE_DISP_FONT_TBL[row].LangCode;

    public static int GetLangTblNo(Code code) => Array.FindIndex(LANGUAGE_DISP_FONT_TBL, row => row.LangCode == code);

    public static string GetLangName(Code code) =>
        LANGUAGE_DISP_FONT_TBL.ElementAtOrDefault(GetLangTblNo(code))?.Font_LangName ?? "";

    public static string GetLangKettei(Code code) =>
        LANGUAGE_DISP_FONT_TBL.ElementAtOrDefault(GetLangTblNo(code))?.Font_Kettei ?? "";
}
