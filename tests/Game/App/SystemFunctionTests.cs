/*
 * Checks small helpers for versions, dates, countdowns and random order, mostly at the edges of
 * what they accept. Where the date or time zone matters, the game is restarted with a chosen
 * StartDate, because the helpers read the game's own clock.
 */
namespace Kelu.Tests;

public class SystemFunctionTests : GameTest
{
    /// <summary>
    /// The parts weigh 10000, 100 and 1: 1.32.1 gives 10000 + 3200 + 1. A part that is missing or
    /// unreadable counts as 0.
    /// </summary>
    [Theory]
    [InlineData("1.32.1", 13201)]
    [InlineData("2.0.10", 20010)]
    [InlineData("1.x.0", 10000)]
    [InlineData("3", 30000)]
    public void VersionsBecomeComparableNumbers(string version, int number)
    {
        Tolerate("is not a number");
        Assert.Equal(number, qzSystem.GetVersion_Int(version));
    }

    /// <summary>
    /// Half hours go up, also below zero: 5.5 becomes 6, -3.5 becomes -3 and -0.5 becomes 0. The
    /// offset of 13 hours gives 99.
    /// </summary>
    [Theory]
    [InlineData(540, 9)]
    [InlineData(330, 6)]
    [InlineData(-210, -3)]
    [InlineData(-30, 0)]
    [InlineData(-720, -12)]
    [InlineData(780, 99)]
    public void TheTimeZoneIsWholeHoursWithHalvesCountedUpward(int minutes, int zone)
    {
        Restart(settings => settings with { StartDate = new(2026, 1, 1, 0, 0, 0, TimeSpan.FromMinutes(minutes)) });
        Assert.Equal(zone, qzTimeUtility.GetTimeZone());
    }

    [Fact]
    public void TheLeapDayCountsAsTheDayBefore()
    {
        Restart(settings => settings with { StartDate = new(2028, 2, 29, 13, 45, 10, 500, TimeSpan.Zero) });
        // The half second is dropped as well.
        Assert.Equal(new DateTime(2028, 2, 28, 13, 45, 10), qzSystem.GetDateTime_Now());
    }

    [Theory]
    [InlineData(100, 30, 70)]
    [InlineData(100, 101, null)]
    [InlineData(1e300, 0, null)]
    [InlineData(double.NaN, 0, null)]
    public void ACountdownRunsWithTheDevicesClock(double length, int passed, int? left)
    {
        // The start lies the passed seconds back, so 100 - 30 leaves 70. Lengths that no date can
        // hold must give false and a rest of zero instead of throwing.
        bool runs = qzSystem.GetAplTime_DiffSeconds(length, Calendar.Now.AddSeconds(-passed), out var rest);
        Assert.Equal((left is not null, TimeSpan.FromSeconds(left ?? 0)), (runs, rest.TimeOfDay));
    }

    [Theory]
    [InlineData(2026, 2, 30)]
    [InlineData(2026, 13, 1)]
    [InlineData(10000, 1, 1)]
    [InlineData(0, 0, 0)]
    public void AStoredDateThatDoesNotExistIsUnset(int year, int month, int day) =>
        Assert.True(qzSystem.IsDateTimeInit(qzDateTime.GetDateTime(year, month, day)));

    /// <summary>
    /// On Windows the number comes from the brackets, so without them the result is -1.
    /// </summary>
    [Theory]
    [InlineData("iOS 11.2.1", 11)]
    [InlineData("Android OS API-26", 26)]
    [InlineData("Windows 10 (10.0.19045) 64bit", 10)]
    [InlineData("Windows 10", -1)]
    [InlineData("Linux 6.1", -1)]
    public void TheSystemsVersionIsReadFromItsDescription(string description, float version) =>
        Assert.Equal(version, qzSystemPlugins.VersionIn(description, out _));

    [Fact]
    public void AShuffleIsAPermutationThatNeverLeavesTheLastInPlace()
    {
        // The order is random, so one round could pass by luck; fifty make that very unlikely.
        for (int round = 0; round < 50; round++)
        {
            int[] shuffled = qzRand.Shaffle<int>([0, 1, 2, 3, 4]);
            Assert.Equal([0, 1, 2, 3, 4], shuffled.Order());
            Assert.NotEqual(4, shuffled[^1]);
        }
    }
}
