/*
 * Charges the cake with a given number of swipes and checks whether it lands and what is said.
 * Begin opens the game and swipes; the tests then wait for the outcome or let the clock run out.
 */
using Kelu.MiniGames.MG305;

namespace Kelu.Tests;

/// <summary>What the number of swipes does to the cake.</summary>
public class MG305_Tests : MiniGameTest
{
    static MG305_PutOut Game => (MG305_PutOut)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// Tests both sides of each limit: 9 and 10 below, 13 and 14 above.
    /// </summary>
    [Theory]
    [InlineData(9, 0, nameof(Tip.TooWeak))]
    [InlineData(10, 1, nameof(Tip.Shake))]
    [InlineData(13, 1, nameof(Tip.Shake))]
    [InlineData(14, 0, nameof(Tip.TooMuch))]
    public void TheCakeLandsAfterTenToThirteenSwipes(int swipes, int landed, string advice)
    {
        Begin(swipes);
        Hand.WaitUntil(() => !Game.IsCharging);
        Hand.WaitUntil(() => Game.Advice != null);

        Assert.Equal((landed, advice), (Game.Done, $"{Caption.Said ?? Game.Advice}"));
    }

    [Fact]
    public void AShakeThatTheClockCutsShortStillCounts()
    {
        Begin(10);
        // Ten swipes are enough to land, so the cake must count even though time ends the round.
        TimeSystem.setLimit(1);
        WaitForReport();

        Assert.Equal(1, Game.Done);
    }

    void Begin(int swipes)
    {
        Launch.Open("MG305_PutOut");
        WaitForPlay();
        var from = Hand.PlaceOf(Game.Arrow);
        for (int i = 0; i < swipes; i++) Hand.Swipe(from, from + new Vector2(0, -60), 0.1f);
    }
}
