namespace Kelu.MiniGames.MG097;

/// <summary>
/// Clicks fast, on the side that is higher. For fewer stars it stops early, and for none it clicks on one side only.
/// </summary>
sealed class MG097_Player : MiniGamePlayer<MG097_PowderSpirit>
{
    const float Pause = 0.08f;

    /// <summary>By stars, the clicks that count.</summary>
    static readonly int[] Goals = [15, 40, 70, MG097_PowderSpirit.COMMAND_MAX];

    public override string Scene => MG097_Scene.Name;

    protected override void Play()
    {
        var sieve = Game.s_ItemTask;
        var reach = new Vector2(60, 0);
        while (Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => sieve.IsOverBowl);
            Hand.Tap(Hand.PlaceOf(sieve.Object) + (sieve.s_AngleCnt > 0 && Stars > 0 ? -reach : reach));
            Hand.Wait(Pause);
        }
    }
}
