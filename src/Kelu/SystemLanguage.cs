using System.Runtime.InteropServices;

namespace Kelu;

/// <summary>The user's language. The program runs without culture data, so it asks the system itself.</summary>
static class SystemLanguage
{
    const int LongestName = 85;

    /// <summary>A tag such as "pt-BR".</summary>
    public static string Tag => (OperatingSystem.IsWindows() ? OfWindows() : OfEnvironment()) ?? "en";

    static string? OfEnvironment()
    {
        string[] variables = ["LC_ALL", "LC_MESSAGES", "LANG"];
        string? locale = variables.Select(Environment.GetEnvironmentVariable)
            .FirstOrDefault(value => !string.IsNullOrEmpty(value));
        string? name = locale?.Split('.', '@')[0].Replace('_', '-');
        return name is "C" or "POSIX" ? null : name;
    }

    static string? OfWindows()
    {
        var name = new char[LongestName];
        int length = GetUserDefaultLocaleName(name, name.Length);
        return length > 1 ? new string(name, 0, length - 1) : null;
    }

    [DllImport("kernel32", CharSet = CharSet.Unicode)]
    static extern int GetUserDefaultLocaleName([Out] char[] name, int length);
}
