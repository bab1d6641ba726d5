/*
 * Handles the open pages: WatchPage looks for page marks, buttons, the wheel and a finger, and
 * FollowDrag turns a long enough drag into a direction. A turn goes through AskForTurn and
 * TurnPage, or straight from a page mark, to LeafTo; BringNextPage then swaps the page objects and
 * FinishTurn makes them touchable again. A touched recipe takes the other way, through
 * setRecipeIconTouch and TakeChosenRecipe to the card. The steps set with Go tie these methods
 * together, and m_iPage already names the new page while the old one is still leaving.
 */
using static Kelu.Game.task_CombiPage;

namespace Kelu.Game;

// Turning pages, and touches on their recipes.
public sealed partial class task_CombiMenu
{
    enum PAGE_VEC_DEF { NONE, RIGHT, LEFT, MAX }

    /// <summary>
    /// Distance a finger has to travel before a touch counts as a drag; exactly 10 is enough.
    /// </summary>
    const float TOUCH_MOVE_LEN = 10;

    static readonly Vector3 POS_RECIPE_GET_METHOD = new(0, 0, -20);

    public SceneObject m_prefab_DispRecipeGetMethod = null!;

    PAGE_VEC_DEF m_ePageVec;
    eCM_PAGE_ANIM_DEF m_ePageAnim;
    /// <summary>
    /// Where the current drag began. WatchPage sets it once, and FollowDrag measures from it.
    /// </summary>
    Vector3 m_vec3Touch;
    /// <summary>
    /// A page asked for by ShowPageOf. TakePageMark takes it once, ahead of touched marks, and
    /// clears it even if that page is already open.
    /// </summary>
    int? _pageWanted;
    int m_iSelect_TouchNo, m_iSelect_RecipeNo, m_iSelect_PageNo;

    /// <summary>Tells how the locked recipe that was just touched is obtained.</summary>
    public void SetDispRecipeGetMethod()
    {
        int slot = Page.GetTouchIcon();
        var parent = Object.Parent!;
        // The parent's height is subtracted to make the recipe's position local: a recipe at 150
        // under a parent at 50 gives 100. The x comes from the book, so the notice stays centred
        // on it whichever column was touched.
        var place =
            new Vector3(Object.LocalPosition.X, Page.GetTouchRecipePos(slot).Y - parent.Position.Y, POS_RECIPE_GET_METHOD.Z);
        task_DispRecipeGetMethod.SetInit(m_prefab_DispRecipeGetMethod, parent, place, Page.GetTouchRecipeGetMethodKind(slot));
    }

    void setButtonAction() => m_compMenuCombi.SetButtonAction(Page.GetTouchRecipeGetMethodKind(Page.GetTouchIcon()));

    void ClearSelection() => m_iSelect_TouchNo = m_iSelect_RecipeNo = m_iSelect_PageNo = -1;

    /// <summary>
    /// Makes the page for m_iPage or a given number. The difficulty is shown only when the page
    /// comes without a turn, as it stays up while leafing, and not after a pair's card, where it
    /// never left.
    /// </summary>
    task_CombiPage entryPage(int iPage, eCM_PAGE_ANIM_DEF ePageAnim)
    {
        if (ePageAnim == eCM_PAGE_ANIM_DEF.NONE && m_eRecipeNo_Main != RECIPE_NO_DEF.NONE && m_eCombieMode != eCM_TYPE.SUBMENU01)
            ShowDifficulty();
        m_compPage_Base = EntryPage(m_compMenuCombi, this, m_compMenuCombi.GetKeluControl(), m_prefabRecipeBook_PageOya,
            m_sprReciprIcon_Array, Object, m_camera, iPage, ePageAnim, m_eRecipeNo_Main, m_eNewRecipe, m_eRecipeNo_Effect,
            m_eRecipe_LoginBonus_Get);
        Page.SetPageMax(m_iPageMax);
        if (m_bOtameshiPlayOn) Page.SetOtameshiPlayOn();
        return Page;
    }

    void ReleasePage()
    {
        m_compPage_Base?.ReleaseCombiPage();
        m_compPage_Base = null;
    }

    /// <summary>
    /// Opens the page of a recipe that was asked for as soon as the player could do so. The choice of another one is taken back,
    /// even if its cooking was about to begin.
    /// </summary>
    public void ShowPageOf(RECIPE_NO_DEF recipe)
    {
        // Done before the early returns below, so the page also gets its marks when there is
        // nowhere to go.
        if (m_compPage_Base != null) Page.MarkRequests();
        if (recipe == RECIPE_NO_DEF.NONE || (recipe == m_eRecipeNo_Main && m_eCombieMode == eCM_TYPE.SUBMENU00)) return;
        int place = m_listRecipeNo.FindIndex(row => row.m_eRecipe == recipe);
        // Leaves out both a recipe that isn't in the list (-1) and row 0, as the pages count their
        // rows from 1. With 6 per page, rows 1 to 6 would be page 0 and row 7 page 1.
        if (place <= 0) return;
        int page = (place - 1) / PerPage;
        // With no recipe chosen the page is only noted, and the next WatchPage turns to it.
        // Otherwise the choice is undone, provided that the book's animation has ended.
        if (m_eRecipeNo_Main == RECIPE_NO_DEF.NONE) _pageWanted = page;
        else if (IsRecipeBookAnimEnd())
        {
            m_iPage_Main = page;
            // The side recipe has to go first: TakeBackLastChoice then finds none and clears the
            // main recipe too, so ReturnToPages opens m_iPage_Main, which was set just above.
            m_eRecipeNo_Sub = RECIPE_NO_DEF.NONE;
            m_eSubMenu_Next = eCOMBI_SELECT_BUTTON.NONE;
            TakeBackLastChoice();
        }
    }

    void WatchPage()
    {
        m_eMenuRoot_Button = m_compMenuRoot.m_eButton_Select;
        if (m_eMenuRoot_Button == QZ_MENU_ROOT_BUTTON.RETURN) Go(Step.Decide);
        // The order counts, as each of these may already have moved the book to another step.
        // m_bTouchOn holds back only the wheel and the finger; marks and buttons are asked before
        // it.
        if (TakePageMark() || TakeButton() || !m_bTouchOn || TakeWheel()) return;

        var touch = qzInput.GetTouchFinger_First(m_objTouch_C, m_camera, false);
        if (!qzInput.IsTpDat_Data(touch)) return;
        qzInput.SetTouchSelect(touch);
        m_compYaji.SetYaji_Out();
        m_vec3Touch = qzInput.GetTpDat().m_vec3Touch;
        Go(Step.Dragging);
    }

    bool TakePageMark()
    {
        int page = _pageWanted ?? TouchedPageMark();
        _pageWanted = null;
        if (page < 0 || page == m_iPage) return false;
        setPageMark(page);
        SetPageMarkTouch(false);
        m_compYaji.SetYaji_Out();
        LeafTo(page);
        return true;
    }

    /// <summary>Leafs on or back. At either end it does nothing, as a wheel or a touch pad often turns on by itself.</summary>
    bool TakeWheel()
    {
        // Only the wheel's sign is used, so a fast spin still moves one page. A positive value
        // leads back: from page 3 to page 2.
        int page = m_iPage - Math.Sign(qzInput.GetWheel());
        if (page == m_iPage || page < 0 || page >= m_iPageMax) return false;
        m_compYaji.SetYaji_Out();
        AskForTurn(page > m_iPage ? PAGE_VEC_DEF.RIGHT : PAGE_VEC_DEF.LEFT);
        return true;
    }

    /// <summary>Acts on the close button, a recipe or an arrow, and tells whether one was pressed.</summary>
    bool TakeButton()
    {
        // On the pages this button returns to the card of the recipe already chosen, and undoes
        // nothing.
        if (CloseButton.IsButtonTouch())
        {
            SetSurroundingsTouch(false);
            Go(Step.OpenCard);
        }
        else if (Page.GetTask_TouchNo_Select() is var slot and not (int)RECIPE_TOUCH_STATE.NONE) setRecipeIconTouch(slot);
        else if (Page.IsButton_ArrowRight()) AskForTurn(PAGE_VEC_DEF.RIGHT);
        else if (Page.IsButton_ArrowLeft()) AskForTurn(PAGE_VEC_DEF.LEFT);
        else return false;
        return true;
    }

    void SetSurroundingsTouch(bool on)
    {
        m_compMenuCombi.SetButtonTouchOn_Com(on);
        CloseButton.SetButtonTouchOn(on);
    }

    /// <summary>
    /// Buttons are asked first, so a touch that ends on a recipe chooses it. If the finger is gone
    /// without that, the hint and the page's buttons are set back and the book is idle again.
    /// </summary>
    void FollowDrag()
    {
        if (TakeButton()) return;
        if (!qzCommon.chkTPcell_Camera_Multi(m_objTouch_C, m_camera, MGMULTI_NO_DEF.MAX))
        {
            RestHint();
            Page.RestartButton();
            Go(Step.Idle);
            return;
        }

        // X is used as the drag's angle in degrees and Y as its length. A drag of 12 units at 90
        // degrees asks for RIGHT, one at 270 for LEFT.
        var drag = qzMath.qzMath_GetPosToRotPlane(qzInput.GetTpDat().m_vec3Touch, m_vec3Touch, eMATH_PLANE_DEF.eMATH_PLANE_XY);
        if (drag.Y >= TOUCH_MOVE_LEN)
            AskForTurn(qzMath.qzMath_RoundDeg(drag.X) < 180 ? PAGE_VEC_DEF.RIGHT : PAGE_VEC_DEF.LEFT);
    }

    void RestHint()
    {
        if (m_iPageMax > 1) m_compYaji.SetYaji_OutIn();
    }

    void AskForTurn(PAGE_VEC_DEF direction)
    {
        m_ePageVec = direction;
        Go(Step.TurnPage);
    }

    /// <summary>
    /// Checks the range that AskForTurn leaves open. Beyond either end it beeps and waits in
    /// WaitForLift; going straight back to Idle with the finger still down would start the same
    /// drag and beep again.
    /// </summary>
    void TurnPage()
    {
        ClearSelection();
        int page = m_iPage + (m_ePageVec == PAGE_VEC_DEF.RIGHT ? 1 : -1);
        m_ePageVec = PAGE_VEC_DEF.NONE;
        if (page >= 0 && page < m_iPageMax)
        {
            LeafTo(page);
            return;
        }

        SoundManager.playSE(SE.MENU_BEEP);
        Page.RestartButton();
        Page.SetTouchOn(false);
        Go(Step.WaitForLift);
    }

    void ResumeAfterLift()
    {
        Page.SetTouchOn(m_bTouchOn);
        Page.RestartButton();
        Go(Step.Idle);
    }

    /// <summary>
    /// The direction is worked out from the old m_iPage, so it must come before the assignment. The
    /// page, the leaf and the recipe's name all start to move together, and the new page is made
    /// only after this one has left.
    /// </summary>
    void LeafTo(int page)
    {
        m_ePageAnim = page < m_iPage ? eCM_PAGE_ANIM_DEF.LEFT : eCM_PAGE_ANIM_DEF.RIGHT;
        m_iPage = page;
        Page.SetMoveAnim(m_ePageAnim);
        Page.SetTouchOn(false);
        Leaf.Turn(forwards: m_ePageAnim == eCM_PAGE_ANIM_DEF.RIGHT);
        m_comp_keluMGName.SetAnim_Out();
        Go(Step.PageLeaving);
    }

    /// <summary>
    /// The new page arrives with the direction kept from LeafTo, so both halves of the turn match.
    /// </summary>
    void BringNextPage()
    {
        ReleasePage();
        entryPage(m_iPage, m_ePageAnim);
        Go(Step.PageArriving);
    }

    void FinishTurn()
    {
        Page.SetTouchOn(m_bTouchOn);
        // A touched mark was already set in TakePageMark; turns by arrow, wheel or drag get theirs
        // here.
        setPageMark(m_iPage);
        SetPageMarkTouch(m_bTouchOn);
        m_iPage_ProcEnd = m_iPage;
        RestHint();
        Go(Step.Idle);
    }

    /// <summary>
    /// Negative numbers are states and not slots: Kelu comments on them, with one line for
    /// RECIPE_NO_OPEN and another for the rest, and the notice tells how to get the recipe.
    /// </summary>
    void setRecipeIconTouch(int iTouchNo)
    {
        if (iTouchNo < 0)
        {
            bool isLocked = iTouchNo == (int)RECIPE_TOUCH_STATE.RECIPE_NO_OPEN;
            m_compMenuCombi.SetKeluMessage(isLocked ? eKELUCOMMENT.MESS_KELU_U420 : eKELUCOMMENT.MESS_KELU_U720);
            SetDispRecipeGetMethod();
            setButtonAction();
            return;
        }

        var slot = Page.GetTask_TouchNo_CombiInfo(iTouchNo);
        // A borrowed recipe that hasn't been played yet needs the player's consent first. It
        // becomes the main recipe at once, and all buttons are off while the request runs.
        if (slot.m_bOpen_Rental24 && !keluSaveData.IS_SAVE_RECIPE_RENTAL24_PLAY())
        {
            Page.RestartButton();
            m_compMenuCombi.SetButtonTouchOn_ComAll(false);
            m_eRecipeNo_Main = slot.m_eRecipe;
            Run(Step.RentalRequest, RequestRental());
            return;
        }

        SetSurroundingsTouch(false);
        Page.SetTouchIcon_Select(iTouchNo, eCM_TOUCH_STATE_DEF.KETTEI);
        (m_iSelect_TouchNo, m_iSelect_RecipeNo, m_iSelect_PageNo) = (iTouchNo, (int)slot.m_eRecipe, Page.GetPage());
        Go(Step.RecipeChosen);
    }

    /// <summary>
    /// The first recipe becomes the main one and the second its partner. Choosing A on page 2 and
    /// then B on page 0 gives main A with m_iPage_Main 2, and side B with m_iPage_Sub 0. The card
    /// that opens next depends on which of them is set.
    /// </summary>
    void TakeChosenRecipe()
    {
        var recipe = (RECIPE_NO_DEF)m_iSelect_RecipeNo;
        if (m_eRecipeNo_Main != RECIPE_NO_DEF.NONE && m_eRecipeNo_Sub == RECIPE_NO_DEF.NONE)
        {
            (m_eRecipeNo_Sub, m_iPage_Sub) = (recipe, m_iSelect_PageNo);
        }
        else
        {
            if (m_eRecipeNo_Main != RECIPE_NO_DEF.NONE)
                qzDebug.Warning($"task_CombiMenu: slot {m_iSelect_TouchNo} follows {m_eRecipeNo_Main} and {m_eRecipeNo_Sub}");
            (m_eRecipeNo_Main, m_iPage_Main) = (recipe, m_iSelect_PageNo);
        }
        Go(Step.OpenCard);
    }
}
