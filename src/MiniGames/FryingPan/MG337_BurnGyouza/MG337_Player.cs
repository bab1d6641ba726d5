namespace Kelu.MiniGames.MG337;

/// <summary>
/// Does what is asked for, until the lid dances and comes off. For fewer stars
/// it stops before the lid, the water or the dumplings.
/// </summary>
sealed class MG337_Player : MiniGamePlayer<MG337_BurnGyouza>
{
    /// <summary>What isn't done any more, by the stars aimed at.</summary>
    static readonly Tip?[] Last = [Tip.Fry, Tip.Pour, Tip.Close, null];

    public override string Scene => MG337_Scene.Name;

    protected override void Play()
    {
        while (Game.Advice is not { } tip || tip != Last[Stars])
        {
            if (Game.Advice == Tip.Fry) PutIn();
            else if (Game.Advice is Tip.Pour or Tip.Close || (Game.IsDone && Game.SwipeArrow.bActive)) Trace();
            Hand.Frames();
        }
    }

    void PutIn()
    {
        Think(0.2f);
        if (Game.Waiting.FirstOrDefault() is { } dumpling) Hand.Tap(dumpling);
    }

    void Trace()
    {
        Think(0.3f);
        if (Game.SwipeArrow.bActive) Follow(Game.SwipeArrow);
    }
}
