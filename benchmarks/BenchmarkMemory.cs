using Kelu.Game;

namespace Kelu.Benchmarks;

/// <summary>
/// Memory of a player who visits everything: each game and each menu is opened and played a little, with sound. Then all
/// comes once more, for a long evening must not grow, and last the pages that only developers open.
/// <c>KELU_GAMES=MG016,Menu_Title</c> chooses some.
/// </summary>
static class BenchmarkMemory
{
    const int FramesPerSecond = 60, FramesToBegin = FramesPerSecond / 2, FramesInAScene = 4 * FramesPerSecond;
    const int FramesBetweenPictures = 12, FramesBetweenPhotos = 3;
    const double Megabyte = 1 << 20, MostForPlayers = 500;

    public static void Run(GameWindow window)
    {
        using var world = new World(new() { Catalogue = GameContent.Catalogue });
        var mixer = Sounds.Current.Mixer = new();
        var heard = new float[Mixer.Rate / FramesPerSecond * 2];
        window.PaintTexturesAhead();
        int framesLeft = 0;
        var scenes = ChosenScenes.Games.Concat(ChosenScenes.Menus).ToList();
        Tour("Visiting every game and menu takes up to", scenes, atMost: MostForPlayers);
        Tour("  once more", scenes, atMost: MostForPlayers);
        // That scene only passes on to a game, and warns if it is told none.
        var pages = GameContent.Catalogue.SceneNames.Except(scenes).Where(scene => scene != qzSceneLoad_Bundle.SceneName);
        // They may take more, for they show at once what a player never sees together; but it must not stay.
        if (!ChosenScenes.AreNamed) Tour("  and the developers' pages", [.. pages], atMost: null);

        void Tour(string what, List<string> scenes, double? atMost)
        {
            var (most, where) = scenes.Select(scene => (Visit(scene), scene)).Max();
            Measure.Report(what, most, "MB", atMost: atMost);
            Measure.Report($"    in {where}; at the end", Environment.WorkingSet / Megabyte, "MB", atMost: MostForPlayers);
        }

        double Visit(string scene)
        {
            framesLeft = FramesInAScene;
            // The gallery's stand-in would go on filming.
            PlayRecorder.Current = new();
            // As the game does at each change.
            Resources.Forget();
            Launch.Open(scene);
            try
            {
                for (int i = 0; i < FramesToBegin; i++) RunFrame(new(), 1f / FramesPerSecond);
                GameContent.PlayerOf(scene)?.PlayThrough(stars: 3, RunFrame);
                while (true) RunFrame(new(), 1f / FramesPerSecond);
            }
            catch (OperationCanceledException)
            {
                // The player's calls only return when the game is over, so this is the way out of them.
            }
            return Environment.WorkingSet / Megabyte;
        }

        void RunFrame(FrameInput input, float seconds)
        {
            if (framesLeft-- == 0) throw new OperationCanceledException();
            world.Step(input, seconds);
            mixer.Mix(heard);
            if (framesLeft % FramesBetweenPictures == 0) window.Renderer.Draw();
            // Photos that wait to be taken weigh much.
            if (framesLeft % FramesBetweenPhotos == 0) window.Present();
        }
    }
}
