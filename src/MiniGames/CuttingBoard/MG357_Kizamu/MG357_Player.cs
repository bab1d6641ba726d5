namespace Kelu.MiniGames.MG357;

/// <summary>Does what the arrow shows, and then swings the blade from end to end. For fewer stars it stops early.</summary>
sealed class MG357_Player : MiniGamePlayer<MG357_Kizamu>
{
    const float Reach = 1.15f * MG357_Kizamu_Data.Range, SwingSeconds = 0.4f;

    /// <summary>By stars, the chops. The last swing may add seven more.</summary>
    static readonly int[] Goals = [4, 24, 45, int.MaxValue];

    public override string Scene => MG357_Scene.Name;

    protected override void Play()
    {
        if (Stars == 3)
        {
            Hand.WaitUntil(() => Guide != null);
            Follow(Guide!);
        }

        Hand.Press(Hand.PlaceOf(Vector3.Zero));
        for (int side = 1; Game.s_MeterCnt < Goals[Stars]; side = -side)
            Hand.MoveTo(Hand.PlaceOf(new Vector3(side * Reach, 0, 0)), SwingSeconds);
        Hand.Release();
    }
}
