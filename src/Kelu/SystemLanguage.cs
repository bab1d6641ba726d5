using System.Runtime.InteropServices;

namespace Kelu;

/// <summary>
/// The language in which the system speaks to the user. The program runs without culture data, so it asks itself.
/// </summary>
static class SystemLanguage
{
    /// <summary>A tag such as "pt-BR".</summary>
    public static string Tag =>
        (OperatingSystem.IsWindows() ? OfWindows() : OperatingSystem.IsMacOS() ? OfMac() : null) ?? OfEnvironment() ?? "en";

    internal static string? OfEnvironment()
    {
        string[] variables = ["LC_ALL", "LC_MESSAGES", "LANG"];
        string? locale = variables.Select(Environment.GetEnvironmentVariable)
            .FirstOrDefault(value => !string.IsNullOrEmpty(value));
        string? name = locale?.Split('.', '@')[0].Replace('_', '-');
        return name is "C" or "POSIX" ? null : name;
    }

    // Not the format of dates and numbers, which follows the region.
    static string? OfWindows()
    {
        const uint byName = 8;
        var names = new char[1024];
        int length = names.Length;
        return GetUserPreferredUILanguages(byName, out _, names, ref length) ? FirstOf(names) : null;
    }

    // A program that was started from the Finder has no language in its environment.
    static string? OfMac()
    {
        const uint utf8 = 0x08000100;
        nint languages = CFLocaleCopyPreferredLanguages();
        if (languages == 0) return null;
        byte[] name = new byte[256];
        bool isNamed = CFArrayGetCount(languages) > 0
            && CFStringGetCString(CFArrayGetValueAtIndex(languages, 0), name, name.Length, utf8) != 0;
        CFRelease(languages);
        return isNamed ? FirstOf(Array.ConvertAll(name, letter => (char)letter)) : null;
    }

    static string? FirstOf(char[] names) => new string(names).Split('\0')[0] is { Length: > 0 } first ? first : null;

    [DllImport("kernel32", CharSet = CharSet.Unicode)]
    static extern bool GetUserPreferredUILanguages(uint form, out uint count, [Out] char[] names, ref int length);

    const string CoreFoundation = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";

    [DllImport(CoreFoundation)]
    static extern nint CFLocaleCopyPreferredLanguages();

    [DllImport(CoreFoundation)]
    static extern nint CFArrayGetCount(nint array);

    [DllImport(CoreFoundation)]
    static extern nint CFArrayGetValueAtIndex(nint array, nint index);

    [DllImport(CoreFoundation)]
    static extern byte CFStringGetCString(nint text, [Out] byte[] into, nint length, uint encoding);

    [DllImport(CoreFoundation)]
    static extern void CFRelease(nint thing);
}
