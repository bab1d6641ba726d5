namespace Kelu.Engine;

/// <summary>One of an object's own three directions.</summary>
public enum Axis { X, Y, Z }

/// <summary>What capsules and cylinders share: a round shape along one of the object's axes.</summary>
public abstract class RodCollider : Collider
{
    float? _radius;
    float? _height;

    public Axis Axis { get; set => Change(ref field, value); } = Axis.Y;

    public float Radius
    {
        get => _radius ?? Across(Looks.Extents);
        set => Change(ref _radius, value);
    }

    /// <summary>The whole length, with a capsule's caps.</summary>
    public float Height
    {
        get => _height ?? Looks.Size[(int)Axis];
        set => Change(ref _height, value);
    }

    private protected Solid Measure(SolidKind kind)
    {
        var scale = Vector3.Abs(Object.Scale);
        var halfSize = new Vector3(Radius * Across(scale));
        float halfHeight = Height / 2 * scale[(int)Axis];
        halfSize[(int)Axis] = kind == SolidKind.Capsule ? Math.Max(halfHeight, halfSize.X) : halfHeight;

        // The unit shapes stand along y.
        var frame = Frame(halfSize);
        if (Axis == Axis.X) (frame.X, frame.Y) = (frame.Y, frame.X);
        if (Axis == Axis.Z) (frame.Z, frame.Y) = (frame.Y, frame.Z);
        return new(kind, frame);
    }

    float Across(Vector3 size) => Math.Max(size[((int)Axis + 1) % 3], size[((int)Axis + 2) % 3]);
}

/// <summary>A rod with round ends.</summary>
public sealed class CapsuleCollider : RodCollider
{
    private protected override Solid Measure() => Measure(SolidKind.Capsule);
}

/// <summary>A rod with flat ends: a patty, a plate, the floor of a pan.</summary>
public sealed class CylinderCollider : RodCollider
{
    private protected override Solid Measure() => Measure(SolidKind.Cylinder);
}
