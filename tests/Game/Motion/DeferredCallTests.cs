/*
 * Compares task_Func, which counts sixtieths of game time, with task_Invoke, which counts updates,
 * by running steps of a thirtieth of a second.
 */
namespace Kelu.Tests;

public class DeferredCallTests : MotionTest
{
    [Fact]
    public void TimedCallsCountGameTimeAndInvokesCountUpdates()
    {
        var carrier = new SceneObject("Carrier");
        var calls = new List<string>();
        void Note(object? name) => calls.Add($"{name} {Time.Frame}");
        task_Func.Entry_Frame(carrier, 5, Note, "loop").SetLoop();
        var once = task_Func.Entry_Frame(carrier, 6, Note, "once", in_bAutoKill: false);
        var invoke = task_Invoke.Entry_Frame(carrier, 4, Note, "invoke");
        var poll = task_Func.EntryComp(carrier, _ => calls.Count > 0, null);
        for (int i = 0; i < 5; i++) World.Step(seconds: 1 / 30f);

        // Five sixtieths are 2.5 steps, so the loop calls at steps 3 and 5; four updates are step
        // 4.
        Assert.Equal(["loop 3", "once 3", "invoke 4", "loop 5"], calls);
        Assert.True(once != null && once.IsEnd() && invoke == null && poll == null);
    }
}
