/*
 * Runs the life of one page as a state machine, from building through touches to a turn or a fade.
 * EntryPage copies the prefab and fills the fields from which OnStarted builds slots, columns and
 * arrows; StartPage, SetAnimIn or the arrival of a page turn then sets it going. OnUpdate drives
 * the steps that need a look in each frame, while routines started by Run drive the others and
 * leave through Go. Callers watch IsAnimEnd for a fade and IsMoveAnim for a turn, and end with
 * ReleaseCombiPage.
 */
using static Kelu.Game.eCELLFADE_MODE;
using Recipe = Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

/// <summary>
/// One spread of the recipe book: up to six recipes in two columns, and the arrows. With a main recipe it lists the side
/// recipes, and each slot stands for a pair.
/// </summary>
public sealed partial class task_CombiPage : Component
{
    public enum eCM_TOUCH_STATE_DEF { NONE, STAY, SELECT, KETTEI, MAX }

    /// <summary>What a touch answers in place of a slot that cannot be chosen.</summary>
    public enum RECIPE_TOUCH_STATE { NONE = -1, RECIPE_NO_OPEN = -2, FBRENTAL = -3, RENTAL24 = -4, MAX = -3 }

    enum Step
    {
        /// <summary>
        /// The default of m_iProc. OnUpdate has no case for it, so touches are not watched until a
        /// call or an arrival moves the page on.
        /// </summary>
        Created = 0,
        Idle = 10,
        Arriving = 20,
        Leave = 30,
        Leaving = 31,
        Appear = 40,
        Appearing = 41,
        Vanish = 50,
        Vanishing = 51,
        Discovery = 60,
        Greeting = 70,
        Gone = 80,
        TurnedAway = 99,
    }

    public const int RECIPE_ONE_PAGE_MAX = 6;

    static readonly float FRAME_ANIM_IN = qzSysDef.qzCHG_FPS60(6);
    static readonly Vector3 VEC_POS_ARROW_RIGHT = new(220, -36, -20), VEC_POS_ARROW_LEFT = new(-220, -36, -20);
    /// <summary>
    /// The negative x scale mirrors the arrow, so one prefab serves both sides.
    /// </summary>
    static readonly Vector3 VEC_SCA_ARROW_RIGHT = new(1.2f, 1.2f, 1), VEC_SCA_ARROW_LEFT = new(-1.2f, 1.2f, 1);

    public SceneObject m_objLeft = null!, m_objRight = null!, m_prefab_ButtonArrow = null!;

    readonly List<COMBI_INFO> m_listCombieInfo = [];
    Step m_iProc;
    /// <summary>
    /// The count within the current step. Go sets it back to zero, so each fade counts from its own
    /// start.
    /// </summary>
    float m_fFrame;
    int m_iPage, m_iPageMax, m_iTouchNo;
    eCM_TOUCH_STATE_DEF m_eState;
    Recipe m_eRecipeMain, m_eRecipeEffect;
    /// <summary>
    /// m_bTouch_On outlives the call that sets it: OnStarted applies it to buttons that did not
    /// exist at that time.
    /// </summary>
    bool m_bTouch_On, m_bOtameshiPlayOn;

    /// <summary>A recipe was found while presents come on the next day: a log-in bonus then makes no show of its own.</summary>
    bool m_bHakkenOn;

    Menu_Combi m_compMenuCombi = null!;
    task_CombiMenu m_compCombiMenu = null!;
    keluControl? m_compKeluControl;
    Camera? m_camera;
    Sprite[] m_sprReciprIcon_Array = [];
    task_SpriteButton? m_compSpriteButton_ArrowRight, m_compSpriteButton_ArrowLeft;

    bool m_bCombiMode => m_eRecipeMain != Recipe.NONE;

    /// <summary>A new page. With a recipe that was just found or given, it is that recipe's page.</summary>
    public static task_CombiPage EntryPage(
        Menu_Combi compMenuCombi, task_CombiMenu compCombiMenu, keluControl? compKeluControl, SceneObject objPrefab,
        Sprite[] sprReciprIcon_Array, SceneObject objOya, Camera? camera, int iPage, eCM_PAGE_ANIM_DEF ePageAnim,
        Recipe eRecipeMain, Recipe eRecipeHakken, Recipe eRecipeEffect, Recipe eRecipe_LoginBonus_Get)
    {
        // The fields below must be filled before OnStarted runs, as it builds the page from them.
        var page = objPrefab.Copy().Put(objOya, Vector3.Zero).Get<task_CombiPage>()!;
        (page.m_compMenuCombi, page.m_compCombiMenu, page.m_compKeluControl) = (compMenuCombi, compCombiMenu, compKeluControl);
        (page.m_sprReciprIcon_Array, page.m_camera, page.m_ePageAnim) = (sprReciprIcon_Array, camera, ePageAnim);
        (page.m_eRecipeMain, page.m_eRecipeEffect) = (eRecipeMain, eRecipeEffect);
        page.m_bHakkenOn = eRecipeHakken != Recipe.NONE && keluSaveData.IS_SAVE_QUEST_AFTER_MODE();
        // A discovery goes before a log-in bonus when both have happened; the page asked for by
        // iPage counts only when there is neither.
        var news = eRecipeHakken != Recipe.NONE ? eRecipeHakken : eRecipe_LoginBonus_Get;
        page.m_iPage = news != Recipe.NONE ? page.getRecipeToPage(news) : iPage;
        page.Object.Name = $"page_{page.m_iPage:00}";
        return page;
    }

    public static int GetPage_IconMax() => RECIPE_ONE_PAGE_MAX;

    public int GetPage() => m_iPage;

    /// <summary>
    /// Must be set before the arrows are made: with the initial 0 the right arrow does not come in
    /// until ShowArrows runs again.
    /// </summary>
    public void SetPageMax(int iPageMax) => m_iPageMax = iPageMax;

    /// <summary>
    /// Has to come before OnStarted, since FillClosedSlot reads the flag once while building; a
    /// later call changes no slot.
    /// </summary>
    public void SetOtameshiPlayOn() => m_bOtameshiPlayOn = true;

    public void ReleaseCombiPage() => Object.Destroy();

    /// <summary>Plays the discovery or the greeting that the page has prepared, if any.</summary>
    public void StartPage()
    {
        // At most one of the two is set, because PrepareShow stages a single show per page. Both
        // are null until the slots are built, and the page would then go straight to idle.
        if (m_objSprite_Hakken != null) Run(Step.Discovery, Discover());
        else if (m_objRecipeIconEffect != null) Run(Step.Greeting, Greet());
        else Go(Step.Idle);
    }

    /// <summary>
    /// Called before OnStarted, it also makes AddBoard start with flat boards. It suits a page
    /// without a turn, as PlaceColumns would replace this step by Arriving.
    /// </summary>
    public void SetAnimIn() => Go(Step.Appear);

    public void SetAnimOut()
    {
        // Touches are shut off first, so that no button answers while its board folds away.
        SetTouchOn(false);
        Go(Step.Vanish);
    }

    /// <summary>
    /// Does not cover TurnedAway; a turn is watched through IsMoveAnim.
    /// </summary>
    public bool IsAnimEnd() => m_iProc is Step.Idle or Step.Gone;

    public void SetTouchOn(bool bOn)
    {
        m_bTouch_On = bOn;
        foreach (var slot in m_listCombieInfo) slot.Button.SetButtonTouchOn(bOn);
        m_compSpriteButton_ArrowRight?.SetButtonTouchOn(bOn);
        m_compSpriteButton_ArrowLeft?.SetButtonTouchOn(bOn);
    }

    public bool IsButton_ArrowRight() => m_compSpriteButton_ArrowRight?.IsButtonTouch() == true;

    public bool IsButton_ArrowLeft() => m_compSpriteButton_ArrowLeft?.IsButtonTouch() == true;

    protected override void OnStarted()
    {
        entryRecipeIcon();
        PlaceColumns();
        if (m_bCombiMode) m_compCombiMenu.EntryCombiRecipe(m_eRecipeMain, Recipe.NONE);
        entryButtonArrow();
        // Slots and arrows must exist by now, since this call and the next walk over them.
        SetTouchIcon_Select_All(eCM_TOUCH_STATE_DEF.STAY);
        SetTouchOn(m_bTouch_On);
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Idle: WatchSlots(); break;
            // Run moves on to Leaving at once; if the step stayed at Leave, each frame would start
            // another turn.
            case Step.Leave: Run(Step.Leaving, TurnAway()); break;
            case Step.Appear: setIconFade(IN, Step.Appearing); break;
            // The guard itself advances m_fFrame, so it must be evaluated once per frame and not
            // be repeated elsewhere.
            case Step.Appearing when BookPieces.CountPast(ref m_fFrame, FRAME_ANIM_IN):
                SetTouchOn(true);
                Go(Step.Idle);
                break;
            case Step.Vanish:
                setIconFade(OUT, Step.Vanishing);
                m_compCombiMenu.SetCombiRecipe_Out();
                break;
            // The count is advanced first, and the combined recipe is asked only when the boards
            // have had their time; the page is gone when both are done.
            case Step.Vanishing when BookPieces.CountPast(ref m_fFrame, FRAME_ANIM_IN) && m_compCombiMenu.IsCombiRecipe_End():
                m_compCombiMenu.ReleaseCombiRecipe();
                Go(Step.Gone);
                break;
        }
    }

    void Go(Step step) => (m_iProc, m_fFrame) = (step, 0);

    void Run(Step step, IEnumerator<Wait> sequence)
    {
        // The step is set before the routine starts, so that a Go made by the routine is not
        // overwritten.
        Go(step);
        StartRoutine(sequence);
    }

    /// <summary>
    /// The −1 allows for one row ahead of the recipe that entryRecipeIcon filters out. Index 6
    /// gives 5 / 6 = page 0, index 7 gives 6 / 6 = page 1; a recipe that is not found gives −2,
    /// which Max lifts to page 0.
    /// </summary>
    int getRecipeToPage(Recipe recipe) =>
        Math.Max(m_compCombiMenu.m_listRecipeNo.FindIndex(row => row.m_eRecipe == recipe) - 1, 0) / RECIPE_ONE_PAGE_MAX;

    void entryButtonArrow()
    {
        m_compSpriteButton_ArrowRight = Arrow("Next page", VEC_POS_ARROW_RIGHT, VEC_SCA_ARROW_RIGHT);
        m_compSpriteButton_ArrowLeft = Arrow("Previous page", VEC_POS_ARROW_LEFT, VEC_SCA_ARROW_LEFT);
        ShowArrows();
    }

    task_SpriteButton Arrow(string name, Vector3 place, Vector3 scale)
    {
        var arrow = task_SpriteButton.EntrySpriteButton(m_prefab_ButtonArrow, Object, place, scale, eSYS_LAYER_DEF.eL_2D_COM);
        arrow.Object.Name = name;
        arrow.SetButtonAction_Small();
        arrow.SetButtonAnimAction();
        return arrow;
    }

    void ShowArrows()
    {
        // Pages count from 0: with three pages, page 2 fails 3 < 3 and gets the left arrow alone,
        // while page 0 gets the right one alone.
        if (m_iPage + 1 < m_iPageMax) m_compSpriteButton_ArrowRight?.SetButtonAnimIn();
        if (m_iPage > 0) m_compSpriteButton_ArrowLeft?.SetButtonAnimIn();
    }

    void setIconFade(eCELLFADE_MODE mode, Step next)
    {
        foreach (var slot in m_listCombieInfo)
        {
            // AddBoard may have left the board flat, so it needs its full scale before the pop
            // starts.
            slot.m_objRIcon_Oya.LocalScale = Vector3.One;
            slot.m_objRIcon_Oya.Pop(mode, FRAME_ANIM_IN);
        }
        if (mode == IN)
        {
            ShowArrows();
        }
        else
        {
            m_compSpriteButton_ArrowRight?.SetButtonAnimOut();
            m_compSpriteButton_ArrowLeft?.SetButtonAnimOut();
        }
        Go(next);
    }
}
