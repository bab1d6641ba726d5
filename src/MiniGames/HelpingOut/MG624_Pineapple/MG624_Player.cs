namespace Kelu.MiniGames.MG624;

/// <summary>Flicks each pineapple so that it comes down into a basket. Who slips does it much too early.</summary>
sealed class MG624_Player : MiniGamePlayer<MG624_Pineapple>
{
    /// <summary>From the touch until the pineapple reaches the row.</summary>
    const float FramesToRow = 55.5f;

    const float FlickSeconds = 0.08f, Exact = 1.4f, Hasty = 16;

    static readonly Vector2 Up = new(0, 170);

    public override string Scene => MG624_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            float early = Slips() ? Hasty : 0;
            Hand.WaitUntil(() => Game.Plant.IsRipe && WillBeThere(early));
            Hand.Swipe(Hand.PlaceOf(Game.Plant.Pineapple!), Hand.PlaceOf(Game.Plant.Pineapple!) + Up, FlickSeconds);
            Hand.Frames(3);
        }
    }

    /// <param name="early">How far the basket will still be away.</param>
    static bool WillBeThere(float early)
    {
        float way = FramesToRow * Game.Row.m_fBasketSpd + early;
        return Game.Row.NearestTo(-way).Place.X + way is >= 0 and < Exact;
    }
}
