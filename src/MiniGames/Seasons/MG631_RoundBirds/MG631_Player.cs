namespace Kelu.MiniGames.MG631;

/// <summary>
/// Clicks the chick that is nearest to the ground, a good player at the last moment and an ordinary one as soon as he can. Who
/// slips clicks one that has hardly left its pipe.
/// </summary>
sealed class MG631_Player : MiniGamePlayer<MG631_RoundBirds>
{
    const float SecondsToLook = 0.05f;

    public override string Scene => MG631_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Next() != null);
            if (IsOrdinary) Think(SecondsToLook);
            var bird = Slips() ? Game.Chicks.LastOrDefault(static bird => bird.IsBouncing) : Next();
            if (bird != null) Hand.Tap(Hand.PlaceOf(bird.Chick.Position));
            Hand.Frames(1);
        }
    }

    MG631_RoundBirds_Birds? Next() => Game.Chicks
        .Where(bird => bird.IsReady && (IsOrdinary || MG631_RoundBirds.IsAtLastMoment(bird)))
        .MinBy(static bird => bird.Height);
}
