namespace Kelu.MiniGames.Sample;

/// <summary>Picks one ripe tomato for each star, and leaves the rest.</summary>
sealed class SamplePlayer : MiniGamePlayer<Sample_Main>
{
    public override string Scene => SampleScene.Name;

    public override string? WhyCopyingIsNotEnough => "It must be seen which tomatoes are ripe.";

    protected override void Play()
    {
        for (int picked = 0; picked < Stars; picked++)
        {
            Hand.Wait(0.4f);
            Hand.Tap(Game.Ripe[0]);
            Hand.WaitUntil(() => Game.IsWaitingForTap);
        }
    }
}
