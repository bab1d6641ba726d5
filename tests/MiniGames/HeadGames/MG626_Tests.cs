/*
 * Checks a game in which one character has to be found among similar tiles. KanjiQuestion alone is
 * tested for its draws, points and levels, with Succeed and Fail moving its count of right
 * answers. The played tests wait for Game.Right to be non-null, which marks a question that can be
 * answered, and do so again after a click that ends or interrupts one.
 */
using Kelu.MiniGames.MG626;

namespace Kelu.Tests;

/// <summary>Which characters come, how many tiles, and what an answer is worth.</summary>
public class MG626_Tests : MiniGameTest
{
    static MG626_Kanji Game => (MG626_Kanji)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EveryQuestionHasOneRightTileAndIsNewToThePlayer()
    {
        var question = new KanjiQuestion();
        for (int i = 0; i < 600; i++)
        {
            int before = question.Answer;
            question.Next();
            int[] tiles = question.DrawTiles();

            Assert.NotEqual(before, question.Answer);
            Assert.Contains(question.Answer, tiles);
            Assert.Distinct(tiles);
            Assert.All(tiles, tile => Assert.InRange(tile, 0, KanjiTable.All.Length - 1));
            // Five right answers lead from 6 tiles to 12, and ten to 15.
            Assert.Equal(i < 5 ? 6 : i < 10 ? 12 : 15, tiles.Length);
            question.Succeed();
        }
        Assert.Equal(KanjiTable.All.Length, KanjiTable.All.DistinctBy(row => row.Kanji).Count());
    }

    /// <summary>
    /// With six tiles, 200 of the 4400 points go for each 90 frames. The longer step comes one
    /// question after the tiles: with 5 rights, 90 frames already cost 200, but with 6 rights, 112
    /// cost nothing. From 11 rights on the first loss is at 135.
    /// </summary>
    [Theory]
    [InlineData(0, 89, 4400), InlineData(0, 90, 4200), InlineData(0, 180, 4000), InlineData(0, 270, 3800)]
    [InlineData(5, 90, 4600)]
    [InlineData(6, 112, 4800), InlineData(10, 112, 5200)]
    [InlineData(11, 134, 5200), InlineData(11, 135, 5000)]
    public void MoreTilesGiveMoreTimeFromTheirSecondQuestionOn(int rights, float frames, int points)
    {
        var question = new KanjiQuestion();
        question.Next();
        for (int i = 0; i < rights; i++)
        {
            question.Succeed();
            question.Next();
        }
        Assert.Equal(points, question.Rate(frames).Points);
    }

    /// <summary>
    /// The count falls to the start of the level below: 12 is in the level from 10 on and drops to
    /// 5, 7 drops to 0, and 3 is in the lowest level and starts it anew.
    /// </summary>
    [Theory]
    [InlineData(3, 0), InlineData(7, 0), InlineData(12, 5)]
    public void AMistakeLeadsToTheLevelBelow(int rights, int left)
    {
        var question = new KanjiQuestion();
        for (int i = 0; i < rights; i++) question.Succeed();
        question.Fail();
        Assert.Equal(left, question.m_iClearNum);
    }

    [Fact]
    public void AWrongTileStaysCrossedOutAndCostsTheCombo()
    {
        Launch.Open(MG626_Scene.Name);
        Hand.WaitUntil(() => Game.Right != null);
        Click(Game.Right!);
        Hand.WaitUntil(() => Game.Right != null);
        Assert.Equal((4400, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        var wrong = Game.Other!;
        Click(wrong);
        Assert.Equal(Tip.LooksLike, Caption.Said);
        Hand.WaitUntil(() => Game.Right != null);
        // The second click on the crossed out tile must change nothing: the question stays open
        // and the tile stays marked.
        Click(wrong);
        Assert.Equal((4400, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
        Assert.True(wrong.m_bIsTouch && Game.Right != null);
    }

    [Fact]
    public void WhoTakesLongIsShownTheTileButLosesTheCombo()
    {
        Launch.Open(MG626_Scene.Name);
        Hand.WaitUntil(() => Game.Right != null);
        Click(Game.Right!);
        Hand.WaitUntil(() => Game.Right != null);
        Hand.Wait(4.6f);
        // The combo is gone before any answer is given. The right tile then still earns 3800, the
        // points for 270 frames with six tiles, but does not start a new combo.
        Assert.Equal(0, task_ChallengeCombo.GetNowCombo());

        Click(Game.Right!);
        Hand.WaitUntil(() => Game.Right != null);
        Assert.Equal((4400 + 3800, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
    }

    void Click(MG626_Kanji_task_Button tile)
    {
        Hand.Tap(Hand.PlaceOf(tile.Object.Position, tile.Object.Layer));
        Hand.Frames(2);
    }
}
