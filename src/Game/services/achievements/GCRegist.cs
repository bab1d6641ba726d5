/*
 * Turns five play counts into percentages for the achievements. Each ladder is built once from a
 * table of thresholds, and Regist walks all five, passing every rung to qzAchieveIF.
 */
using static Kelu.Game.AchieveTable;
using static Kelu.Game.Menu_JissekiTbl;

namespace Kelu.Game;

/// <summary>Reports how far each achievement has come, by the thresholds of the game's own list of achievements.</summary>
public static class GCRegist
{
    /// <summary>
    /// The first number is the ladder's first achievement index. A ladder takes one index per
    /// threshold, so a longer table must not run into the next ladder's start.
    /// </summary>
    public static readonly AchieveTable[] acRcpTbl = Ladder(0, c_iJissekiTbl_RECIPETYPE, _ACHIEVE_TARGET.RECIPE);
    public static readonly AchieveTable[] acGldTbl = Ladder(4, c_iJissekiTbl_RECIPEGOLD, _ACHIEVE_TARGET.GOLD);
    public static readonly AchieveTable[] acCokTbl = Ladder(8, c_iJissekiTbl_RECIPEMAKE, _ACHIEVE_TARGET.COOK);
    public static readonly AchieveTable[] acCmbTbl = Ladder(12, c_iJissekiTbl_COMBITYPE, _ACHIEVE_TARGET.COMBI);
    public static readonly AchieveTable[] acDscTbl = Ladder(17, c_iJissekiTbl_HAKKENCLEAR, _ACHIEVE_TARGET.DISCOVER);

    public static void Regist(int recipeNum, int goldNum, int cookNum, int combiNum, int discoverNum)
    {
        // Checked once for the whole batch: while earlier reports are under way, this call is
        // dropped, not queued.
        if (!qzAchieve.isConnect() || !qzAchieve.isSendEnable()) return;
        Report(acRcpTbl, recipeNum);
        Report(acGldTbl, goldNum);
        Report(acCokTbl, cookNum);
        Report(acCmbTbl, combiNum);
        Report(acDscTbl, discoverNum);
    }

    static void Report(AchieveTable[] ladder, int count)
    {
        foreach (var rung in ladder) qzAchieveIF.Regist(rung.AchieveIdx, rung.Percent(count));
    }

    /// <summary>
    /// With first index 4, thresholds 10 and 30 give rung 4 for 0 to 10 and rung 5 for 10 to 30.
    /// Percent divides by the upper bound alone, so a count of 15 gives 100 and 50.
    /// </summary>
    static AchieveTable[] Ladder(int firstIndex, int[] thresholds, _ACHIEVE_TARGET kind) =>
        [.. thresholds.Select((max, i) => new AchieveTable(firstIndex + i, i == 0 ? 0 : thresholds[i - 1], max, kind))];
}
