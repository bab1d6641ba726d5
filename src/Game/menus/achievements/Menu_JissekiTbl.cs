using static Kelu.Game._MenuSystem;
using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

/// <summary>The achievements, in the order of their icons and explanations.</summary>
public enum eJISSEKI_LIST
{
    _RECIPETYPE_01, _RECIPETYPE_05, _RECIPETYPE_15, _RECIPETYPE_30,
    _RECIPEGOLD_01, _RECIPEGOLD_10, _RECIPEGOLD_25, _RECIPEGOLD_50,
    _RECIPEMAKE_010, _RECIPEMAKE_025, _RECIPEMAKE_050, _RECIPEMAKE_100,
    _COMBITYPE_001, _COMBITYPE_010, _COMBITYPE_025, _COMBITYPE_050, _COMBITYPE_100,
    _HAKKENCLEAR_01, _HAKKENCLEAR_03, _HAKKENCLEAR_05,
    _MAX,
}

/// <summary>
/// The counts at which the player reaches an achievement: of recipes cooked, gold medals, dishes made, combinations and dishes
/// that surprised Brom. The save's counters stop at the last one.
/// </summary>
public static class Menu_JissekiTbl
{
    public static readonly int[] c_iJissekiTbl_RECIPETYPE = [1, 5, 15, 30];
    public static readonly int[] c_iJissekiTbl_RECIPEGOLD = [1, 10, 25, 50];
    public static readonly int[] c_iJissekiTbl_RECIPEMAKE = [10, 25, 50, 100];
    public static readonly int[] c_iJissekiTbl_COMBITYPE = [1, 10, 25, 50, 100];
    public static readonly int[] c_iJissekiTbl_HAKKENCLEAR = [1, 15, 30];

    public static int GetJissekiMax_RECIPETYPE() => c_iJissekiTbl_RECIPETYPE[^1];
    public static int GetJissekiMax_RECIPEGOLD() => c_iJissekiTbl_RECIPEGOLD[^1];
    public static int GetJissekiMax_RECIPEMAKE() => c_iJissekiTbl_RECIPEMAKE[^1];
    public static int GetJissekiMax_COMBITYPE() => c_iJissekiTbl_COMBITYPE[^1];
    public static int GetJissekiMax_HAKKENCLEAR() => c_iJissekiTbl_HAKKENCLEAR[^1];

    /// <summary>All that the player has ever reached.</summary>
    public static List<eJISSEKI_LIST> GetReached() => Where(static (count, threshold) => count >= threshold,
        GET_SAVE_PLAY_RECIPETYPE(), GET_SAVE_PLAY_RECIPEGOLD(), GET_SAVE_PLAY_RECIPEMAKE(), GET_SAVE_PLAY_COMBITYPE(),
        GET_SAVE_PLAY_HAKKENCLEAR());

    /// <summary>What the last play has reached. It is told once.</summary>
    public static List<eJISSEKI_LIST> TakeJustReached()
    {
        var reached = Where(static (count, threshold) => count == threshold,
            GET_NEW_PLAY_RECIPETYPE(), GET_NEW_PLAY_RECIPEGOLD(), GET_NEW_PLAY_RECIPEMAKE(), GET_NEW_PLAY_COMBITYPE(),
            GET_NEW_PLAY_HAKKENCLEAR());
        CLR_NEW_PLAY_RECIPETYPE();
        CLR_NEW_PLAY_RECIPEGOLD();
        CLR_NEW_PLAY_RECIPEMAKE();
        CLR_NEW_PLAY_COMBITYPE();
        CLR_NEW_PLAY_HAKKENCLEAR();
        return reached;
    }

    static List<eJISSEKI_LIST> Where(Func<int, int, bool> isReached, params ReadOnlySpan<int> counts)
    {
        int[][] tables = [c_iJissekiTbl_RECIPETYPE, c_iJissekiTbl_RECIPEGOLD, c_iJissekiTbl_RECIPEMAKE, c_iJissekiTbl_COMBITYPE,
            c_iJissekiTbl_HAKKENCLEAR];
        var (reached, achievement) = (new List<eJISSEKI_LIST>(), default(eJISSEKI_LIST));
        for (int table = 0; table < tables.Length; table++)
        {
            foreach (int threshold in tables[table])
            {
                if (isReached(counts[table], threshold)) reached.Add(achievement);
                achievement++;
            }
        }
        return reached;
    }
}
