namespace Kelu.Game;

/// <summary>
/// What menus, widgets and effects share: button sounds, standard frame counts, and the depths that stack 2D elements.
/// </summary>
public static class defineApl
{
    /// <summary>The sound of a decision.</summary>
    public const SE SE_KETTEI = SE.MGCOM_SUCCESS;

    public const SE SE_CANCEL = SE.SE_JYOUCHU_CANCEL;
    public const SE SE_ERROR = SE.KELU4_MGCOM_FUKU;
    public const SE SE_TOUCH = SE.MENU_TOUCH;

    public const float FRAME_FADE = 10;
    public const float TIMER_FADE = 4;

    /// <summary>How long a button that has taken a touch ignores further ones.</summary>
    public const float MENU_FPS_TOUCH_CHATTERING_WAIT = 12;

    public const float OBJ_DISP_CALL_BACK_FRAME = 1;
    public const float FRAME_FB_LOGINWAIT = 5;
    public const float F_SCA_KELUCOIN = 2.5f;

    // Depths on the common 2D layer: the smaller, the further in front.
    public const float Z_INST_LINE = -18;
    public const float Z_KELU_BUTTON = -10;
    public const float Z_WHITE_BOARD = 0;
    public const float Z_SCORE_DISP = 10;
    public const float Z_EFF = 20;
    public const float Z_MG_ICON = 21;
    public const float Z_APP = 30;
    public const float Z_MG_BICHA = 30;
    public const float Z_MG_METER = 276;

    // Depths on the last 2D layer: the larger, the further in front.
    public const float LAST_Z_CLOCK_GAME_HOUSE = -70;
    public const float LAST_Z_KELU_COMMENT = -60;
    public const float LAST_Z_RESTORE = -60;
    public const float LAST_Z_CLOCK = -53;
    public const float LAST_Z_APP = -50;
    public const float LAST_Z_NORMA_ICON = -45;
    public const float LAST_Z_METER = -40;
    public const float LAST_Z_TAP_THE_SCREEN = -30;
    public const float LAST_Z_MGNAME = -20;
    public const float LAST_Z_EFF = -20;
    public const float LAST_Z_CAPTION = -17.5f;
    public const float LAST_Z_OSIMAI = -17;
    public const float LAST_Z_PAUSE_BOARD = -15;
    public const float LAST_Z_LOADING = -15;
    public const float LAST_Z_ERROR = -10;
    public const float LAST_Z_POPUP = -9;
    public const float LAST_Z_TITLE_TAG = -8;
    public const float LAST_Z_CONTINUE = -7;
    public const float LAST_Z_DOUJYOU_TEXT = 2;
    public const float LAST_Z_LOADING_KELU_ICON = 2;

    public const float KELU_MESSAGE_X = 130;
    public const float KELU_MESSAGE_Y = 13;
    public const float MULTI_TIMER_X = 0;
    public const float MULTI_TIMER_Y = 0;
    public const float MULTI_TIMER_Z = 276;

    public static readonly Color32 STORE_COL_PACKICON_ON = new(166, 166, 166);
    public static readonly Color32 COMING_FNT_BASE_COL = new(94, 0, 0);

    // Offsets of the marks for right (O) and wrong (X).
    public static readonly Vector3 VEC_OFF_EFF_OX_O = new(0, -260, 200);
    public static readonly Vector3 VEC_OFF_EFF_OX_O_01 = new(0, -445, 200);
    public static readonly Vector3 VEC_OFF_EFF_OX_X = new(0, -110, 200);
    public static readonly Vector3 VEC_OFF_EFF_OX_X_01 = new(0, -221, 200);
}
