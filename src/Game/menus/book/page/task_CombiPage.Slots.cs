/*
 * Builds the slots of one page from the recipe list and decides what stands on each board: a
 * recipe icon, a question mark, a bonus box or a lock. entryRecipeIcon picks the rows, AddBoard
 * makes the board, and FillOpenSlot or FillClosedSlot fills it before the slot joins
 * m_listCombieInfo. The flags set here (m_bRecipeOpen, m_bHakken, ShowsRecipe) later decide how a
 * touch is answered and whether a show may use the slot. m_iPage, m_eRecipeMain, m_bOtameshiPlayOn
 * and the sprites must be set before this runs.
 */
using static Kelu.Game.RESIPE_GET_METHOD_KIND;
using Recipe = Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

// Building the slots: the board, and what stands in its middle.
public sealed partial class task_CombiPage
{
    /// <summary>The locks: of a closed recipe, of a trial that cannot be played, of one that can.</summary>
    public enum eKEY_DEF { NONE, KEY_CLOSE, KEY_PLAY_CLOSE, KEY_PLAY_OPEN, MAX }

    /// <summary>The part of a board that takes the colour that goes with the book's cover.</summary>
    public const string BoardTintName = "M_RCP_tablet_button_03_00_01";

    const int RECIPEICON_WIDTH = 2;
    const int S32_COL_BUTTON_INDEX_COMBI = 1;

    static readonly Vector2 RECIPEICON_SIZE = new(190, 145);
    static readonly Vector3 RECIPEICON_POS = new(0, 0, -2), VEC_POS_OTAMESHI_KEY = new(-62, 32, -4);

    /// <summary>Beside Brom, who asks for the recipe.</summary>
    static readonly Vector3 POS_TOMORROW = new(-17, -6, -2);

    static readonly Vector3 VEC_POS_OTAMESHI_KEY_CENTER = new(0, 0, -4), VEC_POS_OTAMESHI_KEY_PLAY = new(0, 0, -3);
    static readonly uint[] COL_BUTTON_ARRAY = [0xFFA6A6, 0xAAB4FF, 0xAFFFAF, 0xFFFF9B, 0xFFC3E6, 0xA5FFFF, 0xAA4BFF, 0xFFFFD7];
    static readonly int[] S32_COL_BUTTON_INDEX_ARRAY = [5, 5, 4, 3, 2, 4, 1, 4, 6, 2, 3, 0, 7, 5, 3, 2];

    public SceneObject m_prefabBoard = null!, m_prefabBoard_MGClear = null!, m_prefab_BonusBox = null!;
    public Sprite m_sprite_Question = null!, m_sprite_ComingTomorrow = null!;
    public Sprite[] m_sprite_Key_Array = [];

    /// <summary>
    /// A value of GetTablet_Col outside the index array falls back to 0, hence to the first colour;
    /// the value 0 itself gives index 5, 0xA5FFFF. With a main recipe the colour is fixed at index
    /// 1, 0xAAB4FF.
    /// </summary>
    Color BoardColor => Palette.Rgb(COL_BUTTON_ARRAY[
        m_bCombiMode ? S32_COL_BUTTON_INDEX_COMBI : S32_COL_BUTTON_INDEX_ARRAY.ElementAtOrDefault(keluUseItem.GetTablet_Col())]);

    static bool IsTrialCleared(Recipe recipe) => keluGameInfo.GetROtameshi_Open(recipe) == keluGameInfo.RECIPE_OTAMESHI_OPEN;

    (Recipe Main, Recipe Side) DishOf(COMBI_INFO slot) =>
        m_bCombiMode ? (m_eRecipeMain, slot.m_eRecipe) : (slot.m_eRecipe, Recipe.NONE);

    void entryRecipeIcon()
    {
        if (m_sprReciprIcon_Array.Length == 0) return;
        // The filter must come before the window, since NONE and the main recipe take no place on
        // a page: page 1 skips six remaining rows and takes the seventh to the twelfth. Near the
        // end of the list a page may be short or empty.
        var rows = (m_bCombiMode ? m_compCombiMenu.m_listRecipeNo_Combie : m_compCombiMenu.m_listRecipeNo)
            .Where(row => row.m_eRecipe != Recipe.NONE && row.m_eRecipe != m_eRecipeMain)
            .Skip(m_iPage * RECIPE_ONE_PAGE_MAX).Take(RECIPE_ONE_PAGE_MAX);
        foreach (var row in rows)
        {
            var slot = AddBoard(row);
            if (row.m_bRecipeOpen) FillOpenSlot(slot);
            else FillClosedSlot(slot);
            AddMarks(slot);
            entryResult(slot);
            m_listCombieInfo.Add(slot);
        }
        // Counts the slots of this page alone, not those of the whole list.
        m_iMax_Rental24_LetsTry = m_listCombieInfo.Count(slot => slot.m_bRental24_StockOn);
    }

    COMBI_INFO AddBoard(task_CombiMenu.COMBI_RECIPELIST_DATA row)
    {
        var (line, column) = Math.DivRem(m_listCombieInfo.Count, RECIPEICON_WIDTH);
        var board = m_prefabBoard.Copy().Put(column == 0 ? m_objLeft : m_objRight, new(0, -RECIPEICON_SIZE.Y * line, -1));
        board.Name = $"Recipe{(row.m_eRecipe == Recipe.MAX ? "_secret" : row.m_eRecipe)}";
        // A page that is to fade in starts with boards of no width or height, so nothing flashes
        // up first; setIconFade restores the scale before the pop.
        if (m_iProc == Step.Appear) board.LocalScale = Vector3.UnitZ;
        var button = board.Get<task_SpriteButton>()!;
        button.SetCamera(m_camera);
        qzModel_Material.SetColor(board.Descendant(BoardTintName), Harmony.Wash(BoardColor));
        return new(row, button, Ui.Group(button.Content, $"RecipeOya_{(int)row.m_eRecipe:000}"));
    }

    void FillOpenSlot(COMBI_INFO slot)
    {
        var row = slot.m_clsRecipeList;
        slot.m_bRecipeOpen = true;
        // A row that is still new does not match here, so it can reach ShowRecipe and get the icon
        // that PrepareShow needs for the discovery.
        if (row is { m_bHakken: true, m_bHakkenNew: false })
        {
            bool comesTomorrow = row.m_eRecipe == Quest_Main.GetAfterPresentOn();
            KeepSecret(slot, comesTomorrow ? m_sprite_ComingTomorrow.Put(slot.Holder, POS_TOMORROW) : QuestionMark(slot),
                BROM_REQUEST);
            m_sprite_BromIcon.Put(slot.Holder, VEC_POS_BROMICON, 0.6f);
        }
        else if (row is { m_bLoginBonus: true, m_bLoginBonusNew: false })
        {
            KeepSecret(slot, BonusBox(slot), LOGIN_STAMP);
            slot.m_objRIcon_Small = m_sprite_KeluIcon.Put(slot.Holder, VEC_POS_KELUICON, 0.6f);
        }
        else
        {
            ShowRecipe(slot);
            if (row.m_bOpen_FBRentalPlay) m_sprite_RentalIcon.Put(slot.Holder, VEC_POS_FBRENTAL_PLAY, turn: -25);
        }
    }

    /// <summary>
    /// The slot stays marked as open, but GetTask_TouchNo_Select looks at m_bHakken first, so a
    /// touch still answers RECIPE_NO_OPEN.
    /// </summary>
    static void KeepSecret(COMBI_INFO slot, SceneObject icon, RESIPE_GET_METHOD_KIND method)
    {
        (slot.m_objRIcon, slot.m_bHakken, slot.m_eMethodKind) = (icon, true, method);
        slot.Button.Refuse();
    }

    /// <summary>
    /// The first case that fits wins: m_bOpen_FBRental beats the rest, and a withheld row stays
    /// locked whatever its other open flags say. Only Offer sets m_bRecipeOpen on this path, so the
    /// other slots cannot be chosen.
    /// </summary>
    void FillClosedSlot(COMBI_INFO slot)
    {
        var (row, recipe) = (slot.m_clsRecipeList, slot.m_eRecipe);
        // Recipe.MAX marks the secret row, so it is never looked up and never counts as a trial.
        bool isTrial = recipe != Recipe.MAX && keluGameInfo.IsOtameshiRecipe(recipe);
        bool isWithheld = _MenuSystem.CHK_MM_MODE_OTAMESHI_CANVAS() && row.m_iPackIndex > 1
            && GameSecret.IsPackDefault(row.m_ePackNo) && !isTrial;
        if (row.m_bOpen_FBRental)
        {
            ShowRecipe(slot);
            Lock(slot, eKEY_DEF.KEY_CLOSE, VEC_POS_OTAMESHI_KEY_CENTER);
            m_sprite_LendIcon.Put(slot.Holder, VEC_POS_FBRENTAL, 1.2f);
        }
        else if (isWithheld || !(row.m_bOpen_Otameshi || row.m_bOpen_Foodon))
            Lock(slot, eKEY_DEF.KEY_CLOSE, VEC_POS_OTAMESHI_KEY_CENTER);
        else if (!isTrial) slot.m_objRIcon = Lock(slot, eKEY_DEF.KEY_CLOSE, RECIPEICON_POS);
        else if (row.m_bOpen_Otameshi && m_bOtameshiPlayOn)
            Offer(slot, IsTrialCleared(recipe) ? VEC_POS_OTAMESHI_KEY_CENTER : VEC_POS_OTAMESHI_KEY);
        else if (row.m_bOpen_Foodon) Offer(slot, VEC_POS_OTAMESHI_KEY);
        else Lock(slot, eKEY_DEF.KEY_PLAY_CLOSE, VEC_POS_OTAMESHI_KEY_PLAY, 1.2f);
        MarkOrigin(slot);
    }

    /// <summary>
    /// Marks the slot as open although its row is closed, so that a touch can choose it and setAnim
    /// moves its icon.
    /// </summary>
    void Offer(COMBI_INFO slot, Vector3 lockPlace)
    {
        ShowRecipe(slot);
        Lock(slot, eKEY_DEF.KEY_PLAY_OPEN, lockPlace, 1.1f);
        slot.m_bRecipeOpen = true;
    }

    /// <summary>
    /// ShowsRecipe must go with the icon: PrepareShow passes over slots without it, as it hides
    /// this very icon and lets a double perform.
    /// </summary>
    void ShowRecipe(COMBI_INFO slot) => (slot.m_objRIcon, slot.ShowsRecipe) = (RecipeIcon(slot, RECIPEICON_POS), true);

    /// <summary>
    /// Makes the double for a show as well, so it leaves the slot's fields alone; ShowRecipe stores
    /// the result.
    /// </summary>
    SceneObject RecipeIcon(COMBI_INFO slot, Vector3 place) =>
        keluFunc_Menu.EntryKelu_RecipeIcon(m_sprReciprIcon_Array, slot.m_eRecipe).Put(slot.Holder, place);

    /// <summary>
    /// The kind is the index into m_sprite_Key_Array, so the sprites must keep the order of
    /// eKEY_DEF; KEY_PLAY_OPEN needs an entry 3.
    /// </summary>
    SceneObject Lock(COMBI_INFO slot, eKEY_DEF kind, Vector3 place, float scale = 1) =>
        m_sprite_Key_Array[(int)kind].Put(slot.Holder, place, scale);

    SceneObject QuestionMark(COMBI_INFO slot) => m_sprite_Question.Put(slot.Holder, RECIPEICON_POS, 1.3f);

    SceneObject BonusBox(COMBI_INFO slot) => m_prefab_BonusBox.Copy().Put(slot.Holder, RECIPEICON_POS, 0.7f);
}
