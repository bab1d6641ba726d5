/*
 * Holds one mesh on the graphics card as a vertex array with a vertex and an index buffer. A draw
 * compares the mesh's version with the uploaded one, sends the whole mesh again if they differ,
 * and then draws the index range of one slot. The size noted by an upload is what the cache counts
 * against its budget.
 */
using System.Buffers;

namespace Kelu.Window;

internal sealed unsafe class GpuMesh : GpuCopy
{
    readonly int _array = Gl.New(Gl.GenVertexArrays);
    readonly int _vertices = Gl.New(Gl.GenBuffers);
    readonly int _indices = Gl.New(Gl.GenBuffers);
    int _version = -1;

    public void Draw(Mesh mesh, int slot)
    {
        Gl.BindVertexArray(_array);
        if (_version != mesh.Version) Upload(mesh);
        var (start, count) = mesh.Part(slot);
        Gl.DrawElements(Gl.Triangles, count, Gl.UnsignedInt, start * sizeof(int));
    }

    public override void Dispose()
    {
        Gl.Free(Gl.DeleteVertexArrays, _array);
        Gl.Free(Gl.DeleteBuffers, _vertices);
        Gl.Free(Gl.DeleteBuffers, _indices);
    }

    /// <summary>
    /// Needs _array bound, as Draw does first, because the index buffer and the attributes are
    /// recorded in whichever vertex array is bound.
    /// </summary>
    void Upload(Mesh mesh)
    {
        var vertices = ArrayPool<Vertex>.Shared.Rent(mesh.VertexCount);
        for (int i = 0; i < mesh.VertexCount; i++)
        {
            var uv = mesh.Uvs.IsEmpty ? default : mesh.Uvs[i];
            var color = mesh.Colors.IsEmpty ? new(255, 255, 255) : mesh.Colors[i];
            vertices[i] = new(mesh.Positions[i], uv, color, mesh.Normals[i]);
        }
        // The pool may lend a longer array, whose tail holds leftovers, so only the first
        // VertexCount entries go up.
        Gl.Upload<Vertex>(Gl.ArrayBuffer, _vertices, vertices.AsSpan(0, mesh.VertexCount), Gl.StaticDraw);
        Gl.Upload(Gl.ElementBuffer, _indices, mesh.Indices, Gl.StaticDraw);
        ArrayPool<Vertex>.Shared.Return(vertices);

        QuadBatch.DescribeVertices(sizeof(Vertex));
        Gl.Attribute(3, 3, Gl.Float, sizeof(Vertex), sizeof(QuadVertex));
        Bytes = mesh.VertexCount * sizeof(Vertex) + mesh.Indices.Length * sizeof(int);
        _version = mesh.Version;
    }

    /// <summary>Begins like a <see cref="QuadVertex"/>.</summary>
    readonly record struct Vertex(Vector3 Position, Vector2 Uv, Color32 Color, Vector3 Normal);
}
