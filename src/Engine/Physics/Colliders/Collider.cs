namespace Kelu.Engine;

/// <summary>
/// A solid shape that rays can meet and bodies can bump into. Without any rigid body in the scene it costs nothing.
/// </summary>
public abstract class Collider : ColliderBase
{
    [NotCopied] internal Fixture? Fixture;
    [NotCopied] Solid _solid;
    [NotCopied] int _poseStamp;
    Vector3? _center;

    public Vector3 Center
    {
        get => _center ?? Looks.Center;
        set => Change(ref _center, value);
    }

    public PhysicsMaterial Material { get; set; } = PhysicsMaterial.Default;

    /// <summary>The rigid body on its object or the nearest above.</summary>
    public RigidBody? Body => RigidBody.Above(Object);

    public override Bounds Bounds => Solid.Bounds;

    /// <summary>Its shape in the world at this moment.</summary>
    internal ref readonly Solid Solid
    {
        get
        {
            if (!Reshaped && _poseStamp == Object.PoseStamp) return ref _solid;
            _solid = Measure();
            _poseStamp = Object.PoseStamp;
            Reshaped = false;
            Fixture?.NoteChange();
            return ref _solid;
        }
    }

    internal override SceneObject? BodyObject => Body?.Object;

    /// <summary>Casts a ray at this collider alone. One that is switched off is never met.</summary>
    public bool Cast(Ray ray, out RayHit hit, float maxDistance = float.MaxValue)
    {
        hit = default;
        if (!IsRunning || !SolidRays.Cast(Solid, ray, out float distance, out var normal) || distance > maxDistance) return false;
        hit = new(this, distance, ray.PointAt(distance), normal.Normalized);
        return true;
    }

    protected override void OnEnabled() => Object.World.Service<PhysicsService>().Add(this);

    protected override void OnDisabled() => Object.World.Service<PhysicsService>().Remove(this);

    protected override void OnParentChanged() => Object.World.Service<PhysicsService>().NoteNewGrouping();

    private protected abstract Solid Measure();

    /// <summary>Places a unit shape at the centre, stretched to these half sizes. Flat ones keep a trace of thickness.</summary>
    private protected Matrix4x4 Frame(Vector3 halfSize) =>
        Matrix4x4.CreateScale(Vector3.Max(Vector3.Abs(halfSize), new(Solid.LeastSize)))
        * Matrix4x4.CreateFromQuaternion(Object.Rotation)
        * Matrix4x4.CreateTranslation(Object.PointToWorld(Center));
}
