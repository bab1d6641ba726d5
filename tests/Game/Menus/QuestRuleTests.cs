/*
 * Covers how a finished play or tasting counts towards the accepted quest, and how the quest line
 * chooses its next row, recipes and utensil colours. Accept puts a quest with known recipes into
 * the save. Play then writes the result into the shared state of _MenuSystem and lets Quest_Main
 * judge it, so whatever a play depends on has to be set before that call. The tests read the
 * counts of the three sub-quests back from the save.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.RECIPE_RANK_DEF;
using Extra = Kelu.Game.Quest_PatternTbl_Ex;
using Main = Kelu.Game.Quest_PatternTbl;
using Status = Kelu.Game.Quest_Main.eQUEST_STATUS;

namespace Kelu.Tests;

public sealed class QuestRuleTests : SaveTest
{
    public QuestRuleTests() => StartSave();

    /// <summary>Accepts a row whose sub-quests name recipe 5, or the pair of 5 and 7.</summary>
    static void Accept<TLine>(int row) where TLine : IQuestLine
    {
        QuestLine<TLine>.SetSaveNowQuest(row);
        QuestLine<TLine>.Answer(true);
        for (int idx = 0; idx < 3; idx++)
        {
            // Both slots are filled for each sub-quest whatever the row asks, and after the
            // answer, so these recipes are the ones that stand.
            QuestLine<TLine>.SetSaveSelectRecipeMain(idx, 5);
            QuestLine<TLine>.SetSaveSelectRecipeSub(idx, 7);
        }
    }

    /// <summary>
    /// The judging call belongs to Quest_Main, yet it also counts for an extra quest begun with
    /// SetSaveQuestEx_Go; two tests below rely on that. The bromAte flag is only ever set here, so
    /// a play without it doesn't clear an earlier one.
    /// </summary>
    static void Play(int main, int side = 0, RECIPE_RANK_DEF rank = NORMAL, bool bromAte = false)
    {
        SET_NEW_PLAY_RECIPENO_MAIN((RECIPE_NO_DEF)main);
        SET_NEW_PLAY_RECIPENO_SUB((RECIPE_NO_DEF)side);
        SET_NEW_PLAY_RECIPE_RESULT(rank);
        if (bromAte) SET_NEW_QUEST_BROMGOCHISOU();
        Quest_Main.SetQuestClear();
    }

    /// <summary>
    /// Each digit is the count of one sub-quest. On row 0, recipe 5 alone with NORMAL gives "100",
    /// while GOOD together with bromAte fills all three. Adding 7 as the side dish spoils them all,
    /// because that row wants 5 by itself. Row 2 accepts 5 as the side dish, and row 3 takes the
    /// pair in either order, so 7 with 5 counts but 5 with 9 doesn't.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 0, NORMAL, false, "100")]
    [InlineData(0, 5, 0, GOOD, true, "111")]
    [InlineData(0, 5, 7, PERFECT, true, "000")]
    [InlineData(0, 9, 0, PERFECT, true, "000")]
    [InlineData(2, 9, 5, GOOD, false, "010")]
    [InlineData(2, 9, 0, PERFECT, false, "001")]
    [InlineData(3, 7, 5, NORMAL, false, "001")]
    [InlineData(3, 5, 9, NORMAL, false, "000")]
    public void APlayCountsForWhatAsksForIt(int row, int main, int side, RECIPE_RANK_DEF rank, bool bromAte, string counts)
    {
        Accept<Main>(row);
        Play(main, side, rank, bromAte);
        Assert.Equal(counts, string.Concat(Enumerable.Range(0, 3).Select(Main.GetSaveClearCnt)));
        // A play that counts for nothing leaves -1 instead of the row number.
        Assert.Equal(counts == "000" ? -1 : row, GET_NEW_QUEST_CLEARNO());
        // The present falls due only when the play has completed all three sub-quests.
        Assert.Equal(counts == "111", Quest_Main.GetAfterPresentOn() != RECIPE_NO_DEF.NONE);
    }

    /// <summary>
    /// The grade needed depends on the row: NORMAL is enough on row 3 but not on row 9, which wants
    /// GOOD.
    /// </summary>
    [Theory]
    [InlineData(1, MINIGAMESCORE.MAX, 1)]
    [InlineData(3, MINIGAMESCORE.NORMAL, 1)]
    [InlineData(3, MINIGAMESCORE.BAD, 0)]
    [InlineData(9, MINIGAMESCORE.NORMAL, 0)]
    [InlineData(9, MINIGAMESCORE.GOOD, 1)]
    public void ATastingCountsByItsGradeAndNotAsCooking(int row, MINIGAMESCORE grade, int count)
    {
        Accept<Extra>(row);
        SET_NEW_PLAY_RECIPENO_MAIN_GOCHI((RECIPE_NO_DEF)5);
        SET_NEW_PLAY_GOCHISOUMODE(grade);
        Quest_Main_Ex.SetQuestClear();
        Assert.Equal([count, 0, 0], Enumerable.Range(0, 3).Select(Extra.GetSaveClearCnt));
    }

    [Fact]
    public void ADishThatIsTastedAfterCookingCountsForBoth()
    {
        Accept<Extra>(3);
        Quest_Main_Ex.SetSaveQuestEx_Go();
        SET_MENU_MODE_CALLME(MENUCHOICE_MODE.GOCHISOU_MODE);
        SET_NEW_PLAY_RECIPENO_MAIN_GOCHI((RECIPE_NO_DEF)5);
        SET_NEW_PLAY_GOCHISOUMODE(MINIGAMESCORE.GOOD);
        // One judging counts both deeds: the tasting goes to the first sub-quest and the cooking
        // of the same recipe to the second.
        Play(5);
        Assert.Equal([1, 1, 0], Enumerable.Range(0, 3).Select(Extra.GetSaveClearCnt));
    }

    [Fact]
    public void ATastingBeforeTheRequestDoesNotCountForIt()
    {
        SET_NEW_PLAY_RECIPENO_MAIN_GOCHI((RECIPE_NO_DEF)5);
        SET_NEW_PLAY_GOCHISOUMODE(MINIGAMESCORE.GOOD);
        Accept<Extra>(3);
        Quest_Main_Ex.SetSaveQuestEx_Go();
        // The quest doesn't name recipe 9, so a count could come only from the tasting recorded
        // before the request.
        Play(9);
        Assert.Equal(0, Extra.GetSaveClearCnt(0));
    }

    [Fact]
    public void ALineWithNothingLeftToPayTakesNoMorePlays()
    {
        Accept<Main>(0);
        Main.SetQuestPresentTbl_PackIndexLast();
        for (int idx = 0; idx < 3; idx++) Main.SetSaveClearCnt(idx, 0);
        // This play has both recipes, the top rank and bromAte, so a count of zero can't be blamed
        // on a poor play.
        Play(5, 7, PERFECT, bromAte: true);
        Assert.Equal((-1, false), (GET_NEW_QUEST_CLEARNO(), Enumerable.Range(0, 3).Any(idx => Main.GetSaveClearCnt(idx) > 0)));
    }

    [Fact]
    public void NeitherTheDojoNorTheOtherLinesTurnCounts()
    {
        Accept<Main>(0);
        SET_QUEST_SKIPRECIPE();
        // The same play scores "100" on this row in the cases above; here the skip flag alone
        // holds it back.
        Play(5);
        CLR_QUEST_SKIPRECIPE();
        Accept<Extra>(0);
        Quest_Main_Ex.SetSaveQuestEx_Go();
        Play(5);

        Assert.Equal((0, 1), (Main.GetSaveClearCnt(0), Extra.GetSaveClearCnt(2)));
        Assert.Equal((Status.NONE, Status.PLAY), (Quest_Main.GetQuestStatus(), Quest_Main.GetQuestStatus_Ex()));
    }

    /// <summary>
    /// Rows 0, 15, 22, 29, 36 and 43 pay recipes. With no recipe left, row 14 is followed by 16
    /// instead of 15; with no colour left, row 0 jumps straight to 15. After 47 the line returns to
    /// 43, and it gives -2 once no recipe remains to be paid there.
    /// </summary>
    [Theory]
    [InlineData(0, true, true, 1)]
    [InlineData(0, true, false, 15)]
    [InlineData(14, false, true, 16)]
    [InlineData(47, true, true, 43)]
    [InlineData(47, false, true, -2)]
    [InlineData(43, true, false, 43)]
    public void RowsWithNothingToPayAreSkipped(int now, bool recipesLeft, bool coloursLeft, int next) =>
        Assert.Equal(next, Main.setQuest_Next(now, recipesLeft ? RECIPE_NO_DEF._001 : RECIPE_NO_DEF.NONE, !coloursLeft, true));

    [Fact]
    public void EveryQuestNamesOpenRecipesAndNoneTwice()
    {
        for (int row = 0; row < Main.EndRow; row++)
        {
            Main.SetSaveNowQuest(row);
            Main.MakeQuestData();
            // Sub-quests with a single recipe have NONE as their side dish, which would otherwise
            // look like a repeated name.
            var named = Enumerable.Range(0, 3).Select(Main.RecipesOf).SelectMany(pair => new[] { pair.Main, pair.Side })
                .Where(recipe => recipe != RECIPE_NO_DEF.NONE).ToList();
            Assert.True(Main.IsSaveDataOK());
            Assert.Distinct(named);
            Assert.All(named, recipe => Assert.True(keluGameInfo.IsRecipeOpenCntlEx(recipe)));
        }
    }

    [Fact]
    public void ColoursAreSpreadEvenlyOverTheUtensils()
    {
        var given = new List<eTOOL_CHG_COLOR_DEF>();
        for (int i = 0; i < ToolColorTbl.c_iQUEST_TOOL_COLOR_MAX; i++)
        {
            given.Add(Quest_Main.SearchTool());
            // Each colour is stored before the next search, so that the search sees it; no utensil
            // may come up twice in the whole round.
            GameSecret_Item.SetItem_ToolColor(given[^1]);
        }
        Assert.Distinct(given);
    }
}
