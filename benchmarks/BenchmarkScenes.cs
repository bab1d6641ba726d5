/*
 * Opens the gallery's kitchen and measures its memory, its frames at each quality, its allocations
 * and the photos of dishes. All figures for frames come from Frame, which steps, draws, presents
 * and finishes once. The measurements share one world and build on each other: the spinners added
 * on the way stay, and the quality is lowered step by step and put back before the camera turns.
 */
namespace Kelu.Benchmarks;

/// <summary>A real scene: the kitchen at each quality, with its knife, pan and food in motion.</summary>
static class BenchmarkScenes
{
    const double Megabyte = 1 << 20;

    public static void Run(GameWindow window)
    {
        using var world = new World(new() { Catalogue = GameContent.Catalogue });
        var best = window.Renderer.Quality;
        Scenes.Open("Gallery_Kitchen");
        Measure.WarmUp(Frame);
        Measure.Report("The gallery's kitchen takes", Environment.WorkingSet / Megabyte, "MB", atMost: 300);

        Scenes.Find(Tools.Knife.Name)!.Add<Spinner>();
        Scenes.Find(Tools.Pan.Name)!.Add<Spinner>();
        // Counts down through the enum's values, from the quality that the window began with.
        for (var quality = best; quality >= Quality.Lowest; quality--)
        {
            window.Renderer.Quality = quality;
            // Warms up anew, so that the first frames after a change of quality stay out of the
            // median.
            Measure.WarmUp(Frame);
            Measure.Report($"  a frame at quality {quality}", FrameTime(), "ms",
                atMost: Environment.ProcessorCount >= 8 ? 16.7 : 33.3);
        }
        // Runs at the lowest quality, where the loop ended. The median passes over a few frames
        // that allocate.
        Measure.Report("  allocated in a frame", Measure.Median(61, () => Measure.BytesAllocated(Frame)), "bytes", atMost: 0);

        window.Renderer.Quality = best;
        Camera.Showing(0)!.Object.Add(new Spinner { Axis = Vector3.UnitZ });
        Measure.Report("  a frame while the camera moves", FrameTime(), "ms");

        var photos = Dishes.ByNumber
            .Select(it => Photos.Of("Benchmark", 84, 84, it.Value.Picture, variant: it.Key).Texture).ToList();
        // Each photo is arranged here before any is taken below, and both figures are medians over
        // the same textures.
        Measure.Report("  arranging the photo of a dish, on any core", Measure.Median([.. photos.Select(Arranging)]), "ms");
        Measure.Report("  taking it, between two frames", Measure.Median([.. photos.Select(Taking)]), "ms", atMost: 5);

        double FrameTime() => Measure.Median(121, () => Measure.Milliseconds(Frame));

        double Arranging(Texture texture) =>
            Measure.Milliseconds(() => texture.Photo!.Arrange(texture.Width, texture.Height));

        double Taking(Texture texture) => Measure.Milliseconds(() => window.Renderer.TakePhoto(texture));

        void Frame()
        {
            world.Step();
            window.Renderer.Draw();
            window.Present();
            window.Renderer.Finish();
        }
    }
}
