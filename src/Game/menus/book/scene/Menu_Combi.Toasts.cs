using static Kelu.Game._MenuSystem;
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.Menu_Restaurant;
using Lines = Kelu.Game.task_TitleTag.LINE_DEF;

namespace Kelu.Game;

// The scene's title tag and the hints that drop in after it, one after another, while the player already uses the book.
public sealed partial class Menu_Combi
{
    /// <summary>The hints that need no occasion.</summary>
    enum NO_JOKEN_TOAST_TYPE { NONE, CHALLENGE_RANKING, FOOD_VARIOUS, FOOD_AD, FOOD_RECIPE, MAX }

    public SceneObject m_prefab_TitleTag_00 = null!;

    /// <summary>Where titles and hints drop in, clear of the buttons and the book.</summary>
    public SceneObject TagPlace = null!;

    bool m_bToast_Start;
    task_TitleTag? _hint;

    /// <summary>Whether the scene's title is still to come or hangs over the book.</summary>
    public bool IsTitleDue { get; private set; } = true;

    void AnnounceScene()
    {
        setDoujyouCurtain(false);
        var title = task_TitleTag.SetInit(m_prefab_TitleTag_00, TagPlace, MENUCHOICE_MODE.MN_COMBI);
        FollowWith(title, () =>
        {
            IsTitleDue = false;
            StartRoutine(WhenFree(HintAtIngredients));
        });
        Go(Step.BookOpening);
    }

    // A hint would cover the title of a notice that is still open.
    IEnumerator<Wait> WhenFree(Action hint)
    {
        yield return Wait.Until(() => _proc.m_sProc == Step.Idle);
        hint();
    }

    void SendHintAway()
    {
        if (_hint != null) _hint.SetOut();
    }

    void FollowWith(task_TitleTag? tag, Action next)
    {
        m_bToast_Start |= tag != null;
        if (tag != null) tag.SetCallBack(next);
        else next();
    }

    task_TitleTag Toast(eKELU_TEXT text, Lines lines = Lines._TWO, TOAST_BORD_TYPE board = TOAST_BORD_TYPE.RESTAURANT)
    {
        var toast = task_TitleTag.SetInit_Board(m_prefab_TitleTag_00, TagPlace, keluTextTable.Get(text), board);
        toast.SetLineToScale(lines);
        m_bToast_Start = true;
        return _hint = toast;
    }

    void HintAtIngredients()
    {
        task_TitleTag? toast = null;
        if (CHK_MM_MODE_FOODON_FIRST())
        {
            CLR_MM_MODE_FOODON_FIRST();
            if (keluFoodon.HasLittleRecipes) toast = Toast(LIT_MESS_FIRST, Lines._THREE);
        }
        else if (CHK_MM_FOODON_TOAST_PLAYON())
        {
            CLR_MM_FOODON_TOAST_PLAYON();
            toast = Toast(LIT_MESS_FOOD);
        }
        FollowWith(toast, () => StartRoutine(WhenFree(GiveLastHint)));
    }

    void GiveLastHint()
    {
        HintAtRestaurant();
        if (m_bToast_Start) return;
        const int Kinds = (int)NO_JOKEN_TOAST_TYPE.MAX - 1;
        int first = qzRand.qzGetRand(Kinds);
        for (int i = 0; i < Kinds && !m_bToast_Start; i++) HintOnce((NO_JOKEN_TOAST_TYPE)((first + i) % Kinds + 1));
    }

    void HintAtRestaurant()
    {
        ReckonDayAway();
        var status = CheckRestaurant_OpenStatus(false);
        bool canOpen = status is OPEN_STAT._NONE or OPEN_STAT._CL_OP
            || (status == OPEN_STAT._STOP && keluSaveData.IS_SAVE_RESTAURANT_OPEN_TIME() && isNextDate(false));
        if (status == OPEN_STAT._NONE && Menu_Restaurant_Tbl.IsRecipeStock_NotYet())
            HintEveryOtherTime(REST_TOAST_OPEN_FIRST, Lines._TWO, CHK_MM_RESTAURANT_TOAST_FIRST_CNT(),
                ADD_MM_RESTAURANT_TOAST_FIRST_CNT);
        else if (canOpen && Menu_Restaurant_Tbl.IsRecipeStock())
            HintEveryOtherTime(REST_TOAST_OPEN, Lines._TWO, CHK_MM_RESTAURANT_TOAST_OPEN_CNT(),
                ADD_MM_RESTAURANT_TOAST_OPEN_CNT);
        else if ((canOpen || status == OPEN_STAT._OPEN) && !Menu_Restaurant_Tbl.IsRecipeStock())
            HintEveryOtherTime(Menu_Restaurant_Tbl.IsRecipeStock_NotYet() ? REST_TUTO_08 : REST_MESS_CLOSE, Lines._TWO,
                CHK_MM_RESTAURANT_TOAST_RECIPE_CNT(), ADD_MM_RESTAURANT_TOAST_RECIPE_CNT);
    }

    void HintEveryOtherTime(eKELU_TEXT text, Lines lines, bool isItsTurn, Action count)
    {
        if (isItsTurn && CHK_MM_MODE_FOODON()) Toast(text, lines);
        count();
    }

    static bool CanBeFollowed(NO_JOKEN_TOAST_TYPE hint) => hint switch
    {
        NO_JOKEN_TOAST_TYPE.CHALLENGE_RANKING => qzSnsIF.isNetOn(),
        NO_JOKEN_TOAST_TYPE.FOOD_AD => keluGameInfo.IsAbleToShow(eAdType.PICTURE),
        NO_JOKEN_TOAST_TYPE.FOOD_RECIPE => keluFoodon.HasLittleRecipes,
        _ => true,
    };

    void HintOnce(NO_JOKEN_TOAST_TYPE kind)
    {
        if (!CanBeFollowed(kind)) return;
        switch (kind)
        {
            case NO_JOKEN_TOAST_TYPE.CHALLENGE_RANKING when !CHK_MM_TOAST_CHALLENGE_KAISAI():
                Toast(CHA_MAIN_TITLE, board: TOAST_BORD_TYPE.CHALLENGE).SetScale_Font(new(0.9f, 0.9f, 1));
                SET_MM_TOAST_CHALLENGE_KAISAI();
                break;
            case NO_JOKEN_TOAST_TYPE.FOOD_VARIOUS when !CHK_MM_TOAST_HAPPY_FOOD():
                FoodTip(TIPS_HAPPY_FOOD, SET_MM_TOAST_HAPPY_FOOD);
                break;
            case NO_JOKEN_TOAST_TYPE.FOOD_AD when !CHK_MM_TOAST_AD_FOOD():
                FoodTip(TIPS_AD_FOOD, SET_MM_TOAST_AD_FOOD);
                break;
            case NO_JOKEN_TOAST_TYPE.FOOD_RECIPE when !CHK_MM_TOAST_MAKE_FOOD():
                FoodTip(TIPS_MAKE_FOOD, SET_MM_TOAST_MAKE_FOOD);
                break;
        }
    }

    void FoodTip(eKELU_TEXT text, Action markAsGiven)
    {
        Toast(text).SetLineSpacing_Font(0.8f);
        markAsGiven();
    }
}
