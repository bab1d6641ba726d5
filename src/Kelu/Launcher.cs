using Kelu.Window;

namespace Kelu;

/// <summary>Puts window, world, sound and player together, and takes them apart again.</summary>
static class Launcher
{
    const string Title = "Kelu", StepSelect = "Menu_GameSelect";

    const int IconSize = 64;

    /// <summary>Answers the program's exit code.</summary>
    public static int Run(Options options)
    {
        HeadStart.Take();
        string scene = options.Sheet ?? options.Scene ?? (options.Choice.Recipe is null ? Game.BootScene.Name : StepSelect);
        bool isSheetOfMany = options.Sheet is GameSheet.Menus or GameSheet.Results;
        if (scene != Game.BootScene.Name && !isSheetOfMany && !GameContent.Catalogue.HasScene(scene))
            throw new FormatException($"There is no scene called {scene}; --list names all.");
        if (options.Sheet is not null && !isSheetOfMany && !Game.Launch.IsMiniGame(scene))
            throw new FormatException($"--sheet needs the scene of a mini-game, {GameSheet.Menus} or {GameSheet.Results}.");
        var script = ScriptFor(options, scene);
        script?.IsByOrdinaryHand = options.Ordinary;

        using var window = GameWindow.Open(Title, options.Size, forPlayer: options.IsLive);
        if (window is null) return 1;
        if (options.ChosenSize is null && !options.IsRepeatable) window.FollowScale();
        if (options.Sheet is not null)
        {
            Log.Info($"See {GameSheet.Save(window, options, SettingsFor(options, dataFolder: null, window.Size))}");
            return 0;
        }
        if (options.IsLive) window.SetIcon(Art.ProgramIcon.Paint(IconSize));
        if (options.IsLive || options.Timing) window.PaintTexturesAhead();
        using var data = new DataFolder(options.DataFolder, temporary: options.IsRepeatable);
        if (data.IsTaken)
        {
            Log.Error($"Kelu is already open, with the data in {data.Path}.");
            if (!options.IsLive || options.IsScripted) return 1;
            (scene, options) = (Game.AlreadyOpenScene.Name,
                new() { ChosenSize = options.ChosenSize, Language = options.Language });
        }
        using var sound = options.IsLive ? SoundDevice.Open() : null;
        using var world = new World(SettingsFor(options, data.IsTaken ? null : data.Path, window.Size));
        Sounds.Current.Mixer = sound?.Mixer;

        using Session session = options.IsLive ? new LiveSession(window, options) : new UnattendedSession(window, options);
        Game.Launch.Open(scene, options.Choice);
        window.BeforeScreenIsLost(Game.keluSaveData.WriteAtTheEnd);
        try
        {
            session.Run(script);
        }
        catch
        {
            // Not in a finally block, which is left out where nobody catches the failure.
            Game.keluSaveData.WriteAtTheEnd();
            throw;
        }
        window.BeforeScreenIsLost(null);
        Game.keluSaveData.WriteAtTheEnd();
        bool hasFailed = data.IsTaken || session.HasStrayFault || Preferences.Trouble == StorageTrouble.Unwritable;
        return hasFailed || (!options.IsLive && world.HasFailed) ? 1 : 0;
    }

    static TouchScript? ScriptFor(Options options, string scene)
    {
        if (options.Sheet is not null) return null;
        if (options.Hand is not { } stars)
            return options.Touches is null ? null : TouchScript.Parse(File.ReadAllLines(options.Touches));
        if (scene == Game.BootScene.Name) return TouchScript.OfANewPlayer(stars);
        if (scene == StepSelect) return TouchScript.OfTheRecipe(stars);
        var player = GameContent.PlayerOf(scene) ?? throw new FormatException($"Nobody knows how to play {scene}.");
        player.IsOrdinary = options.Ordinary;
        return TouchScript.Of(player, stars);
    }

    static WorldSettings SettingsFor(Options options, string? dataFolder, (int, int) screenSize) => new()
    {
        Catalogue = GameContent.Catalogue,
        Seed = options.Seed ?? (options.IsRepeatable ? 1 : Random.Shared.Next()),
        WallClock = options.IsRepeatable ? null : () => DateTimeOffset.Now,
        DataFolder = dataFolder,
        Language = options.Language ?? (options.IsRepeatable ? "en" : SystemLanguage.Tag),
        WindowSize = screenSize,
        Browser = options.IsLive && !options.IsRepeatable ? Browser.Open : null,
    };
}
