/*
 * Plays the weekly pop-ups, the challenge bonus and the announcement of the week's game, by
 * waiting and tapping as a player would. Each pop-up is entered on a shared page made in the
 * constructor, and is then asked how it ended. Coins and the display flag are read from the game's
 * state, so a test sees the effect as well as the closing.
 */
using static Kelu.Game.PP_CBONUS_TYPE;

namespace Kelu.Tests;

public sealed class WeeklyPopUpTests : RankingTest
{
    readonly SceneObject _page;

    public WeeklyPopUpTests()
    {
        Launch.StartServices();
        _page = Ui.Group(null, "Page");
    }

    [Theory]
    [InlineData(COIN_ANIM_A, 300)]
    [InlineData(COIN_ANIM_G, 11)]
    [InlineData(LOSE_ANIM, 0)]
    public void ABonusIsPaidOnceAndClosesAtATap(PP_CBONUS_TYPE type, int coins)
    {
        // Beginning with 5 coins shows that the bonus is added to the purse and does not replace
        // it: COIN_ANIM_G must give 5 + 11 = 16.
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(5);
        var bonus = task_PopUp_ChallengeBonus.Entry(task_PopUp_ChallengeBonus.Template, _page, type, new(0, 0, -8));
        Hand.Wait(4);
        Assert.Equal(5 + coins, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
        Assert.False(bonus.isEnd());
        Hand.Tap(new Vector2(8, 8));
        Hand.WaitUntil(bonus.isEnd, seconds: 2);
        bonus.Release();
        Hand.Frames(2);
        // The purse is read again after the release, since a second payment could come as late as
        // that.
        Assert.Equal(5 + coins, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
        Assert.Empty(_page.Children.ToArray());
    }

    [Fact]
    public void TheWeeksGameIsSoldToWhoLacksIt()
    {
        Learn(current: Contest, last: 2);
        var popUp = Announce();
        Hand.TapUntil("Store", popUp.IsStoreButtonPush, seconds: 3);
        // Pressing the store button neither ends the pop-up nor sets the flag; only the tap that
        // closes it, further down, does both.
        Assert.False(popUp.isEnd() || _MenuSystem.GET_CHALLENGE_RAMKING_MG_DISP_FLAG());
        popUp.Release();

        keluGameInfo.SetChallengScore(Contest, keluGameInfo.CHALLENGE_SCORE_OPEN);
        popUp = Announce();
        // The wait gives a store button time to appear, so that not finding one means something.
        Hand.Wait(1.5f);
        Assert.Null(Scenes.Find("Store"));
        Hand.Tap(new Vector2(8, 8));
        Hand.WaitUntil(popUp.isEnd, seconds: 2);
        Assert.True(_MenuSystem.GET_CHALLENGE_RAMKING_MG_DISP_FLAG());
    }

    [Fact]
    public void TheWeeksGameCanBeChosenByItsIcon()
    {
        Learn(current: Contest, last: 2);
        var popUp = Announce();
        popUp.SetCenterIconPushStart();
        Hand.TapUntil("Contest", popUp.isEnd, seconds: 3);
        Assert.True(popUp.IsCenterIconButtonPush());
    }

    [Fact]
    public void AContestThatThisVersionLacksAsksForANewerOne()
    {
        // Learn is not called here, so the announcement is made without a current contest having
        // been given.
        var popUp = Announce();
        Hand.Wait(1);
        Hand.TapUntil("NG", popUp.isEnd, seconds: 3);
    }

    task_PopUp_ChallengeTarget Announce() =>
        task_PopUp_ChallengeTarget.Entry(task_PopUp_ChallengeTarget.Template, _page, keluFunc_Menu.ReadKelu_WhiteBoard());
}
