/*
 * Measures what each frame costs and prints the figures as a table. Measure runs one whole frame,
 * from the rules to the finished picture, and adds a Frame to the list; Report then sums up the
 * list by measure and by scene. Frames behind a closed curtain are marked as hidden: the upper
 * rows include them, while the scene rows and the slowest frames look only at those in sight.
 */
using System.Diagnostics;
using System.Runtime;
using System.Runtime.CompilerServices;
using Kelu.Window;

namespace Kelu;

/// <summary>Runs frames with a stopwatch and sums up what they cost.</summary>
sealed class FrameTimes
{
    const double Megabyte = 1 << 20;

    static long s_programStart;

    readonly List<Frame> _frames = [];
    TimeSpan _firstPicture;

    /// <summary>The process's own start time would include the build that ./play runs before it.</summary>
    [ModuleInitializer]
    internal static void NoteProgramStart() => s_programStart = Stopwatch.GetTimestamp();

    public IReadOnlyList<Frame> Frames => _frames;

    static bool IsBehindCurtain => Game._MenuSystem.GetComp_Curtain() is { } curtain && curtain.IsClosed();

    public void Measure(World world, FrameInput? input, float seconds, GameWindow window)
    {
        // The counters are read before the stopwatch starts and again after its last reading, so
        // reading them doesn't lengthen the measured times.
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        // Processor time covers all threads of the process and can exceed the frame's length: four
        // threads busy for 5 ms make 20 ms. Compiling and allocation count this thread only.
        var (processor, compiling) = (Environment.CpuUsage.TotalTime, JitInfo.GetCompilationTime(currentThread: true));
        // Read before the step, so a frame in which the curtain moves counts by how it began.
        bool hidden = IsBehindCurtain;
        long start = Stopwatch.GetTimestamp();
        world.Step(input, seconds);
        // All three times run from the same start. With readings of 4, 6 and 16 ms, the rules took
        // 4, handing over 2 and the whole frame 16.
        double rules = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        window.Renderer.Draw();
        double handed = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        window.Present();
        window.Renderer.Finish();
        double whole = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        processor = Environment.CpuUsage.TotalTime - processor;
        compiling = JitInfo.GetCompilationTime(currentThread: true) - compiling;

        // Taken once the first frame has been presented and finished, so it includes all loading
        // since the module was initialised.
        if (_frames.Count == 0) _firstPicture = Stopwatch.GetElapsedTime(s_programStart);
        var (draws, triangles) = window.Renderer.Movers;
        _frames.Add(new(Scenes.Current, hidden, rules, handed - rules, whole, processor.TotalMilliseconds,
            compiling.TotalMilliseconds, allocated, draws, triangles, window.Renderer.RedrawnShare));
    }

    public string Report(SceneRenderer renderer) => $"""
        {Scenes.Current}: {_frames.Count} frames of {World.Current.PictureSize} pixels, quality {renderer.Quality}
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
        ms                      frames  median    95 %   worst  on all cores  curtain closed  frames that allocate
        {string.Join('\n', _frames.GroupBy(frame => frame.Scene).Select(SceneRow))}
        slowest frames in sight (number: rules + picture (of that compiling), ms): {Slowest()}
        first picture after {_firstPicture.TotalSeconds:0.00} s; {Environment.WorkingSet / Megabyte:0} MB of memory
        """;

    /// <summary>
    /// Frames are numbered before the hidden ones are dropped, so the numbers fit their places in
    /// Frames, counted from 1.
    /// </summary>
    string Slowest() => string.Join(", ", _frames.Index().Where(it => !it.Item.Hidden)
        .OrderByDescending(it => it.Item.Whole).Take(8)
        .Select(it => $"{it.Index + 1}: {it.Item.Rules:0} + {it.Item.Whole - it.Item.Rules:0} ({it.Item.Compiling:0})"));

    string Row(string title, Func<Frame, double> measure, string format = "0.00")
    {
        var figures = Spread(_frames.Select(measure));
        return title.PadRight(18) + string.Concat(figures.Select(figure => figure.ToString(format).PadLeft(10)));
    }

    static string SceneRow(IGrouping<string, Frame> scene)
    {
        // The hidden frames add only their total time, in the column for the closed curtain, so a
        // slow load doesn't distort the scene's median.
        var seen = scene.Where(frame => !frame.Hidden).ToList();
        return $"{scene.Key,-22}{seen.Count,8}"
            + string.Concat(Spread(seen.Select(frame => frame.Whole)).Select(figure => $"{figure,8:0.0}"))
            + $"{Spread(seen.Select(frame => frame.Processor))[0],14:0.0}"
            + $"{scene.Where(frame => frame.Hidden).Sum(frame => frame.Whole),16:0}"
            + $"{seen.Count(frame => frame.Allocated > 0),22}";
    }

    /// <summary>The median, the 95th of a hundred, and the worst.</summary>
    static double[] Spread(IEnumerable<double> figures)
    {
        // An empty list becomes a single 0, so a scene that was never in sight still gets a row.
        // Of 40 sorted figures, those at indices 20, 38 and 39 are taken; with an even count, the
        // median is the upper of the middle two.
        var sorted = figures.DefaultIfEmpty().Order().ToList();
        return [sorted[sorted.Count / 2], sorted[sorted.Count * 95 / 100], sorted[^1]];
    }

    public readonly record struct Frame(
        string Scene, bool Hidden, double Rules, double Handing, double Whole, double Processor, double Compiling, long Allocated,
        int Draws, int Triangles, float Redrawn);
}
