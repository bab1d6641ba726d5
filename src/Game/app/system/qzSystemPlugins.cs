/*
 * Reads facts about the device from the .NET runtime and turns text into numbers. The version
 * queries share one path: GetOSVersion_String yields a description, GetPlatformVersion recognises
 * its leading words, and VersionIn reads the number behind them. Bad text given to Parse is logged
 * as a warning, whereas VersionIn reports failure only through its result of -1. Nothing is
 * remembered between calls, so each query asks the runtime again.
 */
using System.Globalization;
using System.Runtime.InteropServices;

namespace Kelu.Game;

/// <summary>What the game asks of the device and its operating system.</summary>
public static class qzSystemPlugins
{
    public enum PLATFORM_VERSION { NONE, IOS, IOS10, ANDROID, WINDOWS, MAX }

    const float UnknownVersion = -1;

    /// <summary>
    /// Indexed by PLATFORM_VERSION, so the two must keep the same order; the empty first entry
    /// belongs to NONE.
    /// </summary>
    static readonly string[] s_strPlatfom_VersionList = ["", "iPhone OS ", "iOS ", "Android OS API-", "Windows "];

    public static bool GetStringToNo(string? strPara, out int iNo) => Parse(strPara, out iNo);
    /// <summary>
    /// A result of 0 can mean "0" or unreadable text; the overload with the out parameter tells
    /// them apart.
    /// </summary>
    public static int GetStringToNo(string? strPara) => Parse(strPara, out int iNo) ? iNo : 0;
    public static bool GetStringToNo_Float(string? strPara, out float fNo) => Parse(strPara, out fNo);
    public static float GetStringToNo_Float(string? strPara) => Parse(strPara, out float fNo) ? fNo : 0;

    public static string GetOSVersion_String() =>
        OperatingSystem.IsWindows() ? $"Windows ({Environment.OSVersion.Version})" : RuntimeInformation.OSDescription;

    public static string GetDeviceName() => Environment.MachineName;

    public static string GetDeviceModel() => RuntimeInformation.RuntimeIdentifier;

    public static PLATFORM_VERSION GetPlatformVersion(string strVersion, out string strHead)
    {
        // The search starts at 1 because any text starts with the empty entry 0, which would hide
        // the real heads.
        int found = Array.FindIndex(s_strPlatfom_VersionList, 1, head => strVersion.StartsWith(head, StringComparison.Ordinal));
        var platform = found < 0 ? PLATFORM_VERSION.NONE : (PLATFORM_VERSION)found;
        strHead = GetString_PlatformVersion_Header(platform);
        return platform;
    }

    public static string GetString_PlatformVersion_Header(PLATFORM_VERSION ePlatformVersion) =>
        s_strPlatfom_VersionList.ElementAtOrDefault((int)ePlatformVersion) ?? "";

    /// <summary>The version of the operating system, whatever the text says.</summary>
    public static float GetVersion(string strEngixVersion, out PLATFORM_VERSION ePlatformVersion_out) =>
        GetOSVersion(out ePlatformVersion_out);

    public static float GetVersion(string strEngixVersion) => GetOSVersion();

    public static float GetOSVersion(out PLATFORM_VERSION ePlatformVersion_out) =>
        VersionIn(GetOSVersion_String(), out ePlatformVersion_out);

    public static float GetOSVersion() => GetOSVersion(out _);

    /// <summary>
    /// The platform must be tested too, since an Android API level such as 30 also passes the
    /// comparison with 11.
    /// </summary>
    public static bool Is_iOSVersion11_Over() =>
        GetOSVersion(out var platform) >= 11 && platform is (PLATFORM_VERSION.IOS or PLATFORM_VERSION.IOS10);

    /// <summary>Whether the screen has a notch that buttons must keep away from.</summary>
    public static bool IsDevice_IphoneX() =>
        GetDeviceName().Contains("iPhone X")
        || World.Current.WindowSize is ( >= 2435 and <= 2437, >= 1124 and <= 1126);

    public static bool IsGoogle_SNSOn() => true;

    /// <summary>
    /// The invariant culture keeps the point as decimal sign whatever the device's language. Null
    /// or malformed text leaves number at 0.
    /// </summary>
    internal static bool Parse<T>(string? text, out T number) where T : struct, INumber<T>
    {
        if (T.TryParse(text, CultureInfo.InvariantCulture, out number)) return true;
        Log.Warning($"'{text}' is not a number of the type {typeof(T).Name}.");
        return false;
    }

    internal static float VersionIn(string description, out PLATFORM_VERSION platform)
    {
        platform = GetPlatformVersion(description, out string head);
        string rest = description[head.Length..];
        // Only the leading number counts: "iOS 12.4" gives 12, "Android OS API-30" gives 30 and
        // "Windows (10.0.1)" gives 10. An unknown platform gives null, which fails to parse below.
        string? number = platform switch
        {
            PLATFORM_VERSION.IOS or PLATFORM_VERSION.IOS10 => rest.Split('.')[0],
            PLATFORM_VERSION.ANDROID => rest,
            PLATFORM_VERSION.WINDOWS => rest.Split('(').ElementAtOrDefault(1)?.Split(')', '.')[0],
            _ => null,
        };
        return float.TryParse(number, CultureInfo.InvariantCulture, out float version) ? version : UnknownVersion;
    }
}
