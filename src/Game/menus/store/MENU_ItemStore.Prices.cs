using static Kelu.Game.eITEM_STORE_SALE_PER;
using static Kelu.Game.keluSaveData;
using static Kelu.Game.MENU_ItemStore_OneKindData;

namespace Kelu.Game;

// What things cost today, and which are sold out.
public sealed partial class MENU_ItemStore
{
    /// <summary>Chooses the goods that are sold out until tomorrow. Before the first visit all can be had.</summary>
    public static void SetRandNotBuyGroupNo()
    {
        bool wasVisited = GET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO() != BUY_GROUP_FIRST_PLAY_NO;
        if (_MenuSystem.CHK_VERSION_UP_FIRST_PLAY() || !wasVisited) return;
        SET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO(BUY_GROUP_START_NO + qzRand.qzGetRand(BUY_GROUP_NUM));
    }

    /// <summary>How much is taken off; without a row, off everything.</summary>
    public static eITEM_STORE_SALE_PER GetSalePer(ITEM_STORE_ONE_KIND_TBL? row) =>
        CheckRankingMG(row) ? PER70
        : CheckRankingMGCategory(row) ? PER50
        : keluJSON.GetItemStoreSale() switch { 1 or 25 => PER25, 2 or 50 => PER50, 3 or 70 => PER70, _ => NONE };

    public static bool IsSale(ITEM_STORE_ONE_KIND_TBL? row) => GetSalePer(row) != NONE;

    public static int GetPrice(ITEM_STORE_ONE_KIND_TBL row) => row.GetCoinNum(GetSalePer(row));
}
