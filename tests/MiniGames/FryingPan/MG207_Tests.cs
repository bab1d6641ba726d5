using Kelu.MiniGames.MG207;

namespace Kelu.Tests;

public class MG207_Tests : MiniGameTest
{
    const float Radius = 46;

    static MG207_MakeTakoyaki Game => Scenes.Find<MG207_MakeTakoyaki>()!;

    static MG207_MakeTakoyaki_Ingred Last => Game.s_IngredTask[^1];

    [Fact]
    public void ARawBallIsTornByOneTouchHoweverLongAndFallsApartAtTheNext()
    {
        Launch.Open(MG207_Scene.Name);
        WaitForPlay();

        Circle(rounds: 4);
        Assert.True(Last.IsTorn);
        Assert.Equal(Tip.TooEarly, Caption.Said);

        Circle(rounds: 1);
        Assert.Equal(Tip.FellApart, Caption.Said);
        Hand.WaitUntil(Last.CheckEnd);
        Assert.Equal(0, Game.Done);
    }

    [Fact]
    public void AStrokeThatLeavesTheBallDoesNotCountAndFreesTheFinger()
    {
        Launch.Open(MG207_Scene.Name);
        WaitForPlay();
        var middle = Hand.PlaceOf(Last.Object.Position);

        Hand.Press(middle + new Vector2(0, 30));
        Hand.MoveTo(middle - new Vector2(0, 30), 0.1f);
        Assert.Equal(Last, Game.Touched);
        Hand.MoveTo(middle - new Vector2(400, 30), 0.2f);
        Assert.NotEqual(Last, Game.Touched);
        Hand.Release();
        Assert.False(Last.IsTorn);
    }

    [Fact]
    public void WhoCirclesAroundABallThatIsReadyIsToldToStayOnIt()
    {
        Launch.Open(MG207_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Array.Exists(Game.s_IngredTask, static ball => ball.IsAboutToBurn));
        var ball = Hand.PlaceOf(Array.Find(Game.s_IngredTask, static ball => ball.IsAboutToBurn)!.Object.Position);
        Hand.Press(ball + new Vector2(Radius, 0));
        Hand.Circle(ball, 2 * Radius, turns: -0.5f, seconds: 0.2f);
        Hand.Release();
        Assert.Equal("TooWide", GuidesInSight.Saying);
    }

    [Fact]
    public void APauseMakesNoMoreArrows()
    {
        Launch.Open(MG207_Scene.Name);
        while (State != MG_STATE_DEF.RUN)
        {
            qzSystem.StopPause();
            Hand.Frames();
            qzSystem.ResumePause();
            Hand.Frames();
        }

        Assert.Equal(MG207_MakeTakoyaki.CLEAR_MAX, Scenes.FindAll<MG_Line>(includeInactive: true).Count);
    }

    void Circle(float rounds)
    {
        Hand.Circle(Hand.PlaceOf(Last.Object.Position), Radius, -rounds, 0.4f * rounds, startAngle: 60);
        Hand.Release();
        Hand.Wait(0.1f);
    }
}
