/*
 * Swipes over the sheet of `MG126_Maku` and checks whether a roll is counted and how far the sheet
 * follows a finger that is still down.
 */
using Kelu.MiniGames.MG126;

namespace Kelu.Tests;

/// <summary>What a swipe does to the sheet.</summary>
public class MG126_Tests : MiniGameTest
{
    static MG126_Maku Game => (MG126_Maku)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// The way is 300 each time: in 0.1 seconds that is 3000 a second and counts, in 0.03 it is
    /// 10000 and tears.
    /// </summary>
    [Theory]
    [InlineData(8, 1)]
    [InlineData(2, 1)]
    [InlineData(0.1f, 1)]
    [InlineData(0.03f, 0)]
    public void OnlyAVeryHastySwipeTearsTheSheetAndAnotherOneComes(float seconds, int rolled)
    {
        Launch.Open("MG126_Maku");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Step != null);
        var from = Hand.PlaceOf(Game.CommandObj);
        Hand.Swipe(from, from + new Vector2(0, 300), seconds);
        Hand.WaitUntil(() => Game.Step == null);
        // The step is gone between two sheets, so its return shows the next one, torn or not.
        Hand.WaitUntil(() => Game.Step != null);

        Assert.Equal(rolled, Game.Done);
    }

    [Fact]
    public void TheSheetIsRolledUpAsFarAsTheFingerHasGone()
    {
        Launch.Open("MG126_Maku");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Step != null);
        var from = Hand.PlaceOf(Game.CommandObj);

        Hand.Press(from);
        Hand.MoveTo(from + new Vector2(0, 130), 1);

        Assert.InRange(Game.Rolled, 0.3f, 0.7f);
        Assert.True(Game.Step != null);
    }
}
