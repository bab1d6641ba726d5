/*
 * Picks one benchmark by the single argument and runs it. Those that need no window run and return
 * before one is opened. The exit code is 0 if all goals are met, 1 if one is missed or no window
 * opens, and 2 if the arguments name no benchmark.
 */
using Kelu;
using Kelu.Benchmarks;

// benchmarks/run starts a process for each, so that none is measured with what another has left in memory.
Action? withoutWindow = args switch
{
    ["headless"] => BenchmarkHeadless.Run,
    ["sound"] => BenchmarkSound.Run,
    _ => null,
};
// Must stay ahead of the second switch, which doesn't know these names and would end with 2.
if (withoutWindow is not null)
{
    withoutWindow();
    return Measure.AllGoalsMet ? 0 : 1;
}

Action<GameWindow>? benchmark = args switch
{
    ["scenes"] => BenchmarkScenes.Run,
    ["recipe"] => BenchmarkRecipe.Run,
    ["drawing"] => BenchmarkDrawing.Run,
    ["start"] => BenchmarkStart.Run,
    ["memory"] => BenchmarkMemory.Run,
    ["every-scene"] => BenchmarkEveryScene.Run,
    _ => null,
};
if (benchmark is null)
{
    Console.Error.WriteLine("Name one benchmark: headless, sound, start, scenes, recipe, drawing, memory or every-scene.");
    return 2;
}
HeadStart.Take();
using var window = GameWindow.Open("Kelu benchmarks", new WorldSettings().WindowSize, forPlayer: false);
if (window is null) return 1;
Console.WriteLine($"Drawing with {window.Renderer.DeviceName} on {Environment.ProcessorCount} cores");
benchmark(window);
return Measure.AllGoalsMet ? 0 : 1;
