/*
 * Plays the board of task_FBFriendInvites by touches and keys, from ticking friends to the recipes
 * earned by those who play. Open sets up the network, the recruited friends and the recipes
 * already received before it enters the board; a test then sets End or Delay on _network to choose
 * how later requests go. Invitations and Names read what is on the screen, while the getters of
 * keluSaveData show what was kept. The last two tests enter the notices task_FBFriendKokuchi and
 * PopUp_FBKokuchi_Ranking directly, without the board.
 */
using static Kelu.Game.GameSecret;
using static Kelu.Game.keluSaveData;
using static Kelu.Tests.HandOnButtons;

namespace Kelu.Tests;

/// <summary>The board on which friends are invited, the notice before it, and the recipes that friends earn.</summary>
public sealed class InvitationTests : UiTest
{
    SampleFriends _network = null!;

    task_FBFriendInvites _board = null!;

    /// <summary>
    /// Single throws unless exactly one text ends in "/10", so this can only be read while the
    /// counter is shown.
    /// </summary>
    static string Invitations =>
        Scenes.FindAll<qzFontText>().Select(static text => text.GetText()).Single(static text => text.EndsWith("/10"));

    /// <summary>
    /// A short or filtered page has fewer rows than PageLength. Find gives null for the missing
    /// ones, and OfType drops them.
    /// </summary>
    static IEnumerable<string> Names => Enumerable.Range(0, FriendList.PageLength)
        .Select(static row => Scenes.Find($"Friend{row}")).OfType<SceneObject>()
        .Select(static row => row.GetInTree<qzFontText>()!.GetText());

    [Fact]
    public void FriendsOnSeveralPagesAreInvitedTogether()
    {
        Open();
        // Rows are numbered afresh on each page, so Friend0 after PageNext is friend 5. The two
        // taps on Friend3 tick and untick, which leaves two friends chosen.
        Tap("Friend1", "PageNext", "Friend0", "Friend3", "Friend3");
        // The wheel turns back to the first page, where Anna stands first, and the count still
        // includes the tick from the second.
        Hand.TurnWheel(1);
        Hand.Wait(0.5f);
        Assert.Equal(("2/10", "Anna Lindqvist"), (Invitations, Names.First()));
        Tap("Send");
        Hand.WaitUntil(_board.IsEnd);
        string[] chosen = [SampleFriends.IdOf(1), SampleFriends.IdOf(5)];
        Assert.Equal(chosen, _network.Letters.Single().To);
        Assert.Equal(chosen, GET_SAVE_FB_INVITE_FREIND());
    }

    [Fact]
    public void AfterAFailureEverybodyIsStillTickedForAnotherTry()
    {
        Open();
        Tap("Friend2");
        _network.End = SocialEnd.Failed;
        // The second tap is for the news that it failed. Whoever has cancelled it knows that.
        Tap("Send", "OK");
        _network.End = SocialEnd.Cancelled;
        // A cancel opens no window to close. Ticking and unticking Friend3 shows that the board
        // takes touches again, and leaves the count at Friend2 alone.
        Tap("Send", "Friend3", "Friend3");
        Assert.Equal(("1/10", false), (Invitations, _board.IsEnd()));
        _network.End = SocialEnd.Done;
        Tap("Send");
        Hand.WaitUntil(_board.IsEnd);
        Assert.Single(_network.Letters);
    }

    [Fact]
    public void TenInvitationsCountInAll()
    {
        // The numbers 20 to 28 are nine friends already invited, which leaves one place of ten.
        for (int i = 20; i < 29; i++) SET_SAVE_FB_INVITE_FREIND(SampleFriends.IdOf(i));
        Open();
        Hand.WaitUntil(static () => IsOffered("Friend0"));
        Assert.Equal(("9/10", false), (Invitations, IsOffered("Send")));
        Tap("Friend0");
        // With the tenth place taken, a ticked friend can still be unticked but no other can be
        // ticked. Unticking Friend0 below frees the place for Friend1.
        Assert.Equal((true, false), (IsOffered("Friend0"), IsOffered("Friend1")));
        Tap("Friend0", "Friend1");
        Assert.Equal("10/10", Invitations);
    }

    [Fact]
    public void WithoutItsListTheBoardShowsOnlyWhatFriendsBring()
    {
        Open();
        _board.SetFriendListOff();
        // The wait is a fixed time because the test is about a list that must not appear.
        Hand.Wait(4);
        Assert.Equal(("10/10", false, false), (Invitations, IsOffered("Friend0"), IsOffered("Field")));
        Tap("Button_Close");
        Hand.WaitUntil(_board.IsEnd);
    }

    [Fact]
    public void TheListFollowsTheBeginningOfATypedName()
    {
        Open();
        Tap("Friend0", "Friend1", "Field");
        // Capitals find "Anna" too, so the comparison ignores case.
        Hand.Type("AN");
        Hand.Wait(0.5f);
        Assert.Equal(["Anna Lindqvist"], Names);
        // The back key ends the typing alone.
        Hand.Strike(Key.Back);
        Hand.Wait(0.5f);
        // Friends 0 and 1 were ticked before the typing and one tick is left, so narrowing the
        // list to Anna has cost the other.
        Assert.Equal(("1/10", false), (Invitations, _board.IsEnd()));
    }

    [Fact]
    public void TheBoardCanBeLeftWhileFriendsAreStillAwaited()
    {
        Open();
        // This is set before another frame runs, so that the list is still awaited when the back
        // key is struck.
        _network.Delay = float.PositiveInfinity;
        Hand.Wait(3);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(_board.IsEnd, seconds: 2);
    }

    [Fact]
    public void AnInvitationIsNotedAsSoonAsItHasGoneOut()
    {
        // The invitation is read back after a second start, so the save needs a folder on disk.
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Launch.StartServices();
        Open();
        Tap("Friend0", "Send");
        Hand.WaitUntil(() => _network.Letters.Count > 0);
        // Two frames are all the game gets after the letter has gone. An invitation noted only
        // when the board closes would be lost.
        Hand.Frames(2);

        Restart();
        Launch.StartServices();
        Assert.Equal([SampleFriends.IdOf(0)], GET_SAVE_FB_INVITE_FREIND());
    }

    [Fact]
    public void LoggingOutClosesTheBoardAndIsNoErrorAfterAFailedInvitation()
    {
        Open();
        Tap("Friend0");
        _network.End = SocialEnd.Failed;
        Tap("Send", "OK", "LogOut");
        Hand.WaitUntil(static () => Scenes.Find("OK") != null);
        // The news of a failure has an OK as well, so the text has to prove that this window tells
        // of the log-out.
        Assert.Contains(Scenes.FindAll<qzFontText>(),
            static text => text.GetText() == keluTextTable.Get(eKELU_TEXT.FB_LOGOUT_OK));
        Tap("OK");
        Hand.WaitUntil(_board.IsEnd);
        Assert.False(keluFacebook.FB_IsLogin());
    }

    [Theory]
    [InlineData(SocialEnd.Done, "Button_Close")]
    [InlineData(SocialEnd.Cancelled, "OK")]
    [InlineData(SocialEnd.Failed, "OK", "OK")]
    public void WithoutALogInThereAreNoFriends(SocialEnd end, params string[] answers)
    {
        Open(isLoggedIn: false);
        _network.End = end;
        // Button_Close declines the notice before any log-in. Otherwise the first OK starts the
        // log-in, and only a failure brings a second window to close.
        Tap(answers);
        Hand.WaitUntil(_board.IsEnd, seconds: 3);
        Assert.Null(Scenes.Find<FriendList>());
    }

    /// <summary>Whoever has the present for logging in isn't told of it again.</summary>
    [Theory]
    [InlineData("Button_Close")]
    [InlineData("Friend")]
    public void AfterTheLogInTheNoticeLeadsToTheFriends(string answer)
    {
        // Without this mark the present would come up after the log-in, and the taps below would
        // meet the wrong window.
        GameSecret_Item.SetSecretBit_ColAll(task_FB_PresentFunc.GET_PRESENT_CATEGORY, task_FB_PresentFunc.GET_PRESENT_TYPE);
        Open(isLoggedIn: false);
        Tap("OK", answer);
        Hand.WaitUntil(() => answer == "Friend" ? IsOffered("Friend0") : _board.IsEnd());
    }

    /// <summary>The n-th friend earns the n-th recipe. The fourth completes the pack, which is celebrated once.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 0)]
    [InlineData(4, 3)]
    [InlineData(4, 4)]
    public void EveryInvitedFriendWhoPlaysEarnsARecipe(int players, int received)
    {
        Open(players, received);
        TapOnUntil(() => IsOffered("Friend0"));
        // With 2 players and none received, two recipes are handed out; with 4 and 3, only the
        // fourth.
        int open = Math.Max(players, received);
        // TakeWhile stops at the first closed recipe, so a gap in the order would lower the count.
        Assert.Equal(open, FB_RECIPE_TBL.TakeWhile(keluGameInfo.IsRecipeOpenCntl).Count());
        // The mark is set when the fourth recipe is handed out here. With all four received
        // beforehand there is nothing to celebrate and it stays unset.
        Assert.Equal(received == 3, GET_SAVE_FB_PACK_GET());
    }

    [Fact]
    public void WhatFriendsBringOutlivesTheWindow()
    {
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Launch.StartServices();
        Open(players: 1);
        TapOnUntil(static () => IsOffered("Friend0"));
        Tap("Friend0", "Send");
        Hand.WaitUntil(_board.IsEnd);

        Restart();
        Launch.StartServices();
        // Friend 0 is noted through Recruit and is no longer in the list, so the row Friend0 that
        // was tapped is friend 1.
        Assert.Equal([SampleFriends.IdOf(0), SampleFriends.IdOf(1)], GET_SAVE_FB_INVITE_FREIND());
        Assert.True(keluGameInfo.IsRecipeOpenCntl(FB_RECIPE_TBL[0]));
    }

    /// <summary>The title then celebrates the last one.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void ADueRecipeCanBeHandedOutWithoutTheBoard(int received)
    {
        Open(players: 4, received, enter: task_FBFriendInvites.EntryFBFriendInvites_RecipeGet);
        TapOnUntil(_board.IsEnd);
        // Four recipes may be due, but this way in hands out one: from 0 received to 1, or from 3
        // to 4.
        Assert.Equal(received + 1, FB_RECIPE_TBL.Count(keluGameInfo.IsRecipeOpenCntl));
        Assert.Null(Scenes.Find<FriendList>());
        Assert.Equal(received == 3, Menu_Title.LoadFBRecipeComplete());
    }

    [Theory]
    [InlineData(SocialEnd.Done, task_FBFriendKokuchi.eSTATE.LOGIN)]
    [InlineData(SocialEnd.Failed, task_FBFriendKokuchi.eSTATE.ERROR)]
    [InlineData(SocialEnd.Cancelled, task_FBFriendKokuchi.eSTATE.CANCEL)]
    public void TheNoticeLogsInAndTellsHowThatWent(SocialEnd end, task_FBFriendKokuchi.eSTATE status)
    {
        SampleFriends.Attach().End = end;
        var notice = task_FBFriendKokuchi.EntryFBFriendKokuchi(task_FBFriendKokuchi.Template, Page, Vector3.Zero);
        notice.SetSkipLoginPressent();
        Tap("LogIn");
        // A cancelled log-in ends without a message, so there is no OK to wait for.
        if (end != SocialEnd.Cancelled) Tap("OK");
        Hand.WaitUntil(notice.IsEnd);
        Assert.Equal(status, notice.GetStatus());
    }

    [Fact]
    public void TheRankingsNoticeLogsInWithoutAnotherQuestion()
    {
        SampleFriends.Attach();
        var notice = PopUp_FBKokuchi_Ranking.SetInit(PopUp_FBKokuchi_Ranking.Template, Page, Vector3.Zero, null);
        // Log in, read that it worked, and take the present for it.
        Tap("OK", "OK", "OK");
        TapOnUntil(() => task_PopUpCom.CheckEnd(notice));
        Assert.True(task_FB_PresentFunc.CheckHavePresent());
        // The notice has loaded the friends as well; three is the number who play when a test
        // doesn't set Players.
        Assert.Equal(3, keluFacebook.GetListOfFriendsOnApp().Count);
    }

    /// <summary>
    /// The recruits and the open recipes must be in place before the board is entered, as it works
    /// out from them what is due. Without another entry the full board is used.
    /// </summary>
    void Open(
        int players = 0, int received = 0, bool isLoggedIn = true,
        Func<SceneObject, SceneObject, Vector3, task_FBFriendInvites>? enter = null)
    {
        _network = isLoggedIn ? SampleFriends.AttachLoggedIn() : SampleFriends.Attach();
        _network.Recruit(players);
        foreach (var recipe in FB_RECIPE_TBL.Take(received)) keluGameInfo.recipeOpenCntl(recipe);
        _board = (enter ?? task_FBFriendInvites.EntryFBFriendInvites)(
            task_FBFriendInvites.Template!, Ui.Group(null, "Screen"), new(0, -15, -6));
    }

    /// <summary>
    /// Each button is awaited before it is tapped, so one call can lead through windows that open
    /// one after another.
    /// </summary>
    void Tap(params string[] buttons)
    {
        foreach (string button in buttons) Hand.TapWhenOffered(button);
    }
}
