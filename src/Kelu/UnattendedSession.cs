using Kelu.Window;

namespace Kelu;

/// <summary>A run that ends by itself, as fast as it can, and leaves pictures or a report of its frame times.</summary>
sealed class UnattendedSession : Session
{
    const int DefaultFrames = 60;
    const int DefaultTimedFrames = 600;

    readonly Options _options;
    readonly FrameTimes? _times;
    readonly bool _drawsEveryFrame;
    readonly int _lastFrame;
    int _frame;

    public UnattendedSession(GameWindow window, Options options) : base(window)
    {
        _options = options;
        _times = options.Timing ? new() : null;
        _lastFrame = options.Frames
            ?? (options.IsScripted ? int.MaxValue : options.Timing ? DefaultTimedFrames : DefaultFrames);
        // Unless the run is to show what a player gets, only the pictures are drawn, each whole and at its best.
        _drawsEveryFrame = options.Timing || options.Quality is not null;
        window.Renderer.KeepsStillLayer = _drawsEveryFrame;
        window.Renderer.Quality = options.Quality ?? (options.Timing ? window.Renderer.Quality : Quality.High);
    }

    protected override bool IsOver => base.IsOver || _frame >= _lastFrame;

    public override void Run(TouchScript? script)
    {
        try
        {
            Play(script);
            while (!IsOver && _lastFrame != int.MaxValue) RunFrame(null, 1f / 60);
        }
        finally
        {
            // Where a script got stuck, the picture shows why.
            if (_options is { Shot: { } file, Every: null }) Save(file);
        }
        if (_times is not null) Console.WriteLine(_times.Report(Window.Renderer));
    }

    protected override void Draw()
    {
        if (_drawsEveryFrame && _times is null) Window.Renderer.Draw();
    }

    protected override void RunFrame(FrameInput? input, float seconds)
    {
        _frame++;
        if (_times is null) World.Step(input, seconds);
        else _times.Measure(World, input, seconds, Window);
        if (_options is { Shot: { } file, Every: { } every } && _frame % every == 0)
            Save(Path.ChangeExtension(file, null) + $"-{_frame:0000}" + Path.GetExtension(file));
    }

    void Save(string file)
    {
        var format = Path.GetExtension(file).ToLowerInvariant() switch
        {
            ".jpg" or ".jpeg" => PictureFormat.Jpg,
            ".webp" => PictureFormat.WebP,
            _ => PictureFormat.Png,
        };
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        File.WriteAllBytes(file, ScreenCapture.Read().Encode(format));
    }
}
