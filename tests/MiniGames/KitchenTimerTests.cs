namespace Kelu.Tests;

public class KitchenTimerTests : GameTest
{
    readonly keluTimer _timer;

    public KitchenTimerTests()
    {
        Launch.StartServices();
        _timer = keluTimer.keluTimerMeter(null, eSYS_LAYER_DEF.eL_2D_COM, 10, 2, -200, 100, 0, 4, 1);
    }

    [Fact]
    public void ItRingsThenKicksThenFliesOffToTheNearerSide()
    {
        _timer.fadeIn();

        Assert.Equal((0, 0), AlarmAt(4.9f));
        Assert.Equal((1, 0), AlarmAt(5.1f));
        _timer.setFrame(60);
        Assert.Equal((1, 2), AlarmAt(7.6f));
        Assert.Equal((0, 0), AlarmAt(10));
        Assert.True(_timer.endCheck());

        _timer.release();
        Hand.Frames(20);
        Assert.True(_timer != null && _timer.Object.Position.X < -600);
        Hand.Frames(15);
        Assert.True(_timer == null);
    }

    [Fact]
    public void ItCanBeUsedAgain()
    {
        _timer.AnimationCancel();
        _timer.fadeIn();
        Hand.WaitUntil(_timer.endCheck);
        _timer.fadeOut();
        Hand.WaitUntil(_timer.fadeEndCheck);

        _timer.reset();
        _timer.setFrame(2);
        _timer.fadeIn();
        Hand.Wait(1.9f);

        Assert.False(_timer.endCheck());
        Assert.Equal(Vector3.One, _timer.Object.LocalScale);
        Assert.True(Hand.TryWaitUntil(_timer.endCheck, 0.3f));
    }

    [Fact]
    public void ItNeverFillsWhenPlayIsVeryEasy()
    {
        keluGameInfo.SET_MG_RANK_VERYEASY();
        _timer.fadeIn();

        Assert.False(Hand.TryWaitUntil(_timer.endCheck, 15));
    }

    (float Bell, float Legs) AlarmAt(float seconds)
    {
        Hand.WaitUntil(() => _timer.getTimerMeter() >= seconds);
        return (_timer.m_pBell.Get<Animator>()!.Speed, _timer.m_pLeg.Get<Animator>()!.Speed);
    }
}
