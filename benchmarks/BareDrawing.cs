/*
 * Copies the mesh and the picture to the graphics device once, in the constructor, and then draws
 * them for all given objects with direct library calls. Draw takes only matrices and positions
 * from the objects, so it can be given the very lists that the engine draws. The models come
 * first, in perspective, and the sprites after them in screen coordinates.
 */
using Raylib_cs;
using Mesh = Kelu.Engine.Mesh;

namespace Kelu.Benchmarks;

/// <summary>Draws one mesh and one picture many times with nothing but the graphics library.</summary>
sealed unsafe class BareDrawing
{
    public const float Distance = 100;

    readonly Raylib_cs.Mesh _mesh;
    readonly Raylib_cs.Material _material = Raylib.LoadMaterialDefault();
    readonly Texture2D _picture;

    public BareDrawing(Mesh mesh, Texture picture)
    {
        _mesh = new(mesh.VertexCount, mesh.TriangleCount);
        _mesh.AllocVertices();
        _mesh.AllocTexCoords();
        _mesh.AllocIndices();
        mesh.Positions.CopyTo(_mesh.VerticesAs<Vector3>());
        // The cast keeps 16 bits, so a vertex number above 65,535 would wrap and point to a wrong
        // vertex.
        for (int i = 0; i < mesh.Indices.Length; i++) _mesh.Indices[i] = (ushort)mesh.Indices[i];
        Raylib.UploadMesh(ref _mesh, false);
        fixed (byte* pixels = picture.Pixels)
        {
            var format = PixelFormat.UncompressedR8G8B8A8;
            _picture = Raylib.LoadTextureFromImage(
                new() { Data = pixels, Width = picture.Width, Height = picture.Height, Mipmaps = 1, Format = format });
        }
        Raylib.SetTextureFilter(_picture, Raylib_cs.TextureFilter.Bilinear);
    }

    public void Draw(List<SceneObject> models, List<SceneObject> sprites)
    {
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Raylib.BeginMode3D(new(new(0, 0, Distance), Vector3.Zero, Vector3.UnitY, 15, CameraProjection.Perspective));
        // The library expects the translation in the last column, System.Numerics keeps it in the
        // last row.
        foreach (var model in models) Raylib.DrawMesh(_mesh, _material, Matrix4x4.Transpose(model.Matrix));
        Raylib.EndMode3D();

        var size = new Vector2(_picture.Width, _picture.Height);
        foreach (var sprite in sprites)
        {
            var place = Screen.Middle + sprite.Position.XY;
            Raylib.DrawTexturePro(_picture, new(Vector2.Zero, size), new(place, size), size / 2, Time.Now * 90,
                Raylib_cs.Color.White);
        }
        // Quads only gather in a batch until it is full or flushed; without this the last ones
        // would miss the caller's Present.
        Rlgl.DrawRenderBatchActive();
    }
}
