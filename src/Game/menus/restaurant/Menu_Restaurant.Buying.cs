using static Kelu.Game.eSYS_LAYER_DEF;
using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Restaurant_Parts;
using static Kelu.Game.Menu_Restaurant_Tbl;
using Answer = Kelu.Game.task_CustomBoardTabs.ICON_OPEN_CHECK.RSLT;

namespace Kelu.Game;

// Buying furniture.
public sealed partial class Menu_Restaurant
{
    const float PictureScale = 2;

    static readonly Vector3 VEC_POS_QUESTION = new(0, 0, -10), VEC_POS_QUESTION_DARK = new(0, 0, -8);

    public SceneObject m_prefabStorePop = null!, m_prefabFewCoin = null!, m_CoinDispData = null!;

    /// <summary>Tells how a piece stands on the furniture board.</summary>
    public sealed class ICON_OPEN_CHECK(Menu_Restaurant restaurant) : task_CustomBoardTabs.ICON_OPEN_CHECK
    {
        public override RSLT isOpenIcon(SceneObject oya, int tab, int page, int ino)
        {
            var category = (_CATEGORY)(useTabPatNo[tab] + 1);
            int design = ino + page * task_CustomBoardTabs.ICON_MAX;
            var answer = restaurant.Judge(category, design, out int free);
            if (answer == RSLT._OK && ITEM_BUY_TBL[useTabPatNo[tab]][design].have > 1)
                restaurant.m_IconBoard!.setStockDisp(tab, page, ino, free);
            if (answer == RSLT._NONE)
                restaurant.m_IconBoard!.setCoinDisp(tab, page, ino, ITEM_BUY_TBL[useTabPatNo[tab]][design].price);
            return answer;
        }
    }

    /// <param name="free">How many the player owns that don't stand in the room.</param>
    internal Answer Judge(_CATEGORY category, int design, out int free)
    {
        var goods = ITEM_BUY_TBL[(int)category - 1][design];
        int owned = GET_SAVE_RESTAURANT_ITEM(category, design);
        bool isPlaced = goods.have > 1;
        free = owned - (isPlaced ? GetItemCount(category, design) : 0);
        if (free < 1 && getMyItemLv() < goods.open) return Answer._NG;
        if (free < 1 && owned >= goods.have) return Answer._OFF;
        if (category == _CATEGORY.TABLE && !HasRoomForTable) return Answer._OFF;
        if (isPlaced && m_cmpParts.GetSetPartsCount() >= PARTS_LIMIT) return Answer._OFF;
        return free < 1 ? Answer._NONE : Answer._OK;
    }

    /// <summary>
    /// Coins and furniture change hands in one step, so that whatever ends the game ends it either before or after the purchase.
    /// </summary>
    static bool Sell(_CATEGORY category, int design)
    {
        int price = ITEM_BUY_TBL[(int)category - 1][design].price;
        if (GET_SAVE_PLAY_KELUCOIN() < price) return false;
        SET_SAVE_RESTAURANT_ITEM_PLS(category, design);
        ADD_SAVE_PLAY_KELUCOIN(-price);
        _MenuSystem.SET_MM_SAVE_ON();
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CAFE, KELU_GAI_ACTION.eACTION_CHANGE2, KELU_GAI_LABEL.eLABEL_YES);
        return true;
    }

    IEnumerator<Wait> Buy(_CATEGORY category, int design)
    {
        LeaveRoom();
        var picture = m_Asset.m_spriteIcon[(int)category][design];
        int price = ITEM_BUY_TBL[(int)category - 1][design].price;
        string title = keluTextTable.Get(eKELU_TEXT.TMN_ITEM_STORE);
        var dark = keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), Object, VEC_POS_QUESTION_DARK,
            eL_2D_COM);
        var question = PopUp_ItemStore_Check.SetInit(
            m_prefabStorePop, Object, picture, price, eITEM_STORE_SALE_PER.NONE, VEC_POS_QUESTION, title, PictureScale);
        // The pictures of furniture are filled to their edges, and would reach the title.
        question.Get<PopUp_ItemStore_Check>()!.p_IconPosObj.LocalScale *= 0.85f;
        task_PopUpCom.SetInAnimPattarn(question, POP_UP_ANIM_PATTARN.SHOP);
        yield return Wait.Until(() => task_PopUpCom.CheckPush(question));
        task_PopUpCom.SetButtonOFF(question);
        bool agrees = task_PopUpCom.CheckPushOK(question);
        // Made before the purse is lighter, so that it doesn't look too light.
        var coins = agrees && GET_SAVE_PLAY_KELUCOIN() >= price
            ? task_DispCoin.SetInitDirect(-price, m_CoinDispData, Object, PopUp_ItemStore_Check.TakePrice(question), eL_2D_COM)
            : null;
        bool isSold = coins != null && Sell(category, design);
        if (isSold) yield return Wait.For(StartRoutine(coins!.ShowPaid(PictureScale)));
        updateCoinDisp();
        yield return task_PopUpCom.Dismiss(question);

        if (agrees && !isSold)
        {
            var refusal = PopUp_ItemStore_FewCoin.SetInit(
                m_prefabFewCoin, Object, picture, price, eITEM_STORE_SALE_PER.NONE, VEC_POS_QUESTION, title, PictureScale);
            task_PopUpCom.SetInAnimPattarn(refusal, POP_UP_ANIM_PATTARN.SHOP);
            SoundManager.playSE(SE.KELU4_MGCOM_FUKU);
            yield return Wait.Until(() => task_PopUpCom.CheckPushOK(refusal));
            yield return task_PopUpCom.Dismiss(refusal);
        }
        // Whoever buys a floor or a wall wants to see it.
        if (isSold && category is _CATEGORY.FLOOR or _CATEGORY.WALL) Use(category, design);
        yield return keluFunc_Menu.Brighten(dark);
        m_Mode = MODE.DESIGN_REF;
    }
}
