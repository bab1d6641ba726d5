/*
 * Checks BakingFrames at sample depths; a lower z takes less time, such as 240 frames at -30 and
 * 120 at -60.
 */
using Kelu.MiniGames.MG216;

namespace Kelu.Tests;

public class MG216_Tests
{
    [Theory]
    [InlineData(-30, 240)]
    [InlineData(-28, 240)]
    [InlineData(-45, 180)]
    [InlineData(-60, 120)]
    [InlineData(5, 400)]
    [InlineData(45, 582.857f)]
    public void APizzaBakesFasterTheDeeperItLies(float z, float frames) =>
        Assert.Equal(frames, MG216_Main.BakingFrames(z), tolerance: 0.01f);
}
