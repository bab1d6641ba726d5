/*
 * Finds where a ray enters a solid and the surface normal there. Cast takes the ray into the
 * solid's own space and tests the bounding box first; a miss there ends the search. The box's
 * entry is the final answer for boxes and the starting point for convex shapes, while spheres and
 * meshes work out their own.
 */
using Jitter2.Collision;

namespace Kelu.Engine;

/// <summary>Casts rays at solids.</summary>
internal static class SolidRays
{
    public static bool Cast(in Solid solid, Ray ray, out float distance, out Vector3 normal)
    {
        distance = 0;
        normal = default;
        if (!Matrix4x4.Invert(solid.Frame, out var toOwn)) return false;

        // The direction keeps its length, so distances in the solid's own space are those of the world.
        var origin = Vector3.TransformNormal(ray.Origin - solid.Frame.Translation, toOwn);
        var direction = Vector3.TransformNormal(ray.Direction, toOwn);
        if (!CrossesBox(solid.OwnBounds, origin, direction, out distance, out normal)) return false;

        bool met = solid.Kind switch
        {
            SolidKind.Box => true,
            SolidKind.Sphere => MeetsSphere(origin, direction, out distance, out normal),
            SolidKind.Triangles => solid.Mesh!.Cast(origin, direction, out distance, out normal),
            _ => MeetsConvex(solid, ray, ref distance, out normal),
        };
        // Normals go back by the transposed inverse, which keeps them square to the surface under
        // uneven scale. The convex search already answers in world space.
        if (solid.Kind is SolidKind.Box or SolidKind.Sphere or SolidKind.Triangles)
            normal = Vector3.Normalize(Vector3.TransformNormal(normal, Matrix4x4.Transpose(toOwn)));
        // A ray that starts inside the solid has its entry behind it, at a negative distance, and
        // so gets no hit.
        return met && distance > 0;
    }

    /// <param name="entry">Negative when the ray starts inside.</param>
    static bool CrossesBox(Bounds box, Vector3 origin, Vector3 direction, out float entry, out Vector3 normal)
    {
        entry = float.MinValue;
        normal = default;
        float exit = float.MaxValue;
        Vector3 toMin = box.Min - origin, toMax = box.Max - origin;
        for (int axis = 0; axis < 3; axis++)
        {
            if (direction[axis] == 0)
            {
                if (toMin[axis] > 0 || toMax[axis] < 0) return false;
                continue;
            }
            float a = toMin[axis] / direction[axis], b = toMax[axis] / direction[axis];
            exit = Math.Min(exit, Math.Max(a, b));
            // The ray is inside only once it has entered on all axes, so the latest entry wins and
            // sets the normal. From x = -3 along +x, a box from -1 to 1 gives a = 2, b = 4 and the
            // normal (-1, 0, 0).
            if (Math.Min(a, b) <= entry) continue;
            entry = Math.Min(a, b);
            normal = Vector3.Zero.WithElement(axis, -MathF.CopySign(1, direction[axis]));
        }
        return entry <= exit && exit >= 0;
    }

    static bool MeetsSphere(Vector3 origin, Vector3 direction, out float distance, out Vector3 normal)
    {
        float toNearest = -Vector3.Dot(origin, direction) / direction.LengthSquared();
        // The sphere has radius 1 about the origin. From (0, 0, -3) along +z the nearest point is
        // at 3, depth is 1 and the entry at 3 - 1 = 2.
        float depth = 1 - (origin + direction * toNearest).LengthSquared();
        distance = toNearest - MathF.Sqrt(Math.Max(depth, 0) / direction.LengthSquared());
        normal = origin + direction * distance;
        return depth >= 0;
    }

    // The search loses precision over long ways, so it starts just before the box that is known to lie at that distance.
    static bool MeetsConvex(in Solid solid, Ray ray, ref float distance, out Vector3 normal)
    {
        float start = Math.Max(distance - 1, 0);
        // The solid is shifted so that the search begins at the origin; the skipped way is added
        // back below.
        var near = solid.Moved(Matrix4x4.CreateTranslation(-ray.PointAt(start)));
        bool met = NarrowPhase.RayCast(near, Vector3.Zero, ray.Direction, out float rest, out var found);
        distance = start + rest;
        normal = found;
        return met;
    }
}
