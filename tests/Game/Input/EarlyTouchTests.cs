/*
 * Makes sure that touches made before the game asks for them are neither lost nor counted twice.
 * The tests press first, let time pass or change the game state, and then ask
 * qzCommon.chkTPcellJust whether an object was pressed. That question uses the press up, so the
 * order of the checks matters. The last test drives a swipe command through a Hand with its own
 * frame step, which plays a game that rests after each counted swipe.
 */
using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.Tests;

/// <summary>Touches that come before a game is ready for them.</summary>
public sealed class EarlyTouchTests : TouchTest
{
    [Theory]
    [InlineData("held on", 1.5f, true, true)]
    [InlineData("a quick click", 0.15f, false, true)]
    [InlineData("a click long ago", 1f, false, false)]
    public void APressCountsAsSoonAsItsThingIsReady(string press, float secondsEarly, bool isHeld, bool counts)
    {
        var ball = Ball();
        Hand.Press(At(0, 0));
        if (!isHeld) Hand.Release();
        Hand.Wait(secondsEarly);

        Assert.True(counts == qzCommon.chkTPcellJust(ball), press);
        // A quick click also reports touch data here, although its finger has already lifted.
        Assert.Equal(counts, qzInput.IsTpDat());
        Hand.Frames();
        // The same press must not count a second time, even if the finger still rests on the ball.
        Assert.False(qzCommon.chkTPcellJust(ball));
        Hand.Frames();
        Assert.Equal(isHeld, qzInput.IsTpDat());
    }

    [Fact]
    public void WhatIsDraggedDuringTheCountDownIsHeldWhenPlayBegins()
    {
        var ball = Ball();
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.START);
        Hand.Press(At(0, 0));
        Hand.MoveTo(At(200, 0), 1);
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.RUN);
        Hand.MoveTo(At(250, 0), 0.1f);

        // The finger is far from the ball by now; where the press began decides.
        Assert.True(qzCommon.chkTPcellJust(ball));
        Hand.Frames();
        // The touch data, in contrast, give the finger's present place.
        AssertNear(At(250, 0), qzInput.GetTpDat().Point);
    }

    [Fact]
    public void APressIsNotForWhatItSlidesOntoNorForTwoThings()
    {
        SceneObject ball = Ball(), under = Ball("Under");
        Hand.Press(At(200, 0));
        Assert.False(qzCommon.chkTPcellJust(ball));
        Hand.MoveTo(At(0, 0), 0.1f);
        // Sliding onto the ball does not help, because the press began beside it.
        Assert.False(qzCommon.chkTPcellJust(ball));

        Hand.Release();
        Hand.Press(At(0, 0));
        Assert.True(qzCommon.chkTPcellJust(ball));
        Hand.Frames();
        // Both objects lie under the finger, but the ball has taken the press.
        Assert.False(qzCommon.chkTPcellJust(under));
    }

    [Theory]
    [InlineData("lifting between", true, 0.25f, 3)]
    [InlineData("in haste", true, 0.12f, 3)]
    [InlineData("up and down without lifting", false, 0.2f, 3)]
    [InlineData("only once, and far", true, 0, 1)]
    public void QuickSwipesCountThoughTheGameRestsBetweenThem(string hand, bool lifts, float secondsBack, int counted)
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Ball(), 270, false);
        int count = 0;
        // Zero stands for a game that is not resting, otherwise this is the time at which the rest
        // ends.
        float restsUntil = 0;
        var fingers = new Hand((input, seconds) =>
        {
            World.Step(input, seconds);
            if (restsUntil > 0 && Time.Now > restsUntil)
            {
                restsUntil = 0;
                swipe.qzCheckLineRestart();
            }
            else if (restsUntil == 0 && swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_COMMAND)
            {
                count++;
                // With 0.2 seconds for a swipe and 0.12 to 0.25 before the next, a rest of 0.4
                // seconds reaches into the following swipe, which must still be counted
                // afterwards.
                restsUntil = Time.Now + 0.4f;
            }
        });

        for (int i = 0; i < (secondsBack > 0 ? 3 : 1); i++)
        {
            fingers.Press(At(0, 0));
            fingers.MoveTo(At(0, -190), 0.2f);
            if (lifts) fingers.Release();
            if (lifts) fingers.Wait(secondsBack);
            else fingers.MoveTo(At(0, 0), secondsBack);
        }

        // Leaves time for a swipe made during the last rest to be counted.
        fingers.Wait(1);
        Assert.True(counted == count, $"{hand}: {count}");
    }
}
