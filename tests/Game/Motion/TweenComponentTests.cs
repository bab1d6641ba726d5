/*
 * Checks the qzTween component on an icon. A tween is made by Initialize, given its time and its
 * changes, and begins with Execute; Frames then runs it in sixtieths of a second.
 */
namespace Kelu.Tests;

public class TweenComponentTests : MotionTest
{
    readonly SceneObject _icon;

    public TweenComponentTests() => _icon = new SceneObject("Icon").Add<MeshRenderer>().Object;

    [Fact]
    public void OneLoopGoesThereAndBackThenCallsAndRemovesItself()
    {
        int ends = 0;
        var tween = qzTween.Initialize(_icon, bReset: true, bRelease: true)!;
        tween.LinerTime(0.5f);
        tween.Scale(2, 2, 2);
        tween.LoopCount(1);
        // The first frame past 0.49 seconds is the 30th, so the way there ends at frame 60 and the
        // way back at frame 90, where the callback comes. The component goes one frame later.
        tween.Delay(0.49f);
        tween.CallBack((_, _) => ends++, null);
        tween.Execute();
        Frames(60);
        Assert.Equal((new Vector3(2), 0), (_icon.LocalScale, ends));
        Frames(30);
        Assert.Equal((Vector3.One, 1), (_icon.LocalScale, ends));
        Frames(1);
        Assert.True(tween == null);
    }

    [Theory]
    [InlineData(true, 8)]
    [InlineData(false, 4)]
    public void ReleaseLeavesTheEndValuesOnlyWithReset(bool reset, float x)
    {
        var child = _icon.AddChild("Shine").Add<MeshRenderer>();
        var tween = qzTween.Initialize(_icon, reset, bRelease: false)!;
        tween.LinerTime(1);
        tween.TranslateRelativeX(8);
        // The target of -3 counts as 0, so halfway through the alpha is 0.5, in step with x = 4 of
        // 8.
        tween.AlphaWithChildren(-3);
        tween.Execute();
        Frames(30);
        tween.Release();
        Frames(10);
        Near(new(x, 0, 0), _icon.Position);
        Assert.Equal(1 - x / 8, child.SharedMaterial.Color.A, 0.001f);
        Assert.Equal(0, Tween.Count(_icon));
    }

    [Fact]
    public void AFullTurnAboutXStaysAboutX()
    {
        var tween = qzTween.Initialize(_icon, false, false)!;
        tween.LinerTime(1);
        tween.RotateRelative(360, 0, 0);
        tween.Execute();
        // The first frame after Execute still shows the start, so frame n stands at n * 6 degrees.
        // Comparing a turned vector accepts either sign of the quaternion.
        for (int frame = 0; frame <= 60; frame++)
        {
            Frames(1);
            Near(Rotations.Euler(frame * 6, 0, 0) * Vector3.One, _icon.Rotation * Vector3.One);
        }
        Assert.Null(_icon.Get<qzTween>());
    }

    [Fact]
    public void WithNothingToChangeItEndsAtOnce()
    {
        var tween = qzTween.Initialize(_icon, false, false)!;
        tween.LinerTime(5);
        // The icon is already at zero, so this move changes nothing, and the 5 seconds are not
        // waited out.
        tween.Translate(Vector3.Zero);
        tween.ColorRedRelative(0.5f);
        tween.Execute();
        Frames(1);
        Assert.True(tween == null);
    }
}
