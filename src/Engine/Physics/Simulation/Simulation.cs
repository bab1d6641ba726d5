/*
 * Keeps one actor per rigid body, and one for each collider without a body, in step with the
 * scene. Step first regroups if needed, lets fixtures review their colliders, prepares actors and
 * binds joints; only then does the library move anything. Afterwards lasting contacts are carried
 * over, bodies take their results, and trigger overlaps are searched for. The Release methods take
 * things out between steps, and Regroup puts colliders with their new bodies.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Kelu.Engine;

/// <summary>
/// Mirrors the scene's colliders and rigid bodies in the physics library and steps them, the same way on every run.
/// </summary>
internal sealed class Simulation : IDisposable
{
    readonly PhysicsService _scene;
    readonly ContactRules _rules;
    readonly List<Actor> _actors = [];
    /// <summary>
    /// Shared by all queries: each call of Near empties it, so a loop over its result must not call
    /// Near again.
    /// </summary>
    readonly List<IDynamicTreeProxy> _near = [];
    /// <summary>
    /// Starts true, so that the first step builds actors and fixtures for all that was added
    /// before.
    /// </summary>
    bool _regroup = true;

    public Simulation(PhysicsService scene)
    {
        _scene = scene;
        _rules = new(scene, Space);
        Space.BroadPhaseFilter = _rules;
        Space.NarrowPhaseFilter = _rules;
    }

    public Jitter2.World Space { get; } = new() { SolveMode = Jitter2.SolveMode.Deterministic };

    public void NoteNewGrouping() => _regroup = true;

    public void Step()
    {
        // Must come first: it gives each collider the Fixture that the loop below relies on.
        if (_regroup) Regroup();
        bool anyTrigger = false;
        foreach (var collider in _scene.Colliders)
        {
            collider.Fixture!.Review();
            anyTrigger |= collider.IsTrigger;
        }
        foreach (var actor in _actors) actor.BeforeStep();
        foreach (var joint in _scene.Joints) joint.Bind(Space);

        Space.Gravity = _scene.Gravity;
        // A single thread also matters to the contact rules, which add to the scene's contact list
        // without a lock.
        Space.Step(Time.FixedDelta, multiThread: false);

        _rules.KeepLastingContacts();
        foreach (var body in _scene.Bodies)
        {
            // Regroup has sorted the bodies by depth, so a parent takes its new place before its
            // children.
            body.Actor!.AfterStep();
            if (anyTrigger) FindOverlaps(body.Actor);
        }
    }

    public void ShowBetweenSteps(float share)
    {
        foreach (var body in _scene.Bodies) body.Actor?.ShowBetweenSteps(share);
    }

    public void Release(Collider collider)
    {
        if (collider.Fixture is not { Actor: var actor } fixture) return;
        collider.Fixture = null;
        actor.Fixtures.Remove(fixture);
        // An actor without a body serves a single collider and goes with it; a body's actor stays
        // and is told of the loss.
        if (actor.Body is null) Drop(actor);
        else actor.NoteChange();
    }

    public void Release(RigidBody body)
    {
        if (body.Actor is not null) Drop(body.Actor);
        body.Actor = null;
        // The body's colliders still point to the dropped actor until the next step regroups them.
        NoteNewGrouping();
    }

    /// <summary>Sleeping bodies don't notice by themselves that something near them has come, gone or changed.</summary>
    public void WakeAround(Jitter2.Dynamics.RigidBody body)
    {
        const float Margin = 0.1f;
        if (body.Shapes.Count == 0) return;
        // Merging starts from a real box, hence the check for no shapes. With the margin, a box
        // from 0 to 1 is searched from -0.1 to 1.1.
        var box = body.Shapes[0].WorldBoundingBox;
        foreach (var shape in body.Shapes) box = JBoundingBox.CreateMerged(box, shape.WorldBoundingBox);
        foreach (var near in Near(new(box.Min - new JVector(Margin), box.Max + new JVector(Margin))))
            if (near is RigidBodyShape { RigidBody: { MotionType: MotionType.Dynamic, IsActive: false } sleeper })
                sleeper.SetActivationState(true);
    }

    public void Dispose()
    {
        // A fixture left behind would point into the disposed world, and a later Regroup could
        // take it for up to date.
        foreach (var collider in _scene.Colliders) collider.Fixture = null;
        Space.Dispose();
    }

    /// <summary>
    /// A root has depth 0, its child 1, its grandchild 2.
    /// </summary>
    static int Depth(SceneObject owner) => owner.Parent is { } parent ? Depth(parent) + 1 : 0;

    void Regroup()
    {
        _regroup = false;
        // Bodies get their actors before the colliders are looked at, since those ask for
        // body.Actor.
        foreach (var body in _scene.Bodies) body.Actor ??= NewActor(body.Object, body);
        foreach (var collider in _scene.Colliders)
        {
            var body = collider.Body;
            // Two nulls count as equal too, so a collider that still has no body keeps its own
            // actor.
            if (collider.Fixture is { } old && ReferenceEquals(old.Actor.Body, body)) continue;
            Release(collider);
            var actor = body?.Actor ?? NewActor(collider.Object, null);
            collider.Fixture = new(collider, actor);
            actor.Fixtures.Add(collider.Fixture);
        }

        // Parents are put in their places before their children.
        _scene.Bodies.Sort(static (a, b) => Depth(a.Object).CompareTo(Depth(b.Object)));
    }

    Actor NewActor(SceneObject owner, RigidBody? body)
    {
        _actors.Add(new(this, owner, body));
        return _actors[^1];
    }

    void Drop(Actor actor)
    {
        _actors.Remove(actor);
        actor.Leave();
    }

    List<IDynamicTreeProxy> Near(in JBoundingBox box)
    {
        _near.Clear();
        Space.DynamicTree.Query(_near, box);
        return _near;
    }

    void FindOverlaps(Actor actor)
    {
        foreach (var shape in actor.Native.Shapes)
        {
            var own = ((IPiece)shape).Fixture;
            foreach (var near in Near(shape.WorldBoundingBox))
            {
                var other = ((IPiece)near).Fixture;
                // The query also returns the shape itself and others of its actor, which MayMeet
                // refuses. The exact test comes last, for the few pairs left. A pair found from
                // both sides counts once, as both orders give the same key.
                if ((own.IsTrigger || other.IsTrigger) && _rules.MayMeet(own, other) && Overlap(shape, (RigidBodyShape)near))
                    _scene.Overlaps.Add(new(own.Collider, other.Collider));
            }
        }
    }

    static bool Overlap(RigidBodyShape a, RigidBodyShape b) =>
        NarrowPhase.Overlap(a, b, a.RigidBody!.Orientation, b.RigidBody!.Orientation, a.RigidBody.Position, b.RigidBody.Position);
}
