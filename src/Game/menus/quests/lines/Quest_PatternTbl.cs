namespace Kelu.Game;

/// <summary>The main quests, which pay utensil colours and, once for each pack, a hidden recipe.</summary>
public sealed partial class Quest_PatternTbl : QuestLine<Quest_PatternTbl>, IQuestLine
{
    static qzSaveData.KELU_SAVE_QUEST_INFO? IQuestLine.Record => keluSaveData.getKeluSAVEdata()?.m_strQuestInfo;

    public static void MakeSaveBuff()
    {
        if (keluSaveData.getKeluSAVEdata() is { } save)
            Reset(save.m_strQuestInfo);
    }

    public static int GetQuestPresentTbl_RecipeQuestLast() => Math.Max(Array.FindLastIndex(c_clsQuestPresentTbl, PaysRecipe), 0);

    /// <summary>Whether this row pays the recipe of its pack's block or comes after the one that does.</summary>
    public static bool IsQuestPresentTbl_Recipe(int idx)
    {
        var present = GetQuestPresentTbl(idx);
        var restOfBlock = c_clsQuestPresentTbl.Skip(idx).TakeWhile(row => row.m_iNeedPackNum == present.m_iNeedPackNum);
        return PaysRecipe(present) || !restOfBlock.Any(PaysRecipe);
    }

    /// <summary>Whether clearing the running quest will pay a recipe.</summary>
    public static bool IsNowQuestClearGet_Recipe() =>
        Quest_Main.IsMainQuestOn() && PaysRecipe(GetQuestPresentTbl(GetSaveNowQuest()));

    static bool PaysRecipe(QUEST_PRESENT_TBL row) => row.m_iIsGetRecipe == (int)Quest_Main.eQUEST_PRESENT.RECIPE;
}
