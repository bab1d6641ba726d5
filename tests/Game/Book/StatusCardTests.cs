/*
 * Drives the status card and its explanation pop-up through the simulated hand that taps, strikes
 * keys and lets time pass. One test builds the card directly and lets its show run out, while
 * another reaches it through the book and goes back out step by step. The last opens the pop-up
 * alone, needing only the services.
 */
namespace Kelu.Tests;

public sealed class StatusCardTests : BookTest
{
    [Theory]
    [InlineData(Menu_StatusCard.MODE.COIN_GET)]
    [InlineData(Menu_StatusCard.MODE.STAR_UP_L)]
    [InlineData(Menu_StatusCard.MODE.STAR_UP_S)]
    public void AShowEndsByItselfWithEveryStarInItsPlace(Menu_StatusCard.MODE mode)
    {
        StartGame();
        var card = Menu_StatusCard.Entry(Menu_StatusCard.Template, null, Vector3.Zero, mode);
        card.setLoadObject(Menu_StatusCard.Load(null, mode));
        // Coins and star count are handed over before time runs, so the show has its numbers from
        // the start.
        card.SetCoinPara(24, 6);
        card.setStarUpCount(9);
        Hand.WaitUntil(card.IsProcEnd);
        Assert.Equal(GameSecret.Get_PackOpenCnt_Present() + GameSecret.Get_PackOpenCnt_Event(),
            Scenes.FindAll<Menu_StatusCard_StarCoin>().Count);
    }

    [Fact]
    public void TheExplanationLeadsBackToTheCardAndTheCardToTheBook()
    {
        StartGame();
        OpenBook();
        Hand.Tap("Status card");
        Hand.TapUntil("Info", () => Scenes.Find<PopUp_StatusCard>() != null);
        Hand.Wait(2);
        Hand.Strike(Key.Back);
        Hand.Wait(1);
        Assert.Null(Scenes.Find<PopUp_StatusCard>());
        // The press needs the card still to be there, so Back may close only the pop-up.
        Press("Button_Close");
        Assert.Null(Scenes.Find<Menu_StatusCard>());
    }

    [Fact]
    public void ANewcomerReadsTheExplanationOnTwoPages()
    {
        Launch.StartServices();
        var popUp = PopUp_StatusCard.Entry(
            PopUp_StatusCard.Template, Ui.Group(null, "Page"), default, PopUp_StatusCard.POPUPMODE.FIRST);
        foreach (var deed in (eKELU_TEXT[])[eKELU_TEXT.STA_EXP_PAT_RECIPE, eKELU_TEXT.STA_EXP_PAT_PACK])
        {
            // Checked before both taps, so the first tap must turn the page and not end the
            // pop-up.
            Assert.False(popUp.isEnd());
            Hand.Wait(2);
            Assert.Contains(keluTextTable.Get(deed),
                popUp.Object.GetAllInTree<qzFontText>().Select(static text => text.GetText()));
            Hand.Tap(Hand.PlaceOf(popUp.Object.GetAllInTree<task_SpriteButton>().Last().Object));
            Hand.Wait(0.3f);
        }

        Hand.WaitUntil(popUp.isEnd, seconds: 1);
    }
}
