namespace Kelu.Game;

/// <summary>Asks the ranking server for its time, and holds the rules by which that time is carried on.</summary>
public sealed class qzRankingServer_task : ServerRequest
{
    /// <summary>Seconds from UTC to the zone in which the ranking's days begin.</summary>
    const long BASE_ADJUST = _QZ_SYSINC._SERVER_UTC_ADJUST * 3600L;

    /// <summary>The year 3000: a later time is a mistake, and could leave the range of dates.</summary>
    const long LatestUnixTime = 32_503_680_000;

    SERVER_DATA_TIME m_rcvTime = null!;

    public static qzRankingServer_task RequestTime(SceneObject? parent, SERVER_DATA_TIME result)
    {
        var request = new SceneObject(nameof(RequestTime), parent).Add(new qzRankingServer_task { m_rcvTime = result });
        request.Post(qzServerPath_Def.GetServerTimePath(), new WebForm().Add("dmy", "dmy"), skipTimeOut: false);
        return request;
    }

    /// <summary>That moment in the device's time zone.</summary>
    public static DateTime GetServerTime(long unixTime) =>
        DateTimeOffset.FromUnixTimeSeconds(unixTime).ToOffset(Calendar.Moment.Offset).DateTime;

    public static DateTime GetServerTime_UtcNow(long unixTime, DateTime received) =>
        unixTime == 0 ? DateTime.MinValue : DateTime.UnixEpoch.AddSeconds(unixTime) + (Calendar.Now - received);

    public static DateTime GetServerTime_AdjustNow(long unixTime, DateTime received) =>
        unixTime == 0 ? DateTime.MinValue : GetServerTime_UtcNow(unixTime, received).AddSeconds(BASE_ADJUST);

    protected override bool Take(string reply)
    {
        var values = JsonTree.Parse(reply);
        if (values["time"]?.Number is not (>= 1 and <= LatestUnixTime and var time)
            || values["next"]?.Number is not (>= 0 and <= LatestUnixTime and var next)
            || values["current"] is not { } current || values["last"] is not { } last)
            return false;

        m_rcvTime.m_Common.SetData((long)time, (long)next, (int)current.Number, (int)last.Number);
        return true;
    }
}
