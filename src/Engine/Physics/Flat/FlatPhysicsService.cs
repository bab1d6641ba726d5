/*
 * Colliders and bodies enter and leave these lists as they are enabled and disabled. Each fixed
 * step gathers the colliders under every body, tests them against all running ones and hands the
 * overlapping pairs to the Meetings, which Report then passes to listeners through Tell. Point
 * queries use the same collider list but need no body.
 */
namespace Kelu.Engine;

/// <summary>
/// Knows the running flat colliders and, while there are flat bodies, reports their overlaps after each fixed step.
/// </summary>
internal sealed class FlatPhysicsService : WorldService
{
    readonly List<FlatCollider> _colliders = [];
    readonly List<FlatCollider> _found = [];
    readonly List<FlatCollider> _ofBody = [];
    readonly Meetings<IFlatTriggerListener> _overlaps = new(Tell);
    int _lastSerial;

    public List<FlatBody> Bodies { get; } = [];

    public void Add(FlatCollider collider)
    {
        // Zero means no number yet, so numbers start at 1 and a collider keeps its own when it is
        // enabled again.
        if (collider.Serial == 0) collider.Serial = ++_lastSerial;
        _colliders.Add(collider);
    }

    public void Remove(FlatCollider collider) => _colliders.Remove(collider);

    public ReadOnlySpan<FlatCollider> At(Vector2 point, int layers)
    {
        _found.Clear();
        foreach (var collider in _colliders)
            if (collider.IsOn(layers) && collider.Contains(point)) _found.Add(collider);
        // The span looks into the reused list, so the next call overwrites it.
        return _found.AsSpan();
    }

    protected internal override void FixedStep()
    {
        foreach (var body in Bodies)
        {
            body.Object.CollectInTree(_ofBody);
            foreach (var own in _ofBody) FindOverlaps(own);
            _ofBody.Clear();
        }
        _overlaps.Report();
    }

    static void Tell(IFlatTriggerListener listener, MeetingPhase phase, in Meeting meeting)
    {
        var other = (FlatCollider)meeting.B;
        if (phase == MeetingPhase.Enter) listener.OnFlatTriggerEnter(other);
        else if (phase == MeetingPhase.Stay) listener.OnFlatTriggerStay(other);
        else listener.OnFlatTriggerExit(other);
    }

    void FindOverlaps(FlatCollider own)
    {
        // The cheap trigger test comes before the geometry. Comparing body objects leaves out
        // colliders of the same body, and with them the collider itself.
        foreach (var other in _colliders)
            if ((own.IsTrigger || other.IsTrigger) && own.Overlaps(other) && own.BodyObject != other.BodyObject)
                _overlaps.Add(new(own, other));
    }
}
