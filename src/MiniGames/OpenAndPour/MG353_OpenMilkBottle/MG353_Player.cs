namespace Kelu.MiniGames.MG353;

/// <summary>Flicks as the arrow shows, bottle by bottle. For fewer stars it stops early.</summary>
sealed class MG353_Player : MiniGamePlayer<MG353_Main>
{
    /// <summary>By stars, how many bottles it opens.</summary>
    static readonly int[] Goals = [1, 3, 4, MG353_Main.c_iClearCntMax];

    public override string Scene => MG353_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.Toothpick is not null);
            Think(0.2f);
            if (Guide is { } arrow) Follow(arrow);
            else Flick(Hand.PlaceOf(Game.ArrowStart), Hand.PlaceOf(Game.ArrowEnd));
            Hand.Wait(0.1f);
        }
    }

    void Flick(Vector2 from, Vector2 to) => Hand.Swipe(from, to, 0.1f);
}
