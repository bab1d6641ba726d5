using static Kelu.Game.keluFoodon;

namespace Kelu.Game;

// How long there is to fish each day, and what the day's catch brings.
public static partial class Menu_Fishing_Tbl
{
    /// <summary>Seconds of fishing a day.</summary>
    public const int CLOSE_TIME = 900;

    /// <summary>Seconds in the scene before chum is offered, and those that count again once it was thrown.</summary>
    public const int AD_TIME = 180, AD_TIME_LOOK = 60;

    /// <summary>Seconds from one greeting at the waters to the next.</summary>
    public const int CHARA_TIME = 300;

    /// <summary>Ingredients for a day's catch: at most so many, and of ten so many seafood.</summary>
    public const int MAX_FOODON = 12, FISH_FOODON_RATIO = 8, OTHER_FOODON_RATIO = 2;

    /// <summary>Kilograms for one more ingredient, and for the next amount of coins.</summary>
    public const int ONE_WEIGHT_FOODON = 50, ONE_WEIGHT_COIN = 100;

    /// <summary>The catch of a day that is over, and what it brought.</summary>
    /// <param name="Weight">In hundredths of a kilogram.</param>
    /// <param name="Fish">By category: 0 to 9 the ordinary fish, 10 any rare one.</param>
    /// <param name="Coins">Are in the purse already.</param>
    public sealed record Harvest(int Weight, int[] Fish, List<eFOODON_TYPE> Foods, eKELUCOIN Reason, PaidCoins Coins) : IShared;

    /// <summary>
    /// Begins today's fishing, unless it has begun. What was caught on an earlier day is exchanged in the same moment, so that
    /// the game may end at any time without losing it or paying for it twice.
    /// </summary>
    /// <returns>What the earlier catch brought; null if none waited.</returns>
    public static Harvest? BeginDay()
    {
        var harvest = keluSaveData.IS_SAVE_FISHING_YESTERDAY_WEIGHT() ? Exchange() : null;
        if (keluSaveData.IS_SAVE_FISHING_OPEN_TIME() && !IsNextDay()) return harvest;
        keluSaveData.SET_SAVE_FISHING_OPEN_TIME();
        keluSaveData.SET_SAVE_FISHING_TOTAL_TIME(0);
        return harvest;
    }

    /// <summary>
    /// Whether a new day of fishing may begin: on a later date, and not sooner than the last one can have ended.
    /// </summary>
    public static bool IsNextDay()
    {
        if (!keluSaveData.IS_SAVE_FISHING_OPEN_TIME()) return false;
        var now = qzSystem.GetDateTime_Now();
        return (now - keluSaveData.GET_SAVE_FISHING_OPEN_TIME()).TotalSeconds >= CLOSE_TIME
            && (now.Date - keluSaveData.GET_SAVE_FISHING_OPEN_DAY()).TotalDays >= 1;
    }

    /// <summary>Whether today's time is used up.</summary>
    public static bool IsTimeEnd() => !IsNextDay() && keluSaveData.GET_SAVE_FISHING_TOTAL_TIME() >= CLOSE_TIME;

    /// <param name="fWeight">The day's catch in kilograms.</param>
    public static List<eFOODON_TYPE> GetExchangeFoodon(float fWeight)
    {
        int count = Math.Min((int)(fWeight / ONE_WEIGHT_FOODON) + 1, MAX_FOODON);
        int seafood = Math.Max(count * FISH_FOODON_RATIO / (FISH_FOODON_RATIO + OTHER_FOODON_RATIO), 1);
        return [.. Enumerable.Repeat(eFOODON_TYPE.GYOKAI, seafood), .. Enumerable.Range(seafood, count - seafood)
            .Select(_ => OtherFood())];
    }

    public static eKELUCOIN GetExchangeCoin(float fWeight) => eKELUCOIN.COIN_FISHING_DAILY_01
        + Math.Clamp((int)(fWeight / ONE_WEIGHT_COIN), 0, eKELUCOIN.COIN_FISHING_DAILY_05 - eKELUCOIN.COIN_FISHING_DAILY_01);

    static Harvest Exchange()
    {
        int weight = keluSaveData.GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL();
        float kilograms = weight / (float)WEIGHT_KG_MAGN;
        int[] fish = [.. Enumerable.Range(0, _FISH_CATCH_MAX).Select(keluSaveData.GET_SAVE_FISHING_DAYLY_FISH_NO)
            .TakeWhile(static fish => fish >= 0)];
        var foods = GetExchangeFoodon(kilograms);
        foreach (var food in foods) keluSaveData.SET_SAVE_FOODON_COUNT_ADD(food, 1);
        var reason = GetExchangeCoin(kilograms);
        var coins = task_DispCoin.Pay(reason, task_DispCoinTbl.GetCoin(reason));
        keluSaveData.CLR_SAVE_FISHING_DAYLY_WEIGHT_TOTAL();
        keluSaveData.CLR_SAVE_FISHING_DAYLY_FISH_NO();
        return new(weight, fish.Length > 0 ? fish : [0], foods, reason, coins);
    }

    static eFOODON_TYPE OtherFood()
    {
        var food = (eFOODON_TYPE)qzRand.qzGetRand(1, 11);
        if (food != eFOODON_TYPE.GYOKAI) return food;
        return qzRand.IsGetRandPer(50) ? eFOODON_TYPE.SATOU : eFOODON_TYPE.YASAI;
    }
}
