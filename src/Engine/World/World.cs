using System.Collections.Concurrent;

namespace Kelu.Engine;

/// <summary>
/// One run of the game: its scene, clock, input and services. It needs no window; whoever owns it calls
/// <see cref="Step"/> once a frame. The static classes such as <see cref="Time"/> speak for the current one.
/// </summary>
public sealed class World : IDisposable, IShared
{
    static World? s_current;

    /// <summary>The world beside the game's that this thread is busy with.</summary>
    [ThreadStatic]
    static World? s_visited;

    readonly List<WorldService> _services = [];
    readonly bool _isBeside;

    /// <summary>Textures are painted on other threads, and may fail there.</summary>
    readonly ConcurrentDictionary<string, bool> _failures = [];

    /// <summary>Starts a run and makes it the current one, ending the one before.</summary>
    public World(WorldSettings? settings = null) : this(settings ?? new(), beside: false)
    {
        s_current?.Dispose();
        s_current = this;
    }

    World(WorldSettings settings, bool beside)
    {
        (_isBeside, Settings) = (beside, settings);
        Schedule = new(Stage);
        Random = new(Settings.Seed);
        WindowSize = Settings.WindowSize;
    }

    public static World Current =>
        s_visited ?? s_current ?? throw new InvalidOperationException("No world has been started.");

    public WorldSettings Settings { get; }

    /// <summary>In pixels; the window keeps it up to date.</summary>
    public (int Width, int Height) WindowSize { get; set; }

    /// <summary>How much of the window the picture fills: all, but for bars above and below it in a narrow one.</summary>
    public (int Width, int Height) PictureSize => _isBeside ? WindowSize
        : (WindowSize.Width, Math.Min(WindowSize.Height, Math.Max(WindowSize.Width * 640 / 852, 1)));

    /// <summary>Called in each frame when everything has its final place: the moment to draw.</summary>
    public event Action? Drawing;

    /// <summary>How many refreshes of the display the window should wait for after each frame.</summary>
    public int VerticalSyncCount { get; set; } = 1;

    /// <summary>How many frames a second the window should show; with a value below 1, its usual number.</summary>
    public int TargetFrameRate { get; set; } = -1;

    public bool QuitRequested { get; internal set; }

    /// <summary>Whether anything has thrown an exception, after which the run went on without it.</summary>
    public bool HasFailed => !_failures.IsEmpty;

    internal bool IsScreenCovered { get; set; }
    internal bool HasFocus { get; private set; } = true;
    internal bool IsPaused { get; private set; }
    internal Random Random { get; set; }
    internal Clock Clock { get; } = new();
    internal Stage Stage { get; } = new();
    internal Schedule Schedule { get; }
    internal Copier Copier { get; } = new();
    internal InputState Input { get; } = new();

    /// <summary>This run's one service of a kind, made when first asked for.</summary>
    public T Service<T>() where T : WorldService, new()
    {
        foreach (var service in _services)
            if (service is T found) return found;
        return Enlist(new T());
    }

    // Apart from Service, which would otherwise allocate this lambda's closure at every call.
    T Enlist<T>(T made) where T : WorldService
    {
        _services.Insert(_services.FindLastIndex(service => service.Order <= made.Order) + 1, made);
        return made;
    }

    /// <summary>Runs one frame that lasts so many real seconds.</summary>
    public void Step(FrameInput? input = null, float seconds = 1f / 60)
    {
        Clock.BeginFrame(seconds);
        Input.Take(input);
        TellServices(static service => service.BeginFrame());
        while (Clock.BeginFixedStep())
        {
            Schedule.Call(Phases.FixedStep);
            TellServices(static service => service.FixedStep());
            Stage.DestroyWhatIsDue();
        }

        Schedule.Call(Phases.Update);
        Schedule.PollRoutines(atEndOfFrame: false);
        TellServices(static service => service.AfterUpdate());
        Schedule.Call(Phases.LateUpdate);
        TellServices(static service => service.AfterLateUpdate());
        Stage.DestroyWhatIsDue();

        Drawing?.Invoke();
        Schedule.PollRoutines(atEndOfFrame: true);
        TellServices(static service => service.EndFrame());
        Stage.DestroyWhatIsDue();
    }

    public void SetFocus(bool hasFocus)
    {
        if (HasFocus == hasFocus) return;
        HasFocus = hasFocus;
        Stage.TellAll(Phases.FocusChanged);
    }

    public void SetPaused(bool isPaused)
    {
        if (IsPaused == isPaused) return;
        IsPaused = isPaused;
        Stage.TellAll(Phases.PauseChanged);
        Service<Sounds>().TellMixer();
    }

    /// <summary>Ends the run: every object is destroyed, then every service.</summary>
    public void Dispose()
    {
        if (!_isBeside && s_current != this) return;
        foreach (var root in Stage.Roots.ToArray()) root.DestroyAtOnce();
        for (int i = _services.Count - 1; i >= 0; i--) _services[i].Dispose();
        if (!_isBeside) s_current = null;
    }

    /// <summary>
    /// Makes a small world beside the game's, with the same resources. It is current only within <see cref="Visit"/>, and may be
    /// visited by one thread at a time.
    /// </summary>
    internal static World Beside((int Width, int Height) screenSize) =>
        new(new() { Catalogue = s_current?.Settings.Catalogue ?? new(), WindowSize = screenSize }, beside: true);

    /// <summary>Makes this world the current one for the calling thread while <paramref name="work"/> runs.</summary>
    internal void Visit(Action work)
    {
        var before = s_visited;
        s_visited = this;
        try
        {
            work();
        }
        finally
        {
            s_visited = before;
        }
    }

    /// <summary>Answers whether it is the first of its kind in this run.</summary>
    internal static bool NoteFailure(string what) => s_current?._failures.TryAdd(what, true) ?? true;

    // A service may bring another to life, which moves the rest along; so the walk goes by service, not by index.
    void TellServices(Action<WorldService> hook)
    {
        for (int i = 0; i < _services.Count; i++)
        {
            var service = _services[i];
            hook(service);
            i = _services.IndexOf(service, i);
        }
    }
}
