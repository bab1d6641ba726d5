namespace Kelu.MiniGames.MG302;

/// <summary>Flicks what the arrows point from. For fewer stars it stops early, for points it flicks fast.</summary>
sealed class MG302_Player : MiniGamePlayer<MG302_Main>
{
    const float FlickLength = 330, FlickSeconds = 0.05f;

    /// <summary>By stars, how many it flicks into the bowl.</summary>
    static readonly int[] Goals = [5, 13, 23, MG302_Tbl.Goal];

    public override string Scene => MG302_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.Ingreds.Any(ingred => ingred?.IsWaitingForFlick == true));
            if (IsForPoints || Guide is null) Flick();
            else Follow(Guide);
            Hand.Wait(0.1f);
        }
    }

    void Flick()
    {
        Think(0.15f);
        if (Game.Ingreds.FirstOrDefault(ingred => ingred?.IsWaitingForFlick == true) is not { } next) return;
        var place = Hand.PlaceOf(next.Object);
        Hand.Swipe(place, place + new Vector2(0, FlickLength), Slips() ? 1 : FlickSeconds);
    }
}
