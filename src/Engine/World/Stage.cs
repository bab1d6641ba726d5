namespace Kelu.Engine;

/// <summary>Keeps the root objects of a run, those being built aside, and those about to be destroyed.</summary>
internal sealed class Stage
{
    readonly List<(Entity Entity, double When)> _doomed = [];
    Workshop? _workshop;

    public List<SceneObject> Roots { get; } = [];

    /// <summary>Used as a stack by walks over the tree, which may nest.</summary>
    public List<Component> Scratch { get; } = [];

    public void AddRoot(SceneObject root) => Roots.Add(root);

    public void RemoveRoot(SceneObject root) => Roots.Remove(root);

    /// <summary>Until the workshop is disposed, new root objects stand aside in it and do not come to life.</summary>
    public Workshop OpenWorkshop() => _workshop = new(this, _workshop);

    public bool TakeIntoWorkshop(SceneObject root)
    {
        _workshop?.Roots.Add(root);
        return _workshop is not null;
    }

    public void DestroyLater(Entity entity, float seconds)
    {
        entity.IsDoomed |= seconds <= 0;
        _doomed.Add((entity, Time.Clock.Now + seconds - Clock.Tolerance));
    }

    /// <summary>
    /// Whether a component ends with this frame. It is asked anew each time: an object may yet leave a doomed tree.
    /// </summary>
    public bool IsLeaving(Component component)
    {
        if (_doomed.Count == 0) return false;
        for (var carrier = component.Object; carrier is not null; carrier = carrier.Parent)
            if (carrier.IsDoomed) return true;
        return component.IsDoomed;
    }

    public void DestroyWhatIsDue()
    {
        int waiting = 0;
        // Whoever hears of an end may doom more, so the count is read anew.
        for (int i = 0; i < _doomed.Count; i++)
        {
            var (entity, when) = _doomed[i];
            if (when <= Time.Clock.Now) entity.Dismantle();
            else if (!entity.IsDestroyed) _doomed[waiting++] = _doomed[i];
        }
        _doomed.RemoveRange(waiting, _doomed.Count - waiting);
    }

    public void TellParentChanged(SceneObject moved) => Tell(moved, Phases.ParentChanged);

    public void TellAll(Phases news)
    {
        foreach (var root in Roots.ToArray()) Tell(root, news);
    }

    void Tell(SceneObject top, Phases news)
    {
        int first = Scratch.Count;
        top.CollectInTree(Scratch);
        int end = Scratch.Count;
        for (int i = first; i < end; i++)
            if (Scratch[i].IsRunning) Scratch[i].Call(news);
        Scratch.RemoveRange(first, end - first);
    }

    public sealed class Workshop(Stage stage, Workshop? outer) : IDisposable
    {
        /// <summary>Every object that was a root here at some time, in the order of their making.</summary>
        public List<SceneObject> Roots { get; } = [];

        public void Dispose() => stage._workshop = outer;
    }
}
