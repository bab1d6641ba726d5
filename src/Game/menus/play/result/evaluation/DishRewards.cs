using static Kelu.Game.eKELUCOIN;
using static Kelu.Game.keluFoodon;

namespace Kelu.Game;

/// <summary>
/// What a finished dish earns. It is given in the moment in which the dish is counted, so that nothing is lost if the program
/// ends during the evaluation, which only shows it.
/// </summary>
public sealed class DishRewards
{
    static DishRewards? s_notShown;

    DishRewards()
    {
        bool fromItems = keluGameInfo.CHK_MENU_MODE_FOODON();
        if (!fromItems && !keluGameInfo.CHK_FBRENTAL_PLAY())
        {
            if (_MenuSystem.CHK_MM_MODE_OTAMESHI()) PayForScore();
            StatusCard = task_DispCoin.Pay(
                NONE, Menu_StatusCard.CoinsFor(task_DispCoinTbl.PACK_COIN_DEF, task_DispCoinTbl.PACK_COIN_EVENT));
        }
        if (BonusReason is { } reason) Bonus = task_DispCoin.Pay(reason, task_DispCoinTbl.GetCoin(reason));
        Ingredients = task_FoodonGetAnim.Give(fromItems ? eFOODON_GET_MODE.RESULT_LITTLE : eFOODON_GET_MODE.RESULT);

        Menu_Restaurant.ReckonDayAway();
        (HadNeverStocked, HadStock) = (Menu_Restaurant_Tbl.IsRecipeStock_NotYet(), Menu_Restaurant_Tbl.IsRecipeStock());
        var (main, sub) = Menu_RecipeResult_Hyouka2.CookedRecipes;
        (StockMain, StockSub) = (Stock(main), sub == RECIPE_NO_DEF.NONE ? 0 : Stock(sub));
        _MenuSystem.SET_MM_RESTAURANT_GETRECIPE(main, sub, StockMain, StockSub);
    }

    /// <summary>One payment for the score, or two after an advert.</summary>
    public List<PaidCoins> Score { get; } = [];

    public PaidCoins? StatusCard { get; }

    /// <summary>For a first perfect score at a difficulty.</summary>
    public PaidCoins? Bonus { get; }

    public IReadOnlyList<FOODON_INFO_GET> Ingredients { get; }

    /// <summary>What the restaurant got of the dish, or of each of the two.</summary>
    public int StockMain { get; }

    public int StockSub { get; }

    /// <summary>Before this dish: nothing had ever been stocked.</summary>
    public bool HadNeverStocked { get; }

    /// <summary>Before this dish: something was in stock.</summary>
    public bool HadStock { get; }

    static eKELUCOIN? BonusReason => keluGameInfo.CHK_MENU_MODE_DOUJYOU() ? null : _MenuSystem.GET_MM_NEW_DIFFOPEN() switch
    {
        MG_RANK_DEF.NORMAL => COIN_CLEAR_EASY,
        MG_RANK_DEF.HARD => COIN_CLEAR_NORMAL,
        MG_RANK_DEF.MAX => COIN_CLEAR_HARD,
        _ => null,
    };

    public static void Give() => s_notShown = new();

    /// <summary>
    /// The rewards of the dish that is about to be evaluated, which get their due now if nobody has given them.
    /// </summary>
    public static DishRewards Take()
    {
        var rewards = s_notShown ?? new();
        s_notShown = null;
        return rewards;
    }

    static int Stock(RECIPE_NO_DEF recipe) => Menu_Restaurant_Tbl.setStockRecipe(
        recipe, keluGameInfo.GET_MG_RANK(),
        keluGameInfo.getRecipeRankNo(GRRANK_MODE_DEF.MODE_R4, (int)keluGameInfo.MG_GET_RECIPENO()));

    void PayForScore()
    {
        bool isTrial = keluGameInfo.CHK_OTAMESHI_RECIPE() || keluGameInfo.CHK_OTAMESHI_RECIPE_TICKET();
        var reason = isTrial ? COIN_PLAY_TRAIAL : COIN_PLAY_RECIPE;
        int coins = task_DispCoinTbl.GetCoinRecipe(reason, keluGameInfo.GET_MG_RANK(), keluGameInfo.getRecipeScore());
        Score.Add(task_DispCoin.Pay(reason, coins));
        if (_MenuSystem.CHK_KOUKOKU_BONUSTYPE01()) Score.Add(task_DispCoin.Pay(reason, coins));
        _MenuSystem.CLR_KOUKOKU_BONUSTYPE01();
    }
}
