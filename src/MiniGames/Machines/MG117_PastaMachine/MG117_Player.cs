namespace Kelu.MiniGames.MG117;

/// <summary>Sees the pasta grow towards the flags, and cuts in time. For fewer stars it spoils the last pieces.</summary>
sealed class MG117_Player : MiniGamePlayer<MG117_PastaMachine>
{
    const float StrokeSeconds = 0.1f, StrokeLength = 150;

    /// <summary>By stars: the good cuts after which it spoils the rest.</summary>
    static readonly int[] Enough = [0, 4, 6, 8];

    /// <summary>The frames from the decision to the cut.</summary>
    const float Lead = 4;

    public override string Scene => MG117_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.CanCut);
            bool spoils = Game.Done >= Enough[Stars];
            if (spoils) Hand.Wait(0.3f);
            else Hand.WaitUntil(() => Game.FramesToGo <= Lead);
            var middle = Hand.PlaceOf(Game.CutPlace);
            var half = new Vector2(0, StrokeLength / 2);
            Hand.Swipe(middle + half, middle - half, StrokeSeconds);
            Hand.Wait(0.1f);
        }
    }
}
