namespace Kelu.Game;

/// <summary>What sets one line of quests apart from the other: its rows, its records, what it asks and what it pays.</summary>
public interface IQuestLine
{
    static abstract QuestRow[] Rows { get; }
    static abstract qzSaveData.KELU_SAVE_QUEST_INFO? Record { get; }

    /// <summary>The row that the last play advanced, until a window has shown it; else −1.</summary>
    static abstract int AdvancedRow { get; set; }

    /// <summary>What the last play has advanced is still to be paid.</summary>
    static abstract bool HasDues { get; set; }

    /// <summary>Whether the last play counted for a sub-quest.</summary>
    static abstract bool HasGained(int idx);
    static abstract void SetGained(int idx, bool gained);

    /// <summary>Forgets all that the last play did for this line.</summary>
    static abstract void ForgetResults();
    static abstract void ForgetReward();

    /// <summary>The row to offer after the given one, or instead of it if its save is broken; else one of the two ends.</summary>
    static abstract int NextRow(int nowQuest, bool bSaveDataOk);

    /// <summary>Whether the last play is one that the sub-quest asks for.</summary>
    static abstract bool IsMet(QUEST_INFO_DETAIL detail, int idx);

    /// <summary>Gives the reward of the current row, or puts it by for the next day.</summary>
    static abstract void Pay();

    /// <summary>Tells the turn-taking of the two lines that this line's quest is done.</summary>
    static abstract void PassTurnOn();
}
