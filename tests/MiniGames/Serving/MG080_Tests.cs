/*
 * Flicks the pudding mould towards the dish with a simulated hand and reads the advice and the
 * number of puddings done. The length of the stroke is fixed at 400, so its duration alone sets
 * the speed.
 */
using Kelu.MiniGames.MG080;

namespace Kelu.Tests;

/// <summary>What the speed of a flick does to the pudding.</summary>
public class MG080_Tests : MiniGameTest
{
    static MG080_DropModel Game => (MG080_DropModel)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// Over a length of 400, 0.6 seconds make about 670 a second, 0.3 about 1330, 0.12 about 3330
    /// and 0.04 10000.
    /// </summary>
    [Theory]
    [InlineData(0.6f, Tip.TooSlow, 0)]
    [InlineData(0.3f, null, 1)]
    [InlineData(0.12f, null, 1)]
    [InlineData(0.06f, Tip.TooFast, 0)]
    [InlineData(0.04f, Tip.MuchTooFast, 0)]
    public void OnlyTheRightSpeedLandsAWholePudding(float seconds, object? advice, int whole)
    {
        Launch.Open("MG080_DropModel");
        WaitForPlay();
        Hand.Wait(0.2f);
        var mould = Hand.PlaceOf(Game.Mould);
        Hand.Swipe(mould, mould + 400 * (Hand.PlaceOf(Game.Dish) - mould).Normalized, seconds);
        // The game must first have taken the flick. Otherwise the next wait would end at once,
        // before there is a result.
        Hand.WaitUntil(() => !Game.IsWaitingForFlick);
        Hand.WaitUntil(() => Game.IsWaitingForFlick);

        Assert.Equal(advice, Game.Advice);
        Assert.Equal(whole, Game.Done);

        Hand.Swipe(mould, mould + new Vector2(0, 150), 0.1f);
        Hand.Wait(0.1f);
        Assert.Equal(Tip.Flick, Game.Advice);
    }

    [Fact]
    public void WhoWasTooSlowMayFlickAgainAtOnceButLosesTheCombo()
    {
        Launch.Open("MG080_DropModel", new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        // Builds up a combo first. Were it kept after the slow flick, the good one would end at 4
        // and not at 1.
        for (int i = 0; i < 3; i++) task_ChallengeCombo.AddComboNum(false);
        Hand.Wait(0.2f);
        var mould = Hand.PlaceOf(Game.Mould);
        var end = mould + 400 * (Hand.PlaceOf(Game.Dish) - mould).Normalized;
        Hand.Swipe(mould, end, 1);
        Hand.Wait(0.1f);
        Hand.Swipe(mould, end, 0.2f);
        Hand.WaitUntil(() => Game.Done == 1);
        Assert.Equal(1, task_ChallengeCombo.GetNowCombo());
    }
}
