/*
 * Ties menu choices to the scene, mode and attribute that a change of scene works with. The rows
 * are built once, at type initialization, into an array indexed by the choice's number, so a
 * lookup is a plain array access. Scene names are read through the base choice, which lets a
 * variant share the row of another choice; the request and history methods reduce choices with the
 * same step.
 */
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

public static partial class _MenuSystem
{
    /// <summary>
    /// The order of the rows here is free, since each lands at its choice's number. Four choices
    /// share Menu_WebDisp, so a search by scene name, as in ArriveDirectlyAt, finds the one with
    /// the lowest number.
    /// </summary>
    static readonly MENU_INFO_TBL[] MenuInfoTbl = ByChoice(
        Row(TITLE, "Menu_Title", MENU_MODE_DEF.NONE),
        Row(MAIN, "Menu_TopMenu2", MENU_MODE_DEF.NONE),
        Row(GO_GAME, "", MENU_MODE_DEF.NOSET),
        Row(GO_GAME_SCENE, "", MENU_MODE_DEF.NOSET) with { m_eMenuChoiceMode_Base = GO_GAME },
        Row(RESULT, "Menu_RecipeResult", MENU_MODE_DEF.NOSET),
        Row(MN_COMBI, "Menu_Combi", MENU_MODE_DEF.RECIPE),
        Row(MGRESULT, "MG_MiniGameResult", MENU_MODE_DEF.NOSET),
        Row(MGSELECT, "Menu_GameSelect", MENU_MODE_DEF.NOSET),
        Row(MGSELECT_SCENE, "", MENU_MODE_DEF.NOSET) with { m_eMenuChoiceMode_Base = MGSELECT },
        Row(ORDER_RESULT, "Menu_OrderResult", MENU_MODE_DEF.NOSET),
        Row(OPTION, "Menu_OptMenu", MENU_MODE_DEF.OPTION),
        Row(MANUAL, "Menu_WebDisp", MENU_MODE_DEF.NONE),
        Row(INFORMATION, "Menu_WebDisp", MENU_MODE_DEF.NONE),
        Row(PPOLICY, "Menu_WebDisp", MENU_MODE_DEF.NONE),
        Row(SELECT_LANGUAGE, "Menu_SelectLanguage", MENU_MODE_DEF.NONE),
        Row(JISSEKI, "Menu_JissekiMenu", MENU_MODE_DEF.NONE),
        Row(CHALLENGE, "Menu_SelectChallenge", MENU_MODE_DEF.CHALLENGE),
        Row(TOOL_COLOR_CHANGE, "Menu_SelectToolColor", MENU_MODE_DEF.NONE),
        Row(FIRST_PLAY_ANIM, "Menu_FirstPlayAnim", MENU_MODE_DEF.NOSET),
        Row(RIYOU, "Menu_WebDisp", MENU_MODE_DEF.NONE),
        Row(GET_PRESENT, "Menu_GetPresent", MENU_MODE_DEF.NONE),
        Row(GOCHISOU_MODE, "Menu_Gochisou", MENU_MODE_DEF.NONE),
        Row(DIARY, "Menu_Diary", MENU_MODE_DEF.NONE),
        Row(PICS_PUZZLE, "Menu_PicsPuzzle", MENU_MODE_DEF.NONE),
        Row(TITLE_CANVAS, "Menu_Title_Canvas", MENU_MODE_DEF.NONE),
        Row(ITEM_STORE, "Menu_ItemStore", MENU_MODE_DEF.NONE),
        Row(GAME_HOUSE, "Menu_GameHouse", MENU_MODE_DEF.NONE),
        Row(RENTAL, "Menu_Rental", MENU_MODE_DEF.NONE),
        Row(RESTAURANT, "Menu_Restaurant", MENU_MODE_DEF.NOSET),
        Row(MOVIE_ZORVELLI, "Menu_ZorvelliMovie", MENU_MODE_DEF.NOSET),
        Row(MOVIE_THEATER, "Menu_MovieTheater", MENU_MODE_DEF.NOSET),
        Row(BACKUP, "Menu_BackUp", MENU_MODE_DEF.NOSET),
        Row(HAPPY_FARM, "Menu_HappyFarm", MENU_MODE_DEF.NOSET),
        Row(AREA_FISHING, "Menu_Area_Fishing", MENU_MODE_DEF.NOSET),
        Row(FISHING_GAME, "Menu_FishingGame", MENU_MODE_DEF.FARM_GAME),
        Row(DEBUGMENU, "keluDBMenu", MENU_MODE_DEF.NONE),
        Row(DEBUG_MGVIEWER, "keluDB_MG_Viewer", MENU_MODE_DEF.DEBUG_MG),
        Row(DEBUG_RECIPEVIEWER, "keluDB_RecipesViewer", MENU_MODE_DEF.DEBUG_R),
        Row(DEBUG_KANSEIZU_VIEWER, "taskTest_Fenk_RecipeFood", MENU_MODE_DEF.DEBUG_R));

    /// <summary>The name of the scene behind a choice.</summary>
    public static string SceneOf(MENUCHOICE_MODE choice) => RowOf(BaseOf(choice)).m_strFunc;

    /// <summary>
    /// The choice must lie between 0 and MAX; anything else throws an IndexOutOfRangeException.
    /// </summary>
    static MENU_INFO_TBL RowOf(MENUCHOICE_MODE choice) => MenuInfoTbl[(int)choice];

    /// <summary>
    /// A base of NONE means that the choice stands for itself. GO_GAME_SCENE gives GO_GAME, while
    /// TITLE gives TITLE. Only one step is followed, so a base must not have a base of its own.
    /// </summary>
    static MENUCHOICE_MODE BaseOf(MENUCHOICE_MODE choice) =>
        RowOf(choice).m_eMenuChoiceMode_Base is not NONE and var other ? other : choice;

    /// <summary>
    /// Rows start without a base; a variant sets one using "with".
    /// </summary>
    static MENU_INFO_TBL Row(MENUCHOICE_MODE choice, string scene, MENU_MODE_DEF mode) =>
        new(choice, NONE, scene, MENUCHOICE_ATTR_DEF.SCENECHANG, mode);

    static MENU_INFO_TBL[] ByChoice(params ReadOnlySpan<MENU_INFO_TBL> rows)
    {
        // One slot more than MAX, so that MAX itself, which the indexed GET_MENU_MODE_CALLME
        // returns for a bad index, can be looked up too.
        var table = new MENU_INFO_TBL[(int)MAX + 1];
        // This must come before the rows are placed, or it would overwrite them. Choices without a
        // row keep this default.
        Array.Fill(table, new());
        // If a choice is listed twice, the later row wins.
        foreach (var row in rows) table[(int)row.m_eMenuChoiceMode] = row;
        return table;
    }
}
