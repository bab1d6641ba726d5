/*
 * Flicks takoyaki into boats with a simulated hand and follows the game's advice and its move
 * flag. Flick waits until the game takes commands and offers a ball, then swipes the first one;
 * the test of holding on presses by itself, because it must not let go.
 */
using Kelu.MiniGames.MG341;

namespace Kelu.Tests;

public class MG341_Tests : MiniGameTest
{
    /// <summary>
    /// Seconds for a stroke of 400: 0.6 is too weak, 0.04 too hard, and the two between are good.
    /// </summary>
    const float Slow = 0.6f, Calm = 0.35f, Right = 0.12f, Hasty = 0.04f;

    static MG341_TakoyakiIn Game => Scenes.Find<MG341_TakoyakiIn>()!;

    [Fact]
    public void ABoatThatIsFullInTheMiddleOfALineLeavesTheOthersForTheNext()
    {
        Launch.Open(MG341_Scene.Name);
        WaitForPlay();

        Flick(Slow);
        Assert.Equal(Tip.TooWeak, Game.Advice);
        Flick(Hasty);
        Assert.Equal(Tip.TooHard, Game.Advice);
        Flick(Calm);
        // With the calm one these are six good flicks. The boat counts as done only some time
        // after the last.
        for (int i = 1; i < 6; i++) Flick(Right);
        Assert.Equal(0, Game.Done);

        Hand.WaitUntil(() => Game.Done == 1);
        Hand.WaitUntil(() => Game.s_MoveFlag == MOVE_TAKOYAKI_IN.COMMAND);
        Flick(Right);
        Hand.WaitUntil(() => Game.s_MoveFlag == MOVE_TAKOYAKI_IN.NEXT_MOVE_POINT);
    }

    [Fact]
    public void WhoHoldsOnAfterAFlickIsToldToLetGoBeforeTheNext()
    {
        Launch.Open(MG341_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.Offered.Any());
        var ball = Hand.PlaceOf(Game.Offered.First().Object.Position);
        Hand.Press(ball);
        Hand.MoveTo(ball - new Vector2(400, 0), Right);
        Hand.WaitUntil(() => Game.Advice == Tip.LetGo, 3);

        Hand.Release();
        Assert.Equal(Tip.Flick, Game.Advice);
    }

    void Flick(float seconds)
    {
        Hand.WaitUntil(() => Game.s_MoveFlag == MOVE_TAKOYAKI_IN.COMMAND && Game.Offered.Any());
        var ball = Hand.PlaceOf(Game.Offered.First().Object.Position);
        Hand.Swipe(ball, ball - new Vector2(400, 0), seconds);
        Hand.Frames(3);
    }
}
