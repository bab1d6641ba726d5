namespace Kelu.Engine;

/// <summary>
/// The triangles of a mesh, such as the inside of a bowl, or the convex hull around them.
/// On a free rigid body and as a trigger it always collides as its hull.
/// </summary>
public sealed class MeshCollider : Collider
{
    Mesh? _mesh;

    /// <summary>Unless given, the one that the object shows. A coarse one is much cheaper.</summary>
    public Mesh? Mesh
    {
        get => _mesh ??= Object.Get<MeshRenderer>()?.Mesh;
        set => Change(ref _mesh, value);
    }

    public bool Convex { get; set => Change(ref field, value); }

    private protected override Solid Measure()
    {
        if (Mesh is null) return new(SolidKind.Sphere, Frame(Vector3.Zero));
        var frame = Object.Matrix;
        for (int axis = 0; axis < 3; axis++)
            if (frame[axis].Length() < Solid.LeastSize)
                frame[axis] = new(Object.Rotation * Vector3.Zero.WithElement(axis, Solid.LeastSize), 0);
        return new(Convex ? SolidKind.Hull : SolidKind.Triangles, frame, CollisionMesh.Of(Mesh));
    }
}
