namespace Kelu.Game;

public static partial class GameSecret_Item
{
    /// <summary>The answer of the "next colour" queries when every colour is open.</summary>
    public const int SECRET_ITEM_END = -1;

    // The colours of one type.
    public const int SECRTE_COLOR_MAX_TOOL_QUEST = ToolColorTbl.c_iHaveColorMax;
    public const int SECRTE_COLOR_MAX_TOOL_KEY = ToolColorTbl.c_iHaveColorMax;
    public const int SECRTE_COLOR_MAX_KITCHEN = 6;
    public const int SECRTE_COLOR_MAX_KELUISHOU_HEAD = 6;
    public const int SECRTE_COLOR_MAX_KELUISHOU_BODY = 6;
    public const int SECRTE_COLOR_MAX_KELUISHOU_HAIR = 10;
    public const int SECRTE_COLOR_MAX_TABLET = 8;
    public const int SECRTE_COLOR_MAX_SEAL = 8;
    public const int SECRTE_COLOR_MAX_EVENT_SEASON_KELUISHOU = 9;
    public const int SECRTE_COLOR_MAX_EVENT_SEASON_KITCHEN = 8;
    public const int SECRTE_COLOR_MAX_EVENT_SEASON_TABLET = 8;
    public const int SECRTE_COLOR_MAX_EVENT_SEASON_SEAL_ONE = 4;
    public const int SECRTE_COLOR_MAX_EVENT_SEASON_SEAL = 32;
    public const int SECRTE_COLOR_MAX_KELUISHOU_02 = 6;
    public const int SECRTE_COLOR_MAX_ACCE_NONE = 1;
    public const int SECRTE_COLOR_MAX_ACCE_EARRING = 1;
    public const int SECRTE_COLOR_MAX_ACCE_NECK = 1;
    public const int SECRTE_COLOR_MAX_ACCE_RING = 1;
    public const int SECRTE_COLOR_MAX_ACCE_KAMIKAZARI = 6;

    /// <summary>The seals that one reward opens.</summary>
    public const int SECRTE_SEAL_OPEN_MAX = 2;
    public const int SECRTE_SEAL_DEFAULT_MAX = 20;

    /// <summary>The type in the categories that have only one.</summary>
    public const int SECRET_ITEM_TYPE_NONE = 0;

    /// <summary>From this type on, a seal type means the season seals.</summary>
    public const int SECRET_ITEM_TYPE_SEAL_EVENT = 10;
    public const int SECRET_ITEM_COL_BIT_MAX = 32;

    // The hair ornament given for signing in to the social network.
    public const SECRET_ITEM_CATEGORY SECRET_CATEGORY_FB_PRESENT = SECRET_ITEM_CATEGORY.KELU_ACCE_KAMIKAZARI;
    public const int SECRET_TYPE_FB_PRESENT = 7;

    // The colours that a new player has, summed over the types of a category.
    public const int DEF_MAX_TOOL = 6;
    public const int DEF_MAX_TOOL_KEY = 6;
    public const int DEF_MAX_KITCHEN = 3;
    public const int DEF_MAX_KELUISHOU_HEAD = 3;
    public const int DEF_MAX_KELUISHOU_BODY = 3;
    public const int DEF_MAX_KELUISHOU_HAIR = 2;
    public const int DEF_MAX_TABLET = 2;
    public const int DEF_MAX_SEAL = 20;
    public const int DEF_MAX_EVENT_SEASON_KELUISHOU = 0;
    public const int DEF_MAX_EVENT_SEASON_KITCHEN = 0;
    public const int DEF_MAX_EVENT_SEASON_TABLET = 0;
    public const int DEF_MAX_EVENT_SEASON_SEAL = 0;
    public const int DEF_MAX_KELUISHOU_02 = 0;
    public const int DEF_MAX_KELUISHOU_ACCEHEAD = 0;
    public const int DEF_MAX_KELU_ACCE_EARRING = 0;
    public const int DEF_MAX_KELU_ACCE_NECK = 0;
    public const int DEF_MAX_KELU_ACCE_RING = 0;
    public const int DEF_MAX_KELU_ACCE_KAMIKAZARI = 0;
}
