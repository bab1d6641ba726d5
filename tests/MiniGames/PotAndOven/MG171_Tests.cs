/*
 * Shakes a basket of noodles up and down at different speeds and checks how the game answers.
 * Shake waits for the swing phase, presses and moves, but leaves the hand down at the top, so a
 * caller that wants a pause must release it.
 */
using Kelu.MiniGames.MG171;

namespace Kelu.Tests;

public class MG171_Tests : MiniGameTest
{
    static MG171_Main Game => (MG171_Main)_GameMainCommon.s_GameMainObj!;

    [Theory, InlineData(false), InlineData(true)]
    public void GentleShakingDrainsNothing(bool letsGo)
    {
        Launch.Open("MG171_YuderuIppatu");

        for (int i = 0; i < 4; i++)
        {
            // Four slow strokes must drain nothing, whether the hand lets go between them or holds
            // on.
            Shake(0.4f, 0.4f, strokes: 1);
            if (letsGo) Hand.Release();
        }

        Assert.Equal((MG171_Main.Proc.PlaySwing, Tip.Faster), (Game.m_iProc, Game.Advice));
    }

    [Fact]
    public void ShakingWithoutARestDrainsThem()
    {
        Launch.Open("MG171_YuderuIppatu");

        Shake(0.08f, 0.08f, strokes: 10, way: 150);

        Assert.Null(Game.Advice);
    }

    [Fact]
    public void AWildJerkFlingsTheNoodlesOutAndTheNextOnesCome()
    {
        Launch.Open("MG171_YuderuIppatu");

        // Going down takes 0.4 seconds and coming up 0.03, so the same 210 are covered over ten
        // times as fast on the way back.
        Shake(0.4f, 0.03f, strokes: 1);

        Hand.WaitUntil(() => Game.Advice == Tip.Lost, 1);
        Hand.WaitUntil(() => Game.m_iProc == MG171_Main.Proc.PlaySwing);
        Assert.Equal(0, MG_Count.getMgCntNow());
    }

    [Fact]
    public void NobodyIsAskedToShakeDryNoodles()
    {
        Launch.Open("MG171_YuderuIppatu");
        Shake(0.1f, 0.1f, strokes: 1);
        // The advice disappears once the noodles are dry. The limit of 20 makes the test fail
        // instead of looping on if that does not happen.
        for (int i = 0; Game.Advice != null; i++)
        {
            Assert.True(i < 20, "The noodles never got dry.");
            Shake(0.1f, 0.1f, strokes: 1);
        }

        // The next advice to appear has to be the flick, with no call to shake in between.
        Hand.WaitUntil(() => Game.Advice != null);

        Assert.Equal(Tip.Flick, Game.Advice);
    }

    void Shake(float secondsDown, float secondsUp, int strokes, float way = 210)
    {
        Hand.WaitUntil(() => State == MG_STATE_DEF.RUN && Game.m_iProc == MG171_Main.Proc.PlaySwing);
        var top = Hand.PlaceOf(Game.PortionPlace);
        Hand.Press(top);
        for (int i = 0; i < strokes; i++)
        {
            Hand.MoveTo(top - new Vector2(0, way), secondsDown);
            Hand.MoveTo(top, secondsUp);
        }
    }
}
