/*
 * Keeps a copy of a mesh's corners, three in a row for each triangle, and derives a hull and its
 * centroid when they are first needed. Of shares one instance for each mesh and makes a new one
 * when the mesh's version differs; an instance already held keeps its old corners. Cast and
 * Triangles go through all triangles, while the public Farthest searches only the hull. Everything
 * is in the mesh's own space except what Triangles returns.
 */
using System.Runtime.CompilerServices;
using Jitter2.LinearMath;

namespace Kelu.Engine;

/// <summary>What colliders need of a mesh, worked out once for all that use it.</summary>
internal sealed class CollisionMesh : IShared
{
    const int HullDirections = 200;

    /// <summary>
    /// Holds its keys weakly, so an entry doesn't keep a mesh alive.
    /// </summary>
    static readonly ConditionalWeakTable<Mesh, CollisionMesh> Known = [];

    readonly Vector3[] _corners;
    readonly int _version;
    Vector3[]? _hull;
    Vector3? _centroid;

    CollisionMesh(Mesh mesh)
    {
        _version = mesh.Version;
        _corners = new Vector3[mesh.Indices.Length];
        for (int i = 0; i < _corners.Length; i++) _corners[i] = mesh.Positions[mesh.Indices[i]];
        Bounds = mesh.Bounds;
    }

    public Bounds Bounds { get; }

    /// <summary>A point well inside the hull.</summary>
    public Vector3 Centroid => _centroid ??= Hull.Aggregate(Vector3.Zero, Vector3.Add) / Hull.Length;

    // A couple of hundred outermost points stand in for the thousands of a smooth model.
    Vector3[] Hull => _hull ??= [.. Enumerable.Range(0, HullDirections).Select(Outermost).Distinct()];

    public static CollisionMesh Of(Mesh mesh)
    {
        if (!Known.TryGetValue(mesh, out var known) || known._version != mesh.Version) Known.AddOrUpdate(mesh, known = new(mesh));
        return known;
    }

    public Vector3 Farthest(Vector3 direction) => Farthest(Hull, direction);

    public JTriangle[] Triangles(in Matrix4x4 frame)
    {
        // A mirroring frame, such as a scale of -1 along x, reverses the winding. Swapping the
        // second and third corners turns it back.
        int second = frame.GetDeterminant() < 0 ? 2 : 1;
        var triangles = new JTriangle[_corners.Length / 3];
        for (int i = 0; i < _corners.Length; i += 3)
            triangles[i / 3] = new(
                Vector3.Transform(_corners[i], frame),
                Vector3.Transform(_corners[i + second], frame),
                Vector3.Transform(_corners[i + 3 - second], frame));
        return triangles;
    }

    /// <summary>The nearest triangle along a ray, from either side.</summary>
    public bool Cast(Vector3 origin, Vector3 direction, out float distance, out Vector3 normal)
    {
        // Slack at the edges, so that rounding doesn't let a ray slip between two neighbouring
        // triangles.
        const float Seam = 1e-5f;
        // Also serves as the limit that each nearer hit lowers. It counts in lengths of the
        // direction, and the normal is left unnormalized.
        distance = float.MaxValue;
        normal = default;
        for (int i = 0; i < _corners.Length; i += 3)
        {
            Vector3 edge1 = _corners[i + 1] - _corners[i], edge2 = _corners[i + 2] - _corners[i], offset = origin - _corners[i];
            Vector3 face = Vector3.Cross(edge1, edge2), sweep = Vector3.Cross(offset, direction);
            float facing = -Vector3.Dot(direction, face);
            // The ray runs along the triangle's plane or the triangle has no area; dividing would
            // fail.
            if (facing == 0) continue;
            // The shares of edge1 and edge2 at the hit. For corners (0,0,0), (1,0,0), (0,1,0) and
            // a ray from (0.2,0.3,1) along -z, they are 0.2 and 0.3, and along is 1.
            float u = Vector3.Dot(edge2, sweep) / facing, v = -Vector3.Dot(edge1, sweep) / facing;
            float along = Vector3.Dot(offset, face) / facing;
            if (u < -Seam || v < -Seam || u + v > 1 + Seam || along <= 0 || along >= distance) continue;
            distance = along;
            normal = facing > 0 ? face : -face;
        }
        return distance < float.MaxValue;
    }

    static Vector3 Farthest(Vector3[] points, Vector3 direction)
    {
        // Stays the answer if there are no points. On a tie the first point wins.
        var best = Vector3.Zero;
        float bestReach = float.MinValue;
        foreach (var point in points)
        {
            float reach = Vector3.Dot(point, direction);
            if (reach > bestReach) (best, bestReach) = (point, reach);
        }
        return best;
    }

    // Directions on an even spiral round a ball, stretched so that the rim of a flat model gets its share.
    Vector3 Outermost(int index)
    {
        const float GoldenAngle = 137.5078f;
        // Runs from 1 at index 0 to -1 at the last, so straight up and straight down are both
        // included.
        float y = 1 - 2f * index / (HullDirections - 1), radius = MathF.Sqrt(Math.Max(0, 1 - y * y));
        var direction = new Vector3(radius * Maths.Cos(index * GoldenAngle), y, radius * Maths.Sin(index * GoldenAngle));
        // Dividing by the size compares corners as if the mesh filled a unit cube; the least size
        // covers a mesh without depth.
        return Farthest(_corners, direction / Vector3.Max(Bounds.Size, new(Solid.LeastSize)));
    }
}
