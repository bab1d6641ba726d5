using System.Diagnostics;
using Kelu.Window;

namespace Kelu;

/// <summary>The game as a person plays it: in real time, at the quality that the machine can keep up.</summary>
sealed class LiveSession : Session
{
    const float NormalFrame = 1f / 60;

    /// <summary>
    /// A frame that is this close to normal counts as normal, so that the clock's jitter doesn't show as judder.
    /// </summary>
    const float Jitter = 0.002f;

    readonly QualityGovernor? _governor;
    readonly StreamWriter? _recording;
    long _lastFrame = Stopwatch.GetTimestamp();
    float _timeOwed;

    public LiveSession(GameWindow window, Options options) : base(window)
    {
        var best = window.Renderer.Quality;
        if (options.Quality is null) _governor = new(RememberedQuality.Read() ?? best, best);
        window.Renderer.Quality = options.Quality ?? _governor!.Quality;
        if (window.Renderer.IsSoftware) Log.Info($"There is no graphics card: drawing with {window.Renderer.DeviceName}.");
        if (options.Record is not null) _recording = new(options.Record) { AutoFlush = true };
        _recording?.WriteLine($"# ./play --scene {options.Scene ?? Game.BootScene.Name} --seed {World.Settings.Seed}"
            + $" --size {window.Size.Width}x{window.Size.Height} --touches {options.Record}");
    }

    public override void Run(TouchScript? script)
    {
        Play(script);
        while (!IsOver)
        {
            // A recording knows nothing of focus, so a recorded run doesn't either.
            if (_recording is null)
            {
                World.SetFocus(Window.HasFocus);
                World.SetPaused(Window.IsMinimised);
            }
            float seconds = MeasureFrame();
            if (Application.IsPaused) Window.Present();
            else RunFrame(Window.ReadInput(), seconds);
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        _recording?.Dispose();
    }

    protected override void Draw() => Window.Renderer.Draw();

    protected override void RunFrame(FrameInput? input, float seconds)
    {
        long start = Stopwatch.GetTimestamp();
        _recording?.WriteLine(TouchScript.Describe(input ?? new(), seconds));
        World.WindowSize = Window.Size;
        World.Step(input, seconds);
        if (_governor is not null) Govern(_governor, start);
        Window.FollowPace(World.TargetFrameRate, World.VerticalSyncCount);
        Window.Present();
    }

    // A captured picture stays on the screen for long, so it is smoothed even on a slow machine.
    protected override void Capture(int left, int bottom, Texture into)
    {
        var renderer = Window.Renderer;
        var usual = renderer.Quality;
        (renderer.Quality, renderer.KeepsStillLayer) = usual < Quality.Normal ? (Quality.Normal, false) : (usual, true);
        base.Capture(left, bottom, into);
        (renderer.Quality, renderer.KeepsStillLayer) = (usual, true);
    }

    void Govern(QualityGovernor governor, long frameStart)
    {
        governor.Follow(Scenes.Current);
        if (governor.WantsSample())
        {
            Window.Renderer.Finish();
            governor.Judge(Stopwatch.GetElapsedTime(frameStart).TotalMilliseconds);
        }
        if (governor.Quality == Window.Renderer.Quality) return;
        Window.Renderer.Quality = governor.Quality;
        RememberedQuality.Write(governor.Usual);
        Log.Info($"Drawing quality is now: {governor.Quality}.");
    }

    // What a frame is rounded by is carried over to the next, so the game keeps its true pace.
    float MeasureFrame()
    {
        long now = Stopwatch.GetTimestamp();
        _timeOwed += (float)Stopwatch.GetElapsedTime(_lastFrame, now).TotalSeconds;
        _lastFrame = now;
        float seconds = Math.Abs(_timeOwed - NormalFrame) < Jitter ? NormalFrame : Math.Max(_timeOwed, Jitter);
        _timeOwed -= seconds;
        return seconds;
    }
}
