namespace Kelu.Game;

public static partial class GameSecret
{
    /// <summary>The number by which saves, servers and notices name a pack. 10, 16 and 18 have no pack of their own.</summary>
    public enum ePack_ItemIdx
    {
        NONE, PACK_01, PACK_02, PACK_03, PACK_04, PACK_05, PACK_06, PACK_07, PACK_08, PACK_09, PACK_10, PACK_11, PACK_12,
        PACK_13, PACK_14, PACK_15, PACK_16, PACK_17, PACK_18, PACK_19, PACK_999, MAX,
    }
}
