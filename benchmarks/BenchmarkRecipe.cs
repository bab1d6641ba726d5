using Kelu.Game;

namespace Kelu.Benchmarks;

/// <summary>
/// Memory while the first recipe is cooked again and again. Few frames are drawn, but enough to show every picture and model.
/// <c>./play --hand 3 --timing</c> times the frames of the same way.
/// </summary>
static class BenchmarkRecipe
{
    const int Rounds = 6;
    const int FramesBetweenPictures = 30;
    const double Megabyte = 1 << 20;

    public static void Run(GameWindow window)
    {
        using var world = new World(new() { Catalogue = GameContent.Catalogue });
        window.PaintTexturesAhead();
        Launch.Open();
        var player = new RecipePlayer(RunFrame);
        for (int round = 1; round <= Rounds; round++)
        {
            player.Cook(RECIPE_NO_DEF._001, stars: 3);
            Measure.Report($"After cooking the first recipe {round} times", Environment.WorkingSet / Megabyte, "MB", atMost: 500);
            Measure.Report("  of that meshes and textures on the device", window.Renderer.BytesOnDevice / Megabyte, "MB");
        }

        void RunFrame(FrameInput input, float seconds)
        {
            world.Step(input, seconds);
            if (Time.Frame % FramesBetweenPictures != 0) return;
            window.Renderer.Draw();
            window.Present();
        }
    }
}
