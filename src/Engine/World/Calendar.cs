namespace Kelu.Engine;

/// <summary>The date and time of day of the current run. The game never asks the system's clock itself.</summary>
public static class Calendar
{
    /// <summary>The player's local time.</summary>
    public static DateTime Now => Moment.DateTime;

    public static DateTime UtcNow => Moment.UtcDateTime;

    public static DateTimeOffset Moment =>
        World.Current.Settings.WallClock?.Invoke() ?? World.Current.Settings.StartDate.AddSeconds(Time.Clock.UnscaledNow);
}
