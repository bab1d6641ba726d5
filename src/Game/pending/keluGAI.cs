/*
 * Takes analytics calls and drops them: the method bodies are empty, so arguments are neither
 * checked nor kept. The LogEvent overloads differ in whether action and label arrive as an enum, a
 * number or text.
 */
namespace Kelu.Game;

/// <summary>Analytics. No event leaves the device.</summary>
public static class keluGAI
{
    public static void LogEvent(KELU_GAI_CATEGORY eCategory, KELU_GAI_ACTION eAction, KELU_GAI_LABEL eLabel, int iValue = 0)
    {
    }

    /// <summary>
    /// An int in third place is the label, not the value: a call ending in 5 passes label 5 and
    /// value 0.
    /// </summary>
    public static void LogEvent(KELU_GAI_CATEGORY eCategory, KELU_GAI_ACTION eAction, int iLabel, int iValue = 0)
    {
    }

    public const string TemplatePath = "";

    public static SceneObject? s_prefabGAI;

    public static void Entry(SceneObject objOya) { }

    public static void LogEvent(KELU_GAI_CATEGORY eCategory, KELU_GAI_ACTION eAction, string strLabel) { }

    public static void LogEvent(KELU_GAI_CATEGORY eCategory, string strAction, KELU_GAI_LABEL eLabel) { }

    public static void SetRand_GAISend()
    {
    }

    public static void LogEvent_Recipe(KELU_GAI_CATEGORY eCategory, KELU_GAI_ACTION eAction, RECIPE_NO_DEF eRecipeNo) { }

    public static void LogScreen(KELU_GAI_SCENE eScene) { }
}
