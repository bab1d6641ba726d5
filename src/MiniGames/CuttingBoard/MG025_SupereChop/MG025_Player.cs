namespace Kelu.MiniGames.MG025;

/// <summary>Clicks the knife quickly. For fewer stars it stops early.</summary>
sealed class MG025_Player : MiniGamePlayer<MG025_SupereChop>
{
    const float Pause = 0.09f;

    /// <summary>By stars, the share of the chops.</summary>
    static readonly float[] Goals = [0.1f, 0.4f, 0.75f, 1];

    public override string Scene => MG025_Scene.Name;

    protected override void Play()
    {
        var food = Game.m_scrFood;
        while (food.m_iChopNo < Goals[Stars] * food.CHOP_MAX)
        {
            if (Guide is { } guide) Follow(guide);
            else Hand.Tap(Hand.PlaceOf(food.Object.Position));
            Hand.Wait(Pause);
        }
    }
}
