namespace Kelu.MiniGames.MG613;

/// <summary>Feeds the cat that would leave first. Who slips lets the fish go between two cats.</summary>
sealed class MG613_Player : MiniGamePlayer<MG613_FeedCat>
{
    const float SecondsToLook = 0.06f, DragSeconds = 0.2f;

    static readonly Vector2 Beside = new(140, 0);

    public override string Scene => MG613_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Hungry.Any() && !Game.IsHolding);
            Think(SecondsToLook);
            if (Game.Hungry.MinBy(static cat => cat.FramesLeft) is not { } cat) continue;
            var mouth = Hand.PlaceOf(cat.Mouth);
            Hand.Swipe(Hand.PlaceOf(Game.Basket), Slips() ? mouth + Beside : mouth, DragSeconds);
            Hand.Frames(2);
        }
    }
}
