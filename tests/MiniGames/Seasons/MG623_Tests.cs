using Kelu.MiniGames.MG623;

namespace Kelu.Tests;

/// <summary>What a spiky ball does, what a whole series brings, and how high they fly.</summary>
public class MG623_Tests : MiniGameTest
{
    static MG623_Fireworks Game => (MG623_Fireworks)_GameMainCommon.s_GameMainObj!;

    static float TimeUsed => Scenes.Find<MoveClock>()!.Used;

    [Fact]
    public void ASpikyBallBlowsAllOthersAwayAndEndsTheCombo()
    {
        Open();
        while (!Game.Balls.Any(static ball => ball.IsBad && IsInSight(ball))) Click(isBad: false);
        int points = keluGameInfo.GET_CHALLENGE_SCORE();
        Assert.True(task_ChallengeCombo.GetNowCombo() > 0);

        Click(isBad: true);
        Assert.Equal((points, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
        Hand.Wait(1.8f);
        Assert.Empty(Game.Balls);
        Hand.WaitUntil(() => Game.Balls.Any(), seconds: 0.4f);
        Assert.False(Game.Balls.Single().IsBad);
    }

    [Fact]
    public void ASeriesOfWhichNothingIsMissedWinsTwentySeconds()
    {
        Open();
        while (Game.Advice != Tip.CatchAll) Click(isBad: false);
        float used;
        do
        {
            used = TimeUsed;
            Click(isBad: false);
        }
        while (TimeUsed >= used);
        Assert.Equal(20 / 60f, used - TimeUsed, 0.03f);
        Hand.WaitUntil(() => Game.Advice != Tip.CatchAll, seconds: 2);
    }

    [Fact]
    public void NoBallFliesOutOfThePicture()
    {
        Open();
        Click(isBad: false);
        for (float end = Time.Now + 40; Time.Now < end; Hand.Frames(5))
            Assert.All(Game.Balls, static ball => Assert.InRange(ball.Object.Position.Y, -400, 250));
    }

    static bool IsInSight(MG623_Fireworks_Ball ball) => ball.Object.Position.Y is > -200 and < 300;

    void Open()
    {
        Launch.Open(MG623_Scene.Name, new() { Mode = PlayMode.Challenge });
        WaitForPlay();
    }

    /// <summary>Waits for such a ball, and goes on without one if a spiky one comes first.</summary>
    void Click(bool isBad)
    {
        Hand.WaitUntil(() => Game.Balls.Any(IsInSight));
        if (Game.Balls.FirstOrDefault(ball => IsInSight(ball) && ball.IsBad == isBad) is { } ball)
            Hand.Tap(Hand.PlaceOf(ball.Object.Position, Ui.Layer));
        Hand.Frames(2);
    }
}
