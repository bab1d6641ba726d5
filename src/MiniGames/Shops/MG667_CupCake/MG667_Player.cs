/*
 * Plays the cupcake game by tapping, using the game's own NextOrder and Rows to see what is
 * wanted. Each round fixes on one customer, sets the rows from the top down and then clicks that
 * customer.
 */
namespace Kelu.MiniGames.MG667;

/// <summary>Picks the parts of the next customer's cupcake, and clicks the customer. Who slips takes a wrong part.</summary>
sealed class MG667_Player : MiniGamePlayer<MG667_CupCake>
{
    const float SecondsToFind = 0.2f, SecondsToAim = 0.1f;

    public override string Scene => MG667_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.MayServe && Game.NextOrder != null);
            var order = Game.NextOrder!;
            foreach (var (i, row) in Game.Rows.Index())
            {
                Think(SecondsToFind);
                // A slip takes the next kind, with the last wrapping round to 0.
                int kind = Slips() ? (order.Wanted[i] + 1) % CupcakeOrders.Kinds : order.Wanted[i];
                if (row.Picked != kind) Click(row.PartOf(kind));
            }
            Think(SecondsToAim);
            // The customer may have left or been served during the thinking, so it is checked
            // again.
            if (order != null && order.IsPassing) Click(order.Object);
        }
    }

    void Click(SceneObject thing)
    {
        Hand.Tap(Hand.PlaceOf(thing.Position, thing.Layer));
        Hand.Frames(1);
    }
}
