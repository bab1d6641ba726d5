/*
 * Keeps the lists of colliders, bodies and joints that the simulation reads, and drives it once
 * per fixed step. Adding something only marks the grouping as stale, while removing it releases
 * its part of the simulation at once. During a step the contact rules fill Contacts and the
 * simulation fills Overlaps; FixedStep then reports both, so listeners hear of them after the
 * simulation has finished.
 */
namespace Kelu.Engine;

/// <summary>
/// Knows the running colliders, bodies and joints of a run, and who ignores whom.
/// The simulation only exists while there is a rigid body.
/// </summary>
internal sealed class PhysicsService : WorldService
{
    /// <summary>
    /// Each pair is stored in both orders, so Ignores needs a single lookup whichever collider
    /// comes first.
    /// </summary>
    readonly HashSet<(Collider, Collider)> _ignoredPairs = [];
    Simulation? _simulation;
    int _lastSerial;

    public List<Collider> Colliders { get; } = [];
    public List<RigidBody> Bodies { get; } = [];
    public List<BallJoint> Joints { get; } = [];
    public List<RayHit> RayHits { get; } = [];
    public Meetings<IContactListener> Contacts { get; } = new(TellContact);
    public Meetings<ITriggerListener> Overlaps { get; } = new(TellOverlap);

    public Vector3 Gravity
    {
        get;
        set
        {
            field = value;
            // A sleeping body would otherwise go on resting under the old gravity.
            foreach (var body in Bodies) body.WakeUp();
        }
    } = Physics.DefaultGravity;

    public void Add(Collider collider)
    {
        // Zero means not yet numbered, so the first collider gets 1. One that is removed and added
        // again keeps its number, on which the keys and the order of reported meetings rest.
        if (collider.Serial == 0) collider.Serial = ++_lastSerial;
        Colliders.Add(collider);
        NoteNewGrouping();
    }

    public void Remove(Collider collider)
    {
        Colliders.Remove(collider);
        _simulation?.Release(collider);
    }

    public void Add(RigidBody body)
    {
        Bodies.Add(body);
        NoteNewGrouping();
    }

    public void Remove(RigidBody body)
    {
        Bodies.Remove(body);
        _simulation?.Release(body);
    }

    /// <summary>Some collider may belong to another body now.</summary>
    public void NoteNewGrouping() => _simulation?.NoteNewGrouping();

    public void IgnorePair(Collider a, Collider b, bool ignore)
    {
        // Every call also clears out pairs with a destroyed collider, which would otherwise stay
        // in the set.
        _ignoredPairs.RemoveWhere(static pair => pair.Item1.IsDestroyed || pair.Item2.IsDestroyed);
        if (ignore) _ignoredPairs.UnionWith([(a, b), (b, a)]);
        else _ignoredPairs.ExceptWith([(a, b), (b, a)]);
        a.Fixture?.Actor.NoteChange();
    }

    public bool Ignores(Collider a, Collider b) => _ignoredPairs.Contains((a, b));

    public override void Dispose()
    {
        _simulation?.Dispose();
        _simulation = null;
    }

    protected internal override void FixedStep()
    {
        // By now Release has taken the actor from each removed body. The next body to come gets a
        // new simulation, which groups everything afresh.
        if (Bodies.Count == 0) Dispose();
        else (_simulation ??= new(this)).Step();
        // Reports run even without a simulation: nothing new was added, so the pairs of the step
        // before get their exit.
        Overlaps.Report();
        Contacts.Report();
    }

    // Rules see the true places of the last step; only the picture is smoothed.
    protected internal override void AfterLateUpdate() => _simulation?.ShowBetweenSteps(Time.Clock.StepShare);

    protected internal override void EndFrame() => _simulation?.ShowBetweenSteps(1);

    static void TellContact(IContactListener listener, MeetingPhase phase, in Meeting meeting)
    {
        var contact =
            new Contact((Collider)meeting.A, (Collider)meeting.B, meeting.Point, meeting.Normal, meeting.RelativeVelocity);
        if (phase == MeetingPhase.Enter) listener.OnContactEnter(contact);
        else if (phase == MeetingPhase.Stay) listener.OnContactStay(contact);
        else listener.OnContactExit(contact);
    }

    static void TellOverlap(ITriggerListener listener, MeetingPhase phase, in Meeting meeting)
    {
        // Meetings mirrors the meeting for listeners on the second side, so B is the other
        // collider for whoever is told.
        var other = (Collider)meeting.B;
        if (phase == MeetingPhase.Enter) listener.OnTriggerEnter(other);
        else if (phase == MeetingPhase.Stay) listener.OnTriggerStay(other);
        else listener.OnTriggerExit(other);
    }
}
