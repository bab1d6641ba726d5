/*
 * Follows achievements from the saved counts to the scene that shows them. The table answers in
 * two ways: GetReached judges the saved totals, and TakeJustReached hands over what the latest
 * play hit and forgets it. ComeFromADish sets up a finished dish and changes to the achievement
 * scene, where new ones are revealed in a window before the player moves on to the book. The
 * remaining test opens that scene directly and leaves it with the back key.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.eJISSEKI_LIST;
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

public sealed class AchievementTests : BookTest
{
    static Menu_JissekiWindow? Window => Scenes.Find<Menu_JissekiWindow>();

    [Fact]
    public void ACountReachesAllUpToItAndAPlayOnlyWhatItHits()
    {
        StartSave();
        Assert.Empty(Menu_JissekiTbl.GetReached());
        keluSaveData.SET_SAVE_PLAY_RECIPETYPE(30);
        keluSaveData.SET_SAVE_PLAY_BROMGOCHISOU(16);
        Assert.Equal([_RECIPETYPE_01, _RECIPETYPE_05, _RECIPETYPE_15, _RECIPETYPE_30, _HAKKENCLEAR_01, _HAKKENCLEAR_03],
            Menu_JissekiTbl.GetReached());

        // A play has to hit a threshold exactly: 7 lies between 5 and 15 and brings nothing, while
        // 25 and 100 each match one.
        SET_NEW_PLAY_RECIPETYPE(7);
        SET_NEW_PLAY_RECIPEMAKE(25);
        SET_NEW_PLAY_COMBITYPE(100);
        Assert.Equal([_RECIPEMAKE_025, _COMBITYPE_100], Menu_JissekiTbl.TakeJustReached());
        Assert.Empty(Menu_JissekiTbl.TakeJustReached());
    }

    [Fact]
    public void AfterADishItsQuestIsJudgedAndItsAchievementsAreShownOneByOneUntilThePlayerGoesOn()
    {
        StartGame();
        Quest_PatternTbl.SetSaveNowQuest(0);
        Quest_PatternTbl.SetSaveIsOrder(1);
        // The order asks for recipe 5, the same one cooked below, so the quest is cleared once.
        Quest_PatternTbl.SetSaveSelectRecipeMain(0, 5);
        ComeFromADish(() =>
        {
            SET_NEW_PLAY_RECIPENO_MAIN((RECIPE_NO_DEF)5);
            SET_NEW_PLAY_RECIPE_RESULT(RECIPE_RANK_DEF.NORMAL);
            keluSaveData.ADD_SAVE_PLAY_RECIPETYPE();
            keluSaveData.ADD_SAVE_PLAY_RECIPEGOLD();
        });
        Hand.WaitUntil(() => Window != null);
        Assert.Equal(1, Quest_PatternTbl.GetSaveClearCnt(0));
        Assert.Equal(0, CheckedIcons());

        Hand.WaitUntil(() => CheckedIcons() == 1, 10);
        // The long wait shows that the scene doesn't move on by itself.
        Hand.Wait(10);
        Assert.Equal(Menu_JissekiMenu.SceneName, Scenes.Current);
        LeaveBy("Next", MN_COMBI);
        // Checked again after leaving, since judging the quest a second time would raise the count
        // to 2.
        Assert.Equal(1, Quest_PatternTbl.GetSaveClearCnt(0));
    }

    [Fact]
    public void ADishThatBringsNothingLeadsStraightToTheBook()
    {
        StartGame();
        ComeFromADish(static () => { });
        Hand.WaitUntil(() =>
        {
            // Asserted at each poll, so a window that appeared briefly on the way would fail the
            // test too.
            Assert.Null(Window);
            return Scenes.Current == Menu_Combi.SceneName;
        });
    }

    [Fact]
    public void ABadgeExplainsItselfAndTheBackKeyLeadsBackStepByStep()
    {
        StartGame();
        keluSaveData.SET_SAVE_PLAY_RECIPETYPE(5);
        Launch.Open(Menu_JissekiMenu.SceneName);
        Hand.TapUntil("Achievement_01", () => Window != null);
        Assert.True(Window!.IsAppChecker());
        // A total of 5 reaches the thresholds 1 and 5, hence two checked icons.
        Assert.Equal(2, CheckedIcons());
        // The window exists before it is ready for input, so the back key has to wait for this.
        Hand.WaitUntil(() => Window!.IsProcExe());
        Hand.Strike(Key.Back);
        Hand.WaitUntil(() => Window == null);
        Assert.Equal(Menu_JissekiMenu.SceneName, Scenes.Current);
        Hand.Frames(3);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(() => Scenes.Current == Menu_Combi.SceneName);
    }

    static int CheckedIcons() => Scenes.FindAll<Menu_JissekiButton>().Count(icon => icon.IsAppChecker());

    void ComeFromADish(Action cook)
    {
        Launch.Open(Menu_RecipeResult.SceneName);
        Record.m_strPlaySecret = new();
        // Empties what was noted earlier, so that the scene shows just what cook brings about.
        Menu_JissekiTbl.TakeJustReached();
        cook();
        SetMenuChoiceMode(RESULT, JISSEKI);
        Hand.WaitUntil(() => Scenes.Current == Menu_JissekiMenu.SceneName);
    }
}
