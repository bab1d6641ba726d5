/*
 * Computes bounds, held as centre and size, from two corners, from points or from a box moved by a
 * matrix.
 */
namespace Kelu.Engine;

/// <summary>Axis-aligned boxes around points and around moved boxes.</summary>
public static class Boxes
{
    public static Bounds Between(Vector3 min, Vector3 max) => new((min + max) / 2, max - min);

    public static Bounds Around(ReadOnlySpan<Vector3> points)
    {
        if (points.IsEmpty)
            return default;
        Vector3 min = points[0];
        Vector3 max = points[0];
        foreach (Vector3 point in points)
        {
            min = Vector3.Min(min, point);
            max = Vector3.Max(max, point);
        }
        return Between(min, max);
    }

    public static Bounds Around(in Bounds box, in Matrix4x4 transform)
    {
        // Each matrix row is where one axis goes, and absolute values add up the farthest reach. A
        // cube of side 2 turned 45° about z becomes 2 × 0.707 + 2 × 0.707 = 2.83 wide.
        Vector3 size = Vector3.Abs(transform.X.AsVector3()) * box.Size.X
            + Vector3.Abs(transform.Y.AsVector3()) * box.Size.Y
            + Vector3.Abs(transform.Z.AsVector3()) * box.Size.Z;
        return new Bounds(Vector3.Transform(box.Center, transform), size);
    }
}
