namespace Kelu.MiniGames.MG665;

/// <summary>Looks for the constellation, turns the sky if it isn't well in sight, and clicks it.</summary>
sealed class MG665_Player : MiniGamePlayer<MG665_Planetarium>
{
    const float SecondsToFind = 0.4f, SecondsToFindOutOfSight = 0.6f, SecondsToTurn = 0.3f;

    /// <summary>So far from the top a constellation is still clear of the hill, in degrees.</summary>
    const float WellInSight = 65;

    /// <summary>The finger stays above the fox, and below the score.</summary>
    const float DragRadius = 330, LongestDrag = 100;

    public override string Scene => MG665_Scene.Name;

    static float Angle => Game.Sky.AngleOf(Game.Sky.Wanted);

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsAsking);
            Think(MathF.Abs(Angle) < WellInSight ? SecondsToFind : SecondsToFindOutOfSight);
            while (MathF.Abs(Angle) > WellInSight) Turn(Math.Clamp(-Angle, -LongestDrag, LongestDrag));
            var star = Game.Sky.Wanted.Object.Position;
            Hand.Tap(PlaceAt(Slips() ? Angle + 30 : Angle, Vector2.Distance(star.XY, Game.Sky.Center)));
            Hand.Frames(2);
        }
    }

    void Turn(float degrees)
    {
        Hand.Trace(share => PlaceAt((share - 0.5f) * degrees, DragRadius), SecondsToTurn);
        Hand.Release();
    }

    /// <param name="angle">Clockwise from the top.</param>
    Vector2 PlaceAt(float angle, float radius) => Hand.PlaceOf(
        new(Game.Sky.Center + radius * new Vector2(Maths.Sin(angle), Maths.Cos(angle)), 0), Ui.Layer);
}
