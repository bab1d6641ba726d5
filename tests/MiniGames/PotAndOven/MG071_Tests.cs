/*
 * Lifts a basket at chosen moments of a countdown and checks the verdict and the counts.
 * AwaitCount waits for the phase that takes input, and LiftAt builds on it, swipes and returns
 * once the verdict is being shown.
 */
using Kelu.MiniGames.MG071;

namespace Kelu.Tests;

public class MG071_Tests : MiniGameTest
{
    static MG071_Main Game => (MG071_Main)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// Negative values are seconds past zero. A swipe is good at 0.85 before and 1.7 after, but too
    /// soon at 1.3 before and too late at 3 after.
    /// </summary>
    [Theory]
    [InlineData(1.3f, Tip.TooSoon, 0), InlineData(0.85f, Tip.Good, 1)]
    [InlineData(-1.7f, Tip.Good, 1), InlineData(-3, Tip.TooLate, 0)]
    public void IsJudgedByTheSecondsLeftAtTheSwipe(float seconds, object verdict, int right)
    {
        Launch.Open("MG071_Boil_CountDown");

        LiftAt(seconds);

        Assert.Equal(verdict, Caption.Said ?? Game.Advice);
        Assert.Equal(right, MG_Count.getMgCntMaru());
    }

    [Fact]
    public void TheCountDownWaitsForTheFirstPortion()
    {
        Launch.Open("MG071_Boil_CountDown");

        Hand.WaitUntil(() => SoundManager.IsPlay(SE.SE_KYOTSU_LOOP_NIRU_KYOU));

        Assert.True(Scenes.Find<MG071_Ingred>()!.Object.LocalPosition.Y < 3);
    }

    [Fact]
    public void APortionIsOnlyLostWhenItComesUpTooSoonForTheThirdTime()
    {
        Launch.Open("MG071_Boil_CountDown");

        for (int i = 0; i < 3; i++)
        {
            Assert.Equal(0, MG_Count.getMgCntNow());
            AwaitCount();
            // The first count starts from ten seconds and the repeated ones from five; the half
            // second below allows for the frames spent waiting.
            Assert.InRange(Game.SecondsLeft, i == 0 ? 9.5f : 4.5f, i == 0 ? 10 : 5);
            LiftAt(4);
        }

        Assert.Equal((1, 0), (MG_Count.getMgCntNow(), MG_Count.getMgCntMaru()));
    }

    void AwaitCount() =>
        Hand.WaitUntil(() => State == MG_STATE_DEF.RUN && Game.m_iProc == MG071_Main.Proc.WaitInput);

    void LiftAt(float seconds)
    {
        AwaitCount();
        // The second condition ends the wait if the game leaves the input phase by itself before
        // the wanted second is reached.
        Hand.WaitUntil(() => Game.SecondsLeft <= seconds || Game.m_iProc != MG071_Main.Proc.WaitInput);
        var basket = Hand.PlaceOf(Game.BasketModel.PointToWorld(new(0, 5, 0)));
        Hand.Swipe(basket, basket - new Vector2(130, 0), 0.05f);
        Hand.WaitUntil(() => Game.m_iProc == MG071_Main.Proc.WaitEffectEnd);
    }
}
