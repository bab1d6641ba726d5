namespace Kelu.Engine;

/// <summary>
/// Calls components and routines in their phases, in the order in which they began to run.
/// A component only stands in the lists of the phases that it overrides, so the others cost nothing.
/// </summary>
internal sealed class Schedule(Stage stage)
{
    readonly List<Component> _unstarted = [];
    readonly List<Component> _stepped = [];
    readonly List<Component> _updated = [];
    readonly List<Component> _updatedLate = [];
    readonly List<Routine> _routines = [];

    public void Admit(Component component, bool started)
    {
        if (!started)
        {
            if ((component.Kind.Phases & (Phases.Started | Phases.FixedStep | Phases.Update | Phases.LateUpdate)) != 0)
                _unstarted.Add(component);
            return;
        }
        Enlist(component, Phases.FixedStep);
        Enlist(component, Phases.Update);
        Enlist(component, Phases.LateUpdate);
    }

    /// <summary>Starts the newcomers, then runs a phase. Who joins during it waits for its next round.</summary>
    public void Call(Phases phase)
    {
        for (int i = 0; i < _unstarted.Count; i++) _unstarted[i].Start();
        _unstarted.Clear();

        var list = ListOf(phase);
        int count = list.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            var component = list[i];
            if (!component.IsRunning)
            {
                component.Listed &= ~phase;
                continue;
            }
            if (kept != i) list[kept] = component;
            kept++;
            // What its owner has let go of must not act once more, and undo what the owner did next.
            if (!stage.IsLeaving(component)) component.Call(phase);
        }
        list.RemoveRange(kept, count - kept);
    }

    public void Run(Routine routine)
    {
        _routines.Add(routine);
        routine.Resume();
    }

    public void PollRoutines(bool atEndOfFrame)
    {
        for (int i = 0, count = _routines.Count; i < count; i++)
            if (!stage.IsLeaving(_routines[i].Owner)) _routines[i].Poll(atEndOfFrame);
        _routines.RemoveAll(static routine => routine.IsDone);
    }

    void Enlist(Component component, Phases phase)
    {
        if ((component.Kind.Phases & ~component.Listed & phase) == 0) return;
        component.Listed |= phase;
        ListOf(phase).Add(component);
    }

    List<Component> ListOf(Phases phase) => phase switch
    {
        Phases.FixedStep => _stepped,
        Phases.Update => _updated,
        _ => _updatedLate,
    };
}
