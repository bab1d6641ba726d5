using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Restaurant_Tbl;

namespace Kelu.Game;

// Experience, and what the levels bring.
public sealed partial class Menu_Restaurant
{
    const float FramesToHideRoom = 24;

    /// <summary>Levels that the player has gained and not been told of.</summary>
    int m_LvUpCnt;

    /// <summary>How many of the restaurant's recipes the level gives.</summary>
    public static int getMyRecipeLv() => GET_SAVE_RESTAURANT_LV() switch { < RECIPE_STEP_1 => 0, < RECIPE_STEP_2 => 1, _ => 2 };

    /// <summary>Which of these recipes comes with the next level, or 0.</summary>
    public static int isMyRecipeLv() => (GET_SAVE_RESTAURANT_LV() + 1) switch { RECIPE_STEP_1 => 1, RECIPE_STEP_2 => 2, _ => 0 };

    /// <summary>The step up to which furniture is sold.</summary>
    public static int getMyItemLv() => GET_SAVE_RESTAURANT_LV() switch { < ITEM_BUY_LV2 => 0, < ITEM_BUY_LV3 => 1, _ => 2 };

    public static bool isUseAutoTouchLv() => GET_SAVE_RESTAURANT_LV() >= AUTO_TOUCH_LV;

    /// <summary>The experience of an order; with <paramref name="set"/> it is credited.</summary>
    public int setExpUp(RECIPE_NO_DEF rcpNo, bool set)
    {
        int exp = ExpOf(rcpNo);
        if (!set) return exp;
        m_Success++;
        if (GET_SAVE_RESTAURANT_LV() >= HighestLevel) return 0;
        if (setExpUp(exp)) setButtonAnimOut(true);
        return exp;
    }

    /// <summary>A guest's heart has reached the meter.</summary>
    public void setExpBarBofun(RECIPE_NO_DEF rcpNo)
    {
        setExpUp(rcpNo, true);
        m_expDsp.SetExpBar();
    }

    static int ExpOf(RECIPE_NO_DEF recipe) =>
        GameSecret.IsBaseRecipe(recipe) || GameSecret.Is_Restaurant(recipe) ? DEFAULT_EXP
        : keluGameInfo.IsOtameshiRecipe(recipe) ? OTAMESI_EXP
        : OTHER_EXP;

    /// <summary>Whether the experience brought a new level.</summary>
    bool setExpUp(int exp)
    {
        int before = GET_SAVE_RESTAURANT_LV();
        ADD_SAVE_RESTAURANT_EXP(exp);
        int gained = GET_SAVE_RESTAURANT_LV() - before;
        m_LvUpCnt += gained;
        return gained > 0;
    }

    /// <summary>Recipes that a level brought, but that the player hasn't got.</summary>
    IEnumerator<Wait> HandOverRecipes()
    {
        for (int step = 0; step < getMyRecipeLv(); step++)
        {
            if (GameSecret.Get_CheckRestaurant_RecipeOpen(step) != RECIPE_NO_DEF.NONE)
                yield return Wait.For(StartRoutine(Show(REST_LVLUP_RECEIVE.SKIP_RCP_GET)));
        }
    }

    IEnumerator<Wait> ShowLevels()
    {
        LeaveRoom();
        yield return Wait.Until(() => isButtonAnimEnd() && m_expDsp.IsMeterStop());
        for (; m_LvUpCnt > 0; m_LvUpCnt--)
        {
            var bonus = LV_UP_BONUS[GET_SAVE_RESTAURANT_LV() - m_LvUpCnt + 1];
            if (isUseAutoTouchLv()) AllowAutoTouch();
            var board = StartRoutine(Show(bonus));
            if (bonus == REST_LVLUP_RECEIVE.AREA)
            {
                // The walls leap outwards, so the board hides them first.
                yield return FrameCounter.Frames(FramesToHideRoom);
                resetField();
            }
            yield return Wait.For(board);
            m_expDsp.SetRestart();
            yield return Wait.Until(m_expDsp.IsMeterStop);
        }
        setEnableField(true);
    }

    IEnumerator<Wait> Show(REST_LVLUP_RECEIVE bonus)
    {
        var board = Menu_Restaurant_LvUp.Entry(m_prefabLvUp, Object, VEC_POS_BOARD, bonus);
        board.m_bSetBlackBoard = true;
        board.SetRecipeIcon(m_sprReciprIcon_Array);
        yield return Wait.Until(board.IsEnd);
        board.Release();
    }
}
