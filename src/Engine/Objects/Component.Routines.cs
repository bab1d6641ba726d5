namespace Kelu.Engine;

public abstract partial class Component
{
    List<Routine>? _routines;

    /// <summary>
    /// Runs a sequence written top to bottom with <c>yield return Wait…</c>, at once up to its first wait.
    /// It ends early when the object is switched off or the component destroyed.
    /// </summary>
    public Routine StartRoutine(IEnumerator<Wait> steps)
    {
        var routine = new Routine(this, steps);
        if (_ended || !Object.ActiveInTree)
        {
            routine.Stop();
            return routine;
        }

        (_routines ??= []).RemoveAll(static earlier => earlier.IsDone);
        _routines.Add(routine);
        Object.World.Schedule.Run(routine);
        return routine;
    }

    /// <summary>Does something after so many seconds of game time, on the terms of a routine.</summary>
    public Routine After(float seconds, Action action)
    {
        return StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Seconds(seconds);
            action();
        }
    }

    public void StopRoutines()
    {
        if (_routines is null) return;
        foreach (var routine in _routines) routine.Stop();
        _routines.Clear();
    }
}
