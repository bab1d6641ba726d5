/*
 * Checks the board that announces presents, challenges and other news, and the ways in which it
 * ends. Announce builds it under Page, sets its background, lets the test choose what to show and
 * waits for it to open, in that order. CheckEnd tells that the board is over, CheckOKEnd that it
 * was ended by its OK button.
 */
using static Kelu.Game.task_PresentNewsDisp;
using Season = Kelu.Game.keluEvent_Season.EVENT_MODE_DEF;

namespace Kelu.Tests;

public sealed class NoticeBoardTests : UiTest
{
    const GAME_NO_DEF Game = GAME_NO_DEF._614;

    task_PresentNewsDisp Announce(Action<task_PresentNewsDisp> choose)
    {
        var board = SetInit(Template, Page, default);
        board.SetBlackBoard();
        choose(board);
        Hand.Wait(0.6f);
        return board;
    }

    [Theory]
    [InlineData(eMODE_DEF.PRESSENT, true)]
    [InlineData(eMODE_DEF.CHALLENGE_EVENT, true)]
    [InlineData(eMODE_DEF.FBFREIEND, true)]
    [InlineData(eMODE_DEF.FBLOGIN, true)]
    [InlineData(eMODE_DEF.OTAMESHI, false)]
    [InlineData(eMODE_DEF.RESTAURANT, false)]
    public void AnOfferIsTakenByItsButtonAndDeclinedAnywhereElse(eMODE_DEF mode, bool hasOffer)
    {
        var board = Announce(board => board.SetMode(mode));
        // OTAMESHI and RESTAURANT only inform, so they must have no OK button at all.
        Assert.Equal(hasOffer, Scenes.Find("OK") != null);
        Hand.Tap(Corner);
        Hand.WaitUntil(board.CheckEnd, seconds: 1);
        // Tapping beside the button closes the board but must not count as accepting.
        Assert.False(board.CheckOKEnd());
        // The first board is removed and a frame passes, so that the OK tapped below belongs to
        // the second one.
        board.Release();
        Hand.Frames();
        if (!hasOffer) return;

        board = Announce(board => board.SetMode(mode));
        Hand.Tap("OK");
        Hand.WaitUntil(board.CheckOKEnd, seconds: 1);
    }

    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 0)]
    public void ThePlayersFirstCoinsComeForAcceptingAChallenge(bool hasHadCoins, int coins)
    {
        // The flag marks the first coins as already given, so accepting adds 0 instead of 3; the
        // purse is emptied so that nothing else is counted.
        if (hasHadCoins) keluSaveData.SET_SAVE_PLAY_GET_KELUCOIN_FLG();
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(0);
        var board = Announce(static board =>
        {
            board.SetFadeOutOn();
            board.SetMode_ChallegeContest(Game, keluFunc_Menu.ReadKelu_MGIcon(Game));
        });
        Hand.Tap("OK");
        // The coins must be in the save by the time the board reports its end.
        Hand.WaitUntil(board.CheckOKEnd, seconds: 10);
        Assert.Equal(coins, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
    }

    [Fact]
    public void ASeasonWithoutAGameIsNotAnnounced()
    {
        var board = Announce(static board => board.SetChallengeEvent(Season.MAX, Game, null));
        // MAX is no season, so the board is over at once without having been accepted, even though
        // a game was named, and it has built nothing.
        Assert.Equal((true, false), (board.CheckEnd(), board.CheckOKEnd()));
        Assert.Empty(board.Object.Children.ToArray());
    }
}
