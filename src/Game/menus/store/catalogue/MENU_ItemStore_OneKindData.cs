using static Kelu.Game.keluSaveData;
using static Kelu.Game.STORE_TBL_ENUM;

namespace Kelu.Game;

/// <summary>
/// The item store's catalogue. Goods are found by their category, the kind within it and their place on the shelf. It says what
/// the player has and what may be bought today, and writes nothing.
/// </summary>
public static partial class MENU_ItemStore_OneKindData
{
    // The group that is sold out today. The first two numbers stand for none.
    public const int BUY_GROUP_FIRST_PLAY_NO = 0, BUY_GROUP_ALL_OPEN_NO = 1, BUY_GROUP_START_NO = 2, BUY_GROUP_NUM = 3;

    const int NoRow = -1;

    public static int CategoryCount => TOP_TAB_NUM_TBL.Length;

    public static int GetTopTabNum(int in_GrobalCateNo) => TOP_TAB_NUM_TBL[in_GrobalCateNo];

    /// <summary>The number of a kind among all.</summary>
    public static int GetAllTblNo(int in_GrobalCateNo, int in_TanaKindNo) =>
        TOP_TAB_NUM_TBL.Take(in_GrobalCateNo).Sum() + in_TanaKindNo;

    public static int GetTblMaxNum(int in_GrobalCateNo, int in_TanaKindNo) =>
        KindOf(in_GrobalCateNo, in_TanaKindNo).ItemOneKindTbl.Length;

    /// <summary>Beyond either end of a shelf, its outermost goods.</summary>
    public static ITEM_STORE_ONE_KIND_TBL GetStoreKindTblData(int in_GrobalCateNo, int in_TanaKindNo, int in_SetNo)
    {
        var goods = KindOf(in_GrobalCateNo, in_TanaKindNo).ItemOneKindTbl;
        return goods[Math.Clamp(in_SetNo, 0, goods.Length - 1)];
    }

    public static eKELU_TEXT GetTitleName(int in_GrobalCateNo, int in_TanaKindNo) =>
        KindOf(in_GrobalCateNo, in_TanaKindNo).TitleName;

    public static string GetItemName(int in_GrobalCateNo, int in_TanaKindNo, int in_SetNo) =>
        (GetStoreKindTblData(in_GrobalCateNo, in_TanaKindNo, in_SetNo) is { CategoryNoTblNo: CHALLENGE } game
            ? keluChallenge_Tbl.GetMGName(game.SubTypeNo)
            : keluTextTable.Get(GetTitleName(in_GrobalCateNo, in_TanaKindNo))) ?? "";

    public static int[]? GetPosNoTbl(int in_GrobalCateNo, int in_TanaKindNo) => KindOf(in_GrobalCateNo, in_TanaKindNo).PosNoTbl;

    public static int GetPosStartKindNo(int in_GrobalCateNo, int in_TanaKindNo) =>
        KindOf(in_GrobalCateNo, in_TanaKindNo).KindStartNo;

    /// <summary>Where the player's colours of it are kept; none for games and pictures.</summary>
    public static SECRET_ITEM_CATEGORY GetCategoryNo(ITEM_STORE_ONE_KIND_TBL row) => row.CategoryNoTblNo switch
    {
        KELUISHOU_ACCEHEAD => SECRET_ITEM_CATEGORY.KELUISHOU_ACCEHEAD,
        KELU_ACCE_KAMIKAZARI => SECRET_ITEM_CATEGORY.KELU_ACCE_KAMIKAZARI,
        KELUISHOU_02 => SECRET_ITEM_CATEGORY.KELUISHOU_02,
        KELU_ACCE_EARRING => SECRET_ITEM_CATEGORY.KELU_ACCE_EARRING,
        KELU_ACCE_NECK => SECRET_ITEM_CATEGORY.KELU_ACCE_NECK,
        KELU_ACCE_RING => SECRET_ITEM_CATEGORY.KELU_ACCE_RING,
        _ => SECRET_ITEM_CATEGORY.NONE,
    };

    public static MENUCHOICE_MODE GetItemUseScene(ITEM_STORE_ONE_KIND_TBL row) => row.CategoryNoTblNo switch
    {
        CHALLENGE => MENUCHOICE_MODE.CHALLENGE,
        EAWASE => MENUCHOICE_MODE.PICS_PUZZLE,
        _ => MENUCHOICE_MODE.TOOL_COLOR_CHANGE,
    };

    public static KELU_GAI_LABEL GetGAI_Lavel(ITEM_STORE_ONE_KIND_TBL row) => row.CategoryNoTblNo != CHALLENGE
        ? KELU_GAI_LABEL.eLABEL_HEAD + (int)row.CategoryNoTblNo
        : keluChallenge_Tbl.GetSelectKind(row.SubTypeNo) switch
        {
            CHALLENGE_SELECT_KIND.SEASON => KELU_GAI_LABEL.eLABEL_EV_CHAL,
            CHALLENGE_SELECT_KIND.GAME_HOUSE_00 => KELU_GAI_LABEL.eLABEL_AT_CHAL,
            CHALLENGE_SELECT_KIND.GAME_HOUSE_01 => KELU_GAI_LABEL.eLABEL_SD_CHAL,
            CHALLENGE_SELECT_KIND.GAME_HOUSE_02 => KELU_GAI_LABEL.eLABEL_OT_CHAL,
            CHALLENGE_SELECT_KIND.SHOP => KELU_GAI_LABEL.eLABEL_OM_CHAL,
            _ => KELU_GAI_LABEL.eLABEL_CHAL,
        };

    /// <summary>Whether a shelf may be looked at. Who comes for a screen's goods sees no others.</summary>
    public static bool CheckTabPushOK(MENUCHOICE_MODE in_NowItemScene, int in_GrobalCateNo, int in_TanaKindNo) =>
        in_NowItemScene == MENUCHOICE_MODE.NONE
        || in_NowItemScene == GetItemUseScene(GetStoreKindTblData(in_GrobalCateNo, in_TanaKindNo, 0));

    public static bool CheckTabPushOK(MENUCHOICE_MODE in_NowItemScene, int in_GrobalCateNo) =>
        Enumerable.Range(0, GetTopTabNum(in_GrobalCateNo)).Any(kind => CheckTabPushOK(in_NowItemScene, in_GrobalCateNo, kind));

    /// <summary>The first shelf with such goods.</summary>
    public static void GetTabFirstNo(STORE_TBL_ENUM in_EnumNo, out int out_NowGlobalCategoryNum, out int out_NowTabNo) =>
        (out_NowGlobalCategoryNum, out_NowTabNo) = FindShelf(row => row.CategoryNoTblNo == in_EnumNo) ?? default;

    /// <summary>Lets the store open on the shelf with a challenge.</summary>
    public static void SET_ITEM_STORE_LAST_SELECT_DATA_Challenge(int in_MGTblNo)
    {
        if (FindShelf(row => row.CategoryNoTblNo == CHALLENGE && row.SubTypeNo == in_MGTblNo) is var (category, kind))
            _MenuSystem.SET_ITEM_STORE_LAST_SELECT_DATA(category, kind, NoRow);
    }

    public static bool CheckItemHave(ITEM_STORE_ONE_KIND_TBL row, int in_ColorNo) => row.CategoryNoTblNo switch
    {
        EAWASE => GET_SAVE_EAWASE_PIECE_CLEAR(row.SubTypeNo, 0) == EAWASE_SAVE_ON,
        CHALLENGE => keluGameInfo.GetChallengScore(row.SubTypeNo) != keluGameInfo.CHALLENGE_SCORE_NONE,
        _ => GameSecret_Item.IsSecretBit(GetCategoryNo(row), row.SubTypeNo, in_ColorNo),
    };

    public static int GetColorNum(ITEM_STORE_ONE_KIND_TBL row) =>
        MENU_SelectToolColor_Tbl.GetColorMaxNum(GetCategoryNo(row), row.SubTypeNo);

    /// <summary>How many of its colours the player has.</summary>
    public static int GetItemHaveNum(ITEM_STORE_ONE_KIND_TBL row) =>
        Enumerable.Range(0, GetColorNum(row)).Count(color => CheckItemHave(row, color));

    public static bool CheckItemHaveAll(ITEM_STORE_ONE_KIND_TBL row) => GetItemHaveNum(row) == GetColorNum(row);

    /// <summary>Whether its group is on sale today. The game of this week's contest always is.</summary>
    public static bool CheckNowBuyGroup(ITEM_STORE_ONE_KIND_TBL row) =>
        GET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO() != row.GroupNo || CheckRankingMG(row);

    public static bool CheckOpenBuyTiming_Challenge(ITEM_STORE_ONE_KIND_TBL row) =>
        row.CategoryNoTblNo != CHALLENGE || CheckItemHave(row, 0) || keluChallenge_Tbl.CheckCanBuy(row.SubTypeNo);

    public static bool CheckCanBuy(ITEM_STORE_ONE_KIND_TBL row) =>
        CheckNowBuyGroup(row) && !CheckItemHaveAll(row) && CheckOpenBuyTiming_Challenge(row);

    public static bool CheckRankingMG(ITEM_STORE_ONE_KIND_TBL? row) =>
        row is { CategoryNoTblNo: CHALLENGE } && RankedRow() == row.SubTypeNo;

    public static bool CheckRankingMGCategory(ITEM_STORE_ONE_KIND_TBL? row) =>
        row is { CategoryNoTblNo: CHALLENGE } && RankedRow() is { } ranked
        && keluChallenge_Tbl.GetSelectKind(ranked) == keluChallenge_Tbl.GetSelectKind(row.SubTypeNo);

    /// <summary>Beyond either end, the outermost kind: a damaged save may ask for anything.</summary>
    static ITEM_STORE_KIND_TBL KindOf(int category, int kind) =>
        s_ItemStoreKindTbl[Math.Clamp(GetAllTblNo(category, kind), 0, s_ItemStoreKindTbl.Length - 1)];

    /// <summary>The game of this week's contest, once the server has named one that this version has.</summary>
    static int? RankedRow() => keluRankingServer.CheckRankingExist() ? keluRankingServer.GetCurrentChallengeID() : null;

    static (int Category, int Kind)? FindShelf(Predicate<ITEM_STORE_ONE_KIND_TBL> holds)
    {
        for (int category = 0; category < CategoryCount; category++)
        {
            for (int kind = 0; kind < GetTopTabNum(category); kind++)
                if (Array.Exists(KindOf(category, kind).ItemOneKindTbl, holds)) return (category, kind);
        }
        return null;
    }
}
