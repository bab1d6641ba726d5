/*
 * Runs the card of actions from its opening over a page to the answer that the book gives at its
 * end. OpenCard leads to the step CardOpening, FinishOpeningCard to CardIdle or first to the dojo
 * notice, and WatchCard reads the player's choice. From there CloseCard starts the way back
 * through ReturnToPages and FinishReturn, or Decide turns the choice into m_eSubMenu_Next. The two
 * recipe fields steer all this: a side recipe other than NONE means that the card is about a pair.
 */
using static Kelu.Game.eCOMBI_SELECT_BUTTON;
using Recipe = Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

// Opening, watching and closing the card of actions.
public sealed partial class task_CombiMenu
{
    static readonly Vector3 COMBI_SUBMENU_POS = new(0, -12, -10);

    /// <summary>
    /// The last choice read from the card. It outlives the card until Decide translates it or
    /// ReturnToPages sets it back to NONE.
    /// </summary>
    eCOMBI_SELECT_BUTTON m_eSubMenu_Ret;

    /// <summary>The card was open when the book came in; the scene then switches its touch on.</summary>
    bool m_bFirst_SubMenu;

    /// <summary>The notice about the dojo is due.</summary>
    bool m_bDoujyouOpen;

    task_CombiSubMenu Card => m_compSubMenu!;

    public bool IsDoujyou_Open() => m_bDoujyouOpen;

    /// <summary>Whether the card shows the recipe that was just cooked.</summary>
    public bool IsDoujyou_Page() => m_compSubMenu != null && m_eCombieMode == eCM_TYPE.SUBMENU00
        && _MenuSystem.GET_NEW_PLAY_RECIPENO_SUB() == Recipe.NONE && _MenuSystem.GET_NEW_PLAY_RECIPENO_MAIN() == m_eRecipeNo_Main;

    public bool IsDojoChosen => m_compSubMenu != null && Card.GetSelectButton() == DOUJYOU;

    public void SetDoujyouOpen_Pos(bool bDefault) => m_compSubMenu?.SetDoujyouOpen_Pos(bDefault);

    /// <summary>
    /// Puts the card back up when the book starts with one open. The recipe has to be restored
    /// before PutCardOverPage, which picks the card's kind from it, and so does m_bFirst_SubMenu,
    /// which entrySubMenu reads to hold back the dojo notice. Other modes leave the book on its
    /// pages.
    /// </summary>
    void setSubMenu_First()
    {
        if (m_eCMType_SubMenuMain == eCM_TYPE.SUBMENU01) m_eRecipeNo_Sub = m_eRecipeNo_SubMenuSub;
        else if (m_eCMType_SubMenuMain == eCM_TYPE.SUBMENU00) m_eRecipeNo_Main = m_eRecipeNo_SubMenuMain;
        else return;
        m_bFirst_SubMenu = true;
        PutCardOverPage();
    }

    void OpenCard()
    {
        PutCardOverPage();
        CloseButton.SetButtonAnimIn();
        Go(Step.CardOpening);
    }

    /// <summary>
    /// Lays the card over the current page and sends the page away. The difficulty goes only with
    /// the card of a single recipe; for a pair it stays where it is.
    /// </summary>
    void PutCardOverPage()
    {
        m_compYaji.SetYaji_Out();
        if (m_eRecipeNo_Sub != Recipe.NONE)
        {
            entrySubMenu(m_eRecipeNo_Sub, eCSM_MODE.COMBI);
            m_eCombieMode = eCM_TYPE.SUBMENU01;
        }
        else
        {
            entrySubMenu(m_eRecipeNo_Main, eCSM_MODE.NORMAL);
            (m_iPage_Sub, m_eCombieMode) = (0, eCM_TYPE.SUBMENU00);
            m_compCellFade_Diff = Menu_Combi.SetDiffAnimOut(m_objDiffIcon);
        }
        ReleasePageMarks();
        Page.SetAnimOut();
    }

    void entrySubMenu(Recipe eRecipeNo, eCSM_MODE eMenuMode)
    {
        // The slot's terms win over the mode passed in, so a borrowed side recipe opens as
        // RENTAL24 and not as COMBI. The page must still exist, as the slot is read from it.
        // TermsOf tries its cases from the top: with trial play on, an ended trial gives OTAMESHI
        // even if the slot is open in other ways.
        var mode = TermsOf(Page.GetTask_TouchNo_CombiInfo(eRecipeNo)) ?? eMenuMode;
        m_compSubMenu = task_CombiSubMenu.EntrySubMenu(this, m_prefabCombiSubMenu, m_compMenuCombi, COMBI_SUBMENU_POS, eRecipeNo,
            m_sprReciprIcon_Array, Object, mode, m_compMenuCombi.GetKeluControl());
        if (m_bOtameshiPlayOn) Card.SetOtameshiPlay();

        bool isCooked = BookPieces.HasMedal(eRecipeNo);
        if (isCooked) Card.SetDoujyouOpenNow();
        // The notice needs a cooked recipe, the normal mode, a card that the player opened and a
        // save that hasn't recorded it. It is recorded at once, before it is shown, so a second
        // card can't make it due again.
        m_bDoujyouOpen = isCooked && mode == eCSM_MODE.NORMAL && !m_bFirst_SubMenu && !keluSaveData.IS_SAVE_DOUJYOU_POPUP_OPEN();
        if (m_bDoujyouOpen) keluSaveData.SET_SAVE_DOUJYOU_POPUP_OPEN();

        // The news of a dojo clear is used up by the first card that finds it; clearing it keeps
        // later cards from showing it.
        if (!m_compMenuCombi.IsDoujyouNewClear()) return;
        m_compMenuCombi.ClearDoujyouNewClear();
        Card.SetDoujyouNewClear();
    }

    /// <summary>The special terms on which a slot's recipe is offered, if there are any.</summary>
    eCSM_MODE? TermsOf(task_CombiPage.COMBI_INFO? slot) => slot switch
    {
        { m_bOtameshiEnd: true } when m_bOtameshiPlayOn => eCSM_MODE.OTAMESHI,
        { m_bOpen_Otameshi: true } when slot.m_bOpen_Foodon || m_bOtameshiPlayOn => eCSM_MODE.OTAMESHI_AND_FOODON,
        { m_bOpen_Foodon: true } => eCSM_MODE.FOODON,
        { m_bOpen_Rental24: true } => eCSM_MODE.RENTAL24,
        _ => null,
    };

    bool HasCardOpened() => Card.IsAnimEnd() && Page.IsAnimEnd() && CloseButton.IsButtonAnimEnd() && IsDifficultyAtRest;

    /// <summary>
    /// Tidies up once the opening animations are over; releasing the page any earlier would cut off
    /// its way out. The coin and ticket counts are noted here, before the card is watched.
    /// m_bFirst_SubMenu is cleared only after the touch test has used it.
    /// </summary>
    void FinishOpeningCard()
    {
        if (m_eCombieMode == eCM_TYPE.SUBMENU00) ReleaseDifficulty();
        if (!m_bFirst_SubMenu && m_bTouchOn)
        {
            SetSurroundingsTouch(true);
            Card.SetTouchOn(true);
        }
        ReleasePage();
        m_iOtameshiCoin_Before = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        m_iOtameshiTicketCnt_Before = keluGameInfo.GetSave_OtameshiTicketCnt();
        m_bFirst_SubMenu = false;
        if (m_bDoujyouOpen) Run(Step.DojoNotice, AnnounceDojo());
        else Go(Step.CardIdle);
    }

    /// <summary>
    /// Holds the card in the step DojoNotice until the notice has ended, so that a choice can't be
    /// read meanwhile. m_bDoujyouOpen stays set all that time, which is what IsDoujyou_Open
    /// reports.
    /// </summary>
    IEnumerator<Wait> AnnounceDojo()
    {
        // A window that has opened over the card comes first.
        if (!m_bTouchOn) yield return Wait.Until(() => m_bTouchOn);
        m_compMenuCombi.SetButtonTouchOn_ComAll(false);
        yield return Wait.For(StartRoutine(m_compMenuCombi.EntryDoujyouOpen()));
        m_bDoujyouOpen = false;
        m_compMenuCombi.SetButtonTouchOn_ComAll(true);
        Go(Step.CardIdle);
    }

    /// <summary>
    /// The root's return button comes before the close button, and both before the card's own
    /// choices. COMBI closes the card so that a partner can be picked from the pages; NONE,
    /// LOOK_COMBI and RET leave it open, and the rest goes to Decide.
    /// </summary>
    void WatchCard()
    {
        m_eMenuRoot_Button = m_compMenuRoot.m_eButton_Select;
        if (m_eMenuRoot_Button == QZ_MENU_ROOT_BUTTON.RETURN)
        {
            CloseCard(Step.Decide);
            return;
        }

        if (CloseButton.IsButtonTouch())
        {
            TakeBackLastChoice();
            return;
        }

        m_eSubMenu_Ret = Card.GetSelectButton();
        if (m_eSubMenu_Ret == MAKE && Card.IsCoinUse()) SetCoinDisp();
        if (m_eSubMenu_Ret == COMBI) CloseCard(Step.CardClosing);
        else if (m_eSubMenu_Ret is not (NONE or LOOK_COMBI or RET)) Go(Step.Decide);
    }

    /// <summary>
    /// Undoes one choice at a time. From a pair A and B only B goes, and the pages for choosing a
    /// partner return; from A alone A goes as well, and the close button leaves with it.
    /// </summary>
    void TakeBackLastChoice()
    {
        if (m_eRecipeNo_Sub == Recipe.NONE)
        {
            m_eRecipeNo_Main = Recipe.NONE;
            CloseButton.SetButtonAnimOut();
        }
        m_eRecipeNo_Sub = Recipe.NONE;
        CloseCard(Step.CardClosing);
    }

    /// <summary>
    /// Without a card, the page of side recipes is what has to leave; this happens when ShowPageOf
    /// takes back the main recipe while the pages are open.
    /// </summary>
    void CloseCard(Step next)
    {
        SetSurroundingsTouch(false);
        if (m_compSubMenu != null) Card.SetClose();
        else CloseSideRecipes();
        Go(next);
    }

    void CloseSideRecipes()
    {
        m_compYaji.SetYaji_Out();
        ReleasePageMarks();
        Page.SetAnimOut();
    }

    /// <summary>
    /// Rebuilds the pages for the current choice. The table has to come before entryPage, as it
    /// depends on whether a main recipe is set. m_eCombieMode still names the card that has just
    /// closed, and entryPage relies on that: after a pair's card the difficulty is still up and
    /// isn't made again.
    /// </summary>
    void ReturnToPages()
    {
        m_compSubMenu?.ReleaseSubMenu();
        m_compSubMenu = null;
        ReleasePage();
        if (m_eRecipeNo_Main == Recipe.NONE) ReleaseDifficulty();
        m_eSubMenu_Ret = NONE;
        makeRecipeTable(m_eRecipeNo_Main);
        m_iPage = entryPage(m_eRecipeNo_Main != Recipe.NONE ? m_iPage_Sub : m_iPage_Main, eCM_PAGE_ANIM_DEF.NONE).GetPage();
        entryPageMark(m_iPageMax, m_iPage);
        RestHint();
        Page.SetAnimIn();
        Go(Step.PageReturning);
    }

    void FinishReturn()
    {
        SetSurroundingsTouch(m_bTouchOn);
        Page.SetTouchOn(m_bTouchOn);
        SetPageMarkTouch(m_bTouchOn);
        m_eCombieMode = m_eRecipeNo_Main != Recipe.NONE ? eCM_TYPE.PAGE01 : eCM_TYPE.PAGE00;
        Go(Step.Idle);
    }

    void Decide()
    {
        if (m_eSubMenu_Ret == COMBI)
        {
            qzDebug.Warning("task_CombiMenu: the book ended while a side recipe was being asked for");
            m_eSubMenu_Ret = MAKE;
        }
        // The first matching arm wins. A root button gives RET whatever the card said; the range
        // from DIARY on passes unchanged and depends on the enum's numeric order. With no side
        // recipe the choice also stays as it is. For a pair, LOOK becomes LOOK_COMBI and whatever
        // is left becomes COMBI.
        m_eSubMenu_Next = m_eSubMenu_Ret switch
        {
            _ when m_eMenuRoot_Button != QZ_MENU_ROOT_BUTTON.NONE => RET,
            >= DIARY and <= BROMHYOUKA_KELU_COMBI => m_eSubMenu_Ret,
            _ when m_eRecipeNo_Sub == Recipe.NONE => m_eSubMenu_Ret,
            LOOK => LOOK_COMBI,
            _ => COMBI,
        };
        Go(Step.Finished);
    }
}
