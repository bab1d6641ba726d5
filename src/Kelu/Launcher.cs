using Kelu.Window;

namespace Kelu;

/// <summary>Puts window, world, sound and player together, and takes them apart again.</summary>
static class Launcher
{
    const string Title = "Kelu";

    /// <summary>Answers the program's exit code.</summary>
    public static int Run(Options options)
    {
        string scene = options.Sheet ?? options.Scene ?? Game.BootScene.Name;
        if (!GameContent.Catalogue.HasScene(scene))
            throw new FormatException($"There is no scene called {scene}; --list names all.");
        if (options.Sheet is not null && !Game.Launch.IsMiniGame(scene))
            throw new FormatException("--sheet needs the scene of a mini-game.");
        var script = ScriptFor(options);

        using var window = GameWindow.Open(Title, options.Size, forPlayer: options.IsLive);
        if (window is null) return 1;
        if (options.Sheet is not null)
        {
            Log.Info($"See {GameSheet.Save(window, options, SettingsFor(options, dataFolder: null, window.Size))}");
            return 0;
        }
        if (options.IsLive || options.Timing) window.PaintTexturesAhead();
        using var data = new DataFolder(options.DataFolder, temporary: options.IsRepeatable);
        using var sound = options.IsLive ? SoundDevice.Open() : null;
        using var world = new World(SettingsFor(options, data.Path, window.Size));
        Sounds.Current.Mixer = sound?.Mixer;

        using Session session = options.IsLive ? new LiveSession(window, options) : new UnattendedSession(window, options);
        Game.Launch.Open(scene, options.Choice);
        session.Run(script);
        return !options.IsLive && world.HasFailed ? 1 : 0;
    }

    static TouchScript? ScriptFor(Options options)
    {
        if (options.Hand is not { } stars)
            return options.Touches is null ? null : TouchScript.Parse(File.ReadAllLines(options.Touches));
        if (options.Scene is null) return TouchScript.Of(Game.RECIPE_NO_DEF._001, stars);
        return TouchScript.Of(
            GameContent.PlayerOf(options.Scene) ?? throw new FormatException("--hand needs the scene of a mini-game."), stars);
    }

    static WorldSettings SettingsFor(Options options, string? dataFolder, (int, int) screenSize) => new()
    {
        Catalogue = GameContent.Catalogue,
        Seed = options.Seed ?? (options.IsRepeatable ? 1 : Random.Shared.Next()),
        WallClock = options.IsRepeatable ? null : () => DateTimeOffset.Now,
        DataFolder = dataFolder,
        Language = options.Language ?? (options.IsRepeatable ? "en" : SystemLanguage.Tag),
        ScreenSize = screenSize,
        Browser = options.IsLive && !options.IsRepeatable ? Browser.Open : null,
    };
}
