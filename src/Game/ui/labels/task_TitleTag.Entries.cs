/*
 * Creates title tags for screens and toasts with boards of their own, and finds the title that
 * belongs to a screen. The overloads of SetInit and SetInit_Board fill in a waiting time, board
 * type and colour, and end in the longest SetInit_Board, which builds the tag. Titles of screens
 * are shown once per run, which _MenuSystem remembers.
 */
namespace Kelu.Game;

public sealed partial class task_TitleTag
{
    public static readonly Vector3 VEC_SCA_DEF_BOARD = new(1, 0.7f, 1);
    public static readonly Vector3 VEC_SCA_RESTAURANT_BOARD = new(1, 1.5f, 1);

    /// <summary>
    /// Indexed by the number of a TOAST_BOARD_COLOR, so the order here must follow that enum.
    /// </summary>
    static readonly Color32[] COL_BOARD_ARRAY = [new(10, 81, 57), new(47, 94, 238), new(230, 85, 27)];

    /// <summary>The boards of titles and of toasts.</summary>
    public SceneObject[] p_BoardArray = [];

    TOAST_BORD_TYPE m_eBoardType;
    Color? _boardColor;

    public static SceneObject Template => UiTemplates.Of<task_TitleTag>();

    /// <summary>
    /// Both limits are excluded: DEFAULT is a title, and MAX gets the title board too.
    /// </summary>
    bool IsToast => m_eBoardType is > TOAST_BORD_TYPE.DEFAULT and < TOAST_BORD_TYPE.MAX;

    /// <summary>The title of a screen; null if it has been shown before in this run.</summary>
    public static task_TitleTag? SetInit(SceneObject template, SceneObject? parent, MENUCHOICE_MODE eChoice)
    {
        // NONE is never held back, so its tag can be made any number of times. For other screens
        // the caller must expect null from the second call on.
        if (eChoice != MENUCHOICE_MODE.NONE && _MenuSystem.IS_TITLE_TAG_DISP(eChoice)) return null;
        // AfterTitleTag reads this mark, and then waits until no tag is left in the scene.
        _MenuSystem.SET_TITLE_TAG_DISP(eChoice);
        return SetInit(template, parent, TitleOf(eChoice).Text);
    }

    public static task_TitleTag SetInit(SceneObject template, SceneObject? parent, string? strMess) =>
        SetInit_Board(template, parent, strMess, F_WAIT_TIME, TOAST_BORD_TYPE.DEFAULT, TOAST_BOARD_COLOR.MAX);

    /// <summary>
    /// The type alone chooses the colour here; a type not listed gives MAX, which leaves the board
    /// as it is.
    /// </summary>
    public static task_TitleTag SetInit_Board(
        SceneObject template, SceneObject? parent, string? strMess, TOAST_BORD_TYPE eBoardType) =>
        SetInit_Board(template, parent, strMess, F_WAIT_TIME_02, eBoardType, eBoardType switch
        {
            TOAST_BORD_TYPE.RESTAURANT => TOAST_BOARD_COLOR.GREEN,
            TOAST_BORD_TYPE.CHALLENGE => TOAST_BOARD_COLOR.BLUE,
            TOAST_BORD_TYPE.AU_OTAMESHI or TOAST_BORD_TYPE.AU_MOVIE => TOAST_BOARD_COLOR.ORANGE,
            _ => TOAST_BOARD_COLOR.MAX,
        });

    public static task_TitleTag SetInit_Board(
        SceneObject template, SceneObject? parent, string? strMess, float fWaitTime, TOAST_BORD_TYPE eBoardType,
        TOAST_BOARD_COLOR eBoardColor)
    {
        var tag = Placing.Copy<task_TitleTag>(template, parent, VEC_POS_TAG_STRAT);
        (tag.s_strMess, tag.s_WaitTime, tag.m_eBoardType) = (strMess ?? "", fWaitTime, eBoardType);

        // A toast needs a second entry in p_BoardArray; a title uses only the first.
        var board = tag.p_BoardArray[tag.IsToast ? 1 : 0].Copy(tag.Object);
        // The second copy hangs on the first and takes on its scale. It is added before the layer
        // and colour are set, so that they can reach it as well.
        if (tag.IsToast) tag.p_BoardArray[1].Copy(board);
        board.LocalScale = tag.IsToast ? VEC_SCA_RESTAURANT_BOARD : VEC_SCA_DEF_BOARD;
        qzModelUtil.SetLayer(board, eSYS_LAYER_DEF.eL_2D_LAST);
        // MAX stands for no colour and is no index into COL_BOARD_ARRAY; _boardColor then stays
        // null.
        if (eBoardColor == TOAST_BOARD_COLOR.MAX) return tag;
        // Keeps the colour as listed, before Harmony.Face changes it for the board.
        tag._boardColor = COL_BOARD_ARRAY[(int)eBoardColor];
        qzModel_Material.SetColor_AllRendersEx(board, Harmony.Face(tag._boardColor.Value));
        return tag;
    }

    /// <summary>
    /// A screen without an entry gives an empty Words. Its tag is still made, and SetInit_Board
    /// turns a null text into an empty one.
    /// </summary>
    static Words TitleOf(MENUCHOICE_MODE choice) => choice switch
    {
        MENUCHOICE_MODE.MAIN => keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.TOP_MENU),
        MENUCHOICE_MODE.MN_COMBI => eKELU_TEXT.TMN_ORYOURI,
        MENUCHOICE_MODE.OPTION => eKELU_TEXT.TMN_OPTION,
        MENUCHOICE_MODE.MANUAL => eKELU_TEXT.OPT_ASOBI,
        MENUCHOICE_MODE.INFORMATION => eKELU_TEXT.TMN_OSHIRASE,
        MENUCHOICE_MODE.PPOLICY => eKELU_TEXT.OPT_PPOLICY,
        MENUCHOICE_MODE.SELECT_LANGUAGE => eKELU_TEXT.OPT_GENGO,
        MENUCHOICE_MODE.JISSEKI => eKELU_TEXT.GMC_MIDASHI,
        MENUCHOICE_MODE.CHALLENGE => eKELU_TEXT.CHL_TEXT_00,
        MENUCHOICE_MODE.TOOL_COLOR_CHANGE => eKELU_TEXT.TMN_DESIGN_CHANGE,
        MENUCHOICE_MODE.RIYOU => eKELU_TEXT.OPT_RIYOU,
        MENUCHOICE_MODE.GET_PRESENT => eKELU_TEXT.TTL_GIFT_FOR_YOU,
        MENUCHOICE_MODE.GOCHISOU_MODE => eKELU_TEXT.REQ_TEXT_08,
        MENUCHOICE_MODE.DIARY => eKELU_TEXT.REQ_TEXT_05,
        MENUCHOICE_MODE.PICS_PUZZLE => eKELU_TEXT.COIN_PUZZLE_TTL,
        MENUCHOICE_MODE.ITEM_STORE => eKELU_TEXT.TMN_ITEM_STORE,
        MENUCHOICE_MODE.GAME_HOUSE => eKELU_TEXT.GPA_TITLE,
        MENUCHOICE_MODE.RENTAL => eKELU_TEXT.RTL_RECIPE,
        MENUCHOICE_MODE.RESTAURANT => eKELU_TEXT.REST_TIT_RESTAURANT,
        MENUCHOICE_MODE.MOVIE_ZORVELLI => eKELU_TEXT.TMN_MOVIERECIPE,
        MENUCHOICE_MODE.MOVIE_THEATER => eKELU_TEXT.TMN_MOVIEKELU,
        MENUCHOICE_MODE.HAPPY_FARM => eKELU_TEXT.TMN_TIT_VILLAGE,
        MENUCHOICE_MODE.AREA_FISHING => eKELU_TEXT.VILLAGE_FISHING,
        MENUCHOICE_MODE.FISHING_GAME => eKELU_TEXT.BTN_SELECT,
        _ => default(Words),
    };
}
