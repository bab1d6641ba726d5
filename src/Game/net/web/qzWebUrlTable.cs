/*
 * Puts together two kinds of address. The game's own pages and films get a query with platform,
 * country and language, read anew on each call, so a changed setting shows in the next address.
 * Other sites go through Link, which gives an empty text while its server is not set. A wrong page
 * or menu choice mostly does not throw: Invalid logs a warning and a fallback is used.
 */
using static Kelu.Game.WEBDISP_PAGE;

namespace Kelu.Game;

/// <summary>
/// Builds the addresses of web pages. Pages on other people's sites are reached through the server "links", which forwards
/// to them; their addresses are empty while it is not set.
/// </summary>
public static class qzWebUrlTable
{
    public enum MOVIE_TYPE { RECIPE, KELU, ZORVELLI, _MAX }

    /// <summary>
    /// Opens the query with "?", so it has to stand before the other pieces, which begin with
    /// "&amp;".
    /// </summary>
    const string platform = "?PLATFORM=android";
    const string c_sDisplayUrlExtend = ".html";
    const string InvalidChoice = "choise mode is Invalid!!!";
    const int StorefrontOnly = 1;

    /// <summary>
    /// Indexed by the value of WEBDISP_PAGE, so the order must match its first four members.
    /// </summary>
    static readonly string[] m_sPageFileNameTbl = ["_MANUAL/manual", "_INFO/information", "_PB/policy", "_RIYOU/riyou"];

    static bool IsJapanese => qzLanguage.GetSysLanguage() == LANGUAGE_CODE.JAPANESE;

    /// <summary>
    /// An unknown country leaves the value empty but keeps the key.
    /// </summary>
    static string Country => "&COUNTRY=" + Uri.EscapeDataString(qzLanguage.GetSysCountry_Name() ?? "");

    static string Version => "&VER=" + _QZ_SYSINC.KELU_VERSION_APL;

    static string Wifi => qzSnsIF.isWifiOn() ? "&WIFI=1" : "&WIFI=0";

    public static string getWebURL(WEBDISP_PAGE mode)
    {
        string page = qzServerPath_Def.SERVER_WEB_URL + GetPage(mode);
        string language = GetLang(mode);
        string rest = $"{c_sDisplayUrlExtend}{platform}{Country}&LANG={language}";
        // The news page names its language in the query only; the others also carry it in the file
        // name. With a language name of "ja" that gives "information.html" against
        // "manualja.html".
        return mode == _INFOMATION ? page + rest + Version + Wifi : page + language + rest;
    }

    public static string GetPage(WEBDISP_PAGE mode) =>
        m_sPageFileNameTbl[(int)(mode is >= _MANUAL and <= _RIYOU ? mode : Invalid(_RIYOU))];

    /// <summary>The legal pages exist in Japanese and English only.</summary>
    public static string GetLang(WEBDISP_PAGE mode) => mode switch
    {
        _MANUAL or _INFOMATION => qzLanguage.GetSysLanguage_FileName(),
        _POLICY or _RIYOU => qzLanguage.GetSysLanguage_FileName(IsJapanese ? LANGUAGE_CODE.JAPANESE : LANGUAGE_CODE.ENGLISH),
        _ => Invalid(qzLanguage.GetSysLanguage_FileName()),
    };

    public static WEBDISP_PAGE chg_CHOICEToWEBPAGE(MENUCHOICE_MODE mode) => mode switch
    {
        MENUCHOICE_MODE.MANUAL => _MANUAL,
        MENUCHOICE_MODE.INFORMATION => _INFOMATION,
        MENUCHOICE_MODE.PPOLICY => _POLICY,
        MENUCHOICE_MODE.RIYOU => _RIYOU,
        _ => Invalid(_RIYOU),
    };

    /// <summary>
    /// Null for a page that is no social one, but empty when the links server is not set; neither
    /// opens anything.
    /// </summary>
    public static string? getSNSUrl(WEBDISP_PAGE openSns) => openSns switch
    {
        _FACEBOOK => Link(IsJapanese ? "facebook/ja" : "facebook/en"),
        _TWITTER => Link(IsJapanese ? "twitter/ja" : "twitter/en"),
        _WEIBO => Link("weibo"),
        _EVERYPLAY => Link("videos"),
        _GOOGLE_PLUS => Link("google-plus"),
        _ => null,
    };

    public static string getStoreUrl(string appName) => Link("store/" + Product(appName));

    public static string getCanvasUrl(string appName) => Link("canvas/" + Product(appName));

    /// <summary>
    /// The number counts from 0 while the address counts from 1, so no 0 asks for MNO=1. ZORVELLI
    /// ignores it.
    /// </summary>
    public static string getString_Movie_URL(MOVIE_TYPE typ, int no)
    {
        if (typ == MOVIE_TYPE.ZORVELLI) return Link("partner");
        string page = typ == MOVIE_TYPE.RECIPE ? qzServerPath_Def.GetZorvelliMoviePath() : qzServerPath_Def.GetKeluMoviePath();
        return $"{page}{platform}{Version}{Country}&MNO={no + 1}&LANG={qzLanguage.GetSysLanguage_FileName()}{Wifi}";
    }

    /// <summary>The online store of the player's country: with mode 1 its front page, else the product's page in it.</summary>
    public static string SayHelloOpenAmazon(string appName, int mode) =>
        Link($"storefront/{Storefront(qzLanguage.GetSysCountry_Name())}/{(mode == StorefrontOnly ? "" : Product(appName))}");

    /// <summary>
    /// Countries without a store of their own here share another's, as "AT" gets "de"; null and
    /// unlisted ones get "us".
    /// </summary>
    static string Storefront(string? country) => country switch
    {
        "BE" or "MC" or "FR" or "LU" or "CH" => "fr",
        "TK" or "NU" or "NZ" or "AU" or "NF" or "CX" or "CC" or "CK" => "au",
        "ES" or "AD" => "es",
        "BR" => "br",
        "AT" or "DE" or "LI" => "de",
        "JP" => "jp",
        "JE" or "IE" or "GG" or "GB" or "IM" or "GI" => "gb",
        "VA" or "SM" or "IT" => "it",
        "CA" => "ca",
        "CN" => "cn",
        _ => "us",
    };

    /// <summary>
    /// Any name but this game's own leads to the one "sibling" page.
    /// </summary>
    static string Product(string appName) => appName == qzServerPath_Def.SERVER_APL_NAME ? appName : "sibling";

    /// <summary>
    /// Nothing is put between root and path, so the root must end in a slash.
    /// </summary>
    static string Link(string path) => Servers.Current.Root("links") is { Length: > 0 } root ? root + path : "";

    /// <summary>
    /// Returns its argument unchanged, so it can stand inside an expression of any type.
    /// </summary>
    static T Invalid<T>(T fallback)
    {
        qzDebug.Warning(InvalidChoice);
        return fallback;
    }
}
