namespace Kelu.MiniGames.MG317;

/// <summary>Clicks each cherry when the pie will be above it as it comes down. For fewer stars it stops after some.</summary>
sealed class MG317_Player : MiniGamePlayer<MG317_Catch>
{
    /// <summary>A slip is so late.</summary>
    const float Lateness = 0.4f;

    /// <summary>By stars, the cherries on the pie.</summary>
    static readonly int[] Goals = [0, 7, 14, MG317_Catch.CLEAR_MAX];

    public override string Scene => MG317_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            Hand.Frames();
            if (Game.Promising is not { } cherry) continue;

            var place = Hand.PlaceOf(cherry.p_RotCenterObj.Position);
            if (Slips()) Hand.Wait(Lateness);
            if (Guide is { } guide) Follow(guide);
            else Hand.Tap(place);
            Think(0.08f);
        }
    }
}
