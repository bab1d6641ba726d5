namespace Kelu.MiniGames.MG125;

/// <summary>Makes both rolls, one for a single star, or none.</summary>
sealed class MG125_Player : MiniGamePlayer<MG125_SushiMaku>
{
    const float StrokeSeconds = 0.3f;

    /// <summary>From the middle of the rice.</summary>
    static readonly Vector3 Left = new(7, 0, 0), Right = new(-7, 0, 0);

    public override string Scene => MG125_Scene.Name;

    public override bool CanEarn(int stars, int variant) => stars != 2;

    protected override void Play()
    {
        int goal = Math.Min(Stars, MG125_SushiMaku.CLEAR_MAX);
        while (true)
        {
            Hand.WaitUntil(() => Game.Step != null);
            if (Game.Done == goal) return;

            Think(0.2f);
            Do(Game.Step!.Value);
            Hand.Frames(2);
        }
    }

    void Do(Tip step)
    {
        switch (step)
        {
            case Tip.Spread: Spread(); break;
            case Tip.Roll when Guide is { } arrow: Follow(arrow); break;
            case Tip.Roll:
                var place = Hand.PlaceOf(Game.MakuPos);
                Hand.Swipe(place, place + new Vector2(0, 260), 0.3f);
                break;
            case Tip.Press: Hand.Tap(Hand.PlaceOf(Game.PushPos)); break;
            default: Hand.Tap(Hand.PlaceOf(Game.Wanted)); break;
        }
    }

    void Spread()
    {
        var rice = Game.Wanted;
        var left = Hand.PlaceOf(rice.PointToWorld(Left), rice.Layer);
        var right = Hand.PlaceOf(rice.PointToWorld(Right), rice.Layer);
        while (Game.Step == Tip.Spread)
            Hand.Trace(share => Vector2.Lerp(left, right, Maths.PingPong(2 * share, 1)), 2 * StrokeSeconds);
        Hand.Release();
    }
}
