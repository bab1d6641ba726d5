using Kelu.Window;

namespace Kelu;

/// <summary>Runs the current world in a window, frame by frame, until it is over.</summary>
abstract class Session : IDisposable
{
    readonly EndSignals _endSignals = new();
    readonly StrayFaults _strayFaults = new();

    protected Session(GameWindow window)
    {
        Window = window;
        World.Service<ScreenCapture>().Source = Capture;
        World.Drawing += Draw;
    }

    protected GameWindow Window { get; }

    protected World World { get; } = World.Current;

    protected virtual bool IsOver => World.QuitRequested || Window.IsClosing || _endSignals.WereHeard || HasStrayFault;

    /// <summary>Whether the run ends because of a fault beside it.</summary>
    public bool HasStrayFault => _strayFaults.WereHeard;

    public abstract void Run(TouchScript? script);

    public virtual void Dispose()
    {
        World.Drawing -= Draw;
        _endSignals.Dispose();
        _strayFaults.Dispose();
    }

    /// <summary>Called by the world in each frame, when everything has its place.</summary>
    protected abstract void Draw();

    protected abstract void RunFrame(FrameInput? input, float seconds);

    /// <summary>Plays a script to its end, or to the session's.</summary>
    protected void Play(TouchScript? script)
    {
        try
        {
            script?.Play((input, seconds) =>
            {
                if (IsOver) throw new OperationCanceledException();
                RunFrame(input, seconds);
            });
        }
        catch (OperationCanceledException)
        {
            // The hand's calls only return when they are done, so this is the way out of them.
        }
    }

    protected virtual void Capture(int left, int bottom, Texture into) => Window.Renderer.Capture(left, bottom, into);
}
