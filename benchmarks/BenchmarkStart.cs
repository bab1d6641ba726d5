/*
 * Runs frames from the launch until the boot scene gives way, reports the time since the process
 * began, and then measures 120 frames more.
 */
using System.Diagnostics;
using Kelu.Game;

namespace Kelu.Benchmarks;

/// <summary>How long a player waits for the title, and how evenly it then comes to life.</summary>
static class BenchmarkStart
{
    const int FramesOfTitle = 120;

    public static void Run(GameWindow window)
    {
        using var world = new World(new() { Catalogue = GameContent.Catalogue });
        window.PaintTexturesAhead();
        Launch.Open();
        var times = new FrameTimes();
        while (Scenes.Current == BootScene.Name) times.Measure(world, null, 1f / 60, window);
        // Counted from the start of the process, so the runtime's own start and the opening of the
        // window are included.
        var taken = DateTime.Now - Process.GetCurrentProcess().StartTime;
        Measure.Report("From the program's start to the title", taken.TotalMilliseconds, "ms", atMost: 1500);
        for (int i = 0; i < FramesOfTitle; i++) times.Measure(world, null, 1f / 60, window);
        // Leaves out the frames of the boot scene, which are in the same list.
        Measure.Report("  its slowest frame after that", times.Frames.TakeLast(FramesOfTitle).Max(frame => frame.Whole), "ms");
    }
}
