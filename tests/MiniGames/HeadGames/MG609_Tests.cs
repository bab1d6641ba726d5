using Kelu.MiniGames.MG609;
using static Kelu.MiniGames.MG609.MG609_QUEST_SYMBOL;

namespace Kelu.Tests;

/// <summary>Which sums come, which answers are right, and what they lead to.</summary>
public class MG609_Tests : MiniGameTest
{
    static MG609_Calc Game => (MG609_Calc)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EveryQuestionCanBeSolvedWithTheKeysThatItAsksFor()
    {
        for (int level = 0; level < MG609_QUEST_TABLE.m_QuestTbl.Length; level++)
        {
            var row = MG609_QUEST_TABLE.m_QuestTbl[level];
            for (int draw = 0; draw < 200; draw++)
            {
                var quest = new MG609_Calc_Quest();
                var (equation, gap) = (row.DrawEquation(), row.DrawGap());
                quest.Ask(equation, gap);
                Assert.True(equation.IsTrue && equation.Result is > 0 and < 100, $"{level}: {equation}");
                if (equation.Symbol == DIVIDE) Assert.Equal(equation.First, equation.Second * equation.Result);

                int keys = quest.GetAnswerDigit;
                for (int key = 0; key < keys; key++)
                {
                    Assert.False(quest.m_bCheck);
                    if (quest.isSymbol) quest.SetSymbol((MG609_QUEST_SYMBOL)(quest.NextKey - 10));
                    else quest.SetNum(quest.NextKey);
                }
                Assert.True(quest.isClear, $"{level}: {equation} without {gap}");
            }
        }
    }

    [Theory]
    [InlineData(2, PLUS, 2, 4, "+*")]
    [InlineData(4, DIVIDE, 2, 2, "-/")]
    [InlineData(9, MINUS, 3, 6, "-")]
    public void AnySignThatMakesTheEquationTrueIsRight(int first, object symbol, int second, int result, string right)
    {
        var quest = new MG609_Calc_Quest();
        quest.Ask(new(first, (MG609_QUEST_SYMBOL)symbol, second, result), Gap.Symbol);
        for (var entered = PLUS; entered < MAX; entered++)
        {
            quest.SetSymbol(entered);
            Assert.Equal(right.Contains("+-*/"[(int)entered]), quest.isClear);
        }
    }

    [Fact]
    public void ADivisionDropsTheRemainder()
    {
        var quest = new MG609_Calc_Quest();
        for (int entered = 0; entered < 10; entered++)
        {
            quest.Ask(new(6, DIVIDE, 3, 2), Gap.First);
            quest.SetNum(entered);
            Assert.Equal(entered is 6 or 7 or 8, quest.isClear);
            quest.Ask(new(6, DIVIDE, 3, 2), Gap.Second);
            quest.SetNum(entered);
            Assert.Equal(entered == 3, quest.isClear);
        }
    }

    [Theory]
    [InlineData(7, 0), InlineData(8, 1), InlineData(47, 5), InlineData(48, 6), InlineData(107, 12), InlineData(500, 13)]
    public void ExperienceLeadsToLevels(int experience, int level)
    {
        var quest = new MG609_Calc_Quest();
        quest.SetNextQuest(experience);
        Assert.Equal((level, Math.Min(experience, 108)), (quest.m_nLv, quest.m_nExp));

        quest.SetNextQuest(-1000);
        Assert.Equal((0, 0), (quest.m_nLv, quest.m_nExp));
    }

    [Fact]
    public void ALateAnswerEarnsNoWordAndAWrongOneCostsTheCombo()
    {
        Launch.Open(MG609_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.NextKey != null);
        Hand.Wait(4);
        Click(Game.NextKey!);
        Assert.Equal((3330, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        Hand.WaitUntil(() => Game.NextKey != null);
        Click(Game.NextKey!);
        Assert.Equal((3330 + 3430, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        Hand.WaitUntil(() => Caption.Said is Tip.TooSlow);
        Click(Game.NextKey!);
        Assert.Equal((Tip.TooSlow, 0), (Caption.Said, task_ChallengeCombo.GetNowCombo()));

        Hand.WaitUntil(() => Game.NextKey != null);
        var asked = Game.Quest.Formal;
        Hand.Wait(1);
        Click(Game.KeyBeside!);
        Assert.Equal(0, task_ChallengeCombo.GetNowCombo());
        Hand.WaitUntil(() => Game.NextKey != null);
        Assert.Equal((asked, 0), (Game.Quest.Formal, Game.Quest.EnteredDigits));

        Hand.Wait(0.8f);
        Assert.Equal(Tip.Wrong, Caption.Said);
        Click(Game.NextKey!);
        Assert.Equal((null, 0), (Caption.Said, task_ChallengeCombo.GetNowCombo()));
    }

    [Fact]
    public void TheClearKeyTakesBackTheWholeEntry()
    {
        Launch.Open(MG609_Scene.Name);
        WaitForPlay();
        // Sums of two digits come on the second level.
        while (Game.Quest.GetAnswerDigit < 2)
        {
            Hand.WaitUntil(() => Game.NextKey != null);
            Click(Game.NextKey!);
            Hand.WaitUntil(() => Game.NextKey != null);
        }
        Click(Game.KeyBeside!);
        Assert.Equal(1, Game.Quest.EnteredDigits);
        Click(Game.Keys[14]);
        Assert.Equal(0, Game.Quest.EnteredDigits);

        int score = keluGameInfo.GET_CHALLENGE_SCORE();
        Click(Game.NextKey!);
        Click(Game.NextKey!);
        Assert.True(keluGameInfo.GET_CHALLENGE_SCORE() > score);
    }

    void Click(MG609_Calc_Calculator_Button key)
    {
        Hand.Tap(Hand.PlaceOf(key.Object.Position, key.Object.Layer));
        Hand.Frames(2);
    }
}
