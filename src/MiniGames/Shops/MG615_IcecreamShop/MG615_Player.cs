/*
 * Plays the shop by itself. It takes the first order that waits, taps the button for its cone or
 * cup, taps a tub for each flavour and swipes the result to the customer, then starts again.
 */
namespace Kelu.MiniGames.MG615;

/// <summary>Serves whoever has waited the longest.</summary>
sealed class MG615_Player : MiniGamePlayer<MG615_IcecreamShop>
{
    const float SecondsToLook = 0.2f, SecondsAScoop = 0.08f, DragSeconds = 0.25f;

    public override string Scene => MG615_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsIdle && Game.Orders.Any(static order => order.IsWaiting));
            var order = Game.Orders.First(static order => order.IsWaiting);
            Think(SecondsToLook);
            Hand.Tap(Hand.PlaceOf(Game.ButtonOf(order.Wish.Use).Position, Game.ButtonOf(order.Wish.Use).Layer));
            Hand.WaitUntil(() => Game.CanBeFilled);
            // The count is read anew on every pass, so a tap that adds no scoop is made again for
            // the same place in the order.
            while (Game.Filled is { Flavours.Count: var scoops } && scoops < order.Wish.Flavours.Length)
            {
                Think(SecondsAScoop);
                Hand.Tap(Hand.PlaceOf(Game.m_oIce_Case[Slips() ? 0 : order.Wish.Flavours[scoops]].Object));
            }
            Hand.WaitUntil(() => Game.IsReady);
            // The order may have ceased to wait during the filling; the next round then starts
            // without a swipe.
            if (!order.IsWaiting) continue;
            Hand.Swipe(
                Hand.PlaceOf(Game.Filled!.Object), Hand.PlaceOf(order.Object.Position, order.Object.Layer), DragSeconds);
            Hand.Frames(2);
        }
    }
}
