namespace Kelu.MiniGames.MG059;

/// <summary>
/// Clicks until the weight is right, and follows the arrow. For fewer stars it stops early, and for points it sometimes clicks
/// once too often.
/// </summary>
sealed class MG059_Player : MiniGamePlayer<MG059_Main>
{
    /// <summary>The shares of the ingredients that give so many stars.</summary>
    static readonly float[] Shares = [0, 0.33f, 0.66f, 1];

    public override string Scene => MG059_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "The scale says how many clicks are right.";

    protected override void Play()
    {
        while (IsForPoints || Game.Done < MathF.Ceiling(Shares[Stars] * Game.Count))
        {
            Hand.WaitUntil(() => Game.CanAdd || Game.ShowsTarget);
            if (Game.ShowsTarget)
            {
                Think(0.4f);
                Hand.Tap(Game.Button);
                Hand.WaitUntil(() => Game.CanAdd);
            }

            bool isCareless = Slips();
            while (Game.CanAdd && (!Game.CanSwipe || isCareless))
            {
                Hand.Tap(Game.Button);
                Hand.Wait(0.06f);
            }

            if (!Game.CanSwipe) continue;
            Think(0.1f);
            if (Guide is { } guide) Follow(guide);
            else Hand.Swipe(Hand.PlaceOf(Game.MeasuringBowl), Hand.PlaceOf(Game.MeasuringBowl) - new Vector2(260, 0), 0.15f);
            Hand.WaitUntil(() => Game.ShowsTarget || Game.CanSwipe);
        }
    }
}
