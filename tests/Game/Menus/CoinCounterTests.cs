/*
 * Exercises the counter that animates a change of the purse, and the daily window and price tag
 * that go with it. A counter is made for a reason, which decides the amount. SetChangeAnim then
 * books the change at once and starts the animation, while a self-running counter does both by
 * itself after a delay. Options such as skipping the payment must be set before SetChangeAnim.
 */
using static Kelu.Game.eKELUCOIN;
using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

public sealed class CoinCounterTests : UiTest
{
    task_DispCoin Counter(eKELUCOIN reason) => task_DispCoin.SetInit(reason, task_DispCoin.Template, Page, default)!;

    [Theory]
    [InlineData(0, COIN_CLEAR_QUESTALL, 10)]
    [InlineData(10, COIN_BLIND_PIECE, 0)]
    [InlineData(5, COIN_BLIND_PIECE, 5)]
    public void ASelfRunningCounterPaysOnceWhatCanBePaid(int before, eKELUCOIN reason, int after)
    {
        SET_SAVE_PLAY_KELUCOIN(before);
        var counter = task_DispCoin.SetInit_Auto(reason, task_DispCoin.Template, Page, default, 2, eSYS_LAYER_DEF.eL_2D_LAST)!;
        Hand.Frames(25);
        // The counter is still in its delay after 25 frames, so nothing may be booked yet.
        Assert.Equal(before, GET_SAVE_PLAY_KELUCOIN());
        Assert.True(ReadsRightly(counter.p_FontObj.Object));

        Hand.WaitUntil(counter.CheckAnimEnd);
        // A cleared quest adds 10 to 0. The blind piece takes 10 from 10, but leaves a purse of 5
        // untouched, as it cannot be paid in part.
        Assert.Equal(after, GET_SAVE_PLAY_KELUCOIN());
        Assert.Equal(0, counter.p_BaseObj.LocalScale.X);
    }

    [Theory]
    [InlineData(true, 6)]
    [InlineData(false, 0)]
    public void WhatThePurseCannotHoldBecomesThanks(bool thanksMode, int thanks)
    {
        if (thanksMode) _MenuSystem.SET_MM_MODE_THANKS_COIN();
        else _MenuSystem.CLR_MM_MODE_THANKS_COIN();
        // Only 4 of the 10 coins fit. The other 6 become thanks coins in thanks mode and are
        // dropped without it.
        SET_SAVE_PLAY_KELUCOIN(GET_COIN_MAX() - 4);
        var counter = Counter(COIN_CLEAR_QUESTALL);
        counter.SetChangeAnim();

        Assert.Equal((GET_COIN_MAX(), thanks), (GET_SAVE_PLAY_KELUCOIN(), GET_SAVE_THANQ_COIN_NOW()));
        Assert.Equal(thanksMode, counter.Object.Descendant("Chara2") != null);
        // The figure exists only in thanks mode, so its absence ends the wait too.
        Hand.WaitUntil(() => counter.Object.Descendant("Chara2") is null or { Children.Length: 0 });
    }

    [Fact]
    public void ATicketIsSpentEvenWithAnEmptyPurse()
    {
        SET_SAVE_PLAY_KELUCOIN(0);
        Counter(COIN_AD_TICKET).SetChangeAnim();
        Assert.Equal(1, keluGameInfo.GetSave_OtameshiTicketCnt());
        // The ticket is taken from its own count and not from the purse, so 0 coins must not stop
        // it.
        Counter(COIN_SUB_AD_TICKET).SetChangeAnim();
        Assert.Equal((0, 0), (keluGameInfo.GetSave_OtameshiTicketCnt(), GET_SAVE_PLAY_KELUCOIN()));
    }

    /// <summary>Or a window that closes before the present is gone would bring it once more.</summary>
    [Theory]
    [InlineData(COIN_AD_MOVIE_TICKET_COIN, keluGameInfo.KELU_TICKET_ITEM.COIN_MOVIE)]
    [InlineData(COIN_AD_IMG_TICKET_COIN, keluGameInfo.KELU_TICKET_ITEM.COIN_PICTURE)]
    public void PromisedCoinsAreForgottenAsTheyArePaid(eKELUCOIN reason, keluGameInfo.KELU_TICKET_ITEM promised)
    {
        keluGameInfo.SetSave_OtameshiTicket_Start(promised);
        Counter(reason).SetChangeAnim();
        // No frame passes after SetChangeAnim, so the promise has to be cleared in the same call
        // that pays it.
        Assert.Equal(keluGameInfo.KELU_TICKET_ITEM.NONE, keluGameInfo.GetOtameshiTicket());
    }

    [Fact]
    public void ASkippedCounterMovesInAPauseAndPaysNothing()
    {
        SET_SAVE_PLAY_KELUCOIN(0);
        var counter = Counter(COIN_CLEAR_QUESTALL);
        counter.SetSkipAddCoin();
        counter.SetPauseCnt(1);
        // With time stopped, only a counter that advances by frames can reach its end within the
        // 42 below.
        Time.Scale = 0;
        counter.SetChangeAnim();
        Hand.Frames(42);
        Assert.True(counter.CheckAnimEnd());
        Assert.Equal(0, GET_SAVE_PLAY_KELUCOIN());
    }

    [Fact]
    public void TheDailyWindowPaysThePoorAndClosesByItself()
    {
        SET_SAVE_PLAY_KELUCOIN(9);
        var purse = task_HaveCoinBoard.SetInit(task_HaveCoinBoard.Template, Page);
        var window = DailyPresent_Main.Entry(DailyPresent_Main.Template, Page, default)!;
        Hand.WaitUntil(window.IsEnd);
        purse.SetCoinDisp();

        // The present of 3 lifts 9 coins to 12, and the purse board shows it after SetCoinDisp.
        Assert.Equal("12", purse.m_compFontTex_CoinBoard.GetText());
        // Entry returns null when there is no present to give, as now that it has been paid.
        Assert.Null(DailyPresent_Main.Entry(DailyPresent_Main.Template, Page, default));
    }

    [Fact]
    public void APriceTagKeepsItsOneSaleMarkAndShowsNoPriceOfNothing()
    {
        var tag = task_PriceTag.SetInit(task_PriceTag.Template, Page, 30, true, default);
        var price = tag.Get<task_PriceTag>()!.p_CoinNumFont;
        Hand.Frames(1);
        // The tag was made with a sale mark, and a new price must not add a second one.
        task_PriceTag.SetCoinNum(tag, 20);
        Assert.Equal("20", price.GetText());
        Assert.Single(tag.Tree(), part => part.Name == "Sale");
        // A price of 0 gives an empty text instead of "0".
        task_PriceTag.SetCoinNum(tag, 0);
        Assert.Equal("", price.GetText());
    }
}
