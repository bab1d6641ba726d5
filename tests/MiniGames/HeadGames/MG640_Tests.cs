/*
 * Checks a seesaw on which the player hangs weights on numbered hooks to match the moment of the
 * question. BalanceQuestions is tested alone for the weights and moments of its levels. The played
 * tests call Begin once, then Answer, which hangs the weights, presses the button and returns when
 * the game asks again. By then Game.Question may be another one, so a test that needs the old
 * question keeps it first.
 */
using Kelu.MiniGames.MG640;

namespace Kelu.Tests;

/// <summary>Which weights are asked for, and what balanced and unbalanced sides lead to.</summary>
public class MG640_Tests : MiniGameTest
{
    static MG640_Balance Game => (MG640_Balance)_GameMainCommon.s_GameMainObj!;

    static int Score => keluGameInfo.GET_CHALLENGE_SCORE();

    [Theory]
    [InlineData(0, 1, "1 2 3 4 5")]
    [InlineData(1, 2, "3 4 5")]
    [InlineData(2, 2, "2 4")]
    [InlineData(3, 2, "2 4 6 8")]
    [InlineData(4, 3, "3 6 9")]
    [InlineData(5, 3, "3 6 9 12 15")]
    [InlineData(6, 3, "4 5 6 7 8 9")]
    [InlineData(7, 3, "3 4 5 6 7 8 9 10 11 12 13 14 15")]
    [InlineData(8, 4, "5 6 7 8 9 10 11 12 13 14 15")]
    public void EveryLevelAsksForItsWeightsAndMoments(int level, int weights, string moments)
    {
        var questions = new BalanceQuestions();
        // A thousand draws make it all but certain that each possible moment turns up, as the
        // joined list must match exactly, with none missing and none extra.
        var drawn = Enumerable.Range(0, 1000).Select(_ => questions.Draw(level)).ToList();

        Assert.All(drawn, question => Assert.Equal(weights, question.Count));
        Assert.Equal(moments, string.Join(' ', drawn.Select(question => question.Moment).Distinct().Order()));
    }

    [Fact]
    public void NeighbouringQuestionsDiffer()
    {
        var questions = new BalanceQuestions();
        Assert.NotEqual(1, questions.Draw(0).Moment);
        foreach (int level in (int[])[0, 2, 3, 4, 5])
            for (int i = 0, last = 0; i < 200; i++)
            {
                // Only draws within one level are compared, so the first of a level has nothing to
                // differ from.
                int moment = questions.Draw(level).Moment;
                Assert.True(i == 0 || moment != last, $"level {level}: {moment} twice");
                last = moment;
            }
    }

    [Fact]
    public void AWrongAnswerComesBackAndStillEarnsItsLevel()
    {
        Begin();
        Answer(Game.Question.Moment);
        Answer(Game.Question.Moment);
        var (asked, score) = (Game.Question, Score);
        Assert.Equal((1, 2), (asked.Level, task_ChallengeCombo.GetNowCombo()));

        // Stays within 1 to 15 and never hits the right moment: 4 becomes 5, and 15 becomes 1.
        Answer(asked.Moment % 15 + 1);
        Assert.Equal((score, 0, Tip.Hang), (Score, task_ChallengeCombo.GetNowCombo(), Game.Advice));
        Assert.Same(asked, Game.Question);
        Assert.Equal(0, Maths.DeltaAngle(0, Game.Seesaw.GetWideBar.LocalAngles.Z), 0.01f);

        Answer(asked.Moment);
        // The 400 on top is still paid after the mistake, though the combo is lost. The question
        // that follows then drops to level 0.
        Assert.InRange(Score - score, 3300 + 400, 3900 + 400);
        Assert.Equal(0, Game.Question.Level);
    }

    [Fact]
    public void AClickHangsAWeightOrTakesItOffAlsoOnTheNumber()
    {
        Begin();
        var hook = Game.Seesaw.Hooks[2];
        // Aims above the hook, at the number, to show that a tap there counts as one on the hook.
        // Hooks[2] is the third hook and so weighs in with 3.
        var number = hook.Object.Position + new Vector3(0, 38, 0);
        Hand.Tap(Hand.PlaceOf(number, Ui.Layer));
        Assert.Equal((true, 3), (hook.HasWeight, Game.Seesaw.Moment));
        Hand.Tap(Hand.PlaceOf(hook.Place.Position, Ui.Layer));
        Assert.Equal((false, 0), (hook.HasWeight, Game.Seesaw.Moment));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AHookMayBePressedTooEarlyButNotLetGo(bool isHeld)
    {
        Begin();
        var (answered, hooks) = (Game.Question, Game.Seesaw.Hooks);
        // The first question has a moment from 1 to 5, so one hook is enough. Answer would not do
        // here, because it waits until the game asks again, and the press has to come before that.
        Hand.Tap(Hand.PlaceOf(hooks[answered.Moment - 1].Place.Position, Ui.Layer));
        Hand.Tap(Hand.PlaceOf(Game.Button.Position, Game.Button.Layer));
        Hand.WaitUntil(() => Game.Question != answered);
        Assert.False(Game.IsAsking);

        Hand.Press(Hand.PlaceOf(hooks[2].Place.Position, Ui.Layer));
        if (isHeld) Hand.WaitUntil(() => Game.IsAsking);
        Hand.Release();
        Hand.WaitUntil(() => Game.IsAsking);

        Assert.Equal(isHeld, hooks[2].HasWeight);
    }

    [Fact]
    public void WhenTheTimeRunsOutDuringAJudgementNoNewButtonComes()
    {
        Begin();
        // Pressing with no weight hung starts a judgement, and the time is cut short while that
        // runs.
        Hand.Tap(Hand.PlaceOf(Game.Button.Position, Game.Button.Layer));
        Hand.WaitUntil(() => !Game.IsAsking);
        TimeSystem.setLimit(1);
        Hand.WaitUntil(() => Game.Button == null);

        Hand.WaitUntil(() => State != MG_STATE_DEF.RUN, 20);

        Assert.True(Game.Button == null);
    }

    void Begin()
    {
        Launch.Open(MG640_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsAsking);
        Hand.Wait(0.5f);
    }

    /// <summary>
    /// Takes the highest hooks first and uses each at most once, which reaches any moment from 0 to
    /// 15: 11 becomes 5, then 4 from the remaining 6, then 2.
    /// </summary>
    void Answer(int moment)
    {
        for (int number = 5; number > 0; number--)
        {
            if (moment < number) continue;
            moment -= number;
            Hand.Tap(Hand.PlaceOf(Game.Seesaw.Hooks[number - 1].Place.Position, Ui.Layer));
        }
        Hand.Tap(Hand.PlaceOf(Game.Button.Position, Game.Button.Layer));
        // Waits for the asking to end first; otherwise the next wait could be met by the question
        // just answered.
        Hand.WaitUntil(() => !Game.IsAsking);
        Hand.WaitUntil(() => Game.IsAsking, seconds: 20);
        Hand.Wait(0.5f);
    }
}
