/*
 * Checks a game of rock, paper, scissors in which the player sees the other hand first and has to
 * lose to it. Janken holds the rules and the draw and is tested alone. In play, Game.RightHand is
 * the losing hand while a question is open and NONE between questions, so the tests wait for it to
 * change before they click or look at the result.
 */
using Kelu.MiniGames.MG658;
using static Kelu.MiniGames.MG658.HAND_TYPE;

namespace Kelu.Tests;

/// <summary>Which hand is right, and what a wrong or late one leads to.</summary>
public class MG658_Tests : MiniGameTest
{
    static MG658_AtodashiJanken Game => (MG658_AtodashiJanken)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(GUU, TYOKI, PAA)]
    [InlineData(TYOKI, PAA, GUU)]
    [InlineData(PAA, GUU, TYOKI)]
    public void OneHandLosesAndOneWins(object opponent, object loser, object winner)
    {
        var shown = (HAND_TYPE)opponent;

        Assert.Equal(loser, Janken.GetLoseHandType(shown));
        Assert.Equal(RESULT.LOSE, Janken.GetResult((HAND_TYPE)loser, shown));
        Assert.Equal(RESULT.WIN, Janken.GetResult((HAND_TYPE)winner, shown));
        Assert.Equal(RESULT.EVEN, Janken.GetResult(shown, shown));
    }

    [Fact]
    public void NoHandComesMoreThanThreeTimesInARow()
    {
        // Starts at 1, as the GUU handed to the first draw counts as the first of a row. The
        // repeat count is passed by reference and must be kept from draw to draw.
        int repeats = 0, inARow = 1, longest = 0;
        var last = GUU;
        for (int draw = 0; draw < 2000; draw++)
        {
            var hand = Janken.DrawAfter(last, ref repeats);
            inARow = hand == last ? inARow + 1 : 1;
            longest = Math.Max(longest, inARow);
            last = hand;
        }

        // Exact on purpose: rows of three must occur in 2000 draws, and longer ones must not.
        Assert.Equal(3, longest);
    }

    [Fact]
    public void OnlyTheFirstQuestionWaitsForEver()
    {
        Launch.Open(MG658_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.RightHand != NONE);
        Hand.Wait(8);
        Click(Game.RightHand);
        Assert.Equal((1500, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        Hand.WaitUntil(() => Game.RightHand != NONE);
        Hand.WaitUntil(() => Game.RightHand == NONE, seconds: 3.5f);
        Assert.Equal((Tip.TooLate, 0), (Caption.Said, task_ChallengeCombo.GetNowCombo()));

        Hand.WaitUntil(() => Game.RightHand != NONE);
        // The hand that loses to the right one beats the shown one: against GUU the right hand is
        // TYOKI, and PAA, which loses to TYOKI, wins.
        Click(Janken.GetLoseHandType(Game.RightHand));
        Assert.Equal((Tip.Won, 1500), (Caption.Said, keluGameInfo.GET_CHALLENGE_SCORE()));
    }

    [Fact]
    public void AnAnswerInTheLastMomentStillCounts()
    {
        Launch.Open(MG658_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.RightHand != NONE);
        // The first question has no time limit, so it is still open when the clock has almost run
        // out.
        Hand.WaitUntil(() => Scenes.Find<MoveClock>()!.Used > 0.998f, seconds: 61);
        Click(Game.RightHand);
        Hand.Wait(0.4f);
        // The game must still be running after the answer, so that the points are counted before
        // it ends.
        Assert.Equal((MG_STATE_DEF.RUN, 1500), (State, keluGameInfo.GET_CHALLENGE_SCORE()));

        Hand.WaitUntil(() => State == MG_STATE_DEF.END, seconds: 1);
    }

    void Click(HAND_TYPE hand)
    {
        var button = Game.ButtonOf(hand).Object;
        Hand.Tap(Hand.PlaceOf(button.Position, button.Layer));
        Hand.Frames(2);
    }
}
