using Kelu.MiniGames.MG016;

namespace Kelu.Tests;

/// <summary>What the speed of a flick does to the egg.</summary>
public class MG016_Tests : MiniGameTest
{
    static MG016_EggCrack Game => (MG016_EggCrack)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(1, nameof(Tip.TooSoft))]
    [InlineData(0.2f, nameof(Tip.Again))]
    [InlineData(0.08f, nameof(Tip.Open))]
    [InlineData(0.05f, nameof(Tip.TooHard))]
    public void TheFasterTheFlickTheHarderTheKnock(float seconds, string answer)
    {
        Launch.Open("MG016_EggCrack");
        WaitForPlay();
        Hand.Wait(0.2f);
        var egg = Hand.PlaceOf(Game.Egg);
        Hand.Swipe(egg, egg + 500 * (Hand.PlaceOf(Game.p_Bowl) - egg).Normalized, seconds);
        Hand.Wait(0.5f);

        Assert.Equal(answer, $"{Game.Advice}");
    }
}
