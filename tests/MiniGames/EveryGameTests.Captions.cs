namespace Kelu.Tests;

// Red words are true.
public partial class EveryGameTests
{
    /// <summary>Whoever plays well reads no reproach just because no hand is quite still.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void ATremblingHandIsNotScolded(string scene)
    {
        const float Tremble = 2;
        var dice = new Random(1);
        var usual = Reproaches(static place => place);
        var others = Reproaches(place => place + new Vector2(Pixels(), Pixels()));

        Assert.Empty(others.Except(usual));

        float Pixels() => qzInputLength.ConvF(Tremble * (2 * dice.NextSingle() - 1));

        HashSet<string> Reproaches(Func<Vector2, Vector2> shake)
        {
            Restart();
            TolerateManySounds();
            Launch.Open(scene, new() { Mode = Launch.IsScoreGame(scene) ? PlayMode.Challenge : PlayMode.Recipe });
            var read = new HashSet<string>();
            var player = GameContent.PlayerOf(scene)!;
            player.LongestChallenge = 40;
            player.PlayThrough(3, (input, seconds) =>
            {
                for (int i = 0; i < input.Fingers.Count; i++)
                    input.Fingers[i] = input.Fingers[i] with { Position = shake(input.Fingers[i].Position) };
                World.Step(input, seconds);
                if (GuidesInSight.ShownCaption is { IsWarning: true }) read.Add(GuidesInSight.Saying);
            });
            return read;
        }
    }
}
