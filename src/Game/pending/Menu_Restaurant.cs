namespace Kelu.Game;

/// <summary>Stand-in for the restaurant: what the save needs of it.</summary>
public sealed class Menu_Restaurant : Component
{
    public enum OPEN_STAT { NONE, OPEN, STOP, CLOSE, CL_OP, MAX }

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
