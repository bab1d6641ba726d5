namespace Kelu.Game;

public static partial class qzSystem
{
    public static DateTime GetDateTime_Now_Direct() => Calendar.Now;

    /// <summary>The time for all saved dates. 29 February counts as the 28th, so that a saved day exists in every year.</summary>
    public static DateTime GetDateTime_Now() => GetDateTime_Now_Direct() is var now && now is { Month: 2, Day: 29 }
        ? new(now.Year, 2, 28, now.Hour, now.Minute, now.Second)
        : now;

    /// <summary>
    /// How far away a saved moment is. One that lies ahead counts like one that has passed: the clock was ahead then, and what
    /// ends or begins after some days must not wait until it is there again.
    /// </summary>
    public static TimeSpan DistanceTo(DateTime moment) => (GetDateTime_Now() - moment).Duration();

    /// <summary>Whether the date is unset.</summary>
    public static bool IsDateTimeInit(DateTime clsDateTime) => clsDateTime.Year < 2;

    /// <summary>
    /// Whether the second date has passed the first, or with <paramref name="bFukumu"/> (inclusive) reached it.
    /// </summary>
    public static bool IsDataTimeOver(DateTime clsDateTime_Src, DateTime clsDateTime_Dst, bool bFukumu = true) =>
        bFukumu ? clsDateTime_Src <= clsDateTime_Dst : clsDateTime_Src < clsDateTime_Dst;

    public static bool IsDataTimeOver(DateTime clsDateTime_Src) => IsDataTimeOver(clsDateTime_Src, GetDateTime_Now());

    public static TimeSpan GetDateTimeSpan(DateTime clsDateTimeTop, DateTime clsDateTimeEnd) => clsDateTimeEnd - clsDateTimeTop;

    public static int GetLastDay(int iYear, int iMonth) =>
        DateTime.DaysInMonth(Math.Clamp(iYear, 1, 9999), Math.Clamp(iMonth, 1, 12));

    /// <summary>The seconds that have passed since a moment.</summary>
    public static double GetAplTime_DiffSeconds(DateTime clsDateTime) => (GetDateTime_Now_Direct() - clsDateTime).TotalSeconds;

    /// <summary>Carries a server's time forward by what the device's clock has run since it arrived.</summary>
    public static bool GetAplTime_DiffSeconds(
        DateTime clsDateTime_ServerTime, DateTime clsDateTime_GetTime, out DateTime clsDateTime_Out)
    {
        clsDateTime_Out = default;
        return !IsDateTimeInit(clsDateTime_ServerTime)
            && TryAddSeconds(clsDateTime_ServerTime, GetAplTime_DiffSeconds(clsDateTime_GetTime), out clsDateTime_Out);
    }

    /// <summary>What is left of a countdown, in the hour, minute and second of the result; false once it has run out.</summary>
    public static bool GetAplTime_DiffSeconds(double dServerTime, DateTime clsDateTime_GetTime, out DateTime clsDateTime_Out) =>
        TryAddSeconds(default, dServerTime - GetAplTime_DiffSeconds(clsDateTime_GetTime), out clsDateTime_Out);

    public static string GetString_DateTimeJP(DateTime clsDateTime) => $"{clsDateTime:yyyy/MM/dd H:mm:ss}";

    public static void Log_DateTime(DateTime clsDateTime) => Log_DateTime("", clsDateTime);

    public static void Log_DateTime(string strMess, DateTime clsDateTime) =>
        qzDebug.Report(strMess + GetString_DateTimeJP(clsDateTime));

    static bool TryAddSeconds(DateTime start, double seconds, out DateTime sum)
    {
        bool exists = seconds >= (DateTime.MinValue - start).TotalSeconds
            && seconds < (DateTime.MaxValue - start).TotalSeconds - 1;
        sum = exists ? start.AddSeconds(seconds) : default;
        return exists;
    }
}
