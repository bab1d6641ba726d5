namespace Kelu.MiniGames.MG610;

/// <summary>Clicks the foremost flower that the box wants. Who slips takes one that it doesn't.</summary>
sealed class MG610_Player : MiniGamePlayer<MG610_Candy>
{
    const float SecondsToLook = 0.2f;

    public override string Scene => MG610_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Find(wanted: true) != null);
            Think(SecondsToLook);
            if (Find(wanted: !Slips()) is { } flower) Hand.Tap(Hand.PlaceOf(flower.Middle));
            Hand.Frames(2);
        }
    }

    MG610_Candy_task_Flower? Find(bool wanted) =>
        Game.Waiting.FirstOrDefault(flower => Game.Box.Wants(flower.Color) == wanted);
}
