using static Kelu.Game.qzSaveData;
using FarmMode = Kelu.Game.qzSaveData.KELU_SAVE_HAPPY_FARM._MODE;

namespace Kelu.Game;

// The happy farm and its fishing: areas, experience, the day's catch and the fish book.
public static partial class keluSaveData
{
    public const int FishingExperienceMax = 9800;

    /// <summary>A day of fishing begun just before midnight still lasts this long.</summary>
    const int ShortestFishingDaySeconds = 900;

    static KELU_SAVE_HAPPY_FARM? Farm => getKeluSAVEdata_HappyFarm();
    static _FISHING? Fishing => Farm?.clsFish;

    public static void SET_SAVE_HAPPY_FARM_OPEN() => Farm?.bPopFlg = SAVE_ON;
    public static void CLR_SAVE_HAPPY_FARM_OPEN() => Farm?.bPopFlg = SAVE_OFF;
    public static bool IS_SAVE_HAPPY_FARM_OPEN() => (Farm?.bPopFlg & SAVE_ON) > 0;

    /// <summary>A mode only ever advances: once it is <c>ON</c>, it does not become <c>NEW</c> again.</summary>
    public static void SET_SAVE_HAPPY_FARM_MODE_OPEN(FarmMode mode, OPEN_FLG flg) =>
        Farm?.iBitOpen |= WithTwoBits(0, (int)mode, (int)flg);

    public static void CLR_SAVE_HAPPY_FARM_MODE_OPEN() => Farm?.iBitOpen = 0;

    public static bool IS_SAVE_HAPPY_FARM_MODE_OPEN(FarmMode mode, OPEN_FLG flg) =>
        Farm is { } farm && TwoBits(farm.iBitOpen, (int)mode) == (int)flg;

    public static void SET_SAVE_FISHING_AREA_OPEN(int area, _FISHING.STATE flg) =>
        Fishing?.iBitOpen = WithTwoBits(GET_SAVE_FISHING_AREA_OPEN_RAW_DATA(), area, (int)flg);

    public static _FISHING.STATE GET_SAVE_FISHING_AREA_OPEN(int area) =>
        (_FISHING.STATE)TwoBits(GET_SAVE_FISHING_AREA_OPEN_RAW_DATA(), area);

    public static bool IS_SAVE_FISHING_AREA_OPEN(int area, _FISHING.STATE flg) =>
        Fishing != null && GET_SAVE_FISHING_AREA_OPEN(area) == flg;

    public static uint GET_SAVE_FISHING_AREA_OPEN_RAW_DATA() => Fishing?.iBitOpen ?? 0;

    /// <summary>Adds the areas that another device has opened; of the first, which everybody has, it takes the state.</summary>
    public static void ADD_SAVE_FISHING_AREA_OPEN_RAW_DATA(uint areas) =>
        Fishing?.iBitOpen = WithTwoBits(GET_SAVE_FISHING_AREA_OPEN_RAW_DATA(), 0, 0) | areas;

    public static void CLR_SAVE_FISHING_AREA_OPEN() => Fishing?.iBitOpen = 0;

    public static void SET_SAVE_FISHING_EXP(int iExp) => Fishing?.iExp = iExp;
    public static void ADD_SAVE_FISHING_EXP(int iExp) =>
        Fishing?.iExp = AddUpTo(GET_SAVE_FISHING_EXP(), iExp, FishingExperienceMax);
    public static int GET_SAVE_FISHING_EXP() => Fishing?.iExp ?? 0;
    public static int GET_SAVE_FISHING_LV() => SplitExperience(GET_SAVE_FISHING_EXP(), Menu_Fishing_Tbl.EXP_TABLE).Level;
    public static int GET_SAVE_FISHING_EXP_LV() => SplitExperience(GET_SAVE_FISHING_EXP(), Menu_Fishing_Tbl.EXP_TABLE).Remainder;

    public static void SET_SAVE_FISHING_OPEN_TIME() => Fishing?.m_clsDateTimeAll_Start = ChgDateTimeAll(Now);

    /// <summary>
    /// When the day's fishing began. A time from the future (the clock went back) becomes now, or the next day would wait for it.
    /// </summary>
    public static DateTime GET_SAVE_FISHING_OPEN_TIME()
    {
        if (ChgDateTimeAll(Fishing?.m_clsDateTimeAll_Start) > Now) SET_SAVE_FISHING_OPEN_TIME();
        return ChgDateTimeAll(Fishing?.m_clsDateTimeAll_Start);
    }

    public static DateTime GET_SAVE_FISHING_OPEN_DAY() => GET_SAVE_FISHING_OPEN_TIME().Date;
    public static bool IS_SAVE_FISHING_OPEN_TIME() => !qzSystem.IsDateTimeInit(GET_SAVE_FISHING_OPEN_TIME());

    public static void SET_SAVE_FISHING_TOTAL_TIME(float time) => Fishing?.TotalTime = (int)time;
    public static int GET_SAVE_FISHING_TOTAL_TIME() => Fishing?.TotalTime ?? 0;

    /// <summary>Adds to the weight caught today in a category.</summary>
    public static void SET_SAVE_FISHING_DAYLY_WEIGHT(int cateNo, int weight) =>
        Fishing?.listTotal.SetEntry(cateNo, AddUpTo(GET_SAVE_FISHING_DAYLY_WEIGHT(cateNo), weight));

    public static int GET_SAVE_FISHING_DAYLY_WEIGHT(int cateNo) => Fishing?.listTotal.EntryAt(cateNo) ?? 0;
    public static void CLR_SAVE_FISHING_DAYLY_WEIGHT_TOTAL() => Fishing?.listTotal.FillWith(0);

    public static int GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL()
    {
        var total = 0;
        for (var category = 0; category < Fishing?.listTotal.Count; category++)
            total = AddUpTo(total, GET_SAVE_FISHING_DAYLY_WEIGHT(category));
        return total;
    }

    /// <summary>Adds a fish to today's catch, if there is room.</summary>
    public static void SET_SAVE_FISHING_DAYLY_FISH_NO(int fishNo) =>
        Fishing?.listToday.SetEntry(Fishing.listToday.IndexOf(0), (byte)(fishNo + 1));

    /// <summary>A fish of today's catch; -1 for none.</summary>
    public static int GET_SAVE_FISHING_DAYLY_FISH_NO(int listNo) => (Fishing?.listToday.EntryAt(listNo) ?? 0) - 1;

    public static void CLR_SAVE_FISHING_DAYLY_FISH_NO() => Fishing?.listToday.FillWith(SAVE_OFF);

    /// <summary>Whether the catch of an earlier day waits to be exchanged.</summary>
    public static bool IS_SAVE_FISHING_YESTERDAY_WEIGHT() =>
        IS_SAVE_FISHING_OPEN_TIME()
        && (Now - GET_SAVE_FISHING_OPEN_TIME()).TotalSeconds >= ShortestFishingDaySeconds
        && Now.Date > GET_SAVE_FISHING_OPEN_DAY()
        && GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL() > 0;

    public static void SET_SAVE_FISHING_COLLECTION_OPEN(int iNum, OPEN_FLG flg) => Fishing?.listOpen.SetEntry(iNum, (byte)flg);
    public static byte GET_SAVE_FISHING_COLLECTION_OPEN_RAW_DATA(int iNum) => Fishing?.listOpen.EntryAt(iNum) ?? 0;
    public static void CLR_SAVE_FISHING_COLLECTION_OPEN() => Fishing?.listOpen.FillWith(SAVE_OFF);

    public static OPEN_FLG GET_SAVE_FISHING_COLLECTION_OPEN(int iNum)
    {
        var state = (OPEN_FLG)GET_SAVE_FISHING_COLLECTION_OPEN_RAW_DATA(iNum);
        if (state != OPEN_FLG._MAX)
            return state;
        qzDebug.Warning("GET_SAVE_FISHING_COLLECTION_OPEN : Data is OPEN_FLG._MAX !");
        return OPEN_FLG.ON;
    }

    public static bool IS_SAVE_FISHING_COLLECTION_OPEN(int iNum) =>
        GET_SAVE_FISHING_COLLECTION_OPEN(iNum) is OPEN_FLG.NEW or OPEN_FLG.ON;

    public static void SET_SAVE_FISHING_COLLECTION_WEIGHT(int iNum, ushort usWeight) =>
        Fishing?.listWeight.SetEntry(iNum, usWeight);
    public static ushort GET_SAVE_FISHING_COLLECTION_WEIGHT(int iNum) => Fishing?.listWeight.EntryAt(iNum) ?? 0;
}
