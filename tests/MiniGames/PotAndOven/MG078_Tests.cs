/*
 * Bakes in an oven by opening the door, pushing the tray in, closing the door and then starting
 * and stopping a dial. PutFoodIn and StartNeedle carry a test through these steps, and each drag
 * or start waits for the matching advice, so they have to be called in this order. The tests then
 * stop the needle at different points or grab the parts off centre.
 */
using Kelu.MiniGames.MG078;

namespace Kelu.Tests;

public class MG078_Tests : MiniGameTest
{
    static MG078_Oven Game => Scenes.Find<MG078_Oven>()!;

    [Fact]
    public void EachStopTooEarlyIsForgivenAndMakesTheNextTurnASecondLonger()
    {
        PutFoodIn();

        // Stopping early adds one second to the next turn: 4.8, then 5.8, then 6.8. The caption
        // must appear before the next round starts.
        foreach (float seconds in (float[])[4.8f, 5.8f, 6.8f])
        {
            StartNeedle();
            Assert.Equal(seconds, Game.Dial.m_Frm, tolerance: 0.01f);
            Hand.Tap(Game.Dial.m_StopButton.Object);
            Hand.WaitUntil(() => Tip.TooShort.Equals(Caption.Said));
        }
    }

    [Fact]
    public void WhatIsStoppedFarTooLateBurnsToTheEnd()
    {
        PutFoodIn();
        StartNeedle();

        // The needle is left to run past 340 before it is stopped, which has to end in BAD with
        // KOGE.
        Hand.WaitUntil(() => Game.Dial.m_MovementRot > 340);
        Hand.Tap(Game.Dial.m_StopButton.Object);

        WaitForReport();
        Assert.Equal(MINIGAMESCORE.BAD, keluGameInfo.GET_GAME_SCORE());
        Assert.Equal(MINIGAME_ENDCOND_DEF.KOGE, keluGameInfo.GET_MG_ENDCOND());
    }

    [Fact]
    public void OnceTheNeedleIsStoppedTheClockNoLongerCounts()
    {
        PutFoodIn();
        // Waiting first uses up part of the time limit, so that it runs out after the needle has
        // been stopped.
        Hand.Wait(16);
        StartNeedle();
        Hand.WaitUntil(() => MathF.Abs(Game.Dial.m_MovementRot - Game.Dial.m_BaseRot) < 10);
        Hand.Tap(Game.Dial.m_StopButton.Object);

        // One second past the limit the game must still run; the score comes from the stop, within
        // 10 of m_BaseRot.
        Hand.WaitUntil(TimeSystem.isLimitEnd);
        Hand.Wait(1);
        Assert.Equal(MG_STATE_DEF.RUN, State);

        WaitForReport();
        Assert.Equal(MINIGAMESCORE.GOOD, keluGameInfo.GET_GAME_SCORE());
    }

    [Theory, InlineData(-210), InlineData(210)]
    public void DoorAndTrayCanBeTakenAtEitherEnd(float side)
    {
        PutFoodIn(side);

        Hand.WaitUntil(() => Game.Advice == Tip.Start);
    }

    void PutFoodIn(float side = 0)
    {
        const int ApplePie = 2;
        Launch.Open("MG078_Oven", new() { Variant = ApplePie });
        WaitForPlay();
        Drag(Tip.Open, Game.m_HandleLocator, side, -130);
        Drag(Tip.Push, Game.m_TrayLocator, side, 130);
        Drag(Tip.Close, Game.m_HandleLocator, side, 130);
    }

    /// <summary>
    /// The place is read after the advice has appeared, because door and tray move between the
    /// steps.
    /// </summary>
    void Drag(Tip step, SceneObject from, float side, float way)
    {
        Hand.WaitUntil(() => Game.Advice == step);
        var start = Hand.PlaceOf(from) + new Vector2(side, 0);
        Hand.Swipe(start, start + new Vector2(0, way));
    }

    /// <summary>
    /// Returns with the needle already turning, 0.2 seconds after the advice to stop is seen.
    /// </summary>
    void StartNeedle()
    {
        Hand.WaitUntil(() => Game.Advice == Tip.Start);
        Hand.Wait(0.3f);
        Hand.Tap(Game.Dial.m_StartButton.Object);
        Hand.WaitUntil(() => Game.Advice == Tip.Stop);
        Hand.Wait(0.2f);
    }
}
