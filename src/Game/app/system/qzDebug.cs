namespace Kelu.Game;

/// <summary>
/// The game's own log. A player's run discards all of it; tests and picture runs listen to warnings and errors.
/// </summary>
public sealed class qzDebug : Component
{
    /// <summary>Whether warnings and errors reach the engine's log.</summary>
    public static bool Audible { get; set; }

    public static void Report(string? str, bool bLogOn = true) { }

    public static void Warning(string? str, bool bLogOn = true)
    {
        if (Audible && bLogOn) Log.Warning(str ?? "");
    }

    public static void Error(string? str, bool bLogOn = true)
    {
        if (Audible && bLogOn) Log.Error(str ?? "");
    }

    public static void SetDebug_Time(int iIndex, string? strLog) { }

    public static void LogDebug_Time(int iIndex, string? strLog) { }

    public static bool IsReset() => false;

    public static bool IsResetGame() => false;
}
