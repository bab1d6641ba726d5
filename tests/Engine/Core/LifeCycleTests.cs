/*
 * Checks which phase calls a component hears, in what order and in which frame, and how time
 * drives fixed steps, delayed destruction and routines. Listen attaches a Listener whose phase
 * methods append lines such as "a update" to the shared list _heard. A test then changes objects,
 * advances the world through World.Step or Hand, and compares the list with AssertHeard or counts
 * its lines. A listener's Updating hook lets a test make its changes in the middle of a frame.
 */
namespace Kelu.Tests;

public class LifeCycleTests : GameTest
{
    /// <summary>
    /// The test framework makes a new instance of the class for each test case, so the list starts
    /// empty. A test that wants to judge only later events clears it first.
    /// </summary>
    readonly List<string> _heard = [];

    [Fact]
    public void AComponentHearsItsPhasesInOrder()
    {
        var thing = new SceneObject("Thing");
        Listen(thing, "a");
        // One fixed delta of time yields exactly one "a step" here. The later step of zero seconds
        // adds none, and it delivers only the two ending phases because the object was already
        // told to go.
        World.Step(seconds: Time.FixedDelta);
        thing.Destroy();
        World.Step(seconds: 0);

        AssertHeard("a created, a enabled, a started, a step, a update, a late, a disabled, a destroyed");
    }

    [Fact]
    public void NothingHappensUnderAnInactiveParentUntilItIsSwitchedOn()
    {
        var parent = new SceneObject("Parent") { Active = false };
        Listen(parent.AddChild("Child"), "a");
        Hand.Frames(3);
        AssertHeard("");

        // Creation and enabling come with the first switching on, while starting waits for a
        // frame. Switching off and on again therefore repeats only the enabled and disabled lines,
        // and "a started" still comes once.
        parent.Active = true;
        parent.Active = false;
        parent.Active = true;
        World.Step(seconds: 0);

        AssertHeard("a created, a enabled, a disabled, a enabled, a started, a update, a late");
    }

    [Fact]
    public void AComponentThatWasNeverActiveHearsNothingOfItsEnd()
    {
        var thing = new SceneObject("Thing") { Active = false };
        Listen(thing, "a");

        // The component was never created in the sense of its phases, so it must not hear a
        // disabled or destroyed that has no counterpart.
        thing.DestroyAtOnce();

        AssertHeard("");
    }

    [Fact]
    public void ANewcomerIsStartedInItsFirstFrameAndUpdatedFromTheNext()
    {
        var maker = Listen(new("Maker"), "a");
        maker.Updating = () =>
        {
            // Switching itself off in its own update costs the maker its late update, so "a late"
            // is missing. The newcomer b is created and enabled inside that update, then started
            // and given a late update in the same frame, but no update.
            maker.Enabled = false;
            Listen(new("New"), "b");
        };

        World.Step(seconds: 0);

        AssertHeard("a created, a enabled, a started, a update, a disabled, b created, b enabled, b started, b late");
    }

    [Fact]
    public void SwitchingOffAndOnInEveryFrameNeitherStarvesNorDoublesUpdates()
    {
        var first = Listen(new("First"), "a");
        var second = Listen(new("Second"), "b");
        first.Updating = second.Updating = () =>
        {
            // The tuple assigns from left to right, so each object goes off and then on. Both
            // listeners do this to both objects, so one is switched before its own update and the
            // other after it, and either must still get one update per frame, five in all.
            foreach (var thing in new[] { first.Object, second.Object }) (thing.Active, thing.Active) = (false, true);
        };

        Hand.Frames(5);

        Assert.Equal((5, 5), (_heard.Count(line => line == "a update"), _heard.Count(line => line == "b update")));
    }

    [Fact]
    public void WhatIsDestroyedReadsAsMissingFromTheEndOfTheFrame()
    {
        var parent = new SceneObject("Parent");
        var child = parent.AddChild("Child");
        var component = Listen(child.AddChild("Grandchild"), "a");

        child.Destroy();
        // Destroy only marks the object until the frame ends. The variables keep their references,
        // so the later comparisons with null can be true only through the engine's own equality.
        Assert.True(child != null);
        Hand.Frames();

        Assert.True(child == null && component == null);
        Assert.True(parent.Children.IsEmpty);
        Assert.Null(Scenes.Find("Grandchild"));
    }

    [Fact]
    public void WhatIsToldToEndActsNoMoreUnlessItLeavesTheDoomedTree()
    {
        var owner = Listen(new("Owner"), "owner");
        var tree = new SceneObject("Tree");
        Listener removed = Listen(owner.Object, "removed"), below = Listen(tree.AddChild("Below"), "below");
        var saved = Listen(tree.AddChild("Saved"), "saved");
        World.Step(seconds: 0);
        _heard.Clear();
        // Without the destruction this routine would be due in the next frame. It must stay silent
        // because its tree is doomed during the owner's update.
        below.After(0, () => _heard.Add("below routine"));
        owner.Updating = () =>
        {
            // The owner updates first, so "removed" and "below" lose the updates still ahead of
            // them in this frame. "saved" is moved out of the tree after Destroy was called on it
            // and so goes on living. The endings come after the late updates, in the order in
            // which they were asked for.
            removed.Remove();
            tree.Destroy();
            saved.Object.SetParent(null);
        };

        World.Step(seconds: 0);

        AssertHeard("owner update, saved update, owner late, saved late, "
            + "removed disabled, removed destroyed, below disabled, below destroyed");
    }

    [Fact]
    public void DelayedDestructionCountsGameTime()
    {
        var thing = new SceneObject("Thing");
        thing.Destroy(afterSeconds: 1);
        Time.Scale = 0.5f;

        // At 60 frames a second and half speed, 119 frames make about 0.99 seconds of game time,
        // and the next one completes the second.
        Hand.Frames(119);
        Assert.False(thing.IsDestroyed);
        Hand.Frames();
        Assert.True(thing.IsDestroyed);
    }

    [Fact]
    public void AnExceptionEndsOnlyTheCallThatThrewAndIsLoggedOnce()
    {
        int burns = 0;
        // The counter makes each message different, so the three throws can be told apart. The
        // update is still called in every frame after a throw, and the sound component behind it
        // misses none.
        Listen(new("Broken"), "a").Updating = () => throw new InvalidOperationException($"burnt {++burns} times");
        Listen(new("Sound"), "b");
        Assert.False(World.HasFailed);

        Hand.Frames(3);

        AssertLogged("burnt 1 times");
        Assert.Equal((3, 3), (burns, _heard.Count(line => line == "b update")));
        Assert.True(World.HasFailed);
    }

    [Theory]
    [InlineData(30, 1, 50)]
    [InlineData(144, 1, 50)]
    [InlineData(60, 0.5f, 25)]
    [InlineData(60, 0, 0)]
    public void FixedStepsFollowGameTimeAtAnyFrameRate(int framesPerSecond, float scale, int steps)
    {
        // With 50 fixed steps to a game second, a slow frame must hold more than one step and a
        // fast one often none. At scale 0.5 one second of waiting gives 25 steps, at scale 0 none.
        Listen(new("Thing"), "a");
        Hand.FramesPerSecond = framesPerSecond;
        Time.Scale = scale;

        Hand.Wait(1);

        Assert.Equal(steps, _heard.Count(line => line == "a step"));
    }

    [Fact]
    public void AHangIsNotMadeUpFor()
    {
        Listen(new("Thing"), "a");

        // Thirty seconds would be 1500 fixed steps if all were made up for. The world has to run
        // at least one and drop most of the rest.
        World.Step(seconds: 30);

        Assert.InRange(_heard.Count(line => line == "a step"), 1, 15);
    }

    [Fact]
    public void ARoutineWaitsAsToldAndEndsWithItsObject()
    {
        var component = Listen(new("Thing"), "a");
        var frames = new List<long>();
        component.StartRoutine(Steps());

        Hand.Frames(100);
        // The last wait of two seconds began in frame 40 and would end near frame 160, within the
        // second hundred frames. Switching the object off ends the routine for good, so -1 is
        // never recorded, even though the object comes back.
        component.Object.Active = false;
        component.Object.Active = true;
        Hand.Frames(100);

        // The routine runs to its first wait as soon as it is started, in frame 0. A frame's wait
        // leads to 1, the end of that frame is still 1, half a second adds 30 frames, and the
        // condition holds from 40.
        Assert.Equal([0, 1, 1, 31, 40], frames);

        IEnumerator<Wait> Steps()
        {
            Func<Wait>[] waits =
                [() => Wait.Frame, () => Wait.EndOfFrame, () => Wait.Seconds(0.5f), () => Wait.Until(() => Time.Frame >= 40),
                    () => Wait.Seconds(2)];
            foreach (var wait in waits)
            {
                frames.Add(Time.Frame);
                yield return wait();
            }
            frames.Add(-1);
        }
    }

    /// <summary>
    /// Hear is set before the component is added, so it is in place however early the first phase
    /// comes.
    /// </summary>
    Listener Listen(SceneObject carrier, string name) =>
        carrier.Add(new Listener { Hear = phase => _heard.Add($"{name} {phase}") });

    void AssertHeard(string expected) => Assert.Equal(expected, string.Join(", ", _heard));

    sealed class Listener : Component
    {
        public Action<string> Hear = null!;
        public Action? Updating;

        protected override void OnCreated() => Hear("created");
        protected override void OnEnabled() => Hear("enabled");
        protected override void OnStarted() => Hear("started");
        protected override void OnFixedStep() => Hear("step");
        protected override void OnLateUpdate() => Hear("late");
        protected override void OnDisabled() => Hear("disabled");
        protected override void OnDestroyed() => Hear("destroyed");

        protected override void OnUpdate()
        {
            // The line is recorded before the hook runs, so an update counts even when the hook
            // throws or destroys its own object.
            Hear("update");
            Updating?.Invoke();
        }
    }
}
