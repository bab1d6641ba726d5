namespace Kelu.MiniGames.MG060;

/// <summary>Clicks as soon as the hand is away. For fewer stars it stops early; for one it copies the guide.</summary>
sealed class MG060_Player : MiniGamePlayer<MG060_Mochituki>
{
    /// <summary>By stars, the blows.</summary>
    static readonly int[] Goals = [3, 12, 22, MG060_Mochituki.CLEAR_MAX];

    public override string Scene => MG060_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.IsSafe);
            Think(0.05f);
            if (Stars == 1 && Guide is { } guide) Follow(guide);
            else Hand.Tap(Game.Top);
            if (Slips()) Hand.Tap(Game.Top);
        }
    }
}
