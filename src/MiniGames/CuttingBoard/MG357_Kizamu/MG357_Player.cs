namespace Kelu.MiniGames.MG357;

/// <summary>Swings the blade from end to end. For fewer stars it stops early, and for one it does what the arrow shows.</summary>
sealed class MG357_Player : MiniGamePlayer<MG357_Kizamu>
{
    const float Reach = 1.15f * MG357_Kizamu_Data.Range, SwingSeconds = 0.45f;

    /// <summary>Before it lifts the finger and takes the blade anew.</summary>
    const int SwingsInOne = 6;

    /// <summary>By stars, the chops. The last swing may add seven more.</summary>
    static readonly int[] Goals = [4, 26, 50, int.MaxValue];

    public override string Scene => MG357_Scene.Name;

    protected override void Play()
    {
        if (Stars == 1)
        {
            Hand.WaitUntil(() => Guide != null);
            Follow(Guide!);
        }

        while (Game.Done < Goals[Stars])
        {
            Hand.Press(Hand.PlaceOf(Vector3.Zero));
            for (int swing = 0; swing < SwingsInOne && Game.Done < Goals[Stars]; swing++)
                Hand.MoveTo(Hand.PlaceOf(new Vector3(swing % 2 == 0 ? Reach : -Reach, 0, 0)), SwingSeconds);
            Hand.Release();
        }
    }
}
