using static Kelu.Game.qzSaveData;
using FoodonType = Kelu.Game.keluFoodon.eFOODON_TYPE;

namespace Kelu.Game;

// The ingredient items (foodon), and the restaurant's experience, dishes in stock and opening day.
public static partial class keluSaveData
{
    const int FoodonTypes = 10;

    static KELU_SAVE_RESTAURANT? Restaurant => getKeluSAVEdata_Restaurant();
    static List<ushort>? FoodonCounts => Record?.m_strFoodonData.m_usFoodonCount;

    public static int GET_SAVE_FOODON_COUNT(FoodonType type) => FoodonCounts.EntryAt((int)type - 1);
    public static void DEBUG_SET_SAVE_FOODON_COUNT(FoodonType type, int cnt) => FoodonCounts.SetEntry((int)type - 1, (ushort)cnt);

    public static void SET_SAVE_FOODON_COUNT_ADD(FoodonType type, int cnt) =>
        FoodonCounts.SetEntry(
            (int)type - 1,
            ushort.CreateSaturating(AddUpTo(GET_SAVE_FOODON_COUNT(type), cnt, FOODON_COUNT_MAX)));

    /// <summary>Takes ingredient items, stopping at 0; false when there is no such type.</summary>
    public static bool SET_SAVE_FOODON_COUNT_SUB(FoodonType type, int cnt)
    {
        FoodonCounts.SetEntry((int)type - 1, ushort.CreateSaturating((long)GET_SAVE_FOODON_COUNT(type) - cnt));
        return FoodonCounts.HasIndex((int)type - 1);
    }

    public static void SET_SAVE_RESTAURANT_EXP(int iExp) => Restaurant?.iExp = iExp;
    public static int GET_SAVE_RESTAURANT_EXP() => Restaurant?.iExp ?? 0;

    public static void ADD_SAVE_RESTAURANT_EXP(int iExp) =>
        Restaurant?.iExp = AddUpTo(GET_SAVE_RESTAURANT_EXP(), iExp, RESTAURANT_EXP_MAX);

    public static int GET_SAVE_RESTAURANT_LV() =>
        SplitExperience(GET_SAVE_RESTAURANT_EXP(), Menu_Restaurant_Tbl.RESTAURANT_EXP_TABLE).Level;

    public static int GET_SAVE_RESTAURANT_EXP_LV() =>
        SplitExperience(GET_SAVE_RESTAURANT_EXP(), Menu_Restaurant_Tbl.RESTAURANT_EXP_TABLE).Remainder;

    /// <summary>The dishes of a recipe; <see cref="RESTAURANT_RECIPE_STOCK_NONE"/> when it was never stocked.</summary>
    public static short GET_SAVE_RESTAURANT_RECIPE_STOCK(RECIPE_NO_DEF recipeNo) =>
        RestaurantStocking(recipeNo)?.sRStock[(int)recipeNo] ?? 0;

    public static void SET_SAVE_RESTAURANT_RECIPE_STOCK(RECIPE_NO_DEF recipeNo, short bStock)
    {
        if (RestaurantStocking(recipeNo) is not { } restaurant)
            return;
        TakeHiddenStock(restaurant, RESTAURANT_RECIPE_STOCK_DIV * restaurant.sRStock[(int)recipeNo]);
        restaurant.sRStock[(int)recipeNo] = bStock;
        if (bStock != RESTAURANT_RECIPE_STOCK_NONE)
            AddHiddenStock(restaurant, RESTAURANT_RECIPE_STOCK_DIV * bStock);
    }

    /// <summary>Adds an amount in thirds of a dish, or in whole dishes when <paramref name="direct"/>.</summary>
    public static void ADD_SAVE_RESTAURANT_RECIPE_STOCK(RECIPE_NO_DEF recipeNo, short bStock, bool direct)
    {
        if (RestaurantStocking(recipeNo) is not { } restaurant)
            return;
        var dishes = direct ? bStock : bStock / RESTAURANT_RECIPE_STOCK_DIV;
        var held = Math.Max((int)restaurant.sRStock[(int)recipeNo], 0);
        restaurant.sRStock[(int)recipeNo] = (short)AddUpTo(held, dishes, RESTAURANT_RECIPE_STOCK_MAX);
        AddHiddenStock(restaurant, bStock);
    }

    /// <summary>
    /// Takes dishes if there are enough; <paramref name="zeroPass"/> says that there may not be. The hidden stock loses a third
    /// of a dish for each, or a whole one with <paramref name="reverse"/>.
    /// </summary>
    public static void SUB_SAVE_RESTAURANT_RECIPE_STOCK(RECIPE_NO_DEF recipeNo, short bStock, bool zeroPass, bool reverse)
    {
        if (RestaurantStocking(recipeNo) is not { } restaurant)
            return;
        TakeHiddenStock(restaurant, reverse ? RESTAURANT_RECIPE_STOCK_DIV * bStock : bStock);
        if (reverse && restaurant.HideStock < RESTAURANT_RECIPE_STOCK_DIV)
            restaurant.HideStock = 0;

        if (restaurant.sRStock[(int)recipeNo] >= bStock)
            restaurant.sRStock[(int)recipeNo] -= bStock;
        else if (!zeroPass)
            qzDebug.Warning("SUB_SAVE_RESTAURANT_RECIPE_STOCK stock is 0 !");
    }

    public static void SET_SAVE_RESTAURANT_RECIPE_HIDE_STOCK(short stock) => Restaurant?.HideStock = stock;
    public static int GET_SAVE_RESTAURANT_RECIPE_HIDE_STOCK() => Restaurant?.HideStock ?? 0;

    public static void SET_SAVE_RESTAURANT_STAT(Menu_Restaurant.OPEN_STAT stat) => Restaurant?.Stat = (byte)stat;
    public static Menu_Restaurant.OPEN_STAT GET_SAVE_RESTAURANT_STAT() => (Menu_Restaurant.OPEN_STAT)(Restaurant?.Stat ?? 0);

    public static void SET_SAVE_RESTAURANT_OPEN_TIME()
    {
        var now = Now;
        SET_SAVE_RESTAURANT_OPEN_TIME(now.Year, now.Month, now.Day, now.Hour, now.Minute, now.Second);
    }

    public static void SET_SAVE_RESTAURANT_OPEN_TIME(int iYear, int iMonth, int iDay, int iHour, int iMinute, int iSecond)
    {
        if (Restaurant is not { } restaurant)
            return;
        (restaurant.OpenYear, restaurant.OpenMonth, restaurant.OpenDay) = (iYear, (byte)iMonth, (byte)iDay);
        (restaurant.OpenHour, restaurant.OpenMinute, restaurant.OpenSecond) = ((byte)iHour, (byte)iMinute, (byte)iSecond);
    }

    public static void GET_SAVE_RESTAURANT_OPEN_TIME(
        out int iYear, out int iMonth, out int iDay, out int iHour, out int iMinute, out int iSecond)
    {
        var stored = Restaurant;
        (iYear, iMonth, iDay) = stored == null ? default : (stored.OpenYear, stored.OpenMonth, stored.OpenDay);
        (iHour, iMinute, iSecond) = stored == null ? default : (stored.OpenHour, stored.OpenMinute, stored.OpenSecond);
    }

    public static DateTime GET_SAVE_RESTAURANT_OPEN_TIME()
    {
        GET_SAVE_RESTAURANT_OPEN_TIME(out var year, out var month, out var day, out var hour, out var minute, out var second);
        return ToDateTime(year, month, day, hour, minute, second);
    }

    public static DateTime GET_SAVE_RESTAURANT_OPEN_DAY() => GET_SAVE_RESTAURANT_OPEN_TIME().Date;
    public static bool IS_SAVE_RESTAURANT_OPEN_TIME() => Restaurant?.OpenYear > 0;

    public static void SET_SAVE_RESTAURANT_TOTAL_TIME(float time) => Restaurant?.TotalTime = (int)time;
    public static int GET_SAVE_RESTAURANT_TOTAL_TIME() => Restaurant?.TotalTime ?? 0;

    public static void SET_SAVE_RESTAURANT_LOST_ORDER(int iExp) => Restaurant?.lostOrder = iExp;
    public static int GET_SAVE_RESTAURANT_LOST_ORDER() => Restaurant?.lostOrder ?? 0;

    public static void SET_SAVE_RESTAURANT_DAY_CUSTOMER(int count) => Restaurant?.DayCustomer = count;
    public static void ADD_SAVE_RESTAURANT_DAY_CUSTOMER(int count) =>
        Restaurant?.DayCustomer = AddUpTo(Restaurant.DayCustomer, count);
    public static int GET_SAVE_RESTAURANT_DAY_CUSTOMER() => Restaurant?.DayCustomer ?? 0;

    public static void SET_SAVE_RESTAURANT_BONUS_DAY(int day) => Restaurant?.BonusDay = day;
    public static int GET_SAVE_RESTAURANT_BONUS_DAY() => Restaurant?.BonusDay ?? 0;

    public static void SET_SAVE_RESTAURANT_AUTO_TOUCH_FLG(bool flag) => Restaurant?.AutoTouch = ToFlag(flag);
    public static bool GET_SAVE_RESTAURANT_AUTO_TOUCH_FLG() => Restaurant?.AutoTouch == SAVE_ON;

    static KELU_SAVE_RESTAURANT? RestaurantStocking(RECIPE_NO_DEF recipe) =>
        (int)recipe < RECIPE_SECRETMAX && Restaurant?.sRStock.HasIndex((int)recipe) == true ? Restaurant : null;

    static void AddHiddenStock(KELU_SAVE_RESTAURANT restaurant, int thirds) =>
        restaurant.HideStock = AddUpTo(restaurant.HideStock, thirds, RESTAURANT_RECIPE_HIDE_STOCK_MAX);

    static void TakeHiddenStock(KELU_SAVE_RESTAURANT restaurant, int thirds) =>
        restaurant.HideStock = Math.Max(AddUpTo(restaurant.HideStock, -thirds), 0);
}
