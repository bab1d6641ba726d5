using System.Diagnostics;
using System.Runtime;
using Kelu.Window;

namespace Kelu;

/// <summary>Runs frames with a stopwatch and sums up what they cost.</summary>
sealed class FrameTimes
{
    const double Megabyte = 1 << 20;

    readonly List<Frame> _frames = [];
    TimeSpan _firstPicture;

    public void Measure(World world, FrameInput? input, float seconds, GameWindow window)
    {
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        var (processor, compiling) = (Environment.CpuUsage.TotalTime, JitInfo.GetCompilationTime(currentThread: true));
        long start = Stopwatch.GetTimestamp();
        world.Step(input, seconds);
        double rules = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        window.Renderer.Draw();
        double handed = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        window.Present();
        window.Renderer.Finish();
        double whole = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        processor = Environment.CpuUsage.TotalTime - processor;
        compiling = JitInfo.GetCompilationTime(currentThread: true) - compiling;

        if (_frames.Count == 0) _firstPicture = DateTime.Now - Process.GetCurrentProcess().StartTime;
        _frames.Add(new(rules, handed - rules, whole, processor.TotalMilliseconds, compiling.TotalMilliseconds, allocated,
            window.Renderer.Movers.Draws, window.Renderer.Movers.Triangles, window.Renderer.RedrawnShare));
    }

    public string Report(SceneRenderer renderer) => $"""
        {Scenes.Current}: {_frames.Count} frames of {Screen.Width} x {Screen.Height}, quality {renderer.Quality}
        drawn by {renderer.DeviceName}
                              median      95 %     worst
        {Row("rules, ms", frame => frame.Rules)}
        {Row("handing over, ms", frame => frame.Handing)}
        {Row("whole frame, ms", frame => frame.Whole)}
        {Row("on all cores, ms", frame => frame.Processor)}
        {Row("bytes allocated", frame => frame.Allocated, "0")}
        {Row("drawn anew, %", frame => frame.Redrawn * 100, "0")}
        {Row("moving draws", frame => frame.Draws, "0")}
        {Row("moving triangles", frame => frame.Triangles, "0")}
        slowest frames (number: rules + picture (compiling), ms): {Slowest()}
        first picture after {_firstPicture.TotalSeconds:0.00} s; {Environment.WorkingSet / Megabyte:0} MB of memory
        """;

    string Slowest() => string.Join(", ", _frames.Index().OrderByDescending(it => it.Item.Whole).Take(8)
        .Select(it => $"{it.Index + 1}: {it.Item.Rules:0} + {it.Item.Whole - it.Item.Rules:0} ({it.Item.Compiling:0})"));

    string Row(string title, Func<Frame, double> measure, string format = "0.00")
    {
        var sorted = _frames.Select(measure).DefaultIfEmpty().Order().ToList();
        double[] figures = [sorted[sorted.Count / 2], sorted[sorted.Count * 95 / 100], sorted[^1]];
        return title.PadRight(18) + string.Concat(figures.Select(figure => figure.ToString(format).PadLeft(10)));
    }

    readonly record struct Frame(
        double Rules, double Handing, double Whole, double Processor, double Compiling, long Allocated, int Draws, int Triangles,
        float Redrawn);
}
