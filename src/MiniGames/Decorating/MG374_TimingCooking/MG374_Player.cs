namespace Kelu.MiniGames.MG374;

/// <summary>Swipes as soon as it has seen that food has landed. For fewer stars it stops after some successes.</summary>
sealed class MG374_Player : MiniGamePlayer<MG374_TimingCooking>
{
    /// <summary>By stars: the successes after which it stops.</summary>
    static readonly int[] Enough = [0, 4, 6, 8];

    public override string Scene => MG374_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Enough[Stars])
        {
            Hand.WaitUntil(() => Game.Present is { IsWaiting: true, s_IngredOkFlag: true });
            Think(0.1f);
            var seen = Game.Present;
            if (Guide is { } guide) Follow(guide);
            Hand.WaitUntil(() => seen == null || !seen.IsWaiting || Guide is not null);
        }
    }
}
