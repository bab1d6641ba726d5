namespace Kelu.MiniGames.MG126;

/// <summary>Swipes as the arrow shows, sheet by sheet. For fewer stars it tears the first one, and stops early.</summary>
sealed class MG126_Player : MiniGamePlayer<MG126_Maku>
{
    const float TearingSeconds = 0.03f, SwipeSeconds = 0.2f;

    /// <summary>By stars, how many sheets it rolls up.</summary>
    static readonly int[] Goals = [1, 3, 4, MG126_Maku.CLEAR_MAX];

    static readonly Vector2 Way = new(0, 300);

    public override string Scene => MG126_Scene.Name;

    protected override void Play()
    {
        bool tears = Stars < 3;
        while (true)
        {
            Hand.WaitUntil(() => Game.Step != null);
            if (Game.Done == Goals[Stars]) return;

            Think(0.2f);
            var place = Hand.PlaceOf(Game.CommandObj);
            if (tears) Hand.Swipe(place, place + Way, TearingSeconds);
            else if (Guide is { } arrow) Follow(arrow);
            else Hand.Swipe(place, place + Way, SwipeSeconds);
            tears = false;
            Hand.Wait(0.1f);
        }
    }
}
