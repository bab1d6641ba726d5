/*
 * Holds world-space points and answers point and overlap tests on them, with the bounding
 * rectangle as a quick first refusal. Set must come first and with at least one point, since both
 * tests read the first one.
 */
namespace Kelu.Engine;

/// <summary>A flat collider in the world: a closed line of points, thickened by a radius. A circle is one point.</summary>
internal sealed class Outline
{
    Vector2[] _points = [];
    float _radius;

    public Rect Bounds { get; private set; }

    public void Set(ReadOnlySpan<Vector2> points, in Matrix4x4 toWorld, float radius = 0)
    {
        if (_points.Length != points.Length) _points = new Vector2[points.Length];
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (int i = 0; i < points.Length; i++)
        {
            _points[i] = Vector2.Transform(points[i], toWorld);
            min = Vector2.Min(min, _points[i]);
            max = Vector2.Max(max, _points[i]);
        }
        // The radius is taken as it is, not scaled by the matrix, so callers pass it in world
        // units.
        _radius = radius;
        Bounds = Rect.Between(min - new Vector2(radius), max + new Vector2(radius));
    }

    /// <summary>
    /// A single point encloses nothing, so a disc is decided by the distance to its centre. The
    /// radius counts around the first point only, not along the edges.
    /// </summary>
    public bool Contains(Vector2 point) =>
        Bounds.Contains(point) && (Encloses(point) || Vector2.Distance(point, _points[0]) <= _radius);

    public bool Overlaps(Outline other)
    {
        if (!Bounds.Overlaps(other.Bounds)) return false;
        // Catches one outline lying wholly within the other, where no edges meet. One point is
        // enough: without a crossing, all points lie on the same side.
        if (Encloses(other._points[0]) || other.Encloses(_points[0])) return true;
        float reach = _radius + other._radius;
        for (int i = 0; i < _points.Length; i++)
        {
            Vector2 a = _points[i], b = After(i);
            for (int k = 0; k < other._points.Length; k++)
            {
                Vector2 c = other._points[k], d = other.After(k);
                bool cross = Side(a, b, c) * Side(a, b, d) < 0 && Side(c, d, a) * Side(c, d, b) < 0;
                // Edges that don't cross are closest at one of their ends. For two discs this
                // compares centres with radii: 4 apart with radii 2 and 3 is within the reach of
                // 5.
                if (cross || a.DistanceToWay(c, d) <= reach || c.DistanceToWay(a, b) <= reach) return true;
            }
        }
        return false;
    }

    static float Side(Vector2 from, Vector2 to, Vector2 point) => Vector2.Cross(to - from, point - from);

    Vector2 After(int index) => _points[(index + 1) % _points.Length];

    // A point is inside when a line from it to the right crosses the outline an odd number of times.
    bool Encloses(Vector2 point)
    {
        bool inside = false;
        for (int i = 0; i < _points.Length; i++)
        {
            Vector2 a = _points[i], b = After(i);
            // Level edges fail the first test, so the division never meets zero. For (1, 1) in a
            // square from 0 to 2, only the edge at x = 2 lies to the right: one crossing, inside.
            if (a.Y > point.Y != b.Y > point.Y && point.X < a.X + (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y)) inside = !inside;
        }
        return inside;
    }
}
