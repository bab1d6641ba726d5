namespace Kelu.MiniGames.MG017;

/// <summary>
/// Waits with the knife up, and draws it down and up again as soon as a food lies still. For fewer stars it stops early.
/// </summary>
sealed class MG017_Player : MiniGamePlayer<MG017_DivideCut>
{
    const float StrokeSeconds = 0.1f;

    /// <summary>By stars, the number of cuts.</summary>
    static readonly int[] Goals = [3, 9, 16, MG017_DivideCut.CLEAR_MAX];

    public override string Scene => MG017_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            if (!Game.IsKnifeUp) Drag(1);
            if (!Hand.TryWaitUntil(() => Game.IsReadyToCut, 2)) continue;

            Think(0.05f);
            if (!IsForPoints && Guide is { } guide) Follow(guide);
            else Drag(-1);
        }
    }

    void Drag(int way)
    {
        var knife = Hand.PlaceOf(Game.Knife);
        Hand.Swipe(knife, knife + new Vector2(0, way * 260), StrokeSeconds);
        Hand.Wait(0.03f);
    }
}
