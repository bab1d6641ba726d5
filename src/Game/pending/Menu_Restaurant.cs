namespace Kelu.Game;

/// <summary>
/// Stand-in for the restaurant. It sets up its part of the save, and otherwise is always closed and has no bonus.
/// </summary>
public sealed class Menu_Restaurant : Component
{
    public enum OPEN_STAT { NONE, OPEN, STOP, CLOSE, CL_OP, MAX }

    /// <summary>Seconds for which it has been open.</summary>
    public float m_TimeCount;

    public static void setFullOpen()
    {
        if (_MenuSystem.CHK_MM_MODE_FOODON())
            Menu_Restaurant_Tbl.setFullOpen();
    }

    public static void setDefSaveData()
    {
        if (_MenuSystem.CHK_MM_MODE_FOODON())
            Menu_Restaurant_Tbl.setDefSaveData();
    }

    public static OPEN_STAT CheckRestaurant_OpenStatus(bool bLog) => OPEN_STAT.CLOSE;

    public static bool isNextDate(bool bLog) => false;

    public static bool IsRestaurant_DailyBonus() => false;
}
