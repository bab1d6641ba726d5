namespace Kelu.Game;

/// <summary>The places that the menu system can switch to.</summary>
public enum MENUCHOICE_MODE
{
    NONE,
    TITLE,
    MAIN,
    GO_GAME,
    GO_GAME_SCENE,
    RESULT,
    MN_COMBI, // the recipe book
    MGRESULT,
    MGSELECT,
    MGSELECT_SCENE,
    ORDER_RESULT,
    OPTION,
    MANUAL,
    INFORMATION,
    PPOLICY,
    SELECT_LANGUAGE = 16,
    JISSEKI, // achievements
    CHALLENGE,
    TOOL_COLOR_CHANGE,
    FIRST_PLAY_ANIM,
    RIYOU, // terms of use
    GET_PRESENT,
    GOCHISOU_MODE, // the feast
    DIARY,
    PICS_PUZZLE,
    TITLE_CANVAS,
    ITEM_STORE,
    GAME_HOUSE,
    RENTAL,
    RESTAURANT,
    MOVIE_ZORVELLI,
    MOVIE_THEATER,
    BACKUP,
    HAPPY_FARM,
    AREA_FISHING,
    FISHING_GAME,
    DEBUGMENU,
    DEBUG_MGVIEWER,
    DEBUG_RECIPEVIEWER,
    DEBUG_KANSEIZU_VIEWER, // finished dishes
    MAX,
}
