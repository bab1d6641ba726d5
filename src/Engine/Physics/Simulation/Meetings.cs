namespace Kelu.Engine;

internal enum MeetingPhase { Enter, Stay, Exit }

/// <summary>Two colliders that touch in one step, seen from <see cref="A"/>.</summary>
internal readonly record struct Meeting(ColliderBase A, ColliderBase B)
{
    public Vector3 Point { get; init; }
    public Vector3 Normal { get; init; }
    public Vector3 RelativeVelocity { get; init; }

    /// <summary>The simulation's numbers of the two shapes that touch.</summary>
    public (ulong, ulong) Shapes { get; init; }

    public long Key => (long)Math.Min(A.Serial, B.Serial) << 32 | (uint)Math.Max(A.Serial, B.Serial);

    public Meeting Mirrored => this with { A = B, B = A, Normal = -Normal, RelativeVelocity = -RelativeVelocity };
}

/// <summary>Compares who touches in this step with the step before and tells the listeners on both sides.</summary>
internal sealed class Meetings<TListener>(Meetings<TListener>.Teller tell) where TListener : class
{
    readonly HashSet<long> _keys = [];
    readonly List<Component> _listeners = [];
    List<Meeting> _now = [];
    List<Meeting> _before = [];

    public delegate void Teller(TListener listener, MeetingPhase phase, in Meeting meeting);

    public ReadOnlySpan<Meeting> Before => _before.AsSpan();

    /// <summary>The first report of a pair in a step counts.</summary>
    public void Add(in Meeting meeting)
    {
        if (_keys.Add(meeting.Key)) _now.Add(meeting);
    }

    public void Report()
    {
        if (_now.Count + _before.Count == 0) return;
        foreach (var meeting in _before)
            if (!_keys.Remove(meeting.Key)) TellBoth(MeetingPhase.Exit, meeting);

        // The keys that are left are those of the new pairs.
        _now.Sort(static (a, b) => a.Key.CompareTo(b.Key));
        foreach (var meeting in _now) TellBoth(_keys.Contains(meeting.Key) ? MeetingPhase.Enter : MeetingPhase.Stay, meeting);

        (_before, _now) = (_now, _before);
        _now.Clear();
        _keys.Clear();
    }

    void TellBoth(MeetingPhase phase, in Meeting meeting)
    {
        // Both sides are noted first: one may switch the other off, and the other must still hear why.
        if (phase != MeetingPhase.Exit && !(meeting.A.IsRunning && meeting.B.IsRunning)) return;
        NoteListeners(meeting.A);
        int ofA = _listeners.Count;
        NoteListeners(meeting.B);
        for (int i = 0; i < _listeners.Count; i++) Tell(_listeners[i], phase, i < ofA ? meeting : meeting.Mirrored);
        _listeners.Clear();
    }

    void NoteListeners(ColliderBase collider)
    {
        NoteListeners(collider.Object);
        if (collider.BodyObject is { } body && !ReferenceEquals(body, collider.Object)) NoteListeners(body);
    }

    void NoteListeners(SceneObject carrier)
    {
        if (!carrier.ActiveInTree) return;
        foreach (var component in carrier.Components)
            if (component is TListener) _listeners.Add(component);
    }

    void Tell(Component listener, MeetingPhase phase, in Meeting meeting)
    {
        try
        {
            if (!listener.IsDestroyed) tell((listener as TListener)!, phase, meeting);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, listener);
        }
    }
}
