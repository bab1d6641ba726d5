namespace Kelu.MiniGames.MG115;

/// <summary>
/// Copies the arrow once, then rubs to and fro over whatever is still thin. For fewer stars it stops early.
/// </summary>
sealed class MG115_Player : MiniGamePlayer<MG115_Main>
{
    const float StrokeSeconds = 0.26f;

    /// <summary>How far a stroke goes beyond a row's last thin place, and how wide a row is, on food of usual size.</summary>
    const float Beyond = 5.5f, SameRow = 2;

    /// <summary>By stars, the share of the paste that it spreads.</summary>
    static readonly float[] Goals = [0, 0.4f, 0.75f, 1];

    Vector2 _pointer;

    bool IsWanted => Game.IsPlaying && Game.ShareDone < Goals[Stars];

    public override string Scene => MG115_Scene.Name;

    protected override void Play()
    {
        bool isFirst = true;
        while (Game.ShareDone < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.IsPlaying);
            if (isFirst && Guide is { } guide) Follow(guide);
            isFirst = false;
            _pointer = Hand.PlaceOf(Game.PlaceOf(Vector2.Zero));
            Rub();
        }
    }

    /// <summary>One long movement without letting go, along one row of thin places after another.</summary>
    void Rub()
    {
        int side = 1;
        while (IsWanted && Game.Lumps.FirstOrDefault(lump => !lump.IsEnd) is { } thin)
        {
            float size = Game.Serving.ToolSize;
            float end = Game.Lumps
                .Where(lump => !lump.IsEnd && MathF.Abs(lump.Place.Y - thin.Place.Y) < SameRow * size)
                .Max(lump => side * lump.Place.X);
            var goal = Hand.PlaceOf(Game.PlaceOf(new(side * (end + Beyond * size), thin.Place.Y)));
            Hand.Trace(share => Vector2.Lerp(_pointer, goal, share), StrokeSeconds);
            _pointer = goal;
            side = -side;
        }

        Hand.Release();
    }
}
