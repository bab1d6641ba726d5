namespace Kelu.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>The log of the process. A healthy run writes no warning and no error; the tests hold it to that.</summary>
public static class Log
{
    /// <summary>Where lines go. It may be called from any thread.</summary>
    public static Action<LogLevel, string> Sink { get; set; } = ToConsole;

    public static void Info(string message) => Sink(LogLevel.Info, message);

    public static void Warning(string message) => Sink(LogLevel.Warning, message);

    public static void Error(string message) => Sink(LogLevel.Error, message);

    /// <summary>What fails in every frame is logged once in a run.</summary>
    public static void Exception(Exception exception, object where)
    {
        if (World.NoteFailure($"{where}\n{exception.StackTrace}")) Error($"{where}: {exception}");
    }

    public static void ToConsole(LogLevel level, string message) =>
        (level == LogLevel.Info ? Console.Out : Console.Error).WriteLine($"{level}: {message}");
}
