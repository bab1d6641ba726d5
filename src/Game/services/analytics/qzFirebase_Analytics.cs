namespace Kelu.Game;

/// <summary>Gives screens and events the names by which an analytics service knows them.</summary>
public static class qzFirebase_Analytics
{
    /// <summary>Takes each name with its value. The game attaches no service.</summary>
    public static Action<string, int>? Service { get; set; }

    public static void LogScreen(string strScreen) => Service?.Invoke($"A1_{strScreen}", 0);

    public static void LogEvent(string category_eve, string event_cs1_eve, string name_para, int value) => Service?.Invoke(
        $"{category_eve.Replace("eCATEGORY", "A0")}{ActionPart(event_cs1_eve)}{LabelPart(name_para)}".Replace('.', '_'), value);

    /// <summary>A version number becomes two digits for each of its three parts.</summary>
    static string ActionPart(string action)
    {
        if (action.Contains("eACTION")) return action.Replace("eACTION", "");
        if (action.Split('.') is not { Length: 3 } version) return $"_{action}";
        return "_" + string.Concat(version.Select(part => $"{(int.TryParse(part, out int number) ? number : 0):00}"));
    }

    static string LabelPart(string label) => label.Contains("eLABEL") ? $"_{label.Replace("eLABEL", "")}" : $"__{label}";
}
