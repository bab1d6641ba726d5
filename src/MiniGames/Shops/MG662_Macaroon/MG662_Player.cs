/*
 * Plays the macaron game by itself, round after round. Each round waits until nothing moves or is
 * being sold, lines up the trains for the first waiting customer and taps that customer. The tap
 * follows even when a slip has left out a train, so a wrong macaron can be served.
 */
namespace Kelu.MiniGames.MG662;

/// <summary>
/// Drags each train the shortest way for the customer who has waited longest, and clicks the customer. Who slips forgets a
/// train.
/// </summary>
sealed class MG662_Player : MiniGamePlayer<MG662_Macaroon>
{
    const float SecondsToLook = 0.25f, SecondsToGrab = 0.1f, SecondsAWagon = 0.08f, SecondsToAim = 0.08f;

    public override string Scene => MG662_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsOpen && !Game.IsMoving && Game.Waiting.Any());
            var order = Game.Waiting.First();
            Think(SecondsToLook);
            foreach (var train in Game.Lanes)
                if (train.WayFor(order) is var way && way != 0 && !Slips()) Drag(train, way);
            Think(SecondsToAim);
            // The drags take time, in which the customer may have stopped waiting.
            if (order != null && order.IsWaiting) Hand.Tap(PlaceOf(order.Object.Position, order.Object.Layer));
            Hand.Frames(2);
        }
    }

    void Drag(MG662_Macaroon_Lane train, int wagons)
    {
        Think(SecondsToGrab);
        // The swipe is centred on the train: for 2 wagons it starts one wagon's width left of the
        // middle and ends one to the right, in 0.1 + 0.08 * 2 = 0.26 seconds. A negative count
        // turns it round.
        var half = new Vector3(wagons * MG662_Macaroon_Lane.LANE_WIDTH / 2, 0, 0);
        var place = train.Object.Position;
        Hand.Swipe(PlaceOf(place - half, train.Object.Layer), PlaceOf(place + half, train.Object.Layer),
            SecondsToGrab + SecondsAWagon * Math.Abs(wagons));
        Hand.WaitUntil(() => !train.IsMove);
    }

    Vector2 PlaceOf(Vector3 place, int layer) => Hand.PlaceOf(place, layer);
}
