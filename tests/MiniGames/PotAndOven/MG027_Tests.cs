/*
 * Steams rice by tapping one switch at the moments the advice names, then swiping the lid aside,
 * and compares the final score. Click ties each tap to its advice, so the calls must follow the
 * order in which the game gives them.
 */
using Kelu.MiniGames.MG027;

namespace Kelu.Tests;

public class MG027_Tests : MiniGameTest
{
    static MG027_Steam Game => Scenes.Find<MG027_Steam>()!;

    [Fact]
    public void WhoLooksTooEarlyLosesTimeAndTheHeatComesBackByItself()
    {
        Launch.Open("MG027_Steam");
        WaitForPlay();
        Click(Tip.Heat);
        Hand.Wait(2);
        Click(Tip.Wait);
        Assert.Equal(Tip.TooEarly, Game.Advice);

        // The two seconds before count: three more are enough.
        Hand.WaitUntil(() => Game.Advice == Tip.Wait);
        // With the two seconds from before the early look, this makes about 4.5, not yet done; 0.8
        // more brings about 5.3, which is enough.
        Hand.Wait(2.5f);
        Assert.False(Game.IsDone);
        Hand.Wait(0.8f);
        Assert.True(Game.IsDone);

        Click(Tip.Done);
        Hand.WaitUntil(() => Game.Advice == Tip.Lid);
        Hand.Swipe(Hand.PlaceOf(Game.Lid), Hand.PlaceOf(Game.Lid) - new Vector2(130, 0));
        WaitForReport();
        Assert.Equal(MINIGAMESCORE.GOOD, keluGameInfo.GET_GAME_SCORE());
    }

    [Fact]
    public void RiceThatIsNeverWrappedEarnsNothing()
    {
        Launch.Open("MG027_Steam", new() { Variant = 2 });
        // No input is given at all, so the round has to end by itself within 60 seconds.
        WaitForReport(seconds: 60);
        Assert.Equal(MINIGAMESCORE.BAD_ZERO, keluGameInfo.GET_GAME_SCORE());
    }

    /// <summary>
    /// The two frames after the tap let the game react before the caller reads Advice or IsDone.
    /// </summary>
    void Click(Tip when)
    {
        Hand.WaitUntil(() => Game.Advice == when);
        Hand.Wait(0.3f);
        Hand.Tap(Game.Switch!.Object);
        Hand.Frames(2);
    }
}
