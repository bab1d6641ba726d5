namespace Kelu.MiniGames.MG658;

/// <summary>Thinks of the hand that loses, and clicks it. Who slips clicks the one that wins.</summary>
sealed class MG658_Player : MiniGamePlayer<MG658_AtodashiJanken>
{
    const float SecondsToThink = 0.4f;

    public override string Scene => MG658_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.RightHand != HAND_TYPE.NONE);
            Think(SecondsToThink);
            var hand = Game.RightHand;
            if (hand == HAND_TYPE.NONE) continue;
            var button = Game.ButtonOf(Slips() ? Janken.GetLoseHandType(hand) : hand);
            Hand.Tap(Hand.PlaceOf(button.Object.Position, button.Object.Layer));
        }
    }
}
