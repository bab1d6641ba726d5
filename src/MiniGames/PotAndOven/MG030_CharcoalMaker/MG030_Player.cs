namespace Kelu.MiniGames.MG030;

/// <summary>
/// Lifts what is done or burnt, and fans the coolest coals meanwhile. For fewer stars it traces the arrows on the skewers, and stops early.
/// </summary>
sealed class MG030_Player : MiniGamePlayer<MG030_Main>
{
    const float Way = 130, HotEnough = 520;

    /// <summary>By stars, the skewers to lift in time.</summary>
    static readonly int[] Goals = [0, 5, 8, 10];

    public override string Scene => MG030_Scene.Name;

    protected override void Play()
    {
        // Then the arrows are there.
        Hand.Frames();
        while (MG_Count.getMgCntMaru() < Goals[Stars])
        {
            if (ToLift() is { } skewer) Lift(skewer);
            else if (Coolest() is var slot && Game.Grill.m_fHeatCounters[slot] < HotEnough) Fan(slot);
            else Hand.Frames();
        }
    }

    static MG030_IngredBase? ToLift() => Enumerable.Range(0, 4).Select(Game.SkewerAt)
        .FirstOrDefault(skewer => skewer is { IsOnGrill: true, GetHeatLevel: >= MG030_IngredBase.Done });

    static int Coolest() => Enumerable.Range(0, 4).MinBy(slot => Game.Grill.m_fHeatCounters[slot]);

    void Lift(MG030_IngredBase skewer)
    {
        if (Stars < 3 && Guide is { pno: MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S } arrow)
        {
            Follow(arrow);
            return;
        }

        var place = Hand.PlaceOf(skewer.Object);
        Hand.Swipe(place, place + new Vector2(0, Way), 0.15f);
        Hand.Frames(2);
    }

    void Fan(int slot)
    {
        Hand.Press(Hand.PlaceOf(Game.FanAt(slot)));
        while (Game.Grill.m_fHeatCounters[slot] < HotEnough && ToLift() == null) Hand.Frames();
        Hand.Release();
    }
}
