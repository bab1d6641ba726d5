/*
 * Turns touches on the slots into answers for the menu and moves the icons to match. Each
 * COMBI_INFO ties a row of the list to its button, board and pictures; its flags let
 * GetTask_TouchNo_Select answer either an index into m_listCombieInfo or a negative
 * RECIPE_TOUCH_STATE. WatchSlots notes the touched slot while the page is idle, and the
 * SetTouchIcon methods all move icons through setAnim. An index counts within this page, not
 * within the whole recipe list.
 */
namespace Kelu.Game;

// Touches on the slots, and how their icons answer.
public sealed partial class task_CombiPage
{
    /// <summary>A slot of the page.</summary>
    public sealed class COMBI_INFO(task_CombiMenu.COMBI_RECIPELIST_DATA row, task_SpriteButton button, SceneObject holder)
    {
        public readonly task_CombiMenu.COMBI_RECIPELIST_DATA m_clsRecipeList = row;
        public readonly RECIPE_NO_DEF m_eRecipe = row.m_eRecipe;
        public readonly task_SpriteButton Button = button;

        /// <summary>The slot's board.</summary>
        public readonly SceneObject m_objRIcon_Oya = button.Object;

        /// <summary>Holds all that lies on the board.</summary>
        public readonly SceneObject Holder = holder;

        public readonly bool m_bOpen_Otameshi = row.m_bOpen_Otameshi, m_bOtameshiEnd = row.m_bOtameshiEnd;
        public readonly bool m_bOpen_Foodon = row.m_bOpen_Foodon, m_bOpen_Rental24 = row.m_bDisp_Rental24;

        /// <summary>The picture in the middle, and the small one that wobbles at a touch.</summary>
        public SceneObject? m_objRIcon, m_objRIcon_Small;

        /// <summary>Shows a question mark or a bonus box, and refuses a touch.</summary>
        public bool m_bHakken;

        /// <summary>
        /// m_bRecipeOpen means that the slot may be chosen, which also holds for an offered trial
        /// whose row is still closed.
        /// </summary>
        public bool m_bRecipeOpen, m_bRental24_StockOn;
        public RESIPE_GET_METHOD_KIND m_eMethodKind;
        public SceneObject? m_objRental24_LetsTry;
        public task_CellFade? m_compCellFade_Rental24_LetsTry;

        /// <summary>The picture in the middle is the recipe's own.</summary>
        public bool ShowsRecipe;
    }

    public void RestartButton()
    {
        foreach (var slot in m_listCombieInfo) slot.Button.RestartButton();
    }

    /// <summary>The slot from which a finger was lifted in this frame, or −1.</summary>
    public int GetTouchIcon() =>
        m_listCombieInfo.FindIndex(static slot => slot.Button.IsButtonTouch() || slot.Button.IsButtonTouchError());

    /// <summary>The slot that was chosen in this frame, or a <see cref="RECIPE_TOUCH_STATE"/>.</summary>
    public int GetTask_TouchNo_Select()
    {
        int index = GetTouchIcon();
        // The order of the cases matters. A secret slot is open too, so m_bHakken must be asked
        // first; a closed slot then tells its reason. A touch on slot 3 gives 3 if it may be
        // chosen and −2 if it is secret; no touch gives −1.
        return SlotAt(index) switch
        {
            null => (int)RECIPE_TOUCH_STATE.NONE,
            { m_bHakken: true } => (int)RECIPE_TOUCH_STATE.RECIPE_NO_OPEN,
            { m_bRecipeOpen: true } => index,
            { m_clsRecipeList.m_bOpen_FBRental: true } => (int)RECIPE_TOUCH_STATE.FBRENTAL,
            { m_clsRecipeList.m_bNoPlay_Rental24: true } => (int)RECIPE_TOUCH_STATE.RENTAL24,
            _ => (int)RECIPE_TOUCH_STATE.RECIPE_NO_OPEN,
        };
    }

    public int GetTask_TouchNo() => m_eState == eCM_TOUCH_STATE_DEF.KETTEI ? GetTask_TouchNo_Select() : -1;

    /// <summary>
    /// Expects the index of a slot: a touch state such as −2 throws here, whereas the methods that
    /// go through SlotAt accept it.
    /// </summary>
    public RECIPE_NO_DEF GetTask_TouchNo_RecipeNo(int iTouchNo) => m_listCombieInfo[iTouchNo].m_eRecipe;

    public COMBI_INFO GetTask_TouchNo_CombiInfo(int iTouchNo) => m_listCombieInfo[iTouchNo];

    /// <summary>
    /// Null if the recipe is not on this page. With a main recipe the slots hold the side recipes,
    /// so the main one is not found.
    /// </summary>
    public COMBI_INFO? GetTask_TouchNo_CombiInfo(RECIPE_NO_DEF eRecipeNo) =>
        m_listCombieInfo.Find(slot => slot.m_eRecipe == eRecipeNo);

    /// <summary>
    /// The position of the board, not of the icon on it; an index without a slot gives the zero
    /// vector.
    /// </summary>
    public Vector3 GetTouchRecipePos(int iTouchNo) => SlotAt(iTouchNo)?.m_objRIcon_Oya.Position ?? Vector3.Zero;

    public RESIPE_GET_METHOD_KIND GetTouchRecipeGetMethodKind(int iTouchNo) =>
        SlotAt(iTouchNo)?.m_eMethodKind ?? RESIPE_GET_METHOD_KIND.NONE;

    public void SetTouchIcon_Select(int iTouchNo, eCM_TOUCH_STATE_DEF eState) => setAnim(SlotAt(iTouchNo), eState);

    public void SetTouchIcon_NonSelect(int iTouchNo, eCM_TOUCH_STATE_DEF eState)
    {
        // Without a chosen slot nothing moves, so a negative touch state leaves the whole page as
        // it was.
        if (SlotAt(iTouchNo) is not { } chosen) return;
        foreach (var slot in m_listCombieInfo)
            if (slot != chosen) setAnim(slot, eState);
    }

    public void SetTouchIcon_Select_All(eCM_TOUCH_STATE_DEF eState)
    {
        foreach (var slot in m_listCombieInfo) setAnim(slot, eState);
    }

    /// <summary>
    /// Answers null for negative touch states and for indexes past the end of a short page, so
    /// callers may pass a touch number on unchecked.
    /// </summary>
    COMBI_INFO? SlotAt(int index) => index >= 0 && index < m_listCombieInfo.Count ? m_listCombieInfo[index] : null;

    void WatchSlots()
    {
        int index = GetTouchIcon();
        if (index < 0)
        {
            // setLetsTry gets its turn only in idle frames without a touch.
            setLetsTry();
            return;
        }

        (m_iTouchNo, m_eState) = (index, eCM_TOUCH_STATE_DEF.SELECT);
        // FillOpenSlot gives the small icon to a slot with a bonus box, so even a slot that cannot
        // be chosen answers the finger.
        if (m_listCombieInfo[m_iTouchNo].m_objRIcon_Small is { } small) task_QuestionTouchAnim.SetInit(small);
    }

    /// <summary>
    /// Passes over slots that are not open or have no picture, so locked ones stand still. The
    /// sounds are played per slot: SELECT or KETTEI through SetTouchIcon_Select_All would sound
    /// once for each open slot.
    /// </summary>
    void setAnim(COMBI_INFO? slot, eCM_TOUCH_STATE_DEF state)
    {
        if (slot is not { m_bRecipeOpen: true, m_objRIcon: { } icon }) return;
        switch (state)
        {
            case eCM_TOUCH_STATE_DEF.NONE:
                task_ModelEffect_Yureru.Release(icon, false);
                break;
            case eCM_TOUCH_STATE_DEF.STAY:
                // An earlier motion may have left the icon tilted, so the angles go back to zero
                // before the next one begins.
                icon.LocalAngles = Vector3.Zero;
                // The icon that is hidden for a show is the one exception that does not sway from
                // anywhere.
                icon.Sway(fromAnywhere: icon != m_objSprite_RecipeIcon);
                break;
            case eCM_TOUCH_STATE_DEF.SELECT:
                SoundManager.playSE(SE.SE_JYOUCHU_DEKITA_HYOUJI);
                icon.LocalAngles = Vector3.Zero;
                task_ModelEffect_Yureru.Change_Yureru(icon, eMODELEFFECT_MODE_DEF.PUNYUPUNYU, false, true);
                break;
            case eCM_TOUCH_STATE_DEF.KETTEI:
                // A decision only makes a sound; the icon keeps the motion it has.
                SoundManager.playSE(SE.SE_GAME_IN_2P_PLAYER_HIGHSCORE);
                break;
        }
    }
}
