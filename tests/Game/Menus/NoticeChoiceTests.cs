/*
 * Checks which notice the top menu's chooser picks, and whether it comes as a board that waits for
 * an answer or as a toast that leaves the chooser already finished. The constructor resets the
 * save and starts a contest. OpenMenu then enters a chooser with given odds, and Toast reads back
 * what was shown.
 */
using static Kelu.Game.task_TopMenu_Kokuchi;

namespace Kelu.Tests;

public sealed class NoticeChoiceTests : UiTest
{
    const int Always = 100, Never = -1;

    public NoticeChoiceTests()
    {
        keluSaveData.InitKeluSAVEdata();
        keluGameInfo.setKeluDefData();
        for (var recipe = RECIPE_NO_DEF._001; recipe < RECIPE_NO_DEF.MAX; recipe++) keluGameInfo.DelSave_RecipeOpen(recipe);
        SampleContest.Begin();
    }

    static GAME_NO_DEF Contest => keluRankingServer.GetCurrentChallengeMG();

    /// <summary>
    /// Takes the last text that isn't empty under any title tag and gives null while there is none,
    /// so the waits below can poll it.
    /// </summary>
    static string? Toast => Scenes.FindAll<task_TitleTag>().SelectMany(static tag => tag.Object.GetAllInTree<qzFontText>())
        .Select(static text => text.GetText()).LastOrDefault(static text => text != "");

    task_TopMenu_Kokuchi OpenMenu(int chance)
    {
        var chooser = EntryKokuchi(Template, GAME_NO_DEF.NONE, Contest, keluFunc_Menu.ReadKelu_MGIcon(Contest));
        // The odds are replaced on the entered chooser before its first frames run, so they apply
        // to the choice made there.
        chooser.PAR_CHALLENGE_NOT_PLAY_RANKING_NORMAL = chooser.PAR_CHALLENGE_RANKING_NORMAL = chance;
        chooser.PAR_OTAMESHI = Always;
        Hand.Frames(2);
        return chooser;
    }

    [Fact]
    public void OneThingIsAnnouncedOnABoardAndTheNextInAToast()
    {
        SampleFriends.Attach();
        var chooser = OpenMenu(Always);
        Hand.Wait(1);
        Hand.Tap("OK");
        Hand.WaitUntil(chooser.IsEnd, seconds: 2);
        Assert.Equal(eKOKUCHI_MODE.FB_LOGIN, chooser.IsTouchOn(out _));
        Hand.WaitUntil(() => Toast == keluTextTable.Get(eKELU_TEXT.TMN_CHALLENGE_RANKING), seconds: 5);
        chooser.Release();
        Hand.Frames();

        // A toast needs no answer, so this menu has ended within the two frames of OpenMenu.
        Assert.True(OpenMenu(Always).IsEnd());
        Assert.Equal(keluTextTable.Get(eKELU_TEXT.OTM_KOKUCHI), Toast);
    }

    [Theory]
    [InlineData(Always, keluGameInfo.CHALLENGE_SCORE_NONE, true)]
    [InlineData(Never, keluGameInfo.CHALLENGE_SCORE_NONE, false)]
    [InlineData(Always, 500, false)]
    public void AContestIsAnnouncedByChanceToThoseWithoutAScore(int chance, int score, bool isAnnounced)
    {
        keluGameInfo.SetChallengScore(Contest, score);
        var chooser = OpenMenu(chance);
        Assert.Equal(!isAnnounced, chooser.IsEnd());
        // The expectation rests on the score alone: the first two cases share it although only the
        // first announces anything.
        Assert.Equal(score < 0, _MenuSystem.GET_MM_EVENTCHALLENGE_KOKUCHIONE());
        if (isAnnounced) return;
        Hand.WaitUntil(() => Toast == keluTextTable.Get(eKELU_TEXT.OTM_KOKUCHI), seconds: 5);
    }
}
