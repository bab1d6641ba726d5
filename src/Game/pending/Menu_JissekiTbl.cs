namespace Kelu.Game;

/// <summary>
/// Stand-in for the table of the achievements screen. Its thresholds, at which the save's counters stop, are complete.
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
}
