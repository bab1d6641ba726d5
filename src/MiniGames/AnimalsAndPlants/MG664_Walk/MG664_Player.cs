namespace Kelu.MiniGames.MG664;

/// <summary>Looks at the suit that is next, and clicks its button.</summary>
sealed class MG664_Player : MiniGamePlayer<MG664_Walk>
{
    const float SecondsToLook = 0.2f;

    public override string Scene => MG664_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Next != null);
            Think(SecondsToLook);
            if (Game.Next is not { } suit) continue;
            if (Slips()) suit = suit == Suit.Heart ? Suit.Spade : Suit.Heart;
            Hand.Tap(Hand.PlaceOf(Game.PlaceOf(suit), Game.Object.Layer));
        }
    }
}
