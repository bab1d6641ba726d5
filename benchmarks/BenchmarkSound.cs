/*
 * Plays tunes, games and menus without a window and judges how loud they are, as SceneListener
 * hears them. Each run begins with NewRun, which makes a world, puts the fresh start back, sets a
 * mixer and starts a tune; Open then adds a scene. ListenToGame plays one game through, while
 * ListenToMenu enters its menu anew for each button, with one listener for all visits. Run
 * compares every scene with the median loudness.
 */
using Kelu.Game;

namespace Kelu.Benchmarks;

/// <summary>
/// What a player hears in every game, played by its hand, and on every menu, whose buttons are pressed one after another. The
/// scenes that stand out come first. Where some are chosen by name, all that is heard there is listed too.
/// </summary>
static class BenchmarkSound
{
    const int StarsToWin = 3;
    const float SecondsToLook = 4, SecondsAfterPress = 1.5f, SecondsOfTune = 60;

    /// <summary>
    /// Run must set this before anything calls NewRun.
    /// </summary>
    static FreshStart s_freshStart = null!;

    public static void Run()
    {
        using (new World()) s_freshStart = new(GameContent.Rules);
        for (BGM tune = 0; tune < BGM.MAX; tune++) Measure.Report($"The tune {tune} plays at", LoudnessOf(tune), "LUFS");
        // The spread runs all the listening here, games before menus, so the lines below only read
        // finished listeners.
        List<SceneListener> heard = [.. ChosenScenes.Games.Select(ListenToGame), .. ChosenScenes.Menus.Select(ListenToMenu)];

        // A median, so that one very loud or silent scene hardly shifts what the others are
        // compared with.
        double usual = Measure.Median([.. heard.Select(scene => scene.Loudness)]);
        Console.WriteLine("""
                                      loudness in LUFS               peak  clipped           silent
                                     all  loudest  music  effects      dB  samples  sounds  touches  loops left behind
            """);
        foreach (var scene in heard.OrderByDescending(scene => scene.Oddity(usual))) Console.WriteLine(scene);
        if (ChosenScenes.AreNamed)
            foreach (var scene in heard) Console.WriteLine($"{scene.Scene}\n{string.Join('\n', scene.Events)}");

        Measure.Report(
            "The loudest scene is above the usual one by", heard.Max(scene => scene.Loudness) - usual, "dB", atMost: 4);
        Measure.Report("The softest is below it by", usual - heard.Min(scene => scene.Loudness), "dB", atMost: 4);
        Measure.Report("Clipped samples", heard.Sum(scene => scene.ClippedSamples), "", atMost: 0);
        Measure.Report("Loops that outlive their scene", heard.Sum(scene => scene.LoopsLeftBehind), "", atMost: 0);
    }

    static double LoudnessOf(BGM tune)
    {
        var listener = new SceneListener($"{tune}");
        using var world = NewRun(tune);
        listener.Arrive();
        // Hand passes its frames to the listener, so waiting is what makes the tune play and be
        // heard.
        new Hand(listener.RunFrame).Wait(SecondsOfTune);
        return listener.Loudness;
    }

    static SceneListener ListenToGame(string scene)
    {
        var listener = new SceneListener(scene);
        using var world = Open(listener);
        var hand = new Hand(listener.RunFrame);
        hand.WaitUntil(() => keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.RUN);
        // Set only once the game runs, and unset after the play, so that touches outside it are
        // not counted.
        listener.IsPlaying = true;
        GameContent.PlayerOf(scene)!.PlayThrough(StarsToWin, listener.RunFrame);
        listener.IsPlaying = false;
        // Leave notes the loops that still play, so it must wait until another scene has taken
        // over.
        hand.WaitUntil(() => Scenes.Current != scene);
        listener.Leave();
        return listener;
    }

    static SceneListener ListenToMenu(string scene)
    {
        var listener = new SceneListener(scene);
        List<string> buttons = [""];
        for (int visit = 0; visit < buttons.Count; visit++)
        {
            using var world = Open(listener);
            var hand = new Hand(listener.RunFrame);
            hand.Wait(SecondsToLook);
            var offered = RecipePlayer.OfferedButtons;
            // Only the first visit adds names, which lengthens the loop: two buttons with one name
            // count once, and three different names lead to four visits.
            if (visit == 0) buttons.AddRange(offered.Select(button => button.Object.Name).Distinct());
            // Each visit has a new world, so the button is looked up again by name. If it isn't
            // offered this time, the visit ends without a press.
            if (offered.Find(button => button.Object.Name == buttons[visit]) is not { } chosen) continue;

            listener.IsPlaying = true;
            hand.Tap(chosen.Object);
            hand.Wait(SecondsAfterPress);
            listener.IsPlaying = false;
            // If the press leaves the same menu open, its loops may rightly go on and are not
            // counted.
            if (Scenes.Current != scene) listener.Leave();
        }
        return listener;
    }

    static World Open(SceneListener listener)
    {
        // Most scenes are entered to this tune and leave it on.
        var world = NewRun(BGM.TITLE);
        Launch.Open(listener.Scene);
        // Arrive collects the sound sources that exist at that moment, so the scene is opened and
        // stepped first.
        world.Step();
        listener.Arrive();
        return world;
    }

    /// <summary>
    /// The caller disposes the world. The mixer must be set before the first frame, for the
    /// listener mixes through it.
    /// </summary>
    static World NewRun(BGM tune)
    {
        var world = new World(new() { Catalogue = GameContent.Catalogue });
        s_freshStart.PutBack();
        Sounds.Current.Mixer = new();
        Launch.StartServices();
        SoundManager.playBGM(tune);
        return world;
    }
}
