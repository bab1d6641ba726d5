/*
 * Pins down the reward tables of the main and extra quest lines, the test of whether a saved quest
 * is sound, and the repair of lines whose rewards are missing. The unqualified calls go to the
 * main line, while those to the extra line carry its class name. Each line keeps its own progress
 * in the save.
 */
using static Kelu.Game.QuestLine<Kelu.Game.Quest_PatternTbl>;
using static Kelu.Game.Quest_PatternTbl;

namespace Kelu.Tests;

public class QuestTableTests : NewPlayerTest
{
    [Fact]
    public void TheLinesPayExactlyTheRewardsThatExist()
    {
        Assert.Equal([0, 15, 22, 29, 36, 43], Enumerable.Range(0, 48).Where(row => GetQuestPresentTbl(row).m_iIsGetRecipe == 1));
        // The range drops the first and last enum values and leaves the three kinds that are
        // counted.
        Assert.Equal([6, 42, 30], Enum.GetValues<Quest_Main.eQUEST_ITEM_TYPE>()[1..^1].Select(Quest_Main.GetClear_ItemCnt));
        // Each further pack moves the last row on by seven, from 12 to 47, and the seventh value
        // stays at 47.
        Assert.Equal(
            [12, 19, 26, 33, 40, 47, 47],
            Enumerable.Range(0, 7).Select(packs => GetQuestPresentTbl_PackIndexLast(packs, false)));
        Assert.Equal(
            (48, 30),
            (GetQuestPresentTbl_PackIndexLast(true), Quest_PatternTbl_Ex.GetQuestPresentTbl_PackIndexLast(true)));
        Assert.Equal([13, 14], Enumerable.Range(0, 20).Where(row => !IsQuestPresentTbl_Recipe(row)));

        // The last entry of each table is left out of the check.
        var subQuests = c_clsQuestTbls[..^1].Concat(Quest_PatternTbl_Ex.c_clsQuestTbls[..^1])
            .SelectMany(quest => quest.m_clsInfos);
        Assert.All(subQuests, info => Assert.InRange(GetDetail(info!.m_iCategory, info.m_iLevel).m_iPlayNum, 1, 5));
    }

    [Fact]
    public void AQuestIsSoundOnceItHasTheRecipesThatItNames()
    {
        Assert.False(IsSaveDataOK());
        SetSaveNowQuest(3);
        for (int idx = 0; idx < 3; idx++)
            SetSaveSelectRecipeMain(idx, 5);
        // The main recipes alone aren't enough, because the third sub-quest of row 3 asks for a
        // pair; the side dish below completes it.
        Assert.False(IsSaveDataOK());

        SetSaveSelectRecipeSub(2, 7);
        Assert.True(IsSaveDataOK());
        Assert.Equal((-1, -1), (Quest_PatternTbl_Ex.GetSaveNowQuest(), Quest_PatternTbl_Ex.GetSaveSelectRecipeMain(0)));

        SetQuestPresentTbl_PackIndexLast();
        // Jumping to the last row moves the line without making its data sound; SetFullOpenData
        // does that.
        Assert.Equal((47, false), (GetSaveNowQuest(), IsSaveDataOK()));
        SetFullOpenData();
        Assert.True(IsSaveDataOK());
    }

    [Fact]
    public void TheRepairRepeatsTheQuestsWhoseRewardsAreMissing()
    {
        Assert.False(Quest_Main.SetQuest_BugCheck());

        GameSecret_Item.DebugSecretItem();
        GameSecret_Item.SetSecret_Direct(SECRET_ITEM_CATEGORY.TOOL, 0, 7);
        GameSecret_Item.SetSecret_Direct(SECRET_ITEM_CATEGORY.SEAL, 0, 4);
        for (int found = 0; found < 5; found++)
            GameSecret.Set_Quest_RecipeOpen(GameSecret.Get_Quest_RecipeOpen());
        SetFullOpenData();
        Quest_PatternTbl_Ex.SetFullOpenData();

        // Both lines stand at their end while the stored rewards fall short, so the repair sends
        // them back, to row 42 and row 27.
        Assert.True(Quest_Main.SetQuest_BugCheck());
        Assert.Equal((42, 27, 99), (GetSaveNowQuest(), Quest_PatternTbl_Ex.GetSaveNowQuest(), GetSaveClearCnt(2)));
    }
}
