/*
 * Supplies the rules by which the generic quest line runs the extra quests, which count stickers
 * and tastings as well as cooking. IsMet picks the test by the sub-quest's category, and each test
 * first makes sure that its kind of play has a main dish. Rows follow one another without a
 * search, because every row pays the same kind of reward, the next seal. Pay fetches that seal and
 * either unlocks it or leaves it in the save for later.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.Quest_Main.eQUEST_CATEGORY;

namespace Kelu.Game;

// Which extra quest comes next, what counts for it, and what it pays.
public sealed partial class Quest_PatternTbl_Ex
{
    static int IQuestLine.AdvancedRow
    {
        get => GET_NEW_QUEST_CLEARNO_EX();
        set => SET_NEW_QUEST_CLEARNO_EX(value);
    }

    static bool IQuestLine.HasDues
    {
        get => GET_MENU_INFO().m_bQuestDues_Ex;
        set => GET_MENU_INFO().m_bQuestDues_Ex = value;
    }

    static bool IQuestLine.HasGained(int idx) => GET_NEW_QUEST_CHILD_CLEARNO_EX(idx) == 1;

    static void IQuestLine.SetGained(int idx, bool gained) => SET_NEW_QUEST_CHILD_CLEARNO_EX(idx, gained ? 1 : 0);

    static void IQuestLine.ForgetResults() => CLR_NEW_QUEST_ALL_EX();

    static void IQuestLine.ForgetReward() => CLR_NEW_QUEST_SEAL_EX();

    static int IQuestLine.NextRow(int nowQuest, bool bSaveDataOk) =>
        setQuest_Next(nowQuest, GameSecret_Item.IsSecret_Complete(SECRET_ITEM_CATEGORY.SEAL), bSaveDataOk);

    /// <summary>
    /// Diary, tasting and cooking each have their own pair of dishes, so a dish that was only
    /// tasted can't count as one put in the diary.
    /// </summary>
    static bool IQuestLine.IsMet(QUEST_INFO_DETAIL detail, int idx) => detail.Category switch
    {
        SEAL => GET_NEW_PLAY_SEALPUT() > 0
            && WasShown(detail, idx, GET_NEW_PLAY_RECIPENO_MAIN_DIARY(), GET_NEW_PLAY_RECIPENO_SUB_DIARY()),
        GOCHISOU => GET_NEW_PLAY_GOCHISOUMODE() <= WorstTasting(detail.m_iLevel)
            && WasShown(detail, idx, GET_NEW_PLAY_RECIPENO_MAIN_GOCHI(), GET_NEW_PLAY_RECIPENO_SUB_GOCHI()),

        // This line is also judged after the diary and a tasting from the book, when nothing has been cooked.
        _ => GET_NEW_PLAY_RECIPENO_MAIN() != RECIPE_NO_DEF.NONE && IsMetByCooking(detail, idx),
    };

    static void IQuestLine.Pay()
    {
        // The seal has to be fetched before SetSecret_SealAfter is called with it; MAX means that
        // none is left.
        var seal = GameSecret_Item.GetSecret_SealAfter();
        SET_NEW_QUEST_SEAL_EX(seal);
        ReportCleared(KELU_GAI_LABEL.eLABEL_COLOR, (int)seal);
        if (seal == SECRET_ITEM_TYPE_SEAL_DEF.MAX)
            return;

        if (keluSaveData.IS_SAVE_QUEST_AFTER_MODE())
            keluSaveData.SET_SAVE_QUEST_AFTER_PRESENT_SEAL(seal);
        else
            GameSecret_Item.SetSecret_SealAfter(seal);
    }

    static void IQuestLine.PassTurnOn() => Quest_Main_Ex.DelSaveQuestEx();

    public static int setQuest_Next(int nowQuest, bool bComp_Seal, bool bSaveDataOk)
    {
        // Going on from row 4 gives 5, and a nowQuest of -1 gives the first row; without sound
        // data the row stays as it is.
        int row = bSaveDataOk ? nowQuest + 1 : nowQuest;
        // Complete seals go before the end of the table, so NothingToGive is returned even when
        // the rows have run out too.
        return bComp_Seal ? NothingToGive : row < EndRow ? row : TableIsOver;
    }

    static bool WasShown(QUEST_INFO_DETAIL detail, int idx, RECIPE_NO_DEF main, RECIPE_NO_DEF side) =>
        main != RECIPE_NO_DEF.NONE && IsAskedFor(detail, idx, main, side);

    /// <summary>
    /// Level 1 accepts scores up to MAX and level 2 up to NORMAL; every other level, 0 and 4
    /// included, needs GOOD or better.
    /// </summary>
    static MINIGAMESCORE WorstTasting(int level) => level switch
    {
        1 => MINIGAMESCORE.MAX,
        2 => MINIGAMESCORE.NORMAL,
        _ => MINIGAMESCORE.GOOD,
    };
}
