/*
 * Clicks while toppings pass over the places in MG114 and checks how many are put down and which
 * advice follows. FreePlaceAt gives a negative number when no free place is under the topping, and
 * the tests time their clicks by that. Begin must come first, as its swipe starts the round.
 */
using Kelu.MiniGames.MG114;

namespace Kelu.Tests;

public class MG114_Tests : MiniGameTest
{
    static MG114_Main Game => Scenes.Find<MG114_Main>()!;

    static Vector3 Topping => Game.m_cmpIngred!.Object.Position;

    static MG114_Ingred_Base Food => Game.m_cmpIngredBase;

    [Fact]
    public void AClickCountsWhereverThePointerIsLeft()
    {
        Begin();
        Hand.WaitUntil(() => Game.IsWaitingForClick && Food.FreePlaceAt(Topping) >= 0);
        // A fixed point that has nothing to do with where the topping is.
        Hand.Tap(new Vector2(760, 265));
        Hand.WaitUntil(() => Food.GetPutIngredNum() == 1);
    }

    [Fact]
    public void ATakenPlaceTakesNoSecondTopping()
    {
        Begin();
        ClickWhen(() => Food.FreePlaceAt(Topping) >= 0);
        Hand.WaitUntil(() => Food.GetPutIngredNum() == 1);

        // Both conditions are needed: with a free place also in reach, the click could fill that
        // one.
        ClickWhen(() => Food.IsTakenAt(Topping) && Food.FreePlaceAt(Topping) < 0);

        Hand.WaitUntil(() => Game.Advice == Tip.Taken);
        Hand.WaitUntil(() => Game.IsWaitingForClick);
        Assert.Equal(1, Food.GetPutIngredNum());
    }

    [Fact]
    public void WhoHasJustLetAPlaceGoByIsTooLate()
    {
        Begin();
        Hand.WaitUntil(() => Game.IsWaitingForClick && Food.FreePlaceAt(Topping) >= 0);
        ClickWhen(() => Food.FreePlaceAt(Topping) < 0);
        Hand.WaitUntil(() => Game.Advice == Tip.Late);
    }

    [Fact]
    public void WhoCantWaitForTheNextPlaceIsNotTooLate()
    {
        Begin();
        Hand.WaitUntil(() => Game.IsWaitingForClick && Food.FreePlaceAt(Topping) >= 0);
        Hand.WaitUntil(() => Food.FreePlaceAt(Topping) < 0);
        // A quarter of a second after the place has gone by, the same click is Missed and no
        // longer Late.
        Hand.Wait(0.25f);
        ClickWhen(() => Food.FreePlaceAt(Topping) < 0);
        Hand.WaitUntil(() => Game.Advice == Tip.Missed);
    }

    void Begin()
    {
        Launch.Open("MG114_AutoEggMaker", new() { Difficulty = MG_RANK_DEF.EASY });
        WaitForPlay();
        Hand.Swipe(Hand.PlaceOf(new Vector3(4, 4, 12)), Hand.PlaceOf(new Vector3(-6, 4, 12)));
    }

    void ClickWhen(Func<bool> isTime)
    {
        // IsWaitingForClick is asked first, so isTime, which reads the topping, runs only while
        // the game waits for a click.
        Hand.WaitUntil(() => Game.IsWaitingForClick && isTime());
        Hand.Tap(Hand.PlaceOf(Topping + Game.m_cmpIngred!.Middle));
    }
}
