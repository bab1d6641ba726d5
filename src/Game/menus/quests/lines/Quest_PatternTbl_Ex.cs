namespace Kelu.Game;

/// <summary>The extra quests, which take turns with the main ones and pay diary seals.</summary>
public sealed partial class Quest_PatternTbl_Ex : QuestLine<Quest_PatternTbl_Ex>, IQuestLine
{
    static qzSaveData.KELU_SAVE_QUEST_INFO? IQuestLine.Record => keluSaveData.getKeluSAVEdata()?.m_strQuestInfo_Ex;

    /// <summary>It is this line's turn.</summary>
    public static bool GetSaveQuestOn() => keluSaveData.getKeluSAVEdata()?.m_strQuestInfo_Ex.m_bQuestOn ?? false;

    public static void MakeSaveBuff()
    {
        if (keluSaveData.getKeluSAVEdata() is { } save)
            makeSaveBuff_QuestEx(save);
    }

    public static void makeSaveBuff_QuestEx(qzSaveData.KELU_SAVE_DATA save)
    {
        save.m_strQuestInfo_Ex.m_bQuestOn = false;
        save.m_strQuestInfo_Ex.m_sbQuestCnt = 0;
        Reset(save.m_strQuestInfo_Ex);
    }

    /// <summary>Gives a save from before the extra quests their record.</summary>
    public static void reMakeSaveBuff(qzSaveData.KELU_SAVE_DATA save)
    {
        if (qzSystem.GetVersion_Int(save.m_strVersion_Kelu ?? "") < qzSystem.GetVersion_Int("1.2.0"))
            makeSaveBuff_QuestEx(save);
    }
}
