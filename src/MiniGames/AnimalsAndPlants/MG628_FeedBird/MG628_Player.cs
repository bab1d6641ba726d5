namespace Kelu.MiniGames.MG628;

/// <summary>
/// Flicks a berry to the bird that has waited the longest, as fast as its house is far. Who slips flicks too gently or too hard.
/// </summary>
sealed class MG628_Player : MiniGamePlayer<MG628_FeedBird>
{
    const float SecondsToLook = 0.12f, FlickLength = 210;

    /// <summary>By row.</summary>
    static readonly float[] FlickSeconds = [0.4f, 0.14f, 0.055f];

    public override string Scene => MG628_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Next() != null);
            Think(SecondsToLook);
            if (Guide is { } guide)
            {
                Follow(guide);
                Hand.Frames(3);
                continue;
            }
            if (Next() is not { } house) continue;
            var basket = Hand.PlaceOf(Game.BasketBelow(house));
            int row = Slips() ? (house.Row + 1) % FlickSeconds.Length : house.Row;
            Hand.Swipe(basket, basket + new Vector2(0, FlickLength), FlickSeconds[row]);
            Hand.Frames(3);
        }
    }

    static MG628_FeedBird_House? Next() => Game.Houses
        .Where(static house => house.Bird is { IsFed: false } && Game.CanThrowAt(house))
        .MinBy(static house => house.Bird!.getEatSpeed());
}
