using static Kelu.Game.eTOUCH_SHAKE_LOOP_RESULT;

namespace Kelu.Tests;

/// <summary>The same gesture must count the same at any frame rate, whoever's hand makes it.</summary>
public sealed class SameGestureTests : TouchTest
{
    static readonly int[] FrameRates = [30, 60, 144];

    [Theory]
    [InlineData("slow", 120, 0, 0, 0, 3f, true)]
    [InlineData("fast", 400, 0, 0, 0, 0.07f, true)]
    [InlineData("shaky", 120, 0, 0, 6, 1f, true)]
    [InlineData("right-handed curve", 140, 0, 40, 0, 0.3f, true)]
    [InlineData("left-handed curve", 140, 0, -40, 0, 0.3f, true)]
    [InlineData("fast and slanted", 500, 300, 0, 0, 0.07f, true)]
    [InlineData("just far enough", 84, 0, 0, 0, 0.3f, true)]
    [InlineData("just too short", 75, 0, 0, 0, 0.3f, false)]
    [InlineData("just inside the band", 100, 0, 55, 0, 0.5f, true)]
    [InlineData("just beyond the band", 100, 0, 65, 0, 0.5f, false)]
    [InlineData("too slanted", 300, 300, 0, 0, 0.07f, false)]
    [InlineData("backwards", -150, 0, 0, 0, 0.3f, false)]
    public void Swipe(string hand, float length, float drift, float bow, float shake, float seconds, bool counts) =>
        AtAnyRate(hand, () =>
        {
            foreach (float direction in (float[])[0, 90, 180, 225])
            {
                var start = At(0, 0);
                var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask(Owner, start.X, start.Y, direction, false);
                Perform(t => new Vector2(length * t, drift * t + bow * Maths.Sin(180 * t)).Rotated(direction), seconds, shake);
                Assert.Equal(counts, swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND);
                swipe.qzReleaseLineCommandTask();
            }
        });

    [Theory]
    [InlineData("slow", 400, 0, 0, eTPSPEED.AVOID)]
    [InlineData("slow and shaky", 400, 0, 3, eTPSPEED.AVOID)]
    [InlineData("just too slow", 620, 0, 0, eTPSPEED.AVOID)]
    [InlineData("just fast enough", 720, 0, 0, eTPSPEED.MIN)]
    [InlineData("shaky", 1200, 0, 3, eTPSPEED.MIN)]
    [InlineData("brisk and left-handed", 3000, -35, 0, eTPSPEED.NORMAL)]
    [InlineData("fast", 6500, 35, 0, eTPSPEED.FAST)]
    [InlineData("wild", 9000, 0, 0, eTPSPEED.MAX)]
    [InlineData("just within the angle", 1200, 85, 0, eTPSPEED.MIN)]
    [InlineData("just beyond the angle", 1200, 95, 0, eTPSPEED.NONE)]
    public void Flick(string hand, float speed, float slant, float shake, eTPSPEED rated) => AtAnyRate(hand, () =>
    {
        const float Seconds = 1 / 6f;
        qzGesture.EntryGesture();
        var start = At(0, 0);
        var flick = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask(Owner, start.X, start.Y, 90, false);
        flick.SetStartSpdCheck();
        Perform(_ => Vector2.Zero, seconds: 1, shake, lift: false);
        Perform(t => new Vector2(speed * Seconds * t, 0).Rotated(90 + slant), Seconds, shake);
        Assert.Equal(rated, flick.GetCommandSpd());
        flick.qzReleaseLineCommandTask();
    });

    [Theory]
    [InlineData("slow", 100, 2.5f, 8f, 0, 3)]
    [InlineData("fast", 100, 2.5f, 1f, 0, 3)]
    [InlineData("shaky", 60, 2.5f, 3f, 5, 3)]
    [InlineData("left-handed", 100, -2.5f, 2f, 0, 3)]
    [InlineData("just far enough", 100, 0.77f, 1f, 0, 1)]
    [InlineData("just too short", 100, 0.73f, 1f, 0, 0)]
    [InlineData("just inside the ring", 146, 1f, 1f, 0, 1)]
    [InlineData("just beyond the ring", 154, 1f, 1f, 0, 0)]
    public void Stir(string hand, float radius, float turns, float seconds, float shake, int commands) => AtAnyRate(hand, () =>
    {
        var centre = At(0, 0);
        var stir = qzTouchCheck_Roll.SetTask(Owner, centre.X, centre.Y, 150, false);
        int counted = 0;
        Perform(t => new Vector2(radius, 0).Rotated(-360 * turns * t), seconds, shake,
            () => counted += stir.qz_CheckRollCommand() ? 1 : 0);
        Assert.Equal(commands, counted);
        stir.qzReleaseRollCommandTask();
    });

    [Theory]
    [InlineData("slow", -100, 100, 0, 0, 3f, 0)]
    [InlineData("fast", -200, 200, 0, 0, 0.07f, 0)]
    [InlineData("shaky and left-handed", 100, -100, 0, 5, 1f, 1)]
    [InlineData("just through", -24, 24, 0, 0, 0.3f, 0)]
    [InlineData("just not through", -100, 16, 0, 0, 0.3f, -1)]
    [InlineData("just inside the band", -150, 150, 56, 0, 0.3f, 0)]
    [InlineData("just beyond the band", -150, 150, 64, 0, 0.3f, -1)]
    public void Saw(string hand, float from, float to, float beside, float shake, float seconds, int firstSide) =>
        AtAnyRate(hand, () =>
        {
            var centre = At(0, 0);
            var saw = qzTouchCheck_SideLine.qzSetCheckSideLineCommandTask(Owner, centre.X, centre.Y, 0, false);
            Perform(t => new(Maths.Lerp(from, to, t), beside), seconds, shake);
            Assert.Equal(firstSide, saw.qzCheckSideLineCommandAngle());
            saw.qzReleaseSideLineCommandTask();
        });

    [Theory]
    [InlineData("slow", 120, 0.5f, 0, LONG_SLOW)]
    [InlineData("shaky", 120, 0.5f, 3, LONG_SLOW)]
    [InlineData("steady and left-handed", -120, 0.2f, 0, LONG_NORMAL)]
    [InlineData("fast", 110, 0.1f, 0, LONG_FAST)]
    [InlineData("small", 52, 0.1f, 0, SHORT_FAST)]
    [InlineData("wild", 220, 0.1f, 0, OVER)]
    public void Shake(string hand, float reach, float secondsPerSwing, float shake, eTOUCH_SHAKE_LOOP_RESULT usual) =>
        AtAnyRate(hand, () =>
        {
            const int Swings = 10;
            var ball = Ball();
            var shaking = task_TouchShakeLoop.EntryTask(ball, View, eTOUCH_SHAKE_LOOP_MODE.LR)!;
            Hand.Frames();
            Perform(t => new(reach * Maths.PingPong(Swings * t, 1), 0), Swings * secondsPerSwing, shake);
            Assert.Equal(Swings, shaking.GetTask_FuriCnt());
            Assert.InRange(shaking.GetTask_ResultCnt(usual), Swings - 2, Swings);
            ball.Destroy();
        });

    [Theory]
    [InlineData("slow", 120, 90, 1.2f, true)]
    [InlineData("fast", 300, 90, 0.1f, true)]
    [InlineData("just within the window", 120, 117, 0.3f, true)]
    [InlineData("just beyond the window", 120, 123, 0.3f, false)]
    [InlineData("just too short", 76, 90, 0.3f, false)]
    public void Drag(string hand, float length, float direction, float seconds, bool counts) => AtAnyRate(hand, () =>
    {
        var ball = Ball();
        var drag = qzTouchCheck_Direction.Entry(ball, View, 60, 120)!;
        Hand.Frames();
        Perform(t => new Vector2(length * t, 0).Rotated(direction), seconds, shake: 0, lift: false);
        Assert.Equal(counts, drag.IsInput());
        Hand.Release();
        ball.Destroy();
    });

    void AtAnyRate(string hand, Action check)
    {
        foreach (int rate in FrameRates)
        {
            Hand.FramesPerSecond = rate;
            if (Record.Exception(check) is { } fault) Assert.Fail($"{hand} at {rate} frames a second: {fault}");
        }
    }

    /// <summary>Leads a mouse that knows only whole pixels along a path.</summary>
    void Perform(Func<float, Vector2> path, float seconds, float shake, Action? eachFrame = null, bool lift = true)
    {
        int frames = (int)MathF.Round(seconds * Hand.FramesPerSecond);
        for (int frame = 0; frame <= frames; frame++)
        {
            float share = (float)frame / frames;
            var tremor = shake * new Vector2(Maths.Sin(360 * 9 * share * seconds), Maths.Sin(360 * 7 * share * seconds));
            Hand.Press(Vector2.Round(At(path(share) + tremor)));
            eachFrame?.Invoke();
        }
        if (!lift) return;
        Hand.Release();
        Hand.Frames(2);
    }
}
