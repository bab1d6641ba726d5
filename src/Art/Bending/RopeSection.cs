/*
 * Computes the outline of a rope's cross-section once, as corners with normals, and builds a mesh
 * skin of such rings. The skin carries only triangles and colours; Rope places its vertices,
 * counting ring by ring with Count corners each, so both must keep that order.
 */
namespace Kelu.Art;

/// <summary>The corners around a rope of radius 1.</summary>
sealed class RopeSection : IShared
{
    readonly RopeLook _look;
    readonly Vector2[] _corners, _normals;

    public RopeSection(RopeLook look)
    {
        // CornerAt and NormalAt read the look, so it is set first.
        _look = look;
        // Four corners a ridge meet its crest, flank, groove and flank, at reaches of 1, 0.84,
        // 0.68 and 0.84.
        int count = look.Ridges > 0 ? 4 * look.Ridges : Detail.Around(look.Radius);
        _corners = [.. Enumerable.Range(0, count).Select(i => CornerAt(360f * i / count))];
        _normals = [.. Enumerable.Range(0, count).Select(i => NormalAt(360f * i / count))];
    }

    public int Count => _corners.Length;

    public (Vector2 Place, Vector2 Normal) this[int corner] => (_corners[corner], _normals[corner]);

    /// <summary>The triangles and colours of so many rings. The corners have no places yet.</summary>
    public Mesh Skin(int rings)
    {
        var indices = Enumerable.Range(0, (rings - 1) * Count).SelectMany(corner =>
        {
            // The last corner of a ring joins its first: with 24 corners, 47 is beside 24.
            int beside = corner - corner % Count + (corner + 1) % Count;
            return new[] { corner, beside, corner + Count, beside, beside + Count, corner + Count };
        });
        var colors = Enumerable.Range(0, rings * Count).Select(corner => (Color32)ColorOf(_corners[corner % Count]));
        return new("rope", new Vector3[rings * Count], [.. indices], colors: [.. colors]);
    }

    Vector2 CornerAt(float angle)
    {
        float reach = _look.Ridges > 0 ? 0.84f + 0.16f * Maths.Cos(_look.Ridges * angle) : 1;
        return Vector2.UnitX.Rotated(angle) * reach * new Vector2(1, _look.Flatness);
    }

    Vector2 NormalAt(float angle)
    {
        // The outline's direction, taken across 4 degrees with ridges and flatness included; a
        // quarter turn makes it the normal.
        var along = CornerAt(angle + 2) - CornerAt(angle - 2);
        return new Vector2(along.Y, -along.X).Normalized;
    }

    /// <summary>Grooves are darker, or pale cream would have no form.</summary>
    Color ColorOf(Vector2 corner)
    {
        var color = corner.Y < 0 && _look.Under is { } under ? under : _look.Color;
        return _look.Ridges > 0 ? color.Darker(0.7f * (1 - corner.Length())) : color;
    }
}
