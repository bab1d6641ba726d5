using Kelu.MiniGames.MG107;

namespace Kelu.Tests;

/// <summary>Which macarons come, and what a wrong jam does.</summary>
public class MG107_Tests : MiniGameTest
{
    static MG107_JamInsert Game => (MG107_JamInsert)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EachColourComesOnceAndStaysUntilItGetsItsJam()
    {
        Launch.Open("MG107_JamInsert");
        WaitForPlay();

        var colors = new HashSet<int>();
        for (int done = 0; done < MG107_JamInsert.CLEAR_MAX; done++)
        {
            Hand.WaitUntil(() => Game.IsAwaitingTouch);
            int color = Game.GetNowAnsNo;
            Assert.True(colors.Add(color));

            Hand.Tap(Game.JarOf((color + 1) % MG107_JamInsert.KIND_NUM));
            Hand.WaitUntil(() => !Game.IsAwaitingTouch);
            Hand.WaitUntil(() => Game.IsAwaitingTouch);
            Assert.Equal((done, color, Tip.Wrong), (Game.Done, Game.GetNowAnsNo, Game.Advice));

            Hand.Tap(Game.JarOf(color));
            Hand.WaitUntil(() => Game.Done > done);
        }
    }
}
