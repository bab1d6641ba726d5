namespace Kelu.Game;

/// <summary>Stand-in for the external browser: no page opens.</summary>
public static class qzWebDisp
{
    public static void OpenWebBrowser(MENUCHOICE_MODE ePage) { }

    public static void windowOpenBrowser(string strURL) { }

    public static void OpenStorePage(string strProductCode) { }
}
