using Action = Kelu.Game.KELU_GAI_ACTION;
using Category = Kelu.Game.KELU_GAI_CATEGORY;
using Label = Kelu.Game.KELU_GAI_LABEL;

namespace Kelu.Game;

/// <summary>
/// Analytics: turns screen views and events into names, and passes on those of a run that chance has taken into the sample.
/// No service is attached to <see cref="qzFirebase_Analytics"/>, so nothing leaves the device.
/// </summary>
public static class keluGAI
{
    static readonly HashSet<KELU_GAI_SCENE> m_bRunScreen_List = [];
    static bool s_hasStarted;

    /// <summary>Screen views count from here on.</summary>
    public static void Entry() => s_hasStarted = true;

    /// <summary>Draws whether this run is in the sample. Once in, it stays in.</summary>
    public static void SetRand_GAISend()
    {
        if (qzRand.qzGetRand(1, 100) <= keluJSON.GetGaiParNum()) _MenuSystem.SET_MM_GAI_SEND_ON();
    }

    /// <summary>Only the first view of a screen in a run counts.</summary>
    public static void LogScreen(KELU_GAI_SCENE eScreenName)
    {
        if (s_hasStarted && m_bRunScreen_List.Add(eScreenName))
            logScreen(eScreenName == KELU_GAI_SCENE.MAX ? "" : $"{eScreenName}");
    }

    public static void logScreen(string strScreen)
    {
        if (_MenuSystem.CHK_MM_GAI_SEND_ON()) qzFirebase_Analytics.LogScreen(strScreen);
    }

    public static void LogEvent(Category eCategory, Action eAction, Label eLabel, int iValue = 0) =>
        logEvent(NameOf(eCategory), NameOf(eAction), NameOf(eLabel), iValue);

    public static void LogEvent(Category eCategory, Action eAction, int iLabel, int iValue = 0) =>
        logEvent(NameOf(eCategory), NameOf(eAction), Decimal(iLabel), iValue);

    public static void LogEvent(Category eCategory, int iAction, int iLabel, int iValue) =>
        logEvent(NameOf(eCategory), Decimal(iAction), Decimal(iLabel), iValue);

    public static void LogEvent(Category eCategory, Action eAction, string strLabel) =>
        LogEvent(eCategory, NameOf(eAction), strLabel);

    public static void LogEvent(Category eCategory, string strAction, Label eLabel) =>
        LogEvent(eCategory, strAction, NameOf(eLabel));

    public static void LogEvent(Category eCategory, string strAction, string strLabel) =>
        logEvent(NameOf(eCategory), strAction, strLabel, 0);

    public static void LogEvent_Recipe(Category eCategory, Action eAction, RECIPE_NO_DEF eRecipe) =>
        LogEvent(eCategory, eAction, $"{eRecipe}");

    public static void LogEvent_Recipe(Category eCategory, RECIPE_NO_DEF eRecipe, uint uiCount) =>
        LogEvent(eCategory, $"{eRecipe}", $"{uiCount}");

    /// <summary>A pair has one label, whichever of the two is the main dish.</summary>
    public static void LogEvent_Recipe(Category eCategory, RECIPE_NO_DEF eMain, RECIPE_NO_DEF eSub, int iValue)
    {
        var (main, side) = ((int)eMain, (int)eSub);
        string label = eSub == RECIPE_NO_DEF.NONE ? $"{main:000}-***" : $"{Math.Min(main, side):000}-{Math.Max(main, side):000}";
        logEvent(NameOf(eCategory), NameOf(Action.eACTION_RECIPE), label, iValue);
    }

    /// <summary>Until the configuration has said how large the sample is, every event is passed on.</summary>
    public static void logEvent(string strCategory, string strAction, string strLabel, int iValue)
    {
        if (_MenuSystem.GET_MENU_INFO().IsForSaveOnly) return;
        if (!keluJSON.IsJSON_Init() || _MenuSystem.CHK_MM_GAI_SEND_ON())
            qzFirebase_Analytics.LogEvent(strCategory, strAction, strLabel, iValue);
    }

    static string Decimal(int number) => number.ToString(System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>The member's name with no underscore but its first; MAX has none.</summary>
    static string NameOf<T>(T member) where T : Enum =>
        member.ToString().Split('_') is [var prefix, .. { Length: > 0 } rest] ? $"{prefix}_{string.Concat(rest)}" : "";
}
