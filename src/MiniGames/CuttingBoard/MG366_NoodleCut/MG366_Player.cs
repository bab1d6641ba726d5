namespace Kelu.MiniGames.MG366;

/// <summary>Follows the arrow once, and then swipes over the blade again and again. For fewer stars it stops early.</summary>
sealed class MG366_Player : MiniGamePlayer<MG366_NoodleCut>
{
    const float StrokeSeconds = 0.12f, Pause = 0.06f;

    static readonly Vector2 Stroke = new(0, -110);

    /// <summary>By stars, the strips.</summary>
    static readonly int[] Goals = [8, 25, 41, MG366_NoodleCut.NOODLE_CUT_PLAY_MAX];

    public override string Scene => MG366_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.s_MoveFlag == MG366_MOVE.DOWN_COMMAND);
            if (Game.Done == 0 && Guide is { } guide)
            {
                Follow(guide);
                Think(0.1f);
                continue;
            }

            var place = Hand.PlaceOf(Game.Edge);
            Hand.Swipe(place, place + Stroke, StrokeSeconds);
            Think(Pause);
        }
    }
}
