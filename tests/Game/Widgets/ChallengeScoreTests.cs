/*
 * Checks the points, the combo and the penalty display of challenge play. Play prepares the mode,
 * the game and the widgets, Succeed raises the combo, and the tests then read the score from
 * keluGameInfo or the display on Page.
 */
namespace Kelu.Tests;

public class ChallengeScoreTests : WidgetTest
{
    const GAME_NO_DEF SeasonGame = GAME_NO_DEF._636;

    /// <summary>
    /// The first rows fit 100 points times one plus the combo, counted up to 50: 3 successes give
    /// 400 and 60 give 5100, and the negative time score takes nothing away. In the season game the
    /// combo adds far less: 111 after one success, 160 after sixty.
    /// </summary>
    [Theory]
    [InlineData(false, 3, -3, 400)]
    [InlineData(false, 60, 0, 5100)]
    [InlineData(true, 0, 5, 105)]
    [InlineData(true, 1, 0, 111)]
    [InlineData(true, 60, 0, 160)]
    public void TheComboRaisesThePointsOfAnAction(bool isNewFormula, int successes, int timeScore, int expected)
    {
        Play(isNewFormula ? SeasonGame : GAME_NO_DEF._012);
        Succeed(successes);
        Assert.Equal(expected, task_ChallengeCombo.GetNowScore(100, timeScore));
    }

    /// <summary>
    /// The last row would overflow an int if simply added; it must end at the upper limit and not
    /// turn negative.
    /// </summary>
    [Theory]
    [InlineData(300, -500, 0)]
    [InlineData(9_999_995, 10, 9_999_999)]
    [InlineData(5, int.MaxValue, 9_999_999)]
    public void TheScoreKeepsWithinItsRange(int first, int second, int expected)
    {
        Play(GAME_NO_DEF._012);
        MG_NumberScore.AddScore(first);
        MG_NumberScore.AddScore(second);
        Hand.Frames();
        Assert.Equal((expected, expected), (keluGameInfo.GET_CHALLENGE_SCORE(), Page.GetInTree<task_Number>()!.m_iNumber));
    }

    [Fact]
    public void RecipePlayHasNoScore()
    {
        // Play is not called, so challenge mode is not set and neither a score nor a display comes
        // into being.
        MG_NumberScore.LoadAndEntry(Page);
        MG_NumberScore.AddScore(100);
        Assert.Equal((0, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), Page.Children.Length));
    }

    [Fact]
    public void AFullMottoPaysOnceAndStartsAgain()
    {
        Play(SeasonGame);
        MG_NumberScore.SetSeasonBaseScore(700);
        Succeed(14);
        Hand.Frames(90);
        // The 700 points arrive once and the season combo falls back to 0, while the ordinary
        // combo keeps its 14.
        Assert.Equal((700, 0, 14),
            (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowSeasonCombo(), task_ChallengeCombo.GetNowCombo()));
    }

    [Fact]
    public void AHiddenComboReturnsWithTheNextSuccess()
    {
        Play(GAME_NO_DEF._012);
        var display = MG_NumberScore.GetComboDispTask()!;
        Succeed(7);
        display.SetDispOFF();
        Hand.Frames(5);
        Assert.False(display.s_DispFlag);
        Succeed(1);
        Assert.True(display.s_DispFlag);
    }

    [Fact]
    public void APenaltyRemovesItself()
    {
        Play(GAME_NO_DEF._012);
        var penalty = MG_NumberScore.SetDeductionDisp(Page, default, -50, bDispBoard: true)!;
        Hand.Frames(20);
        Assert.Equal("-50", penalty.Object.GetInTree<qzFontText>()!.GetText());
        Hand.WaitUntil(() => penalty == null, seconds: 3);
    }

    void Play(GAME_NO_DEF game)
    {
        // The mode and the game must be set before the score is loaded, because outside challenge
        // play LoadAndEntry creates nothing.
        keluGameInfo.SET_MENU_MODE(MENU_MODE_DEF.CHALLENGE);
        keluGameInfo.setGameInfo(game, 0);
        task_ChallengeCombo.SetInit(Page);
        MG_NumberScore.LoadAndEntry(Page);
        Hand.Frames(2);
    }

    void Succeed(int times)
    {
        for (int i = 0; i < times; i++)
            task_ChallengeCombo.AddComboNum(false);
        Hand.Frames();
    }
}
