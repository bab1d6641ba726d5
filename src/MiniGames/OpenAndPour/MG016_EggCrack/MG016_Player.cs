namespace Kelu.MiniGames.MG016;

/// <summary>Flicks each egg as the arrow shows, and opens it. For fewer stars it stops early, for points it is fast.</summary>
sealed class MG016_Player : MiniGamePlayer<MG016_EggCrack>
{
    const float FlickLength = 330, FastFlickSeconds = 0.05f, FlickSeconds = 0.12f;

    /// <summary>By stars, how many eggs it opens.</summary>
    static readonly int[] Goals = [1, 3, 4, MG016_EggCrack.CLEAR_NUM];

    public override string Scene => MG016_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.IsWaitingForFlick || Game.IsWaitingForTap);
            Think(0.25f);
            if (Game.IsWaitingForTap) Hand.Tap(Game.Egg);
            else if (IsForPoints || Guide is null) Flick(IsForPoints ? FastFlickSeconds : FlickSeconds);
            else Follow(Guide);
            Hand.Wait(0.1f);
        }
    }

    void Flick(float seconds)
    {
        var egg = Hand.PlaceOf(Game.Egg);
        var way = (Hand.PlaceOf(Game.p_Bowl) - egg).Normalized;
        Hand.Swipe(egg, egg + FlickLength * way, Slips() ? 1 : seconds);
    }
}
