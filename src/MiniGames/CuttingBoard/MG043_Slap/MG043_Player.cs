namespace Kelu.MiniGames.MG043;

/// <summary>Clicks one fresh spot after another. For fewer stars it stops early.</summary>
sealed class MG043_Player : MiniGamePlayer<MG043_Main>
{
    const float Pause = 0.12f;

    /// <summary>By stars, the points.</summary>
    static readonly int[] Goals = [10, 45, 90, MG043_Food.SLAP_MAX];

    public override string Scene => MG043_Scene.Name;

    protected override void Play()
    {
        var meat = Game.m_scrFood;
        while (meat.m_iSlapNo < Goals[Stars])
        {
            Hand.Tap(Hand.PlaceOf(meat.FreshSpot));
            Hand.Wait(Pause);
        }
    }
}
