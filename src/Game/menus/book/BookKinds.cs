namespace Kelu.Game;

/// <summary>
/// What the player can do with a recipe or a pair. PARCTICE is practice, RET back, GOCHISOU tasting, BROMHYOUKA a review,
/// FOODON cooking from ingredient items and DOUJYOU the dojo.
/// </summary>
public enum eCOMBI_SELECT_BUTTON
{
    NONE, MAKE, PARCTICE, COMBI, LOOK, LOOK_COMBI, RET, DIARY, DIARY_COMBI, GOCHISOU, GOCHISOU_COMBI,
    BROMHYOUKA_BROM, BROMHYOUKA_KELU, BROMHYOUKA_BROM_COMBI, BROMHYOUKA_KELU_COMBI, FOODON, DOUJYOU, RENTAL24, MAX,
}

/// <summary>
/// What the book shows: its recipes (00) or the side recipes for a pair (01), as pages or as the card of actions.
/// </summary>
public enum eCM_TYPE { NONE, PAGE00, PAGE01, SUBMENU00, SUBMENU01, SUBMENU_BROM, MAX }

/// <summary>On which terms the card of actions offers its recipe. OTAMESHI is a paid trial.</summary>
public enum eCSM_MODE { NONE, NORMAL, COMBI, OTAMESHI, FOODON, OTAMESHI_AND_FOODON, RENTAL24, MAX }

/// <summary>RIGHT leads to later pages.</summary>
public enum eCM_PAGE_ANIM_DEF { NONE, RIGHT, LEFT, MAX }

/// <summary>How a locked recipe is obtained.</summary>
public enum RESIPE_GET_METHOD_KIND { NONE, BROM_REQUEST, LOGIN_STAMP, INVITE_FRIEND, STORE, RESTAURANT, MAX }
