namespace Kelu.Game;

/// <summary>A weekly contest for the galleries and the tests, as a ranking server tells of it.</summary>
static class SampleContest
{
    /// <summary>The row of its game.</summary>
    public const int Row = 3;

    const int Hours = 3600;

    public static void Begin(int hoursLeft = 52)
    {
        long now = new DateTimeOffset(Calendar.Now).ToUnixTimeSeconds();
        var week = new RANKING_DATA_COMMON();
        week.SetData(now, now + hoursLeft * Hours, Row, Row - 1);
        _MenuSystem.SET_RANKING_DATA_COMMON(week);
    }
}
