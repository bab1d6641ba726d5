using Kelu.Game;
using Kelu.Window;
using SkiaSharp;

namespace Kelu;

/// <summary>
/// Pictures of a mini-game on one sheet: a play of it from the count-down to the end board, then a look at each variant that the
/// recipes use. Or a look at every menu, to see how a language fits. Every run starts anew within the one process.
/// </summary>
sealed class GameSheet
{
    /// <summary>Stands for all menus where the name of a mini-game is expected.</summary>
    public const string Menus = "Menus";

    /// <summary>Stands for the results of all games that recipes use, or in challenge mode of those for points.</summary>
    public const string Results = "Results";

    const int Moments = 12, SheetWidth = 1580, Gap = 6, LabelHeight = 24, GameColumns = 4, MenuColumns = 3, MenusOnASheet = 9,
        ResultsOnASheet = 24;
    const float LabelSize = 17;
    const int FramesPerSecond = 60, FirstMoment = FramesPerSecond / 2, LookAtVariant = 8 * FramesPerSecond,
        LookAtMenu = 4 * FramesPerSecond, LookAtResult = 5 * FramesPerSecond;

    readonly GameWindow _window;
    readonly Options _options;
    readonly WorldSettings _settings;
    readonly FreshStart _freshStart;
    readonly List<(string Label, SKImage Picture)> _cells = [];

    GameSheet(GameWindow window, Options options, WorldSettings settings)
    {
        (_window, _options, _settings) = (window, options, settings);
        window.Renderer.KeepsStillLayer = false;
        window.Renderer.Quality = options.Quality ?? Quality.High;
        using var world = new World(settings);
        _freshStart = new(GameContent.Rules);
    }

    /// <summary>Makes the sheet, or several of menus, and answers the names of the files.</summary>
    public static string Save(GameWindow window, Options options, WorldSettings settings)
    {
        var sheet = new GameSheet(window, options, settings);
        string file = options.Shot ?? Path.Combine("shots", $"{options.Sheet}.png");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        if (options.Sheet == Menus) return sheet.SaveMenus(file);
        if (options.Sheet == Results) return sheet.SaveResults(file);

        sheet.PictureGame();
        File.WriteAllBytes(file, sheet.Compose(sheet._cells, GameColumns));
        return file;
    }

    void PictureGame()
    {
        int length = Play(_options.Choice, []);
        Play(_options.Choice, [.. Enumerable.Range(0, Moments)
            .Select(i => FirstMoment + (length - 1 - FirstMoment) * i / (Moments - 1))]);
        foreach (var steps in Launch.StepsPlaying(_options.Sheet!).GroupBy(step => step.Variant).OrderBy(steps => steps.Key))
        {
            string dishes = string.Join(", ", steps.Select(step => RecipeTbl.GetName((int)step.Recipe)).Distinct());
            Play(_options.Choice with { Variant = steps.Key }, [LookAtVariant], $"variant {steps.Key}: {dishes}");
        }
    }

    string SaveMenus(string file)
    {
        foreach (string scene in _settings.Catalogue.SceneNames.Where(name => name.StartsWith("Menu_", StringComparison.Ordinal)))
        {
            using var world = new World(_settings);
            _freshStart.PutBack();
            using var film = new Film(_window, [LookAtMenu], ofMenu: true);
            Launch.Open(scene);
            film.Run(null);
            _cells.Add((scene, film.Pictures[0].Image));
        }
        return SaveCells(file, MenusOnASheet, MenuColumns);
    }

    string SaveResults(string file)
    {
        bool areForPoints = _options.Choice.Mode == PlayMode.Challenge;
        string[] only = Environment.GetEnvironmentVariable("KELU_GAMES")?.Split(',') ?? [""];
        foreach (var player in GameContent.Players.OrderBy(static player => player.Scene))
        {
            if (Launch.GameOf(player.Scene) == GAME_NO_DEF.NONE || Launch.IsScoreGame(player.Scene) != areForPoints) continue;
            if (!only.Any(player.Scene.StartsWith)) continue;
            using var world = new World(_settings);
            _freshStart.PutBack();
            using var film = new Film(_window, [], goesOnFor: LookAtResult);
            Launch.Open(player.Scene, _options.Choice);
            film.Run(TouchScript.Of(player, _options.Hand ?? 2));
            _cells.Add((player.Scene, film.Pictures[0].Image));
        }
        return SaveCells(file, ResultsOnASheet, GameColumns);
    }

    string SaveCells(string file, int onASheet, int columns)
    {
        var files = new List<string>();
        foreach (var cells in _cells.Chunk(onASheet))
        {
            files.Add(Path.ChangeExtension(file, null) + $"-{files.Count + 1}.png");
            File.WriteAllBytes(files[^1], Compose(cells, columns));
        }
        return string.Join(", ", files);
    }

    /// <summary>Plays the game, takes pictures at these frames, and answers at which frame it ended.</summary>
    int Play(PlayChoice choice, int[] moments, string? label = null)
    {
        using var world = new World(_settings);
        _freshStart.PutBack();
        using var film = new Film(_window, moments);
        Launch.Open(_options.Sheet!, choice);
        film.Run(GameContent.PlayerOf(_options.Sheet!) is { } player ? TouchScript.Of(player, _options.Hand ?? 3) : null);
        _cells.AddRange(film.Pictures.Select(picture =>
            (label ?? $"{(float)picture.Frame / FramesPerSecond:0.0} s", picture.Image)));
        return film.Frame;
    }

    byte[] Compose(IReadOnlyList<(string Label, SKImage Picture)> cells, int columns)
    {
        int cellWidth = (SheetWidth + Gap) / columns - Gap;
        int cellHeight = cellWidth * cells[0].Picture.Height / cells[0].Picture.Width;
        int rows = (cells.Count + columns - 1) / columns;
        using var surface = SKSurface.Create(
            new SKImageInfo(SheetWidth, rows * (cellHeight + LabelHeight), SKColorType.Rgba8888));
        var smoothly = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        surface.Canvas.Clear(SKColors.White);
        foreach (var (index, (label, picture)) in cells.Index())
        {
            var corner = new SKPoint(index % columns * (cellWidth + Gap), index / columns * (cellHeight + LabelHeight));
            surface.Canvas.Save();
            surface.Canvas.Translate(corner);
            surface.Canvas.ClipRect(SKRect.Create(cellWidth, LabelHeight + cellHeight));
            surface.Canvas.DrawImage(picture, SKRect.Create(0, LabelHeight, cellWidth, cellHeight), smoothly);
            surface.Canvas.Translate(2, 0);
            new TextLayout(new(label, LabelSize) { Language = _settings.Language, Alignment = TextAlignment.Left })
                .Draw(surface.Canvas, new(LabelSize, Color.Black));
            surface.Canvas.Restore();
            picture.Dispose();
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>
    /// A session that counts a game's frames from the beginning of the count-down, and draws only some of them.
    /// </summary>
    /// <param name="goesOnFor">So many frames after the script another picture is taken.</param>
    sealed class Film(GameWindow window, int[] moments, bool ofMenu = false, int goesOnFor = 0) : Session(window)
    {
        const int LongestWithoutPlayer = 30 * FramesPerSecond;

        public int Frame { get; private set; }

        public List<(int Frame, SKImage Image)> Pictures { get; } = [];

        protected override bool IsOver => base.IsOver || (moments.Length > 0 && Frame >= moments[^1]);

        public override void Run(TouchScript? script)
        {
            try
            {
                Play(script);
                for (int left = LongestWithoutPlayer; script is null && !IsOver && left > 0; left--)
                    RunFrame(null, 1f / FramesPerSecond);
            }
            catch (TimeoutException stuck)
            {
                Log.Error(stuck.Message);
            }
            for (int left = goesOnFor; left > 0; left--) RunFrame(null, 1f / FramesPerSecond);
            // A game that ends before its picture was due shows its last moment.
            if (Pictures.Count < moments.Length || goesOnFor > 0) TakePicture();
        }

        protected override void Draw()
        {
        }

        protected override void RunFrame(FrameInput? input, float seconds)
        {
            World.Step(input, seconds);
            if (!ofMenu && keluGameInfo.GET_MG_STATE() < MG_STATE_DEF.START) return;
            Frame++;
            if (moments.Contains(Frame)) TakePicture();
        }

        void TakePicture() => Pictures.Add((Frame, ScreenCapture.Read().ToImage()));
    }
}
