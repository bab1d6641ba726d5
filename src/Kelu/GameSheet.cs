using Kelu.Game;
using Kelu.Window;
using SkiaSharp;

namespace Kelu;

/// <summary>
/// Pictures of a mini-game on one sheet: a play of it from the count-down to the end board, then a look at each variant that the
/// recipes use. Every run starts anew within the one process.
/// </summary>
sealed class GameSheet
{
    const int Columns = 4, Moments = 12, CellWidth = 390, Gap = 6, LabelHeight = 24;
    const int FramesPerSecond = 60, FirstMoment = FramesPerSecond / 2, LookAtVariant = 8 * FramesPerSecond;

    readonly GameWindow _window;
    readonly Options _options;
    readonly string _scene;
    readonly WorldSettings _settings;
    readonly FreshStart _freshStart;
    readonly List<(string Label, SKImage Picture)> _cells = [];

    GameSheet(GameWindow window, Options options, WorldSettings settings)
    {
        (_window, _options, _scene, _settings) = (window, options, options.Sheet!, settings);
        window.Renderer.KeepsStillLayer = false;
        window.Renderer.Quality = options.Quality ?? Quality.High;
        using var world = new World(settings);
        _freshStart = new(GameContent.Rules);
    }

    /// <summary>Makes the sheet and answers the name of its file.</summary>
    public static string Save(GameWindow window, Options options, WorldSettings settings)
    {
        var sheet = new GameSheet(window, options, settings);
        int length = sheet.Play(options.Choice, []);
        sheet.Play(options.Choice, [.. Enumerable.Range(0, Moments)
            .Select(i => FirstMoment + (length - 1 - FirstMoment) * i / (Moments - 1))]);
        foreach (var steps in Launch.StepsPlaying(options.Sheet!).GroupBy(step => step.Variant).OrderBy(steps => steps.Key))
        {
            string dishes = string.Join(", ", steps.Select(step => RecipeTbl.GetName((int)step.Recipe)).Distinct());
            sheet.Play(options.Choice with { Variant = steps.Key }, [LookAtVariant], $"variant {steps.Key}: {dishes}");
        }

        string file = options.Shot ?? Path.Combine("shots", $"{options.Sheet}.png");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        File.WriteAllBytes(file, sheet.Compose());
        return file;
    }

    /// <summary>Plays the game, takes pictures at these frames, and answers at which frame it ended.</summary>
    int Play(PlayChoice choice, int[] moments, string? label = null)
    {
        using var world = new World(_settings);
        _freshStart.PutBack();
        using var film = new Film(_window, moments);
        Launch.Open(_scene, choice);
        film.Run(GameContent.PlayerOf(_scene) is { } player ? TouchScript.Of(player, _options.Hand ?? 3) : null);
        _cells.AddRange(film.Pictures.Select(picture =>
            (label ?? $"{(float)picture.Frame / FramesPerSecond:0.0} s", picture.Image)));
        return film.Frame;
    }

    byte[] Compose()
    {
        int cellHeight = CellWidth * _window.Size.Height / _window.Size.Width;
        int rows = (_cells.Count + Columns - 1) / Columns;
        using var surface = SKSurface.Create(
            new SKImageInfo(Columns * (CellWidth + Gap) - Gap, rows * (cellHeight + LabelHeight), SKColorType.Rgba8888));
        using var typeface = SKTypeface.FromFile(AssetFiles.Find("fonts/MPlusRounded.ttf"));
        using var font = new SKFont(typeface, LabelHeight * 0.7f);
        using var ink = new SKPaint { Color = SKColors.Black, IsAntialias = true };
        var smoothly = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        surface.Canvas.Clear(SKColors.White);
        foreach (var (index, (label, picture)) in _cells.Index())
        {
            var corner = new SKPoint(index % Columns * (CellWidth + Gap), index / Columns * (cellHeight + LabelHeight));
            surface.Canvas.Save();
            surface.Canvas.ClipRect(SKRect.Create(corner.X, corner.Y, CellWidth, LabelHeight + cellHeight));
            surface.Canvas.DrawText(label, corner.X + 2, corner.Y + LabelHeight * 0.75f, SKTextAlign.Left, font, ink);
            surface.Canvas.DrawImage(picture, SKRect.Create(corner.X, corner.Y + LabelHeight, CellWidth, cellHeight), smoothly);
            surface.Canvas.Restore();
            picture.Dispose();
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>A session that counts its frames from the beginning of the count-down, and draws only some of them.</summary>
    sealed class Film(GameWindow window, int[] moments) : Session(window)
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
            // A game that ends before its picture was due shows its last moment.
            if (Pictures.Count < moments.Length) TakePicture();
        }

        protected override void Draw()
        {
        }

        protected override void RunFrame(FrameInput? input, float seconds)
        {
            World.Step(input, seconds);
            if (keluGameInfo.GET_MG_STATE() < MG_STATE_DEF.START) return;
            Frame++;
            if (moments.Contains(Frame)) TakePicture();
        }

        void TakePicture() => Pictures.Add((Frame, ScreenCapture.Read(new(0, 0, Screen.Width, Screen.Height)).ToImage()));
    }
}
