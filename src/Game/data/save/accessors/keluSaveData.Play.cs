/*
 * Counts play events for the achievements and holds the coin balance, all in the record's
 * PLAY_SECRET_TBL. The ADD methods for achievements raise a count by one up to the maximum from
 * Menu_JissekiTbl and hand the new count to _MenuSystem. The matching SET methods write a value
 * directly, with neither limit nor notice. Brom's feasts and verdicts are added only for plays
 * that pass IsFeastCounted. Without a record, getters give 0 or false and setters do nothing.
 */
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// The counters behind the achievements, and the player's coins.
public static partial class keluSaveData
{
    static PLAY_SECRET_TBL? Play => Record?.m_strPlaySecret;

    /// <summary>Trial recipes, borrowed recipes and the plays that quests ignore make no feast for Brom.</summary>
    static bool IsFeastCounted =>
        !keluGameInfo.CHK_OTAMESHI_RECIPE() && !keluGameInfo.CHK_FBRENTAL_PLAY() && !_MenuSystem.CHK_QUEST_SKIPRECIPE();

    /// <summary>
    /// The cast keeps the low 16 bits, so the count has to lie between 0 and 65535.
    /// </summary>
    public static void SET_SAVE_PLAY_RECIPETYPE(int count) => Play?.m_usRecipeType = (ushort)count;
    public static int GET_SAVE_PLAY_RECIPETYPE() => Play?.m_usRecipeType ?? 0;

    public static void ADD_SAVE_PLAY_RECIPETYPE()
    {
        // Without a record the comparison is false, which also protects the increment below. At
        // the maximum neither the count nor the notice happens, so _MenuSystem hears of each step
        // once.
        if (Play?.m_usRecipeType < Menu_JissekiTbl.GetJissekiMax_RECIPETYPE())
            _MenuSystem.SET_NEW_PLAY_RECIPETYPE(++Play.m_usRecipeType);
    }

    public static void SET_SAVE_PLAY_RECIPEGOLD(int count) => Play?.m_usRecipeGold = (ushort)count;
    public static int GET_SAVE_PLAY_RECIPEGOLD() => Play?.m_usRecipeGold ?? 0;

    public static void ADD_SAVE_PLAY_RECIPEGOLD()
    {
        if (Play?.m_usRecipeGold < Menu_JissekiTbl.GetJissekiMax_RECIPEGOLD())
            _MenuSystem.SET_NEW_PLAY_RECIPEGOLD(++Play.m_usRecipeGold);
    }

    public static void SET_SAVE_PLAY_RECIPEMAKE(int count) => Play?.m_usRecipeMake = (ushort)count;
    public static int GET_SAVE_PLAY_RECIPEMAKE() => Play?.m_usRecipeMake ?? 0;

    public static void ADD_SAVE_PLAY_RECIPEMAKE()
    {
        if (Play?.m_usRecipeMake < Menu_JissekiTbl.GetJissekiMax_RECIPEMAKE())
            _MenuSystem.SET_NEW_PLAY_RECIPEMAKE(++Play.m_usRecipeMake);
    }

    public static void SET_SAVE_PLAY_COMBITYPE(int count) => Play?.m_usCombiType = (ushort)count;
    public static int GET_SAVE_PLAY_COMBITYPE() => Play?.m_usCombiType ?? 0;

    public static void ADD_SAVE_PLAY_COMBITYPE()
    {
        if (Play?.m_usCombiType < Menu_JissekiTbl.GetJissekiMax_COMBITYPE())
            _MenuSystem.SET_NEW_PLAY_COMBITYPE(++Play.m_usCombiType);
    }

    public static void SET_SAVE_PLAY_BROMGOCHISOU(int count) => Play?.m_usBromGochisou = (ushort)count;
    public static int GET_SAVE_PLAY_BROMGOCHISOU() => Play?.m_usBromGochisou ?? 0;

    public static void ADD_SAVE_PLAY_BROMGOCHISOU()
    {
        // The ceiling is the one for HAKKENCLEAR because both achievements read this single
        // counter; see GET_SAVE_PLAY_HAKKENCLEAR.
        if (IsFeastCounted && Play?.m_usBromGochisou < Menu_JissekiTbl.GetJissekiMax_HAKKENCLEAR())
            _MenuSystem.SET_NEW_PLAY_BROMGOCHISOU(++Play.m_usBromGochisou);
    }

    public static int GET_SAVE_PLAY_HAKKENCLEAR() => GET_SAVE_PLAY_BROMGOCHISOU();

    public static void SET_SAVE_PLAY_BROMRESULT_CNT(int count) => Play?.m_usBromResultCnt = (ushort)count;
    public static int GET_SAVE_PLAY_BROMRESULT_CNT() => Play?.m_usBromResultCnt ?? 0;

    /// <summary>Adds one of Brom's verdicts to their running sum; true when that fills it and it starts over.</summary>
    public static bool ADD_SAVE_PLAY_BROMRESULT_CNT(RESULT_BROM eResult)
    {
        if (!IsFeastCounted || Play is not { } play)
            return false;
        // A verdict outside BAD to GOOD adds nothing, but the sum is still checked and stored.
        var sum = play.m_usBromResultCnt + (eResult is >= RESULT_BROM.BAD and <= RESULT_BROM.GOOD ? (int)eResult : 0);
        var isFull = sum >= keluGameInfo.BROMRESULT_CNTMAX;
        // What goes beyond the maximum is carried into the next round. If the maximum were 10, a
        // sum of 9 and a verdict worth 3 would store 2 and return true.
        play.m_usBromResultCnt = (ushort)(isFull ? sum - keluGameInfo.BROMRESULT_CNTMAX : sum);
        return isFull;
    }

    public static int GET_COIN_MAX() => _MenuSystem.CHK_MM_MODE_OTAMESHI() ? KELUCOIN_MAX_OTAMESHI : KELUCOIN_MAX_DEFAULT;
    public static int GET_SAVE_PLAY_KELUCOIN() => (int)(Play?.m_uiKeluCoin ?? 0);
    /// <summary>
    /// Coins are stored unsigned and unchecked here, so a negative amount would become a huge
    /// balance. ADD_SAVE_PLAY_KELUCOIN limits the value before it calls this.
    /// </summary>
    public static void SET_SAVE_PLAY_KELUCOIN(int coins) => Play?.m_uiKeluCoin = (uint)coins;
    public static void CLR_SAVE_PLAY_KELUCOIN() => SET_SAVE_PLAY_KELUCOIN(0);

    /// <summary>Adds coins, or takes them away, staying between 0 and the ceiling.</summary>
    public static void ADD_SAVE_PLAY_KELUCOIN(int iAddCoin = 1)
    {
        // AddUpTo applies the ceiling and Max the floor: taking 5 from 3 coins leaves 0.
        var balance = Math.Max(AddUpTo(GET_SAVE_PLAY_KELUCOIN(), iAddCoin, GET_COIN_MAX()), 0);
        SET_SAVE_PLAY_KELUCOIN(balance);
        // The flag depends on the resulting balance, not on the amount: taking 2 of 5 coins sets
        // it too. CLR_SAVE_PLAY_KELUCOIN leaves it on.
        if (balance > 0)
            SET_SAVE_PLAY_GET_KELUCOIN_FLG();
    }

    public static void SET_SAVE_PLAY_GET_KELUCOIN_FLG() => Play?.m_ucGetCoinFlg = SAVE_ON;
    public static bool IS_SAVE_PLAY_GET_KELUCOIN_FLG() => Play?.m_ucGetCoinFlg == SAVE_ON;
}
