namespace Kelu.Game;

// The rules by which the server's time is carried on with the device's clock, and by which the weeks of the ranking are counted.
public sealed partial class qzRankingServer_task
{
    /// <summary>Seconds from UTC to the zone in which the ranking's days begin.</summary>
    const long BASE_ADJUST = _QZ_SYSINC._SERVER_UTC_ADJUST * 3600L;

    /// <summary>A Monday at midnight in that zone, in UTC.</summary>
    static readonly DateTime FirstWeek = new(2016, 1, 4, 8, 0, 0);

    /// <summary>No server can have a contest before it.</summary>
    static readonly long FirstWeekUnixTime = (long)(FirstWeek - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>That moment in the device's time zone.</summary>
    public static DateTime GetServerTime(long unixTime) =>
        DateTimeOffset.FromUnixTimeSeconds(unixTime).ToOffset(Calendar.Moment.Offset).DateTime;

    public static DateTime GetServerTime_UtcNow(long unixTime, DateTime received) =>
        unixTime == 0 ? DateTime.MinValue : DateTime.UnixEpoch.AddSeconds(unixTime) + (Calendar.Now - received);

    public static DateTime GetServerTime_AdjustNow(long unixTime, DateTime received) =>
        unixTime == 0 ? DateTime.MinValue : GetServerTime_UtcNow(unixTime, received).AddSeconds(BASE_ADJUST);

    /// <summary>Without a time from the server the device's clock counts the weeks.</summary>
    public static int GetWeekNo(long unixTime, DateTime received)
    {
        var now = unixTime == 0 ? Calendar.UtcNow : GetServerTime_UtcNow(unixTime, received);
        return (now - FirstWeek).Days / 7;
    }

    public static DateTime GetWeekNoChangeTime(long nextUnixTime) =>
        nextUnixTime == 0 ? DateTime.MinValue : DateTime.UnixEpoch.AddSeconds(nextUnixTime);
}
