namespace Kelu.MiniGames.MG334;

/// <summary>
/// Swipes the hand up as soon as all food is in the sauce, for as many skewers
/// as its stars are worth. For one it copies the guide.
/// </summary>
sealed class MG334_Player : MiniGamePlayer<MG334_SoakingTare>
{
    /// <summary>By stars, the skewers.</summary>
    static readonly int[] Goals = [0, 2, 3, 4];

    public override string Scene => MG334_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsSinking && Game.IsCoated);
            if (Game.Done >= Goals[Stars]) return;
            Think(0.05f);
            if (Stars == 1 && Guide is { } guide) Follow(guide);
            else Lift();
            Hand.WaitUntil(() => !Game.IsSinking);
        }
    }

    void Lift()
    {
        var hand = Hand.PlaceOf(Game.Hand);
        Hand.Swipe(hand, hand + new Vector2(0, 140), 0.15f);
    }
}
