using static Kelu.Game.MG_Line_Nazori;

namespace Kelu.Tests;

public sealed class MarkerTests : TouchTest
{
    [Theory]
    [InlineData(10, MODE.OK, 0, 1)]
    [InlineData(35, MODE.OK, 1, 0.75f)]
    [InlineData(65, MODE.OK, 1, 0)]
    [InlineData(75, MODE.START, 1, 0)]
    public void ATraceShowsHowFarTheFingerIsOff(float off, MODE end, float red, float green)
    {
        var trace = Trace();
        Hand.Trace(_ => Hand.PlaceOf(trace.m_ObjTarget.Position) + At(off, 0) - At(0, 0), 1.4f);
        var color = trace.m_ObjTarget.Get<Renderer>()!.SharedMaterial.Color;
        Assert.Equal(end, trace.GetStatus());
        AssertNear(new(red, green), new(color.R, color.G), 0.01f);
    }

    [Fact]
    public void AFailedTraceCanBeTriedAgainAndIsGoneAfterItsRelease()
    {
        var trace = Trace();
        Hand.Tap(Hand.PlaceOf(trace.m_ObjTarget.Position));
        Assert.Equal(MODE.NG, trace.GetStatus());
        trace.ReStart();
        Hand.Trace(_ => Hand.PlaceOf(trace.m_ObjTarget.Position), 1);
        Assert.Equal(1, trace.m_ObjArea.LocalScale.X, 0.01f);
        Hand.Trace(_ => Hand.PlaceOf(trace.m_ObjTarget.Position), 0.4f);
        Assert.Equal(MODE.OK, trace.GetStatus());
        Assert.Equal(12, trace.m_ObjTarget.LocalPosition.Z, 0.01f);
        trace.Release();
        Hand.Frames(34);
        Assert.Equal(0, Owner.Children.Length);
    }

    [Fact]
    public void ATrailMayGrowToItsLength()
    {
        var trail = qzTouchDisp.SetTask(Owner, qzTouchDisp.Load(), 0, in_MaxDispLength: 200);
        Hand.Swipe(At(-200, 0), At(180, 0));
        float x = -200;
        for (; x < 400 && trail.GetLineMode() != eTOUCHDISP_MODE.DELLINE; x += 12) Hand.Press(At(x, 0));
        Assert.InRange(x, 200, 230);
    }

    [Fact]
    public void ATrailLiesUnderTheFingerAndIsWipedASecondAfterIt()
    {
        Owner.Position = new(74, 4, 0);
        var trail = qzTouchDisp.SetTask(Owner, qzTouchDisp.Load(), 0);
        Hand.Swipe(At(100, 50), At(200, 50));
        Hand.Wait(0.9f);
        var dot = trail.Object.GetInTree<SpriteRenderer>()!.Object;
        AssertNear(At(100, 50), Hand.PlaceOf(dot.Position, dot.Layer));
        Hand.Wait(0.2f);
        Assert.Null(trail.Object.GetInTree<SpriteRenderer>());
    }

    [Fact]
    public void AnEffectTrailLeavesOnlyTheMarkWhichSwellsUnderAStillFinger()
    {
        var trail = qzTouchDisp.SetTask_Effect(Owner, qzTouchDisp.Load(), 0);
        Hand.Press(At(0, 0));
        Hand.Wait(3.1f);
        Assert.Equal(5, trail.Object.GetAllInTree<SpriteRenderer>().Max(piece => piece.Object.LocalScale.Y));
        Hand.Release();
        Hand.Wait(0.5f);
        Assert.Null(trail.Object.GetInTree<SpriteRenderer>());
    }

    [Fact]
    public void ATimingRingDropsInWaitsAndLeaves()
    {
        var ring = task_TimingTouch.Entry(task_TimingTouch.Load(), Owner, 10, 20, 0);
        ring.SetApp(eTIMING_TOUCH_DIFFICULTY._02);
        Hand.Frames(17);
        Assert.Equal((true, new Vector3(10, 20, -18)), (ring.IsWait(), ring.Object.LocalPosition));
        Assert.Equal(2, ring.Object.LocalScale.X, 0.02f);
        Hand.Frames(58);
        Assert.Equal((true, 660), (ring.IsEnd(), ring.Object.LocalPosition.Y));
    }

    [Fact]
    public void AnExchangeMarkerReportsATapOnceAndOnlyWhileItMay()
    {
        var marker = MG_Line_Exchange.Entry(MarkerTemplates.ExchangeMarker(), Owner, MG_Line_Exchange.LOOK_MODE.ME, null);
        Hand.Wait(0.3f);
        Hand.Tap(At(0, 0));
        Hand.WaitUntil(marker.isTouch, 0.5f);
        Assert.False(marker.isTouch());
        marker.SetTouchOK(false);
        Hand.Tap(At(0, 0));
        Assert.False(Hand.TryWaitUntil(marker.isTouch, 0.5f));
    }

    MG_Line_Nazori Trace()
    {
        var trace = Entry(MarkerTemplates.TraceGuide(), Load(), Owner, rot: Vector3.Zero, moveFrm: 60, lenScale: 1.5f);
        Hand.Frames(2);
        return trace;
    }
}
