namespace Kelu.MiniGames.MG311;

/// <summary>Lifts the basket when the gauge is in the best zone, a little early, or not at all.</summary>
sealed class MG311_Player : MiniGamePlayer<MG311_CornDog>
{
    public override string Scene => MG311_Scene.Name;

    /// <summary>A basket that was lowered is done or burnt before the time runs out.</summary>
    public override bool CanEarn(int stars, int variant) => stars != 1;

    protected override void Play()
    {
        FollowArrow();
        if (Stars == 3) FollowArrow();
        if (Stars != 2) return;

        Hand.WaitUntil(() => Game.s_IngredState == DOG_INGRED_STATE.OK);
        var place = Hand.PlaceOf(Game.BasketPlace);
        Hand.Swipe(place, place + new Vector2(0, 130));
    }

    void FollowArrow()
    {
        Hand.WaitUntil(() => Guide != null);
        Follow(Guide!);
    }
}
