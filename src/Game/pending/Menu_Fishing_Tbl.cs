namespace Kelu.Game;

/// <summary>
/// Stand-in for the tables of the fishing game, which can't be played. What the save needs of them is complete.
/// </summary>
public static class Menu_Fishing_Tbl
{
    public const int CHARA_TIME = 300;

    const int Areas = 4;

    public static readonly int[] EXP_TABLE = [0, 50, 100, 150, 200, 300, 500, 1000, 2500, 5000];

    public static int getFishDataAddMax() => 40;

    public static void setFullOpen()
    {
        for (int area = 0; area < Areas; area++)
            keluSaveData.SET_SAVE_FISHING_AREA_OPEN(area, qzSaveData._FISHING.STATE.ON);
    }

    public static void setDefSaveData()
    {
        keluSaveData.SET_SAVE_HAPPY_FARM_MODE_OPEN(qzSaveData.KELU_SAVE_HAPPY_FARM._MODE._FISHING, qzSaveData.OPEN_FLG.NEW);
        keluSaveData.SET_SAVE_FISHING_AREA_OPEN(0, qzSaveData._FISHING.STATE.BUY);
    }
}
