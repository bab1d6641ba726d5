/*
 * Tests the ice-cream parlour's rules and its serving. IceWishes and IceProgress are checked
 * without a scene, the wishes over 200 draws for each level. The other tests open the scene and
 * call Serve, which fills a waiting customer's order and drags it to them; its arguments bring in
 * the mistakes, such as wrong flavours, the reverse order or a drop beside the customer.
 */
using Kelu.MiniGames.MG615;

namespace Kelu.Tests;

/// <summary>What the customers of the ice-cream parlour want, and where success and failure lead.</summary>
public class MG615_Tests : MiniGameTest
{
    static MG615_IcecreamShop Game => (MG615_IcecreamShop)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void OrdersAreWellMixed()
    {
        // The most scoops an order has at levels 0 to 4. Over 200 draws, the largest order has to
        // reach that number exactly.
        int[] largest = [2, 3, 4, 4, 4];
        for (int level = 0; level < largest.Length; level++)
        {
            var wishes = new IceWishes();
            IceWish[] drawn = [.. Enumerable.Range(0, 200).Select(i => wishes.Draw(level, isFirst: i == 0))];

            Assert.Single(drawn[0].Flavours);
            Assert.Equal(largest[level], drawn.Max(wish => wish.Flavours.Length));
            Assert.All(drawn, wish => Assert.DoesNotContain(wish.Flavours.GroupBy(flavour => flavour), same => same.Count() > 2));
            // Looks at each draw together with the two before it, so it begins with the third.
            for (int i = 2; i < drawn.Length; i++)
                Assert.False(drawn[i - 2].Use == drawn[i].Use && drawn[i - 1].Use == drawn[i].Use, "Three in a row.");
        }
    }

    /// <summary>
    /// Four successes reach level 1. Nine and a failure leave level 1 with 2 served, and another
    /// failure leads down to level 0 with 3. At level 4 the 24th success sets the count back to 0,
    /// and the level stays.
    /// </summary>
    [Theory]
    [InlineData("++++", 1, 0)]
    [InlineData("++-", 0, 0)]
    [InlineData("+++++++++-", 1, 2)]
    [InlineData("+++++++++--", 0, 3)]
    [InlineData("+++++++++++++++++++++++", 4, 3)]
    [InlineData("++++++++++++++++++++++++", 4, 0)]
    public void SuccessesLeadUpAndFailuresDown(string orders, int level, int served)
    {
        var progress = default(IceProgress);
        foreach (char order in orders) progress = order == '+' ? progress.AfterSuccess() : progress.AfterFailure();
        Assert.Equal(new IceProgress(level, served), progress);
    }

    [Fact]
    public void AWrongFlavourIsRefusedAndTheNextCustomerCanBeServed()
    {
        Launch.Open(MG615_Scene.Name);
        WaitForPlay();

        // Takes the next flavour for each one ordered, with 4 going round to 0, so none is right.
        Serve(flavour => (flavour + 1) % 5);

        Assert.Equal((Tip.NotOrdered, 0), (Caption.Said, keluGameInfo.GET_CHALLENGE_SCORE()));
        Serve(flavour => flavour);
        Assert.NotEqual(0, keluGameInfo.GET_CHALLENGE_SCORE());
    }

    /// <summary>
    /// An order of one scoop is the same from either end, so it may take several customers until
    /// the tip comes.
    /// </summary>
    [Fact]
    public void WhoBeginsAtTheTopReadsWhereToBegin()
    {
        Launch.Open(MG615_Scene.Name);
        WaitForPlay();

        while (Caption.Said == null) Serve(flavour => flavour, fromTop: true);

        Assert.Equal((Tip?)Tip.Flavours, Caption.Said);
    }

    /// <summary>
    /// Negative numbers lie above the middle of the order. From 50 above to 135 below the ice cream
    /// is taken, but not at 75 above or 260 below.
    /// </summary>
    [Theory]
    [InlineData(-75, false)]
    [InlineData(-50, true)]
    [InlineData(0, true)]
    [InlineData(135, true)]
    [InlineData(260, false)]
    public void OrderAndCustomerBothTakeTheIceCream(float below, bool isTaken)
    {
        Launch.Open(MG615_Scene.Name);
        WaitForPlay();

        Serve(flavour => flavour, below);

        Assert.Equal(isTaken, keluGameInfo.GET_CHALLENGE_SCORE() > 0);
        // Who is served makes the next one come at once.
        Assert.Equal(isTaken ? 2 : 1, Game.Orders.Count);
    }

    void Serve(Func<int, int> flavourFor, float below = 0, bool fromTop = false)
    {
        Hand.WaitUntil(() => Game.IsIdle && Game.Orders.Any(order => order.IsWaiting));
        // The use that was ordered decides which button is pressed, and only after that can
        // anything be filled.
        var order = Game.Orders.First(order => order.IsWaiting);
        var button = Game.ButtonOf(order.Wish.Use);
        Hand.Tap(Hand.PlaceOf(button.Position, button.Layer));
        Hand.WaitUntil(() => Game.CanBeFilled);
        foreach (int flavour in fromTop ? order.Wish.Flavours.Reverse() : order.Wish.Flavours)
            Hand.Tap(Hand.PlaceOf(Game.m_oIce_Case[flavourFor(flavour)].Object));
        Hand.WaitUntil(() => Game.IsReady);
        // Y points up, so a positive number has to be taken off to get below.
        var customer = Hand.PlaceOf(order.Object.Position, order.Object.Layer) - new Vector2(0, below);
        Hand.Swipe(Hand.PlaceOf(Game.Filled!.Object), customer);
        Hand.Frames(2);
    }
}
