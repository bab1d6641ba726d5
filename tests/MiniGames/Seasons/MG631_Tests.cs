using Kelu.MiniGames.MG631;

namespace Kelu.Tests;

/// <summary>How chicks leap, and what a click does to them too early, in time and at the last moment.</summary>
public class MG631_Tests : MiniGameTest
{
    static readonly Vector3 Rim = new(140, 100, 50);

    static MG631_RoundBirds Game => (MG631_RoundBirds)_GameMainCommon.s_GameMainObj!;

    [Theory, InlineData(100, false, 165), InlineData(100, true, 215), InlineData(20, false, 165), InlineData(180, true, 215)]
    public void ABounceGoesOnFromWhereTheChickIs(float height, bool isHigh, float top)
    {
        var (from, to) = (new Vector3(-100, height, 0), new Vector3(-50, 20, 0));
        var leap = Leap.Bounce(from, to, isHigh, fullFrames: 180);

        Assert.Equal(height, leap.PlaceAt(0).Y, 4f);
        Assert.Equal(top, Enumerable.Range(0, 181).Max(frame => leap.PlaceAt(frame).Y), 0.1f);
        Assert.Equal(to.Y, leap.PlaceAt(leap.Frames).Y, 0.1f);
    }

    [Theory, InlineData(30), InlineData(90), InlineData(120)]
    public void ALeapIntoTheSackEndsAsTheChickFallsThroughItsRim(float height)
    {
        var leap = Leap.IntoSack(new(0, height, 120), Rim, isHigh: false);
        int end = Enumerable.Range(0, 100).First(frame => leap.HasEnded(frame));

        Assert.InRange(end, 40, 60);
        Assert.Equal(Rim.Y, leap.PlaceAt(end).Y, 6f);
        Assert.True(leap.PlaceAt(end).Y < leap.PlaceAt(end - 1).Y);
    }

    [Fact]
    public void OneThatIsClickedInTimeHopsOnTwiceAndOneThatIsNotEndsTheCombo()
    {
        Open();
        Click(static bird => bird.Height > 130);
        Assert.Equal(Tip.TooEarly, Caption.Said);

        Click(static bird => bird.IsReady);
        Assert.False(Game.Chicks[0].IsClear);
        Click(static bird => bird.IsReady);
        Assert.True(Game.Chicks[0] is { IsClear: true, IsExcellent: false });
        Hand.WaitUntil(() => task_ChallengeCombo.GetNowCombo() == 1, seconds: 1.2f);

        Hand.WaitUntil(() => Caption.Said is Tip.Landed);
        Assert.Equal(0, task_ChallengeCombo.GetNowCombo());
    }

    [Fact]
    public void OneThatIsClickedAtTheLastMomentHopsStraightInAndWinsTime()
    {
        Open();
        Click(static bird => bird.IsReady && MG631_RoundBirds.IsAtLastMoment(bird));
        Assert.True(Game.Chicks[0].IsExcellent);
        var clock = Scenes.Find<MoveClock>()!;
        float used = clock.Used;
        Hand.WaitUntil(() => clock.Used < used, seconds: 1.2f);
    }

    void Open()
    {
        Launch.Open(MG631_Scene.Name, new() { Mode = PlayMode.Challenge });
        WaitForPlay();
    }

    /// <summary>Waits until the first chick is like that.</summary>
    void Click(Func<MG631_RoundBirds_Birds, bool> isTime)
    {
        Hand.WaitUntil(() => Game.Chicks.Count > 0 && isTime(Game.Chicks[0]));
        Hand.Tap(Hand.PlaceOf(Game.Chicks[0].Chick.Position));
    }
}
