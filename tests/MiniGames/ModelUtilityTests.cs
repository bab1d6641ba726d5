namespace Kelu.Tests;

public class ModelUtilityTests : GameTest
{
    [Theory]
    [InlineData(350, 10, 1, 360)]
    [InlineData(10, 350, 1, 0)]
    [InlineData(10, 90, 1, 50)]
    [InlineData(350, 10, 2, 10)]
    public void ATurnGoesTheShortWayRound(float from, float to, float frames, float angle) =>
        Assert.Equal(angle, func_HeslipLocal.GetNowCntRot(from, to, frames, 2));

    [Theory]
    [InlineData(10.5f, 4, 2.5f)]
    [InlineData(3.5f, 4, 3.5f)]
    [InlineData(10.5f, 4.9f, 2.5f)]
    [InlineData(1.25f, 0.5f, 0.25f)]
    public void ARemainderKeepsItsFraction(float value, float divisor, float remainder) =>
        Assert.Equal(remainder, func_HeslipLocal.GetFloatSurplus(value, divisor));

    [Fact]
    public void AnEffectGoesWhenItHasPlayedUnlessItLoops()
    {
        var once = func_Effect.Entry(SceneObject.Template(() => Animated(Clip.Once("Puff", 1))));
        var looping = func_Effect.Entry(SceneObject.Template(() => Animated(Clip.Loop("Glow", 1))));

        Hand.Wait(0.9f);
        Assert.True(once != null);
        Hand.Wait(0.2f);

        Assert.True(once == null);
        Assert.True(looping != null);
        AssertLogged("will never end");
    }

    [Fact]
    public void TheEndOfAnAnimationCallsBackOnce()
    {
        int calls = 0;
        task_AnimEndCallBack.Entry(Animated(Clip.Once("Chop", 1)), _ => calls++, null);

        Hand.Wait(0.9f);
        Assert.Equal(0, calls);
        Hand.Wait(1);

        Assert.Equal(1, calls);
    }

    static SceneObject Animated(Clip clip) => new SceneObject("Model").Animate(clip.MoveY("", 0, 1)).Object;
}
