/*
 * Checks the drawing of orders without the game, and then serves the first customer in the running
 * game. WaitForCustomer opens the scene and answers the customer who can be served next; Pick then
 * clicks the wanted parts row by row, and a click on the customer hands the cupcake over. Whether
 * the picked parts stay or go afterwards depends on how that ended.
 */
using Kelu.MiniGames.MG667;

namespace Kelu.Tests;

/// <summary>What customers want, and what happens to those who are served wrongly or not at all.</summary>
public class MG667_Tests : MiniGameTest
{
    static MG667_CupCake Game => (MG667_CupCake)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void FiveCupcakesInARowShareNoPart()
    {
        var orders = new CupcakeOrders();
        for (int round = 0; round < 20; round++)
        {
            // Each part must show all its kinds once within a group of Kinds draws. The same
            // generator serves all twenty rounds, so a new group must begin properly where the
            // last one ended.
            var five = Enumerable.Range(0, CupcakeOrders.Kinds).Select(_ => orders.Draw()).ToList();
            for (int part = 0; part < MG667_CupCake.CAKE_FLOOR_NUM; part++)
                Assert.Equal(CupcakeOrders.Kinds, five.Select(kinds => kinds[part]).Distinct().Count());
        }
    }

    [Fact]
    public void AnUnfinishedPickLetsTheCustomerGoOn()
    {
        var order = WaitForCustomer();
        Pick(order, parts: 2);
        Click(order.Object);
        Assert.Equal(Tip.OneOfEach, Caption.Said);

        Hand.WaitUntil(() => order.IsPassing);
        Assert.Equal(2, Game.Rows.Count(row => row.Picked != null));
        // The first two parts are clicked a second time here, so the test relies on such a click
        // leaving them picked.
        Pick(order, parts: 3);
        Click(order.Object);
        Hand.WaitUntil(() => task_ChallengeCombo.GetNowCombo() == 1, seconds: 1);
        Assert.InRange(keluGameInfo.GET_CHALLENGE_SCORE(), 2900, 4300);
    }

    [Fact]
    public void AWrongCupcakeSendsTheCustomerAway()
    {
        var order = WaitForCustomer();
        Pick(order, parts: 3);
        // This replaces one right part by the next kind, and the last kind wraps round to 0. The
        // cupcake is complete but wrong, so it is refused and cleared, unlike an unfinished one.
        Click(Game.Rows[1].PartOf((order.Wanted[1] + 1) % CupcakeOrders.Kinds));
        Click(order.Object);
        Hand.WaitUntil(() => Caption.Said is Tip.Wrong, seconds: 1);
        Hand.WaitUntil(() => order.HasEnded, seconds: 3);

        Assert.Equal(0, keluGameInfo.GET_CHALLENGE_SCORE());
        Assert.DoesNotContain(Game.Rows, row => row.Picked != null);
    }

    [Fact]
    public void CustomersCannotBeClickedBehindTheCurtain()
    {
        Launch.Open(MG667_Scene.Name);
        WaitForPlay();
        Hand.Wait(1);
        // WaitForCustomer would wait until the customer can be served, which is too late for this
        // test.
        var order = Scenes.Find<MG667_CupCake_Order>()!;
        Click(order.Object);

        // This guards the test itself: the click proves something only while the customer is still
        // beyond 428.
        Assert.True(order.X > 428);
        Assert.True(order.IsPassing);
    }

    MG667_CupCake_Order WaitForCustomer()
    {
        Launch.Open(MG667_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.NextOrder != null);
        return Game.NextOrder!;
    }

    void Pick(MG667_CupCake_Order order, int parts)
    {
        // Rows are filled from the first on, so 2 parts leave the last row empty.
        for (int i = 0; i < parts; i++) Click(Game.Rows[i].PartOf(order.Wanted[i]));
    }

    void Click(SceneObject thing)
    {
        Hand.Tap(Hand.PlaceOf(thing.Position, thing.Layer));
        Hand.Frames(2);
    }
}
