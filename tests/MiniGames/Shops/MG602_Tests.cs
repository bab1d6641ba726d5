/*
 * Tests the burger bar from its rules up to its handling. The first test plays through orders and
 * counters with BurgerOrders alone, without a scene. The others open the scene and work as a
 * player does: CloseTheOrder taps the order away, Bring drags a food into a hole of the tray, and
 * Serve presses the button. Tests that need certain foods launch again until chance has given
 * them.
 */
using Kelu.MiniGames.MG602;

namespace Kelu.Tests;

/// <summary>What is ordered at the burger bar, and what its counter offers.</summary>
public class MG602_Tests : MiniGameTest
{
    static MG602_HamburgerShop Game => (MG602_HamburgerShop)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EveryOrderCanBeServedWithoutDetours()
    {
        for (int play = 0; play < 200; play++)
        {
            var order = BurgerOrders.GetQuestion(2, []);
            List<FoodData> counter = [.. BurgerOrders.FillCounter(order)];
            Assert.All(order, food => Assert.Contains(food, counter));

            for (int served = 0; served < 12; served++)
            {
                var missing = order.ToList();
                while (missing.Count > 0)
                {
                    // First throws if none of the missing foods is on the counter, so a dead end
                    // fails the test here.
                    var next = missing.First(counter.Contains);
                    missing.Remove(next);
                    counter.Remove(next);
                    // The food is already gone from both lists, so its substitute is chosen for
                    // what is still missing.
                    counter.Add(BurgerOrders.SetNewFood(order, [.. missing], counter));
                }
                var level = BurgerLevel.Of(served + 1);
                // Later orders are made up either from what the counter holds or freely. Those
                // made freely may need foods that come only as others are taken.
                order = level.FromCounter
                    ? BurgerOrders.GetQuestionNoRand(level.Items, counter) : BurgerOrders.GetQuestion(level.Items, counter);

                Assert.Equal(level.Items, order.Length);
                if (level.FromCounter) Assert.All(order, food => Assert.Contains(food, counter));
                else Assert.NotEqual(1, order.Distinct().Count());
            }
        }
    }

    [Fact]
    public void AnIncompleteTrayStaysToBeCorrected()
    {
        Launch.Open(MG602_Scene.Name);
        CloseTheOrder();
        var order = Game.Order;
        Bring(0);

        Serve();

        Assert.Equal((Tip.NotFull, 0), (Caption.Said, keluGameInfo.GET_CHALLENGE_SCORE()));
        CloseTheOrder();
        // The order stays the same, and of its two holes just the second is still empty, as the
        // first food was kept.
        Assert.Equal((order, 1), (Game.Order, Game.MissingHoles.Single()));
        Bring(1);
        Serve();
        // Only a new order shows that the tray was accepted.
        Hand.WaitUntil(() => Game.Order != order);
        Assert.NotEqual(0, keluGameInfo.GET_CHALLENGE_SCORE());
    }

    [Fact]
    public void WhoPutsTheRightFoodsInTheWrongPlacesIsToldSoAndCanDropOthersOntoThem()
    {
        // Both foods have to be of the box type, so that each also goes into the other's hole.
        do
        {
            Launch.Open(MG602_Scene.Name);
            Hand.WaitUntil(() => Game.Order.Length > 0);
        }
        while (Game.Order is not [{ c_eHoleType: MG602_HOLE_TYPE.BOX }, { c_eHoleType: MG602_HOLE_TYPE.BOX }]);
        CloseTheOrder();
        Bring(0, hole: 1);
        Bring(1, hole: 0);

        Serve();

        Assert.Equal((Tip.Swapped, 0), (Caption.Said, keluGameInfo.GET_CHALLENGE_SCORE()));
        CloseTheOrder();
        Hand.Wait(0.5f);
        var food = Game.Counter.First(food => Game.Order.Contains(food.Food));
        int hole = Array.IndexOf(Game.Order, food.Food);
        const float HighUpOnTheFood = 7;
        // Aims 7 above the hole, where the wrong food stands, and not at the hole itself.
        Hand.Swipe(Hand.PlaceOf(food.Object), Hand.PlaceOf(Game.Tray.HoleOf(hole).Position + HighUpOnTheFood * Vector3.UnitY));
        Assert.DoesNotContain(hole, Game.MissingHoles);
    }

    /// <summary>As on a touch pad, where one taps and then presses to drag.</summary>
    [Fact]
    public void AFoodThatWasClickedCanBeDraggedAtOnce()
    {
        Launch.Open(MG602_Scene.Name);
        CloseTheOrder();
        Hand.Wait(0.5f);
        Hand.Tap(Hand.PlaceOf(Game.Counter.First(food => food.Food == Game.Order[0]).Object));
        // Just 0.05 seconds after the click, so the drag begins while that may still have an
        // effect.
        Hand.Wait(0.05f);

        Bring(0);

        Assert.Equal(1, Game.MissingHoles.Single());
    }

    /// <summary>Who looks at the food, and not at the pointer at its foot, lets go when the food is over its hole.</summary>
    [Fact]
    public void AFoodThatHidesItsHoleGoesIntoIt()
    {
        const float PointerBelow = 45;
        do
        {
            Launch.Open(MG602_Scene.Name);
            Hand.WaitUntil(() => Game.Order.Length > 0);
        }
        while (Game.Order[0].c_eHoleType != MG602_HOLE_TYPE.BOX || !Game.Counter.Any(IsTheOtherBox));
        CloseTheOrder();
        var food = Game.Counter.First(food => food.Food == Game.Order[0]);
        var hole = Hand.PlaceOf(Game.Tray.HoleOf(0));

        // Y points up here, so this lets go 45 above the hole, where the food doesn't cover it,
        // and it stays empty. The next swipe ends 45 below and fills it.
        Hand.Swipe(Hand.PlaceOf(food.Object), hole + new Vector2(0, PointerBelow));
        Assert.Contains(0, Game.MissingHoles);
        Hand.Swipe(Hand.PlaceOf(food.Object), hole - new Vector2(0, PointerBelow));
        Assert.DoesNotContain(0, Game.MissingHoles);
        // Another one doesn't take its place like that.
        Hand.Swipe(Hand.PlaceOf(Game.Counter.First(IsTheOtherBox).Object), hole - new Vector2(0, PointerBelow));
        Assert.DoesNotContain(0, Game.MissingHoles);

        static bool IsTheOtherBox(MG602_HamburgerShop_Food food) =>
            food.Food.c_eHoleType == MG602_HOLE_TYPE.BOX && food.Food != Game.Order[0];
    }

    void CloseTheOrder()
    {
        // The order can be tapped away only once it is shown in a running game. Until IsChoosing,
        // foods can't be expected to react.
        Hand.WaitUntil(() => State == MG_STATE_DEF.RUN && Game.ShowsOrder);
        Hand.Tap(Screen.Middle);
        Hand.WaitUntil(() => Game.IsChoosing);
    }

    void Bring(int item) => Bring(item, hole: item);

    /// <summary>
    /// The item is an index into the order and the hole one into the tray. They differ when a food
    /// is put in the wrong place on purpose.
    /// </summary>
    void Bring(int item, int hole)
    {
        var food = Game.Counter.First(food => food.Food == Game.Order[item]);
        Hand.Swipe(Hand.PlaceOf(food.Object), Hand.PlaceOf(Game.Tray.HoleOf(hole)));
    }

    void Serve()
    {
        Hand.Tap(Hand.PlaceOf(Game.ServeButton.Position, Game.ServeButton.Layer));
        Hand.Frames(2);
    }
}
