namespace Kelu.Game;

/// <summary>Stand-in for the daily present of coins: its rule, without its window.</summary>
public static class DailyPresent_Main
{
    public const int c_iNoAddCoinLimit = 10;

    public static bool IsCoinGet() => keluSaveData.GET_SAVE_PLAY_KELUCOIN() < c_iNoAddCoinLimit;
}
