namespace Kelu.Engine;

/// <summary>
/// Triangles that never change. A triangle is seen from the side from which its corners run clockwise; in our left-handed
/// space that is the side to which <c>Cross(b - a, c - a)</c> points. Mirrored objects keep their outside.
/// Texture coordinates start at the picture's lower left corner. The arrays are taken over, not copied.
/// </summary>
public class Mesh : IShared
{
    private protected Vector3[] _positions = [];
    private protected Vector3[] _normals = [];
    private protected Color32[] _colors = [];
    private protected Vector2[] _uvs = [];
    private protected int[] _indices = [];

    /// <param name="normals">Smooth ones are worked out if none are given.</param>
    /// <param name="colors">White if none are given.</param>
    public Mesh(string name, Vector3[] positions, int[] indices, Vector3[]? normals = null, Color32[]? colors = null,
        Vector2[]? uvs = null)
    {
        Name = name;
        Assign(positions, indices, normals, colors, uvs);
    }

    /// <summary>A square of side 1 that faces −z. Its corners: lower left, upper right, lower right, upper left.</summary>
    public static Mesh Quad { get; } = PrimitiveMeshes.Quad();

    /// <summary>A cube of side 1 with the whole picture on each face.</summary>
    public static Mesh Cube { get; } = PrimitiveMeshes.Cube();

    public int Id { get; } = LookIds.Next();

    public string Name { get; }

    /// <summary>Counts the changes of an <see cref="EditableMesh"/>.</summary>
    public int Version { get; private protected set; }

    public ReadOnlySpan<Vector3> Positions => _positions;

    public ReadOnlySpan<Vector3> Normals => _normals;

    /// <summary>One for each vertex, not premultiplied, or none.</summary>
    public ReadOnlySpan<Color32> Colors => _colors;

    /// <summary>One for each vertex, or none.</summary>
    public ReadOnlySpan<Vector2> Uvs => _uvs;

    public ReadOnlySpan<int> Indices => _indices;

    public int VertexCount => _positions.Length;

    public int TriangleCount => _indices.Length / 3;

    public Bounds Bounds { get; private set; }

    /// <summary>
    /// How far it reaches from the middle of its box, along x and z together: if it is round, not as far as the upright edges.
    /// </summary>
    public float Reach { get; private set; }

    /// <summary>
    /// For a mesh with several materials: where in <see cref="Indices"/> the second and each later part begins.
    /// </summary>
    public int[] PartStarts { get; init; } = [];

    /// <summary>The indices drawn with the material in a slot. Slots beyond the last part draw that part again.</summary>
    public (int Start, int Count) Part(int slot)
    {
        int part = Math.Min(slot, PartStarts.Length);
        int start = part == 0 ? 0 : PartStarts[part - 1];
        int end = part == PartStarts.Length ? _indices.Length : PartStarts[part];
        return (start, end - start);
    }

    public EditableMesh ToEditable() =>
        new(Name, [.. _positions], [.. _indices], [.. _normals], [.. _colors], [.. _uvs]) { PartStarts = PartStarts };

    private protected void Assign(Vector3[] newPositions, int[] newIndices, Vector3[]? newNormals, Color32[]? newColors,
        Vector2[]? newUvs)
    {
        int count = newPositions.Length;
        if (!Fits(newNormals, count) || !Fits(newColors, count) || !Fits(newUvs, count))
            throw new ArgumentException(
                $"Mesh '{Name}' needs one normal, colour and texture coordinate for each vertex, or none.");
        if (newIndices.Length % 3 != 0 || newIndices.AsSpan().ContainsAnyExceptInRange(0, count - 1))
            throw new ArgumentException($"Mesh '{Name}' needs three indices of its own vertices for each triangle.");

        _positions = newPositions;
        _indices = newIndices;
        _colors = newColors ?? [];
        _uvs = newUvs ?? [];
        _normals = newNormals is { Length: > 0 } ? newNormals : new Vector3[count];
        if (_normals != newNormals)
            SmoothNormals();
        Measure();
    }

    private protected void Measure()
    {
        Bounds = Bounds.Around(_positions);
        Reach = 0;
        foreach (Vector3 position in _positions)
        {
            Vector3 way = Vector3.Abs(position - Bounds.Center);
            Reach = MathF.Max(Reach, way.X + way.Z);
        }
    }

    private protected void SmoothNormals()
    {
        Array.Clear(_normals);
        for (int i = 0; i < _indices.Length; i += 3)
        {
            (int a, int b, int c) = (_indices[i], _indices[i + 1], _indices[i + 2]);
            Vector3 face = Vector3.Cross(_positions[b] - _positions[a], _positions[c] - _positions[a]);
            _normals[a] += face;
            _normals[b] += face;
            _normals[c] += face;
        }
        foreach (ref Vector3 normal in _normals.AsSpan())
            normal = normal.LengthSquared() > 0 ? Vector3.Normalize(normal) : Vector3.UnitY;
    }

    static bool Fits<T>(T[]? values, int count) => values is null || values.Length == 0 || values.Length == count;
}
