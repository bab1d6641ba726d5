/*
 * Sets up Next and Exit, builds the boards and buttons of the offers, and runs the retry from
 * offer to end state. RunRetry is a step machine moved on by repeated calls: the retry grows,
 * waits for a touch, is granted at once or after a video, shrinks and then sets the end state. The
 * advert uses the same board, button, scaling and locking helpers, and m_bRetryNow is common to
 * both. GrantRetry locks both offers and sends the common buttons away, so that nothing else is
 * chosen while the retry is carried out.
 */
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_CATEGORY;

namespace Kelu.Game;

// Next, Exit and Retry.
public sealed partial class MG_MiniGameResult
{
    enum RetryStep { Grow = 0, Growing = 1, Offer = 10, WatchVideo = 11, Accept = 80, Shrinking = 81, Over = 100 }

    const float FRAME_IN = 10;
    const string NativeAdvert = "load_msg", RetryVideo = "buff_mfzs";

    static readonly Vector3 VEC_POS_NEXT = new(47, 47, defineApl.Z_KELU_BUTTON);
    static readonly Vector3 VEC_POS_BUTTON_EXIT = new(200, -50, defineApl.Z_KELU_BUTTON);
    static readonly Vector3 VEC_SCA_BUTTON_EXIT = new(1.5f, 1.5f, 1);

    public task_SpriteButton m_compButtonNext = null!;
    public SceneObject m_prefab_ButtonExit = null!, m_prefabButtonYes = null!;

    /// <summary>The board under an offer, and the arrow on the retry button.</summary>
    public Sprite m_spriteCoin = null!, m_spriteRetry = null!;

    /// <summary>Holds the retry, clear of the food.</summary>
    public SceneObject RetryPlace = null!;

    /// <summary>Where the publisher shows an advert of its own.</summary>
    public SceneObject rect = null!;

    RetryStep m_iProc_ButtonRetry;
    task_SpriteButton m_compButtonExit = null!;
    SceneObject? m_objRetryButton;
    task_SpriteButton? m_compButtonRetry;
    task_CellFade? m_compCellFade_Retry;
    bool m_bRetryOn;
    bool m_bStart_ButtonCom;

    /// <summary>A retry or an advert is under way, and the screen must not end meanwhile.</summary>
    bool m_bRetryNow;

    /// <summary>
    /// Replaces the running fade, if there is one, so that two never work on the scale of one
    /// object. It also activates the offer, which is built inactive; without an offer the result is
    /// null.
    /// </summary>
    static task_CellFade? Scale(SceneObject? offer, eCELLFADE_MODE mode, task_CellFade? running)
    {
        if (offer == null) return null;

        if (running != null) running.ReleaseTask();
        offer.Active = true;
        return task_CellFade.EntryTask(offer, eCELLFADE_TYPE.SCALE, mode, FRAME_IN);
    }

    void SetUpButtons()
    {
        bool hasPassed = m_eScore == MINIGAMESCORE.GOOD;
        // GET_MGCURNO counts from 0: with GET_MGCURMAX at 3, the last step is number 2.
        bool isLastStep = keluGameInfo.GET_MGCURNO() >= keluGameInfo.GET_MGCURMAX() - 1;
        m_compButtonNext.Object.At(VEC_POS_NEXT).Active = !m_bMode_Doujyou || hasPassed;
        m_compButtonExit = task_SpriteButton.EntrySpriteButton(
            m_prefab_ButtonExit, m_compAnchor_TopLeft.Object, VEC_POS_BUTTON_EXIT, VEC_SCA_BUTTON_EXIT);
        // After a pass on the last step Exit is left out and only Next remains; a failed dojo game
        // has only Exit.
        m_compButtonExit.Object.Active = m_bMode_Doujyou && !(hasPassed && isLastStep);
    }

    void ShowCommonButtons()
    {
        m_bStart_ButtonCom = true;
        foreach (var button in (ReadOnlySpan<task_SpriteButton>)[m_compButtonNext, m_compButtonExit])
        {
            button.SetButtonAnimIn();
            button.SetButtonTouchOn(true);
        }
    }

    void HideCommonButtons()
    {
        foreach (var button in (ReadOnlySpan<task_SpriteButton>)[m_compButtonNext, m_compButtonExit])
        {
            button.SetButtonAnimOut();
            button.SetButtonTouchOn(false);
        }
    }

    /// <param name="anywhere">Whether a click beside the buttons will do.</param>
    bool IsEndedByPlayer(bool anywhere)
    {
        // Exit comes first and sets RETURN; Next leaves the end state as it was.
        if (m_compButtonExit.IsButtonTouch())
        {
            keluGameInfo.SET_MG_END_STATE(MG_STATE_END_DEF.RETURN);
            return true;
        }
        // A click beside the buttons counts only outside the dojo and while Next takes touches, so
        // HideCommonButtons shuts this way out as well.
        return m_compButtonNext.IsButtonTouch()
            || (anywhere && !m_bMode_Doujyou && m_compButtonNext.GetButtonTouchOn() && qzInput.IsTpDatJust()
                && qzCommon.chkTPCellCnt(Layer) == 0);
    }

    /// <summary>
    /// Either offer may be missing, hence the null checks.
    /// </summary>
    void SetOffersTouch(bool on)
    {
        m_compButtonRetry?.SetButtonTouchOn(on);
        m_compSpriteButton_RetryKoukoku?.SetButtonTouchOn(on);
    }

    /// <summary>
    /// Called by the retry and by the advert's reward. A fade already in mode OUT is kept, so a
    /// second call does not start the shrinking afresh.
    /// </summary>
    void ShrinkOffers()
    {
        m_compCellFade_Retry = Shrink(m_objRetryButton, m_compCellFade_Retry);
        m_compCellFade_KoukokuRetry = Shrink(m_objButtonKoukoku_Oya, m_compCellFade_KoukokuRetry);

        static task_CellFade? Shrink(SceneObject? offer, task_CellFade? running) =>
            running != null && running.GetTask_Mode() == eCELLFADE_MODE.OUT ? running : Scale(offer, eCELLFADE_MODE.OUT, running);
    }

    void entryRetry()
    {
        m_objRetryButton = LastLayer.Group("RetryBtn", RetryPlace);
        m_compButtonRetry = entryRetryButton(m_objRetryButton);
        // Overrides the 400 by 300 box from EntryOfferButton with one of the offer's size.
        m_compButtonRetry.SetCollider_Box(Vector3.Zero, new(ResultArt.OfferSize, 0));
        m_objRetryButton.Active = false;
    }

    /// <summary>The holder of an offer, with its board.</summary>
    SceneObject entryRertyBoard(string name, qzAnchor anchor, Vector3 place)
    {
        var holder = LastLayer.Group(name, anchor.Object).At(place);
        Show(m_spriteCoin, holder, new(0, 0, -10));
        return holder;
    }

    task_SpriteButton entryRetryButton(SceneObject holder)
    {
        var button = EntryOfferButton(
            holder, "Retry", keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.RETRY), y: -80, scale: 0.6f);
        Ui.Image(button.Content, m_spriteRetry, x: -120);
        return button;
    }

    /// <summary>A button that can be pressed anywhere on its board.</summary>
    task_SpriteButton EntryOfferButton(SceneObject holder, string name, string caption, float y, float scale)
    {
        var button = task_SpriteButton.EntrySpriteButton(m_prefabButtonYes, holder, new(0, y, -1), new(scale, scale, 1));
        button.Object.Name = name;
        button.SetText(caption);
        // The box is centred 90 above the button, because callers put the button low on the board,
        // at y -80 or -66.
        button.SetCollider_Box(new(0, 90, 0), new(400, 300, 0));
        button.m_rvIcon!.Active = SDKManager.HasVideo;
        if (SDKManager.isGetCustomerSwitch) SDKManager.OnShowMSG(rect, NativeAdvert);
        return button;
    }

    /// <summary>Answers whether the retry is settled and the screen is to end.</summary>
    bool RunRetry()
    {
        // Each call does at most one step; WatchVideo and Over have no case, so a call does
        // nothing there.
        switch (m_iProc_ButtonRetry)
        {
            case RetryStep.Grow when m_objRetryButton != null:
                m_compCellFade_Retry = Scale(m_objRetryButton, eCELLFADE_MODE.IN, null);
                m_iProc_ButtonRetry = RetryStep.Growing;
                break;
            case RetryStep.Growing when m_compCellFade_Retry!.Get_End():
                // Turns on the advert's button too, if there is one.
                SetOffersTouch(true);
                m_iProc_ButtonRetry = RetryStep.Offer;
                break;
            case RetryStep.Offer when m_compButtonRetry!.IsButtonTouch():
                AskForRetry();
                break;
            case RetryStep.Accept:
                _MenuSystem.SET_MG_RETRY_CNT();
                keluGAI.LogEvent(eCATEGORY_MG, eACTION_RETRY, KELU_GAI_LABEL.eLABEL_NONE);
                ShrinkOffers();
                m_iProc_ButtonRetry = RetryStep.Shrinking;
                break;
            case RetryStep.Shrinking when m_compCellFade_Retry!.Get_End():
                keluGameInfo.SET_MG_END_STATE(MG_STATE_END_DEF.RETRY);
                m_iProc_ButtonRetry = RetryStep.Over;
                // Only this call answers true; the next one finds Over and answers false.
                return true;
        }
        return false;
    }

    // Where no video can be had, the retry is free.
    void AskForRetry()
    {
        if (!SDKManager.HasVideo)
        {
            GrantRetry();
            return;
        }

        (m_iProc_ButtonRetry, m_bRetryNow) = (RetryStep.WatchVideo, true);
        SDKManager.OnHideMSG(rect, NativeAdvert);
        // The callback alone leads out of WatchVideo, by setting Accept, which the next RunRetry
        // call carries out.
        SDKManager.ShowVideo(RetryVideo, _ => GrantRetry());
    }

    /// <summary>
    /// Reached directly or from the video callback; m_bRetryNow is set here because the free way
    /// has not set it yet.
    /// </summary>
    void GrantRetry()
    {
        SetOffersTouch(false);
        m_bRetryNow = true;
        HideCommonButtons();
        m_iProc_ButtonRetry = RetryStep.Accept;
    }
}
