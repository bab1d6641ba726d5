/*
 * Supplies the rules by which the generic quest line runs the main quests: where the results of a
 * play are kept, which row follows and what a finished quest pays. NextRow finds out what is still
 * locked and hands it to setQuest_Next, which walks the table and returns a row, NothingToGive or
 * TableIsOver. Pay looks at the row of the current quest, so it has to run before the line moves
 * on to another row.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

// Which main quest comes next, and what it pays.
public sealed partial class Quest_PatternTbl
{
    static int IQuestLine.AdvancedRow
    {
        get => GET_NEW_QUEST_CLEARNO();
        set => SET_NEW_QUEST_CLEARNO(value);
    }

    static bool IQuestLine.HasDues
    {
        get => GET_MENU_INFO().m_bQuestDues;
        set => GET_MENU_INFO().m_bQuestDues = value;
    }

    static bool IQuestLine.HasGained(int idx) => GET_NEW_QUEST_CHILD_CLEARNO(idx) == 1;

    static void IQuestLine.SetGained(int idx, bool gained) => SET_NEW_QUEST_CHILD_CLEARNO(idx, gained ? 1 : 0);

    static void IQuestLine.ForgetResults() => CLR_NEW_QUEST_ALL();

    static void IQuestLine.ForgetReward() => ForgetReward();

    static bool IQuestLine.IsMet(QUEST_INFO_DETAIL detail, int idx) => IsMetByCooking(detail, idx);

    static int IQuestLine.NextRow(int nowQuest, bool bSaveDataOk)
    {
        var recipe = GameSecret.Get_Quest_RecipeOpen();
        bool hasAllTools = GameSecret_Item.IsSecret_Complete(SECRET_ITEM_CATEGORY.TOOL);
        // With no recipe and no tool left, neither kind of row could pay, so the table isn't
        // searched.
        if (recipe == RECIPE_NO_DEF.NONE && hasAllTools)
            return NothingToGive;
        return setQuest_Next(nowQuest, recipe, hasAllTools, bSaveDataOk);
    }

    static void IQuestLine.Pay()
    {
        // Just one of the branches below sets its reward, so both are emptied first; otherwise a
        // colour from an earlier payment could stand beside a new recipe.
        ForgetReward();
        if (PaysRecipe(GetQuestPresentTbl(GetSaveNowQuest())))
            PayRecipe(GameSecret.Get_Quest_RecipeOpen());
        else
            PayColour(Quest_Main.SearchTool());
    }

    static void IQuestLine.PassTurnOn() => Quest_Main_Ex.AddSaveQuestEx_Cnt();

    /// <summary>Skips the rows that have nothing left to pay. After the last row, the last recipe's quest is repeated.</summary>
    public static int setQuest_Next(int nowQuest, RECIPE_NO_DEF eRecipe_Get, bool bToolComp, bool bSaveDataOk)
    {
        int limit = GetQuestPresentTbl_PackIndexLast(true);
        // Without sound save data the same row is tried again: from row 4 the search starts at 5
        // if bSaveDataOk is set, else at 4.
        int first = bSaveDataOk ? nowQuest + 1 : nowQuest;
        for (int row = first; row < EndRow; row++)
        {
            // Up to the limit a row must still have something to pay; a row beyond it is returned
            // unchecked.
            if (row > limit || isQuestOn(GetQuestPresentTbl(row), eRecipe_Get, bToolComp))
                return row;
            // With limit 9 and all tools complete, a start at 8 passes over colour rows 8 and 9
            // and ends here, even if a recipe is left.
            if (row == limit)
                return NothingToGive;
        }
        return eRecipe_Get != RECIPE_NO_DEF.NONE ? GetQuestPresentTbl_RecipeQuestLast() : TableIsOver;
    }

    /// <summary>Whether a row still has something to pay.</summary>
    public static bool isQuestOn(QUEST_PRESENT_TBL record, RECIPE_NO_DEF eRecipe_Get, bool bToolComp) =>
        PaysRecipe(record) ? eRecipe_Get != RECIPE_NO_DEF.NONE : !bToolComp;

    static void ForgetReward()
    {
        CLR_NEW_QUEST_RECIPENO();
        CLR_NEW_QUEST_TOOLTYPE();
    }

    static void PayRecipe(RECIPE_NO_DEF recipe)
    {
        SET_NEW_QUEST_RECIPENO(recipe);
        ReportCleared(KELU_GAI_LABEL.eLABEL_RECIPE, (int)recipe);
        // NONE is still recorded and reported above, but there is no recipe to open or to keep.
        if (recipe == RECIPE_NO_DEF.NONE)
            return;

        // In this mode the recipe is put into the save as a present for later and isn't opened
        // yet.
        if (IS_SAVE_QUEST_AFTER_MODE())
            SET_SAVE_QUEST_AFTER_PRESENT_RECIPE(recipe);
        else
            GameSecret.Set_Quest_RecipeOpen(recipe);
    }

    static void PayColour(eTOOL_CHG_COLOR_DEF tool)
    {
        SET_NEW_QUEST_TOOLTYPE(tool);
        ReportCleared(KELU_GAI_LABEL.eLABEL_COLOR, (int)tool);
        // MAX stands for no tool here, as NONE does for recipes, and must not reach the save.
        if (tool == eTOOL_CHG_COLOR_DEF.MAX)
            return;

        if (IS_SAVE_QUEST_AFTER_MODE())
            SET_SAVE_QUEST_AFTER_PRESENT_TOOL(tool, Quest_Main.OpenColours(tool));
        else
            GameSecret_Item.SetItem_ToolColor(tool);
    }
}
