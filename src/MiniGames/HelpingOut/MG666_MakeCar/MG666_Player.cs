namespace Kelu.MiniGames.MG666;

/// <summary>Waits until the part that the car lacks comes along. Who slips takes another one.</summary>
sealed class MG666_Player : MiniGamePlayer<MG666_MakeCar>
{
    const float SecondsToLook = 0.25f;

    /// <summary>Parts further out may not be in the picture.</summary>
    const float Reach = 380;

    public override string Scene => MG666_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Find(fits: true) != null);
            Think(SecondsToLook);
            if (Find(fits: !Slips()) is { } part) Hand.Tap(Hand.PlaceOf(part.Object.Position, part.Object.Layer));
        }
    }

    MG666_MakeCar_task_Parts? Find(bool fits) =>
        Game.Waiting.FirstOrDefault(part => MathF.Abs(part.Object.Position.X) < Reach && Game.Fits(part) == fits);
}
