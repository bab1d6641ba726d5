using static Kelu.Game._MenuSystem;
using static Kelu.Game.task_DispTips.TIPS_TYPE;

namespace Kelu.Game;

// What the boards say. Two kinds stand for any tip of a group, but never for the same one twice running.
public sealed partial class task_DispTips
{
    /// <summary>KOUKOKU are adverts, RST the restaurant; the MESS kinds comment on what is happening.</summary>
    public enum TIPS_TYPE
    {
        NONE, TIPS_SP_CHANCE, TIPS_FB_INVITE, TIPS_REQ_RECIPE, TIPS_AD_OFF, TIPS_AD_TICKET, TIPS_COIN_GET, TIPS_AD_COIN,
        TIPS_AD_FOOD, TIPS_KOUKOKU, TIPS_RST_FUKIDASI, TIPS_RST_STOCK, TIPS_RST_FOOD, TIPS_RST_MODEL, TIPS_RST_LV,
        TIPS_RST_TABLE, TIPS_RST_FOOD2, TIPS_RST_MAKE, TIPS_RESTAURANT, MESS_RST_CHAIR, MESS_RST_CLOCHE, MESS_RST_HEART,
        MESS_RST_NO_STOCK, MESS_RST_SOLDOUT, TIPS_ITEM_GIFT, MESS_FISHING_TUTO_01, MESS_FISHING_TUTO_02,
        MESS_FISHING_FISH_LOST, MAX,
    }

    static readonly TIPS_TYPE[] KOUKOKU_TIPS_TBL = [TIPS_AD_TICKET, TIPS_COIN_GET, TIPS_AD_COIN, TIPS_AD_FOOD];

    /// <summary>For players with every pack, who can win no tickets.</summary>
    static readonly TIPS_TYPE[] TipsWithoutTickets = KOUKOKU_TIPS_TBL[1..];

    static readonly TIPS_TYPE[] RESTAURANT_TIPS_TBL =
        [TIPS_RST_FUKIDASI, TIPS_RST_STOCK, TIPS_RST_FOOD, TIPS_RST_MODEL, TIPS_RST_LV, TIPS_RST_TABLE, TIPS_RST_FOOD2,
            TIPS_RST_MAKE];

    static readonly eKELU_TEXT[] TEXT_TBL =
    [
        eKELU_TEXT.MAX, eKELU_TEXT.TIPS_SP_CHANCE, eKELU_TEXT.TIPS_FB_INVITE, eKELU_TEXT.TIPS_REQ_RECIPE,
        eKELU_TEXT.TIPS_AD_OFF, eKELU_TEXT.TIPS_AD_TICKET, eKELU_TEXT.TIPS_COIN_GET, eKELU_TEXT.TIPS_AD_COIN,
        eKELU_TEXT.TIPS_AD_FOOD, eKELU_TEXT.MAX, eKELU_TEXT.TIPS_REST_OKYAKU, eKELU_TEXT.TIPS_REST_RECIPESTOCK,
        eKELU_TEXT.TIPS_HAPPY_FOOD, eKELU_TEXT.TIPS_REST_OKIMONO, eKELU_TEXT.TIPS_REST_LVL, eKELU_TEXT.TIPS_REST_OKYAKU_UP,
        eKELU_TEXT.TIPS_AD_FOOD, eKELU_TEXT.TIPS_MAKE_FOOD, eKELU_TEXT.MAX, eKELU_TEXT.REST_TUTO_04, eKELU_TEXT.REST_TUTO_05,
        eKELU_TEXT.REST_TUTO_06, eKELU_TEXT.REST_TUTO_07, eKELU_TEXT.REST_TUTO_08, eKELU_TEXT.ITEM_GIFT_INFO_01,
        eKELU_TEXT.FISHING_TUTO_01, eKELU_TEXT.FISHING_TUTO_02, eKELU_TEXT.FISHING_FISH_LOST,
    ];

    /// <summary>Whether a tip has been shown in this run, or all tips of its group.</summary>
    public static bool IsTipsDisp(TIPS_TYPE in_Type) =>
        GroupOf(in_Type) is { } group ? group.All(IS_TIPS_DISP) : IS_TIPS_DISP(in_Type);

    /// <summary>At the weekend itself the board doesn't announce the weekend's chance.</summary>
    public static bool IsTipsDispOKStatus(TIPS_TYPE in_Type) =>
        in_Type != TIPS_SP_CHANCE || !Menu_GetCoinBonusChance.CheckWeekend();

    static TIPS_TYPE[]? GroupOf(TIPS_TYPE type) => type switch
    {
        TIPS_KOUKOKU => GameSecret.Is_PackOpen_Def() ? TipsWithoutTickets : KOUKOKU_TIPS_TBL,
        TIPS_RESTAURANT => RESTAURANT_TIPS_TBL,
        _ => null,
    };

    /// <summary>
    /// Nothing is promised for a video where there is none, nor that the largest restaurant grows, and nobody is sent to look for
    /// tables where there is no room for one.
    /// </summary>
    static bool IsTrueNow(TIPS_TYPE tip) => tip switch
    {
        TIPS_RST_FOOD2 => keluGameInfo.IsAbleToShow(eAdType.PICTURE),
        TIPS_RST_LV => keluSaveData.GET_SAVE_RESTAURANT_LV() < Menu_Restaurant_Tbl.RESTAURANT_EXP_TABLE.Length - 1,
        TIPS_RST_TABLE => Menu_Restaurant_Parts.HasRoomForTable,
        _ => true,
    };

    static TIPS_TYPE Draw(TIPS_TYPE type)
    {
        if (GroupOf(type) is not { } group) return type;
        bool isAdvert = type == TIPS_KOUKOKU;
        var last = isAdvert ? GET_LAST_KOUKOKU_DISP() : GET_LAST_RESTAURANT_DISP();
        var others = Array.FindAll(group, tip => tip != last && IsTrueNow(tip));
        var drawn = others[qzRand.qzGetRand(others.Length)];
        if (isAdvert) SET_LAST_KOUKOKU_DISP(drawn);
        else SET_LAST_RESTAURANT_DISP(drawn);
        return drawn;
    }
}
