/*
 * Pins the edges of two tables: a time that equals a bound moves on to the next label (3 gives
 * "10"), while a coin count stays below it (100 gives "100").
 */
namespace Kelu.Tests;

public class BootLabelTests
{
    [Theory]
    [InlineData(0.2f, "01")]
    [InlineData(2.9f, "03")]
    [InlineData(3, "10")]
    [InlineData(30, "30OVER")]
    public void ALoadingTimeFallsIntoTheFirstBucketAboveIt(float seconds, string label) =>
        Assert.Equal(label, qzFirstScene.TimingLabel(seconds));

    [Theory]
    [InlineData(100, "100")]
    [InlineData(101, "300")]
    [InlineData(700, "700")]
    [InlineData(701, "OVER")]
    public void ACoinCountFallsIntoTheFirstBucketThatHoldsIt(int coins, string label) =>
        Assert.Equal(label, qzFirstScene.CoinLabel(coins));
}
