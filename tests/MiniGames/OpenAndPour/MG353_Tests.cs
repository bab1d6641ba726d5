using Kelu.MiniGames.MG353;

namespace Kelu.Tests;

/// <summary>What the speed of a flick does to the cap.</summary>
public class MG353_Tests : MiniGameTest
{
    static MG353_Main Game => (MG353_Main)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(1, 0, nameof(Tip.TooSoft))]
    [InlineData(0.1f, 1, "")]
    [InlineData(0.03f, 0, nameof(Tip.TooHard))]
    public void OnlyAFlickOfTheRightSpeedOpensTheBottle(float seconds, int opened, string answer)
    {
        Launch.Open("MG353_OpenMilkBottle");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Toothpick is not null);
        var from = Hand.PlaceOf(Game.ArrowStart);
        Hand.Swipe(from, from + new Vector2(250, -250), seconds);
        Hand.Wait(0.2f);

        Assert.Equal((opened, answer), (Game.Done, $"{Game.Advice}"));
        Hand.WaitUntil(() => Game.Toothpick is not null);
    }

    [Fact]
    public void AfterAGentleFlickTheNextOneCountsAtOnce()
    {
        Launch.Open("MG353_OpenMilkBottle");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Toothpick is not null);
        var from = Hand.PlaceOf(Game.ArrowStart);
        foreach (float seconds in (float[])[1, 0.1f])
        {
            Hand.Swipe(from, from + new Vector2(250, -250), seconds);
            Hand.Wait(0.2f);
        }
        Assert.Equal(1, Game.Done);
    }
}
