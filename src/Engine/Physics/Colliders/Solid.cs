using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Kelu.Engine;

internal enum SolidKind { Box, Sphere, Capsule, Cylinder, Hull, Triangles }

/// <summary>
/// The geometry of a collider: a mesh, or a unit shape that reaches from -1 to 1 and stands along y, placed by a frame.
/// Rays and the simulation both work on this one description.
/// </summary>
internal readonly record struct Solid(SolidKind Kind, Matrix4x4 Frame, CollisionMesh? Mesh = null) : ISupportMappable
{
    public const float LeastSize = 5e-4f;

    public Bounds OwnBounds => Mesh?.Bounds ?? new(Vector3.Zero, new(2));

    public Vector3 Center => Vector3.Transform(Mesh?.Centroid ?? Vector3.Zero, Frame);

    public Bounds Bounds => Kind switch
    {
        SolidKind.Sphere or SolidKind.Capsule or SolidKind.Cylinder => Bounds.Between(Reach(-1), Reach(1)),
        _ => OwnBounds.Transformed(Frame),
    };

    public float Volume => Math.Abs(Frame.GetDeterminant()) * Kind switch
    {
        SolidKind.Box => 8,
        SolidKind.Sphere => 4.19f,
        SolidKind.Capsule => 5.2f,
        SolidKind.Cylinder => 6.28f,
        _ => 0.7f * OwnBounds.Size.X * OwnBounds.Size.Y * OwnBounds.Size.Z,
    };

    /// <summary>
    /// The root of the mean square distance of its mass from the centre along each own axis; estimated for some.
    /// </summary>
    public Vector3 Spread => OwnBounds.Extents * Kind switch
    {
        SolidKind.Box => new Vector3(0.577f),
        SolidKind.Sphere => new Vector3(0.447f),
        SolidKind.Cylinder => new Vector3(0.5f, 0.577f, 0.5f),
        _ => new Vector3(0.5f),
    };

    public Solid Moved(in Matrix4x4 move) => this with { Frame = Frame * move };

    /// <summary>Equal but for the rounding that comes from going to the world and back.</summary>
    public bool IsAlike(in Solid other)
    {
        const float Tolerance = 2e-3f;
        for (int row = 0; row < 4; row++)
            if (Vector4.DistanceSquared(Frame[row], other.Frame[row]) > Tolerance * Tolerance) return false;
        return Kind == other.Kind && Mesh == other.Mesh;
    }

    /// <summary>Its point that lies farthest in a direction.</summary>
    public Vector3 Farthest(Vector3 direction)
    {
        Vector3 x = Frame.X.AsVector3(), y = Frame.Y.AsVector3(), z = Frame.Z.AsVector3();
        var own = new Vector3(Vector3.Dot(direction, x), Vector3.Dot(direction, y), Vector3.Dot(direction, z));
        return Vector3.Transform(Kind switch
        {
            SolidKind.Box => Vector3.CopySign(Vector3.One, own),
            SolidKind.Sphere => Unit(own),
            SolidKind.Cylinder => Unit(own.WithY(0)).WithY(MathF.CopySign(1, own.Y)),
            SolidKind.Capsule => FarthestOfCapsule(own, x.Length() / y.Length()),
            _ => Mesh!.Farthest(own),
        }, Frame);
    }

    public void SupportMap(in JVector direction, out JVector result) => result = Farthest(direction);

    public void GetCenter(out JVector point) => point = Center;

    static Vector3 Unit(Vector3 vector) => vector.LengthSquared() > 1e-30f ? Vector3.Normalize(vector) : Vector3.Zero;

    static Vector3 FarthestOfCapsule(Vector3 direction, float capShare)
    {
        var cap = new Vector3(1, capShare, 1);
        return Unit(direction * cap) * cap + new Vector3(0, MathF.CopySign(1 - capShare, direction.Y), 0);
    }

    Vector3 Reach(float sign) =>
        new(Farthest(Vector3.UnitX * sign).X, Farthest(Vector3.UnitY * sign).Y, Farthest(Vector3.UnitZ * sign).Z);
}
