namespace Kelu.MiniGames.MG510;

/// <summary>
/// Bends the legs and pulls the meat out, as the arrows show; in a challenge quicker than that. For fewer stars it stops after so
/// many legs.
/// </summary>
sealed class MG511_Player : MiniGamePlayer<MG510_Crab>
{
    const float Wild = 90, Bend = 24, BendSeconds = 0.07f, PullLength = 130, PullSeconds = 0.15f;

    /// <summary>By stars.</summary>
    static readonly int[] Legs = [3, 6, 9, int.MaxValue];

    public override string Scene => MG511_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || MG_Count.getMgCntNow() < Legs[Stars])
        {
            Hand.WaitUntil(() => Game.PullAdvice is PullTip.Bend or PullTip.Pull);
            Think(0.12f);
            if (!IsForPoints && Guide is { } guide) Follow(guide);
            else if (Game.PullAdvice == PullTip.Bend) BendUntilItBreaks();
            else Hand.Swipe(Grip(0), Grip(0) + new Vector2(PullLength, 0), PullSeconds);
            Hand.Frames(2);
        }
    }

    void BendUntilItBreaks()
    {
        float way = Slips() ? Wild : Bend;
        Hand.Press(Grip(0));
        while (Game.PullAdvice == PullTip.Bend)
        {
            Hand.MoveTo(Grip(way), way == Wild ? 0 : BendSeconds);
            Think(BendSeconds);
            way = -way;
        }

        Hand.Release();
    }

    /// <summary>Where the leg is taken hold of, or so many design units above that.</summary>
    static Vector2 Grip(float above) => Hand.PlaceOf(Game.Grip) + new Vector2(0, above);
}
