using static Kelu.Game.MG_METER_PAT_NO;

namespace Kelu.Tests;

public class MeterTests : WidgetTest
{
    [Theory]
    [InlineData(0, 50)]
    [InlineData(2, 10)]
    public void TheBarFollowsTheTargetAtItsSpeed(int mode, float percentAfterFiveFrames)
    {
        var meter = Running(MG_METER_PAT_0);
        meter.Set(50, mode);
        Hand.Frames(5);
        Assert.Equal(percentAfterFiveFrames, 100 * meter.Object.Descendant("Bar")!.Get<SpriteRenderer>()!.FillAmount, 0.1f);
    }

    [Theory]
    [InlineData(10, "Cold")]
    [InlineData(30, "Calm")]
    [InlineData(50, "Delighted")]
    [InlineData(70, "Worried")]
    [InlineData(90, "Dizzy")]
    public void TheMarkerShowsTheVerdictOfItsZone(int target, string face)
    {
        var meter = Running(MG_METER_PAT_6);
        meter.SetYellow(0.2f, 0.6f);
        meter.SetBlue(0.4f, 0.2f);
        meter.UseMeterIcon();
        meter.Set(target, 0);
        Hand.Frames(2);
        var good = meter.Object.Child("meter_19_02")!.Get<SpriteRenderer>()!.Bounds;
        Assert.Equal(face, Assert.Single(meter.m_MeterPos!.Children.ToArray()).Name);
        Assert.Equal(face == "Delighted", meter.m_MeterPos.Position.X > good.Min.X && meter.m_MeterPos.Position.X < good.Max.X);
    }

    [Fact]
    public void AZoneThatBeginsOutsideIsRefusedAndOneThatEndsOutsideIsNot()
    {
        var meter = Running(MG_METER_PAT_6);
        meter.SetYellow(0.9f, 0.2f);
        meter.SetYellow(1.2f, 0.1f);
        Assert.Equal(0.9f, meter.m_YellowMeterPos);
        AssertLogged("SetYellow( pos: ");
    }

    [Fact]
    public void OnlyTheNormaBarTellsTheRunnerItsTargetAndLightsItsStars()
    {
        Running(MG_METER_PAT_0).Set(5, 0);
        Hand.Frames(2);
        Assert.Equal(0, MG_Meter.NormaBarMax);

        var bar = MG_Meter.LoadMgMeterBarComponent(Page);
        bar.SetMaxAndBlink(30);
        bar.Set(45, 0);
        Hand.Frames(3);
        Assert.Equal((45, 30), (MG_Meter.NormaBarTarget, MG_Meter.NormaBarMax));
        Assert.True(bar.Object.Descendant("Star2")!.Active);
        Assert.True(bar.m_LastModel!.Active);

        bar.Set(29, 0);
        Hand.Frames();
        Assert.True(bar.Object.Descendant("Star1")!.Active);
        Assert.False(bar.Object.Descendant("Star2")!.Active);
        Assert.False(bar.m_LastModel.Active);
    }

    [Fact]
    public void AClockStandsStillAtVeryEasyDifficulty()
    {
        keluGameInfo.SET_MG_RANK_VERYEASY();
        var clock = Running(MG_METER_PAT_10);
        clock.Set(100, 0);
        Hand.Frames(2);
        Assert.Equal((0, 0, false), (clock.GetTarget(), clock.GetNow(), clock.IsMax()));
    }

    [Fact]
    public void AMeterFadedOutAtBirthComesBackAtFullSize()
    {
        var meter = MG_Meter.EntryScale(eSYS_LAYER_DEF.eL_2D_COM, null, MG_METER_PAT_3, 100, 2, 0, 0, 0, 4, 2.5f, true);
        meter.FadeOut(4);
        Hand.WaitUntil(meter.FadeEndCheck);
        Assert.Equal(0, meter.Object.LocalScale.X);
        meter.FadeIn(4);
        Hand.WaitUntil(meter.FadeEndCheck);
        Assert.Equal(2.5f, meter.Object.LocalScale.X, 0.001f);
        meter.Close();
        Hand.WaitUntil(() => meter == null);
    }

    [Fact]
    public void AMeterFadesOutFromTheSizeThatItHas()
    {
        var meter = Running(MG_METER_PAT_3);
        meter.Object.LocalScale = new(0.4f);
        meter.FadeOut(20);
        Hand.Frames(2);
        Assert.InRange(meter.Object.LocalScale.X, 0.1f, 0.4f);
    }

    [Fact]
    public void AMeterOfASceneStaysHiddenUntilItIsFadedIn()
    {
        var meter = MeterTemplates.Small(Page);
        Hand.Frames(2);
        Assert.DoesNotContain(meter.Object.GetAllInTree<Renderer>(), renderer => renderer.Enabled);
        meter.FadeIn(4);
        Hand.WaitUntil(meter.FadeEndCheck);
        Assert.All(meter.Object.GetAllInTree<Renderer>(), renderer => Assert.True(renderer.Enabled));
    }

    MG_Meter Running(MG_METER_PAT_NO pattern)
    {
        var meter = MG_Meter.Entry(eSYS_LAYER_DEF.eL_2D_COM, null, pattern, 100, 2, 0, 0, 0, 0, 1, true);
        Hand.WaitUntil(() => meter.IsStat(MG_METER_STAT.EXECUTTING));
        return meter;
    }
}
