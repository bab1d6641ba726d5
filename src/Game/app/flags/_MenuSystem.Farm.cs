/*
 * Keeps the in-memory state for cooking with foodon, the restaurant announcements tied to it and
 * the happy farm, in three sub-objects of the shared menu record. The foodon mode flag gates much
 * of the rest: several setters do nothing while it is off, and some checks then answer false
 * whatever is stored, so the mode has to be set first. Repeating announcements use counters: a
 * screen asks with a CHK_ method whether one is due, and a separate call to CountTurn's wrappers
 * moves the cycle on. The farm part is independent of that gate and holds a fishing area, an entry
 * flag and a greeting time.
 */
using static Kelu.Game.MENU_INFO_RESTAURANT_INFO;

namespace Kelu.Game;

// Cooking with ingredient items (foodon), the restaurant's announcements, which need that mode, and the happy farm.
public static partial class _MenuSystem
{
    /// <summary>
    /// With a cycle of 2 the close counter runs 0, 1, 0, 1, so the check on it is true on every
    /// other counted close.
    /// </summary>
    const int ResultPopUpCycle = 2;

    /// <summary>
    /// These three look the record up through Info at each use, so they follow when SET_MENU_INFO
    /// swaps in another record. A cached reference would go on changing the old one.
    /// </summary>
    static MENU_INFO_FOODON_INFO Foodon => Info.m_clsFoodonInfo;
    static MENU_INFO_RESTAURANT_INFO Restaurant => Info.m_clsRestaurantInfo;
    static MENU_INFO_HAPPY_FARM_INFO Farm => Info.m_clsHappyFarmInfo;

    public static void SET_MM_MODE_FOODON() => Foodon.m_bModeON = true;
    public static void CLR_MM_MODE_FOODON() => Foodon.m_bModeON = false;
    public static bool CHK_MM_MODE_FOODON() => Foodon.m_bModeON;

    /// <summary>
    /// The |= can raise the flag but not lower it: with the mode on it becomes true, with the mode
    /// off it keeps its former value. Calling this before SET_MM_MODE_FOODON therefore has no
    /// effect.
    /// </summary>
    public static void SET_MM_MODE_FOODON_FIRST() => Foodon.m_bFirstRun |= CHK_MM_MODE_FOODON();
    public static void CLR_MM_MODE_FOODON_FIRST() => Foodon.m_bFirstRun = false;
    public static bool CHK_MM_MODE_FOODON_FIRST() => Foodon.m_bFirstRun;

    /// <summary>
    /// Raised only while the mode is on, but read without the gate, so a flag already raised still
    /// reads true after the mode is switched off.
    /// </summary>
    public static void SET_MM_FOODON_TOAST_PLAYON() => Foodon.m_bToast_FoodonPlayOn |= CHK_MM_MODE_FOODON();
    public static void CLR_MM_FOODON_TOAST_PLAYON() => Foodon.m_bToast_FoodonPlayOn = false;
    public static bool CHK_MM_FOODON_TOAST_PLAYON() => Foodon.m_bToast_FoodonPlayOn;

    /// <summary>
    /// True while the mode is on and the count stands at 0. Asking does not advance the count, so
    /// the answer stays true until the ADD_ method is called.
    /// </summary>
    public static bool CHK_MM_RESTAURANT_TOAST_OPEN_CNT() => IsTurn(Restaurant.m_iToast_Cnt_RestaurantOpen);
    public static void CLR_MM_RESTAURANT_TOAST_OPEN_CNT() => Restaurant.m_iToast_Cnt_RestaurantOpen = 0;
    /// <summary>
    /// The count wraps to 0 after CNT_RESTAURANT_TOAST_OPEN_MAX calls made with the mode on, which
    /// makes the toast due again.
    /// </summary>
    public static void ADD_MM_RESTAURANT_TOAST_OPEN_CNT() =>
        CountTurn(ref Restaurant.m_iToast_Cnt_RestaurantOpen, CNT_RESTAURANT_TOAST_OPEN_MAX);

    /// <summary>
    /// Each kind of toast has its own counter and cycle length, so counting a recipe toast does not
    /// move the opening or first toast.
    /// </summary>
    public static bool CHK_MM_RESTAURANT_TOAST_RECIPE_CNT() => IsTurn(Restaurant.m_iToast_Cnt_RestaurantRecipe);
    public static void CLR_MM_RESTAURANT_TOAST_RECIPE_CNT() => Restaurant.m_iToast_Cnt_RestaurantRecipe = 0;
    public static void ADD_MM_RESTAURANT_TOAST_RECIPE_CNT() =>
        CountTurn(ref Restaurant.m_iToast_Cnt_RestaurantRecipe, CNT_RESTAURANT_TOAST_RECIPE_MAX);

    public static bool CHK_MM_RESTAURANT_TOAST_FIRST_CNT() => IsTurn(Restaurant.m_iToast_Cnt_RestaurantFirst);
    public static void CLR_MM_RESTAURANT_TOAST_FIRST_CNT() => Restaurant.m_iToast_Cnt_RestaurantFirst = 0;
    public static void ADD_MM_RESTAURANT_TOAST_FIRST_CNT() =>
        CountTurn(ref Restaurant.m_iToast_Cnt_RestaurantFirst, CNT_RESTAURANT_TOAST_FIRST_MAX);

    /// <summary>
    /// Puts the three toast counters back to 0, so each toast is due at its next check if the mode
    /// is on. The counter for closing the result pop-up is left as it stands.
    /// </summary>
    public static void CLR_MM_RESTAURANT_TOAST_CNT_ALL()
    {
        CLR_MM_RESTAURANT_TOAST_OPEN_CNT();
        CLR_MM_RESTAURANT_TOAST_RECIPE_CNT();
        CLR_MM_RESTAURANT_TOAST_FIRST_CNT();
    }

    /// <summary>
    /// Counts a close instead of setting a flag: from 0 the first call gives 1 and the check turns
    /// false, the second wraps to 0 and it turns true again.
    /// </summary>
    public static void SET_MM_RESTAURANT_RESULT_CLOSE() =>
        CountTurn(ref Restaurant.m_iRecipeResult_Popup_Close, ResultPopUpCycle);
    public static bool CHK_MM_RESTAURANT_RESULT_CLOSE() => IsTurn(Restaurant.m_iRecipeResult_Popup_Close);

    /// <summary>
    /// Gated on both sides. Switching the mode off hides a raised flag without erasing it, so it
    /// reads true again once the mode is back on.
    /// </summary>
    public static void SET_MM_RESTAURANT_RESULT_OPEN() => Restaurant.m_bRecipeResult_Popup_Open |= CHK_MM_MODE_FOODON();
    public static bool CHK_MM_RESTAURANT_RESULT_OPEN() => CHK_MM_MODE_FOODON() && Restaurant.m_bRecipeResult_Popup_Open;

    public static void SET_MM_RESTAURANT_RESULT_FIRSTSKIP() =>
        Restaurant.m_bRecipeResult_Popup_First_Skip |= CHK_MM_MODE_FOODON();
    public static bool CHK_MM_RESTAURANT_RESULT_FIRSTSKIP() =>
        CHK_MM_MODE_FOODON() && Restaurant.m_bRecipeResult_Popup_First_Skip;

    /// <summary>
    /// This flag and the top menu one below ignore the foodon mode, both when raised and when read.
    /// </summary>
    public static void SET_MM_RESTAURANT_RCP_GET_LV_TOAST() => Restaurant.m_bFlg_rcpGetLvToast = true;
    public static bool CHK_MM_RESTAURANT_RCP_GET_LV_TOAST() => Restaurant.m_bFlg_rcpGetLvToast;

    public static void SET_MM_RESTAURANT_TOPMENU_RESTGO() => Restaurant.m_bToast_TopMenu_RestaurantGo = true;
    public static bool CHK_MM_RESTAURANT_TOPMENU_RESTGO() => Restaurant.m_bToast_TopMenu_RestaurantGo;

    /// <summary>Notes the dishes just added to the restaurant's stock, for it to show when it opens next.</summary>
    public static void SET_MM_RESTAURANT_GETRECIPE(
        RECIPE_NO_DEF eGetRecipeNo_Main, RECIPE_NO_DEF eGetRecipeNo_Sub, int iGetRecipeNo_Main, int iGetRecipeNo_Sub)
    {
        // With the mode off the call is dropped and the dishes noted earlier stay in place; they
        // are not emptied.
        if (!CHK_MM_MODE_FOODON())
            return;
        (Restaurant.m_eGetRecipeNo_Main, Restaurant.m_iGetRecipeNo_Main) = (eGetRecipeNo_Main, iGetRecipeNo_Main);
        (Restaurant.m_eGetRecipeNo_Sub, Restaurant.m_iGetRecipeNo_Sub) = (eGetRecipeNo_Sub, iGetRecipeNo_Sub);
    }

    /// <summary>
    /// Reading does not use the note up; CLR_MM_RESTAURANT_GETRECIPE has to follow once the dishes
    /// have been shown, or they are reported again.
    /// </summary>
    public static bool GET_MM_RESTAURANT_GETRECIPE(
        out RECIPE_NO_DEF eRecipeNo_Main, out RECIPE_NO_DEF eRecipeNo_Sub, out int iGetNo_Main, out int iGetNo_Sub)
    {
        // The mode is read once so that both pairs come from the same decision. When it is off,
        // all four out values are their types' defaults.
        var on = CHK_MM_MODE_FOODON();
        (eRecipeNo_Main, iGetNo_Main) = on ? (Restaurant.m_eGetRecipeNo_Main, Restaurant.m_iGetRecipeNo_Main) : default;
        (eRecipeNo_Sub, iGetNo_Sub) = on ? (Restaurant.m_eGetRecipeNo_Sub, Restaurant.m_iGetRecipeNo_Sub) : default;
        // Only the main dish decides the answer: a sub dish stored beside a main of NONE still
        // returns false, although its out values are filled.
        return eRecipeNo_Main != RECIPE_NO_DEF.NONE;
    }

    /// <summary>
    /// Works with the mode off too, so a note can be dropped after leaving foodon mode.
    /// </summary>
    public static void CLR_MM_RESTAURANT_GETRECIPE()
    {
        (Restaurant.m_eGetRecipeNo_Main, Restaurant.m_iGetRecipeNo_Main) = (RECIPE_NO_DEF.NONE, 0);
        (Restaurant.m_eGetRecipeNo_Sub, Restaurant.m_iGetRecipeNo_Sub) = (RECIPE_NO_DEF.NONE, 0);
    }

    public static void SET_MM_MODE_HAPPY_FARM() => Farm.m_bModeON = true;
    public static void CLR_MM_MODE_HAPPY_FARM() => Farm.m_bModeON = false;
    public static bool CHK_MM_MODE_HAPPY_FARM() => Farm.m_bModeON;

    public static void SET_HAPPY_FARM_FISHING_AREA_NO(int no) => Farm.m_iFishingAreaNo = no;
    public static int GET_HAPPY_FARM_FISHING_AREA_NO() => Farm.m_iFishingAreaNo;

    public static void SET_MM_MODE_FISHING_AREA_IN() => Farm.m_bFishingAreaIn = true;
    public static bool IS_MM_MODE_FISHING_AREA_IN() => Farm.m_bFishingAreaIn;

    /// <summary>
    /// Starts the wait for the next greeting. The check below turns true once CHARA_TIME seconds
    /// have passed, the exact second included, and a clock set back makes the wait longer.
    /// </summary>
    public static void SET_MM_MODE_FISHING_AREA_CHARA_TIME() => Farm.m_clsCharaTime = qzSystem.GetDateTime_Now();

    /// <summary>Whether the last greeting at the fishing area is long enough ago for another.</summary>
    public static bool IS_MM_MODE_FISHING_AREA_CHARA_TIME() =>
        (qzSystem.GetDateTime_Now() - Farm.m_clsCharaTime).TotalSeconds >= Menu_Fishing_Tbl.CHARA_TIME;

    // An announcement is made on the first occasion of each cycle only.
    static bool IsTurn(int counter) => CHK_MM_MODE_FOODON() && counter < 1;

    /// <summary>
    /// Keeps a counter within 0 to cycle - 1. With a cycle of 3 it runs 0, 1, 2, 0, so IsTurn
    /// answers true, false, false, true. The cycle must not be 0, as the remainder would then
    /// throw.
    /// </summary>
    static void CountTurn(ref int counter, int cycle)
    {
        // Occasions met with the mode off are not counted, so the cycle resumes where it stopped.
        if (CHK_MM_MODE_FOODON())
            counter = (counter + 1) % cycle;
    }
}
