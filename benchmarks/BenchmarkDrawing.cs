/*
 * Builds one world of turning models and sprites and times how long the engine and BareDrawing
 * each take to draw it. TimeBoth moves the world by one step and then times both sides, so each
 * pair of figures shows the same pose. Run warms up, takes 201 such pairs and compares the two
 * medians.
 */
using SkiaSharp;

namespace Kelu.Benchmarks;

/// <summary>
/// The engine's own share of drawing: 150 models and 300 sprites, all turning, against the same meshes and quads drawn by bare
/// calls of the graphics library. Both sides draw unlit and unsmoothed, frame by frame in turn.
/// </summary>
static class BenchmarkDrawing
{
    const int SpriteLayer = 13;

    public static void Run(GameWindow window)
    {
        using var world = new World();
        var mesh = Shape.Ball(1.2f, 0.9f, 1.1f, segments: 20).ToMesh("Pebble");
        var dot = new Texture("Dot", 32, 32, canvas => canvas.DrawCircle(16, 16, 15, new SKPaint { Color = SKColors.Coral }));
        var unlit = new Material("Unlit") { Glow = 1, Color = Palette.Soup };
        var models = Grid(15, 10, spacing: 2.6f, layer: 0);
        var sprites = Grid(25, 12, spacing: 44, SpriteLayer);
        foreach (var model in models) model.Add(new MeshRenderer { Mesh = mesh, SharedMaterial = unlit });
        foreach (var sprite in sprites) sprite.Add(new SpriteRenderer { Sprite = new(dot) });
        AddCameras();

        var bare = new BareDrawing(mesh, dot);
        window.Renderer.Quality = Quality.Low;
        Measure.WarmUp(() => TimeBoth());
        var times = Enumerable.Range(0, 201).Select(_ => TimeBoth()).ToList();
        double ours = Measure.Median([.. times.Select(time => time.Engine)]);
        double theirs = Measure.Median([.. times.Select(time => time.Bare)]);
        Measure.Report("150 models and 300 sprites by bare library calls", theirs, "ms");
        Measure.Report("  by the engine", ours, "ms");
        // With 2.4 ms against 2.0 ms this gives (1.2 - 1) * 100 = 20 %, within the goal.
        Measure.Report("  the engine's share on top", (ours / theirs - 1) * 100, "%", atMost: 25);

        (double Engine, double Bare) TimeBoth()
        {
            // The step stays outside both clocks, for only drawing is compared.
            world.Step();
            return (Time(window.Renderer.Draw), Time(() => bare.Draw(models, sprites)));
        }

        // Presenting and finishing are timed for both sides alike, so they raise both figures and
        // the difference comes from the drawing.
        double Time(Action draw) => Measure.Milliseconds(() =>
        {
            draw();
            window.Present();
            window.Renderer.Finish();
        });
    }

    /// <summary>
    /// Centres the grid on the origin: with 15 columns the offsets run from 0 - 7 to 14 - 7, so at
    /// a spacing of 2.6 from -18.2 to 18.2. Add returns the component, hence the Object at the end.
    /// </summary>
    static List<SceneObject> Grid(int columns, int rows, float spacing, int layer) =>
    [
        .. Enumerable.Range(0, columns * rows).Select(i => new SceneObject("Thing")
        {
            Layer = layer,
            LocalPosition = new Vector3(i % columns - (columns - 1) / 2f, i / columns - (rows - 1) / 2f, 0) * spacing,
        }.Add(new Spinner { Axis = Vector3.UnitZ }).Object),
    ];

    static void AddCameras()
    {
        // Mask 1 holds only layer 0, where the models are, and 1 << SpriteLayer only the sprites'
        // layer, so neither camera draws the other's objects.
        new SceneObject("Models") { LocalPosition = new(0, 0, -BareDrawing.Distance) }.Add(new Camera { LayerMask = 1 });
        new SceneObject("Sprites") { LocalPosition = new(0, 0, -50) }
            .Add(new Camera { Orthographic = true, LayerMask = 1 << SpriteLayer, Depth = 1, Clear = ClearMode.Depth });
    }
}
