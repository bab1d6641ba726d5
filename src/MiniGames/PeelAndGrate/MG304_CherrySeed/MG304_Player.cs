namespace Kelu.MiniGames.MG304;

/// <summary>Presses the pitter just before each cherry comes to lie in it. For fewer stars it stops after so many.</summary>
sealed class MG304_Player : MiniGamePlayer<MG304_CherrySeed>
{
    /// <summary>So many frames before, or in a slip, it presses.</summary>
    const float InTime = 2.5f, TooSoon = 14;

    static readonly int[] Goals = [0, 7, 14, MG304_CherrySeed.CHERRY_SEED_TAKE_PLAY_MAX];

    public override string Scene => MG304_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "Only the first cherry is pointed at: one must see the others drop in.";

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            float lead = Slips() ? TooSoon : InTime;
            if (Hand.TryWaitUntil(() => Game.Coming is { } cherry && cherry.FramesLeft <= lead, 5))
                Hand.Tap(Hand.PlaceOf(Game.Pitter.Position));
        }
    }
}
