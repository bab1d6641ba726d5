namespace Kelu.MiniGames.MG277;

/// <summary>Drags each layer as the arrow shows. For fewer stars it stops after some burgers.</summary>
sealed class MG277_Player : MiniGamePlayer<MG277_Burger>
{
    public override string Scene => MG277_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Stars)
        {
            Hand.WaitUntil(() => Game.CanPick);
            Think(0.35f);
            if (Guide is { } guide) Follow(guide);
            else Hand.Wait(0.1f);
            Hand.Frames(3);
        }
    }
}
