/*
 * Drives the recipe book as a state machine. OnUpdate looks at m_iProc once a frame and calls the
 * method for that step, which moves on with Go when its work is done. The usual path is slide in,
 * opening notices, first page, Idle, then page turns or the card of actions, and at last Leave,
 * SlideOut and Decide. Longer scenes are sequences started with Run, during which OnUpdate only
 * turns the page marks. Whether m_compSubMenu is null tells if the pages or the card are in front.
 */
using static Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

/// <summary>
/// The recipe book. It slides in, lets the player leaf through it and choose a recipe or a pair, opens the card of actions
/// for it, and ends with the action that was chosen.
/// </summary>
public sealed partial class task_CombiMenu : Component
{
    /// <summary>
    /// OnUpdate has no case for Finished, DojoNotice, RentalCheck, RentalRequest, OpeningNotices
    /// and RentalChanged. The book stays in them until a sequence or a caller changes the step.
    /// </summary>
    enum Step
    {
        Begin = 0,
        SlideIn = 1,
        Arrived = 2,
        StartPage = 5,
        PageStarting = 6,
        Idle = 10,
        Dragging = 11,
        TurnPage = 12,
        WaitForLift = 15,
        PageLeaving = 20,
        PageArriving = 21,
        RecipeChosen = 26,
        OpenCard = 30,
        CardOpening = 31,
        CardIdle = 32,
        CardClosing = 36,
        PageReturning = 40,
        Leave = 80,
        SlideOut = 81,
        NameLeaving = 82,
        Decide = 90,
        Finished = 99,
        DojoNotice = 120,
        RentalCheck = 130,
        RentalRequest = 140,
        OpeningNotices = 500,
        RentalChanged = 710,
    }

    static readonly float FRAME_ANIM_IN = qzSysDef.qzCHG_FPS60(9.6f);
    static readonly Vector3 BUTTON_CLOSE_POS = new(216, 232, -20), BUTTON_CLOSE_SCA = new(1.5f, 1.5f, 1);
    static readonly Vector3 VEC_POS_YAJI = new(0, -30, -50);

    public SceneObject m_prefabRecipeBook_PageOya = null!, m_prefabCombiSubMenu = null!, m_prefab_ButtonClose = null!;

    /// <summary>The cover, which takes the player's colour.</summary>
    public SceneObject m_objTablet = null!;

    /// <summary>Where a drag turns the page.</summary>
    public SceneObject m_objTouch_C = null!;

    /// <summary>The hint that the pages can be swiped.</summary>
    public task_BookYaji m_compYaji = null!;

    public TurningLeaf Leaf = null!;
    public SceneObject m_prefab_BlackBoard = null!;
    public keluMGName m_comp_keluMGName = null!;

    /// <summary>The action with which the book has finished.</summary>
    public eCOMBI_SELECT_BUTTON m_eSubMenu_Next;

    /// <summary>What the player held when the card opened, to be given back if a paid trial fails to load.</summary>
    public int m_iOtameshiCoin_Before, m_iOtameshiTicketCnt_Before;

    Step m_iProc;
    /// <summary>
    /// Frames within the current step, set to 0 by Go. While sliding it is the position instead: 0
    /// is in place, FRAME_ANIM_IN is fully out.
    /// </summary>
    float m_fFrame;
    bool m_bTouchOn = true;
    int m_iPage_ProcEnd;
    Sprite[] m_sprReciprIcon_Array = [];
    Menu_Combi m_compMenuCombi = null!;
    qzMenu_Root m_compMenuRoot = null!;
    QZ_MENU_ROOT_BUTTON m_eMenuRoot_Button;
    Camera? m_camera;
    task_CombiPage? m_compPage_Base;
    task_CombiSubMenu? m_compSubMenu;
    task_SpriteButton? m_compSpButtonClose;

    task_CombiPage Page => m_compPage_Base!;

    /// <summary>
    /// Exists from StartFirstPage on; earlier use fails, which is why SetTouchOn goes to the field
    /// with a null check.
    /// </summary>
    task_SpriteButton CloseButton => m_compSpButtonClose!;

    /// <summary>
    /// May be called in any step, so parts that do not exist yet are skipped. The wish is also kept
    /// in m_bTouchOn.
    /// </summary>
    public void SetTouchOn(bool bTouch_On)
    {
        m_bTouchOn = bTouch_On;
        m_compPage_Base?.SetTouchOn(bTouch_On);
        m_compSubMenu?.SetTouchOn(bTouch_On);
        m_compSpButtonClose?.SetButtonTouchOn(bTouch_On);
        SetPageMarkTouch(bTouch_On);
    }

    public void SetRecipeBookAnimOut() => Go(Step.Leave);

    /// <summary>Whether the book rests or has finished.</summary>
    public bool IsRecipeBookAnimEnd() => m_iProc is Step.Idle or Step.CardIdle or Step.Finished;

    public eCOMBI_SELECT_BUTTON GetNextScene() => m_eSubMenu_Next;

    public RECIPE_NO_DEF GetRecipeMain() => m_eRecipeNo_Main;

    public RECIPE_NO_DEF GetRecipeSub() => m_eRecipeNo_Sub;

    public eCM_TYPE IsCombiMode() => m_eCombieMode;

    public int GetPageNo() => m_iPage;

    public int GetPageNo_ProcEnd() => m_iPage_ProcEnd;

    public int GetOtameshiCoin_Before() => m_iOtameshiCoin_Before;

    public int GetOtameshiTicketCnt_Before() => m_iOtameshiTicketCnt_Before;

    public SceneObject GetTabletObj() => m_objTablet;

    public void SetRecipeName(keluMGName compName) => m_comp_keluMGName = compName;

    public void SetBlackBoard(SceneObject template) => m_prefab_BlackBoard = template;

    public void SetCoinDisp() => m_compMenuCombi.SetCoinDisp();

    public void StartPage() => Page.StartPage();

    public void ReleaseRecipeBook() => Object.Destroy();

    protected override void OnStarted()
    {
        m_camera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        m_objPageMarkOya.LocalPosition = VEC_POS_PAGEMARK_TOP;
        m_compYaji.SetYaji_Pos(VEC_POS_YAJI);
        // Worked out before the notices run, because they clear the new tool and seal as they
        // announce them.
        m_bQuest_GetPresent = m_eNewRecipe != NONE || HasNewToolOrSeal;
        OpenFirstPage();
    }

    protected override void OnUpdate()
    {
        // One case runs per frame, and a step set by it takes effect in the next. A case whose
        // condition fails does nothing, so the book waits in that step.
        switch (m_iProc)
        {
            case Step.Begin: Begin(); break;
            case Step.SlideIn: SlideIn(); break;
            case Step.Arrived: Run(Step.OpeningNotices, ShowOpeningNotices()); break;
            case Step.StartPage: StartFirstPage(); break;
            case Step.PageStarting when CloseButton.IsButtonAnimEnd() && Page.IsAnimEnd(): FinishOpening(); break;
            case Step.Idle: WatchPage(); break;
            case Step.Dragging: FollowDrag(); break;
            case Step.TurnPage: TurnPage(); break;
            case Step.WaitForLift when !qzInput.IsTouchSelect(): ResumeAfterLift(); break;
            case Step.PageLeaving when Page.IsMoveAnim(): BringNextPage(); break;
            // Waits for the finger to lift as well, so that a drag still held does not turn
            // another page at once.
            case Step.PageArriving when Page.IsMoveAnim() && !qzInput.IsTouchSelect(): FinishTurn(); break;
            case Step.RecipeChosen: TakeChosenRecipe(); break;
            case Step.OpenCard: OpenCard(); break;
            case Step.CardOpening when HasCardOpened(): FinishOpeningCard(); break;
            case Step.CardIdle: WatchCard(); break;
            // Without a card, the page's own animation decides instead.
            case Step.CardClosing when (m_compSubMenu?.IsEnd() ?? Page.IsAnimEnd()) && CloseButton.IsButtonAnimEnd(): ReturnToPages(); break;
            case Step.PageReturning when Page.IsAnimEnd() && IsDifficultyAtRest: FinishReturn(); break;
            case Step.Leave: Leave(); break;
            case Step.SlideOut: SlideOut(); break;
            case Step.NameLeaving when m_comp_keluMGName.IsAnimEnd(): Go(Step.Decide); break;
            case Step.Decide: Decide(); break;
        }
        setPageMarkRoll();
    }

    /// <summary>
    /// Resetting the counter with the step matters to SlideOut, which counts up from 0.
    /// </summary>
    void Go(Step step) => (m_iProc, m_fFrame) = (step, 0);

    /// <summary>Stays in a step until its sequence moves on from it.</summary>
    void Run(Step step, IEnumerator<Wait> sequence)
    {
        // The step is set before the sequence starts, so a step change made by the sequence is not
        // overwritten.
        Go(step);
        StartRoutine(sequence);
    }

    /// <summary>
    /// Sets step and counter directly instead of using Go, because SlideIn counts down from
    /// FRAME_ANIM_IN and would end at once if it began at 0.
    /// </summary>
    void Begin()
    {
        if (m_bNoPageChg) setSubMenu_First();
        ClearSelection();
        (m_iProc, m_fFrame) = (Step.SlideIn, FRAME_ANIM_IN);
    }

    void SlideIn()
    {
        Slide(-qzSysDef.qzCOUNT_UP());
        if (m_fFrame <= 0) Go(Step.Arrived);
    }

    void SlideOut()
    {
        Slide(qzSysDef.qzCOUNT_UP());
        if (m_fFrame >= FRAME_ANIM_IN) Go(Step.NameLeaving);
    }

    /// <summary>
    /// Moves the book along a quarter sine wave between its place and m_fBookOutX beside it.
    /// Halfway through the frames the sine of 45 degrees puts it about 71 percent of the way out,
    /// so it leaves fast and slows down, and comes in the opposite way. The clamp makes the counter
    /// hit both ends exactly, on which SlideIn and SlideOut rely.
    /// </summary>
    void Slide(float frames)
    {
        m_fFrame = Math.Clamp(m_fFrame + frames, 0, FRAME_ANIM_IN);
        Object.LocalPosition =
            Object.LocalPosition.WithX(RECIPEBOOK_POS.X + Maths.Sin(m_fFrame * 90 / FRAME_ANIM_IN) * m_fBookOutX);
    }

    void StartFirstPage()
    {
        // A page that has made way for the card must not be woken again.
        if (m_compSubMenu == null)
        {
            StartPage();
            entryPageMark(m_iPageMax, m_iPage);
        }
        // Made in both cases, with pages or card in front, since the following step waits for its
        // animation.
        m_compSpButtonClose = task_SpriteButton.EntrySpriteButton(
            m_prefab_ButtonClose, Object, BUTTON_CLOSE_POS, BUTTON_CLOSE_SCA, eSYS_LAYER_DEF.eL_2D_COM);
        CloseButton.SetEscKeyOn(in_SEChange: false);
        // It comes in here only if a recipe is already chosen; FinishOpening lets it take touches
        // in front of the pages only if it has started.
        if (m_eRecipeNo_Main != NONE) CloseButton.SetButtonAnimIn();
        Go(Step.PageStarting);
    }

    /// <summary>
    /// With the card in front, page and close button get no touch here, and the book goes on to
    /// Step.CardOpening until the card is open.
    /// </summary>
    void FinishOpening()
    {
        if (m_compSubMenu == null)
        {
            // A single page cannot be swiped, so it gets no hint.
            if (m_iPageMax > 1) m_compYaji.EntryYaji();
            Page.SetTouchOn(true);
            if (CloseButton.IsStart()) CloseButton.SetButtonTouchOn(true);
        }
        SetPageMarkTouch(true);
        reMakeRecipeTable();
        m_iPage_ProcEnd = m_iPage;
        Go(m_compSubMenu == null ? Step.Idle : Step.CardOpening);
    }

    /// <summary>
    /// Starts the name's way out together with the slide; Step.NameLeaving later waits for whatever
    /// remains of it. The marks are removed at once instead of sliding out with the book.
    /// </summary>
    void Leave()
    {
        m_comp_keluMGName.SetAnim_Out();
        ReleasePageMarks();
        Go(Step.SlideOut);
    }
}
