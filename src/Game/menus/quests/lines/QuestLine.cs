namespace Kelu.Game;

/// <summary>
/// What the main and the extra quests have in common. It is called through <see cref="Quest_PatternTbl"/> and
/// <see cref="Quest_PatternTbl_Ex"/>, each of which gets its own tables. This file answers from the tables.
/// </summary>
public abstract partial class QuestLine<TLine>
    where TLine : IQuestLine
{
    /// <summary>The sub-quests of a quest.</summary>
    public const int c_iQuestInfoMax = 3;

    // Both end with a marker row.
    public static readonly QUEST_TBL[] c_clsQuestTbls = [.. TLine.Rows.Select(row => row.ToQuest()), new()];
    public static readonly QUEST_PRESENT_TBL[] c_clsQuestPresentTbl = [.. TLine.Rows.Select(row => row.ToPresent()), new()];

    /// <summary>The row of the end marker: a line that stands there is past its last quest.</summary>
    public static int EndRow => c_clsQuestTbls.Length - 1;

    public static QUEST_INFO? GetQuestInfo(int no, int sub) => c_clsQuestTbls.ElementAtOrDefault(no)?.GetInfo(sub);

    /// <summary>What a sub-quest asks for; one that doesn't exist asks for nothing.</summary>
    public static QUEST_INFO_DETAIL GetDetail(int category, int level) =>
        Array.Find(Quest_PatternTbl.c_clsQuestInfoDetailTbl, detail => detail.m_iCategory == category && detail.m_iLevel == level)
        ?? new();

    public static QUEST_PRESENT_TBL[] GetQuestPresentTbl_Array() => c_clsQuestPresentTbl;

    /// <summary>A row's reward; outside the table, the end marker's.</summary>
    public static QUEST_PRESENT_TBL GetQuestPresentTbl(int idx) =>
        c_clsQuestPresentTbl.ElementAtOrDefault(idx) ?? c_clsQuestPresentTbl[EndRow];

    /// <summary>The last row that so many open packs allow or, with <paramref name="bEnd"/>, the one after it.</summary>
    public static int GetQuestPresentTbl_PackIndexLast_Com(QUEST_PRESENT_TBL[] table, int packNo, bool bEnd)
    {
        int firstOutOfReach = Array.FindIndex(table, row => row.m_iNeedPackNum == packNo + 1);
        int end = firstOutOfReach >= 0 ? firstOutOfReach : table.Length - 1;
        return bEnd ? end : end - 1;
    }

    public static int GetQuestPresentTbl_PackIndexLast(int packNo, bool bEnd) =>
        GetQuestPresentTbl_PackIndexLast_Com(c_clsQuestPresentTbl, packNo, bEnd);

    public static int GetQuestPresentTbl_PackIndexLast(bool bEnd) =>
        GetQuestPresentTbl_PackIndexLast(GameSecret.Get_PackOpenCnt(), bEnd);
}
