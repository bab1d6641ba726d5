/*
 * Checks how clock questions are drawn and how a running game answers to right, wrong and late
 * taps. Drawing is tested without a scene; the other tests launch one, wait for play and then act
 * through Hand. Answer waits until the game asks, so each call plays one question. Game reads a
 * static object, so it is of use only once a scene has been launched.
 */
using Kelu.MiniGames.MG661;

namespace Kelu.Tests;

/// <summary>Which times are asked, and what right, wrong and late answers lead to.</summary>
public class MG661_Tests : MiniGameTest
{
    static MG661_Clock Game => (MG661_Clock)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(0, 60)]
    [InlineData(1, 30)]
    [InlineData(2, 15)]
    [InlineData(5, 15)]
    public void ChoicesAreDifferentTimesInTheirOrder(int level, int step)
    {
        // Many draws per level, since one draw shows only a single set of three times.
        for (int draw = 0; draw < 300; draw++)
        {
            var question = ClockQuestion.Draw(level);

            Assert.Equal(3, question.Times.Length);
            // A duplicate would shorten the expected list and a wrong order would shift it, so
            // this one comparison catches both.
            Assert.Equal(question.Times.Distinct().Order(), question.Times);
            Assert.All(question.Times, time => Assert.True(time.Hours is >= 1 and <= 12 && time.Minutes % step == 0, $"{time}"));
            Assert.Contains(question.Right, question.Times);
        }
    }

    [Fact]
    public void RightAnswersRaiseTheLevelAndWrongOnesLowerIt()
    {
        Launch.Open(MG661_Scene.Name);
        WaitForPlay();
        // A wrong answer at level 0 must leave it at 0, not take it below.
        Answer(right: false);
        Assert.Equal((0, 0, 0), (Game.Level, keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        Answer(right: true);
        Answer(right: true);
        Assert.Equal((1, 2), (Game.Level, task_ChallengeCombo.GetNowCombo()));

        int score = keluGameInfo.GET_CHALLENGE_SCORE();
        Answer(right: false);
        Assert.Equal((0, score, 0), (Game.Level, keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
    }

    [Fact]
    public void FiveSecondsCostTheComboAndAllButAFewPoints()
    {
        Launch.Open(MG661_Scene.Name);
        WaitForPlay();
        Answer(right: true);
        int score = keluGameInfo.GET_CHALLENGE_SCORE();

        Hand.WaitUntil(() => Game.IsAsking);
        Hand.Wait(5.1f);
        Assert.Equal(0, task_ChallengeCombo.GetNowCombo());
        // A late answer still counts towards the level: this second right one reaches level 1
        // although the combo was lost in between.
        Answer(right: true);
        Assert.Equal((score + 500, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), Game.Level));
    }

    [Fact]
    public void ABareDialStaysBareHoweverItTurns()
    {
        Launch.Open(MG661_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsAsking);
        var clock = Game.Object.GetInTree<MG661_Clock_parts>()!;
        // The second 60 sets a turn that the clock already has.
        foreach (int turn in (int[])[0, 60, 60, 120]) Assert.Equal(4, NumbersAfter(hides: true, turn));
        Assert.Equal(12, NumbersAfter(hides: false, turn: 120));

        int NumbersAfter(bool hides, int turn)
        {
            clock.SetTime(new(3, 0, 0), hides, turn, isUpsideDown: false, isReversed: false);
            Hand.Wait(0.3f);
            // Numbers that are still fading in or out stay below this opacity and are not counted.
            return clock.Object.GetAllInTree<qzFontText>().Count(static number => number.GetColor().A > 0.99f);
        }
    }

    void Answer(bool right)
    {
        Hand.WaitUntil(() => Game.IsAsking);
        Hand.Wait(0.3f);
        // A wrong answer is the button after the right one, wrapping round: for AnsNo 2 it is
        // button 0.
        var button = Game.Buttons[right ? Game.Question.AnsNo : (Game.Question.AnsNo + 1) % 3].Object;
        Hand.Tap(Hand.PlaceOf(button.Position, button.Layer));
        Hand.Frames(2);
        Assert.False(Game.IsAsking);
    }
}
