namespace Kelu.MiniGames.MG651;

/// <summary>Clicks the egg that is closest to rolling away. Who slips clicks beside it.</summary>
sealed class MG651_Player : MiniGamePlayer<MG651_EggHunt>
{
    const float SecondsToLook = 0.1f, InSight = 24, BehindRidge = 40;

    static readonly Vector2 Beside = new(90, 0);

    public override string Scene => MG651_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Next() != null);
            Think(SecondsToLook);
            if (Next() is { } egg) Hand.Tap(Hand.PlaceOf(egg.Middle) + (Slips() ? Beside : default));
            Hand.Frames(2);
        }
    }

    Egg? Next() => Game.Eggs.Where(static egg => !egg.m_bIsTouch && egg.Middle.Z is > InSight and < BehindRidge)
        .MaxBy(static egg => egg.Middle.Z);
}
