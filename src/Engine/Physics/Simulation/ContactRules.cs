/*
 * Answers the physics library's two questions during a step: whether a pair of shapes is worth
 * testing, and what becomes of a contact it found. The first Filter turns pairs away early; the
 * second sets friction and bounce and adds the pair to scene.Contacts. After the step,
 * KeepLastingContacts carries over touching pairs that were not reported anew.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Kelu.Engine;

/// <summary>Tells the physics library which shapes collide and with what friction and bounce, and notes who touched.</summary>
internal sealed class ContactRules(PhysicsService scene, Jitter2.World space) : IBroadPhaseFilter, INarrowPhaseFilter
{
    readonly TriangleEdgeCollisionFilter _smoothSeams = new();

    public bool MayMeet(Fixture a, Fixture b) =>
        a.Actor != b.Actor && a.Actor.HangsOn != b.Actor && b.Actor.HangsOn != a.Actor && !scene.Ignores(a.Collider, b.Collider);

    public bool Filter(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB)
    {
        Fixture a = ((IPiece)proxyA).Fixture, b = ((IPiece)proxyB).Fixture;
        // Pairs with a trigger are refused here and so get no contact; the simulation looks for
        // their overlaps itself, with MayMeet.
        return !a.IsTrigger && !b.IsTrigger && (a.Actor.IsFree || b.Actor.IsFree) && MayMeet(a, b);
    }

    public bool Filter(
        RigidBodyShape shapeA, RigidBodyShape shapeB, ref JVector pointA, ref JVector pointB, ref JVector normal,
        ref float penetration)
    {
        // The seam filter goes first, because it may drop the contact or alter the normal that is
        // recorded below.
        if (!_smoothSeams.Filter(shapeA, shapeB, ref pointA, ref pointB, ref normal, ref penetration)) return false;
        Fixture a = ((IPiece)shapeA).Fixture, b = ((IPiece)shapeB).Fixture;

        space.GetOrCreateArbiter(shapeA.ShapeId, shapeB.ShapeId, a.Actor.Native, b.Actor.Native, out var arbiter);
        arbiter.Handle.Data.Friction = a.Collider.Material.FrictionWith(b.Collider.Material);
        arbiter.Handle.Data.Restitution = a.Collider.Material.BounceWith(b.Collider.Material);

        scene.Contacts.Add(new(a.Collider, b.Collider)
        {
            Point = (pointA + pointB) * 0.5f,
            Normal = -normal,
            RelativeVelocity = b.Actor.Native.Velocity - a.Actor.Native.Velocity,
            Shapes = (shapeA.ShapeId, shapeB.ShapeId),
        });
        return true;
    }

    /// <summary>Sleeping pairs are not looked at, and resting ones part by a hair now and then; both still touch.</summary>
    public void KeepLastingContacts()
    {
        // Add drops a pair already reported in this step, so fresh data wins over old. This must
        // run before Report swaps the lists.
        foreach (var meeting in scene.Contacts.Before)
            if (space.GetArbiter(meeting.Shapes.Item1, meeting.Shapes.Item2, out _))
                scene.Contacts.Add(meeting with { RelativeVelocity = Vector3.Zero });
    }
}
