namespace Kelu.Engine;

/// <summary>A running sequence of a component (see <see cref="Component.StartRoutine"/>).</summary>
public sealed class Routine : IShared
{
    readonly IEnumerator<Wait> _steps;
    Wait _wait;
    long _waitBeganInFrame;

    internal Routine(Component owner, IEnumerator<Wait> steps)
    {
        Owner = owner;
        _steps = steps;
    }

    public bool IsDone { get; private set; }

    internal Component Owner { get; }

    public void Stop() => IsDone = true;

    /// <summary>Goes on to the next wait, if the present one is over.</summary>
    internal void Poll(bool atEndOfFrame)
    {
        if (IsDone || _wait.IsForEndOfFrame != atEndOfFrame) return;
        if (!atEndOfFrame && _waitBeganInFrame == Time.Frame) return;
        Resume();
    }

    internal void Resume()
    {
        try
        {
            if (!_wait.IsOver) return;
            if (!_steps.MoveNext()) Stop();
            _wait = _steps.Current;
            _waitBeganInFrame = Time.Frame;
        }
        catch (Exception exception)
        {
            Stop();
            Log.Exception(exception, Owner);
        }
    }
}
