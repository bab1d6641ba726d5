/*
 * Keeps one running rental as a recipe number and a start time, a count of misses, and a bit for
 * each cleared rental recipe. The remaining time is worked out from the start time and the current
 * clock at each call, so nothing has to tick. A rental that has run out stays recorded until
 * CLR_SAVE_RECIPE_RENTAL24_PLAY is called.
 */
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// The recipe rented for 24 hours, and the rental recipes that have been cleared.
public static partial class keluSaveData
{
    static KELU_SAVE_RECIPE_RENTAL24_DATA? Rental => Record?.m_strRecipeRental24;
    /// <summary>
    /// Null outside the rental mode, so there marking a clear does nothing and the queries answer
    /// false.
    /// </summary>
    static List<byte>? RentalClears => _MenuSystem.CHK_MM_MODE_RECIPE_RENTAL24() ? Rental?.m_ucOpen_Array : null;

    public static void SET_SAVE_RECIPE_RENTAL24_PLAY(RECIPE_NO_DEF eRecipeNo)
    {
        Rental?.m_iRecipeNo = (int)eRecipeNo;
        Rental?.m_clsDateTimeAll_Start = ChgDateTimeAll(Now);
    }

    /// <summary>
    /// The out values are filled in either case, but they describe a rental only when the result is
    /// true.
    /// </summary>
    public static bool GET_SAVE_RECIPE_RENTAL24_PLAY(out RECIPE_NO_DEF eRecipeNo, out DateTime clsDateTimeAll)
    {
        eRecipeNo = (RECIPE_NO_DEF)(Rental?.m_iRecipeNo ?? 0);
        clsDateTimeAll = ChgDateTimeAll(Rental?.m_clsDateTimeAll_Start);
        return IS_SAVE_RECIPE_RENTAL24_PLAY();
    }

    /// <summary>
    /// Recipe number 0 means no rental; the start time plays no part in this test.
    /// </summary>
    public static bool IS_SAVE_RECIPE_RENTAL24_PLAY() => Rental is { m_iRecipeNo: not 0 };

    public static void CLR_SAVE_RECIPE_RENTAL24_PLAY()
    {
        Rental?.m_iRecipeNo = 0;
        Rental?.m_clsDateTimeAll_Start.Clear();
    }

    /// <summary>The time left of the rental: negative once it is over, zero without one.</summary>
    public static TimeSpan GET_SAVE_RECIPE_RENTAL24_PLAY_SPAN() =>
        GET_SAVE_RECIPE_RENTAL24_PLAY(out _, out var start) ? start - Now + OneDay : TimeSpan.Zero;

    public static string GET_SAVE_RECIPE_RENTAL24_PLAY_STRING()
    {
        // The span turns negative once the rental is over, so it is held at zero to show 00:00:00
        // from then on.
        var left = TimeSpan.FromTicks(Math.Max(GET_SAVE_RECIPE_RENTAL24_PLAY_SPAN().Ticks, 0));
        return $"{keluTextTable.Get(eKELU_TEXT.TIME_AFTER)} {left.Hours:00}:{left.Minutes:00}:{left.Seconds:00}";
    }

    public static int GET_SAVE_RECIPE_RENTAL24_CNT_MISS() => Rental?.m_iCnt_RentalMiss ?? 0;
    public static void CLR_SAVE_RECIPE_RENTAL24_CNT_MISS() => Rental?.m_iCnt_RentalMiss = 0;

    public static void ADD_SAVE_RECIPE_RENTAL24_CNT_MISS() =>
        Rental?.m_iCnt_RentalMiss = AddUpTo(GET_SAVE_RECIPE_RENTAL24_CNT_MISS(), 1, SAVE_RENTAL24_MISS_MAX);

    public static void SET_SAVE_RECIPE_RENTAL24_FIRSTPOPUP() => Rental?.m_ucPopup_First = SAVE_ON;
    public static bool IS_SAVE_RECIPE_RENTAL24_FIRSTPOPUP() => Rental?.m_ucPopup_First == SAVE_ON;

    public static void SET_SAVE_RENTAL24_RECIPECLEAR(RECIPE_NO_DEF eRecipeNo)
    {
        // The bit's position is the recipe's row in keluRecipeTempPlayTbl, not its number. Moving
        // rows in that table would assign saved clears to other recipes.
        if (RentalClears is { } clears && RentalRow(eRecipeNo) is >= 0 and var row)
            qzDataBitCtl.SetDataBit(clears, SAVE_ON, SAVE_RENTAL24_OPEN_BIT, row);
    }

    /// <summary>
    /// The mode is tested before the row is looked up, so that no missing-row error is logged
    /// outside the rental mode.
    /// </summary>
    public static bool IS_SAVE_RENTAL24_RECIPECLEAR(RECIPE_NO_DEF eRecipeNo) =>
        RentalClears != null && IS_SAVE_RENTAL24_RECIPECLEAR(RentalRow(eRecipeNo));

    public static bool IS_SAVE_RENTAL24_RECIPECLEAR(int iIndex) =>
        RentalClears is { } clears && qzDataBitCtl.GetDataBit(clears, SAVE_RENTAL24_OPEN_BIT, iIndex) == SAVE_ON;

    /// <summary>
    /// A recipe without a row is reported and its negative index is still returned, which
    /// SET_SAVE_RENTAL24_RECIPECLEAR uses to skip the write.
    /// </summary>
    static int RentalRow(RECIPE_NO_DEF recipe)
    {
        var row = keluRecipeTempPlayTbl.GetIndex_ToRecipeNo(recipe);
        if (row < 0)
            qzDebug.Error("SET_SAVE_RENTAL24_RECIPECLEAR() データがありません。");
        return row;
    }
}
