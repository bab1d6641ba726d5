/*
 * Keeps a collider's outline in world space and traces it only when somebody asks. Subclasses
 * describe their shape in Trace; Contains, Overlaps and Bounds all read the cached result through
 * the Outline property. While enabled, the collider is registered with the world's
 * FlatPhysicsService, which runs the queries.
 */
namespace Kelu.Engine;

/// <summary>A shape in the world's x-y plane, whatever its depth: for touch tests and overlap events.</summary>
public abstract class FlatCollider : ColliderBase
{
    [NotCopied] Outline? _outline;
    [NotCopied] int _poseStamp;
    Vector2? _offset;

    public Vector2 Offset
    {
        get => _offset ?? DefaultOffset;
        set => Change(ref _offset, value);
    }

    public override Bounds Bounds => new(Outline.Bounds.Center.WithZ(Object.Position.Z), Outline.Bounds.Size.WithZ(0));

    internal override SceneObject? BodyObject => Object.GetInParents<FlatBody>()?.Object;

    internal Outline Outline
    {
        get
        {
            // The outline is good until the shape or the object's pose changes. Retracing refills
            // the same instance, so a reference kept from earlier changes with it.
            if (_outline is not null && !Reshaped && _poseStamp == Object.PoseStamp) return _outline;
            Trace(_outline ??= new());
            _poseStamp = Object.PoseStamp;
            Reshaped = false;
            return _outline;
        }
    }

    private protected virtual Vector2 DefaultOffset => Looks.Center.XY;

    /// <summary>Whether it is switched on and holds a point of the world.</summary>
    public bool Contains(Vector2 point) => IsRunning && Outline.Contains(point);

    public bool Overlaps(FlatCollider other) => IsRunning && other.IsRunning && Outline.Overlaps(other.Outline);

    protected override void OnEnabled() => Object.World.Service<FlatPhysicsService>().Add(this);

    protected override void OnDisabled() => Object.World.Service<FlatPhysicsService>().Remove(this);

    private protected abstract void Trace(Outline outline);

    private protected void TraceBox(Outline outline, Vector2 center, Vector2 size)
    {
        // The corners go round in order, as Outline joins neighbours: center (1, 0) and size (2,
        // 4) give (0, -2), (2, -2), (2, 2), (0, 2).
        Vector2 min = center - size / 2, max = center + size / 2;
        outline.Set([min, new(max.X, min.Y), max, new(min.X, max.Y)], Object.Matrix);
    }
}
