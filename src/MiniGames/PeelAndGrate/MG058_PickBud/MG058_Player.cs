namespace Kelu.MiniGames.MG058;

/// <summary>
/// Circles one sprout after another, where there is a guide as that shows. For fewer stars it stops after so many potatoes.
/// </summary>
sealed class MG058_Player : MiniGamePlayer<MG058_PickBud>
{
    const float Radius = 36, Turns = 0.9f, Seconds = 0.3f;

    public override string Scene => MG058_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Stars)
        {
            if (Game.m_scrFood.Buds.FirstOrDefault(bud => !bud.m_bDirection) is not { } bud)
            {
                Hand.Frames();
                continue;
            }

            Think(0.12f);
            if (!IsForPoints && Guide is { } guide) Follow(guide);
            else Circle(Hand.PlaceOf(bud.Object.Position));
        }
    }

    void Circle(Vector2 sprout)
    {
        float radius = Slips() ? 2 * Radius : Radius;
        Hand.Circle(sprout, radius, Turns, Seconds, startAngle: 90);
        Hand.Release();
    }
}
