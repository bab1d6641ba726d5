using static Kelu.Game.keluText_EnglishTbl;
using static Kelu.Game.task_FishingLevelUp;

namespace Kelu.Game;

/// <summary>
/// The tables and rules of fishing: what bites where, how heavy it is and what it is worth, what the fishing levels open, and how
/// long a day of fishing lasts.
/// </summary>
public static partial class Menu_Fishing_Tbl
{
    /// <summary>Places in the list of today's catch.</summary>
    public const int MAX_FISH = 30, _FISH_CATCH_MAX = 30;

    /// <summary>Today's weights: one for each ordinary fish, and one for all rare ones.</summary>
    public const int _FISH_CATCH_CATEGORY = 11;

    /// <summary>Places for kinds in the save, with room for more of them.</summary>
    public const int _FISH_DATA_TBL_ADD = 40;

    /// <summary>The lowest number that is drawn for a fish while there is chum in the water.</summary>
    public const int MAKIE_RARE_PER_UP = 50;

    /// <summary>Hundredths of a kilogram.</summary>
    public const int WEIGHT_KG_MAGN = 100;

    public const int WEIGHT_LV_MAX = 5;

    /// <summary>How long a fight lasts.</summary>
    public static readonly float FISHING_TIME = 60 * qzSysDef._FPS_UPDATE;

    public static readonly int[] EXP_TABLE =
    [
        (int)_LV_EXP._1, (int)_LV_EXP._2, (int)_LV_EXP._3, (int)_LV_EXP._4, (int)_LV_EXP._5, (int)_LV_EXP._6, (int)_LV_EXP._7,
        (int)_LV_EXP._8, (int)_LV_EXP._9, (int)_LV_EXP._10,
    ];

    /// <summary>The fishing levels from which on each water, rod, reel and hook is there.</summary>
    public static readonly int[] _SPOT_OPEN_LV = [0, 2, 5, 8], _ROD_OPEN_LV = [0, 1, 6], _REEL_OPEN_LV = [0, 3, 7],
        _HOOK_OPEN_LV = [0, 4, 9];

    /// <summary>By size, for the lightest to the heaviest fifth of a kind.</summary>
    static readonly int[][] _EXP_TABLE_BY_SIZE =
        [[8, 9, 10, 11, 12], [16, 18, 20, 22, 24], [24, 27, 30, 33, 36], [40, 45, 50, 55, 60], [80, 90, 100, 110, 120],
            [5, 5, 5, 5, 5]];

    static readonly GET_TYPE[] _LV_UP_BONUS =
    [
        GET_TYPE.MAX, GET_TYPE.FISHINGROD, GET_TYPE.FISHINGSPOT, GET_TYPE.FISHINGREEL, GET_TYPE.FISHINGHOCK, GET_TYPE.FISHINGSPOT,
        GET_TYPE.FISHINGROD, GET_TYPE.FISHINGREEL, GET_TYPE.FISHINGSPOT, GET_TYPE.FISHINGHOCK,
    ];

    /// <param name="weight">In hundredths of a kilogram; null for one that isn't known.</param>
    public static string WeightText(float? weight) =>
        $"{(weight is { } known ? $"{known / WEIGHT_KG_MAGN:0.00}" : GetTextName(eTEXT.HAIHUN))} {GetTextName(eTEXT.GRAM)}";

    public static FishData getFishData(int no) => Row(_FISH_DATA_TBL, no);

    public static FishData getFishData(FISH_TYPE type) => getFishData((int)type);

    public static int getFishDataMax() => _FISH_DATA_TBL.Length;

    public static int getFishDataAddMax() => _FISH_DATA_TBL_ADD;

    public static int getSpotFishDataMax() => _SPOT_FISH_DATA_TBL.Length;

    public static SpotFishData getSpotFishData(int iSpotNo) => Row(_SPOT_FISH_DATA_TBL, iSpotNo);

    /// <param name="iDisNo">0 near, 1 middle, 2 far.</param>
    public static FishCatchData[] getFishCatchData(int iSpotNo, int iDisNo) => (iDisNo, getSpotFishData(iSpotNo)) switch
    {
        (1, var spot) => spot.m_clsCatchData_Mdl,
        (2, var spot) => spot.m_clsCatchData_Far,
        (_, var spot) => spot.m_clsCatchData_Near,
    };

    /// <summary>Draws what bites.</summary>
    public static FishData getFishDataByFishing(int iSpotNo, int iDisNo, bool bMakie)
    {
        int roll = qzRand.qzGetRand(bMakie ? MAKIE_RARE_PER_UP : 0, 100);
        var kinds = getFishCatchData(iSpotNo, iDisNo);
        int sum = 0;
        return getFishData((Array.Find(kinds, kind => roll < (sum += kind.m_iCatchPer)) ?? kinds[0]).m_iFishType);
    }

    /// <summary>Draws a weight. The higher the player's level, the heavier the fish.</summary>
    public static int getFishSize(FISH_TYPE eFishType)
    {
        const int BandWidth = 30, BandStep = 20;
        var (min, max) = (getFishData(eFishType).m_iSizeMin, getFishData(eFishType).m_iSizeMax);
        int top = Math.Min(BandWidth + BandStep * (keluSaveData.GET_SAVE_FISHING_LV() / (getLvMax() / WEIGHT_LV_MAX)), 100);
        float percent = (max - min) / 100f;
        return qzRand.qzGetRand((int)(percent * (top - BandWidth) + min), (int)(percent * top + min));
    }

    /// <summary>1 to 5: in which fifth of its kind's weights a catch lies.</summary>
    public static int getFishRankByWeight(FISH_TYPE eFishType, float fWeight)
    {
        var fish = getFishData(eFishType);
        int step = (fish.m_iSizeMax - fish.m_iSizeMin) / WEIGHT_LV_MAX;
        for (int rank = 1; rank < WEIGHT_LV_MAX; rank++)
            if (fWeight <= fish.m_iSizeMin + step * rank) return rank;
        return WEIGHT_LV_MAX;
    }

    public static int getExpBySize(FISH_SIZE eSize, int nRank) => _EXP_TABLE_BY_SIZE[(int)eSize][nRank - 1];

    /// <summary>Where a catch counts among today's weights; -1 for rubbish.</summary>
    public static int getFishCatchCategoryNo(FISH_TYPE eFishType) => getFishData(eFishType).m_eCategory switch
    {
        FISH_CATEGORY.NORMAL => Array.IndexOf(getFishTypeListByCategory(FISH_CATEGORY.NORMAL), eFishType),
        FISH_CATEGORY.RARE => _FISH_CATCH_CATEGORY - 1,
        _ => -1,
    };

    public static FISH_TYPE[] getFishTypeListByCategory(FISH_CATEGORY eCategory) =>
        [.. _FISH_DATA_TBL.Where(fish => fish.m_eCategory == eCategory).Select(static fish => fish.m_eType)];

    /// <summary>The number of levels; the first is 0.</summary>
    public static int getLvMax() => EXP_TABLE.Length;

    public static GET_TYPE getLvUpBonus(int Lv) => _LV_UP_BONUS[Math.Min(Lv, _LV_UP_BONUS.Length - 1)];

    /// <summary>The water that a level opens, or -1.</summary>
    public static int getLv_Spot_Open(int lv) => Array.IndexOf(_SPOT_OPEN_LV, lv, 1);

    public static int getFishingSpot() => _SPOT_OPEN_LV.Length;

    public static int getLv_Rod() => serchTbl(_ROD_OPEN_LV);
    public static int getLv_Reel() => serchTbl(_REEL_OPEN_LV);
    public static int getLv_Hook() => serchTbl(_HOOK_OPEN_LV);
    public static int getLvMax_Rod() => _ROD_OPEN_LV.Length - 1;
    public static int getLvMax_Reel() => _REEL_OPEN_LV.Length - 1;
    public static int getLvMax_Hook() => _HOOK_OPEN_LV.Length - 1;

    public static void setDefSaveData()
    {
        keluSaveData.SET_SAVE_HAPPY_FARM_MODE_OPEN(qzSaveData.KELU_SAVE_HAPPY_FARM._MODE._FISHING, qzSaveData.OPEN_FLG.NEW);
        keluSaveData.SET_SAVE_FISHING_AREA_OPEN(0, qzSaveData._FISHING.STATE.BUY);
    }

    public static void setFullOpen()
    {
        for (int area = 0; area < getFishingSpot(); area++)
            keluSaveData.SET_SAVE_FISHING_AREA_OPEN(area, qzSaveData._FISHING.STATE.ON);
    }

    static int serchTbl(int[] list)
    {
        int level = keluSaveData.GET_SAVE_FISHING_LV();
        return Math.Max(Array.FindLastIndex(list, opens => level >= opens), 0);
    }

    static T Row<T>(T[] table, int no)
    {
        if (no >= 0 && no < table.Length) return table[no];
        qzDebug.Warning($"Menu_Fishing_Tbl: no row {no}");
        return table[0];
    }
}
