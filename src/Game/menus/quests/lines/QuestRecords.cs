using SubQuest = (Kelu.Game.Quest_Main.eQUEST_CATEGORY Category, int Level);

namespace Kelu.Game;

/// <summary>One of the three sub-quests of a quest: its category and its level from 1 to 5.</summary>
public sealed record QUEST_INFO(int m_iCategory = 0, int m_iLevel = 0) : IShared
{
    public int GetCategory() => m_iCategory;
    public int GetLevel() => m_iLevel;
}

/// <summary>What a category and level ask for: the caption, the plays that clear it, and how many recipes it names.</summary>
public sealed record QUEST_INFO_DETAIL(
    int m_iCategory = 0,
    int m_iLevel = 0,
    eKELU_TEXT m_eText = eKELU_TEXT.MAX,
    int m_iPlayNum = 0,
    int m_iUseRecipe = 0) : IShared
{
    public Quest_Main.eQUEST_CATEGORY Category => (Quest_Main.eQUEST_CATEGORY)m_iCategory;

    public int GetCategory() => m_iCategory;
    public int GetLevel() => m_iLevel;
}

/// <summary>Whether a quest pays a recipe (1) or its line's usual reward (0), and the open packs that it needs.</summary>
public sealed record QUEST_PRESENT_TBL(int m_iIsGetRecipe = -1, int m_iNeedPackNum = -1) : IShared;

/// <summary>The sub-quests of one quest; the end marker has none.</summary>
public sealed class QUEST_TBL(QUEST_INFO? first = null, QUEST_INFO? second = null, QUEST_INFO? third = null) : IShared
{
    public readonly QUEST_INFO?[] m_clsInfos = [first, second, third];

    public QUEST_INFO? GetInfo(int no) => m_clsInfos.ElementAtOrDefault(no);
}

/// <summary>A quest as the tables write it down: its sub-quests and its reward on one line.</summary>
public readonly record struct QuestRow(SubQuest First, SubQuest Second, SubQuest Third, int Packs, bool PaysRecipe = false)
{
    public QUEST_TBL ToQuest() => new(ToInfo(First), ToInfo(Second), ToInfo(Third));
    public QUEST_PRESENT_TBL ToPresent() => new(PaysRecipe ? 1 : 0, Packs);

    static QUEST_INFO ToInfo(SubQuest part) => new((int)part.Category, part.Level);
}
