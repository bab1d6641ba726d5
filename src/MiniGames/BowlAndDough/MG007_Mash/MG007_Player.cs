namespace Kelu.MiniGames.MG007;

/// <summary>Mashes one piece after another. For fewer stars it stops early.</summary>
sealed class MG007_Player : MiniGamePlayer<MG007_Main>
{
    const float Pause = 0.12f;

    /// <summary>By stars, the share of the hits.</summary>
    static readonly float[] Goals = [0.2f, 0.4f, 0.75f, 1];

    public override string Scene => MG007_Scene.Name;

    protected override void Play()
    {
        var food = Game.m_cmpLocator;
        while (food.GetNowMashLevelAll() < Goals[Stars] * food.GetMaxMashLevelAll())
        {
            if (Guide is { } guide) Follow(guide);
            else if (food.GetNotEndIngredIndex() is >= 0 and var next) Hand.Tap(Hand.PlaceOf(food.m_objLocates[next].Position));
            Hand.Wait(Pause);
        }
    }
}
