namespace Kelu.Engine;

/// <summary>
/// Hands its object over to physics, together with the colliders on it and below it. A free body falls and collides;
/// a kinematic one is only moved by code, and pushes free ones. Setting the object's position or rotation teleports either.
/// </summary>
public sealed class RigidBody : Component
{
    const float LeastMass = 1e-4f;

    [NotCopied] Vector3 _velocity;
    [NotCopied] Vector3 _angularVelocity;
    [NotCopied] internal Actor? Actor;
    [NotCopied] internal Orders Orders;

    public float Mass { get; set => Change(ref field, Math.Max(value, LeastMass)); } = 1;

    /// <summary>The share of its velocity that the body loses in a second.</summary>
    public float Drag { get; set => Change(ref field, value); }

    public float AngularDrag { get; set => Change(ref field, value); } = 0.05f;

    public bool UseGravity { get; set => Change(ref field, value); } = true;

    public bool IsKinematic
    {
        get;
        set
        {
            if (field == value) return;
            Change(ref field, value);
            Halt();
        }
    }

    public Freeze Frozen { get; set => Change(ref field, value & Freeze.All); }

    public CollisionDetection CollisionDetection { get; set => Change(ref field, value); }

    public Interpolation Interpolation { get; set; }

    /// <summary>In radians a second.</summary>
    public float MaxAngularSpeed { get; set; } = 7;

    /// <summary>Units a second. A kinematic body takes none.</summary>
    public Vector3 Velocity
    {
        get => _velocity;
        set => ChangeMotion(ref _velocity, value);
    }

    /// <summary>Radians a second about the world's axes.</summary>
    public Vector3 AngularVelocity
    {
        get => _angularVelocity;
        set => ChangeMotion(ref _angularVelocity, value);
    }

    /// <summary>A body that has lain still for a while sleeps, at no cost, until something disturbs it.</summary>
    public bool IsSleeping => Actor is { IsAwake: false } && !Orders.Wake;

    public void WakeUp() => Orders.Wake = true;

    public void AddForce(Vector3 force, ForceMode mode = ForceMode.Force) =>
        Velocity += OverOneStep(force, mode) / (HeedsMass(mode) ? Mass : 1);

    /// <summary>A push at a point of the world, which also turns the body.</summary>
    public void AddForceAt(Vector3 force, Vector3 point, ForceMode mode = ForceMode.Force)
    {
        if (IsKinematic) return;
        AddForce(force, mode);
        var impulse = OverOneStep(force, mode) * (HeedsMass(mode) ? 1 : Mass);
        Orders.AngularImpulse += Vector3.Cross(point - Object.Position, impulse);
        Orders.ImpulseAtOrigin += impulse;
    }

    public void AddTorque(Vector3 torque, ForceMode mode = ForceMode.Force)
    {
        if (IsKinematic) return;
        if (HeedsMass(mode)) Orders.AngularImpulse += OverOneStep(torque, mode);
        else AngularVelocity += OverOneStep(torque, mode);
        WakeUp();
    }

    /// <summary>
    /// A kinematic body travels there in the next fixed step and carries what lies on it; a free one is put there.
    /// </summary>
    public void MovePosition(Vector3 position)
    {
        if (IsKinematic && IsRunning) Orders.Position = position;
        else Object.Position = position;
    }

    /// <summary>As <see cref="MovePosition"/>, the shorter way round.</summary>
    public void MoveRotation(Quaternion rotation)
    {
        if (IsKinematic && IsRunning) Orders.Rotation = Quaternion.Normalize(rotation);
        else Object.Rotation = rotation;
    }

    /// <summary>The body that a collider on this object belongs to.</summary>
    internal static RigidBody? Above(SceneObject? carrier)
    {
        while (carrier is not null && carrier.Get<RigidBody>() is not { IsRunning: true }) carrier = carrier.Parent;
        return carrier?.Get<RigidBody>();
    }

    internal void TakeMotion(Vector3 velocity, Vector3 angularVelocity) =>
        (_velocity, _angularVelocity) = (velocity, angularVelocity);

    protected override void OnEnabled() => Object.World.Service<PhysicsService>().Add(this);

    protected override void OnDisabled()
    {
        Object.World.Service<PhysicsService>().Remove(this);
        Halt();
    }

    protected override void OnParentChanged() => Object.World.Service<PhysicsService>().NoteNewGrouping();

    static bool HeedsMass(ForceMode mode) => mode is ForceMode.Force or ForceMode.Impulse;

    static Vector3 OverOneStep(Vector3 push, ForceMode mode) =>
        mode is ForceMode.Force or ForceMode.Acceleration ? push * Time.FixedDelta : push;

    void Halt()
    {
        TakeMotion(default, default);
        Orders = new() { Wake = true };
    }

    void ChangeMotion(ref Vector3 stored, Vector3 value)
    {
        if (IsKinematic || stored == value) return;
        if (!float.IsFinite(value.X + value.Y + value.Z))
        {
            Log.Error($"{this} can't take {value} as a velocity.");
            return;
        }
        stored = value;
        WakeUp();
    }

    void Change<T>(ref T stored, T value)
    {
        if (EqualityComparer<T>.Default.Equals(stored, value)) return;
        stored = value;
        Actor?.NoteChange();
    }
}
