/*
 * Takes the player from the question whether to watch a film, through payment and the web page, to
 * the stamp and the announcement of the next film. Offer leads: it hands over to Watch, Refuse or
 * Close, and Pay runs while the question is still open. The price is held through PlayFee until
 * Watch settles it or Refund returns it. m_selThmbNo must name the film before Offer starts, and
 * the darkness that Offer lays over the screen is passed on to the routine that lifts it.
 */
using static Kelu.Game.Board_Common;
using static Kelu.Game.keluSaveData;
using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;

namespace Kelu.Game;

// From the question whether to watch a film to what comes after it.
public sealed partial class Menu_MovieTheater_task_Kelu
{
    const float BUY_POPUP_ICON_SCL = 1.05f, COIN_DISP_SCL = 2, STAMP_FRM = 20;

    static readonly Vector3 BUY_POPUP_POS = new(0, 0, -20), ERR_DIALOG_POS = new(0, 0, -20), WEBDISP_POS = new(0, 0, -25);

    /// <summary>What the purse held when the player agreed to pay.</summary>
    int m_CoinNum;

    /// <summary>
    /// Turned round because the table's entry is a change to the purse: an entry of -100 would make
    /// a price of 100, and Pay passes -Price on again.
    /// </summary>
    static int Price => -task_DispCoinTbl.GetCoin(eKELUCOIN.COIN_SUB_KELU_MOVIE);

    IEnumerator<Wait> Offer()
    {
        _advert.Hide();
        var darkness = Darken();
        var question = Dress(PopUp_ItemStore_Check.SetInit(PopUp_ItemStore_Check.Template, Object,
            FilmStills.SmallOfKelu(m_selThmbNo), Price, eITEM_STORE_SALE_PER.NONE, BUY_POPUP_POS,
            keluTextTable.Get(eKELU_TEXT.TMN_MOVIEKELU) ?? "", BUY_POPUP_ICON_SCL));
        PopUp_ItemStore_Check.SetAskTextNo(question, eKELU_TEXT.MOVIE_KELU_WATCH);
        yield return Wait.Until(() => task_PopUpCom.CheckPush(question));
        task_PopUpCom.SetButtonOFF(question);

        bool agrees = task_PopUpCom.CheckPushOK(question);
        // Read before Pay runs, as this is the amount that a refund restores. A purse that equals
        // the price is enough: with a price of 100, 100 pays and 99 leads to Refuse.
        m_CoinNum = GET_SAVE_PLAY_KELUCOIN();
        bool canPay = m_CoinNum >= Price;
        if (agrees && canPay) yield return Play(Pay(PopUp_ItemStore_Check.TakePrice(question)));
        if (!agrees)
        {
            _advert.Show();
            yield return Play(Close(question, darkness));
            yield break;
        }
        // The darkness stays up here; Watch and Refuse lift it on their way out.
        yield return task_PopUpCom.Dismiss(question);
        yield return Play(canPay ? Watch(darkness) : Refuse(darkness));
    }

    /// <summary>
    /// Lifts the darkness while the pop-up leaves, and ends when both have finished, whichever
    /// takes longer.
    /// </summary>
    IEnumerator<Wait> Close(SceneObject popUp, SceneObject darkness)
    {
        var lifting = StartRoutine(Lighten(darkness));
        yield return task_PopUpCom.Dismiss(popUp);
        yield return Wait.For(lifting);
    }

    SceneObject Dress(SceneObject popUp)
    {
        // A seasonal film keeps its own colour, so a Christmas film asks on KOKUCHI_CHRISTMAS;
        // DEFAULT is swapped for the usual colour of these pop-ups.
        var season = getMovieSpEventColDef(m_selThmbNo);
        PopUp_ItemStore_Priced.SetBoardColor(popUp,
            season == BOARD_COL_DEF.DEFAULT ? BOARD_COL_DEF.PANEL_MOVIE_BUY_POPUP : season);
        task_PopUpCom.SetInAnimPattarn(popUp, POP_UP_ANIM_PATTARN.SHOP);
        return popUp;
    }

    void ShowCoins() => m_CoinBoardTask?.SetCoinDisp();

    IEnumerator<Wait> Pay(Vector3 place)
    {
        // The way back is laid down before the coins move. It writes the whole earlier amount
        // instead of adding the price, so m_CoinNum must not change until the fee is settled or
        // returned.
        PlayFee.Hold(() => SET_SAVE_PLAY_KELUCOIN(m_CoinNum));
        var coins = task_DispCoin.SetInitDirect_Auto(
            -Price, task_DispCoin.Template, Object, place, COIN_DISP_SCL, eSYS_LAYER_DEF.eL_2D_COM)!;
        yield return Wait.Until(() =>
        {
            ShowCoins();
            return coins.CheckAnimEnd();
        });
        coins.Release();
    }

    void Refund()
    {
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_MMOVIE, KELU_GAI_ACTION.eACTION_CHECK, KELU_GAI_LABEL.eLABEL_NO);
        PlayFee.GiveBack();
        ShowCoins();
    }

    IEnumerator<Wait> Watch(SceneObject darkness)
    {
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_MMOVIE, KELU_GAI_ACTION.eACTION_CHECK, KELU_GAI_LABEL.eLABEL_YES);
        if (!qzSnsIF.isNetOn())
        {
            var notice = keluDialog.EntryWeb_NetError(task_keluDialog_2DCom.Template, Object, ERR_DIALOG_POS);
            yield return Wait.Until(notice.IsEnd);
            var closing = notice.Dismiss();
            Refund();
            yield return Play(Lighten(darkness));
            yield return closing;
            yield break;
        }

        SoundManager.pauseBGM();
        var board = qzTask_WebDisp.entryTask_WebDisp(null, Object, WEBDISP_POS.X, WEBDISP_POS.Y, WEBDISP_POS.Z, m_fileError,
            qzWebUrlTable.getString_Movie_URL(qzWebUrlTable.MOVIE_TYPE.KELU, m_selThmbNo), qzTask_WebDisp.BOARD_TYPE.NORMAL);
        board.setText(keluTextTable.Get(eKELU_TEXT.TMN_MOVIEKELU) ?? "", FONTTEXT_COLOR.W_BLUE);
        board.setBoardColor(BOARD_COL_DEF.PANEL_MOVIE_VIEW_BOARD);
        board.setMarginType(qzTask_WebDisp.MARGIN_TYPE.KELU_MOVIE);
        yield return Wait.Until(board.isEnd);

        // A page that has shown nothing is not paid for, whatever it reported.
        bool hasPlayed = board.HasPlayed(), isFirst = hasPlayed && Movies[m_selThmbNo] == _FLG.NEW;
        if (hasPlayed) PlayFee.Settle();
        else Refund();
        // isFirst was read above while the film was still NEW; setting ON before that would lose
        // the stamp and the announcement.
        if (isFirst) Movies.Set(m_selThmbNo, _FLG.ON);
        // checkComingSoon changes the saved states, so it is reached only after a first viewing.
        bool isAnnounced = isFirst && checkComingSoon();
        if (board.isShowEnd())
        {
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_MMOVIE, KELU_GAI_ACTION.eACTION_COMPLETE, KELU_GAI_LABEL.eLABEL_NONE);
            _advert.OfferAfterFilm();
        }
        board.release();
        SoundManager.resumeBGM();
        yield return Play(ShowWatched(darkness, isFirst));
        if (isAnnounced) yield return Play(AnnounceNext());
    }

    IEnumerator<Wait> ShowWatched(SceneObject darkness, bool isFirst)
    {
        var slot = _slots[m_selThmbNo];
        var stamping = isFirst ? slot.StampWatched() : null;
        if (isFirst) Applause?.Invoke();
        yield return Play(Lighten(darkness));
        // Lighten has used up part of the time since the stamping began, so FRAME_BLACK_ANIM is
        // taken off the 20 frames.
        if (isFirst) yield return FrameCounter.Frames(STAMP_FRM - keluFunc_Menu.FRAME_BLACK_ANIM);
        slot.Pulse();
        if (stamping != null)
        {
            yield return Wait.Until(stamping.Finish);
        }
        yield return FrameCounter.Frames(StampLookFrames);
    }

    IEnumerator<Wait> AnnounceNext()
    {
        _slots[m_soonNo].MarkSoon();
        Arrange();
        var darkness = Darken();
        // PlaceOf counts within the list, so the scroll is added: film 4 lies at y -350, and with
        // the list moved up by 230 it is seen at -120.
        yield return Play(Present((show, place, scale) => entryThumbObj(show, place, scale, m_soonNo),
            PlaceOf(m_soonNo) + m_objThmb.LocalPosition));
        yield return Play(Lighten(darkness));
    }

    /// <summary>The purse is too empty. For a film that is still new, an advert may fill it.</summary>
    IEnumerator<Wait> Refuse(SceneObject darkness)
    {
        var refusal = Dress(PopUp_ItemStore_FewCoin.SetInit(PopUp_ItemStore_FewCoin.Template, Object,
            FilmStills.SmallOfKelu(m_selThmbNo), Price, eITEM_STORE_SALE_PER.NONE, BUY_POPUP_POS, "", BUY_POPUP_ICON_SCL));
        SoundManager.playSEone(SE.KELU4_MGCOM_FUKU);
        if (Movies[m_selThmbNo] == _FLG.NEW && checkComingSoonCount() == 0) _advert.OfferBoost();
        else
        {
            if (_advert.IsBoost) _advert.Remove();
            _advert.Show();
            _advert.SetTouch(true);
        }

        bool wantsCoins = false;
        // The advert is asked first, so it wins if both are touched at the same check, and
        // wantsCoins keeps the answer for later.
        yield return Wait.Until(() => (wantsCoins = _advert.IsTouched) || task_PopUpCom.CheckPush(refusal));
        _advert.SetTouch(false);
        yield return Play(Close(refusal, darkness));
        if (wantsCoins) yield return Play(EarnCoins());
    }

    IEnumerator<Wait> EarnCoins() => Earn(keluCoinGetBoard.EntryMovieTheater_KELU(
        keluCoinGetBoard.Template, Object, _advert.Type, _advert.KeluOffer), _advert, ShowCoins);
}
