/*
 * Checks what holds for a whole run: a restart resets static state, a seed fixes the random draws,
 * touches pass through their phases, and steady frames allocate no memory. Restart begins a new
 * run within the same process, and Hand plays the fingers and advances frames.
 */
namespace Kelu.Tests;

public class RunTests : GameTest
{
    [Fact]
    public void ARestartPutsBackStaticFieldsAndWhatTheyHold()
    {
        qzSystem.s_bStopGame = true;
        qzModel_CameraMain.Get_CameraInfoMove().m_fLen = 80;
        // Here only an element of an array changes, not the field, so a restart has to restore
        // contents as well as references.
        qzMath.Get_VectorBuff()[0] = Vector3.One;

        Restart();

        Assert.False(qzSystem.s_bStopGame);
        Assert.Equal(0, qzModel_CameraMain.Get_CameraInfoMove().m_fLen);
        Assert.Equal(Vector3.Zero, qzMath.Get_VectorBuff()[0]);
    }

    [Fact]
    public void TheSameSeedGivesTheSameDraws()
    {
        int[] Draws(int seed)
        {
            Restart(settings => settings with { Seed = seed });
            // The draws are collected into an array at once, before another restart can change the
            // seed.
            return [.. Enumerable.Range(0, 20).Select(_ => Chance.Range(0, 1000))];
        }

        Assert.Equal(Draws(5), Draws(5));
        Assert.NotEqual(Draws(5), Draws(6));
    }

    [Fact]
    public void AFingerGoesThroughItsPhasesAndKeepsItsPlaceInTheList()
    {
        var seen = new List<string>();
        World.Drawing += () =>
            seen.Add(string.Join('+', Input.Touches.ToArray().Select(touch => $"{touch.FingerId}{touch.Phase}")));

        Hand.Press(new(1, 1), finger: 4);
        Hand.Press(new(5, 5), finger: 2);
        Hand.Press(new(2, 1), finger: 4);
        Hand.Release(4);
        Hand.Frames();

        // Each press or release takes one frame. Fingers are listed in order of arrival, so 4
        // stays before 2, and a lifted finger shows as Ended for one frame before it leaves.
        Assert.Equal(["4Began", "4Stationary+2Began", "4Moved+2Stationary", "4Ended+2Stationary", "2Stationary"], seen);
    }

    [Fact]
    public void ASteadyFrameAllocatesNothing()
    {
        for (int i = 0; i < 50; i++) new SceneObject("Top").Add<Spinner>().Object.AddChild("Handle");
        Hand.Press(Vector2.One);
        // These frames let the first-time allocations happen before counting starts.
        Hand.Frames(5);

        long before = GC.GetAllocatedBytesForCurrentThread();
        Hand.Frames(100);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    sealed class Spinner : Component
    {
        /// <summary>
        /// Reading the child's position after turning its parent makes the poses be worked out anew
        /// in every frame.
        /// </summary>
        protected override void OnUpdate() => Object.Turn(new(0, Object.Children[0].Position.X + 1, 0));
    }
}
