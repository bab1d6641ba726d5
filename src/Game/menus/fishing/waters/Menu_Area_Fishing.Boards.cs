/*
 * Runs the routines that put something over the map: a few words, the harvest, the book, today's
 * catch, the ingredients and the sale of a water. Welcome, React and PassMidnight pick one of
 * them, and its caller waits until the pop-up has gone. Most darken the map first and keep that
 * darkness to hand it to Brighten. Buy goes furthest: it asks, lets Sell change the save, then
 * shows either the payment or a refusal, and ends with Reveal.
 */
using static Kelu.Game.eITEM_STORE_SALE_PER;
using static Kelu.Game.KELU_GAI_ACTION;

namespace Kelu.Game;

// What is shown over the map.
public sealed partial class Menu_Area_Fishing
{
    const float F_SCA_BUY_ICON = 0.7f, F_SCA_COIN = 2;

    /// <summary>
    /// At the same depth as VEC_POS_POPUP, only 13 units off in Y.
    /// </summary>
    static readonly Vector3 VEC_POS_FOOD_POP = new(0, 13, -30);

    IEnumerator<Wait> Say(eKELU_TEXT words)
    {
        var dark = Darken();
        var message = task_Character_Message.Entry(task_Character_Message.Template, Object, CHARA_DATA.BOY, CHARA_FACE_TYPE._01,
            words);
        message.Object.At(VEC_POS_POPUP);
        yield return Wait.Until(message.IsTouchClose);
        // The dismissal is asked for first but waited for last, so the routine doesn't end before
        // both the message and the darkness are done.
        var leaving = message.Dismiss();
        yield return keluFunc_Menu.Brighten(dark);
        yield return leaving;
    }

    IEnumerator<Wait> Exchange(Menu_Fishing_Tbl.Harvest harvest)
    {
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FISH_SPOT, eACTION_GET, KELU_GAI_LABEL.eLABEL_NONE);
        var dark = Darken();
        var board = task_PopUp_FishingDailyResult.Entry(task_PopUp_FishingDailyResult.Template, Object, VEC_POS_POPUP, harvest);
        board.SetChara(task_Character_Message.GetCharaObject(task_Character_Message.Template, Object, CHARA_DATA.BOY,
            CHARA_FACE_TYPE._01)!);
        board.SetKira(m_prefabKira);
        // The exit has two stages: the map brightens after IsOutPopup, but the board may be
        // released only after IsEnd.
        yield return Wait.Until(board.IsOutPopup);
        yield return keluFunc_Menu.Brighten(dark);
        yield return Wait.Until(board.IsEnd);
        board.Release();
        // The coin board has shown the old total until now, so the sum rises only once the player
        // has seen what it is for.
        m_cmpCoinBoard.SetCoinDisp();
    }

    IEnumerator<Wait> ShowCollection()
    {
        SDKManager.ShowInterstitial(Advert, null);
        var dark = Darken();
        var book = task_FishingCollection.Entry(Object, task_FishingCollection.Template, VEC_POS_POPUP, Vector3.Zero,
            Vector3.One);
        yield return Wait.Until(book.IsTouchClose);
        book.SetExit();
        yield return keluFunc_Menu.Brighten(dark);
        yield return Wait.Until(book.IsEnd);
        book.Release();
    }

    /// <summary>
    /// Darken isn't called here; the board receives the white board template itself, so there is
    /// nothing to brighten afterwards.
    /// </summary>
    IEnumerator<Wait> ShowTodaysCatch()
    {
        SDKManager.ShowInterstitial(Advert, null);
        var board = task_PopUp_Fishingdaily.Entry(task_PopUp_Fishingdaily.Template, Object, VEC_POS_POPUP,
            keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(board.IsEnd);
        board.Release();
    }

    IEnumerator<Wait> ShowIngredients()
    {
        SDKManager.ShowInterstitial(Advert, null);
        var board = task_PopUp_FoodonInfo.SetInit(task_PopUp_FoodonInfo.Template, Object, VEC_POS_FOOD_POP,
            keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(board.CheckEnd);
        board.Release();
    }

    IEnumerator<Wait> Buy(FishingSpot spot)
    {
        var dark = Darken();
        string title = keluTextTable.Get(eKELU_TEXT.VILLAGE_FISHING);
        var question = PopUp_ItemStore_Check.SetInit(PopUp_ItemStore_Check.Template, Object, spot.Picture, spot.Price, NONE,
            VEC_POS_POPUP, title, F_SCA_BUY_ICON);
        Dress(question);
        PopUp_ItemStore_Check.SetAskTextNo(question, eKELU_TEXT.FISHING_SPOT_OPEN);
        // CheckPush ends the wait on either answer. The buttons then go off before CheckPushOK
        // tells which one it was, so a second push can't follow.
        yield return Wait.Until(() => task_PopUpCom.CheckPush(question));
        task_PopUpCom.SetButtonOFF(question);
        bool agrees = task_PopUpCom.CheckPushOK(question);
        // Made before the purse is lighter, so that it doesn't look too light.
        var coins = agrees && keluSaveData.GET_SAVE_PLAY_KELUCOIN() >= spot.Price
            ? task_DispCoin.SetInitDirect(-spot.Price, task_DispCoin.Template, Object, PopUp_ItemStore_Check.TakePrice(question),
                eSYS_LAYER_DEF.eL_2D_COM)
            : null;
        // With a price of 300 and 200 coins in the purse, coins stays null, Sell isn't called and
        // the refusal below appears. After a "no" coins is null too, but agrees is false, so the
        // question just closes.
        bool isSold = coins != null && Sell(spot);
        if (isSold) yield return Wait.For(StartRoutine(coins!.ShowPaid(F_SCA_COIN)));
        m_cmpCoinBoard.SetCoinDisp();
        yield return task_PopUpCom.Dismiss(question);

        if (agrees && !isSold)
        {
            var refusal = PopUp_ItemStore_FewCoin.SetInit(PopUp_ItemStore_FewCoin.Template, Object, spot.Picture, spot.Price,
                NONE, VEC_POS_POPUP, title, F_SCA_BUY_ICON);
            Dress(refusal);
            PopUp_ItemStore_FewCoin.SetTextColor(refusal, FONTTEXT_COLOR.RED_YELLOW);
            SoundManager.playSE(SE.KELU4_MGCOM_FUKU);
            yield return Wait.Until(() => task_PopUpCom.CheckPushOK(refusal));
            yield return task_PopUpCom.Dismiss(refusal);
        }
        yield return keluFunc_Menu.Brighten(dark);
        // Waits for the brightened map, since the change is to be seen on the water itself.
        if (isSold) yield return Wait.For(StartRoutine(Reveal(spot)));
    }

    /// <summary>Takes the coins and opens the water in one step, so that the game may end at any moment.</summary>
    static bool Sell(FishingSpot spot)
    {
        if (keluSaveData.GET_SAVE_PLAY_KELUCOIN() < spot.Price) return false;
        // Price is already the negated table entry: an entry of -300 gives a price of 300, and
        // -300 is added here.
        keluSaveData.ADD_SAVE_PLAY_KELUCOIN(-spot.Price);
        // ON ends IsForSale, so the next touch on this water leads to GoFishing instead of Buy.
        keluSaveData.SET_SAVE_FISHING_AREA_OPEN(spot.Area, qzSaveData._FISHING.STATE.ON);
        Log(eACTION_COMPLETE, spot.Area);
        return true;
    }

    IEnumerator<Wait> Reveal(FishingSpot spot)
    {
        spot.Show(m_bTimeEnd);
        var place = spot.Object.Position;
        var ring = eff_PT_CircleKira.Entry_Z(m_prefabKira, place.X, place.Y, VEC_POS_POPUP.Z, 100, 100);
        // Nothing assigns ring again, so this wait relies on a destroyed effect comparing equal to
        // null.
        yield return Wait.Until(() => ring == null);
    }

    static void Dress(SceneObject popUp)
    {
        task_PopUpCom.SetInAnimPattarn(popUp, POP_UP_ANIM_PATTARN.SHOP);
        PopUp_ItemStore_Priced.SetBoardColor(popUp, Board_Common.BOARD_COL_DEF.PANEL_HAPPYFARM);
    }

    /// <summary>
    /// The caller must keep the result and pass it to Brighten, or the map stays dark.
    /// </summary>
    SceneObject Darken() => keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), Object, VEC_POS_BLACK_BOARD,
        eSYS_LAYER_DEF.eL_2D_COM);
}
