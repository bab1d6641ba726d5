namespace Kelu.MiniGames.MG623;

/// <summary>Clicks the good ball that came first, ahead of its flight. Who slips takes a bad one for a good one.</summary>
sealed class MG623_Player : MiniGamePlayer<MG623_Fireworks>
{
    const float SecondsToLook = 0.12f;

    public override string Scene => MG623_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Find(isBad: false) != null);
            Think(SecondsToLook);
            if (Find(isBad: Slips()) is { } ball) Hand.Tap(Hand.PlaceOf(ball.Object.Position, Ui.Layer));
            Hand.Frames(2);
        }
    }

    MG623_Fireworks_Ball? Find(bool isBad) =>
        Game.Balls.FirstOrDefault(ball => ball.IsBad == isBad && ball.IsInSight);
}
