namespace Kelu.MiniGames.MG045;

/// <summary>Swipes up through the bowl, as often as its stars are worth. For one it copies the guide.</summary>
sealed class MG045_Player : MiniGamePlayer<MG045_BowlAeru>
{
    /// <summary>By stars, the share of all tosses.</summary>
    static readonly float[] Goals = [0, 0.4f, 0.7f, 1];

    public override string Scene => MG045_Scene.Name;

    protected override void Play()
    {
        while (Game.Mixed < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.CanToss);
            if (Stars == 1 && Guide is { } guide)
            {
                Follow(guide);
                continue;
            }

            var middle = Hand.PlaceOf(Game.p_CommandObj);
            var way = new Vector2(0, 75);
            Hand.Swipe(middle - way, middle + way);
        }
    }
}
