namespace Kelu.Engine;

/// <summary>
/// A mesh that changes, such as dough under a rolling pin: write into its spans, then call <see cref="Apply"/>.
/// <see cref="MeshRenderer.EditMesh"/> gives a renderer one of its own.
/// </summary>
public sealed class EditableMesh(string name, Vector3[] positions, int[] indices, Vector3[]? normals = null,
    Color32[]? colors = null, Vector2[]? uvs = null) : Mesh(name, positions, indices, normals, colors, uvs)
{
    public new Span<Vector3> Positions => _positions;

    public new Span<Vector3> Normals => _normals;

    public new Span<Color32> Colors
    {
        get
        {
            if (_colors.Length != VertexCount)
                _colors = [.. Enumerable.Repeat(new Color32(255, 255, 255, 255), VertexCount)];
            return _colors;
        }
    }

    public new Span<Vector2> Uvs
    {
        get
        {
            if (_uvs.Length != VertexCount)
                _uvs = new Vector2[VertexCount];
            return _uvs;
        }
    }

    internal MeshRenderer? Owner { get; set; }

    /// <summary>Shows what was written since the last call.</summary>
    public void Apply(bool smoothNormals = false)
    {
        if (smoothNormals)
            SmoothNormals();
        Measure();
        Version++;
    }

    /// <summary>Takes a wholly new shape.</summary>
    public void Replace(Vector3[] newPositions, int[] newIndices, Vector3[]? newNormals = null, Color32[]? newColors = null,
        Vector2[]? newUvs = null)
    {
        Assign(newPositions, newIndices, newNormals, newColors, newUvs);
        Version++;
    }
}
