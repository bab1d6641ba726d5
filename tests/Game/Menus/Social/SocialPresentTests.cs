/*
 * Checks the presents for logging in and for coming by an invitation through the coins,
 * ingredients and recipes in the save. A present is given within the first frames of its board,
 * and the taps afterwards only lead through the display, so the tests compare the save both before
 * and after them. The present for logging in needs a saved user id and is given once. The
 * constructor attaches a network but logs nobody in.
 */
using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

public sealed class SocialPresentTests : UiTest
{
    const RECIPE_NO_DEF Recipe = RECIPE_NO_DEF._063;

    public SocialPresentTests() => SampleFriends.Attach();

    /// <summary>
    /// The first and the last value of the enum are left out of the sum.
    /// </summary>
    static int Ingredients =>
        Enum.GetValues<keluFoodon.eFOODON_TYPE>()[1..^1].Sum(static kind => GET_SAVE_FOODON_COUNT(kind));

    /// <summary>What the first log-in of a version earns beyond the present is a game and an ingredient.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThePresentForLoggingInIsGivenOnceAndAllAtOnce(bool isFirstLogIn)
    {
        // The saved id is what counts as having logged in. Without it the board ends at once, as
        // the next test shows.
        SET_SAVE_FB_USERID(SampleFriends.Me);
        // The game and the ingredients are read before SetInit, because the board changes both.
        var game = keluFacebook.GetFBLogin_GetMGNo();
        int ingredients = Ingredients;
        var board = task_FB_PresentFunc.SetInit(task_FB_PresentFunc.Template, Page, isFirstLogIn);
        // Nothing is lost if the game is closed before the player takes it.
        Hand.Frames(2);

        Assert.Equal((200, ingredients + (isFirstLogIn ? 1 : 0)), (GET_SAVE_PLAY_KELUCOIN(), Ingredients));
        Assert.Equal(isFirstLogIn, keluGameInfo.GetChallengScore(game) == keluGameInfo.CHALLENGE_SCORE_OPEN);
        Hand.TapWhenOffered("OK");
        TapOnUntil(board.CheckEnd);
        Assert.Equal((200, ingredients + (isFirstLogIn ? 1 : 0)), (GET_SAVE_PLAY_KELUCOIN(), Ingredients));

        var again = task_FB_PresentFunc.SetInit(task_FB_PresentFunc.Template, Page, isFirstLogIn);
        Hand.Frames(2);
        // The second board is over without a tap, since the present has already been received.
        Assert.True(again.CheckEnd());
    }

    [Fact]
    public void NobodyIsGivenAPresentWithoutHavingLoggedIn()
    {
        var board = task_FB_PresentFunc.SetInit(task_FB_PresentFunc.Template, Page, true);
        Hand.Frames(2);
        Assert.Equal((true, false), (board.CheckEnd(), task_FB_PresentFunc.CheckHavePresent()));
    }

    [Fact]
    public void AllRecipesAreCelebratedWithoutAPresent()
    {
        var board = task_FB_PresentFunc.SetInit(task_FB_PresentFunc.Template, Page, false);
        // This mode celebrates the recipes only: it sets the mark for the pack, and leaves the
        // coins at 0 and the present still to be had.
        board.SetMode_FBRecipeComplete();
        Hand.TapWhenOffered("OK");
        TapOnUntil(board.CheckEnd);
        Assert.Equal((0, false, true),
            (GET_SAVE_PLAY_KELUCOIN(), task_FB_PresentFunc.CheckHavePresent(), GET_SAVE_FB_PACK_GET()));
    }

    [Theory]
    [InlineData(100, RECIPE_NO_DEF.NONE)]
    [InlineData(0, Recipe)]
    [InlineData(100, Recipe)]
    [InlineData(0, RECIPE_NO_DEF.NONE)]
    public void WhoeverComesByAnInvitationIsWelcomed(int coins, RECIPE_NO_DEF recipe)
    {
        // The recipe starts closed, so that finding it open proves the present gave it.
        keluGameInfo.SetSave_RecipeOpen(Recipe, 0);
        var present = task_GetPresent_Recipe.Entry(
            task_GetPresent_Recipe.Template, Page, coins, recipe, task_GetPresent.Load(Recipe));
        Hand.Frames(2);
        AssertGiven();
        TapOnUntil(present.IsEnd);
        AssertGiven();
        Assert.Empty(present.Object.Children.ToArray());

        // The mark of the invitation's present is set if coins or a recipe were given. With 0
        // coins and no recipe it stays unset.
        void AssertGiven() => Assert.Equal(
            (coins, recipe != RECIPE_NO_DEF.NONE, coins > 0 || recipe != RECIPE_NO_DEF.NONE),
            (GET_SAVE_PLAY_KELUCOIN(), keluGameInfo.IsRecipeOpenCntl(Recipe), IS_SAVE_FB_INVITE_PRESENT()));
    }

    [Fact]
    public void TheMarkOfThePresentLeavesAsSoonAsItIsReceived()
    {
        var mark = task_FB_PresentIcon.SetPresentON(Buttons.Round(Page, Symbol.Star).Ready(), Vector3.Zero);
        Hand.Wait(2);
        Assert.Single(mark.Object.Children.ToArray());
        // The bit is set without a board, so the mark has to notice the change by itself.
        GameSecret_Item.SetSecretBit_ColAll(task_FB_PresentFunc.GET_PRESENT_CATEGORY, task_FB_PresentFunc.GET_PRESENT_TYPE);
        Hand.WaitUntil(() => !mark.Object.Active, seconds: 1);
    }
}
