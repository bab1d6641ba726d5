namespace Kelu.MiniGames.MG039;

/// <summary>Strokes towards where the target will be. For fewer stars it stops early; for one it copies the guide.</summary>
sealed class MG039_Player : MiniGamePlayer<MG039_Slicer>
{
    const float StrokeLength = 130, StrokeSeconds = 0.1f, FlightSeconds = 0.45f;

    /// <summary>By stars, the slices to land.</summary>
    static readonly int[] Goals = [2, 12, 22, 30];

    public override string Scene => MG039_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.m_scrFloor.m_iOnCount < Goals[Stars])
        {
            var (place, time) = (Game.Target.Position, Time.Now);
            Think(0.1f);
            var way = (Game.Target.Position - place) / (Time.Now - time);
            if (!Game.IsAwaitingStroke) Hand.Frames();
            else if (!IsForPoints && Stars == 1 && Guide is { } guide) Follow(guide);
            else Stroke(Game.Target.Position + FlightSeconds * way);
        }
    }

    void Stroke(Vector3 target)
    {
        var start = Game.m_scrFloor.LOCATER_INPUT.Position + 2 * Vector3.UnitZ;
        var from = Hand.PlaceOf(start);
        var way = (target - start).WithY(0).Normalized;
        var direction = Slips() ? Vector2.UnitX : new Vector2(-way.X, -way.Z);
        Hand.Swipe(from, from + StrokeLength * direction, StrokeSeconds);
    }
}
