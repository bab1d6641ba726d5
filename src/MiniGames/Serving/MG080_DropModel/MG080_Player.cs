namespace Kelu.MiniGames.MG080;

/// <summary>Flicks each mould as the arrow shows. For fewer stars it stops early.</summary>
sealed class MG080_Player : MiniGamePlayer<MG080_DropModel>
{
    const float FlickLength = 360, FlickSeconds = 0.11f, HastySeconds = 0.06f;

    /// <summary>By stars, the number of puddings.</summary>
    static readonly int[] Goals = [1, 3, 4, MG080_DropModel.CLEAR_MAX];

    public override string Scene => MG080_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            Think(0.25f);
            if (!IsForPoints && Guide is { } guide) Follow(guide);
            else Flick();
            Hand.Wait(0.1f);
            Hand.WaitUntil(() => Game.IsWaitingForFlick);
        }
    }

    void Flick()
    {
        var mould = Hand.PlaceOf(Game.Mould);
        var way = (Hand.PlaceOf(Game.Dish) - mould).Normalized;
        Hand.Swipe(mould, mould + FlickLength * way, Slips() ? HastySeconds : FlickSeconds);
    }
}
