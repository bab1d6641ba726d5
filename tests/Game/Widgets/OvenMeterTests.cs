using static Kelu.Game.KELU_OVEN_METER_RESULT;

namespace Kelu.Tests;

public class OvenMeterTests : WidgetTest
{
    [Theory]
    [InlineData(100, 130, GOOD)]
    [InlineData(100, 70, GOOD)]
    [InlineData(100, 150, NORMAL_OVER)]
    [InlineData(100, 50, NORMAL_LOW)]
    [InlineData(100, 30, BAD_LOW)]
    [InlineData(100, 170, BAD_OVER)]
    [InlineData(10, 350, GOOD)]
    [InlineData(10, 300, BAD_OVER)]
    public void TheNeedleIsJudgedByItsDistanceFromTheBestZone(float zone, float needle, KELU_OVEN_METER_RESULT expected)
    {
        var oven = keluOvenMeter.EntryOvenMeter(Page, 2, 0, 0, 0, area: 40, zone);
        oven.setMovePos(needle);
        Assert.Equal(expected, oven.getResult());
    }

    [Fact]
    public void TheButtonsStartAndStopTheNeedleAndAnotherTryCanBeSlower()
    {
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.RUN);
        var oven = keluOvenMeter.EntryOvenMeter(Page, 2, 0, 0, 0, area: 90, 180);
        Assert.Equal(75, oven.m_Target);
        oven.fadeIn();
        Hand.WaitUntil(oven.fadeEndCheck);
        oven.stop();
        Assert.False(oven.isStop());

        Hand.Frames(20);
        Hand.Tap("ovenBtnStart");
        Hand.WaitUntil(() => oven.m_MovementRot > 0);
        float start = oven.m_MovementRot;
        oven.setFrame(100);
        Hand.Frames(30);
        Assert.Equal(90, oven.m_MovementRot - start, 2f);

        var light = oven.m_PmtObj.Get<MG_Meter>()!.m_LastModel!;
        Assert.False(light.Active);
        Hand.WaitUntil(() => oven.getResult() == GOOD);
        Hand.Frames(2);
        Assert.True(light.Active);

        Hand.Tap("ovenBtnStop");
        Hand.WaitUntil(oven.isStop);
        float end = oven.m_MovementRot;
        Hand.Frames(10);
        Assert.Equal(end, oven.m_MovementRot);

        oven.fadeOut();
        Hand.WaitUntil(oven.fadeEndCheck);
        oven.setFrame(8);
        oven.setMovePos(0);
        oven.reset();
        oven.fadeIn();
        Hand.Frames(30);
        Hand.Tap("ovenBtnStart");
        Hand.WaitUntil(() => oven.m_MovementRot > 0);
        start = oven.m_MovementRot;
        Hand.Frames(20);
        Assert.Equal(15, oven.m_MovementRot - start, 2f);
    }
}
