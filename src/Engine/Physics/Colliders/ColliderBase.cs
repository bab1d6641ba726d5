namespace Kelu.Engine;

/// <summary>
/// What solid and flat colliders share. Sizes are given in the object's own space; those that are not given
/// are taken from its mesh or sprite, once.
/// </summary>
public abstract class ColliderBase : Component
{
    /// <summary>Tells the colliders of a run apart and gives their events a repeatable order.</summary>
    [NotCopied] internal int Serial;

    [NotCopied] private protected bool Reshaped = true;
    Bounds? _looks;

    /// <summary>A trigger holds nothing back; it only reports what overlaps it.</summary>
    public bool IsTrigger { get; set => Change(ref field, value); }

    /// <summary>The box around it in the world.</summary>
    public abstract Bounds Bounds { get; }

    private protected Bounds Looks => _looks ??= MeasureLooks();

    internal bool IsOn(int layers) => (layers >> Object.Layer & 1) != 0;

    /// <summary>The object of the body that it belongs to.</summary>
    internal abstract SceneObject? BodyObject { get; }

    protected override void OnCreated() => _looks ??= MeasureLooks();

    private protected void Change<T>(ref T stored, T value)
    {
        if (EqualityComparer<T>.Default.Equals(stored, value)) return;
        stored = value;
        Reshaped = true;
    }

    Bounds MeasureLooks() => Object.Get<Renderer>() switch
    {
        MeshRenderer { Mesh: { } mesh } => mesh.Bounds,
        SpriteRenderer { Sprite: not null } sprite => new(
            new(sprite.Area.Center * new Vector2(sprite.FlipX ? -1 : 1, sprite.FlipY ? -1 : 1), 0), new(sprite.Area.Size, 0)),
        _ => new(Vector3.Zero, Vector3.One),
    };
}
