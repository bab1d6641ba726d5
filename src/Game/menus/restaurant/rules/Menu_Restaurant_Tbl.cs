using static Kelu.Game.REST_LVLUP_RECEIVE;

namespace Kelu.Game;

/// <summary>The restaurant's numbers. Levels count from 0 to 9; the player sees one more.</summary>
public static partial class Menu_Restaurant_Tbl
{
    /// <summary>How many seconds a day lasts.</summary>
    public const int CLOSE_TIME = 900;

    /// <summary>Seconds of the day between presents; the timer of the adverts starts at AD_TIME_FST.</summary>
    public const int AD_TIME_FST = 60, AD_TIME = 180, COIN_TIME = 7;

    public const int COIN_PRESENT = 1;
    public const int TAB_MAX = 4;
    public const int DEFAULT_EXP = 10, OTAMESI_EXP = 10, OTHER_EXP = 20, EXP_ALL = 22300;

    /// <summary>The levels from which something opens.</summary>
    public const int FIELD_LV2 = 3, FIELD_LV3 = 7, ITEM_BUY_LV2 = 4, ITEM_BUY_LV3 = 8, RECIPE_STEP_1 = 1, RECIPE_STEP_2 = 6,
        AUTO_TOUCH_LV = 2;

    /// <summary>What a dish made from ingredient items adds, in thirds of a dish.</summary>
    public const int RECIPE_STOCK_EASY = 20;

    /// <summary>With this many tables and floor items in the room, no more are put there.</summary>
    public const int PARTS_LIMIT = 40;

    /// <summary>
    /// When guests come, in frames: the first of a visit, the others, how much sooner by chance, the longest wait, and how much
    /// longer for each guest in a room with few chairs.
    /// </summary>
    public static readonly float CHARA_IN_FRM_FST = qzSysDef.qzCHG_FPS60(60), CHARA_IN_FRM = qzSysDef.qzCHG_FPS60(240),
        CHARA_IN_FRM_CUT = qzSysDef.qzCHG_FPS60(120), CHARA_IN_FRM_MAX = qzSysDef.qzCHG_FPS60(360),
        CHARA_IN_FRM_CAL = qzSysDef.qzCHG_FPS60(45);

    /// <summary>The row of <see cref="ITEM_BUY_TBL"/> behind each tab of the furniture board.</summary>
    public static readonly int[] useTabPatNo = [0, 1, 2, 4];

    /// <summary>The experience from the level before to each.</summary>
    public static readonly int[] RESTAURANT_EXP_TABLE = [0, 600, 950, 1000, 1150, 1400, 1800, 2400, 5000, 8000];

    /// <summary>The tables allowed at each level.</summary>
    public static readonly int[] ENABLE_SET_TABLE = [4, 6, 8, 10, 12, 14, 16, 18, 20, 20];

    public static readonly int[] DAYLY_BONUS_COIN = [0, 0, 10, 10, 10, 20, 20, 20, 20, 30];
    public static readonly float[] DAYLY_COIN_PLS = [1, 1.05f, 1.1f, 1.15f, 1.2f, 1.25f, 1.3f, 1.35f, 1.4f, 1.45f];

    public static readonly REST_LVLUP_RECEIVE[] LV_UP_BONUS =
        [MAX, RECIPE, POINT, AREA, ITEM, POINT, RECIPE, AREA, ITEM, POINT];

    /// <summary>The cells of the room in its three sizes.</summary>
    public static readonly (int X, int Y)[] FIELD_MAX = [(6, 6), (8, 8), (10, 10)];

    /// <summary>The furniture for sale, by category (less one) and design.</summary>
    public static readonly ITEM_BUY_DATA[][] ITEM_BUY_TBL =
    [
        Surfaces, Surfaces,
        [new(10, 0, 20), new(20, 0, 20), new(20, 0, 20), new(20, 1, 20), new(20, 1, 20), new(20, 1, 20), new(20, 2, 20),
            new(20, 2, 20)],
        [],
        [.. Array.ConvertAll((int[])[0, 0, 0, 0, 1, 1, 2, 2, 1, 1, 2, 1, 1, 2, 2, 2], static open =>
            new ITEM_BUY_DATA(20, open, 10))],
        [],
    ];

    static ITEM_BUY_DATA[] Surfaces =>
        [new(0, 0, 1), new(40, 0, 1), new(40, 0, 1), new(40, 1, 1), new(40, 1, 1), new(40, 1, 1), new(40, 2, 1), new(40, 2, 1)];

    /// <param name="price">In coins.</param>
    /// <param name="open">The step of <see cref="Menu_Restaurant.getMyItemLv"/> from which it is sold.</param>
    /// <param name="have">How many the player may own.</param>
    public readonly record struct ITEM_BUY_DATA(int price, int open, int have);
}
