using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

/// <summary>
/// The way into the save: its life cycle, and one small accessor for each value. Accessors work on the selected copy and change
/// memory only (<see cref="_MenuSystem.SET_MM_SAVE_ON"/> asks for a write). Without a record, or with an index out of range,
/// a getter gives its empty value and a setter does nothing.
/// </summary>
public static partial class keluSaveData
{
    /// <summary>Characters of the main part's text at the last read.</summary>
    static int m_iSaveDataSize;

    static KELU_SAVE_DATA? Record => qzSaveData.getKeluSAVEdata();
    static bool IsLiveCopy => !m_bUseSaveBk;
    static DateTime Now => qzSystem.GetDateTime_Now();

    public static KELU_SAVE_DATA? getKeluSAVEdata() => Record;
    public static void setKeluSAVEdata(KELU_SAVE_DATA? record) => qzSaveData.setKeluSAVEdata(record);
    public static void setKeluSAVEdata_Size(int size) => m_iSaveDataSize = size;
    public static int getKeluSAVEdata_Size() => m_iSaveDataSize;

    public static DATETIME_DATA ChgDateTime(DateTime clsDateTime) =>
        new() { m_iYear = clsDateTime.Year, m_cMonth = (byte)clsDateTime.Month, m_cDay = (byte)clsDateTime.Day };

    /// <summary>Midnight of a stored date; the zero date-time when it is unset or no date of the calendar.</summary>
    public static DateTime ChgDateTime(DATETIME_DATA? clsDateTimeData) =>
        clsDateTimeData is { } date ? ToDateTime(date.m_iYear, date.m_cMonth, date.m_cDay) : default;

    public static KELU_SAVE_DATETIME_ALL ChgDateTimeAll(DateTime clsDateTime) => new()
    {
        m_iYear = clsDateTime.Year,
        m_cMonth = (byte)clsDateTime.Month,
        m_cDay = (byte)clsDateTime.Day,
        m_cHour = (byte)clsDateTime.Hour,
        m_cMinute = (byte)clsDateTime.Minute,
        m_cSecond = (byte)clsDateTime.Second,
    };

    /// <summary>A stored date and time; the zero date-time when it is unset or impossible.</summary>
    public static DateTime ChgDateTimeAll(KELU_SAVE_DATETIME_ALL? clsSaveDateTime) => clsSaveDateTime is { } time
        ? ToDateTime(time.m_iYear, time.m_cMonth, time.m_cDay, time.m_cHour, time.m_cMinute, time.m_cSecond)
        : default;

    static DateTime ToDateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0)
    {
        (year, month, day) = (Math.Max(year, 1), Math.Max(month, 1), Math.Max(day, 1));
        var dateExists = year <= DateTime.MaxValue.Year && month <= 12 && day <= DateTime.DaysInMonth(year, month);
        return dateExists && hour < 24 && minute < 60 && second < 60 ? new(year, month, day, hour, minute, second) : default;
    }

    static byte ToFlag(bool on) => on ? SAVE_ON : SAVE_OFF;

    /// <summary>A sum that stops at its ceiling, and never wraps around.</summary>
    static int AddUpTo(int value, long amount, int ceiling = int.MaxValue) =>
        (int)Math.Clamp(value + amount, int.MinValue, ceiling);

    /// <summary>The level that experience reaches, and what is left over, by a table of what each level costs.</summary>
    static (int Level, int Remainder) SplitExperience(int experience, IReadOnlyList<int> costs)
    {
        var level = 0;
        while (level + 1 < costs.Count && experience >= costs[level + 1])
            experience -= costs[++level];
        return (level, experience);
    }
}
