using static Kelu.Game._MenuSystem;
using static Kelu.Game.Quest_Main.eQUEST_CATEGORY;

namespace Kelu.Game;

// Judging the last play, which the scenes have left in the menu system's flags.
public abstract partial class QuestLine<TLine>
{
    /// <summary>Counts the last play for a sub-quest, if it is one that it asks for.</summary>
    public static bool CheckClear(int idx)
    {
        if (!IsOnARow || !TLine.IsMet(DetailOf(GetSaveNowQuest(), idx), idx))
            return false;

        SetSaveClearCnt(idx, GetSaveClearCnt(idx) + 1);
        return true;
    }

    /// <summary>Counts the last play for the open sub-quests, and pays the quest if that was its end.</summary>
    internal static void JudgePlay()
    {
        bool advanced = false;
        for (int idx = 0; idx < c_iQuestInfoMax; idx++)
        {
            if (IsClear(idx))
                continue;
            bool gained = CheckClear(idx);
            TLine.SetGained(idx, gained);
            advanced |= gained;
        }

        TLine.AdvancedRow = advanced ? GetSaveNowQuest() : NoQuest;
        TLine.HasDues = advanced;
        if (!advanced)
        {
            TLine.ForgetReward();
        }
        else if (IsClear())
        {
            TLine.Pay();
            SET_QUEST_CLEAR();
        }
        Quest_Main.ClearMenuPara();
    }

    /// <summary>
    /// Pays the coins for what the last play has finished, and passes the turn on. That happens before a window shows it, or when
    /// the program ends without one.
    /// </summary>
    /// <returns>What each sub-quest and the whole quest have brought.</returns>
    internal static (PaidCoins[] Parts, PaidCoins Whole) PayDues()
    {
        var parts = new PaidCoins[c_iQuestInfoMax];
        if (!TLine.HasDues) return (parts, default);
        TLine.HasDues = false;
        for (int idx = 0; idx < c_iQuestInfoMax; idx++)
            if (TLine.HasGained(idx) && IsClear(idx)) parts[idx] = Pay(eKELUCOIN.COIN_CLEAR_QUEST);
        if (!GET_QUEST_CLEAR()) return (parts, default);
        CLR_QUEST_CLEAR();
        var whole = keluSaveData.IS_SAVE_QUEST_AFTER_MODE() ? Pay(eKELUCOIN.COIN_CLEAR_QUESTALL) : default;
        TLine.PassTurnOn();
        return (parts, whole);

        static PaidCoins Pay(eKELUCOIN reason) => task_DispCoin.Pay(reason, task_DispCoinTbl.GetCoin(reason));
    }

    /// <summary>The rules of the four kinds of sub-quest that are met by cooking.</summary>
    protected static bool IsMetByCooking(QUEST_INFO_DETAIL detail, int idx)
    {
        var (main, side) = (GET_NEW_PLAY_RECIPENO_MAIN(), GET_NEW_PLAY_RECIPENO_SUB());
        bool isTheDish = IsAskedFor(detail, idx, main, side);
        var worstRank = detail.m_eText == eKELU_TEXT.REQ_TEXT_03 ? RECIPE_RANK_DEF.GOOD : RECIPE_RANK_DEF.PERFECT;
        return detail.Category switch
        {
            RECIPE => isTheDish,
            BROMGOCHI => isTheDish && GET_NEW_QUEST_BROMGOCHISOU(),
            COMBI => side != RECIPE_NO_DEF.NONE && IsAskedPair(detail, idx, main, side),
            RESULT => isTheDish && GET_NEW_PLAY_RECIPE_RESULT() <= worstRank,
            _ => false,
        };
    }

    /// <summary>A sub-quest that names a recipe wants it on its own, not in a pair.</summary>
    protected static bool IsAskedFor(QUEST_INFO_DETAIL detail, int idx, RECIPE_NO_DEF main, RECIPE_NO_DEF side) =>
        detail.m_iUseRecipe == 0 || (side == RECIPE_NO_DEF.NONE && (int)main == GetSaveSelectRecipeMain(idx));

    protected static void ReportCleared(KELU_GAI_LABEL label, int reward) =>
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_QUEST, KELU_GAI_ACTION.eACTION_COMPLETE, label, reward);

    static bool IsAskedPair(QUEST_INFO_DETAIL detail, int idx, RECIPE_NO_DEF main, RECIPE_NO_DEF side)
    {
        var asked = RecipesOf(idx);
        return detail.m_iUseRecipe switch
        {
            0 => true,
            1 => asked.Main == main || asked.Main == side,
            _ => asked == (main, side) || asked == (side, main),
        };
    }
}
