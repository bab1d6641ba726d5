namespace Kelu.Game;

/// <summary>Rebuilds the dates that the save data keeps as three numbers.</summary>
public static class qzDateTime
{
    /// <summary>Numbers below 1 count as 1; a date that doesn't exist counts as unset.</summary>
    public static DateTime GetDateTime(int iYear, int iMonth, int iDay)
    {
        var (year, month, day) = (Math.Max(iYear, 1), Math.Max(iMonth, 1), Math.Max(iDay, 1));
        return year <= 9999 && month <= 12 && day <= DateTime.DaysInMonth(year, month) ? new(year, month, day) : default;
    }
}
