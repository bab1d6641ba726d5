namespace Kelu.Engine;

internal sealed partial class Actor
{
    /// <summary>What is left of a turn that has been made. Chasing it would end in numbers too small to divide by.</summary>
    const float RoundingOfATurn = 1e-6f;

    /// <summary>Where the simulation has the object now, and had it a step ago.</summary>
    Pose _pose, _poseBefore;

    /// <summary>Where the object was last put or seen. If it is found elsewhere, code has moved it.</summary>
    Pose _shown;

    int _poseStamp;
    bool _travels;

    /// <summary>Brings the simulation in line with the scene.</summary>
    public void BeforeStep()
    {
        WasRebuilt = _changed;
        _changed = false;
        bool teleported = TakeOutsideMove();
        if (WasRebuilt) Rebuild();
        else if (teleported)
        {
            _simulation.WakeAround(Native);
            PlaceNative();
            _simulation.WakeAround(Native);
        }

        _poseBefore = _pose;
        if (Body is null) return;
        if (Body.Orders.Wake) Native.SetActivationState(true);
        if (IsFree) Push(Body);
        else Steer(Body.Orders);
        Body.Orders = default;
    }

    /// <summary>Brings the scene in line with the simulation.</summary>
    public void AfterStep()
    {
        if (IsFree)
        {
            Body!.TakeMotion(Native.Velocity, Native.AngularVelocity);
            Quaternion rotation = Native.Orientation;
            if (Native.IsActive) _pose = new((Vector3)Native.Position - rotation * _centerOfMass, rotation);
        }

        // A free body is put back in place even when at rest: a parent that physics has just moved must not drag it along.
        if (_pose != _poseBefore || (IsFree && _poseStamp != Object.PoseStamp)) Show(_pose);
    }

    /// <summary>
    /// Shows the object so far on its way from the step before to the last one, unless code has moved it since.
    /// </summary>
    public void ShowBetweenSteps(float share)
    {
        if (Body!.Interpolation == Interpolation.None || _pose == _poseBefore || _poseStamp != Object.PoseStamp) return;
        Show(new(
            Vector3.Lerp(_poseBefore.Position, _pose.Position, share),
            Quaternion.Slerp(_poseBefore.Rotation, _pose.Rotation, share)));
    }

    void Show(Pose pose)
    {
        (Object.Position, Object.Rotation) = pose;
        _shown = Pose.Of(Object);
        _poseStamp = Object.PoseStamp;
    }

    bool TakeOutsideMove()
    {
        if (_poseStamp == Object.PoseStamp) return false;
        _poseStamp = Object.PoseStamp;
        var seen = Pose.Of(Object);
        if (seen == _shown) return false;
        _pose = _shown = seen;
        return true;
    }

    void PlaceNative()
    {
        Native.Position = _pose.Position + _pose.Rotation * _centerOfMass;
        Native.Orientation = _pose.Rotation;
    }

    void Push(RigidBody body)
    {
        if (!body.Orders.Wake && !Native.IsActive) return;
        var twist = body.Orders.AngularImpulse - Vector3.Cross(_pose.Rotation * _centerOfMass, body.Orders.ImpulseAtOrigin);
        var spin = body.AngularVelocity + (Vector3)Jitter2.LinearMath.JVector.Transform(twist, Native.Data.InverseInertiaWorld);
        bool tooFast = spin.Length() > body.MaxAngularSpeed;

        // Setting a velocity keeps a body awake, so it is only done for a reason.
        if (body.Orders.Wake) Native.Velocity = body.Velocity;
        if (body.Orders.Wake || tooFast) Native.AngularVelocity = tooFast ? spin.Normalized * body.MaxAngularSpeed : spin;
    }

    // The body gets just the velocities that take it to its goal in one step, so that it carries and throws what lies on it.
    void Steer(in Orders orders)
    {
        bool travelled = _travels;
        _travels = orders.Position.HasValue || orders.Rotation.HasValue;
        if (!_travels && !travelled && !WasRebuilt) return;
        _pose = new(orders.Position ?? _pose.Position, orders.Rotation ?? _pose.Rotation);

        var turn = _pose.Rotation * ((Quaternion)Native.Orientation).Inverted;
        if (turn.W < 0) turn = -turn;
        var axis = new Vector3(turn.X, turn.Y, turn.Z);
        float sine = axis.Length();
        var spin = sine < RoundingOfATurn ? Vector3.Zero : axis / sine * 2 * MathF.Atan2(sine, turn.W);
        Native.Velocity = _travels ? (_pose.Position - (Vector3)Native.Position) / Time.FixedDelta : Vector3.Zero;
        Native.AngularVelocity = _travels ? spin / Time.FixedDelta : Vector3.Zero;
    }

    readonly record struct Pose(Vector3 Position, Quaternion Rotation)
    {
        public static Pose Of(SceneObject owner) => new(owner.Position, Quaternion.Normalize(owner.Rotation));
    }
}
