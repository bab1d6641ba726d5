using Kelu.Benchmarks;

if (Wants("headless")) BenchmarkHeadless.Run();
if (Wants("drawing") || Wants("scenes") || Wants("recipe"))
{
    using var window = GameWindow.Open("Kelu benchmarks", new WorldSettings().ScreenSize, forPlayer: false);
    if (window is null) return 1;
    Console.WriteLine($"Drawing with {window.Renderer.DeviceName} on {Environment.ProcessorCount} cores");
    if (Wants("scenes")) BenchmarkScenes.Run(window);
    if (Wants("recipe")) BenchmarkRecipe.Run(window);
    if (Wants("drawing")) BenchmarkDrawing.Run(window);
}
return Measure.AllGoalsMet ? 0 : 1;

bool Wants(string name) => args.Length == 0 || args.Contains(name);
