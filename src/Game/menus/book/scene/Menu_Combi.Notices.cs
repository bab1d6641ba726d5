/*
 * Works through the news that is due on entering, shows the pop-ups behind some buttons, and
 * rebuilds the book when a notice needs it. NoteDojoAndRentalNews copies the news into fields, and
 * ShowNextNotice deals with one item per call until it can go on to Step.Greet. A notice with a
 * routine of its own returns to Step.Notices, so its flag must be cleared on the way or it would
 * come again. The pop-ups opened by buttons end with BackToIdle instead.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

// The notices that are due on entering, the pop-ups behind the buttons, and building the book anew.
public sealed partial class Menu_Combi
{
    const int PER_RENTAL24_FIRST_POP = 25;

    public SceneObject m_prefabDialog = null!, m_prefab_StatusCard = null!, m_prefabFoodonInfo = null!,
        m_prefab_PopUpMain_StoreReview = null!;
    public Sprite m_sprite_LetsTry = null!;

    /// <summary>
    /// m_bDoujyouOpen is cleared once the dojo is announced, while m_bDoujyouOpen_Local stays set
    /// and holds back the rental notice.
    /// </summary>
    bool m_bDoujyouOpen, m_bDoujyouOpen_Local, m_bDoujyouNewClear, m_bPopupFirst_Rental24, m_bStoreReview;
    Menu_StatusCard.LoadObject? m_clsLoadObject_StatusCard_Disp, m_clsLoadObject_StatusCard_CardIcon,
        m_clsLoadObject_StatusCard_CoinGet;
    /// <summary>
    /// Kept after it has ended, so that a second request waits on the finished routine instead of
    /// building the book again.
    /// </summary>
    Routine? m_compFunc_RestartRecipeMenu;

    public bool IsDoujyouNewClear() => m_bDoujyouNewClear;

    public void ClearDoujyouNewClear() => m_bDoujyouNewClear = false;

    /// <summary>The notice points at the dojo button on the card, which can be pressed at once.</summary>
    public IEnumerator<Wait> EntryDoujyouOpen()
    {
        var notice = keluDialog.EntryDoujyouOpen(m_prefabDialog, Object, Vector3.Zero, m_sprite_LetsTry);
        Book.SetDoujyouOpen_Pos(false);
        while (!notice.IsEnd())
        {
            // Choosing the dojo on the card dismisses the notice early; the loop still runs until
            // the notice has ended.
            if (Book.IsDojoChosen) notice.SetOut();
            yield return Wait.Frame;
        }
        notice.Release();
        Book.SetDoujyouOpen_Pos(true);
    }

    void LoadStatusCard()
    {
        m_clsLoadObject_StatusCard_Disp = Menu_StatusCard.Load(Object, Menu_StatusCard.MODE.CARD_DISP);
        m_clsLoadObject_StatusCard_CardIcon = Menu_StatusCard.Load(Object, Menu_StatusCard.MODE.CARD_ICON);
        m_clsLoadObject_StatusCard_CoinGet = Menu_StatusCard.Load(Object, Menu_StatusCard.MODE.COIN_GET);
    }

    void NoteDojoAndRentalNews()
    {
        m_bDoujyouOpen = m_bDoujyouOpen_Local = CHK_MM_NEW_DOUJYOUOPEN();
        m_bDoujyouNewClear = CHK_MM_NEW_DOUJYOUCLEAR();
        // The shared flags are cleared once copied, so the fields are now the sole record of this
        // news.
        CLR_MM_NEW_DOUJYOUOPEN();
        CLR_MM_NEW_DOUJYOUCLEAR();
        if (m_bDoujyouOpen || IS_SAVE_RECIPE_RENTAL24_FIRSTPOPUP()) return;
        m_bPopupFirst_Rental24 = !GameSecret.Is_PackOpen_Def() && IS_SAVE_DOUJYOU_POPUP_OPEN();
        // With the pack open, the rental notice is marked as given without becoming due.
        if (m_bPopupFirst_Rental24 || GameSecret.Is_PackOpen_Def()) SET_SAVE_RECIPE_RENTAL24_FIRSTPOPUP();
    }

    IEnumerator<Wait> ShowEntryPopUps()
    {
        if (entryGetCoinBonusChance() is { } chance)
        {
            yield return Wait.Until(chance.IsProcEnd);
            chance.Release();
            // The chance may have changed the coins, and the display does not follow by itself.
            SetCoinDisp();
        }
        if (m_eRecipeResult == RECIPE_RANK_DEF.PERFECT && m_bStoreReview)
        {
            var request = task_PopUpMain_StoreReview.Entry(m_prefab_PopUpMain_StoreReview, Object, Vector3.Zero);
            yield return Wait.Until(request.isEnd);
            request.Release();
        }
        Go(Step.OpenBook);
    }

    /// <summary>
    /// The order of the branches is the priority. With m_bOtameshi_RetRecipe and m_bDoujyouOpen
    /// both set and nothing more urgent due, one call merely drops the first flag, the next
    /// announces the dojo, and later calls take what remains.
    /// </summary>
    void ShowNextNotice()
    {
        if (m_bOtameshi_RetRecipe || m_bStartOtameshiRecipe_MenuTop) CLR_MM_START_OTAMESHIBOARD();
        if (m_eTicketItem != keluGameInfo.KELU_TICKET_ITEM.NONE) Run(Step.AdvertReward, PresentAdvertReward());
        else if (IsTrialBoardDue) Run(Step.TrialBoard, ShowTrialBoard(byAdvertButton: false));
        else if (m_bOtameshi_RetRecipe) m_bOtameshi_RetRecipe = false;
        else if (m_bDoujyouOpen) Run(Step.DojoOpened, AnnounceDojo());
        else if (m_bDoujyouNewClear) Run(Step.DojoCleared, ShowDojoTrophy());
        else if (isRental24_FirstPopup()) m_bPopupFirst_Rental24 = false;
        else Go(Step.Greet);
    }

    IEnumerator<Wait> AnnounceDojo()
    {
        m_bOtameshiStart_Mess = false;
        // The notice points at a button on the dojo's card, so the book is rebuilt first if it is
        // open elsewhere.
        if (!Book.IsDoujyou_Page()) yield return setCB_ResterRecipeMenu();
        yield return Wait.For(StartRoutine(EntryDoujyouOpen()));
        m_bDoujyouOpen = false;
        Go(Step.Notices);
    }

    IEnumerator<Wait> ShowDojoTrophy()
    {
        m_bOtameshiStart_Mess = false;
        // If AnnounceDojo has already rebuilt the book in this visit, this wait finds the routine
        // finished.
        yield return setCB_ResterRecipeMenu();
        // A book that did not open on the recipe's card has not taken the news, and another try would fare no better.
        m_bDoujyouNewClear = false;
        Go(Step.Notices);
    }

    /// <summary>
    /// Whether it is the turn of the notice about rentals. It has no visible form, and is only marked as given.
    /// </summary>
    bool isRental24_FirstPopup()
    {
        // A noted first notice is due at once. Otherwise the random draw comes last and is made
        // only when the other conditions hold; if it fails, ShowNextNotice moves on to the
        // greeting.
        bool isDue = !m_bDoujyouOpen_Local && (m_bPopupFirst_Rental24 || (!IS_POPUP_DISP(MAINMENU_INFO.POPUP_TYPE.RENTAL24FIRST)
            && !IS_RECIPE_RENTAL24_DOWNLOAD() && !m_bOtameshi_DefPackAll && !Book.m_bFirstPopup && !IS_SAVE_RECIPE_RENTAL24_PLAY()
            && IS_SAVE_DOUJYOU_POPUP_OPEN() && qzRand.IsGetRandPer(PER_RENTAL24_FIRST_POP)));
        if (isDue) SET_POPUP_DISP(MAINMENU_INFO.POPUP_TYPE.RENTAL24FIRST);
        return isDue;
    }

    /// <summary>Builds the book and the trial button anew, once in a visit, and waits for that.</summary>
    Wait setCB_ResterRecipeMenu() => Wait.For(m_compFunc_RestartRecipeMenu ??= StartRoutine(callback_RestartRecipeMenu()));

    IEnumerator<Wait> callback_RestartRecipeMenu()
    {
        // Remembered before the button is animated out, because the new one is brought in only if
        // the old one was on show.
        bool wasShown = CoinButton?.IsButtonWait() == true;
        CoinButton?.SetButtonAnimOut();
        Book.SetRecipeBookAnimOut();
        yield return Wait.Until(() => Book.IsRecipeBookAnimEnd() && CoinButton?.IsButtonAnimEnd() != false);
        // entryCoinButton does nothing while a button exists, so the old one must go first.
        releaseCoinButton();
        entryCoinButton();
        if (wasShown) CoinButton?.SetButtonAnimIn();
        Book.ReleaseRecipeBook();
        entryRecipeBook(bChgRentl24: false);
        yield return Wait.Until(Book.IsRecipeBookAnimEnd);
        // The new book must not take touches while notices are still being shown.
        Book.SetTouchOn(false);
        yield return Wait.Until(HaveButtonsAppeared);
    }

    IEnumerator<Wait> ChangeToRentalPage()
    {
        // The page is noted while the old book still exists.
        setPageData();
        Book.SetRecipeBookAnimOut();
        yield return Wait.Until(Book.IsRecipeBookAnimEnd);
        Book.ReleaseRecipeBook();
        // Cleared before the new book is built, so that neither an earlier return from a game nor
        // a pending notice competes with the rental page.
        m_bRetRecipeGame = m_bRetDoujyouGame = m_bDoujyouOpen = m_bPopupFirst_Rental24 = false;
        entryRecipeBook(bChgRentl24: true);
        yield return Wait.Until(Book.IsRecipeBookAnimEnd);
        BackToIdle();
    }

    IEnumerator<Wait> ShowStatusCard()
    {
        var dark = keluFunc_Menu.EntryKelu_BlackBoard(m_prefab_BlackBoard, Object, Vector3.Zero, eSYS_LAYER_DEF.eL_2D_COM);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        var card = Menu_StatusCard.Entry(m_prefab_StatusCard, Object, Vector3.Zero, Menu_StatusCard.MODE.CARD_DISP);
        // Uses the object requested by LoadStatusCard, which therefore has to run before the card
        // is opened.
        card.m_LoadObject = m_clsLoadObject_StatusCard_Disp;
        yield return Wait.Until(card.IsProcEnd);
        card.Release();
        yield return keluFunc_Menu.Brighten(dark);
        BackToIdle();
    }

    IEnumerator<Wait> ShowIngredientInfo()
    {
        // The pop-up receives the dark backdrop's template itself, so unlike ShowStatusCard this
        // routine neither darkens nor brightens the screen.
        var popUp = task_PopUp_FoodonInfo.SetInit(m_prefabFoodonInfo, Object, Vector3.Zero, m_prefab_BlackBoard);
        yield return Wait.Until(popUp.CheckEnd);
        popUp.Release();
        BackToIdle();
    }
}
