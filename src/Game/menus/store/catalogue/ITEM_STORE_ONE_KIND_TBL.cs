namespace Kelu.Game;

/// <summary>What the item store sells. Costumes, hats and ornaments come first, in the order of the wardrobe's slots.</summary>
public enum STORE_TBL_ENUM
{
    KELUISHOU_ACCEHEAD, KELU_ACCE_KAMIKAZARI, KELUISHOU_02, KELU_ACCE_EARRING, KELU_ACCE_NECK, KELU_ACCE_RING, CHALLENGE,
    EAWASE, // a picture of the picture puzzle
}

/// <summary>One of the store's goods.</summary>
/// <param name="SubTypeNo">The type of a costume or ornament, the row of a challenge, or the number of a picture.</param>
/// <param name="BuyCoinNum">The price; of each colour, where there are several.</param>
/// <param name="ColorCoinNum">Above 0 where the colours are sold one by one.</param>
/// <param name="GroupNo">The goods of one group are sold out for a day.</param>
public sealed record ITEM_STORE_ONE_KIND_TBL(
    STORE_TBL_ENUM CategoryNoTblNo, int SubTypeNo, int BuyCoinNum, int ColorCoinNum, int GroupNo) : IShared
{
    public bool CheckColorExist() => ColorCoinNum > 0;

    public int GetCoinNum(eITEM_STORE_SALE_PER in_Per) => in_Per switch
    {
        eITEM_STORE_SALE_PER.PER25 => (int)(BuyCoinNum * 0.75f),
        eITEM_STORE_SALE_PER.PER50 => (int)(BuyCoinNum * 0.5f),
        eITEM_STORE_SALE_PER.PER70 => (int)(BuyCoinNum * 0.3f),
        _ => BuyCoinNum,
    };
}

/// <summary>A kind of goods, which fills a shelf.</summary>
/// <param name="PosNoTbl">The way to this kind through the wardrobe's tree; null for what isn't worn.</param>
/// <param name="KindStartNo">The place of the first of the goods on that level.</param>
public sealed record ITEM_STORE_KIND_TBL(
    eKELU_TEXT TitleName, ITEM_STORE_ONE_KIND_TBL[] ItemOneKindTbl, int[]? PosNoTbl = null, int KindStartNo = 0) : IShared;
