namespace Kelu.Engine;

/// <summary>A ball. It stays round: its radius grows with the largest of the object's three scales.</summary>
public sealed class SphereCollider : Collider
{
    float? _radius;

    public float Radius
    {
        get => _radius ?? Largest(Looks.Extents);
        set => Change(ref _radius, value);
    }

    private protected override Solid Measure() => new(SolidKind.Sphere, Frame(new(Radius * Largest(Vector3.Abs(Object.Scale)))));

    static float Largest(Vector3 size) => Math.Max(size.X, Math.Max(size.Y, size.Z));
}
