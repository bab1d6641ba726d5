namespace Kelu.MiniGames.MG114;

/// <summary>Spins the food and drops a topping into each place that comes by. For fewer stars it stops early.</summary>
sealed class MG114_Player : MiniGamePlayer<MG114_Main>
{
    /// <summary>By stars, how many toppings it places.</summary>
    static readonly int[] Goals = [0, 2, 4, 6];

    public override string Scene => MG114_Scene.Name;

    protected override void Play()
    {
        Hand.WaitUntil(() => Guide != null);
        Follow(Guide!);
        for (int placed = 0; placed < Goals[Stars];)
        {
            Hand.WaitUntil(() => Game.IsWaitingForClick && IsPlaceComing());
            Hand.Tap(Hand.PlaceOf(Game.m_cmpIngred!.Object.Position + Game.m_cmpIngred.Middle));
            Hand.WaitUntil(() => !Game.IsWaitingForClick);
            placed = Game.m_cmpIngredBase.GetPutIngredNum() + 1;
        }
    }

    /// <summary>Early, so that a slow hand is in time as well. Places come from the player's left, where x is positive.</summary>
    static bool IsPlaceComing()
    {
        var topping = Game.m_cmpIngred!.Object.Position;
        return Game.m_cmpIngredBase.FreePlaceAt(topping) is var place and >= 0
            && Game.m_cmpIngredBase.GetPutPosition(place).X > 0.8f;
    }
}
