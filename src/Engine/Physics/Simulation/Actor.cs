using Jitter2.Dynamics;

namespace Kelu.Engine;

/// <summary>
/// One body of the simulation and the link to its scene object: a rigid body with its colliders, or a lone collider that
/// stands still. The simulation places a body by its centre of mass, the scene by its origin.
/// </summary>
internal sealed partial class Actor
{
    const float RestSpeed = 0.2f;
    static readonly TimeSpan RestTime = TimeSpan.FromSeconds(0.5);

    readonly Simulation _simulation;
    Vector3 _centerOfMass;
    bool _changed = true;

    public Actor(Simulation simulation, SceneObject owner, RigidBody? body)
    {
        _simulation = simulation;
        Object = owner;
        Body = body;
        Native = simulation.Space.CreateRigidBody();
        Native.DeactivationThreshold = (RestSpeed, RestSpeed);
        Native.DeactivationTime = RestTime;
        _pose = _poseBefore = _shown = Pose.Of(owner);
    }

    public SceneObject Object { get; }

    public RigidBody? Body { get; }

    public Jitter2.Dynamics.RigidBody Native { get; }

    public List<Fixture> Fixtures { get; } = [];

    public Actor? HangsOn { get; set; }

    public bool IsFree => Body is { IsKinematic: false };

    public bool IsAwake => _changed || Native.IsActive;

    public bool WasRebuilt { get; private set; }

    public void NoteChange() => _changed = true;

    public void Leave()
    {
        _simulation.WakeAround(Native);
        _simulation.Space.Remove(Native);
        foreach (var fixture in Fixtures) fixture.Collider.Fixture = null;
    }

    // Taking all shapes off also ends their old contacts, which would otherwise hold a resting body in the air.
    void Rebuild()
    {
        _simulation.WakeAround(Native);
        Native.ClearShapes(MassInertiaUpdateMode.Preserve);
        Native.MotionType = Body is null ? MotionType.Static : IsFree ? MotionType.Dynamic : MotionType.Kinematic;
        _centerOfMass = IsFree ? MassSpread.Center(Fixtures) : Vector3.Zero;
        if (Body is not null) TakeSettings(Body);
        PlaceNative();
        foreach (var fixture in Fixtures) fixture.AddShapes(_centerOfMass);
        _simulation.WakeAround(Native);
    }

    void TakeSettings(RigidBody body)
    {
        Native.SetMassInertia(MassSpread.Inertia(Fixtures, _centerOfMass, body.Mass), body.Mass);
        Native.Damping = IsFree ? (LossPerStep(body.Drag), LossPerStep(body.AngularDrag)) : (0, 0);
        Native.AffectedByGravity = body.UseGravity;
        Native.EnableCcd = body.CollisionDetection == CollisionDetection.Continuous;
        Native.AllowedMotion = IsFree ? Allowed(body.Frozen) : MotionAxes.All;
        body.WakeUp();
    }

    static float LossPerStep(float drag) => Maths.Clamp01(drag * Time.FixedDelta);

    static MotionAxes Allowed(Freeze frozen)
    {
        ReadOnlySpan<MotionAxes> axes =
            [MotionAxes.LinearX, MotionAxes.LinearY, MotionAxes.LinearZ, MotionAxes.AngularX, MotionAxes.AngularY,
             MotionAxes.AngularZ];
        var allowed = MotionAxes.All;
        for (int bit = 0; bit < axes.Length; bit++)
            if (((int)frozen >> bit & 1) != 0) allowed &= ~axes[bit];
        return allowed;
    }
}
