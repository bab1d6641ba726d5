/*
 * Runs tweens on one scene object, made anew for each test, and checks the values they reach after
 * a counted number of frames. Sixty frames are one second, so each expected value is the share of
 * the duration that has passed. The tests also cover what holds a tween back or ends it.
 */
namespace Kelu.Tests;

public class TweenTests : MotionTest
{
    readonly SceneObject _thing;

    public TweenTests() => _thing = new("Thing");

    [Theory]
    [InlineData(Ease.OutQuad, 0.5f, 0.75f)]
    [InlineData(Ease.InOutCubic, 0.25f, 0.0625f)]
    [InlineData(Ease.InSine, 0.5f, 0.2929f)]
    [InlineData(Ease.OutCirc, 0.5f, 0.866f)]
    [InlineData(Ease.InBack, 0.5f, -0.0877f)]
    [InlineData(Ease.OutBounce, 0.5f, 0.7656f)]
    [InlineData(Ease.OutElastic, 0.15f, 1.3536f)]
    public void CurvesHaveTheirWellKnownValues(Ease ease, float time, float share) => Assert.Equal(share, ease.At(time), 0.001f);

    [Fact]
    public void ADelayedMoveStartsFromWhereTheObjectIsThenAndLeavesOtherAxesAlone()
    {
        int arrivals = 0;
        Tween.MoveToLocal(_thing, new(X: 10), 1).After(0.5f).Then(() => arrivals++);
        Frames(20);
        _thing.LocalPosition = new(2, 0, 0);
        // Frame 60 is 30 frames past the delay, half of the way from 2, not from 0, to 10.
        Frames(40);
        Near(new(6, 0, 0), _thing.LocalPosition);

        _thing.LocalPosition += Vector3.UnitY;
        Frames(29);
        Assert.Equal((0, 1), (arrivals, Tween.Count(_thing)));
        Frames(1);
        Assert.Equal((1, 0, new Vector3(10, 1, 0)), (arrivals, Tween.Count(_thing), _thing.LocalPosition));
    }

    [Fact]
    public void APingPongSwingsWithoutAllocatingUntilItsNameIsStopped()
    {
        Tween.ScaleTo(_thing, new Vector3(3), 0.5f).Looping(TweenLoop.PingPong).Named("pulse");
        // From 0 to 270 the short way is 90 degrees backwards, so after one second at 30 a second
        // the angle is 330.
        Tween.TurnToLocal(_thing, new(Y: 270), 0).AtSpeed(30).Named("turn");
        Frames(15);
        Assert.Equal(0, BytesAllocatedIn(30));
        Tween.Stop("pulse");
        Frames(15);
        // The pulse was stopped at frame 45: up to 3 by frame 30, then half of the way back to 2.
        Near(new(2), _thing.LocalScale);
        Near(new(0, 330, 0), _thing.Angles);
    }

    [Fact]
    public void TweensWaitForTimeTheirObjectAndTheirPauseAndEndWithTheObject()
    {
        float angle = 0;
        Tween.Value(_thing, 0, 60, 1, Ease.Linear, value => angle = value).Then(() => Assert.Fail("It was cut short."));
        Time.Scale = 0;
        Frames(10);
        Time.Scale = 1;
        _thing.Active = false;
        Frames(10);
        _thing.Active = true;
        Tween.Pause(_thing);
        Frames(10);
        Tween.Pause(_thing, false);
        Frames(5);
        _thing.DestroyAtOnce();
        Frames(90);
        // The value grows by 1 a frame, and just the last 5 frames before the destruction count.
        Assert.Equal(5, MathF.Round(angle));
    }

    [Fact]
    public void AFadeReachesTheChildrenButNotTheSharedMaterial()
    {
        var renderer = _thing.AddChild("Shadow").Add<MeshRenderer>();
        Tween.FadeTo(_thing, 0, 1);
        Frames(15);
        // The renderer must have got a material of its own, as the default one keeps its full
        // alpha.
        Assert.Equal(0.75f, renderer.SharedMaterial.Color.A, 0.001f);
        Assert.Equal(1, Material.Default.Color.A);
    }
}
