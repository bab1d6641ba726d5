/*
 * Checks how answers change the level of a walk, and how clicks on suits change score and combo in
 * the running game. The level test feeds WalkLevel a string in which '+' is a right answer and any
 * other sign a wrong one. The scene tests read the suit that is due from Game.Next and answer
 * through Click.
 */
using Kelu.MiniGames.MG664;

namespace Kelu.Tests;

/// <summary>How right, wrong and late answers change the walk.</summary>
public class MG664_Tests : MiniGameTest
{
    static MG664_Walk Game => (MG664_Walk)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData("++++", 2, 700), InlineData("+++++", 3, 750), InlineData("++++++++++", 4, 800)]
    [InlineData("++++-+", 2, 700), InlineData("+++++++++-++++", 3, 750), InlineData("+++++++++-+++++", 4, 800)]
    [InlineData("++++++++++++++++--", 4, 800)]
    public void EveryFifthRightAnswerBringsAnotherSuitAndAWrongOneTakesBackWhatLedToTheNext(string answers, int suits, int points)
    {
        // A wrong answer takes back the progress since the last multiple of five but no suit: nine
        // right ones and a wrong one leave five, so four more make nine (3 suits) and five more
        // make ten (4 suits).
        var level = new WalkLevel();
        foreach (char answer in answers)
        {
            if (answer == '+') level.Up();
            else level.Down();
        }

        Assert.Equal((suits, points), (level.Suits, level.Points));
    }

    [Fact]
    public void AfterAStumbleClicksCountAgainOnceThePairWalks()
    {
        Launch.Open(MG664_Scene.Name);
        WaitForPlay();
        Click(Game.Next!.Value);
        Assert.Equal((700, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        var next = Game.Next.Value;
        // This is a wrong answer only as long as the suit that is due is not the club.
        Click(Suit.Club);
        Assert.Null(Game.Next);
        Assert.Equal(Tip.WrongOne, Caption.Said);
        Click(next);
        Assert.Equal((700, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        // The same suit is asked for again after the stumble.
        Hand.WaitUntil(() => Game.Next == next);
        Click(next);
        Assert.Equal((1400, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
        Hand.WaitUntil(() => Caption.Said is Tip.Faster);
        Assert.Equal(0, task_ChallengeCombo.GetNowCombo());
    }

    [Fact]
    public void ADoubleClickAnswersTwiceOnlyWhereASuitComesTwice()
    {
        Launch.Open(MG664_Scene.Name);
        WaitForPlay();
        const int DoubleClicks = 30;
        for (int i = 0; i < DoubleClicks; i++)
        {
            Hand.Wait(0.3f);
            var suit = Game.Next!.Value;
            Click(suit);
            Click(suit);
        }

        // The first clicks alone give 30, so 33 to 57 means that 3 to 27 of the second clicks were
        // right too.
        Assert.InRange(task_ChallengeCombo.GetNowCombo(), DoubleClicks + 3, 2 * DoubleClicks - 3);
    }

    void Click(Suit suit)
    {
        Hand.Tap(Hand.PlaceOf(Game.PlaceOf(suit), Game.Object.Layer));
        Hand.Frames(2);
    }
}
