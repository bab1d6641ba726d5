using Jitter2.Dynamics.Constraints;

namespace Kelu.Engine;

/// <summary>
/// Hangs the rigid body of its object on another body, or on the world, at one point about which it swings freely.
/// </summary>
public sealed class BallJoint : Component
{
    [NotCopied] BallSocket? _socket;
    [NotCopied] Vector3? _anchorOnHolder;

    /// <summary>What it hangs on; none for the world. The two don't collide with each other.</summary>
    public RigidBody? Holder { get; init; }

    /// <summary>The point, in the object's own space. The holder grips it where it is in the joint's first step.</summary>
    public Vector3 Anchor { get; init; }

    internal void Bind(Jitter2.World space)
    {
        var holder = Holder?.Actor;
        if (Object.Get<RigidBody>()?.Actor is not { } own || (Holder is not null && holder is null)) return;
        own.HangsOn = holder;
        if (_socket is { IsValid: true } && !own.WasRebuilt && holder?.WasRebuilt != true) return;

        if (_socket is { IsValid: true }) space.Remove(_socket);
        var anchor = Object.PointToWorld(Anchor);
        _anchorOnHolder ??= Holder?.Object.PointFromWorld(anchor) ?? anchor;
        _socket = space.CreateConstraint<BallSocket>(own.Native, holder?.Native ?? space.NullBody);
        _socket.Initialize(anchor);
        _socket.Anchor2 = Holder?.Object.PointToWorld(_anchorOnHolder.Value) ?? _anchorOnHolder.Value;
    }

    protected override void OnEnabled() => Object.World.Service<PhysicsService>().Joints.Add(this);

    protected override void OnDisabled()
    {
        Object.World.Service<PhysicsService>().Joints.Remove(this);
        if (_socket is { IsValid: true }) _socket.Body1.World.Remove(_socket);
        if (Object.Get<RigidBody>()?.Actor is { } own) own.HangsOn = null;
        _socket = null;
    }
}
