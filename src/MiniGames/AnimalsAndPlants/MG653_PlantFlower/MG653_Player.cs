namespace Kelu.MiniGames.MG653;

/// <summary>Clicks whichever flower is upright. Who slips clicks one that is not.</summary>
sealed class MG653_Player : MiniGamePlayer<MG653_PlantFlower>
{
    const float SecondsToSee = 0.07f;

    public override string Scene => MG653_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Waiting.Any(static flower => flower.IsUpright));
            var flower = Slips() ? Game.Waiting.Last() : Game.Waiting.First(static flower => flower.IsUpright);
            Think(SecondsToSee);
            if (flower != null && flower.IsTouchWait) Hand.Tap(Hand.PlaceOf(flower.Middle, flower.Object.Layer));
            Hand.Frames(2);
        }
    }
}
