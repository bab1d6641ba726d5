/*
 * Checks the order generator on its own, then plays the running game through taps on its
 * compartments. Wanted waits for an order and names its cake, PlaceOf finds that cake on the
 * screen, and Click taps it and lets the delivery time pass. The waits within Click run on the
 * game's clock, so they count towards the customer's patience as well.
 */
using Kelu.MiniGames.MG637;

namespace Kelu.Tests;

/// <summary>What customers order, and what wrong doors and slow service lead to.</summary>
public class MG637_Tests : MiniGameTest
{
    static MG637_TakeCake Game => (MG637_TakeCake)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void OrdersGrowAndDiffer()
    {
        var orders = new CakeOrders();
        // Starting from the macaroon demands that the very first order is for something else.
        var last = new[] { MG637_INGRED.MACAROON };
        for (int served = 0; served < 300; served++)
        {
            var order = orders.Draw(CakeLevel.Of(served).Cakes);

            Assert.Equal(served switch { < 4 => 1, < 9 => 2, _ => 3 }, order.Length);
            Assert.Equal(order.Length, order.Distinct().Count());
            // Only single cakes must differ from the order before; longer orders may repeat.
            if (order.Length == 1) Assert.NotEqual(last, order);
            last = order;
        }
    }

    [Fact]
    public void AWrongDoorCostsTheComboAndKeepsTheOthersShut()
    {
        Launch.Open(MG637_Scene.Name);
        WaitForPlay();
        Click(Wanted());
        Assert.Equal(1, task_ChallengeCombo.GetNowCombo());
        var right = Wanted();
        int score = keluGameInfo.GET_CHALLENGE_SCORE();

        // The remainder keeps the neighbour in range: for the last cake before MAX it wraps round
        // to 0.
        Click((MG637_INGRED)(((int)right + 1) % (int)MG637_INGRED.MAX));
        Assert.Equal((Tip.NotOrdered, 0), (Caption.Said, task_ChallengeCombo.GetNowCombo()));
        // Even the right door earns nothing now, because the wrong one still keeps the others
        // shut.
        Click(right);
        Assert.Equal(score, keluGameInfo.GET_CHALLENGE_SCORE());

        // The mistake does not replace the order. Waiting for it here also waits until the doors
        // can be used again.
        Assert.Equal(right, Wanted());
        Click(right);
        Assert.True(keluGameInfo.GET_CHALLENGE_SCORE() > score);
    }

    /// <summary>
    /// A press may come before MayChoose is true, provided the finger is still down when it becomes
    /// true; the release then sets the door to work. A finger lifted earlier leaves the door idle.
    /// </summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    [InlineData(true, false)]
    public void ADoorMayBePressedTooEarlyButNotLetGo(bool afterAWrongOne, bool isHeld)
    {
        Launch.Open(MG637_Scene.Name);
        WaitForPlay();
        var served = Wanted();
        Click(served);
        if (afterAWrongOne)
        {
            // The next order must be there first, so that the cake just served is a wrong choice
            // for it.
            Wanted();
            Click(served);
        }
        var doors = Scenes.FindAll<MG637_TakeCake_Door>();
        Hand.WaitUntil(() => doors.Exists(IsNext));
        var next = doors.Find(IsNext)!;
        Assert.False(Game.MayChoose);

        Hand.Press(PlaceOf(next.Cake));
        if (isHeld) Hand.WaitUntil(() => Game.MayChoose);
        Hand.Release();
        if (!isHeld) Hand.WaitUntil(() => Game.MayChoose);
        Hand.Frames(2);

        Assert.Equal(isHeld, next.IsBusy);

        // The cake already served is ruled out, so that the wait ends on the following order.
        bool IsNext(MG637_TakeCake_Door door) => Game.Wants(door) && door.Cake != served;
    }

    [Fact]
    public void WhoIsSlowIsShownTheWayButGetsNoCombo()
    {
        Launch.Open(MG637_Scene.Name);
        WaitForPlay();
        Hand.Wait(8.2f);
        Assert.Equal(Tip.Remember, Game.Advice);

        Click(Wanted());
        Assert.Equal((2400, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
    }

    [Fact]
    public void ACakeThatArrivesTooLateDoesNotSaveTheCombo()
    {
        Launch.Open(MG637_Scene.Name);
        WaitForPlay();
        Click(Wanted());
        var second = Wanted();
        Hand.Wait(5.75f);
        Assert.Equal(1, task_ChallengeCombo.GetNowCombo());

        // Click itself takes 0.6 seconds, so about 6.35 have passed when the combo is checked. It
        // was still 1 at 5.75, which shows that the arrival of the cake decides and not the tap.
        Click(second);

        Assert.Equal((Tip.TooSlow, 0), (Scenes.Find<Caption<Tip>>()!.Shown, task_ChallengeCombo.GetNowCombo()));
    }

    MG637_INGRED Wanted()
    {
        Hand.WaitUntil(() => Game.Wanted != null);
        return Game.Wanted!.Cake;
    }

    /// <summary>Clicks a compartment, and waits until its cake would be on the tray.</summary>
    void Click(MG637_INGRED cake)
    {
        Hand.Tap(PlaceOf(cake));
        Hand.Wait(0.6f);
    }

    static Vector2 PlaceOf(MG637_INGRED cake) =>
        Hand.PlaceOf(Game.Object.PointToWorld(Showcase.PlaceOf(cake)), Game.Object.Layer);
}
