using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Restaurant_Tbl;

namespace Kelu.Game;

// The restaurant's day. It opens once for each date, and is over after fifteen minutes of play or at the next date.
public sealed partial class Menu_Restaurant
{
    /// <summary>
    /// Never opened; open; a new date has come since, which is saved once the last day is reckoned; closed for today; waiting for
    /// the player to open it.
    /// </summary>
    public enum OPEN_STAT { _NONE, _OPEN, _STOP, _CLOSE, _CL_OP, MAX }

    /// <summary>For each chair, a guest comes so often while the player is away.</summary>
    const int BACK_GROUND_CUSTOMER_TIME = 60;

    const int HighestLevel = 9;

    /// <summary>Experience that was earned before this visit and has not been credited yet.</summary>
    int _owedFromBefore;

    /// <param name="onlyOpCl">Only tells open from closed, or that it was never opened.</param>
    public static OPEN_STAT CheckRestaurant_OpenStatus(bool onlyOpCl)
    {
        if (!_MenuSystem.CHK_MM_MODE_FOODON()) return OPEN_STAT._CLOSE;
        var stat = IS_SAVE_RESTAURANT_OPEN_TIME() ? GET_SAVE_RESTAURANT_STAT() : OPEN_STAT._NONE;
        if (stat is OPEN_STAT._OPEN or OPEN_STAT._CLOSE or OPEN_STAT._STOP && isNextDate(onlyOpCl)) stat = OPEN_STAT._STOP;
        else if (stat == OPEN_STAT._STOP) stat = OPEN_STAT._CLOSE; // The clock was set back since.
        return onlyOpCl && stat is not (OPEN_STAT._NONE or OPEN_STAT._OPEN) ? OPEN_STAT._CLOSE : stat;
    }

    /// <summary>Whether a new day has come since the opening. A restaurant that opened late still has its time.</summary>
    public static bool isNextDate(bool log)
    {
        var (now, opened) = (qzSystem.GetDateTime_Now(), GET_SAVE_RESTAURANT_OPEN_TIME());
        if (log) qzDebug.Report($"opened {opened}, now {now}, {(now.Date - opened.Date).Days} days later");
        // The clock was ahead then. Without this the restaurant would stay closed until it is there again.
        if (opened.Date > now.Date) SET_SAVE_RESTAURANT_OPEN_TIME();
        return (now - opened).TotalSeconds >= CLOSE_TIME && now.Date > opened.Date;
    }

    public static bool IsRestaurant_DailyBonus() =>
        CheckRestaurant_OpenStatus(false) == OPEN_STAT._STOP && IsBonusDue && DailyBonus > 0;

    public static bool chkOpen() => IS_SAVE_RESTAURANT_OPEN_TIME();

    static int DailyBonus
    {
        get
        {
            int level = GET_SAVE_RESTAURANT_LV();
            return DAYLY_BONUS_COIN[level] + (int)(DAYLY_COIN_PLS[level] * (GET_SAVE_RESTAURANT_DAY_CUSTOMER() / 2));
        }
    }

    /// <summary>A date has one bonus, however often the clock comes back to it.</summary>
    static bool IsBonusDue => GET_SAVE_RESTAURANT_BONUS_DAY() != Today;

    static int Today => DateOnly.FromDateTime(qzSystem.GetDateTime_Now()).DayNumber;

    /// <summary>
    /// Serves the guests who would have come on the rest of the last day. It comes before anything is cooked on the new one, so
    /// what is in stock afterwards is for today's guests.
    /// </summary>
    public static void ReckonDayAway()
    {
        if (CheckRestaurant_OpenStatus(false) != OPEN_STAT._STOP || GET_SAVE_RESTAURANT_STAT() == OPEN_STAT._STOP) return;
        int chairs = Menu_Restaurant_Parts.GetItemCount(Menu_Restaurant_Parts._CATEGORY.CHAIR, -1);
        int guests = chairs * (CLOSE_TIME / BACK_GROUND_CUSTOMER_TIME) - GET_SAVE_RESTAURANT_DAY_CUSTOMER();
        guests = Math.Min(guests, GET_SAVE_RESTAURANT_RECIPE_HIDE_STOCK());
        int owed = GET_SAVE_RESTAURANT_LOST_ORDER();
        for (int guest = 0; guest < guests; guest++)
        {
            var recipe = getRecipeStockUseNo(false);
            if (recipe == RECIPE_NO_DEF.NONE) recipe = RECIPE_NO_DEF._001;
            SUB_SAVE_RESTAURANT_RECIPE_STOCK(recipe, 1, true, false);
            ADD_SAVE_RESTAURANT_DAY_CUSTOMER(1);
            owed += ExpOf(recipe);
        }
        SET_SAVE_RESTAURANT_LOST_ORDER(owed);
        SET_SAVE_RESTAURANT_TOTAL_TIME(CLOSE_TIME);
        SET_SAVE_RESTAURANT_STAT(OPEN_STAT._STOP);
    }

    /// <summary>What the recipe result has stocked on the way here.</summary>
    static List<(RECIPE_NO_DEF Recipe, short Dishes)> CookedJustNow()
    {
        if (_MenuSystem.GET_MENU_MODE_CALLME() != MENUCHOICE_MODE.RESULT) return [];
        _MenuSystem.GET_MM_RESTAURANT_GETRECIPE(out var main, out var side, out int mains, out int sides);
        List<(RECIPE_NO_DEF Recipe, short Dishes)> cooked = [(main, (short)mains), (side, (short)sides)];
        cooked.RemoveAll(static dish => dish.Recipe == RECIPE_NO_DEF.NONE || dish.Dishes <= 0);
        return cooked;
    }

    IEnumerator<Wait> ShowNewStock()
    {
        var cooked = CookedJustNow();
        _MenuSystem.CLR_MM_RESTAURANT_GETRECIPE();
        if (cooked.Count == 0) yield break;
        m_Cloche.SetGetRecipe([.. cooked.Select(static dish => dish.Recipe)],
            [.. cooked.Select(static dish => (int)dish.Dishes)]);
        yield return Wait.Until(m_Cloche.IsAnimEnd);
    }

    /// <summary>Credits what was earned while the player was away, and opens the restaurant or tells why it is closed.</summary>
    IEnumerator<Wait> BeginDay()
    {
        ReckonDayAway();
        (_owedFromBefore, m_TimeCount) = (GET_SAVE_RESTAURANT_LOST_ORDER(), GET_SAVE_RESTAURANT_TOTAL_TIME());
        m_Cloche.SetCheckStock();
        yield return Wait.For(StartRoutine(ShowNewStock()));
        yield return Wait.For(StartRoutine(CreditWhatIsOwed()));
        if (!chkOpen())
        {
            yield return Wait.For(StartRoutine(Explain()));
            AskToOpen();
            yield break;
        }
        switch (CheckRestaurant_OpenStatus(false))
        {
            case OPEN_STAT._OPEN:
                yield return Wait.For(StartRoutine(GoOnServing()));
                break;
            case OPEN_STAT._CLOSE:
                yield return Wait.For(StartRoutine(TellClosed()));
                break;
            case OPEN_STAT._STOP:
                yield return Wait.For(StartRoutine(PayBonus()));
                AskToOpen();
                break;
            default:
                AskToOpen();
                break;
        }
    }

    IEnumerator<Wait> CreditWhatIsOwed()
    {
        int owed = _owedFromBefore;
        if (owed < 1) yield break;
        _owedFromBefore = 0;
        if (GET_SAVE_RESTAURANT_LV() >= HighestLevel) yield break;
        setExpUp(owed);
        keluSaveData.SET_SAVE_RESTAURANT_LOST_ORDER(0);
        var heart = setHartEffect(owed, qzModel_Matrix.Get_ScreenTranse(m_chara.getKeluObj()), m_chara.getKeluObj(), false);
        yield return Wait.Until(() => heart.m_bIsEnd);
        heart.Release();
        m_expDsp.SetExpBar();
        yield return Wait.Until(m_expDsp.IsMeterStop);
        if (m_LvUpCnt > 0) yield return Wait.For(StartRoutine(ShowLevels()));
    }

    /// <summary>Pays the bonus in the frame in which the day turns: once, whenever the game ends.</summary>
    IEnumerator<Wait> PayBonus()
    {
        if (!IsBonusDue) yield break;
        if (DailyBonus < 1)
        {
            SET_SAVE_RESTAURANT_DAY_CUSTOMER(0);
            yield break;
        }
        var popUp = task_PopUp_Restaurant_DailyBonus.Entry(m_task_DailyBonus, Object);
        popUp.SetLevel(GET_SAVE_RESTAURANT_LV() + 1);
        popUp.SetCoinNum(DailyBonus);
        popUp.SetScreenStarPrefab(FrontEffects.AreaSparkleTemplate);
        popUp.m_funcPaid = static () =>
        {
            SET_SAVE_RESTAURANT_DAY_CUSTOMER(0);
            SET_SAVE_RESTAURANT_BONUS_DAY(Today);
            SET_SAVE_RESTAURANT_STAT(OPEN_STAT._CL_OP);
        };
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CAFE, KELU_GAI_ACTION.eACTION_GET, KELU_GAI_LABEL.eLABEL_YES);
        yield return Wait.Until(popUp.IsEnd);
        popUp.Release();
        updateCoinDisp();
    }

    void EndDay()
    {
        m_Stat = STAT.CLOSE;
        SET_SAVE_RESTAURANT_STAT(OPEN_STAT._CLOSE);
        _next = CloseDay;
    }

    void BeginToServe()
    {
        m_chara.setKeluLookMe(false);
        (m_TimeCount_Ad, m_TimeCount_Coin) = (AD_TIME_FST, 0);
    }

    /// <summary>The player has been asked, and the restaurant opens as soon as the sign has turned.</summary>
    void OpenWhenConfirmed()
    {
        if (!_openSign!.IsEnd()) return;
        _openSign.Release();
        _openSign = null;
        SET_SAVE_RESTAURANT_OPEN_TIME();
        SET_SAVE_RESTAURANT_STAT(OPEN_STAT._OPEN);
        (m_Stat, m_Mode, m_TimeCount) = (STAT.OPEN, MODE.DEF, 0);
        BeginToServe();
        setOpenCloseStatField(true);
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CAFE, KELU_GAI_ACTION.eACTION_OPEN, GET_SAVE_RESTAURANT_LV() + 1);
        if (!IsRecipeStock()) m_Stat = STAT.EMPTY;
        else _next = Nothing;
    }

    static IEnumerator<Wait> Nothing() { yield break; }
}
