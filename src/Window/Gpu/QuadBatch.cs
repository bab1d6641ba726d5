/*
 * Collects quads on the processor's side until Draw uploads them together and empties the lists.
 * Add opens a new run when texture or scissor differ from the last one's, so quads keep their
 * order and only neighbours share a call. The index buffer follows a fixed pattern and is rebuilt
 * only when a batch outgrows it. Program and blending are left to the caller.
 */
using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>
/// Gathers quads and draws them with one upload, and one call for each stretch that shares texture and scissor.
/// </summary>
internal sealed unsafe class QuadBatch
{
    readonly int _array = Gl.New(Gl.GenVertexArrays);
    readonly int _vertexBuffer = Gl.New(Gl.GenBuffers);
    readonly int _indexBuffer = Gl.New(Gl.GenBuffers);
    readonly List<QuadVertex> _vertices = [];
    readonly List<Run> _runs = [];
    int _indexedQuads;

    public bool IsEmpty => _runs.Count == 0;

    public static void DescribeVertices(int stride)
    {
        Gl.Attribute(0, 3, Gl.Float, stride, 0);
        Gl.Attribute(1, 2, Gl.Float, stride, sizeof(Vector3));
        Gl.Attribute(2, 4, Gl.UnsignedByte, stride, sizeof(Vector3) + sizeof(Vector2));
    }

    /// <summary>
    /// Corners come in fours, in order around the quad; run starts and indices are counted on that.
    /// </summary>
    public void Add(ReadOnlySpan<QuadVertex> corners, int texture, PixelBox scissor)
    {
        if (IsEmpty || _runs[^1].Texture != texture || _runs[^1].Scissor != scissor)
            _runs.Add(new(_vertices.Count / 4, texture, scissor));
        _vertices.AddRange(corners);
    }

    public void Draw(GlState state)
    {
        int quads = _vertices.Count / 4;
        Gl.BindVertexArray(_array);
        Gl.Upload<QuadVertex>(Gl.ArrayBuffer, _vertexBuffer, CollectionsMarshal.AsSpan(_vertices), Gl.StreamDraw);
        // Must follow the upload, which leaves the vertex buffer bound for DescribeVertices.
        // Doubling makes rebuilding rare: 10 quads make room for 20.
        if (quads > _indexedQuads) MakeRoomFor(quads * 2);
        for (int i = 0; i < _runs.Count; i++)
        {
            var run = _runs[i];
            // A run ends where the next begins. With runs from quads 0 and 3 and 5 quads in all,
            // the second draws 12 indices from byte 72.
            int end = i + 1 < _runs.Count ? _runs[i + 1].FirstQuad : quads;
            state.Bind(Unit.Picture, run.Texture);
            state.Scissor(run.Scissor);
            Gl.DrawElements(Gl.Triangles, (end - run.FirstQuad) * 6, Gl.UnsignedInt, run.FirstQuad * 6 * sizeof(int));
        }
        _vertices.Clear();
        _runs.Clear();
    }

    void MakeRoomFor(int quads)
    {
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        var indices = new int[quads * 6];
        // Two triangles for each quad: quad 1 gets 4, 5, 6 and 4, 6, 7.
        for (int i = 0; i < indices.Length; i++) indices[i] = i / 6 * 4 + corners[i % 6];
        Gl.Upload<int>(Gl.ElementBuffer, _indexBuffer, indices, Gl.StaticDraw);
        DescribeVertices(sizeof(QuadVertex));
        _indexedQuads = quads;
    }

    readonly record struct Run(int FirstQuad, int Texture, PixelBox Scissor);
}
