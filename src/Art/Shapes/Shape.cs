using System.Runtime.InteropServices;

namespace Kelu.Art;

/// <summary>
/// A piece of clay being modelled. Start from a static function (<see cref="Lathe(ReadOnlySpan{Corner})"/>,
/// <see cref="Box"/>, ...), chain changes, which work in place, and hand the result to <see cref="Modelling"/>.
/// Normals are worked out at the end, so any deformation is lit correctly.
/// </summary>
public sealed partial class Shape
{
    const float WeldSteps = 2000f;

    readonly List<Vertex> _vertices = [];
    readonly List<int> _indices = [];

    /// <summary>Vertices in one place share their normal only when they belong to the same piece.</summary>
    int _pieces = 1;

    public int VertexCount => _vertices.Count;

    public int TriangleCount => _indices.Count / 3;

    internal IEnumerable<Vector3> Points => _vertices.Select(static vertex => vertex.Position);

    Span<Vertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    /// <summary>Several shapes as one, which is drawn in one go.</summary>
    public static Shape Join(params IEnumerable<Shape> shapes) =>
        shapes.Aggregate(new Shape(), (joined, shape) => joined.Add(shape));

    /// <summary>The shapes made for the numbers 0 to count − 1 as one.</summary>
    public static Shape Many(int count, Func<int, Shape> make) => Join(Enumerable.Range(0, count).Select(make));

    public Shape Add(Shape other)
    {
        var first = _vertices.Count;
        _vertices.AddRange([.. other._vertices.Select(vertex => vertex with { Piece = vertex.Piece + _pieces })]);
        _indices.AddRange([.. other._indices.Select(index => index + first)]);
        _pieces += other._pieces;
        return this;
    }

    /// <summary>Adds a shape that goes on smoothly where both have a point in common.</summary>
    internal Shape AddSmoothly(Shape other)
    {
        var (first, pieces) = (_vertices.Count, _pieces);
        Add(other);
        foreach (ref var vertex in Vertices[first..]) vertex.Piece -= pieces;
        _pieces = Math.Max(pieces, other._pieces);
        return this;
    }

    public Shape Copy() => new Shape().Add(this);

    public int AddVertex(Vector3 position, Vector2 uv = default, Color? color = null)
    {
        _vertices.Add(new Vertex(position, uv, color ?? Color.White, 0));
        return _vertices.Count - 1;
    }

    /// <summary>Adds a triangle that faces along (b − a) × (c − a). One that has shrunk to a line is left out.</summary>
    public void AddTriangle(int a, int b, int c)
    {
        if (Facing(a, b, c).LengthSquared() > 1e-16f)
        {
            _indices.AddRange(a, b, c);
        }
    }

    public Mesh ToMesh(string name = "shape") => new(
        name,
        [.. _vertices.Select(vertex => vertex.Position)],
        [.. _indices],
        SmoothNormals(),
        [.. _vertices.Select(vertex => (Color32)vertex.Color)],
        [.. _vertices.Select(vertex => vertex.Uv)]);

    Vector3[] SmoothNormals()
    {
        var sums = new Dictionary<(int, int, int, int), Vector3>();
        var keys = _vertices.Select(WeldKey).ToArray();
        for (var i = 0; i < _indices.Count; i += 3)
        {
            var facing = Facing(_indices[i], _indices[i + 1], _indices[i + 2]);
            for (var corner = 0; corner < 3; corner++)
            {
                CollectionsMarshal.GetValueRefOrAddDefault(sums, keys[_indices[i + corner]], out _) += facing;
            }
        }

        return [.. keys.Select(sums.GetValueOrDefault).Select(sum => sum == default ? Vector3.UnitY : Vector3.Normalize(sum))];
    }

    static (int, int, int, int) WeldKey(Vertex vertex)
    {
        var cell = Vector3.Round(vertex.Position * WeldSteps);
        return ((int)cell.X, (int)cell.Y, (int)cell.Z, vertex.Piece);
    }

    Vector3 Facing(int a, int b, int c) =>
        Vector3.Cross(_vertices[b].Position - _vertices[a].Position, _vertices[c].Position - _vertices[a].Position);

    /// <summary>
    /// Covers the rows of vertices from <paramref name="first"/> on; the sheet faces along (next row) × (next column).
    /// </summary>
    Shape Weave(int columns, int first = 0)
    {
        for (var row = first; row + columns < _vertices.Count; row += columns)
        {
            for (var i = row; i < row + columns - 1; i++)
            {
                AddTriangle(i, i + columns, i + 1);
                AddTriangle(i + 1, i + columns, i + columns + 1);
            }
        }

        return this;
    }

    record struct Vertex(Vector3 Position, Vector2 Uv, Color Color, int Piece);
}
