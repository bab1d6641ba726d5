namespace Kelu.MiniGames.MG033;

/// <summary>
/// Clicks where the most cracks meet, then takes off what is loose. For fewer stars it stops after so many eggs.
/// </summary>
sealed class MG033_Player : MiniGamePlayer<MG033_Egg>
{
    public override string Scene => MG033_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Stars)
        {
            Hand.WaitUntil(() => Game.IsAwaitingTap && Game.Next is not null);
            Think(0.03f);
            Hand.Tap(Game.PlaceOf(Slips() ? 0 : Game.Next!.Value));
        }
    }
}
