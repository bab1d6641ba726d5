/*
 * Opens the store's pop-ups one at a time on an empty page and checks what they show and report.
 * Each is made by its SetInit from a template, given half a second or its own wait to appear, and
 * then tapped. Answers are not sent but asked for through the CheckPush methods, a couple of
 * frames after the tap. Only the consolation touches the save.
 */
using static Kelu.Game.eITEM_STORE_SALE_PER;
using static Kelu.Game.task_PopUpCom;

namespace Kelu.Tests;

public sealed class StorePopUpTests : UiTest
{
    [Theory]
    [InlineData("OK", PER50, true)]
    [InlineData("NG", NONE, false)]
    public void AQuestionNamesThePriceAndReportsTheAnswer(string answer, eITEM_STORE_SALE_PER sale, bool agrees)
    {
        var question = PopUp_ItemStore_Check.SetInit(PopUp_ItemStore_Check.Template, Page, Symbols.Coin(), 150, sale, default,
            "Hairstyles", 1);
        var answered = Count(() => CheckPush(question));
        Hand.Wait(0.5f);
        Assert.Equal(sale != NONE, question.Descendant("SaleBadge") != null);
        // The price is shown as given, even with a sale of PER50: reducing it is up to the caller,
        // and the sale only adds the badge.
        Assert.Contains(question.GetAllInTree<qzFontText>(), text => text.GetText() == "150");
        // Counted over the whole opening, so that no answer is reported before a tap.
        Assert.Equal(0, answered.Frames);
        Hand.Tap(answer);
        Hand.Frames(2);
        Assert.Equal((agrees, !agrees), (CheckPushOK(question), CheckPushCancel(question)));
    }

    [Theory]
    [InlineData(true, 3)]
    [InlineData(false, 0)]
    public void AConsolationIsPaidFromItsPopUp(bool hasCoins, int paid)
    {
        var popUp = PopUp_ItemStore_FewCoin.SetInit(PopUp_ItemStore_FewCoin.Template, Page, Symbols.Coin(), 0, NONE, default,
            "Hairstyles", 1);
        PopUp_ItemStore_Priced.SetNoEntryPriceTag(popUp);
        if (hasCoins) PopUp_ItemStore_FewCoin.SetModeItemGift_Coin(popUp, "Not this time", "Take them", true,
            task_DispCoin.Template, 0);
        else PopUp_ItemStore_FewCoin.SetModeItemGift(popUp, "Not this time", "Close", false);
        // Read after the pop-up is set up, so a payment made during the setup would not count
        // towards the 3 coins.
        int before = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        Hand.Wait(0.5f);
        Hand.TapUntil(hasCoins ? "OK" : "Close", () => CheckPushOK(popUp), seconds: 1);
        // The animation counts as ended before it has begun. SetCoinDispAnim starts it, and only
        // where there are coins to show; without them it stays ended and the wait below returns at
        // once.
        Assert.True(PopUp_ItemStore_FewCoin.IsEndCoinAnim(popUp));
        PopUp_ItemStore_FewCoin.SetCoinDispAnim(popUp);
        Assert.Equal(hasCoins, !PopUp_ItemStore_FewCoin.IsEndCoinAnim(popUp));
        Hand.WaitUntil(() => PopUp_ItemStore_FewCoin.IsEndCoinAnim(popUp), seconds: 2);
        Assert.Equal(before + paid, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
    }

    [Theory]
    [InlineData(MENUCHOICE_MODE.PICS_PUZZLE, eKELU_TEXT.COIN_PUZZLE_TTL)]
    [InlineData(MENUCHOICE_MODE.CHALLENGE, eKELU_TEXT.TMN_GAMEPARK)]
    public void WhatWasBoughtLeadsToWhereItIsUsed(MENUCHOICE_MODE scene, eKELU_TEXT caption)
    {
        var popUp = PopUp_ItemStore_Buy.SetInit(PopUp_ItemStore_Buy.Template, Page, Symbols.Coin(), default, "Games", 1, scene);
        Hand.Wait(0.5f);
        Assert.Equal(keluTextTable.Get(caption), GetExButton(popUp, 0)!.GetFontText()!.GetText());
        Hand.Tap("GoScene");
        Hand.Frames(2);
        Assert.Equal((true, false), (CheckPushEx(popUp, 0), CheckPushCancel(popUp)));
        // A push stays reported until it is reset. Without this, GoScene would still count when
        // Close is tapped.
        ResetPush(popUp);
        Hand.Tap("Close");
        Hand.Frames(2);
        Assert.Equal((false, true), (CheckPushEx(popUp, 0), CheckPushCancel(popUp)));
    }

    /// <summary>
    /// The limit below is the given time less half a second: after a tap the name must be gone
    /// within 0.5 seconds, by itself within 2.
    /// </summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 2.5f)]
    public void ANameGoesByItselfOrAtATap(bool tapped, float seconds)
    {
        var label = PopUp_ItemStore_NameDisp.SetInit(PopUp_ItemStore_NameDisp.Template, Page, eKELU_TEXT.IST_TITLE_00, default,
            60,
            FONTTEXT_COLOR.W_PURPLE);
        Hand.WaitUntil(() => CheckWait(label));
        Hand.Wait(0.3f);
        if (tapped) Hand.Tap(Corner);
        Hand.WaitUntil(() => CheckEnd(label), seconds: seconds - 0.5f);
    }
}
