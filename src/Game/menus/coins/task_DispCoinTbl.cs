using static Kelu.Game.eKELUCOIN;

namespace Kelu.Game;

/// <summary>What each reason earns (above 0) or costs (below 0) in coins or tickets.</summary>
public static partial class task_DispCoinTbl
{
    /// <summary>The share of its price, in percent, that a finished trial pays back.</summary>
    public const int COIN_PLAY_TRAIAL_PER = 10;

    // Coins for each open default pack, each open event pack, and each default pack when an advert is watched.
    public const int PACK_COIN_DEF = 24;
    public const int PACK_COIN_EVENT = 6;
    public const int PACK_COIN_MOVIE = 2;
    public const int PACK_COIN_IMG = 1;

    // Advert rewards grow with the adverts watched, up to these.
    public const int LIMIT_COIN_AD_MOVIE = 20;
    public const int LIMIT_COIN_AD_IMG = 10;

    /// <summary>The amount of any reason but a recipe's result.</summary>
    public static int GetCoin(eKELUCOIN eCoin)
    {
        if (eCoin == COIN_PLAY_RECIPE)
        {
            qzDebug.Error($"task_DispCoinTbl:GetCoin() 未サポートです。GetCoinRecipe()を使用してください。{eCoin}");
            return 0;
        }

        if (Array.Find(s_clsCoinTable_Array, row => row.m_eCoin == eCoin) is not { m_iCoinCnt: var amount })
        {
            qzDebug.Warning("task_DispCoinTbl：GetCoin() 定義が無いです。");
            return 0;
        }

        return eCoin switch
        {
            COIN_PACK_BUY =>
                (PACK_COIN_DEF * GameSecret.Get_PackOpenCnt_Present()) + (PACK_COIN_EVENT * GameSecret.Get_PackOpenCnt_Event()),
            COIN_AD_MOVIE => Math.Min(amount + keluGameInfo.GetSaveOtameshi_AdCoin(), LIMIT_COIN_AD_MOVIE),
            COIN_AD_IMG => Math.Min(amount + keluGameInfo.GetSaveOtameshi_AdCoin(), LIMIT_COIN_AD_IMG),
            COIN_AD_PACK_MOVIE or COIN_AD_PACK_IMG => amount * GameSecret.Get_PackOpenCnt_Present(),
            COIN_SUB_OTAMESHI => -keluGameInfo.GetOtameshi_RecipePlayCoinMax(),
            _ => amount,
        };
    }

    /// <summary>The reward for a finished recipe or trial.</summary>
    public static int GetCoinRecipe(eKELUCOIN eCoin, MG_RANK_DEF eRank, int iScore)
    {
        if (eCoin == COIN_PLAY_TRAIAL)
            return keluGameInfo.GetOtameshi_RecipePlayCoinMax() * COIN_PLAY_TRAIAL_PER / 100;

        foreach (var row in s_clsCoinTable_Array)
        {
            if (row.m_eCoin == eCoin && row.m_eRank == eRank && (row.m_iScore == AnyScore || row.m_iScore <= iScore))
                return row.m_iCoinCnt;
        }

        qzDebug.Warning("task_DispCoinTbl：GetCoinRecipe() 定義が無いです。");
        return 0;
    }

    /// <summary>Whether the player can pay and still keep a coin.</summary>
    public static bool isUseCoinOK(eKELUCOIN eCoin) => keluSaveData.GET_SAVE_PLAY_KELUCOIN() + GetCoin(eCoin) > 0;
}
