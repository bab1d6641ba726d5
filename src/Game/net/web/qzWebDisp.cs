namespace Kelu.Game;

/// <summary>Opens pages in the player's browser. An address that is missing or no web address opens nothing.</summary>
public static class qzWebDisp
{
    public static void windowOpenBrowser(string? webUrl) => Application.OpenPage(webUrl);

    public static void OpenWebBrowser(WEBDISP_PAGE mode) => windowOpenBrowser(qzWebUrlTable.getWebURL(mode));

    public static void OpenWebBrowserSNS(WEBDISP_PAGE openSns) => windowOpenBrowser(qzWebUrlTable.getSNSUrl(openSns));

    /// <summary>Whether the makers have a page with their news in the net, and it can be reached.</summary>
    public static bool HasNotices =>
        qzSnsIF.isNetOn() && qzWebUrlTable.getWebURL(WEBDISP_PAGE._INFOMATION).StartsWith("http", StringComparison.Ordinal);

    /// <summary>Whether there is a store page that can be opened.</summary>
    public static bool HasAppStore(string appName) => qzWebUrlTable.getStoreUrl(appName) != "";

    public static void OpenAppStore(string appName) => windowOpenBrowser(qzWebUrlTable.getStoreUrl(appName));
}
