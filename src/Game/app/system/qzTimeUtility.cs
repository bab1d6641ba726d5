namespace Kelu.Game;

/// <summary>The device's time and time zone.</summary>
public static class qzTimeUtility
{
    const int UnknownZone = 99;

    public static DateTime GetUtcTime() => Calendar.UtcNow;

    public static DateTime GetNowTime() => Calendar.Now;

    /// <summary>The offset from UTC in whole hours, a half hour counting upward; 99 beyond twelve hours.</summary>
    public static int GetTimeZone() => WholeHours(Calendar.Moment.Offset);

    public static int GetTimeZone_Base() => GetTimeZone();

    public static int GetTimeZone_Base(DateTime now) => WholeHours(now - GetUtcTime());

    static int WholeHours(TimeSpan offset)
    {
        double hours = Math.Floor((Math.Truncate(offset.TotalMinutes) + 30) / 60);
        return Math.Abs(hours) <= 12 ? (int)hours : UnknownZone;
    }
}
