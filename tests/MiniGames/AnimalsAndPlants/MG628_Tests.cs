/*
 * Checks the bird-feeding game by flicking berries up from the baskets. The houses stand in rows
 * of three, so index 3 × row is the first column, and the speed of a flick decides the row. Flick
 * makes the strokes for most tests, while Newcomer plays by the arrows alone.
 */
using Kelu.MiniGames.MG628;

namespace Kelu.Tests;

/// <summary>How far a flick sends a berry, and what happens where no bird waits.</summary>
public class MG628_Tests : MiniGameTest
{
    static MG628_FeedBird Game => (MG628_FeedBird)_GameMainCommon.s_GameMainObj!;

    /// <summary>A stroke of 210 design units, as a mouse makes it gently, briskly and fast.</summary>
    [Theory]
    [InlineData(0.6f, 0), InlineData(0.3f, 0), InlineData(0.17f, 1)]
    [InlineData(0.1f, 1), InlineData(0.065f, 2), InlineData(0.04f, 2)]
    public void TheFasterAFlickTheFartherTheBerry(float seconds, int row)
    {
        // The stroke's length is fixed, so the seconds set its speed: 0.3 s makes 700 units a
        // second and row 0, 0.17 s about 1235 and row 1, 0.065 s about 3230 and row 2.
        Launch.Open(MG628_Scene.Name);
        WaitForPlay();

        Flick(Game.Houses[0], seconds);

        // Exactly one house may be in use, for row 2 the one with index 6.
        Assert.Equal([3 * row], Enumerable.Range(0, 9).Where(i => Game.Houses[i].IsUsed));
    }

    [Fact]
    public void ABerryThatNobodyEatsEmptiesItsBasketForAWhile()
    {
        Launch.Open(MG628_Scene.Name);
        WaitForPlay();
        task_ChallengeCombo.AddComboNum(true);
        var house = Game.Houses[1];

        // At this speed the berry flies to row 1, past the only bird, which waits in row 0.
        Flick(house, seconds: 0.1f);
        Hand.WaitUntil(() => Caption.Said is Tip.TooHard);
        Assert.Equal((false, 0), (Game.CanThrowAt(house), task_ChallengeCombo.GetNowCombo()));

        // The basket is empty for a while only; after 2.1 s it can be used again.
        Hand.Wait(2.1f);
        Assert.True(Game.CanThrowAt(house));
    }

    [Fact]
    public void ASecondBirdComesAsSoonAsTheFirstIsFed()
    {
        Launch.Open(MG628_Scene.Name);
        WaitForPlay();
        Hand.Frames(2);
        Assert.Same(Game.Houses[1], Assert.Single(Game.Houses, static house => house.Bird != null));

        // In 0.4 s the stroke is slow enough for row 0, where the first bird sits.
        Flick(Game.Houses[1], seconds: 0.4f);
        Hand.WaitUntil(() => Game.m_iEatNum == 1);
        Hand.Frames(2);

        Assert.Equal((2000, 2), (keluGameInfo.GET_CHALLENGE_SCORE(), Game.Houses.Count(static house => house.Bird != null)));
    }

    [Fact]
    public void WhoTracesTheArrowsFeedsTheFirstBirds()
    {
        Launch.Open(MG628_Scene.Name);

        // The exception is the planned end: Newcomer throws it when the advice to flick is gone.
        Assert.Throws<OperationCanceledException>(() => new Newcomer().PlayThrough(3, World.Step));

        // A lost berry sets the combo to 0, so both numbers agree only if no throw went wrong.
        Assert.Equal(Game.m_iEatNum, task_ChallengeCombo.GetNowCombo());
    }

    void Flick(MG628_FeedBird_House column, float seconds)
    {
        var basket = Hand.PlaceOf(Game.BasketBelow(column));
        // Goes straight up from the basket; the frames after it give the game time to send the
        // berry off.
        Hand.Swipe(basket, basket + new Vector2(0, 210), seconds);
        Hand.Frames(3);
    }

    /// <summary>Only does what the arrows show.</summary>
    sealed class Newcomer : MiniGamePlayer<MG628_FeedBird>
    {
        public override string Scene => MG628_Scene.Name;

        protected override void Play()
        {
            while (Game.Advice == Tip.Flick)
            {
                Hand.WaitUntil(() => Guide != null);
                // Taken before the stroke, so that the wait below notices the bird that this very
                // stroke feeds.
                int fed = Game.m_iEatNum;
                Follow(Guide!);
                Hand.WaitUntil(() => Game.m_iEatNum > fed);
            }
            throw new OperationCanceledException();
        }
    }
}
