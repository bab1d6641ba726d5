namespace Kelu.Game;

public static partial class keluSaveData
{
    public const byte SAVE_OFF = 0;
    public const byte SAVE_ON = 1;

    public const int RECIPE_SECRETMAX = 87;
    public const int COMBI_RECIPE_MAX = RECIPE_SECRETMAX * RECIPE_SECRETMAX / 2;
    public const int CHALLENGE_SECRETMAX = 16;
    public const int CHALLENGE_02_SECRETMAX = 48;
    public const int LOGINBONUS_RECIPE_MAX = 16;

    // The packed lists: bits of an entry, bytes of the list.
    public const int SAVE_RECIPE_OPEN_BIT = 8;
    public const int SAVE_RECIPE_OPEN_MAX = RECIPE_SECRETMAX * SAVE_RECIPE_OPEN_BIT / 8 + 1;
    public const int SAVE_RECIPE_RESULT_BIT = 8;
    public const int SAVE_RECIPE_RESULT_MAX = RECIPE_SECRETMAX * SAVE_RECIPE_RESULT_BIT / 8 + 1;
    public const int SAVE_RECIPE_BROMRESULT_BIT = 2;
    public const int SAVE_RECIPE_BROMRESULT_MAX = RECIPE_SECRETMAX * SAVE_RECIPE_BROMRESULT_BIT / 8 + 1;
    public const int SAVE_RECIPE_FOODON_OPEN_BIT = 1;
    public const int SAVE_RECIPE_FOODON_OPEN_MAX = RECIPE_SECRETMAX * SAVE_RECIPE_FOODON_OPEN_BIT / 8 + 1;
    public const int SAVE_COMBI_RESULT_BIT = 8;
    public const int SAVE_COMBI_RESULT_MAX = COMBI_RECIPE_MAX * SAVE_COMBI_RESULT_BIT / 8 + 1;
    public const int SAVE_COMBI_BROMRESULT_BIT = 2;
    public const int SAVE_COMBI_BROMRESULT_MAX = COMBI_RECIPE_MAX * SAVE_COMBI_BROMRESULT_BIT / 8 + 1;
    public const int SAVE_DIFF_BIT = 1;
    public const int SAVE_DIFF_RECIPE_MAX = RECIPE_SECRETMAX * SAVE_DIFF_BIT / 8 + 1;
    public const int SAVE_DIFF_COMBI_MAX = COMBI_RECIPE_MAX * SAVE_DIFF_BIT / 8 + 1;
    public const int SAVE_DOUJYOU_CLEAR_BIT = 1;
    public const int SAVE_DOUJYOU_CLEAR_MAX = RECIPE_SECRETMAX * SAVE_DOUJYOU_CLEAR_BIT / 8 + 1;
    public const int SAVE_DOUJYOU_CLEAR_CNT_BIT = 3;
    public const int SAVE_DOUJYOU_CLEAR_CNT_MAX = RECIPE_SECRETMAX * SAVE_DOUJYOU_CLEAR_CNT_BIT / 8 + 1;
    public const int SAVE_RENTAL24_OPEN_BIT = 1;
    public const int SAVE_RENTAL24_OPEN_MAX = keluRecipeTempPlayTbl.RECIPE_MAX * SAVE_RENTAL24_OPEN_BIT / 8 + 1;

    public const float SAVE_SOUND_VOL_DEF = 0.75f;
    public const int SAVE_SOUND_VOL_MAX = 255;
    public const int SAVE_BIT_EVENR_SEASON = 1;
    public const int TUTORIAL_TMENU_BUTTON_MAX = 99;
    public const int SAVE_FB_RENTAL_EX_PACK_MAX = 16;
    public const int SAVE_KOKUCHI_FB_LOGIN_CNT = 5;
    public const int SAVE_JSON_CNTMAX = 10;
    public const int SAVE_JSON_STOREVIEWER_CNT_MAX = 10;
    public const int SAVE_JSON_STOREVIEWER_CNT_END = 99;

    public const int SAVE_EAWASE_PIC_MAX = 9;
    public const int SAVE_EAWASE_PIECE_W = 4;
    public const int SAVE_EAWASE_PIECE_H = 4;
    public const int SAVE_EAWASE_PIECE_MAX = SAVE_EAWASE_PIECE_W * SAVE_EAWASE_PIECE_H;
    public const int SAVE_EAWASE_TIME_MAX = 3;
    public const byte EAWASE_SAVE_OFF = 0;
    public const byte EAWASE_SAVE_ON = 1;

    public const ushort FOODON_COUNT_MAX = 999;
    public const int RESTAURANT_LV_MAX = 10;
    public const int RESTAURANT_EXP_MAX = 22300;
    public const int RESTAURANT_PARTS_CATEGORY_LIMIT = 655;
    public const int RESTAURANT_PARTS_CATEGORY_MAX = 6;
    public const int RESTAURANT_PARTS_KIND_LIMIT = 100;
    public const int RESTAURANT_SAVE_PARTS_KIND_MAX = 20;
    public const int RESTAURANT_SAVE_PARTS_HAVE_MAX = 20;
    public const int RESTAURANT_SAVE_SET_PARTS_MAX = 100;
    public const int RESTAURANT_SAVE_SET_PARTS_LIM = 40;
    public const int RESTAURANT_GRID_LIMIT = 20;
    public const short RESTAURANT_RECIPE_STOCK_MAX = 99;
    public const short RESTAURANT_RECIPE_STOCK_NONE = -99;
    public const int RESTAURANT_RECIPE_STOCK_DIV = 3;
    public const int RESTAURANT_RECIPE_HIDE_STOCK_MAX = RECIPE_SECRETMAX * RESTAURANT_RECIPE_STOCK_MAX;

    public const int MOVIE_RECIE_MAX = 30;
    public const int MOVIE_RECIE_DEF_OPEN = 3;
    public const int MOVIE_KELU_MAX = 24;
    public const int MOVIE_KELU_DEF_OPEN = 2;
    public const int MOVIE_KELU_PLS_OPEN = 17;

    public const ulong THANQ_COIN_MAX = 9_999_999_999_999_999;
    public const int THANQ_COIN_SEND_MAX = 999_999_999;
    public const int SAVE_ITEM_GIFT_ENTRY_MAX = 3;
    public const int SAVE_ITEM_GIFT_CAMPAIGN_DAYS = 21;
    public const int SAVE_RENTAL24_MISS_MAX = 99;

    // Bounds for values received from the backup server; for a word of colour bits, 2 to the power of its colours.
    public const int LIMIT_RECIPE_MAX = 73;
    public const int LIMIT_CHALLENGE_MAX = 16;
    public const int LIMIT_CHALLENGE02_MAX = 4;
    public const int LIMIT_RECIPE_PACK_LBR_MAX = 8;
    public const int LIMIT_COLOR_MAX_TOOL_QUEST = 9;
    public const int LIMIT_COLOR_MAX_TOOL_KEY = 9;
    public const int LIMIT_COLOR_MAX_KITCHEN = 7;
    public const int LIMIT_COLOR_MAX_KELUISHOU_HEAD = 7;
    public const int LIMIT_COLOR_MAX_KELUISHOU_BODY = 7;
    public const int LIMIT_COLOR_MAX_KELUISHOU_HAIR = 11;
    public const int LIMIT_COLOR_MAX_TABLET = 9;
    public const int LIMIT_COLOR_MAX_SEAL = 9;
    public const int LIMIT_COLOR_MAX_EVENT_SEASON_KELUISHOU = 1 << 9;
    public const int LIMIT_COLOR_MAX_EVENT_SEASON_KITCHEN = 1 << 8;
    public const int LIMIT_COLOR_MAX_EVENT_SEASON_TABLET = 1 << 8;
    public const long LIMIT_COLOR_MAX_EVENT_SEASON_SEAL = 1L << 32;
    public const int LIMIT_COLOR_MAX_KELUISHOU02 = 1 << 6;
    public const int LIMIT_COLOR_MAX_ACCEHEAD = 1 << 10;
    public const int LIMIT_COLOR_MAX_ACCE_EARRING = 1 << 1;
    public const int LIMIT_COLOR_MAX_ACCE_NECK = 1 << 1;
    public const int LIMIT_COLOR_MAX_ACCE_RING = 1 << 1;
    public const int LIMIT_COLOR_MAX_ACCE_KAMIKAZARI = 1 << 6;
}
