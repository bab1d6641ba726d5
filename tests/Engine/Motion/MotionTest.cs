/*
 * Compares vectors within a tolerance and advances the world by counted frames, optionally
 * measuring what they allocate.
 */
namespace Kelu.Tests;

/// <summary>What the tests of moving things share.</summary>
public abstract class MotionTest : GameTest
{
    protected static void Near(Vector3 expected, Vector3 actual, float tolerance = 0.03f) =>
        Assert.True(Vector3.Distance(expected, actual) <= tolerance, $"Expected {expected} but found {actual}.");

    protected void Frames(int count)
    {
        for (int i = 0; i < count; i++) World.Step();
    }

    /// <summary>
    /// Only the calling thread is counted, first-time allocations included, so run some frames
    /// beforehand to measure a steady state.
    /// </summary>
    protected long BytesAllocatedIn(int frames)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        Frames(frames);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
