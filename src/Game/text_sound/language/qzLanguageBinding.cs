/*
 * Splits the device's locale into language and country and translates the result into the tags
 * that qzLanguage knows. InitLanguage must run before the language is asked for, as it fills the
 * shared buffer that CurrentLanguage reads. The player's country has its own slot there, filled
 * only by SetCurrentCountry and SetCountry and not from the locale. GetCountry_Enum looks that
 * code up in the country table.
 */
namespace Kelu.Game;

/// <summary>The device's language and the player's country.</summary>
public static class qzLanguageBinding
{
    /// <summary>
    /// The first three values index m_strLangBuff_Array, and MAX gives its length.
    /// </summary>
    public enum eLANG_TYPE
    {
        _LANGUAGEBASE,
        _LANGUAGE,
        _COUNTRY,
        MAX,
    }

    /// <summary>The tag of a device language that the game lacks; it is no language's tag.</summary>
    internal const string UnsupportedTag = "us";

    sealed record QZ_COUNTRY_DATA(COUNTRY_CODE m_eCountry = COUNTRY_CODE.NONE, string m_strCountryCode = "");

    /// <summary>
    /// Slots are null until they are set. An unset country matches no row and is reported as NONE.
    /// </summary>
    static readonly string?[] m_strLangBuff_Array = new string?[(int)eLANG_TYPE.MAX];

    /// <summary>
    /// Searched by country or by code, and the first match wins, so the order of the rows doesn't
    /// matter. The empty rows pair NONE with "": SetCountry(NONE) therefore clears the code.
    /// </summary>
    static readonly QZ_COUNTRY_DATA[] m_clsCountry_Array =
    [
        new(),
        new(COUNTRY_CODE.UNITED_STATES, "US"),
        new(COUNTRY_CODE.INDIA, "IN"),
        new(COUNTRY_CODE.INDONESIA, "ID"),
        new(COUNTRY_CODE.AUSTRALIA, "AU"),
        new(COUNTRY_CODE.KAZAKHSTAN, "KZ"),
        new(COUNTRY_CODE.CANADA, "CA"),
        new(COUNTRY_CODE.THAILAND, "TH"),
        new(COUNTRY_CODE.TANZANIA_UNITED_REPUBLIC_OF, "TZ"),
        new(COUNTRY_CODE.CHINA, "CN"),
        new(COUNTRY_CODE.TURKEY, "TR"),
        new(COUNTRY_CODE.NIGERIA, "NG"),
        new(COUNTRY_CODE.JAPAN, "JP"),
        new(COUNTRY_CODE.NEW_ZEALAND, "NZ"),
        new(COUNTRY_CODE.PAKISTAN, "PK"),
        new(COUNTRY_CODE.PHILIPPINES, "PH"),
        new(COUNTRY_CODE.VIET_NAM, "VN"),
        new(COUNTRY_CODE.MALAYSIA, "MY"),
        new(COUNTRY_CODE.SOUTH_AFRICA, "ZA"),
        new(COUNTRY_CODE.MEXICO, "MX"),
        new(COUNTRY_CODE.RUSSIAN_FEDERATION, "RU"),
        new(),
    ];

    public static void InitLanguage()
    {
        var (language, country) = SplitLocale(Application.Language);
        m_strLangBuff_Array[(int)eLANG_TYPE._LANGUAGEBASE] = language;
        // The country is joined on only where it selects another language: "pt-BR" is kept as
        // "ptBR", while "en-US" becomes plain "en".
        m_strLangBuff_Array[(int)eLANG_TYPE._LANGUAGE] =
            (language, country) is ("zh", _) or ("pt", "BR") or ("es", "MX") ? language + country : language;
    }

    public static string? CurrentLanguage_Type(eLANG_TYPE eType) => m_strLangBuff_Array[(int)eType];

    /// <summary>The device's language, with its country where that makes another language of it: "en", "zhTW".</summary>
    public static string? CurrentLanguage_base() => CurrentLanguage_Type(eLANG_TYPE._LANGUAGE);

    /// <summary>The tag of the device's language.</summary>
    public static string CurrentLanguage() => getChgString(CurrentLanguage_base());

    public static string? CurrentCountry() => CurrentLanguage_Type(eLANG_TYPE._COUNTRY);

    /// <summary>
    /// Upper case is needed because the table is compared exactly: "jp" is stored as "JP" and then
    /// found as JAPAN.
    /// </summary>
    public static void SetCurrentCountry(string strCountry) =>
        m_strLangBuff_Array[(int)eLANG_TYPE._COUNTRY] = strCountry.ToUpperInvariant();

    public static void SetCountry(COUNTRY_CODE eCountry)
    {
        // A value without a row, such as MAX, leaves the current country unchanged.
        if (Array.Find(m_clsCountry_Array, row => row.m_eCountry == eCountry) is { } found)
            SetCurrentCountry(found.m_strCountryCode);
    }

    public static COUNTRY_CODE GetCountry_Enum() =>
        Array.Find(m_clsCountry_Array, row => row.m_strCountryCode == CurrentCountry())?.m_eCountry ?? COUNTRY_CODE.NONE;

    /// <summary>Reads "pt-BR", "zh_TW.UTF-8" or "zh-Hant". A Chinese script that is named counts as its main country.</summary>
    static (string Language, string Country) SplitLocale(string locale)
    {
        // The encoding or modifier goes first, so "zh_TW.UTF-8" leaves "ZH" and "TW".
        string[] parts = locale.Split('.', '@')[0].ToUpperInvariant().Split('-', '_');
        // The length test skips a script between language and country: "zh-Hant-HK" yields "HK",
        // which is kept, while "zh-Hant" alone yields "" and becomes "TW" below.
        string country = parts.Skip(1).FirstOrDefault(part => part.Length == 2) ?? "";
        if (parts.Contains("HANS"))
            country = "CN";
        else if (parts.Contains("HANT") && country != "HK")
            country = "TW";
        return (parts[0].ToLowerInvariant(), country);
    }

    /// <summary>
    /// Null, as before InitLanguage, falls through to UnsupportedTag like any unlisted language.
    /// </summary>
    static string getChgString(string? deviceLanguage) => deviceLanguage switch
    {
        "zhTW" or "zhHK" => "zh-Hant",
        "zhCN" => "zh-Hans",
        "ptBR" => "br",
        "esMX" => "mx",
        "in" or "id" => "id", // Older systems still report the code that was withdrawn.
        "fil" or "tl" => "tl",
        "ja" or "en" or "fr" or "de" or "it" or "es" or "pt" or "ko" or "ar" or "cs" or "nl" or "hi" or "ms" or "fa" or "pl"
            or "ru" or "th" or "tr" or "vi" => deviceLanguage,
        _ => UnsupportedTag,
    };
}
