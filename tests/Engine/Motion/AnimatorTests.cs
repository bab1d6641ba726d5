/*
 * Checks how an Animator turns clips into poses, and how states, fades, layers and parameters
 * choose the clip. The tests animate a lid two levels below the stove, whose built position is (0,
 * 1, 0), and tracks add their values to that pose. They advance by counted frames, sixty to the
 * second, so that positions can be worked out by hand.
 */
namespace Kelu.Tests;

public class AnimatorTests : MotionTest
{
    static readonly Clip Rest = Clip.Once("Rest");
    static readonly Clip Lift = Clip.Once("Lift", 1, Ease.Linear).MoveY("Lid", 0, 10);
    /// <summary>
    /// The three keys spread evenly over two seconds, so x is 4 after one second and back at 0
    /// after two.
    /// </summary>
    static readonly Clip Slide = Clip.Loop("Slide", 2, Ease.Linear).MoveX("Pot/Lid", 0, 4, 0);

    readonly SceneObject _stove;
    readonly SceneObject _lid;

    public AnimatorTests()
    {
        _stove = new("Stove");
        _lid = _stove.AddChild("Pot").AddChild("Lid", new(0, 1, 0));
    }

    [Fact]
    public void TracksAddUpFromTheBuiltPoseAndHoldAtTheEnd()
    {
        var steam = _lid.AddChild("Steam");
        var animator = _stove.Animate(Clip.Once("Pop", 1, Ease.Linear)
            .MoveY("Lid", 0, (0.25f, 8), 5, 2)
            .Move("Lid", (0, new(0, 0, 0)), (1, new(4, 0, 0), Ease.InQuad))
            .Spin("Lid", new(0, 540, 0))
            .Squash("Lid", 1, 0.25f)
            .Show("Steam", false, true));
        Frames(15);
        // After a quarter of a second y is the built 1 plus the key of 8, and x is 4 times 0.25
        // squared. The spin has made a quarter of 540 degrees.
        Near(new(0.25f, 9, 0), _lid.LocalPosition);
        Near(new(0, 135, 0), _lid.LocalAngles);
        Assert.False(steam.Active);
        Assert.Equal(0, BytesAllocatedIn(10));

        Frames(35);
        Assert.Equal(1, animator.State().NormalizedTime);
        Frames(30);
        Near(new(4, 3, 0), _lid.LocalPosition);
        // Squashing to a quarter of the height doubles the width and depth, which keeps the
        // volume.
        Near(new(2, 0.25f, 2), _lid.LocalScale);
        Assert.True(steam.Active);
    }

    [Fact]
    public void ALoopCountsOnAndAFadeLeadsBackToTheBuiltPose()
    {
        var animator = _stove.Animate(Slide, Rest);
        Frames(300);
        // Five seconds of a two-second loop count as 2.5. The time is not wrapped, and the half
        // loop puts x at 4.
        Assert.Equal(2.5f, animator.State().NormalizedTime, 0.001f);
        Near(new(4, 1, 0), _lid.LocalPosition);

        animator.Play("Rest", fadeSeconds: 1);
        Assert.Equal(Animator.Hash("Base Layer.Rest"), animator.State().Hash);
        Frames(30);
        Near(new(2, 1, 0), _lid.LocalPosition);
        Frames(31);
        // Rest has no tracks, so once the fade is over a change made by hand must stay.
        _lid.LocalPosition += Vector3.UnitZ;
        animator.Play("Rest");
        Frames(1);
        Near(new(0, 1, 1), _lid.LocalPosition);
    }

    [Fact]
    public void TriggersParametersAndEndsLeadFromStateToState()
    {
        var animator = _stove.Animate(new AnimationController(Rest, Lift, Slide)
            .OnTrigger("open", "Lift").Then("Lift", "Rest").When("busy", true, "Slide"));
        animator.SetTrigger("open");
        Frames(60);
        // The state is still Lift at exactly its end, and moves on to Rest in the frames after it.
        Assert.Equal(("Lift", 1), (animator.State().Name, animator.State().NormalizedTime));
        Frames(5);
        Assert.Equal("Rest", animator.State().Name);
        animator.Set("busy", true);
        Frames(60);
        Assert.Equal(0.5f, animator.State().NormalizedTime, 0.001f);
    }

    [Fact]
    public void AHigherLayerWinsOnlyWhileItSetsTheValue()
    {
        var animator = _stove.Animate(new AnimationController(Slide).Layer("Top", Rest, Lift));
        animator.Play("Lift");
        Frames(30);
        // Slide alone would have x at 2 by now. The top layer sets the lid's position as a whole,
        // so x is back at its built value while Lift plays.
        Near(new(0, 6, 0), _lid.LocalPosition);
        animator.Play("Rest");
        Frames(30);
        Near(new(4, 1, 0), _lid.LocalPosition);
    }

    [Fact]
    public void AHeldAnimatorCanBeWoundAndItsCopyKnowsTheBuiltPose()
    {
        var animator = _stove.Animate(Rest, Lift);
        animator.Speed = 0;
        animator.Play("Lift", start: 0.3f);
        Frames(5);
        var copy = _stove.Copy();
        // The copy is made while the lid stands raised at 4. Half of Lift gives 6 only if the copy
        // still counts from the built height of 1, and a state of 0 means the current one.
        copy.Get<Animator>()!.Play(0, start: 0.5f);
        Frames(1);
        Near(new(0, 4, 0), _lid.LocalPosition);
        Near(new(0, 6, 0), copy.Descendant("Lid")!.LocalPosition);

        // Switching off and on starts again from the first state, so the lid returns to its built
        // height.
        _stove.Active = false;
        _stove.Active = true;
        Frames(1);
        Near(new(0, 1, 0), _lid.LocalPosition);
    }

    [Fact]
    public void SlipsOfThePenAreReported()
    {
        _stove.Animate(Clip.Once("Typo").Scale("Lidd", 1, 2)).Play("Missing");
        Frames(2);
        AssertLogged("Lidd");
        AssertLogged("Missing");
    }
}
