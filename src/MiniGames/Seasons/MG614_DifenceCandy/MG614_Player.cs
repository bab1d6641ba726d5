namespace Kelu.MiniGames.MG614;

/// <summary>Holds the light on whoever would get away first. Who slips takes it off too early.</summary>
sealed class MG614_Player : MiniGamePlayer<MG614_DefenceCandy>
{
    const float SecondsToLook = 0.12f, FollowSeconds = 0.05f, SlipSeconds = 0.5f;

    public override string Scene => MG614_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Next() != null);
            Think(SecondsToLook);
            if (Next() is not { } ghost) continue;
            float until = Slips() ? Time.Now + SlipSeconds : float.MaxValue;
            Hand.Press(Hand.PlaceOf(ghost.Middle));
            while (Catchable(ghost) && Time.Now < until) Hand.MoveTo(Hand.PlaceOf(ghost.Middle), FollowSeconds);
            Hand.Release();
            Hand.Frames();
        }
    }

    static bool Catchable(MG614_DefenceCandy_GhostTask ghost) => ghost != null && ghost is { m_bIsAnim: false, IsGone: false };

    static MG614_DefenceCandy_GhostTask? Next() => Game.Ghosts.Where(Catchable)
        .OrderByDescending(static ghost => ghost.m_eType).ThenBy(static ghost => ghost.IsLeaving).FirstOrDefault();
}
