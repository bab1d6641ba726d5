using static Kelu.Game.REST_LVLUP_RECEIVE;

namespace Kelu.Game;

/// <summary>
/// Tells what a new level of the restaurant brings, and hands over its recipe; or only a recipe that is still owed.
/// </summary>
public sealed class Menu_Restaurant_LvUp : ShownOnce
{
    const int LastLevelWithTables = 8;

    static readonly Vector3 VEC_POS_TITLE = new(0, 110, -1), VEC_POS_BUTTON = new(0, -130, -1),
        VEC_SCA_TEXT = new(0.85f, 0.85f, 1);
    static readonly Vector3 VEC_POS_TEXT = new(0, -17, -2), VEC_POS_TEXT_SKP = new(0, 36, -2);
    static readonly Vector3 VEC_POS_TEXT_ONE = new(0, 10, -2), VEC_POS_TEXT_TWO = new(0, -40, -2);

    public SceneObject m_prefabDialog = null!, m_prefabGetPressent = null!;
    public Sprite m_spriteLvlUp = null!;
    public bool m_bSetBlackBoard;

    REST_LVLUP_RECEIVE m_eReceiveType, m_eReceiveTypeTwo;
    Sprite[] m_sprite_RecipeIcon = [];

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "RestaurantLevelUp").Add(new Menu_Restaurant_LvUp
        {
            m_prefabDialog = task_keluDialog_2DCom.Template,
            m_prefabGetPressent = task_GetPresent.Template,
            m_spriteLvlUp = RestaurantSigns.LevelUp,
        }).Object);

    public static Menu_Restaurant_LvUp Entry(
        SceneObject objPrefab, SceneObject objParent, Vector3 vecPos, REST_LVLUP_RECEIVE eReceiveType)
    {
        var board = Placing.Copy<Menu_Restaurant_LvUp>(objPrefab, objParent, vecPos);
        bool bringsTables = eReceiveType != SKIP_RCP_GET && keluSaveData.GET_SAVE_RESTAURANT_LV() <= LastLevelWithTables;
        (board.m_eReceiveType, board.m_eReceiveTypeTwo) = (eReceiveType, bringsTables ? RECIPESTOCK : MAX);
        return board;
    }

    public void SetRecipeIcon(Sprite[] icons) => m_sprite_RecipeIcon = icons;

    static string? GetText(REST_LVLUP_RECEIVE kind) => kind switch
    {
        RECIPE or SKIP_RCP_GET => keluTextTable.Get(eKELU_TEXT.REST_LVLUP_RECIPE),
        AREA => keluTextTable.Get(eKELU_TEXT.REST_LVLUP_AREA),
        ITEM => keluTextTable.Get(eKELU_TEXT.REST_LVLUP_ITEM),
        POINT => keluTextTable.Get(eKELU_TEXT.REST_LVLUP_POINT),
        RECIPESTOCK => keluTextTable.Get(eKELU_TEXT.REST_LVLUP_RECIPESTOCK),
        _ => null,
    };

    protected override IEnumerator<Wait> Show()
    {
        var board = SetPopUp();
        board.SetIn();
        yield return Wait.Until(() => board.IsEnd() && board.GetButtonSelect() != task_keluDialog_2DCom.eBUTTON_SELECT.NONE);
        if (m_eReceiveType is RECIPE or SKIP_RCP_GET) yield return Wait.For(StartRoutine(HandOverRecipe()));
        yield return board.Dismiss();
    }

    IEnumerator<Wait> HandOverRecipe()
    {
        var recipe = GameSecret.Get_Restaurant_RecipeOpen();
        if (recipe == RECIPE_NO_DEF.NONE) yield break;
        GameSecret.Set_Restaurant_RecipeOpen(recipe);
        var present = task_GetPresent.EntryRecipe2D(m_prefabGetPressent, Object, m_sprite_RecipeIcon, recipe);
        yield return Wait.Until(present.IsEnd);
        present.Release();
    }

    task_keluDialog_2DCom SetPopUp()
    {
        var board = task_keluDialog_2DCom.EntryDialog(m_prefabDialog, Object, Vector3.Zero, null, GetText(m_eReceiveType));
        board.SetBoardType(task_keluDialog_2DCom.eBOARD_TYPE.NO_TITLE);
        board.SetBoardScale(Vector3.One);
        board.SetColor(Board_Common.BOARD_COL_DEF.PANEL_RESTAURANT_LVLUP);
        board.SetScale_Message(VEC_SCA_TEXT);
        board.SetPos_Message(m_eReceiveTypeTwo != MAX ? VEC_POS_TEXT_ONE
            : m_eReceiveType == SKIP_RCP_GET ? VEC_POS_TEXT_SKP : VEC_POS_TEXT);
        if (m_eReceiveTypeTwo != MAX)
            board.SetText(GetText(m_eReceiveTypeTwo), VEC_POS_TEXT_TWO, Vector3.Zero, VEC_SCA_TEXT, FONTTEXT_COLOR.BLUE_WHITE);
        board.SetButton_Ok(keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.OK));
        board.SetPos_ButtonOk(VEC_POS_BUTTON);
        board.SetFrameOn();
        if (m_eReceiveType != SKIP_RCP_GET)
            board.SetIcon(qzSprite.EntrySprite(m_spriteLvlUp), VEC_POS_TITLE);
        board.SetStartAnim(eME_IN_MODE._001_002);
        board.SetBlackBoard(m_bSetBlackBoard);
        board.SetSeIn(SE.MGCOM_PRIZE_GIVE);
        return board;
    }
}
