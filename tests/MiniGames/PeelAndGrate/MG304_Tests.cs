using Kelu.MiniGames.MG304;

namespace Kelu.Tests;

/// <summary>What becomes of a cherry depends on when the pitter is pressed.</summary>
public class MG304_Tests : MiniGameTest
{
    static MG304_CherrySeed Game => Scenes.Find<MG304_CherrySeed>()!;

    /// <param name="framesBefore">So many frames before the cherry lies in the pitter the press comes; or never.</param>
    [Theory]
    [InlineData(14f, 0, nameof(Tip.Early))]
    [InlineData(2.5f, 1, nameof(Tip.Press))]
    [InlineData(null, 0, nameof(Tip.Press))]
    public void OnlyACherryInThePitterIsStoned(float? framesBefore, int stoned, string advice)
    {
        Launch.Open("MG304_CherrySeed");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Coming is { } cherry && cherry.FramesLeft <= (framesBefore ?? 0) + 1);

        if (framesBefore is not null) Hand.Tap(Hand.PlaceOf(Game.Pitter.Position));
        Hand.Wait(0.5f);

        Assert.Equal((stoned, advice), (Game.Done, $"{Caption.Said ?? Game.Advice}"));
    }

    [Fact]
    public void TheCherryInTheAirCanStillBeStonedWhenTheTimeIsUp()
    {
        Launch.Open("MG304_CherrySeed");
        WaitForPlay();
        Hand.WaitUntil(() => Scenes.Find<MoveClock>()?.Used == 1, 120);
        Hand.WaitUntil(() => Game.Coming is { FramesLeft: <= 3.5f });
        Hand.Tap(Hand.PlaceOf(Game.Pitter.Position));
        Hand.Wait(0.5f);

        Assert.Equal(1, Game.Done);
    }
}
