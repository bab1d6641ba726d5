/*
 * Holds the display, voice and title languages as static state and turns them into tags, file
 * suffixes and saved values. Every change runs through setLanguage, which takes a tag, finds its
 * index in Tags and derives the voice and title languages from the result. InitSysLanguage has to
 * run first, since it reads the device's locale into qzLanguageBinding and sets the starting
 * values. Tags and the suffix arrays are indexed by LANGUAGE_CODE, so their order must follow that
 * enum.
 */
using static Kelu.Game.LANGUAGE_CODE;

namespace Kelu.Game;

/// <summary>
/// The languages of the run: of the texts (display), of the voices and of the title's logo. After a change the caller
/// reloads texts and fonts.
/// </summary>
public static class qzLanguage
{
    public const string m_strLangNameKanji = "_jpk";

    /// <summary>The tag of Japanese for those who read kanji, where it is told apart.</summary>
    const string KanjiTag = "ja-Jpan";

    const string UnsupportedLanguage = "サポートしていない言語です。";

    /// <summary>The suffixes of text files, by language.</summary>
    public static readonly string[] m_strLangName_Array =
    [
        "_jp", "_us", "_fr", "_de", "_it", "_sp", "_pt", "_kr", "_ck", "_cn", "_ar", "_cs", "_nl",
        "_tl", "_hi", "_id", "_ms", "_fa", "_pl", "_ru", "_th", "_tr", "_vi", "_br", "_mx", "",
    ];

    /// <summary>The suffixes by which the servers know the languages.</summary>
    public static readonly string[] m_strLangName_Array_RDBLANG =
        [.. m_strLangName_Array.Select(suffix => suffix == "_de" ? "_gr" : suffix)];

    /// <summary>
    /// Ends after TRAD_CHINESE, which is enough because setLanguage picks voices no higher than
    /// KOREAN (7). German is "_ge" here but "_de" among the text files.
    /// </summary>
    public static readonly string[] m_strLangName_Array_Voice =
        ["_jp", "_us", "_fr", "_ge", "_it", "_sp", "_pt", "_kr", "_ck", "_cn", ""];

    /// <summary>
    /// Read in both directions: TagOf goes from language to tag, FindLanguage from tag to language.
    /// BRASIL (23) is "br" and MEXICANOS (24) is "mx"; MAX has no tag, so callers must not pass it
    /// to TagOf.
    /// </summary>
    static readonly string[] Tags =
    [
        "ja", "en", "fr", "de", "it", "es", "pt", "ko", "zh-Hans", "zh-Hant", "ar", "cs", "nl",
        "tl", "hi", "id", "ms", "fa", "pl", "ru", "th", "tr", "vi", "br", "mx",
    ];

    static LANGUAGE_CODE m_eLanguage_Voice;

    public static LANGUAGE_CODE m_eLanguage { get; private set; }

    public static LANGUAGE_CODE m_eLanguage_Title { get; private set; }

    /// <summary>Takes the saved language or, on the first start, the device's.</summary>
    public static void InitSysLanguage()
    {
        // English stands if the tag found below is unknown, because setLanguage then leaves the
        // display and voice languages as they are.
        m_eLanguage = m_eLanguage_Voice = m_eLanguage_Title = ENGLISH;
        qzLanguageBinding.InitLanguage();
        // Kept in a local because setLanguage hands the save a new language, while the kanji check
        // below still has to know whether it said MAX.
        var saved = keluSaveData.GET_SAVE_LANGUAGE();
        setLanguage(saved == MAX ? qzLanguageBinding.CurrentLanguage() : getLanguageName(saved));
        if (saved == MAX && Application.Language == KanjiTag)
            SetSysLanguage_Kanji(true);
    }

    public static void SetSysLanguage(LANGUAGE_CODE eLanguage) => setLanguage(getLanguageName(eLanguage));

    public static LANGUAGE_CODE GetSysLanguage() => m_eLanguage;

    /// <summary>The tag by which texts choose their letters.</summary>
    public static string TagOf(LANGUAGE_CODE language) => Tags[(int)language];

    public static LANGUAGE_CODE GetSysLanguage_Voice() => m_eLanguage_Voice;

    public static LANGUAGE_CODE GetSysLanguage_Title() => m_eLanguage_Title;

    public static string GetSysLanguage_FileName() => GetSysLanguage_FileName(m_eLanguage);

    public static string GetSysLanguage_FileName(LANGUAGE_CODE eLang)
    {
        // Anything outside the enum's languages, MAX included, gets the Japanese suffix after a
        // warning.
        if (IsSupported(eLang))
            return m_strLangName_Array[(int)eLang];
        qzDebug.Warning("サポートしていない言語コードです。" + eLang);
        return m_strLangName_Array[0];
    }

    public static string GetSysLanguage_FileName_Text() =>
        m_eLanguage == JAPANESE && IsSysLanguage_Kanji() ? m_strLangNameKanji : GetSysLanguage_FileName();

    public static string GetSysLanguage_FileName_Voice() => m_strLangName_Array_Voice[(int)m_eLanguage_Voice];

    public static string GetSysLanguage_FileName_RDBLANG() => m_strLangName_Array_RDBLANG[(int)m_eLanguage];

    /// <summary>The text suffix of the device's language.</summary>
    public static string GetSysLanguageBase_FileName() => GetSysLanguage_FileName(getLanguageToEnum(GetSysLanguage_Name()));

    public static string? GetSysLanguage_NameBase() =>
        qzLanguageBinding.CurrentLanguage_Type(qzLanguageBinding.eLANG_TYPE._LANGUAGEBASE);

    public static string GetSysLanguage_Name() => qzLanguageBinding.CurrentLanguage();

    /// <summary>
    /// Without save data the comparison with null is false, so plain Japanese is used.
    /// </summary>
    public static bool IsSysLanguage_Kanji() => keluSaveData.getKeluSAVEdata()?.m_ucLanguage_Kanji > 0;

    public static void SetSysLanguage_Kanji(bool bKanji) =>
        keluSaveData.getKeluSAVEdata()?.m_ucLanguage_Kanji = (byte)(bKanji ? 1 : 0);

    public static void SetSysCountry(COUNTRY_CODE eCountry) => qzLanguageBinding.SetCountry(eCountry);

    public static COUNTRY_CODE GetSysCountry() => qzLanguageBinding.GetCountry_Enum();

    public static string? GetSysCountry_Name() => qzLanguageBinding.CurrentCountry();

    static bool IsSupported(LANGUAGE_CODE language) => language is >= 0 and < MAX;

    static string? getLanguageName(LANGUAGE_CODE language)
    {
        if (IsSupported(language))
            return Tags[(int)language];
        qzDebug.Warning(UnsupportedLanguage + language);
        return null;
    }

    /// <summary>
    /// Unknown tags count as English here: "us", the tag for an unsupported device language, gives
    /// ENGLISH and so the suffix "_us".
    /// </summary>
    static LANGUAGE_CODE getLanguageToEnum(string tag) => FindLanguage(tag) ?? ENGLISH;

    /// <summary>
    /// Null is allowed and is simply not found; getLanguageName returns it for a language outside
    /// the range.
    /// </summary>
    static LANGUAGE_CODE? FindLanguage(string? tag)
    {
        int index = Array.IndexOf(Tags, tag);
        if (index >= 0)
            return (LANGUAGE_CODE)index;
        // A device in a language that the game lacks is nobody's mistake.
        if (tag == qzLanguageBinding.UnsupportedTag)
            qzDebug.Report(UnsupportedLanguage + tag);
        else
            qzDebug.Warning(UnsupportedLanguage + tag);
        return null;
    }

    static void setLanguage(string? tag)
    {
        // Reset before the lookup, so an unknown tag leaves the title in English whatever it was
        // before.
        m_eLanguage_Title = ENGLISH;
        if (FindLanguage(tag) is { } language)
        {
            m_eLanguage = language;
            // Voices and title logos exist for fewer languages than texts, and the rest fall back
            // to English. "fr" gives French voices and an English title; "zh-Hant" gives English
            // voices and a TRAD_CHINESE title.
            m_eLanguage_Voice = language is JAPANESE or KOREAN or FRENCH or GERMAN or ITALIAN or SPANISH ? language : ENGLISH;
            m_eLanguage_Title = language is JAPANESE or KOREAN or SIMP_CHINESE or TRAD_CHINESE ? language : ENGLISH;
        }
        TextRenderer.DefaultLanguage = Tags[(int)m_eLanguage];
        // Runs for an unknown tag too, so the save is given the language really in use and not
        // MAX.
        keluSaveData.SET_SAVE_LANGUAGE(m_eLanguage);
    }
}
