namespace Kelu.MiniGames.MG120;

/// <summary>Pushes, pulls and throws; for fewer stars it stops early.</summary>
sealed class MG120_Player : MiniGamePlayer<MG120_koneru>
{
    const float StrokeLength = 150, StrokeSeconds = 0.14f, ThrowLength = 220, ThrowSeconds = 0.1f;

    /// <summary>By stars, the points.</summary>
    static readonly int[] Goals = [3, 10, 18, 25];

    public override string Scene => MG120_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.IsAwaitingSwipe);
            if (Stars == 1 && Guide is { } guide) Follow(guide);
            else if (Game.IsThrowAsked) Throw();
            else Stroke(Game.IsPullNext ? -1 : 1);
        }
    }

    void Throw()
    {
        Think(0.15f);
        Swipe(-ThrowLength, ThrowSeconds);
        Hand.Wait(0.1f);
    }

    void Stroke(float way)
    {
        Swipe(way * StrokeLength, StrokeSeconds);
        Hand.Frames();
    }

    /// <summary>Across the dough's middle.</summary>
    void Swipe(float upwards, float seconds)
    {
        var middle = Hand.PlaceOf(Game.IngredObj.Position + 5 * Vector3.UnitY);
        var half = new Vector2(0, upwards / 2);
        Hand.Swipe(middle - half, middle + half, seconds);
    }
}
