namespace Kelu.MiniGames.MG146;

/// <summary>Stirs until the dough spins, lets go in time, and swipes at every landing. For fewer stars it stops early.</summary>
sealed class MG146_Player : MiniGamePlayer<MG146_Main>
{
    const float Radius = 110, SecondsATurn = 0.42f, SwipeLength = 130, SwipeSeconds = 0.12f;

    /// <summary>By stars, the spread from which it does nothing more.</summary>
    static readonly float[] Goals = [5, 15, 30, MG146_Pizza.c_fSpreadMax];

    public override string Scene => MG146_Scene.Name;

    bool IsToStir => Game.IsStirringAsked && !Game.CanLetGo && Game.m_cmpLinkedPizza.m_fSpreadPoint < Goals[Stars];

    protected override void Play()
    {
        if (Stars == 1 && Guide is { } guide) Follow(guide);
        while (Game.m_cmpLinkedPizza.m_fSpreadPoint < Goals[Stars])
        {
            if (Game.IsStirringAsked) Stir();
            else if (Game.IsAloft) SwipeAtLanding();
            else Hand.Frames();
        }
        Hand.Release();
    }

    void Stir()
    {
        var middle = Hand.PlaceOf(Game.m_cmpLinkedPizza.Object) - new Vector2(0, 60);
        for (float angle = 0; IsToStir; angle -= 90)
            Hand.Circle(middle, Radius, -0.25f, SecondsATurn / 4, angle);
        Hand.Release();
    }

    /// <summary>Waits with the button down where the dough will land, and pushes it up again.</summary>
    void SwipeAtLanding()
    {
        var place = Hand.PlaceOf(Game.m_cmpLinkedPizza.Object);
        Hand.Press(place);
        Hand.WaitUntil(() => !Game.IsAloft, 5);
        if (Game.IsSwipeAsked) Hand.MoveTo(place + new Vector2(0, SwipeLength), SwipeSeconds);
        Hand.Release();
    }
}
