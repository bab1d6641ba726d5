namespace Kelu.Tests;

public sealed class LoopWatchTests : TouchTest
{
    [Fact]
    public void ALoopCountsWhereverItIsDrawnAndRubbingDoesNot()
    {
        Assert.True(IsLoop(share => new Vector2(300, 420) + new Vector2(110, 0).Rotated(-300 * share)));
        Assert.False(IsLoop(share => new Vector2(300, 420) + new Vector2(110, 0).Rotated(-200 * share)));
        Assert.False(IsLoop(share => new Vector2(300 + 200 * Maths.PingPong(6 * share, 1), 420)));
    }

    bool IsLoop(Func<float, Vector2> path)
    {
        var watch = new LoopWatch();
        bool hasLooped = false;
        var hand = new Hand((input, seconds) =>
        {
            World.Step(input, seconds);
            hasLooped |= watch.HasLooped();
        });
        hand.Trace(path, seconds: 1);
        hand.Release();
        return hasLooped;
    }
}
